/*
 * Registers the units of the two undersea boards in a Families registry. Most entries come from
 * builders that boardFamilies returns for 'sea'; the rest call the more specialised builders
 * directly. livingOn receives the table with the page 'undersea', and entries for the second
 * board, or for both, say so through their expeditions option. Units refer to each other by code,
 * type or producer strings, so the table has to be read and renamed as a whole.
 */
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { prize } from '../../prizes/prize.ts';
import {
  ExpeditionGiftFamily,
  ExpeditionGrowingFamily,
  ExpeditionHouseFamily,
  type FeedableHeroOptions,
  FeedFruitFamily,
  MissionWindowOpener,
  SnailFeastFamily,
  SnailHouseFamily,
} from '../boardBuilders.ts';
import type { Families } from '../Families.ts';
import type { PageId } from '../Family.ts';
import { SpecialUnitFamily, UnitsShopFamily } from '../mainBuilders.ts';
import { shopTabs } from '../names.ts';
import { ShapeSquare } from '../shapes.ts';
import { boardFamilies, livingOn } from './boardFamilies.ts';

/**
 * The builders are taken out of the returned object and called as plain functions, so they must
 * work without a this. The string 'sea' is separate from the page id 'undersea' passed to
 * livingOn, and codes are still written out in full: walrusruby and underseapack do not start with
 * it.
 */
const { hero, feedableHero, resource, source, chest, generator, magicPlant, battlePass, portal } =
  boardFamilies('sea');

/** Families of the first board unless marked otherwise. */
const both: { expeditions: readonly PageId[] } = { expeditions: ['undersea', 'undersea2'] };
/**
 * Spread last by returningHero, so its callers may override images but cannot move the hero off
 * this page. returningHero(2, 'sealisa', { probability: 0 }) passes images 'sealisa', probability
 * 0 and expeditions 'undersea2'.
 */
const second: { expeditions: PageId } = { expeditions: 'undersea2' };

/**
 * Shared by the eight sources. Each spreads it into a new options object, but that copy is
 * shallow: the mined and energy arrays are the same ones everywhere, so changing one in place for
 * a single source would change it for the others. Override the key after the spread instead.
 */
const mining = { mined: [2, 4, 6], energy: [4, 6, 8, 10, 12, 14] };

/** The heroes of the first board come again to the second one, where they eat. */
const returningHero = (total: number, images: string, options: Partial<FeedableHeroOptions> = {}) =>
  feedableHero(total, { images, ...options, ...second });

/**
 * The undefined keeps its place in the price list: index 0 holds 20, index 1 has no price and
 * index 2 holds 49. Leaving it out would move 49 to index 1. With total 6 the list is shorter than
 * the total, so indexes 3 to 5 read as undefined too. The producer string must match the
 * seagiftgenerator key in the table.
 */
const gift = () =>
  ExpeditionGiftFamily({
    type: 'seagift',
    total: 6,
    producer: 'seagiftgenerator',
    price: [20, undefined, 49],
  });

/**
 * The whole table is built before define is called, so if one builder throws, none of these
 * families reaches the registry.
 */
