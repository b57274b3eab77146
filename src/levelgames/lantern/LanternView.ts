/*
 * Animates the lantern beside a given node: show() attaches the view to the current window, or to
 * that node if there is none, and flies it in; hide() plays the out animation, flies it off and
 * removes it. show() has to come first, because the way out is computed through the parent. Both
 * pick their animations by the streak that the lantern shows.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { moveTo, parallel, removeSelf, rotateTo, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { Lantern } from './Lantern.ts';

const SECONDS = 0.5;
const TURN = 45;
const TURN_OUT = 0.4;
/** Above the window, whose edge it crosses. */
const ZORDER = 20;

/** Flies in from the left, gives what it has, and flies away. */
export class LanternView extends Node {
  private readonly spine = new Spine(json('lantern', 'lantern_json'));

  constructor(
    private readonly lantern: Lantern,
    private readonly place: Node,
  ) {
    super();
  }

  override build(): void {
    const { spine } = this;
    this.setContentSize(spine.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(spine).setPosition(this.width / 2, this.height / 2);
  }

  /** Beyond the left edge of the screen, at such a height of the parent. */
  private moveOut(y: number): { x: number; y: number } {
    return { x: this.parent!.convertToNodeSpace({ x: -this.width, y: 0 }).x, y };
  }

  show(): void {
    const { place, spine } = this;
    const { offset, show } = styles.LanternView;
    const layer = mirvane.windows.currentWindow() ?? place;
    // Makes up for a shrunken place: at scale 0.5 the factor is 2, so an offset of 30 becomes 60
    // locally and 30 again outside. An enlarged place keeps factor 1.
    const factor = place.scaleX < 1 ? 1 / place.scaleX : 1;
    const { x, y } = layer.convertToNodeSpace(
      place.convertToWorldSpace({
        x: place.width / 2 + offset.x * factor,
        y: place.height / 2 + offset.y * factor,
      }),
    );
    // Attached before it is placed, since moveOut() reads the parent.
    layer.addChild(this, ZORDER);
    spine.setAnimation(0, `idle_${this.lantern.getCurrentStreak()}`, true);
    this.setPosition(this.moveOut(show.y));
    this.rotation = TURN;
    this.runAction(parallel(moveTo(SECONDS, x, y), rotateTo(SECONDS, 0)));
    mirvane.audio.playSound(url('lantern', 'lanternshow_effect'));
  }

  hide(): void {
    const { spine } = this;
    // Read once for both animations, so a streak that changes before the first one ends cannot mix
    // them.
    const streak = this.lantern.getCurrentStreak();
    mirvane.audio.playSound(url('lantern', 'lanternhide_effect'));
    spine.setAnimation(0, `out_${streak}`);
    spine.setCompleteListenerOnce(() => {
      spine.setAnimation(0, `idle_${streak}`, true);
      const { x, y } = this.moveOut(styles.LanternView.hide.y);
      this.runAction(sequence(parallel(moveTo(SECONDS, x, y), rotateTo(TURN_OUT, -TURN)), removeSelf()));
    });
  }
}
