import type { Drawing } from '../Drawing.ts';
import * as k from '../kit.ts';
import type { Ground } from './Ground.ts';

// What the build spreads over the level ground of a board, flat and larger than a cell.

const { flat } = k;

/** Ground that reaches over the border to another kind, along an edge that rises to the right. */
function spill({ tone, fringe }: Ground, length: number, width: number, seed: number): Drawing {
  const count = 48;
  // Rounder than an ellipse, which would end in points.
  const round = (value: number) => Math.sign(value) * Math.abs(value) ** 0.72;
  const outline = Array.from({ length: count }, (_, index): k.Point => {
    const angle = (index / count) * Math.PI * 2;
    const reach = 0.9 + 0.06 * Math.sin(3 * angle + seed) + 0.04 * Math.sin(5 * angle + seed * 2.3);
    const [x, y] = k.iso(round(Math.cos(angle)) * width * reach, round(Math.sin(angle)) * length * reach);
    return [x, y - (index % 2 ? fringe * 0.7 : 0)];
  });
  const across = length + width;
  return k.icon(2 * Math.ceil(87 * across), 2 * Math.ceil(50 * across + 6), flat(k.blob(outline), tone));
}

/** The far edge of raised land, which rises to the right: it stands out over what lies behind. */
function crest({ tone, rim, fringe }: Ground): Drawing {
  const steps = Array.from({ length: 33 }, (_, index) => index / 32);
  const line = (height: number, bumps = 0) =>
    steps.map(
      (part): k.Point => [
        (part - 0.5) * 91,
        (0.5 - part) * 52.3 - height - bumps * Math.abs(Math.sin(Math.PI * 4 * part)),
      ],
    );
  const between = (upper: k.Point[], lower: k.Point[]) => k.poly([...upper, ...[...lower].reverse()]);
  const bumps = fringe * 0.6;
  return k.icon(104, 120, [
    [24, 19, 15].map((height) => flat(between(line(height), line(0)), 'dusk', 'base', 0.07)),
    flat(between(line(11, bumps), line(0)), rim, 'line', 0.75),
    // Below the ground it would shine through at the edges.
    flat(between(line(8, bumps), line(2)), rim, 'light'),
    flat(between(line(3), line(-12)), tone),
  ]);
}

/** Where the wall below raised land ends to the right. */
const knoll = ({ tone, cliff, stones }: Ground): Drawing =>
  k.icon(150, 110, [
    flat(k.cloud(4, 20, 56, 18, 8, 0.3), 'dusk', 'base', 0.2),
    flat(k.cloud(0, 8, 52, 26, 8, 0.4), cliff, 'line', 0.5),
    flat(k.cloud(0, 5, 50, 25, 8, 0.4), tone, 'dark'),
    flat(k.cloud(-4, 0, 44, 21, 8, 0.4), tone),
    flat(k.cloud(-10, -6, 26, 10, 7, 0.4), tone, 'light', 0.5),
    k.at(34, 22, k.stone(24, 17, stones)),
  ]);

const patch = (reach: number, content: k.Art): Drawing =>
  k.icon(Math.ceil(174 * reach), Math.ceil(100 * reach), content);

export const cover = (ground: Ground): Record<string, Drawing> => ({
  patch1: patch(2, ground.patches[0]),
  patch2: patch(3, ground.patches[1]),
  spill1: spill(ground, 0.56, 0.34, 1),
  spill2: spill(ground, 0.98, 0.4, 4),
  crest: crest(ground),
  knoll: knoll(ground),
});
