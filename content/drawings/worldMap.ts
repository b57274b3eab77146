/*
 * Paints a map of 1350 by 900 and three buildings to stand on it. The map is built in layers, from
 * the ground through patches, road and pond up to the plants, and is cut at its edges. Plants are
 * borrowed from the land decorations by their code, and are sorted by their height on the map so
 * that nearer ones cover those behind. The buildings are drawn at single size and doubled on the
 * way out.
 */
import type { DrawingSet } from './Drawing.ts';
import { sets as land } from './decorations/land.ts';
import * as k from './kit.ts';
import { island } from './terrain/island.ts';

// A place with buildings, in games that have one. This one shows it in its gallery only.

const { at } = k;
/**
 * The places of patches, road, pond and plants are plain numbers within this size, so they do not
 * follow when it changes.
 */
const [WIDTH, HEIGHT] = [1350, 900];
/**
 * The ground is filled with the tone, and the patches are laid on it in turn, the first two of the
 * list alternating.
 */
const { tone, patches } = island.grounds.green;

/** An ornament of the island with its foot here. */
export const growing = (code: string, x: number, y: number, scale = 1): k.Art => {
  // Both bundle and frame are looked up as decorator_ and the code. An unknown code throws while
  // the module loads, since nothing checks the result. The shift puts the middle of the picture on
  // x and y at any scale: a picture 200 wide at 0.9 moves 90 to the left.
  const { width, height, svg } = land.find(({ bundle }) => bundle === `decorator_${code}`)!.frames![
    `decorator_${code}`
  ]!;
  return at(x - (width / 2) * scale, y - (height / 2) * scale, svg, { scale });
};

/** Everything in groups, the far ones first. */
const plants = (
  [
    // A wood behind the houses.
    ...[
      ['fir', 40, 120],
      ['fir', 118, 92],
      ['birch', 196, 118],
      ['oldoak', 96, 196],
      ['bush', 180, 200],
    ],
    ...[
      ['fir', 590, 90],
      ['oldoak', 690, 118],
      ['fir', 786, 84],
      ['birch', 640, 186],
      ['ferns', 730, 196],
    ],
    ...[
      ['oldoak', 1276, 130],
      ['fir', 1200, 90],
      ['fir', 1322, 230],
      ['toadstools', 1232, 196],
    ],
    // Some who like the light.
    ...[
      ['flowers', 486, 330],
      ['flowers', 858, 330],
      ['rocks', 516, 640],
    ],
    // In front.
    ...[
      ['fir', 56, 690],
      ['oldoak', 150, 770],
      ['bush', 250, 800],
      ['fir', 60, 860],
      ['ferns', 330, 850],
    ],
    ...[
      ['bush', 800, 820],
      ['birch', 880, 860],
      ['flowers', 740, 860],
      ['palm', 1290, 690],
      ['palms', 1240, 860],
    ],
  ] as [string, number, number][]
).sort((one, other) => one[2] - other[2]);

/**
 * Starts at -60 and ends at 1420, beyond both sides of the map, so that the round ends of the road
 * are cut away.
 */
const way: k.Point[] = [
  [-60, 470],
  [130, 420],
  [310, 392],
  [470, 470],
  [620, 628],
  [800, 610],
  [930, 440],
  [1090, 392],
  [1240, 440],
  [1420, 470],
];

/** Sand around the pond, wider here and narrower there. */
const bank = (size: number) =>
  k.blob(
    k.around(12, 0, 4, 188 * size, 84 * size).map(([x, y], index): k.Point => {
      // Stretches each point by up to 5 percent: the first by 1, the second by about 1.04, the
      // third by about 0.96. It depends on the index alone, so the larger bank under the smaller
      // one has the same bumps and shows as an even rim.
      const reach = 1 + Math.sin(index * 2.1) * 0.05;
      return [x * reach, y * reach];
    }),
  );

/**
 * Is both the ground and the clip, which keeps road and trees from hanging over the border.
 */
