// Runs in the page: brings the game as far as its first scene, without running one, and clears the stage for an exhibit.
import { director, loader, loadFonts, type Node, Scene, Sprite } from '../../../src/engine';
import { resources } from '../../../src/game/assets/resource_manager';
import { addSpriteFrames, sheetsAtStart } from '../../../src/game/assets/sprite_sheets';
import { positions } from '../../../src/game/layout/positions';
import { findCurrentPlayer } from '../../../src/game/models/player/current_player';
import { Player } from '../../../src/game/models/player/player';
import { loadTexts, setCurrentLocale } from '../../../src/game/platform/i18n';
import { Integration } from '../../../src/game/platform/integration';
import { setCanvasResolution } from '../../../src/game/preloader/canvas';
import { Transport } from '../../../src/game/transport/transport';

export type Exhibits = Readonly<Record<string, (stage: Scene) => void | Promise<void>>>;

/** So that no picture is taken in another face. */
const allScripts = 'aяふ友ب';

function prepareGame(): void {
  // The game's own address for its files, which waits for those that are still being drawn.
  loader.basePath = '/';
  Integration.init();
  Transport.init();
  setCanvasResolution();
  Player.createCurrentPlayer();
}

export async function show(module: string, exhibit: string, locale: string): Promise<void> {
  if (!findCurrentPlayer()) prepareGame();
  await loadFonts(allScripts);
  await loadTexts(locale);
  setCurrentLocale(locale);
  if (resources.locale !== locale || !resources.path('match3_bg')) {
    resources.setResolution(locale);
    const sheets = sheetsAtStart({ newbieOfferAvailable: false, test: false });
    await Promise.all(sheets.map((key) => addSpriteFrames(resources.path(key))));
    const skeletons = ['gift_opening_json', 'piggy_json', 'chest_json', 'gift_ready_json'];
    await loader.load(['match3_bg', ...skeletons].flatMap((key) => resources.path(key) ?? []));
  }
  const { exhibits }: { exhibits: Exhibits } = await import(/* @vite-ignore */ module);
  const stage = new Scene('Gallery');
  const backdrop = new Sprite(resources.path('match3_bg'));
  const { width, height } = positions.screenSize();
  backdrop.scale = Math.max(width / backdrop.width, height / backdrop.height);
  backdrop.setPosition(width / 2, height / 2);
  stage.addChild(backdrop);
  director.run(stage);
  await exhibits[exhibit]?.(stage);
}

/** Sets nodes side by side in rows down the middle of the stage, with the same gap everywhere. */
export function layOut(stage: Node, rows: readonly (readonly Node[])[], gap = 30): void {
  const { width, height } = positions.screenSize();
  const sizes = rows.map((row) => row.map((node) => node.boundingBox()));
  const heights = sizes.map((row) => Math.max(...row.map((size) => size.height)));
  let y = height / 2 + heights.reduce((sum, each) => sum + each + gap, -gap) / 2;
  rows.forEach((row, r) => {
    const widths = sizes[r]?.map((size) => size.width) ?? [];
    let x = width / 2 - widths.reduce((sum, each) => sum + each + gap, -gap) / 2;
    y -= heights[r] ?? 0;
    row.forEach((node, c) => {
      const box = sizes[r]?.[c];
      if (!box) return;
      // By its box, so that nodes may have any anchor.
      node.setPosition(node.x + x - box.x, node.y + y + ((heights[r] ?? 0) - box.height) / 2 - box.y);
      stage.addChild(node);
      x += box.width + gap;
    });
    y -= gap;
  });
}
