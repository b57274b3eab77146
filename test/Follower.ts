/*
 * Plays the game by obeying its hints and reports what each one led to. `follow` triggers a hint,
 * notes the cell or move shown, carries it out through a `Newcomer`, and compares snapshots of the
 * game to tell progress from standstill. `playQuests` repeats this for the running quests over
 * several visits, and uses the same snapshots to decide when to turn to another quest. Results
 * that begin with NOWHERE mark hints that could not be acted on or changed nothing.
 */
import type { Point } from '../src/engine/geometry.ts';
import { ONE_DAY, ONE_MINUTE } from '../src/engine/util/intervals.ts';
import type { Unit } from '../src/map2d/Unit.ts';
import type { AdviceMove } from '../src/merge/advice/AdviceMove.ts';
import { Gathering } from '../src/merge/advice/logics/Gathering.ts';
import { UnitLocator } from '../src/merge/advice/UnitLocator.ts';
import { SPAWN } from '../src/merge/game/events.ts';
import type { Merge } from '../src/merge/game/Merge.ts';
import { leadToGoal } from '../src/merge/quests/leadToGoal.ts';
import { mirvane } from '../src/mirvane.ts';
import type { PageId } from '../src/units/families/Family.ts';
import type { UnitReference } from '../src/units/families/StageRecord.ts';
import { Newcomer } from './Newcomer.ts';
import { pressFirstButton } from './pressFirstButton.ts';

export const VISITS = 4;
export const VISIT = 10 * ONE_MINUTE;
/** Until everything has landed that a touch brings. */
const LANDING = 4000;
/** Before he asks the next one. */
const THINKING = 10_000;

/** All that a player can change. */
function takeStock({ fogs, harvested, map, wands, workers }: Merge): string {
  const units = map.listAvailableUnits(({ head }) => !head);
  const count = (isCounted: (unit: Unit) => unknown) => units.filter(isCounted).length;
  // A string lets two snapshots be compared with `===`. Keys are sorted so that their listing
  // order does not look like a change. A kind of progress that is missing here would be reported
  // as waiting.
  return JSON.stringify([
    units.map((unit) => unit.getKey()).sort(),
    [mirvane.lives.amount, wands, fogs.blocks.size, workers.listBusy().length, harvested.listIngredients()],
    count((unit) => Array.isArray(unit.prizes)),
    count((unit) => unit.findComponent('MakesOrder')?.isCooking()),
    count((unit) => unit.findComponent('LockedComponent')?.isUnlockInProcess()),
    units.map((unit) => unit.findComponent('Upgradable')?.progress ?? 0),
  ]);
}

/** What the player finds at a unit that has nothing for him now. */
function findReason(unit: Unit): string {
  // The first match wins, so the order matters: a mineable unit that is being unlocked is reported
  // as such, not as lacking energy or a worker.
  const { workers } = unit.game as Merge;
  const mineable = unit.findComponent('Mineable');
  if (workers.findAssigned(unit)) return 'being worked on';
  if (unit.isLockedUnit()) return 'being unlocked';
  if (unit.findComponent('Fruit')?.isGrowing()) return 'growing';
  if (unit.findComponent('UnitsShopComponent')) return 'nothing free';
  if (unit.findComponent('Customer')) return 'has a wish';
  if (unit.findComponent('MakesOrder')) return 'has an order';
  if (mineable && !mirvane.lives.canTake(mineable.getTask()?.energy ?? 0)) return 'no energy';
  return (mineable || !unit.isBuilt()) && !workers.findFree() ? 'no worker' : 'nothing';
}

function drag(unit: Unit, { x, y }: Point): void {
  unit.handleDragStart();
  unit.handleDragMove(x, y);
  unit.handleDragEnd();
}

/** Asks where such a unit comes from. */
export const searchFor = (unit: UnitReference) => (game: Merge) =>
  void UnitLocator.find(game, SPAWN, unit, { useStageForCustomerSearch: true });

/** Somebody who does nothing but what he is shown. */
export class Follower {
  readonly player: Newcomer;

  constructor(seed: number, page: PageId) {
    this.player = new Newcomer(seed, { page });
  }

  get game(): Merge {
    return this.player.game;
  }

