import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { gotoMainScene } from '../../framework/core/Scenes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { Episode } from '../../levels/Episode.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { TellWindow } from '../minigames/TellWindow.ts';
import { BonusWorldConfig, type BonusWorldTheme, type BonusWorldType } from './BonusWorldConfig.ts';

/** A chest on the way: it is the player's once he has passed so many levels. */
export interface RewardStep {
  level: number;
  reward: RewardMap;
}

interface BonusWorldEvents {
  changeProgress: [];
  /** Goes on when the chest stands open. */
  giveReward: [step: RewardStep, done: () => void];
}

/** A map beside the others, on which the player goes from level to level for as long as its mission runs. */
export class BonusWorld extends EventEmitter<BonusWorldEvents> {
  readonly config: BonusWorldTheme;
  /** The player has won a level, and has not seen the step on the map. */
  levelPassed = false;

  constructor(
    readonly mission: Mission,
    readonly type: BonusWorldType,
  ) {
    super();
    this.config = BonusWorldConfig[type];
  }

  /** The number of the level whose turn it is, from 0. */
  getProgress(): number {
    return this.mission.result;
  }

  isCurrentLevel({ levelNo }: Pick<Level, 'levelNo'>): boolean {
    return levelNo === this.getProgress();
  }

  isFinished(): boolean {
    return this.getProgress() >= Episode.LEVELS_PER_EPISODE || !this.mission.isRunning();
  }

  onLevelPassed(level: Pick<Level, 'levelNo'>): void {
    if (!this.isCurrentLevel(level)) return;
    logEvent(`${EVENTS.BONUS_WORLD_LEVEL}_${this.type}_${this.getProgress()}`);
    mirvane.playSession.set(EVENTS.BONUS_WORLD_LEVEL_DAU, true);
    this.levelPassed = true;
    this.mission.update(1);
  }

  animateChangeProgress(): void {
    this.levelPassed = false;
    this.trigger('changeProgress');
  }

  // ---- its chests

  private get received(): Record<string, unknown> {
    const { receivedRewards } = this.mission.details;
    return isRecord(receivedRewards) ? receivedRewards : {};
  }

  isRewardReceived({ level }: RewardStep): boolean {
    return this.received[level] === true;
  }

  getAvailableReward(): RewardStep | undefined {
    return RewardsConfig.BonusWorld.find(
      (step) => step.level <= this.getProgress() && !this.isRewardReceived(step),
    );
  }

  /** In the turn in which its content is given. */
  markReceived(step: RewardStep): void {
    const { mission } = this;
    const steps: readonly RewardStep[] = RewardsConfig.BonusWorld;
    mission.details = { ...mission.details, receivedRewards: { ...this.received, [step.level]: true } };
    mirvane.missionManager.save();
    logEvent(`${EVENTS.BONUS_WORLD_REWARD}_${steps.indexOf(step)}`);
  }

  giveReward(done: () => void): void {
    const { meta } = mirvane;
    const step = this.getAvailableReward();
    if (!step) {
      done();
      return;
    }
    meta.compound(done, [
      (next) => this.trigger('giveReward', step, next),
      (next) =>
        meta.openWindow(next, () => {
          openRewards(step.reward);
          this.markReceived(step);
        }),
    ]);
  }

  // ---- its end

  finish(done: () => void): void {
    const { meta } = mirvane;
    const { localizationPrefix: prefix } = this.config;
    this.mission.complete();
    const [title, text] = ['Title', 'Text'].map((part) => `${prefix}.BonusWorldFinishWindow.${part}`);
    meta.compound(done, [
      (next) => meta.openWindow(next, () => new TellWindow({ title: title!, text: text! }).open()),
      gotoMainScene,
    ]);
  }
}
