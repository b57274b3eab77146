/*
 * Shows messages with colours, animations and sounds chosen by the message itself. Praises come as
 * bare keys from SUNG and are turned into a text key and a sound here; other messages already are
 * text keys and share a few sounds. Both go through shout of the parent, which calls the showText
 * of this class for the tilted text.
 */
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { delay, easeInOut, hide, removeSelf, scaleTo, sequence, show } from '../../engine/actions/index.ts';
import type { ExclamationType } from './Exclamation.ts';
import { ExclamationViewBase } from './ExclamationViewBase.ts';
import { SUNG } from './praises.ts';
import type { ExclamationStyles } from './styles.ts';

const TURN = 10;
const SMALL = 0.1;

type Sung = (typeof SUNG)[number];
/**
 * Narrows the type as well, so that textOf and soundOf accept the message.
 */
const isSung = (message: string): message is Sung => SUNG.includes(message as Sung);
const textOf = composed(SUNG, (praise) => `message.${praise}`);
const soundOf = composed(SUNG, (praise) => url('exclamations', `${praise}_effect`));

/** Every praise has a colour, an animation and a voice of its own. */
export class ExclamationViewQuendal extends ExclamationViewBase {
  protected override getStyles(): ExclamationStyles {
    return styles.Exclamations.quendal;
  }

  override showMessage(message: string, type: ExclamationType): void {
    const { colors } = styles.Exclamations.quendal;
    const own: string = type === 'warning' ? 'warning' : 'default';
    // A colour of the message itself wins; otherwise warnings have theirs, and normal and congrats
    // share the default.
    const font = { ...FONTS.CONGRATS_MESSAGE_FONT, color: colors[message] ?? colors[own] };
    if (isSung(message)) {
      // The bare praise is also the name of the animation, so each praise in SUNG needs one in the
      // Spine file.
      this.shout(textOf(message), { animation: message, font, sound: soundOf(message) });
      return;
    }
    const sounds: Partial<Record<string, string>> = {
      'message.YouWin': url('main', 'sound_win_effect'),
      'message.KeepGoing': url('exclamations', 'go_on_effect'),
      'message.Shuffle': url('exclamations', 'shuffle_effect'),
    };
    const animation = message === 'message.Shuffle' ? 'shuffle' : 'lets_go';
    this.shout(message, {
      animation,
      font,
      sound: sounds[message] ?? url('exclamations', 'keep_going_effect'),
    });
  }

  protected override showText(message: string, font: FontStyle | undefined): void {
    const text = this.addChild(this.createText(message, font));
    // Both ends of the movement are multiples of the fitted scale, which keeps long texts within
    // the width.
    const { scaleX: scale } = text;
    text.rotation = TURN;
    text.setScale(SMALL * scale);
    // Hidden for the first 0.2 seconds, or the tiny text would be seen waiting. The whole takes
    // 1.35 seconds.
    text.runAction(
      sequence(
        hide(),
        delay(0.2),
        show(),
        scaleTo(0.3, scale).easing(easeInOut(3)),
        delay(0.55),
        scaleTo(0.3, SMALL * scale),
        removeSelf(),
      ),
    );
  }
}
