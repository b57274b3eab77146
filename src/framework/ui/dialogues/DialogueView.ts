/*
 * Puts a dialogue's events on the screen and reports taps and finished typing back to it. Control
 * runs in a circle: a tap or the button calls the model, the model answers with events, and the
 * label tells it when the letters are complete. The listeners are attached before the model hears
 * that the bundles are loaded, because that call may start the first stage. Within a stage the
 * order of events counts: persons must be there before the name, and the button before the text
 * that keeps clear of it.
 */
import type { Override } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import { delay, moveTo, sequence } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { host } from '../../../engine/host.ts';
import { listenTouch } from '../../../engine/input/dispatcher.ts';
import type { Touch } from '../../../engine/input/Touch.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { isRightToLeft } from '../../../engine/text/direction.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';
import { Button } from '../Button.ts';
import { createScale9Sprite, Scale9Rect } from '../kit/sprites.ts';
import { generateOnlyText } from '../kit/texts.ts';
import { type Orientation, Person } from '../persons/Person.ts';
import { PersonsLibrary } from '../persons/PersonsLibrary.ts';
import type { LabelTTF } from '../text/LabelTTF.ts';
import type { WindowStyles } from '../windows/styles.ts';
import { Window } from '../windows/Window.ts';
import type { ActivePerson, Dialogue } from './Dialogue.ts';
import { DialoguePersonTitleView } from './DialoguePersonTitleView.ts';

export interface DialogueViewOptions {
  button?: { noButton?: boolean; text?: string };
  window?: Override<WindowStyles>;
  /** With false a touch also reaches what lies below. */
  swallowTouches?: boolean;
  /** Seconds until it slides in. */
  delay?: number;
}

const nameOf = composed(
  () => Object.keys(mirvane.config.persons),
  (role) => `Dialogue.person.${role}`,
);

/** A wide text is laid out smaller and drawn larger. */
const ENLARGEMENT = 1.5;
/** On a phone that lies there is room for larger letters, and need of them. */
const PHONE_SCALE = 1.75;

/** Milliseconds: whoever taps faster than this does not read, and is not led on until the text has stood for so long. */
const HASTE = { pause: 300, text: 1000 };

/** The box along the lower edge of the screen, and those who stand on it and speak. */
export class DialogueView extends Window {
  override name = 'DialogueViewWindow';
  private readonly box = new Node();
  /**
   * Keyed by the side they stand on, by which the active speaker and the owner of the name are
   * found.
   */
  private readonly speakers: Partial<Record<Orientation, Person>> = {};
  private background: NineSlice | undefined;
  private arrow: Sprite | undefined;
  private label: LabelTTF | undefined;
  private title: DialoguePersonTitleView | undefined;
  private nextButton: Button | undefined;
  /** Since when the whole text can be read, and when the player has tapped since then. */
  private readableSince = 0;
  private lastTap = 0;
  /**
   * Kept so that the text can be laid out again when the screen changes; undefined until the first
   * text.
   */
  private spoken: { text: string; person: ActivePerson | undefined } | undefined;

  constructor(
    private readonly model: Dialogue,
    private readonly options: DialogueViewOptions = {},
  ) {
    super();
    this.parentScene = model.parentScene;
  }

  override listBundles(): readonly string[] {
    return this.model.bundlesToLoad;
  }

  override isUnderWay(): boolean {
    return true;
  }

