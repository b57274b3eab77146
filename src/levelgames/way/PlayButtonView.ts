/*
 * Shows a PlayButton model as a large button whose text and colour follow the level. The button
 * sits inside a separate node, face, and is replaced as a whole on each update. When a level is
 * won, the model's update event redraws it with the old number still in place; animatePassLevel
 * then runs the counting, which rebuilds it with the new number. Taps go to the model's onClick().
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { call, delay, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { Button } from '../../framework/ui/Button.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { makeHideable } from '../../framework/ui/views/HideHandler.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { PlayButton } from './PlayButton.ts';

export interface PlayButtonOptions {
  isSmall?: boolean;
  /** Hard levels look like any other. */
  hard?: false;
}

/** Seconds until the player looks at the button again, and until it counts. */
const LOOK = 0.6;
const COUNT = 1.1;
const GROWN = 1.3;
/** This game has one button for all levels. */
const PLAIN = 'plenwick';
const FINGER = { start: 0.5, zOrder: 14 };

/** The large button that counts the levels. */
export class PlayButtonView extends Node {
  private button: Button | undefined;
  /** Counts for itself: whatever hides the view stops its actions. */
  private readonly face = new Node();

  constructor(
    private readonly model: PlayButton,
    private readonly options: PlayButtonOptions = {},
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.setContentSize(styles.PlayButtonView.width, styles.PlayButtonView.height);
  }

  /** Stands at the lower edge, and leaves with the other controls. */
  addTo(scene: Node): this {
    const { bottom, height } = styles.PlayButtonView;
    scene.addChild(this, 2).setPosition(scene.width / 2, bottom + height / 2);
    mirvane.meta.registerControl('play_button', makeHideable<Node>(this, VERTICAL));
    return this;
  }

  override build(): void {
    this.face.setContentSize(this.getContentSize());
    // Anchored in its middle, so the face grows evenly to all sides when it counts.
    this.face.setAnchorPoint(0.5, 0.5);
    this.addChild(this.face).setPosition(this.width / 2, this.height / 2);
    this.rebuild();
    this.model.on('update', () => this.rebuild(), this);
    this.model.on('animatePassLevel', () => this.animatePassLevel(), this);
  }

  /** Some games do not count. */
  private get noLevelNumber(): boolean {
    const { config, meta, user } = mirvane;
    const type = meta.getType();
    const isOver = type === Metha.HOSE && user.isPassedAll();
    return config.regime === 'knockout' || type === Metha.SHORTMETA || isOver;
  }

  private getText(): string {
    const { model, options } = this;
    if (this.noLevelNumber) return textKey('Play');
    const levelNo = model.getLevelNo();
    // A small button shows the bare number, even for a hard or tricky level.
    if (options.isSmall) return String(levelNo);
    const { isHard, isTricky } = this.getKind();
    if (isHard) return 'message.hardLevel';
    return isTricky ? 'message.trickyLevel' : Messages.get('PlayButton.text', { levelNo });
  }

  private getKind() {
    const { model, options } = this;
    // While a win is not counted yet, the kind comes from the previous level, so that colour and
    // text match the old number. Without a previous level the current one is used.
    const shown = (model.passedLevel && model.previousLevel) || model.currentLevel;
    return { isHard: options.hard !== false && shown.isHard(), isTricky: shown.isTricky() };
  }

  private rebuild(): void {
    const { width, height } = styles.PlayButtonView;
    const { isHard, isTricky } = this.getKind();
    const { button_green, button_red, button_blue } = styles.UI.Button.Images;
    // Hard wins over tricky. For a level that is neither, this is false and the green image below
    // is taken.
    const special = isHard ? button_red : isTricky && button_blue;
    const type = (mirvane.config.name !== PLAIN && special) || button_green;
    this.button?.removeFromParent();
    const onClicked = () => this.model.onClick();
    this.button = this.face.addChild(Button.create({ text: this.getText(), type, width, height, onClicked }));
    this.button.setPosition(width / 2, height / 2);
  }

  private animatePassLevel(): void {
    const { face } = this;
    // Another win may come while the face is still growing. Stopping alone would leave it at a
    // scale in between, so the scale is reset too.
    face.stopAllActions();
    face.setScale(1);
    const count = call(() => this.rebuild());
    if (this.noLevelNumber) {
      // Without a number there is nothing to count up, but the redraw waits just as long, since
      // the colour may change with the level.
      face.runAction(sequence(delay(COUNT), count));
      return;
    }
    if (!this.options.isSmall)
      face.runAction(
        sequence(
          delay(LOOK),
          call(() => this.sparkle()),
        ),
      );
    const sound = call(() => mirvane.audio.playSound(url('level_way', 'play_button_effect')));
    // Runs beside the sparkle, which starts at 0.6 seconds. The face grows from 1.1 to 1.25, is
    // redrawn at its largest, where the change of number is best hidden, and is back to its size
    // at 1.45.
    face.runAction(sequence(delay(COUNT), scaleTo(0.15, GROWN), count, sound, scaleTo(0.2, 1)));
  }

  private sparkle(): void {
    // Added to the view and not to the face, so it does not grow with the button.
    const burst = this.addChild(new Spine(json('level_way', 'play_button_transition_json')), 1);
    burst.setPosition(this.width / 2, this.height / 2);
    burst.setCompleteListener(() => burst.removeFromParent());
    burst.setAnimation(0, 'animation');
  }

  /** Points it out for whoever has not found it yet. */
  addFingerTip(): void {
    const { parent } = this;
    // The finger becomes a sibling of the button, so this has an effect only after addTo().
    if (!parent) return;
    const finger = parent.addChild(FingerView.create(), FINGER.zOrder);
    finger.setPosition(this.getPosition());
    mirvane.meta.registerControl('playbutton_finger', (isShown) => {
      finger.visible = isShown;
    });
    // Hidden until the delay is over, so that the finger appears and starts its loop at the same
    // moment.
    finger.visible = false;
    this.scheduleOnce(() => {
      finger.visible = true;
      finger.standardLoop();
    }, FINGER.start);
  }
}
