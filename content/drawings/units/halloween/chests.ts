/*
 * Draws six themes of treasure chest, three drawings to a theme, growing richer from first to
 * last. Many hand one of three shared blocks to k.coffer and vary its body, paint, lid and lock;
 * the others build their own vessel from paths. Those without a coffer also name an opening, a row
 * of points along the rim, as does the coffer drawn with its lid open. Ornaments are placed from
 * the same block sizes, through iso or crest, so the blocks, the lids and what stands on them
 * depend on one another. Bat parts and their colours are borrowed from the bats, and a change
 * there shows here too.
 */
import * as k from '../../kit.ts';
import { batHead, coat, web } from './bats.ts';
import { bonyHead, brew, bubbles, mist, pair, plank, shroud, spook, tombstone, witchHat } from './parts.ts';

/**
 * The helper called opening goes with the vessels that are not plain closed coffers. Its points
 * run from left to right along the rim and are written by hand, so they need to be moved whenever
 * the rim is.
 */
const { at, body, flat, iso, lit, moving, opening, path, shadow, stroke, tube, unit } = k;

/**
 * Sizes are w and d on the ground and h upwards. Passing the same block to shadow and to k.coffer
 * keeps the shadow under the chest; the round pots and the drum use a shadow with plain numbers
 * instead. The candle on the small grave chest stands at height 54, a little below the vault's
 * top, which by the crest formula would be 30 + 0.36 * 74 = 56.6.
 */
const small = { w: 0.46, d: 0.36, h: 30 };
/**
 * The flat grave lid adds a rise of 14 to this height of 40, and the cross and candles stand at
 * 56, just above 54. With a vaulted lid the top is found by crest instead: 40 + 0.44 * 74 = 72.6,
 * less the lift of -4 or -6 used by the callers so that ghost and ears sink into the lid.
 */
const middle = { w: 0.6, d: 0.44, h: 40 };
/**
 * By the crest formula its vault tops out at 48 + 0.54 * 74, about 88, and the grave's skull is
 * lifted 2 more. The opened ghost chest repeats this block as bare numbers in its opening: 0.39
 * and 0.27 are half of w and d, and 48 is h. Change those along with this line. The three grave
 * candles stand on the ground outside the footprint, since 0.46 lies beyond 0.39.
 */
const large = { w: 0.78, d: 0.54, h: 48 };
/** Middle of a closed vault's top. */
const crest = (block: k.Block, lift = 0) => iso(0, -0.02, block.h + block.d * 74 + lift);

// Where the dead keep their savings.

const lichen = k.mix('moss', 'lime', 0.3);
/**
 * Fits the surface option of k.coffer, which supplies the paint and the size of the area. The
 * origin is the middle of the lower edge, so the lichen grows up from y = 0. On an area of 100 by
 * 50 it starts at the corner (-50, 0), peaks at (-40, -20), dips to (-20, -8), rises to (0, -15)
 * and ends at (20, 0), leaving the right part bare.
 */
const chiselled = (paint: k.Paint, width: number, height: number) => [
  k.bricks(paint, width, height, 15),
  flat(
    path(
      `M${-width / 2} 0L${-width * 0.4} ${-height * 0.4}L${-width * 0.2} ${-height * 0.16}L0 ${-height * 0.3}L${width * 0.2} 0Z`,
    ),
    lichen,
  ),
];
/**
 * The stone wings of the largest chest are three petals a side, of length 72, 56 and 40, turned by
 * 30, 54 and 78 degrees. The longest is painted first, so the shorter ones fan out over it, and
 * the skull and crown then cover the roots. Candles there grow with their index: 22, 27 and 32.
 */
