/*
 * Defines the families of the main island and those that other boards share with it. Five
 * installers each hand their entries to `families.define`, and they are separate because the list
 * of tables runs them at different points and marks one of them as debug only. Pages come in two
 * kinds of list: `expeditions` for where a family belongs, and `extraBundles` for further boards
 * that need its pictures. There is no `livingOn` here, so a family that belongs elsewhere too has
 * to name its pages itself, including 'main'.
 */
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import type { PrizeSpec } from '../../prizes/PrizeSpec.ts';
import { prize } from '../../prizes/prize.ts';
import type { Families } from '../Families.ts';
import type { FamilyDefinition, PageId } from '../Family.ts';
import {
  BankFamily,
  BarrelFamily,
  BattlePassPointsFamily,
  BoxFamily,
  ChestFamily,
  CinemaFamily,
  CoinsCupFamily,
  CoinsPlantFamily,
  CustomFamily,
  DecoratorFamily,
  EnergyCupFamily,
  EnergyPlantFamily,
  FruitFamily,
  GeneratorFamily,
  HeroFamily,
  LandMarkUnitFamily,
  MagicPlantFamily,
  MonsterFamily,
  ResourceFamily,
  RubiesPlantFamily,
  RuinsFamily,
  SeasonItemFamily,
  ShipFamily,
  SourceFamily,
  SpecialOfferUnitFamily,
  SpecialUnitFamily,
  TellyFamily,
  UnitsShopFamily,
  ValuableFamily,
  ValuableTreeFamily,
} from '../mainBuilders.ts';
import { CrystalGuideOptions, shopTabs } from '../names.ts';
import { ShapeSquare } from '../shapes.ts';

/** The islands that players travel to, without the farm. */
const travels: readonly PageId[] = [
  'xmas',
  'halloween',
  'dragonia',
  'dragonia2',
  'undersea',
  'undersea2',
  'rapunzel',
  'rapunzel2',
];

/** Boards whose pictures include the magic plant and the trees, which visitors bring along. */
const plantBundles: readonly PageId[] = [
  'halloween',
  'xmas',
  'dragonia',
  'dragonia2',
  'undersea',
  'undersea2',
];

/**
 * The six plant boards plus both Rapunzel boards, eight in all. `treasure` adds 'farm' to a copy
 * and so has nine, while the other chests that name extra bundles use this list as it stands.
 */
const chestBundles: readonly PageId[] = [...plantBundles, 'rapunzel', 'rapunzel2'];

