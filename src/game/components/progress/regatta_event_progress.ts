/**
 * The track of the regatta: a balloon travels past twelve marks, vertical in landscape and horizontal in portrait. At
 * three of the marks there is a present.
 */
import {
  easeInOut,
  forever,
  moveBy,
  moveTo,
  Node,
  type Point,
  Sprite,
  sequence,
  wait,
} from '../../../engine';
import { positions, type Settings } from '../../layout/positions';

type Pair = readonly [x: number, y: number];

interface Props {
  readonly rotation: number;
  /** The anchor of a mark with a present next to it. */
  readonly markAnchor: Pair;
  readonly giftOffset: Pair;
  readonly markOffset: Pair;
  readonly balloonOffset: Pair;
}

const settings = {
  normal: {
    props: {
      rotation: 0,
      markAnchor: [1, 0.5],
      giftOffset: [-100, 0],
      markOffset: [10, 0],
      balloonOffset: [36, 0],
    },
  },
  vertical: {
    props: {
      rotation: 90,
      markAnchor: [0, 0.5],
      giftOffset: [0, -100],
      markOffset: [0, 10],
      balloonOffset: [0, 30],
    },
  },
} as const satisfies Settings & Record<string, { props: Props }>;

const steps = 12;
/** Step and scale of its present. */
const presents: ReadonlyMap<number, number> = new Map([
  [2, 0.66],
  [6, 0.74],
  [12, 1],
]);
/** Free track before the start and behind the last step. */
const trackEnd = 20;
const layers = { mark: 0, track: 1, above: 2 } as const;
/** How far and how long the balloon rises and sinks, design units and s. */
const bob = { distance: 10, duration: 1.5 } as const;
const travel = { pause: 0.5, duration: 1.5 } as const;

export class RegattaEventProgress extends Node {
  readonly settings = settings;
  props: Props = settings.normal.props;

  private marks: Sprite[] = [];
  private balloon = new Sprite();
  private trackLength = 0;

  /** `count`: levels of the regatta that have been played. */
  constructor(private count: number) {
    super();
    this.setAnchor(0.5, 0.5);
    this.updateView();
  }

  updateView(): void {
    positions.defineSettingsFor(this);
    this.removeAllChildren();
    const { rotation, balloonOffset } = this.props;
    const track = new Sprite('regatta_event_progress.png');
    track.rotation = rotation;
    this.trackLength = track.height;
    const { width, height } = track.boundingBox();
    this.setContentSize(width, height);
    track.setPosition(width / 2, height / 2);
    this.addChild(track, layers.track);

    this.marks = Array.from({ length: steps }, (_, index) => this.addMark(index + 1));

    this.balloon = new Sprite('air_balloon.png');
    const { x, y } = this.placeOf(this.count, balloonOffset);
    this.balloon.setPosition(x, y);
    this.addChild(this.balloon, layers.above);
    this.bobBalloon();
  }

  /** Moves it to the next step. */
  async moveBalloon(): Promise<void> {
    this.count += 1;
    const { balloon, count } = this;
    const { x, y } = this.placeOf(count, this.props.balloonOffset);
    balloon.stopAllActions();
    await balloon.run(sequence(wait(travel.pause), moveTo(travel.duration, x, y)));
    this.marks[count - 1]?.setFrame(markFrame(true));
    this.bobBalloon();
  }

  private addMark(step: number): Sprite {
    const { rotation, markAnchor, markOffset, giftOffset } = this.props;
    const mark = new Sprite(markFrame(this.count >= step));
    const { x, y } = this.placeOf(step, markOffset);
    mark.rotation = rotation;
    mark.setPosition(x, y);
    this.addChild(mark, layers.mark);
    const scale = presents.get(step);
    if (scale !== undefined) {
      mark.setAnchor(...markAnchor);
      const present = new Sprite('present.png');
      present.scale = scale;
      // Even a smaller one is attached to the end of its arm.
      const [across, up] = giftOffset;
      const closer = (1 - scale) / 2;
      present.setPosition(
        x + across - Math.sign(across) * closer * present.width,
        y + up - Math.sign(up) * closer * present.height,
      );
      this.addChild(present, layers.above);
    }
    return mark;
  }

  private placeOf(step: number, [x, y]: Pair): Point {
    const way = trackEnd + ((this.trackLength - 2 * trackEnd) / steps) * step;
    return this.props.rotation ? { x: way + x, y } : { x, y: way + y };
  }

  private bobBalloon(): void {
    const { distance, duration } = bob;
    const sink = moveBy(duration, 0, -distance).ease(easeInOut(2));
    const rise = moveBy(duration, 0, distance).ease(easeInOut(2));
    this.balloon.run(forever(sequence(sink, rise)));
  }
}

const markFrame = (isDone: boolean): string => `regatta_event_mark${isDone ? '_done' : ''}.png`;
