/*
 * Puts on screen what CenterHint decides to say: a worker beside a bubble of texts and unit
 * pictures. When built, the view takes over the hint's show and hide callbacks, while the timing
 * stays with CenterHint. In return it reports each completed animation of the worker, so that a
 * hint whose time is up leaves at the end of a sentence. The nodes of the current hint are kept in
 * one record, which is dropped as soon as they start to leave, so a new hint may appear while the
 * old one is still going.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { delay, easeIn, fadeIn, fadeOut, removeSelf, sequence } from '../../engine/actions/index.ts';
import { Label } from '../../engine/Label.ts';
import type { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import { inReadingOrder } from '../../engine/text/direction.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';
import type { Spine } from '../../framework/ui/views/Spine.ts';
import type { HintItem } from '../../map2d/BoardGame.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { CenterHint, HintPosition } from './CenterHint.ts';

/**
 * In seconds, as actions count, while CenterHint counts in milliseconds.
 */
const FADE = 0.2;
/** The worker leaves last. */
const LEAVING = 0.6;
const ZORDER = 50;
/** Longer texts than this part of the screen get another line. */
const WRAP_SHARE = 0.6;

/** A small worker and his bubble. */
export class CenterHintView extends Node {
  /**
   * Nodes that are still on their way out are no longer in here.
   */
  private hint: { whole: Node; bubble: NineSlice; person?: Spine } | undefined;

  constructor(private readonly centerHint: CenterHint) {
    super();
  }

  override build(): void {
    const { centerHint } = this;
    this.setAnchorPoint(0.5, 0.5);
    this.zOrder = ZORDER;
    // CenterHint has room for one callback of each kind, so a view built later for the same hint
    // replaces this one.
    centerHint.onShowHint = this.createListener((messages: readonly HintItem[], position: HintPosition) =>
      this.showHint(messages, position),
    );
    centerHint.onHideHint = this.createListener(() => this.hideHint());
    // What a window has to say itself comes later, and stays above it.
    mirvane.windows.on('openWindow', () => centerHint.hideHint(), this);
  }

  private showHint(messages: readonly HintItem[], position: HintPosition): void {
    const { margin, maxPaddingX, minWidth, positions } = styles.CenterHintView;
    const bubble = this.makeBubble(messages);
    const person = this.makePerson();
    const whole = Layout.create([person, bubble], { direction: HORIZONTAL, margin });
    // Only the width is limited, as the height given is its own. With the present styles a view
    // 1600 wide leaves 1100, and one 1000 wide gets the minimum of 640 instead of 500.
    fitToBox(whole, { width: Math.max(minWidth, this.width - maxPaddingX), height: whole.height });
    this.addChild(whole).setPositionRound(positions[position]);
    // Nothing here removes an earlier hint. CenterHint hides the old content before it shows
    // another, and without that the old nodes would stay on screen.
    this.hint = { whole, bubble, person };
    bubble.opacity = 0;
    bubble.runAction(fadeIn(FADE).easing(easeIn(2)));
    mirvane.audio.playSound(url('game', 'dialogue_effect'));
  }

  private makeBubble(messages: readonly HintItem[]): NineSlice {
    const { padding, itemMargin } = styles.CenterHintView;
    const items = messages.map((item) => this.makeItem(item));
    // A picture counts as an empty string, so the labels alone supply the words that go into the
    // ordering.
    const words = items.map((item) => (item instanceof Label ? item.getString() : '')).join(' ');
    const line = Layout.create(inReadingOrder(items, words), {
      direction: HORIZONTAL,
      margin: itemMargin,
      padding,
    });
    const bubble = createScale9Sprite(frame('centerhint', 'hint_background_png'), Scale9Rect.TwoPixelXY);
    const { width, height } = bubble;
    bubble.setContentSize(Math.max(width, line.width), Math.max(height, line.height));
    line.setPosition(bubble.width / 2, bubble.height / 2);
    bubble.addChild(line);
    // Comes after the line has been added, so that its texts and pictures fade together with the
    // bubble.
    bubble.setCascadeOpacityEnabledRecursively(true);
    return bubble;
  }

  private makeItem(item: HintItem): Node {
    const { CENTER_HINT_TEXT: font } = styles.FONTS;
    const { iconHeight, maxTextWidth } = styles.CenterHintView;
    if ('unit' in item) {
      const picture = makeUnitImage(item.unit, { preferStatic: true });
      fitToBox(picture, { width: picture.width, height: iconHeight });
      return picture;
    }
    const label = generateOnlyText(item.text, font, item.parameters);
    label.setHorizontalAlignment('center');
    // At a width of 1200 a text wraps beyond 720; on very wide screens the limit from the styles,
    // 1000, applies.
    const room = Math.min(WRAP_SHARE * this.width, maxTextWidth);
    if (label.width > room) label.setWrapWidth(room);
    label.evenLines();
    return label;
  }

  /** He says when he has come to the end of a sentence. */
  private makePerson(): Spine | undefined {
    const person = PersonsLibrary.createMinimal('worker');
    // The bubble then stands alone. No animation reports its end, but the hint still leaves,
    // because CenterHint sets a second timer of 2500 ms after the first.
    if (!person) return undefined;
    person.setAnimation(0, 'minimal_showup');
    person.addAnimation(0, 'talk_minimal', true);
    // Spine calls this after the show-up and after each round of the looping talk. CenterHint
    // ignores it until the hint may hide.
    person.setCompleteListener(() => this.centerHint.onCompleteAnimation());
    return person;
  }

  private hideHint(): void {
    const { hint } = this;
    if (!hint) return;
    // Cleared first, so that a second call finds nothing to hide.
    this.hint = undefined;
    const { whole, bubble, person } = hint;
    // A hint may be hidden within its first 0.2 seconds, and two fades would then work on the same
    // opacity.
    bubble.stopAllActions();
    bubble.runAction(fadeOut(FADE).easing(easeIn(2)));
    // Otherwise the end of the hiding animation would also be reported, and CenterHint would take
    // it for the current hint's worker.
    person?.setCompleteListener();
    person?.setAnimation(0, 'minimal_hide');
    whole.runAction(sequence(delay(LEAVING), removeSelf()));
  }
}