/** The main island, and what it shares with the other boards. */
export function installMainFamilies(families: Families): void {
  // Five entries have a counterpart in `baseFamilies`: wood, stone, bear, knight and hunter. Those
  // are the ones with a `deletedStage`, and each total here is one higher than there, for example
  // 9 against 8 for wood, so check both tables when changing one. In the valuables, `amounts` and
  // `exp` are parallel lists of equal length, 8 for wands, 12 for coins and 8 for rubies; a new
  // stage needs an entry in both. Most amounts are about three times the one before: 10, 30, 90,
  // 270.
  families.define({
    wood: ResourceFamily(9, 'wood', { deletedStage: 5, basicPrice: 7 }),
    stone: ResourceFamily(10, 'stone', { deletedStage: 5, basicPrice: 8 }),
    wagon: ResourceFamily(10, 'wagon', { basicPrice: 9 }),
    bamboo: ResourceFamily(10, 'bamboo'),
    sapphire: ResourceFamily(11, 'sapphire'),
    snow: ResourceFamily(11, 'snow'),
    lava: ResourceFamily(11, 'lava'),
    sand: ResourceFamily(11, 'sand'),
    asia: ResourceFamily(11, 'asia'),

    wheat: FruitFamily({ code: 'wheat', duration: '3 hour' }),
    candies: FruitFamily({ code: 'candies', duration: '4 hour' }),
    apple: FruitFamily({ code: 'apple', duration: '5 hour' }),
    strawberry: FruitFamily({ code: 'strawberry', duration: '3 hour' }),
    mushrooms: FruitFamily({ code: 'mushrooms', duration: '4 hour' }),
    corn: FruitFamily({ code: 'corn', duration: '5 hour' }),

    treasure: ChestFamily('treasure', { price: [7, 18, 40], extraBundles: [...chestBundles, 'farm'] }),
    herochest: ChestFamily('herochest', { price: [14, 35, 95], extraBundles: chestBundles }),
    freechest: ChestFamily('freechest'),
    dailytaskchest: ChestFamily('dailytaskchest'),
    sacks: ChestFamily('sacks', { price: [8, 20, 39], extraBundles: chestBundles }),
    coinsplantchest: ChestFamily('coinsplantchest'),
    rubiesplantchest: ChestFamily('rubiesplantchest'),
    energyplantchest: ChestFamily('energyplantchest'),
    woodchest: ChestFamily('woodchest', { resourceChest: true }),
    stonechest: ChestFamily('stonechest', { resourceChest: true }),
    wagonchest: ChestFamily('wagonchest', { resourceChest: true }),
    bamboochest: ChestFamily('bamboochest', { resourceChest: true }),
    sapphirechest: ChestFamily('sapphirechest', { resourceChest: true }),
    snowchest: ChestFamily('snowchest', { resourceChest: true }),
    lavachest: ChestFamily('lavachest', { resourceChest: true }),
    sandchest: ChestFamily('sandchest', { resourceChest: true }),
    asiachest: ChestFamily('asiachest', { resourceChest: true }),

    wands: ValuableFamily({
      amounts: [5, 15, 45, 135, 405, 1215, 3650, 10950],
      exp: [0, 1, 3, 5, 7, 10, 15, 20],
      collectible: true,
      expeditions: ['farm', 'xmas', 'dragonia2', 'undersea2', 'main', 'rapunzel'],
      extraBundles: ['halloween', 'dragonia', 'dragonia2', 'undersea', 'undersea2', 'rapunzel2'],
    }),
    coins: ValuableFamily({
      amounts: [0, 1, 3, 10, 30, 90, 270, 810, 2430, 7300, 21900, 65700],
      exp: [0, 1, 2, 3, 5, 7, 9, 15, 20, 30, 40, 50],
      collectible: true,
      shineFrom: 4,
      expeditions: 'all',
    }),
    rubies: ValuableFamily({
      amounts: [0, 2, 6, 20, 60, 180, 540, 1620],
      exp: [0, 1, 1, 2, 3, 10, 15, 20],
      collectible: true,
      shineFrom: 2,
      expeditions: 'all',
    }),

    worker: CustomFamily(5, 'custom', {
      price: [1, 3, 10, 33, 75],
      instantWorker: true,
      draggable: true,
      expeditions: [...travels, 'main'],
    }),
    crystal: CustomFamily(4, 'custom', {
      price: [3, 20, 131, 195],
      shine: true,
      draggable: true,
      info: { guide: 'GuideWindow', guideOptions: CrystalGuideOptions },
      expeditions: [
        'xmas',
        'halloween',
        'farm',
        'dragonia',
        'dragonia2',
        'undersea',
        'undersea2',
        'rapunzel',
        'rapunzel2',
        'main',
      ],
    }),

    woodsource: SourceFamily('wood', 0),
    stonesource: SourceFamily('stone', 0),
    wagonsource: SourceFamily('wagon', 1),
    bamboosource: SourceFamily('bamboo', 1),
    sapphiresource: SourceFamily('sapphire', 2),
    snowsource: SourceFamily('snow', 2),
    lavasource: SourceFamily('lava', 3),
    sandsource: SourceFamily('sand', 3),
    asiasource: SourceFamily('asia', 3),

    woodgenerator: GeneratorFamily('wood'),
    stonegenerator: GeneratorFamily('stone'),
    wagongenerator: GeneratorFamily('wagon'),
    bamboogenerator: GeneratorFamily('bamboo'),
    sapphiregenerator: GeneratorFamily('sapphire'),
    snowgenerator: GeneratorFamily('snow'),
    lavagenerator: GeneratorFamily('lava'),
    sandgenerator: GeneratorFamily('sand'),
    asiagenerator: GeneratorFamily('asia'),

    dwarf: HeroFamily(2),
    king: HeroFamily(4),
    bear: HeroFamily(7, { deletedStage: 4 }),
    elf: HeroFamily(7),
    warlock: HeroFamily(8),
    troll: HeroFamily(9),
    knight: HeroFamily(11, { deletedStage: 1 }),
    hunter: HeroFamily(11, { deletedStage: 4 }),
    centaur: HeroFamily(10),
    gnomes: HeroFamily(11),
    shark: HeroFamily(11),
    kraken: MonsterFamily('kraken', { mission: missionTypes.TYPE_KRAKENFEAST }),

    multiCellBody: SpecialUnitFamily({}, { expeditions: 'all' }),
    specialoffer: SpecialOfferUnitFamily({ expeditions: [...travels, 'main'] }),
    decorator: DecoratorFamily([{}], { expeditions: 'all' }),

    magicplant: MagicPlantFamily({
      total: 9,
      type: 'magicplant',
      code: 'magicplant',
      timeout: '2 hours',
      prize: [prize('crystal', 1), prize('crystal', 1, { chance: 0.5 })],
      extraBundles: plantBundles,
    }),
    rubiesplant: RubiesPlantFamily(3),
    coinsplant: CoinsPlantFamily(3),
    energyplant: EnergyPlantFamily(3),
    energytree: valuableTree('energytree', [
      [prize('energy', 1), prize('energy', 1)],
      [
        prize('energy', 1),
        prize('energy', 1),
        prize('energy', 0),
        prize('energy', 0, { chance: 0.5 }),
        prize('energy', 0, { chance: 0.5 }),
      ],
      [prize('energy', 2), prize('energy', 0), prize('energy', 0, { chance: 0.5 })],
    ]),
    coinstree: valuableTree('coinstree', [
      [prize('coins', 4), prize('coins', 3)],
      [prize('coins', 4), prize('coins', 3), prize('coins', 3), prize('coins', 1, { chance: 0.5 })],
      [prize('coins', 4), prize('coins', 4), prize('coins', 2, { chance: 0.5 })],
    ]),

    fruitshop: UnitsShopFamily({ tab: shopTabs.UNITS_FRUIT }),
    resourceshop: UnitsShopFamily({ tab: shopTabs.UNITS_RESOURCE }),
    discountshop: UnitsShopFamily({ tab: shopTabs.UNITS_DISCOUNT }),

    telly: TellyFamily({ expeditions: [...plantBundles, 'main'] }),
    bppointscrystal: BattlePassPointsFamily({ reward: { min: 10, max: 50 } }),
    bppointsstar: BattlePassPointsFamily({ reward: { min: 25, max: 50 }, expeditions: [...travels, 'main'] }),
    barrel: BarrelFamily(),

    // Stands in for units that this version does not know.
    unknown: SpecialUnitFamily(
      { unmergeable: true, movable: false, info: { description: 'Units.unknown.description' } },
      { expeditions: 'all' },
    ),
  });
}

