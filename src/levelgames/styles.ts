import { installLevelMessageStyles } from './messages/styles.ts';
import { installLevelOfferStyles } from './offers/styles.ts';
import { installLevelResultStyles } from './result/styles.ts';
import { installLevelStartStyles } from './start/styles.ts';

/** Only games with levels need them. */
export function installLevelGameStyles(): void {
  installLevelOfferStyles();
  installLevelMessageStyles();
  installLevelStartStyles();
  installLevelResultStyles();
}
