/*
 * Builds the backgrounds on which chests stand, one for each board's look, and hands them out as
 * frames of equal size. Most go through one shared function that paints sky, far things, the
 * bulging ground, a lighter spot and then near things, so whatever is passed as `behind` has its
 * foot covered by the ground. That function needs at least two colours, because it divides by one
 * less than their number; three land at 0, 0.31 and 0.62. All scenes are drawn once, when the
 * module loads.
 */
import type { DrawingSet } from './Drawing.ts';
import { tower } from './decorations/rapunzel.ts';
import * as k from './kit.ts';
import { dragonia } from './terrain/dragonia.ts';
import type { Ground } from './terrain/Ground.ts';
import { halloween } from './terrain/halloween.ts';
import { rapunzel, rapunzel2 } from './terrain/rapunzel.ts';
import { undersea, undersea2 } from './terrain/undersea.ts';
import { xmas } from './terrain/xmas.ts';
import { greenDragon } from './units/dragonia/green.ts';
import { flyingBat } from './units/halloween/bats.ts';
import { maskers } from './units/halloween/franky.ts';
import { mansion } from './units/halloween/places.ts';
import { bubbles, jellyfish, kelp, seaFan, sponge } from './units/undersea/parts.ts';
import { deer } from './units/xmas/deer.ts';
import { snowman } from './units/xmas/snowman.ts';

// Where chests stand in their window. On each board somebody who would like to know what is in them looks on.

const { at, body, flat, glow } = k;

/**
 * Scenes count from their middle, so x runs from -410 to 410 and y from -220 to 220.
 */
const WIDTH = 820;
const HEIGHT = 440;

/**
 * This one takes its landscape from `k.scenery` instead of `place`, and adds just the onlookers at
 * both sides.
 */
const clearing = k.scenery(WIDTH, HEIGHT, {
  on: [
    at(-262, 92, k.critter(112, 'honey', { mood: 'laughing' })),
    at(258, 96, [
      k.critter(104, 'milk', { ears: 'long', belly: 'rose', tail: false }),
      at(-52, 14, k.critter(62, 'clay', { ears: 'round', mood: 'laughing' })),
    ]),
  ],
});

/**
 * A flat cloud, its height 0.36 of its width; the paler `opacity` suits clouds that should recede.
 */
const puff = (x: number, y: number, rx: number, paint: k.Paint, opacity = 0.85) =>
  flat(k.cloud(x, y, rx, rx * 0.36, 9, 0.4), paint, 'light', opacity);

/** `colors` go from the top to the horizon; the ground bulges up to the chest, with a lighter spot below it. */
const place = (colors: readonly k.Paint[], { tone, rim }: Ground, behind: k.Art, ...onGround: k.Art[]) =>
  k.framedView(
    WIDTH,
    HEIGHT,
    k.gradient(
      k.rect(-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT, 0),
      colors.map((paint, index) => ({ at: (index * 0.62) / (colors.length - 1), color: k.tone(paint).base })),
      90,
    ),
    behind,
    body(k.ellipse(0, 250, 560, 216), tone, { line: 4 }),
    k.stroke(k.ellipse(0, 252, 556, 212), rim, 5, 'light', 0.8),
    flat(k.ellipse(0, 116, 250, 62), rim, 'light', 0.36),
    onGround,
  );

/**
 * Slanting beams that widen downwards: 60, 74 and 88 across at the top, 170 at the bottom. They
 * run from -230 to 230, past the edges of the picture, so that no end shows.
 */
const shafts = (light: k.Paint) =>
  [-250, -60, 150].map((x, index) =>
    flat(
      k.poly([
        [x, -230],
        [x + 60 + index * 14, -230],
        [x + 190, 230],
        [x + 20, 230],
      ]),
      light,
      'light',
      0.16,
    ),
  );

/**
 * Apart from the bubbles, the near things are placed at least 196 from the middle, which leaves
 * the chest's spot free. The second big fish is mirrored, so the two face opposite ways.
 */
const reef = place(
  [k.mix('sky', 'mint', 0.3), k.mix('water', 'teal', 0.35), k.mix('sea', 'teal', 0.3)],
  undersea.grounds.green,
  [
    shafts('milk'),
    at(-330, 70, [kelp(270, 'teal'), at(52, 0, kelp(190, 'pine'))]),
    at(340, 70, [kelp(240, 'pine'), at(-50, 4, kelp(170, 'teal'))]),
    at(-180, -120, k.reefFish(46, 'lemon')),
    at(-120, -150, k.reefFish(34, 'lemon')),
  ],
  at(-300, 110, [k.coral(120, 'coral'), at(66, 34, k.coral(64, 'pink'))]),
  at(318, 120, [seaFan(120, 'violet'), at(-60, 34, sponge(22, 48))]),
  at(-196, 24, k.reefFish(96, 'flame')),
  at(214, -8, at(0, 0, k.reefFish(88, 'pink'), { flip: true })),
  at(196, 170, k.starfish(24, 'flame')),
  bubbles([-140, -20, 9], [-128, -50, 6], [156, -52, 8], [166, -84, 5]),
);

/**
 * The wide glow is centred just under the top of the ground, at y 34, so mainly its upper half
 * shows, like light from behind the hill. Each near jellyfish comes after its own glow to stay in
 * front of it.
 */
