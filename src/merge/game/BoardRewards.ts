import type { Node } from '../../engine/Node.ts';
import type { Reward } from '../../framework/rewards/Reward.ts';
import type { FollowUp } from '../../framework/rewards/RewardTypes.ts';
import type { RewardValue } from '../../framework/rewards/RewardValue.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Lives } from '../energy/Lives.ts';
import { extendStoredBonus } from '../workers/workersRecord.ts';
import { currentMerge, type Merge } from './Merge.ts';
import { type Arrival, countArrivals, reveal, spawnAction } from './spawning.ts';

/** On a board whose journey is over nothing is of use any more. */
const isLost = (game: Merge | undefined) => !!game?.page.isCompleted();
const isKnownAtHome = (code: string) => mirvane.families.listExpeditionCodes('main').has(code);

/**
 * Gives what belongs to a board. Where none is played, or its journey is over, the main one gets it, and shows it when it
 * is opened.
 */
export class BoardRewards {
  findLives(): Lives {
    return isLost(currentMerge()) ? mirvane.livesBySlots[SLOT_MAIN]! : mirvane.lives;
  }

  giveWands(amount: number): FollowUp | undefined {
    const game = currentMerge();
    if (!game) {
      const key = GameBase.storeKeyOf(0, 0);
      const saved = GameSaver.load(key);
      GameSaver.saveInfo(key, { ...saved, wands: (Number(saved?.wands) || 0) + amount });
      mirvane.synchronizer?.addUpdateTask('games');
      return undefined;
    }
    game.wands += amount;
    game.storeSave();
    return () => {
      if (game.stopped) return;
      game.fogs.onChangeWandsAmount();
      game.onChangeWandsListener();
    };
  }

  /** One more worker comes for a while, or stays longer. */
  giveWorker({ amount, time = 0, subscription }: RewardValue): FollowUp {
    const game = currentMerge();
    const workers = isLost(game) ? undefined : game?.workers;
    const total = workers?.countRegularTotal() ?? 0;
    if (subscription) workers?.adjustRegularIfNeeded(true);
    else if (workers) workers.addBonusWorkerPeriod(time, true);
    else extendStoredBonus(time);
    if (!workers) return () => {};
    const brought = amount ?? workers.countRegularTotal() - total;
    return () => workers.onChangeTotalAmount(brought);
  }

  /** The reward that calls monsters. */
  summonMonsters(): undefined {
    currentMerge()?.monstersPlanner.callMonsters();
  }

  makeUnitPicture(unit: UnitReference): Node {
    return makeUnitImage(unit, { alignAnchorX: true, preferStatic: true });
  }

  /** Lets the units of a reward come out of its picture. */
  spawnUnits(reward: Reward, source: Node): void {
    const game = currentMerge();
    const view = game?.map.getView();
    if (!game || !view) return;
    spawnAction(game, reward.arrivals?.splice(0) ?? [], [], source, {
      fromNode: true,
      startScale: source.adjustScaleTo(view.animations),
      startAnchors: { anchorX: 0.5, anchorY: 0.5 },
    });
  }

  /** On free cells in sight; what finds none goes into the pocket. */
  giveUnits(reward: Reward): FollowUp | undefined {
    const { code = '', stage = 0, pointsValue } = reward.value;
    if (mirvane.families.get(code)?.type === 'landmark') {
      mirvane.unitsLibrary.openUnit({ code, stage });
      return undefined;
    }
    const units = Array.from({ length: reward.getAmount() }, () => ({ code, stage, pointsValue }));
    const game = currentMerge();
    const pocket = game?.pocket;
    if (!pocket || reward.options.toMainWorld || (isLost(game) && isKnownAtHome(code))) {
      mirvane.pockets[SLOT_MAIN]!.addUnits(units);
      return () => mirvane.toolbar.resetByType('travelbook');
    }
    const arrivals = this.placeUnits(units);
    reward.arrivals = arrivals;
    return () => showUnits(game, arrivals);
  }

  /** Puts them on the board, where they count and are not seen yet; those that find no cell go into the pocket. */
  placeUnits(units: readonly UnitReference[]): Arrival[] {
    const game = currentMerge()!;
    const { map, pocket } = game;
    const center = map.getScreenCenterCell() ?? map.getMapCenterCell();
    const placed = units.flatMap((unit) => {
      const slot = map.findEmptySlot(center.x, center.y, unit);
      if (slot) return [game.put({ ...unit }, slot)];
      pocket?.addUnits([unit]);
      return [];
    });
    return countArrivals(game, placed);
  }
}

/** Shows the units that no flight has brought to the board. */
function showUnits(game: Merge, arrivals: Arrival[]): void {
  if (game.stopped) return;
  for (const { unit, show } of arrivals.splice(0)) {
    reveal(game, unit);
    show();
  }
}
