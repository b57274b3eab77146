/*
 * Draws seven farm buildings, each as a function of a stage from 1 to 3. A builder lays ground
 * first, then the house or round body, then props placed with on, so later arguments overlap
 * earlier ones. Growth comes in two ways: measures are linear in the stage, and extra props hang
 * on tests such as stage > 1, which leave a false among the children until then. At the end the
 * builders are run for the three stages and joined to a fourth drawing taken from sites, which
 * gives one family per building code.
 */
import type { Drawing } from '../../Drawing.ts';
import * as k from '../../kit.ts';
import { goods } from './goods.ts';
import { ground, on } from './parts.ts';
import { sites } from './sites.ts';

/**
 * Only the four helpers used most often are unpacked; the rest stay behind k. In the calls below a
 * negative second number in at means upwards, so at(0, -height, x) puts x on top of something of
 * that height.
 */
const { at, body, moving, unit } = k;

/**
 * Everything scales from the one height, so a churn keeps its proportions at 40, 46 or 50. The
 * lid's first measure repeats the cylinder's top, 0.28 of the height, and the two must change
 * together or the lid will overhang or fall short. For churn(50) the can narrows from 17 to 14,
 * and a lid of 14 by 10 sits at -50.
 */
const churn = (height = 46) =>
  k.art(
    k.cylinder(height * 0.34, height, 'silver', { top: height * 0.28 }),
    at(0, -height, k.dome(height * 0.28, height * 0.2, 'iron')),
  );

/** A gate, a fence and a barn; with each stage another kind of animal has moved in. */
const barn = (stage: number) =>
  unit(
    ground,
    k.house(
      { u: -0.2, v: -0.24, w: 0.86 + stage * 0.07, d: 0.78 + stage * 0.06, h: 46 + stage * 20, z: 12 },
      {
        ...{ ridge: 'u', walls: 'red', surface: 'planks', roof: 'umber', rise: 62 + stage * 8, over: 0.12 },
        left: [at(0, 0, k.door(54, 50 + stage * 4, 'cream', 'red'))],
        right: [at(0, -24, k.window(24, 26))],
        gableArt: at(0, -12, k.window(22, 22)),
      },
    ),
    on(0.58, -0.34, k.sheaf(54, 5, 'straw', k.ear(20))),
    on(-0.66, 0.36, k.fence(5, 'right', 'cream', 30)),
    on(
      0.1,
      0.66,
      moving('product', [goods.fmeggs, churn(), at(0, -20, k.woolBall(22, 'cream'))][stage - 1]!),
    ),
    stage > 1 && on(0.5, 0.3, churn(40)),
    stage > 2 && on(0.66, 0.06, at(0, -16, k.woolBall(17, 'milk'))),
  );

/** An anvil before an open hearth, whose chimney is the tallest of all. */
const smithy = (stage: number) =>
  unit(
    ground,
    on(-0.5, -0.5, k.chimney(150 + stage * 26, 'slate')),
    k.house(
      { u: -0.14, v: -0.2, w: 0.96, d: 0.8, h: 40 + stage * 15, z: 12 },
      {
        ...{ ridge: 'u', walls: 'stone', surface: 'bricks', roof: 'night', rise: 44 + stage * 6, over: 0.1 },
        left: [
          body(k.path('M-38 0L-38 -34C-38 -58 14 -58 14 -34L14 0Z'), 'ink', {
            on: k.glow(-12, -8, 34, 'flame', 1),
          }),
          at(-12, -2, moving('fire', k.flame(26))),
        ],
        right: at(0, -18, k.window(22, 24)),
      },
    ),
    on(0.3, 0.5, [
      k.cylinder(19, 18, 'wood'),
      at(
        0,
        -20,
        body(
          k.path('M-34 -20L26 -20C26 -10 12 -10 10 -4L16 6L-16 6L-10 -4C-20 -8 -32 -10 -34 -20Z'),
          'iron',
          { line: 4 },
        ),
      ),
      at(6, -42, moving('hammer', at(0, 4, k.hammer(44), { rotate: -36 }), [22, 0])),
    ]),
    stage > 1 && on(-0.5, 0.56, goods.fmiron),
    stage > 2 && on(0.66, 0.02, at(0, -22, k.gear(24, 'gold'))),
  );

