/*
 * Holds the state behind a button that starts the player's current level. start() subscribes to
 * won levels and to resets of the episodes; both lead to update(), which triggers its event only
 * when the level is a different one. After a win passedLevel holds the old number back until
 * animatePassLevel() clears it.
 */
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { Episode } from '../../levels/Episode.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';

/** Leads to the player's next level. */
export class PlayButton extends EventEmitter<{ update: []; animatePassLevel: [] }> {
  /**
   * Set by the first update() that finds the button available; until then it is undefined, hence
   * the optional access there.
   */
  currentLevel!: Level;
  previousLevel: Level | undefined;
  /** A level was won, and the button has not counted it yet. */
  passedLevel = false;
  private incLevelDisabled = false;

  static IsAvailable(): boolean {
    return mirvane.meta.getType() !== Metha.NONE;
  }

  start(): this {
    mirvane.user.on('incLevel', () => this.onIncLevel());
    mirvane.episodes.onResetListener = () => this.update();
    this.update();
    return this;
  }

  private onIncLevel(): void {
    if (this.incLevelDisabled) return;
    this.passedLevel = true;
    this.update();
  }

  disableIncLevel(): void {
    this.incLevelDisabled = true;
  }

  enableIncLevel(): void {
    this.incLevelDisabled = false;
  }

  /** The old number stays until the player has seen it change. */
  getLevelNo(): number {
    // With a virtual level of 8 just after a win, this still gives 7.
    return mirvane.user.getVirtualLevel() - (this.passedLevel ? 1 : 0);
  }

  update(): void {
    if (!PlayButton.IsAvailable()) return;
    const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
    const { currentLevel } = this;
    if (currentLevel?.episodeNo === episodeNo && currentLevel.levelNo === levelNo) return;
    this.previousLevel = currentLevel;
    this.currentLevel = new Episode(episodeNo).getLevel(levelNo)!;
    this.trigger('update');
  }

  onClick(): void {
    const { forces, meta } = mirvane;
    forces.closeRunningForce?.();
    meta.displayIfFree({ focus: 'PlayButton_scene', action: (done) => meta.wantsToPlay(done) });
  }

  animatePassLevel(): void {
    // Cleared before the event, so that listeners who redraw read the new number.
    this.passedLevel = false;
    this.trigger('animatePassLevel');
  }
}
