import { styles } from '../../boot/base/styles.ts';
import type { Place } from '../../engine/position.ts';

const pixelView = {
  width: 80,
  height: 80,
  animation: { x: { align: 'center' }, y: { align: 'center', dy: -40 } } as Place,
  /** Where its prize comes out, milliseconds after the tap. */
  collect: { x: { align: 'center' }, y: { align: 'center' }, delay: 150 } as Place & { delay: number },
  /** How fast it beats its wings. */
  timeScale: { base: 1, random: 0 },
  /** Points a second. */
  speed: { x: 35, y: -18 },
  /** So far beyond the window it is gone. */
  distanceDisappear: 1000,
};

export type PixelViewStyles = typeof pixelView;

declare module '../../boot/base/styles.ts' {
  interface Styles {
    PixelView: PixelViewStyles;
  }
}

export function installPixelStyles(): void {
  styles.PixelView = pixelView;
}