  protected override onWindowLoaded(): void {
    const { model, options, box } = this;
    const content = new Node();
    content.setContentSize(this.getContentSize());
    content.setAnchorPoint(0.5, 0.5);
    content.addChild(box);
    box.setAnchorPoint(0.5, 0.5);
    // Comes before the box is placed, since start and goal are worked out from its height.
    this.fitBox();
    // With showUp the box waits below the screen for the event of that name; otherwise it stands
    // at its goal from the beginning.
    box.setPosition(model.options.showUp ? this.getStart() : this.getGoal());
    super.onWindowLoaded({
      name: this.name,
      content,
      closeButton: false,
      noBackground: true,
      noScaleAdjustment: true,
      minHeight: styles.DialogueView.height,
      styles: { ...styles.DialogueView.Window, ...options.window },
      openSound: url('game', 'dialogue_effect'),
    });
    listenTouch(box, {
      swallow: options.swallowTouches !== false,
      onBegan: (touch) => this.handleTouch(touch),
    });
    this.follow();
    model.onBundlesLoaded();
  }

  private follow(): void {
    const { model } = this;
    model.on('showUp', () => this.slideIn(), this);
    model.on('showPerson', (person) => this.showPerson(person), this);
    model.on('hidePerson', (side) => this.hidePerson(side), this);
    model.on('updateActive', (side) => this.updateActive(side), this);
    model.on('updateButton', (visible, last) => this.updateButton(visible, last), this);
    model.on('changeText', (text, person) => this.changeText(text, person), this);
    model.on('updatePersonTitle', (person) => this.updatePersonTitle(person), this);
    model.on('finishTyping', (instant) => this.finishTyping(instant), this);
    model.on('close', () => this.slideOut(), this);
  }

  private handleTouch({ startTime }: Touch): boolean {
    if (!this.isDisplayed() || !mirvane.meta.checkEventNode(this)) return false;
    // Both limits must be undercut. With the text complete at 0 ms, taps at 200 and 400 are hasty,
    // while one at 800 is not, as 400 ms have passed since the last. Dropped taps count as the
    // last one too, so rapid tapping is held back until the text has stood for 1000 ms.
    const isHasty = startTime - this.lastTap < HASTE.pause && startTime - this.readableSince < HASTE.text;
    this.lastTap = startTime;
    // While letters are still coming, even a quick tap is passed on, because it only completes the
    // text.
    if (this.model.typing || !isHasty) this.model.screenClicked();
    // A hasty tap is claimed as well, though nothing follows from it.
    return true;
  }

  // ---- the box

  private fitBox(): void {
    const { height, widthPadding } = styles.DialogueView;
    this.box.setContentSize(this.width - 2 * widthPadding, height);
  }

  private getStart(): Point {
    // The anchor is in the middle, so half the height brings the upper edge to the screen's lower
    // one, and showUp.y moves it further down.
    return { x: this.width / 2, y: -this.box.height / 2 - styles.DialogueView.showUp.y };
  }

  private getGoal(): Point {
    return { x: this.width / 2, y: this.box.height / 2 + styles.DialogueView.offsetY };
  }

  private slideIn(): void {
    const { x, y } = this.getGoal();
    this.box.setPosition(this.getStart());
    this.box.runAction(
      sequence(
        delay(this.options.delay ?? 0),
        moveTo(0.2, x, y + styles.DialogueView.showUp.offset),
        moveTo(0.1, x, y),
      ),
    );
  }

  private slideOut(): void {
    const { box, model } = this;
    this.finishTyping(true);
    // A slide-in that is still running would work against the way out.
    box.stopAllActions();
    const leave = () => {
      // It may have gone with its scene.
      if (this.parent) {
        model.trigger('beforeClose');
        this.close();
      }
      // Stands outside the check, because whoever waits for the end must go on even when the
      // window is already gone.
      model.finishClose();
    };
    if (!model.options.showUp) {
      leave();
      return;
    }
    const { x, y } = this.getStart();
    box
      .runAction(
        sequence(
          delay(0.3),
          moveTo(0.15, box.x, box.y + styles.DialogueView.showUp.offset),
          moveTo(0.15, x, y),
        ),
      )
      .whenOver(leave);
  }

  /** It could not be seen. Whoever waits for its end goes on. */
  override deleteSelf(): void {
    super.deleteSelf();
    // The model clears its close callback before calling it, so another finishClose does not run
    // the callback twice.
    this.model.finishClose();
  }

