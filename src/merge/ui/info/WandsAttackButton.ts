import { styles } from '../../../boot/base/styles.ts';
import { Button, TEXT_EMPHASIS, TEXT_REGULAR } from '../../../framework/ui/Button.ts';

export interface WandsAttackSettings {
  /** The price, and what the player has. */
  wands: number;
  owned: number;
  width: number;
  height: number;
  onClicked(): void;
}

/** A battle's price in wands, in red for as long as the player has fewer. */
export class WandsAttackButton extends Button {
  constructor({ wands, owned, ...settings }: WandsAttackSettings) {
    const type = styles.UI.Button.Images.button_green;
    super({
      ...settings,
      type,
      text: `++${wands}`,
      textVariant: wands > owned ? TEXT_EMPHASIS : TEXT_REGULAR,
    });
  }
}
