import { boundsOf } from '../bounds.ts';
import type { DrawingSet } from '../Drawing.ts';
import * as k from '../kit.ts';

/** Something that lies in a pack, as large as it is drawn; (0, 0) is the middle of its lower edge. */
export interface Good {
  art: k.Art;
  width: number;
  height: number;
}

/** Farther from (0, 0), which always counts as part of a box, than any drawing is large. */
const FAR = 5000;

export function good(...content: k.Art[]): Good {
  const art = k.art(content);
  const { left, top } = boundsOf(k.at(-FAR, -FAR, art));
  const { right, bottom } = boundsOf(k.at(FAR, FAR, art));
  return {
    art: k.at(-(left + right) / 2, FAR - bottom, art),
    width: right - left - 2 * FAR,
    height: bottom - top - 2 * FAR,
  };
}

/** A unit as it is on the board, without shadow and light. */
export function unitGood(sets: readonly DrawingSet[], code: string, stage = 1): Good {
  const { frames } = sets.find(({ bundle }) => bundle === `unit_${code}`)!;
  return good(k.withoutSoftness(frames![`unit_${code}${stage}`]!.svg));
}

/** So high or, if it is a broad thing, so wide. */
export const sized = ({ art, width, height }: Good, size: number): string =>
  k.at(0, 0, art, { scale: size / Math.max(width * 0.85, height) });
