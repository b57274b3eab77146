/*
 * Registers the units of the Christmas board in a Families registry. Builders from boardFamilies,
 * along with two local helpers and a few shared price lists, produce the entries, and livingOn
 * receives them with the page 'xmas'. No entry sets expeditions of its own, so the page is decided
 * in that one place. Resources, sources, chests and generators form parallel groups tied together
 * by code strings, while generators and gifts are tied by type.
 */
import { prize } from '../../prizes/prize.ts';
import { ExpeditionGiftFamily, ExpeditionGrowingFamily, ExpeditionHouseFamily } from '../boardBuilders.ts';
import type { Families } from '../Families.ts';
import { SpecialUnitFamily, UnitsShopFamily } from '../mainBuilders.ts';
import { shopTabs } from '../names.ts';
import { ShapeSquare } from '../shapes.ts';
import { boardFamilies, livingOn } from './boardFamilies.ts';

/**
 * Only the builders this board uses are pulled out. 'xm' is what its unit codes start with and is
 * not the page id, which is 'xmas'.
 */
const { hero, resource, source, chest, generator, magicPlant, battlePass } = boardFamilies('xm');

/**
 * One array object serves all seven sources, so an in-place change would reprice each of them. The
 * sources differ in skipTime, which climbs from 0 for xmtoy to 3 for the last three, and in mined,
 * whose last number is 4 for the first three and 5 from xmsled on.
 */
const sourcePrice = [5, 10, 15];
/**
 * Shared by the seven resource chests; xmshopchest and xmfreechest state their own prices and are
 * not affected by a change here.
 */
const chestPrice = [3, 6, 9];

/**
 * The prize is given by type, not by code: 'xmgift' is the type that gift() sets on xmgiftball,
 * xmgiftdoll and xmgiftbear, so the string must change in both helpers together. The lower bound
 * of prizeAmount is 0, the upper 2. producer('xmtoy') passes 'xmtoy' on as the generator's code,
 * with the same prize as its siblings.
 */
const producer = (code: string) =>
  generator(code, { prize: { type: 'xmgift', stage: 0 }, prizeAmount: [0, 2] });

/**
 * Six prices for a total of 6, one per place; when the total changes, the list should change with
 * it.
 */
const gift = () => ExpeditionGiftFamily({ type: 'xmgift', total: 6, price: [20, 49, 99, 150, 200, 250] });

/**
 * Builds the complete table first and then hands it over in one define call, so an exception in a
 * builder leaves the registry without any of these entries.
 */
