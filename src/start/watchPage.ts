import type { PageConfig } from '../boot/config/page.ts';
import { noticeTexts } from '../boot/noticeTexts.ts';
import { offerReload, reloadPage, speakingPage } from '../boot/pageNotice.ts';
import { retryPause } from '../boot/resources/retryPause.ts';
import { openFirstPictures } from '../engine/firstPictures.ts';
import { contextOptions, LARGEST_PIXEL_RATIO } from '../engine/render/contextOptions.ts';
import { network, request } from '../engine/request.ts';
import { reportErrors } from './page/reportErrors.ts';
import { watchedPage } from './startWatch.ts';

/**
 * The page's first script. It is part of the page itself, and written for browsers of any age: when the game's own
 * scripts do not arrive or do not run, it tries again or tells the player.
 */

speakingPage.noticeTexts = noticeTexts;
reportErrors();

const ATTEMPTS = 4;
/** Milliseconds until somebody looks after scripts that neither run nor fail. */
const LONGEST_WAIT = 15_000;
/** Milliseconds that slow phones need until the game is there, once they have its scripts. */
const TIME_TO_RUN = 10_000;
/** Loading the page again helps when a script was lost on its way, not when the server has none. */
const RELOADS = 2;

/** The history keeps it over a reload, and drops it with the page. */
interface PageState {
  reloads?: number;
  /** So long the network has taken. */
  patience?: number;
}

const readState = (): PageState => history.state || {};
network.patience = readState().patience;

/** Browsers remember that a script has failed, so that only a new page asks for it again. */
function loadAgain(): void {
  if (watchedPage.isGameThere) return;
  const state = readState();
  const { reloads = 0 } = state;
  if (reloads >= RELOADS) {
    offerReload();
    return;
  }
  state.reloads = reloads + 1;
  state.patience = network.patience;
  history.replaceState(state, '');
  reloadPage();
}

/** By requests of their own, which end, and do not run them. */
function requestScripts(): Promise<unknown> {
  const files = document.querySelectorAll<HTMLScriptElement | HTMLLinkElement>(
    'script[src], link[rel=modulepreload]',
  );
  return Promise.all(
    Array.from(files, (file) =>
      request('text', 'src' in file ? file.src : file.href, { isForBrowser: true }),
    ),
  );
}

/** Waits until all scripts can be had. */
function fetchScripts(failures = 1): void {
  setTimeout(() => {
    requestScripts().then(loadAgain, () => {
      if (failures === ATTEMPTS) offerReload();
      else fetchScripts(failures + 1);
    });
  }, retryPause(failures));
}

function startAnew(): void {
  if (watchedPage.isGameThere) return;
  window.removeEventListener('error', onError, true);
  clearTimeout(hanging);
  fetchScripts();
}

/** The browser would let the next requests for the same files wait for the first. */
function giveUp(): void {
  if (!watchedPage.isGameThere) window.stop();
  startAnew();
}

/** A script that hangs raises no error. Where the others still come it is only the network that is slow. */
const hanging = setTimeout(() => {
  if (!watchedPage.isGameThere) requestScripts().then(() => setTimeout(loadAgain, TIME_TO_RUN), giveUp);
}, LONGEST_WAIT);

function onError({ target }: ErrorEvent): void {
  if (watchedPage.isGameThere) return;
  if (target === window) offerReload();
  else if (target instanceof HTMLScriptElement) startAnew();
}

// Errors of elements are seen only on their way down.
window.addEventListener('error', onError, true);
if (!('noModule' in HTMLScriptElement.prototype))
  document.addEventListener('DOMContentLoaded', () => offerReload());

/** The page has asked for them by links. */
function openPictures(): void {
  if (!('createImageBitmap' in window)) return;
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel=preload][href$=".webp"]');
  openFirstPictures(Array.from(links, ({ href }) => href));
}

/** The browser prepares its graphics while the game's scripts are still on their way. */
function openGraphics(): void {
  const canvas = document.querySelector('canvas');
  if (!canvas) return;
  // In most windows the game fills the whole page. Each change of the size would have the pixels made anew.
  const ratio = Math.min(window.devicePixelRatio || 1, LARGEST_PIXEL_RATIO);
  canvas.width = Math.round(window.innerWidth * ratio);
  canvas.height = Math.round(window.innerHeight * ratio);
  const { ccConfig } = globalThis as { ccConfig?: Partial<PageConfig> };
  canvas.getContext(ccConfig?.renderMode === 1 ? 'webgl' : 'webgl2', contextOptions);
}

/** The browser has to read the player's records from the disk before it can answer. */
function openStorage(): void {
  try {
    localStorage.getItem('');
  } catch {
    // The game tells the player.
  }
}

// The whole page is there by then, and its own picture comes first.
document.addEventListener(
  'readystatechange',
  () =>
    setTimeout(() => {
      openPictures();
      openGraphics();
      openStorage();
    }),
  { once: true },
);
