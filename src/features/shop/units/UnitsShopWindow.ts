/*
 * Shows the goods of one units shop, leads on to the others and brings the purchases to the board
 * when the visit ends. Its content is not swapped in place: a change of shop, a paid refresh or a
 * new period goes through replace, which opens a fresh window over this one and then closes it.
 * The purchases outlive that change because they are kept in `mirvane.unitsShop.cart`, and
 * isReplaced keeps the closing steps from unloading them too early or twice. Each purchase reports
 * back through afterBuy, which updates the refresh button and, in a lesson, points at the way out.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { delay, fadeIn, fadeOut, sequence } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { inReadingOrder } from '../../../engine/text/direction.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { FingerView } from '../../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { RoundTabs } from '../../../framework/ui/RoundTabs.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { BUY_FREE_UNIT } from '../../../merge/game/events.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { PurchaseOptions } from '../models/TileModel.ts';
import { ShopWindow } from '../ShopWindow.ts';
import type { UnitsShopVisit } from './UnitsShop.ts';
import { UnitsShopCart } from './UnitsShopCart.ts';
import type { UnitsShopTab } from './UnitsShopTab.ts';
import { UnitsShopTile } from './UnitsShopTile.ts';
import { UnitsShopTileModel } from './UnitsShopTileModel.ts';

/** Over everything else in the window, and the seconds between its rounds. */
const FINGER = { zOrder: 10, rest: 2.5 };

/** The player sees what he has, wherever he comes from. */
const PURSE = ['MenuBarGoldItem', 'MenuBarCoinsItem'];
/** Seconds. */
const LOOK_AGAIN = 1;
/** So long the player knows what he was led here for. */
const ERRAND = 5 * ONE_MINUTE;

/**
 * The first function lists the codes of the shop buildings on all pages, the second turns a code
 * into a frame: "abc" gives "tab_abc".
 */
const tabIcon = composed(
  () => mirvane.travelBook.pages.flatMap(({ board }) => board.shops.map(({ unit }) => unit)),
  (code) => frame('tile_shop', `tab_${code}`),
);

/** One of the shops with units. From here the player walks on to the others, with the same cart. */
export class UnitsShopWindow extends ShopWindow<UnitsShopTileModel, UnitsShopTile> {
  private readonly unitsShopTab: UnitsShopTab;
  /**
   * Set in addParts. Tiles receive it when they are created, so they must be made after that.
   */
  private cart!: UnitsShopCart;
  /**
   * Stays undefined on platforms whose traits do not allow selling chances.
   */
  private refreshButton: Button | undefined;
  /**
   * Undefined when there is no other shop to go to, or when this one does not stand on the current
   * board.
   */
  private roundTabs: RoundTabs | undefined;
  /** Another window of the same visit has taken over what was bought. */
  private isReplaced = false;
  /** What of the purse was hidden before the visit. */
  private hiddenPurse: readonly string[] | undefined;

  constructor(
    private destination: UnitsShopVisit,
    private readonly onChangeTab = false,
  ) {
    super({ tab: destination.tab });
    this.unitsShopTab = mirvane.unitsShop.getTab(destination.tab);
  }

  protected override getName(): string {
    return 'UnitsShopWindow';
  }

  /** Those of the other shops, too: the player walks on to them. */
  override listLatePictures(): readonly (UnitReference | string)[] {
    const { unitsShop } = mirvane;
    // The tabs are asked without init, so that looking up pictures does not open the other shops
    // and start their periods.
    const products = unitsShop
      .getAvailableShops()
      .flatMap(({ tab }) => unitsShop.getTab(tab).generateProducts());
    return products.map(({ unit }) => unit);
  }

  protected override onOpened(): void {
    super.onOpened();
    this.takeErrand();
    const { meta } = mirvane;
    // A window opened by replace already has the list of its predecessor. Computed again, it would
    // miss the controls that the predecessor has switched on, and they would stay after the visit.
    this.hiddenPurse ??= PURSE.filter((control) => !meta.isControlEnabled(control));
    meta.showControlsWhileFocused(this.hiddenPurse);
  }

  /** The first visit is for what he was led here for. */
  private takeErrand(): void {
    const advice = currentMerge()?.advice;
    const { errand } = advice ?? {};
    // An errand for another shop is left for later. Without a game or an errand the tab is
    // undefined, which matches no visit.
    if (errand?.tab !== this.destination.tab) return;
    // A unit that the visit itself names wins, because the destination is spread last.
    if (errand.since.getLeft(ERRAND) > 0)
      this.destination = { priorityUnit: errand.goods, ...this.destination };
    // Dropped even when it was too old to be used, so it counts for one visit at most.
    advice!.errand = undefined;
  }

  // ---- what there is

