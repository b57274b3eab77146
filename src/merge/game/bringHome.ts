import { RewardsList } from '../../framework/rewards/RewardsList.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

/** Is worth as much anywhere. Keys and food stay behind. */
const VALUABLES = ['coins', 'rubies', 'energy'];

/** What the units among these bring that the player can use at home. */
export function calcWorth(units: readonly UnitReference[]): Record<string, number> {
  const worth: Record<string, number> = {};
  for (const { code, stage } of units) {
    const value = VALUABLES.includes(code) ? mirvane.families.getStage(code, stage)?.value : undefined;
    if (value) worth[code] = (worth[code] ?? 0) + value;
  }
  return worth;
}

/** A board gives some energy by itself. What is beyond that was won or bought. */
export function bringEnergyHome(slot: string): void {
  const { [slot]: store, [SLOT_MAIN]: home } = mirvane.livesBySlots;
  const surplus = store!.amount - store!.getMaxLives();
  if (surplus <= 0) return;
  store!.init();
  home!.give(surplus);
}

/** The player has never come back to the board: what he owned there is his without a word. */
export function bringGoodsHome(slot: string): void {
  bringEnergyHome(slot);
  const units = mirvane.unitSavers[slot]!.loadMap().map(({ data }) => data);
  new RewardsList(calcWorth([...units, ...mirvane.pockets[slot]!.listUnits()])).receiveUnseen();
}
