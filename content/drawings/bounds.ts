/** The box that vector text fills, worked out from the text itself: drawings need not say how large they are. */
export interface Box {
  /**
   * y grows downwards, so `top` is the smaller number of the two heights.
   */
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/**
 * Same order as in SVG's `matrix()`: x becomes a·x + c·y + e, and y becomes b·x + d·y + f.
 */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];

/**
 * The second matrix meets a point first, so the outer one belongs on the left. Swapping them would
 * turn things around the wrong place.
 */
export const multiply = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

/**
 * Path data may leave out separators: "10-5.5.5" gives 10, -5.5 and 0.5. Text without digits gives
 * an empty list.
 */
const numbers = (text: string): number[] => (text.match(/-?\d*\.?\d+(?:e-?\d+)?/g) ?? []).map(Number);

/**
 * The space before the name keeps `d` from matching the end of `id`. Values must stand in double
 * quotes.
 */
const attribute = (attributes: string, name: string): string => {
  const start = attributes.indexOf(` ${name}="`) + name.length + 3;
  // A failed search returns -1, which puts `start` one below the smallest place a real value can
  // have.
  return start < name.length + 3 ? '' : attributes.slice(start, attributes.indexOf('"', start));
};
const numberOf = (attributes: string, name: string): number => Number(attribute(attributes, name));

/**
 * Steps are multiplied from left to right, so the one written last acts on the points first, as
 * SVG wants it. A lone number means no vertical move for `translate` and the same factor both ways
 * for `scale`. Whatever has another name must bring the six numbers of a matrix.
 */
export function transformOf(attributes: string): Matrix {
  let matrix: Matrix = [1, 0, 0, 1, 0, 0];
  const text = attribute(attributes, 'transform');
  if (!text) return matrix;
  for (const [, kind, inner] of text.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const values = numbers(inner!);
    const [x = 0, y] = values;
    const turn = (x * Math.PI) / 180;
    if (kind === 'translate') matrix = multiply(matrix, [1, 0, 0, 1, x, y ?? 0]);
    else if (kind === 'scale') matrix = multiply(matrix, [x, 0, 0, y ?? x, 0, 0]);
    else if (kind === 'rotate') {
      matrix = multiply(matrix, [Math.cos(turn), Math.sin(turn), -Math.sin(turn), Math.cos(turn), 0, 0]);
    } else matrix = multiply(matrix, values as Matrix);
  }
  return matrix;
}

type Reach = (x: number, y: number) => void;

/** Points along an arc without rotation, as `A rx ry 0 large sweep x y` draws it. */
function arc(from: [number, number], [rx, ry, , large, sweep, x, y]: number[], reach: Reach): void {
  // Dividing by the radii makes the ellipse a unit circle around the middle of the chord; (dx, dy)
  // is then half the chord.
  const [dx, dy] = [(from[0] - x!) / 2 / rx!, (from[1] - y!) / 2 / ry!];
  const half = Math.hypot(dx, dy);
  // Radii too short to span the chord are enlarged until they do, as SVG prescribes: a half chord
  // of 1.5 makes the ellipse 1.5 times as large.
  const grow = Math.max(1, half);
  // Distance from the middle of the chord to the centre, by Pythagoras. Two centres are possible,
  // and the two flags together choose the side.
  const away = Math.sqrt(Math.max(0, grow * grow - half * half)) * (large === sweep ? -1 : 1);
  // Equal start and end would divide by zero here.
  const [cx, cy] = half ? [(away * dy) / half, (-away * dx) / half] : [0, 0];
  const start = Math.atan2(dy - cy, dx - cx);
  // `atan2` knows nothing of direction, so a full turn is added or taken away to suit the sweep.
  // From (-30, 0) to (30, 0) with sweep, the turn of -π becomes π and the arc passes over the top.
  let turn = Math.atan2(-dy - cy, -dx - cx) - start;
  if (sweep && turn < 0) turn += Math.PI * 2;
  if (!sweep && turn > 0) turn -= Math.PI * 2;
  const [middleX, middleY] = [(from[0] + x!) / 2, (from[1] + y!) / 2];
  // Thirteen points with both ends; a half circle meets its summit exactly at step 6.
  for (let step = 0; step <= 12; step++) {
    const angle = start + (turn * step) / 12;
    reach(middleX + (cx + Math.cos(angle) * grow) * rx!, middleY + (cy + Math.sin(angle) * grow) * ry!);
  }
}

