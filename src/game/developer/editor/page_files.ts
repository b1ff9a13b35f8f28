/** Files that come from and go to the developer's computer. */

/** Ends without a file when the developer closes the browser's list of files. */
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
