/*
 * Collects what leaving the level would cost: a booster, clover of a running secondary mission, a
 * lantern streak and gold above the basic amount. Entries are added in that order, which is the
 * order on the screen. An empty list means there is nothing to warn of, and `Prolongation` relies
 * on that too.
 */
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import { getTableRowIcon } from '../../features/missions/tables/createMissionTable.ts';
import { boosterIcon } from '../boosters/boosterTable.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import { Lantern } from '../lantern/Lantern.ts';

/** Something that the player would lose with the level. */
export interface Break {
  text: string;
  amount: number;
  icon: Picture;
}

const TOURNAMENTS = ['MagicTournament', 'RoseTournament', 'TulpanTournament', 'LetterTournament'];
const goOnFor = composed(TOURNAMENTS, (name) => `AddMovesWindow.mission.${name}`);

export function listBreaks({ basicGold, level, rewards, secondaryMission }: LevelGame): Break[] {
  const breaks: Break[] = [];
  // Just the first key counts, however many boosters there are. Numeric keys come in ascending
  // order, so 3 is taken before 7.
  const [booster] = Object.keys(rewards.boosters ?? {});
  if (booster !== undefined)
    breaks.push({ text: 'AddMovesWindow.booster', amount: 1, icon: boosterIcon(Number(booster)) });
  const { clover = 0, gold = 0 } = rewards;
  // Stays falsy without a secondary mission, which also guards the calls on it below.
  const icon = secondaryMission && getTableRowIcon(secondaryMission.type);
  if (clover > 0 && icon && secondaryMission.isRunning())
    breaks.push({ text: goOnFor(secondaryMission.name), amount: clover, icon });
  const lantern = Lantern.Get();
  const streak = lantern?.isActive(level) ? lantern.getCurrentStreak() : 0;
  if (streak > 0)
    breaks.push({
      text: 'AddMovesWindow.lantern',
      amount: streak,
      icon: frame('level_game', 'lantern_streak_icon'),
    });
  // The basic gold decides whether there is an entry, but the whole sum is shown: 25 against a
  // basic 10 reads 25, not 15.
  if (gold > basicGold)
    breaks.push({
      text: 'AddMovesWindow.collectedGold',
      amount: gold,
      icon: frame('level_game', 'collected_gold_png'),
    });
  return breaks;
}
