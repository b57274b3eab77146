/*
 * Builds a catalogue of the kit: sample parts, and three families of units that grow by stages.
 * Parts are gathered as plain art in two records, one for what stands on the ground and one for
 * what is seen around its middle, and become drawings only at the end, when both records are full.
 * Some samples are stacked by hand, and their heights must agree: in the terrace castle a box of
 * 30 carries one of 34, so the hall starts at 64; in the pagoda 40 and a roof of 26 put the next
 * box at 66.
 */
import type { Drawing } from './Drawing.ts';
import * as k from './kit.ts';

/** Castles whose plans are their own: a nest on a rock, a wreck, one crooked tower, a terrace. */
const castles: Record<string, k.Art> = {
  nestCastle: k.castle({
    walls: 'slate',
    roof: 'red',
    plan: [
      k.turret(-0.5, -0.5, 20, 100),
      k.landmark(0, -0.05, [
        k.at(0, 20, k.crag(230, 130, 'slate')),
        k.at(
          0,
          -96,
          k.nest(
            76,
            k.at(0, 4, k.dragonEgg(110, 'coral', { on: k.at(0, 50, k.scales('coral', 110, 110, 18)) })),
          ),
        ),
      ]),
      k.turret(0.62, -0.3, 24, 64),
      k.turret(-0.3, 0.62, 20, 40),
      k.rampart({ u: 0.3, v: 0.66, w: 0.66, d: 0.12, h: 44 }, { gate: true }),
    ],
  }),
  wreckCastle: k.castle({
    walls: 'sand',
    roof: 'teal',
    tops: 'dome',
    plan: [
      k.turret(-0.62, -0.1, 28, 150),
      k.landmark(0.1, 0, k.at(0, 34, k.wreck(250))),
      k.turret(0.62, -0.5, 20, 70),
      k.landmark(0.5, 0.62, k.conch(80, 'rose')),
    ],
  }),
  crookedCastle: k.castle({
    walls: 'plum',
    roof: 'night',
    flag: 'flame',
    foot: { w: 1.2, d: 1.2 },
    plan: [
      k.turret(-0.3, -0.2, 40, 190, { lean: -6 }),
      k.landmark(
        0.42,
        -0.1,
        k.crookedHouse(
          { w: 0.5, d: 0.5, h: 70 },
          { left: k.at(0, -36, k.litWindow()), right: k.at(0, -36, k.litWindow()) },
        ),
      ),
      k.turret(-0.1, 0.5, 22, 60, { lean: 7 }),
      k.landmark(0.5, 0.5, [k.ironFence([-60, -26], [0, 8]), k.ironFence([0, 8], [60, -26])]),
    ],
  }),
  terraceCastle: k.castle({
    walls: 'ice',
    roof: 'red',
    surface: 'plain',
    plan: [
      k.landmark(
        -1,
        -1,
        [
          k.box({ w: 1.5, d: 1.5, h: 30 }, 'ice'),
          k.box({ w: 1.1, d: 1.1, h: 34, z: 30, u: -0.16, v: -0.16 }, 'ice'),
        ].map((part) => k.at(0, 100, part)),
      ),
      k.hall({ u: -0.3, v: -0.3, w: 0.56, d: 0.56, h: 70, z: 64 }, { flag: true, rise: 60 }),
      k.turret(0.5, -0.3, 20, 90),
      k.turret(-0.3, 0.5, 20, 90),
      k.landmark(0.5, 0.6, k.at(0, -30, k.steps(4))),
    ],
  }),
};

