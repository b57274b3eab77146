/*
 * Holds the places and sizes of the bars, clocks, buttons and signs that unit views show, and adds
 * them to the shared `styles` object. The declarations below merge the same tables into its type,
 * so views read them like built-in styles. The types hold from the start, but the values are there
 * only once installComponentViewStyles() has run, so it has to come before the first view that
 * reads them.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import type { Place, PositionSpec } from '../../../engine/position.ts';
import { middle } from '../../../framework/ui/kit/places.ts';

/** Places in the unit's view. */
const tables = {
  /** From where the unit touches the ground; under large units it is farther away. */
  BuildableView: { mark: { x: 45, y: -10 }, largeMark: { x: 85, y: -35 } },
  BankView: {
    /** In the picture. */
    ads: middle(37, -42),
    timer: { width: 135, height: 29, ...middle(0, -55) },
  },
  TankView: {
    progress: { width: 84, x: { align: 'center' }, y: { align: 'bottom', dy: -15 } } as Place & {
      /**
       * Named beside Place, so that the width stays in the type after the cast. The cast itself
       * keeps 'center' and 'bottom' from widening to plain strings.
       */
      width: number;
    },
    timer: { x: { align: 'center' }, y: { align: 'bottom', dy: 0 } } as Place,
  },
  SpecialOfferView: {
    timer: {
      ...{ width: 135, height: 29, ...middle(0, -10) },
      button: { width: 130, height: 50, x: { align: 'center' }, y: { align: 'bottom', dy: -56 } } as Place & {
        width: number;
        height: number;
      },
    },
    /** In the picture of the parcel, which leaves room for it. */
    prize: { x: { align: 'center' }, y: 260 } as PositionSpec,
    drop: middle(0, 0),
    /** Over the place, and how far it flies in half a second. */
    plane: { ...middle(0, 330), speed: { x: 230, y: -24 } },
  },
  ShipView: { timer: { below: 100 } },
  RudolfView: {
    progress: { width: 84, x: { align: 'center' }, y: { align: 'bottom', dy: -5 } } as Place & {
      width: number;
    },
  },
  FieldComponentView: {
    fall: 90,
    crop: { x: { align: 'center', dx: 1 }, y: { align: 'bottom', dy: 15 } } as Place,
    sign: { x: { align: 'center', dx: 4 }, y: { align: 'bottom', dy: 50 } } as Place,
  },
  PortalView: { guideButton: middle(112, -74), bubble: { above: 30 } },
  MissionTreeView: { cloud: { above: 60 } },
  MineableView: { width: 84, x: { align: 'center' }, y: { align: 'bottom', dy: 5 } } as Place & {
    width: number;
  },
  CupComponentView: { width: 84, ...middle(-40, -50) },
  ChestView: { energyIcon: middle(24, 17) },
  GeneratorView: {
    /** From the middle of the unit's own cell. */
    cloud: { x: 84, y: 70, scale: 1.35 },
    guideButton: { x: { align: 'right', dx: -60 }, y: { align: 'top', dy: -60 } } as Place,
  },
  UpgradableView: {
    progress: { width: 180, x: { align: 'center' }, y: { align: 'bottom', dy: 30 }, textY: 2 } as Place & {
      width: number;
      textY: number;
    },
    /** On the left end of the bar. */
    level: { x: -30, text: { x: 1, y: 2, maxWidth: 40 } },
    guideButton: { x: { align: 'right', dx: -60 }, y: { align: 'top', dy: -60 } } as Place,
    /** From the middle of the unit's own cell. */
    upgradeButton: { x: 90, y: -20, width: 60, height: 60 },
  },
  LockedComponentView: {
    lock: { x: { align: 'right', dx: 0 }, y: { align: 'bottom', dy: 0 } } as Place,
    timer: { x: { align: 'center' }, y: { align: 'bottom', dy: 0 } } as Place,
  },
  DraggableView: { arrow: { x: { align: 'center' }, y: { align: 'top', dy: 30 } } as Place, delta: 10 },
  InstantWorkerView: {
    progress: { width: 80, x: { align: 'center', dx: 5 }, y: { align: 'bottom', dy: -12 } } as Place & {
      width: number;
    },
  },
};

/**
 * Taken from the value, so a new table above is typed everywhere without a second list to
 * maintain.
 */
type Tables = typeof tables;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
/**
 * Unlike the tables, the fonts are built at run time from another font, so their names have to be
 * declared by hand and kept in step with the call below.
 */
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    UPGRADABLE_PROGRESS_TEXT: FontStyle;
    UPGRADABLE_LEVEL_TEXT: FontStyle;
  }
}

export function installComponentViewStyles(): void {
  // Copies by top-level name: a table already present under the same name is replaced as a whole,
  // not merged.
  Object.assign(styles, tables);
  // SMALL_WHITE_TEXT has to be in its final form by now. Each font takes a copy of its properties
  // with another size, so replacing it later doesn't reach these two.
  overrideFonts(styles.FONTS, {
    UPGRADABLE_PROGRESS_TEXT: { ...styles.FONTS.SMALL_WHITE_TEXT, size: 25 },
    UPGRADABLE_LEVEL_TEXT: { ...styles.FONTS.SMALL_WHITE_TEXT, size: 40 },
  });
}
