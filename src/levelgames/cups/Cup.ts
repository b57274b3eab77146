import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { textKey } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { ForceConfig } from '../../features/hud/forces/forcesTable.ts';
import type { RowRecord } from '../../features/hud/tables/Row.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { asPlayer } from '../../framework/core/RestClient.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { type CupKind, RewardWindow } from '../../framework/rewards/RewardWindow.ts';
import { readAvatar } from '../../framework/ui/avatars.ts';
import type { CountDown } from '../../framework/ui/time/CountDown.ts';
import { Interval } from '../../framework/ui/time/Interval.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { AvailabilityOptions } from '../../levels/availability.ts';
import { Episode } from '../../levels/Episode.ts';
import { mirvane } from '../../mirvane.ts';
import { lacksLife } from '../game/levelLives.ts';
import { LevelStartWindow } from '../start/LevelStartWindow.ts';
import { WindowBoostersBefore } from '../start/WindowBoostersBefore.ts';
import { type CupRecord, CupsConfig, type CupType } from './CupsConfig.ts';
import { type CupReply, type Participant, readCupReply } from './readCupReply.ts';

/** A participant as tables show him. */
export interface CupRowRecord extends RowRecord {
  /** A clan has it in place of a picture. */
  emblem?: number;
}

const RELOAD_INTERVAL = parseInterval('30 seconds');
/** Without a server nothing is sent, and nothing answered: after this time a question counts as failed. */
const PATIENCE = parseInterval('15 seconds');
/** The levels before are too easy for a cup. */
const FIRST_EPISODE = 5;

const nothing = () => {};

/**
 * Players, or clans, collect stars for a while, and the best get rewards. The server counts; what it has not heard of is
 * kept here and comes on top. A cup that this project does not have asks nobody and stores nothing.
 */
export class Cup {
  static readonly STATE_RUNNING = 0;
  static readonly STATE_FINISHED = 1;
  /** The reward is taken, or there is none. */
  static readonly STATE_RECEIVED = 2;
  /** No cup is known. */
  static readonly STATE_PENDING = 3;

  readonly config: CupRecord;
  participantId: string | undefined;
  /** The server's name for the cup. */
  start = 0;
  end = 0;
  /** As the player sees them. */
  stars = 0;
  /** Those of them that the server has not confirmed. */
  delta = 0;
  state: number = Cup.STATE_PENDING;
  participants: readonly Participant[] = [];
  /** They are not stored. Until the server has named them nobody knows the player's place. */
  private isPlaced = false;
  reloading = false;
  noConnection = false;
  /** It is new, and the player has not been shown. */
  wantsToShow = false;
  /** From 0. */
  lastShownPlace: number | undefined;
  onChangedView = nothing;
  onChangedTable = nothing;
  onChangedIcon = nothing;
  /** Stars were sent, and no answer came: whether they were counted is seen by the server's count alone. */
  private isUnsure = false;
  private timeout: LongTimeout | undefined;
  private interval: CountDown | undefined;

  constructor(
    readonly type: CupType,
    /** Follows this one. */
    readonly innerCup?: Cup,
  ) {
    this.config = CupsConfig.TYPES[type];
  }

  run(): this {
    if (!CupsConfig.IsEnabled(this.type)) return this;
    this.load();
    this.reload(true);
    this.interval = new Interval(() => this.reload(), RELOAD_INTERVAL, { permanent: true });
    return this;
  }

  /** For pages on which games come and go. */
  stop(): void {
    this.interval?.remove();
    this.timeout?.remove();
  }

  // ---- its record

  private get storageKey(): string {
    return DataLoaderTypes.CUP + this.type;
  }

  load(): void {
    const record = DataLoader.loadFields(this.storageKey);
    this.participantId = record?.text('participantId');
    this.start = record?.number('start') ?? 0;
    this.end = record?.number('end') ?? 0;
    this.stars = record?.number('stars') ?? 0;
    this.delta = record?.number('delta') ?? 0;
    this.state = record?.number('state') ?? Cup.STATE_PENDING;
    this.participants = [];
    this.isUnsure = this.delta > 0;
    this.awaitEnd();
  }

  save(): void {
    const { participantId, start, end, stars, delta, state } = this;
    DataLoader.save(this.storageKey, { participantId, start, end, stars, delta, state });
  }

  private awaitEnd(): void {
    this.timeout?.remove();
    const left = this.getTimeLeft();
    this.timeout = left > 0 ? new LongTimeout(() => this.reload(), left, { permanent: true }) : undefined;
  }

  // ---- questions

