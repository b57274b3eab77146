/*
 * Shows words like its parent but chooses a sound for the message, and for a praise also lets the
 * actor of the running scene move. The action is drawn at random, and its movement and sound
 * belong together.
 */
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { Random } from '../../framework/core/Random.ts';
import type { Actor } from '../../framework/ui/Actor.ts';
import { mirvane } from '../../mirvane.ts';
import type { ExclamationType } from './Exclamation.ts';
import { ExclamationViewWords } from './ExclamationViewWords.ts';
import type { ExclamationStyles } from './styles.ts';

/** The hero of the level joins in. */
export class ExclamationViewActor extends ExclamationViewWords {
  protected override getStyles(): ExclamationStyles {
    return styles.Exclamations.actor;
  }

  override showMessage(message: string, _type: ExclamationType): void {
    this.shout(message, { animation: 'animation', sound: this.chooseSound(message) });
  }

  private chooseSound(message: string): string {
    if (message === 'message.YouWin') return url('exclamations', 'exclamation_win_effect');
    if (message === 'message.Shuffle') return url('exclamations', 'shuffle_effect');
    // Compares the message as it was sent, before translation, so praises must come from
    // getCongratulations unchanged.
    if (!mirvane.exclamation!.getCongratulations().includes(message))
      return url('exclamations', 'exclamation_alert_effect');
    const action = Random.mathChoose(styles.Exclamations.actor.actorActions)!;
    const scene = getRunningScene() as { actor?: Actor } | null;
    // A scene without an actor still gets the sound. It is returned for shout to play, hence noSFX
    // for the animation.
    scene?.actor?.animate(action.animation, { noSFX: true });
    return action.sound;
  }
}