  protected override onChangeSceneSize(): void {
    const content = this.box.parent!;
    content.setContentSize(this.getContentSize());
    this.fitBox();
    super.onChangeSceneSize();
    // On its way out it is gone at once.
    this.box.stopAllActions();
    // A closing box goes straight to its place out of sight, and a box that was still sliding in
    // goes straight to its goal.
    this.box.setPosition(this.model.closing ? this.getStart() : this.getGoal());
    for (const person of Object.values(this.speakers)) this.placePerson(person);
    // Before the first text there is neither a label nor a name to lay out.
    if (!this.spoken) return;
    // Must come before changeText, which reads the button's position to find the room left for the
    // text.
    this.placeButton();
    this.changeText(this.spoken.text, this.spoken.person);
    // changeText has started the typing from the beginning; the player should not have to wait for
    // the same text again.
    this.finishTyping(true);
    this.updatePersonTitle(this.spoken.person);
  }

  // ---- who is there

  private showPerson(options: ActivePerson): void {
    // For an unknown role the stage goes on without a picture, and updatePersonTitle then hides
    // the name and the arrow.
    if (!PersonsLibrary.getPerson(options.role)) {
      throwAsync(`Person is undefined - ${options.role}`);
      return;
    }
    const person = Person.create(options);
    person.setAnchorPoint(0.5, 0);
    this.speakers[person.getOrientation()] = person;
    // Below the background and the text, which have higher orders.
    this.box.addChild(person, -1);
    person.setActive(options.active ?? true, true);
    this.placePerson(person);
  }

  /** Near the edge of the screen, and never beyond the middle. */
  private placePerson(person: Person): void {
    const { x, padding } = styles.DialogueView.persons;
    const { width, height } = this.box;
    const half = person.width / 2;
    // Say x is 40, padding 20 and the person 200 wide. A box of 600 gives min(140, 190) = 140. A
    // box of 400 gives min(140, 90) = 90, so the inner edge is at 190, 10 short of the middle. The
    // right side mirrors this.
    const place = Math.min(x + half, width / 2 - padding / 2 - half);
    person.setPosition(person.getOrientation() === 'left' ? place : width - place, height);
  }

  private hidePerson(side: Orientation): void {
    this.speakers[side]?.hide();
    // Forgotten at once, so that later layouts and lookups pass over whoever is leaving.
    delete this.speakers[side];
  }

  private updateActive(speaking: Orientation): void {
    for (const [side, person] of Object.entries(this.speakers)) {
      person.setActive(side === speaking);
      person.setSpeaking(side === speaking);
    }
  }

  // ---- what is said

  private updateButton(visible: boolean, last: boolean): void {
    const { noButton, text = textKey('Next') } = this.options.button ?? {};
    // A stage can leave the button out for its own turn, the view's options for the whole
    // dialogue.
    const isShown = visible && !noButton;
    // Made when first needed; later stages only show or hide it.
    if (isShown && !this.nextButton) {
      const { width, height } = styles.DialogueView.button;
      this.nextButton = Button.create({
        text,
        width,
        height,
        type: styles.UI.Button.Images.small_button_green,
        onClicked: () => this.model.buttonClicked(),
      });
      this.box.addChild(this.nextButton, 2);
      this.placeButton();
    }
    if (!this.nextButton) return;
    this.nextButton.visible = isShown;
    // Needs no way back, since no stage follows the last one.
    if (last) this.nextButton.setString(textKey('OK'));
  }

  private placeButton(): void {
    const { width, height, offset } = styles.DialogueView.button;
    this.nextButton?.setPosition(this.box.width - offset.x - width / 2, offset.y + height / 2);
  }

