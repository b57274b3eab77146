/*
 * Draws the window of heroes: the album background, a family header, scroll shading, round plates
 * and a portrait for each hero. Portraits come from the same jointed figures that stand on the
 * board: each is posed, shifted so that its face lies on (0, 0), and cut to a circle. Plates share
 * that centre and the same measures, so a portrait fits over a plate of any state. Everything is
 * computed once on loading and collected in the exported sets.
 */
import type { DrawingSet } from './Drawing.ts';
import { downwards, parchment, woodFrame } from './interface.ts';
import * as k from './kit.ts';
import { bear } from './units/heroes/bear.ts';
import { centaur } from './units/heroes/centaur.ts';
import { dwarf } from './units/heroes/dwarf.ts';
import { elf } from './units/heroes/elf.ts';
import { gnomes } from './units/heroes/gnomes.ts';
import { hunter } from './units/heroes/hunter.ts';
import { king } from './units/heroes/king.ts';
import { knight } from './units/heroes/knight.ts';
import { shark } from './units/heroes/shark.ts';
import { troll } from './units/heroes/troll.ts';
import { warlock } from './units/heroes/warlock.ts';

/**
 * A key serves three times: it finds the limbs, looks up an override in faces and becomes the
 * frame name icon_ plus key. Renaming one therefore renames its frame.
 */
const heroes: Record<string, k.Limbs> = {
  ...{ dwarf, king, bear, elf, warlock, troll, knight, hunter, centaur, gnomes, shark },
};

const PLATE = 160;
const R = 70;
const round = k.circle(0, 0, R);

/** How a portrait is cut out of the figure: the middle of the face, from the foot point, and how large it is. */
const faces: Record<string, [x: number, y: number, scale: number]> = {};

/** The face of the figure that stands on the board. */
function portrait(name: string): string {
  const limbs = heroes[name]!;
  // A figure without a head joint falls back to (0, -80), which puts the middle of its face at (0,
  // -120).
  const [joint = 0, neck = -80] = limbs.head?.at ?? [];
  const [x, y, scale] = faces[name] ?? [joint, neck - 40, 1];
  // The offset is multiplied by the scale because the figure grows about its foot point: at scale
  // 2 a face at (10, -120) lands on (20, -240), and the shift of (-20, 240) brings it back to the
  // centre.
  return k.art(k.clip(round, k.at(-x * scale, -y * scale, k.posed(limbs), { scale })));
}

const plate = (paint: k.Paint, rim: k.Paint) =>
  k.icon(PLATE, PLATE, [
    k.flat(k.circle(0, 4, R + 5), 'umber', 'dark', 0.35),
    k.body(k.circle(0, 0, R + 4), rim, { line: 4 }),
    k.flat(k.circle(0, 0, R - 4), paint, 'base'),
    k.flat(k.ellipse(0, -R * 0.35, R * 0.75, R * 0.45), paint, 'light', 0.6),
  ]);

const question = k.letters('?', 92, 'cream', { line: 7 });

const header = k.picture(150, 92, [
  k.flat(k.rect(4, 8, 142, 82, 30), 'umber', 'dark', 0.4),
  downwards(k.rect(4, 4, 142, 80, 30), ['teal', 'light', 0], ['teal', 'base', 0.4], ['teal', 'dark', 1]),
  k.stroke(k.rect(4, 4, 142, 80, 30), 'gold', 7, 'base'),
  k.stroke(k.rect(1.5, 1.5, 147, 85, 32), 'timber', 3, 'line'),
]);

const SIZE = 240;
const outer = k.rect(4, 4, SIZE - 8, SIZE - 10, 46);
/**
 * Leaves a frame 23 wide at the left, right and top, and 27 at the bottom.
 */
const inner = k.rect(27, 27, SIZE - 54, SIZE - 60, 26);

/** An album: darker than other windows, so that the panels stand out. */
const album = k.picture(SIZE, SIZE, [
  k.flat(k.rect(5, 8, SIZE - 10, SIZE - 10, 46), 'timber', 'line'),
  k.flat(outer, 'wood'),
  parchment(inner, 6),
  k.flat(inner, 'tan', 'base', 0.55),
  woodFrame(outer, inner),
]);

/** Shade at either end of a strip that scrolls on. */
const edges = k.picture(80, 80, [
  [0, 1].map((side) =>
    k.times(6, (index) => {
      const width = 4 + index * 3;
      // The six strips share their outer edge and grow from 4 to 19 wide, so they overlap most at
      // the rim and the shade fades inwards in steps.
      return k.flat(k.rect(side ? 77 - width : 3, 3, width, 74), 'tan', 'dark', 0.09);
    }),
  ),
]);

export const sets: DrawingSet[] = [
  {
    bundle: 'unitslibrarywindow',
    frames: {
      window_background: album,
      family_header: header,
      horizontal_scroll_foreground: edges,
      progress_star: k.icon(76, 76, k.body(k.star(0, 0, 32, 5, 0.5), 'gold', { line: 4, gloss: true })),
      hero_background: plate('sky', 'gold'),
      hero_background_unavailable: plate('stone', 'clay'),
      hero_background_selected: k.icon(
        190,
        190,
        [22, 14].map((width, index) =>
          k.stroke(k.circle(0, 0, R + 9), 'lemon', width, 'light', 0.5 + index / 2),
        ),
      ),
      icon_unknown: k.icon(PLATE, PLATE, question),
      ...Object.fromEntries(
        Object.keys(heroes).map((name) => [`icon_${name}`, k.icon(PLATE, PLATE, portrait(name))]),
      ),
    },
  },
];
