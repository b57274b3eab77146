/*
 * Holds the measures and fonts of the guests' window and its unit tiles and enters them into the
 * shared styles. The module declarations tell the type checker of the new names, but the values
 * exist only once the install function has run, so it must run before anything reads them.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import type { Place } from '../../engine/position.ts';
import { atTop } from '../../framework/ui/kit/places.ts';

/**
 * Text, two panels and the button are 165 + 432 + 90 = 687 high; three margins of 16 make it 735,
 * which just fits into 740. Whoever enlarges one part has to look at this sum.
 */
const customersWindow = {
  width: 600,
  height: 740,
  margin: 16,
  /** Above the two panels and the button. */
  text: { width: 560, height: 165 },
  tabs: { width: 150, height: 120, margin: 10 },
  panel: { width: 580, height: 216, title: atTop(0, -30), tiles: { margin: 30, y: 76 } },
  button: { width: 280, height: 90 },
};

/**
 * The picture leaves 6 on each side of the tile. The assertions keep the alignments from widening
 * to plain strings.
 */
const unitTile = {
  size: 124,
  picture: 112,
  amount: { x: { align: 'right', dx: -6 }, y: { align: 'bottom', dy: 4 } } as Place,
  mark: { x: { align: 'right', dx: 6 }, y: { align: 'top', dy: 6 }, scale: 0.8 } as Place & { scale: number },
  help: { scale: 0.7 },
};

/**
 * The types are taken from the constants, so a new measure needs no second declaration.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles {
    CustomersWindow: typeof customersWindow;
    CustomerUnitTile: typeof unitTile;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    CUSTOMER_INGREDIENT_TEXT: FontStyle;
    CUSTOMER_INGREDIENT_NOT_READY_TEXT: FontStyle;
    CUSTOMER_INGREDIENT_READY_TEXT: FontStyle;
    CUSTOMER_INGREDIENTS_TEXT: FontStyle;
  }
}

export function installCustomerStyles(): void {
  styles.CustomersWindow = customersWindow;
  styles.CustomerUnitTile = unitTile;
  // Read when installing, so the window font must be set by then.
  const text = styles.FONTS.WINDOW_TEXT;
  // Over the picture it counts, which may be red itself.
  const amount = { size: 35, color: COLORS.WHITE, stroke: DECORATORS.REWARDS_TEXT_STROKE };
  overrideFonts(styles.FONTS, {
    CUSTOMER_INGREDIENT_TEXT: amount,
    CUSTOMER_INGREDIENT_NOT_READY_TEXT: { ...amount, color: new Color(255, 208, 74) },
    CUSTOMER_INGREDIENT_READY_TEXT: { ...amount, color: new Color(60, 212, 33) },
    CUSTOMER_INGREDIENTS_TEXT: { ...text, size: 40 },
  });
}
