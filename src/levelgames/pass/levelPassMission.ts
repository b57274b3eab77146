/*
 * Describes the level pass as data: a ladder of ten rows and the mission record that ties it to
 * LevelPassLogic and its windows. It runs for 7 days in match3 games from level 7. The small
 * helpers above the ladder only give its rows their shape.
 */
import { FORCES } from '../../features/hud/forces/forcesTable.ts';
import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { PassLastChanceWindow } from '../../features/missions/passes/PassLastChanceWindow.ts';
import type { PassLevel } from '../../features/missions/passes/passLevels.ts';
import { seenIn } from '../../features/missions/types/seenIn.ts';
import { missionTypes, semaphores } from '../../framework/core/missionTypes.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';
import { LevelPassLogic } from './LevelPassLogic.ts';
import { LevelPassWindow } from './LevelPassWindow.ts';

const { CELL, LINE, COLOR, COMBO, MOVES, MULTICOLOR } = boosterTypes;

const lives = (unlimitedLives: string): RewardMap => ({ unlimitedLives });
/**
 * The id becomes the key: boosters(COMBO, 3) gives a map with 3 under the id of COMBO.
 */
const boosters = (id: number, amount: number): RewardMap => ({ boosters: { [id]: amount } });
/**
 * The free reward comes before the premium one; both have the same type, so the compiler does not
 * notice when they are swapped.
 */
const level = (goal: number, reward: RewardMap, premiumReward: RewardMap): PassLevel => ({
  ...{ goal, reward, premiumReward },
});

/**
 * Goals rise from 3 to 50. Rewards are taken by a row's position, counted from zero, so a row put
 * in between shifts all those after it.
 */
const levels: readonly PassLevel[] = [
  level(3, lives('30 minutes'), lives('12 hours')),
  level(5, boosters(COMBO, 1), boosters(COMBO, 3)),
  level(8, lives('1 hour'), boosters(CELL, 3)),
  level(12, boosters(MOVES, 1), lives('12 hours')),
  level(15, lives('2 hours'), boosters(LINE, 3)),
  level(20, { exp: 20 }, { gold: 300 }),
  level(25, boosters(MULTICOLOR, 1), boosters(COLOR, 3)),
  level(30, boosters(MOVES, 2), lives('12 hours')),
  level(40, lives('2 hours'), boosters(CELL, 5)),
  level(50, boosters(COLOR, 1), { gold: 500 }),
];

/** A ladder of rewards, up which the stars of won levels lead. */
export const levelPassMission: MissionTypeRow = {
  ...{ type: missionTypes.TYPE_LEVELPASS, name: 'LevelPass', kind: 'pass', duration: '7 days' },
  available: { level: 7, types: 'match3' },
  semaphore: semaphores.SEMAPHORE_PRIMARY,
  ...{ logic: LevelPassLogic, levels, ticketPrice: 750, collectItemName: 'star' },
  ...seenIn((mission) => new LevelPassWindow(mission).open()),
  lastChanceView: (mission) => new PassLastChanceWindow(mission).open(),
  ...{ sideBarJson: 'expedition_buildpass_icon_json', iconForce: FORCES.LEVELPASS.id },
};
