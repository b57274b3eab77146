import { type Sold, TileModel } from './TileModel.ts';

const NO_PRODUCT: Sold = { itemId: '' };

/** Leads to what had no room. */
export class MoreTileModel extends TileModel {
  constructor(
    private readonly listAll: () => readonly TileModel[],
    private readonly openAll: () => void,
  ) {
    super(NO_PRODUCT);
  }

  override isSmall(): boolean {
    return true;
  }

  override isAttention(): boolean {
    return this.listAll().some((model) => !model.view && model.isAttention());
  }

  override getCurrentPrice(): string {
    return '>>';
  }

  /** The full shop takes the place of this one. */
  override buy(onDone: () => void): void {
    this.openAll();
    onDone();
  }
}
