/*
 * Gives `styles.TreasureBag` its type by merging into `Styles`, and its value through the install
 * function, which must run before the icon reads it.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Place } from '../../../engine/position.ts';

const table = () => ({
  offsetY: 160,
  animation: { x: { align: 'center', dx: -2 }, y: { align: 'center', dy: -8 } } as Place,
});
declare module '../../../boot/base/styles.ts' {
  interface Styles {
    TreasureBag: ReturnType<typeof table>;
  }
}
export function installTreasureBagStyles(): void {
  styles.TreasureBag = table();
}
