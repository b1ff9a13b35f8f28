import { afterEach, expect, test } from 'vitest';
import { director, events, input, Node, Scene, setLog, TestTime } from '../../engine';
import { ComponentHelper } from '../components/component_helper';
import { shortTimeFormat } from '../platform/time';
import { LAYOUT_HORIZONTAL, LAYOUT_VERTICAL, UIHelper } from './ui_helper';

afterEach(() => {
  director.run(undefined);
  setLog();
});

function box(width: number, height: number): Node {
  const node = new Node();
  node.setAnchor(0.5, 0.5);
  node.setContentSize(width, height);
  return node;
}
const places = (nodes: readonly Node[]) => nodes.map(({ x, y }) => [x, y]);

test('rows and columns size their holder', () => {
  for (const [orientation, size, expected] of [
    [
      LAYOUT_HORIZONTAL,
      [160, 60],
      [
        [50, 30],
        [135, 30],
      ],
    ],
    [
      LAYOUT_VERTICAL,
      [100, 110],
      [
        [50, 90],
        [50, 30],
      ],
    ],
  ] as const) {
    const nodes = [box(100, 40), box(50, 60)];
    const holder = UIHelper.placeChildrenInLayout(new Node(), orientation, nodes, 10);
    expect([holder.width, holder.height]).toEqual(size);
    expect(places(nodes)).toEqual(expected);
  }
});

test('nodes spread evenly over a box, in a column from the top', () => {
  const row = [box(100, 10), box(100, 10)];
  UIHelper.positionEqually({ x: 0, y: 0, width: 400, height: 100 }, LAYOUT_HORIZONTAL, row);
  expect(places(row).map(([x, y]) => [Math.round(x ?? 0), y])).toEqual([
    [117, 50],
    [283, 50],
  ]);
  const column = [box(10, 50), box(10, 50), box(10, 50)];
  UIHelper.positionEqually({ x: 0, y: 0, width: 100, height: 300 }, LAYOUT_VERTICAL, column);
  expect(places(column)).toEqual([
    [50, 237.5],
    [50, 150],
    [50, 62.5],
  ]);
});

test('dragging an end of a curve also moves its control point', () => {
  const scene = new Scene('curve');
  director.run(scene);
  const told: object[] = [];
  setLog(() => {});
  events.on('UIHelper_bezier_updated', (update) => told.push(update), scene);
  const at = (x: number, y: number) => ({ x, y });
  const name = UIHelper.showBezierPath(scene, at(0, 0), at(0, 100), at(100, 100), at(100, 0));
  input.touchBegan(5, 5);
  input.touchMoved(10, 0);
  input.touchEnded(10, 0);
  events.offAll(scene);
  expect(told).toEqual([
    { id: name, origin: at(10, 0), cp1: at(0, 100), cp2: at(0, 100), destination: at(100, 0) },
  ]);
});

test('a countdown shows its time immediately, ends once, and keeps its last text', () => {
  const time = new TestTime();
  const scene = new Scene('countdown');
  director.run(scene);
  const texts: string[] = [];
  let left = 90_000;
  let ends = 0;
  ComponentHelper.addTimer({
    component: scene,
    label: { setString: (text) => texts.push(text) },
    getDurationCallback: () => left,
    removeCallback: () => (ends += 1),
    timeFormatter: shortTimeFormat,
  });
  expect(texts).toEqual(['01:30']);
  left = 900;
  time.advance(510);
  left = 0;
  time.advance(2000);
  expect([texts, ends]).toEqual([['01:30', ''], 1]);
  time.restore();
});
