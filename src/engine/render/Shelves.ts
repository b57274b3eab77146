/** A place on a page, in pixels. */
export interface Slot {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Shelf {
  y: number;
  height: number;
  /** Free stretches from left to right. */
  free: { x: number; width: number }[];
}

const STEP = 8;

/** Shares out a page among pictures of similar heights that come and go. */
export class Shelves {
  private shelves: Shelf[] = [];

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  get isEmpty(): boolean {
    return this.shelves.length === 0;
  }

  /**
   * Takes the first shelf that is high enough, yet at most one step above the rounded height: a
   * height of 20 rounds to 24, so shelves from 20 to 32 will do. Undefined when the page has no
   * room.
   */
  take(width: number, height: number): Slot | undefined {
    if (width > this.width) return undefined;
    const shelfHeight = Math.ceil(height / STEP) * STEP;
    let shelf = this.shelves.find(
      (each) =>
        each.height >= height &&
        each.height <= shelfHeight + STEP &&
        each.free.some((stretch) => stretch.width >= width),
    );
    if (!shelf) {
      const last = this.shelves.at(-1);
      const y = last ? last.y + last.height : 0;
      // The unrounded height decides, so the last shelf may be cut short: with 20 pixels left, a
      // height of 18 gets a shelf of 20, not 24.
      if (y + height > this.height) return undefined;
      shelf = { y, height: Math.min(shelfHeight, this.height - y), free: [{ x: 0, width: this.width }] };
      this.shelves.push(shelf);
    }
    const index = shelf.free.findIndex((stretch) => stretch.width >= width);
    const stretch = shelf.free[index]!;
    const slot = { x: stretch.x, y: shelf.y, width, height };
    stretch.x += width;
    stretch.width -= width;
    if (stretch.width === 0) shelf.free.splice(index, 1);
    return slot;
  }

  giveBack(slot: Slot): void {
    // The y finds the shelf, so the slot must come back as it was taken.
    const { free } = this.shelves.find(({ y }) => y === slot.y)!;
    let index = free.findIndex(({ x }) => x > slot.x);
    if (index < 0) index = free.length;
    free.splice(index, 0, { x: slot.x, width: slot.width });
    // Joins the right neighbour first, as that splice leaves the index of the left one valid.
    for (const left of [index, index - 1]) {
      const [stretch, next] = [free[left], free[left + 1]];
      if (!stretch || !next || stretch.x + stretch.width !== next.x) continue;
      stretch.width += next.width;
      free.splice(left + 1, 1);
    }
    // Only shelves at the end go, because a new one starts where the last one ends.
    while (this.shelves.at(-1)?.free[0]?.width === this.width) this.shelves.pop();
  }
}
