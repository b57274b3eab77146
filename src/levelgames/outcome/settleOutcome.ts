/*
 * Settles the records when a level ends. settleOutcome first notes how the level was played, then
 * takes the branch for giving up, losing or winning, and at last asks for the save in a microtask,
 * after the synchronous changes. A victory passes through reportVictory, advanceShortMeta and
 * countVictory before the player's level goes up, because they still ask whether this level is his
 * current one or new.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { isKnockoutGame } from '../../boot/shortcuts.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Activity } from '../../features/social/Social.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import type { Level } from '../../levels/Level.ts';
import { AFTER_GAME_FINISH } from '../../levels/placements/moments.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import { Lantern } from '../lantern/Lantern.ts';
import { levelPlot } from '../way/levelPlot.ts';
import { gameHints } from '../words/gameHints.ts';

const { STATS } = EVENTS;
/** Nobody thinks about words for so long: the player was away. */
const LONG_GAME = parseInterval('5 minutes');

/**
 * All that the end of a level changes in the player's records, in one turn: a page that is closed while he still looks at
 * it loses nothing. What follows sees the level as it was played, though the player's place moves on here.
 */
export function settleOutcome(game: LevelGame): void {
  const { level, outcome } = game;
  const { config, knockout, meta, placements, user } = mirvane;
  // Kept from the start, since user.incLevel below depends on it and lastPlay hands it on to
  // whoever asks later.
  const wasCurrent = level.isCurrentLevel();
  level.lastPlay = { isPassed: outcome === 'victory', wasCurrent };
  placements.run(AFTER_GAME_FINISH);
  // Asked before the stake is returned or a life is given, so that neither can change the answer.
  // It is used only after a defeat.
  const isPaid = game.paysWithLives();
  if (outcome === 'gaveUp') game.stake.returnAll();
  else game.giveLife();
  if (level.isRegular()) meta.getMainObject().gamePlayed(outcome, game);
  if (meta.focus === 'KeypadControl') game.parts.words?.resetKeypad();
  // The round moves on before knockout.outcome is read, both for the daily task on the next line
  // and in advanceShortMeta.
  if (game.isRumble()) knockout?.moveNextRound(game);
  if (game.isRumble() && knockout?.outcome === 'win') mirvane.dailyTasks.addProgress('PASS_KNOCKOUT');
  const lantern = Lantern.Get();
  const ownLantern = lantern?.isActive(level) ? lantern : undefined;
  if (outcome === 'gaveUp') ownLantern?.restoreSavedStreak();
  else if (outcome === 'lost') {
    ownLantern?.onLose();
    if (isPaid) mirvane.lives.take();
    // In battles the window of prizes opens after a defeat, too.
    if (config.type === 'battlefield') game.receivePrizes();
  } else {
    ownLantern?.onWin();
    reportVictory(game);
    advanceShortMeta(level);
    // Must come before incLevel, as its daily tasks are for the current level only, and before
    // receivePrizes, as it puts the stars into game.rewards.
    countVictory(game);
    // A level played again leaves the player's place alone, and so does a won duel.
    if (wasCurrent && !isKnockoutGame()) user.incLevel();
    game.receivePrizes();
  }
  levelPlot.oweTalk(level);
  // Everything that was changed here is written together.
  queueMicrotask(() => mirvane.dataLoader.processSaveQueue());
}

/**
 * The time is logged for any level that was won; the rest only for regular levels and those of the
 * bonus world.
 */
function reportVictory({ level, moves, timer }: LevelGame): void {
  const { config } = mirvane;
  const { hash } = level;
  const passedTime = timer.getTime();
  logEvent(STATS.LEVEL_PASSED_TIME, { hash, passedTime });
  if (!level.isRegular() && !level.episode.isBonusWorldLevel()) return;
  // A negative number of moves is not logged, while zero is.
  if (moves >= 0) logEvent(STATS.LEVEL_LEFT_MOVES, { hash, leftMoves: moves });
  // Only in board games can a long time keep the finish out: a win after 6 minutes is left out
  // there, but counts in a match3 game.
  if (config.type !== 'board' || passedTime <= LONG_GAME) logEvent(STATS.LEVEL_FINISH, { hash });
  if (level.isNew() || level.episode.isBonusWorldLevel()) logEvent(STATS.UNIQUE_FINISH, { hash });
}

/** There levels are counted apart from the player's record, and duels only when all are won. */
function advanceShortMeta(level: Level): void {
  const { knockout, mainObjects, meta } = mirvane;
  const shortmeta = meta.getType() === Metha.SHORTMETA ? mainObjects?.shortmeta : undefined;
  if (!shortmeta || !level.isRegular() || (isKnockoutGame() && knockout?.outcome !== 'win')) return;
  shortmeta.multiplyRewards();
  shortmeta.incLevel();
}

/** What is counted beside the levels. */
function countVictory(game: LevelGame): void {
  const { level, parts, rewards } = game;
  const { config, dailyCup, dailyTasks, friends, missionManager, playSession, social } = mirvane;
  const { episode } = level;
  if (level.isCurrentLevel()) {
    dailyTasks.addProgress('PASS_LEVEL');
    if (level.isHard()) dailyTasks.addProgress('PASS_LEVEL_HARD');
  }
  if (episode.isDailyCup() && dailyCup) {
    dailyCup.addAmount(game.getDailyCupStars());
    playSession.set(EVENTS.CUP_PLAYERS + dailyCup.type, true);
    dailyTasks.addProgress('PASS_DAILY_CUP_LEVEL');
  }
  // Winning an old regular level again brings nothing here, but a level of the daily cup counts at
  // every victory.
  if ((level.isRegular() && level.isNew()) || episode.isDailyCup())
    missionManager.dispatchEvent(missionTypes.TYPE_WARDROBE, { amount: 1 });
  if (episode.isBonusWorldLevel())
    missionManager.dispatchEvent(missionTypes.TYPE_BONUS_WORLD, { amount: 1, level });
  if (episode.isDailyLevel()) levelPlot.dailyLevel?.onWin(parts);
  if (config.type === 'board') countWords(game);
  if (parts.match3) {
    const stars = parts.match3.getStars();
    // Stars become a reward under the same condition as the wardrobe event above. The log below
    // takes them for regular levels that are played again, too.
    if ((level.isRegular() && level.isNew()) || episode.isDailyCup()) rewards.stars = stars;
    if (level.isRegular()) logEvent(STATS.LEVEL_STARS, { hash: level.hash, stars });
    const userName = friends?.getPlayer().name;
    const levelNo = level.getHumanReadableNumber();
    const score = parts.match3.getScore();
    // Without a friends service or a name for the player, no activity is sent.
    if (userName) social.sendActivity?.(Activity.LVL_PASSED, { userName, levelNo, score });
  }
  if (rewards.boosters) logEvent(EVENTS.BOOSTER_CELL_RECEIVED);
}

/**
 * The hints are reset and the rewards of words updated after any victory; the place is logged only
 * for a competition on the current level that is no duel. As calcPlace starts at zero, the winner
 * is logged with 1.
 */
function countWords({ competition, level, parts }: LevelGame): void {
  gameHints.reset();
  if (competition && !isKnockoutGame() && level.isCurrentLevel())
    logEvent(`${EVENTS.TOURNAMENT_LEVEL_PLACE}_${competition.calcPlace() + 1}`);
  parts.words?.updateRewards?.();
}
