import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

const { at, body, flat, stroke, times } = k;

/** Awning over a tile of the shop: striped cloth with scallops on a pole. */
function awning(width: number, first: k.Paint, second: k.Paint, trim: k.Paint): Drawing {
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

/** Fir twigs under snow with baubles, hung along an edge from (0, 0) to the right. */
function fir(width: number, height: number, baubles: k.Paint[]): Drawing {
  const count = Math.round(width / 20);
  const sag = (part: number) => Math.sin(part * Math.PI) * height * 0.2;
  return k.picture(width, height, [
    times(count, (index) => {
      const part = (index + 0.5) / count;
      const size = height * 0.36;
      return at(14 + part * (width - 28), height * 0.34 + sag(part), [
        at(0, 0, k.leaf(size, size * 0.4, index % 2 ? 'pine' : 'leaf'), {
          rotate: 140 + ((index * 37) % 80),
        }),
        at(0, 0, k.leaf(size * 0.9, size * 0.36, 'pine'), { rotate: 60 + ((index * 53) % 40) }),
        at(0, 0, k.leaf(size * 0.9, size * 0.36, 'pine'), { rotate: -100 + ((index * 29) % 40) }),
      ]);
    }),
    times(Math.round(width / 44), (index) => {
      const part = (index + 0.5) / Math.round(width / 44);
      return at(12 + part * (width - 24), height * 0.26 + sag(part), k.cap(44, 'milk', height * 0.1));
    }),
    baubles.map((paint, index) => {
      const part = (index + 0.5) / baubles.length;
      return at(
        14 + part * (width - 28),
        height * 0.66 + sag(part),
        body(k.circle(0, 0, height * 0.13), paint, { gloss: true, line: 2.8 }),
      );
    }),
  ]);
}

/** Wreath and bow for a round corner. */
const corner = (size: number): Drawing =>
  k.icon(size, size, [
    k.wreath(
      size * 0.34,
      'pine',
      ['red', 'gold', 'red', 'gold', 'red'].map((paint) =>
        body(k.circle(0, 0, size * 0.06), paint as k.ColorName, { line: 2.4, gloss: true }),
      ),
    ),
    at(0, size * 0.36, k.bow(size * 0.3, 'red')),
  ]);

const frame = k.rect(1, 1, 14, 14);

/** What the theme names beside the windows: shop awnings and the decorations of the Christmas skin. */
export const sets: DrawingSet[] = [
  {
    bundle: 'tile_shop',
    frames: {
      marquise_png: awning(450, 'red', 'cream', 'wood'),
      prem_marquise_png: awning(500, 'violet', 'lemon', 'gold'),
    },
  },
  {
    bundle: 'menubar',
    frames: { xmas_menubar: fir(210, 62, ['red', 'gold', 'water']), xmas_menubar_level: corner(84) },
  },
  { bundle: 'controlbuttons', frames: { xmas_control_buttons: fir(110, 54, ['red', 'gold']) } },
  { bundle: 'sidebar', frames: { xmas_sidebar: fir(150, 62, ['gold', 'red', 'gold']) } },
  { bundle: 'toolbar', frames: { xmas_toolbar: corner(110) } },
  // Shows where a node lies; coloured by the developer tools.
  { bundle: 'dev_resources', frames: { border: k.picture(16, 16, stroke(frame, 'white', 2, 'base')) } },
];
