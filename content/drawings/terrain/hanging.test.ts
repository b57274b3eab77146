import { expect, it } from 'vitest';
import { picture } from '../paint.ts';
import { hungOtherwise } from './hanging.ts';

it('keeps a picture in its place when it hangs in another way', () => {
  const usual = { y: 0, anchorY: 0.85 };
  const { width, height, svg } = hungOtherwise(picture(242, 160, ''), usual, { anchorY: 0.4 });
  // Its upper edge was 24 points above the foot of the cell, and is now counted from the cell's middle, 50 above.
  const top = 50 + 0.6 * height;
  const down = Number(/translate\(\S+ (\S+)\)/.exec(svg)![1]);
  expect([width, top - down]).toEqual([242, 24]);
  expect(height - down).toBeGreaterThanOrEqual(160);
});
