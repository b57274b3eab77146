/*
 * Dresses windows, letters and collected things for the seasons, starting from one emblem per
 * season. The emblem passes through makers that enlarge it, set it as a seal on a letter, scatter
 * it over a pattern or hang it on a curtain. A change to an emblem therefore shows in everything
 * made from it. The emblems and the sealed letter are exported too, so their shape matters beyond
 * the bundles below.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { emblems } from './tables.ts';
import { curtain, pieceIcons } from './wardrobe.ts';
import { plate } from './windows.ts';

// Seasons of games with levels. This one shows them in its gallery only.

const { at } = k;

/** By the names of their bundles. */
export const seasonEmblems = {
  valentines: k.body(k.heart(0, 0, 26), 'red', { line: 4, gloss: true }),
  easter: k.egg(24, 'sky', 'lemon'),
  memorial: k.blossom(27, 'red'),
  halloween: at(0, 24, k.pumpkin(58, 'flame', true)),
} satisfies Record<string, k.Art>;

/** What is collected, as it flies over a level. */
const collected = (emblem: k.Art): Drawing => k.icon(96, 96, at(0, 0, emblem, { scale: 1.4 }));
/** The emblem is its seal. */
export const seasonLetter = (emblem: k.Art): k.Art => [
  emblems.letter_mission,
  at(0, 6, emblem, { scale: 0.55 }),
];
/**
 * Two scales multiply here: the seal is drawn at 0.55 and the whole letter at 1.4, so the emblem
 * ends up at 0.77 of its own size.
 */
const letter = (emblem: k.Art): Drawing => collected(seasonLetter(emblem));

/** Repeated behind a level. */
const pattern = (paint: k.Paint, emblem: k.Art): Drawing =>
  k.picture(200, 200, [
    k.flat(k.rect(-5, -5, 210, 210), paint, 'light'),
    [50, 150].map((place) => at(place, place, emblem, { scale: 0.9, opacity: 0.35 })),
  ]);

/** The hero's costumes. */
const wardrobe = (paint: k.Paint, emblem: k.Art): Record<string, Drawing> => ({
  ...pieceIcons(at(0, 0, emblem, { scale: 1.7, opacity: 0.3 })),
  wardrobe_window_banner: curtain(
    paint,
    [300, 400, 500].map((x, index) => at(x, index % 2 ? 96 : 64, emblem)),
  ),
});

/**
 * The table is checked with "satisfies" and so keeps its exact keys; a misspelt season here fails
 * the type check instead of giving undefined.
 */
const { valentines, easter, memorial, halloween } = seasonEmblems;

/**
 * The same kind of letter goes by a different name in different seasons: mission_icon_png,
 * letter_mission_icon and mission_letter_png. The names have to stay as they are per bundle.
 * Patterns are listed under files, apart from the frames. The costume frames are spread in last,
 * so they would replace an earlier frame of the same name.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'valentines',
    frames: {
      mission_icon_png: letter(valentines),
      valentines_icon_bg_png: k.icon(60, 60, valentines),
      valentines_window_title_bg_png: k.picture(220, 121, plate(220, 121, 'pink')),
      ...wardrobe('rose', valentines),
    },
    files: { valentines_pattern_bg_png: pattern('rose', valentines) },
  },
  {
    bundle: 'easter',
    frames: {
      letter_mission_icon: letter(easter),
      tulpan_png: collected(at(0, 30, k.flower(38, k.tulip(30, 'lemon')))),
      rose_png: collected(k.blossom(27, 'lemon')),
      rose_1: collected(k.blossom(27, 'lemon')),
      rose_2: collected(k.blossom(27, 'sky')),
      /** In a corner of the tournament's window. */
      corner: k.icon(110, 80, [at(-24, 4, k.egg(24, 'pink', 'milk'), { rotate: -14 }), at(22, 6, easter)]),
    },
    files: { pattern_bg: pattern('mint', easter) },
  },
  {
    bundle: 'memorial',
    frames: {
      mission_icon_png: letter(memorial),
      corner: k.icon(110, 80, [at(-24, 8, memorial, { scale: 0.8 }), at(20, 0, memorial)]),
      ...wardrobe('blue', memorial),
    },
  },
  { bundle: 'halloween', frames: { mission_letter_png: letter(halloween) } },
];
