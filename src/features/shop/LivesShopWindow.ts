import { RewardWindow } from '../../framework/rewards/RewardWindow.ts';
import { Game } from '../../levels/Game.ts';
import { mirvane } from '../../mirvane.ts';
import { CurrencyShopWindow, type CurrencyTile, type CurrencyTileModel } from './CurrencyShopWindow.ts';
import { TABS } from './shopTabs.ts';

/** Below this part of the maximum the player needs more energy soon. */
const LOW = 0.2;
/** What newcomers get once. */
const GIFT = { product: 'buyEnergy350', energy: 30 };

/** Sells energy. Once it has some for nothing, so that the player learns where to find it. */
export class LivesShopWindow extends CurrencyShopWindow {
  constructor(private readonly hasGift = false) {
    super({ tab: TABS.LIVES, finger: hasGift });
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

  override onClose(): void {
    super.onClose();
    const { lives, windows } = mirvane;
    const offer = Game.currentGame?.specialEnergyOffer;
    if (lives.canTake(LOW * lives.getMaxLives()) || !offer?.isReady()) return;
    if (!(windows.currentWindow() instanceof RewardWindow)) offer.wantsToShow();
  }
}
