import { host } from '../../engine/host.ts';
import { LoadError } from '../../engine/request.ts';
import { checkStatus } from '../../engine/util/collections.ts';
import { mirvane } from '../../mirvane.ts';
import { loadingHooks } from './loadingHooks.ts';

/** Milliseconds until scripts that did not come are asked for again. */
const RETRY_PAUSE = 10_000;
/** Milliseconds after which a player who waits for one goes on without it. */
const LONGEST_WAIT = 15_000;

/** Answers nothing where the scripts were there, else what is still to be called when they have come. */
export type Late = undefined | Promise<() => unknown>;

interface LateScripts<Module> {
  (use: (module: Module) => unknown): Late;
  /** For what is not worth waiting for. */
  areThere(): boolean;
  /** For what has time: at once, or when they have come by themselves, however long that takes. */
  whenThere(use: (module: Module) => void): void;
}

/** Whoever lets the player wait for scripts asks for them so: he always goes on, with them or without. */
export async function inTime<Result>(scripts: Promise<Result>): Promise<Result> {
  const tooLong = new Promise<never>((_, reject) => {
    host.setTimeout(() => reject(new LoadError('scripts', 0, 'too late')), LONGEST_WAIT);
  });
  try {
    return await Promise.race([scripts, tooLong]);
  } catch (error) {
    const { bundleLoader } = mirvane;
    bundleLoader.isCutOff ||= checkStatus(error, 0);
    const onArrival = () => {
      bundleLoader.isCutOff = false;
    };
    scripts.then(onArrival, () => {});
    throw error;
  }
}

interface Fetch {
  fetch(): Promise<unknown>;
  isWanted(): boolean;
}
const fetches: Fetch[] = [];

/**
 * Scripts that nobody needs in the first minutes. They come after the first board, or with the first who uses them:
 *
 *     const shop = late(() => import('./ShopWindow.ts'));
 *     const openShop = () => shop(({ ShopWindow }) => new ShopWindow().open());
 *
 * `meta` opens such windows as it does all others. What some players never see comes only where it is wanted.
 */
export function late<Module>(load: () => Promise<Module>, isWanted = () => true): LateScripts<Module> {
  let module: Module | undefined;
  let arrive: (module: Module) => void;
  const arrival = new Promise<Module>((resolve) => {
    arrive = resolve;
  });
  const fetch = async () => {
    if (!module) [module] = await Promise.all([load(), loadingHooks.prepareLateScripts()]);
    arrive(module);
    return module;
  };
  fetches.push({ fetch, isWanted });
  const open = (use: (module: Module) => unknown): Late => {
    if (module) {
      use(module);
      return undefined;
    }
    if (mirvane.windows?.foreseen) return undefined;
    return inTime(fetch()).then((loaded) => () => use(loaded));
  };
  const whenThere = (use: (module: Module) => void) => {
    if (module) use(module);
    else void arrival.then(use);
  };
  return Object.assign(open, { areThere: () => module !== undefined, whenThere });
}

/** Fetches all of them, so that a network that is lost later closes nothing. */
export async function fetchLateScripts(failures = 0): Promise<void> {
  try {
    // Each for itself: where one cannot say whether it is wanted, the others come.
    await Promise.all(fetches.map(async ({ fetch, isWanted }) => isWanted() && fetch()));
  } catch (error) {
    console.log('Scripts did not come', error);
    // The network is there, and many browsers remember that an import has failed until the page is loaded again.
    const isLost = error instanceof LoadError && !checkStatus(error, 0);
    if (isLost && failures === 1) loadingHooks.openRestartWindow({ canGoOn: true });
    host.setTimeout(() => fetchLateScripts(failures + Number(isLost)), RETRY_PAUSE);
  }
}
