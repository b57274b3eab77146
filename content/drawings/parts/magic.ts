import { type Art, art, at, body, flat, glow, highlight, stroke, times } from '../paint.ts';
import { type Paint, tone } from '../palette.ts';
import { around, blob, circle, curve, drop, num, type Point, path, petal, poly, star } from '../shapes.ts';

/** Five-pointed star; (0, 0) is its centre. */
export const goldStar = (r: number, paint: Paint = 'gold'): string =>
  body(star(0, 0, r), paint, { gloss: r > 14, line: r < 13 ? 2.2 : 3.2 });

/** Four-pointed glint; (0, 0) is its centre. */
export const sparkle = (r: number, paint: Paint = 'lemon'): string => {
  const s = r * 0.16;
  const shape = path(
    `M0 ${-r}Q${s * 0.6} ${-s * 0.6} ${r} 0Q${s * 0.6} ${s * 0.6} 0 ${r}Q${-s * 0.6} ${s * 0.6} ${-r} 0Q${-s * 0.6} ${-s * 0.6} 0 ${-r}Z`,
  );
  return art(
    glow(0, 0, r * 0.9, paint, 0.6),
    flat(shape, paint, 'shine'),
    flat(circle(0, 0, r * 0.16), 'milk', 'shine'),
  );
};

/** Glints spread around (0, 0). */
export const sparkles = (rx: number, ry = rx, count = 5, paint: Paint = 'lemon', size = 11): string =>
  art(
    around(count, 0, 0, rx, ry, 33).map((place, index) =>
      at(place[0] * (index % 2 ? 0.86 : 1), place[1], sparkle(size * (index % 2 ? 0.62 : 1), paint)),
    ),
  );

/** Glints in an arc over (0, 0): they leave what stands below it in peace. */
export const glints = (rx: number, ry = rx, count = 5, paint: Paint = 'lemon', size = 11): string =>
  art(
    Array.from({ length: count }, (_, index) => {
      const angle = (index / (count - 1) - 0.5) * Math.PI * 1.24;
      const reach = index % 2 ? 0.9 : 1;
      return at(
        Math.sin(angle) * rx * reach,
        -Math.cos(angle) * ry * reach,
        sparkle(size * (index % 2 ? 1 : 0.66), paint),
      );
    }),
  );

/** Rays of light behind something, fading outwards. */
export const rays = (r: number, count = 12, paint: Paint = 'lemon', opacity = 0.5): string => {
  const { light } = tone(paint);
  const name = `rays${Math.round(r)}${light.slice(1)}`;
  const beam = `M${num(-r * 0.03)} 0L${num(-r * 0.13)} ${num(-r)}L${num(r * 0.13)} ${num(-r)}L${num(r * 0.03)} 0Z`;
  return art(
    `<radialGradient id="${name}" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${num(r)}"><stop offset="0.2" stop-color="${light}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient>`,
    times(
      count,
      (index) => `<path d="${beam}" transform="rotate(${num((index * 360) / count)})" fill="url(#${name})"/>`,
    ),
  );
};

/** Flame that stands on (0, 0). */
export const flame = (height: number, paint: Paint = 'flame', heart: Paint = 'lemon'): string => {
  const shape = (h: number, w: number) =>
    blob(
      [
        [0, 0],
        [-w * 0.46, -h * 0.14],
        [-w * 0.42, -h * 0.44],
        [-w * 0.12, -h * 0.7],
        [-w * 0.08, -h],
        [w * 0.22, -h * 0.74],
        [w * 0.28, -h * 0.52],
        [w * 0.47, -h * 0.4],
        [w * 0.44, -h * 0.12],
      ],
      0.9,
    );
  return art(
    glow(0, -height * 0.4, height * 0.72, paint, 0.6),
    body(shape(height, height * 0.72), paint, { line: 2.8 }),
    at(0, -height * 0.03, flat(shape(height * 0.6, height * 0.42), heart, 'light')),
  );
};

/** Drop of water, juice or dew; (0, 0) is the middle of its belly. */
export const waterDrop = (r: number, paint: Paint = 'water'): string =>
  body(drop(0, 0, r), paint, { gloss: true, line: r < 10 ? 2.2 : 3 });