/** Every part of the kit as it comes, for whoever looks for one: `npm run sheet -- samples part_`. */
const standing: Record<string, k.Art> = {
  safe: k.safe(110, 120, k.coinHeap(60)),
  safeDoor: k.safeDoor(96, 106),
  grass: k.grass(30),
  leaves: k.leaves(5, 60),
  bush: k.bush(90),
  berryBush: k.bush(90, 66, 'leaf', [
    k.at(-14, -4, k.fruit(8)),
    k.at(12, -10, k.fruit(8)),
    k.at(6, 12, k.fruit(8)),
  ]),
  trunk: k.trunk(100),
  tree: k.tree(165),
  appleTree: k.tree(165, 130, { fruit: k.fruit(10) }),
  cherryTree: k.tree(165, 130, { crown: 'rose', fruit: k.blossom(9, 'milk') }),
  fir: k.fir(165),
  snowFir: k.fir(165, 100, 'teal', true),
  palm: k.palm(165),
  flower: k.flower(90, k.blossom(24)),
  daisy: k.flower(90, k.blossom(24, 'milk', { petals: 9, wide: 0.42 })),
  tulip: k.flower(80, k.tulip(32)),
  mushroom: k.mushroom(80),
  log: k.log(100),
  stump: k.stump(34),
  ear: k.ear(110),
  mound: k.mound(110),
  stone: k.stone(80),
  pebbles: k.pebbles(70),
  trodden: k.trodden(
    [
      [-70, 20],
      [0, -16],
      [70, 10],
    ],
    30,
  ),
  crystal: k.crystal(100),
  crystals: k.crystals(100, 'violet', 6),
  pool: k.pool(60),
  patch: k.patch(70),
  chimney: k.chimney(40),
  house: k.house(
    { w: 0.6, d: 0.6, h: 56 },
    { left: [k.door(), k.at(-20, 0, '')], right: k.at(0, -18, k.window()), surface: 'beams' },
  ),
  gableU: k.house(
    { w: 0.7, d: 0.5, h: 50 },
    {
      ridge: 'u',
      roof: 'teal',
      left: [k.at(-16, 0, k.door()), k.at(17, -16, k.window())],
      surface: 'planks',
      walls: 'straw',
    },
  ),
  gableV: k.house(
    { w: 0.5, d: 0.7, h: 50 },
    {
      ridge: 'v',
      roof: 'violet',
      left: k.door(),
      right: k.at(0, -18, k.window(20, 22, { flowers: 'pink' })),
      surface: 'bricks',
      walls: 'cream',
    },
  ),
  tower: k.tower(34, 90, { flag: 'red', door: true }),
  keep: k.tower(40, 80, { roof: false, door: true, flag: 'blue' }),
  onion: k.onion(40, 90),
  pagoda: k.art(
    k.box({ w: 0.6, d: 0.6, h: 40 }, 'cream', { left: k.door(24, 34, 'red', 'gold') }),
    k.pagodaRoof({ w: 0.6, d: 0.6, h: 40 }, 26),
    k.box({ w: 0.4, d: 0.4, h: 26, z: 66 }, 'cream'),
    k.pagodaRoof({ w: 0.4, d: 0.4, h: 26, z: 66 }, 26),
  ),
  crane: k.crane(),
  castle: k.castle(),
  onionCastle: k.castle({ walls: 'sand', roof: 'teal', tops: 'onion', surface: 'plain' }),
  woodCastle: k.castle({ walls: 'wood', roof: 'leaf', surface: 'planks', flag: 'gold' }),
  ...castles,
  castleSite: k.castleSite(),
  hammer: k.hammer(),
  axe: k.axe(),
  pickaxe: k.pickaxe(),
  spade: k.spade(),
  sword: k.sword(),
  spear: k.spear(130, 'silver', 'wood', 'red'),
  arrow: k.arrow(),
  helmet: k.helmet(),
  feather: k.feather(),
  boot: k.boot(),
  bucket: k.bucket(),
  mug: k.mug(),
  goblet: k.goblet(80, 'gold', k.coinHeap(50)),
  teapot: k.teapot(),
  lollipop: k.lollipop(),
  iceCream: k.iceCream(100, ['rose', 'mint', 'cream']),
  cake: k.cake(48, ['rose', 'clay'], k.fruit(9)),
  pumpkin: k.pumpkin(80),
  pumpkinLantern: k.pumpkin(80, 'flame', true),
  balloon: k.balloon(),
  parasol: k.parasol(),
  stall: k.stall(130, { goods: [-36, -12, 12, 36].map((x) => k.at(x, -6, k.fruit(11))) }),
  snowman: k.snowman(),
  marshmallows: k.marshmallows(),
  scoop: k.scoop(30, 'pink', 'umber'),
  softServe: k.softServe(),
  popcorn: k.popcorn(80),
  booth: k.booth('wood', 'red', 'cream', '', ''),
  canvasRoof: k.canvasRoof(56, 50),
  glasshouse: k.glasshouse({ w: 0.7, d: 0.6, h: 60 }, 40, { inside: k.flower(60, k.rose(20)) }),
  motorVan: k.motorVan({ w: 0.8, d: 0.44, h: 50 }),
  spike: k.spike(70),
  bird: k.bird(60),
  volcano: k.volcano(),
  igloo: k.igloo(),
  drift: k.drift(),
  snowball: k.snowball(),
  snowRoof: [k.box({ w: 0.6, d: 0.6, h: 40 }, 'ice'), k.snowRoof({ w: 0.6, d: 0.6, h: 40 }, 56)],
  cactus: k.cactus(90, 'leaf', k.blossom(9)),
  bamboo: k.bamboo(),
  cave: k.cave(130, 96, 'slate', k.crystals(50, 'water', 5)),
  arch: k.arch(),
  dune: k.dune(),
  flag: k.flag(90),
  tent: k.tent(56, 96),
  fence: k.at(-30, -14, k.fence(5)),
  steps: k.steps(4),
  sign: k.sign(80),
  lantern: k.at(0, -40, k.lantern(50)),
  scaffold: k.scaffold({ w: 0.6, d: 0.6, h: 70 }),
  basin: k.basin(50),
  barrel: k.barrel(80),
  crate: k.crate(0.5),
  fruitCrate: k.crate(0.5, 36, 'wood', [
    k.at(-18, 0, k.fruit(12)),
    k.at(18, 0, k.fruit(12)),
    k.at(0, -8, k.fruit(12)),
    k.at(0, 8, k.fruit(12)),
  ]),
  sack: k.sack(80),
  coinSack: k.sack(70, 'cloth', { filling: k.coinHeap(50), on: k.coin(12) }),
  chest: k.chest(110),
  openChest: k.coffer({ w: 0.62, d: 0.44, h: 40 }, { lid: 'open', filling: k.at(0, 8, k.coinHeap(84)) }),
  coinStack: k.coinStack(5, 30),
  coinHeap: k.coinHeap(110),
  bottle: k.bottle(90),
  tallBottle: k.bottle(90, 'lime', { round: false }),
  pot: k.pot(80),
  basket: k.basket(90, 'straw', [
    k.at(-18, -4, k.fruit(15)),
    k.at(18, -4, k.fruit(15)),
    k.at(0, -10, k.fruit(15)),
  ]),
  gift: k.gift(0.5),
  cart: k.cart(130, 'wood', k.coinHeap(80)),
  candle: [k.candle(60, 'cream', 'gold'), k.at(44, 4, k.candle(40, 'lilac')), k.at(-44, 6, k.candle(28))],
  flame: k.flame(80),
  swirl: k.swirl(70, 120),
  lit: k.lit('lilac', k.crystals(90, 'violet', 4)),
  figure: k.figure(140, { hat: k.hats.straw(33) }),
  dipper: k.dipper(90),
  wizard: k.figure(140, { hat: k.hats.wizard(33), beard: 'milk', dress: 'violet', hair: 'milk' }),
  cat: k.critter(110),
  rabbit: k.critter(100, 'milk', { ears: 'long' }),
  bear: k.critter(110, 'wood', { ears: 'round', tail: false }),
};
// Adds two samples for each body, a closed one and an open one, fourteen in all. The keys are
// joined as they are, so barrel gives barrelCoffer and openbarrelCoffer, with a small b in the
// second. The words "as const" keep the names as exact literals instead of any string, so that the
// compiler can check them against the bodies the kit accepts. The loop has to run before the parts
// are made further down, because those are taken from the record as it is at that moment.
for (const body of ['barrel', 'basket', 'pot', 'egg', 'shell', 'casket', 'drum'] as const) {
  // Every body gets the same block, so that the samples can be compared by their shape alone. It
  // is the size of the open chest above, too. Width and depth are fractions, as in the plans of
  // houses and boxes, while the height is a plain number like 40: the two are not on one scale,
  // and a depth of 44 in place of 0.44 would be a hundred times too much.
  const block = { w: 0.62, d: 0.44, h: 40 };
  // No lid is named here, so this one shows what the kit does by default. The lock is made anew in
  // each pass and has the same size on every body, which shows how it sits on round and on
  // straight fronts.
  standing[`${body}Coffer`] = k.coffer(block, { body, lock: k.lock(20) });
  // The heap of coins goes in as the filling, not as a piece laid on top, so that the kit can
  // place it within the open body. It is moved down by 8, as in the open chest, but is 70 wide
  // instead of 84. This sample has no lock of its own.
  standing[`open${body}Coffer`] = k.coffer(block, { body, lid: 'open', filling: k.at(0, 8, k.coinHeap(70)) });
}
// Puts further samples into the same record, which changes it in place; a name used before would
// silently replace the earlier sample. Where an entry is a list, its pieces are painted in order,
// and a flipped second piece often shows other options beside the first. Numbers that belong
// together: the stair takes 46 and 60 from the lowest storey it leans on, and the red box starts
// at 16, the same height that the runners are given. Change such pairs together.
Object.assign(standing, {
  dragonEgg: k.dragonEgg(90, 'teal', {
    on: k.at(0, 40, k.scales('teal', 90, 100)),
    band: k.gem(7, 'gold'),
  }),
  hatching: k.dragonEgg(90, 'coral', {
    hatching: k.at(0, -14, [k.body(k.circle(0, 0, 28), 'coral'), k.dragonFace(28, 'coral').open]),
  }),
  nest: k.nest(60, [k.at(-18, 0, k.dragonEgg(50, 'lilac')), k.at(20, 4, k.dragonEgg(46, 'mint'))]),
  wing: [
    k.wing(90, 'red'),
    k.at(-10, 0, k.wing(90, 'red', { fingers: 3, hollow: 0.2, web: 'flame' }), { flip: true }),
  ],
  petalWing: [
    k.wing(80, 'violet', { fingers: 5, hollow: -0.35, claws: false }),
    k.at(-10, 0, k.wing(80, 'pine', { fingers: 3, hollow: 0.9, web: 'lime' }), { flip: true }),
  ],
  thorns: k.thorns(
    [
      [-50, -10],
      [0, -40],
      [50, -10],
    ],
    26,
  ),
  conch: k.conch(),
  fins: [k.at(0, -30, k.fin(60)), k.at(0, -30, k.fin(50, 'sky', { notch: 0.5, rays: 3 }), { flip: true })],
  wreck: k.wreck(),
  anchor: k.at(0, -80, k.anchor()),
  storeys: [
    k.storeys(
      [
        [46, 60, { windows: 0, walls: 'lilac' }],
        [38, 44, { windows: 3, walls: 'lilac' }],
        [30, 40, { walls: 'cream', windows: k.at(0, 30, k.bay()) }],
      ],
      k.cone(40, 70, 'violet'),
    ),
    k.stair(46, 60),
    k.at(-74, 4, k.buttress(60, 30, 'lilac')),
    k.at(74, 4, k.buttress(60, 30, 'lilac'), { flip: true }),
  ],
  crookedHouse: k.crookedHouse(
    { w: 0.5, d: 0.5, h: 70 },
    { left: [k.door(24, 38), k.at(0, -54, k.litWindow())], right: k.at(0, -36, k.litWindow()) },
  ),
  graves: [
    k.at(-50, 0, k.grave()),
    k.at(10, 0, k.grave(64, 'stone', { form: 'cross' })),
    k.at(66, 0, k.grave(64, 'iron', { form: 'pointed', lean: 6 })),
  ],
  ironFence: k.ironFence([-60, -20], [20, 26]),
  fur: [
    k.at(-40, -40, k.fur(40)),
    k.at(44, -26, k.fur(26, 20, 'umber')),
    k.furTrim([
      [-40, 20],
      [0, 30],
      [60, 20],
    ]),
  ],
  icicle: [k.at(-20, -70, k.icicle(70)), k.at(20, 0, k.icicle(70, 26, 'sky'), { rotate: 180 })],
  runner: k.runner(),
  runners: [k.runners({ w: 0.7, d: 0.44, z: 16 }), k.box({ w: 0.7, d: 0.44, h: 26, z: 16 }, 'red')],
  flesh: k.at(
    0,
    -30,
    k.flesh(
      [
        [-50, 10, 16],
        [-20, -6, 40],
        [20, 0, 44],
        [50, -24, 24],
      ],
      'teal',
    ),
  ),
  paw: k.paw(50, 'moss'),
  horns: [k.at(-20, 0, k.dragonHorn(60), { flip: true }), k.at(20, 0, k.dragonHorn(60, 'slate', 0.8))],
});
/**
 * These have no ground under them and get an icon of 110 by 110, so there are 55 to each side of
 * (0, 0). Parts that do not have their middle there are moved by hand: the plait of 76 goes up by
 * 38, the leaf of 60 down by 30, half their length each. Faces are only features and need a head
 * first, as large as the face itself, or they would float on nothing; open and closed are the two
 * states of the eyes, and one of them is picked.
 */
