import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { easeIn, moveBy, sequence } from '../../engine/actions/index.ts';
import { director } from '../../engine/Director.ts';
import { Node } from '../../engine/Node.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { Purse } from '../../framework/core/mainObject.ts';
import { RepeatablePattern } from '../../framework/ui/RepeatablePattern.ts';
import { Lottery } from '../../framework/ui/views/Lottery.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { ViewClassName } from './CurrencyShopWindow.ts';
import type { PurchaseOptions, TileModel } from './models/TileModel.ts';
import { ShopStrip } from './ShopStrip.ts';
import { getShopTitle, TABS, type Tab } from './shopTabs.ts';
import type { TilePattern } from './tilePatterns.ts';
import type { ShopTile } from './tiles/ShopTile.ts';

/** The strip rests at its far end, and then glides to the tile that matters most. */
const GLIDE_DELAY = 0.8;
const TITLE = { drop: 0.15, flight: 0.3 };

export interface ShopOptions {
  tab: Tab;
  /** Points at the tile to which the strip glides. */
  finger?: boolean;
  /** The class of the tile to which it glides first. */
  priorityType?: ViewClassName;
  /** As many tiles as there are, which may be scrolled; else only what fits. */
  showAll?: boolean;
  /** The tiles stand below one another. */
  isVertical?: boolean;
}

/** A strip of large tiles, from which the player buys. */
export abstract class ShopWindow<
  Model extends TileModel = TileModel,
  Tile extends ShopTile<Model> = ShopTile<Model>,
> extends Window {
  /** What is sold here. It has the tiles' promises, and outlives them. */
  private models: readonly Model[] | undefined;
  protected tiles: readonly Tile[] = [];
  /** How the tiles stand, when not in one row. */
  protected pattern: TilePattern | undefined;
  private strip!: ShopStrip;
  private purse: Purse | undefined;
  /** It goes without a farewell. */
  private isInHurry = false;
  /** Another window covers the shop. */
  private hidden = false;

  protected readonly options: ShopOptions;

  constructor(options: ShopOptions) {
    super();
    this.options = { showAll: true, ...options };
  }

  /** What there is when it opens, from left to right. */
  protected abstract listTileModels(): readonly Model[];
  protected abstract createTile(model: Model): Tile;

  override listBundles(): readonly string[] {
    return ['tile_shop', ...Lottery.listBundles()];
  }

  protected override chooseAnimation(): undefined {}

  // ---- building

  protected override onWindowLoaded(): void {
    const { tab, isVertical, showAll } = this.options;
    this.models ??= this.listTileModels();
    const models = this.chooseFitting(this.models);
    if (models.length === 0) {
      throwAsync(`Nothing to sell: ${tab}`);
      mirvane.notification.create('ShopWindow.empty');
      return;
    }
    super.onWindowLoaded({
      name: this.getName(),
      title: isVertical && showAll ? undefined : getShopTitle(tab),
      content: new Node(),
      noBackground: true,
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
    });
    this.addPattern();
    Lottery.addText(this);
    this.addPurse();
    this.addParts();
    this.tiles = models.map((model) => this.createTile(model));
    this.strip = this.addChild(ShopStrip.create(this.tiles, { ...this.options, pattern: this.pattern }), 1);
    this.strip.fit(this.getAvailableArea());
    this.strip.scroll.scheduleOnce(() => this.glide(), GLIDE_DELAY);
  }

  /** Those that have room in this shape of the screen. */
  protected chooseFitting(models: readonly Model[]): readonly Model[] {
    return models;
  }

  protected override onOpened(): void {
    logEvent(EVENTS.STATS.SHOP_OPEN + this.options.tab);
  }

  private addPattern(): void {
    const { repeatablePattern: image, patternInset } = styles.ShopWindow;
    if (!image) return;
    const pattern = this.addChild(RepeatablePattern.create(this.width, image));
    pattern.setPositionRound({ x: { align: 'center' }, y: { align: 'top', dy: -patternInset } });
  }

  /** In games with boosters the player sees what he has. */
  private addPurse(): void {
    const { tab, isVertical, showAll } = this.options;
    if (tab === TABS.LIVES || (isVertical && showAll)) return;
    this.purse = mirvane.levelDoors?.createPurse();
    if (!this.purse) return;
    this.addChild(this.purse, 2);
    this.purse.display();
    this.goldInfo = this.purse;
  }

  /** What else there is, to which the tiles leave its room. */
  protected addParts(): void {}

  protected getName(): string {
    return `shopwindow_tab${this.options.tab}`;
  }

  protected override onChangeSceneSize(): void {
    super.onChangeSceneSize();
    this.strip.fit(this.getAvailableArea());
  }

  // ---- gliding to what matters most

  protected selectTileForScroll(): Tile | undefined {
    const { tiles } = this;
    return (
      tiles.find(({ tileModel }) => tileModel.isAttention()) ??
      tiles.find(({ tileModel }) => tileModel.wantsScroll())
    );
  }

  private glide(): void {
    const tile = this.selectTileForScroll();
    this.strip.glideTo(tile, () => tile && this.onGlided(tile));
  }

  protected onGlided(tile: Tile): void {
    if (this.options.finger) tile.addFinger();
  }

  /** In the middle, at once. */
  protected showTile(tile: Tile): void {
    this.strip.scroll.scrollTo(tile);
  }

  // ---- buying

  protected buyProduct(model: Model, options?: PurchaseOptions): void {
    const isOpen = !this.closed && !this.hidden;
    if (isOpen || options?.videoBonus) model.buy(() => this.closeAtOnce(), options);
  }

  // ---- coming and going

  override onShow(): void {
    this.hidden = false;
    // Nothing can be placed on tiles that have yet to grow.
    for (const tile of this.tiles) tile.onReady();
    this.strip.layout.onShow();
    super.onShow();
  }

  override onHide(): void {
    this.hidden = true;
  }

  /** Something was bought: what it brings is on the screen. */
  private closeAtOnce(): void {
    if (this.closed) return;
    this.isInHurry = true;
    this.close();
  }

  protected override hideParts(): void {
    super.hideParts();
    mirvane.forces.closeRunningForce();
    this.purse?.hide();
  }

  override beforeCloseAnimation(done: () => void): void {
    if (this.isInHurry || !this.isCurrent()) {
      done();
      return;
    }
    this.hideTitle();
    this.strip.layout.onClose(done);
  }

  private hideTitle(): void {
    const { windowTitle } = this;
    if (!windowTitle) return;
    const { moveDownY } = styles.ShopWindow.title;
    const way = director.size.height - windowTitle.getBoundingBoxToWorld().y + moveDownY;
    windowTitle.runAction(
      sequence(moveBy(TITLE.drop, 0, -moveDownY), moveBy(TITLE.flight, 0, way).easing(easeIn(1))),
    );
  }
}
