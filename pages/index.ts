import { readHostPage } from '../src/boot/config/page.ts';
import { TestAdvert } from '../src/boot/native/TestAdvert.ts';
import { page } from '../src/boot/platform/kits.ts';
import { channel } from '../src/channels/appAdverts.ts';
import { play } from '../src/play.ts';

const config = readHostPage();
const isProduct = config.source === 'ravave';
if (isProduct) page.WebViewAdsPlugin ??= new TestAdvert();
// What the product's own channel brings has come with the page.
await play(config, isProduct ? channel : undefined);
