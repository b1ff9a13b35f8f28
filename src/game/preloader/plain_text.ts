/**
 * For messages where the game can't show any. The button loads the page again. Returns what removes the message.
 *
 * A page without the game's code includes this function (see `tools/lost_code.ts`), so it only uses what is inside.
 */
export function showPlainText(text: string, button?: string): () => void {
  const plate = document.createElement('div');
  plate.textContent = text;
  plate.style.cssText = `position: fixed; z-index: 9; inset: 0; width: min(80vw, 22em); height: fit-content;
    margin: auto; padding: 1.5em; box-sizing: border-box; border: 0.25em solid #ffb52e; border-radius: 1.5em;
    background: #fff6dc; color: #2b265e; font: 900 1.25em/1.5 Rubik, sans-serif; text-align: center`;
  if (button !== undefined) {
    const reload = document.createElement('button');
    reload.textContent = button;
    reload.style.cssText = `display: block; margin: 1em auto 0; padding: 0.5em 1.5em; border: 0; border-radius: 1em;
      background: #3fae1c; color: #fff; font: inherit; cursor: pointer`;
    reload.onclick = () => location.reload();
    plate.append(reload);
  }
  document.body.append(plate);
  return () => plate.remove();
}