const floating: Record<string, k.Art> = {
  dragonFace: [k.body(k.circle(0, 0, 44), 'teal'), k.dragonFace(44, 'teal').open],
  dragonFaceClosed: [k.body(k.circle(0, 0, 44), 'red'), k.dragonFace(44, 'red', { stern: -0.5 }).closed],
  fishFace: [k.body(k.circle(0, 0, 44), 'honey'), k.fishFace(44, 'honey').open],
  hollowFace: [k.body(k.circle(0, 0, 44), 'flame'), k.hollowFace(44).open],
  hollowFace2: [k.body(k.circle(0, 0, 44), 'milk'), k.hollowFace(44, 'ink', { teeth: 1, grin: 0 }).open],
  furryFace: [k.body(k.cloud(0, 0, 52, 48, 12), 'milk'), k.furryFace(44).open],
  eggCap: k.eggCap(70, 'lilac'),
  faceted: k.faceted(k.around(7, 0, 0, 36), 'berry'),
  bee: k.bee(44),
  honeycomb: k.honeycomb(14),
  dwarfCap: k.at(0, 30, k.dwarfCap(40)),
  skull: [
    k.skull(36),
    k.eyes(36).open,
    k.at(0, 10, k.nose(6)),
    k.at(0, 18, k.smile(15, true)),
    k.brows(36, 'timber'),
  ],
  plait: k.at(0, -38, k.plait(76, 'flame')),
  saw: k.at(-45, 0, k.saw()),
  archersBow: k.archersBow(),
  shield: k.shield(70, 'blue', 'silver', k.goldStar(16)),
  roundShield: k.shield(70, 'red', 'iron', undefined, true),
  horn: k.horn(),
  wreath: k.wreath(34, 'leaf', [k.fruit(7), k.blossom(8), k.fruit(7), k.blossom(8)]),
  gear: k.gear(),
  candy: k.candy(),
  egg: k.egg(28, 'sky', 'pink'),
  snowflake: k.snowflake(),
  waterWheel: k.waterWheel(),
  sails: k.sails(46),
  snowCap: k.cap(70),
  leaf: k.at(0, 30, k.leaf(60)),
  blossom: k.blossom(36),
  fruit: k.fruit(34),
  rose: k.rose(32, 'red', true),
  daffodil: k.daffodil(36),
  butterfly: k.butterfly(76),
  woolBall: k.woolBall(32),
  woollyHat: k.at(0, 22, k.woollyHat(36)),
  lights: k.lights([-46, -10], [46, -10]),
  bunch: k.at(0, -34, k.bunch(66)),
  gem: k.gem(36),
  cabochon: k.cabochon(26, 30, 'teal'),
  orb: k.orb(34),
  wheel: k.wheel(38),
  star: k.goldStar(38),
  sparkle: k.sparkle(30),
  sparkles: k.sparkles(36),
  drop: k.at(0, 12, k.waterDrop(24)),
  moon: k.moon(34),
  wings: k.at(0, 20, k.wings(80)),
  heart: k.loveHeart(34),
  coin: k.coin(34),
  book: k.book(60, 'berry', k.goldStar(11)),
  plate: k.plate(46),
  key: k.at(0, -32, k.key(74)),
  scroll: k.scroll(70, 80),
  bow: k.bow(60),
  head: k.head(36),
  longHair: k.head(34, { style: 'long', hair: 'honey', mood: 'laughing' }),
  crown: k.at(0, 12, [k.head(28, { beard: 'milk', hair: 'milk' }), k.hats.crown(28)]),
  cap: k.at(0, 10, [k.head(28, { skin: 'tan' }), k.hats.cap(28)]),
  chef: k.at(0, 16, [k.head(28, { skin: 'umber', hair: 'ink' }), k.hats.chef(28)]),
  pirate: k.at(0, 10, [k.head(28, { mood: 'grumpy', beard: 'copper' }), k.hats.pirate(28)]),
  hand: k.at(-34, -40, k.hand(80)),
  bunting: k.bunting([-50, -10], [50, -10]),
};

