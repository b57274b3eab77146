import { CanvasSource } from 'pixi.js';
import { useExactLetters } from '../text/measure.ts';
import { Shelves, type Slot } from './Shelves.ts';

export const textPages = {
  /** A page's canvas came back empty: its texts must be drawn again. */
  onRestored: (): void => {},
};

const SIDE = 1024;
/** Empty pages that are kept for the next texts. */
const SPARE = 2;

/** A canvas and its texture, shared by many texts: one of each for every text costs several times as much. */
export class TextPage {
  readonly context: CanvasRenderingContext2D;
  readonly source: CanvasSource;
  readonly shelves: Shelves;

  constructor(width: number, height: number) {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    this.context = canvas.getContext('2d')!;
    useExactLetters(this.context);
    canvas.addEventListener('contextrestored', () => textPages.onRestored());
    this.source = new CanvasSource({ resource: canvas, alphaMode: 'premultiply-alpha-on-upload' });
    this.shelves = new Shelves(width, height);
  }
}

export interface PageSlot extends Slot {
  page: TextPage;
}

let pages: TextPage[] = [];

/** Room for a text of this many pixels. One that is larger than a page gets its own. */
export function takeSlot(width: number, height: number): PageSlot {
  for (const page of pages) {
    const slot = page.shelves.take(width, height);
    if (slot) return { ...slot, page };
  }
  const page = new TextPage(Math.max(SIDE, width), Math.max(SIDE, height));
  pages.push(page);
  return { ...page.shelves.take(width, height)!, page };
}

export function freeSlot({ page, ...slot }: PageSlot): void {
  page.shelves.giveBack(slot);
  if (!page.shelves.isEmpty || pages.filter(({ shelves }) => shelves.isEmpty).length <= SPARE) return;
  pages = pages.filter((each) => each !== page);
  page.source.destroy();
}
