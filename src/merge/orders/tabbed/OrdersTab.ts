/*
 * Lays out a card for each available maker above the strip with the details of one order. The
 * cards are listed once in build, and the row, the selection and the flights of ingredients all
 * work on that same list. When a maker consumes its ingredients, its card is looked up and the
 * strip's icons are sent flying to it.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { DIR_HORIZONTAL, ScrollView } from '../../../framework/ui/scroll/ScrollView.ts';
import type { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { MakesOrder } from '../../components/MakesOrder.ts';
import type { Merge } from '../../game/Merge.ts';
import { prepareIngredientsFlight } from '../ingredientsFlight.ts';
import { OrderIcon } from '../OrderIcon.ts';
import { OrderStrip } from './OrderStrip.ts';

const table = () => mirvane.wideMode.read(styles.OrdersTab);

/** The orders in one row, the selected one below it. */
export class OrdersTab extends Node {
  private cards: readonly OrderIcon[] = [];

  constructor(
    private readonly owner: Window,
    private readonly game: Merge,
    private readonly size: Size,
    private readonly maker?: MakesOrder,
  ) {
    super();
  }

  override build(): void {
    const { game, maker } = this;
    const { row, strip: place } = table();
    this.setContentSize(this.size.width, this.size.height);
    this.setAnchorPoint(0.5, 0.5);
    // Must come before createRow, which reads this field.
    this.cards = game.orders.listAvailableMakers().map((each) => OrderIcon.create(each));
    this.addChild(this.createRow()).setPositionRound(row);
    const strip = OrderStrip.create(game, maker);
    this.addChild(strip).setPositionRound(place);
    for (const card of this.cards) card.updateSelection(maker);
    // The strip's icons are read when the event arrives, not here, because the strip replaces them
    // with each newly selected maker. A consumer without a card is passed over.
    const fly = (consumer: MakesOrder) => {
      const card = this.cards.find((each) => each.maker === consumer);
      if (card) prepareIngredientsFlight(this.owner, card, strip.icons)();
    };
    game.orders.on('ingredientsConsumed', fly, this);
  }

  private createRow(): Node {
    const { width, margin, padding } = table().row;
    // Without cards a wrapped, centred text takes the place of the row.
    if (this.cards.length === 0) {
      const text = generateOnlyText('OrdersWindow.placeholder', styles.FONTS.WINDOW_TEXT);
      text.setHorizontalAlignment('center');
      text.setWrapWidth(width);
      return text;
    }
    const grid = GridLayout.create(this.cards, { columns: this.cards.length, margin, padding });
    // Moves each units layer out of its card into the grid, once the grid has been made with the
    // cards.
    for (const { unitsLayer } of this.cards) unitsLayer.replaceParentSamePlace(grid);
    // A row that fits needs no scrolling: with a width of 800, a grid of 700 is returned as it is
    // and one of 900 goes into a ScrollView.
    if (grid.width <= width) return grid;
    const scroll = ScrollView.create(grid, { direction: DIR_HORIZONTAL, scrollBarEnabled: false });
    scroll.setContentSize(width, grid.height);
    scroll.scrollToDefault();
    // Comes after scrollToDefault, so that the selected card decides the final position.
    scroll.scrollTo(this.cards.find((card) => card.maker === this.maker));
    return scroll;
  }
}