/**
 * Makes a drawing of each part and puts part_ before its name, so coin becomes part_coin and the
 * whole catalogue can be asked for by that beginning. The caller says how a part is turned into a
 * drawing, which lets both records share this function. The drawings are made at once, in the
 * order of the record, and an entry added to the record afterwards is not taken in.
 */
const named = (parts: Record<string, k.Art>, make: (part: k.Art) => Drawing) =>
  Object.fromEntries(Object.entries(parts).map(([name, part]) => [`part_${name}`, make(part)]));

/**
 * Must stay below the loop and the additions above, or their samples would be left out. What
 * stands gets a shadow of the same size, 60, whether it is a mushroom or a castle, painted first
 * so that the part covers it; what floats gets none. The floating parts are spread last, so a name
 * used in both records would keep the floating drawing and lose the standing one.
 */
export const parts: Record<string, Drawing> = {
  ...named(standing, (part) => k.unit(k.shadow(0, 2, 60), part)),
  ...named(floating, (part) => k.icon(110, 110, part)),
};

/**
 * Short names for the families below. They cannot be used further up: the records there are filled
 * while the module loads, and reading a const before its line has run throws an error. Each family
 * is a list of six units, the first stage first. Shadows widen as things grow, from 62 to 116 in
 * the manor. Within a unit the order decides what is in front: the chimney comes before its house,
 * so the roof covers its foot, while barrels and bushes come after it and stand before the walls.
 */
