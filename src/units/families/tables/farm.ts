/*
 * Defines the farm's families in two separate installers, both of which put their entries on the
 * 'farm' page through `livingOn`. The plain goods and the buildings come from lists of codes,
 * since their entries differ in nothing but the code, while sources, heroes, chests and the shop
 * are written out. The second installer adds the match-3 units, so that they can take a later
 * place in the order of families.
 */
import { ExpeditionChestFamily, ExpeditionMatch3CellFamily } from '../boardBuilders.ts';
import type { Families } from '../Families.ts';
import {
  FarmBuildingFamily,
  FarmFieldFamily,
  FarmHeroFamily,
  FarmResourceFamily,
  FarmSourceFamily,
} from '../farmBuilders.ts';
import { SpecialUnitFamily, UnitsShopFamily } from '../mainBuilders.ts';
import { shopTabs } from '../names.ts';
import { ShapeSquare } from '../shapes.ts';
import { livingOn } from './boardFamilies.ts';

/**
 * Each code becomes a key with a `FarmResourceFamily()` that takes no arguments, so adding a good
 * means adding a string. The sources below name 'fmwood', 'fmiron' and 'fmcoal' again and need
 * these spellings.
 */
const goods = [
  'fmwheat',
  'fmcorn',
  'fmcarrot',
  'fmwood',
  'fmiron',
  'fmcoal',
  'fmdiamond',
  'fmbread',
  'fmpizza',
  'fmcookie',
  'fmchickenfeed',
  'fmcowfeed',
  'fmsheepfeed',
  'fmeggs',
  'fmmilk',
  'fmwool',
  'fmnails',
  'fmhammer',
  'fmneedle',
  'fmcogwheel',
  'fmtimber',
  'fmtable',
  'fmbarrel',
  'fmcheese',
  'fmbutter',
  'fmyogurt',
  'fmicecream',
  'fmshirt',
  'fmcoat',
  'fmhat',
  'fmtaco',
  'fmsalad',
  'fmpasta',
  'fmomlette',
  'fmcarrotmix',
  'fmcheesesoup',
];

/**
 * The code is used twice for each building, as the key and as the `factory` option, so the two
 * cannot drift apart.
 */
const buildings = [
  'fmmine',
  'fmbakery',
  'fmfeedmill',
  'fmanimalfarm',
  'fmsmithy',
  'fmsawmill',
  'fmdairy',
  'fmtextilefactory',
  'fmrestaurant',
  'fmcafe',
];

export function installFarmFamilies(families: Families): void {
  // The spreads keep the order of their lists. If a code in a list were also written out further
  // down, the later entry would replace the value but keep the earlier position.
  families.define(
    livingOn('farm', {
      ...Object.fromEntries(goods.map((code) => [code, FarmResourceFamily()])),
      fmwoodsource: FarmSourceFamily({ resource: 'fmwood', growing: true }),
      fmironsource: FarmSourceFamily({ resource: 'fmiron' }),
      fmcoalsource: FarmSourceFamily({ resource: 'fmcoal' }),
      fmfield: FarmFieldFamily(),
      ...Object.fromEntries(buildings.map((factory) => [factory, FarmBuildingFamily({ factory })])),
      fmking: FarmHeroFamily(1),
      fmbear: FarmHeroFamily(3),
      fmelf: FarmHeroFamily(4),
      fmwarlock: FarmHeroFamily(5),
      fmtroll: FarmHeroFamily(6),
      fmknight: FarmHeroFamily(7),
      fmshopchest: ExpeditionChestFamily({ type: 'fmchest', resource: 'fmshopchest' }),
      fmfreechest: ExpeditionChestFamily({ type: 'fmchest', resource: 'fmfreechest' }),
      fmshop: UnitsShopFamily({ tab: shopTabs.UNITS_EXPEDITION_FARM, multicell: ShapeSquare }),
    }),
  );
}

export function installMatch3Families(families: Families): void {
  // Called once for each colour, so the five cells share a type and settings and differ only in
  // their codes.
  const cell = () => ExpeditionMatch3CellFamily({ type: 'match3cell' });
  families.define(
    livingOn('farm', {
      match3factory: SpecialUnitFamily({
        important: true,
        pointOfInterest: true,
        movable: false,
        unmergeable: true,
        multicell: ShapeSquare,
        match3factory: true,
        preferredEarthType: 'match3',
      }),
      match3green: cell(),
      match3yellow: cell(),
      match3pink: cell(),
      match3red: cell(),
      match3purple: cell(),
    }),
  );
}
