/*
 * Puts a unit on the board that goes away after its lifetime unless the player pays to blow it up.
 * The appearance time is the one value it saves, and both the timer and the time left are worked
 * out from it. A purchase checks for room first, then takes the payment, then swaps the ruins for
 * their rewards. The window flag and the timer field together decide whether the end of the
 * lifetime removes the unit at once or only when the window closes.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { pastTime } from './pastTime.ts';

export type TierName = 'cheap' | 'costly';

export interface Tier {
  price: { coins: number; gold?: undefined } | { gold: number; coins?: undefined };
  rewards: readonly (UnitReference & { amount: number })[];
}

export type Tiers = Readonly<Record<TierName, Tier>>;

/** What they hide is seen once the dust has settled. */
const REWARDS_DELAY = 2800;
const REWARDS_PAUSE = 1400;

/** Stand on the board for an hour. Whoever pays may blow them up and keeps what was under them. */
export class Ruins implements Component {
  static get LIFETIME(): number {
    return mirvane.config.debugMode ? 5 * ONE_MINUTE : ONE_HOUR;
  }

  readonly kind = 'Ruins';
  private readonly appearTime: PastMoment;
  /**
   * Undefined once the time has run out, which the closing window reads as the sign to remove the
   * ruins.
   */
  private liveTimeout: LongTimeout | undefined;
  private ruinsWinOpen = false;

  constructor(
    private readonly unit: Unit,
    { appearTime }: UnitRecord,
  ) {
    this.appearTime = pastTime(unit, appearTime ?? host.now());
    unit.setPrizes({ sprite: frame('merge', 'prize_exclamation') });
    this.liveTimeout = this.appearTime.wait(Ruins.LIFETIME, () => this.perish());
    // A saved record carries its appearTime, so only newly made ruins are heard.
    if (appearTime === undefined) mirvane.audio.playSound(url('merge', 'ruins_appear'));
  }

  onBlowUp(_tier: TierName): void {
    this.unit.onDestruction();
  }
  openWindow(): unknown {
    return undefined;
  }

  save(record: UnitRecord): void {
    record.appearTime = this.appearTime.time;
  }

  destructor(): void {
    this.liveTimeout?.remove();
  }

  getTimeLeft(): number {
    return this.appearTime.getLeft(Ruins.LIFETIME);
  }

  /** While the player looks at their window, they stay. */
  private perish(): void {
    const { unit } = this;
    this.liveTimeout?.remove();
    this.liveTimeout = undefined;
    unit.removeAdditionalViews();
    if (this.ruinsWinOpen) return;
    unit.remove(true);
    unit.onDestruction();
  }

  handlePrizes(): boolean {
    const { unit } = this;
    const { meta, audio } = mirvane;
    audio.playSound(url('main', 'click_effect'));
    meta.displayIfFree({
      focus: 'ruinsWindow',
      control: ['MenuBarGoldItem', 'MenuBarCoinsItem'],
      action: (done) => {
        this.ruinsWinOpen = true;
        const close = () => {
          // Cleared before perish is called, which would otherwise stop at its check of this flag
          // again. After a purchase the unit is already off the board, so it is not removed twice.
          this.ruinsWinOpen = false;
          if (!this.liveTimeout && unit.isOnBoard()) this.perish();
          done();
        };
        meta.openWindow(close, () => this.openWindow());
      },
    });
    return true;
  }

  getRelevantTier(name: TierName): Tier {
    const { page } = gameOf(this.unit);
    const tier = page.board.ruins[name];
    if (page.withLives()) return tier;
    // Filters into a copy, so the board's own tier keeps its energy rewards.
    return { ...tier, rewards: tier.rewards.filter(({ code }) => code !== 'energy') };
  }

  /** Answers false when the rewards have no room. Who cannot pay is in the shop by then. */
  buy(name: TierName): boolean {
    const { unit } = this;
    const { map, centerHint } = unit.game;
    const { price, rewards } = this.getRelevantTier(name);
    // Counts the cells that are lacking: rewards of 3 and 2 with 4 empty slots give 1, so the hint
    // shows 1 and nothing is charged. With 5 empty slots it is 0 and the purchase goes on.
    const left = rewards.reduce((sum, { amount }) => sum + amount, 0) - map.countEmptySlots();
    if (left > 0) {
      centerHint.create({ text: 'Spawn.nospace', left });
      return false;
    }
    const isPaid =
      price.gold === undefined
        ? mirvane.user.spendSoft(EVENTS.SPENT.RUIN, price.coins, { source: unit })
        : mirvane.user.spendHard(EVENTS.SPENT.RUIN, price.gold);
    if (isPaid) this.giveReward(name, rewards);
    return true;
  }

  /** The rewards are on the board at once; the explosion only reveals them. */
  private giveReward(name: TierName, rewards: Tier['rewards']): void {
    const { unit } = this;
    const { code, stage } = unit;
    const game = gameOf(unit);
    const { ruins_explode = url('merge', 'ruins_explode'), rewardsDelay = REWARDS_DELAY } =
      mirvane.skins.getSlot('unit', { code, stage }) ?? {};
    // An entry with amount 3 becomes three references without the amount, one for each unit to
    // spawn.
    const units = rewards.flatMap(({ amount, ...reference }) =>
      Array.from({ length: amount }, () => reference),
    );
    unit.remove(true);
    const homeless = game.spawn(units, unit, { delay: rewardsDelay, sound: false });
    game.pocket?.addUnits(homeless, unit);
    mirvane.audio.playSound(ruins_explode);
    game.counter.setTimeout(() => mirvane.audio.playSound(url('merge', 'spawn_start_effect')), rewardsDelay);
    this.onBlowUp(name);
    mirvane.meta.distract({
      focus: 'GiveRuinReward',
      // With the default delay the focus is given back after 2800 + 1400 = 4200 ms, so the pause
      // starts when the rewards are due to be seen.
      action: (done) => game.counter.setTimeout(done, rewardsDelay + REWARDS_PAUSE),
    });
  }
}
