/*
 * Gathers the style installers of the folders for games with levels into a single one. Calling
 * installLevelGameStyles does not add the tables itself but hands addTables to installLate. A new
 * folder with styles needs its import and its call in addTables, or its tables stay out of the
 * shared styles.
 */
import { installLate } from '../boot/base/scaling.ts';
import { installBonusWorldStyles } from './bonusworld/styles.ts';
import { installBoosterStyles } from './boosters/styles.ts';
import { installCloverStyles } from './clovers/styles.ts';
import { installCupStyles } from './cups/styles.ts';
import { installLevelSceneStyles } from './game/styles.ts';
import { installLeagueStyles } from './leagues/styles.ts';
import { installLevelMessageStyles } from './messages/styles.ts';
import { installMiniGameStyles } from './minigames/styles.ts';
import { installLevelOfferStyles } from './offers/styles.ts';
import { installProlongationStyles } from './prolongation/styles.ts';
import { installLevelResultStyles } from './result/styles.ts';
import { installRivalStyles } from './rivals/styles.ts';
import { installRoundStyles } from './rounds/styles.ts';
import { installLevelStartStyles } from './start/styles.ts';
import { installTournamentStyles } from './tournaments/styles.ts';
import { installWardrobeStyles } from './wardrobe/styles.ts';
import { installWayStyles } from './way/styles.ts';

/** Only games with levels need them. */
export const installLevelGameStyles = () => installLate(addTables);

function addTables(): void {
  installLevelSceneStyles();
  installLevelOfferStyles();
  installBoosterStyles();
  installLevelMessageStyles();
  // Copies its tables with Object.assign, so a table that an earlier call has put in under the
  // same name would be replaced as a whole, not merged. Keep the names distinct between folders.
  installLevelStartStyles();
  installLevelResultStyles();
  installProlongationStyles();
  installWayStyles();
  installCupStyles();
  installLeagueStyles();
  installCloverStyles();
  installRivalStyles();
  installRoundStyles();
  installTournamentStyles();
  installWardrobeStyles();
  installBonusWorldStyles();
  installMiniGameStyles();
}
