/*
 * Adds default sizes and places of several kinds of buttons to the shared styles. Their type is
 * derived from the table and merged into Styles, so the compiler knows an entry even before
 * installButtonKindStyles has run, while its value is there only afterwards.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Size } from '../../../engine/geometry.ts';
import type { Place, PositionSpec } from '../../../engine/position.ts';

/**
 * A function, so that each installation writes fresh objects over earlier ones.
 */
const tables = () => ({
  Buttons: { margin: { x: 20 }, padding: { x: 70, y: 60 } },
  LanguageButton: { width: 260, height: 100 },
  DoubleRewardButton: { width: 250, height: 100 },
  CloseButton: { x: { align: 'right', dx: 20 }, y: { align: 'top', dy: 20 } } as PositionSpec,
  BandButton: {
    width: 85,
    height: 190,
    position: { x: { align: 'right', dx: -40 }, y: { align: 'top', dy: 10 } } as Place,
    icon: { x: { align: 'center' }, y: { align: 'bottom', dy: 25 } } as Place,
    /** Where the screen is narrow. */
    mobileSize: undefined as Size | undefined,
    mobilePosition: undefined as Place | undefined,
  },
});

type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
export function installButtonKindStyles(): void {
  Object.assign(styles, tables());
}