const graveChests = [
  unit(
    shadow(small),
    k.coffer(small, {
      body: 'casket',
      paint: tombstone,
      metal: k.shade(tombstone, -0.2),
      lidPaint: k.shade(tombstone, 0.15),
      lock: at(0, 10, bonyHead(11)),
    }),
    at(...iso(0.02, -0.02, 54), k.candle(20, 'cream')),
  ),
  unit(
    shadow(middle),
    k.coffer(middle, {
      paint: tombstone,
      surface: chiselled,
      metal: 'iron',
      lid: 'flat',
      lidPaint: k.shade(tombstone, 0.12),
      rise: 14,
      lock: at(0, 10, bonyHead(13)),
    }),
    at(...iso(-0.02, -0.04, 56), k.grave(58, tombstone, { form: 'cross', mound: false, lean: 5 })),
    at(...iso(-0.24, 0.1, 56), k.candle(20, 'cream')),
    at(...iso(0.24, -0.1, 56), k.candle(26, 'cream')),
  ),
  unit(
    k.glow(0, -60, 108, 'mint', 0.5),
    shadow(large),
    k.coffer(large, {
      paint: tombstone,
      surface: chiselled,
      metal: 'gold',
      lidPaint: k.shade(tombstone, 0.12),
      lock: at(0, 14, bonyHead(18)),
    }),
    at(...crest(large, 2), [
      pair((side) =>
        [72, 56, 40].map((length, index) =>
          at(side * 8, index * 6 - 6, body(k.petal(length, length * 0.34, 0.3), tombstone), {
            rotate: side * (30 + index * 24),
          }),
        ),
      ),
      at(0, -10, bonyHead(25)),
      at(0, -34, k.hats.crown(19, 'gold', 'red')),
    ]),
    [
      [-0.46, 0.34],
      [0.46, -0.32],
      [0.44, 0.32],
    ].map(([u, v], index) => at(...iso(u!, v!), k.candle(22 + index * 5, 'cream'))),
  ),
];

// Something boils in them.

const patina = k.mix('iron', 'teal', 0.3);
/**
 * In the largest one the fire is split in two. Four flames are painted before the pot and three
 * after it, the latter 8 units lower and near the gaps of the first row, so the pot seems to stand
 * within the fire. It is raised by 12 to make room for them, and the drips, hat and bubbles use
 * absolute positions, so they will not follow if that lift changes. On the second and third pots a
 * glowing face takes the place of the lock.
 */
const cauldronChests = [
  unit(
    shadow(0, 4, 44),
    k.coffer(small, {
      body: 'pot',
      paint: patina,
      metal: 'copper',
      lidPaint: plank,
      lock: k.lock(18, 'copper', 'lime'),
    }),
    at(36, -44, k.steam(20, 12)),
  ),
  unit(
    shadow(0, 4, 56),
    k.coffer(middle, {
      body: 'pot',
      paint: patina,
      metal: 'copper',
      lidPaint: 'copper',
      lock: at(0, -8, k.hollowFace(22, brew, { teeth: 2 }).open),
    }),
    at(-4, -66, k.drips(74, 26, brew, 5, 5)),
    tube(k.line([26, -92], [52, -128]), plank, 8),
    bubbles([
      [-30, -102, 9],
      [-44, -122, 6],
      [-18, -120, 5],
    ]),
  ),
  unit(
    k.glow(0, -50, 112, 'lime', 0.5),
    shadow(0, 6, 78),
    [-44, -15, 16, 45].map((x) => at(x, 12, k.flame(34))),
    at(
      0,
      -12,
      k.coffer(large, {
        body: 'pot',
        paint: patina,
        metal: 'gold',
        lidPaint: patina,
        lock: at(0, -16, k.hollowFace(34, brew, { teeth: 3 }).open),
      }),
    ),
    at(-4, -94, k.drips(104, 32, brew, 6, 6)),
    at(0, -128, witchHat(24, 'pine', 'gold')),
    bubbles([
      [-56, -130, 12],
      [52, -136, 9],
      [62, -114, 6],
    ]),
    [-30, 0, 31].map((x) => at(x, 20, k.flame(26))),
  ),
];

// A ghost makes itself comfortable in whatever has a lid.

