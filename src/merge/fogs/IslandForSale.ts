/*
 * Builds a picture of a fog block as a separate island and lets it grow into view. Building walks
 * the tiles, places ground, edge light and unit relative to the first tile, and notes each node
 * with a wait that depends on its row. The entrance plays from that shared list, so it has to come
 * after building.
 */
import { json } from '../../boot/resources/links.ts';
import { backOut, delay, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { wrap } from '../../framework/ui/kit/arrange.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { FogTile } from '../../map2d/FogTile.ts';
import { ISO_NEIGHBORS, IsoToScreen } from '../../map2d/iso.ts';
import { LAYER_GROUND } from '../../map2d/layers.ts';
import { GetShape, getShapeCenter } from '../../map2d/shapes.ts';
import { getUnitStyles, makeUnitImage } from '../../map2d/view/unitPictures.ts';
import * as ViewReader from '../../map2d/view/ViewReader.ts';
import { getGroundImage } from '../ui/componentViews/GroundedView.ts';
import type { FogBlock } from './FogBlock.ts';

const SHINE = json('buyfogwindow', 'island_shine_json');
const GROWING = 0.5;
/**
 * In seconds: a tile two rows past the lowest y waits 0.3 + 0.1 * 2 = 0.5.
 */
const DELAY = { first: 0.3, row: 0.1 };
/** Units stand over all ground, in rows among themselves. */
const GROUND = 1000;
const UNITS = 10_000;

/** The cells of a block as an island of their own, with what waits on them. */
export class IslandForSale extends Node {
  /** Each piece, and when it comes. */
  private readonly pieces: { node: Node; delay: number }[] = [];

  constructor(private readonly block: FogBlock) {
    super();
  }

  override build(): void {
    const { tiles } = this.block;
    const first = tiles[0];
    // Without tiles there is no origin to measure from, so the node stays empty.
    if (!first) return;
    const lowest = Math.min(...tiles.map(({ y }) => y));
    for (const tile of tiles) this.addTile(tile, first, DELAY.first + DELAY.row * (tile.y - lowest));
    wrap(this);
    this.setAnchorPoint(0.5, 0.5);
  }

  private addTile(tile: FogTile, first: FogTile, wait: number): void {
    const [dx, dy] = [tile.x - first.x, tile.y - first.y];
    const place = IsoToScreen(dx, dy);
    const add = (node: Node, zOrder: number) => {
      // The node's earlier position counts as an offset within the cell, so it must be set before
      // this call.
      node.setPosition(place.x + node.x, place.y + node.y);
      // A smaller dx - dy is drawn in front. At dx 2, dy -1 the ground gets 997, its shine 997.5
      // and a unit 9997; cells differ by whole numbers, so the fractions never reach the next row.
      this.addChild(node, zOrder - (dx - dy));
      this.pieces.push({ node, delay: wait });
    };
    const ground = makeGround(tile);
    if (ground) add(ground, GROUND);
    if (ground && this.isEdge(tile)) add(makeShine(this.block), GROUND + 0.5);
    const unit = tile.getFakeUnit();
    // The further cells of a large unit carry a head; skipping them draws the unit once.
    if (!unit || unit.head) return;
    const picture = makeUnitImage(unit, { preferStatic: true });
    if (unit.grounded) add(getGroundImage(tile.game.map, tile.x, tile.y, picture), GROUND + 0.7);
    const { anchorX, anchorY } = getUnitStyles(unit);
    picture.setAnchorPoint(anchorX, anchorY);
    picture.setPosition(getShapeCenter(GetShape(unit)));
    add(picture, UNITS);
  }

  private isEdge({ x, y }: FogTile): boolean {
    return ISO_NEIGHBORS.some((step) => !this.block.findTile(x + step.x, y + step.y));
  }

  /** Grows row by row; answers the seconds until the last one begins. */
  showUp(onPiece: () => void): number {
    for (const { node, delay: wait } of this.pieces) {
      // Read before the scale is zeroed, or the piece would grow back to nothing.
      const { scaleX, scaleY } = node;
      node.setScale(0);
      node.runAction(sequence(delay(wait), scaleTo(GROWING, scaleX, scaleY).easing(backOut)));
    }
    // Tiles of a row share one wait, so the callback comes once a row, when its pieces have grown.
    const waits = new Set(this.pieces.map((piece) => piece.delay));
    for (const wait of waits) this.scheduleOnce(() => onPiece(), wait + GROWING);
    return Math.max(0, ...waits);
  }
}

/** The board's own picture of the ground there. */
export function makeGround({ x, y, game }: FogTile): Node | undefined {
  const { map } = game;
  map.setPointer(x, y);
  return ViewReader.parse(map.layers[LAYER_GROUND][y]![x], map)[0];
}

/** The light around the island's edge. */
export function makeShine({ options }: FogBlock): Spine {
  const shine = new Spine(SHINE);
  shine.setSkin(options.windowSkin ?? 'base');
  shine.setAnimation(0, 'animation', true);
  return shine;
}
