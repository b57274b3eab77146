/*
 * Lays tiles out in coloured bands and writes them as PNG files of a fixed width. Each band is
 * broken into lines that fit, and y moves down the open page while backgrounds, tiles and texts
 * are gathered apart. When a page is full, turn joins them in that order, writes the file and
 * starts afresh. Calls of band must be awaited one after another, as they share this state, and
 * end must follow the last.
 */
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import { palette } from '../../content/drawings/palette.ts';

/** Viewers show a picture of this size without making it smaller. */
const SIDE = 1560;
const GAP = 12;
const SMALL_GAP = 4;

export interface Tile {
  /**
   * An encoded picture; width and height must be its real size in pixels, as tiles are placed by
   * them.
   */
  image: Buffer;
  width: number;
  height: number;
  label?: string;
}

/** Pages of pictures in rows, numbered when there are several. */
export class Pages {
  private readonly files: string[] = [];
  private layers: OverlayOptions[] = [];
  private below = '';
  private above = '';
  private y = 0;

  constructor(private readonly file: string) {}

  /** A band of one colour with a heading, as many rows as its tiles need, on one page where there is room. */
  async band(heading: string, color: string, rows: readonly (readonly Tile[])[]): Promise<void> {
    let title = heading;
    const lines = rows.flatMap(wrapped);
    const heightOf = (row: readonly Tile[]) =>
      Math.max(...row.map((tile) => tile.height)) + (row.some((tile) => tile.label) ? 14 : 0);
    // Two unlabelled lines of 100 and 60 with a heading need 20 + 112 + 72 = 204. A band that fits
    // on a page moves to a new one as a whole; a taller one is broken between its lines.
    const all = lines.reduce((sum, row) => sum + heightOf(row) + GAP, title ? 20 : 0);
    if (this.y + all > SIDE && all <= SIDE) await this.turn();
    for (const row of lines) {
      const height = heightOf(row);
      const whole = height + GAP + (title ? 20 : 0);
      if (this.y + whole > SIDE) await this.turn();
      this.below += `<rect y="${this.y}" width="${SIDE}" height="${whole}" fill="${color}"/>`;
      if (title) {
        this.write(title, GAP, this.y + 16, 14);
        this.y += 20;
      }
      title = '';
      let x = GAP;
      for (const { image, width, height: own, label } of row) {
        // Tiles stand on a common bottom line, not a common top; a labelled one stands 14 higher,
        // to leave room for its text.
        const foot = this.y + height - (label ? 14 : 0);
        this.layers.push({ input: image, left: x, top: foot - own });
        if (label) this.write(label, x, foot + 12, 11);
        x += width + (label ? GAP : SMALL_GAP);
      }
      this.y += height + GAP;
    }
  }

  async end(): Promise<readonly string[]> {
    if (this.y > 0) await this.turn();
    return this.files;
  }

  private write(text: string, x: number, y: number, size: number): void {
    this.above += `<text x="${x}" y="${y}" font-family="sans-serif" font-size="${size}" fill="${palette.ink.line}">${text}</text>`;
  }

  private async turn(): Promise<void> {
    const svg = (content: string) =>
      Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${this.y}">${content}</svg>`,
      );
    // The first page keeps the plain name, the second gets '-2'.
    const file = this.file.replace('.png', this.files.length > 0 ? `-${this.files.length + 1}.png` : '.png');
    mkdirSync(dirname(file), { recursive: true });
    await sharp(svg(this.below))
      .composite([...this.layers, { input: svg(this.above) }])
      .png({ compressionLevel: 3 })
      .toFile(file);
    this.files.push(file);
    [this.layers, this.below, this.above, this.y] = [[], '', '', 0];
  }
}

function wrapped(tiles: readonly Tile[]): Tile[][] {
  const rows: Tile[][] = [];
  // Makes the first tile open a row, so there is one to push to. Tiles of 700 without labels start
  // at 12 and 716; a third would end at 2120, beyond 1548, and opens the next row.
  let x = Infinity;
  for (const tile of tiles) {
    if (x + tile.width > SIDE - GAP) {
      rows.push([]);
      x = GAP;
    }
    rows.at(-1)!.push(tile);
    x += tile.width + (tile.label ? GAP : SMALL_GAP);
  }
  return rows;
}
