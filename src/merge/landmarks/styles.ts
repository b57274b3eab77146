/*
 * Holds the measures of the landmark windows and adds them to the shared styles. The constants
 * also supply the types, through a declaration that extends the Styles interface. The two getters
 * read the window entries through wideMode, whereas the item entry is used directly from styles.
 */
import { styles } from '../../boot/base/styles.ts';
import type { Size } from '../../engine/geometry.ts';
import type { Place } from '../../engine/position.ts';
import { atTop, middle } from '../../framework/ui/kit/places.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * The vertical block names only what differs when the screen is upright; columns, margin and
 * padding are not repeated there.
 */
const landMarkWindow = {
  columns: 2,
  margin: 30,
  scroll: { width: 600, height: 720 },
  padding: 36,
  vertical: { scroll: { width: 640, height: 560 } },
};

/**
 * The cast to Place is needed because the compiler would otherwise widen 'right' and 'bottom' to
 * plain strings.
 */
const landmarkItem = {
  width: 250,
  height: 260,
  title: { ...middle(0, 92), width: 210, height: 58 },
  picture: { ...middle(0, -22), width: 170, height: 160 },
  checkmark: { x: { align: 'right', dx: 8 }, y: { align: 'bottom', dy: -8 } } as Place,
  unselected: { opacity: 170 },
  selected: { scale: 1.06 },
};

/**
 * Beside the page the tabs need no height, so strip is 0. Upright they lie above it, and 140
 * leaves 28 more than their height of 112. Nested vertical values are partial too: the picture
 * there has a width but no height.
 */
const landMarkDonorWindow = {
  width: 1040,
  height: 880,
  timer: atTop(0, -62),
  tabs: { x: { align: 'left', dx: -128 }, y: { align: 'top', dy: -60 } } as Place,
  tab: { width: 130, height: 150 },
  /** How much higher the window is when there are several tabs. */
  strip: 0,
  page: { top: 136, margin: 24 },
  description: { width: 900, height: 120 },
  details: {
    width: 820,
    height: 370,
    picture: { width: 460, height: 330 },
    help: { x: { align: 'right', dx: 20 }, y: { align: 'top', dy: 20 } } as Place,
  },
  bar: {
    width: 700,
    hero: {
      width: 150,
      height: 170,
      x: { align: 'right', dx: 60 },
      y: { align: 'center', dy: 14 },
    } as Place & Size,
  },
  button: { width: 280, height: 100 },
  vertical: {
    width: 700,
    height: 990,
    tabs: atTop(0, -158),
    tab: { width: 150, height: 112 },
    strip: 140,
    description: { width: 600, height: 120 },
    details: { width: 560, height: 420, picture: { width: 440 } },
    bar: { width: 470 },
  },
};

/**
 * This adds types only. The values exist once installLandmarkStyles has run, and reading them
 * earlier yields undefined although it compiles.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles {
    LandMarkWindow: typeof landMarkWindow;
    LandmarkItem: typeof landmarkItem;
    LandMarkDonorWindow: typeof landMarkDonorWindow;
  }
}

export function installLandmarkStyles(): void {
  Object.assign(styles, {
    LandMarkWindow: landMarkWindow,
    LandmarkItem: landmarkItem,
    LandMarkDonorWindow: landMarkDonorWindow,
  });
}

/** How the windows look on this screen. */
export const getLandmarkStyles = () => mirvane.wideMode.read(styles.LandMarkWindow);
/**
 * A function rather than a constant, so that the mode is asked at each call and not when the
 * module loads.
 */
export const getDonorStyles = () => mirvane.wideMode.read(styles.LandMarkDonorWindow);
