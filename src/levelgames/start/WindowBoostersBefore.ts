/*
 * Holds one choice for each booster that can be taken along and treats them as a group. The
 * choices are started as they are made, so their states are settled before a view is built on
 * them. Whoever creates this object has to call onExit in the end.
 */
import { ActionPlayer } from '../../framework/core/ActionPlayer.ts';
import type { AvailabilityOptions } from '../../levels/availability.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import type { BaseBoosterBefore } from '../boosters/before/BaseBoosterBefore.ts';
import { WindowBoosterBefore } from './WindowBoosterBefore.ts';

const AVAILABLE = { level: 0.27 };

/** What the player takes along to a level. */
export class WindowBoostersBefore {
  readonly list: readonly WindowBoosterBefore[];

  constructor(level: Level) {
    const boosters = mirvane.boosters!.listBoostersBefore();
    this.list = boosters.map((booster) => new WindowBoosterBefore(booster, level).start());
  }

  static isAvailable(options?: AvailabilityOptions): boolean {
    // A game without boosters gives an empty list, and so the answer is false.
    const boosters = mirvane.boosters?.listBoostersBefore() ?? [];
    return boosters.length > 0 && mirvane.user.checkAvailable(AVAILABLE, options);
  }

  /**
   * Gifts of the lantern are included, although the player did not tap them.
   */
  listActivatedBoosters(): BaseBoosterBefore[] {
    return this.list.filter((choice) => choice.isTaken()).map(({ booster }) => booster);
  }

  onExit(): void {
    for (const choice of this.list) choice.onExit();
  }

  /**
   * The steps go in the order of the list, and each passes on by calling next. A choice with
   * nothing to teach does so at once.
   */
  showTutorialSteps(): void {
    new ActionPlayer(this.list.map((choice) => (next) => choice.showTutorialStep(next))).play();
  }
}
