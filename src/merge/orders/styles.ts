/*
 * Keeps the measures, places and fonts of the order windows and adds them to the shared styles.
 * The constants give the values, the module declarations give their types, and installOrdersStyles
 * joins the two at run time. It has to run before anything reads these styles,
 * getOrdersWindowStyles included. That function chooses between the wide and the upright layout on
 * each call, so ask it again after the screen has turned.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import type { Size } from '../../engine/geometry.ts';
import type { Place } from '../../engine/position.ts';
import { atBottom, atTop, middle } from '../../framework/ui/kit/places.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';

/** What the player lacks. */
const grey = new Color(180, 180, 180);

/**
 * Its type is also that of the upright layout, so a field added here has to be added there. The
 * scroll view is 25 lower than the grid's plate, which leaves 12.5 above and below when it is
 * centred.
 */
const ordersWindow = {
  width: 1590,
  height: 960,
  grid: {
    ...({ x: { align: 'left', dx: 65 }, y: { align: 'center', dy: -10 } } as Place),
    width: 800,
    height: 835,
    scroll: { width: 800, height: 810 },
    margin: { x: 20, y: 20 },
    padding: { x: 30, y: 30 },
  },
  details: { x: { align: 'right', dx: -60 }, y: { align: 'center' } } as Place,
};

/**
 * The upright grid takes over width, margin and padding from here. Its own place and heights are
 * spread later and so win; the difference of 25 stays, with 590 and 565.
 */
const { grid } = ordersWindow;
/** On a phone held upright the cards lie below the table. */
const uprightOrdersWindow: typeof ordersWindow = {
  width: 930,
  height: 1640,
  grid: { ...grid, ...atBottom(0, 65), height: 590, scroll: { width: 800, height: 565 } },
  details: atTop(0, -70),
};

/** How the window of orders looks on this screen. */
export const getOrdersWindowStyles = (): typeof ordersWindow =>
  mirvane.wideMode.mode === WideMode.VERTICAL ? styles.UprightOrdersWindow : styles.OrdersWindow;

/**
 * Used by the card and also by the flight of ingredients, which takes its jump height and the
 * scale of the light from here.
 */
const orderIcon = {
  width: 234,
  height: 244,
  /** Of ingredients on their way to the card. */
  jumpHeight: 300,
  arrival: { scale: 1.7 },
  /** How much larger the light around a selected card is. */
  glow: 35,
  pin: atTop(0, 22),
  ingredients: {
    ...middle(0, -6),
    ...{ width: 196, height: 196, maxScale: 1.35 },
    margin: { x: 10, y: 4 },
    picture: { width: 65, height: 76, maxScale: 1.5 },
    missing: { color: grey, opacity: 160 },
  },
  timer: { ...atTop(0, -2), width: 190 },
  rewards: { ...middle(0, 18), width: 200, height: 76 },
  button: { ...atBottom(0, 10), width: 206, height: 90 },
};

/**
 * The cast on the help sign keeps its align values as literals; plain strings would not fit Place.
 */
const ingredientOrderIcon = {
  width: 160,
  height: 140,
  padding: { x: 8, y: 2 },
  maxScale: 1.2,
  missing: { color: grey, opacity: 200 },
  help: { x: { align: 'right', dx: 14 }, y: { align: 'top', dy: 10 }, scale: 0.8 } as Place & {
    scale: number;
  },
};

/**
 * The person begins at 385 and the table ends at 410, so they overlap by 25 and no gap shows
 * between them. Change the table's height and the person's place together.
 */
const orderDetails = {
  width: 640,
  height: 900,
  table: { ...atBottom(0, 0), width: 640, height: 410 },
  person: {
    ...atBottom(-130, 385),
    ...{ width: 400, height: 350 },
    /** Of those who come late. */
    size: { width: 300, height: 400 },
    /** How far a new one comes. */
    way: 250,
  },
  bubble: {
    ...({ x: { align: 'right', dx: -6 }, y: { align: 'top', dy: -40 } } as Place),
    width: 280,
    height: 250,
    margin: 5,
    maxScale: 1.2,
    padding: { x: 30, y: 26 },
  },
  timer: { ...atTop(130, 50), width: 290, height: 100, clock: middle(0, 0) },
  button: { ...atBottom(0, 50), width: 260, height: 86 },
};

const ingredientsList = { ...middle(0, 60), margin: 30, delta: { x: 250 } };

/**
 * The sizes belong to a single tile; the plate and the help sign are placed from its upper
 * corners, the name from its lower edge.
 */