const { at, shadow, unit } = k;

/** A plant: it grows taller, fuller, and ends with a glow of its own. */
const roses = [
  unit([shadow(0, 0, 34), k.mound(58, 20), at(0, -16, k.leaves(2, 30, 90))]),
  unit([shadow(0, 0, 40), k.mound(66, 22), at(0, -14, k.flower(62, k.blossom(15, 'rose')))]),
  unit([
    shadow(0, 0, 48),
    k.pot(62, 40, 'clay'),
    at(-8, -40, k.flower(52, k.blossom(17, 'pink'), { sway: -12 })),
    at(8, -40, k.flower(66, k.blossom(21, 'pink'), { sway: 12 })),
  ]),
  unit([
    shadow(0, 0, 66),
    k.bush(126, 96),
    [
      [-36, -56],
      [2, -74],
      [38, -52],
      [-14, -32],
      [20, -26],
    ].map(([x, y]) => at(x!, y!, k.blossom(18, 'pink', { petals: 6 }))),
  ]),
  unit([
    shadow(0, 0, 76),
    k.tree(180, 150, { crown: 'leaf', fruit: k.blossom(17, 'pink', { petals: 6 }), fruits: 9 }),
    at(-34, 12, k.grass(24)),
    at(36, 10, k.tulip(22, 'rose')),
  ]),
  unit([
    k.glow(0, -130, 118, 'rose', 0.55),
    k.patch(80),
    at(-6, 6, k.tree(214, 180, { crown: 'rose', fruit: k.blossom(19, 'berry', { petals: 6 }), fruits: 9 })),
    at(-56, 8, k.fence(3, 'right')),
    at(48, 22, k.bush(40, 32, 'leaf', k.at(0, -4, k.blossom(9, 'rose')))),
    at(0, -130, k.sparkles(96, 90, 6)),
  ]),
];

