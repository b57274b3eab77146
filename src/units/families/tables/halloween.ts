/*
 * Defines the families of the Halloween board with the builders bound to the prefix 'hl'. No entry
 * is given pages of its own here, so the page comes from `livingOn`. The four resources each have
 * a matching source, chest and generator, tied together by the resource's code.
 */
import { prize } from '../../prizes/prize.ts';
import { ExpeditionGrowingFamily, ExpeditionHouseFamily } from '../boardBuilders.ts';
import type { Families } from '../Families.ts';
import { UnitsShopFamily } from '../mainBuilders.ts';
import { shopTabs } from '../names.ts';
import { boardFamilies, livingOn } from './boardFamilies.ts';

/**
 * With this prefix the default prize of a resource is 'hlmagicplant', which must remain the code
 * of the plant in the table.
 */
const { hero, resource, source, chest, generator, magicPlant, battlePass, portal } = boardFamilies('hl');

/**
 * Shared by all four sources, which differ only in resource and energy.
 */
const mined = [2, 3, 5];

/**
 * Built once when the module loads and used for all three stages of `hlhouse`, so the stages are
 * the same object: changing it for one changes it for all.
 */
const house = {
  timeout: '3 hours',
  prize: [prize('hlfreechest', 2), prize('rubies', 0), prize('coins', 2), prize('crystal', 3)],
};

export function installHalloweenFamilies(families: Families): void {
  // For a resource the first number is the total and the second the starting pass points:
  // `resource(6, 5)` gives `hlgrave` a total of 6 and 5 points, and `hlbat` has 12 and 15.
  families.define(
    livingOn('halloween', {
      hlfranky: hero(2),
      hlwitch: hero(5),
      hlskeleton: hero(8),
      hlscarecrow: hero(10),
      hlpack: hero(1, { tank: 'pack' }),
      hlgrave: resource(6, 5),
      hlcaldron: resource(8, 10),
      hlghost: resource(10, 15),
      hlbat: resource(12, 15),
      hlgravesource: source('hlgrave', { mined, energy: [3, 5, 7, 10, 15] }),
      hlcaldronsource: source('hlcaldron', { mined, energy: [5, 7, 10, 15, 30] }),
      hlghostsource: source('hlghost', { mined, energy: [5, 7, 10, 15, 30] }),
      hlbatsource: source('hlbat', { mined, energy: [5, 7, 10, 15, 30] }),
      hlgravechest: chest('hlgravechest'),
      hlcaldronchest: chest('hlcaldronchest'),
      hlghostchest: chest('hlghostchest'),
      hlbatchest: chest('hlbatchest'),
      hlgravegenerator: generator('hlgrave'),
      hlcaldrongenerator: generator('hlcaldron'),
      hlghostgenerator: generator('hlghost'),
      hlbatgenerator: generator('hlbat'),
      hlshopchest: chest('hlshopchest', { price: [49, 129, 319] }),
      hlfreechest: chest('hlfreechest'),
      hlshop: UnitsShopFamily({ tab: shopTabs.UNITS_EXPEDITION_HALLOWEEN }),
      hlgrowing: ExpeditionGrowingFamily({ type: 'hlgrowing', energy: [5, 7, 10] }),
      hlbattlepass: battlePass(),
      hlhouse: ExpeditionHouseFamily({ type: 'hlhouse', stages: [house, house, house] }),
      hlportal: portal(),
      hlmagicplant: magicPlant(7, 0),
    }),
  );
}
