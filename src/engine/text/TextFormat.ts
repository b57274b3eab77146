import type { Color } from '../Color.ts';
import type { Size } from '../geometry.ts';

export interface TextStroke {
  /** Its `a` is the stroke's opacity. */
  color: Color;
  size: number;
}

export interface TextShadow {
  color: Color;
  /** Upwards is positive. */
  direction: Size;
  blur: number;
}

export type HorizontalAlignment = 'left' | 'center' | 'right';
export type VerticalAlignment = 'top' | 'center' | 'bottom';

/** All that decides how a text is laid out and drawn. */
export interface TextFormat {
  family: string;
  size: number;
  color: Color;
  stroke?: TextStroke;
  shadow?: TextShadow;
  /** The font's own when not given. */
  lineHeight?: number;
  /** The width at which lines wrap; 0 for never. */
  wrapWidth: number;
  /** A fixed box; a side of 0 follows the text. */
  dimensions: Size;
  horizontalAlignment: HorizontalAlignment;
  verticalAlignment: VerticalAlignment;
}
