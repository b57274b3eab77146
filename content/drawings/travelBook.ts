/*
 * Draws all pictures of the travel book while the module loads: the cards of the boards, the
 * frames around the texts and the small icons. A card is a list of colour stops for its sky and
 * water, with content laid over it by `view`, where later pieces cover earlier ones. Most colours
 * of sea and land come from the terrains themselves, so a change to a board shows on its card too.
 * The figures and buildings are borrowed from the units and decorations and only placed and scaled
 * here.
 */
import type { DrawingSet } from './Drawing.ts';
import { tower } from './decorations/rapunzel.ts';
import { downwards, parchment, tick, wand } from './interface.ts';
import * as k from './kit.ts';
import { home } from './loading.ts';
import { dragonia } from './terrain/dragonia.ts';
import type { Ground } from './terrain/Ground.ts';
import { halloween } from './terrain/halloween.ts';
import { rapunzel, rapunzel2 } from './terrain/rapunzel.ts';
import { undersea, undersea2 } from './terrain/undersea.ts';
import { xmas } from './terrain/xmas.ts';
import { brood } from './units/dragonia/brood.ts';
import { flyingBat } from './units/halloween/bats.ts';
import { maskers } from './units/halloween/franky.ts';
import { mansion } from './units/halloween/places.ts';
import { telescope } from './units/rapunzel/workshop.ts';
import { crew } from './units/undersea/crew.ts';
import { bubbles, jellyfish, kelp } from './units/undersea/parts.ts';
import { great } from './units/undersea2/monsters.ts';
import { captain } from './units/undersea2/nemo.ts';
import { singers } from './units/xmas/santa.ts';
import { lodge } from './units/xmas/works.ts';

// The cards of the travel book, and what they tell.

const { at, body, flat, gradient, stroke } = k;

/**
 * The places on the cards are plain numbers made for this size, such as 172 for the middle.
 * Another width or height would move the frame and the sky but not what stands in front of them.
 */
const WIDTH = 344;
const HEIGHT = 400;
/**
 * Serves both as the clip and as the line of the frame. The line is 6 wide and lies half on each
 * side, so with an inset of 3 it ends at the picture's edge and hides the cut of the content.
 */
const frameOf = k.rect(3, 3, WIDTH - 6, HEIGHT - 6, 30);

/** A view from the air, in a frame of wood. */
const view = (sky: k.Stop[], ...content: k.Art[]) =>
  k.picture(WIDTH, HEIGHT, [
    k.clip(frameOf, [gradient(k.rect(0, 0, WIDTH, HEIGHT, 0), sky, 90), content]),
    stroke(frameOf, 'timber', 6),
  ]);

/**
 * The height follows the width at 0.36, so a puff of 70 is about 25 high. It may reach past the
 * card, as the one at 270 with 110 does, since `view` clips it.
 */
const puff = (x: number, y: number, rx: number, paint: k.Paint = 'milk', opacity = 0.9) =>
  at(x, y, [flat(k.cloud(0, 0, rx, rx * 0.36, 9, 0.4), paint, 'light', opacity)]);

/**
 * The two stops at 0.34 and 0.36 lie so close that they read as a horizon, from 136 to 144 on a
 * card 400 high. What floats on the water has to be placed below that.
 */
const sea = [
  { at: 0, color: k.tone('sky').light },
  { at: 0.34, color: k.tone('sky').base },
  { at: 0.36, color: k.tone('water').light },
  { at: 1, color: k.tone('sea').base },
];
/**
 * Same horizon as `sea`. The far island with the volcano lies at 176 and its back edge at about
 * 150, just below it. `dusk` is also the name of a paint: the text 'dusk' elsewhere means that
 * one, not this list.
 */
const dusk = [
  { at: 0, color: k.tone('straw').light },
  { at: 0.22, color: k.tone('rose').base },
  { at: 0.34, color: k.tone('lilac').base },
  { at: 0.36, color: k.tone(dragonia.sea.shallow).base },
  { at: 1, color: k.tone(dragonia.sea.deep).base },
];

/**
 * The horizon lies lower here, from 168 to 176. The land of this card, 312 wide and placed at 262,
 * begins at about 209 and so stays wholly on the water.
 */
const midnight = [
  { at: 0, color: k.tone('night').base },
  { at: 0.3, color: k.tone('violet').dark },
  { at: 0.42, color: k.tone('rose').dark },
  { at: 0.44, color: k.tone(halloween.sea.shallow).base },
  { at: 1, color: k.tone(halloween.sea.deep).base },
];

/**
 * The horizon is that of `midnight`, since both cards place land of the same width at the same
 * height.
 */
const blueHour = [
  { at: 0, color: k.tone('sea').base },
  { at: 0.3, color: k.tone('lilac').base },
  { at: 0.42, color: k.tone('rose').base },
  { at: 0.44, color: k.tone(xmas.sea.shallow).base },
  { at: 1, color: k.tone(xmas.sea.deep).base },
];

