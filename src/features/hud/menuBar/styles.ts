/*
 * Fills the shared `styles` object with the sizes and offsets of the menu bar, its items and the
 * level view. `tables` is the one source: its return type is merged into `Styles`, so readers get
 * typed fields without a second list to keep in step. The values themselves exist only after
 * `installMenuBarStyles` has run, so it must come before code such as `risenWithWindow` reads
 * `styles.MenuBar`.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import type { Place } from '../../../engine/position.ts';

const tables = () => ({
  MenuBar: {
    /** In windows higher than the scene the bar stays this far below their edge. */
    minOffset: 50,
    margin: 0,
    smallMargin: -18,
    padding: { x: 20, y: 0 },
    position: { x: { align: 'left' }, y: { align: 'top', dy: -15 } } as const,
    /** Lines of counters come closer than this only in their pictures. */
    lineMargin: 14,
  },
  MenuBarItem: {
    bg: { width: 299, minWidth: 247, height: 84, padding: { right: 20, bottom: 4 } },
    icon: { x: 22, y: 3 },
    deltaAnimation: { dy: -5 },
    sparks: { x: -7, y: 5 },
    plusButton: { x: -10, y: 8 },
    attention: { x: { align: 'right', dx: 7 }, y: { align: 'bottom', dy: -18 } } as Place,
    premiumSticker: {
      x: 30,
      y: -56,
      /** Below the clock of a hired worker. */
      timerY: -108,
      text: { width: 160, rotation: -7 },
    },
    timer: {
      x: { align: 'center', dx: 16 },
      y: { align: 'bottom', dy: -49 },
      width: 219,
      height: 59,
      icon: { x: { align: 'left', dx: 31 }, y: { align: 'center', dy: -2 } } as Place,
      text: { x: 28, y: -1, width: 108 },
    } as const,
  },
  MenuBarGameLevelView: {
    width: 455,
    height: 65,
    margin: -16,
    level: { x: 28, y: 0 },
    value: { x: -1, y: 5, padding: { x: 26, y: 13 } },
    exp: { x: 16, y: 3, padding: { x: 80, y: 13 } },
    crown: { x: 8, y: -18 },
  },
});

type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
/**
 * Types only: installing the tables puts no font into `styles`, so a name added here needs its
 * value from elsewhere.
 */
type MenuBarFonts = Record<
  | 'MENUBAR_TEXT'
  | 'MENUBAR_TEXT_DELTA'
  | 'MENUBAR_TIMER_TEXT'
  | 'MENUBAR_LEVEL_TEXT'
  | 'MENUBAR_PROGRESS_TEXT',
  FontStyle
>;
declare module '../../../boot/base/fonts.ts' {
  /** The theme brings them. */
  interface Fonts extends MenuBarFonts {}
}

export function installMenuBarStyles(): void {
  // Whole tables are assigned, not merged: an earlier `MenuBar` in `styles` would be replaced with
  // all its fields.
  Object.assign(styles, tables());
}
