/*
 * Wordless guides are put together from pages, each with its own parts, moves and duration. A
 * builder function makes a page, mostly from an emblem or a target drawing, and guide merges the
 * pages into one rig with an animation for each, named stage1, stage2 and so on. All parts start
 * hidden, and a page's animation shows those with a drawing that were not marked hidden by the
 * page itself. Parts that were marked so have to be brought in by the page's own moves. At the end
 * each bundle picks its pages.
 */
import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { seasonEmblems, seasonLetter } from '../drawings/levelSeasons.ts';
import { emblems } from '../drawings/tables.ts';
import { pig } from './levelOffers.ts';
import { after, float, hop, poses, pulse, rise, show, sway } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

// Guides that are understood without reading: three pages, each a little scene that goes on by itself.

interface Page {
  /**
   * Keys in moves are absolute times that should end by then. Pages whose last key returns parts
   * to rest at this very time begin again without a jump.
   */
  duration: number;
  /** Their names differ from those of the other pages. */
  parts: Record<string, Part>;
  /**
   * Played after the moves that show the page's parts. A part marked hidden gets no such move, so
   * it needs a show or a rise in here.
   */
  moves: Moves[];
}

/** The window plays a page each; what belongs to the others is hidden then. */
const guide = (pages: readonly Page[]): Rig => ({
  size: [400, 520],
  parts: Object.fromEntries(
    pages.flatMap(({ parts }) =>
      Object.entries(parts).map(([name, part]): [string, Part] => [name, { ...part, hidden: true }]),
    ),
  ),
  animations: Object.fromEntries(
    pages.map(({ duration, parts, moves }, index) => [
      `stage${index + 1}`,
      movement(
        duration,
        // What comes and goes within the page says so itself.
        Object.entries(parts).flatMap(([name, { art, hidden }]) =>
          art && !hidden ? show(name, [0, 'rest']) : [],
        ),
        ...moves,
      ),
    ]),
  ),
});

/**
 * The moment the hand reaches the target. The press, peaking at 0.78, and the flying points, from
 * 0.8 on, are counted from it; the cup's hop has its own fixed 1.1, so moving the tap means moving
 * that too.
 */
const TAP = 0.7;
/**
 * One drawing serves every page on which something is tapped.
 */
const hand = k.hand(120, 'skin', 'red');

/** Taps on something, and what it costs flies to the feast's cup. */
const spending = (target: k.Art, emblem: k.Art): Page => {
  // Each number is split between place and flight: a point starts at 0.6 of it and drifts by 0.4.
  // The first sets out at -27.6 and drifts -18.4, so the points leave close together and spread to
  // the full -46, 0 and 46.
  const flying = [-46, 0, 46];
  // The three points start 0.13 apart and the last is done at 1.96, which leaves a pause before
  // the page ends at 2.6.
  return {
    duration: 2.6,
    parts: {
      light: { at: [0, -120], art: k.glow(0, 0, 150, 'lemon', 0.75) },
      cup: { at: [0, -50], art: [k.goblet(170, 'gold'), k.at(0, -112, emblem, { scale: 1.1 })] },
      target: { at: [0, 172], art: target },
      ...Object.fromEntries(
        flying.map((x, index) => [
          `point${index}`,
          { at: [x * 0.6, 90] as const, art: k.at(0, 0, emblem, { scale: 0.9 }), hidden: true },
        ]),
      ),
      hand: { at: [48, 122], art: hand },
    },
    moves: [
      pulse('light', 0.12),
      poses('hand', [0, { x: 26, y: 24 }], [TAP, {}], [TAP + 0.12, {}], [TAP + 0.7, { x: 26, y: 24 }]),
      poses('target', [TAP - 0.05, {}], [TAP + 0.08, { squash: 0.09 }], [TAP + 0.35, {}]),
      flying.map((x, index) =>
        rise(`point${index}`, { at: TAP + 0.1 + index * 0.13, length: 0.9, height: 230, x: x * 0.4 }),
      ),
      after(1.1, hop('cup', { height: 12, length: 0.6 })),
    ],
  };
};