const buyIngredientsWindow = {
  margin: 40,
  button: { width: 300, height: 110 },
  tile: {
    width: 280,
    height: 450,
    margin: 60,
    picture: { ...middle(0, 20), scale: 1.6 },
    plate: { x: { align: 'right', dx: -14 }, y: { align: 'top', dy: -14 }, width: 110, height: 70 } as Place &
      Size,
    name: { ...atBottom(0, 20), width: 256, height: 90 },
    help: { x: { align: 'left', dx: -10 }, y: { align: 'top', dy: 10 } } as Place,
  },
};

// Of the window with two pages.

const tabbedOrdersWindow = {
  width: 1480,
  height: 880,
  tabs: { x: { align: 'left', dx: 60 }, y: { align: 'top', dy: 90 } } as Place,
  tab: { width: 160, height: 100 },
  vertical: { width: 820, height: 900, tabs: { x: { align: 'left', dx: 20 }, y: { align: 'top', dy: -40 } } },
};

/**
 * The vertical part holds just what differs. Margin and padding of the row stand only in the wide
 * part, so the two have to be merged, not swapped.
 */
const ordersTab = {
  row: { ...middle(0, 130), width: 1360, margin: { x: 20, y: 0 }, padding: { x: 20, y: 30 } },
  strip: middle(0, -220),
  vertical: { row: { ...middle(0, 70), width: 780 }, strip: middle(0, -270) },
};

/**
 * Upright, the button has a new width but no height, and the strip none either: 86 and 200 are
 * given once, above.
 */
const orderStrip = {
  width: 1360,
  height: 200,
  bucket: { width: 500, padding: 40, arrow: 156 },
  button: { width: 250, height: 86 },
  rewards: { scale: 1.2, margin: 20 },
  /** Of a row that leaves. */
  way: 100,
  vertical: { width: 780, bucket: { width: 250, padding: 20, arrow: 122 }, button: { width: 210 } },
};

/**
 * The vertical margin names x alone. A shallow spread over the wide values would lose the y of 50,
 * so margins need merging by themselves.
 */
const ingredientsTab = { columns: 6, margin: { x: 60, y: 50 }, vertical: { columns: 4, margin: { x: 40 } } };

/**
 * Types only, with no values behind them until installOrdersStyles has run. The compiler doesn't
 * notice a key that is declared here but left out there, so change both lists together.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles {
    OrdersWindow: typeof ordersWindow;
    /**
     * Shares the wide layout's type, which lets getOrdersWindowStyles return either of them.
     */
    UprightOrdersWindow: typeof ordersWindow;
    OrderIcon: typeof orderIcon;
    IngredientOrderIcon: typeof ingredientOrderIcon;
    OrderDetails: typeof orderDetails;
    IngredientsList: typeof ingredientsList;
    BuyIngredientsWindow: typeof buyIngredientsWindow;
    TabbedOrdersWindow: typeof tabbedOrdersWindow;
    OrdersTab: typeof ordersTab;
    OrderStrip: typeof orderStrip;
    IngredientsTab: typeof ingredientsTab;
  }
}
/**
 * These names have to match those given to overrideFonts below.
 */
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    ORDER_AMOUNT_TEXT: FontStyle;
    ORDER_CARD_TEXT: FontStyle;
    ORDER_TIMER_TEXT: FontStyle;
    ORDER_BUBBLE_TEXT: FontStyle;
    ORDERS_PLACEHOLDER_TEXT: FontStyle;
    ORDER_TABLE_TIMER_TEXT: FontStyle;
  }
}

export function installOrdersStyles(): void {
  // Changes the shared object in place, so modules that have already imported it see the new
  // entries, too.
  Object.assign(styles, {
    OrdersWindow: ordersWindow,
    UprightOrdersWindow: uprightOrdersWindow,
    OrderIcon: orderIcon,
    IngredientOrderIcon: ingredientOrderIcon,
    OrderDetails: orderDetails,
    IngredientsList: ingredientsList,
    BuyIngredientsWindow: buyIngredientsWindow,
    TabbedOrdersWindow: tabbedOrdersWindow,
    OrdersTab: ordersTab,
    OrderStrip: orderStrip,
    IngredientsTab: ingredientsTab,
  });
  // The two base fonts have to be set by now, since the order fonts are copies of them with
  // another size. A base font replaced later doesn't change these copies.
  const { LIGHT_TEXT, WINDOW_TEXT } = styles.FONTS;
  overrideFonts(styles.FONTS, {
    ORDER_AMOUNT_TEXT: { ...LIGHT_TEXT, size: 40 },
    ORDER_CARD_TEXT: { ...WINDOW_TEXT, size: 46 },
    ORDER_TIMER_TEXT: { ...WINDOW_TEXT, size: 36 },
    ORDER_BUBBLE_TEXT: { ...WINDOW_TEXT, size: 34 },
    ORDERS_PLACEHOLDER_TEXT: { ...LIGHT_TEXT, size: 50 },
    ORDER_TABLE_TIMER_TEXT: { ...LIGHT_TEXT, size: 48 },
  });
}
