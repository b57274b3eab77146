/*
 * Draws the two awnings of the shop and a small border, and offers them as bundles of named
 * frames. An awning is laid up from back to front: plain cloth, stripes cut to its shape, shade,
 * outline, scallops, and at last the pole with its knobs over the upper edge.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

const { body, flat, stroke, times } = k;

/** Awning over a tile of the shop: striped cloth with scallops on a pole. */
function awning(width: number, first: k.Paint, second: k.Paint, trim: k.Paint): Drawing {
  // An odd count makes the first and the last stripe the same colour.
  const [height, count] = [166, 9];
  const step = (width - 16) / count;
  const cloth = k.poly(
    [
      [34, 20],
      [width - 34, 20],
      [width - 8, 118],
      [8, 118],
    ],
    5,
  );
  // Stripes widen towards the bottom: at width 450 from about 42.4 to 48.2. They run from 18 to
  // 120, 2 beyond the cloth at both ends, and the clip cuts them clean.
  const stripe = (index: number) => {
    const top = (width - 68) / count;
    return k.poly([
      [34 + index * top, 18],
      [34 + (index + 1) * top, 18],
      [8 + (index + 1) * step, 120],
      [8 + index * step, 120],
    ]);
  };
  const shade = k.gradient(
    cloth,
    [
      { at: 0, color: k.palette.milk.shine, opacity: 0.4 },
      { at: 0.35, color: k.palette.milk.shine, opacity: 0 },
      { at: 0.8, color: k.palette.ink.line, opacity: 0 },
      { at: 1, color: k.palette.ink.line, opacity: 0.3 },
    ],
    90,
  );
  return k.picture(width, height, [
    flat(cloth, second),
    k.clip(
      cloth,
      times(count, (index) => index % 2 === 0 && flat(stripe(index), first)),
    ),
    shade,
    stroke(cloth, first, 4),
    times(count, (index) => {
      // The same x and the same turn of colours as the stripes, so each scallop carries its stripe
      // on. It starts at 116, 2 above the end of the cloth, to leave no gap, and hangs down to
      // 153.5.
      const x = 8 + index * step;
      return body(
        k.path(`M${x} 116L${x + step} 116C${x + step} 166 ${x} 166 ${x} 116Z`),
        index % 2 ? second : first,
        { line: 3.5, depth: 4 },
      );
    }),
    k.tube(k.line([30, 18], [width - 30, 18]), trim, 14),
    [26, width - 26].map((x) => body(k.circle(x, 18, 13), 'gold', { gloss: true })),
  ]);
}

/**
 * Inset by 1 so that the line, 2 wide, just fits into the 16 by 16 picture.
 */
const frame = k.rect(1, 1, 14, 14);

/** What the theme names beside the windows: the awnings of the shop. */
export const sets: DrawingSet[] = [
  {
    bundle: 'tile_shop',
    frames: {
      marquise_png: awning(450, 'red', 'cream', 'wood'),
      prem_marquise_png: awning(500, 'violet', 'lemon', 'gold'),
    },
  },
  // Shows where a node lies; coloured by the developer tools.
  { bundle: 'dev_resources', frames: { border: k.picture(16, 16, stroke(frame, 'white', 2, 'base')) } },
];
