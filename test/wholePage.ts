/*
 * Runs the game's real start-up and boards in a test, with records in storage and a clock that the
 * test moves. openPage sets up storage, clock and browser globals, creates the services and opens
 * the main board; openBoard changes to another one; closePage stops the game and gives the records
 * back, ready for a next openPage. The current game is kept in the module, so there is one at a
 * time.
 */
import { vi } from 'vitest';
import { deriveConfig } from '../src/boot/config/Config.ts';
import { pageConfig } from '../src/boot/config/page.ts';
import { detectSystem } from '../src/boot/native/system.ts';
import { addBundles, expandManifest } from '../src/boot/resources/bundles.ts';
import { loadOwnChannel } from '../src/channels/loadChannel.ts';
import { host } from '../src/engine/host.ts';
import { PAGES } from '../src/expeditions/travelBook/pages.ts';
import { SocialManager } from '../src/features/social/SocialManager.ts';
import { Random } from '../src/framework/core/Random.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import { installPlacementWindows } from '../src/installPlacementWindows.ts';
import { Episode } from '../src/levels/Episode.ts';
import { Merge } from '../src/merge/game/Merge.ts';
import { mirvane } from '../src/mirvane.ts';
import { services } from '../src/services.ts';
import { createGlobalObjects } from '../src/start/createGlobalObjects.ts';
import { afterAllLoadingFinish, whenAllInitialized } from '../src/start/onStart.ts';
import type { PageId } from '../src/units/families/Family.ts';
import { type TestClock, useTestClock } from './clock.ts';
import type { Records } from './devices.ts';
import { readBoard } from './Newcomer.ts';
import { usePageStorage } from './pageStorage.ts';
import { settled } from './settled.ts';

const main = readBoard('main');
let game: Merge | undefined;

/**
 * Time goes in whole seconds, and 2.5 makes three of them. The timeouts are updated by hand beside
 * the clock, and both must move together.
 */
export function pass(seconds: number): void {
  for (let second = 0; second < seconds; second++) {
    (host as TestClock).advance(1000);
    mirvane.timeouts.update(1);
  }
}

/** As `play` does it, for somebody who has signed in: the records are there after all scripts, and read by the services. */
export async function openPage(records: Records, time?: number): Promise<Merge> {
  // Storage, clock and seed are set before any service exists, so that none of them starts from
  // other values.
  usePageStorage(records);
  useTestClock(time);
  Random.seed(1);
  const address = { search: '', hash: '', host: 'game', href: 'https://game/' };
  vi.stubGlobal('location', address);
  vi.stubGlobal('navigator', { userAgent: 'Firefox' });
  for (const name of Object.keys(mirvane)) Reflect.deleteProperty(mirvane, name);
  mirvane.config = deriveConfig(pageConfig('zelvora', 'facebook'), address);
  detectSystem(mirvane.config, address, {});
  // The channel is the real one but for its social part, which is taken out of a copy.
  mirvane.channel = { ...(await loadOwnChannel('facebook')), social: undefined };
  Object.assign(mirvane, { whenAllInitialized, allInitialized: false });
  // Every board is declared with the size of the main one: the length of its first row by the
  // number of rows.
  const mapSize = { width: main.map[0]!.length, height: main.map.length };
  const board = { urls: {}, jsons: { levels: 'levels' }, mapSize };
  const boards = PAGES.map(({ episode, level }) => [
    `episode_${episode}`,
    { ...board, levelsAmount: level + 1 },
  ]);
  addBundles(expandManifest(Object.fromEntries(boards)));
  installPlacementWindows();
  createGlobalObjects(services);
  const player = { isLoggedIn: () => true, getUserID: () => 'me', getAccessToken: () => 'local-me' };
  // Possible only after createGlobalObjects has made `mirvane.social`, and needed before onLogin,
  // so that whoever asks finds a player who is signed in.
  Object.assign(mirvane.social, player);
  SocialManager.onLogin();
  pass(1);
  afterAllLoadingFinish();
  mirvane.meta.focus = false;
  return openBoard('main');
}

export function openBoard(id: PageId): Merge {
  game?.stop();
  // The page must be available to the player already, or this function throws.
  const page = mirvane.travelBook.listAvailablePages().find((each) => each.id === id)!;
  mirvane.travelBook.setCurrentPage(page);
  const level = new Episode(page.episode, page.level).getLevel(page.level)!;
  // The content read by readBoard takes the place of whatever the level had.
  game = Merge.open(Object.assign(level, { content: readBoard(id) }));
  pass(30);
  return game;
}

export async function closePage(): Promise<Records> {
  // Callbacks of answered promises run first, while the game still stands. The copy is taken last,
  // so that it includes what stopping and flushing write.
  await settled();
  game?.stop();
  DataLoader.flushAll();
  return { ...localStorage } as unknown as Records;
}
