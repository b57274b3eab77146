import { WHITE } from './Color.ts';
import type { Size } from './geometry.ts';
import { Node } from './Node.ts';
import { layoutText, type TextLayout } from './text/layoutText.ts';
import type { HorizontalAlignment, TextFormat, VerticalAlignment } from './text/TextFormat.ts';
import { type TypefaceUser, typefaces } from './text/typefaces.ts';

/**
 * A text in a typeface. Its size is right after each setter; it is drawn with the next frame. The node's colour
 * and opacity act on the whole text, the colours of its format on their parts.
 */
export class Label extends Node implements TypefaceUser {
  override get pictureKind() {
    return 'label' as const;
  }

  private text = '';
  private shown: TextFormat;
  private result?: TextLayout;

  constructor(family = 'sans-serif', format: Partial<TextFormat> = {}) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.shown = {
      family,
      size: 40,
      color: WHITE,
      wrapWidth: 0,
      dimensions: { width: 0, height: 0 },
      horizontalAlignment: 'left',
      verticalAlignment: 'top',
      ...format,
    };
  }

  /** Changes any part of the look and lays the text out once. */
  setFormat(change: Partial<TextFormat>): void {
    const keys = Object.keys(change) as (keyof TextFormat)[];
    if (this.result && keys.every((key) => change[key] === this.shown[key])) return;
    this.shown = { ...this.shown, ...change };
    this.layOut();
  }

  get format(): Readonly<TextFormat> {
    return this.shown;
  }

  /** The lines and their places as they were last laid out. */
  get layout(): TextLayout | undefined {
    return this.result;
  }

  setString(text: string | number): void {
    this.setText(String(text));
  }

  getString(): string {
    return this.text;
  }

  /** The text exactly as given. */
  protected setText(text: string): void {
    if (text === this.text && this.result) return;
    this.text = text;
    this.layOut();
  }

  setFontSize(size: number): void {
    if (size !== this.shown.size) this.setFormat({ size });
  }

  getFontSize(): number {
    return this.shown.size;
  }

  setLineHeight(lineHeight: number | undefined): void {
    this.setFormat({ lineHeight });
  }

  /** The width at which lines wrap. */
  setWrapWidth(wrapWidth: number): void {
    this.setFormat({ wrapWidth });
  }

  /** A fixed box for the text; a side of 0 follows the text. */
  setDimensions(width: number | Size, height = 0): void {
    const dimensions = typeof width === 'number' ? { width, height } : width;
    this.setFormat({
      dimensions: { width: Math.max(0, dimensions.width), height: Math.max(0, dimensions.height) },
    });
  }

  setHorizontalAlignment(horizontalAlignment: HorizontalAlignment): void {
    this.setFormat({ horizontalAlignment });
  }

  setVerticalAlignment(verticalAlignment: VerticalAlignment): void {
    this.setFormat({ verticalAlignment });
  }

  onTypefaceLoaded(): void {
    if (this.result) this.layOut();
  }

  private layOut(): void {
    const { family } = this.shown;
    if (!typefaces.isLoaded(family)) typefaces.await(family, this);
    this.result = layoutText(this.text, this.shown);
    this.setContentSize(this.result.width, this.result.height);
  }

  /** The anchor refers to the text itself, without the room for its stroke and shadow. */
  protected override anchorPlaceX(): number {
    const room = this.result?.room.width ?? 0;
    return room / 2 + (this.width - room) * this.anchorX;
  }

  protected override anchorPlaceY(): number {
    const room = this.result?.room.height ?? 0;
    return room / 2 + (this.height - room) * this.anchorY;
  }
}