const deep = place(
  [k.mix('night', 'ink', 0.2), 'night', k.mix('night', 'sea', 0.5)],
  undersea2.grounds.green,
  [
    glow(0, 40, 330, 'mint', 0.4, 220),
    at(-330, 70, [kelp(250, 'plum'), at(56, 0, kelp(170, 'violet'))]),
    at(344, 70, [kelp(220, 'violet'), at(-52, 4, kelp(150, 'plum'))]),
    at(-90, -130, jellyfish(20, 'sky')),
  ],
  at(-310, 130, k.coral(110, 'lilac')),
  at(316, 130, [seaFan(110, 'mint'), at(-66, 30, k.coral(60, 'sky'))]),
  at(-216, -40, [glow(0, 0, 90, 'lilac', 0.5), jellyfish(44, 'lilac')]),
  at(222, -26, [glow(0, 0, 80, 'pink', 0.4), jellyfish(36, 'pink')]),
  bubbles([-130, 0, 8], [-118, -30, 5], [146, 10, 7]),
);

/**
 * The volcanoes stand at y 84, lower than the edge of the ground at their places (about 70 and
 * 76), so no gap opens under them.
 */
const highland = place(
  ['lilac', 'rose', 'straw'],
  dragonia.grounds.green,
  [
    puff(-90, -160, 90, 'rose'),
    puff(110, -130, 60, 'rose'),
    at(310, 84, k.volcano(230)),
    at(-330, 84, k.volcano(150)),
  ],
  at(
    -250,
    140,
    k.nest(
      62,
      [-26, 24].map((x, index) => at(x, 0, k.dragonEgg(66, index ? 'mint' : 'coral'))),
    ),
  ),
  at(252, 146, k.posed(greenDragon), { flip: true, scale: 0.9 }),
);

/**
 * Moving the mansion back by its own foot puts that foot at the origin, so it stays on the chosen
 * place when scaled. The `!` relies on the mansion having a foot; without one, loading this module
 * would throw.
 */
const graveyard = place(
  ['night', k.mix('violet', 'night', 0.4), k.mix('rose', 'violet', 0.5)],
  halloween.grounds.purple,
  [
    at(190, -120, [glow(0, 0, 150, 'lemon', 0.6), body(k.circle(0, 0, 56), 'lemon')]),
    at(-110, -130, flyingBat(18)),
    at(70, -150, flyingBat(12)),
    at(-320, 100, at(-mansion.foot!.x, -mansion.foot!.y, mansion.svg), { scale: 0.9 }),
  ],
  at(320, 90, k.grave(84, 'slate', { form: 'cross' })),
  at(230, 74, k.grave(70)),
  at(-226, 160, k.posed(maskers), { scale: 0.74 }),
);

/**
 * Heights of the flakes look scattered but are fixed: the remainders 0, 53, 106, 49 and 102 put
 * them at y -150, -97, -44, -101 and -48. Firs alternate between 230 and 180, and the drifts come
 * last, in front of everything.
 */
const village = place(
  ['sea', 'lilac', 'rose'],
  xmas.grounds.ice,
  [
    [-350, -260, 260, 356].map((x, index) => at(x, 100, k.fir(230 - (index % 2) * 50))),
    [-180, -90, 20, 110, 190].map((x, index) =>
      at(x, -150 + ((index * 53) % 110), k.snowflake(index % 2 ? 10 : 14, 'milk')),
    ),
  ],
  at(-246, 136, k.posed(snowman)),
  at(250, 140, k.posed(deer)),
  [-380, 384].map((x) => at(x, 200, k.drift(190))),
);

/** The garden at the foot of the tower, above the clouds. */
const garden = (colors: readonly k.Paint[], ground: Ground, cloud: k.Paint) =>
  place(
    colors,
    ground,
    [
      puff(-330, 40, 150, cloud),
      puff(-70, -150, 70, cloud),
      puff(120, -110, 60, cloud),
      puff(60, 40, 160, cloud, 0.6),
      at(280, 120, tower, { scale: 0.7 }),
    ],
    [-360, 370].map((x) => at(x, 130, k.bush(150, 96))),
    [
      [-384, 100],
      [-344, 82],
      [-326, 116],
      [350, 96],
      [388, 84],
    ].map(([x, y], index) => at(x!, y!, k.rose(15, index % 2 ? 'rose' : 'red', true))),
    at(-246, 136, k.critter(112, 'milk', { ears: 'long', belly: 'rose', tail: false })),
  );
/**
 * Morning and evening share one arrangement; just sky, ground and clouds differ, so a change in
 * `garden` moves both.
 */
const terrace = garden(['sky', k.mix('sky', 'cream', 0.5), 'cream'], rapunzel.grounds.purple, 'milk');
const eveningTerrace = garden(
  ['night', 'violet', k.mix('flame', 'pink', 0.5)],
  rapunzel2.grounds.purple,
  'rose',
);

/**
 * Must keep the size that `place` draws in, or scenes would be cropped or get empty margins.
 */
const framed = (content: k.Art) => k.icon(WIDTH, HEIGHT, content);

/**
 * The same frame name returns in several bundles, so the bundle tells the boards apart. The last
 * one holds two frames, for two times of day.
 */
export const sets: DrawingSet[] = [
  { bundle: 'windows', frames: { place_clearing: framed(clearing) } },
  { bundle: 'game_dragonia', frames: { chest_place: framed(highland) } },
  { bundle: 'game_undersea', frames: { chest_place: framed(reef) } },
  { bundle: 'game_undersea2', frames: { chest_place: framed(deep) } },
  { bundle: 'game_halloween', frames: { chest_place: framed(graveyard) } },
  { bundle: 'game_xmas', frames: { chest_place: framed(village) } },
  {
    bundle: 'game_rapunzel',
    frames: { chest_place_morning: framed(terrace), chest_place_evening: framed(eveningTerrace) },
  },
];
