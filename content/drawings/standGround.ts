/*
 * Draws a raised tile from the bottom up: shadow, cliff, top, a lighter patch, the rim, and last
 * whatever grows there, if given.
 */
import type { Drawing } from './Drawing.ts';
import * as k from './kit.ts';

/**
 * Fill and rim share this outline, so they cannot drift apart.
 */
const top = k.poly(
  [
    [-86, -4],
    [0, -52],
    [86, -4],
    [0, 44],
  ],
  12,
);

/** Ground under a unit that is shown outside the board. */
export const standGround = (
  tone: k.Paint,
  { rim, cliff, growing }: { rim: k.Paint; cliff: k.Paint; growing?: k.Art },
): Drawing =>
  k.icon(186, 118, [
    k.shadow(-6, 10, 86, 44, 0.3),
    k.at(0, 8, k.box({ w: 0.94, d: 0.94, h: 12 }, cliff, { round: 8 })),
    k.flat(top, tone),
    k.flat(k.ellipse(-20, -18, 46, 18), tone, 'light', 0.3),
    k.stroke(top, rim, 3.5),
    growing,
  ]);