const edges = k.rect(0, 0, WIDTH, HEIGHT);
/**
 * Plants come last, so they may stand over road and pond. The parts of the pond are placed around
 * its own middle and move together with the one point 1050, 720.
 */
const map = k.picture(
  WIDTH,
  HEIGHT,
  k.clip(edges, [
    k.flat(edges, tone),
    [
      [170, 300],
      [520, 210],
      [900, 150],
      [1180, 560],
      [420, 740],
      [760, 440],
      [90, 600],
      [1010, 800],
    ].map(([x, y], index) => at(x!, y!, patches[index % 2], { flip: index % 3 === 0, scale: 1.3 })),
    k.trodden(way, 58, k.mix('sand', 'tan', 0.3)),
    at(1050, 720, [
      k.flat(bank(1.06), k.mix('sand', 'tan', 0.3), 'dark', 0.6),
      k.flat(bank(1), k.mix('sand', 'tan', 0.2)),
      k.flat(k.ellipse(0, 4, 170, 70), 'water', 'dark'),
      k.flat(k.ellipse(0, 9, 168, 66), 'water'),
      k.flat(k.ellipse(-20, 18, 120, 42), 'water', 'light', 0.5),
      [
        [-80, -10],
        [40, 34],
        [70, -18],
      ].map(([x, y]) =>
        k.stroke(
          k.path(`M${x! - 26} ${y}Q${x! - 13} ${y! - 7} ${x} ${y}T${x! + 26} ${y}`),
          'ice',
          4,
          'light',
        ),
      ),
      [
        [-168, 6],
        [-150, 20],
        [158, -22],
        [170, -6],
      ].map(([x, y], index) => at(x!, y!, k.grass(34 + (index % 2) * 10, 'moss'))),
      [
        [-60, 30],
        [-30, 42],
      ].map(([x, y]) => [
        k.flat(k.ellipse(x!, y!, 17, 8), 'leaf', 'dark'),
        k.flat(k.ellipse(x!, y! - 2, 16, 7), 'leaf'),
      ]),
      at(-44, 28, k.blossom(9, 'rose')),
    ]),
    plants.map(([code, x, y]) => growing(code, x, y, 0.9)),
  ]),
);

const block = { w: 0.84, d: 0.76, h: 58 };
/**
 * One picture for both walls: beside the door on the left, in the middle on the right.
 */
const pane = k.window(19, 23, { flowers: 'lemon' });
/** At home among beams, with roses at the wall. */
const cottage = [
  k.shadow(4, 8, 92, 50),
  at(-30, -84, k.chimney(50)),
  k.house(block, {
    ...{ walls: 'cream', roof: 'brick', rise: 62, surface: 'beams', ridge: 'u' },
    left: [at(-20, 0, k.door(24, 42, 'teal', 'stone')), at(18, -18, pane)],
    right: at(0, -18, pane),
  }),
  at(-66, 12, k.bush(44, 32)),
  at(46, 30, [k.flower(34, k.blossom(10, 'rose')), at(14, 4, k.flower(26, k.blossom(9, 'milk')))]),
];
/** Where the corn goes. */
const mill = [
  k.shadow(4, 8, 80, 44),
  k.tower(42, 104, { walls: 'cream', roof: 'honey', windows: 2 }),
  at(-6, -118, k.sails(76, 'cream', 'wood')),
  at(54, 18, k.sack(34)),
  at(-56, 14, k.barrel(34)),
];

/** The map is shown twice as large as it is drawn. */
const building = (art: k.Art) => k.fitted(480, 480, at(0, 0, art, { scale: 2 }));

/**
 * The fisherhouse is placed at 0, 0, so that its middle stays put when it is doubled.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'world_map',
    frames: {
      map,
      building_red: building(cottage),
      building_blue: building(growing('fisherhouse', 0, 0)),
      building_gold: building(mill),
    },
  },
];
