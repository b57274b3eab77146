import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

/** A way to the game in a store, beside the game on a wide page. */
const link = (store: string) =>
  k.picture(246, 72, [
    k.at(123, 36, k.body(k.rect(-119, -32, 238, 64, 14), 'pine', { line: 4 })),
    k.at(40, 36, [
      k.body(k.rect(-13, -22, 26, 44, 5), 'iron', { line: 3 }),
      k.flat(k.rect(-9, -16, 18, 29), 'sky', 'light'),
      k.flat(k.circle(0, 17, 2.4), 'iron', 'dark'),
    ]),
    k.at(146, 36, k.letters(store, 30, 'cream', { line: 4 })),
  ]);

const pictures = { amazon_png: link('Amazon'), android_png: link('Android'), ios_png: link('iOS') };

/** The page shows files, and a window the same pictures. */
export const sets: DrawingSet[] = [{ bundle: 'store_links', files: pictures, frames: pictures }];