  private changeText(text: string, person: ActivePerson | undefined): void {
    const { box, nextButton } = this;
    this.spoken = { text, person };
    // Made with the first text and kept from then on; placeArrow relies on its being there.
    this.background ??= box.addChild(createScale9Sprite(frame('dialogues', 'bg_png'), Scale9Rect.TwoPixelXY));
    this.background.setContentSize(box.getContentSize());
    this.background.setPosition(box.width / 2, box.height / 2);
    this.label?.removeFromParent();

    const { padding, optimization } = styles.DialogueView.text;
    const left = person ? padding.fromWallX : padding.x;
    const right = box.width - (person ? padding.x : padding.fromWallX);
    const top = box.height - padding.y;
    // The upper edge of the button, whose y is its middle, or the bottom of the box when no button
    // is shown.
    const floor = nextButton?.visible ? nextButton.y + nextButton.height / 2 : 0;
    // If optimization.width is 500, a room of 600 gives 1.5: a font of 30 becomes 20, the text is
    // wrapped at 400, and the scale brings it back to 600.
    const factor = right - left > optimization.width ? ENLARGEMENT : 1;
    const width = (right - left) / factor;
    const font = styles.FONTS.FORCE_MESSAGE_TEXT;
    const size = font.size * (mirvane.wideMode.isPhoneAcross() ? PHONE_SCALE : 1);
    const label = generateOnlyText(text, { ...font, size: Math.round(size / factor) });
    label.setHorizontalAlignment('left');
    // It grows from where it is read.
    const start = isRightToLeft(label.getString()) ? 1 : 0;
    label.setAnchorPoint(start, 1);
    label.setWrapWidth(width);
    // The height is divided by the factor as well, because the label is measured here before it is
    // enlarged.
    label.fitTo(width, (top - floor - padding.y) / factor);
    label.setScale(factor);
    // In the middle as a whole: it begins where its longest line will.
    label.setPosition((left + right) / 2 + (start - 0.5) * label.width * factor, top);
    this.label = box.addChild(label, 1);
    // The end of typing goes to the model first; its finishTyping event then comes back to the
    // method below, unless the model was no longer typing.
    label.byLetterAnimation({ callback: (early) => this.model.finishTyping(early) });
  }

  private finishTyping(instant: boolean): void {
    this.label?.byLetterAnimationFinish();
    this.readableSince = host.now();
    // The completed text counts as a tap, so one that comes 200 ms later is hasty even if the
    // player has not tapped before.
    this.lastTap = this.readableSince;
    for (const person of Object.values(this.speakers)) person.setSpeaking(false, instant);
  }

  /** Without a picture of the speaker there is nobody to whom a name could belong. */
  private updatePersonTitle(options: ActivePerson | undefined): void {
    // Added to the box before any title is shown, as the plate takes its place from its parent's
    // size.
    this.title ??= this.box.addChild(DialoguePersonTitleView.create(), 3);
    const person = options && this.speakers[options.orientation];
    if (!person) {
      this.title.hide();
      if (this.arrow) this.arrow.visible = false;
      return;
    }
    const key = nameOf(options.role);
    const name = engineHooks.localize(key);
    // A key that comes back unchanged means there is no name for this role; the plate hides, but
    // the arrow still points at the person.
    if (name === key) this.title.hide();
    else this.title.showTitle(name, person);
    this.placeArrow(person);
  }

  private placeArrow(person: Person): void {
    // A child of the background, yet placed by the measures of the box: changeText gives both the
    // same size and centres one on the other.
    this.arrow ??= this.background!.addChild(new Sprite(frame('dialogues', 'arrow_png')), 1);
    // 1 on the left and -1 on the right, which puts the arrow at the person's inner edge and
    // mirrors its picture.
    const side = person.getOrientation() === 'left' ? 1 : -1;
    const { arrow, box } = this;
    arrow.visible = true;
    arrow.scaleX = side;
    arrow.setPosition(
      person.x + (side * person.width) / 2,
      box.height + styles.DialogueView.text.arrow.y - arrow.height / 2,
    );
  }
}
