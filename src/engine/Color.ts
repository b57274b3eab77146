/**
 * A colour with identity: style tables and nodes refer to one object, and a theme that changes it in place
 * changes all of them.
 */
export class Color {
  /** Counts the changes in place of all colours, so that drawing notices them. */
  static changes = 0;

  constructor(
    public r = 255,
    public g = 255,
    public b = 255,
    /** Opacity of strokes and shadows; a node's own opacity is apart from its colour. */
    public a = 255,
  ) {}

  static fromHex(hex: number | string): Color {
    const value = typeof hex === 'string' ? Number.parseInt(hex.replace('#', ''), 16) : hex;
    return new Color((value >> 16) & 255, (value >> 8) & 255, value & 255);
  }

  set(r: number, g: number, b: number, a: number): this {
    this.r = r;
    this.g = g;
    this.b = b;
    this.a = a;
    Color.changes++;
    return this;
  }

  clone(): Color {
    return new Color(this.r, this.g, this.b, this.a);
  }

  equals(other: Color): boolean {
    return this.r === other.r && this.g === other.g && this.b === other.b && this.a === other.a;
  }

  toHex(): number {
    return (channel(this.r) << 16) | (channel(this.g) << 8) | channel(this.b);
  }
}

/** Easing may carry a channel beyond its ends. */
function channel(value: number): number {
  return value <= 0 ? 0 : value >= 255 ? 255 : Math.round(value);
}

export const WHITE = new Color();
