import { type Matrix, multiply, transformOf } from '../../content/drawings/bounds.ts';
import type { Drawing } from '../../content/drawings/Drawing.ts';
import * as k from '../../content/drawings/kit.ts';

const IDENTITY: Matrix = [1, 0, 0, 1, 0, 0];

/** The front edge of what a lid closes, from left to right, where it lies in the picture. */
function findOpening(svg: string): k.Point[] | undefined {
  const groups: Matrix[] = [IDENTITY];
  for (const [tag] of svg.matchAll(/<\/?g\b[^>]*>/g)) {
    if (tag === '</g>') {
      groups.pop();
      continue;
    }
    const [a, b, c, d, e, f] = multiply(groups.at(-1)!, transformOf(tag));
    groups.push([a, b, c, d, e, f]);
    const numbers = /data-opening="([^"]*)"/.exec(tag)?.[1]?.split(' ').map(Number);
    if (!numbers) continue;
    const points: k.Point[] = [];
    for (let index = 0; index < numbers.length; index += 2) {
      const [x, y] = [numbers[index]!, numbers[index + 1]!];
      points.push([a * x + c * y + e, b * x + d * y + f]);
    }
    return points.sort(([x], [other]) => x - other);
  }
  return undefined;
}

/** What is closed comes apart at its opening: the lid with all that lies on it, and the rest, in which it shines. */
export function openedPictures({ svg, width, height }: Drawing): { lid: Drawing; open: Drawing } | undefined {
  const edge = findOpening(svg);
  if (!edge) return undefined;
  const [left, right] = [edge[0]!, edge.at(-1)!];
  const beyond = (y: number): k.Point[] => [
    [width + 9, right[1]],
    [width + 9, y],
    [-9, y],
    [-9, left[1]],
  ];
  // The far edge is the near one, seen from the other side.
  const back = edge.map(([x, y]): k.Point => [left[0] + right[0] - x, left[1] + right[1] - y]);
  const hole = k.poly([...edge, ...back]);
  const [x, y] = [(left[0] + right[0]) / 2, (left[1] + right[1]) / 2];
  const reach = (right[0] - left[0]) / 2;
  return {
    lid: k.picture(width, height, k.clip(k.poly([...edge, ...beyond(-9)]), svg)),
    open: k.picture(width, height, [
      k.clip(k.poly([...edge, ...beyond(height + 9)]), svg),
      k.flat(hole, 'honey', 'dark'),
      k.clip(hole, [
        k.glow(x, y, reach * 1.1, 'lemon', 1, reach * 0.6),
        k.glow(x, y, reach * 0.7, 'milk', 1, reach * 0.4),
      ]),
      k.stroke(hole, 'honey', 3),
    ]),
  };
}
