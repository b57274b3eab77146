/*
 * Checks that anchors survive shortening, JSON and reading unchanged, with gaps between the stages
 * and with a picture that has no anchor.
 */
import { expect, it } from 'vitest';
import { readAnchors, shortenAnchors } from './briefAnchors.ts';

it('says of each stage where its picture stands, also when others have none', () => {
  const at = (anchorX: number) => ({ width: 80, height: 120, anchorX, anchorY: 0.125 });
  const anchors = {
    seaworker: { stage2: at(0.4), stage5: at(0.5) },
    wood: { stage1: at(0.6), stage2: { width: 30, height: 40 } },
  };
  expect(readAnchors(JSON.parse(JSON.stringify(shortenAnchors(anchors))))).toEqual(anchors);
});
