/*
 * Shows the letters of words not yet found, for a moment each, as an eye sweeps over the board.
 * When the booster gives its bonus, the board's elements are hidden, the eye appears, and after
 * its first animation temporary letters are laid into the grid. `sweep` lights them up in one
 * direction and then calls itself for the way back; at the end the sound stops, the letters go and
 * the elements return.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { call, delay, fadeIn, fadeOut, sequence } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { wait } from '../../engine/util/callbacks.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';
import type { EyeBooster } from '../boosters/before/EyeBooster.ts';

/** The board of a game with words, as far as the eye looks at it. */
export interface LetterBoard {
  /** The letters stand in it. */
  grid: Node;
  /** Of the words that are not found yet. */
  listHiddenLetters(): readonly (Point & { letter: string })[];
  createLetter(letter: string): Node;
  toggleElements(isShown: boolean): void;
}

const ZORDER = 110;
const PASSES = 2;
/**
 * `speed` scales the eye's animation and `pass` is the length in seconds by which the letters are
 * timed. They belong together: a slower eye needs a longer pass, or letters light up where it is
 * not looking.
 */
const USUAL = { speed: 0.8, pass: 1.8 };
const NARROW = { speed: 0.6, pass: 2.25 };

/** An eye looks over the board to and fro, and where it looks the letters can be read. */
export class EyeBoosterView extends Node {
  constructor(
    booster: EyeBooster,
    private readonly board: LetterBoard,
    /** Over which it looks. */
    private readonly scene: Node,
  ) {
    super();
    booster.on('giveBonus', () => this.giveBonus(), this);
  }

  giveBonus(): void {
    const { board, scene } = this;
    const { speed, pass } = mirvane.wideMode.mode === WideMode.VERTICAL ? NARROW : USUAL;
    const { audio } = mirvane;
    board.toggleElements(false);
    audio.playSound(url('level_game', 'eye_booster_start_effect'));
    const eye = scene.addChild(new Spine(json('level_game', 'eye_booster_json')), ZORDER);
    eye.setPosition(scene.width / 2, scene.height / 2);
    eye.setAnimation(0, 'show');
    eye.setCompleteListenerOnce(() => {
      eye.setTimeScale(speed);
      eye.setAnimation(0, 'activate');
      eye.setCompleteListenerRemove();
      const letters = this.createLetters();
      const sound = audio.playSound(url('level_game', 'eye_booster_effect'), { loop: true });
      // The sound loops, so it is also stopped by the view's cleaner, in case the sweep does not
      // reach its end.
      this.addCleaner(() => audio.stopSound(sound));
      this.sweep(letters, pass, 0, () => {
        audio.stopSound(sound);
        for (const letter of letters) letter.removeFromParent();
        board.toggleElements(true);
      });
    });
  }

  private createLetters(): Node[] {
    const { board } = this;
    const letters = board.listHiddenLetters().map(({ letter, x, y }) => {
      const node = board.grid.addChild(board.createLetter(letter.toUpperCase()));
      node.setPosition(x, y);
      node.opacity = 0;
      return node;
    });
    // `sweep` takes the first letter as the leftmost and the last as the rightmost.
    return letters.sort((a, b) => a.x - b.x);
  }

  /** From left to right, and then back. */
  private sweep(letters: readonly Node[], seconds: number, pass: number, done: () => void): void {
    // Without hidden letters this ends at once, so the board comes back; below, the first and last
    // letter are taken for granted.
    if (pass === PASSES || letters.length === 0) {
      done();
      return;
    }
    const { before, light } = styles.EyeBoosterView;
    const left = letters[0]!.x - before;
    const right = letters.at(-1)!.x + before;
    const width = right - left;
    // Each letter calls `next` once, when it has faded, so the next pass waits for the slowest.
    const next = wait(letters.length, () => this.sweep(letters, seconds, pass + 1, done));
    for (const letter of letters) {
      // With letters at 100 and 500, a `before` of 50 and 1.8 seconds, the width is 500. The
      // letter at 500 starts after (450 - 50) / 500 * 1.8 = 1.44 seconds on the way there, and at
      // once on the way back.
      const way = pass % 2 ? right - letter.x : letter.x - left;
      const start = Math.max(0, (way - before) / width) * seconds;
      const glimpse = (light / width) * seconds;
      letter.runAction(sequence(delay(start), fadeIn(glimpse), fadeOut(glimpse), call(next)));
    }
  }
}
