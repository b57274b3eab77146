/*
 * Draws four dragon young of different colours sharing one nest, and exports them both as named
 * limbs and as a posed drawing for a family. Skins and faces come from the colour modules, while a
 * helper puts head and eyes in matching places. The limbs run from shadow and nest through the
 * heads to a strip of the nest's front that hides where the necks begin.
 */
import * as k from '../../kit.ts';
import * as blue from './blue.ts';
import * as green from './green.ts';
import * as red from './red.ts';
import * as yellow from './yellow.ts';

const { at, eggCap, flesh, shadow, unit } = k;

const nest = at(0, -18, k.nest(88, [], 'bark'));
/** What lies before the young ones. */
const rim = k.clip(k.path('M-120 -14C-80 14 80 14 120 -14L120 60L-120 60Z'), nest);

/**
 * The eyes' place counts from the same origin as `place`, not from the head: with [-50, -10] and a
 * neck of 30 they sit at [-50, -62]. The offset -neck - 22 stands here twice and must stay equal.
 */
const baby = (
  place: k.Point,
  skin: k.Paint,
  neck: number,
  { head, eyes }: { head: k.Art; eyes: { open: string; closed: string } },
  hat: k.Art = '',
) => ({
  head: {
    at: place,
    art: [
      flesh(
        [
          [0, 0, 46],
          [0, -neck * 0.5, 40],
          [0, -neck, 34],
        ],
        skin,
      ),
      at(0, -neck - 22, [head, hat]),
    ],
  },
  eyes: { at: [place[0], place[1] - neck - 22] as k.Point, art: eyes },
});

const bluish = baby([-50, -10], blue.skin, 30, blue.face(29));
const greenish = baby(
  [4, -2],
  green.skin,
  14,
  green.face(31, { tooth: false }),
  at(0, -26, eggCap(36, 'milk'), { rotate: 8 }),
);
const yellowish = baby([46, -14], yellow.skin, 44, yellow.face(27, 3));
const reddish = baby([-6, -26], red.skin, 62, red.face(30, 26));

/** Four of a kind that are none: each looks its own way. */
export const brood: k.Limbs = {
  shadow: { art: shadow(6, 4, 104, 44) },
  nest: { art: nest },
  red: { ...reddish.head },
  redEyes: { on: 'red', ...reddish.eyes },
  yellow: { ...yellowish.head },
  yellowEyes: { on: 'yellow', ...yellowish.eyes },
  blue: { ...bluish.head },
  blueEyes: { on: 'blue', ...bluish.eyes },
  green: { ...greenish.head },
  greenEyes: { on: 'green', ...greenish.eyes },
  rim: { art: rim },
};

export const sets = [k.family('dragonpack', [unit(k.posed(brood))])];