/**
 * No pair of close stops here: the tower stands in the air, so the sky passes without a horizon
 * into the board's clouds.
 */
const morning = [
  { at: 0, color: k.tone('sky').base },
  { at: 0.6, color: k.tone('sky').light },
  { at: 1, color: k.tone(rapunzel.sea.shallow).base },
];

/**
 * Here `deep` comes above `shallow`, so the colour of the board's shores ends up at the bottom of
 * the card.
 */
const evening = [
  { at: 0, color: k.tone('night').base },
  { at: 0.5, color: k.tone(rapunzel2.sea.deep).base },
  { at: 1, color: k.tone(rapunzel2.sea.shallow).base },
];

/** Land with dark cliffs, seen from the front. */
const highland = (width: number, { tone, rim, cliff }: Ground = dragonia.grounds.green) => {
  // Every measure but the rim's line of 5 is a share of half the width, so land of any size keeps
  // its form. At 262 the half is 131 and the cliff reaches about 76 down. The order matters: the
  // surf lies behind the cliff, and the ground covers the cliff's straight upper edge.
  const w = width / 2;
  return k.art(
    k.surf(0, w * 0.34, w * 1.02, w * 0.3),
    body(
      k.path(
        `M${-w} 0C${-w * 0.98} ${w * 0.3} ${-w * 0.6} ${w * 0.56} 0 ${w * 0.58}C${w * 0.6} ${w * 0.56} ${w * 0.98} ${w * 0.3} ${w} 0Z`,
      ),
      cliff,
    ),
    body(k.ellipse(0, 0, w * 1.02, w * 0.34), tone),
    stroke(k.ellipse(0, 0, w, w * 0.32), rim, 5),
    flat(k.ellipse(-w * 0.24, -w * 0.06, w * 0.5, w * 0.12), rim, 'light', 0.4),
  );
};

/**
 * Both arguments are paints. The first one is used up by 0.3, that is 120 down the card, and from
 * there the colour sinks slowly to the second.
 */
const depths = (light: k.Paint, below: k.Paint) => [
  { at: 0, color: k.tone(light).light },
  { at: 0.3, color: k.tone(light).base },
  { at: 1, color: k.tone(below).base },
];

/** The bottom of the sea from its side, with what stands on it. */
const seabed = (ground: k.Paint, rim: k.Paint, ...on: k.Art[]) => [
  at(172, 322, [
    flat(k.path('M-190 -10C-120 -44 -40 -30 20 -36C90 -42 140 -24 190 -8L190 100L-190 100Z'), ground),
    stroke(k.path('M-190 -10C-120 -44 -40 -30 20 -36C90 -42 140 -24 190 -8'), rim, 6, 'light'),
  ]),
  on,
];

/**
 * The height and the radius are free, but both lines keep their place: nothing scales with the
 * size.
 */
const plate = (width: number, height: number, radius: number) => {
  // The line is 5 wide, so an inset of 3 leaves half a point free around it and nothing is cut
  // off.
  const shape = k.rect(3, 3, width - 6, height - 6, radius);
  return k.picture(width, height, [
    downwards(shape, ['teal', 'base', 0], ['teal', 'base', 0.5], ['teal', 'dark', 1]),
    stroke(shape, 'timber', 5),
  ]);
};

/**
 * Content is drawn around the middle, at 0, 0, and has 37 on each side. Things that stand on their
 * foot are therefore moved down, as the flag is by 30.
 */
const seal = (content: k.Art) => k.icon(74, 74, content);

