import { CELL_HEIGHT, CELL_WIDTH } from '../../../src/map2d/iso.ts';
import type { FrameOptions } from '../../../src/map2d/view/terrainFrames.ts';
import type { Drawing } from '../Drawing.ts';
import { at, picture } from '../paint.ts';

/** The point of the cell at which a picture hangs, and the point of the picture that lies there; y upwards. */
function hook({ anchorX = 0.5, anchorY = 1, x, y }: FrameOptions) {
  const edge = (anchor: number, size: number) => (anchor === 0 ? 0 : anchor === 1 ? size : size / 2);
  return {
    anchorX,
    anchorY,
    x: x ?? edge(anchorX, CELL_WIDTH),
    y: y ?? (anchorY === 1 ? CELL_HEIGHT + 1 : edge(anchorY, CELL_HEIGHT)),
  };
}

/** So long that the part before the point and the part behind it both have room. */
const stretch = (anchor: number, before: number, behind: number) =>
  Math.ceil(Math.max(anchor ? before / anchor : 0, anchor < 1 ? behind / (1 - anchor) : 0));

/** A picture with as much free space as it needs to lie in the same place when it hangs in another way. */
export function hungOtherwise(drawing: Drawing, usual: FrameOptions, other: FrameOptions): Drawing {
  const [from, to] = [hook(usual), hook(other)];
  const left = from.x - from.anchorX * drawing.width;
  const bottom = from.y - from.anchorY * drawing.height;
  const width = stretch(to.anchorX, to.x - left, left + drawing.width - to.x);
  const height = stretch(to.anchorY, to.y - bottom, bottom + drawing.height - to.y);
  const down = to.y + (1 - to.anchorY) * height - (bottom + drawing.height);
  return picture(width, height, at(left - (to.x - to.anchorX * width), down, drawing.svg));
}
