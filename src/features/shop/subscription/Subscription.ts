import { isLocalhost } from '../../../boot/address.ts';
import { EVENTS } from '../../../boot/base/events.ts';
import type { SubscriptionToken } from '../../../boot/doors.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import { RewardsConfig } from '../../../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { LongTimeout } from '../../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../../framework/ui/time/PastMoment.ts';
import { mirvane } from '../../../mirvane.ts';
import { hasRoom } from '../../missions/hasRoom.ts';
import type { Product } from '../Product.ts';
import { isSubscriptionSold } from './isSubscriptionSold.ts';

/** For developers everything goes by in minutes. */
const pace = <T>(usual: T, inDebugMode: T): T => (mirvane.config.debugMode ? inDebugMode : usual);
/** After a purchase, until the server knows of it. */
const BUY_RELOADS = ['1 minute', '3 minutes', '5 minutes', '10 minutes'];
const BUY_RELOADS_IN_DEBUG_MODE = [5, 10, 15, 20, 30, 40].map((seconds) => `${seconds} seconds`);

type Token = Omit<SubscriptionToken, 'name'>;

/** Brings a gift every day and one more worker, until the server says that it has ended. */
export class Subscription extends EventEmitter<{ update: [] }> {
  private active = false;
  /** When the last gift was taken; 0 when none was since the purchase. */
  private readonly rewardTime = new PastMoment();
  /** The store's proofs, by its names of the products. */
  private tokens: Readonly<Record<string, Token>> = {};
  private nextReload: LongTimeout | undefined;
  private purchases = 0;
  private gift: RewardMap | undefined;

  /** Two sites of one network share the subscription. */
  static calcSource(): string {
    const { source, subscriptionSource } = mirvane.platform;
    return subscriptionSource ?? source;
  }

  static get REWARD_INTERVAL(): number {
    return parseInterval(pace('24 hours', '20 minutes'));
  }

  static get AVAILABLE(): { level: number } {
    return { level: mirvane.config.type === 'merge' ? 7.5 : 3 };
  }

  // ---- the record

  load(): this {
    const record = DataLoader.load(DataLoaderTypes.SUBSCRIPTION);
    if (isRecord(record)) this.updateInfo(record);
    return this;
  }

  /** By the channel's name: each has a subscription of its own. */
  getInfo(): object {
    const { active, tokens } = this;
    return { [Subscription.calcSource()]: { active, rewardTime: this.rewardTime.time, tokens } };
  }

  updateInfo(info: Readonly<Record<string, unknown>>, fromServer = false): void {
    const stored = info[Subscription.calcSource()];
    if (!isRecord(stored)) return;
    const fields = new RecordFields(stored);
    this.active = Boolean(stored.id || stored.active);
    this.rewardTime.time = fields.number('rewardTime') ?? fields.number('lastRewardTime') ?? 0;
    this.tokens = {
      ...(isRecord(stored.tokens) ? (stored.tokens as Record<string, Token>) : {}),
      ...this.tokens,
    };
    this.save(fromServer);
  }

  private save(fromServer = false): void {
    DataLoader.save(DataLoaderTypes.SUBSCRIPTION, this.getInfo());
    if (!fromServer) mirvane.synchronizer?.addUpdateTask('subscription');
  }

  // ---- whether it runs

  isActive(): boolean {
    return this.active;
  }

  /** Whether it is for sale here, and open to the player. Whoever has it keeps it. */
  isAvailable(): boolean {
    const { payments, user } = mirvane;
    return (
      isSubscriptionSold() &&
      (this.active ||
        (payments.isAvailable() &&
          payments.isSubscriptionsAvailable() &&
          user.checkAvailable(Subscription.AVAILABLE)))
    );
  }