/** How much each control point counts at some places of a curve. */
const places = [0.17, 0.33, 0.5, 0.67, 0.83].map((t) => [1 - t, t] as const);
const quadratic = places.map(([s, t]) => [s * s, 2 * s * t, t * t]);
/**
 * At the middle the weights are 0.125, 0.375, 0.375 and 0.125, so two handles at height -80 lift a
 * curve from 0 to only -60.
 */
const cubic = places.map(([s, t]) => [s ** 3, 3 * s * s * t, 3 * s * t * t, t ** 3]);

/**
 * Walks through path data and hands `reach` points on the drawn line, not the handles, which can
 * lie far outside it.
 */
function follow(d: string, reach: Reach): void {
  let [x, y] = [0, 0];
  /** The end of the last curve's handle, which S takes over. */
  let handle = [0, 0];
  // The handle falls back to the point itself, so an S after a straight line starts without a
  // bend.
  const to = (nextX: number, nextY: number) => {
    [x, y] = [nextX, nextY];
    handle = [x, y];
    reach(x, y);
  };
  for (const [, letter, rest] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const command = letter!.toUpperCase();
    // How many numbers one step of a command takes. Z has no entry, so the loop below passes it
    // over.
    const size = { M: 2, L: 2, H: 1, V: 1, Q: 4, S: 4, C: 6, A: 7 }[command];
    const values = numbers(rest!);
    // One letter may be followed by several groups: "L10 0 20 0" makes two lines. An incomplete
    // last group is dropped.
    for (let at = 0; size && at + size <= values.length; at += size) {
      const part = values.slice(at, at + size);
      if (letter !== command) {
        // Only the end of relative commands is needed: the kit uses them for short strokes.
        to(
          x + (command === 'V' ? 0 : part.at(size > 1 ? -2 : -1)!),
          y + (command === 'H' ? 0 : part.at(-1)!),
        );
      } else if (command === 'H') to(part[0]!, y);
      else if (command === 'V') to(x, part[0]!);
      else if (command === 'A') {
        // Has to come before `to`, which overwrites the starting point.
        arc([x, y], part, reach);
        to(part[5]!, part[6]!);
      } else {
        // The last handle reflected at the current point: at (60, 0) with a handle at (60, -40) it
        // gives (60, 40).
        const mirrored = command === 'S' ? [2 * x - handle[0]!, 2 * y - handle[1]!] : [];
        const points = [x, y, ...mirrored, ...part];
        // Q has six coordinates with its start; C, and S with its mirrored handle, have eight.
        if (size > 2)
          for (const weights of points.length === 6 ? quadratic : cubic) {
            let [alongX, alongY] = [0, 0];
            for (let i = 0; i < weights.length; i++) {
              alongX += weights[i]! * points[i * 2]!;
              alongY += weights[i]! * points[i * 2 + 1]!;
            }
            reach(alongX, alongY);
          }
        to(part.at(-2)!, part.at(-1)!);
        // Must follow `to`, which has just reset the handle.
        if (size > 2) handle = part.slice(-4, -2);
      }
    }
  }
}

/** The points of outlines, x and y in turn. Most of them return in many places. */
const outlines = new Map<string, Float64Array>();

/**
 * Kept by the path text and before any transform, so the same outline is followed once however
 * often it is placed. Callers share the array and must not change it.
 */
function pointsOf(d: string): Float64Array {
  let points = outlines.get(d);
  if (!points) {
    const found: number[] = [];
    follow(d, (x, y) => found.push(x, y));
    points = Float64Array.from(found);
    outlines.set(d, points);
  }
  return points;
}

/** Where an ellipse or a circle is widest. */
function endsOf(attributes: string): number[] {
  const [x, y, r] = [numberOf(attributes, 'cx'), numberOf(attributes, 'cy'), numberOf(attributes, 'r')];
  const [rx, ry] = [numberOf(attributes, 'rx') || r, numberOf(attributes, 'ry') || r];
  return [x - rx, y, x + rx, y, x, y - ry, x, y + ry];
}

/**
 * Inside out, so that the first point sets all four sides through `min` and `max`.
 */
const nothing = (): Box => ({ left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity });
/**
 * Boxes that do not meet give a left beyond the right or a top beyond the bottom; the caller has
 * to check for that.
 */
const shared = (a: Box, b: Box): Box => ({
  left: Math.max(a.left, b.left),
  top: Math.max(a.top, b.top),
  right: Math.min(a.right, b.right),
  bottom: Math.min(a.bottom, b.bottom),
});
const holds = (a: Box, b: Box) =>
  a.left <= b.left && a.top <= b.top && a.right >= b.right && a.bottom >= b.bottom;

