/** Opened by the developer button in the game's menu: leads to the test screens. */
import { director } from '../../engine';
import { dialogs } from '../platform/registry';
import { DevDialog } from './dev_dialog';
import { FontTestScene } from './font_test_scene';

export class DevMenuDialog extends DevDialog {
  constructor() {
    super();
    this.setTitle('Developer menu');
    this.setButtons([
      this.makeButton({
        text: 'Particles test',
        callback: () => this.closeDialog(() => dialogs.open('ParticleTestDialog')),
      }),
      this.makeButton({ text: 'Font test', callback: () => director.run(new FontTestScene()) }),
    ]);
    this.displayDialog();
  }
}
