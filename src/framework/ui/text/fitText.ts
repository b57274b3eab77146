import { resolutionScale } from '../../../boot/base/resolution.ts';
import { system } from '../../../boot/native/system.ts';
import type { Size } from '../../../engine/geometry.ts';

/** A text that can be drawn smaller. */
export interface Fittable {
  /** Its size on screen, as far as fitting is concerned. */
  getTextSize(): Size;
  getFontSize(): number;
  setFontSize(size: number): void;
  /** Whether the last line is a short leftover of the one before. */
  canAttachLastLine(): boolean;
  /** Whether a word is too long for its line. */
  hasCutWord?(): boolean;
}

const STEPS = 10;
const SMALLEST_FACTOR = 0.9;

/** No text is made smaller than this. */
export function getFontSizeThreshold(): number {
  return (system.isMobile ? 8 : 5) * resolutionScale;
}

/** Shrinks a text until it fits. A side that is 0 or missing does not count. */
export function fitText(text: Fittable, maxWidth = 0, maxHeight = 0): void {
  const threshold = getFontSizeThreshold();
  for (let step = 0; step < STEPS && text.getFontSize() > threshold; step++) {
    const { width, height } = text.getTextSize();
    const ratio = Math.min(
      maxWidth && width > maxWidth ? maxWidth / width : 1,
      maxHeight && height > maxHeight ? maxHeight / height : 1,
    );
    if (ratio === 1 && !text.canAttachLastLine() && !text.hasCutWord?.()) return;
    const factor = ratio > SMALLEST_FACTOR && ratio < 1 ? ratio : SMALLEST_FACTOR;
    text.setFontSize(Math.max(Math.floor(text.getFontSize() * factor), threshold));
  }
}