/** A water wheel drives the saw. */
const sawmill = (stage: number) =>
  unit(
    ground,
    k.logHouse(
      { u: -0.24, v: -0.2, w: 0.7 + stage * 0.06, d: 0.8, h: 48 + stage * 17, z: 12 },
      {
        ...{ ridge: 'v', roof: 'leaf', rise: 40 + stage * 8, over: 0.12 },
        left: at(0, 0, k.door(34, 44, 'timber')),
      },
    ),
    on(0.42, -0.28, at(0, -44 - stage * 5, k.turning('wheel', k.waterWheel(38 + stage * 6, 'wood')))),
    on(-0.42, 0.58, k.logPile(2 + Math.min(stage, 2), 50, 11)),
    on(0.34, 0.46, [k.logPile(1, 56, 12), at(-4, -14, moving('saw', k.saw(62), [0, 0]))]),
    on(0.66, 0.04, at(0, 0, [goods.fmtimber, goods.fmtable, goods.fmbarrel][stage - 1]!, { scale: 0.74 })),
  );

/** White and round, and cool inside. */
const dairy = (stage: number) =>
  unit(
    ground,
    on(-0.16, -0.18, [
      k.cylinder(62 + stage * 3, 52 + stage * 22, 'milk', { top: 56 + stage * 3 }),
      at(-18, 32, k.door(34, 46, 'sky', 'milk')),
      at(26, -2 - stage * 6, k.window(20, 24)),
      at(0, -52 - stage * 22, k.dome(68 + stage * 3, 42 + stage * 8, 'sky')),
    ]),
    on(-0.52, 0.56, moving('churn', churn(50))),
    on(0.02, 0.62, goods.fmcheese),
    stage > 1 && on(0.56, 0.16, goods.fmbutter),
    stage > 2 && on(0.62, -0.3, k.iceCream(64)),
  );

/** Tall and narrow; what was sewn hangs on a line beside it. */
const tailor = (stage: number) => {
  // Gives 106, 136 and 166 for the three stages. The left wall gets as many windows as the stage,
  // starting at -70, and the right wall one more, starting at -28, both in steps of 32. Since the
  // wall grows by 30 a stage and the window rows by 32, the room above the top window shrinks by 2
  // each time: on the left it is 36, then 34, then 32. A larger step or more stages would need
  // this checked again.
  const height = 76 + stage * 30;
  return unit(
    ground,
    k.house(
      { u: -0.3, v: -0.3, w: 0.62, d: 0.62, h: height, z: 12 },
      {
        ...{ ridge: 'v', walls: 'lilac', surface: 'beams', roof: 'plum', rise: 62, over: 0.1 },
        left: [
          k.door(28, 46, 'violet'),
          Array.from({ length: stage }, (_, floor) => at(0, -70 - floor * 32, k.window(20, 18))),
        ],
        right: Array.from({ length: stage + 1 }, (_, floor) => at(0, -28 - floor * 32, k.window(20, 18))),
      },
    ),
    on(
      0.62,
      0.06,
      k.tube(
        [
          [0, 0],
          [0, -92],
        ],
        'timber',
        7,
      ),
    ),
    on(
      0.62,
      0.06,
      at(0, -88, [
        moving('line', [
          k.tube(k.line([0, 0], [-84, -8]), 'cream', 3, 2.2),
          at(-26, 30, goods.fmshirt, { scale: 0.52 }),
          stage > 1 && at(-60, 34, goods.fmcoat, { scale: 0.5 }),
        ]),
        stage > 2 && at(2, 4, goods.fmhat, { scale: 0.7 }),
      ]),
    ),
    on(
      -0.1,
      0.6,
      at(-16, -16, k.woolBall(18, 'coral')),
      at(16, -12, k.woolBall(15, 'teal')),
      stage > 1 && at(0, -32, k.woolBall(15, 'gold')),
    ),
  );
};

