import type { Opener } from '../../framework/core/Metha.ts';
import { RewardWindow } from '../../framework/rewards/RewardWindow.ts';
import { Game } from '../../levels/Game.ts';
import { mirvane } from '../../mirvane.ts';
import { FORCES } from '../hud/forces/forcesTable.ts';
import { CurrencyShopWindow, type CurrencyTile, type CurrencyTileModel } from './CurrencyShopWindow.ts';
import { isGiftDue, runsLow } from './lowEnergy.ts';
import { TABS } from './shopTabs.ts';

/** What newcomers get once. */
const GIFT = { product: 'buyEnergy350', energy: 30 };

/** Sells energy. Once it has some for nothing, so that the player learns where to find it. */
export class LivesShopWindow extends CurrencyShopWindow {
  constructor(private readonly hasGift = isGiftDue()) {
    super({ tab: TABS.LIVES });
  }

  override listNext(): readonly Opener[] {
    const { energyLottery } = Game.currentGame ?? {};
    return energyLottery?.isAvailable() ? [() => energyLottery.openWindow()] : [];
  }

  protected override listTileModels(): readonly CurrencyTileModel[] {
    const models = super.listTileModels();
    const { product } = models.find(({ product: { itemId } }) => itemId === GIFT.product) ?? {};
    if (this.hasGift && product) Object.assign(product, { price: 0, reward: GIFT.energy });
    return models;
  }

  protected override selectTileForScroll(): CurrencyTile | undefined {
    return this.tiles.find(({ tileModel }) => tileModel.isFree()) ?? super.selectTileForScroll();
  }

  protected override onGlided(tile: CurrencyTile): void {
    if (this.hasGift) this.forceGift(tile);
    else super.onGlided(tile);
  }

  /** Nothing else can be touched until it is taken. */
  private forceGift(tile: CurrencyTile): void {
    if (!tile.tileModel.isFree() || this.closed) return;
    // The player may have pulled it away.
    this.showTile(tile);
    mirvane.forces.create(tile, FORCES.BUY_ENERGY_SHOP);
  }

  protected override onChangeSceneSize(): void {
    super.onChangeSceneSize();
    const tile = this.selectTileForScroll();
    // A turned device lets go of what was pointed out.
    if (this.hasGift && tile) this.scheduleOnce(() => this.forceGift(tile));
  }

  override onClose(): void {
    super.onClose();
    const { lives, windows } = mirvane;
    const offer = Game.currentGame?.specialEnergyOffer;
    if (!runsLow(lives) || !offer?.isReady()) return;
    if (!(windows.currentWindow() instanceof RewardWindow)) offer.wantsToShow();
  }
}
