import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { url } from '../../../boot/resources/links.ts';
import { director } from '../../../engine/Director.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { ONE_DAY, ONE_HOUR } from '../../../engine/util/intervals.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';
import type { RewardSource } from '../../rewards/flights.ts';
import { RewardsList } from '../../rewards/RewardsList.ts';
import { Adversting } from '../analytics/Adversting.ts';
import { missionTypes } from '../missionTypes.ts';
import { DataLoader } from '../storage/DataLoader.ts';
import { DataLoaderTypes } from '../storage/DataLoaderTypes.ts';
import { RecordFields } from '../storage/RecordFields.ts';
import { Versions } from '../Versions.ts';
import { readAmount } from './readAmount.ts';
import { reportDay, reportRetention } from './reportDay.ts';

const TEMPORARY = '__';
/** Whoever stayed away for longer and comes through a new channel counts as won anew. */
const FORGOTTEN = 7 * ONE_DAY;
/** Platforms that no longer exist. */
const OLD_SOURCES = ['zaviz1', 'plinga'];
/** Before this version one channel wrote its ids in another way. */
const FIRST_WITH_PLAIN_IDS = '1.300.0';

interface UserEvents {
  changeSoft: [];
  /** The experience before, less that of now: below 0 when the player has won some. */
  changeExp: [difference: number];
}

/** The player's own record: who he is, what he owns, since when he plays. What he plays stands in the levels' `User`. */
export abstract class User<Own = never> extends EventEmitter<UserEvents | Own> {
  cheater?: boolean;
  id = '';
  gold = 0;
  soft = 0;
  exp = 0;
  /** What `changeExp` was last told of. */
  shownExp = 0;
  registered = 0;
  /** When this visit began. */
  visited = 0;
  source = '';
  channel: string | undefined;
  idfa: string | undefined;
  loggedIn: number | undefined;
  /** Grows with all that the player achieves: of two records the larger one is newer. */
  progressCompare = 0;
  league = 0;

  /** Called with what is missing. */
  onCantTakeGold: (missing: number) => void = showNotEnough;
  onCantTakeSoft: () => void = showNotEnough;
  onCantTakeExp: (missing: number) => void = () => {};
  onChangeGold: () => void = () => {};
  onLeagueChangeListener: () => void = () => {};

  private previousVisit: number | undefined;
  /** The day, counted from the registration, that has been reported. */
  private reportedDay: number | undefined;

  constructor(readonly isNewUser: boolean) {
    super();
  }

  /** Reads the stored record, or begins one. */
  start(): this {
    const stored = DataLoader.loadFields(DataLoaderTypes.ID);
    // Where the record is damaged, the player's others may still be sound.
    if (stored) {
      this.loadData(stored);
      this.previousVisit = stored.number('visited');
      if (this.previousVisit) this.reportedDay = this.getDaysSinceRegistration(this.previousVisit);
    } else {
      // In its name this device would write an empty game over the one on the server.
      mirvane.synchronizer?.reset();
      this.initializeNewPlayer();
    }
    const channel = mirvane.platform.calcChannel({ isNewUser: this.isNewUser });
    if (channel) this.setChannel(channel);
    this.save();
    this.reportDAU();
    director.on('show', () => this.onShow(), this);
    return this;
  }

  private onShow(): void {
    this.calcIdfa();
    if (Math.abs(host.now() - this.visited) <= ONE_HOUR) return;
    this.visited = host.now();
    this.save();
    this.reportDAU();
  }

  protected initializeNewPlayer(): void {
    const isMerge = mirvane.config.type === 'merge';
    this.id = this.generateTmpId();
    this.gold = isMerge ? 15 : 100;
    this.soft = isMerge ? 100 : 0;
    this.registered = host.now();
    this.visited = this.registered;
    this.source = mirvane.platform.source;
    this.league = this.calcLeague();
  }

  protected loadData(record: RecordFields): void {
    const now = host.now();
    const source = record.text('source');
    this.id = readId(record) ?? this.generateTmpId();
    this.gold = record.number('gold') ?? 0;
    this.soft = record.number('soft') ?? 0;
    this.registered = record.number('registered') ?? now;
    this.visited = now;
    this.source = source && !OLD_SOURCES.includes(source) ? source : mirvane.platform.source;
    this.channel = record.text('channel');
    this.idfa = record.text('idfa1');
    this.loggedIn = record.number('loggedIn') || undefined;
    this.progressCompare = record.number('progressCompare') ?? 0;
  }

