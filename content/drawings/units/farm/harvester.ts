/*
 * Draws tools, fodder, a horse and a figure, and gathers them as the seven units of one family.
 * The sickle, scythe and shield are functions of size; scythe and shield are called twice, for a
 * unit standing alone and for the figure's hand. The figure borrows its body, arms, head, eyes,
 * visor and shadow from the knight and adds its own pieces, each hung on a limb by name, so that
 * limb must be a key of the same object. The exclamation marks take for granted that the knight
 * has the borrowed limbs.
 */
import * as k from '../../kit.ts';
import { knight } from '../heroes/knight.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Drawn about its middle, then raised by 32, which brings the two ends from y = 30 to just above
 * the ground before the tilt of -10. The ring turns its four leaves by 45, 135, 225 and 315
 * degrees, so they form a diagonal cross.
 */
const horseshoe = unit(
  shadow(0, 3, 42, 18),
  at(
    0,
    -32,
    [
      k.bodies(
        [
          path(
            'M-27 30C-44 -6 -28 -36 0 -36C28 -36 44 -6 27 30L12 27C26 -2 18 -19 0 -19C-18 -19 -26 -2 -12 27Z',
          ),
        ],
        'iron',
        {
          gloss: true,
        },
      ),
      [
        [-27, -2],
        [-20, -20],
        [0, -28],
        [20, -20],
        [27, -2],
      ].map(([x, y]) => flat(k.circle(x!, y!, 3), 'iron', 'line')),
      at(
        0,
        4,
        k.ring(4, 8, (index) => at(0, 0, k.leaf(16, 14, 'leaf'), { rotate: index * 90 + 45 })),
      ),
    ],
    { rotate: -10 },
  ),
);

/**
 * The scale is applied to the finished unit, so the shadow shrinks with the sack. The mark on the
 * front is one path stroked twice: the narrower stroke of 4 leaves 2 of the wider one showing on
 * either side. Of the three grains in the opening the middle one sits 4 higher, because x = 0 is
 * falsy.
 */
const oats = k.scaled(
  0.92,
  unit(
    shadow(0, 4, 50, 22),
    k.sack(92, 'cloth', {
      filling: [
        body(k.ellipse(0, -4, 25, 13), 'sand', { line: 2.8 }),
        [-13, 0, 13].map((x) => at(x, -8 - (x ? 0 : 4), k.grain(13, 'straw'), { rotate: x * 3 })),
        at(12, -2, k.ear(44, 'honey'), { rotate: 24 }),
        at(-12, -2, k.ear(40, 'honey'), { rotate: -20 }),
      ],
      // For a certain somebody.
      on: [
        stroke(path('M-11 11C-18 -4 -11 -14 0 -14C11 -14 18 -4 11 11'), 'brick', 8),
        stroke(path('M-11 11C-18 -4 -11 -14 0 -14C11 -14 18 -4 11 11'), 'brick', 4, 'base'),
      ],
    }),
    at(44, 10, k.grain(16, 'straw'), { rotate: 60 }),
    at(34, 16, k.grain(14, 'straw'), { rotate: -30 }),
  ),
);

/** Its handle's end is at (0, 0). */
const sickleTool = (size: number) => {
  // The shapes are laid out for a size of 100, so 104 enlarges them by 1.04, line widths included
  // if they are part of the scaled drawing.
  const s = size / 100;
  // The gold collar comes last because it hides the joint: it spans y = -38 to -27, where the
  // blade's foot at about -33 meets the end of the handle at -28. The shine repeats the inner edge
  // of the blade point for point, so the two paths must change together.
  return at(
    0,
    0,
    [
      body(
        path('M-6 -32C-14 -48 -20 -66 -8 -84C6 -104 40 -106 62 -80C42 -90 18 -88 8 -72C0 -58 2 -46 6 -34Z'),
        'silver',
        {
          gloss: true,
          on: stroke(path('M62 -80C42 -90 18 -88 8 -72C0 -58 2 -46 6 -34'), 'milk', 5, 'shine'),
        },
      ),
      tube(k.line([0, 0], [0, -28]), 'wood', 12),
      body(k.rect(-9, -38, 18, 11, 4), 'gold', { line: 2.6 }),
    ],
    { scale: s },
  );
};
const sickle = unit(
  shadow(0, 4, 56, 24),
  at(12, 4, k.sheaf(104, 7, 'straw', k.ear(34, 'gold')), { rotate: 8 }),
  at(-30, 8, sickleTool(104), { rotate: 6 }),
);

