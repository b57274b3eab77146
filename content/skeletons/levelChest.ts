/*
 * Draws one chest with a shut or an open lid and supplies the two animations that swap them. Both
 * animations address the part names from chestParts, so a rig that uses them needs those parts.
 * Only the open lid gets a filling.
 */
import * as k from '../drawings/kit.ts';
import { breathe, hop, popIn, show, spin } from './moves.ts';
import { movement, softly } from './rig.ts';

// The chest of level games: it waits closed, jumps up and stands open in its light.

export const coffer = (paint: k.Paint, lid: 'vault' | 'open'): k.Art =>
  k.at(
    0,
    42,
    k.coffer(
      { w: 0.72, d: 0.5, h: 46 },
      { paint, lid, filling: lid === 'open' && [k.glow(0, -10, 50, 'lemon', 0.9), k.sparkles(30, 40, 4)] },
    ),
  );

/**
 * Only closed is visible at first.
 */
export const chestParts = (paint: k.Paint) => ({
  light: { hidden: true, art: k.rays(90, 14, 'lemon', 0.6), light: true },
  closed: { art: coffer(paint, 'vault') },
  open: { hidden: true, art: coffer(paint, 'open') },
});

/**
 * Touches closed alone and relies on the other two parts being hidden.
 */
export const chestWaits = softly(2.6, show('closed', [0, 'rest']), breathe('closed', 0.03));

/**
 * The hop takes 0.5, so the swap falls on the landing.
 */
export const chestOpens = movement(
  1.2,
  show('closed', [0, 'rest'], [0.5, null]),
  show('open', [0.5, 'rest']),
  show('light', [0.5, 'rest']),
  hop('closed', { at: 0, height: 20, length: 0.5 }),
  popIn('light', { at: 0.5, length: 0.4 }),
  spin('light', 0.3),
);
