/*
 * Puts the shared energy sign, at size 54, into a single picture.
 */
import { signs } from './buttons.ts';
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

export const sets: DrawingSet[] = [
  { bundle: 'specialenergyofferwindow', frames: { energy_icon_0: k.icon(110, 120, signs.energy!(54)) } },
];
