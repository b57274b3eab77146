import * as k from '../drawings/kit.ts';
import { popIn, pulse, spin } from './moves.ts';
import type { Moves, Part } from './rig.ts';

/** Parts and how they come and live, to be put together. */
export interface Scene {
  parts: Record<string, Part>;
  open: Moves[];
  idle: Moves[];
}

/** Warm light behind what is sold, and on the ground around it. */
export const shine = (x: number, y: number, size: number): Scene => ({
  parts: {
    light: {
      at: [x, y],
      art: [
        k.glow(0, 0, 230, 'flame', 0.6),
        k.glow(0, 0, 170, 'honey', 0.8),
        k.glow(0, 0, 110, 'lemon', 0.9),
      ],
      scale: [size * 1.1, size],
    },
    rays: { at: [x, y], art: k.rays(215, 14, 'lemon', 0.3), scale: size },
    pool: { at: [x, y + 62 * size], art: k.glow(0, 0, 230, 'honey', 0.9), scale: [size, size * 0.26] },
  },
  open: [popIn('light', { length: 0.5 }), popIn('rays', { at: 0.2, length: 0.5 })],
  idle: [pulse('light', 0.04, { times: 2 }), spin('rays', 1 / 14)],
});
