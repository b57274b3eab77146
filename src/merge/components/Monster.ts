import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import type { Point } from '../../engine/geometry.ts';
import { once } from '../../engine/util/callbacks.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { PrizeUnit, Prizes as ShownPrizes, UnitRecord } from '../../map2d/UnitRecord.ts';
import { handOver, leaveBehind } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import type { MiningTask } from '../../units/families/StageRecord.ts';
import { Mines } from '../../units/prizes/mines/Mines.ts';
import { Prizes } from '../../units/prizes/Prizes.ts';
import { explainWands } from '../fogs/FogBlock.ts';
import { START_MINING } from '../game/events.ts';
import { reveal } from '../game/spawning.ts';
import type { Component } from './Component.ts';
import { readDrawn } from './drawnPrizes.ts';
import { gameOf } from './gameOf.ts';
import type { Mineable } from './Mineable.ts';
import { shownPrizes } from './shownPrizes.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** Out of sight nothing moves: a battle is over after this time at the latest. */
const LONGEST_BATTLE = 4000;
/** What it brings flies off when the player has seen it won. */
const FLIGHT_DELAY = 2000;

/** Fought with wands, position after position; each gives its prizes, and points for the feast that sent the monster. */
export class Monster implements Component {
  readonly kind = 'Monster';
  /** The last battle was the hard one, for the better prizes. */
  extraMined: boolean;
  /** The player watches one. What it costs and brings has been booked. */
  battle = false;
  private readonly mineable: Mineable;

  constructor(
    private readonly unit: Unit,
    record: UnitRecord,
  ) {
    this.mineable = unit.findComponent('Mineable')!;
    this.extraMined = Boolean(record.extraMined);
    const { onPrizeHarvested } = unit;
    unit.onPrizeHarvested = () => {
      this.extraMined = false;
      onPrizeHarvested();
    };
    // Of a beaten one everything has been taken.
    if (this.mineable.isFinished() && !this.mineable.isCompleted()) this.showPrizes(readDrawn(record));
  }

  onDie(): void {
    this.unit.onRemove();
  }
  /** Seconds until it rises. */
  onSpawn(_delay?: number): void {}
  onBattle(done: () => void): void {
    done();
  }

  save(record: UnitRecord): void {
    if (this.extraMined) record.extraMined = 1;
  }

  // ---- battles

  startBattle(bonus = false): void {
    const { unit, mineable } = this;
    const game = gameOf(unit);
    const task = mineable.getTask();
    if (this.battle || !task || mineable.isFinished()) return;
    const price = (bonus ? task.bonusWands : task.wands) ?? 0;
    if (game.wands < price) {
      const hint = explainWands(game, price - game.wands, 'Battle.notEnoughWands');
      game.showLargestGroup({ itemCode: 'wands', ...hint });
      return;
    }
    this.battle = true;
    unit.hideAdditionalViews();
    gameEvent(START_MINING, { unit });
    game.takeWands(price);
    this.extraMined = bonus;
    mineable.endWork(0);
    this.showPrizes();
    this.givePoints(task, bonus);
    logEvent(`${bonus ? EVENTS.BATTLE_BONUS : EVENTS.BATTLE_REGULAR}_${unit.code}`);
    const finish = once(() => this.finishAttack());
    this.onBattle(finish);
    game.setTimeout(finish, LONGEST_BATTLE);
  }

  private givePoints(task: MiningTask, bonus: boolean): void {
    const { unit } = this;
    const game = gameOf(unit);
    const amount = bonus ? task.bonusMissionPoints : task.missionPoints;
    const { missionType } = unit.getData();
    if (amount && missionType && mirvane.missionManager.findRunningMission(missionType))
      game.addReward('mission', { missionType, amount }, unit, { delay: FLIGHT_DELAY });
    if (task.exp) game.addReward('exp', task.exp, unit, { delay: FLIGHT_DELAY });
  }

  private finishAttack(): void {
    this.battle = false;
    this.unit.showAdditionalViews();
  }

  /** A position always gives the same, also after a restart. */
  private showPrizes(seen?: readonly PrizeUnit[]): void {
    this.unit.setPrizes(seen ?? this.listPrize());
  }

  private listPrize(): ShownPrizes {
    const { unit, mineable } = this;
    unit.seedRandom(mineable.mined);
    return shownPrizes(
      Prizes.Generate(Mines.get(unit.getType() ?? '')?.(mineable.mined, unit, this.extraMined) ?? []),
    );
  }

  /** Nobody is paid before he has won. */
  handlePrizes(): boolean {
    return this.battle;
  }

  getInfo(): UnitInfo | false {
    const { unit, mineable } = this;
    const task = mineable.getTask();
    if (this.battle || !task || mineable.isFinished()) return false;
    const attack = (wands: number, label: string, bonus: boolean) => ({
      action: () => this.startBattle(bonus),
      wands,
      label,
    });
    return {
      title: unit,
      buttons: {
        wands: attack(task.wands ?? 0, 'Battle.info.regularPrize', false),
        ...(task.bonusWands && { extraWands: attack(task.bonusWands, 'Battle.info.bonusPrize', true) }),
      },
      progress: { value: mineable.mined, total: mineable.total },
    };
  }

  // ---- its coming and going

  spawn({ x, y }: Point, delay?: number): void {
    const { unit } = this;
    const game = gameOf(unit);
    unit.setPosition(x, y);
    reveal(game, unit);
    unit.save();
    this.onSpawn(delay);
    logEvent(EVENTS.MONSTER_SPAWN);
  }

  /** Its feast is over. What was won from it stays. */
  leave(): void {
    const { unit } = this;
    const goods = handOver(unit);
    this.die(true);
    leaveBehind(unit, goods);
  }

  die(isQuiet = false): void {
    const { unit, mineable } = this;
    unit.remove(true);
    mineable.onHideDetails();
    this.onDie();
    if (isQuiet) return;
    logEvent(EVENTS.MONSTER_DIE);
    gameOf(unit).monstersPlanner.onDieMonster();
  }
}
