/*
 * Checks that a rig, put together without any movement, gives the same picture as the still
 * drawing of the same unit. The rig is written out as vector text by posed(), both pictures are
 * rendered by pixels(), and the results are compared value by value.
 */
import sharp from 'sharp';
import { expect, it } from 'vitest';
import type { DrawingSet } from '../../drawings/Drawing.ts';
import * as k from '../../drawings/kit.ts';
import { sets as sharks } from '../../drawings/units/heroes/shark.ts';
import { sets as stones } from '../../drawings/units/stone.ts';
import { sets as valuables } from '../../drawings/units/valuables.ts';
import type { Rig, SkeletonSet } from '../rig.ts';
import { sets as generators } from './generators.ts';
import { sets as heroes } from './heroes.ts';
import { sets as tools } from './tools.ts';

/** The rig at rest as vector text, each part in the space of the parts that carry it. */
function posed({ parts, origin }: Rig): string {
  // A part's place is given in the coordinates of the whole figure, so its carrier's place is
  // taken off before nesting. A part at [15, 18] on a carrier at [10, 20] moves by [5, -2]; the
  // recursion then adds the carrier's own shift, turn and scale.
  const [left, top] = origin as readonly [number, number];
  const place = (name: string, content: k.Art): k.Art => {
    const { on, at: [x, y] = [0, 0], turn, scale } = parts[name]!;
    const [baseX, baseY] = on ? (parts[on]!.at ?? [0, 0]) : [-left, -top];
    const own = k.at(x - baseX, y - baseY, content, { rotate: turn, scale: scale as [number, number] });
    return on ? place(on, own) : own;
  };
  return k.art(
    Object.entries(parts).map(([name, { art, hidden }]) => {
      // Art can be a record of several pictures, and then the first one stands for the part at
      // rest.
      const first = typeof art === 'object' && !Array.isArray(art) ? Object.values(art)[0] : art;
      return !hidden && first && place(name, first);
    }),
  );
}

/**
 * Both pictures are laid on the same grey, so that transparent areas compare equal and light and
 * dark shapes both stand out.
 */
const pixels = (width: number, height: number, svg: string) =>
  sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${svg}</svg>`),
  )
    .flatten({ background: '#808080' })
    .raw()
    .toBuffer();

it.each<[string, string, SkeletonSet[], DrawingSet[]]>([
  ['drawn smaller', 'unit_shark11', heroes, sharks],
  ['with a wheel on a wall', 'unit_stonegenerator3', generators, stones],
  ['leaning', 'unit_wands5', tools, valuables],
])('a unit at rest looks as its still picture does: %s', async (_, id, skeletons, drawings) => {
  const { size, ...rig } = skeletons
    .flatMap((set) => Object.entries(set.skeletons))
    .find(([name]) => name === id)![1];
  const still = drawings
    .flatMap(({ frames = {} }) => Object.entries(frames))
    .find(([name]) => name === id)![1];
  // Sizes come first, since the comparison by index means something only for pictures of equal
  // dimensions.
  expect(size).toEqual([still.width, still.height]);
  const [one, other] = await Promise.all([
    pixels(...size, posed({ size, ...rig })),
    pixels(...size, still.svg),
  ]);
  // Counts colour values, not whole pixels, and ignores differences up to 48 that come from
  // smoothed edges. A picture of 100 by 100 has 30000 values, of which fewer than 120 may differ.
  const different = one.filter((value, index) => Math.abs(value - other[index]!) > 48).length;
  expect(different / one.length).toBeLessThan(0.004);
});
