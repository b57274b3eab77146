/*
 * Shows the products of one shop tab as tiles in a layout that has room for them. The constructor
 * settles whether everything is shown and `onWindowLoaded()` whether the layout is upright;
 * `chooseFitting()` needs both to pick the pattern and the models. `createTile()` then turns a
 * model into its view.
 */
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';
import { LayoutAdjuster } from './LayoutAdjuster.ts';
import { MoreTileModel } from './models/MoreTileModel.ts';
import { ProductTileModel } from './models/ProductTileModel.ts';
import { ShopProductSource } from './ShopProductSource.ts';
import { type ShopOptions, ShopWindow } from './ShopWindow.ts';
import { TABS } from './shopTabs.ts';
import { hasLargeTheme, listPatterns } from './tilePatterns.ts';
import type { BaseProductTile } from './tiles/BaseProductTile.ts';
import { CoinsProductTile } from './tiles/CoinsProductTile.ts';
import { GrowthFundTile } from './tiles/GrowthFundTile.ts';
import { LivesProductTile } from './tiles/LivesProductTile.ts';
import { MoreTile } from './tiles/MoreTile.ts';
import { PackProductTile } from './tiles/PackProductTile.ts';
import { SoftCurrencyTile } from './tiles/SoftCurrencyTile.ts';
import { SubscriptionTile } from './tiles/SubscriptionTile.ts';
import { TroopProductTile } from './tiles/TroopProductTile.ts';

/**
 * The keys are what `getViewClassName()` returns, so a new kind of product tile must be entered
 * here before a model can name it.
 */
const TILES = {
  CoinsProductTile,
  GrowthFundTile,
  LivesProductTile,
  PackProductTile,
  SoftCurrencyTile,
  SubscriptionTile,
  TroopProductTile,
};
export type ViewClassName = keyof typeof TILES;

export type CurrencyTileModel = ProductTileModel | MoreTileModel;
export type CurrencyTile = BaseProductTile | MoreTile;

/** Sells gold, coins or energy. */
export class CurrencyShopWindow extends ShopWindow<CurrencyTileModel, CurrencyTile> {
  constructor({ tab, showAll, ...options }: ShopOptions) {
    const isMerge = mirvane.config.type === 'merge';
    const showsAll = isMerge || (tab === TABS.HARD_CURRENCY && hasLargeTheme());
    // An explicit `showAll` wins, even when it is false; only a missing one falls back to the
    // default.
    super({ ...options, tab, showAll: showAll ?? showsAll });
  }

  protected override onWindowLoaded(): void {
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    // Set before the base class goes on, so that the layout is chosen with the right value. A
    // merge game keeps the other layout even on an upright screen.
    this.options.isVertical = isUpright && mirvane.config.type !== 'merge';
    super.onWindowLoaded();
  }

  protected override listTileModels(): readonly CurrencyTileModel[] {
    return ShopProductSource.listTileModels(this.options.tab);
  }

  protected override chooseFitting(models: readonly CurrencyTileModel[]): readonly CurrencyTileModel[] {
    const { tab, isVertical = false, showAll = false } = this.options;
    // Leads to a window with `showAll` set, which gets no such tile itself, so the player cannot
    // be sent on in circles.
    const more = new MoreTileModel(
      () => models,
      () => new CurrencyShopWindow({ tab: TABS.HARD_CURRENCY, showAll: true }).open(),
    );
    // The extra tile is used only if no pattern fits until large models are left out. With three
    // large and two small ones and a pattern for one large and two small, two large ones go and
    // one small one makes way for it, provided all of these are optional.
    const chosen = LayoutAdjuster.ChooseLayout<CurrencyTileModel>(
      models,
      listPatterns(isVertical, showAll),
      ShopProductSource.listOptional(tab),
      showAll ? undefined : more,
    );
    // If no pattern fits even then, the pattern is undefined and no tiles are shown.
    this.pattern = chosen?.pattern;
    return chosen?.models ?? [];
  }

  /** The first tile of the kind that whoever opens the shop has asked for, or else one that is not locked. */
  protected override selectTileForScroll(): CurrencyTile | undefined {
    const { priorityType } = this.options;
    // The "more" tile has no view class name to compare, so it is ruled out first.
    const isWanted = ({ tileModel }: CurrencyTile) =>
      tileModel instanceof ProductTileModel && tileModel.getViewClassName() === priorityType;
    // What costs adverts only waits for the next one.
    const isOpen = ({ tileModel }: CurrencyTile) =>
      tileModel.isAvailable() || tileModel.product.videoPrice !== undefined;
    // If no tile of the wanted kind is there, the base class decides, and only then the first open
    // tile.
    return (
      (priorityType && this.tiles.find(isWanted)) || super.selectTileForScroll() || this.tiles.find(isOpen)
    );
  }

  protected override createTile(model: CurrencyTileModel): CurrencyTile {
    const onBuy = () => this.buyProduct(model);
    // Has to come first: this model has no entry in `TILES`. The others are constructed and then
    // need a separate `build()`.
    if (model instanceof MoreTileModel) return MoreTile.create(model, onBuy);
    const tile = new TILES[model.getViewClassName()](model, onBuy);
    tile.build();
    return tile;
  }
}
