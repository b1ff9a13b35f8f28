/** Sample texts in the game's font, each on a red box of its label's size, to check line breaks and alignment. */
import { ColorLayer, DrawNode, Layer, Scene } from '../../engine';
import { Label } from '../components/label';

const specimen = [
  'ABCDEFGHIJKLMNOPQRSTUVWXYZZYXWVUTSRQPONMLKJIHGFEDCBA',
  'AABBCCDDEEFFGGHHIIJJKKLLMMNNOOPPQQRRSSTTUUVVWWXXYYZZ',
  'abcdefghijklmnopqrstuvwxyzzyxwvutsrqponmlkjihgfedcba',
  'HiLtMhAfHtLiMfAhHLMAihtfHhLlMmAa',
  'АБВГДЕЁЖЗИЙКЛМНОППРСТТУФХЦЯЯЮЭЬЫЪЩШЧЦХФФУТСРПОННМЛКЙИ',
  'абвгдеёжзийклмнопрстуфхцчшщъыьэюяяюэьыъщшчцхфутсрпонмлкйизжёедгвба',
  '.,:;!?…-–—()[]{}«»„“"\'/\\|@#$%&*+=<>^_~№0123456789',
  'Съешь ещё этих мягких булок',
  '1+2=3 4+5=9 1/2 3/4 5/6 7/8 00112233445566778899',
  'traveller@example.com',
  'рекорды',
  'уровень',
  'Париж',
  'отправить',
  'цели;',
  'Одна жизнь восстановится через 12:34:56',
  'Купи сейчас и путешествуй дальше за 5$',
].join('\n');

const samples = ['Бесплатные\nжизни', 'Бе(спла)тные\nжизни', 'Бесп/латные\nжизни', specimen] as const;
const alignments = ['left', 'right', 'center'] as const;

const paper = 0xece3d2;
const red = 0xff0000;

export class FontTestLayer extends Layer {
  constructor() {
    super();
    this.showText();
  }

  private showText(): void {
    const ground = new DrawNode();
    ground.rect({ x: 0, y: 0, width: 760, height: 570 }, paper);
    this.addChild(ground);
    for (const [index, text] of samples.entries()) {
      const alignment = alignments[index % alignments.length];
      const label = new Label(text, Label.sizes.small, Label.colors.dark, alignment);
      label.setAnchor(0, 0);
      label.setPosition(380, 100 + 50 * index);
      const bounds = new ColorLayer(red, 128, label.width, label.height);
      bounds.position = label.position;
      this.addChild(bounds);
      this.addChild(label);
    }
  }
}

export class FontTestScene extends Scene {
  constructor() {
    super('FontTestScene');
  }

  override onEnter(): void {
    super.onEnter();
    this.addChild(new FontTestLayer());
  }
}