  protected override listTileModels(): readonly UnitsShopTileModel[] {
    const { unitsShopTab } = this;
    // init must come before the goods are generated: it restores the period or starts a new one,
    // and the choice within groups depends on when that began. Opening the window also counts as
    // having seen the new goods.
    unitsShopTab.init().setFreshShown();
    return unitsShopTab.generateProducts().map((product) => new UnitsShopTileModel(product, unitsShopTab));
  }

  protected override createTile(model: UnitsShopTileModel): UnitsShopTile {
    return UnitsShopTile.create(model, (_model, options) => this.buyProduct(model, options), this.cart);
  }

  protected override buyProduct(model: UnitsShopTileModel, options?: PurchaseOptions): void {
    // Called by the model at the end of a purchase, when the tab has already counted it. For goods
    // paid with adverts that is later than the return of buyProduct.
    const afterBuy = () => {
      this.updateRefreshButton();
      this.pointAtWayOut();
    };
    super.buyProduct(model, { ...options, afterBuy });
  }

  /** The cart brings everything once the window is closed. A lesson waits for it. */
  private pointAtWayOut(): void {
    const { closeButton } = this;
    if (!closeButton || !currentMerge()?.tutorial.checkTypes([BUY_FREE_UNIT])) return;
    // The button and the finger may have different parents, so the point goes through world
    // coordinates.
    const middle = closeButton.convertToWorldSpace({ x: closeButton.width / 2, y: closeButton.height / 2 });
    // The way out is at the edge: the hand comes from the other side.
    const finger = FingerView.create({ scaleX: -1 });
    this.addChild(finger, FINGER.zOrder).setPosition(this.convertToNodeSpace(middle));
    finger.standardLoop({ delay: FINGER.rest });
  }

  protected override selectTileForScroll(): UnitsShopTile | undefined {
    // Without a wanted unit the code is undefined and matches no tile, so the base class chooses.
    // With a code but no stage, the first tile of that family is taken.
    const { code, stage } = this.destination.priorityUnit ?? {};
    const wanted = this.tiles.find(({ tileModel: { product } }) => {
      const { unit } = product;
      return unit.code === code && (stage === undefined || unit.stage === stage);
    });
    return wanted ?? super.selectTileForScroll();
  }

  // ---- below the tiles

  protected override addParts(): void {
    // The cart and the tabs must exist before updateBottomLine, which places both.
    this.cart = UnitsShopCart.create();
    this.createTabs();
    this.updateBottomLine();
    // The line starts invisible and is fully shown after 0.1 + 0.3 seconds.
    this.bottomLine!.opacity = 0;
    this.bottomLine!.runAction(sequence(delay(0.1), fadeIn(0.3)));
  }

  private createTabs(): void {
    const shops = mirvane.unitsShop.getAvailableShops();
    const isAmongThem = shops.some(({ tab }) => tab === this.destination.tab);
    // Tabs need at least two open shops on this page, this one among them. A shop opened from
    // elsewhere gets none.
    if (shops.length < 2 || !isAmongThem) return;
    const records = shops.map(({ tab, unit }) => ({
      id: String(tab),
      icon: tabIcon(unit),
      // The tabs have no content of their own: choosing one opens another window.
      generator: () => new Node(),
    }));
    this.roundTabs = RoundTabs.create(records, (id) => {
      const shop = shops.find(({ tab }) => String(tab) === id)!;
      this.replace({ tab: shop.tab });
    });
    this.roundTabs.setTab(String(this.destination.tab));
    // Tabs that were there a moment ago, in the window before, do not make their entrance again.
    if (!this.onChangeTab) this.roundTabs.show();
  }

  /** On a wide screen the way to the other shops is in it, else below. */
  private updateBottomLine(): void {
    // Runs when the window is built and again whenever the scene changes its size, so the line,
    // the clock and the refresh button are made anew while the cart and the tabs are kept.
    const { height, bottom, bottomAlone, margin, refresh } = styles.UnitsShopLine;
    const { cart, roundTabs } = this;
    const tabsBelow = mirvane.wideMode.mode === WideMode.HORIZONTAL ? undefined : roundTabs;
    // Both may lie inside the old line. They are taken out without cleanup before it is removed;
    // otherwise they would be cleaned up along with it and could not be used again.
    cart.removeFromParent(false);
    roundTabs?.removeFromParent(false);
    this.bottomLine?.removeFromParent();
    const line = createScale9Sprite(frame('tile_shop', 'line_png'), Scale9Rect.TwoPixelXY);
    line.setContentSize(this.width, height);
    this.bottomLine = this.addChild(line, 2);
    line.setPositionRound({
      x: { align: 'center' },
      y: { align: 'bottom', dy: tabsBelow ? bottom : bottomAlone },
    });
    // Needed for the fades of the line to reach the clock, the button and the cart in it.
    line.setCascadeOpacityEnabledRecursively(true);
    if (tabsBelow) this.addChild(tabsBelow, 2).setPositionRound(styles.RoundTabs.position);
    this.refreshButton = mirvane.platform.traits.sellsChances
      ? Button.create({
          text: `${Messages.get('UnitsShop.reset')} $$${this.unitsShopTab.refreshPrice}`,
          ...refresh,
          onClicked: () => this.refresh(),
        })
      : undefined;
    // The refresh button can be undefined here, and the tabs are left out when they stand below.
    const parts = [cart, this.createClock(), this.refreshButton, !tabsBelow && roundTabs];
    const row = Layout.create(parts, { direction: HORIZONTAL, margin, y: 0 });
    // Keeps a margin at the sides: in a window 1000 wide the row gets at most 940.
    fitToBox(row, { width: 0.94 * this.width });
    line.addChild(row).setPosition(line.width / 2, line.height / 2);
    // The button has just been made anew and does not know yet whether anything was bought.
    this.updateRefreshButton();
  }

