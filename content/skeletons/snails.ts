import * as k from '../drawings/kit.ts';
import { hop, poses, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

const LANES = 6;
const STEP = 166;

/** The bottom of the sea, with a track for each snail. */
const course: Rig = {
  size: [1420, 1240],
  parts: {
    sea: {
      reach: [640, 625],
      art: [
        k.body(k.rect(-620, -585, 1220, 1190, 60), 'wood', { line: 7, depth: 12 }),
        k.body(k.rect(-598, -563, 1176, 1146, 46), 'water', { line: 5, depth: 8 }),
        k.times(LANES, (lane) => {
          const y = 62 + (lane - (LANES - 1) / 2) * STEP;
          return [
            k.body(k.rect(-350, y - 58, 870, 122, 40), lane % 2 ? 'sand' : 'straw', { line: 4, depth: 6 }),
            k.times(5, (mark) => k.flat(k.rect(-190 + mark * 150, y - 40, 6, 86, 3), 'milk', 'light', 0.5)),
            k.flat(k.rect(480, y - 54, 20, 112, 4), 'milk'),
            k.times(4, (mark) =>
              k.flat(k.rect(mark % 2 ? 490 : 480, y - 54 + mark * 28, 10, 28), 'ink', 'line'),
            ),
          ];
        }),
        k.body(k.rect(-330, -612, 700, 132, 30), 'coral', { line: 6, depth: 8 }),
        k.stroke(k.rect(-316, -598, 672, 104, 22), 'cream', 4, 'light'),
      ],
    },
    weed: { at: [-580, 590], art: k.leaves(5, 120, 70, 'teal'), reach: 180 },
    weed2: { at: [570, 590], art: k.leaves(5, 120, 70, 'pine'), reach: 180 },
  },
  animations: {
    animation: movement(3, sway('weed', { turn: 6 }), sway('weed2', { turn: -6 })),
  },
};

const shell = (paint: k.Paint, inner: k.Paint): k.Art => [
  k.body(k.circle(0, -36, 38), paint, { line: 5, gloss: true }),
  k.at(0, -36, k.swirl(46, 46, inner, 2)),
];

/** Stretches, and pulls itself along. */
const snail: Rig = {
  size: [150, 110],
  parts: {
    body: {
      at: [0, 44],
      art: [
        k.body(
          k.blob([
            [-64, 0],
            [-20, -18],
            [26, -16],
            [40, -52],
            [62, -54],
            [66, -28],
            [52, 0],
          ]),
          'lime',
          { line: 4.5 },
        ),
        k.stroke(k.line([48, -52], [44, -74]), 'lime', 5, 'line'),
        k.stroke(k.line([60, -52], [66, -74]), 'lime', 5, 'line'),
        k.flat(k.circle(44, -76, 6), 'ink', 'line'),
        k.flat(k.circle(66, -76, 6), 'ink', 'line'),
      ],
    },
    shell: { on: 'body', at: [-10, 36], art: shell('red', 'rose') },
  },
  skins: { blue: { shell: shell('blue', 'sky') }, red: { shell: shell('red', 'rose') } },
  animations: {
    animation: movement(
      1.2,
      poses('body', [0, {}], [0.6, { squash: 0.14, x: 5 }], [1.2, {}]),
      sway('shell', { turn: 5 }),
    ),
  },
};

const icon: Rig = {
  size: [150, 150],
  parts: {
    snail: {
      at: [0, 50],
      scale: 1.15,
      art: [snail.parts.body!.art as k.Art, k.at(-10, -8, shell('blue', 'sky'))],
    },
  },
  animations: { animation: movement(2, hop('snail', { height: 12, length: 0.6 })) },
};

export const sets: SkeletonSet[] = [
  { bundle: 'snail_feast', skeletons: { snail_window: course, snail_animation: snail } },
  { bundle: 'sidebar', skeletons: { snail_feast_icon_json: icon } },
];
