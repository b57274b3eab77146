/*
 * Draws a name plate that fades in and out on the upper edge of its parent, near the person who
 * speaks. The title and side last shown are remembered: the same pair is only placed anew, another
 * pair is exchanged while the plate is faded out, and a first one is set before it fades in.
 * Hiding forgets the pair, so the next title counts as a first one. The plate must have its parent
 * before a title is shown, and the person must stand in that same parent, as the place comes from
 * both.
 */
import { styles } from '../../../boot/base/styles.ts';
import { call, fadeIn, fadeOut, hide, sequence } from '../../../engine/actions/index.ts';
import { NineSlice } from '../../../engine/NineSlice.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { getScale9Rect } from '../kit/sprites.ts';
import { generateOnlyText } from '../kit/texts.ts';
import type { Orientation, Person } from '../persons/Person.ts';
import type { LabelTTF } from '../text/LabelTTF.ts';

const FADE = 0.2;
/** On a phone that lies. */
const PHONE_SCALE = 1.5;

/** The plate with the name of who speaks. */
export class DialoguePersonTitleView extends NineSlice {
  private readonly minWidth: number;
  private readonly minHeight: number;
  private label!: LabelTTF;
  private shown: { title: string; orientation: Orientation } | undefined;

  constructor() {
    const { image } = styles.DialoguePersonTitleView;
    super(image, getScale9Rect(image));
    // The picture's own size is the least the plate may have; it is read here because setTitle
    // changes width and height later.
    this.minWidth = this.width;
    this.minHeight = this.height;
  }

  override build(): void {
    this.setAnchorPoint(0.5, 0.5);
    // Lets the label fade together with the plate.
    this.cascadeOpacity = true;
    this.opacity = 0;
    this.visible = false;
    this.label = this.addChild(generateOnlyText('', styles.FONTS.DIALOGUE_PERSON_TITLE_TEXT));
  }

  showTitle(title: string, person: Person): void {
    const orientation = person.getOrientation();
    const before = this.shown;
    this.shown = { title, orientation };
    if (before?.title === title && before.orientation === orientation) {
      // On a turned phone it has another place.
      this.placeAt(person);
      return;
    }
    // A hide that is still running would end by making the plate invisible again.
    this.stopAllActions();
    const change = call(() => {
      this.setTitle(title);
      this.placeAt(person);
    });
    if (before) this.runAction(sequence(fadeOut(FADE), change, fadeIn(FADE)));
    else {
      this.setTitle(title);
      this.placeAt(person);
      this.visible = true;
      this.runAction(fadeIn(FADE));
    }
  }

  hide(): void {
    if (!this.shown) return;
    this.shown = undefined;
    this.stopAllActions();
    this.runAction(sequence(fadeOut(FADE), hide()));
  }

  private setTitle(title: string): void {
    const { padding, offset } = styles.DialoguePersonTitleView.text;
    const { label } = this;
    label.setPlainString(title);
    this.setContentSize(
      Math.max(label.width + 2 * padding.x, this.minWidth),
      Math.max(label.height + 2 * padding.y, this.minHeight),
    );
    label.setPosition(this.width / 2, this.height / 2 + offset.y);
  }

  /** On the upper edge of the text, within its ends. */
  private placeAt(person: Node): void {
    const { offsetX, y } = styles.DialoguePersonTitleView;
    this.setScale(mirvane.wideMode.isPhoneAcross() ? PHONE_SCALE : 1);
    // Half the width as drawn, which is why the scale is set first.
    const reach = (this.width * this.scaleX) / 2 + offsetX;
    const { width, height } = this.parent!;
    // In a parent 600 wide with a reach of 120, a person at 50 puts the plate at 120 and one at
    // 590 puts it at 480. Where both limits cannot be kept, the left one wins.
    this.setPosition(Math.max(reach, Math.min(width - reach, person.x)), height + y);
  }
}
