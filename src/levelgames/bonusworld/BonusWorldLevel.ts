/*
 * Tells how one place on the bonus map stands: passed, current or not passed. The type is worked
 * out from the world's progress when the place is made and again after a step, and its view hears
 * of it through changeType.
 */
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { Episode } from '../../levels/Episode.ts';
import { pressLevel } from '../way/pressLevel.ts';
import type { BonusWorld } from './BonusWorld.ts';

/** A level's place on the map. */
export class BonusWorldLevel extends EventEmitter<{ changeType: [] }> {
  static readonly TYPE_PASSED = 0;
  static readonly TYPE_CURRENT = 1;
  static readonly TYPE_NOT_PASSED = 2;

  type: number;

  constructor(
    readonly bonusWorld: BonusWorld,
    /** From 0. */
    readonly levelNo: number,
  ) {
    super();
    this.type = this.calcType();
  }

  /** A level that was just won stays the current one until the step is seen. */
  calcType(): number {
    const { bonusWorld, levelNo } = this;
    // With progress 3 and levelPassed set, shown is 2: level 2 is still the current one and level
    // 3 not passed.
    const shown = bonusWorld.getProgress() - (bonusWorld.levelPassed ? 1 : 0);
    if (levelNo === shown) return BonusWorldLevel.TYPE_CURRENT;
    return levelNo < shown ? BonusWorldLevel.TYPE_PASSED : BonusWorldLevel.TYPE_NOT_PASSED;
  }

  setType(type: number): void {
    this.type = type;
    this.trigger('changeType');
  }

  onChangeProgress(): void {
    const progress = this.bonusWorld.getProgress();
    // A step touches just two places, the one left and the one reached. levelPassed must be false
    // by now, as animateChangeProgress sees to, or calcType would give the old types again.
    if (this.levelNo === progress || this.levelNo === progress - 1) this.setType(this.calcType());
  }

  onClick(): void {
    const { bonusWorld, levelNo } = this;
    pressLevel(new Episode(bonusWorld.config.episode).getLevel(levelNo)!);
  }
}
