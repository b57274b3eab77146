import { frame } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import { hasFrame } from '../../../boot/resources/resolve.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import type { SkinSlots } from '../../../expeditions/SkinSlots.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import type { BadgeRecord } from '../../../framework/ui/views/TileBadge.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ViewClassName } from '../CurrencyShopWindow.ts';
import { createProducts } from '../catalogue.ts';
import type { Product } from '../Product.ts';
import { hasOnlyLargeTiles } from '../tilePatterns.ts';
import { createVirtualProducts } from '../virtualProducts.ts';
import { TileModel } from './TileModel.ts';

/** Said below the picture: how long until there is more, or what it is for. */
export interface TileDescription {
  text?: string;
  /** Milliseconds. */
  countdown?: number;
  /** Shows what the product brings. */
  reward?: boolean;
}

export const CLAIMED = textKey('Claimed');

const ICONS_OF_PRODUCTS = () =>
  Object.values(createVirtualProducts())
    .map(({ rewardsIcon }) => rewardsIcon)
    .filter((icon) => icon !== undefined);
const rewardsIcon = composed(ICONS_OF_PRODUCTS, (icon) => frame('reward_icons', icon));
const ICONS_FOR_MONEY = () => Object.values(createProducts(mirvane.config)).flatMap(({ icon }) => icon ?? []);
const shopIcon = composed(ICONS_FOR_MONEY, (icon) => frame('tile_shop', icon));

/** A skin may have a picture of its own. */
function skinned(icon: string): string | undefined {
  return mirvane.skins.getSlot(`shop_${icon}` as keyof SkinSlots) as string | undefined;
}

/** Anything of the catalogue that has no rules of its own: it is paid for with money, or with adverts. */
export class ProductTileModel extends TileModel<Product> {
  override isAttention(): boolean {
    return this.isAvailable() && this.product.attention === true;
  }

  override isSmall(): boolean {
    if (hasOnlyLargeTiles() || this.badge?.type === 'bestSeller') return false;
    return this.getViewClassName() === 'CoinsProductTile';
  }

  /** A finger points at its button when the shop opens. */
  isPointedOut(): boolean {
    return false;
  }

  /** Whether none of the better offers can be had, which go first. */
  protected checkDisabledProducts(listRivals: (id: string) => ProductTileModel | undefined): boolean {
    const { disableProductIds = [] } = this.product;
    return disableProductIds.map(listRivals).every((rival) => !(rival?.isEnabled() && rival.isAvailable()));
  }

  // ---- what the tile says

  /** The class that shows it. */
  getViewClassName(): ViewClassName {
    return this.product.ViewClassName ?? 'CoinsProductTile';
  }

  getTitle(): string {
    return this.fillTitle();
  }

  protected fillTitle(parameters: TextParameters = {}): string {
    return Messages.replace(this.product.title ?? '', parameters);
  }

  getIcon(): string {
    const { icon = '' } = this.product;
    return skinned(icon) ?? (hasFrame('tile_shop', icon) ? shopIcon(icon) : frame('level_shops', icon));
  }

  /** Before the title. */
  getRewardsIcon(): string | undefined {
    const { rewardsIcon: icon } = this.product;
    if (!icon) return undefined;
    return skinned(icon) ?? (hasFrame('reward_icons', icon) ? rewardsIcon(icon) : undefined);
  }

  getReward(): RewardMap {
    return isRecord(this.product.reward) ? this.product.reward : {};
  }

  getCurrentPrice(): string {
    return this.product.videoProduct ? this.getVideoPrice() : this.product.getCurrentPrice();
  }

  override getDisabledPrice(): string | undefined {
    return this.product.videoProduct ? undefined : CLAIMED;
  }

  getBadge(): BadgeRecord | undefined {
    const { clanGift, discount, value, badge, videoProduct } = this.product;
    if (clanGift && !videoProduct && mirvane.clans?.isAvailable())
      return { type: 'clangift', tooltipText: 'ClanGift.Text' };
    if (this.badge) return this.badge;
    if (discount) return { type: 'discount', text: discount };
    if (value) return { type: 'value', value };
    return badge ? { text: badge } : undefined;
  }

  getProductDescription(): TileDescription | undefined {
    return undefined;
  }

  /** Above the picture: how often it can still be had. */
  getProductLimit(): TileDescription | undefined {
    return undefined;
  }

  // ---- buying

  buy(onDone: () => void): void {
    const { product } = this;
    if (!product.videoProduct) {
      product.buy((isBought) => {
        if (isBought) onDone();
      });
      return;
    }
    this.buyVideoProduct(() => {
      product.onBuyed();
      onDone();
    });
  }
}
