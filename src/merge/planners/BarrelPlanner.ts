/*
 * Keeps at most one barrel on the board and decides when it comes and goes. A timer that renews
 * itself and changes in the advert loader both lead to the same check, which puts a barrel down if
 * the limits allow it. The barrel reports back through callbacks, and each report rewrites the
 * record from the barrel held at that moment.
 */
import type { Subscription } from '../../engine/EventEmitter.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Random } from '../../framework/core/Random.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { mirvane } from '../../mirvane.ts';
import type { Barrel } from '../components/Barrel.ts';
import { isBoardEdited } from '../game/isBoardEdited.ts';
import type { Merge } from '../game/Merge.ts';
import { reveal } from '../game/spawning.ts';

const FIRST_CHECK_INTERVAL = parseInterval('15 seconds');
const CHECK_INTERVAL = parseInterval('1 minute');
/** The player is choosing. */
const CHOOSING = 'BarrelAdsOpen';

/** Lets a barrel drift ashore while an advert can pay for what is in it. Only what was earned is kept. */
export class BarrelPlanner {
  barrel: Barrel | undefined;
  private timeout: LongTimeout | undefined;
  private subscription: Subscription | undefined;

  constructor(private readonly game: Merge) {}

  start(): void {
    if (!this.game.map.regions.barrel || isBoardEdited()) return;
    const { rewardedAdsManager } = mirvane;
    this.subscription = rewardedAdsManager.on('changeLoaderState:rewarded', () => this.changeRewardState());
    // Loading comes before the first check: a restored barrel fills the only place, and later
    // attempts to spawn return early.
    this.load();
    this.checkAfter(FIRST_CHECK_INTERVAL);
  }

  destructor(): void {
    this.subscription?.clear();
    this.timeout?.remove();
  }

  private checkAfter(milliseconds: number): void {
    this.timeout?.remove();
    this.timeout = new LongTimeout(() => this.send(), milliseconds);
  }

  private send(): void {
    // The next check is planned first, so the chain goes on even when nothing spawns. A call from
    // the advert loader also restarts the minute.
    this.checkAfter(CHECK_INTERVAL);
    if (mirvane.adsLimits.state('BARREL') === 'ready') this.spawn();
  }

  private changeRewardState(): void {
    const { barrel } = this;
    const canStay = barrel?.advert.update();
    // With no advert left, a barrel goes only if it cannot stay, holds no prizes and the player is
    // not choosing.
    if (mirvane.rewardedAdsManager.isAvailable('rewarded')) this.send();
    else if (barrel && !canStay && !barrel.prizes && mirvane.meta.focus !== CHOOSING) barrel.remove();
  }

  private spawn(stored?: { stage: number; prizes: readonly string[] }): void {
    const { game } = this;
    const place = game.map.regions.barrel?.positions[0];
    if (this.barrel || !place) return;
    const stages = mirvane.families.get('barrel')!.units.map((_, stage) => stage);
    // A stored stage counts only if the family still has it. With 3 units the stages are 0 to 2,
    // so a stored 5 or NaN gives way to a random one.
    const stage = stored && stages.includes(stored.stage) ? stored.stage : Random.mathChoose(stages)!;
    const unit = game.put({ code: 'barrel', stage }, place);
    const barrel = unit.findComponent('Barrel')!;
    // Prizes are restored before the callbacks below are attached, so restoring them does not set
    // off a save from here.
    if (stored) barrel.restorePrizes(stored.prizes);
    this.barrel = barrel;
    barrel.onRemove = () => {
      // Forgetting the barrel first makes the save below write an empty list, and lets the next
      // one spawn.
      this.barrel = undefined;
      this.save();
    };
    barrel.onReward = () => this.save();
    barrel.onPrizeChanged = () => this.save();
    reveal(game, unit);
    barrel.onSpawn();
  }

  private save(): void {
    const { barrel } = this;
    DataLoader.save(DataLoaderTypes.BARREL_PLANNER, barrel?.prizes ? [barrel.getSaveData()] : []);
  }

  private load(): void {
    const stored = DataLoader.load(DataLoaderTypes.BARREL_PLANNER);
    // Anything but a list counts as empty, and only the first proper record is used.
    const [record] = Array.isArray(stored) ? stored.filter(isRecord) : [];
    if (!record || !Array.isArray(record.prizes)) return;
    this.spawn({ stage: Number(record.stage), prizes: record.prizes.map(String) });
  }
}
