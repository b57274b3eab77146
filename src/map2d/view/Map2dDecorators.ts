/*
 * Holds the ornaments of a board, tells the layers which cells they occupy, creates their views
 * and makes one of them smile from time to time. The cells of the layers must exist before
 * createViews, which looks them up. Smiling needs start, which keeps the map and sets the timer;
 * destructor stops that timer again.
 */
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import type { GameTimer } from '../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../mirvane.ts';
import { CELL_HEIGHT, CELL_WIDTH } from '../iso.ts';
import type { Layer } from '../layers.ts';
import type { BoardDecorations, Map2d } from '../Map2d.ts';
import { type DecoratorRecord, Map2dDecorator } from './Map2dDecorator.ts';
import { Map2dDecoratorView } from './Map2dDecoratorView.ts';
import type { Map2dView } from './Map2dView.ts';

/** Milliseconds between the moments in which one of them may smile. */
const SMILE_INTERVAL = 400;
const SMILE_CHANCE = 0.4;

/** Boards and the sea around them are smaller. */
const SIDE = 1024;
/**
 * Unique as long as x and y each span less than 1024: layer 1, x 3, y 2 gives (1024 + 2) * 1024 +
 * 3 = 1050627.
 */
const keyOf = (layer: Layer, x: number, y: number) => (layer * SIDE + y) * SIDE + x;

/** All ornaments of a board. */
export class Map2dDecorators implements BoardDecorations {
  readonly decorators: readonly Map2dDecorator[];
  readonly smileDecorators: readonly Map2dDecorator[];
  private map: Map2d | undefined;
  private smileInterval: GameTimer | undefined;
  /**
   * Filled by the first hasView and kept, so the layers are those that the map of that call gave.
   */
  private occupied: Set<number> | undefined;

  constructor(records: readonly DecoratorRecord[]) {
    this.decorators = records
      .map((record) => new Map2dDecorator(record))
      .filter((decorator) => {
        const { code, x, y } = decorator.record;
        if (!decorator.hasImage()) console.log(`No frame for decorator '${code}' at x: ${x}, y: ${y}`);
        return decorator.hasImage();
      });
    this.smileDecorators = this.decorators.filter((decorator) => decorator.hasSmile());
  }

  /** From now on they smile now and then. */
  start(map: Map2d): void {
    this.map = map;
    if (this.smileDecorators.length > 0)
      this.smileInterval = mirvane.timeouts.setInterval(() => this.smile(), SMILE_INTERVAL);
  }

  destructor(): void {
    mirvane.timeouts?.clearInterval(this.smileInterval);
    this.smileInterval = undefined;
  }

  /** Whether one stands in that cell of that layer. */
  hasView(map: Map2d, layer: Layer, x: number, y: number): boolean {
    this.occupied ??= new Set(
      this.decorators.map((decorator) =>
        keyOf(decorator.getLayerId(map), decorator.record.x, decorator.record.y),
      ),
    );
    return this.occupied.has(keyOf(layer, x, y));
  }

  listPlaces(map: Map2d, layer: Layer): Point[] {
    // Keyed by cell, so that several ornaments in one cell list it once.
    const places = new Map<number, Point>();
    for (const decorator of this.decorators) {
      const { x, y } = decorator.record;
      if (decorator.getLayerId(map) === layer) places.set(keyOf(layer, x, y), { x, y });
    }
    return [...places.values()];
  }

  createViews(view: Map2dView): void {
    for (const decorator of this.decorators) this.createView(decorator, view);
  }

  private createView(decorator: Map2dDecorator, mapView: Map2dView): void {
    const { x, y, code } = decorator.record;
    const cell = mapView.getCell(decorator.getLayerId(mapView.map2d), x, y);
    if (!cell) {
      console.log(`No cell for decorator '${code}' at x: ${x}, y: ${y}`);
      return;
    }
    // It stands on the ground.
    if (mapView.staticLayersView.layersViews[cell.layerId]) mapView.fillCell(cell);
    const view = Map2dDecoratorView.create(decorator, cell, mapView);
    mapView.ornaments.push(view);
    const { width, height } = view.getBoundingBox();
    // Such a picture can still be seen when its cell is out of sight; the cell then stays shown as
    // long as the picture's box overlaps the visible part.
    if (width > 2 * CELL_WIDTH || height > 2 * CELL_HEIGHT) cell.addLargeChild(view);
  }

  smile(): void {
    if (!this.map || host.random() >= SMILE_CHANCE) return;
    // Asked anew each time, since ornaments leave the screen, rest after a smile or lie under fog.
    const candidates = this.smileDecorators.filter((decorator) => decorator.canSmile(this.map!));
    const count = candidates.length;
    // The more could smile, the likelier one does: a single candidate has 6 / 26, about 0.23, and
    // fifteen have 20 / 40 = 0.5. This comes on top of the first chance of 0.4.
    if (count === 0 || host.random() >= (5 + count) / (25 + count)) return;
    candidates[Math.floor(host.random() * count)]!.smile();
  }
}
