import { host } from '../../engine/host.ts';
import { type LocalPushType, localPushTypes } from '../../framework/core/localPushTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from './Merge.ts';

const { FRUIT_RIPE, CASTLE_PRIZE, MAGIC_PLANT_READY } = localPushTypes;

/** Nothing when there is nothing to wait for. */
const least = (times: readonly number[]): number | undefined =>
  times.length > 0 ? Math.min(...times) : undefined;

/** Plans for each kind of waiting a message on the player's phone, for when the first of it is over. */
export class MergePushes {
  private isStarted = false;
  /** Many units may change in one turn; the board is looked through once for all of them. */
  private readonly changed = new Map<LocalPushType, () => number | undefined>();

  constructor(private readonly game: Merge) {}

  start(): this {
    this.isStarted = true;
    for (const kind of [FRUIT_RIPE, CASTLE_PRIZE, MAGIC_PLANT_READY]) this.updateFruits(kind);
    this.updateOrders();
    // Boards without such heroes would call off what was planned for them elsewhere.
    if (this.hasTanks()) this.updateTanks();
    if (this.listLocks().length > 0) this.updateLocks();
    return this;
  }

  /** Whether heroes can stand here who gather something. */
  private hasTanks(): boolean {
    const { families } = mirvane;
    const codes = [...families.listExpeditionCodes(this.game.page.id)];
    return codes.some((code) => families.get(code)!.units.some(({ tank }) => tank));
  }

  /** How long those take whose clocks run. */
  private listLocks(): number[] {
    return this.game.map.listAvailableUnits().flatMap((unit) => {
      const lock = unit.findComponent('LockedComponent');
      return lock?.isUnlockInProcess() ? [lock.getTimeLeft()] : [];
    });
  }

  /** While the board is still filling there is nothing to plan. */
  private send(kind: LocalPushType, findDelay: () => number | undefined): void {
    if (!this.isStarted || !mirvane.localPushes.hasSender()) return;
    if (this.changed.size === 0) queueMicrotask(() => this.sendChanged());
    this.changed.set(kind, findDelay);
  }

  /** At the end of the turn. */
  sendChanged(): void {
    const changed = [...this.changed];
    this.changed.clear();
    for (const [kind, findDelay] of changed) mirvane.localPushes.sendPush(kind, findDelay());
  }

  updateBuilt(): void {
    this.send(localPushTypes.BUILDING_BUILT, () => this.game.getBuildingTime());
  }

  updateChopped(): void {
    const { page, workers } = this.game;
    const kind = page.isMain() ? localPushTypes.TREE_CHOPPED : localPushTypes.EXPEDITION_TREE_CHOPPED;
    this.send(kind, () => workers.findLeastBusy('Mineable')?.getTimeLeft());
  }

  updateOrders(): void {
    this.send(localPushTypes.ORDER_READY, () => {
      const makers = this.game.map
        .listAvailableUnits()
        .flatMap((unit) => unit.findComponent('MakesOrder') ?? []);
      return least(makers.filter((maker) => maker.isCooking()).map((maker) => maker.getTimeLeft()));
    });
  }

  /** The heroes of an expedition have gathered all that they can carry. */
  updateTanks(): void {
    this.send(localPushTypes.PUMPKIN_RIPE, () => {
      const tanks = this.game.map.listAvailableUnits().flatMap((unit) => unit.findComponent('Tank') ?? []);
      return least(tanks.filter((tank) => !tank.isFull()).map((tank) => tank.getFullTime() - host.now()));
    });
  }

  updateLocks(): void {
    this.send(localPushTypes.UNITLOCK_OPEN, () => least(this.listLocks()));
  }

  updateMiniGames(): void {
    this.send(localPushTypes.MINI_GAME_PRIZE, () => {
      const units = this.game.map.listAvailableUnits();
      const times = units.flatMap((unit) => unit.findComponent('MiniGame')?.timeToReady() ?? []);
      return least(times.filter((time) => time > 0));
    });
  }

  /** What is ripe already has been noticed: the message is about what still grows. */
  updateFruits(kind: LocalPushType): void {
    this.send(kind, () => {
      const units = this.game.map.listAvailableUnits((unit) => unit.getData().fruit?.localPush === kind);
      const times = units.flatMap((unit) => unit.findComponent('Fruit')?.timeToReady() ?? []);
      return least(times.filter((time) => time > 0));
    });
  }
}
