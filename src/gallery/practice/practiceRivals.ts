import { host } from '../../engine/host.ts';
import { Competition } from '../../features/missions/competition/Competition.ts';
import {
  optionsForKnockoutGame,
  optionsForTournament,
  type SolvedLevel,
} from '../../features/missions/competition/levelCompetitions.ts';
import type { Round } from '../../levelgames/rounds/RoundResultsComponent.ts';
import { mirvane } from '../../mirvane.ts';

export type PracticeRivals = 'tournament' | 'knockout';

const NAMES = ['Balthazar Rust', 'Amelie', 'Noor', 'Old Pete', 'Yuki', 'Thistle Green'];
const ROUNDS = 3;
/** They have begun before the player. */
const LEAD = [3, 2, 1];

let kind: PracticeRivals | undefined;
let roundId = 0;
let previous: Round | undefined;

const listProfiles = () =>
  NAMES.map((name, index) => ({ id: `racer${index}`, name, avatar: `#avatars/face_${index + 1}.png` }));

/** Against whom a level is played, if anybody. */
export const practiceRivals = {
  begin(wanted: PracticeRivals): () => void {
    const { config } = mirvane;
    const { regime } = config;
    kind = wanted;
    roundId = 0;
    if (kind === 'knockout') {
      config.regime = 'knockout';
      mirvane.knockout = { isRumble: () => true, getPreviousRound: () => previous };
    }
    return () => {
      kind = undefined;
      previous = undefined;
      config.regime = regime;
      mirvane.knockout = undefined;
    };
  },

  meet(level: SolvedLevel): Competition | undefined {
    if (!kind) return undefined;
    const profiles = listProfiles();
    mirvane.competitionPlayers.replacePlayers(profiles);
    if (kind === 'knockout') {
      const opponent = profiles[roundId]!;
      return new Competition(
        optionsForKnockoutGame(level, { opponent, round: roundId, kind: 'EASY_TOURNAMENT' }),
      );
    }
    const options = optionsForTournament(level);
    const race = options && new Competition(options);
    const rivals = race?.results.filter(({ player }) => !player) ?? [];
    race?.applyScores(
      rivals.map((competitor, index) => ({ competitor, amount: LEAD[index]!, time: host.now() })),
    );
    return race;
  },

  /** The winner goes on to the next round. */
  endRound(competition: Competition, isWon: boolean): void {
    competition.calcPlace();
    const results = [...competition.results];
    previous = {
      ...{ id: roundId, isLast: roundId === ROUNDS - 1, getResults: () => results },
      isWinner: (id) => id === results[0]!.id,
    };
    roundId = isWon ? (roundId + 1) % ROUNDS : 0;
  },
};
