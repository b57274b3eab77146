/*
 * Defines the families of the first dragon board with the builders bound to the prefix 'dr'.
 * `livingOn` puts them on 'dragonia', and families that the second board shares are given `both`,
 * whose page list takes the place of that default. The table for the second board builds on these
 * codes, for example by adding a generator for `drwood` and by giving `drmagicplant` as a prize,
 * so renaming a code here affects that table too.
 */
import { prize } from '../../prizes/prize.ts';
import { ExpeditionGiftFamily, ExpeditionGrowingFamily, ExpeditionHouseFamily } from '../boardBuilders.ts';
import type { Families } from '../Families.ts';
import type { PageId } from '../Family.ts';
import { SpecialUnitFamily, UnitsShopFamily } from '../mainBuilders.ts';
import { shopTabs } from '../names.ts';
import { ShapeSquare } from '../shapes.ts';
import { boardFamilies, livingOn } from './boardFamilies.ts';

/**
 * The prefix also shapes strings that must match keys below: `resource` gives 'drmagicplant' as
 * its default prize, which is the code of the plant at the end of the table.
 */
const { hero, resource, source, chest, generator, magicPlant, battlePass, portal } = boardFamilies('dr');

/** The second dragon board uses these families too. */
const both: { expeditions: readonly PageId[] } = { expeditions: ['dragonia', 'dragonia2'] };

/**
 * A function, so that each of the four gift codes gets a definition from its own call. `producer`
 * repeats the key `drgiftgenerator` from the table below, and the two must change together. The
 * undefined in the price list holds index 1 open, which keeps 49 at index 2.
 */
const gift = () =>
  ExpeditionGiftFamily({ type: 'drgift', total: 6, producer: 'drgiftgenerator', price: [20, undefined, 49] });

/**
 * The resources and their sources are tuned as pairs: the energy list of a source has as many
 * entries as the total of its resource. `drwood` has a total of 5 and its source lists 4, 6, 8,
 * 10, 12; `drcastle` has 9 and its source runs on to 20. Changing one total calls for a look at
 * the other list.
 */
export function installDragoniaFamilies(families: Families): void {
  // Entries without `both`, such as the dragons, the gifts, `drfactory` and `drrudolf`, are given
  // no page list here and rely on the 'dragonia' passed to `livingOn`. In the others `...both`
  // stands last in its object, so it would also win over an `expeditions` key written earlier in
  // the same literal.
  families.define(
    livingOn('dragonia', {
      dragonblue: hero(2),
      dragongreen: hero(4),
      dragonyellow: hero(6),
      dragonred: hero(7),
      dryeti: hero(8, { landmarkDonor: true }),
      drelf: hero(11),
      dragonpack: hero(1, { tank: 'pack' }),
      dragonruby: hero(4, { type: 'drrubyhero', tank: 'ruby', price: [49] }),
      drwood: resource(5, 2, both),
      drstone: resource(6, 2, both),
      drsapphire: resource(7, 3, both),
      drsled: resource(8, 4, both),
      drcastle: resource(9, 4, both),
      drwoodsource: source('drwood', {
        skipTime: 0,
        mined: [2, 3, 4],
        energy: [4, 6, 8, 10, 12],
        ...both,
      }),
      drstonesource: source('drstone', {
        skipTime: 1,
        mined: [2, 3, 4],
        energy: [4, 6, 8, 10, 12, 14],
        ...both,
      }),
      drsapphiresource: source('drsapphire', {
        skipTime: 2,
        mined: [2, 3, 4],
        energy: [4, 6, 8, 10, 12, 14, 16],
        ...both,
      }),
      drsledsource: source('drsled', {
        skipTime: 2,
        mined: [2, 3, 5],
        energy: [4, 6, 8, 10, 12, 14, 16, 18],
        ...both,
      }),
      drcastlesource: source('drcastle', {
        skipTime: 3,
        mined: [2, 3, 5],
        energy: [4, 6, 8, 10, 12, 14, 16, 18, 20],
        ...both,
      }),
      drstonegenerator: generator('drstone', both),
      drsapphiregenerator: generator('drsapphire', both),
      drsledgenerator: generator('drsled', both),
      drcastlegenerator: generator('drcastle', both),
      drwoodchest: chest('drwoodchest', both),
      drstonechest: chest('drstonechest', both),
      drsapphirechest: chest('drsapphirechest', both),
      drsledchest: chest('drsledchest', both),
      drcastlechest: chest('drcastlechest', both),
      drshopchest: chest('drshopchest', { price: [49, 129, 319], ...both }),
      drfreechest: chest('drfreechest', both),
      drshop: UnitsShopFamily({ tab: shopTabs.UNITS_EXPEDITION_DRAGONIA, ...both }),
      drbattlepass: battlePass(both),
      drgrowing: ExpeditionGrowingFamily({ type: 'drgrowing', energy: [5, 7, 10], ...both }),
      drhouse: ExpeditionHouseFamily({
        type: 'drhouse',
        stages: [
          { timeout: '24 hours', prize: [prize('crystal', 3)] },
          {
            timeout: '6 hours',
            prize: [
              prize('crystal', 3),
              prize('coins', 2),
              prize('drfreechest', 2),
              prize('rubies', 0),
              prize('worker', 4),
            ],
          },
          { timeout: '6 hours', prize: [prize('crystal', 3), prize('coins', 2), prize('drfreechest', 0)] },
        ],
        ...both,
      }),
      drfactory: SpecialUnitFamily({
        important: true,
        pointOfInterest: true,
        movable: false,
        unmergeable: true,
        multicell: ShapeSquare,
        toyfactory: true,
        unitsshop: true,
        tab: shopTabs.UNITS_TOYFACTORY_DRAGONIA,
      }),
      drrudolf: SpecialUnitFamily({ price: 1500, unmergeable: true, pointOfInterest: true, rudolf: true }),
      drgiftaxe: gift(),
      drgiftcuirass: gift(),
      drgifthelm: gift(),
      drgiftshield: gift(),
      drportal: portal(both),
      drgiftgenerator: SpecialUnitFamily({ price: 5222, improver: true }),
      drmagicplant: magicPlant(7, 1, both),
    }),
  );
}
