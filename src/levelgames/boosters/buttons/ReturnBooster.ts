/*
 * Puts tiles from the tray back onto the pile, and keeps its button in step with the tray:
 * disabled while no tile is open, enabled otherwise.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import type { LevelGame } from '../../game/LevelGame.ts';
import { Booster } from './Booster.ts';

/** The tray is nearly full. */
const CROWDED = 6;

/** Puts three tiles back onto the pile. */
export class ReturnBooster extends Booster {
  protected override readonly spentEvent = EVENTS.SPENT.MOVE_UNDO;

  protected override watch({ parts }: LevelGame): void {
    const cards = parts.cards!;
    const update = () => (cards.open.length === 0 ? this.onDisableListener() : this.onEnableListener());
    cards.log.on('change', update);
    update();
  }

  override isForceAvailable(): boolean {
    const { open } = this.game.parts.cards!;
    const last = open.at(-1);
    // Compares the newest tile with the others, leaving itself out. Values 1, 1, 2, 2, 3, 4
    // qualify, since nothing matches the 4; with 4, 4 at the end they do not.
    const isAlone = open.every((card) => card === last || card.value !== last?.value);
    return super.isForceAvailable() && open.length >= CROWDED && isAlone;
  }

  protected override apply(): void {
    this.game.parts.cards!.push3CardsToStack();
  }
}
