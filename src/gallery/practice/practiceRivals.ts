/*
 * Decides against whom a practised level is played. begin notes the kind of rivalry in a module
 * variable and returns the function that ends it; until then meet builds a Competition for each
 * level, from the duel of a running knockout or else from the tournament options. Without begin,
 * meet answers undefined.
 */
import { host } from '../../engine/host.ts';
import { Competition } from '../../features/missions/competition/Competition.ts';
import {
  optionsForTournament,
  type SolvedLevel,
} from '../../features/missions/competition/levelCompetitions.ts';
import { mirvane } from '../../mirvane.ts';

export type PracticeRivals = 'tournament' | 'knockout';

const NAMES = ['Balthazar Rust', 'Amelie', 'Noor', 'Old Pete', 'Yuki', 'Thistle Green'];
/** They have begun before the player. */
const LEAD = [3, 2, 1];

let kind: PracticeRivals | undefined;

const listProfiles = () =>
  NAMES.map((name, index) => ({ id: `racer${index}`, name, avatar: `#avatars/face_${index + 1}.png` }));

/** Against whom a level is played, if anybody. */
export const practiceRivals = {
  begin(wanted: PracticeRivals): () => void {
    const { competitionPlayers, config } = mirvane;
    const { regime } = config;
    kind = wanted;
    if (kind === 'knockout') config.regime = 'knockout';
    competitionPlayers.replacePlayers(listProfiles());
    // The regime was read before it was overwritten, so the old one can be put back. Clearing the
    // knockout keeps a later meet from asking it for a duel.
    return () => {
      kind = undefined;
      config.regime = regime;
      mirvane.knockout = undefined;
    };
  },

  meet(level: SolvedLevel): Competition | undefined {
    if (!kind) return undefined;
    if (mirvane.knockout) return new Competition(mirvane.knockout.getDuel(level));
    mirvane.competitionPlayers.replacePlayers(listProfiles());
    const options = optionsForTournament(level);
    const race = options && new Competition(options);
    // Results without a player are the rivals. When the level has no tournament options there is
    // no race, the list is empty and meet returns undefined.
    const rivals = race?.results.filter(({ player }) => !player) ?? [];
    race?.applyScores(
      rivals.map((competitor, index) => ({ competitor, amount: LEAD[index]!, time: host.now() })),
    );
    return race;
  },
};
