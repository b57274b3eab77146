/*
 * Shows a scrolling grid of order cards beside the details of the selected maker. Creating the
 * content builds the cards first, then the details, whose callback leads the player from an
 * ingredient to its source on the map. Once the window is open it listens for consumed
 * ingredients, scrolls to the card concerned and lets the icons fly there. The cards and the
 * scroll view are kept in fields because selection, scrolling and flights need them later.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { backInOut } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { DIR_VERTICAL, ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import type { WindowOptions } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { point } from '../advice/leadToMerge.ts';
import { UnitLocator } from '../advice/UnitLocator.ts';
import { MakesOrder } from '../components/MakesOrder.ts';
import { HARVEST } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { BaseOrdersWindow } from './BaseOrdersWindow.ts';
import { findIngredientSource } from './findIngredientSource.ts';
import { prepareIngredientsFlight } from './ingredientsFlight.ts';
import { findHost, OrderDetails } from './OrderDetails.ts';
import { OrderIcon } from './OrderIcon.ts';
import { getOrdersWindowStyles } from './styles.ts';

const COLUMNS = 3;
/** Seconds. */
const SCROLL = 0.5;

/** The book of orders: who asks for what, and the selected hero at his table. */
export class OrdersWindow extends BaseOrdersWindow {
  /**
   * Set by createGrid, one card for each available maker and in the same order. It stays empty
   * when nobody has an order.
   */
  private cards: readonly OrderIcon[] = [];
  private scroll!: ScrollView;
  private details!: OrderDetails;

  constructor(
    game: Merge,
    private readonly tapped?: MakesOrder,
  ) {
    // The tapped maker is kept apart from the selected one, because onMissed may act just for a
    // hero whom the player has tapped himself. Opened from the toolbar, the window has none.
    super(game, tapped);
  }

  override listLatePictures(): readonly (UnitReference | string)[] {
    // The hosts' bundles join the base window's list, since the heroes at the table are drawn from
    // them.
    const hosts = this.game.orders.listAvailableMakers().map((maker) => findHost(maker).bundle);
    return [...super.listLatePictures(), ...hosts];
  }

  protected createOptions(): WindowOptions {
    return { content: this.createContent(), foreground: frame('windows', 'window_foreground_png') };
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded();
    // The cards were created without knowing the selection, so they learn of it here.
    for (const card of this.cards) card.updateSelection(this.maker);
  }

  protected override onOpened(): void {
    super.onOpened();
    this.game.orders.on('ingredientsConsumed', (maker) => this.showIngredientsFly(maker), this);
  }

  /** Without a network the tap on a hero lets him cook. */
  protected override onMissed(): void {
    // The order of the tests matters: cook() is tried only when the network is cut off and a hero
    // was tapped. If it succeeds, the base handling is skipped; in all other cases that handling
    // runs.
    if (!mirvane.bundleLoader.isCutOff || !this.tapped?.cook()) super.onMissed();
  }

  // ---- content

  private createContent(): Node {
    const { width, height, grid, details } = getOrdersWindowStyles();
    const content = new Node();
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    content.addChild(this.createGridFrame()).setPositionRound(grid);
    this.details = OrderDetails.create(this.game, this.maker, (unit) => this.find(unit));
    content.addChild(this.details).setPositionRound(details);
    return content;
  }

  private find(unit: UnitReference): void {
    // Taken out now, because isReached is called later, when the window is already closing.
    const { game, maker } = this;
    // The search ends when the order leaves the recipe state or enough is harvested: with 3
    // needed, 2 keep it going and 3 end it. The state is tested first, so the recipe is read only
    // while there is one to wait for.
    const isReached = () =>
      maker?.state !== MakesOrder.STATE_RECIPE ||
      game.harvested.get(unit.code) >= maker.recipe!.ingredients[unit.code]!;
    // On the farm they are made in factories.
    const source = game.page.isMain() ? undefined : findIngredientSource(game, unit.code);
    if (source) {
      game.scrollToUnit(source as Point);
      point(game, source as Point);
    } else UnitLocator.find(game, HARVEST, unit, { isReached, ownFirst: true });
    this.close();
  }

  private createGridFrame(): Node {
    const { width, height, scroll } = getOrdersWindowStyles().grid;
    const plate = (name: string) => {
      const sprite = createScale9Sprite(name, Scale9Rect.TwoPixelXY);
      sprite.setContentSize(width, height);
      return sprite;
    };
    const back = plate(frame('orderswindow', 'orders_background'));
    // createGrid also fills this.cards, which the scrollTo below searches, so the grid has to be
    // built before that.
    this.scroll = ScrollView.create(this.createGrid(), { direction: DIR_VERTICAL, scrollBarEnabled: false });
    this.scroll.setContentSize(scroll.width, scroll.height);
    this.scroll.scrollToDefault();
    const middle = { x: width / 2, y: height / 2 };
    back.addChild(this.scroll).setPosition(middle);
    // Order 1 lays this plate over the scroll view, so that the cards slide beneath its edge.
    back.addChild(plate(frame('orderswindow', 'orders_foreground')), 1).setPosition(middle);
    // Brings the selected maker's card into view, even if it lies far down the list.
    this.scroll.scrollTo(this.cards.find(({ maker }) => maker === this.maker));
    return back;
  }

  private createGrid(): Node {
    this.cards = this.game.orders.listAvailableMakers().map((maker) => OrderIcon.create(maker));
    // Without cards there is nothing to lay out, so a text takes the grid's place in the scroll
    // view.
    if (this.cards.length === 0) return this.createPlaceholder();
    const { margin, padding, scroll } = getOrdersWindowStyles().grid;
    const grid = GridLayout.create(this.cards, { columns: COLUMNS, margin, padding });
    // A few cards begin at the upper left, too.
    grid.padding.right += Math.max(0, scroll.width - grid.width);
    // Fills the grid up to the size of the scroll view: 500 high in a view of 810, it gets 310
    // more at the bottom. A grid that is already larger gets 0, so the padding never shrinks.
    grid.padding.bottom += Math.max(0, scroll.height - grid.height);
    // The padding was changed after the layout was made, so it has to be laid out again.
    grid.reshape();
    // No sheet covers what stands on another.
    for (const { unitsLayer } of this.cards) unitsLayer.replaceParentSamePlace(grid);
    return grid;
  }

  private createPlaceholder(): Node {
    const text = generateOnlyText('OrdersWindow.placeholder', styles.FONTS.ORDERS_PLACEHOLDER_TEXT);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(0.9 * getOrdersWindowStyles().grid.width);
    return text;
  }

  /** Another order may be selected on the way: what flies, and from where, is settled before. */
  private showIngredientsFly(maker: MakesOrder): void {
    // The maker may have no card here, for instance if his order came after the cards were built.
    // Then nothing flies.
    const card = this.cards.find((other) => other.maker === maker);
    if (!card) return;
    // Called before the scroll starts, so the icons are read while they still belong to this
    // maker. What it returns runs when the scroll ends, half a second later.
    const fly = prepareIngredientsFlight(this, card, this.details.ingredients?.icons ?? []);
    this.scroll.scrollTo(card, SCROLL, { easing: backInOut, callback: fly });
  }
}