export function installXmasFamilies(families: Families): void {
  // A new resource needs its source, chest and generator beside it, as xmtoy has xmtoysource,
  // xmtoychest and xmtoygenerator. The strings passed to these builders are not checked against
  // the keys. In xmhouse the prizes name xmfreechest, which is a key here too. The plane and the
  // bridge have the same flags except that the bridge is also movable: false.
  families.define(
    livingOn('xmas', {
      xmcookie: hero(2),
      xmsanta: hero(4),
      xmsnowman: hero(6),
      xmdeer: hero(7),
      xmyeti: hero(8),
      xmelf: hero(11, { landmarkDonor: true }),
      xmhunter: hero(12),
      xmpenguin: hero(4, { type: 'xmrubyhero', landmarkDonor: true }),
      xmpack: hero(1, { tank: 'pack' }),
      xmtoy: resource(5, 2),
      xmsocks: resource(5, 2),
      xmcandy: resource(6, 3),
      xmsled: resource(7, 4),
      xmcastle: resource(8, 4),
      xmbread: resource(9, 4),
      xmigloo: resource(10, 4),
      xmtoysource: source('xmtoy', { price: sourcePrice, skipTime: 0, mined: [2, 3, 4] }),
      xmsockssource: source('xmsocks', { price: sourcePrice, skipTime: 1, mined: [2, 3, 4] }),
      xmcandysource: source('xmcandy', { price: sourcePrice, skipTime: 2, mined: [2, 3, 4] }),
      xmsledsource: source('xmsled', { price: sourcePrice, skipTime: 2, mined: [2, 3, 5] }),
      xmcastlesource: source('xmcastle', { price: sourcePrice, skipTime: 3, mined: [2, 3, 5] }),
      xmbreadsource: source('xmbread', { price: sourcePrice, skipTime: 3, mined: [2, 3, 5] }),
      xmigloosource: source('xmigloo', { price: sourcePrice, skipTime: 3, mined: [2, 3, 5] }),
      xmtoychest: chest('xmtoychest', { price: chestPrice }),
      xmsockschest: chest('xmsockschest', { price: chestPrice }),
      xmcandychest: chest('xmcandychest', { price: chestPrice }),
      xmsledchest: chest('xmsledchest', { price: chestPrice }),
      xmcastlechest: chest('xmcastlechest', { price: chestPrice }),
      xmbreadchest: chest('xmbreadchest', { price: chestPrice }),
      xmigloochest: chest('xmigloochest', { price: chestPrice }),
      xmtoygenerator: producer('xmtoy'),
      xmsocksgenerator: producer('xmsocks'),
      xmcandygenerator: producer('xmcandy'),
      xmsledgenerator: producer('xmsled'),
      xmcastlegenerator: producer('xmcastle'),
      xmbreadgenerator: producer('xmbread'),
      xmigloogenerator: producer('xmigloo'),
      xmshopchest: chest('xmshopchest', { price: [49, 129, 319] }),
      xmfreechest: chest('xmfreechest', { price: [1, 3, 9] }),
      xmshop: UnitsShopFamily({ tab: shopTabs.UNITS_EXPEDITION_XMAS }),
      xmmagicplant: magicPlant(7, 1),
      xmbattlepass: battlePass(),
      xmgrowing: ExpeditionGrowingFamily({ type: 'xmgrowing' }),
      xmhouse: ExpeditionHouseFamily({
        type: 'xmhouse',
        price: [100, 300, 500],
        stages: [
          { timeout: '24 hours', prize: [prize('crystal', 3)] },
          {
            timeout: '6 hours',
            prize: [
              prize('crystal', 3),
              prize('coins', 2),
              prize('xmfreechest', 2),
              prize('rubies', 0),
              prize('worker', 4),
            ],
          },
          { timeout: '6 hours', prize: [prize('crystal', 3), prize('coins', 2), prize('xmfreechest', 0)] },
        ],
      }),
      xmfactory: SpecialUnitFamily({
        price: 1000,
        important: true,
        pointOfInterest: true,
        movable: false,
        unmergeable: true,
        multicell: ShapeSquare,
        toyfactory: true,
        unitsshop: true,
        tab: shopTabs.UNITS_TOYFACTORY_XMAS,
      }),
      xmrudolf: SpecialUnitFamily(
        { price: 1500, unmergeable: true, customer: true, multicell: ShapeSquare },
        { type: 'xmcustomer', total: 2 },
      ),
      xmgiftball: gift(),
      xmgiftdoll: gift(),
      xmgiftbear: gift(),
      xmgnome: SpecialUnitFamily(
        { unmergeable: true, climbable: true, customer: true, hasShowUp: true, important: true },
        { type: 'xmcustomer', total: 5, oneViewForStages: true },
      ),
      xmplane: SpecialUnitFamily(
        {
          unmergeable: true,
          pointOfInterest: true,
          multicell: ShapeSquare,
          climbable: true,
          customer: true,
          campaign: true,
          hasShowUp: true,
          important: true,
        },
        { type: 'xmcustomer', total: 5 },
      ),
      xmlamberjack: SpecialUnitFamily({ unmergeable: true, customer: true }, { type: 'xmcustomer' }),
      xmorder: SpecialUnitFamily(
        { unmergeable: true, pointOfInterest: true },
        { type: 'campaignorder', total: 6 },
      ),
      xmbridge: SpecialUnitFamily(
        {
          unmergeable: true,
          multicell: ShapeSquare,
          climbable: true,
          customer: true,
          movable: false,
          campaign: true,
          pointOfInterest: true,
          hasShowUp: true,
          important: true,
        },
        { type: 'xmcustomer', total: 5 },
      ),
    }),
  );
}
