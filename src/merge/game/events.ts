import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { ShopTab } from '../../units/families/names.ts';
import type { MiningTask } from '../../units/families/StageRecord.ts';

export { BUILD, CLICK_UNIT, HARVEST, PRIZE_HARVESTED } from '../../map2d/gameEvents.ts';
export const MERGE = 'merge';
export const SPAWN = 'spawn';
export const START_BUILDING = 'startbuilding';
export const START_MINING = 'startmining';
export const COMPLETE_MINING = 'completemining';
export const MINE = 'mine';
export const SPEED_UP = 'speedup';
export const OPENCHEST = 'openchest';
export const FEED_HERO = 'feed_hero';
export const FIELD_PLANT = 'field_plant';
export const FIELD_HARVEST = 'field_harvest';
export const REFILL = 'refill';
export const EXCHANGE = 'exchange';
export const BUY_FREE_UNIT = 'buyfreeunit';
export const MISSION_TREE_CLOSED = 'missiontreeclosed';
export const RUDOLF_COMPLETED = 'rudolfcompleted';
export const COMPLETE_ORDER = 'complete_order';
export const OPEN_UNIT = 'open_unit';
export const USE_UP_INSTANT_WORKER = 'use_up_instant_worker';
/** Nothing happens under these names; lessons and hints ask for it by them. */
export const DRAG = 'drag';
export const ENTER_UNITS_SHOP = 'enterunitsshop';
export const OPENFOG = 'openfog';
export const OPENDRAGON = 'opendragon';

declare module '../../map2d/gameEvents.ts' {
  interface GameEvents {
    /** The dragged unit first. */
    [MERGE]: { affected: readonly Unit[] };
    /** What the new unit comes from, unless it flew in from outside the board. */
    [OPENCHEST]: { affected: Unit };
    [FEED_HERO]: { affected: Unit };
    [FIELD_PLANT]: { unit: Unit };
    [FIELD_HARVEST]: { unit: Unit };
    [REFILL]: { affected: Unit };
    [EXCHANGE]: { affected: Unit };
    [BUY_FREE_UNIT]: { tab: ShopTab };
    [MISSION_TREE_CLOSED]: { affected: Unit };
    /** The player takes what he has got for his gifts; the points are what these were worth. */
    [RUDOLF_COMPLETED]: { unit: Unit; points: number };
    [OPENFOG]: { fog: string };
    [OPENDRAGON]: undefined;
    [START_BUILDING]: { affected: Unit };
    [START_MINING]: { unit: Unit };
    /** The task as it was done: what was left of an interrupted one costs nothing. */
    [COMPLETE_MINING]: { unit: Unit; task: MiningTask };
    /** All positions of a source have been mined. */
    [MINE]: { affected: Unit };
    [SPEED_UP]: { affected: Unit };
    [SPAWN]: { unit: Unit; affected?: Unit | Point | readonly Unit[] };
  }
}
