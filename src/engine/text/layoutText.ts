import type { Size } from '../geometry.ts';
import { getFontMetrics, measureWidth } from './measure.ts';
import type { TextFormat } from './TextFormat.ts';
import { wrapText } from './wrapText.ts';

export interface TextLayout extends Size {
  lines: readonly string[];
  /** What stroke and shadow take of the size, both sides together. */
  room: Size;
  /** Where the baselines lie, from the upper edge downwards. */
  baselines: readonly number[];
}

const even = (length: number) => 2 * Math.round(length / 2);

export function layoutText(text: string, format: TextFormat): TextLayout {
  const { family, size, stroke, shadow, dimensions } = format;
  const measure = (part: string) => measureWidth(family, size, part);
  const limit = dimensions.width || format.wrapWidth;
  const written = text.split('\n');
  const lines = limit > 0 ? written.flatMap((line) => wrapText(line, limit, measure)) : written;

  const strokeRoom = 2 * (stroke?.size ?? 0);
  const room = {
    width: strokeRoom + 2 * Math.abs(shadow?.direction.width ?? 0),
    height: strokeRoom + 2 * Math.abs(shadow?.direction.height ?? 0),
  };
  const { ascent, descent } = getFontMetrics(family, size);
  const lineHeight = format.lineHeight ?? ascent + descent;
  const width = (dimensions.width || Math.max(0, ...lines.map(measure))) + room.width;
  const height = (dimensions.height || lineHeight * lines.length) + room.height;

  const scaledAscent = (ascent * lineHeight) / (ascent + descent);
  const scaledDescent = (descent * lineHeight) / (scaledAscent + descent);
  const inner = height - room.height;
  const last = lineHeight * (lines.length - 1);
  const first = {
    top: scaledAscent,
    center: (inner - last + scaledAscent - scaledDescent) / 2,
    bottom: inner - last - scaledDescent,
  }[format.verticalAlignment];
  // Even sides keep the middle on a whole point, as for pictures. What that adds lies above the text, as in
  // texts made of pictures.
  const evenHeight = even(height);
  const top = room.height / 2 + evenHeight - height;
  return {
    lines,
    room,
    width: width > 0 ? even(width + 2) : 0,
    height: evenHeight,
    baselines: lines.map((_, index) => top + first + index * lineHeight),
  };
}
