/*
 * Draws cooking vessels from a ladle up to a cauldron hung from beams, and the scrap piles of old
 * pots. The larger ones build on `cauldron`, whose surface lies at -1.5 r above its foot; lids,
 * foam, bubbles and chains are placed by hand from that height. With a radius of 64 and the foot
 * at -24 the brew stands at -120, so a change of radius or foot means moving whatever floats on
 * it. Within a unit the order is back to front: fire and handles first, then the vessel, then its
 * contents.
 */
import * as k from '../../kit.ts';
import { bone, brew, bubbles, pair, plank } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * The cauldron's default paint, also used for the ladle, for handles and for part of the scrap.
 */
const iron = k.mix('iron', 'teal', 0.3);
const tin = k.mix('silver', 'straw', 0.5);
const enamel = k.mix('red', 'flame', 0.35);
const rust = k.mix('copper', 'brick', 0.45);

/**
 * The vessels draw their handle before the body, so its ends disappear behind the metal and need
 * no exact fit.
 */
const handleOf = (way: string, paint: k.Paint, width = 9) => tube(path(way), paint, width);

/**
 * The scale is put around the whole unit, so the shadow shrinks with the ladle and the numbers
 * inside stay unscaled. The bowl is built up as belly, rim and brew, each ellipse lying over the
 * one before.
 */
const ladle = k.scaled(
  0.92,
  unit(
    shadow(2, 4, 50, 18),
    handleOf('M-14 -20Q14 -40 40 -70Q50 -82 42 -88', iron, 10),
    body(path('M-46 -26C-46 8 2 10 4 -18Z'), iron, { gloss: true }),
    body(k.ellipse(-21, -24, 25, 10), iron, { line: 3 }),
    flat(k.ellipse(-21, -23, 18, 6), brew, 'light'),
    at(-40, -14, k.drips(18, 18, brew, 2, 4)),
    bubbles([
      [-24, -38, 7],
      [-10, -50, 5],
    ]),
  ),
);

/**
 * The wooden stick starts at y = -44, inside the mug, and comes before it, so its lower end is
 * hidden and it seems to stand in the brew.
 */
const cup = unit(
  shadow(2, 4, 46, 20),
  at(22, -44, tube(k.line([0, 0], [14, -52]), plank, 7, 2.6)),
  at(
    0,
    -2,
    k.mug(74, tin, brew, [
      stroke(path('M-40 -42Q0 -32 40 -42'), tin, 4, 'dark'),
      flat(k.ellipse(-8, -22, 11, 8), tin, 'dark', 0.7),
    ]),
  ),
  bubbles([
    [-12, -72, 9],
    [4, -82, 7],
  ]),
);

/**
 * The lid sits askew, turned by -9 around (-3, -44), and gets a point near its right edge for its
 * movement. The drips come after it so that the brew runs down over the side instead of vanishing
 * under the lid.
 */
const saucepan = unit(
  shadow(2, 4, 60, 22),
  handleOf('M34 -40Q60 -46 78 -62', plank, 12),
  k.cylinder(40, 40, enamel, {
    lid: k.shade(enamel, 0.2),
    on: [-26, 8].map((x, index) => flat(k.circle(x, -14 + index * 10, 6), 'cream')),
  }),
  k.moving(
    'lid',
    at(-3, -44, [k.dome(38, 16, enamel), body(k.circle(0, -22, 8), 'ink', { line: 2.8, gloss: true })], {
      rotate: -9,
    }),
    [38, -42],
  ),
  at(0, -40, k.drips(66, 14, brew, 4, 4)),
  k.steam(28, 16, -72, -18),
);

/**
 * Handle and spout start inside the belly's outline and are drawn before it, which hides their
 * joints. The small copper piece at the spout's end covers the open tip of the tube at (62, -70).
 */
const copperKettle = unit(
  shadow(2, 4, 62, 26),
  handleOf('M-34 -66Q-30 -118 2 -118Q36 -118 36 -66', iron, 9),
  tube(path('M30 -22Q58 -30 62 -70'), 'copper', 14),
  body(path('M54 -66L74 -72L70 -84L52 -76Z'), 'copper', { line: 3 }),
  body(path('M-40 0C-58 -14 -52 -66 -22 -72L22 -72C52 -66 58 -14 40 0C20 12 -20 12 -40 0Z'), 'copper', {
    gloss: true,
    on: [stroke(path('M-60 -18Q0 4 60 -18'), 'copper', 5, 'dark')],
  }),
  body(k.ellipse(0, -72, 25, 9), k.shade('copper', 0.15)),
  body(k.circle(0, -83, 8), 'ink', { line: 2.8 }),
  k.steam(30, 18, -88, 66),
);

