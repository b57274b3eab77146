/*
 * Adds the measures of the side bar to the shared styles object and declares them to the type
 * checker. The declarations alone put nothing there, so installSideBarStyles has to run before any
 * code reads SideBarSlot or SideBarIconView.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { Color } from '../../../engine/Color.ts';
import type { Place } from '../../../engine/position.ts';

/**
 * A function and not a constant, so the Color is made at installation and not when the module
 * loads.
 */
const tables = () => ({
  SideBarSlot: {
    width: 200,
    height: 200,
    margin: 30,
    mobileScale: 0.8,
    /** By wide mode. */
    wideModePadding: [
      { top: 300, horizontal: 20 },
      { top: 270, horizontal: 40 },
      { top: 290, horizontal: 50 },
    ],
  },
  SideBarIconView: {
    lock: {
      color: new Color(130, 130, 130),
      position: { x: { align: 'right', dx: 4 }, y: { align: 'bottom', dy: 39 } } as Place,
    },
    text: {
      width: 160,
      height: 72,
      x: { align: 'center' },
      y: { align: 'bottom', dy: -15 },
      offsetY: 4,
    } as const,
    mark: { x: { align: 'right', dx: -2 }, y: { align: 'top', dy: -17 } } as Place,
  },
});

/**
 * Derived from the values, so a new entry in tables is typed in styles without a second
 * declaration.
 */
type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    /** The theme brings it. */
    SIDEBAR_ICON_TEXT: FontStyle;
  }
}
export function installSideBarStyles(): void {
  Object.assign(styles, tables());
}
