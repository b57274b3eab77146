/*
 * Draws one `AdBubble` and passes clicks on to it. The bubble keeps the state and decides whether
 * a click counts, while the view follows its events: "update" shows or hides it, and "pop" plays
 * the way out.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import type { AdBubble } from './AdBubble.ts';

/** Hangs beside what the player can have for an advert. */
export class AdBubbleView extends Node {
  private spine!: Spine;

  constructor(private readonly bubble: AdBubble) {
    super();
  }

  override build(): void {
    const { bubble } = this;
    const { width, height } = styles.AdBubbleView;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.spine = new Spine(json('ads_bubble', 'ads_bubble_json'));
    this.spine.setSkin(bubble.getSkin());
    this.addChild(this.spine).setPosition(width / 2, height / 2);
    onClick(this, () => bubble.onClick());
    applyHover(this);
    bubble.on('update', (isActive) => this.updateVisibility(isActive), this);
    bubble.on('pop', () => this.pop(), this);
    // "update" comes only when the state changes, so a bubble that was started before this view
    // was built would otherwise not be seen.
    this.updateVisibility(bubble.isActive());
  }

  private updateVisibility(isShown: boolean): void {
    this.visible = isShown;
    if (!isShown) return;
    // Drops the listener that `pop` may have left, which would hide the bubble again once "showup"
    // completes.
    this.spine.setCompleteListener();
    this.spine.setAnimationAndIdleAfter('showup', 'idle');
  }

  private pop(): void {
    this.spine.setAnimation(0, 'hide');
    // The view stays visible until "hide" has played, or the animation would not be seen.
    this.spine.setCompleteListenerOnce(() => {
      this.visible = false;
    });
  }
}
