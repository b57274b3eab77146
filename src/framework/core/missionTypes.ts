/** The kinds of missions by their permanent numbers, which stand in saved games. Two kinds of games share one. */
export const missionTypes = {
  TYPE_COMBO: 0,
  TYPE_COLLECT_MARK: 1,
  TYPE_BURN_NEARBY: 2,
  TYPE_LETTER: 3,
  TYPE_TREASURE_SEARCH: 7,
  TYPE_LANTERN: 9,
  TYPE_WARDROBE: 10,
  TYPE_LEVELPASS: 15,
  TYPE_BUILDPASS: 15,
  TYPE_STICKERS_COLLECTION: 18,
  TYPE_BONUS_WORLD: 19,
  TYPE_LIVESFEAST: 20,
  TYPE_SLOT_MACHINE: 21,
  TYPE_SOFTFEAST: 22,
  TYPE_BOOSTTIME: 23,
  TYPE_CHESTTIME: 24,
  TYPE_SALEPASS: 25,
  TYPE_KRAKENFEAST: 26,
  TYPE_SLOT2_PASS: 28,
  TYPE_SLOT1_FEAST: 30,
  TYPE_FARM_EXPEDITION: 31,
  TYPE_DRAGONIA_EXPEDITION: 32,
  TYPE_SLOT2_FEAST: 33,
  TYPE_SLOT1_PASS: 34,
  TYPE_UNDERSEA_EXPEDITION: 40,
  TYPE_CARAVAN: 42,
  TYPE_EXPEDITION_PASS: 44,
  TYPE_EXPEDITION_FEAST: 45,
  TYPE_UNDERSEA2_EXPEDITION: 46,
  TYPE_SNAIL_FEAST: 47,
  TYPE_RAPUNZEL_EXPEDITION: 48,
  TYPE_DRAGONIA2_EXPEDITION: 49,
  TYPE_HALLOWEEN_EXPEDITION: 50,
  TYPE_XMAS_EXPEDITION: 51,
  TYPE_RAPUNZEL2_EXPEDITION: 52,
  TYPE_PERIODIC_PACK: 53,
  TYPE_PERIODIC_SALE: 54,
} as const;

/** Saved missions of these kinds are dropped. */
export const OBSOLETE_TYPES: readonly number[] = [
  4, 5, 6, 8, 11, 12, 13, 14, 16, 17, 27, 29, 35, 36, 37, 38, 39, 41, 43, 19,
];

/** A number, or the text child_parent for a mission that belongs to another one. */
export type MissionType = number | string;

/** Types come as numbers, as their digits, and as keys of records; whatever else comes is none. */
export function readMissionType(value: unknown): MissionType | undefined {
  const text = String(value);
  if (/^\d+$/.test(text)) return Number(text);
  return /^\d+_\d+$/.test(text) ? text : undefined;
}

/** The kind of mission, whether it belongs to another one or not. */
export function getChildType(type: MissionType): number {
  return Number.parseInt(String(type), 10);
}

export function getParentType(type: MissionType): number | undefined {
  const [, parent] = String(type).split('_');
  return parent === undefined ? undefined : Number(parent);
}

export function compoundMissionType(child: MissionType, parent: MissionType): string {
  return `${getChildType(child)}_${parent}`;
}

/** Missions that share a bit never run at the same time. */
export const semaphores = {
  SEMAPHORE_ALWAYS: 0,
  SEMAPHORE_PRIMARY: 1,
  SEMAPHORE_SECONDARY: 2,
  SEMAPHORE_CUSTOM_LANTERN: 4,
  SEMAPHORE_CUSTOM_WARDROBE: 8,
  SEMAPHORE_CUSTOM_SALE: 16,
  SEMAPHORE_CUSTOM_EXPEDITION_SLOT1: 32,
  SEMAPHORE_CUSTOM_EXPEDITION_SLOT2: 64,
  SEMAPHORE_PERIODIC_SALE: 128,
} as const;

/** How long after the end of a mission the next one of the bit may begin. */
export const SEMAPHORE_COOLDOWNS: Readonly<Record<number, string>> = {
  [semaphores.SEMAPHORE_PRIMARY]: '1 hour',
  [semaphores.SEMAPHORE_SECONDARY]: '1 hour',
  [semaphores.SEMAPHORE_CUSTOM_LANTERN]: '5 day',
  [semaphores.SEMAPHORE_CUSTOM_SALE]: '7 day',
  [semaphores.SEMAPHORE_CUSTOM_EXPEDITION_SLOT1]: '0',
  [semaphores.SEMAPHORE_CUSTOM_EXPEDITION_SLOT2]: '0',
  [semaphores.SEMAPHORE_PERIODIC_SALE]: '0',
};
