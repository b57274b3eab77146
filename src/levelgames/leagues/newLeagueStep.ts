import { mirvane } from '../../mirvane.ts';
import type { OutcomeStep } from '../outcome/outcomeSteps.ts';
import { LeadersWindow } from './LeadersWindow.ts';
import { NewLeagueWindow } from './NewLeagueWindow.ts';

/** The level has moved the player up: he hears of it, and sees among whom he plays now. */
export const NewLeagueWindowAction: OutcomeStep = ({ game }, done) => {
  const { flags, meta, user } = mirvane;
  if (!user.isLeagueChanged || flags.norest || game.outcome !== 'victory') {
    done();
    return;
  }
  user.isLeagueChanged = false;
  meta.openWindow(
    () => meta.openWindow(done, () => new LeadersWindow().open()),
    () => new NewLeagueWindow().open(),
  );
};
