import { finishReturn } from './finishReturn.ts';
import { hostPage } from './hostPage.ts';
import { LogTimeStart } from './LogTimeStart.ts';

/** What pages of portals do besides: it is part of the page itself, like the script that watches the others. */

/** Milliseconds, from when on a start counts as endless. */
const PATIENCE = 30_000;

const page = globalThis as { logTimeStart?: LogTimeStart; logTimeStartTimeout?: number };

hostPage.mobileOkReturned = finishReturn();
if (!hostPage.mobileOkReturned) {
  const logTimeStart = new LogTimeStart(LogTimeStart.generateId());
  page.logTimeStart = logTimeStart;
  page.logTimeStartTimeout = window.setTimeout(() => {
    delete page.logTimeStartTimeout;
    logTimeStart.save(LogTimeStart.LONG);
  }, PATIENCE);
}