  getSaveInfo(): object {
    const { id, gold, soft, registered, visited, source, channel, exp, idfa, progressCompare, loggedIn } =
      this;
    const { version } = mirvane.config;
    return {
      ...{ id, gold, soft, registered, visited, source, channel, exp },
      ...{ idfa1: idfa, progressCompare, version, loggedIn },
    };
  }

  /** What came from the server, or only concerns this device, is not sent there. */
  save(upload = true): void {
    DataLoader.save(DataLoaderTypes.ID, this.getSaveInfo());
    if (upload) mirvane.synchronizer?.addUpdateTask('users');
  }

  /** What the server knows of the player. He stays who he is. */
  updateInfo(info: object): void {
    const { id, source } = this;
    this.loadData(new RecordFields({ ...this.getSaveInfo(), ...info, id, source }));
    this.save(false);
  }

  // ---- who the player is

  /** Serves until the device or a social network gives a better one. */
  generateTmpId(): string {
    return TEMPORARY + Math.floor(host.random() * 1e15);
  }

  haveTmpId(): boolean {
    return this.id.startsWith(TEMPORARY);
  }

  haveDeviceId(): boolean {
    const deviceId = mirvane.platform.getDeviceId();
    return Boolean(deviceId) && this.id === deviceId;
  }

  /** Without an id of his own a player would share his progress with others. */
  setId(id: string): void {
    if (!id) {
      throwAsync(`curId ${this.id} newId ${id}`, 'badUID');
      return;
    }
    this.id = id;
    this.idfa = undefined;
    this.save(false);
    mirvane.abTest.updateGroups();
  }

  setLoggedIn(time: number): void {
    this.loggedIn = time;
  }

  /** The campaign that has brought the player. */
  setChannel(channel: string): void {
    if (channel === this.channel) return;
    logEvent(`user_channel_${this.isNewUser ? 'new' : 'old'}_${channel}`);
    const now = host.now();
    if (this.previousVisit && now - this.previousVisit > FORGOTTEN) this.registered = now;
    this.channel = channel;
    this.save();
  }

  /** Tells the server by which advertising id the device is known. It may know the campaign that has led here. */
  calcIdfa(): void {
    const idfa = Adversting.isEmptyIdfa(this.idfa) ? Adversting.getIdfa() : undefined;
    if (!idfa || idfa === this.idfa) return;
    this.idfa = idfa;
    this.save(false);
    mirvane.restClient.post(
      `/users/idfa/${encodeURIComponent(this.id)}`,
      { idfa },
      (answer) => {
        const { campaign } = (answer ?? {}) as { campaign?: unknown };
        if (!campaign || typeof campaign !== 'string') return;
        this.setChannel(campaign);
        Adversting.postbackUnity(idfa);
      },
      () => {
        console.log('Failed updating idfa');
        if (this.idfa !== idfa) return;
        this.idfa = undefined;
        this.save(false);
      },
    );
  }

  // ---- days

  /** Whole periods of 24 hours. */
  getDaysSinceRegistration(time = host.now()): number {
    return Math.max(0, Math.floor((time - this.registered) / ONE_DAY));
  }

  /** Once a day. The services that are asked for it come after the player. */
  reportDAU(): void {
    const day = this.getDaysSinceRegistration();
    if (day === this.reportedDay) return;
    this.reportedDay = day;
    host.setTimeout(() => reportDay(day, () => this.reportGame()), 0);
  }

  reportRetention(): void {
    reportRetention(this.getDaysSinceRegistration());
  }

  /** What the played game adds to the day's report. */
  protected reportGame(): void {}

  // ---- gold

  canTakeHard(amount: number): boolean {
    return this.gold >= amount;
  }

  earnHard(event: string, amount: number, silent = false): void {
    const value = readAmount(amount);
    if (!value) return;
    this.changeGold(value, silent);
    logEvent(EVENTS.EARN.HARD, { value });
    logEvent(`earn-${event}`, { value });
  }

  /** For what the player presses now. Answers whether he could pay. */
  spendHard(event: string, amount: number): boolean {
    return mirvane.travelBook.keepsSelling(amount) && this.payHard(event, amount);
  }