  isAvailable(options?: AvailabilityOptions): boolean {
    return CupsConfig.IsEnabled(this.type) && mirvane.user.checkAvailable(this.config.available, options);
  }

  isActive(): boolean {
    return this.state !== Cup.STATE_PENDING;
  }

  isRunning(): boolean {
    return this.state === Cup.STATE_RUNNING && this.getTimeLeft() > 0;
  }

  isFinished(): boolean {
    return this.state !== Cup.STATE_RUNNING;
  }

  hasConnection(): boolean {
    return !this.noConnection;
  }

  /** Milliseconds. */
  getTimeLeft(): number {
    return Math.max(0, this.end - host.now());
  }

  getForce(): ForceConfig | undefined {
    return this.config.force;
  }

  /** Its levels cost lives. */
  withLives(): boolean {
    return Boolean(mirvane.lives) && mirvane.config.type !== 'board';
  }

  needsAttention(): boolean {
    const place = this.calcPlace();
    return this.getReward() !== undefined || (place !== undefined && place !== this.lastShownPlace);
  }

  /** The player has seen how it stands. */
  afterWindowShown(): void {
    this.wantsToShow = false;
    this.lastShownPlace = this.calcPlace();
  }

  runOnChangeListeners(): void {
    this.onChangedIcon();
    this.onChangedView();
    this.onChangedTable();
  }

  // ---- the server

  /** By itself it asks only where somebody can see it. */
  reload(force = false): void {
    const { config, state } = this;
    if (this.reloading || !this.isAvailable()) return;
    if (!force && !mirvane.environment.hasScene(config.scenes)) return;
    const isOver = state === Cup.STATE_RECEIVED;
    if (isOver && this.end + CupsConfig.getRestartTime(config) < host.now()) this.next();
    else this.sync();
  }

  private sync(): void {
    const { type, start, isUnsure } = this;
    const isPending = this.state === Cup.STATE_PENDING;
    // Stars belong to the cup in which they were won.
    const delta = isPending || isUnsure ? 0 : this.delta;
    const answer = once((reply?: { value: unknown }) => {
      host.clearTimeout(patience);
      this.reloading = false;
      this.noConnection = !reply;
      if (reply) this.take(readCupReply(reply.value), delta);
      this.runOnChangeListeners();
      if (reply && isUnsure && this.delta > 0) this.reload(true);
    });
    this.reloading = true;
    if (delta > 0) this.isUnsure = true;
    const patience = host.setTimeout(() => answer(), PATIENCE);
    mirvane.restClient.post(
      '/dailycup/sync/',
      { type, userId: mirvane.user.id, delta, ...(isPending ? {} : { start }) },
      (value) => answer({ value }),
      () => answer(),
      asPlayer(),
    );
  }

  /** The server has answered, and has the stars that were sent. */
  private take(reply: CupReply | undefined, sent: number): void {
    if (reply?.start === this.start) {
      const isKnown = sent > 0 || !this.isUnsure;
      this.delta = Math.max(0, isKnown ? this.delta - sent : this.stars - reply.stars);
    }
    this.isUnsure = false;
    this.updateCup(reply);
  }

  updateCup(reply: CupReply | undefined): void {
    if (!reply) {
      this.state = Cup.STATE_PENDING;
      this.save();
      return;
    }
    if (reply.start !== this.start) this.begin(reply.start);
    this.participantId = reply.participantId;
    this.end = host.now() + reply.time;
    this.stars = reply.stars + this.delta;
    this.participants = reply.participants;
    this.isPlaced = true;
    this.awaitEnd();
    if (reply.time > 0) this.state = Cup.STATE_RUNNING;
    else if (this.state === Cup.STATE_RUNNING) this.finish();
    // Another device has paid meanwhile.
    else if (this.state === Cup.STATE_FINISHED && !this.getReward()) this.finish();
    this.save();
  }

  private begin(start: number): void {
    this.start = start;
    this.delta = 0;
    this.state = Cup.STATE_RUNNING;
    this.wantsToShow = true;
    mirvane.cupsTopTable!.resetResults(this.type);
    mirvane.cupsLeadersTable!.resetResults('cache');
  }

  private finish(): void {
    this.state = Cup.STATE_FINISHED;
    mirvane.cupsLeadersTable!.resetResults('cache');
    if (this.getReward()) return;
    this.state = Cup.STATE_RECEIVED;
    this.wantsToShow = false;
  }

