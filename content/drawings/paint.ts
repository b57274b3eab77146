import { boundsOf } from './bounds.ts';
import type { Drawing } from './Drawing.ts';
import { type Paint, palette, type Tone, tone } from './palette.ts';
import { curve, ellipse, num, type Point, type Shape } from './shapes.ts';

/** Vector text; lists and left-out parts are welcome wherever art is put together. */
export type Art = string | false | undefined | Art[];
export type Plane = keyof Tone;

export const art = (...parts: Art[]): string =>
  parts.map((part) => (Array.isArray(part) ? art(...part) : part || '')).join('');

export const times = (count: number, make: (index: number) => Art): string =>
  art(Array.from({ length: count }, (_, index) => make(index)));

export interface Placing {
  scale?: number | [number, number];
  rotate?: number;
  flip?: boolean;
  opacity?: number;
}

/** Puts art with its own origin at a place. */
export function at(x: number, y: number, content: Art, placing: Placing = {}): string {
  const { scale = 1, rotate = 0, flip = false, opacity } = placing;
  const [sx, sy] = typeof scale === 'number' ? [scale, scale] : scale;
  const turn = rotate ? `rotate(${num(rotate)})` : '';
  const size = sx !== 1 || sy !== 1 || flip ? `scale(${(flip ? -sx : sx).toFixed(3)} ${sy.toFixed(3)})` : '';
  const fade = opacity === undefined ? '' : ` opacity="${opacity}"`;
  return `<g transform="translate(${num(x)} ${num(y)})${turn}${size}"${fade}>${art(content)}</g>`;
}

/** Ids follow from the content, so that equal definitions are equal text and pictures can be cached. */
function id(text: string): string {
  let hash = 5381;
  for (let index = 0; index < text.length; index++)
    hash = (Math.imul(hash, 33) ^ text.charCodeAt(index)) >>> 0;
  return `i${hash.toString(36)}`;
}

export function clip(shape: Shape, ...content: Art[]): string {
  const name = id(shape.d);
  return `<clipPath id="${name}"><path d="${shape.d}"/></clipPath><g clip-path="url(#${name})">${art(...content)}</g>`;
}

export interface Stop {
  at: number;
  color: string;
  opacity?: number;
}

const stopText = (stops: Stop[]): string =>
  stops
    .map(
      (stop) =>
        `<stop offset="${stop.at}" stop-color="${stop.color}"${stop.opacity === undefined ? '' : ` stop-opacity="${stop.opacity}"`}/>`,
    )
    .join('');

/** Linear gradient over the shape's box; the angle is that of the light's way, 90 is downwards. */
export function gradient(shape: Shape, stops: Stop[], angle = 60): string {
  const turn = (angle * Math.PI) / 180;
  const [dx, dy] = [Math.cos(turn) / 2, Math.sin(turn) / 2];
  const text = `x1="${(0.5 - dx).toFixed(3)}" y1="${(0.5 - dy).toFixed(3)}" x2="${(0.5 + dx).toFixed(3)}" y2="${(0.5 + dy).toFixed(3)}">${stopText(stops)}`;
  const name = id(text);
  return `<linearGradient id="${name}" ${text}</linearGradient><path d="${shape.d}" fill="url(#${name})"/>`;
}

/** From the middle of the shape's box outwards. */
export function radial(shape: Shape, stops: Stop[]): string {
  const text = stopText(stops);
  const name = id(`r${text}`);
  return `<radialGradient id="${name}">${text}</radialGradient><path class="soft" d="${shape.d}" fill="url(#${name})"/>`;
}

/** What is solid of a drawing: no shadow, no light. */
export const withoutSoftness = (svg: string): string => svg.replace(/<path class="soft"[^>]*\/>/g, '');

/** Plain area in one plane of a colour: details on a body. */
export const flat = (shape: Shape, paint: Paint, plane: Plane = 'base', opacity = 1): string =>
  `<path d="${shape.d}" fill="${tone(paint)[plane]}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/** Plain line in one plane of a colour. */
export const stroke = (shape: Shape, paint: Paint, width = 3.5, plane: Plane = 'line', opacity = 1): string =>
  `<path d="${shape.d}" fill="none" stroke="${tone(paint)[plane]}" stroke-width="${num(width)}" stroke-linejoin="round" stroke-linecap="round"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

const outside = (shape: Shape): string =>
  `M${num(shape.x - 60)} ${num(shape.y - 60)}h${num(shape.w + 120)}v${num(shape.h + 120)}h${num(-shape.w - 120)}Z${shape.d}`;

const rim = (shape: Shape, dx: number, dy: number, color: string, opacity: number): string =>
  `<path transform="translate(${num(dx)} ${num(dy)})" d="${outside(shape)}" fill="${color}" fill-rule="evenodd" opacity="${opacity}"/>`;

export interface BodyOptions {
  /** Width of the outline; 0 leaves it out. */
  line?: number;
  /** Depth of the lit and the shaded plane in pixels; follows from the size. */
  depth?: number;
  /** Art on the surface, clipped to the body, under its light and shade. */
  on?: Art;
  /** Reflection of a smooth surface (glass, metal, fruit). */
  gloss?: boolean;
}

