import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { call, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Button, type ButtonSettings } from '../../../framework/ui/Button.ts';
import type { TileModel } from '../models/TileModel.ts';

const FREE = textKey('FREE');

/** A text, and one for a button that is off, come in place of the price. */
export type TileButtonOptions = Pick<ButtonSettings, 'onClicked' | 'type' | 'noIcons'> &
  Partial<Record<'text' | 'textOff', string | number> & Record<'width' | 'height', number>>;

/** Bears the price, and buys. */
export class TileButton extends Button {
  /** Forces that open on a tile point here. */
  readonly forceTarget = true;
  /** What hints call it. */
  adviceTarget: string | undefined;

  constructor(
    private readonly tileModel: TileModel,
    private readonly own: TileButtonOptions,
  ) {
    super({
      ...(tileModel.isSmall() ? styles.SmallTileButton : styles.TileButton),
      ...getTexts(tileModel),
      ...own,
      mark: tileModel.isAttention(),
      disabled: !tileModel.isAvailable(),
    });
  }

  /** An advert has been counted: the price hops. */
  updatePrice(): void {
    const change = () => {
      const { text, textOff } = { ...getTexts(this.tileModel), ...this.own };
      this.setString(text);
      this.setStringOff(textOff);
    };
    this.runAction(sequence(scaleTo(0.2, 1.2), call(change), scaleTo(0.3, 1)));
  }
}

function getTexts(model: TileModel): { text: string | number; textOff: string | number } {
  const text = model.isFree() ? FREE : model.getCurrentPrice();
  return { text, textOff: model.getDisabledPrice() ?? text };
}
