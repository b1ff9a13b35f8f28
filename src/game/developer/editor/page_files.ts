/** The editor's page: opens files from the developer's computer, saves them there, and keeps still. */

/** Resolves to nothing when the developer closes the file picker. */
export function chooseFile(accept: string): Promise<File | undefined> {
  const field = document.createElement('input');
  Object.assign(field, { type: 'file', accept, hidden: true });
  document.body.append(field);
  return new Promise((resolve) => {
    const end = () => {
      field.remove();
      resolve(field.files?.[0]);
    };
    field.addEventListener('change', end);
    field.addEventListener('cancel', end);
    field.click();
  });
}

export function offerJson(name: string, json: string): void {
  const link = document.createElement('a');
  link.href = `data:text/json;charset=utf-8,${encodeURIComponent(json)}`;
  link.download = name;
  document.body.append(link);
  link.click();
  link.remove();
}

const isArrow = ({ key, target }: KeyboardEvent): boolean =>
  key.startsWith('Arrow') && !(target instanceof HTMLInputElement);

/** Arrow keys move a level, not the page. Returns what gives them back. */
export function keepPageStill(): () => void {
  if (typeof document === 'undefined') return () => {};
  const hold = (event: KeyboardEvent) => isArrow(event) && event.preventDefault();
  document.addEventListener('keydown', hold);
  return () => document.removeEventListener('keydown', hold);
}
