import { Metha } from '../../framework/core/Metha.ts';
import { type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { Lantern } from '../lantern/Lantern.ts';
import type { LevelGame } from './LevelGame.ts';

const AMOUNTS = [
  ...(['background_clover', 'clover', 'piggyBank', 'exp', 'gold', 'coins', 'lantern', 'stars'] as const),
];

/** What a level brings when it is won, by the types of rewards. Some of it is collected while it is played. */
export type LevelRewards = Partial<Record<(typeof AMOUNTS)[number], number>> & {
  /** By their ids. */
  boosters?: Record<string, number>;
};

/** For a usual level, a hard one and a tricky one. */
type ByDifficulty = readonly [usual: number, hard: number, tricky: number];

const EXP: ByDifficulty = [1, 3, 1];
const GOLD: ByDifficulty = [10, 30, 20];
const BONUS_ROUND_GOLD = 30;
/** What the player needs for the small games of missions. */
const MISSION_ITEMS = new Map<MissionType, ByDifficulty>([
  [missionTypes.TYPE_TREASURE_SEARCH, [1, 3, 2]],
  [missionTypes.TYPE_LEVELPASS, [3, 6, 3]],
]);
const ONE: ByDifficulty = [1, 1, 1];

/** Games whose levels pay gold, as there is something to buy around them. */
const PAYING_METAS: readonly number[] = [
  ...[Metha.HOMEFIX, Metha.SIMPLE, Metha.SHORTMETA, Metha.HOSE, Metha.FARM],
];

function choose(amounts: ByDifficulty, level: Level): number {
  if (level.isHard()) return amounts[1];
  return level.isTricky() ? amounts[2] : amounts[0];
}

function isPaid(level: Level): boolean {
  const { config, meta } = mirvane;
  if (config.type === 'battlefield' || !PAYING_METAS.includes(meta.getType())) return false;
  const { episode } = level;
  const isSpecial = episode.isDailyCup() || episode.isDailyLevel() || episode.isBonusWorldLevel();
  return isSpecial || level.isCurrentLevel() || Boolean(config.editorMode);
}

/** The gold that the level brings whatever happens in it. */
export function getBasicGold(level: Level): number {
  if (level.episode.isBonusRound()) return BONUS_ROUND_GOLD;
  const bringsExp = level.isRegular() && level.isNew() && mirvane.user.expAvailable();
  return isPaid(level) && !bringsExp ? choose(GOLD, level) : 0;
}

/** What the level brings if nothing is collected in it. */
export function createLevelRewards({ level, primaryMission, secondaryMission, basicGold }: LevelGame) {
  const rewards: LevelRewards = {};
  const { piggyBank } = mirvane;
  if (secondaryMission) rewards.clover = 0;
  if (primaryMission)
    rewards.background_clover = choose(MISSION_ITEMS.get(primaryMission.type) ?? ONE, level);
  if (piggyBank?.isActive() && !piggyBank.isFull()) rewards.piggyBank = piggyBank.getAddAmount();
  if (level.isRegular() && level.isNew() && mirvane.user.expAvailable()) rewards.exp = choose(EXP, level);
  if (basicGold) rewards.gold = basicGold;
  const lantern = Lantern.Get();
  if (lantern?.isActive(level)) rewards.lantern = lantern.isFull() ? 0 : 1;
  return rewards;
}

/** As they were when the player left the level; nothing where they were not stored. */
export function readLevelRewards(stored: unknown): LevelRewards | undefined {
  if (!isRecord(stored)) return undefined;
  const read = (record: Record<string, unknown>, names: readonly string[]) => {
    const fields = new RecordFields(record);
    return Object.fromEntries(names.map((name) => [name, Math.max(0, fields.number(name) ?? 0)]));
  };
  const rewards: LevelRewards = read(
    stored,
    AMOUNTS.filter((name) => name in stored),
  );
  if (isRecord(stored.boosters)) rewards.boosters = read(stored.boosters, Object.keys(stored.boosters));
  return rewards;
}