/** A building: from a heap of material to a manor. */
const manor = [
  unit([shadow(0, 0, 62), at(8, -8, k.log(84)), at(-6, 12, k.log(84)), at(0, -18, k.log(80))]),
  unit([
    shadow(0, 0, 74),
    k.box({ w: 0.62, d: 0.62, h: 14 }, 'stone', { left: k.bricks('stone', 70, 14, 8) }),
    k.scaffold({ w: 0.56, d: 0.56, h: 62, z: 12 }),
    at(56, 14, k.crate(0.2)),
  ]),
  unit([
    shadow(0, 0, 78),
    k.house(
      { w: 0.6, d: 0.6, h: 44 },
      {
        surface: 'planks',
        walls: 'wood',
        roof: 'straw',
        rise: 52,
        left: k.door(),
        right: at(0, -14, k.window(18, 20)),
      },
    ),
    at(-60, 6, k.barrel(30)),
  ]),
  unit([
    shadow(0, 0, 88),
    at(24, -58, k.chimney(50)),
    k.house(
      { w: 0.7, d: 0.6, h: 54 },
      {
        ridge: 'u',
        surface: 'beams',
        walls: 'parchment',
        roof: 'brick',
        rise: 50,
        left: [at(-16, 0, k.door()), at(17, -17, k.window(18, 22, { flowers: 'pink' }))],
        right: at(0, -18, k.window(18, 22)),
      },
    ),
    at(-76, 2, k.bush(36)),
    at(66, 14, k.bush(34)),
  ]),
  unit([
    shadow(0, 0, 100),
    k.house(
      { w: 0.62, d: 0.62, h: 92, u: -0.06, v: -0.06 },
      {
        surface: 'beams',
        roof: 'teal',
        rise: 64,
        left: [at(0, -52, k.window(20, 26, { shutters: 'teal' })), k.door(28, 42)],
        right: [
          at(-12, -52, k.window(16, 24)),
          at(14, -52, k.window(16, 24)),
          at(0, -14, k.window(20, 24, { flowers: 'pink' })),
        ],
      },
    ),
    at(74, 8, k.tower(22, 70, { roof: 'teal', flag: 'gold' })),
    at(-74, 14, k.bush(44)),
    at(0, 40, k.grass(16)),
  ]),
  unit([
    shadow(0, 0, 116),
    at(-76, -18, k.tower(27, 118, { roof: 'berry', flag: 'gold', windows: 2 })),
    at(76, -18, k.tower(27, 118, { roof: 'berry', flag: 'gold', windows: 2 })),
    k.house(
      { w: 0.76, d: 0.76, h: 96 },
      {
        surface: 'bricks',
        walls: 'cream',
        roof: 'berry',
        rise: 82,
        left: [
          at(0, 0, k.door(32, 46, 'timber', 'gold')),
          at(-24, -56, k.window(18, 26)),
          at(2, -58, k.window(18, 26)),
          at(26, -56, k.window(18, 26)),
        ],
        right: [
          at(-24, -56, k.window(18, 26)),
          at(2, -58, k.window(18, 26)),
          at(26, -56, k.window(18, 26)),
          at(0, -14, k.window(22, 26, { flowers: 'pink' })),
        ],
      },
    ),
    at(0, -166, k.flag(46, 'gold')),
    at(-64, 22, k.bush(42)),
    at(66, 22, k.bush(42)),
  ]),
];

