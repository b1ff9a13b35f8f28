import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { director, frames, loader, type Node, Scene, type Sprite, setLog, TestTime } from '../../../engine';
import { audioManager } from '../../assets/audio_manager';
import { EpisodeProgress } from '../../dialogs/level/episode_progress';
import type { BoardCode } from '../../match3_level/model/codes';
import { Goal } from '../../match3_level/model/objects/goal';
import { TestGame } from '../../testing/game';
import { Label } from '../label';
import { GoalSprite, GoalsProgress } from './goal_sprite';
import { PiggyBank } from './piggy_bank';
import { ProgressBar } from './progress_bar';
import { ProgressStar } from './progress_star';
import { RegattaEventProgress } from './regatta_event_progress';
import { RepeatingSprite } from './repeating_sprite';

let scene: Scene;
let time: TestTime;

beforeEach(() => {
  time = new TestTime();
  setLog(() => {});
  frames.define({
    'progress_horizontal.png': [380, 30],
    'progress_horizontal_bg.png': [400, 40],
    'progress_vertical.png': [30, 780],
    'progress_vertical_bg.png': [40, 800],
    'level_star_full.png': [90, 80],
    'star_gift.png': [184, 190],
    'star_gift_progress.png': [150, 34],
    'regatta_event_progress.png': [40, 760],
    'ribbon.png': [300, 100],
  });
  scene = new Scene();
  director.run(scene);
});
afterEach(() => {
  vi.restoreAllMocks();
  director.run(undefined);
  setLog();
  time.restore();
});

const { horizontal, vertical } = ProgressBar.types;

test('a bar fills the space between its borders', () => {
  const filled = (bar: ProgressBar, side: 'width' | 'height') => bar.children[1]?.[side];
  const bar = new ProgressBar(horizontal, { progress: 0.5 });
  expect([filled(bar, 'width'), bar.children[1]?.x]).toEqual([190, 10]);
  bar.setWidth(220);
  expect([filled(bar, 'width'), bar.width]).toEqual([100, 220]);
  expect(filled(new ProgressBar(vertical, { progress: 0.25 }), 'height')).toBe(195);
  expect(new ProgressBar(vertical, { noBackground: true }).height).toBe(780);
});

test('a star fills from below and stays won when it is laid out again', () => {
  const star = new ProgressStar(2, 'normal');
  star.setProgress(0.25);
  expect([star.children[0]?.height, star.children[0]?.y]).toEqual([20, 0]);
  star.animateCompleted();
  star.setSize('big');
  expect(star.children[0]?.visible).toBe(false);
});

test.each([
  [0, '0 / 20', 0],
  [19, '19 / 20', 95],
  [20, '20 / 40', 0],
  [45, '45 / 60', 25],
  [60, '60 / 60', 100],
])('%i stars of a place show %s', (stars, text, percent) => {
  const plate = new EpisodeProgress();
  plate.setProgress(stars);
  expect([plate.text.getString(), plate.progress.percent]).toEqual([text, percent]);
});

test('the gift of a place is visible as long as it can be collected', () => {
  const game = new TestGame();
  game.player.starsCountByEpisode = () => 20;
  const isAvailable = vi.spyOn(game.player, 'isStarsRewardAvailable').mockReturnValue(20);
  const plate = new EpisodeProgress();
  scene.addChild(plate);
  plate.updateView();
  const gift = plate.bigGift;
  plate.updateView();
  expect([plate.bigGift === gift, gift?.parent === plate]).toEqual([true, true]);
  isAvailable.mockReturnValue(undefined);
  plate.updateView();
  time.advance(500);
  expect([plate.bigGift, gift?.parent, plate.starProgress.opacity]).toEqual([undefined, undefined, 255]);
  game.device.close();
});

const goal = (type: number, count: number, done = 0): Goal => {
  const made = new Goal(type as BoardCode, count, null);
  made.increment(done);
  return made;
};

test('goals show what is left to do, arrows on a separate picture', () => {
  const row = new GoalsProgress([goal(4, 5, 7), goal(18, 12, 3)], GoalSprite.sizes.medium);
  const texts = row.children.filter((part) => part instanceof Label).map((label) => label.getString());
  expect(texts).toEqual(['5/5', '3/12']);
  const { arrow } = new GoalSprite(goal(32, 1), GoalSprite.sizes.big);
  expect(arrow?.rotation).toBe(90);
  expect(new GoalSprite(goal(4, 1), GoalSprite.sizes.big).arrow).toBeUndefined();
});

test('the balloon of the regatta moves one step and keeps bobbing', async () => {
  const track = new RegattaEventProgress(0);
  scene.addChild(track);
  const balloon = track.children.at(-1) as Sprite;
  expect([balloon.x, balloon.y]).toEqual([36, 20]);
  void track.moveBalloon();
  await time.play(2100);
  expect(balloon.y).toBeCloseTo(20 + 60, 0);
  await time.play(1400);
  expect(balloon.y).toBeCloseTo(20 + 60 - 10, 0);
});

test("a piggy bank's sounds match its animation", () => {
  loader.add('piggy', {
    bounds: { x: 0, y: 0, width: 10, height: 10 },
    bones: [],
    slots: [],
    animations: {},
  });
  const sounds: string[] = [];
  vi.spyOn(audioManager, 'playSound').mockImplementation((key) => void sounds.push(key));
  const bank = new PiggyBank();
  scene.addChild(bank);
  bank.setAnimation('boom');
  time.advance(1400);
  expect(sounds).toEqual([]);
  time.advance(200);
  expect(sounds).toEqual(['piggy_bank_smash', 'victory_ballons']);
});

test('a ribbon covers its length with whole copies', () => {
  const ribbon = new RepeatingSprite('ribbon.png', RepeatingSprite.HORIZONTAL, { width: 1000 });
  expect(ribbon.children.map((copy) => copy.x)).toEqual([0, 300, 600, 900]);
  expect([ribbon.width, ribbon.height]).toEqual([1000, 100]);
  expect(() => new RepeatingSprite('ribbon.png', 2 as never)).toThrow('RepeatingSprite: type is undefined');
});

test('both parts of a bar change together', () => {
  const bar = new ProgressBar(horizontal);
  bar.runActionForChildren({} as never);
  expect(bar.children.map((part: Node) => part.runningActionCount)).toEqual([1, 1]);
});
