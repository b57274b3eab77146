/*
 * Shows a coin product that is bought by its button alone, with a picture that keeps its size.
 */
import { styles } from '../../../boot/base/styles.ts';
import { BaseProductTile } from './BaseProductTile.ts';
import type { IconAnimation } from './TileIcon.ts';

/** Coins. */
export class SoftCurrencyTile extends BaseProductTile {
  protected readonly look = styles.SoftCurrencyTile;
  protected override readonly onlyButtonBuys = true;
  protected override readonly iconSkipScale = true;

  protected override chooseIconAnimation(): IconAnimation {
    // An empty object, unlike undefined, keeps TileIcon from falling back to its sparkles.
    return super.chooseIconAnimation() ?? {};
  }
}