/**
 * The frame names are what the book asks for, so several of them hold the same picture: five keys
 * are wands and three energies are bolts. The mansion and the lodge are first moved by their own
 * `foot`, so that it lies at 0, 0 and stays in place when the outer `at` scales them. Both need a
 * `foot`: without one, reading its `x` would throw while the module loads. Of the snowflakes,
 * those at even places in the list get 13 and the others 9.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'travel_book',
    frames: {
      bg_png: k.picture(160, 160, [
        flat(k.rect(4, 9, 152, 148, 34), 'timber', 'line'),
        downwards(
          k.rect(4, 4, 152, 148, 34),
          ['wood', 'light', 0],
          ['wood', 'base', 0.5],
          ['wood', 'dark', 1],
        ),
        stroke(k.rect(4, 4, 152, 148, 34), 'timber', 5),
        parchment(k.rect(15, 15, 130, 126, 26), 5),
      ]),
      title_bg_png: k.picture(160, 83, [
        flat(k.rect(4, 9, 152, 70, 26), 'berry', 'line'),
        downwards(
          k.rect(4, 4, 152, 70, 26),
          ['berry', 'light', 0],
          ['berry', 'base', 0.4],
          ['berry', 'dark', 1],
        ),
        stroke(k.rect(4, 4, 152, 70, 26), 'berry', 4, 'line'),
        stroke(k.rect(12, 12, 136, 54, 20), 'gold', 3, 'light', 0.7),
      ]),
      main_png: view(sea, puff(70, 70, 56), puff(270, 104, 66), at(172, 262, home, { scale: 0.36 })),
      dragonia_png: view(
        dusk,
        puff(60, 56, 60, 'rose', 0.7),
        puff(290, 90, 74, 'rose', 0.7),
        at(252, 176, [highland(150), at(0, -6, k.volcano(104))]),
        at(156, 290, [highland(262), at(0, 10, k.posed(brood), { scale: 0.94 })]),
      ),
      rapunzel_png: view(
        morning,
        puff(64, 70, 62),
        puff(286, 130, 70),
        at(172, 292, tower, { scale: 0.62 }),
        puff(60, 372, 90),
        puff(270, 386, 110),
      ),
      rapunzel2_png: view(
        evening,
        at(170, 120, k.sparkles(150, 90, 9)),
        puff(290, 200, 80, 'rose', 0.6),
        at(246, 250, tower, { scale: 0.4 }),
        puff(250, 330, 110, 'rose', 0.8),
        at(116, 344, telescope, { scale: 1.1 }),
        puff(70, 392, 130, 'rose'),
      ),
      undersea_png: view(
        depths('sky', 'sea'),
        flat(
          k.poly([
            [90, 0],
            [150, 0],
            [260, 400],
            [120, 400],
          ]),
          'milk',
          'light',
          0.16,
        ),
        at(52, 330, [kelp(190, 'teal'), at(34, 6, kelp(130, 'pine'))]),
        at(304, 326, [k.coral(110, 'coral'), at(-34, 8, k.coral(70, 'pink'))]),
        seabed(
          undersea.grounds.green.tone,
          undersea.grounds.green.rim,
          at(172, 350, k.posed(crew), { scale: 1.16 }),
        ),
        at(72, 120, k.reefFish(52, 'flame')),
        at(288, 84, at(0, 0, k.reefFish(44, 'lemon'), { flip: true })),
        bubbles([112, 70, 9], [128, 44, 6]),
      ),
      undersea2_png: view(
        depths('night', 'dusk'),
        k.glow(172, 250, 190, 'mint', 0.35),
        at(62, 110, jellyfish(34, 'lilac')),
        at(292, 70, jellyfish(24, 'sky')),
        seabed(
          undersea2.grounds.green.tone,
          undersea2.grounds.green.rim,
          at(186, 336, k.posed(great), { scale: 1.04 }),
          at(84, 372, k.posed(captain), { scale: 0.8 }),
        ),
        bubbles([250, 150, 8], [262, 124, 5]),
      ),
      halloween_png: view(
        midnight,
        at(258, 84, [k.glow(0, 0, 110, 'lemon', 0.6), body(k.circle(0, 0, 46), 'lemon')]),
        at(84, 78, flyingBat(17)),
        at(300, 140, flyingBat(12)),
        at(172, 262, [
          highland(312, halloween.grounds.purple),
          at(0, -2, at(-mansion.foot!.x, -mansion.foot!.y, mansion.svg), { scale: 0.62 }),
        ]),
        at(172, 318, k.posed(maskers), { scale: 0.62 }),
      ),
      xmas_png: view(
        blueHour,
        puff(70, 74, 54, 'rose', 0.7),
        puff(284, 112, 62, 'rose', 0.7),
        at(172, 262, [
          highland(312, xmas.grounds.ice),
          at(0, -6, at(-lodge.foot!.x, -lodge.foot!.y, lodge.svg), { scale: 0.68 }),
        ]),
        at(172, 316, k.posed(singers), { scale: 0.66 }),
        [
          [40, 40],
          [120, 120],
          [210, 50],
          [300, 180],
          [60, 210],
          [320, 36],
        ].map(([x, y], index) => at(x!, y!, k.snowflake(index % 2 ? 9 : 13, 'milk'))),
      ),
      mark_png: k.icon(54, 54, tick(24)),
      key_text_bg_png: plate(120, 90, 28),
      key_icon_bg_png: k.icon(92, 92, [
        body(k.circle(0, 0, 42), 'parchment'),
        stroke(k.circle(0, 0, 42), 'timber', 5),
      ]),
      icon_finish: seal(at(0, 30, k.flag(58, 'red'))),
      icon_built: seal(at(-4, 22, k.hammer(62), { rotate: 30 })),
      icon_key_dragonia: seal(wand(30)),
      icon_key_undersea: seal(wand(30)),
      icon_key_undersea2: seal(wand(30)),
      icon_energy_main: seal(k.bolt(30, 'lemon')),
      icon_energy_rapunzel: seal(k.bolt(30, 'lemon')),
      icon_energy_rapunzel2: seal(k.bolt(30, 'lemon')),
      icon_key_xmas: seal(wand(30)),
      icon_key_halloween: seal(wand(30)),
      icon_key_rapunzel: seal(k.rose(26, 'rose', true)),
      icon_key_rapunzel2: seal(k.gear(28, 'gold')),
    },
  },
];