/** The higher the tree, the sooner its fruit is ripe and the longer it lasts. */
function valuableTree(code: string, crops: readonly PrizeSpec[]): FamilyDefinition {
  // Stage 0 is the empty object, so the crop at index 0 belongs to stage 1. The first crop gets '8
  // hours' and a limit of 6, the second '6 hours' and 12, the third '4 hours' and 24. The
  // timeouts, the limits and the crops are matched by index, and the four prices cover the empty
  // stage and three crops. A fourth crop would get undefined for timeout and limit, so all the
  // lists have to grow together. `as const` keeps the flags typed as the literal true instead of
  // boolean.
  return ValuableTreeFamily({
    type: code,
    code,
    price: [14, 35, 95, 240],
    stages: [
      {},
      ...crops.map((crop, index) => ({
        timeout: ['8 hours', '6 hours', '4 hours'][index],
        limit: [6, 12, 24][index],
        prize: crop,
        unmergeable: true as const,
        breakable: true as const,
      })),
    ],
    extraBundles: plantBundles,
  });
}

/**
 * Runs after the Halloween table and before the Christmas one, which gives the ruins and the
 * seasons their place in the lists.
 */
export function installSeasonFamilies(families: Families): void {
  families.define({
    ruins: RuinsFamily({ price: 40, expeditions: [...plantBundles, 'main'] }),
    seasonchest: ChestFamily('seasonchest', {
      price: [13, 17, 75],
      expeditions: ['dragonia2', 'undersea2', 'main'],
    }),
  });
  // Months count from 0, so the codes run from `season0` to `season11`, and the number in the code
  // equals the `month` that is passed on.
  for (let month = 0; month < 12; month++) {
    // One `define` call for each month adds the codes in calendar order, each with a total of 10.
    families.define({ [`season${month}`]: SeasonItemFamily({ month, total: 10 }) });
  }
}

/**
 * These main families come after all the event boards in the list of tables. Moving them into
 * `installMainFamilies` would leave their definitions the same but change their order.
 */
export function installLateMainFamilies(families: Families): void {
  // The lists again go by stage: `energy` has three amounts and three `exp` values, and the two
  // cups and the box have a total of 3 with three prices each. Energy names its pages one by one,
  // since it is left out of 'halloween' and 'farm' and so cannot use `travels`.
  families.define({
    energy: ValuableFamily({
      amounts: [3, 10, 30],
      exp: [0, 1, 2],
      collectible: true,
      expeditions: [
        'xmas',
        'dragonia',
        'dragonia2',
        'undersea',
        'undersea2',
        'rapunzel',
        'rapunzel2',
        'main',
      ],
    }),
    energycup: EnergyCupFamily(3, { price: [30, 91, 270] }),
    coinscup: CoinsCupFamily(3, { price: [9, 27, 52] }),
    caravanbox: BoxFamily(3, { price: [35, 105, 315] }),
    caravanship: ShipFamily(),
    cinema: CinemaFamily(4, {
      tab: shopTabs.UNITS_ADS,
      vip_tab: shopTabs.UNITS_ADS_VIP,
      undecided_tab: shopTabs.UNITS_ADS_UNDECIDED,
    }),
    landmark: LandMarkUnitFamily({
      total: 7,
      type: 'landmark',
      expeditions: ['undersea2', 'rapunzel', 'rapunzel2', 'xmas', 'main'],
    }),
    landmarkspot: SpecialUnitFamily(
      { unmergeable: true, multicell: ShapeSquare, movable: false },
      { type: 'landmarkspot' },
    ),
  });
}

/**
 * Has an installer of its own because its entry in the list of tables is marked `debugOnly`, and
 * that mark applies to a whole installer. The family sets no properties except that it belongs to
 * all pages.
 */
export function installPlaceholderFamily(families: Families): void {
  families.define({ placeholder: SpecialUnitFamily({}, { expeditions: 'all' }) });
}

/**
 * Kept apart so that it can be the last entry in the list of tables, after the debug-only ones;
 * adding a table behind it would take that place away.
 */
export function installBankFamily(families: Families): void {
  families.define({ bank: BankFamily() });
}