/**
 * Distance between two rows of the board. Places and climbs both use it, so a line that moves by
 * one step lands exactly on the next row.
 */
const STEP = 92;
/**
 * Hair of the rivals, from the top row down. The count has to match the three moments of passing
 * in climbing: a fourth rival would look one up at index -1 and find nothing.
 */
const RIVALS: readonly k.Paint[] = ['timber', 'gold', 'ink'];
/**
 * By place, best first. The board uses all four, the winners' steps only the first three.
 */
const METALS: readonly k.Paint[] = ['gold', 'silver', 'copper', 'umber'];

/**
 * Drawn around its own middle, head on the left and emblem on the right, so a row is set by its
 * centre alone. Only paint and hair tell the player from the rivals.
 */
const line = (paint: k.Paint, hair: k.Paint, emblem: k.Art): k.Art => [
  k.body(k.rect(-118, -38, 236, 76, 24), paint, { line: 5, depth: 6 }),
  k.at(-74, 2, k.head(26, { hair })),
  k.at(70, 0, emblem, { scale: 0.95 }),
];

/** The player's line climbs past the others. */
const climbing = (emblem: k.Art): Page => {
  // Centres the four rows on the board: they lie at -138, -46, 46 and 138.
  const top = -1.5 * STEP;
  // One moment for each rival. A pass lasts 0.4, so the one begun at 0.5 is over at 0.9, before
  // the next at 1.1.
  const passAt = [0.5, 1.1, 1.7];
  // The final order stands from 2.1 until 3.7, then everybody slides back to the starting rows by
  // 4, where the page ends.
  const [end, back] = [3.7, 4];
  // The player starts in the fourth row. Every pass gives two keys, one that holds the row reached
  // and one a step higher, so the line waits between climbs: offsets run 0, -92, then -92, -184,
  // then -184, -276.
  return {
    duration: 4,
    parts: {
      board: {
        art: [
          k.body(k.rect(-184, -210, 368, 420, 34), 'wood', { line: 6, depth: 10 }),
          k.flat(k.rect(-168, -194, 336, 388, 24), 'umber', 'dark'),
          METALS.map((metal, place) =>
            k.at(-132, top + place * STEP, [
              k.body(k.circle(0, 0, 28), metal, { line: 4, gloss: true }),
              k.letters(String(place + 1), 30, 'milk'),
            ]),
          ),
        ],
      },
      ...Object.fromEntries(
        RIVALS.map((hair, place) => [
          `rival${place}`,
          {
            at: [32, top + place * STEP] as const,
            art: line('clay', hair, emblem),
          },
        ]),
      ),
      you: { at: [32, top + 3 * STEP], art: line('leaf', 'copper', emblem) },
    },
    moves: [
      poses(
        'you',
        ...passAt.flatMap((at, index) => [
          [at, { y: -index * STEP }] as const,
          [at + 0.4, { y: -(index + 1) * STEP }] as const,
        ]),
        [end, { y: -3 * STEP }],
        [back, {}],
      ),
      RIVALS.map((_hair, place) => {
        // Counted backwards, because the lowest rival is passed first: place 2 goes at 0.5, place
        // 0 at 1.7.
        const at = passAt[2 - place]!;
        // Sinks one row during the same 0.4 in which the player climbs one, so the two trade rows
        // and none is left empty or taken twice.
        return poses(`rival${place}`, [at, {}], [at + 0.4, { y: STEP }], [end, { y: STEP }], [back, {}]);
      }),
    ],
  };
};

