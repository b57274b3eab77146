/*
 * Builds, once when the module loads, the table of packs sold beside events. Goods that the packs
 * have in common are made first as constants, because the table reads them while it is being
 * built. An entry joins finished goods with the look of a crate. The wall functions in such a look
 * are not run here: `openCrate` calls them later, once for each of its two walls, with that wall's
 * width and height. Places in them count from the middle of the wall's foot, so a negative y is up
 * the wall and a positive one lies below it.
 */
import { signs } from '../buttons.ts';
import * as k from '../kit.ts';
import { sets as stocks } from '../units/chests.ts';
import { sets as arms } from '../units/dragonia/arms.ts';
import { sets as blueDragons } from '../units/dragonia/blue.ts';
import { sets as brood } from '../units/dragonia/brood.ts';
import { basalt, carvedHead, crack } from '../units/dragonia/parts.ts';
import { sets as sapphires } from '../units/dragonia/sapphires.ts';
import { sets as yellowDragons } from '../units/dragonia/yellow.ts';
import { sets as bats } from '../units/halloween/bats.ts';
import { sets as sweets } from '../units/halloween/chests.ts';
import { sets as maskers } from '../units/halloween/franky.ts';
import { sets as ghosts } from '../units/halloween/ghosts.ts';
import { bone, cobweb, plank as oldPlank, tombstone } from '../units/halloween/parts.ts';
import { sets as pumpkins } from '../units/halloween/plants.ts';
import { sets as krakens } from '../units/heroes/kraken.ts';
import { sets as court } from '../units/rapunzel/court.ts';
import { sets as heroines } from '../units/rapunzel/heroine.ts';
import { braid, masonry, slates } from '../units/rapunzel/parts.ts';
import { sets as scents } from '../units/rapunzel/scents.ts';
import { sets as snailHouses } from '../units/snailHouses.ts';
import { sets as shells } from '../units/undersea/chests.ts';
import { sets as divers } from '../units/undersea/crew.ts';
import { sets as fishes } from '../units/undersea/fishes.ts';
import { sets as finds } from '../units/undersea/gifts.ts';
import { sets as mermaids } from '../units/undersea/mermaid.ts';
import { brass, kelp, porthole } from '../units/undersea/parts.ts';
import { sets as corals } from '../units/undersea/sources.ts';
import { sets as snails } from '../units/undersea2/snails.ts';
import { sets as valuables } from '../units/valuables.ts';
import { sets as candies } from '../units/xmas/candy.ts';
import { sets as presents } from '../units/xmas/chests.ts';
import { sets as toys } from '../units/xmas/gifts.ts';
import { holly, pineWood, snowed } from '../units/xmas/parts.ts';
import { sets as singers } from '../units/xmas/santa.ts';
import { type Good, good, unitGood } from './goods.ts';
import type { CrateLook } from './openCrate.ts';

/** What is sold beside an event: its own crate, and things of its board that spill out of it. */
export interface Pack {
  /** One of the offers that show it. */
  offer: number;
  bundle: string;
  /**
   * Has to be given even where it equals `bundle`, since neither follows from the other:
   * `lives_offer` goes with `lives_feast_offer`, and `periodic_pack` with `periodic_pack_json`.
   */
  icon: string;
  /**
   * Without a `size` the crate is 1.36 by 1.16 cells and 78 high, so `walls` and `over` get a left
   * wall 136 wide and a right wall 116 wide. `paint` colours the lid too, which keeps its planks
   * whatever `walls` draws.
   */
  crate: CrateLook;
  /** The signs with the amounts. */
  sign: k.Paint;
  /** Stands in the middle of the crate. */
  middle: Good;
  /** Look out beside it, from left to right. */
  inside: readonly Good[];
  /** Have fallen out: to the left and to the right in turn, the nearest first. */
  around: readonly (Good | false)[];
  /** What is sold, by kinds of rewards and codes of units, and how large it stands behind the sign with its amount. */
  sold?: Readonly<Record<string, readonly [good: Good, size: number]>>;
  /** The bundle of the window beside which it stands as well. */
  feast?: string;
  /** A note lies across the middle: the crate is smaller, and stands above it. */
  above?: true;
}

