import { type Matrix, multiply, transformOf } from '../../drawings/bounds.ts';
import type { Drawing } from '../../drawings/Drawing.ts';
import * as k from '../../drawings/kit.ts';
import { type Movement, type Part, partsMovedBy, type Rig, type SkeletonSet } from '../rig.ts';

/** The skeletons of a family by stage; they go where the family's still pictures go. */
export const unitSkeletons = (code: string, stages: Record<number, Rig>): SkeletonSet => ({
  bundle: `unit_${code}`,
  skeletons: Object.fromEntries(Object.entries(stages).map(([stage, rig]) => [`unit_${code}${stage}`, rig])),
});

/**
 * A character of the drawings with its movements. `more` are parts that the still picture lacks: notes, hearts,
 * stars; they lie in front. A character that is drawn smaller than its limbs needs the same `scale` here.
 */
export function character(
  limbs: k.Limbs,
  animations: Record<string, Movement>,
  { more = {}, scale = 1 }: { more?: Record<string, Part>; scale?: number } = {},
): Rig {
  const { width, height, foot } = k.scaled(scale, k.unit(k.posed(limbs)));
  const sized = (art: k.Art) => (scale === 1 ? art : k.at(0, 0, art, { scale }));
  const parts = Object.entries({ ...limbs, ...more }).map(([name, part]): [string, Part] => {
    const { at: [x, y] = [0, 0], art } = part;
    const ownArt =
      typeof art === 'object' && !Array.isArray(art)
        ? Object.fromEntries(Object.entries(art).map(([picture, each]) => [picture, sized(each)]))
        : sized(art);
    return [name, { ...part, at: [x * scale, y * scale], art: ownArt }];
  });
  return {
    size: [width, height],
    origin: [foot!.x, foot!.y],
    parts: Object.fromEntries(parts),
    animations,
  };
}

/** An open group of the vector text, written anew at the beginning of every piece. */
interface Group {
  tag: string;
  matrix: Matrix;
  part?: string;
  /** Nothing around it counts: its part is drawn flat and its bones put it in its place. */
  isFlat?: boolean;
}

const IDENTITY: Matrix = [1, 0, 0, 1, 0, 0];
const DEGREES = 180 / Math.PI;

/** Every matrix is a turn, a stretch along the axes and another turn. */
function planeOf([a, b, c, d]: Matrix) {
  const [sum, difference] = [Math.hypot(a + d, b - c) / 2, Math.hypot(a - d, b + c) / 2];
  const [one, other] = [Math.atan2(b - c, a + d), Math.atan2(b + c, a - d)];
  return {
    outer: ((one + other) / 2) * DEGREES,
    stretch: [sum + difference, sum - difference] as const,
    inner: ((one - other) / 2) * DEGREES,
  };
}

/**
 * A drawing with its movements: it comes apart at the parts that they name. What lies between these stays as it
 * is, in as many pieces as needed for everything to keep its place from back to front.
 */
export function alive({ width, height, svg }: Drawing, animations: Record<string, Movement>): Rig {
  const moved = partsMovedBy(animations);
  const parts: Record<string, Part> = {};
  const seen = new Map<string, number>();
  const groups: Group[] = [];
  let piece = '';

  const endPiece = () => {
    const start = groups.map(({ isFlat }) => isFlat).lastIndexOf(true);
    const text = piece + '</g>'.repeat(groups.length - Math.max(0, start));
    const owner = groups.filter(({ part }) => part).at(-1)?.part;
    if (/<(path|ellipse|circle)/.test(piece)) addPiece(text, owner);
  };
  const beginPiece = () => {
    const start = groups.map(({ isFlat }) => isFlat).lastIndexOf(true);
    piece = groups
      .slice(Math.max(0, start))
      .map(({ tag }) => tag)
      .join('');
  };
  const drawn = new Set<string>();
  const freeName = (name: string) => {
    let free = name;
    for (let count = 2; drawn.has(free); count++) free = `${name}_${count}`;
    drawn.add(free);
    return free;
  };
  const addPiece = (text: string, owner?: string) => {
    if (!owner) {
      const middle = [width / 2, height / 2] as const;
      parts[freeName('still')] = { at: middle, art: k.at(-middle[0], -middle[1], text) };
      return;
    }
    const { at: [x, y] = [0, 0], turn } = parts[owner]!;
    const art = turn === undefined ? k.at(-x, -y, text) : text;
    const name = freeName(owner);
    if (name === owner) {
      // Drawn after what was drawn until now.
      const own = parts[owner]!;
      delete parts[owner];
      parts[owner] = { ...own, art };
    } else parts[name] = { on: owner, at: [x, y], art };
  };

  const open = (tag: string) => {
    const matrix = multiply(groups.at(-1)?.matrix ?? IDENTITY, transformOf(tag));
    const label = /data-part="(\w+)"/.exec(tag)?.[1];
    if (!label) {
      groups.push({ tag, matrix });
      piece += tag;
      return;
    }
    const count = (seen.get(label) ?? 0) + 1;
    seen.set(label, count);
    const part = count === 1 ? label : `${label}${count}`;
    if (!moved.has(part)) {
      groups.push({ tag, matrix });
      piece += tag;
      return;
    }
    if (groups.some((group) => group.tag.includes('clip-path')))
      throw new Error(`"${part}" lies on a body and cannot move`);
    endPiece();
    const [jointX = 0, jointY = 0] = /data-joint="([^"]*)"/.exec(tag)![1]!.split(' ').map(Number);
    const [a, b, c, d, e, f] = matrix;
    const joint = [a * jointX + c * jointY + e, b * jointX + d * jointY + f] as const;
    const on = groups.filter((group) => group.part).at(-1)?.part;
    const isFlat = tag.includes('data-plane');
    const hidden = tag.includes('display="none"');
    if (isFlat) {
      const { outer, stretch, inner } = planeOf(matrix);
      parts[`${part}Plane`] = { on, at: joint, turn: outer, scale: stretch };
      parts[part] = { on: `${part}Plane`, at: joint, turn: inner, hidden };
    } else parts[part] = { on, at: [Math.round(joint[0]), Math.round(joint[1])], hidden };
    groups.push({ tag: '<g>', matrix, part, isFlat });
    beginPiece();
  };

  let end = 0;
  for (const { 0: tag, index } of svg.matchAll(/<\/?g\b[^>]*>/g)) {
    piece += svg.slice(end, index);
    end = index + tag.length;
    if (tag !== '</g>') open(tag);
    else if (groups.at(-1)?.part) {
      endPiece();
      groups.pop();
      beginPiece();
    } else {
      groups.pop();
      piece += tag;
    }
  }
  piece += svg.slice(end);
  endPiece();
  return { size: [width, height], origin: [0, 0], parts, animations };
}