  /** The player is done with this one. */
  next(): void {
    if (!CupsConfig.IsEnabled(this.type)) return;
    // There may be a reward.
    if (this.state === Cup.STATE_FINISHED && !this.isPlaced) {
      this.reload(true);
      return;
    }
    this.state = Cup.STATE_PENDING;
    this.save();
    this.runOnChangeListeners();
    this.reload();
    this.innerCup?.next();
  }

  // ---- stars and places

  addAmount(amount: number): void {
    if (!amount || !this.isRunning()) return;
    this.stars += amount;
    this.delta += amount;
    this.save();
    this.runOnChangeListeners();
  }

  /** From 0. Of equals the server's order holds. */
  calcPlace(): number | undefined {
    const { participantId, participants, stars } = this;
    if (!stars) return undefined;
    const below = participants.findIndex(({ id, amount }) => id === participantId || amount < stars);
    return below < 0 ? participants.length : below;
  }

  listParticipants(): CupRowRecord[] {
    const { participants, stars } = this;
    const player = this.describePlayer();
    const isListed = participants.some(({ id }) => id === player.id);
    const own = { amount: stars, player: true as const };
    return (isListed ? participants : [...participants, player])
      .map(({ id, name, avatar, amount }) =>
        id === player.id
          ? { id, name: name ?? player.name, avatar: avatar ?? player.avatar, ...own }
          : { id, name, avatar, amount },
      )
      .sort((a, b) => b.amount - a.amount)
      .map((each, index) => ({ ...this.describe(each), place: index + 1 }));
  }

  private describe({ id, name, avatar, amount, player }: Participant & { player?: true }) {
    const look = this.config.participateAsClan
      ? { emblem: Number(avatar) || 1 }
      : { avatar: { id, avatar: readAvatar(avatar) } };
    return { id, text: name, amount, player, ...look };
  }

  private describePlayer(): Participant {
    const { friends, user, userClan } = mirvane;
    const id = this.participantId;
    if (this.config.participateAsClan)
      return {
        ...{ id: id ?? userClan?.id ?? '', name: userClan?.name },
        ...{ avatar: String(userClan?.emblem ?? 1), amount: 0 },
      };
    const { name, avatar } = friends?.getPlayer() ?? {};
    return { id: id ?? user.id, name: name ?? Messages.get(textKey('Friends.You')), avatar, amount: 0 };
  }

  // ---- the reward

  listRewards(): readonly RewardMap[] {
    return this.config.rewards;
  }

  getReward(): RewardMap | undefined {
    const isDue = this.state === Cup.STATE_FINISHED && loadPaid()[this.type] !== this.start;
    const place = isDue && this.isPlaced ? this.calcPlace() : undefined;
    return place === undefined ? undefined : this.listRewards()[place];
  }

  /** It is the player's in the turn in which the cup forgets it. */
  receiveReward(done: () => void): void {
    const { start, type } = this;
    const reward = this.getReward();
    const place = this.calcPlace();
    if (!reward || place === undefined) {
      done();
      return;
    }
    logEvent(`${EVENTS.CUP_REWARD}${type}_${start}_${place + 1}`);
    mirvane.meta.openWindow(done, () => {
      RewardWindow.createCupsWindow(reward, type as CupKind).open();
      this.state = Cup.STATE_RECEIVED;
      this.save();
      DataLoader.save(DataLoaderTypes.CUPS_PAID, { ...loadPaid(), [type]: start });
      mirvane.synchronizer?.addUpdateTask('cups');
    });
    this.runOnChangeListeners();
  }

  // ---- its levels

  /** Leads to a level for the cup; which one follows from the stars that the player has. */
  wantsToPlay(done: () => void): void {
    const { levelDoors, meta } = mirvane;
    const seed = 1000 * this.start + this.stars;
    const { episodeNo, levelNo } = Episode.LevelChooseAlgorithm({ start: FIRST_EPISODE, seed });
    const level = new Episode(episodeNo, levelNo, { type: Episode.Types.DAILYCUP }).getLevel(levelNo)!;
    if (lacksLife(level)) {
      meta.openWindow(done, () => levelDoors?.openLivesShop());
      return;
    }
    if (!WindowBoostersBefore.isAvailable() || !LevelStartWindow.isAvailable(level)) {
      level.play(done);
      return;
    }
    meta.showControlsWhileFocused('MenuBarGoldItem');
    meta.openWindow(done, () => new LevelStartWindow({ level }).open());
  }
}

/** The last cup of each type whose reward the player has got, on whatever device. */
function loadPaid(): Readonly<Record<string, unknown>> {
  const paid = DataLoader.load(DataLoaderTypes.CUPS_PAID);
  return isRecord(paid) ? paid : {};
}
