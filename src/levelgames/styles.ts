import { installLevelMessageStyles } from './messages/styles.ts';
import { installLevelOfferStyles } from './offers/styles.ts';

/** Only games with levels need them. */
export function installLevelGameStyles(): void {
  installLevelOfferStyles();
  installLevelMessageStyles();
}
