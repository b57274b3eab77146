import { styles } from '../../../boot/base/styles.ts';
import { Button, type ButtonType, TEXT_EMPHASIS, TEXT_REGULAR } from '../../../framework/ui/Button.ts';
import { mirvane } from '../../../mirvane.ts';

export interface UseEnergySettings {
  energy: number;
  width: number;
  height: number;
  type?: ButtonType;
  onClicked(): void;
}

/** A price in energy, in red for as long as the player has less. Whoever it calls takes the energy. */
export class UseEnergyButton extends Button {
  constructor({ energy, type = styles.UI.Button.Images.button_green, ...settings }: UseEnergySettings) {
    const textVariant = energy > mirvane.lives.amount ? TEXT_EMPHASIS : TEXT_REGULAR;
    super({ ...settings, type, text: `%%${energy}`, textVariant });
  }
}
