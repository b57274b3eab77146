import { developmentPage } from '../src/boot/config/page.ts';
import { page } from '../src/boot/platform/kits.ts';
import { play } from '../src/play.ts';

const { search } = location;
if (/[?&]source=(android|amazon)\b/.test(search)) {
  // Fetched here alone: what all pages have in common comes with the game itself.
  const { TestStore } = await import('../src/boot/native/TestStore.ts');
  page.PurchasesPlugin ??= await TestStore.open();
  const { installTestSignIns } = await import('../src/channels/apps/TestSignIns.ts');
  installTestSignIns();
}
await play(developmentPage(search));
