import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import { gameEvent } from '../../../map2d/gameEvents.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import type { UnitRecord } from '../../../map2d/UnitRecord.ts';
import { BUY_FREE_UNIT } from '../../../merge/game/events.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { spawnAction } from '../../../merge/game/spawning.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ShopTab } from '../../../units/families/names.ts';

interface Purchase {
  amount: number;
  coins: number;
  /** The shop that gave them for nothing. */
  freeTab: number | undefined;
}

/** What was bought in one visit, in whichever shops. It stands on the board already, and is seen there later. */
export class ShoppingCart {
  private units: (Unit & Point)[] = [];
  /** One for each free unit. */
  private freeTabs: number[] = [];
  /** Spent in this visit. */
  coins = 0;
  /** The cup of clans counts what was bought. */
  hasStars = false;
  /** Also what did not find a cell. */
  amount = 0;

  add(unit: UnitRecord, { amount, coins, freeTab }: Purchase): void {
    const units = Array.from({ length: amount }, () => ({ ...unit }));
    this.units.push(...(mirvane.boardRewards.placeUnits(units) as (Unit & Point)[]));
    this.coins += coins;
    this.amount += amount;
    if (freeTab !== undefined) this.freeTabs.push(...units.map(() => freeTab));
    mirvane.dataLoader.processSaveQueue();
  }

  /** The last ones that were bought, the newest at the end. */
  listLast(count: number): readonly (Unit & Point)[] {
    return this.units.slice(-count);
  }

  /** The board shows what has come: out of the cart that the player sees, if he sees one. */
  processCartUnits(cart?: Node): void {
    const { units, freeTabs } = this;
    this.units = [];
    this.freeTabs = [];
    this.coins = 0;
    this.hasStars = false;
    this.amount = 0;
    const game = currentMerge();
    // Another board is played by now: they are seen when this one is opened again.
    if (!game || units.some((unit) => unit.game !== game)) return;
    for (const tab of freeTabs) gameEvent(BUY_FREE_UNIT, { tab: tab as ShopTab });
    if (units.length === 0) return;
    const view = cart && game.map.getView();
    spawnAction(
      game,
      units,
      [],
      view ? cart : units[0]!,
      view
        ? {
            fromNode: true,
            startScale: cart.adjustScaleTo(view.animations),
            startAnchors: { anchorX: 0.5, anchorY: 0.5 },
          }
        : {},
    );
  }
}