/** Guests eat before it, under a striped cloth. */
const restaurant = (stage: number) =>
  unit(
    ground,
    on(-0.56, -0.36, k.chimney(104 + stage * 20, 'clay')),
    k.house(
      { u: -0.2, v: -0.3, w: 1, d: 0.56 + stage * 0.05, h: 60 + stage * 16, z: 12 },
      {
        ...{ ridge: 'u', walls: 'honey', roof: 'teal', rise: 42 + stage * 7, over: 0.08 },
        left: [at(-28, 0, k.door(32, 48, 'red')), at(22, -22, k.window(34, 26, { flowers: 'red' }))],
        right: at(0, -24, k.window(22, 26)),
      },
    ),
    on(0, 0, k.canopy({ u: -0.2, v: 0.08, w: 0.94, d: 0.2, h: 50 + stage * 8 }, 'red', 'cream', 22)),
    on(
      0.04,
      0.6,
      goods.fmtable,
      at(
        0,
        -34,
        moving('dish', at(0, 0, [goods.fmtaco, goods.fmsalad, goods.fmpasta][stage - 1]!, { scale: 0.62 })),
      ),
    ),
    stage > 1 && on(-0.6, 0.5, k.pot(40, 30, 'clay', 'leaf')),
    stage > 2 && on(0.6, 0.1, k.parasol(116, 50, 'red', 'cream')),
  );

/** A round pavilion with a cup on its roof. */
const cafe = (stage: number) => {
  // Posts, roof and cup share this height (80, 98, 116), so they rise together. The roof is 52 +
  // stage * 4 tall while the cup stands 46 + stage * 4 above the eaves, which sinks it 6 units
  // into the peak at every stage. The two inner posts start at 20 and the outer two at 4, because
  // the front edge of the round floor curves up towards its sides.
  const height = 62 + stage * 18;
  return unit(
    ground,
    on(-0.14, -0.14, [
      k.cylinder(58 + stage * 3, 20, 'wood'),
      [-46, -16, 18, 46].map((x) =>
        k.tube(
          [
            [x, Math.abs(x) > 30 ? 4 : 20],
            [x, -height],
          ],
          'cream',
          8,
        ),
      ),
      at(0, -14, k.cylinder(26, 34, 'tan')),
      at(0, -50, k.teapot(42)),
      at(0, -height, k.canvasRoof(70 + stage * 4, 52 + stage * 4, 'mint', 'cream')),
      at(0, -height - 46 - stage * 4, moving('cup', k.mug(34 + stage * 3, 'coral'))),
    ]),
    on(
      0.2,
      0.62,
      goods.fmtable,
      at(0, -33, [goods.fmomlette, goods.fmcarrotmix, goods.fmcheesesoup][stage - 1]!, { scale: 0.6 }),
    ),
    stage > 1 && on(-0.58, 0.5, k.pot(38, 30, 'teal', 'leaf')),
    stage > 2 && on(0.66, 0, k.parasol(110, 46, 'mint', 'cream')),
  );
};

/**
 * The code serves twice, as the key into sites and as the family's name, so a wrong one fails type
 * checking. The site comes first, followed by stages 1, 2 and 3. Builders that choose goods with
 * [stage - 1]! rely on this range; a stage 4 would pick undefined and the exclamation mark would
 * hide it. Array map also passes the index and the array, so a builder given an optional second
 * parameter would silently receive 0, 1 and 2 there.
 */
const built = (code: keyof typeof sites, build: (stage: number) => Drawing) =>
  k.family(code, [sites[code], ...[1, 2, 3].map(build)]);

/**
 * The drawings are built while the module loads, not on demand. The names do not have to match:
 * fmtextilefactory is drawn by tailor, for example, so go by the pairing here when looking for the
 * code behind a building.
 */
export const sets = [
  built('fmanimalfarm', barn),
  built('fmsmithy', smithy),
  built('fmsawmill', sawmill),
  built('fmdairy', dairy),
  built('fmtextilefactory', tailor),
  built('fmrestaurant', restaurant),
  built('fmcafe', cafe),
];
