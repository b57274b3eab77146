/*
 * Shows a close button that slides in and out over the nearer horizontal edge of the screen. The
 * styles give its size and its resting place, with separate values for the vertical mode; the
 * place out of sight follows from the resting one. Showing, hiding and screen changes all start
 * from these two places, so the resting place has to be found before any slide.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { backIn, backOut, hide, moveTo, sequence } from '../../../engine/actions/index.ts';
import { director } from '../../../engine/Director.ts';
import type { Point, Rect } from '../../../engine/geometry.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { mirvane } from '../../../mirvane.ts';
import { createScale9Sprite, Scale9Rect } from '../kit/sprites.ts';
import { WideMode } from '../WideMode.ts';

const SLIDE = 0.3;

/** The band with a cross that hangs from the upper edge of the screen. */
export class BandButton extends Node {
  /** Whether it is wanted; it may still be on its way. */
  private isShown = true;
  /**
   * The middle of the button in its parent's space, kept apart from the present position, which
   * changes during a slide.
   */
  private rest: Point = { x: 0, y: 0 };
  private readonly background = createScale9Sprite(
    frame('buttons_main', 'scene_exit_button'),
    Scale9Rect.TwoPixelXY,
  );

  constructor(readonly options: { onClicked(): void }) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    this.addChild(this.background);
    const icon = new Sprite(frame('buttons_main', 'close_band_icon'));
    icon.setPositionRound(styles.BandButton.icon);
    this.addChild(icon);
    this.fit();
    applyHover(this);
    onClick(this, () => {
      mirvane.audio.playSound(url('main', 'click_effect'));
      this.options.onClicked();
    });
  }

  private fit(): void {
    const { background } = this;
    const { width, height, mobileSize } = styles.BandButton;
    // The size must be set before the background and the other children are placed, since they are
    // laid out within it.
    this.setContentSize(this.isNarrow && mobileSize ? mobileSize : { width, height });
    background.setContentSize(this.getContentSize());
    background.setPosition(this.width / 2, this.height / 2);
    this.alignChildren();
  }

  override onEnter(): void {
    this.rest = this.findRest();
    // Showing or hiding may have been asked for before the button had a place, so the flag decides
    // here where it starts.
    this.setPosition(this.isShown ? this.rest : this.away);
  }

  private get isNarrow(): boolean {
    return mirvane.wideMode.mode === WideMode.VERTICAL;
  }

  private findRest(): Point {
    const { mobilePosition, position } = styles.BandButton;
    return this.calculatePositionRound((this.isNarrow && mobilePosition) || position)!;
  }

  /** Out of sight beyond the nearer edge. */
  private get away(): Point {
    const { x, y } = this.rest;
    const { height } = director.size;
    // On a screen 1000 high, a button 100 high that rests at y 900 leaves to 1100, and one that
    // rests at 100 leaves to -100. The anchor is in the middle, so half a height of space remains
    // to the edge.
    return { x, y: y > height / 2 ? height + this.height : -this.height };
  }

  /** After a change of the screen it slides to its new place. */
  updatePosition(): void {
    this.fit();
    this.rest = this.findRest();
    if (this.isShown) this.show();
    else this.setPosition(this.away);
  }

  /** On screen, when it is neither hidden nor on its way. */
  override getRestingBox(): Rect {
    const { width, height } = this;
    const { x, y } = this.parent!.convertToWorldSpace(this.rest);
    // The resting place is the middle, so half the size leads to the corner.
    return { x: x - width / 2, y: y - height / 2, width, height };
  }

  hide(atOnce = false): void {
    this.isShown = false;
    this.stopAllActions();
    const { x, y } = this.away;
    if (atOnce) {
      this.setPosition(x, y);
      this.visible = false;
    } else this.runAction(sequence(moveTo(SLIDE, x, y).easing(backIn), hide()));
  }

  show(): void {
    this.isShown = true;
    // This also drops the rest of a hiding sequence, whose last step would make the button
    // invisible after it was shown again.
    this.stopAllActions();
    this.visible = true;
    this.runAction(moveTo(SLIDE, this.rest.x, this.rest.y).easing(backOut));
  }
}
