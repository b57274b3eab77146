import { productPage } from '../src/boot/config/page.ts';
import { play } from '../src/play.ts';

await play(productPage());
