/*
 * Builds drawings for the social side of the game: portraits for players, icons for requests,
 * cards behind friends and pictures for shared posts. All of it is put together once, when the
 * module loads, from the shapes in `kit.ts` and the signs and islands of neighbouring modules, so
 * a constant must stand above the tables that use it. Two tables leave the module: `sets` groups
 * frames by bundle, while `postFiles` maps file paths to drawings.
 */
import { signs } from './buttons.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import { parchment } from './interface.ts';
import * as k from './kit.ts';
import { crystalIsle, glints, home, palmIsle } from './loading.ts';
import { portrait } from './widgets.ts';

const { at, body, flat, icon, picture, stroke } = k;

/**
 * Shared by three of the faces and by one winner in the tournament post, so a change here shows in
 * both places.
 */
const dark = k.mix('skin', 'umber', 0.6);
const tanned = 'tan';

/** Players without a picture of their own: nobody looks like anybody else. */
const people: [sky: k.Paint, person: Parameters<typeof k.figure>[1]][] = [
  ['leaf', { hair: 'copper', style: 'long', dress: 'pine', mood: 'laughing' }],
  ['honey', { skin: dark, hair: 'umber', style: 'bun', dress: 'berry' }],
  ['sea', { hair: 'straw', dress: 'red', hat: k.hats.straw(44) }],
  ['pink', { skin: tanned, hair: 'timber', style: 'long', dress: 'teal' }],
  ['sand', { style: 'bald', beard: 'silver', dress: 'blue', mood: 'laughing' }],
  ['water', { skin: dark, style: 'bald', dress: 'gold' }],
  ['lemon', { hair: 'plum', style: 'bun', dress: 'violet', mood: 'laughing' }],
  ['coral', { skin: tanned, hair: 'umber', beard: 'umber', dress: 'leaf' }],
  ['mint', { hair: 'copper', dress: 'flame', beard: 'copper' }],
  ['sky', { hair: 'silver', style: 'long', dress: 'plum' }],
  ['gold', { skin: dark, hair: 'umber', style: 'long', dress: 'red', mood: 'laughing' }],
  ['teal', { hair: 'honey', style: 'short', dress: 'cream', hat: k.hats.crown(40) }],
];
/** Whoever plays in an app, or on a portal that shows no pictures. */
const plain: Record<string, [sky: k.Paint, dress: k.Paint]> = {
  android_avatar: ['lime', 'pine'],
  ios_avatar: ['ice', 'slate'],
  game_distribution: ['plum', 'night'],
};

/**
 * A face gets its name from its place in `people`: the first row is `face_1`, the twelfth
 * `face_12`. Append new rows at the end, since one put in the middle renames every face after it.
 * The entries of `plain` keep their keys as names and are spread last, so they would win if a name
 * occurred twice.
 */
const avatars: Record<string, Drawing> = {
  ...Object.fromEntries(
    people.map(([sky, person], index) => [`face_${index + 1}`, portrait(sky, k.figure(190, person))]),
  ),
  ...Object.fromEntries(
    Object.entries(plain).map(([name, [sky, dress]]) => [name, portrait(sky, k.figure(190, { dress }))]),
  ),
};

// ---- requests

/** What is asked for flies away with a letter, and comes in a parcel. */
const letter = (sign: k.Art): k.Art => [
  body(k.rect(-46, -30, 92, 64, 9), 'cream', {
    line: 4,
    on: stroke(k.line([-46, -28], [0, 10], [46, -28]), 'sand', 5),
  }),
  at(0, -4, sign),
];
/**
 * Gives a finished drawing of 110 by 100, while `letter` gives bare art that its caller still
 * wraps; that is how the toolbar can show a letter at scale 1.3 on a larger icon. The sign comes
 * after the gift and so lies over it.
 */
const parcel = (sign: k.Art): Drawing =>
  k.fitted(110, 100, [at(0, 46, k.gift(0.62, 'teal', 'gold')), at(0, -22, sign)]);

/**
 * Runs from 4 to 116 on a picture of 120, which leaves 4 on each side for the outline drawn along
 * its edge.
 */
const card = k.rect(4, 4, 112, 112, 26);

// ---- posts

/** As networks show them. */
const post = (sky: k.Paint, on: k.Art): Drawing =>
  picture(600, 315, at(300, 157, k.scenery(624, 339, { sky, on })));
/**
 * Art keeps the coordinates of the picture here, with (0, 0) in the upper left corner. In `post`
 * it is counted from (300, 157) instead, so places can't be moved from one to the other unchanged.
 */
const overSea = (art: k.Art): Drawing =>
  picture(600, 315, [flat(k.rect(0, 0, 600, 315), 'water', 'light'), at(300, 0, glints(600, 315, 40)), art]);

/**
 * All blocks stand on y = 132 and grow upwards, with the person on top: a height of 84 puts the
 * feet at 132 - 84 = 48.
 */
const podium = (x: number, height: number, person: k.Art) =>
  at(x, 132, [body(k.rect(-62, -height, 124, height, 10), 'wood', { line: 4 }), at(0, -height, person)]);

/** Networks fetch the pictures of posts by these names. No player loads them. */
export const postFiles: Record<string, Drawing> = {
  'res/share/island.png': overSea(at(300, 196, home, { scale: 0.42 })),
  'res/share/treasure.png': post('sky', [
    k.rays(300),
    at(0, 96, k.chest(190, 'wood', { gem: 'red' })),
    at(-170, 96, k.coinHeap(110)),
    at(170, 96, k.coinHeap(120)),
  ]),
  'res/share/achievement.png': post('honey', [
    k.rays(300),
    at(0, 108, k.figure(200, { dress: 'blue', hat: k.hats.crown(46), mood: 'laughing' })),
  ]),
  'res/share/tournament.png': post('lemon', [
    podium(-150, 56, k.figure(150, { hair: 'copper', style: 'long', dress: 'leaf' })),
    podium(150, 44, k.figure(150, { skin: dark, hair: 'umber', dress: 'coral' })),
    podium(0, 84, k.figure(170, { dress: 'blue', hat: k.hats.crown(39), mood: 'laughing' })),
  ]),
  'res/share/journey.png': overSea([
    at(170, 222, palmIsle, { scale: 0.78 }),
    at(452, 196, crystalIsle, { scale: 0.66 }),
  ]),
};

/**
 * Frames are found by these keys, so a renamed key needs the same change wherever the frame is
 * used. What is sent is a letter and what is accepted a parcel, except for the stuck coins, which
 * come in a chest.
 */
export const sets: DrawingSet[] = [
  { bundle: 'avatars', frames: avatars },
  {
    bundle: 'request_center',
    frames: {
      toolbar_requests_icon_png: icon(130, 130, at(0, 0, letter(k.loveHeart(20)), { scale: 1.3 })),
      friend_message_bg_png: picture(120, 120, [parchment(card), stroke(card, 'timber', 5)]),
      send_life_icon: icon(110, 100, letter(signs.energy!(30))),
      accept_life_icon: parcel(signs.energy!(32)),
      send_coins_icon: icon(110, 100, letter(signs.gold!(28))),
      accept_coins_icon: parcel(signs.gold!(30)),
      send_star_icon: icon(110, 100, letter(k.goldStar(26))),
      accept_star_icon: parcel(k.goldStar(28)),
      accept_stuck_coins_icon: k.fitted(110, 100, [at(0, 40, k.chest(88)), at(0, -24, signs.gold!(26))]),
    },
  },
  {
    bundle: 'select_friend_window',
    frames: { friend_bg_png: picture(120, 120, [parchment(card), stroke(card, 'timber', 4)]) },
  },
];
