// Pictures of everything that the game's screens are made of, for the eye of whoever reviews them: each exhibit in each
// kind of window, under `build/gallery/`. A module of exhibits exports a record of functions by name, each of which puts
// something on an empty stage (see `stage_hand.ts`).
import { GamePage } from '../game_page';

export const windows = {
  landscape: [1280, 720],
  portrait: [720, 1280],
  'phone-landscape': [844, 390],
  'phone-portrait': [390, 844],
} as const;
export type WindowName = keyof typeof windows;

export interface Showing {
  /** The exhibits' module as seen from the repository's root, and which of them. */
  readonly module: string;
  readonly exhibit: string;
  readonly locale?: string;
  /** The moments to be photographed, s after it was shown. */
  readonly at?: readonly number[];
}

export class Gallery {
  private constructor(
    readonly game: GamePage,
    private readonly window: WindowName,
  ) {}

  static async open(name: WindowName): Promise<Gallery> {
    const [width, height] = windows[name];
    const game = await GamePage.open('tests/browser/scene_page/index.html', { width, height });
    await game.freeze();
    return new Gallery(game, name);
  }

  async show({ module, exhibit, locale = 'en', at = [0] }: Showing): Promise<void> {
    const { game } = this;
    // As a text, since the game's modules are those of its page and not of this process.
    const wanted = JSON.stringify([`/${module}`, exhibit, locale]);
    await game.page.evaluate(
      `import('/tests/browser/gallery/stage_hand.ts').then(({ show }) => show(...${wanted}))`,
    );
    let now = 0;
    for (const moment of at) {
      await game.play(moment - now);
      now = moment;
      const language = locale === 'en' ? '' : `-${locale}`;
      const time = at.length > 1 ? `-${moment}s` : '';
      await game.keepPicture(`../gallery/${exhibit}${language}${time}-${this.window}`);
    }
  }

  /** What was wrong with the pictures: complaints of the page and frames that nobody has drawn. */
  async faults(): Promise<string[]> {
    return [...this.game.complaints, ...(await this.game.missing())];
  }

  close(): Promise<void> {
    return this.game.close();
  }
}
