import type { Size } from '../../../engine/geometry.ts';
import { measureWidth } from '../../../engine/text/measure.ts';
import { fitToBox } from '../kit/arrange.ts';
import { findWidth } from './findWidth.ts';
import { getFontSizeThreshold } from './fitText.ts';
import type { LabelTTF } from './LabelTTF.ts';

/** So that a line that fits exactly does fit. */
const SLACK = 1;
/** By which labels grow to even sides. */
const ROUNDING = 3;
/** Of several lines, in parts of the font size: close together, they leave each other room to be large. */
const LINE_HEIGHT = 1.1;

/** What a length has to be multiplied with to fit; the stroke and the shadow keep their size. */
function shrink(length: number, free: number, room: number): number {
  const fixed = room + ROUNDING;
  return Math.max(free - fixed, 0) / Math.max(length - fixed, 1);
}

/**
 * Writes a short text as large as its box allows, over as many lines as that takes: centred ones of about equal
 * length. What cannot be written any smaller is scaled down.
 */
export function fitLines(label: LabelTTF, box: Size): void {
  const size = label.getFontSize();
  const { format } = label;
  const measure = (part: string) => measureWidth(format.family, format.size, part);
  const lineHeight = (lines: number, factor = 1) =>
    lines > 1 ? LINE_HEIGHT * format.size * factor : undefined;
  let best = { factor: 0, lines: 1, wrapWidth: 0 };
  label.debugRegionForFitTo = box;
  label.setHorizontalAlignment('center');
  label.setScale(1);
  for (let lines = 1; ; lines++) {
    const wrapWidth = findWidth(label.getString(), lines, measure) + SLACK;
    label.setFormat({ wrapWidth, lineHeight: lineHeight(lines) });
    const { room } = label.layout!;
    const heightFactor = shrink(label.height, box.height, room.height);
    const factor = Math.min(1, shrink(label.width, box.width, room.width), heightFactor);
    if (factor > best.factor) best = { factor, lines, wrapWidth };
    // More lines would be lower still, or there are no more.
    if (best.factor === 1 || heightFactor <= best.factor || label.layout!.lines.length < lines) break;
  }
  const fontSize = Math.max(Math.floor(size * best.factor), Math.min(size, getFontSizeThreshold()));
  label.setFontSize(fontSize);
  const factor = fontSize / size;
  label.setFormat({ wrapWidth: best.wrapWidth * factor, lineHeight: lineHeight(best.lines, factor) });
  fitToBox(label, box);
}
