/*
 * Holds the default settings of the scrolling widgets and copies them into the shared styles when
 * the install function is called; their types are derived from the same table.
 */
import { styles } from '../../../boot/base/styles.ts';

const tables = () => ({
  /** Speeds of the mouse wheel, in units per second. */
  ScrollHandler: { mouseWheelAcceleration: 200, mouseWheelMinSpeed: 500, mouseWheelMaxSpeed: 2000 },
  ScrollBar: { barWidth: 12, cornerPadding: 20, sidePadding: 20 },
  MapScrollView: { visiblePadding: { width: 40, height: 40 }, zoom: { minScale: 0.5 } },
});

declare module '../../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}

export function installScrollStyles(): void {
  Object.assign(styles, tables());
}
