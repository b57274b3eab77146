/*
 * Holds the measures and fonts of the resource views, the warehouse and the upgrade window. They
 * are plain data until installFarmStyles copies them into the shared styles, where the windows
 * look them up. The module declarations tell the compiler of the same keys, so both lists have to
 * change together. Upright screens are served in two ways: the warehouse has a second full record,
 * chosen by getWarehouseStyles, while the upgrade window carries a nested part with its
 * differences.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import type { Place } from '../../engine/position.ts';
import { atTop, middle } from '../../framework/ui/kit/places.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';

const resourceView = {
  width: 174,
  margin: 16,
  padding: { x: 28, y: 10 },
  pointer: { x: { align: 'center' }, y: 1 } as Place,
  details: { topOffset: 5 },
};

const resourceIcon = {
  width: 130,
  height: 110,
  maxScale: 1.8,
  locked: { opacity: 120, color: new Color(0, 150, 255) },
};

/**
 * The picture and the text of a row are placed by offsets from its middle, so a new row width
 * leaves their distance from each other unchanged.
 */
const resourceDetails = {
  width: 185,
  margin: 5,
  padding: { x: 12, y: 20 },
  row: {
    width: 120,
    height: 46,
    picture: { ...middle(-55, 0), width: 100, height: 60 },
    text: { ...middle(14, 1), width: 72 },
  },
};

/**
 * Goods and shelves share one step: a cell of 140 and a margin of 50 make 190, the distance from
 * 110 to -80 and on to -270. Change one and the goods no longer stand on the boards; the upright
 * record keeps the same step with five shelves. Across, six cells and five margins take 840 + 450
 * = 1290, which fits the 1410 between the insets.
 */
const warehouseWindow = {
  width: 1480,
  height: 960,
  columns: 6,
  /** Of wall and shelves. */
  inset: 35,
  shelves: { heights: [110, -80, -270] },
  roof: { ...atTop(0, 90), width: 1628, awning: { x: 25, y: 52 } },
  goods: {
    ...({ x: { align: 'center', dx: -5 }, y: { align: 'top', dy: -225 } } as Place),
    margin: { x: 90, y: 50 },
    side: 140,
    picture: {
      ...({ x: { align: 'center' }, y: { align: 'bottom', dy: 20 } } as Place),
      width: 130,
      height: 120,
      maxScale: 1.3,
    },
    text: { x: { align: 'right' }, y: { align: 'bottom' } } as Place,
  },
  /** Things that fill the room below the harvest. */
  lumber: { amount: 4, foot: 12 },
};
/** On a phone held upright the shelves are shorter, and there are more of them. */
const uprightWarehouseWindow: typeof warehouseWindow = {
  ...warehouseWindow,
  width: 840,
  height: 1340,
  columns: 3,
  shelves: { heights: [300, 110, -80, -270, -460] },
  roof: { ...warehouseWindow.roof, width: 840 },
  lumber: { ...warehouseWindow.lumber, amount: 2 },
};

/** How the warehouse looks on this screen. */
export const getWarehouseStyles = (): typeof warehouseWindow =>
  mirvane.wideMode.mode === WideMode.VERTICAL ? styles.UprightWarehouseWindow : styles.WarehouseWindow;

/**
 * The vertical part names just what differs: the width becomes 690, while the item cells have no
 * entry there. Some of its places, such as a y with dy alone, give no alignment and lean on the
 * wide value of the same name.
 */
const upgradeBuildingWindow = {
  width: 1200,
  height: 800,
  preview: {
    ...({ x: { align: 'left', dx: 70 }, y: { align: 'center' } } as Place),
    width: 420,
    height: 580,
    title: { ...atTop(0, -30), margin: 12 },
    picture: { ...middle(0, -60), width: 378, maxScale: 1.2 },
  },
  recipes: { ...middle(225, 230), width: 580, margin: 6 },
  resources: {
    ...middle(225, 0),
    width: 580,
    height: 270,
    title: atTop(0, -10),
    row: { ...middle(0, -30), margin: 20 },
  },
  item: {
    width: 145,
    height: 120,
    picture: { ...middle(0, 20), width: 90, maxScale: 1.2 },
    count: middle(0, -40),
    help: { x: { align: 'right', dx: 10 }, y: { align: 'top', dy: 10 }, scale: 0.7 } as Place & {
      scale: number;
    },
  },
  button: { ...middle(225, -240), width: 300, height: 110 },
  vertical: {
    width: 690,
    height: 1100,
    preview: {
      ...{ x: { align: 'center', dx: 0 }, y: { dy: 250 }, width: 580, height: 420 },
      picture: { y: { dy: -40 }, height: 300, maxScale: 1.5 },
    },
    recipes: middle(0, 0),
    resources: middle(0, -180),
    button: middle(0, -410),
  },
};

/**
 * Adds types alone; the values appear when installFarmStyles runs.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles {
    ResourceView: typeof resourceView;
    ResourceIcon: typeof resourceIcon;
    ResourceDetails: typeof resourceDetails;
    WarehouseWindow: typeof warehouseWindow;
    /**
     * Shares the type of the wide record, so that getWarehouseStyles can answer with either.
     */
    UprightWarehouseWindow: typeof warehouseWindow;
    UpgradeBuildingWindow: typeof upgradeBuildingWindow;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    RESOURCEVIEW_TEXT: FontStyle;
    RESOURCEVIEW_TIMER_TEXT: FontStyle;
    RESOURCEVIEW_ITEM_TEXT: FontStyle;
    UPGRADE_MORE_TEXT: FontStyle;
    UPGRADE_RECIPE_TEXT: FontStyle;
    UPGRADE_ENOUGH_TEXT: FontStyle;
    UPGRADE_MISSING_TEXT: FontStyle;
    UPGRADE_NEEDED_TEXT: FontStyle;
  }
}

/**
 * Has to run before a window reads these measures, and after the base fonts and colours are in
 * place, since the new fonts are built from them here.
 */
export function installFarmStyles(): void {
  // Writes into the shared object itself, so modules that already imported it see the new keys.
  Object.assign(styles, {
    ResourceView: resourceView,
    ResourceIcon: resourceIcon,
    ResourceDetails: resourceDetails,
    WarehouseWindow: warehouseWindow,
    UprightWarehouseWindow: uprightWarehouseWindow,
    UpgradeBuildingWindow: upgradeBuildingWindow,
  });
  // The fonts below spread these two into new objects, so replacing a base font later does not
  // reach them.
  const { WHITE_TEXT, WINDOW_TEXT } = styles.FONTS;
  overrideFonts(styles.FONTS, {
    RESOURCEVIEW_TEXT: { ...WINDOW_TEXT, size: 28 },
    RESOURCEVIEW_TIMER_TEXT: { ...WINDOW_TEXT, size: 28 },
    RESOURCEVIEW_ITEM_TEXT: { ...WHITE_TEXT, size: 30 },
    UPGRADE_MORE_TEXT: { ...WHITE_TEXT, size: 50, color: new Color(191, 243, 68) },
    UPGRADE_RECIPE_TEXT: { ...WINDOW_TEXT, color: new Color(84, 136, 45) },
    UPGRADE_ENOUGH_TEXT: { ...WHITE_TEXT, color: new Color(191, 243, 68) },
    UPGRADE_MISSING_TEXT: { ...WHITE_TEXT, color: styles.COLORS.COLOR_RED },
    UPGRADE_NEEDED_TEXT: { ...WHITE_TEXT },
  });
}
