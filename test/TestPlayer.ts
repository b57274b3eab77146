import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import type { Unit } from '../src/map2d/Unit.ts';
import type { Merge } from '../src/merge/game/Merge.ts';
import { mirvane } from '../src/mirvane.ts';
import { useTestClock } from './clock.ts';
import { type MergeBoard, openMergeGame } from './mergeGame.ts';
import { usePageStorage } from './pageStorage.ts';
import { pressFirstButton } from './pressFirstButton.ts';

/** Until the first fog has opened and everything has landed. */
const OPENING = 3000;

/** Somebody with a board of his own, who closes the page and comes back as he likes. */
export class TestPlayer {
  clock = useTestClock();
  game: Merge;
  /** What he wants to be asked from the first moment on, when he comes back. */
  onReopen: (game: Merge) => void = () => {};

  /** What his device has besides, from before his record is read. */
  addServices: (() => void) | undefined;

  constructor(private board: MergeBoard) {
    usePageStorage();
    this.game = this.open();
  }

  private open(): Merge {
    const game = openMergeGame(this.board, this.addServices);
    this.onReopen(game);
    // As the scheduled features do it.
    mirvane.meta.onFocusLostListenerPlacements = () => game.counter.trigger();
    this.clock.advance(OPENING);
    return game;
  }

  /**
   * Closes the page and opens it after a while; less than nothing sets the device's clock back. A page that died instead
   * left the given records.
   */
  reopen(pause = 0, records?: Record<string, string>): void {
    this.game.stop();
    DataLoader.flushAll();
    if (records) usePageStorage(records);
    this.clock = useTestClock(this.clock.now() + pause);
    this.game = this.open();
  }

  /** Opens another board, as if the player had gone there. */
  travel(board: MergeBoard, pause = 0): void {
    this.board = board;
    this.reopen(pause);
  }

  /** The page dies, and is opened again: what was not written by then is lost. */
  crash(): void {
    const written = { ...localStorage };
    this.game.stop();
    DataLoader.flushAll();
    usePageStorage(written);
    this.clock = useTestClock(this.clock.now());
    this.game = this.open();
  }

  /** Frames and page timers, for so many seconds. */
  pass(seconds: number): void {
    for (let left = seconds; left > 0; left -= 10) {
      this.clock.advance(Math.min(left, 10) * 1000);
      mirvane.timeouts.update(Math.min(left, 10));
    }
    this.clock.advance(0);
  }

  unitAt(x: number, y: number): Unit {
    return this.game.map.getUnit(x, y)!;
  }

  tap(x: number, y: number): void {
    const unit = this.unitAt(x, y);
    if (!unit.handleClick()) pressFirstButton(unit);
  }

  drag(unit: Unit, x: number, y: number): void {
    unit.handleDragStart();
    unit.handleDragMove(x, y);
    unit.handleDragEnd();
  }
}