const ghostChests = [
  // A jar with somebody in it.
  unit(
    shadow(0, 4, 40),
    lit(
      'mint',
      body(path('M-32 0C-44 -10 -42 -52 -30 -58L30 -58C42 -52 44 -10 32 0C18 10 -18 10 -32 0Z'), 'ice', {
        on: [at(0, 0, shroud(46, 48)), at(0, -28, spook(18))],
        gloss: true,
      }),
    ),
    moving(
      'lid',
      [body(k.rect(-30, -74, 60, 17, 6), plank), body(k.circle(0, -80, 8), 'gold', { line: 2.8 })],
      [0, -60],
    ),
    at(18, -56, k.bow(22, 'coral')),
    opening([-32, -58], [0, -56], [32, -58]),
  ),
  // One bites into its own lid.
  unit(
    shadow(middle),
    lit(
      'mint',
      at(
        ...crest(middle, -4),
        body(
          path('M-26 6C-34 -14 -14 -24 -8 -34C-4 -48 8 -56 24 -52C14 -46 20 -36 24 -24C30 -10 28 2 24 8Z'),
          mist,
        ),
      ),
      at(58, -44, body(path('M-8 -10C8 -22 28 -20 32 -6C26 4 8 8 -8 6Z'), mist), { rotate: -24 }),
      at(-58, -40, body(path('M-8 -10C8 -22 28 -20 32 -6C26 4 8 8 -8 6Z'), mist), { flip: true, rotate: 24 }),
    ),
    k.coffer(middle, {
      paint: mist,
      // Draws two arches side by side like a hem, in the dark tone of the chest's own paint. On an
      // area of 100 by 50 the line starts at (-50, -10), rises to -17.5 in the middle of each half
      // and touches -10 again at the centre and the right end. The face is added later and is not
      // part of this surface, so it must follow the slope of the wall by itself: its teeth drop
      // half a unit for each unit of x.
      surface: (paint, width, height) =>
        stroke(
          path(
            `M${-width / 2} ${-height * 0.2}Q${-width * 0.25} ${-height * 0.5} 0 ${-height * 0.2}Q${width * 0.25} ${-height * 0.5} ${width / 2} ${-height * 0.2}`,
          ),
          paint,
          5,
          'dark',
        ),
      metal: 'gold',
      lidPaint: mist,
      lock: '',
    }),
    at(...iso(0, 0.24, 22), [
      pair((side) =>
        at(side * 17, side * 8 - 36, [
          body(k.ellipse(0, 0, 9, 12), 'milk', { line: 2.8 }),
          flat(k.ellipse(1, 2, 4, 6), 'ink', 'line'),
        ]),
      ),
      [-18, -6, 6, 18].map((x) =>
        body(path(`M${x - 6} ${-16 + x * 0.5}L${x + 6} ${-10 + x * 0.5}L${x} ${2 + x * 0.5}Z`), 'milk', {
          line: 2.2,
          depth: 1,
        }),
      ),
      body(path('M-8 -2C-10 16 -6 28 4 28C14 28 14 14 10 8Z'), 'coral', { line: 3 }),
    ]),
  ),
  unit(
    k.glow(0, -60, 112, 'mint', 0.6),
    shadow(large),
    k.coffer(large, {
      paint: k.mix('coral', 'rose', 0.3),
      metal: 'gold',
      lid: 'open',
      lining: 'berry',
      // The paint is ignored because the stars bring their own colour. They sit at half height, at
      // a third of the width to either side and in the centre: on 90 units that is -30.6, 0 and
      // 30.6. Being fractions, the places adapt when the block changes.
      surface: (_, width, height) =>
        [-0.34, 0, 0.34].map((x) =>
          at(x * width, -height * 0.5, flat(k.star(0, 0, 9, 4, 0.4), 'lemon', 'light')),
        ),
      lock: k.lock(24, 'gold', 'sky'),
      filling: [
        lit('mint', [
          at(0, 24, shroud(86, 108)),
          pair((side) =>
            at(side * 38, -20, body(path('M0 -11C18 -18 36 -12 38 2C28 14 12 12 0 10Z'), mist), {
              flip: side < 0,
              rotate: side * -30,
            }),
          ),
        ]),
        at(0, -42, spook(33)),
        at(0, -72, k.hats.crown(28, 'gold', 'coral')),
      ],
    }),
    opening(iso(-0.39, 0.27, 48), iso(0.39, 0.27, 48), iso(0.39, -0.27, 48)),
  ),
];

// All of them have ears.