/** Long bent handle with two grips; the blade is above and looks to the left. */
const scytheTool = (length: number) => {
  // Laid out for a length of 150: the unit's 146 gives 0.97, the 156 in the figure's hand 1.04.
  const s = length / 150;
  // The iron piece is drawn last, over the blade's foot and the top of the handle. The grips start
  // on the handle's curve, near x = -4 and x = 2, so bending the handle means moving them as well.
  return at(
    0,
    0,
    [
      tube(
        [
          [6, 0],
          [-4, -50],
          [4, -100],
          [-4, -144],
        ],
        'wood',
        8,
      ),
      tube(k.line([-4, -52], [-22, -58]), 'wood', 7),
      tube(k.line([2, -92], [-17, -98]), 'wood', 7),
      body(path('M4 -150C-30 -162 -72 -150 -92 -112C-66 -134 -34 -138 2 -132Z'), 'silver', {
        gloss: true,
        on: stroke(path('M-92 -112C-66 -134 -34 -138 2 -132'), 'milk', 6, 'shine'),
      }),
      body(k.rect(-11, -152, 17, 22, 5), 'iron', { line: 2.8 }),
    ],
    { scale: s },
  );
};
/**
 * The order gives the depth: tall sheaf, scythe, then the small sheaf in front, below the blade
 * that reaches to the left.
 */
const scythe = unit(
  shadow(0, 4, 60, 26),
  at(26, 4, k.sheaf(96, 7, 'straw', k.ear(32, 'gold')), { rotate: 6 }),
  at(14, 4, scytheTool(146), { rotate: 8 }),
  at(-26, 10, k.sheaf(62, 5, 'straw', k.ear(22, 'gold')), { rotate: -8 }),
);

/** Woven of straw within a wooden rim; (0, 0) is the middle. */
const strawShield = (r: number) => {
  // Two mirrored halves, with the corners at 0.84 r and the foot at 1.08 r. For r = 64 the foot is
  // at 69, so the unit, which puts the middle at -66, has it just touching the ground.
  const form = path(
    `M0 ${-r}C${r * 0.3} ${-r * 0.84} ${r * 0.6} ${-r * 0.8} ${r * 0.84} ${-r * 0.84}C${r * 0.92} ${r * 0.1} ${r * 0.6} ${r * 0.74} 0 ${r * 1.08}C${-r * 0.6} ${r * 0.74} ${-r * 0.92} ${r * 0.1} ${-r * 0.84} ${-r * 0.84}C${-r * 0.6} ${-r * 0.8} ${-r * 0.3} ${-r * 0.84} 0 ${-r}Z`,
  );
  // The weave is 2.2 r by 2.3 r, larger than the form, so that no corner stays bare. The rim is
  // made from the same form and follows a change of it. The upright ear comes last in the list,
  // over the two leaning ones, and is longer: 0.66 r against 0.56 r.
  return [
    body(form, 'straw', { on: at(0, r * 1.1, k.weave('straw', r * 2.2, r * 2.3, r * 0.26)) }),
    k.band(form, 'timber', r * 0.2),
    body(k.circle(0, -r * 0.04, r * 0.42), 'leaf', { line: 3 }),
    [-24, 24, 0].map((turn) => at(0, r * 0.3, k.ear(r * (turn ? 0.56 : 0.66), 'gold'), { rotate: turn })),
  ];
};
/**
 * Both sheaves are listed before the shield and lean outwards by 16, so their heads show at its
 * sides.
 */
const shield = unit(
  shadow(0, 4, 62, 24),
  at(-38, 2, k.sheaf(84, 5, 'straw', k.ear(28, 'gold')), { rotate: -16 }),
  at(38, 2, k.sheaf(84, 5, 'straw', k.ear(28, 'gold')), { rotate: 16 }),
  at(0, -66, strawShield(64)),
);

const coat = k.mix('clay', 'umber', 0.45);
/**
 * Used for the tail, the neck, the forelock, the muzzle and the hair above the hooves, which keeps
 * these in one colour.
 */
const mane = k.mix('cream', 'straw', 0.3);
/**
 * The limb ends 14 above the ground point and the hoof is 12 high; the cloud of hair, drawn last
 * at that height, covers the joint. With a hoof at (-42, 8) the limb ends at -6 and the hoof
 * starts at -4. The horse calls this twice before its body, in a darker coat and with hooves at
 * -4, for the far legs, and twice after it for the near ones at 8.
 */