/** A solid body: base tone, lit upper-left plane, shaded lower-right plane, warm outline. */
export function body(shape: Shape, paint: Paint, options: BodyOptions = {}): string {
  const color = tone(paint);
  const size = Math.min(shape.w, shape.h);
  const {
    line = size < 26 ? 2.6 : 3.5,
    depth = Math.max(1.5, Math.min(15, size * 0.12)),
    on,
    gloss,
  } = options;
  return art(
    gradient(shape, [
      { at: 0, color: color.light },
      { at: 0.45, color: color.base },
      { at: 0.8, color: color.base },
      { at: 1, color: color.dark },
    ]),
    clip(
      shape,
      on,
      rim(shape, -depth * 0.95, -depth, color.dark, 0.72),
      rim(shape, depth * 0.62 + line / 3, depth * 0.7 + line / 3, color.light, 0.85),
      gloss && shine(shape),
    ),
    line > 0 && stroke(shape, color, line),
  );
}

function shine(shape: Shape): string {
  const { x, y, w, h } = shape;
  const spot = (px: number, py: number, rx: number, ry: number) =>
    `<ellipse cx="0" cy="0" rx="${num(w * rx)}" ry="${num(h * ry)}" transform="translate(${num(x + w * px)} ${num(y + h * py)}) rotate(-38)" fill="${palette.milk.shine}" opacity="0.85"/>`;
  return spot(0.32, 0.27, 0.13, 0.07) + spot(0.2, 0.42, 0.035, 0.035);
}

/** Several outlines as one body: lines show only around the whole. */
export function bodies(shapes: Shape[], paint: Paint, options: BodyOptions = {}): string {
  const width = options.line ?? 3.5;
  return art(
    shapes.map((shape) => stroke(shape, paint, width * 2)),
    shapes.map((shape) => body(shape, paint, { ...options, line: 0 })),
  );
}

/** A round bar along a line: stems, ropes, handles, limbs, horns. */
export function tube(shape: Shape | Point[], paint: Paint, width: number, line = 3): string {
  const way = Array.isArray(shape) ? curve(shape) : shape;
  return art(
    stroke(way, paint, width + line * 2),
    stroke(way, paint, width, 'base'),
    `<g transform="translate(${num(width * 0.16)} ${num(width * 0.2)})">${stroke(way, paint, width * 0.5, 'dark', 0.5)}</g>`,
    `<g transform="translate(${num(-width * 0.18)} ${num(-width * 0.2)})">${stroke(way, paint, width * 0.28, 'light')}</g>`,
  );
}

/** A flat band along a line, with its outline: straps, hoops, wires. */
export const band = (shape: Shape, paint: Paint, width: number): string =>
  art(stroke(shape, paint, width), stroke(shape, paint, width * 0.56, 'base'));

/** Soft light, strongest in the middle. */
export const glow = (
  x: number,
  y: number,
  r: number,
  paint: Paint = 'lemon',
  opacity = 0.8,
  ry = r,
): string =>
  radial(ellipse(x, y, r, ry), [
    { at: 0, color: tone(paint).light, opacity },
    { at: 0.45, color: tone(paint).base, opacity: opacity * 0.45 },
    { at: 1, color: tone(paint).base, opacity: 0 },
  ]);

/** White highlight: a small bent stroke. */
export const highlight = (points: Point[], width = 4, opacity = 0.8): string =>
  stroke(curve(points), 'milk', width, 'shine', opacity);

/** A picture whose art counts from its upper left corner. */
export const picture = (
  width: number,
  height: number,
  content: Art,
  extra: Pick<Drawing, 'foot' | 'scale9'> = {},
): Drawing => ({ width, height, svg: art(content), ...extra });

/** A picture whose art counts from its centre: icons. */
export const icon = (width: number, height: number, content: Art, placing: Placing = {}): Drawing =>
  picture(width, height, at(width / 2, height / 2, content, placing));

/** An icon whose art is moved into its middle, and made smaller where there is too much of it. */
export function fitted(width: number, height: number, content: Art): Drawing {
  const text = art(content);
  const { left, top, right, bottom } = boundsOf(text);
  const scale = Math.min(1, (width - 4) / (right - left), (height - 4) / (bottom - top));
  return icon(
    width,
    height,
    at((-(left + right) / 2) * scale, (-(top + bottom) / 2) * scale, text, { scale }),
  );
}

/**
 * An object on the board. Its art counts from the foot point: the middle of the ground that it covers, one cell
 * or more. The picture becomes as large as the art.
 */
export function unit(...content: Art[]): Drawing {
  const text = art(content);
  const { left, top, right, bottom } = boundsOf(text);
  const even = (size: number) => Math.ceil(size / 2) * 2;
  const [x, y] = [Math.ceil(2 - left), Math.ceil(2 - top)];
  return picture(even(x + right + 2), even(y + bottom + 2), at(x, y, text), { foot: { x, y } });
}
