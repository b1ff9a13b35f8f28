import { afterEach, expect, test, vi } from 'vitest';
import { DrawNode } from '../../../../engine';
import { crashReporter } from '../../../platform/crash_reporter';
import { Integration } from '../../../platform/integration';
import { board } from '../../model/testing/picture_level';
import { BoardStage } from '../testing/board_stage';
import { praiseFor } from './praise';

let stage: BoardStage | undefined;
afterEach(() => {
  stage?.close();
  stage = undefined;
  vi.restoreAllMocks();
});

const nearlyRun = `
  r g b c
  g r b c
  r g c p`;

test('the hint wobbles after 5 s of waiting and every 5.2 s after that; a move puts its pieces back', async () => {
  const level = board(nearlyRun);
  stage = new BoardStage(level);
  const { view, time } = stage;
  level.detectPossibleSwaps();
  const isWobbling = () => level.allElements().some(({ sprite }) => (sprite?.runningActionCount ?? 0) > 0);
  const shownAt: number[] = [];
  view.setHintAnimationEnable(true);
  for (let tenths = 0; tenths < 160; tenths++) {
    const wasStill = !isWobbling();
    view.runHintAnimation(100 + tenths / 10);
    if (wasStill && isWobbling()) shownAt.push(tenths / 10);
    await time.play(100);
  }
  expect(shownAt).toEqual([5, 10.2, 15.4]);

  view.setHintAnimationEnable(false);
  expect(isWobbling()).toBe(false);
  for (const element of level.allElements()) {
    expect(element.sprite).toMatchObject({ position: view.positionForElement(element), scale: 1 });
  }
});

test('what a guided move removes stays bright; then the cells of the next step are darkened', async () => {
  const level = board('r r r b c p');
  stage = new BoardStage(level);
  const { view, time } = stage;
  const children = view.children.length;
  const removal = view.animateMatchedElements.bind(view, level.processMatches());
  view.addShading(['5_0']);
  const shading = view.children.find((node) => node instanceof DrawNode);
  const removed = removal();
  await time.play(200);
  expect(shading?.opacity).toBe(0);
  await stage.until(removed);
  await time.play(350);
  expect(shading?.opacity).toBe(255);
  // The next steps of the cascade don't change it.
  void view.animateMatchedElements([]);
  await time.play(20);
  expect(shading?.opacity).toBe(255);
  view.removeShading();
  expect(view.children).toHaveLength(children);
});

test.each([
  [2, 14, undefined],
  [3, 9, 'awesome'],
  [4, 30, 'awesome'],
  [6, 10, 'super_awesome'],
  [2, 25, 'super_awesome'],
  [7, 20, 'awesome'],
])('%i steps with %i pieces earn %s', (steps, pieces, sound) => {
  expect(praiseFor(steps, pieces)?.sound).toBe(sound);
});

test('the same praise never appears twice in a row', async () => {
  stage = new BoardStage(board(nearlyRun));
  const texts = Array.from({ length: 20 }, () => {
    stage?.view.animatePraise(3, 9);
    return stage?.view.lastPraiseText;
  });
  expect(texts.some((text, i) => text === texts[i - 1])).toBe(false);
});

test('a lost picture is reported on the web, with no player data except the id', () => {
  const report = vi.spyOn(crashReporter, 'captureMessage').mockImplementation(() => {
    throw new Error('the reporter itself fails');
  });
  const level = board(nearlyRun);
  stage = new BoardStage(level);
  const pair = [level.at(0, 0), level.at(1, 0)];
  pair[0].setSprite(null);
  void stage.view.animateSwap(pair);
  expect(report).not.toHaveBeenCalled();

  vi.spyOn(Integration, 'isNative', 'get').mockReturnValue(false);
  // As on a boss, whose parts refer to each other.
  Object.assign(pair[0], { boss: pair[0] });
  void stage.view.animateSwap(pair);
  const [message, extra] = report.mock.calls[0];
  expect(message).toBe('element.sprite is null in animateSwap');
  expect(extra).toMatchObject({ first_element: '{"column":0,"row":0,"type":9}', player: undefined });
});