  /** For what he has by now. */
  payHard(event: string, amount: number): boolean {
    const value = readAmount(amount);
    if (value === 0) return true;
    if (value === undefined) return false;
    if (!this.canTakeHard(value)) {
      this.onCantTakeGold(value - this.gold);
      return false;
    }
    this.changeGold(-value);
    reportSpending(EVENTS.SPENT.HARD, event, value);
    logEvent(`hard-${event}`, { value });
    logInExpedition(EVENTS.SPENT.HARD, value, event);
    mirvane.dailyTasks.addProgress('SPEND_GOLD', value);
    return true;
  }

  private changeGold(difference: number, silent = false): void {
    this.gold += difference;
    this.incProgressCompare(3);
    if (!silent) this.onChangeGold();
  }

  // ---- coins

  canTakeSoft(amount: number): boolean {
    return this.soft >= amount;
  }

  setSoft(amount: number, silent = false): void {
    const soft = readAmount(amount);
    if (soft === undefined || soft === this.soft) return;
    const earned = soft - this.soft;
    this.soft = soft;
    this.incProgressCompare();
    if (!silent) this.trigger('changeSoft');
    if (earned > 0) logInExpedition(EVENTS.EARN.SOFT, earned);
  }

  /** Answers whether the player could pay. What counts for the feast of coins flies there from the source. */
  spendSoft(event: string, amount: number, { source }: { source?: RewardSource } = {}): boolean {
    const value = readAmount(amount);
    if (value === undefined || !mirvane.travelBook.keepsSelling(value)) return false;
    if (!this.canTakeSoft(value)) {
      this.onCantTakeSoft();
      return false;
    }
    this.setSoft(this.soft - value);
    logInExpedition(EVENTS.SPENT.SOFT, value);
    reportSpending(EVENTS.SPENT.SOFT, event, value);
    logEvent(`${EVENTS.SPENT.SOFT}-${event}`, { value });
    mirvane.dailyTasks.addProgress('SPEND_COINS', value);
    mirvane.audio.playSound(url('main', 'shop_buy_effect'));
    const points = new RewardsList({
      mission: { amount: value, missionType: missionTypes.TYPE_SOFTFEAST },
    });
    points.receiveRewards();
    if (mirvane.travelBook.isMain()) points.collectRewardsAnimation(source, { withoutDelta: true });
    else points.onAnimationFinished();
    return true;
  }

  // ---- experience

  canTakeExp(amount: number): boolean {
    return this.exp >= amount;
  }

  setExp(amount: number, silent = false): void {
    const exp = Math.floor(Number(amount));
    if (exp === this.exp) return;
    if (!Number.isFinite(exp)) {
      throwAsync(`Try set non number exp - ${exp}`);
      return;
    }
    this.exp = exp;
    this.save();
    if (!silent) this.onChangeExp();
  }

  takeExp(amount: number): boolean {
    const value = readAmount(amount);
    if (value === undefined) return false;
    if (!this.canTakeExp(value)) {
      this.onCantTakeExp(value - this.exp);
      return false;
    }
    this.setExp(this.exp - value);
    return true;
  }

  /** Tells of what has changed since the last time. */
  onChangeExp(): void {
    const difference = this.shownExp - this.exp;
    if (difference === 0) return;
    this.shownExp = this.exp;
    this.trigger('changeExp', difference);
  }

  // ---- progress

  /** How many levels the player has passed. */
  abstract getProgress(): number;
  /** The number of the level that he would see, were there no last one. */
  abstract getVirtualLevel(): number;

  incProgressCompare(amount = 1): void {
    this.progressCompare += amount;
    this.save();
  }

  calcLeague(): number {
    const limits = mirvane.config.leagues ?? [];
    const reached = this.getVirtualLevel();
    const league = limits.findIndex((limit) => limit === false || reached <= limit);
    return league < 0 ? limits.length : league;
  }
}

/** Some ids hold a character that the channel's server does not know. */
function readId(record: RecordFields): string | undefined {
  const id = record.text('id');
  const isOld = Versions.compare(record.text('version'), FIRST_WITH_PLAIN_IDS) < 0;
  return id && isOld ? mirvane.platform.renewId(id) : id;
}

export function showNotEnough(): void {
  mirvane.notification.create('NotEnoughCoins');
}

function reportSpending(total: string, event: string, value: number): void {
  mirvane.abTest.allLogEvent(total, { value });
  mirvane.abTest.allLogEvent(`${total}-${event}`, { value, testType: 'productEvent' });
}

/** Expeditions have an economy of their own. */
function logInExpedition(name: string, value: number, event = ''): void {
  const expedition = mirvane.travelBook?.getCurrentExpedition();
  if (expedition) logEvent(`${name}-${expedition.id}${event}`, { value });
}
