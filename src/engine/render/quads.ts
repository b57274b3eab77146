import type { SpriteFrame } from '../frames.ts';
import type { Rect, Size } from '../geometry.ts';

/**
 * A mesh of a frame's pieces. Positions are in the node's space; texture places are fractions of the untrimmed
 * frame, both from the lower left.
 */
export interface Quads {
  positions: Float32Array;
  uvs: Float32Array;
  indices: Uint32Array;
}

interface Piece {
  /** Edges in the node's space and in the frame. */
  to: [left: number, bottom: number, right: number, top: number];
  from: [left: number, bottom: number, right: number, top: number];
}

function quadsOf(pieces: Piece[], original: Size): Quads {
  const positions = new Float32Array(pieces.length * 8);
  const uvs = new Float32Array(pieces.length * 8);
  const indices = new Uint32Array(pieces.length * 6);
  pieces.forEach(({ to, from }, i) => {
    positions.set([to[0], to[1], to[2], to[1], to[2], to[3], to[0], to[3]], i * 8);
    const [left, right] = [from[0] / original.width, from[2] / original.width];
    const [bottom, top] = [from[1] / original.height, from[3] / original.height];
    uvs.set([left, bottom, right, bottom, right, top, left, top], i * 8);
    indices.set(
      [0, 1, 2, 0, 2, 3].map((corner) => corner + i * 4),
      i * 6,
    );
  });
  return { positions, uvs, indices };
}

/**
 * The nine pieces of a frame stretched to a size. `center` counts from the upper left of the untrimmed frame.
 * Where the size has no room for the borders they shrink alike in both directions, so that corners stay round.
 */
export function nineSliceQuads(frame: SpriteFrame, center: Rect, size: Size): Quads {
  const original = frame.originalSize;
  const trimmed = frame.trimmedCorner;
  const low = original.height - center.y - center.height;
  const bordersX = original.width - center.width;
  const bordersY = original.height - center.height;
  const scale = Math.min(
    bordersX > size.width ? size.width / bordersX : 1,
    bordersY > size.height ? size.height / bordersY : 1,
  );
  const columns = cuts(
    trimmed.x,
    trimmed.x + frame.rect.width,
    center.x,
    center.width,
    original.width,
    size.width,
    scale,
  );
  const rows = cuts(
    trimmed.y,
    trimmed.y + frame.rect.height,
    low,
    center.height,
    original.height,
    size.height,
    scale,
  );
  const pieces: Piece[] = [];
  for (let row = 0; row < 3; row++)
    for (let column = 0; column < 3; column++) {
      const [left, right] = [columns[column]!, columns[column + 1]!];
      const [bottom, top] = [rows[row]!, rows[row + 1]!];
      pieces.push({
        from: [left.from, bottom.from, right.from, top.from],
        to: [left.to, bottom.to, right.to, top.to],
      });
    }
  return quadsOf(pieces, original);
}

/** Where one axis of the frame is cut, and where each cut lies in the stretched picture. */
function cuts(
  start: number,
  end: number,
  centerStart: number,
  centerLength: number,
  original: number,
  length: number,
  scale: number,
): { from: number; to: number }[] {
  const centerEnd = centerStart + centerLength;
  const stretchedStart = centerStart * scale;
  const stretchedEnd = length - (original - centerEnd) * scale;
  const place = (from: number) => {
    if (from <= centerStart) return from * scale;
    if (from >= centerEnd) return length - (original - from) * scale;
    return stretchedStart + ((from - centerStart) / centerLength) * (stretchedEnd - stretchedStart);
  };
  const within = (value: number) => Math.min(Math.max(value, start), end);
  return [start, within(centerStart), within(centerEnd), end].map((from) => ({ from, to: place(from) }));
}

/** The frame repeated over a size from the upper left; the last row and column are cut off. */
export function tiledQuads(frame: SpriteFrame, size: Size): Quads {
  const { width, height } = frame.originalSize;
  const trimmed = frame.trimmedCorner;
  const pieces: Piece[] = [];
  if (width > 0 && height > 0)
    for (let top = size.height; top > 0; top -= height)
      for (let left = 0; left < size.width; left += width) {
        const from: Piece['from'] = [
          trimmed.x,
          Math.max(trimmed.y, height - top),
          Math.min(trimmed.x + frame.rect.width, size.width - left),
          trimmed.y + frame.rect.height,
        ];
        if (from[0] >= from[2] || from[1] >= from[3]) continue;
        const bottom = top - height;
        pieces.push({ from, to: [left + from[0], bottom + from[1], left + from[2], bottom + from[3]] });
      }
  return quadsOf(pieces, frame.originalSize);
}

export function rectQuads(size: Size): Quads {
  const area: Piece['to'] = [0, 0, size.width, size.height];
  return quadsOf([{ from: area, to: area }], { width: size.width || 1, height: size.height || 1 });
}
