import type { Unit } from '../../map2d/Unit.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Chest } from '../components/Chest.ts';
import type { Customer } from '../components/Customer.ts';
import type { MakesOrder } from '../components/MakesOrder.ts';
import type { Tank } from '../components/Tank.ts';
import type { Telly } from '../components/Telly.ts';
import type { FogBlock } from '../fogs/FogBlock.ts';
import type { Quest } from '../quests/Quest.ts';
import type { Ingredients } from '../save/Harvested.ts';
import type { Worker } from '../workers/Worker.ts';

/** Where a board asks and tells the player something. */
export interface MergeWindows {
  openBuyFog(block: FogBlock): unknown;
  openBuyIngredients(missing: Ingredients): unknown;
  openChest(chest: Chest): unknown;
  /** Asks whether the unit shall be spent for so many others. */
  openConfirmMerge(
    unit: Unit,
    result: UnitReference,
    amount: number,
    answer: (isConfirmed: boolean) => void,
  ): unknown;
  /** What a guest asks for and hands out; without one, all of them. */
  openCustomers(customer?: Customer): unknown;
  openEnergyLottery(): unknown;
  /** Celebrates a reached quest, takes it off the list and hands out its prize. */
  openFinishQuest(quest: Quest, takeOff: () => void): unknown;
  /** Which landmark shall stand in its place. */
  openLandmark(landmark: Unit): unknown;
  /** Begins the next level and hands out its prize. */
  openLevelUp(): unknown;
  openOrders(maker: MakesOrder): unknown;
  openRefillTank(tank: Tank): unknown;
  openSeason(): unknown;
  openSpecialEnergyOffer(): unknown;
  openSpeedUp(worker: Worker): unknown;
  openStartQuest(quests: readonly Quest[]): unknown;
  openUnitsLibrary(unit: UnitReference): unknown;
  openWatchTelly(telly: Telly): unknown;
}

/** Without a scene nobody is asked. */
export function withoutWindows(): MergeWindows {
  return {
    openBuyFog() {},
    openBuyIngredients() {},
    openChest: (chest) => chest.unpack(),
    openConfirmMerge: (_unit, _result, _amount, answer) => answer(true),
    openCustomers: (customer) => customer?.exchange(),
    openEnergyLottery() {},
    openFinishQuest() {},
    openLandmark() {},
    openLevelUp() {},
    openOrders: (maker) => void maker.cook(),
    openRefillTank() {},
    openSeason() {},
    openSpecialEnergyOffer() {},
    openSpeedUp() {},
    openStartQuest() {},
    openUnitsLibrary() {},
    openWatchTelly() {},
  };
}
