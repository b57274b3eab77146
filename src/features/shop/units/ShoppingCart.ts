import type { Node } from '../../../engine/Node.ts';
import { countEvent } from '../../../map2d/gameEvents.ts';
import type { UnitRecord } from '../../../map2d/UnitRecord.ts';
import { BUY_FREE_UNIT } from '../../../merge/game/events.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { type Arrival, spawnAction } from '../../../merge/game/spawning.ts';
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
  private arrivals: Arrival[] = [];
  /** Shows what free units have counted for. */
  private showFree: (() => void)[] = [];
  /** Spent in this visit. */
  coins = 0;
  /** The cup of clans counts what was bought. */
  hasStars = false;
  /** Also what did not find a cell. */
  amount = 0;

  add(unit: UnitRecord, { amount, coins, freeTab }: Purchase): void {
    const units = Array.from({ length: amount }, () => ({ ...unit }));
    this.arrivals.push(...mirvane.boardRewards.placeUnits(units));
    this.coins += coins;
    this.amount += amount;
    if (freeTab !== undefined)
      this.showFree.push(...units.map(() => countEvent(BUY_FREE_UNIT, { tab: freeTab as ShopTab })));
    mirvane.dataLoader.processSaveQueue();
  }

  /** The last ones that were bought, the newest at the end. */
  listLast(count: number): readonly Arrival['unit'][] {
    return this.arrivals.slice(-count).map(({ unit }) => unit);
  }

  /** The board shows what has come: out of the cart that the player sees, if he sees one. */
  processCartUnits(cart?: Node): void {
    const { arrivals, showFree } = this;
    this.arrivals = [];
    this.showFree = [];
    this.coins = 0;
    this.hasStars = false;
    this.amount = 0;
    const game = currentMerge();
    // Another board is played by now: they are seen when this one is opened again.
    if (!game || arrivals.some(({ unit }) => unit.game !== game)) return;
    for (const show of showFree) show();
    const [first] = arrivals;
    if (!first) return;
    const view = cart && game.map.getView();
    spawnAction(
      game,
      arrivals,
      [],
      view ? cart : first.unit,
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
