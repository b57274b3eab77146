import { throwAsync } from '../../engine/util/throwAsync.ts';
import { flyAll, type RewardFlight, type RewardSource } from './flights.ts';
import { Reward, type RewardOptions } from './Reward.ts';
import { isRewardType, type RewardType, RewardTypes } from './RewardTypes.ts';

/** Types with what there is of each, as prizes, products and servers write them: `{ gold: 50, unit: { … } }`. */
export type RewardMap = Readonly<Record<string, unknown>>;

/** Units that the player will want to show. */
const REMARKABLE = ['coinsplant', 'rubiesplant', 'magicplant5'];

/** Rewards that are given together, once. */
export class RewardsList {
  private rewards: Reward[];
  private received = false;
  private doubled = false;

  constructor(
    map: RewardMap,
    readonly options: RewardOptions = {},
  ) {
    this.rewards = Object.entries(map).flatMap(([key, value]) => expand(key, value, options));
  }

  listRewards(): readonly Reward[] {
    return this.rewards;
  }

  receiveRewards(): void {
    if (this.received) return;
    this.received = true;
    for (const reward of this.rewards) reward.receiveReward();
  }

  doubleRewards(): void {
    this.receiveRewards();
    if (this.doubled) return;
    this.doubled = true;
    for (const reward of this.rewards) reward.doubleReward();
  }

  /** Lets all fly from one source; answers the milliseconds until the last has set off. */
  collectRewardsAnimation(source: RewardSource | undefined, options?: RewardFlight): number {
    return flyAll(this.rewards, source, options);
  }

  /** Gives them when there is nothing to show them in. */
  receiveUnseen(): void {
    this.receiveRewards();
    this.onAnimationFinished();
  }

  /** For rewards that are not seen flying. */
  onAnimationFinished(): void {
    for (const reward of this.rewards) reward.onAnimationFinished();
  }

  filter(isKept: (reward: Reward) => boolean): void {
    this.rewards = this.rewards.filter(isKept);
  }

  listControls(): string[] {
    return this.rewards.flatMap((reward) => reward.listControls());
  }

  listBundles(): string[] {
    return this.rewards.flatMap((reward) => reward.listBundles());
  }

  isBigReward(): boolean {
    return this.rewards.some(
      ({ type, value: { code = '', stage } }) =>
        type === 'units' && (REMARKABLE.includes(code) || REMARKABLE.includes(`${code}${stage}`)),
    );
  }
}

function expand(key: string, value: unknown, options: RewardOptions): Reward[] {
  const type = key === 'unit' ? 'units' : key;
  if (!isRewardType(type)) {
    throwAsync(`unknown reward type '${key}'`);
    return [];
  }
  const row: RewardType = RewardTypes[type];
  return (row.expand?.(value) ?? [value]).map((each) => new Reward(type, each, options));
}
