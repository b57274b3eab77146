/*
 * Assembles the medal of a new level from generated leaves, beads and ribbon pieces, then animates
 * its entrance and its idle. Medal, wreath, band and tails are all enlarged by the same factor in
 * large, so their overlaps are designed at the unscaled size. Two anchor points hold the groups
 * together: the light, wreath and medal share one, the band and its tails the other. In the
 * entrance the band comes first and the crown lands at 1.05, after the medal has finished.
 */
import * as k from '../drawings/kit.ts';
import { float, hop, popIn, poses, pulse, rise, spin, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

/**
 * More leaves crowd into the same arc, but each is still 5 shorter than the last, so a much higher
 * count would run out of length.
 */
const LEAVES = 8;

/** Half of a wreath, from its foot up. */
const laurel = (side: 1 | -1): k.Art =>
  k.times(LEAVES, (index) => {
    // Runs from about 7 degrees to 132; the 0.4 keeps the first leaf off the centre line.
    const angle = ((index + 0.4) / LEAVES) * 2.5;
    // Sine gives x and cosine y, so angle 0 is the foot, as y grows downwards. For side 1 the
    // first leaf sits near [31, 238] and the last near [183, -162].
    const [x, y] = [side * Math.sin(angle) * 248, Math.cos(angle) * 240];
    // Falls from about 115 degrees at the foot to -10 at the top; side mirrors it.
    const turn = side * (180 - (angle * 180) / Math.PI - 58);
    // From 104 down to 69.
    const length = 104 - index * 5;
    // The smaller leaf goes behind, turned 62 degrees back. Leaves 1, 4 and 7 carry a berry; the
    // others yield false in its place.
    return [
      k.at(x, y, k.leaf(length * 0.9, length * 0.46, 'leaf'), { rotate: turn - side * 62 }),
      k.at(x, y, k.leaf(length, length * 0.5, 'grass'), { rotate: turn }),
      index % 3 === 1 && k.at(x, y, k.body(k.circle(0, 0, 12), 'red', { line: 3 })),
    ];
  });

/**
 * The layers are stacked from the rim inwards, and the parchment is left empty.
 */
const medal: k.Art = [
  k.body(k.circle(0, 0, 216), 'gold', { line: 7, depth: 16, gloss: true }),
  k.times(20, (index) => {
    // Twenty beads, 18 degrees apart.
    const angle = (index / 20) * 2 * Math.PI;
    // At 196 with radius 7, a bead stays on the rim between 174 and 216.
    return k.flat(k.circle(Math.cos(angle) * 196, Math.sin(angle) * 196, 7), 'lemon', 'light');
  }),
  k.body(k.circle(0, 0, 174), 'cream', { line: 6, depth: 10 }),
  k.stroke(k.circle(0, 0, 158), 'sand', 4, 'base'),
];

/**
 * Its inner edge at 190 lies within the band's 292, so they overlap; the notch at 336 stays
 * outside.
 */
const tail = (side: 1 | -1): k.Art =>
  k.body(
    k.poly(
      [
        [side * 190, -26],
        [side * 372, -12],
        [side * 336, 44],
        [side * 376, 104],
        [side * 190, 90],
      ],
      6,
    ),
    k.shade('berry', -0.2),
    { line: 5 },
  );

/** A band that hangs through a little, with room for a line of text. */
const bandOf = (top: number, bottom: number): k.Shape =>
  k.path(`M-292 ${top}Q0 ${top + 26} 292 ${top}L292 ${bottom}Q0 ${bottom + 26} -292 ${bottom}Z`);
/**
 * Both gold lines lie 16 inside the edges and bend by the same 26, so they run parallel to them.
 */
const band: k.Art = [
  k.body(bandOf(-66, 58), 'berry', { line: 6, depth: 8 }),
  k.stroke(k.path('M-286 -50Q0 -24 286 -50'), 'gold', 6, 'base'),
  k.stroke(k.path('M-286 42Q0 68 286 42'), 'gold', 6, 'base'),
];

/** As large as a narrow screen allows. */
const large = (art: k.Art): k.Art => k.at(0, 0, art, { scale: 1.2 });
/**
 * Parts hanging on the light repeat this point instead of using zero, and the crown is computed
 * from it as well.
 */
const MIDDLE = [0, -118] as const;
/**
 * The medal reaches down to about y 141, so the band covers its lower edge.
 */
const BAND = [0, 152] as const;
/**
 * In the idle they take turns every 1.5; the fifth ends at 7.4 of 8, and a sixth would run over.
 */
const sparks = [
  [-300, -260],
  [290, -300],
  [330, -60],
  [-340, -30],
  [120, -400],
] as const;
/**
 * Indexes match sparks, so order matters.
 */
const sparkNames = sparks.map((_, index) => `spark${index}`);

/** The medal of a new level: its number comes onto the parchment, a text onto the band. */
const levelUp: Rig = {
  size: [1100, 1000],
  parts: {
    light: { at: MIDDLE },
    // What is soft anyway is drawn small.
    glow: { on: 'light', at: MIDDLE, art: k.glow(0, 0, 140, 'lemon', 0.85), scale: 3 },
    wide: { on: 'light', at: MIDDLE, art: k.rays(220, 9, 'lemon', 0.75), light: true, scale: 2 },
    thin: { on: 'light', at: MIDDLE, art: k.rays(200, 14, 'cream', 0.5), light: true, scale: 2 },
    tails: { at: BAND, art: large([tail(-1), tail(1)]) },
    leftLaurel: { at: MIDDLE, art: large(laurel(-1)) },
    rightLaurel: { at: MIDDLE, art: large(laurel(1)) },
    medal: { at: MIDDLE, art: large(medal) },
    crown: { on: 'medal', at: [0, MIDDLE[1] - 226], art: k.hats.crown(104) },
    band: { at: BAND, art: large(band) },
    ...Object.fromEntries(
      sparks.map((at, index) => [
        sparkNames[index]!,
        { at, art: k.sparkle(30 + (index % 3) * 9, 'cream'), hidden: true },
      ]),
    ),
  },
  animations: {
    animation: movement(
      1.5,
      popIn('band', { length: 0.35 }),
      popIn('tails', { at: 0.1, length: 0.35 }),
      popIn('medal', { at: 0.25, length: 0.5 }),
      popIn('leftLaurel', { at: 0.5, length: 0.4 }),
      popIn('rightLaurel', { at: 0.5, length: 0.4 }),
      popIn('light', { at: 0.6, length: 0.6 }),
      poses(
        'crown',
        [0, { y: -260, opacity: 0 }],
        [0.75, { y: -260, opacity: 0 }, 'in'],
        [1.05, { squash: 0.2 }],
        [1.25, {}],
      ),
      sparkNames.map((name, index) => rise(name, { at: 0.7 + index * 0.08, length: 0.6, height: 40 })),
    ),
    idle: softly(
      8,
      spin('wide', 1),
      spin('thin', -1),
      pulse('glow', 0.06, { times: 4 }),
      sway('leftLaurel', { turn: 1.2 }, { times: 2 }),
      sway('rightLaurel', { turn: 1.2 }, { times: 2, late: 0.1 }),
      float('crown', 6, { times: 4 }),
      hop('crown', { at: 5, height: 24, length: 0.5 }),
      sparkNames.map((name, index) => rise(name, { at: 0.4 + index * 1.5, length: 1, height: 30, turn: 50 })),
    ),
  },
};

/**
 * The set offers an entrance called animation and a separate idle.
 */
export const sets: SkeletonSet[] = [{ bundle: 'levelupwindow', skeletons: { levelup_json: levelUp } }];
