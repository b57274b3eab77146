/*
 * Adds the sizes and places of the toolbar to the shared styles object, which installToolbarStyles
 * has to do before a ToolbarView or a button is built, since their build methods read them.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Place } from '../../../engine/position.ts';

const tables = () => ({
  ToolbarView: { height: 165, bg: { y: -50 }, items: { y: -5 }, margin: 30 },
  ToolbarItemView: {
    mark: { x: { align: 'center', dx: -30 }, y: { align: 'center', dy: 30 } } as Place,
    /** Of all pictures. */
    size: { width: 140, height: 140 },
    timer: {
      ...{ width: 120, height: 48, padding: 12 },
      place: { x: { align: 'center' }, y: { align: 'bottom' } } as Place,
    },
  },
});

type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
export function installToolbarStyles(): void {
  Object.assign(styles, tables());
}
