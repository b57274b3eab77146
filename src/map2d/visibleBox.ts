import type { Rect } from '../engine/geometry.ts';
import { findLast } from '../engine/util/collections.ts';
import type { Availability } from '../framework/core/Availables.ts';
import { mirvane } from '../mirvane.ts';
import { CELL_HEIGHT, CELL_WIDTH } from './iso.ts';

/** The part of the board's diamond that is shown, in fractions of its width and height. */
export interface VisibleBox {
  width: number;
  height: number;
  cutLeft?: number;
  cutRight?: number;
  cutTop?: number;
  cutBottom?: number;
  /** Whom this box is for, when a level lists several. */
  available?: Availability;
}

export type PreparedVisibleBox = VisibleBox &
  Required<Pick<VisibleBox, 'cutLeft' | 'cutRight' | 'cutTop' | 'cutBottom'>>;

export const VISIBLE_BOX: Readonly<VisibleBox> = { width: 0.5, height: 0.5 };

/** The last box of a list that the player qualifies for, with all four cuts. */
export function prepareVisibleBox(boxes: VisibleBox | readonly VisibleBox[]): PreparedVisibleBox {
  const box = Array.isArray(boxes)
    ? findLast(boxes, ({ available }) => !available || mirvane.user.checkAvailable(available))!
    : boxes;
  const { width, height, cutLeft = 0, cutRight = 0, cutTop = 0, cutBottom = 0 } = box;
  const across = cutLeft || cutRight ? {} : { cutLeft: (1 - width) / 2, cutRight: (1 - width) / 2 };
  const up = cutTop || cutBottom ? {} : { cutTop: (1 - height) / 2, cutBottom: (1 - height) / 2 };
  return { ...box, cutLeft, cutRight, cutTop, cutBottom, ...across, ...up };
}

/** The part of a board's diamond that is shown, in points. */
export function measureVisiblePart({
  width,
  height,
  visibleBox: { cutLeft, cutRight, cutTop, cutBottom },
}: {
  width: number;
  height: number;
  visibleBox: PreparedVisibleBox;
}): Rect {
  const [fullWidth, fullHeight] = [CELL_WIDTH, CELL_HEIGHT].map((side) => ((width + height) * side) / 2);
  return {
    x: fullWidth! * cutLeft,
    y: fullHeight! * cutBottom,
    width: fullWidth! * (1 - cutLeft - cutRight),
    height: fullHeight! * (1 - cutBottom - cutTop),
  };
}

/** Whether a cell lies so far outside the visible box, widened by the border, that the board leaves it away. */
export function isCutAway(
  { cutLeft, cutRight, cutTop, cutBottom }: PreparedVisibleBox,
  { width, height }: { width: number; height: number },
  border: number,
  x: number,
  y: number,
): boolean {
  const n = width + height;
  return (
    x + y <= n / 2 - n * (0.5 - cutLeft) - border ||
    x + y >= n / 2 + n * (0.5 - cutRight) + border ||
    x - y >= width - 1 - n * cutTop + border ||
    x - y <= 1 - height + n * cutBottom - border
  );
}
