/*
 * Takes back the last entry of the card log. The button follows that log: each change disables it
 * if the log is empty and enables it otherwise.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import type { LevelGame } from '../../game/LevelGame.ts';
import { Booster } from './Booster.ts';

/** Takes the last move back. */
export class UndoBooster extends Booster {
  protected override readonly spentEvent = EVENTS.SPENT.MOVE_UNDO;

  protected override watch({ parts }: LevelGame): void {
    const { log } = parts.cards!;
    const update = () => (log.isEmpty() ? this.onDisableListener() : this.onEnableListener());
    log.on('change', update);
    // The first state is set by hand, because the listener hears only later changes.
    update();
  }

  protected override apply(): void {
    this.game.parts.cards!.log.executeUndo();
  }

  /** It does not count for any task. */
  protected override onUsed(): void {}
}
