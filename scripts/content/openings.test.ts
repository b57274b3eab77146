/*
 * Checks that the front edge found for cutting a picture includes the transforms of nested groups.
 */
import { expect, it } from 'vitest';
import * as k from '../../content/drawings/kit.ts';
import { openedPictures } from './openings.ts';

it('parts a picture at its opening, wherever that was drawn', () => {
  const edge = k.opening([-10, 0], [0, 5], [10, 0]);
  // The left point (-10, 0) ends at x = 100 + 2 * -10 = 80, y = 200 + 2 * -10 = 180.
  const pictures = openedPictures(k.picture(200, 300, k.at(100, 200, k.at(0, -10, edge), { scale: 2 })))!;
  for (const { svg, width, height } of [pictures.lid, pictures.open]) {
    expect([width, height]).toEqual([200, 300]);
    expect(svg).toContain('M80 180L100 190L120 180');
  }
  expect(openedPictures(k.picture(200, 300, k.sack(60, 'cloth')))).toBeUndefined();
});