/** The first three get presents. */
const winning = (): Page => {
  // Listed by rank, not from left to right: the index gives the metal and the number on the step.
  // Height also places the gift. The steps stand at 190, so the top of the first is at 40, and its
  // gift, at 178 - 150 = 28, sits 12 above that.
  const places = [
    { x: 0, height: 150, size: 0.62 },
    { x: -122, height: 116, size: 0.52 },
    { x: 122, height: 94, size: 0.44 },
  ];
  // Gifts hop in order of rank, at 0.3, 0.65 and 1.
  return {
    duration: 3,
    parts: {
      rays: { at: [0, -70], art: k.rays(190, 14, 'lemon', 0.7) },
      steps: {
        at: [0, 190],
        art: places.map(({ x, height }, index) => [
          k.body(k.rect(x - 58, -height, 116, height, 10), METALS[index]!, { line: 5, depth: 8 }),
          k.at(x, -height / 2, k.letters(String(index + 1), 46, 'milk')),
        ]),
      },
      ...Object.fromEntries(
        places.map(({ x, height, size }, index) => [
          `gift${index}`,
          {
            at: [x, 178 - height] as const,
            art: k.gift(size, (['violet', 'blue', 'teal'] as const)[index], 'gold'),
          },
        ]),
      ),
      stars: { at: [0, -80], art: k.sparkles(150, 110, 8, 'lemon', 16) },
    },
    moves: [
      sway('rays', { turn: 8 }),
      places.map((_place, index) => hop(`gift${index}`, { at: 0.3 + index * 0.35, height: 26, length: 0.6 })),
      pulse('stars', 0.1, { times: 2 }),
    ],
  };
};

/** A star goes up, step by step. */
const ascending = (): Page => ({
  duration: 3,
  parts: {
    ladder: { at: [0, 190], art: k.at(-65, 0, k.ladder(152, 0, 52), { scale: 2.5 }) },
    star: { at: [0, 120], art: k.goldStar(66) },
  },
  moves: [
    poses(
      'star',
      [0, {}],
      [0.4, {}],
      [0.7, { y: -80 }],
      [1.1, { y: -80 }],
      [1.4, { y: -160 }],
      [1.8, { y: -160 }],
      [2.1, { y: -240 }],
      [2.7, { y: -240 }],
      [3, {}],
    ),
  ],
});

/** One for each step. */
const giving = (): Page => ({
  duration: 3,
  parts: {
    rays: { art: k.glow(0, 0, 190, 'lemon', 0.7) },
    large: { at: [0, 100], art: k.gift(1.6, 'violet', 'gold') },
    small: { at: [-88, 150], art: k.gift(0.95, 'teal', 'red') },
    small2: { at: [90, 150], art: k.gift(0.95, 'blue', 'gold') },
  },
  moves: ['large', 'small', 'small2'].map((gift, index) =>
    hop(gift, { at: 0.3 + index * 0.5, height: 24, length: 0.6 }),
  ),
});

/**
 * The body is always lime; the two paints colour the shell, which is how kinds and racers differ.
 */
const crawler = (paint: k.Paint, band: k.Paint): k.Art => [
  k.snailBody('lime'),
  k.at(-12, -44, k.snailShell(40, paint, band)),
];

/**
 * Drawn upwards from its foot, with the shadow at 0 and the button between -92 and -6, so it
 * stands on the target's spot and is pressed down towards the ground.
 */
const priceButton = (emblem: k.Art): k.Art => [
  k.shadow(0, 0, 120, 22),
  k.body(k.rect(-112, -92, 224, 86, 30), 'leaf', { line: 6, depth: 10, gloss: true }),
  k.at(0, -50, emblem, { scale: 1.25 }),
];

/**
 * Target of the tap for guides whose emblem is energy or a star.
 */
const source: k.Art = [k.shadow(0, 0, 100, 26), k.tree(170)];