/** What a group passes on to everything in it. */
interface Surroundings {
  matrix: Matrix;
  isHidden: boolean;
  /**
   * Added to half the stroke width of the shapes inside, before scaling. Inner groups inherit it
   * unless they name their own.
   */
  rim: number;
  /** Nothing is seen beyond it. */
  clip?: Box;
  /** The clip that is being defined here. */
  defines?: string;
}

/**
 * Reads the tags once from front to back and keeps a stack of open groups, so a clip has to be
 * defined before the group that uses it.
 */
export function boundsOf(svg: string): Box {
  const box: Box = { left: 0, top: 0, right: 0, bottom: 0 };
  // Held in the coordinates of the whole drawing, as the transform is already applied, so they
  // compare directly with `box`.
  const clips = new Map<string, Box>();
  const stack: Surroundings[] = [{ matrix: [1, 0, 0, 1, 0, 0], isHidden: false, rim: 0 }];
  for (const [, closing, tag, attributes, alone] of svg.matchAll(/<(\/?)(\w+)((?:\s[^>]*?)?)(\/?)>/g)) {
    const outer = stack.at(-1)!;
    // Pops for the same two tags that push below; the lists must agree, or later shapes would get
    // the wrong surroundings.
    if (closing) {
      if (tag === 'g' || tag === 'clipPath') stack.pop();
      continue;
    }
    const isGroup = tag === 'g' || tag === 'clipPath';
    // Most of what is clipped lies on a body that has been counted.
    if (!isGroup && outer.clip && !outer.defines && holds(box, outer.clip)) continue;
    const matrix = multiply(outer.matrix, transformOf(attributes!));
    if (isGroup) {
      const isHidden = outer.isHidden || attributes!.includes('display="none"');
      const rim = Number(attribute(attributes!, 'data-rim') || outer.rim);
      const defines = tag === 'clipPath' ? attribute(attributes!, 'id') : undefined;
      const own = clips.get(/clip-path="url\(#([^)]*)\)"/.exec(attributes!)?.[1] ?? '');
      // Nested clips leave what both show; a group without its own keeps the outer one.
      const clip = own && outer.clip ? shared(own, outer.clip) : (own ?? outer.clip);
      // A group that closes itself has no closing tag to pop it.
      if (!alone) stack.push({ matrix, isHidden, rim, clip, defines });
      continue;
    }
    if (outer.isHidden || !['path', 'ellipse', 'circle'].includes(tag!)) continue;
    // The root of the determinant is the mean scale: 1 for a rotation, about 1.41 for `scale(2
    // 1)`. `abs` takes care of mirrored drawings.
    const scale = Math.sqrt(Math.abs(matrix[0] * matrix[3] - matrix[1] * matrix[2]));
    const line = (numberOf(attributes!, 'stroke-width') / 2 + outer.rim) * scale;
    const own = nothing();
    const points = tag === 'path' ? pointsOf(attribute(attributes!, 'd')) : endsOf(attributes!);
    for (let at = 0; at < points.length; at += 2) {
      const [x, y] = [points[at]!, points[at + 1]!];
      const px = matrix[0] * x + matrix[2] * y + matrix[4];
      const py = matrix[1] * x + matrix[3] * y + matrix[5];
      own.left = Math.min(own.left, px - line);
      own.right = Math.max(own.right, px + line);
      own.top = Math.min(own.top, py - line);
      own.bottom = Math.max(own.bottom, py + line);
    }
    // Shapes in a clip limit others and do not count as drawn. One shape per clip is expected,
    // since a further one replaces its box.
    if (outer.defines) {
      clips.set(outer.defines, own);
      continue;
    }
    // The outermost part of what fades outwards cannot be seen.
    const fade = /class="soft".* fill="url/.test(attributes!) ? 0.02 : 0;
    // A soft shape 200 wide loses 4 on the left and 4 on the right.
    const [fadeX, fadeY] = [(own.right - own.left) * fade, (own.bottom - own.top) * fade];
    const faded = {
      left: own.left + fadeX,
      top: own.top + fadeY,
      right: own.right - fadeX,
      bottom: own.bottom - fadeY,
    };
    const seen = outer.clip ? shared(faded, outer.clip) : faded;
    // Lies wholly outside its clip.
    if (seen.left > seen.right || seen.top > seen.bottom) continue;
    box.left = Math.min(box.left, seen.left);
    box.right = Math.max(box.right, seen.right);
    box.top = Math.min(box.top, seen.top);
    box.bottom = Math.max(box.bottom, seen.bottom);
  }
  return box;
}
