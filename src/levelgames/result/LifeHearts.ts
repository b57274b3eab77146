/*
 * Draws a row of hearts, one for each life the player can have, full up to the current amount and
 * empty after it. Building the row also plays a breaking heart; later changes of the amount draw
 * the row anew without it, through a listener that is deleted when the node is cleaned up.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { Layout, reshapeAround } from '../../framework/ui/Layout.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';

const LISTENER = 'losewindow';

/** The player's lives, of which one breaks. */
export class LifeHearts extends Layout {
  constructor() {
    super([], { direction: HORIZONTAL, margin: styles.LoseWindow.heartsMargin, y: 0 });
  }

  override build(): void {
    const { onChangeAmountListeners: listeners } = mirvane.lives;
    this.showLives(true);
    listeners.set(
      LISTENER,
      this.createListener(() => {
        this.showLives(false);
        reshapeAround(this);
      }),
    );
    this.addCleaner(() => listeners.delete(LISTENER));
  }

  private showLives(isBreaking: boolean): void {
    const { lives } = mirvane;
    const hearts = Array.from({ length: lives.getMaxLives() }, (_, index) => {
      const isFull = index < lives.amount;
      return new Sprite(isFull ? frame('lose_window', 'heart_png') : frame('lose_window', 'heart_empty_png'));
    });
    this.setItems(hearts);
    // The first empty heart has the amount as its index: with 5 places and 3 lives it is
    // hearts[3], the fourth. With all 5 lives hearts[5] does not exist, so nothing breaks.
    const lost = hearts[lives.amount];
    if (!isBreaking || !lost) return;
    const broken = new Spine(json('lose_window', 'heart_broken_json'));
    broken.setAnimation(0, 'animation');
    broken.setCompleteListenerRemove();
    lost.addChild(broken).setPosition(lost.width / 2, lost.height / 2);
  }
}
