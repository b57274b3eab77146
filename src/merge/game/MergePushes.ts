import { mirvane } from '../../mirvane.ts';
import { type LocalPushType, localPushes } from '../../units/families/names.ts';
import type { Merge } from './Merge.ts';

const { FRUIT_RIPE, CASTLE_PRIZE, MAGIC_PLANT_READY } = localPushes;

/** Nothing when there is nothing to wait for. */
const least = (times: readonly number[]): number | undefined =>
  times.length > 0 ? Math.min(...times) : undefined;

/** Plans for each kind of waiting a message on the player's phone, for when the first of it is over. */
export class MergePushes {
  constructor(private readonly game: Merge) {}

  start(): this {
    for (const kind of [FRUIT_RIPE, CASTLE_PRIZE, MAGIC_PLANT_READY]) this.updateFruits(kind);
    this.updateOrders();
    return this;
  }

  private send(kind: LocalPushType, delay: number | undefined): void {
    mirvane.localPushes?.sendPush(kind, delay);
  }

  updateBuilt(): void {
    this.send(localPushes.BUILDING_BUILT, this.game.getBuildingTime());
  }

  updateChopped(): void {
    const { page, workers } = this.game;
    const kind = page.isMain() ? localPushes.TREE_CHOPPED : localPushes.EXPEDITION_TREE_CHOPPED;
    this.send(kind, workers.findLeastBusy('Mineable')?.getTimeLeft());
  }

  updateOrders(): void {
    const makers = this.game.map
      .listAvailableUnits()
      .flatMap((unit) => unit.findComponent('MakesOrder') ?? []);
    const cooking = makers.filter((maker) => maker.isCooking());
    this.send(localPushes.ORDER_READY, least(cooking.map((maker) => maker.getTimeLeft())));
  }

  updateMiniGames(): void {
    const games = this.game.map.listAvailableUnits().flatMap((unit) => unit.findComponent('MiniGame') ?? []);
    const times = games.map((miniGame) => miniGame.timeToReady());
    this.send(localPushes.MINI_GAME_PRIZE, least(times.filter((time) => time > 0)));
  }

  /** What is ripe already has been noticed: the message is about what still grows. */
  updateFruits(kind: LocalPushType): void {
    const units = this.game.map.listAvailableUnits((unit) => unit.getData().fruit?.localPush === kind);
    const times = units.flatMap((unit) => unit.findComponent('Fruit')?.timeToReady() ?? []);
    this.send(kind, least(times.filter((time) => time > 0)));
  }
}