const leg = (hip: k.Point, hoof: k.Point, paint: k.Paint) => [
  tube(k.line(hip, [hoof[0], hoof[1] - 14]), paint, 18, 3.2),
  body(
    path(
      `M${hoof[0] - 13} ${hoof[1]}L${hoof[0] - 9} ${hoof[1] - 12}L${hoof[0] + 10} ${hoof[1] - 12}L${hoof[0] + 13} ${hoof[1]}Z`,
    ),
    'bark',
    {
      line: 3,
    },
  ),
  body(k.cloud(hoof[0], hoof[1] - 14, 14, 9, 8, 0.3), mane, { line: 2.8 }),
];
/** Broad and patient, with bells on its collar. */
const cartHorse = unit(
  shadow(0, 4, 74, 28),
  leg([-24, -52], [-30, -4], k.shade(coat, -0.16)),
  leg([34, -52], [30, -4], k.shade(coat, -0.16)),
  k.taper(
    [
      [46, -88],
      [66, -78],
      [72, -52],
      [64, -28],
    ],
    20,
    9,
    mane,
  ),
  body(
    path(
      'M-36 -100C-10 -94 18 -102 40 -96C62 -86 58 -54 46 -44C20 -36 -20 -36 -40 -46C-58 -58 -56 -90 -36 -100Z',
    ),
    coat,
  ),
  leg([-36, -50], [-42, 8], coat),
  leg([40, -50], [42, 8], coat),
  body(
    path('M0 -86C-4 -120 -14 -144 -28 -158L-62 -134C-56 -112 -56 -92 -52 -72C-36 -60 -12 -64 0 -86Z'),
    coat,
  ),
  // Mane along the neck.
  [
    [-14, -152, 15],
    [-4, -134, 15],
    [2, -114, 15],
    [6, -96, 13],
  ].map(([x, y, r]) => body(k.ellipse(x!, y!, r! * 0.8, r!), mane, { line: 2.8 })),
  at(-26, -168, k.leaf(24, 14, coat), { rotate: 12 }),
  body(
    path(
      'M-22 -158C-30 -176 -52 -174 -62 -158C-72 -144 -86 -134 -90 -122C-92 -106 -76 -100 -62 -106C-48 -112 -20 -124 -22 -158Z',
    ),
    coat,
    {
      on: flat(k.ellipse(-80, -112, 20, 16), mane),
    },
  ),
  at(-44, -170, k.leaf(24, 14, coat), { rotate: -8 }),
  body(k.cloud(-42, -166, 15, 10, 7), mane, { line: 2.8 }),
  flat(k.ellipse(-52, -142, 6, 8), 'ink', 'line'),
  flat(k.circle(-54, -145, 2.6), 'milk', 'shine'),
  flat(k.ellipse(-84, -120, 2.6, 3.4), 'ink', 'line'),
  stroke(path('M-84 -108C-78 -104 -72 -106 -68 -110'), 'ink', 2.8),
  k.glow(-58, -126, 9, 'coral', 0.7),
  // Bridle and collar.
  tube(path('M-66 -156C-56 -140 -56 -126 -60 -108'), 'red', 5, 2.4),
  tube(path('M-60 -86C-58 -58 -26 -44 -8 -66C4 -82 2 -98 -4 -108'), 'red', 13, 3),
  [
    [-58, -76],
    [-42, -58],
    [-20, -56],
  ].map(([x, y]) => body(k.circle(x!, y!, 6), 'gold', { line: 2.4, gloss: true })),
  tube(path('M2 -78C20 -70 40 -72 54 -76'), 'timber', 6, 2.6),
);

/** He has found something more useful to cut. */
export const harvester: k.Limbs = {
  shadow: knight.shadow!,
  scythe: { on: 'rightArm', at: [60, -76], art: at(6, 80, scytheTool(156), { flip: true, rotate: 4 }) },
  plume: {
    on: 'head',
    at: [2, -170],
    art: [-44, -22, 44, 22, 0].map((turn) => at(0, 8, k.ear(turn ? 46 : 54, 'gold'), { rotate: turn })),
  },
  body: knight.body!,
  surcoat: {
    on: 'body',
    at: [0, -50],
    art: [
      body(path('M-22 -38C-8 -30 8 -30 22 -38L30 36C20 44 10 34 0 42C-10 34 -20 44 -30 36Z'), 'leaf', {
        on: stroke(path('M-32 32C-20 38 -10 28 0 36C10 28 20 38 32 32'), 'gold', 5, 'base'),
      }),
      at(
        0,
        2,
        [-26, 26, 0].map((turn) => at(0, 0, k.ear(28, 'gold'), { rotate: turn })),
      ),
      body(path('M-29 5C-10 12 10 12 29 5L30 14C10 21 -10 21 -30 14Z'), 'timber', { line: 2.6 }),
    ],
  },
  rightArm: knight.rightArm!,
  leftArm: knight.leftArm!,
  head: knight.head!,
  eyes: knight.eyes!,
  visor: knight.visor!,
  shield: { on: 'leftArm', at: [-54, -42], art: at(-4, 4, strawShield(38)) },
};

export const sets = [
  k.family('fmknight', [
    horseshoe,
    oats,
    sickle,
    scythe,
    shield,
    k.scaled(0.86, cartHorse),
    unit(k.posed(harvester)),
  ]),
];
