/*
 * Draws the reward bag as an animated sprite that waits beyond the right edge of a scene and
 * slides in and out as `mirvane.treasureBag` is shown and hidden. `build` connects the bag's two
 * callbacks with the slides and registers the sprite as an aim for rewards. `placeIn` works out
 * the two end points that the slides read, so it has to run before the bag is first shown.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { backOut, hide, moveTo, sequence } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { WINDOWS_ZORDER } from '../../../framework/ui/windows/zOrders.ts';
import { mirvane } from '../../../mirvane.ts';
import { calcSlotRoom } from '../sideBar/calcSlotRoom.ts';

/** The bag at the right edge. */
export class TreasureBagIcon extends Sprite {
  static readonly ZORDER = WINDOWS_ZORDER + 1;

  private showPosition!: Point;
  private hidePosition!: Point;

  constructor() {
    super(frame('treasurebag', 'treasurebag_bg_png'));
  }

  override build(): void {
    const { treasureBag, aims } = mirvane;
    const bag = new Spine(json('treasurebag', 'treasurebag_json'));
    this.addChild(bag).setPositionRound(styles.TreasureBag.animation);
    bag.setAnimation(0, 'animation', true);
    aims.registerTarget('default', this, { withoutDelta: true, treasureBag: true });
    // The bag holds a single handler for each event, so an icon built later takes these over.
    treasureBag.onShow = this.createListener(() => this.slideIn());
    treasureBag.onHide = this.createListener(() => this.slideOut());
  }

  /** Waits beyond the edge of a scene. */
  placeIn(scene: Node): this {
    const { scale, padding } = calcSlotRoom();
    this.setScale(scale);
    const y = (this.height * scale) / 2 + styles.TreasureBag.offsetY;
    this.hidePosition = { x: scene.width + (this.width * scale) / 2, y };
    // With a width of 100, a horizontal padding of 20, a scale of 0.5 and a scene 800 wide, the
    // icon waits at 825 and shows at 825 - 60 = 765.
    this.showPosition = { x: this.hidePosition.x - (this.width + padding.horizontal) * scale, y };
    scene.addChild(this, TreasureBagIcon.ZORDER).setPosition(this.hidePosition);
    this.visible = false;
    return this;
  }

  private slideIn(): void {
    const { x, y } = this.showPosition;
    // A slide out that is still running would go on moving the icon, and its final `hide` would
    // make it vanish after it has come back.
    this.stopAllActions();
    this.visible = true;
    this.runAction(moveTo(0.5, x, y).easing(backOut));
  }

  private slideOut(): void {
    const { x, y } = this.hidePosition;
    this.stopAllActions();
    // Hidden only after the move, so that the player sees it leave.
    this.runAction(sequence(moveTo(0.15, x, y), hide()));
  }
}
