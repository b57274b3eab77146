import { host } from '../../engine/host.ts';
import { LoadError, request } from '../../engine/request.ts';
import { checkStatus } from '../../engine/util/collections.ts';
import { retryPause } from './retryPause.ts';

const ATTEMPTS = 4;
/** Milliseconds until the browser, which has the scripts by then, is no longer expected to run them. */
const LONGEST_IMPORT = 600_000;
const IMPORTS = /(?:from|import)"(\.\/[\w-]+\.js)"/g;

/** The scripts that the browser has or fetches, each with those that it imports. */
const scripts = new Map<string, Promise<string[]>>();

async function fetchScript(script: string): Promise<string[]> {
  for (let failures = 1; ; failures++)
    try {
      const text = await request('text', script, { isForBrowser: true });
      return Array.from(text.matchAll(IMPORTS), ([, other]) => new URL(other!, script).href);
    } catch (error) {
      if (failures === ATTEMPTS || checkStatus(error, 404)) throw error;
      await new Promise<void>((resolve) => host.setTimeout(resolve, retryPause(failures)));
    }
}

function prepare(script: string): Promise<string[]> {
  let imports = scripts.get(script);
  if (!imports) {
    imports = fetchScript(script);
    scripts.set(script, imports);
    imports.catch(() => scripts.delete(script));
  }
  return imports;
}

/**
 * Many browsers remember that a script did not come and never ask for it again, and none has a limit for one that hangs.
 * So it is imported once it can be had, with all that it imports.
 */
async function importScript(file: string): Promise<unknown> {
  const first = new URL(file, import.meta.url).href;
  const needed = new Set([first]);
  const follow = async (script: string): Promise<void> => {
    const others = (await prepare(script)).filter((other) => !needed.has(other));
    for (const other of others) needed.add(other);
    await Promise.all(others.map(follow));
  };
  await follow(first);
  const tooLong = new Promise((_, reject) => host.setTimeout(() => reject('hangs'), LONGEST_IMPORT));
  try {
    return await Promise.race([import(/* @vite-ignore */ first), tooLong]);
  } catch (error) {
    // The server has answered.
    throw new LoadError(first, 200, error);
  }
}

/** The build has put this in the place of each `import()`, as `scripts/directImports.ts` says. */
export function installImports(): void {
  Object.assign(globalThis, { importScript });
  const there = document.querySelectorAll<HTMLScriptElement | HTMLLinkElement>(
    'script[src], link[rel=modulepreload]',
  );
  for (const file of there) scripts.set('src' in file ? file.src : file.href, Promise.resolve([]));
}
