import { parseInterval } from '../../../engine/util/intervals.ts';
import { Random } from '../../../framework/core/Random.ts';
import { Avatar } from '../../../framework/ui/Avatar.ts';
import { mirvane } from '../../../mirvane.ts';
import { Competition, type CompetitionOptions } from './Competition.ts';
import type { AlgorithmOptions } from './CompetitionAlgorithm.ts';
import type { Competitor } from './Competitor.ts';

/** What a level of words or differences tells of itself. */
export interface SolvedLevel {
  /** The level's number, as the player reads it. */
  level: number;
  /** Nothing of it was played yet. */
  isEmpty: boolean;
  /** Words or differences to be found. */
  items: number;
  kind: 'words' | 'differences';
  /** On the keypad of words. */
  keys: number;
}

const DURATION = parseInterval('3 hours');
const FORCES = [0.5, 0.8, 1.1];

const common = ({ items }: SolvedLevel) => ({
  noPlayerEpisodeCoef: true,
  useRealForce: true,
  bigDistanceLength: 1,
  duration: DURATION,
  maxResult: items,
  step: [1],
});

/** Three rivals in one level. Whoever comes back to it meets the same ones; nothing when there are too few. */
export function optionsForTournament(game: SolvedLevel): CompetitionOptions | undefined {
  const type = 'tournament';
  const saved = Competition.readSaved(type);
  if (!game.isEmpty && saved.level !== game.level) return undefined;
  let players: readonly Competitor[] = saved.results.filter(({ player }) => !player);
  if (game.isEmpty) {
    Competition.CLEAN_SAVED(type);
    const forces = Random.drawnFrom(false, () => Random.shuffle(FORCES));
    players = mirvane.competitionPlayers
      .listPlayers(FORCES.length)
      .map((profile, index) => ({ ...profile, amount: 0, force: forces[index] }));
  }
  if (players.length < FORCES.length) return undefined;
  Avatar.preload(players.flatMap(({ avatar }) => avatar ?? []));
  return {
    type,
    store: true,
    amount: FORCES.length,
    level: game.level,
    lose: false,
    players,
    algo: {
      ...common(game),
      averageProcessTimeout:
        1000 * mirvane.competitionStatistics.getBoardGameWordOpenByKeypadLengthTime(game.keys),
      botAheadPlayerCoef: 0.25,
      botAheadPlayerBigDifferenceCoef: 0.3,
    },
  };
}

/** How hard a duel is, from one that the rival cannot win to a very difficult one. */
export type KnockoutKind =
  | 'OTHER_TOURNAMENT'
  | 'BOT_CANNOT_WIN_TOURNAMENT'
  | 'VERY_EASY_TOURNAMENT'
  | 'EASY_TOURNAMENT'
  | 'NORMAL_TOURNAMENT'
  | 'DIFFICULT_TOURNAMENT'
  | 'VERY_DIFFICULT_TOURNAMENT';

const duel = (
  botAheadPlayerCoef: number,
  playerAheadBotCoef: number,
  botFinishCoef: number,
  time: number,
) => ({
  coefs: { botAheadPlayerCoef, playerAheadBotCoef, botFinishCoef },
  time,
});
const DUELS: Readonly<Record<KnockoutKind, ReturnType<typeof duel>>> = {
  OTHER_TOURNAMENT: duel(0.3, 1.5, 0.5, 1),
  BOT_CANNOT_WIN_TOURNAMENT: duel(0.3, 2, 0, 0.8),
  VERY_EASY_TOURNAMENT: duel(0.3, 2, 0.5, 2.5),
  EASY_TOURNAMENT: duel(0.4, 1, 0.3, 1.3),
  NORMAL_TOURNAMENT: duel(0.5, 1.2, 0.3, 1.1),
  DIFFICULT_TOURNAMENT: duel(0.6, 1.5, 0.5, 0.8),
  VERY_DIFFICULT_TOURNAMENT: duel(0.8, 1.5, 0.5, 0.5),
};
const ROUNDS = [0.6, 0.8, 1];

/** One rival in one level; the next round brings a stronger one. Without any, somebody is made up. */
export function optionsForKnockoutGame(
  game: SolvedLevel,
  {
    opponent,
    round,
    kind,
  }: { opponent?: Pick<Competitor, 'id' | 'name' | 'avatar'>; round: number; kind: KnockoutKind },
): CompetitionOptions {
  const { competitionStatistics: statistics } = mirvane;
  const seconds =
    game.kind === 'words'
      ? statistics.getBoardGameWordOpenByKeypadLengthTime(game.keys)
      : statistics.getOneDifferenceFindTime();
  const { coefs, time } = DUELS[kind];
  const algo: AlgorithmOptions = {
    ...common(game),
    ...coefs,
    averageProcessTimeout: 1000 * Math.floor(seconds * time),
    botAheadPlayerBigDifferenceCoef: 0.5,
    playerAheadBotBigDifferenceCoef: 2,
    offlineProcess: false,
  };
  const players = opponent && [{ ...opponent, amount: 0, force: ROUNDS[round] }];
  return { type: 'knockout', amount: 1, players, algo };
}
