/*
 * Draws the lottery's wheel, the light and hub over it, and the sign board. Wheel and axis are
 * both 560 wide and centred on the origin, so they share one centre when laid on each other. The
 * wheel's parts are placed by `point` and `sector`, which count in turns instead of degrees.
 */
import { signs } from './buttons.ts';
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

// The wheel turns, and the light on it stays: the sectors are flat, and the hub brings shine and shade for all of it.

const SECTORS = 9;
const RIM = 272;
/**
 * Leaves a ring 22 wide inside `RIM`; the knobs of radius 10 sit in its middle, at 261.
 */
const FIELD = 250;
/**
 * The first is kept for sector 0, and `paintOf` cycles through exactly three others, so a further
 * colour needs its 3 changed too.
 */
const PAINTS: readonly k.ColorName[] = ['gold', 'coral', 'teal', 'violet'];

/** Where a turn from the top against the clock leads. */
const point = (turn: number, r: number): k.Point => {
  // The y axis points down, so turn 0 gives the top and turn 0.25 gives (-r, 0), on the left.
  const angle = -Math.PI * (0.5 + 2 * turn);
  return [Math.cos(angle) * r, Math.sin(angle) * r];
};

/** A piece of the wheel, around the given sector's middle. */
export const sector = (index: number, inner: number, outer: number): k.Shape => {
  const side = 0.5 / SECTORS;
  const turn = index / SECTORS;
  const at = (from: number, r: number) =>
    point(turn + from, r)
      .map(k.num)
      .join(' ');
  // Runs out along the left edge, clockwise over the outer arc, and back along the inner one. The
  // large-arc flag stays 0 because a sector spans 40 degrees, less than half a circle.
  return k.path(
    `M${at(side, inner)}L${at(side, outer)}A${outer} ${outer} 0 0 1 ${at(-side, outer)}L${at(-side, inner)}A${inner} ${inner} 0 0 0 ${at(side, inner)}Z`,
  );
};

/** The first sector has the most to give. */
const paintOf = (index: number) => (index === 0 ? PAINTS[0]! : PAINTS[1 + ((index - 1) % 3)]!);

const wheel = k.icon(560, 560, [
  k.body(k.circle(0, 0, RIM), 'honey', { line: 6, depth: 0 }),
  k.stroke(k.circle(0, 0, RIM - 7), 'gold', 5, 'light'),
  k.times(SECTORS, (index) => {
    const paint = paintOf(index);
    return [
      k.flat(sector(index, 40, FIELD), paint),
      k.flat(sector(index, 40, 132), paint, 'dark', 0.55),
      k.flat(sector(index, 190, FIELD), paint, 'light', 0.35),
      index === 0 && k.at(0, -150, [k.glow(0, 0, 60, 'milk', 0.8), k.rays(70, 10, 'milk', 0.5)]),
      k.at(...point(index / SECTORS, 156), signs.energy!(index === 0 ? 38 : 25), {
        rotate: (-360 * index) / SECTORS,
      }),
    ];
  }),
  k.times(SECTORS, (index) => {
    // Half a step on lies the border between two sectors. This is a second pass because a
    // neighbour's fill would otherwise cover half of the line.
    const turn = (index + 0.5) / SECTORS;
    return [
      k.stroke(k.line(point(turn, 40), point(turn, FIELD)), 'honey', 9, 'line'),
      k.stroke(k.line(point(turn, 40), point(turn, FIELD)), 'gold', 5, 'base'),
    ];
  }),
  k.stroke(k.circle(0, 0, FIELD), 'honey', 4),
  k.times(SECTORS, (index) =>
    k.at(...point((index + 0.5) / SECTORS, 261), k.body(k.circle(0, 0, 10), 'cream')),
  ),
]);

const light = k.path(`M-236 30A238 238 0 0 1 60 -230C-20 -196 -60 -180 -110 -120C-160 -66 -176 -20 -236 30Z`);

const axis = k.icon(560, 560, [
  k.flat(light, 'milk', 'shine', 0.16),
  k.gradient(
    k.circle(0, 0, FIELD),
    [
      { at: 0, color: k.tone('milk').light, opacity: 0.14 },
      { at: 0.5, color: k.tone('dusk').base, opacity: 0 },
      { at: 1, color: k.tone('dusk').base, opacity: 0.24 },
    ],
    52,
  ),
  k.glow(8, 12, 84, 'dusk', 0.6),
  k.body(k.circle(0, 0, 64), 'gold', { line: 6, gloss: true }),
  k.body(k.circle(0, 0, 48), 'berry', { line: 5 }),
  k.at(0, 0, k.goldStar(38)),
]);

const board = k.rect(-172, -92, 344, 184, 26);

/** A little sign that hangs on its own nail. */
const note = k.icon(370, 230, [
  k.at(6, 8, k.flat(k.rect(-172, -86, 344, 184, 26), 'dusk', 'base', 0.3)),
  k.body(board, 'wood', { line: 6, depth: 8, on: k.planks('wood', 344, 184, 46) }),
  k.body(k.rect(-158, -78, 316, 156, 18), 'berry', { line: 4, depth: 6 }),
  k.stroke(k.rect(-150, -70, 300, 140, 13), 'gold', 3, 'base', 0.8),
  [-1, 1].map((side) => k.body(k.circle(side * 163, -82, 8), 'gold', { line: 3 })),
]);

export const sets: DrawingSet[] = [
  {
    bundle: 'energylottery',
    frames: { lottery_wheel: wheel, lottery_axis: axis, lottery_note: note },
  },
];
