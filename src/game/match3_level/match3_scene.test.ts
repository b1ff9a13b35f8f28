import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, events, input } from '../../engine';
import { setFileSource } from '../../engine/files/loader';
import { GameEvents } from '../events/game_events';
import { isInputEnabled } from '../lib/input_switch';
import { positions } from '../lib/positions';
import { dialogs } from '../lib/registry';
import { resources } from '../lib/resource_manager';
import { onRelayout } from '../lib/relayout';
import { TestGame } from '../testing/game';
import { Tutorial } from '../tutorials/tutorial';
import type { LevelSceneArgs } from './level_scene_args';
import { Match3Scene } from './match3_scene';
import type { LevelRecord } from './model/record';
import { board } from './model/testing/board';
import { silentLayers, type Told } from './testing/silent_layers';

let game: TestGame;
let told: Told;
let scene: Match3Scene;
/** The dialogs that the level has opened, with what they were given. */
let opened: [name: string, ...args: unknown[]][];

const settled = () => new Promise((resolve) => setImmediate(resolve));

/** Frames, timers and promises for so many seconds. */
async function play(seconds: number): Promise<void> {
  const frame = 1 / 30;
  for (let time = 0; time < seconds; time += frame) {
    game.device.advance(frame * 1000);
    director.step(frame);
    await settled();
  }
}

beforeEach(() => {
  game = new TestGame();
  told = [];
  opened = [];
  positions.setScreenSize({ width: 1920, height: 1080 });
  resources.setResolution('en');
  setFileSource(async (url) =>
    /\.(png|jpg)/.test(url)
      ? { kind: 'picture', picture: { width: 10, height: 10 } }
      : { kind: 'data', value: { frames: {}, meta: { image: 'sheet.png' } } },
  );
  for (const name of [
    'MovesEndedDialog',
    'LevelSuccessDialog',
    'LevelFailedDialog',
    'QuitLevelDialog',
    'ReportFailedDialog',
  ]) {
    dialogs.register(
      name,
      class {
        constructor(...args: unknown[]) {
          opened.push([name, ...args]);
        }
      },
    );
  }
});

afterEach(() => {
  director.run(undefined);
  setFileSource();
  game.close();
});

const simple = `
  . . . . r . . . .
  . . r r b . . . .
  . . . . . . . . .
  . . . . . . . . .`;

async function enter(picture: string, record: Partial<LevelRecord> = {}, args: LevelSceneArgs = {}) {
  const { data } = board(picture, { goals: [[9, 1000, null]], ...record });
  scene = new Match3Scene({ id: 6, data, skipIntro: true, ...args }, () => silentLayers(told));
  director.run(scene);
  await play(0.2);
  return scene.match3GameLayer;
}

const spot = (column: number, row: number) => scene.match3GameLayer.elementsLayer.coordsForPosition(column, row);
const tap = (column: number, row: number) => {
  const { x, y } = spot(column, row);
  input.tap(x, y);
};
const typesAt = (...cells: [number, number][]) =>
  cells.map(([column, row]) => scene.match3GameLayer.level.elementByPosition(column, row)?.type);

test('a swap by two taps costs a move; input comes back with the next one', async () => {
  const { level } = await enter(simple);
  expect(isInputEnabled()).toBe(true);
  tap(4, 3);
  expect(told).toContain('selectElement');
  tap(4, 2);
  expect(isInputEnabled()).toBe(false);
  await play(0.2);
  expect([level.moves, isInputEnabled(), level.selectedElements.length]).toEqual([19, true, 0]);
});
