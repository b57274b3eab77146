/*
 * Opens a letter in a word, and offers itself after a long pause, a wrong word or a found word.
 * The button light is watched in any case, while pointing out is set up only if it is allowed when
 * the level starts, and is checked again each time.
 */
import { mirvane } from '../../../mirvane.ts';
import type { LevelGame } from '../../game/LevelGame.ts';
import { gameHints } from '../../words/gameHints.ts';
import { Booster } from './Booster.ts';

/** In games with stacks of words, newcomers find the first letters by themselves. */
const FIRST_STACKS = { level: 0.4 };
/**
 * The same span in two units, so the hint lands as the animation ends.
 */
const LETTER = { seconds: 0.3, delay: 300 };

/** Shows a letter. */
export class HintBooster extends Booster {
  private get words() {
    return this.game.parts.words!;
  }

  protected override watch({ userStatus }: LevelGame): void {
    userStatus.on('inactive_long', () => this.onUserInactive());
    userStatus.on('active', () => this.onUserActive());
    if (!this.isForceAvailable()) return;
    const { words } = this;
    words.events.on('WrongWord_Booster', () => this.showForce());
    words.events.on('DiscoveredWord', () => {
      const found = words.countDiscoveredWords();
      // Neither the first word nor the last one points the booster out: with five words it happens
      // after the second, third and fourth.
      if (found > 1 && found < words.words.length) this.showForce();
    });
  }

  override isForceAvailable(): boolean {
    const isOpen = mirvane.config.subtype !== 'stacks' || mirvane.user.checkAvailable(FIRST_STACKS);
    return isOpen && super.isForceAvailable();
  }

  protected override apply(): void {
    const { game, words } = this;
    const position = words.selectHintPosition();
    if (!position) return;
    gameHints.addHint();
    const { letter } = position;
    if (mirvane.config.name === 'kepsile' && letter) {
      letter.animate(LETTER.seconds);
      game.counter.setTimeout(() => {
        // The place is read when the timer fires, not at the press.
        const { row, column } = letter.getPlaceInWord();
        words.addHint(row, column);
      }, LETTER.delay);
      return;
    }
    words.addHint(position.row, position.column);
    game.counter.trigger();
  }
}
