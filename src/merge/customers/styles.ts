import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import type { Place } from '../../engine/position.ts';
import { atTop } from '../../framework/ui/kit/places.ts';

const customersWindow = {
  width: 600,
  height: 640,
  margin: 24,
  text: 560,
  tabs: { width: 150, height: 120, margin: 10 },
  panel: { width: 580, height: 216, title: atTop(0, -30), tiles: { margin: 30, y: 80 } },
  button: { width: 280, height: 90 },
};

const unitTile = {
  size: 120,
  picture: 100,
  amount: { x: { align: 'right', dx: -6 }, y: { align: 'bottom', dy: 4 } } as Place,
  mark: { x: { align: 'right', dx: 6 }, y: { align: 'top', dy: 6 }, scale: 0.8 } as Place & { scale: number },
};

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
  const text = styles.FONTS.WINDOW_TEXT;
  const amount = { ...text, size: 35 };
  overrideFonts(styles.FONTS, {
    CUSTOMER_INGREDIENT_TEXT: amount,
    CUSTOMER_INGREDIENT_NOT_READY_TEXT: { ...amount, color: new Color(214, 50, 46) },
    CUSTOMER_INGREDIENT_READY_TEXT: { ...amount, color: new Color(36, 140, 20) },
    CUSTOMER_INGREDIENTS_TEXT: { ...text, size: 40 },
  });
}
