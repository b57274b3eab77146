/*
 * Offers a small game as a unit's prize every six hours and books what was won in it. The
 * constructor either offers the prize or waits out the rest of the interval, and each harvest
 * starts a new wait. handlePrizes leaves the unit's cell and a canceled mark in the saver before
 * it opens the game. ProcessRewardsStage later reads that saver, pays, and calls done, so the
 * saver is the link between the two halves.
 */
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { RewardsList } from '../../framework/rewards/RewardsList.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { GameDataSaver } from '../../levels/game/GameDataSaver.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { pastTime } from './pastTime.ts';
import type { UnitInfo } from './UnitInfo.ts';

const HARVEST_INTERVAL = 6 * ONE_HOUR;
/** Milliseconds. */
const LEAVING = 300;
const COMING = 1000;
const COLLECTING = 1000;
/** By the names that the small game uses. */
const REWARDS = { coins: 'coins', energy: 'energy', gold: 'rubies' };

export interface MiniGamesDoor {
  /** What was won goes into the saver. */
  open(saver: GameDataSaver, done: () => void): void;
  giveRewards(game: Merge, done: () => void): void;
}

/** Its prize is a small game that is played elsewhere. What was won there comes out of it later. */
export class MiniGame implements Component {
  readonly kind = 'MiniGame';
  readonly harvestDuration = HARVEST_INTERVAL;
  /** Unset while a game is waiting. */
  sinceLastHarvest: PastMoment | undefined;
  private timeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    record: UnitRecord,
  ) {
    // A record without a time means that a game was waiting: timeToReady then answers 0, and the
    // constructor offers it again.
    if (record.sinceLastHarvest !== undefined)
      this.sinceLastHarvest = pastTime(unit, record.sinceLastHarvest);
    unit.onPrizeHarvested = () => this.restartHarvest();
    if (this.isPrizeReady()) this.offer();
    else this.wait();
  }

  onStartWait(): void {}
  onCompleteWait(): void {}

  save(record: UnitRecord): void {
    record.sinceLastHarvest = this.sinceLastHarvest?.time;
  }

  destructor(): void {
    this.timeout?.remove();
  }

  timeToReady(): number {
    return this.sinceLastHarvest?.getLeft(HARVEST_INTERVAL) ?? 0;
  }

  isPrizeReady(): boolean {
    return this.timeToReady() === 0;
  }

  private offer(): void {
    // The unset time is all that save keeps of a waiting game.
    this.sinceLastHarvest = undefined;
    this.unit.setPrizes({ minigame: true });
  }

  private wait(): void {
    this.timeout = this.sinceLastHarvest?.wait(HARVEST_INTERVAL, () => this.makeReady());
  }

  makeReady(): void {
    // The speedup button and a canceled game come here while the timeout still runs; left alone,
    // it would offer the game a second time.
    this.timeout?.remove();
    this.offer();
    this.onCompleteWait();
    this.planPush();
  }

  private restartHarvest(): void {
    this.sinceLastHarvest = new PastMoment(host.now());
    this.wait();
    this.unit.save();
    this.onStartWait();
    this.planPush();
  }

  /** The first one is made before the game has reminders. */
  private planPush(): void {
    const { pushes } = this.unit.game as Partial<Merge>;
    pushes?.updateMiniGames();
  }

  handlePrizes(): boolean {
    const { unit } = this;
    const { prizes } = unit;
    if (!prizes || !('minigame' in prizes)) return false;
    const game = gameOf(unit);
    const { x, y } = unit;
    const saver = GameDataSaver.Create('minigame');
    // The steps run in turn, each starting the following one through next. The mark, the emptied
    // unit and the new wait are all in place before the game opens, so closing the page in between
    // leaves a state that ProcessRewardsStage can undo.
    mirvane.meta.displayIfFree({
      focus: 'MinesweeperScene',
      actions: [
        (next) => {
          // Whoever leaves before he has begun may come back at once.
          saver.save({ x, y, reward: { canceled: true } });
          // The prize is not collected in the ordinary way, so the harvest is reported by hand;
          // that starts the new interval and saves the unit.
          unit.setPrizes();
          unit.onPrizeHarvested();
          game.setTimeout(next, LEAVING);
        },
        (next) => {
          game.map.setScrollCell({ x: x!, y: y! });
          mirvane.miniGames!.open(saver, next);
        },
      ],
    });
    return true;
  }

  getInfo(): UnitInfo {
    const duration = this.timeToReady();
    const { unit } = this;
    return {
      title: unit,
      countdown: duration,
      buttons: { speedup: { unit, action: () => this.makeReady(), duration } },
    };
  }

  /** The player is back. What he has won is his at once, and flies when he sees the unit. */
  static ProcessRewardsStage(game: Merge, done: () => void): void {
    // Loading also clears, so a second call finds nothing to pay and goes straight to done.
    const record = GameDataSaver.Create('minigame').loadAndClear();
    const fields = new RecordFields(isRecord(record) ? record : {});
    const reward = isRecord(record) ? record.reward : undefined;
    if (!isRecord(reward)) {
      done();
      return;
    }
    const amounts = new RecordFields(reward);
    // Translates the small game's names and drops missing or zero amounts: { coins: 50, energy: 0,
    // gold: 7 } becomes coins 50 and rubies 7.
    const won = Object.entries(REWARDS).flatMap(([name, type]) => {
      const amount = amounts.number(name);
      return amount ? [[type, amount] as const] : [];
    });
    const list = new RewardsList(Object.fromEntries(won));
    const unit = findPlayed(game, { x: fields.number('x') ?? -1, y: fields.number('y') ?? -1 });
    // With no unit for the rewards to fly from, they are booked without a show and done follows at
    // once.
    if (!unit) {
      list.receiveUnseen();
      done();
      return;
    }
    // Booked before the timers start, so only the show depends on the page staying open. With a
    // unit, done comes after COMING and COLLECTING, 2000 ms in all.
    list.receiveRewards();
    if (reward.canceled) unit.findComponent('MiniGame')?.makeReady();
    game.scrollToUnit(unit);
    game.counter.setTimeout(() => {
      list.collectRewardsAnimation(unit, { withoutDelta: true });
      game.counter.setTimeout(done, COLLECTING);
    }, COMING);
  }
}

/** It may have had to move since; then it is the one whose game was begun last. */
function findPlayed({ map }: Merge, { x, y }: Point): Unit | undefined {
  const unit = map.getUnit(x, y);
  if (unit?.findComponent('MiniGame')) return unit;
  // Units without the component and those with a game still waiting count as 0 and are filtered
  // out. Of times 500, 900 and 0, the unit with 900 is taken.
  const since = (other: Unit) => other.findComponent('MiniGame')?.sinceLastHarvest?.time ?? 0;
  const [last] = map.listAvailableUnits((other) => since(other) > 0).sort((a, b) => since(b) - since(a));
  return last;
}
