import type { Competition } from '../../features/missions/competition/Competition.ts';
import {
  optionsForKnockoutGame,
  type SolvedLevel,
} from '../../features/missions/competition/levelCompetitions.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import type { Round } from './RoundResultsComponent.ts';

const ROUNDS = 3;

/** Duels one after another, each in a level of its own. Whoever loses one is out. */
export class Rumble {
  /** Not known before the last duel. */
  outcome: 'win' | 'lose' | undefined;
  private roundId = 0;
  private previousRound: Round | undefined;
  private readonly rivals = mirvane.competitionPlayers.listPlayers(ROUNDS);

  isLastRound(): boolean {
    return this.roundId === ROUNDS - 1;
  }

  /** How the player's rival of this round plays the level. */
  getDuel(level: SolvedLevel): ConstructorParameters<typeof Competition>[0] {
    const { roundId: round, rivals } = this;
    return optionsForKnockoutGame(level, { opponent: rivals[round], round, kind: 'NORMAL_TOURNAMENT' });
  }

  /** The one that the player has just played. */
  getPreviousRound(): Round | undefined {
    return this.previousRound;
  }

  moveNextRound({ competition, outcome }: LevelGame): void {
    const isWon = outcome === 'victory';
    const isLast = this.isLastRound();
    competition?.calcPlace();
    const results = competition ? [...competition.results] : [];
    this.previousRound = {
      ...{ id: this.roundId, isLast, getResults: () => results },
      isWinner: (id) => (id === competition?.player.id) === isWon,
    };
    if (isWon && !isLast) this.roundId++;
    else this.outcome = isWon ? 'win' : 'lose';
  }
}
