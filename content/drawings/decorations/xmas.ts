/*
 * Builds the winter ornaments as constants while the module loads and hands them on as one flat
 * record. Each entry is a list of art given to the local `ornament`, which has the shared helper
 * turn it into a drawing and then passes the drawing's SVG through `atItsHour`. Paints and small
 * builders are declared before the three groups, since the groups use them at once. Within an
 * entry the order is the order of painting, so a shadow, where there is one, comes first.
 */
import { atItsHour } from '../hours.ts';
import * as k from '../kit.ts';
import { pair, pineWood, snowed } from '../units/xmas/parts.ts';
import { ornament as anyOrnament, ornamentSets } from './ornament.ts';

const { at, body, flat, lap, path, stroke, surf, tube } = k;

/**
 * Takes the plain name from the imported helper, so every entry below gets the 'xmas' hour. An
 * entry that called `anyOrnament` directly would skip that step.
 */
const ornament = (...content: k.Art[]) => {
  const drawing = anyOrnament(...content);
  // The spread has to come before `svg`: turned round, the untreated drawing would win. Size and
  // whatever else the drawing holds pass through untouched.
  return { ...drawing, svg: atItsHour(drawing.svg, 'xmas') };
};

// Calmer than whatever merges: blue firs, bare wood, and snow on everything.

const needles = k.mix('teal', 'slate', 0.45);
/**
 * Shared by the crags of `xmrocks` and the stone beside the lighthouse, so a change shows in both.
 */
const rock = k.mix('slate', 'sea', 0.2);
const plank = k.mix('umber', 'slate', 0.25);
/**
 * Fixes the needles and the fourth argument for all firs here, so callers give only sizes. Three
 * tiers are the default, and `xmtallfir` asks for four.
 */
const fir = (height: number, width: number, tiers = 3) => k.fir(height, width, needles, true, tiers);

/**
 * Rows of plain numbers or strings are turned into parts by position, and the `!` and `as` marks
 * only quiet the compiler: a row that is too short gives NaN in the drawing, not an error. In the
 * birches, the mark [-28, -30] becomes a short line from (-32, -30) to (-25, -29). In `xmfirs` the
 * small fir stands lowest, at y 14, and is therefore painted after the two taller ones.
 */
const trees = {
  xmtallfir: ornament(k.shadow(2, 4, 48), fir(184, 98, 4), at(34, 10, k.drift(48, 13))),
  xmfirs: ornament(
    k.shadow(0, 6, 74),
    at(-38, -2, fir(138, 78)),
    at(38, -8, fir(166, 90)),
    at(2, 14, fir(98, 60)),
    at(-20, 20, k.drift(60, 14)),
  ),
  /** White bark, and snow in every fork. */
  xmbirches: ornament(
    k.shadow(4, 4, 58),
    [
      ['M-24 6Q-34 -60 -20 -158', 12],
      ['M-28 -70Q-52 -90 -58 -122', 6],
      ['M-22 -104Q-4 -120 0 -142', 6],
      ['M26 8Q38 -50 28 -128', 11],
      ['M32 -60Q54 -74 60 -100', 6],
    ].map(([way, width]) => tube(path(way as string), k.mix('stone', 'cream', 0.6), width as number)),
    [
      [-28, -30],
      [-29, -62],
      [-25, -96],
      [31, -28],
      [33, -70],
    ].map(([x, y]) => stroke(k.line([x! - 4, y!], [x! + 3, y! + 1]), 'slate', 3.4)),
    [
      [-42, -96],
      [-10, -122],
      [48, -78],
    ].map(([x, y]) => at(x!, y!, snowed(22, 7))),
    at(0, 14, k.drift(90, 16)),
  ),
  xmbush: ornament(
    k.shadow(0, 14, 56, 22),
    at(-16, 12, k.bush(70, 48, needles)),
    at(26, 18, k.bush(56, 38, needles)),
    at(-16, -26, snowed(52, 14)),
    at(26, -12, snowed(40, 11)),
    [
      [-34, -6],
      [-4, -2],
      [18, 8],
      [40, 6],
    ].map(([x, y]) => flat(k.circle(x!, y!, 4), 'berry', 'light')),
  ),
};

/**
 * Some numbers here depend on each other. The lighthouse is 124 high and its lamp room sits at
 * -124, so both must change together; its red bands are 24 high and start 48 apart, which leaves
 * equal cream gaps and ends the last band at -124. On the signpost only the sign of `side` counts,
 * and -1 mirrors the board. A track at (-52, -14) gets toes 7 higher, at x -58, -52 and -46.
 */