/** Three snails of a kind make a larger one. */
const breeding = (): Page => {
  // Corners the snails start from, used for their moves as well. All of them head for (0, 100):
  // the one at (125, 130) moves by -125 and -30, with 85% of that, -106.25 and -25.5, done when
  // the large one appears.
  const small = [
    [-125, 130],
    [125, 130],
    [0, 200],
  ] as const;
  // Between the first two the small snails shrink to nothing while the large one grows. At the
  // third the large one is hidden, and the small ones grow back in their corners until 3.
  const [meet, born, end] = [0.9, 1.15, 2.8];
  // Large snail and shine are marked hidden, so their own show moves bring them in and take them
  // away. The large one overshoots to 1.12 at 1.3, settles at 1.5 and hops only after that, at
  // 1.6.
  return {
    duration: 3,
    parts: {
      shine: { at: [0, 40], art: k.glow(0, 0, 170, 'lemon', 0.8), hidden: true },
      ...Object.fromEntries(
        small.map((at, index) => [
          `small${index}`,
          { at, art: k.at(0, 0, crawler('blue', 'sky'), { scale: 0.8 }) },
        ]),
      ),
      large: {
        at: [0, 110],
        art: k.at(0, 0, crawler('blue', 'sky'), { scale: 1.9 }),
        hidden: true,
      },
    },
    moves: [
      small.map(([x, y], index) =>
        poses(
          `small${index}`,
          [0.4, {}, 'in'],
          [meet, { x: -x * 0.85, y: (100 - y) * 0.85 }],
          [born, { x: -x, y: 100 - y, scale: 0 }, 'hold'],
          [end, { scale: 0 }],
          [3, {}],
        ),
      ),
      show('large', [0, null], [meet, 'rest'], [end, null]),
      show('shine', [0, null], [meet, 'rest'], [end, null]),
      poses(
        'large',
        [meet, { scale: 0 }, 'out'],
        [born + 0.15, { scale: 1.12 }],
        [born + 0.35, { scale: 1 }],
      ),
      after(1.6, hop('large', { height: 18, length: 0.6 })),
    ],
  };
};

/** The larger the player's snails, the faster his racer. */
const racing = (): Page => {
  // Middles of the lanes. The course paints the one at 0 lemon by testing the number itself, and
  // the racer with index 1 gets the blue snail, so the player's lane has to stay second and at 0.
  const lanes = [-130, 0, 130];
  // How far each racer gets from -110, by lane; the middle one ends at 80, well ahead of -40 and
  // -90.
  const reached = [70, 190, 20];
  // Racers arrive at 3.2, wait until 3.8 and are back at the start by 4. They bob 6, 7 and 8
  // times, so they are not in step, yet each count is whole and fits the loop.
  return {
    duration: 4,
    parts: {
      course: {
        art: lanes.map((y) => [
          k.body(k.rect(-186, y - 54, 372, 108, 34), y ? 'straw' : 'lemon', { line: 5, depth: 6 }),
          k.times(6, (mark) =>
            k.flat(k.rect(mark % 2 ? 142 : 154, y - 48 + mark * 16, 12, 16), 'ink', 'line'),
          ),
        ]),
      },
      ...Object.fromEntries(
        lanes.map((y, lane) => [
          `racer${lane}`,
          {
            at: [-110, y + 36] as const,
            art: lane === 1 ? crawler('blue', 'sky') : crawler('red', 'rose'),
          },
        ]),
      ),
    },
    moves: lanes.map((_y, lane) => [
      poses(`racer${lane}`, [0, {}], [3.2, { x: reached[lane]! }], [3.8, { x: reached[lane]! }], [4, {}]),
      float(`racer${lane}`, 4, { times: 6 + lane }),
    ]),
  };
};

/**
 * Shared by the pages that earn and save; the heap draws larger ones of its own.
 */
const ruby = signs.gold!(34);

/** A level that is won brings rubies. */
const earning = (): Page => ({
  duration: 2.4,
  parts: {
    level: { at: [0, 150], art: k.at(0, 0, k.sign(150, 'wood', k.goldStar(30)), { scale: 1.5 }) },
    ...Object.fromEntries(
      [-60, 0, 60].map((x, index) => [`earned${index}`, { at: [x, -70] as const, art: ruby, hidden: true }]),
    ),
  },
  moves: [
    hop('level', { at: 0.3, height: 18, length: 0.6 }),
    [-60, 0, 60].map((x, index) =>
      rise(`earned${index}`, { at: 0.7 + index * 0.13, length: 1.1, height: 120, x: x * 0.4 }),
    ),
  ],
});

