/** The result of a level: three stars side by side, the middle one higher, as many of them golden as were won. */
import { Node, Sprite } from '../../../engine';
import { positions, type Settings } from '../../layout/positions';
import { UIHelper } from '../../layout/ui_helper';

interface Props {
  readonly starCenter: readonly [x: number, y: number];
  readonly spritePrefix: string;
  readonly starsGap: number;
}

const settings = {
  normal: { props: { starCenter: [0, 20], spritePrefix: '', starsGap: -16 } },
  vertical: { props: { starCenter: [0, 30], spritePrefix: 'vertical_', starsGap: 10 } },
} as const satisfies Settings & Record<string, { props: Props }>;

const rotations = [-13, 0, 13] as const;

export class StarsProgress extends Node {
  readonly settings = settings;
  readonly props: Props = settings.normal.props;

  constructor(stars: number, isHard = false) {
    super();
    this.setAnchor(0.5, 0.5);
    this.cascadeOpacity = true;
    positions.defineSettingsFor(this);
    const { spritePrefix, starsGap, starCenter } = this.props;
    const sprites = rotations.map((rotation, index) => {
      const state = stars > index ? 'earned' : `locked${isHard ? '_hard' : ''}`;
      const star = new Sprite(`${spritePrefix}star_${state}.png`);
      star.rotation = rotation;
      return star;
    });
    UIHelper.placeInHorizontalLayout(this, sprites, starsGap);
    const [, middle] = sprites;
    middle?.setPosition(middle.x + starCenter[0], middle.y + starCenter[1]);
  }
}
