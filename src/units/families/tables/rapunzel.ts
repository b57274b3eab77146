/*
 * Registers the units of the two Rapunzel boards in a Families registry. Small local builders fill
 * in the type, totals and other defaults that sources, resources, orders and heroes share. The
 * table calls them under each unit code, and livingOn receives it together with the page
 * 'rapunzel2'. Entries that belong elsewhere carry their own expeditions through the constants
 * both and first. The finished table reaches the registry in a single define call.
 */
import {
  ExpeditionChestFamily,
  ExpeditionSourceFamily,
  RapunzelHeroFamily,
  RapunzelOrderFamily,
  RapunzelResourceFamily,
} from '../boardBuilders.ts';
import type { Families } from '../Families.ts';
import type { FamilyOptions, PageId } from '../Family.ts';
import { SpecialUnitFamily, UnitsShopFamily } from '../mainBuilders.ts';
import { shopTabs } from '../names.ts';
import type { StageRecord } from '../StageRecord.ts';
import { ShapeSquare } from '../shapes.ts';
import { livingOn } from './boardFamilies.ts';

/** Families of the second board unless marked otherwise. */
const both: { expeditions: readonly PageId[] } = { expeditions: ['rapunzel', 'rapunzel2'] };
/**
 * A single page id, where both holds a list; the expeditions option takes either form. Spread by
 * rprapunzel and rpprince.
 */
const first: { expeditions: PageId } = { expeditions: 'rapunzel' };

/**
 * Options are spread last, so a caller can replace any default. source('rpdoll', both) keeps mined
 * [1, 1] and energyByStage [20, 30] and adds two expeditions, while source('rpbat') has the
 * defaults alone.
 */
const source = (resource: string, options: FamilyOptions = {}) =>
  ExpeditionSourceFamily({ type: 'rpsource', resource, mined: [1, 1], energyByStage: [20, 30], ...options });

/**
 * Takes no unit code: what tells rpspider from rpbat is the key in the table, as both calls pass
 * the same values.
 */
const resource = (options: FamilyOptions = {}) =>
  RapunzelResourceFamily({ total: 4, type: 'rpresource', ...options });

/**
 * Has no options parameter, so a change here reaches all four orders alike.
 */
const order = () => RapunzelOrderFamily({ total: 4, type: 'rporder', ...both });

/**
 * landmarkDonor stays true unless a caller overrides it; rprapunzel changes just the page and
 * rpprincehero takes the defaults as they are.
 */
const hero = (options: FamilyOptions = {}) =>
  RapunzelHeroFamily({ total: 8, type: 'rphero', landmarkDonor: true, ...options });

/** A machine that is repaired stage by stage. */
const machine: StageRecord = {
  unmergeable: true,
  movable: false,
  pointOfInterest: true,
  multicell: ShapeSquare,
  climbable: true,
  customer: true,
  campaign: true,
  important: true,
};

export function installRapunzelFamilies(families: Families): void {
  // A source names its resource in a plain string, so the compiler won't notice if rpdoll is
  // renamed as a key but not in source('rpdoll'). The press, crane and doorway pass one and the
  // same machine object; the trolley spreads it into a new one, which keeps hasShowUp off the
  // others.
  families.define(
    livingOn('rapunzel2', {
      rpdollsource: source('rpdoll', both),
      rpchameleonsource: source('rpchameleon', both),
      rpjewelrysource: source('rpjewelry', both),
      rpdresssource: source('rpdress', both),
      rpspidersource: source('rpspider'),
      rpmushroomsource: source('rpmushroom'),
      rpbatsource: source('rpbat'),
      rpdoll: resource(both),
      rpchameleon: resource(both),
      rpjewelry: resource(both),
      rpdress: resource(both),
      rpspider: resource(),
      rpmushroom: resource(),
      rpbat: resource(),
      rpperfume: order(),
      rpcandle: order(),
      rpcomb: order(),
      rpanimals: order(),
      rprapunzel: hero(first),
      rprapuncust: SpecialUnitFamily({ customer: true }, { type: 'rpcustomer', total: 2 }),
      rptelescope: SpecialUnitFamily(
        {
          unmergeable: true,
          pointOfInterest: true,
          customer: true,
          climbable: true,
          campaign: true,
          important: true,
        },
        { type: 'rpcustomer', total: 2 },
      ),
      rpcampaign: SpecialUnitFamily(
        { unmergeable: true, pointOfInterest: true },
        { type: 'campaignorder', total: 7 },
      ),
      rpcentaur: SpecialUnitFamily(
        { unmergeable: true, climbable: true, customer: true, pointOfInterest: true, important: true },
        { type: 'rpcustomer', total: 7, oneViewForStages: true },
      ),
      rppress: SpecialUnitFamily(machine, { type: 'rpcustomer', total: 3 }),
      rpcrane: SpecialUnitFamily(machine, { type: 'rpcustomer', total: 3 }),
      rptrolley: SpecialUnitFamily({ ...machine, hasShowUp: true }, { type: 'rpcustomer', total: 5 }),
      rpdoorway: SpecialUnitFamily(machine, { type: 'rpcustomer', total: 5 }),
      rpprince: SpecialUnitFamily(
        { unmergeable: true, customer: true, important: true },
        { type: 'rpcustomer', ...first },
      ),
      rpprincehero: hero(),
      rpthrone: SpecialUnitFamily(
        {
          unmergeable: true,
          customer: true,
          pointOfInterest: true,
          important: true,
          multicell: ShapeSquare,
        },
        { type: 'rpcustomer', ...both },
      ),
      rpshopchest: ExpeditionChestFamily({
        type: 'rpchest',
        resource: 'rpshopchest',
        total: 1,
        price: [99],
        ...both,
      }),
      rpfreechest: ExpeditionChestFamily({ type: 'rpchest', resource: 'rpfreechest', total: 1, ...both }),
      rpshop: UnitsShopFamily({ tab: shopTabs.UNITS_EXPEDITION_RAPUNZEL, ...both }),
    }),
  );
}