const earsOn = (r: number) =>
  pair((side) =>
    at(
      side * r * 0.6,
      0,
      [
        body(
          path(
            `M${-r * 0.36} 4C${-r * 0.4} ${-r * 0.5} 0 ${-r * 0.9} ${r * 0.16} ${-r}C${r * 0.4} ${-r * 0.6} ${r * 0.44} ${-r * 0.3} ${r * 0.36} 4Z`,
          ),
          coat,
        ),
        flat(
          path(
            `M${-r * 0.14} 2C${-r * 0.2} ${-r * 0.4} ${r * 0.02} ${-r * 0.6} ${r * 0.14} ${-r * 0.72}C${r * 0.24} ${-r * 0.5} ${r * 0.26} ${-r * 0.2} ${r * 0.2} 2Z`,
          ),
          'rose',
        ),
      ],
      { flip: side < 0, rotate: side * 16 },
    ),
  );
/**
 * Adapts k.pelt to the three arguments of a surface and fixes the last one at 15, so the drum and
 * the larger bat chest share the same fur.
 */
const furred = (paint: k.Paint, width: number, height: number) => k.pelt(paint, width, height, 15);
/**
 * One number sets both spacing and size. The eyes are centred r to each side and half as wide, so
 * a gap of r stays between them; at 13 the fangs run from y = 13 down to 22. The shine is moved
 * left in both eyes, not mirrored, so the light seems to come from one side. The result is passed
 * as the lock, which puts the face where the lock would be.
 */
const eyesOn = (r: number) => [
  pair((side) => [
    flat(k.ellipse(side * r, 0, r * 0.5, r * 0.64), 'ink', 'line'),
    flat(k.circle(side * r - r * 0.14, -r * 0.2, r * 0.18), 'milk', 'shine'),
  ]),
  pair((side) =>
    body(path(`M${side * r * 0.66} ${r}L${side * r * 0.16} ${r}L${side * r * 0.4} ${r * 1.7}Z`), 'milk', {
      line: 2,
      depth: 1,
    }),
  ),
];
/**
 * Ears go in at different moments. On the drum they are painted before the coffer, which hides
 * their roots, while on the second chest they come after it and are lowered 6 into the lid. Wings
 * are painted before the body in both winged chests and so stay behind it. The coffin has no
 * coffer: its box is a plain outline, and everything on the front, head and gem included, belongs
 * to the lid group so that it moves as one piece.
 */
const batChests = [
  unit(
    shadow(0, 4, 42),
    at(0, -62, earsOn(30)),
    k.coffer(small, {
      body: 'drum',
      paint: coat,
      surface: furred,
      metal: web,
      lidPaint: coat,
      lock: at(0, -2, eyesOn(11)),
    }),
  ),
  unit(
    shadow(middle),
    pair((side) =>
      at(side * 30, -50, k.wing(52, coat, { web, fingers: 3, claws: false }), {
        flip: side < 0,
        rotate: side * -14,
      }),
    ),
    k.coffer(middle, { paint: coat, surface: furred, metal: web, lidPaint: web, lock: at(0, 2, eyesOn(13)) }),
    at(...crest(middle, -6), earsOn(30)),
  ),
  // The coffin that one knows from stories.
  unit(
    k.glow(0, -70, 118, 'coral', 0.45),
    shadow(0, 6, 80, 38),
    pair((side) =>
      at(side * 34, -76, k.wing(82, coat, { web, fingers: 4, claws: 'cream' }), {
        flip: side < 0,
        rotate: side * -16,
      }),
    ),
    body(path('M-34 14L-52 -96L-26 -160L26 -160L52 -96L34 14C16 22 -16 22 -34 14Z'), plank),
    moving(
      'lid',
      [
        body(path('M-26 4L-42 -94L-20 -148L20 -148L42 -94L26 4C12 10 -12 10 -26 4Z'), web, {
          on: [
            flat(path('M-60 -62L60 -62L60 -52L-60 -52Z'), 'gold'),
            stroke(path('M0 -150L0 10'), web, 3, 'dark'),
          ],
        }),
        at(0, -104, batHead(31, 'proud')),
        at(0, -32, k.gem(15, 'lemon')),
      ],
      [0, 10],
    ),
    opening([-30, -10], [0, -6], [30, -10]),
  ),
];

// Bought in the market of pumpkins.

const rind = k.mix('flame', 'honey', 0.25);
/**
 * The outer ribs bend outwards because their control point lies at 1.5 times their x, and the
 * middle one stays straight since its x is 0. For ribs(90, 50) the left one runs from (-27, -65)
 * to (-27, 20), pulled towards -40.5. The lines start and end beyond the rind, whose outline spans
 * -52 to 10 there, so that no rib stops short of its edge.
 */
