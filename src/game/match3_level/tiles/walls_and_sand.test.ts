import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, frames, type Node, Scene, type Sprite, TestTime } from '../../../engine';
import type { LevelRecord } from '../model/record';
import { board, type PictureLevel } from '../model/testing/picture_level';
import { Match3SandsLayer } from './match3_sands_layer';
import { Match3WallsLayer } from './match3_walls_layer';

let time: TestTime;

beforeEach(() => {
  time = new TestTime();
  const ends = ['left', 'right', 'top_1', 'top_2', 'bottom_1', 'bottom_2'].map((end) => `frame_${end}`);
  const corners = ['top_left', 'top_right', 'bottom_left', 'bottom_right'].map((corner) => `angle_${corner}`);
  const names = ['wall_horizontal', 'wall_pillar', 'wall_knot', 'sand'];
  const all = [...names, ...[...ends, ...corners].map((name) => `sand_${name}`)];
  frames.define(Object.fromEntries(all.map((name) => [`${name}.png`, [20, 20] as const])));
});
afterEach(() => {
  director.run(undefined);
  time.restore();
});

function show<Layer extends Match3SandsLayer | Match3WallsLayer>(layer: Layer, level: PictureLevel): Layer {
  const scene = new Scene();
  scene.addChild(layer);
  director.run(scene);
  layer.setLevel(level);
  layer.updateTiles();
  return layer;
}

const count = (parent: Node, frame: string) =>
  parent.children.filter((child) => (child as Sprite).frameName === frame).length;

test('walls lose knot after knot and fall; a post is removed with its last wall', async () => {
  const level = board('. . .\n. . .', { horizontalWalls: { '8_0': 76, '8_1': 74 } });
  const layer = show(new Match3WallsLayer(), level);
  const [strong, plain] = [...level.horizontalWalls.values()];
  if (!strong || !plain) throw new Error('No walls');
  const hit = async (wall: typeof strong) => {
    wall.changeType();
    layer.updateWall(wall);
    await time.play(400);
    return [
      count(layer, 'wall_horizontal.png'),
      strong.sprite?.children.length,
      count(layer, 'wall_pillar.png'),
    ];
  };
  expect(await hit(strong)).toEqual([2, 1, 3]);
  expect(strong.sprite?.children[0]?.position).toEqual({ x: 55, y: 3 });
  expect(await hit(plain)).toEqual([1, 1, 2]);
  // Two hits at once.
  strong.changeType();
  expect(await hit(strong)).toEqual([0, undefined, 0]);
});

const sandAt = (...cells: readonly string[]): Partial<LevelRecord> => ({
  sands: Array.from({ length: 9 }, (_, line) =>
    Array.from({ length: 9 }, (_, column) => (cells.includes(`${column}_${8 - line}`) ? 69 : 0)),
  ),
});

/** What the sand of a cell spills onto its neighbours. */
const spills = (layer: Node, cell: string) =>
  layer
    .childByName(cell)
    ?.children.map((piece) => (piece as Sprite).frameName)
    .filter((frame) => frame !== 'sand.png')
    .map((frame) => frame?.replace(/^sand_(frame|angle)_|\.png$/g, ''))
    .sort();

test('sand spills over cells without sand, and not over the edge of the board', async () => {
  const level = board('. . .\n. . -', sandAt('0_1', '1_1'));
  const layer = show(new Match3SandsLayer(), level);
  expect(spills(layer, '0_1')).toEqual(['bottom_1']);
  expect(spills(layer, '1_1')).toEqual(['bottom_2', 'right']);
  if (level.sands) level.sands[0][0] = 69;
  layer.animateTile(0, 0, 0.25);
  layer.animateTile(0, 0, 0.25);
  expect(layer.children).toHaveLength(3);
  await time.play(500);
  expect(spills(layer, '0_1')).toEqual(['bottom_1']);
  await time.play(100);
  expect([spills(layer, '0_1'), spills(layer, '0_0')]).toEqual([[], ['right']]);
});

test('sand rounds the corners of a patch', () => {
  const layer = show(new Match3SandsLayer(), board('. . .\n. . .\n. . .', sandAt('1_1')));
  expect(spills(layer, '1_1')).toEqual(
    ['left', 'right', 'top_2', 'bottom_2', 'top_left', 'top_right', 'bottom_left', 'bottom_right'].sort(),
  );
});