const onLand = {
  xmrocks: ornament(
    k.shadow(2, 14, 60, 26),
    at(-26, 8, k.crag(54, 64, rock, 0.1)),
    at(24, 16, k.crag(56, 42, rock, -0.14)),
    at(-22, -52, snowed(36, 10)),
    at(22, -22, snowed(40, 10)),
    at(-2, 24, k.drift(60, 12)),
  ),
  xmlamp: ornament(
    k.shadow(2, 6, 30, 14),
    tube(k.line([0, 6], [0, -126]), 'iron', 9),
    tube(path('M0 -120Q4 -140 26 -132'), 'iron', 7),
    at(26, -108, k.lantern(34, 'gold')),
    at(4, -132, snowed(30, 9)),
    at(-2, 8, k.drift(44, 11)),
  ),
  xmbench: ornament(
    k.shadow(0, 12, 56, 24),
    at(0, 8, [
      [-0.3, 0.3].map((u) => k.box({ u, w: 0.08, d: 0.3, h: 20 }, 'iron')),
      [-0.09, 0.04].map((v) => k.box({ v, w: 0.8, d: 0.11, h: 6, z: 20 }, plank)),
      k.box({ v: -0.18, w: 0.8, d: 0.05, h: 20, z: 30 }, plank),
      at(...k.iso(0.1, -0.02, 30), snowed(50, 11)),
    ]),
  ),
  xmsignpost: ornament(
    k.shadow(2, 6, 34, 16),
    tube(k.line([0, 6], [2, -106]), plank, 10),
    [
      [-90, -4, 1],
      [-62, 5, -1],
    ].map(([y, turn, side]) =>
      at(
        0,
        y!,
        [body(path('M-14 -11L34 -12L46 0L34 11L-14 10Z'), pineWood, { line: 3 }), at(12, -12, snowed(44, 8))],
        { rotate: turn!, flip: side! < 0 },
      ),
    ),
    at(0, 10, k.drift(50, 11)),
  ),
  xmfence: ornament(
    k.shadow(0, 6, 70, 22, 0.3),
    at(-54, -20, k.fence(8, 'right', plank, 38)),
    [
      [-40, -42],
      [-12, -26],
      [16, -10],
    ].map(([x, y]) => at(x!, y!, snowed(20, 6))),
  ),
  /** Somebody was here before. */
  xmtracks: ornament(
    [
      [-52, -14],
      [-30, 6],
      [-10, -4],
      [10, 16],
      [30, 4],
      [50, 24],
    ].map(([x, y]) => [
      flat(k.ellipse(x!, y!, 8, 5), 'sea', 'base', 0.26),
      [-6, 0, 6].map((dx) => flat(k.ellipse(x! + dx, y! - 7, 2.6, 2), 'sea', 'base', 0.26)),
    ]),
  ),
  xmdrifts: ornament(
    k.shadow(0, 14, 60, 22, 0.25),
    at(-16, 10, k.drift(96, 34)),
    at(30, 20, k.drift(66, 22)),
  ),
  /** Shows the planes the way home. */
  xmlighthouse: ornament(
    k.shadow(2, 8, 58, 28),
    k.drift(140, 30),
    at(0, -4, [
      k.cylinder(34, 124, 'cream', {
        top: 24,
        on: [-4, -52, -100].map((y) =>
          flat(
            path(`M-50 ${y}Q0 ${y + 26} 50 ${y}L50 ${y - 24}Q0 ${y + 2} -50 ${y - 24}Z`),
            k.mix('red', 'slate', 0.35),
          ),
        ),
      }),
      at(-2, 10, k.door(20, 32, plank, 'stone')),
      at(0, -124, [
        k.cylinder(31, 8, 'iron'),
        k.glow(0, -22, 62, 'lemon', 0.7),
        k.cylinder(18, 28, 'lemon'),
        pair((side) => tube(k.line([side * 18, -4], [side * 18, -34]), 'iron', 4, 2)),
        at(0, -34, [k.cone(27, 32, k.mix('red', 'slate', 0.35)), at(0, -20, snowed(30, 10))]),
      ]),
    ]),
    at(44, 10, k.stone(26, 18, rock)),
  ),
};

/**
 * Each floe is the same ellipse twice, the lower one shifted down by 7 so that it shows as the
 * edge of the ice. The fishing line starts at (30, -44), where the rod ends, and stops at (27, 12)
 * inside the hole around (26, 14); moving one of the three means moving the others. The iceberg's
 * crystals stand between `surf` and `lap`, so the latter is painted over their feet.
 */
const inSea = {
  xmicefloes: ornament(
    [
      [-36, -6, 44, 22],
      [30, -16, 40, 20],
      [14, 20, 50, 24],
    ].map(([x, y, rx, ry]) => [
      body(k.ellipse(x!, y! + 7, rx!, ry!), k.mix('ice', 'sea', 0.35), { line: 2.6 }),
      body(k.ellipse(x!, y!, rx!, ry!), k.mix('milk', 'ice', 0.4), { line: 2.6 }),
    ]),
  ),
  xmiceberg: ornament(
    surf(0, 14, 78, 28),
    at(-24, 6, k.crystal(96, 62, k.mix('ice', 'sky', 0.3)), { rotate: -6 }),
    at(28, 12, k.crystal(66, 48, k.mix('ice', 'sky', 0.3)), { rotate: 10 }),
    lap(0, 15, 62, 14),
  ),
  /** He has caught nothing since Monday. */
  xmfishing: ornament(
    body(k.ellipse(0, 10, 66, 32), k.mix('milk', 'ice', 0.4), { line: 2.8 }),
    flat(k.ellipse(26, 14, 17, 8), 'sea'),
    at(-18, 8, [
      k.stump(13, 14, plank),
      at(0, -12, k.critter(44, k.mix('umber', 'slate', 0.3), { ears: 'round', tail: false })),
    ]),
    tube(path('M-6 -12Q14 -40 30 -44'), plank, 4, 2),
    stroke(k.line([30, -44], [27, 12]), 'milk', 2, 'light'),
  ),
};

/**
 * Names must differ across the three groups, because a repeated key would silently replace the
 * earlier drawing.
 */
export const sets = ornamentSets({ ...trees, ...onLand, ...inSea }, 'xmas');
