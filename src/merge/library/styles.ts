import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import type { Size } from '../../engine/geometry.ts';
import type { Place } from '../../engine/position.ts';
import { atTop, middle } from '../../framework/ui/kit/places.ts';
import { getSafeArea } from '../../framework/ui/kit/scene.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';

const lowerLeft: Place = { x: { align: 'left', dx: 8 }, y: { align: 'bottom', dy: 8 } };

const unitsLibraryWindow = {
  width: 2000,
  height: 1100,
  /** Around the open page. */
  padding: { x: 60, y: 25 },
  tabs: { x: { align: 'left', dx: -110 }, y: { align: 'center' } } as Place,
  tab: { width: 130, height: 140 },
  /** Stages of a family side by side. */
  columns: 6,
  /** The things of a hero, below the strip of heroes. */
  details: 610,
};

/** On a phone held upright the tabs stand above the window, which is as wide as the screen. */
const uprightUnitsLibraryWindow: typeof unitsLibraryWindow = {
  ...{ width: 790, height: 1440, padding: { x: 25, y: 25 } },
  tabs: { x: { align: 'center' }, y: { align: 'top', dy: 108 } },
  tab: { width: 110, height: 128 },
  ...{ columns: 3, details: 1040 },
};

/** Above the window stands the purse. */
const ABOVE = 220;

/** How the collection looks on this screen. On a short phone it is lower, so that it can be as wide as the screen. */
export function getUnitsLibraryStyles(): typeof unitsLibraryWindow {
  if (mirvane.wideMode.mode !== WideMode.VERTICAL) return styles.UnitsLibraryWindow;
  const upright = styles.UprightUnitsLibraryWindow;
  const area = getSafeArea();
  const excess = Math.max(0, upright.height - (upright.width * (area.height - ABOVE)) / area.width);
  return { ...upright, height: upright.height - excess, details: upright.details - excess };
}

const unitsTab = {
  /** Between panels, and before the first and after the last one. */
  margin: 60,
  padding: 55,
};

const familyLayout = {
  margin: { x: 42, y: 24 },
  vertical: { margin: { x: 30 } },
  padding: { x: 26, top: 70, bottom: 24 },
  title: { ...atTop(0, 38), height: 92, padding: 70, minWidth: 380 },
};

const unitLibraryIcon = {
  margin: 6,
  width: 260,
  height: 340,
  /** What the player has not reached yet. */
  closed: { opacity: 120 },
  picture: { ...middle(0, -40), width: 200, height: 190, maxScale: 1.3 },
  unknown: middle(0, -25),
  title: { ...middle(0, 110), width: 210, height: 100 },
  prize: { scale: 1.5 },
  producer: { ...lowerLeft, width: 80, height: 80 },
  passIcon: lowerLeft,
  deploy: { x: { align: 'right', dx: -40 }, y: { align: 'bottom', dy: 40 }, width: 80, height: 80 } as Place &
    Size,
  footer: { width: 220, height: 80, button: { width: 200, height: 80 } },
  vertical: {
    width: 216,
    picture: { width: 180 },
    title: { width: 202 },
    deploy: { width: 100, height: 100 },
    footer: { width: 216, height: 90, button: { width: 212, height: 90 } },
  },
};

/** How a stage looks on this screen. */
export const getIconStyles = () => mirvane.wideMode.read(styles.UnitLibraryIcon);

const heroesTab = {
  strip: { ...atTop(0, -40), height: 190 },
  margin: 14,
  details: { x: { align: 'center' }, y: { align: 'bottom', dy: 95 } } as Place,
};

const heroIcon = {
  width: 170,
  height: 170,
  attention: { x: { align: 'right', dx: 6 }, y: { align: 'top', dy: 6 } } as Place,
  closed: { color: new Color(160, 160, 160), opacity: 120 },
};

const heroDetailsLayout = {
  frame: { top: 80, bottom: 65 },
  help: { x: { align: 'right', dx: -24 }, y: { align: 'top', dy: 22 } } as Place,
};

declare module '../../boot/base/styles.ts' {
  interface Styles {
    UnitsLibraryWindow: typeof unitsLibraryWindow;
    UprightUnitsLibraryWindow: typeof unitsLibraryWindow;
    UnitsTab: typeof unitsTab;
    FamilyLayout: typeof familyLayout;
    UnitLibraryIcon: typeof unitLibraryIcon;
    HeroesTab: typeof heroesTab;
    HeroIcon: typeof heroIcon;
    HeroDetailsLayout: typeof heroDetailsLayout;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    LIBRARY_FAMILY_TEXT: FontStyle;
    LIBRARY_UNIT_TEXT: FontStyle;
    LIBRARY_LEVEL_TEXT: FontStyle;
  }
}

export function installLibraryStyles(): void {
  Object.assign(styles, {
    UnitsLibraryWindow: unitsLibraryWindow,
    UprightUnitsLibraryWindow: uprightUnitsLibraryWindow,
    UnitsTab: unitsTab,
    FamilyLayout: familyLayout,
    UnitLibraryIcon: unitLibraryIcon,
    HeroesTab: heroesTab,
    HeroIcon: heroIcon,
    HeroDetailsLayout: heroDetailsLayout,
  });
  const { LIGHT_TEXT, WINDOW_TEXT } = styles.FONTS;
  overrideFonts(styles.FONTS, {
    LIBRARY_FAMILY_TEXT: { ...LIGHT_TEXT, size: 50 },
    LIBRARY_UNIT_TEXT: { ...WINDOW_TEXT, size: 34 },
    LIBRARY_LEVEL_TEXT: { ...WINDOW_TEXT, size: 32 },
  });
}
