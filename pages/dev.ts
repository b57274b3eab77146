import { developmentPage } from '../src/boot/config/page.ts';
import { TestStore } from '../src/boot/native/TestStore.ts';
import { page } from '../src/boot/platform/kits.ts';
import { play } from '../src/play.ts';

const { search } = location;
if (/[?&]source=(android|amazon)\b/.test(search)) page.PurchasesPlugin ??= await TestStore.open();
await play(developmentPage(search));
