/*
 * Builds a two-column grid that offers the week and the month, a title over each button, and hands
 * the pressed product to the caller's onBuy; the buying itself happens there. The platform trait
 * spellsOutPrices chooses both button texts and the title of the week, so the three have to change
 * together.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Node } from '../../../engine/Node.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Lottery } from '../../../framework/ui/views/Lottery.ts';
import { mirvane } from '../../../mirvane.ts';
import { Product } from '../Product.ts';

interface Offer {
  week: Product;
  month: Product;
  onBuy(product: Product): void;
}

const priceOf = (product: Product) => ({ price: Product.ReplaceIconCodes(product.getCurrentPrice()) });

/** Two buttons, and above each how long it is free and when it is paid again. */
export const SubscriptionButtons = {
  create({ week, month, onBuy }: Offer): Node {
    const { button_blue, button_green } = styles.UI.Button.Images;
    const { spellsOutPrices } = mirvane.platform.traits;
    const weekText = spellsOutPrices ? 'SubscriptionWindow.iosWeekButton' : 'SubscriptionWindow.Free';
    // The month's message has the price filled into it; without the trait the bare price is the
    // whole text of the button.
    const monthText = spellsOutPrices
      ? Messages.get('SubscriptionWindow.iosMonthButton', priceOf(month))
      : month.getCurrentPrice();
    const { width, height, margin } = styles.SubscriptionButtons;
    const createButton = (product: Product, type: typeof button_blue, text: string) =>
      Button.create({ width, height, type, text, onClicked: () => onBuy(product) });
    // Kept in a variable because it gets an icon before it goes into the grid. The grid's list
    // goes row by row: both titles, then both buttons, the week first each time.
    const monthButton = createButton(month, button_blue, monthText);
    Lottery.addIcon(monthButton, 'subscription')?.setScale(0.7);
    return GridLayout.create(
      [
        createTitle(findWeekTitle(week, spellsOutPrices)),
        createTitle(Messages.get('SubscriptionWindow.MonthlyAdditional')),
        createButton(week, button_green, Messages.get(weekText, priceOf(week))),
        monthButton,
      ],
      { columns: 2, margin },
    );
  },
};

function findWeekTitle(week: Product, spellsOutPrices: boolean): string {
  if (spellsOutPrices) return Messages.get('SubscriptionWindow.iOSThreeDaysAdditional', priceOf(week));
  const newline = { newline: '\n' };
  // '3 days' matches, '1 day' does not, and neither does '30 days', thanks to the space. A product
  // without a trial also gets the one-day title.
  return week.trial?.startsWith('3 day')
    ? Messages.get('SubscriptionWindow.ThreeDaysAdditional', newline)
    : Messages.get('SubscriptionWindow.OneDayAdditional', newline);
}

function createTitle(text: string): Node {
  const { width, titleHeight } = styles.SubscriptionButtons;
  const title = generateOnlyText(text, styles.FONTS.SUBSCRIPTION_BUTTON_TITLE);
  title.setHorizontalAlignment('center');
  title.setWrapWidth(width);
  // Wrapping comes first, so that the fitting to width and height measures the broken lines.
  title.fitTo(width, titleHeight);
  return title;
}
