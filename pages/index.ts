import { productPage } from '../src/boot/config/page.ts';
import { TestAdvert } from '../src/boot/native/TestAdvert.ts';
import { page } from '../src/boot/platform/kits.ts';
import { channel } from '../src/channels/appAdverts.ts';
import { play } from '../src/play.ts';

page.WebViewAdsPlugin ??= new TestAdvert();
await play(productPage(), channel);
