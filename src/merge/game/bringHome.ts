import { type RewardMap, RewardsList } from '../../framework/rewards/RewardsList.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import { mirvane } from '../../mirvane.ts';
import { readUnits } from '../components/knownUnits.ts';
import type { PocketUnit } from '../pocket/PocketBubble.ts';
import { listUnpaid } from '../quests/QuestsConfig.ts';

/** Is worth as much anywhere. Keys and food stay behind. */
const VALUABLES = ['coins', 'rubies', 'energy'];

/** What the units among these bring that the player can use at home, with what they hold for him. */
export function calcWorth(records: readonly PocketUnit[]): Record<string, number> {
  const worth: Record<string, number> = {};
  const units = records.flatMap((unit) => [unit, ...readUnits(unit.prizes), ...readUnits(unit.extraPrizes)]);
  for (const { code, stage } of units) {
    const value = VALUABLES.includes(code) ? mirvane.families.getStage(code, stage)?.value : undefined;
    if (value) worth[code] = (worth[code] ?? 0) + value;
  }
  return worth;
}

/** A board gives some energy by itself. What is beyond that was won or bought. */
export function bringEnergyHome(slot: string, more = 0): void {
  const { [slot]: store, [SLOT_MAIN]: home } = mirvane.livesBySlots;
  const surplus = Math.max(0, store!.amount - store!.getMaxLives());
  if (surplus > 0) store!.init();
  home!.give(surplus + more);
}

/** The player has never come back to the board: what he owned there is his without a word. */
export function bringGoodsHome(slot: string): void {
  const units = mirvane.unitSavers[slot]!.loadMap().map(({ data }) => data);
  const { energy, ...others } = calcWorth([...units, ...mirvane.pockets[slot]!.listUnits()]);
  bringEnergyHome(slot, energy);
  const climbers = units.filter(({ climbs }) => climbs);
  for (const { wands, ...prize } of [others, ...listUnpaid(slot, climbers)] as RewardMap[])
    new RewardsList(prize).receiveUnseen();
}