  /** Does what is shown when he asks, and answers what it was and whether anything came of it. */
  follow(ask: (game: Merge) => void): string {
    const { game, player } = this;
    const { advice, map } = game;
    let cell: Point | undefined;
    let move: AdviceMove | undefined;
    map.setScreenRect({ x: -map.width, y: map.width, width: 2 * map.width, height: 2 * map.width });
    map.onAddTarget = (x, y) => {
      cell = { x, y };
    };
    mirvane.openConfirmSpeedUpWindow = () => {};
    // Trades at once, where `Newcomer` would queue the guest. Its `watch` installs its own handler
    // again after each `reopen`, so this has to be set on every call.
    game.windows.openCustomers = (guest) => guest?.exchange();
    const subscription = advice.on('showHint', (shown) => {
      move = shown;
    });
    // The listeners above must be in place by now, and the subscription ends right after, so only
    // a hint shown during `ask` itself counts.
    ask(game);
    subscription.clear();
    advice.stopHint();
    // A marked target takes precedence over the first cell of a move.
    cell ??= move?.cells?.[0];
    if (!cell) return 'told that there is nothing';
    // Taken after `ask`, so that changes made by asking are not credited to the move.
    const before = takeStock(game);
    const { x, y } = cell;
    const fog = [...game.fogs.blocks.values()].find((block) => block.findTile(x, y));
    if (fog) {
      if (!fog.isAvailable()) return 'NOWHERE: fog behind fog';
      // "next fog" covers both a block that is not ready and one that refuses to open.
      return fog.isReady() && fog.open() ? 'opens fog' : 'next fog';
    }
    // With fog ruled out, the cell must hold a unit, or the next line throws.
    const unit = map.getUnitWithHead(x, y)!;
    const kind = unit.getType();
    // Two units mean a single drag, more mean a merge, and none or one means that the unit itself
    // is to be used.
    const lit = (move?.mergeCluster ?? move?.highlight ?? []).map((each) => map.getUnit(each.x, each.y)!);
    if (lit.length === 2) drag(lit[0]!, lit[1] as Unit & Point);
    else if (lit.length > 2) {
      // Where there is little room the first drags only bring them together.
      const areApart = () => lit.every((each) => each.isOnBoard());
      // A merge takes at least one of the units off the board, which ends the loop. `gather` may
      // manage only one drag per call when space is short, hence the repeats.
      for (let tries = 0; tries < 3 && areApart(); tries++) player.gather(lit);
      // Where there is none, others have to make way.
      for (let tries = 0; tries < 6 && areApart(); tries++) {
        const [from, to] = new Gathering(map, { units: lit, size: 2 }).findDrag()!;
        drag(map.getUnit(from.x, from.y)!, to);
      }
    } else {
      // Has to be found before the touch, which may change the very state it describes.
      const reason = findReason(unit);
      // Each way is tried only if the one before had no effect: touch, click, then button.
      if (!unit.onTouchBeginEvent() && !unit.handleClick()) pressFirstButton(unit);
      player.rest(LANDING);
      return takeStock(game) === before ? `waits: ${kind}, ${reason}` : `uses ${kind}`;
    }
    player.rest(LANDING);
    return takeStock(game) === before ? `NOWHERE: merge ${kind}` : `merges ${kind}`;
  }

  /**
   * For so many days he presses "Show me" at one quest after another, four times a day, for as long as any of them brings
   * him on.
   */
  playQuests(days: number, tell: (quest: string, result: string) => void = () => {}): void {
    const { player } = this;
    const now = () => player.minutes * ONE_MINUTE;
    for (let visit = 0; visit < days * VISITS; visit++) {
      // With four visits a day they start six hours apart, so visit 5 is due at hour 30.
      const start = (visit * ONE_DAY) / VISITS;
      // Waits only for what is left: if the first visit ended after 10 minutes, the pause is 350.
      if (visit > 0) player.reopen(start - now());
      // The visit ends when its time is up or after one more fruitless turn in a row than there
      // are quests: with three quests, after the fourth. A move begun in time may run over.
      for (let idle = 0, turn = 0; now() < start + VISIT && idle <= this.game.quests.quests.length; ) {
        const { quests } = this.game.quests;
        // `turn` grows only on failure, so a quest that makes progress is asked again. Without
        // quests the index is NaN and `quest` undefined, which ends the visit below.
        const quest = quests[turn % quests.length];
        // Lessons and the focused meta screen are left to `Newcomer`, and do not count as idle
        // turns.
        if (this.game.tutorial.isActive() || mirvane.meta.isFocused()) player.play();
        else if (!quest) break;
        else {
          // Unlike the snapshot in `follow`, this one also covers what the asking itself changes.
          const before = takeStock(this.game);
          tell(
            quest.id,
            this.follow((game) => leadToGoal(quest, game)),
          );
          if (takeStock(this.game) !== before) idle = 0;
          else {
            idle++;
            turn++;
            player.rest(THINKING);
          }
        }
      }
    }
  }
}
