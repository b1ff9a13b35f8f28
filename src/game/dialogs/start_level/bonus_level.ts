/**
 * What the start dialog of a bonus level shows besides its goals: what the first win gives, and, while the level waits
 * after a start, how long it still does and two ways to wait less.
 */
import { Node, Sprite } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { ComponentHelper } from '../../components/component_helper';
import { Label } from '../../components/label';
import { PriceInCoins } from '../../components/prices/price_in_coins';
import { Config } from '../../config/config';
import { UIHelper } from '../../layout/ui_helper';
import type { LevelId } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { getBonusLevelAdNormalizedCounter } from '../../models/storage/local_records';
import { t } from '../../platform/i18n';
import { livesTimeFormat, shortTimeFormat } from '../../platform/time';
import type { StartLevelLook } from './looks';

const gap = { rewards: 10, ribbon: 10, film: 14, controls: 12 } as const;
/** The ends of the ribbon hang down: a text below it stands between them. */
const ribbonEnds = 200;
/** Puts the digits, which reach less far down than other letters, in the middle of the ribbon. */
const countdownAnchor = 0.6;

export function createBonusLevelReward(levelId: LevelId, { reward }: StartLevelLook): Node {
  const row = new Node();
  row.setAnchor(0.5, 0.5);
  if (getCurrentPlayer().isLevelCompleted(levelId)) {
    const text = new Label(t('match3.reward_collected'), reward.textSize, Label.colors.dark);
    return UIHelper.placeInHorizontalLayout(row, [new Sprite('complete.png'), text], gap.rewards);
  }
  const prizes = [reward.hammerSprite, reward.arrowsSprite].map((frame) => {
    const prize = new Sprite(frame);
    const amount = new Label('1', reward.amountSize);
    amount.setPosition(prize.width / 2 + reward.amount[0], reward.amount[1]);
    prize.addChild(amount);
    return prize;
  });
  return UIHelper.placeInHorizontalLayout(row, prizes, gap.rewards);
}

/** What the buttons do, and what follows when the time is up. */
export interface LockWishes {
  pay(): void;
  watchFilm(): void;
  opened(): void;
}

/** Stands by the middle of its lower edge. */
export function createBonusControls(levelId: LevelId, look: StartLevelLook, wishes: LockWishes): Node {
  const { lock, buttonSize } = look;
  const controls = new Node();
  controls.setAnchor(0.5, 0);
  const text = new Label(t('start_level_dialog.reset_timer'), lock.textSize, Label.colors.dark);
  if (text.width > lock.ribbonSize[0] - ribbonEnds) text.setSize(lock.smallTextSize);

  const button = (name: string) => new Button().setName(name).setSize(buttonSize).setWidth(lock.buttonWidth);
  const { ad, unlock } = Config.bonusLevel;
  const price = new PriceInCoins(unlock.price, { fontSize: lock.textSize, sprite: lock.coin });
  const column: Node[] = [
    createRibbon(levelId, look, wishes),
    text,
    button('pay').setLabel(price).addClickEventListener(wishes.pay),
  ];
  if (getCurrentPlayer().isBonusLevelAdAvailable(levelId)) {
    const count = getBonusLevelAdNormalizedCounter(levelId) + 1;
    const label = [
      new Sprite('clapperboard.png'),
      new Label(`-${livesTimeFormat(ad.reductionTime)}`, lock.textSize),
      new Label(`(${count}/${ad.count})`, lock.textSize),
    ];
    column.push(
      button('watch')
        .setColor(Button.colors.blue)
        .setComplexLabel(label, gap.film)
        .addClickEventListener(wishes.watchFilm),
    );
  }
  return UIHelper.placeInVerticalLayout(controls, column, gap.controls);
}

function createRibbon(levelId: LevelId, { lock, spritePrefix }: StartLevelLook, wishes: LockWishes): Node {
  const [width, height] = lock.ribbonSize;
  const holder = new Node();
  holder.setAnchor(0.5, 0.5);
  holder.setContentSize(width, height);
  const ribbon = new Sprite(`${spritePrefix}ribbon_bonuslevel.png`);
  ribbon.setAnchor(0.5, 1);
  ribbon.setPosition(width / 2, height);
  holder.addChild(ribbon);

  const countdown = new Label('00:00:00', lock.textSize);
  countdown.setAnchor(0.5, countdownAnchor);
  const row = new Node();
  row.setAnchor(0.5, 0.5);
  row.setPosition(width / 2, height / 2);
  const clock = new Sprite('bonuslevel_alarm_clock.png');
  holder.addChild(UIHelper.placeInHorizontalLayout(row, [clock, countdown], gap.ribbon));
  ComponentHelper.addTimer({
    component: holder,
    label: countdown,
    timeFormatter: shortTimeFormat,
    getDurationCallback: () => getCurrentPlayer().getBonusLevelTime(levelId),
    removeCallback: wishes.opened,
  });
  return holder;
}