/** A magical thing: a rim of light from the first stage on, more light with every one. */
const moonwell = [
  unit([k.lit('lilac', k.stone(44, 30, 'lilac'), at(0, -30, k.sparkle(12)))]),
  unit([k.lit('lilac', k.crystals(62, 'violet', 2), at(18, -56, k.sparkle(10)))]),
  unit([k.lit('lilac', k.crystals(84, 'violet', 5), at(0, -50, k.sparkles(50, 42, 4)))]),
  unit([
    k.lit(
      'lilac',
      k.cylinder(38, 24, 'slate', { on: k.bricks('slate', 90, 40, 11) }),
      k.glow(0, -72, 64, 'violet', 0.7),
      at(0, -70, k.orb(32, 'violet', k.at(0, 2, k.moon(15)))),
    ),
  ]),
  unit([
    k.lit(
      'lilac',
      k.basin(60, 26, 'slate', 'violet'),
      [-1, 1].map((side) => at(side * 62, 4, k.crystals(62, 'water', 3))),
      at(0, -32, k.swirl(56, 74)),
      at(0, -122, [k.glow(0, 0, 60, 'lemon', 0.6), k.moon(32)]),
    ),
  ]),
  unit([
    k.lit(
      'lilac',
      at(0, -150, k.rays(120, 12, 'lilac', 0.4)),
      k.cylinder(84, 16, 'slate', { on: k.bricks('slate', 180, 60, 12) }),
      at(0, -16, k.basin(62, 22, 'silver', 'violet')),
      [-1, 1].map((side) =>
        at(side * 78, 2, [
          k.cylinder(11, 98, 'silver', { line: 3 }),
          at(0, -98, k.cylinder(16, 8, 'gold', { line: 3 })),
          at(0, -122, k.orb(14, 'water')),
        ]),
      ),
      at(0, -36, k.swirl(60, 100)),
      at(0, -162, [k.glow(0, 0, 84, 'lemon', 0.8), k.moon(42)]),
      at(0, -150, k.sparkles(104, 84, 7)),
    ),
  ]),
];

/**
 * Numbers the drawings by their place in the list, counting from 1: the first of the roses becomes
 * family_roses1, the last family_roses6. The order of a list is therefore the order of growth, and
 * a stage put in between shifts the numbers of all that follow. The name given must differ for
 * each family, since all three are spread into one record, where equal keys would replace each
 * other.
 */
const stages = (name: string, drawings: Drawing[]) =>
  Object.fromEntries(drawings.map((drawing, index) => [`${name}${index + 1}`, drawing]));

/** Three families that show how stages grow: `npm run sheet -- samples family_`. */
export const families: Record<string, Drawing> = {
  ...stages('family_roses', roses),
  ...stages('family_manor', manor),
  ...stages('family_moonwell', moonwell),
};
