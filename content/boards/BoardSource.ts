import type { Point } from '../../src/engine/geometry.ts';
import type { DecoratorRecord } from '../../src/map2d/view/Map2dDecorator.ts';
import type { VisibleBox } from '../../src/map2d/visibleBox.ts';
import type { PageId } from '../../src/units/families/Family.ts';

/**
 * A board as its author draws it: one text picture for each aspect, all of the same size, with a character for each
 * cell. On screen the upper left corner of the text is the left end of the board, and its upper right corner the top.
 *
 * A module in this folder exports the boards of an episode as `boards`, and its bundle as `bundle`.
 */
export interface BoardSource {
  /** The page of the travel book to which the board belongs; without one, the main island's. */
  page?: PageId;
  /** 0 water, 1 ground, 2 raised ground, 9 water on which a unit may stand. Slopes come by themselves. */
  ground: string;
  /** Letters of `TERRAINS`; "." is green where there is ground. */
  terrain: string;
  /** The blocks of fog by their keys. "@" is the head of the block to its left. */
  fog: Picture<string>;
  /** Where the balloons of a block for sale float when no open water lies beside it. */
  balloons?: Readonly<Record<string, Point>>;
  /** Places kept for units that come and go, in the order in which a reader meets them. */
  places: Picture<Place>;
  /** What stands there at first, as "wood_2". Each cell of a large unit has its letter. */
  units: readonly Picture<string>[];
  decorations: readonly DecoratorRecord[];
  visibleBox?: VisibleBox;
}

export interface Picture<Meaning> {
  legend: Readonly<Record<string, Meaning>>;
  text: string;
}

export interface Place {
  /** That of "toyfactory" is a belt for gifts: it begins under the factory that stands on its end. */
  region: string;
  /** Cells along each side of a place. */
  size: 1 | 2;
}
