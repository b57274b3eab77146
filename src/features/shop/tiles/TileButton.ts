import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { call, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Button, type ButtonSettings } from '../../../framework/ui/Button.ts';
import type { TileModel } from '../models/TileModel.ts';

const FREE = textKey('FREE');

/** Bears the price, and buys. */
export class TileButton extends Button {
  /** Forces that open on a tile point here. */
  readonly forceTarget = true;
  /** What hints call it. */
  adviceTarget: string | undefined;

  constructor(
    private readonly tileModel: TileModel,
    settings: Pick<ButtonSettings, 'onClicked' | 'type' | 'noIcons'>,
  ) {
    super({
      ...(tileModel.isSmall() ? styles.SmallTileButton : styles.TileButton),
      ...settings,
      text: getPrice(tileModel),
      textOff: tileModel.getDisabledPrice() ?? getPrice(tileModel),
      mark: tileModel.isAttention(),
      disabled: !tileModel.isAvailable(),
    });
  }

  /** An advert has been counted: the price hops. */
  updatePrice(): void {
    const { tileModel } = this;
    const change = () => {
      this.setString(getPrice(tileModel));
      this.setStringOff(tileModel.getDisabledPrice() ?? getPrice(tileModel));
    };
    this.runAction(sequence(scaleTo(0.2, 1.2), call(change), scaleTo(0.3, 1)));
  }
}

const getPrice = (model: TileModel) => (model.isFree() ? FREE : model.getCurrentPrice());