/**
 * Binds `unitGood` to the valuables, so that entries name only a code and a stage. Without a
 * stage, `unitGood` receives undefined, as for `bppointsstar`.
 */
const valuable = (code: string, stage?: number) => unitGood(valuables, code, stage);
const energy = valuable('energy', 3);
/**
 * One stage below `energy`. It stands for the energy sold in the first two packs, while the
 * Rapunzel pack shows the larger `energy` there.
 */
const battery = valuable('energy', 2);
/**
 * The `!` only quiets the type checker: if `signs` had no such entry, the call would throw while
 * the module loads and no pack would exist.
 */
const bolt = good(signs.energy!(40));
/**
 * Made from the sign called `gold`, yet kept as a ruby: the reward kind `gold` is drawn with
 * rubies throughout the table, and `coins` with coins.
 */
const ruby = good(signs.gold!(40));
const rubies = valuable('rubies', 5);
const sack = valuable('coins', 7);
const treasure = valuable('coins', 12);
/**
 * Drawn directly instead of being taken from a set of units, so it has no code or stage to change;
 * 120 is passed straight to `coinHeap`.
 */
const heap = good(k.coinHeap(120));
const crystals = valuable('crystal', 3);
const crystal = valuable('crystal', 2);
/**
 * Spread into `sold` of the packs that show rubies at 320. `as const` keeps the pair a tuple of
 * good and size; without it the type would widen to a plain array and no longer fit `sold`. A
 * spread replaces an earlier `gold` key in the same object, so a pack with another size writes its
 * own entry, as the last one does with 260.
 */
const gold = { gold: [rubies, 320] } as const;

/** Boards with a badge on the larger wall. */
const badge =
  (sign: k.Art, rim: k.Paint = 'gold'): CrateLook['over'] =>
  (_, height, isLeft) =>
    isLeft &&
    k.at(0, -height * 0.48, [
      k.body(k.circle(0, 0, 29), rim, { line: 3 }),
      k.body(k.circle(0, 0, 22), 'cream', { line: 2.6 }),
      sign,
    ]);

/**
 * Find a pack by its `offer`, not by its place: the numbers have gaps, so offer 9 is at index 7
 * and offer 15 at index 11. The goods are shared objects, and changing one of the constants above
 * changes every pack that uses it.
 */