/** They fall into the pig. */
const saving = (): Page => ({
  duration: 2.4,
  parts: {
    ...Object.fromEntries([0, 1, 2].map((index) => [`saved${index}`, { at: [46, -20] as const, art: ruby }])),
    pig: { at: [2, 90], art: pig },
  },
  moves: [
    [0, 1, 2].map((index) => {
      // Falls begin at 0.2, 0.8 and 1.4, one after another.
      const at = 0.2 + index * 0.6;
      // A ruby waits unseen above, drops from at + 0.1 and lands at at + 0.5. The first two
      // landings, 0.7 and 1.3, are the times at which the pig begins to squash. Those keys are
      // written out by hand, so a change to the falls has to be made there as well.
      return poses(
        `saved${index}`,
        [0, { y: -180, opacity: 0 }],
        [at, { y: -180, opacity: 0 }],
        [at + 0.1, { y: -170 }, 'in'],
        [at + 0.5, { y: 40 }],
        [2.4, { y: 40 }],
      );
    }),
    poses(
      'pig',
      [0.7, {}],
      [0.82, { squash: 0.05 }],
      [1.05, {}],
      [1.3, {}],
      [1.42, { squash: 0.05 }],
      [1.65, {}],
    ),
  ],
});

/** All at once. */
const emptying = (): Page => ({
  duration: 3,
  parts: {
    shineBehind: { art: k.rays(190, 14, 'lemon', 0.7) },
    heap: {
      at: [0, 110],
      art: [5, 4, 3, 1].map((amount, row) =>
        k.times(amount, (index) => k.at((index - (amount - 1) / 2) * 62, row * -52, signs.gold!(40))),
      ),
    },
    glints: { at: [0, 20], art: k.sparkles(150, 120, 8, 'lemon', 16) },
  },
  moves: [
    sway('shineBehind', { turn: 8 }),
    hop('heap', { at: 0.4, height: 20, length: 0.6 }),
    pulse('glints', 0.1, { times: 2 }),
  ],
});

/**
 * These emblems are drawn once and stand for the same thing throughout a guide: on what is tapped
 * or what flies from it, on the cup and on the lines of the board.
 */
const coin = signs.coin!(34);
const energy = signs.energy!(34);
const star = k.goldStar(30);

/** What lies in the levels counts. */
const ofLevels = (bundle: string, emblem: k.Art, name = 'guide_stages'): SkeletonSet => ({
  bundle,
  skeletons: {
    [name]: guide([spending(k.at(0, 20, k.sign(150, 'wood', emblem)), emblem), climbing(emblem), winning()]),
  },
});

/**
 * Every guide has three pages, so each rig offers stage1 to stage3. The seasons add one set for
 * each entry of seasonEmblems, with the season as the bundle and a skeleton name of their own.
 * Pages joined in one guide must not share part names, as the later part would replace the
 * earlier: winning and giving both have rays, so they can't go together.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'softfeastguidewindow',
    skeletons: { guide_stages: guide([spending(priceButton(coin), coin), climbing(coin), winning()]) },
  },
  {
    bundle: 'livesfeastguidewindow',
    skeletons: { guide_stages: guide([spending(source, energy), climbing(energy), winning()]) },
  },
  {
    bundle: 'clancupguidewindow',
    skeletons: { guide_stages: guide([spending(source, star), climbing(star), winning()]) },
  },
  ofLevels('dailycupruleswindow', star),
  ofLevels('magictournamentguidewindow', emblems.combo),
  ofLevels('rosetournamentguidewindow', emblems.collect_mark),
  ofLevels('tulpantournamentguidewindow', emblems.burn_nearby),
  ofLevels('lettertournamentguidewindow', emblems.letter_mission),
  ...Object.entries(seasonEmblems).map(([season, emblem]) =>
    ofLevels(season, seasonLetter(emblem), 'letter_rules_json'),
  ),
  {
    bundle: 'levelpassruleswindow',
    skeletons: {
      guide_stages: guide([spending(k.at(0, 20, k.sign(150, 'wood', star)), star), ascending(), giving()]),
    },
  },
  {
    bundle: 'piggybankruleswindow',
    skeletons: { guide_stages: guide([earning(), saving(), emptying()]) },
  },
  {
    bundle: 'snailfeastguidewindow',
    skeletons: { guide_stages: guide([breeding(), racing(), winning()]) },
  },
];
