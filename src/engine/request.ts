import { host, type TimerId } from './host.ts';

/** Why a file did not come. `errorMessage.status` is the server's answer, 0 when there was none. */
export class LoadError extends Error {
  errorMessage: { status: number };

  constructor(
    readonly url: string,
    status: number,
    cause?: unknown,
  ) {
    super(`${url}: ${status || cause}`, { cause });
    this.errorMessage = { status };
  }

  toJSON() {
    return { url: this.url, status: this.errorMessage.status };
  }
}

const SECOND = 1000;
/** After so many seconds in which nothing comes at all a request is given up. */
const PATIENCE = 8;
const MOST_PATIENCE = 32;
/** While other files come, a request may only be queueing behind them: it has so many times as long, up to a limit. */
const IN_QUEUE = 3;
const LONGEST_QUEUE = 48;
/**
 * By the address of the file. Each attempt waits longer than the last, and has an address of its own: the browser may
 * still wait for the answer to the first one, and would let the others wait behind it. One that comes stays in the
 * browser's cache under that address.
 */
const givenUp = new Map<string, { patience: number; address: string }>();
const addNumber = (url: string) => `${url}${url.includes('?') ? '&' : '?'}${host.now()}`;

/** The page's first script and the game are built apart, but share one network. */
export const network = globalThis as {
  arrivals?: number;
  /** What all files are given once one has come so late. */
  patience?: number;
};

/**
 * What the page's links have asked for goes on when the request for it has been given up, and holds up all others:
 * browsers ask a server for only a few files at once.
 */
function dropPreloads(): void {
  globalThis.document?.querySelectorAll('link[rel=preload]').forEach((link) => void link.remove());
}

/**
 * Browsers wait for an answer for minutes, or for ever. Seconds are counted one by one, so that a page that slept gives
 * nothing up when it wakes.
 */
function endWhenSilent(
  request: XMLHttpRequest,
  url: string,
  countReceived: () => number,
): (hasCome?: boolean) => void {
  const limit = Math.max(givenUp.get(url)?.patience ?? 0, network.patience ?? PATIENCE);
  let seen = { all: network.arrivals, own: 0 };
  let silence = 0;
  let delay = 0;
  let clock: TimerId;
  const wait = () => {
    clock = host.setTimeout(() => {
      const now = { all: network.arrivals, own: countReceived() };
      silence = now.all === seen.all ? silence + 1 : 0;
      delay = now.own === seen.own ? delay + 1 : 0;
      seen = now;
      if (silence < limit && delay < Math.min(IN_QUEUE * limit, LONGEST_QUEUE)) {
        wait();
        return;
      }
      givenUp.set(url, { patience: Math.min(2 * limit, MOST_PATIENCE), address: addNumber(url) });
      dropPreloads();
      request.abort();
    }, SECOND);
  };
  wait();
  return (hasCome) => {
    host.clearTimeout(clock);
    if (hasCome && silence >= PATIENCE) network.patience = Math.max(network.patience ?? 0, limit);
  };
}

export interface Formats {
  text: string;
  json: unknown;
  arraybuffer: ArrayBuffer;
}

export interface RequestOptions {
  /** Past the browser's cache. */
  noCache?: boolean;
  /** The browser itself is going to ask for the file, and finds it in its cache then. */
  isForBrowser?: boolean;
  signal?: AbortSignal;
  /** How many bytes are there. */
  onProgress?(loaded: number): void;
}

/**
 * Fetches a file, and comes to an end in any case. Unlike `fetch` it tells how much has come without handing the script
 * every piece: while the game starts, the pieces would wait for its turn.
 */
export function request<Format extends keyof Formats>(
  format: Format,
  url: string,
  { noCache, isForBrowser, signal, onProgress }: RequestOptions = {},
): Promise<Formats[Format]> {
  return new Promise((resolve, reject) => {
    // Whoever opens files may have waited for something else before.
    if (signal?.aborted) throw new LoadError(url, 0, signal.reason);
    const request = new XMLHttpRequest();
    let received = 0;
    const stopWaiting = endWhenSilent(request, url, () => received);
    const fail = () => {
      stopWaiting();
      const status = request.status < 300 ? 0 : request.status;
      reject(new LoadError(url, status, signal?.reason ?? 'unreadable'));
    };
    request.onprogress = ({ loaded }) => {
      received = loaded;
      network.arrivals = (network.arrivals ?? 0) + 1;
      onProgress?.(loaded);
    };
    request.onerror = fail;
    request.onabort = fail;
    // An app's own files come without a status.
    request.onload = () => {
      if (request.status >= 300 || request.response === null) fail();
      else {
        stopWaiting(true);
        resolve(request.response);
      }
    };
    signal?.addEventListener('abort', () => request.abort());
    const address = isForBrowser ? url : (givenUp.get(url)?.address ?? url);
    request.open('GET', noCache ? addNumber(url) : address);
    // Browsers fetch a blob anew, even if a link has asked for it.
    request.responseType = format;
    request.send();
  });
}
