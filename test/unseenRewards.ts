import { type RewardMap, RewardsList } from '../src/framework/rewards/RewardsList.ts';
import type { RewardWindowOptions } from '../src/framework/rewards/RewardWindow.ts';

/** For `vi.mock` in place of the window: the player has his rewards at once, and sees nothing. */
export class RewardWindow {
  constructor(
    private readonly map: RewardMap,
    private readonly options?: RewardWindowOptions,
  ) {}

  static createPurchaseWindow(map: RewardMap): RewardWindow {
    return new RewardWindow(map);
  }

  open(): void {
    new RewardsList(this.map, this.options).receiveRewards();
  }
}