  /** Asks the server, now and every half an hour. Where nobody answers, everything stays as it is. */
  reload(): void {
    const { config, payments, platform } = mirvane;
    this.scheduleReload();
    if (platform.traits.subscription === 'trial') {
      if (this.active && !config.debugMode) this.setActive(false);
      return;
    }
    if (!this.isAvailable() || isLocalhost()) return;
    const { purchases } = this;
    payments.getSubscriptionStatus({ tokens: this.tokens }, (answer) => {
      // What was asked before a purchase says nothing of it.
      if (purchases !== this.purchases) return;
      const wasActive = this.active;
      this.setActive(isRecord(answer) && Boolean(answer.active));
      if (wasActive && !this.active) logEvent(EVENTS.SUBSCRIPTION_CANCELLED);
    });
  }

  private scheduleReload(): void {
    this.nextReload?.remove();
    this.nextReload = new LongTimeout(() => this.reload(), parseInterval(pace('30 minutes', '1 minute')));
  }

  private setActive(active: boolean): void {
    this.active = active;
    this.save();
    this.trigger('update');
  }

  // ---- buying

  buy(product: Product, onBought: () => void): void {
    const { config, platform } = mirvane;
    const finish = (isBought: boolean) => {
      if (!isBought) return;
      this.begin();
      onBought();
    };
    if (platform.traits.subscription === 'trial') finish(Boolean(config.debugMode));
    else product.buy(finish);
  }

  /** It is paid for, and the first gift comes at once. */
  private begin(): void {
    this.purchases++;
    if (mirvane.platform.traits.subscription === 'store')
      for (const delay of pace(BUY_RELOADS, BUY_RELOADS_IN_DEBUG_MODE))
        new LongTimeout(() => this.reload(), parseInterval(delay));
    this.scheduleReload();
    this.rewardTime.time = 0;
    this.setActive(true);
    this.receiveReward();
  }

  /** The store tells of them. What is new was bought, perhaps in another run: the server knows. */
  addPurchaseTokens(tokens: readonly SubscriptionToken[]): void {
    const fresh = tokens.filter(({ name, ...token }) => !isSame(this.tokens[name], token));
    if (fresh.length === 0) return;
    this.tokens = {
      ...this.tokens,
      ...Object.fromEntries(fresh.map(({ name, ...token }) => [name, token])),
    };
    this.save();
    if (!this.active) this.reload();
  }

  // ---- its gifts

  /** Milliseconds until the next one. */
  getLeftTime(): number | undefined {
    return this.active ? this.rewardTime.getLeft(Subscription.REWARD_INTERVAL) : undefined;
  }

  isRewardReady(): boolean {
    return this.getLeftTime() === 0;
  }

  static CalcReward(): RewardMap {
    const { Subscription: usual, SubscriptionInstant: small } = RewardsConfig;
    const reward = (mirvane.platform.traits.subscription === 'small' && small) || usual;
    return mirvane.levelDoors?.setRandomBoostersReward(reward) ?? reward;
  }

  /** The next one. What is left to chance is drawn once: the player gets what he was shown. */
  getGift(): RewardMap {
    this.gift ??= Subscription.CalcReward();
    return this.gift;
  }

  /** Without room on the board it waits. What is taken on a journey lies at home. */
  receiveReward(): void {
    const reward = this.getGift();
    const toMainWorld = mirvane.travelBook.isExpedition();
    if (!this.isRewardReady() || !(toMainWorld || hasRoom(reward))) return;
    this.rewardTime.time = host.now();
    this.gift = undefined;
    this.save();
    mirvane.meta.openAnytime('subscriptionReward', () =>
      openRewards(reward, {
        title: 'SubscriptionRewardWindow.title',
        name: 'subscriptionrewardwindow',
        text: 'MiniGameRewardWindow.text',
        toMainWorld,
      }),
    );
    this.trigger('update');
    logEvent(EVENTS.SUBSCRIPTION_REWARD);
  }
}

function isSame(known: Token | undefined, { productId, packageName, purchaseToken }: Token): boolean {
  return (
    known?.productId === productId &&
    known.packageName === packageName &&
    known.purchaseToken === purchaseToken
  );
}
