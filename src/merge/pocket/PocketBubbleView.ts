/*
 * Draws a unit inside an animated bubble and, for the pocket, lets the player tap or drag it. The
 * plain picture is the base class; the pocket view adds a place on the board, touch listeners and
 * a part in the pushing that keeps bubbles apart. A tap asks the game to spawn the unit, and on
 * success the item leaves the pocket, whose callback then plays the disappearance here. The end of
 * a drag writes the new place back to the item.
 */
import { styles } from '../../boot/base/styles.ts';
import { json } from '../../boot/resources/links.ts';
import type { Point } from '../../engine/geometry.ts';
import { onClick, onDrag } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';
import type { PushedElement } from '../pushing/PushingCollection.ts';
import type { PocketBubble } from './PocketBubble.ts';

const DISAPPEARANCE_DELAY = 0.1;
/** How much of the bubble the unit fills. */
const UNIT_SHARE = 0.84;

/** A unit in a bubble, as a picture alone. */
export class UnitBubble extends Node {
  protected bubble!: Spine;
  protected unitImage!: Node;

  constructor(private readonly unit: UnitReference) {
    super();
  }

  override build(): void {
    const { width, height } = styles.PocketBubbleView;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.unitImage = makeUnitImage(this.unit, { preferStatic: true });
    fitToBox(this.unitImage, { width: width * UNIT_SHARE, height: height * UNIT_SHARE });
    // Added to the position that `fitToBox` gave, which moves the picture from the corner to the
    // middle of the bubble.
    this.unitImage.x += width / 2;
    this.unitImage.y += height / 2;
    this.addChild(this.unitImage);
    this.bubble = new Spine(json('merge', 'recipe_bubble_json'));
    this.bubble.setPosition(width / 2, height / 2);
    this.bubble.setAnimation(0, 'idle', true);
    this.addChild(this.bubble, 1);
  }
}

/** A unit of the pocket: a tap drops it onto a free cell, and it can be dragged out of the way. */
export class PocketBubbleView extends UnitBubble {
  private pushing: PushedElement | undefined;

  constructor(
    private readonly item: PocketBubble,
    private readonly game: Merge,
    private readonly board: Map2dView,
  ) {
    super(item);
  }

  override build(): void {
    super.build();
    const { x, y } = this.findPlace();
    this.setPosition(x, y);
    // A place of 0, 0 counts as not set, just as in `findPlace`. The first showing stores the
    // place, so the bubble returns to it after a reload.
    if (!this.item.x && !this.item.y) this.item.setPosition(x, y);
    this.pushing = this.game.pushingComponent.add(this, 'bubbles');
    // A touch that moves does not count as a tap, otherwise a drag would also drop the unit.
    const tap = onClick(this, () => this.spawn(), { swallowTouches: false, ignoreOnTouchMoved: true });
    const drag = onDrag(this, {
      followPointer: true,
      swallowTouches: true,
      onDragStart: () => {
        this.zOrder = 1;
        // Paused, it neither drifts from under the finger nor pushes the bubbles it is dragged
        // across. Resuming marks it as moved, so overlaps at the new place are resolved.
        this.pushing!.pause();
        return true;
      },
      onDragEnd: () => {
        this.zOrder = 0;
        this.pushing!.resume();
        this.item.setPosition(this.x, this.y);
      },
    });
    this.item.onGetView = () => this;
    this.item.onRemoved = this.createListener(() => this.disappear());
    const onStop = () => {
      tap.remove();
      drag.remove();
    };
    this.game.on('stop', onStop, this);
  }

  /**
   * A stored place comes first, then the cell the unit was pushed from, then the middle of the
   * visible board. One coordinate may be 0: x 0 with y 40 is still a stored place.
   */
  private findPlace(): Point {
    const { x, y, cell } = this.item;
    if (x || y) return { x: x ?? 0, y: y ?? 0 };
    if (cell) return this.board.alignInIsometricGrid(cell.x, cell.y);
    const { visibleRect: rect } = this.board;
    return { x: rect.x + rect.width / 2, y: rect.y + rect.height / 2 };
  }

  private spawn(): void {
    const { item } = this;
    // The view outlives its item while the bubble bursts, so a second tap can still arrive here.
    // Without this check it would spawn the unit twice.
    if (item.spawned) {
      throwAsync('attempt to double pocket reward spawn');
      return;
    }
    // A non-empty answer means the unit was not placed; the bubble stays and can be tapped again.
    if (this.game.spawn([item.getUnit()], this, { fromNode: true }).length > 0) return;
    item.spawned = true;
    item.remove();
  }

  private disappear(): void {
    // The picture goes at once, since the unit now stands on the board. The empty bubble bursts a
    // little later and removes itself when the animation is complete.
    this.unitImage.visible = false;
    this.scheduleOnce(() => {
      this.bubble.setAnimation(0, 'disappearance', false);
      this.bubble.setCompleteListener(() => this.removeFromParent());
    }, DISAPPEARANCE_DELAY);
  }
}