/** Pair of feathered wings spread from (0, 0). */
export const wings = (span: number, paint: Paint = 'milk'): string => {
  const feathers = times(4, (index) =>
    at(
      0,
      index * span * 0.02,
      body(petal(span * (0.52 - index * 0.08), span * 0.17, 0.2), paint, { line: 2.6 }),
      { rotate: 46 + index * 22 },
    ),
  );
  return art(at(0, 0, feathers), at(0, 0, feathers, { flip: true }));
};

/** Ribbon of magic dust that winds up from (0, 0). */
export const swirl = (width: number, height: number, paint: Paint = 'lilac', turns = 2): string => {
  const way = Array.from({ length: turns * 8 + 1 }, (_, index): Point => {
    const part = index / (turns * 8);
    const angle = part * turns * 2 * Math.PI;
    return [
      (Math.sin(angle) * width * (1 - part * 0.6)) / 2,
      -part * height - Math.cos(angle) * width * 0.1 * (1 - part),
    ];
  });
  return art(
    stroke(curve(way), paint, 10, 'light', 0.4),
    stroke(curve(way), paint, 4, 'shine', 0.95),
    way.map(([x, y], index) => index % 8 === 2 && at(x * 1.15, y - 4, sparkle(9, paint))),
  );
};

/** How far the light around magical things reaches, in pixels. */
const LIT = 9;

/** Magical things have a rim of light on themselves. */
export const lit = (paint: Paint, ...content: Art[]): string => {
  const { base, shine } = tone(paint);
  const name = `lit${base.slice(1)}`;
  const text = art(...content);
  const shaped = (source: string, color: string, opacity: number) =>
    `<feFlood flood-color="${color}" flood-opacity="${opacity}"/><feComposite operator="in" in2="${source}" result="${source}Light"/>`;
  return art(
    `<filter id="${name}" x="-0.3" y="-0.3" width="1.6" height="1.6" color-interpolation-filters="sRGB">`,
    // Only what is solid shines, not the glows and shadows on it.
    '<feComponentTransfer in="SourceAlpha"><feFuncA type="linear" slope="6" intercept="-4.6"/></feComponentTransfer>',
    '<feGaussianBlur stdDeviation="2.6"/>',
    '<feComponentTransfer result="rim"><feFuncA type="linear" slope="9" intercept="-0.9"/></feComponentTransfer>',
    `<feGaussianBlur in="rim" stdDeviation="${LIT / 3}" result="glow"/>`,
    shaped('glow', base, 0.75),
    shaped('rim', shine, 1),
    '<feMerge><feMergeNode in="glowLight"/><feMergeNode in="rimLight"/></feMerge></filter>',
    // What moves in front of it does not take its piece of light along.
    `<g filter="url(#${name})" data-rim="${LIT}">${text.replace(/ data-(part|joint|plane)="[^"]*"/g, '')}</g>`,
    text,
  );
};

/** Crescent moon; (0, 0) is its centre. */
export const moon = (r: number, paint: Paint = 'lemon'): string =>
  body(
    path(
      `M${r * 0.3} ${-r}C${-r * 1.5} ${-r * 0.9} ${-r * 1.5} ${r * 0.9} ${r * 0.3} ${r}C${-r * 0.5} ${r * 0.5} ${-r * 0.5} ${-r * 0.5} ${r * 0.3} ${-r}Z`,
    ),
    paint,
  );

/** Light that shines out from behind: put it first. */
export const aura = (r: number, paint: Paint = 'lemon', content: Art = ''): string =>
  art(glow(0, 0, r, paint, 0.85), rays(r * 0.92, 10, paint, 0.28), content);

/** Flash of lightning: the sign of energy; (0, 0) is its centre. */
export const bolt = (r: number, paint: Paint = 'gold'): string =>
  art(
    body(
      poly(
        [
          [r * 0.2, -r],
          [-r * 0.68, r * 0.16],
          [-r * 0.06, r * 0.16],
          [-r * 0.26, r],
          [r * 0.7, -r * 0.24],
          [r * 0.08, -r * 0.24],
          [r * 0.5, -r],
        ],
        r * 0.1,
      ),
      paint,
      { line: r * 0.12, depth: r * 0.12 },
    ),
    highlight(
      [
        [r * 0.16, -r * 0.7],
        [-r * 0.24, -r * 0.14],
      ],
      r * 0.11,
    ),
  );
