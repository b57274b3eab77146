import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { getLastConsoleMessages } from '../../../boot/native/android.ts';
import { system } from '../../../boot/native/system.ts';
import { offerReload } from '../../../boot/pageNotice.ts';
import { loadingHooks } from '../../../boot/resources/loadingHooks.ts';
import { director } from '../../../engine/Director.ts';
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';
import { formatMessage } from './formatMessage.ts';
import { serialize } from './serialize.ts';

const { DEBUG, STATS } = EVENTS;

export const LOG_ERROR_URL = '/log/';

const TASKS_URL = 'http://127.0.0.1:3201/tasks/finish/';

/** Milliseconds in which a game that runs has drawn something. */
const FRAME_LIMIT = 500;
const MOMENTS = 5;

/** The history keeps it over a reload, and drops it with the page. */
const RESTARTED = 'restartedByError';

/** An error as the page tells it; anything can be thrown. */
interface Thrown {
  stack?: string;
  arguments?: unknown;
}

/**
 * Tells the game's server of errors that nobody has caught, and frees the player whose game stands still after one.
 * It takes the place of the page's own reporter.
 */
export const ErrorHandler = {
  SEND_INTERVAL: '1 hour',
  /** In scripts that are not the game's. */
  IGNORED_ERRORS: [
    'html5.api.gamedistribution.com',
    '/gadgets/js/auth-refresh',
    'safari-extension://',
    'eval (eval at  anonymous  (eval at buildCode (:606:31))',
  ],
  lastSend: 0,
  /** This page was loaded again because of an error. */
  wasRestarted: false,

  /** With the game's script, before the game looks at the history. */
  install(): void {
    this.wasRestarted = Boolean(history.state?.[RESTARTED]);
    window.onerror = (...error) => this.onerror(...error);
  },

  /** Lets the page deal with the error, too. */
  onerror(
    message: string | Event,
    url?: string,
    line?: number,
    column?: number,
    error?: Thrown | null,
  ): boolean {
    const messages = getLastConsoleMessages();
    const report = formatMessage([
      ...(messages ? [`Console: ${messages}`] : []),
      ...(error?.arguments ? [`Arguments: ${error.arguments}`] : []),
      `Message: ${message}`,
      ...(error?.stack ? [] : [`URL: ${url}`]),
      `Line: ${line}`,
      `Column: ${column}`,
      error?.stack ?? `Error: ${serialize(error)}`,
    ]);
    if (this.needIgnore(report)) return false;
    finishTask(report);
    this._onerror(report);
    return false;
  },

  needIgnore(report: string): boolean {
    return this.IGNORED_ERRORS.some((part) => report.includes(part));
  },

  _onerror(report: string): void {
    const now = host.now();
    if (Math.abs(now - this.lastSend) >= parseInterval(this.SEND_INTERVAL)) {
      this.lastSend = now;
      this.send(report);
    }
    if (system.isNative) checkFrames();
  },

  send(report: string): void {
    console.log(report);
    mirvane.restClient?.sendRaw('POST', LOG_ERROR_URL, report);
    logEvent(STATS.ERROR_AMOUNT);
  },
};

/** The page is a task of a worker on this machine: an error ends it. */
function finishTask(result: string): void {
  const { config, restClient } = mirvane;
  const { workerTaskId } = config;
  if (workerTaskId) restClient?.post(TASKS_URL + encodeURIComponent(workerTaskId), { result });
}

let isWatched = false;

/** An app whose game draws nothing after an error gets it going again, or loads it anew. */
function checkFrames(): void {
  if (isWatched || !director.isStarted) return;
  isWatched = true;
  ifStill(
    () => {
      director.pause();
      director.resume();
      ifStill(restart, () => {
        isWatched = false;
        askToRestart();
      });
    },
    () => {
      isWatched = false;
    },
  );
}

/**
 * A hidden app draws nothing either, nor does one whose graphics are away: it is looked at when they are back. While the
 * game is at work, as when it builds a board, no moments pass.
 */
function ifStill(onStill: () => void, onMoved: () => void): void {
  const { environment } = mirvane;
  const { frames } = director;
  const shown = environment.onShowCounter;
  const look = (moments: number) => {
    if (environment.paused) environment.whenShow(() => ifStill(onStill, onMoved));
    else if (!director.canDraw || environment.onShowCounter !== shown)
      host.setTimeout(() => ifStill(onStill, onMoved), FRAME_LIMIT);
    else if (frames !== director.frames) onMoved();
    else if (moments === 0) onStill();
    else host.setTimeout(() => look(moments - 1), FRAME_LIMIT / MOMENTS);
  };
  look(MOMENTS);
}

/** An error of the start itself comes again each time: from the second one on the player decides. */
function restart(): void {
  isWatched = false;
  logEvent(DEBUG.WEBVIEW_ONERROR_RELOAD_SILENT);
  throwAsync('WebView error location reload silent');
  if (ErrorHandler.wasRestarted) {
    offerReload();
    return;
  }
  history.replaceState({ ...history.state, [RESTARTED]: true }, '');
  location.reload();
}

function askToRestart(): void {
  logEvent(DEBUG.WEBVIEW_ONERROR_RELOAD_WINDOW);
  throwAsync('WebView error location reload window');
  mirvane.meta.openAnytime('OnErrorRestartWindow', () =>
    loadingHooks.openRestartWindow({ contentMessage: 'RestartWindow.OnError' }),
  );
}