const ribs = (width: number, height: number) =>
  [-0.3, 0, 0.3].map((x) =>
    stroke(
      path(`M${x * width} ${-height * 1.3}Q${x * width * 1.5} ${-height * 0.5} ${x * width} ${height * 0.4}`),
      rind,
      4.4,
      'dark',
    ),
  );
/**
 * Each place is x, y and a turn in degrees. Colours go by position and start again after five, so
 * a sixth sweet would be lime once more, and removing an early one recolours the rest. The as
 * const keeps the names as literal colours instead of plain strings. Later sweets lie over earlier
 * ones.
 */
const sweets = (places: readonly (readonly [number, number, number])[]) =>
  places.map(([x, y, turn], index) =>
    at(x, y, k.candy(11, (['lime', 'pink', 'sky', 'lemon', 'coral'] as const)[index % 5], 'milk'), {
      rotate: turn,
    }),
  );
/**
 * In the basket the sweets come before the rind, whose jagged rim then hides their lower halves.
 * The closed pumpkin is two shells that meet along one curve, so the lid's lower edge, the gold
 * band and the opening share nearly the same points and should be edited together. The coach
 * paints two wheels before the body and two after it; the front pair is larger, 29 against 24, and
 * set 8 lower, which makes it look nearer.
 */
const pumpkinChests = [
  unit(
    shadow(0, 4, 50),
    tube(path('M-42 -44C-48 -112 48 -112 42 -44'), 'moss', 9),
    at(
      0,
      -52,
      sweets([
        [-20, -6, 20],
        [2, -14, -30],
        [22, -4, 40],
        [-4, 0, 10],
      ]),
    ),
    body(
      path(
        'M-50 -48C-62 -14 -34 10 0 10C34 10 62 -14 50 -48L38 -40L26 -52L13 -40L0 -52L-13 -40L-26 -52L-38 -40Z',
      ),
      rind,
      { on: ribs(90, 50), gloss: true },
    ),
    at(0, -20, k.hollowFace(21, 'lemon', { teeth: 2 }).open),
    opening([-50, -50], [0, -46], [50, -50]),
  ),
  unit(
    shadow(0, 6, 66),
    at(0, 0, [
      body(path('M-64 -40C-70 -8 -40 14 0 14C40 14 70 -8 64 -40C40 -28 -40 -28 -64 -40Z'), rind, {
        on: ribs(120, 60),
      }),
      moving(
        'lid',
        [
          tube(path('M2 -94Q-2 -112 16 -120'), 'moss', 13),
          body(path('M-66 -44C-66 -82 -36 -98 0 -98C36 -98 66 -82 66 -44C40 -28 -40 -28 -66 -44Z'), rind, {
            on: at(0, -44, ribs(116, 56)),
            gloss: true,
          }),
          at(18, -98, k.leaf(38, 24, 'moss'), { rotate: 66 }),
        ],
        [0, -40],
      ),
      k.band(path('M-66 -42C-40 -26 40 -26 66 -42'), 'gold', 12),
      pair((side) => k.band(path(`M${side * 34} 6Q${side * 44} -40 ${side * 32} -88`), 'gold', 9)),
      at(0, -40, k.lock(30, 'gold', 'pine')),
    ]),
    opening([-66, -42], [-34, -34], [0, -31], [34, -34], [66, -42]),
  ),
  // Until midnight it drives by itself.
  unit(
    k.glow(0, -70, 124, 'gold', 0.6),
    shadow(0, 8, 84, 36),
    pair((side) => at(side * 46 + 8, -22, k.wheel(24, 'gold', 8, 0.8))),
    tube(path('M-66 -24Q0 0 72 -26Q92 -34 88 -58'), 'gold', 8),
    at(0, -18, [
      body(
        path(
          'M-72 -56C-76 -10 -40 8 0 8C40 8 76 -10 72 -56C70 -104 36 -118 0 -118C-36 -118 -70 -104 -72 -56Z',
        ),
        rind,
        { on: at(0, -50, ribs(124, 90)), gloss: true },
      ),
      body(path('M-25 2L-25 -58C-25 -90 25 -90 25 -58L25 2C10 8 -10 8 -25 2Z'), 'pine', {
        on: [
          flat(path('M-16 -34L-16 -58C-16 -78 16 -78 16 -58L16 -34Z'), 'lemon', 'light'),
          flat(k.circle(15, -20, 4), 'gold'),
        ],
      }),
      pair((side) => at(side * 48, -56, k.litWindow(22, 32, 'lemon', 'timber'))),
      pair((side) =>
        tube(
          path(`M${side * 4} -114Q${side * 40} -140 ${side * 46} -112Q${side * 36} -108 ${side * 38} -118`),
          'moss',
          6,
        ),
      ),
      at(0, -112, k.hats.crown(24, 'gold', 'red')),
    ]),
    pair((side) => at(side * 58 - 6, -14, k.wheel(29, 'gold', 8, 0.94))),
    opening([-70, -92], [0, -86], [70, -92]),
  ),
];

