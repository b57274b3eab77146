import { late } from '../../../boot/resources/lateScripts.ts';
import type { Rect } from '../../../engine/geometry.ts';
import { fromBit, toBit } from '../../../engine/util/bits.ts';
import { Availables } from '../../../framework/core/Availables.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Force, ForcedElement } from './Force.ts';
import { FORCES, type ForceConfig, NO_ELEMENT } from './forcesTable.ts';

const scripts = late(() => import('./Force.ts'));

/** Knows what has been pointed out to the player, and the one that is just being pointed out. */
export class Forces {
  private shownForces: readonly number[] = [];
  private runningForceWindow: Force | undefined;
  /** Called once when the running force has closed; set by whoever opens it. */
  onceForceClosed: (() => void) | undefined;
  private closeCallbacks: (() => void)[] = [];

  // ---- one at a time

  /** Their scripts come after the first board. */
  areReady(): boolean {
    return scripts.areThere();
  }

  isAvailable(element: ForcedElement | undefined, { id }: ForceConfig): boolean {
    const isThere = element === NO_ELEMENT || element?.isRunning === true;
    return isThere && !this.isShown(id) && !this.isRunningForce();
  }

  /**
   * Nothing opens when the player knows it already, when the element is gone, or while another one runs. What comes
   * before its scripts are there is shown another time.
   */
  create(
    element: ForcedElement | undefined,
    config: ForceConfig,
    rects?: readonly Rect[],
  ): Force | undefined {
    if (!element || !this.areReady() || !this.isAvailable(element, config)) return undefined;
    scripts(({ Force }) => {
      const force = new Force(element, config, rects);
      this.runningForceWindow = force;
      force.open();
      if (!mirvane.windows.list.includes(force)) this.runningForceWindow = undefined;
    });
    return this.runningForceWindow;
  }

  /** A step of a flow that ends with the force, and at once when there is none. */
  show(
    element: ForcedElement | undefined,
    config: ForceConfig | undefined,
    done: () => void,
    rects?: readonly Rect[],
  ): void {
    if (config && this.create(element, config, rects)) this.onceForceClosed = done;
    else done();
  }

  isRunningForce(config?: ForceConfig): boolean {
    const { runningForceWindow } = this;
    // It may have gone with its scene.
    if (!runningForceWindow || !mirvane.windows.list.includes(runningForceWindow)) return false;
    return !config || runningForceWindow.forceConfig.id === config.id;
  }

  /** The player has seen it. */
  closeRunningForce(): void {
    this.endRunningForce(true);
  }

  /** It could not be seen to its end, and comes again. */
  dropRunningForce(): void {
    this.endRunningForce(false);
  }

  private endRunningForce(isSeen: boolean): void {
    const force = this.runningForceWindow;
    if (!force) return;
    this.runningForceWindow = undefined;
    if (mirvane.windows.list.includes(force)) force.close();
    for (const callback of this.closeCallbacks.splice(0)) callback();
    if (isSeen) this.saveForce(force.forceConfig.id);
    const { onceForceClosed } = this;
    this.onceForceClosed = undefined;
    onceForceClosed?.();
  }

  whenForceClosed(callback: () => void): void {
    this.closeCallbacks.push(callback);
  }

  // ---- what the player has seen

  isShown(id: number | undefined): boolean {
    return id !== undefined && this.shownForces.includes(id);
  }

  saveForce(id: number | undefined): void {
    if (id === undefined || this.isShown(id)) return;
    this.shownForces = [...this.shownForces, id];
    this.save();
  }

  /** It can be shown once more. */
  clearForce(id: number): void {
    if (!this.isShown(id)) return;
    this.shownForces = this.shownForces.filter((other) => other !== id);
    this.save();
  }

  load(): this {
    const stored = DataLoader.load(DataLoaderTypes.FORCES);
    this.shownForces = Array.isArray(stored) ? stored.filter(Number.isInteger) : [];
    return this;
  }

  private save(isFromServer = false): void {
    DataLoader.save(DataLoaderTypes.FORCES, this.shownForces);
    if (!isFromServer) mirvane.synchronizer?.addUpdateTask('forces');
  }

  /** As the server keeps it. */
  getInfo(): { forces: number | number[] } {
    return { forces: toBit(this.shownForces) };
  }

  updateInfo({ forces }: { forces?: number }): void {
    this.shownForces = fromBit(forces);
    this.save(true);
  }

  /** Whether the player has yet to be shown one of the large features. */
  checkMainForces(): boolean {
    const { periodicBonus, user } = mirvane;
    const isNew = ({ id }: ForceConfig) => !this.isShown(id);
    return (
      (user.checkAvailable(Availables.DAILY_TASKS) && isNew(FORCES.DAILY_TASKS)) ||
      (periodicBonus?.isAvailable() === true && isNew(FORCES.PERIODIC_BONUS))
    );
  }
}
