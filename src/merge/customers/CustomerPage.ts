/*
 * Builds the page for a single guest: his text, a panel of ingredients, a panel of goods and the
 * exchange button, stacked in a column. The page carries out nothing itself, and passes taps on
 * through the exchange and find callbacks. While it is shown, it listens on the guest's
 * onAmountChanged to keep the button in step with his recipe.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { fitLines } from '../../framework/ui/text/fitLines.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Customer } from '../components/Customer.ts';
import { SPAWN } from '../game/events.ts';
import type { Amount } from './CustomerRecipe.ts';
import { CustomerUnitTile } from './CustomerUnitTile.ts';

/**
 * Recipe keys end in a stage, so a guest with several stages has several keys. With the number cut
 * off, 'guest_0' and 'guest_1' both give 'guest', and the Set keeps it once.
 */
const listGuests = () => [
  ...new Set(
    mirvane.travelBook.pages.flatMap(({ board }) =>
      Object.keys(board.guests?.recipes ?? {}).map((key) => key.replace(/_\d+$/, '')),
    ),
  ),
];
const textOf = composed(listGuests, (code) => `CustomersWindow.Text.${code}`);

/** What one guest asks for, and what he hands out. */
export class CustomerPage extends Node {
  private button!: Button;

  constructor(
    private readonly customer: Customer,
    private readonly exchange: () => void,
    private readonly find: (unit: UnitReference) => void,
  ) {
    super();
  }

  override build(): void {
    const { text, margin, button } = styles.CustomersWindow;
    const { customer } = this;
    // A guest without a recipe still gets a page, with two empty panels and a disabled button.
    const { ingredients = [] } = customer.recipe ?? {};
    this.button = Button.create({
      ...button,
      text: 'Customer.Exchange',
      onClicked: () => this.exchange(),
    });
    Object.assign(this.button, { adviceTarget: SPAWN });
    const message = generateOnlyText(textOf(customer.unit.code), styles.FONTS.WINDOW_TEXT);
    fitLines(message, text);
    const column = Layout.create(
      [
        message,
        createPanel('Customer.Ingredients', ingredients, this.find),
        createPanel('Customer.Orders', customer.recipe?.getOrder() ?? []),
        this.button,
      ],
      { direction: VERTICAL, margin, x: 0 },
    );
    this.setContentSize(column.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(column).setPosition(column.width / 2, column.height / 2);
    const update = this.createListener(() => this.showState());
    customer.onAmountChanged = update;
    // The guest has room for one listener only. It is cleared just while it is still this page's
    // own, since otherwise a page that has taken it over would no longer hear of changes.
    this.addCleaner(() => {
      if (customer.onAmountChanged === update) customer.onAmountChanged = () => {};
    });
    this.showState();
  }

  private showState(): void {
    if (this.customer.recipe?.isReady()) this.button.enable();
    else this.button.disable();
  }
}

/**
 * Only the ingredients are given `find`, which adds a help button to their tiles; the tiles of the
 * goods just show an amount.
 */
function createPanel(title: string, items: readonly Amount[], find?: (unit: UnitReference) => void): Node {
  const { width, height, title: titlePlace, tiles } = styles.CustomersWindow.panel;
  const panel = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
  panel.setContentSize(width, height);
  panel
    .addChild(generateOnlyText(title, styles.FONTS.CUSTOMER_INGREDIENTS_TEXT))
    .setPositionRound(titlePlace);
  const row = Layout.create(
    items.map((item) => CustomerUnitTile.create(item, find)),
    { direction: HORIZONTAL, margin: tiles.margin, y: 0 },
  );
  panel.addChild(row).setPosition(width / 2, tiles.y);
  return panel;
}
