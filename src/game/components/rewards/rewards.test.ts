import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  director,
  events,
  frames,
  input,
  loader,
  type Node,
  Scene,
  type Skeleton,
  setLog,
  TestTime,
} from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { positions } from '../../layout/positions';
import type { RewardBundle } from '../../models/player/reward';
import { setCurrentLocale } from '../../platform/i18n';
import { Label } from '../label';
import { BigGift } from './big_gift';
import { BigReward, type BigRewardType } from './big_reward';
import { Glow } from './glow';
import { VictoryAnimation } from './victory_animation';

let scene: Scene;
let time: TestTime;

beforeEach(() => {
  time = new TestTime();
  setLog(() => {});
  positions.setScreenSize({ width: 1920, height: 1080 });
  frames.define({ 'amount_bg.png': [200, 76], 'money_big.png': [240, 240] });
  loader.add('gift_opening', {
    bounds: { x: -250, y: 0, width: 500, height: 510 },
    bones: [],
    slots: [],
    animations: { ready: { duration: 1 }, opening: { duration: 0.5 }, opening2: { duration: 1.6 } },
  });
  scene = new Scene();
  director.run(scene);
});
afterEach(() => {
  vi.restoreAllMocks();
  director.run(undefined);
  setCurrentLocale('en');
  setLog();
  time.restore();
});

function gift(): BigGift {
  const box = new BigGift();
  box.setPosition(500, 500);
  scene.addChild(box);
  return box;
}

test('a gift drops in, opens when its lid flies off, and reports the end once', async () => {
  const told: string[] = [];
  gift().runDropOpenAnimation(
    () => told.push('open'),
    () => told.push('finished'),
  );
  await time.play((0.5 + 0.2 + 0.9) * 1000);
  expect(told).toEqual([]);
  await time.play(200);
  expect(told).toEqual(['open']);
  await time.play(2000);
  expect(told).toEqual(['open', 'finished']);
});

test('a hopping gift opens immediately when asked to, and stops hopping', async () => {
  const box = gift();
  const play = vi.spyOn(box.spineGift as Skeleton, 'play');
  box.runReadyAnimation();
  // Between two hops.
  await time.play(1100);
  box.runOpenAnimation();
  await time.play(3000);
  expect(play.mock.calls.map(([name]) => name)).toEqual(['ready', 'opening2']);
});

test('a touch that began on a gift counts wherever it ends; the mouse is reported once per visit', () => {
  const box = gift();
  const [clicked, visited] = [vi.fn(), vi.fn()];
  box.setClickListener(clicked);
  box.setHoverListener(visited);
  input.touchBegan(500, 500);
  input.touchEnded(0, 0);
  input.tap(900, 900);
  for (const x of [500, 510, 0, 500]) input.mouseMoved(x, 500);
  expect([clicked.mock.calls.length, visited.mock.calls.length]).toEqual([1, 2]);
});

test.each([
  [{ money: 250 }, '250'],
  [{ ingameBooster: ['hammer', 3] }, '3'],
  [{ startupBooster: 'arrows' }, '1'],
  [{ unlimitedLives: 3_600_000 }, '1 hour'],
  [{ boosterPack: ['hammer', 'crystal'] }, undefined],
] satisfies [RewardBundle, string | undefined][])('the prize %j carries %s', (bundle, amount) => {
  const [[type, value] = []] = Object.entries(bundle);
  const prize = new BigReward(type as BigRewardType, value as never);
  expect((prize.amount?.children[0] as Label | undefined)?.getString()).toBe(amount);
  setCurrentLocale('de');
  const german = new BigReward(type as BigRewardType, value as never).amount?.children[0] as
    | Label
    | undefined;
  expect(german?.getSize()).toBe(amount && Label.sizes.medium);
});

test('a collected prize outlives its dialog, and the coins are counted when it has landed', async () => {
  const told: string[] = [];
  events.on(GameEvents.moneyUpdated, () => told.push('money'), told);
  const dialog = new Scene();
  dialog.setPosition(100, 50);
  scene.addChild(dialog);
  const prize = new BigReward('money', 25);
  prize.setPosition(300, 200);
  dialog.addChild(prize);
  prize.animateFloating();
  prize.collect(
    0.2,
    () => told.push('grown'),
    () => told.push('landed'),
  );
  expect([prize.parent, prize.position]).toEqual([scene, { x: 400, y: 250 }]);
  dialog.removeFromParent();
  await time.play(1250);
  expect(told).toEqual(['grown']);
  const { x, y } = positions.rewardDestination();
  await time.play(40);
  expect(Math.hypot(prize.x - x, prize.y - y)).toBeLessThan(60);
  await time.play(60);
  expect([told, prize.parent]).toEqual([['grown', 'money', 'landed'], undefined]);
  events.offAll(told);
});

test("a glow fades to another one, and doesn't change for an unknown one", async () => {
  const glow = new Glow();
  scene.addChild(glow);
  await time.play(2000);
  glow.add('sunny' as never);
  expect(glow.children).toHaveLength(3);
  glow.add('striped');
  expect(glow.children).toHaveLength(4);
  await time.play(1100);
  expect(glow.children.map((halo: Node) => halo.opacity > 0)).toEqual([true]);
});

test('the fireworks end once, when the last one has burnt out', async () => {
  const fireworks = new VictoryAnimation();
  scene.addChild(fireworks);
  const ended = vi.fn();
  void fireworks.start(ended);
  await time.play(4700);
  expect(ended).toHaveBeenCalledTimes(0);
  await time.play(1000);
  expect(ended).toHaveBeenCalledTimes(1);
});
