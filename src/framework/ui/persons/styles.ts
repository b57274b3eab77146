/*
 * Supplies the values that `Person.show` and `Person.setActive` read, and the empty role table
 * that `PersonsLibrary.initialize` fills.
 */
import { styles } from '../../../boot/base/styles.ts';
import { Color } from '../../../engine/Color.ts';
import type { LayoutCoordinate } from '../../../engine/position.ts';

const table = () => ({
  /** Where `show` begins. */
  hidden: {
    left: { align: 'left', dx: -50 } as LayoutCoordinate,
    right: { align: 'right', dx: 50 } as LayoutCoordinate,
  },
  inactive: { scale: 0.9, color: new Color(180, 180, 180) },
});
declare module '../../../boot/base/styles.ts' {
  interface Styles {
    Person: ReturnType<typeof table>;
  }
}
export function installPersonStyles(): void {
  styles.Person = table();
  // Running this again drops the roles already entered, so `initialize` has to come after it.
  styles.PersonsLibrary = {};
}
