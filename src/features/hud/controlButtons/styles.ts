/*
 * Builds the measures of the control buttons and merges them into the shared styles, widening
 * their type alike. Installing must come before a bar is built, since createButton and build read
 * these tables.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Place } from '../../../engine/position.ts';

const tables = () => ({
  SceneControlButton: {
    /** By wide mode. */
    scale: [0.5, 0.7, 1],
    /** A small button takes touches this far around itself. */
    touchMargin: 20,
  },
  SceneControlButtonsView: {
    margin: 16,
    position: { x: { align: 'right', dx: -20 }, y: { align: 'top', dy: -10 } } as const satisfies Place,
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
export function installControlButtonStyles(): void {
  Object.assign(styles, tables());
}
