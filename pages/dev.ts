import { readHostPage } from '../src/boot/config/page.ts';
import { page } from '../src/boot/platform/kits.ts';
import { play } from '../src/play.ts';
import { watchedPage } from '../src/start/startWatch.ts';

const [, source = ''] = /[?&]source=(\w+)/.exec(location.search) ?? [];

/** What surrounds the game on its channel. Fetched here alone: what all pages have in common comes with the game. */
async function surround(): Promise<void> {
  if (source === 'android' || source === 'amazon') {
    const { TestStore } = await import('../src/boot/native/TestStore.ts');
    page.PurchasesPlugin ??= await TestStore.open();
    const { installTestSignIns } = await import('../src/channels/apps/TestSignIns.ts');
    installTestSignIns();
  } else if (source === 'ios') await (await import('../src/channels/testApps/apple.ts')).install();
  else if (source === 'microsoft') (await import('../src/channels/testApps/windows.ts')).install();
  if (source) (await import('../src/channels/testClanCup.ts')).letClansCompete();
}

const APPS: Partial<Record<string, string>> = { ios: 'iOS', microsoft: 'Windows' };
const app = APPS[source];
if (app && window.parent === window) {
  // The game in its frame watches over itself.
  watchedPage.isGameThere = true;
  const { openShell } = await import('../src/channels/testApps/shell.ts');
  openShell(app);
} else {
  await surround();
  await play(readHostPage());
}
