/*
 * Connects to the Exclamation model and shows its messages as a text over a Spine animation, with
 * a sound. A message passes from the listener to showMessage, which picks animation, font and
 * sound, then to shout, which starts them and calls showText. Subclasses replace single steps of
 * this path and keep the rest. Building a view takes over both listeners of the model, so an
 * earlier view gets no more messages.
 */
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import {
  delay,
  fadeIn,
  fadeOut,
  moveBy,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { throttle } from '../../engine/util/callbacks.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { Exclamation, ExclamationType } from './Exclamation.ts';
import type { ExclamationStyles } from './styles.ts';

/** Milliseconds in which no other one is shown. */
const PERIOD = 1000;

/**
 * What showMessage hands to shout. Without a font the normal one is used, and without a sound
 * nothing is played.
 */
interface Shout {
  animation: string;
  font?: FontStyle;
  sound?: string;
}

/** Shows what the game calls out, over an animation. */
export class ExclamationViewBase extends Node {
  private animation: Spine | undefined;

  constructor(private readonly model: Exclamation) {
    super();
  }

  protected getStyles(): ExclamationStyles {
    return styles.Exclamations.base;
  }

  override build(): void {
    const { width, height, scale } = this.getStyles();
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    if (scale) this.setScale(scale[mirvane.wideMode.mode]!);
    const { model } = this;
    const show = (message: string, type: ExclamationType) => this.showMessage(message, type);
    // Only showing is throttled; hiding goes through at once.
    model.onShowListener = throttle(PERIOD, this.createListener(show));
    model.onHideListener = this.createListener(() => this.hideMessage());
  }

  showMessage(message: string, type: ExclamationType): void {
    // The message matters just for the sound of the normal type, where a shuffle has its own.
    const shouts: Record<ExclamationType, Shout> = {
      normal: {
        animation: 'keep_going_letsgo',
        font: FONTS.MESSAGE_TEXT_NORMAL,
        sound:
          message === 'message.Shuffle'
            ? url('exclamations', 'shuffle_effect')
            : url('exclamations', 'keep_going_effect'),
      },
      warning: {
        animation: '5_moves_left',
        font: FONTS.MESSAGE_TEXT_WARNING,
        sound: url('exclamations', 'five_moves_effect'),
      },
      congrats: {
        animation: 'you_win',
        font: FONTS.MESSAGE_TEXT_CONGRATS,
        sound: url('main', 'beat_friend_effect'),
      },
    };
    this.shout(message, shouts[type]);
  }

  hideMessage(): void {
    this.visible = false;
  }

  protected shout(message: string, { animation, font, sound }: Shout): void {
    this.visible = true;
    // Made at the first shout and used again afterwards. The order of -1 keeps it behind the
    // texts, which are added later.
    if (!this.animation) {
      this.animation = this.addChild(new Spine(json('exclamations', 'exclamations_json')), -1);
      this.animation.setPosition(this.width / 2, this.height / 2);
    }
    this.animation.setAnimation(0, animation);
    this.showText(message, font);
    // The styles may hold the sound back to meet the animation; without a delay it is 0.
    const wait = this.getStyles().sound?.delay ?? 0;
    if (sound) this.scheduleOnce(() => mirvane.audio.playSound(sound), wait);
  }

  protected createText(message: string, font: FontStyle = FONTS.MESSAGE_TEXT_NORMAL): Node {
    const text = generateTTFText(message, font);
    if (text instanceof LabelTTF) {
      text.setHorizontalAlignment('center');
      // Looks at the translated text, not at the key: a single word is never wrapped, and fitTo
      // below makes it smaller instead.
      if (Messages.get(message).includes(' ')) text.setWrapWidth(this.width);
    }
    text.fitTo(this.width);
    text.setPosition(this.width / 2, this.height / 2);
    return text;
  }

  protected showText(message: string, font: FontStyle | undefined): void {
    const text = this.addChild(this.createText(message, font));
    // The scale that fitTo has left is the one to return to; going back to 1 would make a long
    // text too wide again.
    const { scaleX: scale } = text;
    text.opacity = 0;
    // Takes 1.25 seconds in all, longer than PERIOD, so the next text can be added before this one
    // is gone. Each is therefore a node of its own that removes itself.
    text.runAction(
      sequence(
        delay(0.2),
        fadeIn(0.2),
        parallel(moveBy(0.1, 0, -2), scaleTo(0.1, scale, 0.9 * scale)),
        scaleTo(0.25, scale),
        delay(0.3),
        fadeOut(0.2),
        removeSelf(),
      ),
    );
  }
}
