/** The asset build tells the sizes of all pictures, so that the game can be laid out before they have come. */
import { loader, type PictureSizes } from '../../engine';

const file = 'res/pictures.json';

interface Table {
  readonly sheets: PictureSizes;
  readonly pictures: PictureSizes;
}

const table = (): Partial<Table> => (loader.json(file) ?? {}) as Partial<Table>;

/** Without the table the game waits for every picture and keeps them all in memory. */
export async function loadPictureSizes(): Promise<void> {
  await loader.load([file]);
  // Sheets are needed at any moment; all others can be unpacked when a scene shows them.
  loader.sizes = table().pictures ?? {};
}

export const allPictureSizes = (): PictureSizes => ({ ...table().sheets, ...table().pictures });
