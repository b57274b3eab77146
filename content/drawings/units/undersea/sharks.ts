/*
 * Draws sharks from a lost tooth and an egg up to a crowned king, with tooth rows, fins and a
 * frontal body as shared builders. Outlines are traced at a given size, while faces and costumes
 * are placed by hand for the size in use. Paint runs from back to front, so tails and far fins
 * come before the body and the face after it. The white shark and the king share one body; the
 * first gets its mouth built in, the second wears it as a limb of its own.
 */
import * as k from '../../kit.ts';
import { bubbles, eye, traced } from './parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * The default skin of the fins and the paint of the bodies, so fin and body merge where they
 * overlap. It is exported, so a new tint can show outside these drawings too.
 */
export const hide = k.mix('blue', 'slate', 0.42);
const belly = k.mix('milk', 'sky', 0.2);

/** A row of teeth along a line; `down` lets them hang. */
const teeth = (from: k.Point, to: k.Point, count: number, size: number, down = true) =>
  k.times(count, (index) => {
    // Takes the middle of each of `count` equal slots, which leaves half a slot free at either
    // end. Four teeth fall at 0.125, 0.375, 0.625 and 0.875; a single one falls at 0.5, with no
    // special case needed.
    const part = (index + 0.5) / count;
    // Walks along the line by that share. From (-18, -31) to (14, -31) with four teeth, x becomes
    // -14, -6, 2 and 10.
    const [x, y] = [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
    // The base lies on the line and is as wide as the tooth is long, so neighbours just touch when
    // the line's length over `count` equals `size`, as with 32 / 4 = 8. The base stays level even
    // if the line slopes.
    return body(
      k.poly(
        [
          [x - size * 0.5, y],
          [x + size * 0.5, y],
          [x, y + (down ? size : -size)],
        ],
        1,
      ),
      'milk',
      { line: 2, depth: 1 },
    );
  });

/**
 * Both sides of the cord start near the top of the tooth and are painted before it; the gold ring
 * goes on last, over the place where they come together. The cord's path appears at widths 6 and
 * 2.8, and the copies must match.
 */
const tooth = unit(
  shadow(3, 3, 40, 17),
  stroke(path('M-6 -50C-44 -70 -44 -10 -22 2M6 -50C44 -70 48 -14 34 2'), 'timber', 6),
  stroke(path('M-6 -50C-44 -70 -44 -10 -22 2M6 -50C44 -70 48 -14 34 2'), 'wood', 2.8, 'base'),
  body(path('M-26 -50C-14 -58 14 -58 26 -50C20 -28 10 -8 2 6C-8 -8 -20 -28 -26 -50Z'), 'milk', {
    gloss: true,
    on: [
      flat(path('M-34 -66L34 -66L30 -44C16 -36 -16 -36 -30 -44Z'), 'straw'),
      stroke(path('M-30 -43C-16 -35 16 -35 30 -43'), 'straw', 3, 'dark'),
    ],
  }),
  at(0, -55, [band(k.circle(0, 0, 7), 'gold', 6)]),
);

/**
 * Horns and case share this paint so that they look grown in one piece. The four horns are one
 * shape mirrored by signs: `up` is 1 for the lower pair, since y grows downward, and starts it at
 * -38 + 24 = -14, against -62 for the upper pair. The case is painted over their starts.
 */
const purse = k.mix('umber', 'honey', 0.35);
/** The mermaid's purse: who is in it has lost a tooth already. */
const egg = unit(
  k.glow(0, -40, 44, 'honey', 0.4),
  shadow(3, 3, 46, 18),
  [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ].map(([side, up]) =>
    tube(
      [
        [side! * 22, -38 + up! * 24],
        [side! * 34, -38 + up! * (up! > 0 ? 36 : 42)],
        [side! * 46, -38 + up! * (up! > 0 ? 30 : 34)],
        [side! * 44, -38 + up! * 22],
      ],
      purse,
      6.4,
      2.8,
    ),
  ),
  body(
    path('M-27 -66C-10 -58 10 -58 27 -66C32 -46 32 -30 27 -8C10 -16 -10 -16 -27 -8C-32 -30 -32 -46 -27 -66Z'),
    purse,
    {
      gloss: true,
      on: [
        flat(k.ellipse(0, -37, 20, 19), 'honey', 'light', 0.9),
        at(1, -38, [
          body(path('M-14 2C-10 -14 10 -12 13 2C12 12 2 16 -4 12C4 12 6 4 0 4C-6 8 -12 8 -14 2Z'), hide, {
            line: 2.4,
          }),
          flat(k.circle(-6, -2, 2.4), 'ink', 'line'),
        ]),
      ],
    },
  ),
);

/**
 * The outlines handed in begin near (0, 0), where the fin joins the body. A surrounding `at` can
 * therefore place, scale or mirror a fin without pulling it off its root.
 */
const finned = (d: string, s: number, paint: k.Paint = hide, tip: k.Paint | false = false) =>
  body(traced(d, s), paint, { on: tip && flat(k.circle(0, -40 * s, 16 * s), tip) });

/**
 * Tail and back fin go under the body, the side fin over it. The lone tooth comes from a row of
 * one: between x -4 and 8 it lands at 2, hanging from the smile.
 */
const baby = unit(
  shadow(6, 3, 56, 20),
  at(40, -34, finned('M-6 8C2 -6 10 -22 28 -28C24 -14 24 -8 18 0C24 4 30 12 28 22C12 18 0 16 -6 10Z', 0.96)),
  at(8, -62, finned('M-14 6C-6 -10 4 -22 18 -24C14 -12 16 0 20 8Z', 1)),
  body(
    path('M-50 -34C-50 -62 -24 -74 2 -68C26 -62 40 -46 46 -32C40 -12 20 0 -8 0C-34 0 -50 -10 -50 -34Z'),
    hide,
    {
      on: [
        flat(path('M-56 -26C-30 -14 10 -12 52 -30L52 10L-56 10Z'), belly),
        [
          [14, -52],
          [24, -46],
        ].map(([x, y]) => flat(k.circle(x!, y!, 3), hide, 'dark')),
      ],
    },
  ),
  [-1, 1].map((side) => at(-22 + side * 15, -42, eye(11, 'sea', -0.2))),
  at(-23, -24, [k.smile(22, true), teeth([-4, 1], [8, 1], 1, 7)]),
  [-1, 1].map((side) => flat(k.ellipse(-22 + side * 25, -28, 5, 3.4), 'pink', 'base', 0.5)),
  at(16, -16, finned('M-8 -6C8 -4 22 8 26 20C10 20 -2 16 -10 6Z', 0.9)),
);

/**
 * The whole fish is tilted by -5 degrees as one group, while the shadow stays outside it and
 * level. The tooth row slopes with the jaw, its first tooth starting at about (-67, 6.4). The
 * lower fin comes last because it lies on the near side of the body.
 */
const reef = unit(
  shadow(8, 3, 84, 20),
  at(
    0,
    -58,
    [
      at(
        70,
        -4,
        finned('M-8 8C6 -8 14 -32 34 -44C30 -20 28 -8 20 0C26 6 32 16 30 28C14 22 0 16 -8 12Z', 1, hide),
      ),
      body(path('M-2 -24C4 -46 18 -62 34 -66C28 -48 32 -30 38 -18Z'), hide, {
        on: flat(path('M10 -70L40 -70L34 -50L10 -50Z'), 'ink'),
      }),
      body(
        path(
          'M-80 -2C-62 -26 -20 -34 16 -28C44 -22 62 -12 74 -4L74 6C52 16 20 24 -18 24C-50 22 -70 12 -80 -2Z',
        ),
        hide,
        {
          gloss: true,
          on: [
            flat(path('M-90 4C-50 10 10 8 80 2L80 40L-90 40Z'), belly),
            [-26, -16, -6].map((x) =>
              stroke(path(`M${x} -10C${x + 5} -4 ${x + 5} 4 ${x} 9`), hide, 3, 'line'),
            ),
          ],
        },
      ),
      at(-52, -9, eye(7.6, 'lemon')),
      stroke(path('M-76 3C-64 10 -52 10 -44 6'), 'ink', 3.2),
      teeth([-70, 6], [-48, 9], 4, 6),
      body(path('M-12 12C-4 30 4 44 24 52C24 36 22 22 14 10Z'), hide, {
        on: flat(path('M0 40L40 40L40 60L0 60Z'), 'ink'),
      }),
    ],
    { rotate: -5 },
  ),
);

/** Sees what is to its left and to its right, but never its own nose. */
const hammerhead = unit(
  shadow(10, 4, 78, 26),
  body(
    path('M34 -74C60 -92 62 -122 84 -138C88 -118 84 -106 78 -96C90 -92 98 -84 100 -70C82 -70 64 -62 50 -50Z'),
    hide,
  ),
  body(path('M14 -86C22 -108 36 -120 52 -122C46 -104 48 -88 50 -74Z'), hide),
  at(48, -34, finned('M-14 -8C10 -8 30 6 36 26C16 26 -2 20 -14 10Z', 1.1)),
  at(-42, -34, at(0, 0, finned('M-14 -8C10 -8 30 6 36 26C16 26 -2 20 -14 10Z', 1.1), { flip: true })),
  body(
    path('M-36 -44C-30 -74 2 -94 40 -84C62 -74 58 -40 40 -18C24 -2 -8 0 -22 -10C-34 -18 -40 -30 -36 -44Z'),
    hide,
    { on: flat(k.ellipse(-2, -12, 36, 30), belly) },
  ),
  body(
    path(
      'M-72 -66C-76 -84 -64 -92 -50 -88C-24 -98 20 -98 46 -88C60 -92 72 -82 68 -64C66 -50 54 -46 44 -52C20 -40 -24 -40 -48 -52C-58 -48 -70 -52 -72 -66Z',
    ),
    hide,
    {
      gloss: true,
      on: flat(path('M-90 -56C-40 -44 40 -44 90 -56L90 -30L-90 -30Z'), belly, 'base', 0.8),
    },
  ),
  at(-57, -70, eye(12, 'lemon', 0.4)),
  at(54, -70, eye(12, 'lemon', -0.4)),
  [-1, 1].map((side) => flat(k.ellipse(-2 + side * 12, -66, 3, 2.2), hide, 'line')),
  stroke(path('M-24 -34C-10 -24 8 -24 20 -34'), 'ink', 3.4),
  teeth([-18, -31], [14, -31], 4, 8),
);

/**
 * Stands on y 0 and is 152 * s tall. `mouth` is painted over the belly but not scaled here, so it
 * must be built for the same `s`; an empty list leaves the face free for a mouth drawn elsewhere.
 */
const great = (s: number, mouth: k.Art) => [
  body(
    traced(
      'M-44 -60C-48 -108 -20 -140 0 -152C20 -140 48 -108 44 -60C42 -26 26 0 0 0C-26 0 -42 -26 -44 -60Z',
      s,
    ),
    hide,
    {
      gloss: true,
      on: [
        flat(traced('M-60 -74C-30 -92 30 -92 60 -74L50 20L-50 20Z', s), belly),
        [-1, 1].map((side) =>
          [0, 1, 2].map((row) =>
            stroke(traced(`M${side * 30} ${-52 + row * 9}L${side * 42} ${-56 + row * 9}`, s), hide, 3),
          ),
        ),
      ],
    },
  ),
  mouth,
];
/**
 * The upper row hangs and the lower one points up, painted after the dark mouth. At size 1 the
 * upper tips reach -82 + 11 = -71 and the lower ones -45 - 9 = -54, which leaves the mouth open by
 * 17 between them.
 */
const jaws = (s: number) => [
  body(traced('M-32 -78C-16 -92 16 -92 32 -78C30 -52 16 -40 0 -40C-16 -40 -30 -52 -32 -78Z', s), 'berry', {
    line: 3,
    on: flat(k.ellipse(0, -44 * s, 18 * s, 13 * s), 'coral'),
  }),
  teeth([-25 * s, -82 * s], [25 * s, -82 * s], 6, 11 * s),
  teeth([-18 * s, -45 * s], [18 * s, -45 * s], 4, 9 * s, false),
];
/**
 * Body and jaws are given the same 1.06; eyes, brows and nostrils are placed by hand for it and
 * must be moved if it changes. Each brow runs from y -8 at its inner end to -14 at its outer end,
 * which makes the scowl, and `side` mirrors it.
 */
const whiteShark = unit(
  shadow(6, 5, 76, 26),
  body(path('M18 -36C52 -42 66 -24 84 -26C84 -8 76 0 66 4C70 12 66 20 58 24C44 10 28 2 14 2Z'), hide),
  [-1, 1].map((side) =>
    body(
      path(
        `M${side * 36} -64C${side * 60} -58 ${side * 78} -38 ${side * 80} -14C${side * 60} -20 ${side * 44} -28 ${side * 34} -36Z`,
      ),
      hide,
    ),
  ),
  great(1.06, jaws(1.06)),
  [-1, 1].map((side) =>
    at(side * 23, -108, [
      eye(10, 'night', -side * 0.3),
      stroke(path(`M${-side * 12} -8L${side * 11} -14`), hide, 5),
    ]),
  ),
  [-1, 1].map((side) => flat(k.ellipse(side * 6, -128, 2.8, 2), hide, 'line')),
);

/**
 * Paints the cloak and, in its dark shade, the folds. A fold at x 60 starts at 36 by the shoulders
 * and ends at 66 by the hem, so the cloak seems to widen as it falls.
 */
const velvet = k.mix('red', 'berry', 0.3);
/** King of the bay, and elected: nobody voted against him. */
export const sharkKing: k.Limbs = {
  shadow: { art: shadow(8, 6, 96, 34) },
  cloak: {
    art: [
      body(path('M-48 -104C-88 -66 -94 -20 -88 8C-40 28 40 28 92 8C96 -20 88 -66 48 -104Z'), velvet, {
        on: [-60, -28, 28, 60].map((x) =>
          stroke(path(`M${x * 0.6} -100Q${x} -50 ${x * 1.1} 20`), velvet, 4, 'dark'),
        ),
      }),
      k.furTrim(
        [
          [-86, 8],
          [-44, 21],
          [0, 25],
          [46, 21],
          [90, 8],
        ],
        18,
        'cream',
      ),
    ],
  },
  tail: {
    at: [50, -12],
    art: body(
      path('M-10 -8C16 -14 28 -4 46 -10C46 6 40 14 32 16C34 24 30 30 22 32C10 20 -4 14 -14 12Z'),
      hide,
    ),
  },
  body: { art: great(1.26, []) },
  leftArm: {
    on: 'body',
    at: [-48, -78],
    art: body(path('M8 -10C-18 -8 -36 6 -44 34C-24 34 -4 26 8 14Z'), hide),
  },
  rightArm: {
    on: 'body',
    at: [48, -78],
    art: [
      at(42, 10, [
        tube(
          [
            [-4, 60],
            [2, -30],
          ],
          'gold',
          8,
        ),
        at(3, -46, k.starfish(20, 'lemon')),
      ]),
      body(path('M-8 -12C18 -12 38 0 50 20C30 28 6 26 -8 14Z'), hide),
    ],
  },
  collar: {
    on: 'body',
    at: [0, -62],
    art: [
      k.furTrim(
        [
          [-52, -14],
          [-30, 2],
          [0, 8],
          [30, 2],
          [52, -14],
        ],
        22,
        'cream',
      ),
      at(0, 16, k.gem(12, 'teal')),
    ],
  },
  mouth: {
    on: 'body',
    at: [0, -100],
    art: [stroke(path('M-30 -4C-14 10 14 10 30 -4'), 'ink', 4), teeth([-22, 2], [22, 2], 5, 10)],
  },
  eyes: {
    on: 'body',
    at: [0, -134],
    art: {
      open: k.art([-1, 1].map((side) => at(side * 27, 0, eye(12, 'gold', -side * 0.2)))),
      closed: k.art(
        [-1, 1].map((side) =>
          stroke(path(`M${side * 27 - 11} 0Q${side * 27} 9 ${side * 27 + 11} 0`), 'ink', 3.6),
        ),
      ),
    },
  },
  crown: { on: 'body', at: [0, -172], art: at(0, 8, k.hats.crown(34, 'gold', 'red'), { rotate: 6 }) },
  air: { art: bubbles([-84, -160, 7], [-76, -178, 5]) },
};

/**
 * The king's body is built at 1.26, about 192 tall against 161 for the white shark, so he outgrows
 * the family even without his crown. He alone is made of limbs and has to be posed first.
 */
export const sets = [
  k.family('seashark', [tooth, egg, baby, reef, hammerhead, whiteShark, unit(k.posed(sharkKing))]),
];
