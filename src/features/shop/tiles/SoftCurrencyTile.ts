import { styles } from '../../../boot/base/styles.ts';
import { BaseProductTile } from './BaseProductTile.ts';

/** Coins. */
export class SoftCurrencyTile extends BaseProductTile {
  protected readonly look = styles.SoftCurrencyTile;
  protected override readonly onlyButtonBuys = true;

  protected override isSparkling(): boolean {
    return false;
  }
}