/** Round-bellied pot on three feet; (0, 0) is its foot, the brew stands at the height -1.5 r. */
const cauldron = (
  r: number,
  {
    paint = iron,
    filling = brew,
    rings = true,
  }: { paint?: k.Paint; filling?: k.Paint; rings?: boolean } = {},
) =>
  k.art(
    [-0.6, 0.6, 0].map((x) =>
      tube(k.line([x * r, -r * 0.3], [x * r * 1.2, x === 0 ? r * 0.14 : 0]), paint, r * 0.17),
    ),
    body(
      path(
        `M${-r * 0.78} ${-r * 1.5}C${-r * 1.3} ${-r * 1.1} ${-r * 1.14} ${-r * 0.04} 0 0C${r * 1.14} ${-r * 0.04} ${r * 1.3} ${-r * 1.1} ${r * 0.78} ${-r * 1.5}Z`,
      ),
      paint,
      { gloss: true },
    ),
    rings &&
      pair((side) => [
        stroke(k.ellipse(side * r * 1.08, -r * 0.84, r * 0.15, r * 0.24), 'gold', r * 0.15),
        stroke(k.ellipse(side * r * 1.08, -r * 0.84, r * 0.15, r * 0.24), 'gold', r * 0.07, 'base'),
      ]),
    body(k.ellipse(0, -r * 1.5, r * 0.98, r * 0.36), k.shade(paint, 0.12)),
    flat(k.ellipse(0, -r * 1.48, r * 0.8, r * 0.25), filling),
    flat(k.ellipse(-r * 0.2, -r * 1.52, r * 0.42, r * 0.1), filling, 'light'),
  );

/**
 * A cauldron of 50 with its foot at -2 has its surface at -77, so the lid placed at -76 closes it.
 * The lid is 48 wide to each side, about as much as the rim with 49; a different radius needs a
 * different lid. The rings are switched off because this pot has a handle over the top.
 */
const ironPot = unit(
  shadow(2, 4, 64, 28),
  handleOf('M-46 -68Q-52 -134 0 -136Q52 -134 46 -68', iron, 8),
  at(0, -2, cauldron(50, { rings: false })),
  k.moving(
    'lid',
    at(0, -76, [
      body(path('M-48 2C-40 -24 40 -24 48 2C30 18 -30 18 -48 2Z'), plank, {
        on: [-24, 0, 24].map((x) => stroke(k.line([x, -30], [x, 20]), plank, 3)),
      }),
      body(k.rect(-12, -28, 24, 10, 5), 'gold', { line: 2.8 }),
    ]),
    [44, -74],
  ),
);

/**
 * Four crossed logs and, over them, three flames with the tallest in the middle. For r = 60 the
 * logs stand at -27, -9, 9 and 27 and are turned by -57.8, 57.8, -20.4 and 23.8 degrees; the
 * flames measure 37.2, 48 and 37.2. It has to be drawn before the cauldron, which then stands in
 * front of the fire.
 */
const fireplace = (r: number) => [
  [-34, 34, -12, 14].map((turn, index) =>
    at((index - 1.5) * r * 0.3, r * 0.1, tube(k.line([0, 6], [0, -r * 0.7]), plank, r * 0.19), {
      rotate: turn * 1.7,
    }),
  ),
  [-0.62, 0, 0.62].map((x, index) => at(x * r, r * 0.16, k.flame(r * (index === 1 ? 0.8 : 0.62)))),
];

/**
 * The surface lies at -1.5 * 56 - 26 = -110, and the bubbles begin just above it. Two more flames
 * come last, in front of the pot, so it seems to stand in the fire and not merely before it.
 */
const witchCauldron = unit(
  shadow(2, 6, 70, 30),
  k.glow(0, -10, 84, 'flame', 0.45),
  fireplace(56),
  at(0, -26, cauldron(56)),
  bubbles([
    [-18, -122, 11],
    [8, -130, 15],
    [28, -118, 8],
  ]),
  [-0.4, 0.44].map((x) => at(x * 56, 12, k.flame(34))),
);

/**
 * Paints the arm that reaches out of the brew in the unit below. The arm's lower end at (14, -112)
 * is covered by the foam drawn after it.
 */
const arms = k.mix('lime', 'mint', 0.4);
/** What has grown in it stirs for itself. */
const bubbling = unit(
  shadow(2, 6, 74, 34),
  k.glow(0, -10, 92, 'flame', 0.45),
  k.glow(0, -120, 90, 'lime', 0.4),
  fireplace(60),
  at(0, -24, cauldron(64)),
  k.moving(
    'arm',
    [
      at(40, -108, tube(k.line([0, 0], [26, -76]), plank, 8)),
      k.taper(
        [
          [14, -112],
          [22, -150],
          [44, -166],
          [62, -150],
          [56, -138],
        ],
        24,
        9,
        arms,
        [-140, -154].map((y) => flat(k.circle(28, y, 4), 'lemon')),
      ),
    ],
    [14, -112],
  ),
  at(0, -118, k.drips(92, 32, brew, 5, 6)),
  body(
    path(
      'M-54 -118C-56 -140 -34 -146 -26 -138C-18 -156 8 -154 12 -138C24 -146 50 -140 52 -118C30 -104 -30 -104 -54 -118Z',
    ),
    brew,
    { gloss: true },
  ),
  pair((side) =>
    at(-12 + side * 12, -146, [
      body(k.circle(0, 0, 11), 'milk', { line: 2.8 }),
      flat(k.circle(side, 1, 5), 'ink', 'line'),
    ]),
  ),
  bubbles([
    [-52, -150, 9],
    [-34, -172, 13],
    [4, -180, 7],
  ]),
);

