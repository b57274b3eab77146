import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import type { Reward } from '../../framework/rewards/Reward.ts';
import type { FollowUp } from '../../framework/rewards/RewardTypes.ts';
import type { RewardValue } from '../../framework/rewards/RewardValue.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { extendStoredBonus } from '../workers/workersRecord.ts';
import { currentMerge, type Merge } from './Merge.ts';
import { reveal, spawnAction } from './spawning.ts';

/** Gives what belongs to a board. Where none is played, the main one gets it, and shows it when it is opened. */
export class BoardRewards {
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
  giveWorker({ time = 0, subscription }: RewardValue): FollowUp {
    const workers = currentMerge()?.workers;
    if (subscription) workers?.adjustRegularIfNeeded(true);
    else if (workers) workers.addBonusWorkerPeriod(time, true);
    else extendStoredBonus(time);
    return () => workers?.onChangeTotalAmount();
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
    const units = reward.spawnedUnits?.splice(0) ?? [];
    spawnAction(game, units as (Unit & Point)[], [], source, {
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
    if (!pocket || reward.options.toMainWorld) {
      mirvane.pockets[SLOT_MAIN]!.addUnits(units);
      return () => mirvane.toolbar.resetByType('travelbook');
    }
    const spawned = this.placeUnits(units);
    reward.spawnedUnits = spawned;
    return () => showUnits(game, spawned);
  }

  /** Puts them on the board, where they are not seen yet; those that find no cell go into the pocket. */
  placeUnits(units: readonly UnitReference[]): Unit[] {
    const game = currentMerge()!;
    const { map, pocket } = game;
    const center = map.getScreenCenterCell() ?? map.getMapCenterCell();
    return units.flatMap((unit) => {
      const slot = map.findEmptySlot(center.x, center.y, unit);
      if (slot) return [game.put({ ...unit }, slot)];
      pocket?.addUnits([unit]);
      return [];
    });
  }
}

/** Shows the units that no flight has brought to the board. */
function showUnits(game: Merge, units: Unit[]): void {
  if (game.stopped) return;
  for (const unit of units.splice(0)) {
    if (!unit.isLifted()) reveal(game, unit);
  }
}
