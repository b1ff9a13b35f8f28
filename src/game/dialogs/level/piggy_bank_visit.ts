/**
 * The piggy bank comes by to collect: it hops in from the side or peeps up from below, coins rise from the stars that
 * were won and drop into its slot. When it is full, they bounce off.
 */
import {
  backOut,
  bezierBy,
  ClipNode,
  call,
  DrawNode,
  easeIn,
  easeOut,
  jumpBy,
  jumpTo,
  moveBy,
  Node,
  type Point,
  point,
  random,
  removeSelf,
  Sprite,
  sequence,
  show,
  together,
  view,
  wait,
} from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { PiggyBank } from '../../components/progress/piggy_bank';
import { Config } from '../../config/config';

const pigScale = 0.54;
/** Hides whatever is inside the slot; positioned by its upper edge. */
const slot = { width: 200, height: 120 } as const;
/** The fraction of all visits. */
const visitsFromSide = 0.2;

export class PiggyBankVisit extends Node {
  private readonly span = Math.max(view.width, view.height);
  private readonly pig = new PiggyBank();
  private readonly mask = new DrawNode();
  private readonly coins = new ClipNode(this.mask, true);
  /** Where the coins are dropped. */
  private target = point(0, 0);

  constructor() {
    super();
    this.setAnchor(0.5, 0);
    this.setContentSize(this.span, this.span);
    this.pig.setAnchor(0.5, 0);
    this.pig.scale = pigScale;
    this.mask.rect({ x: -slot.width / 2, y: -slot.height, ...slot }, 0xffffff);
    this.addChild(this.pig);
    this.addChild(this.coins);
  }

  /** Resolves when the coins have landed; the pig is then still on its way out. */
  play(stars: readonly Node[], isFull: boolean): Promise<void> {
    return new Promise((landed) => {
      if (random.next() < visitsFromSide) this.comeFromSide(landed);
      else this.comeFromBelow(landed);
      for (const star of stars) this.throwCoins(star, isFull);
    });
  }

  private comeFromSide(landed: () => void): void {
    const { pig, span } = this;
    const width = pig.width * pigScale;
    this.aim(point(span / 2 - 50, 400), point(span / 2, 440));
    pig.setPosition(span + width / 2, 0);
    const step = sequence(
      wait(0.25),
      call(() => pig.playStepSound()),
    );
    const steps = () => pig.run(sequence(step, step, step, step));
    steps();
    pig.run(
      sequence(
        jumpTo(1, span / 2, 0, 170, 4),
        call(() => pig.setAnimation('oink')),
        wait(0.4),
        call(playCoins),
        wait(0.6),
        call(() => {
          landed();
          steps();
        }),
        jumpBy(1, -span / 2 - width / 2 - 40, 0, 170, 4),
        removeSelf(),
      ),
    );
  }

  private comeFromBelow(landed: () => void): void {
    const { pig, span } = this;
    const width = pig.width * pigScale;
    const seen = Math.min(view.width, view.height);
    const x = (span - seen) / 2 + width / 2 + (seen - width) * random.next();
    this.aim(point(x - 50, 200), point(x, 240));
    pig.setPosition(x, -500);
    if (random.next() < 0.5) pig.scaleX = -pigScale;
    pig.playStepSound();
    pig.run(
      sequence(
        moveBy(0.3, 0, 290).ease(backOut()),
        call(() => pig.setAnimation('oink')),
        wait(0.5),
        call(playCoins),
        wait(0.3),
        call(landed),
        wait(0.4),
        moveBy(0.3, 0, -290).ease(backOut()),
        removeSelf(),
      ),
    );
  }

  private aim(target: Point, slotTop: Point): void {
    this.target = target;
    this.mask.position = slotTop;
  }

  private throwCoins(star: Node, isFull: boolean): void {
    const start = star.toNode(point(star.width / 2, star.height / 2), this.coins);
    for (let i = 0; i < Config.piggyBank.moneyPerStar; i++) this.throwCoin(start, isFull);
  }

  private throwCoin(start: Point, isFull: boolean): void {
    const { target } = this;
    const top = point(random.int(-40, 40), random.int(300, 500));
    const side = top.x > 0 ? 1 : -1;
    const end = point(random.int(0, 200) * side + top.x, top.y - random.int(200, 300));
    const floatHeight = 10;
    const coin = new Sprite('money.png');
    coin.position = start;
    coin.visible = false;
    this.coins.addChild(coin);
    coin.run(
      sequence(
        wait(random.int(1, 10) / 100 + 0.4),
        show(),
        bezierBy(0.4, point(0, 0), top, end).ease(easeIn(0.4)),
        moveBy(random.int(1, 10) / 25, 0, floatHeight),
        together(
          moveBy(0.2, target.x - start.x - end.x, 0).ease(easeOut(2)),
          moveBy(0.2, 0, target.y - start.y - end.y - floatHeight).ease(easeIn(2)),
        ),
        ...(isFull ? [this.bounceOff()] : []),
        removeSelf(),
      ),
    );
  }

  private bounceOff() {
    const side = random.next() < 0.5 ? 1 : -1;
    return jumpTo(0.4, this.target.x + side * (200 + 600 * random.next()), -400, 600, 1);
  }
}

function playCoins(): void {
  audioManager.playSound(AudioManager.sounds.piggyBankMoney);
}