// Given to whoever rings the bell.

const bagPaint = k.mix('teal', 'pine', 0.2);
/**
 * Each container is filled in its own way. The bag is painted over its sweets, so its notched edge
 * hides their lower parts. The bucket comes first and its sweets afterwards, placed at -78 so that
 * they rest on the rim, with the lollipop sticks painted before them. The cart receives its load
 * as an argument, in the order lollipops, pumpkin, sweets, so the sweets lie in front.
 */
const treatChests = [
  unit(
    shadow(2, 4, 42, 18),
    at(
      2,
      -62,
      sweets([
        [-16, 0, 20],
        [4, -8, -30],
        [18, 2, 50],
      ]),
    ),
    body(
      path(
        'M-34 4L-38 -58L-28 -66L-18 -58L-8 -66L2 -58L12 -66L22 -58L32 -66L38 -56L34 4C16 10 -16 10 -34 4Z',
      ),
      bagPaint,
      { on: [at(0, -28, batHead(17)), flat(k.rect(-50, -8, 100, 6), 'lemon')] },
    ),
    opening([-38, -58], [0, -60], [38, -58]),
  ),
  unit(
    shadow(2, 4, 54, 24),
    at(
      0,
      -4,
      k.bucket(82, k.mix('violet', 'lilac', 0.3), 'cream', [
        flat(k.moved(k.star(0, 0, 14), -22, -30), 'lemon'),
        flat(k.moved(k.star(0, 0, 10), 16, -18), 'lemon'),
      ]),
    ),
    at(0, -78, [
      at(-24, 4, k.lollipop(58, 'coral', 'milk'), { rotate: -18 }),
      at(20, 2, k.lollipop(64, 'lime', 'milk'), { rotate: 14 }),
      sweets([
        [-26, -2, 20],
        [-4, -8, -20],
        [18, -2, 40],
        [2, 6, 0],
      ]),
    ]),
    opening([-42, -72], [0, -58], [42, -72]),
  ),
  unit(
    k.glow(0, -60, 116, 'gold', 0.5),
    shadow(2, 8, 84, 34),
    k.cart(
      132,
      plank,
      [
        at(-34, 2, k.lollipop(84, 'pink', 'milk'), { rotate: -14 }),
        at(36, 2, k.lollipop(92, 'sky', 'milk'), { rotate: 12 }),
        at(0, 2, k.pumpkin(66, 'flame', true)),
        sweets([
          [-46, -6, 10],
          [-26, -2, -30],
          [28, -4, 30],
          [48, -6, -20],
          [0, 2, 20],
        ]),
      ],
      'gold',
    ),
    k.bunting([-66, -50], [66, -50], ['flame', 'lime', 'lilac'], 7),
    opening([-66, -60], [0, -60], [66, -60]),
  ),
];

/**
 * The codes do not always tell the theme: hlshopchest holds the pumpkins, and hlfreechest the bag,
 * bucket and cart. Each list has to stay ordered from the plainest to the richest, since the
 * position alone tells the three apart. As with the bats, the drawings are built once while the
 * module loads.
 */
export const sets = [
  k.family('hlgravechest', graveChests),
  k.family('hlcaldronchest', cauldronChests),
  k.family('hlghostchest', ghostChests),
  k.family('hlbatchest', batChests),
  k.family('hlshopchest', pumpkinChests),
  k.family('hlfreechest', treatChests),
];
