import { frame } from '../../../boot/resources/links.ts';
import { Button, type ButtonType } from '../Button.ts';

const type: ButtonType = {
  button_png: frame('buttons', 'help_button_png'),
  button_on_png: frame('buttons', 'help_button_on_png'),
  button_off_png: frame('buttons', 'help_button_off_png'),
};

/** The question mark. A window's own takes its pictures from the bundle that is always there. */
export class HelpButton extends Button {
  constructor(onClicked: () => void, { window = false }: { window?: boolean } = {}) {
    super({ onClicked, type });
    if (window) this.bundles = ['main'];
  }
}
