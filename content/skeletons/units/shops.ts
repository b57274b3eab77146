/*
 * Gives three shop stalls a steady motion and a second movement in which crystals are shown as
 * well. Both are made by stall(), which looks up the drawing by unit code.
 */
import { sets as shops } from '../../drawings/units/shops.ts';
import { hop, sway, visit } from '../moves.ts';
import { twinkling } from '../parts/things.ts';
import { alive, unitSkeletons } from '../parts/unit.ts';
import { type Moves, softly } from '../rig.ts';

/**
 * Shared by both movements and by the crystals' visit, so that they stay in view for the whole of
 * salepass.
 */
const LENGTH = 6;

/** Crystals lie there, and one after another calls for attention. */
const crystals: Moves = [
  ['crystal', 'crystal2', 'crystal3'].map((part, index) => [
    visit(part, 0, LENGTH),
    hop(part, { at: 0.6 + index * 0.25, height: 16 - 3 * index, length: 0.6 }),
  ]),
  twinkling('glint', 2.4),
  twinkling('glint2', 4.2),
];

/**
 * The steady moves are in both movements, so the sign or balloons behave alike with and without
 * crystals.
 */
const stall = (code: string, always: Moves) => {
  const { frames = {} } = shops.find(({ bundle }) => bundle === `unit_${code}`)!;
  return unitSkeletons(code, {
    1: alive(frames[`unit_${code}1`]!, {
      animation: softly(LENGTH, always),
      salepass: softly(LENGTH, always, crystals),
    }),
  });
};

const rocking = sway('sign', { turn: 2.5 }, { times: 2 });

export const sets = [
  stall('fruitshop', rocking),
  stall('resourceshop', rocking),
  stall('discountshop', [
    sway('balloon', { turn: 4 }, { times: 2 }),
    sway('balloon2', { turn: 4 }, { times: 2, late: 0.6 }),
  ]),
];