  /** When there is something new. */
  private createClock(): Node {
    const { height, margin, text } = styles.UnitsShopLine;
    const label = generateOnlyText('UnitsShop.newItemsWillAppear', styles.FONTS.UNITSSHOP_APPEAR_IN);
    label.setWrapWidth(text.width);
    label.setHorizontalAlignment('right');
    label.fitTo(text.width, height);
    const onFinish = this.createListener(() => this.showNewGoods());
    const time = CountDownView.create(new CountDown(this.unitsShopTab.getLeftTime(), { onFinish }), {
      font: styles.FONTS.UNITSSHOP_TIMER,
      icon: frame('tile_shop', 'units_shop_timer'),
    });
    // On a narrow screen the label stands above the time. Otherwise they share a row, ordered by
    // the reading direction of the label's text.
    const isNarrow = mirvane.wideMode.mode === WideMode.VERTICAL;
    return Layout.create(isNarrow ? [label, time] : inReadingOrder([label, time], label.getString()), {
      direction: isNarrow ? VERTICAL : HORIZONTAL,
      margin: isNarrow ? 0 : margin,
      ...(isNarrow ? { x: 0 } : { y: 0 }),
    });
  }

  /** They come in the same moment. The player may still look at a window above this one. */
  private showNewGoods(): void {
    if (this.closed) return;
    // The countdown here and the timer of the tab run separately. While the tab has not begun its
    // new period its time left is not above zero, so this looks again a second later, until the
    // window is replaced or closed.
    if (this.isCurrent() && this.unitsShopTab.getLeftTime() > 0) this.replace({ tab: this.destination.tab });
    else this.scheduleOnce(() => this.showNewGoods(), LOOK_AGAIN);
  }

  private updateRefreshButton(): void {
    // Free goods do not count, so the button needs at least one purchase that was not free.
    // buyRefresh checks the same before it charges.
    if (this.unitsShopTab.countBoughtProducts() > 0) this.refreshButton?.enable();
    else this.refreshButton?.disable();
  }

  private refresh(): void {
    // The window stays as it is when the payment fails. The whole destination is passed on, so a
    // wanted unit is looked for again among the new goods.
    if (this.unitsShopTab.buyRefresh()) this.replace(this.destination);
  }

  /** The next window opens over this one, so that the visit goes on. */
  private replace(visit: UnitsShopVisit): void {
    // Set before close, since the closing steps read it and would otherwise unload the cart in the
    // middle of the visit.
    this.isReplaced = true;
    const next = new UnitsShopWindow(visit, true);
    // Given before open, so that onOpened of the next window keeps this list. Clearing it here
    // leaves onClose with nothing to hide, and the purse stays visible.
    next.hiddenPurse = this.hiddenPurse;
    this.hiddenPurse = undefined;
    next.open();
    this.close();
  }

  protected override onChangeSceneSize(): void {
    this.updateBottomLine();
    super.onChangeSceneSize();
  }

  // ---- leaving

  override onClose(): void {
    super.onClose();
    // Only the last window of a visit still has the list, so the controls are hidden once.
    mirvane.meta.hideControlsWhileFocused(this.hiddenPurse ?? []);
  }

  override beforeCloseAnimation(done: () => void): void {
    super.beforeCloseAnimation(() => {
      this.roundTabs?.hide();
      this.bottomLine?.runAction(sequence(delay(0.1), fadeOut(0.3)));
      // A replaced window leaves the purchases to its successor, and an empty cart needs no way
      // out.
      if (this.isReplaced || mirvane.unitsShop.cart.amount === 0) {
        done();
        return;
      }
      // The cart is unloaded by the next steps; the flag keeps cleanup from doing it a second
      // time.
      this.isReplaced = true;
      this.hideSelf();
      // The window is hidden but not finished: `done` is held back until the cart has left the
      // board.
      this.cart.processItems(done);
    });
  }

  /** Whoever leaves in another way finds all of it on the board, too. */
  override cleanup(): void {
    super.cleanup();
    // Reached with purchases when the window goes without its closing animation. No cart node is
    // passed, so the units do not come out of one.
    if (!this.isReplaced) mirvane.unitsShop.cart.processCartUnits();
  }
}