export function installUnderseaFamilies(families: Families): void {
  // Adding a sea creature takes four matching entries: the resource, its source, its generator and
  // its chest, all with the same expeditions, as seacrab has both and seaturtle has second. Chests
  // repeat their own key as the first argument, so rename the two together. Where a returning hero
  // states a probability, it falls as the total grows, from 0.3 at 4 to 0.05 at 13; sea2lisa, with
  // total 2, is the exception at an explicit 0. The house and strawberry prizes also name table
  // keys such as seafreechest and seamagicplant.
  families.define(
    livingOn('undersea', {
      sealisa: hero(2),
      sealumberjack: hero(4),
      sealittlegirl: hero(6),
      seagranny: hero(7),
      seafisherman: hero(8, { landmarkDonor: true }),
      seascout: hero(11),
      walrusruby: hero(4, { type: 'searubyhero', tank: 'ruby', price: [49] }),
      underseapack: hero(1, { tank: 'pack' }),
      sea2lisa: returningHero(2, 'sealisa', { probability: 0 }),
      sea2lumberjack: returningHero(4, 'sealumberjack', { probability: 0.3 }),
      sea2littlegirl: returningHero(6, 'sealittlegirl', { probability: 0.25 }),
      sea2granny: returningHero(7, 'seagranny', { probability: 0.2 }),
      sea2fisherman: returningHero(8, 'seafisherman', { probability: 0.125, landmarkDonor: true }),
      sea2scout: returningHero(11, 'seascout', { probability: 0.075 }),
      sea2capitannemo: returningHero(13, 'seacapitannemo', { probability: 0.05 }),
      sea2walrusruby: returningHero(4, 'walrusruby', { type: 'searubyhero' }),
      sea2pack: returningHero(1, 'underseapack'),
      seacrab: resource(5, 2, both),
      seafishes: resource(6, 2, both),
      seashark: resource(7, 3, both),
      seaoctopus: resource(8, 4, both),
      seahorse: resource(9, 2, both),
      sealochness: resource(10, 2, second),
      seaturtle: resource(11, 2, second),
      seashrimps: resource(12, 2, second),
      seacrabsource: source('seacrab', { ...mining, ...both }),
      seafishessource: source('seafishes', { ...mining, ...both }),
      seasharksource: source('seashark', { ...mining, ...both }),
      seaoctopussource: source('seaoctopus', { ...mining, ...both }),
      seahorsesource: source('seahorse', { ...mining, ...both }),
      sealochnesssource: source('sealochness', { ...mining, ...second }),
      seaturtlesource: source('seaturtle', { ...mining, ...second }),
      seashrimpssource: source('seashrimps', { ...mining, ...second }),
      seacrabgenerator: generator('seacrab', both),
      seafishesgenerator: generator('seafishes', both),
      seasharkgenerator: generator('seashark', both),
      seaoctopusgenerator: generator('seaoctopus', both),
      seahorsegenerator: generator('seahorse', both),
      sealochnessgenerator: generator('sealochness', second),
      seaturtlegenerator: generator('seaturtle', second),
      seashrimpsgenerator: generator('seashrimps', second),
      seacrabchest: chest('seacrabchest', both),
      seafisheschest: chest('seafisheschest', both),
      seasharkchest: chest('seasharkchest', both),
      seaoctopuschest: chest('seaoctopuschest', both),
      seahorsechest: chest('seahorsechest', both),
      sealochnesschest: chest('sealochnesschest', second),
      seaturtlechest: chest('seaturtlechest', second),
      seashrimpschest: chest('seashrimpschest', second),
      seashopchest: chest('seashopchest', { price: [49, 129, 319], ...both }),
      seafreechest: chest('seafreechest', both),
      seasack: chest('seasack', { price: [49, 99, 149], ...second }),
      seashop: UnitsShopFamily({ tab: shopTabs.UNITS_EXPEDITION_UNDERSEA, ...both }),
      seamagicplant: magicPlant(10, 1, both),
      seabattlepass: battlePass(both),
      seagrowing: ExpeditionGrowingFamily({ type: 'seagrowing' }),
      seahouse: ExpeditionHouseFamily({
        type: 'seahouse',
        stages: [
          { timeout: '24 hours', prize: [prize('crystal', 3)] },
          {
            timeout: '6 hours',
            prize: [
              prize('crystal', 3),
              prize('coins', 2),
              prize('seafreechest', 2),
              prize('rubies', 0),
              prize('worker', 4),
            ],
          },
          { timeout: '6 hours', prize: [prize('crystal', 3), prize('coins', 2), prize('seafreechest', 0)] },
        ],
        ...both,
      }),
      seafactory: SpecialUnitFamily({
        important: true,
        pointOfInterest: true,
        movable: false,
        unmergeable: true,
        multicell: ShapeSquare,
        toyfactory: true,
        unitsshop: true,
        tab: shopTabs.UNITS_TOYFACTORY_UNDERSEA,
      }),
      searudolf: SpecialUnitFamily({ price: 1500, unmergeable: true, pointOfInterest: true, rudolf: true }),
      seaanchor: gift(),
      seawheel: gift(),
      seaspyglass: gift(),
      seapiratehook: gift(),
      seaportal: portal(both),
      seagiftgenerator: SpecialUnitFamily({ price: 5222, improver: true }),
      seasnail: SnailFeastFamily({
        type: 'snailfeast',
        total: 16,
        missionType: missionTypes.TYPE_UNDERSEA2_EXPEDITION,
        ...second,
      }),
      seatournament: MissionWindowOpener({
        type: 'seatournament',
        total: 1,
        mission: missionTypes.TYPE_SNAIL_FEAST,
        multicell: ShapeSquare,
        ...second,
      }),
      seastrawberry: FeedFruitFamily({
        type: 'seafruit',
        code: 'seastrawberry',
        duration: '6 hour',
        prize: [prize('seastrawberry', 4, { amount: [4, 6] }), prize('seamagicplant', 0, { chance: 0.5 })],
        ...second,
      }),
      seasnailhouse: SnailHouseFamily({
        amount: 5,
        maxStage: 10,
        prize: { code: 'seasnail' },
        missionType: missionTypes.TYPE_UNDERSEA2_EXPEDITION,
        ...second,
      }),
    }),
  );
}