/** Hangs from three beams; below its tap the bottles are filled. */
const giant = unit(
  shadow(2, 8, 84, 42),
  k.glow(0, -10, 96, 'flame', 0.45),
  pair((side) => tube(k.line([side * 88, 4], [side * -8, -250]), plank, 13)),
  tube(k.line([0, -130], [0, -236]), 'iron', 7),
  fireplace(60),
  at(0, -30, cauldron(72, { rings: false })),
  at(0, -138, [
    k.drips(104, 30, brew, 6, 6),
    body(
      path('M-62 2C-60 -26 -36 -30 -24 -22C-10 -40 18 -38 24 -22C40 -30 60 -22 62 2C30 18 -30 18 -62 2Z'),
      brew,
      { gloss: true },
    ),
    at(-18, -18, bone(36, 6), { rotate: -24 }),
    at(26, -16, k.mushroom(34, 'red')),
  ]),
  k.band(path('M-13 -230Q0 -222 13 -230'), 'straw', 18),
  pair((side) => stroke(k.line([side * 58, -138], [0, -200]), 'iron', 6)),
  pair((side) => stroke(k.line([side * 58, -138], [0, -200]), 'silver', 2.6, 'base')),
  body(k.rect(-9, -66, 18, 22, 4), 'gold', { line: 2.8 }),
  body(k.rect(-16, -72, 32, 9, 4), 'gold', { line: 2.6 }),
  at(0, 16, k.bottle(44, 'lime')),
  at(-40, 18, k.bottle(38, 'pink', { round: true })),
  at(40, 18, k.bottle(38, 'sky', { round: true })),
  bubbles([
    [-46, -178, 10],
    [40, -186, 13],
  ]),
);

// What smiths have thrown away.

const oldPot = (r: number, paint: k.Paint = rust, turn = 0) =>
  at(0, 0, cauldron(r, { paint, filling: 'ink', rings: false }), { rotate: turn });
/**
 * The handle starts at 0.6 r, inside the pan, and is drawn first so that the pan covers the joint;
 * for r = 20 it runs from 12 to 40. The darker ellipse lies one unit lower than the rim, which
 * makes the pan look hollow.
 */
const oldPan = (r: number, paint: k.Paint = iron) => [
  tube(k.line([r * 0.6, -4], [r * 2, -r * 0.5]), paint, r * 0.24),
  body(k.ellipse(0, 0, r, r * 0.52), paint),
  flat(k.ellipse(0, 1, r * 0.74, r * 0.34), paint, 'dark'),
];

/**
 * Old pots turn around their foot, so the given position stays where they touch the ground,
 * whatever the tilt.
 */
const rusty = unit(
  shadow(2, 4, 56, 22),
  at(24, -6, oldPot(27, iron, 24)),
  at(-22, 0, oldPot(31, rust, -12)),
  at(22, 12, oldPan(19, 'copper')),
);
/**
 * The two outer pots lean away from each other, and the raised one at -34 is drawn over them. The
 * pot at the front follows and covers its foot, which makes the pile look filled.
 */
const heap = unit(
  shadow(2, 4, 68, 30),
  at(38, -12, oldPot(32, 'copper', 32)),
  at(-38, -10, oldPot(33, iron, -30)),
  at(0, -34, oldPot(34, rust, 8)),
  at(0, 2, oldPot(32, iron, -6)),
  at(-44, 14, oldPan(20, 'copper')),
  at(36, 12, k.gear(17, rust)),
  at(8, -92, k.grass(18, 'moss')),
);
/**
 * Each pot of the stack stands on the surface of the one below. The lowest, with r = 42 and its
 * foot at 6, ends at 6 - 63 = -57, and the next foot is at -56; that one ends at -110 with the
 * third foot at -108, which ends at -153 under the dome at -152. A changed radius shifts
 * everything above it.
 */
const tower = unit(
  shadow(2, 4, 74, 34),
  at(42, -6, oldPot(32, 'copper', 26)),
  at(-46, -4, oldPot(30, rust, -22)),
  at(-2, 6, oldPot(42, iron)),
  at(4, -56, oldPot(36, rust, 6)),
  at(-6, -108, oldPot(30, 'copper', -8)),
  at(4, -152, [k.dome(28, 20, iron), body(k.circle(0, -24, 6), 'gold', { line: 2.4 })], { rotate: 12 }),
  at(-50, 18, oldPan(22, iron)),
  at(46, 20, k.gear(18, rust)),
  at(34, -126, tube(k.line([0, 0], [26, -34]), plank, 7)),
);

/**
 * Both lists run from the smallest drawing to the largest, so a new vessel or pile belongs at the
 * place its size suggests.
 */
export const sets = [
  k.family('hlcaldron', [ladle, cup, saucepan, copperKettle, ironPot, witchCauldron, bubbling, giant]),
  k.family('hlcaldronsource', [rusty, heap, tower]),
];