export const packs: readonly Pack[] = [
  {
    offer: 1,
    bundle: 'lives_offer',
    icon: 'lives_feast_offer',
    crate: { paint: 'blue', trim: 'gold', over: badge(signs.energy!(16)) },
    sign: 'blue',
    middle: energy,
    inside: [battery, battery],
    around: [bolt, bolt],
    sold: { energy: [battery, 290], worker: [valuable('worker', 5), 300] },
    feast: 'livesfeast_window',
  },
  {
    offer: 2,
    bundle: 'soft_offer',
    icon: 'soft_feast_offer',
    crate: { paint: 'berry', trim: 'gold', over: badge(signs.coin!(17)) },
    sign: 'berry',
    middle: treasure,
    inside: [battery, sack],
    around: [heap, heap],
    sold: { energy: [battery, 290], coins: [sack, 290] },
    feast: 'softfeast_window',
  },
  {
    offer: 3,
    bundle: 'kraken_offer',
    icon: 'kraken_offer',
    crate: {
      paint: k.mix('timber', 'teal', 0.3),
      trim: 'iron',
      // The right wall gives `[false]`, which draws nothing, as left-out parts are allowed in art.
      // On the left wall of 136 by 78 the anchor is placed at about (-8, -73), close under the
      // rim, with a size of about 59.
      over: (width, height, isLeft) => [
        isLeft && k.at(-width * 0.06, -height * 0.94, k.anchor(height * 0.76)),
      ],
    },
    sign: 'violet',
    middle: unitGood(krakens, 'kraken', 3),
    inside: [valuable('wands', 5), valuable('wands', 8)],
    around: [unitGood(stocks, 'sacks', 2), unitGood(stocks, 'sacks', 3)],
    feast: 'krakenfeast_window',
  },
  {
    offer: 4,
    bundle: 'buildpass_offer',
    icon: 'buildpass_offer',
    crate: { paint: 'wood', trim: 'blue', over: badge(k.at(0, 0, k.goldStar(17)), 'blue') },
    sign: 'blue',
    middle: valuable('bppointsstar'),
    inside: [crystals, crystals],
    around: [valuable('worker', 2), valuable('worker', 3)],
  },
  {
    offer: 5,
    bundle: 'salepass_offer',
    icon: 'salepass_offer',
    crate: { paint: 'lilac', trim: 'plum' },
    sign: 'berry',
    middle: crystals,
    inside: [crystal, crystal],
    around: [],
    sold: { bppointscrystal: [valuable('bppointscrystal'), 300], coins: [sack, 270] },
  },
  {
    offer: 6,
    bundle: 'dragonia_offer',
    icon: 'dragonia_offer',
    crate: {
      size: [1.4, 1.1, 74],
      paint: basalt,
      trim: 'copper',
      // Takes the place of the default boards on both walls, so both get the same two cracks. The
      // points are shares of the wall and therefore fit either width: the first crack starts at
      // the left edge, at x -70 on the wall 140 wide and -55 on the one 110 wide, and the second
      // starts at the right edge. The cracks come after the bricks so that they lie on top.
      walls: (width, height) => [
        k.bricks(basalt, width, height, 24),
        crack(
          [
            [-width * 0.5, -height * 0.2],
            [-width * 0.3, -height * 0.42],
            [-width * 0.18, -height * 0.26],
            [width * 0.06, -height * 0.5],
          ],
          4,
        ),
        crack(
          [
            [width * 0.5, -height * 0.7],
            [width * 0.34, -height * 0.5],
            [width * 0.2, -height * 0.62],
          ],
          4,
        ),
      ],
      // Half way up the wall: with this crate's height of 74 that is y -37.
      over: (_, height, isLeft) => isLeft && k.at(0, -height * 0.5, carvedHead(50, 'teal')),
    },
    sign: 'brick',
    middle: unitGood(sapphires, 'drsapphire', 7),
    inside: [unitGood(blueDragons, 'dragonblue', 1), unitGood(yellowDragons, 'dragonyellow', 2)],
    around: [unitGood(arms, 'drgiftshield', 6), unitGood(sapphires, 'drsapphire', 2)],
    sold: { dragonpack: [unitGood(brood, 'dragonpack'), 430], ...gold },
  },
  {
    offer: 7,
    bundle: 'undersea_offer',
    icon: 'undersea_offer',
    crate: {
      paint: k.mix('teal', 'umber', 0.3),
      trim: brass,
      // The kelp comes last in each list, so it covers what it crosses. It starts 6 or 4 below the
      // wall's foot, and on the left it is given 1.1 times the wall's height, about 86 for 78.
      over: (width, height, isLeft) =>
        isLeft
          ? [k.at(0, -height * 0.5, porthole(25)), k.at(-width * 0.4, 6, kelp(height * 1.1))]
          : [k.at(width * 0.1, -height * 0.5, k.starfish(19)), k.at(width * 0.42, 4, kelp(height * 0.8))],
    },
    sign: 'coral',
    middle: unitGood(shells, 'seafreechest', 3),
    inside: [unitGood(corals, 'seahorsesource', 2), unitGood(finds, 'seaspyglass', 6)],
    around: [
      unitGood(shells, 'seafreechest', 2),
      unitGood(mermaids, 'sealittlegirl', 2),
      unitGood(fishes, 'seafishes', 4),
      unitGood(finds, 'seaanchor', 4),
    ],
    sold: { underseapack: [unitGood(divers, 'underseapack'), 490], ...gold },
  },
  {
    offer: 9,
    bundle: 'snailhouse_offer',
    icon: 'snailhouse_offer',
    crate: {
      size: [1.5, 1.2, 60],
      paint: 'leaf',
      trim: 'honey',
      over: badge(k.at(0, 2, k.snailShell(15)), 'honey'),
    },
    sign: 'honey',
    middle: unitGood(snails, 'seasnail', 9),
    inside: [unitGood(snails, 'seasnail', 2), unitGood(snails, 'seasnail', 16)],
    around: [
      unitGood(snails, 'seasnail', 11),
      unitGood(snails, 'seasnail', 13),
      unitGood(snails, 'seasnail', 14),
      unitGood(snails, 'seasnail', 15),
    ],
    sold: {
      seasnailhouse: [unitGood(snailHouses, 'seasnailhouse'), 190],
      drsnailhouse: [unitGood(snailHouses, 'drsnailhouse'), 190],
    },
    feast: 'snail_feast',
    above: true,
  },
  {
    offer: 10,
    bundle: 'halloween_offer',
    icon: 'halloween_offer',
    crate: {
      paint: oldPlank,
      trim: tombstone,
      // The cobweb goes to the upper left corner: x is about -63 where the edge is at -68, and y
      // is exactly the rim. On the right wall the negative angle turns the bone counterclockwise.
      over: (width, height, isLeft) =>
        isLeft
          ? [k.at(0, -height * 0.55, k.pumpkin(62, 'flame', true)), k.at(-width * 0.46, -height, cobweb(46))]
          : k.at(width * 0.05, -height * 0.5, bone(60), { rotate: -24 }),
    },
    sign: 'flame',
    middle: unitGood(pumpkins, 'hlgrowing', 3),
    inside: [unitGood(ghosts, 'hlghost', 2), unitGood(bats, 'hlbat', 7)],
    around: [false, unitGood(sweets, 'hlfreechest', 2), false, unitGood(sweets, 'hlfreechest', 3)],
    sold: { hlpack: [unitGood(maskers, 'hlpack'), 440], ...gold },
  },
  {
    offer: 12,
    bundle: 'rapunzel_offer',
    icon: 'rapunzel_offer',
    crate: {
      paint: masonry,
      trim: slates,
      // Uses the same `masonry` as `paint`; change both together, or the bricks will no longer
      // match the lid and the body of the crate.
      walls: (width, height) => k.bricks(masonry, width, height, 20),
      // The braid hangs over the rim of the right wall: for a height of 78 it runs from y -90, 12
      // above the opening, to 14 below the foot. It can cross the rim because `openCrate` draws
      // `over` after its bars.
      over: (width, height, isLeft) =>
        isLeft
          ? k.at(0, -height * 0.5, [k.leaves(4, 26), k.blossom(20, 'pink')])
          : braid(
              [
                [-width * 0.1, -height - 12],
                [-width * 0.04, -height * 0.5],
                [width * 0.1, 14],
              ],
              22,
            ),
    },
    sign: 'rose',
    middle: unitGood(court, 'rpfreechest'),
    inside: [unitGood(scents, 'rpperfume', 4), unitGood(heroines, 'rprapunzel', 5)],
    around: [unitGood(scents, 'rpcandle', 3), ruby],
    sold: { energy: [energy, 370], ...gold },
  },
  {
    offer: 13,
    bundle: 'xmas_offer',
    icon: 'xmas_offer',
    crate: {
      paint: pineWood,
      trim: 'red',
      // Snow lies on both walls, 2 above the rim and 0.94 of the wall wide, about 128 on the left
      // and 109 on the right. The holly follows it, on the left wall only.
      over: (width, height, isLeft) => [
        k.at(0, -height - 2, snowed(width * 0.94, 30)),
        isLeft && k.at(0, -height * 0.42, holly(44)),
      ],
    },
    sign: 'red',
    middle: unitGood(presents, 'xmfreechest', 3),
    inside: [unitGood(candies, 'xmcandy', 4), unitGood(toys, 'xmgiftball', 6)],
    around: [
      unitGood(singers, 'xmcookie', 2),
      unitGood(presents, 'xmfreechest', 2),
      unitGood(toys, 'xmgiftbear', 4),
      unitGood(presents, 'xmfreechest', 1),
    ],
    sold: { xmpack: [unitGood(singers, 'xmpack'), 440], ...gold },
  },
  {
    offer: 15,
    bundle: 'periodic_pack',
    icon: 'periodic_pack_json',
    crate: { paint: 'violet', trim: 'gold' },
    sign: 'violet',
    middle: valuable('rubies', 8),
    inside: [treasure, rubies],
    around: [],
    sold: { gold: [rubies, 260], coins: [treasure, 270] },
  },
];
