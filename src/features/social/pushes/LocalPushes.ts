import { director } from '../../../engine/Director.ts';
import { host } from '../../../engine/host.ts';
import { throttle } from '../../../engine/util/callbacks.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { type LocalPushType, localPushTypes } from '../../../framework/core/localPushTypes.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../../mirvane.ts';
import { ServerPushes } from './ServerPushes.ts';
import { createSender, type LocalPushSender } from './senders.ts';

const LETS_PLAY_TIMEOUT = 23 * ONE_HOUR;
const LETS_PLAY_BEGINNERS_TIMEOUT = 30 * ONE_MINUTE;

const types = new Map(Object.values(localPushTypes).map((type) => [type.code, type]));

/** Whoever sits at the game is not reminded of what comes so soon. */
const getThreshold = () => (mirvane.config.debugMode ? 10_000 : 3 * ONE_MINUTE);

/** Plans what reminds the player of his game while it is closed: one time for each kind. */
export class LocalPushes {
  private debugSender: LocalPushSender | undefined;
  private sender: LocalPushSender | undefined;
  /** When each is due, by code. */
  private times = new Map<number, number>();
  /** What was asked for before there were texts. */
  private readonly queue = new Map<number, number | undefined>();

  load(): this {
    this.initSender();
    const stored = DataLoader.load(DataLoaderTypes.LOCAL_PUSHES);
    for (const [code, entry] of Object.entries(isRecord(stored) ? stored : {})) {
      const when = isRecord(entry) ? new RecordFields(entry).number('when') : undefined;
      if (when) this.times.set(Number(code), when);
    }
    Messages.onInitializedListeners.set('localPushes', () => this.processQueue());
    return this;
  }

  private save(): void {
    const entries = [...this.times].map(([code, when]) => [code, { when }]);
    DataLoader.save(DataLoaderTypes.LOCAL_PUSHES, Object.fromEntries(entries));
  }

  /** Who sends them depends on the channel, and on whether the player is signed in. */
  initSender(): void {
    this.sender = createSender() ?? this.debugSender;
  }

  /**
   * The player has another id. The server was told of nothing that was planned before, so everybody plans anew; apps
   * keep what they have, and need the times to call it off.
   */
  onIdChanged(): void {
    if (!(this.sender instanceof ServerPushes)) return;
    this.times.clear();
    this.save();
    this.onShow();
  }

  /** Developers have somebody on the page itself, who remembers nothing after a restart. */
  useDebugSender(sender: LocalPushSender): void {
    this.debugSender = sender;
    this.initSender();
    if (this.sender === sender) this.times.clear();
  }

  /** The player is known: from now on each return moves the call to come back. */
  init(): void {
    this.onShow();
    director.on(
      'show',
      throttle(1000, () => this.onShow()),
    );
    mirvane.timeouts.setInterval(() => this.cancelSoonPushes(), ONE_MINUTE);
  }

  onShow(): void {
    if (!this.sender) return;
    this.cancelSoonPushes();
    const level = mirvane.config.type === 'merge' ? 6 : 1;
    const isAtHome = mirvane.user.checkAvailable({ level });
    this.sendPush(localPushTypes.LETS_PLAY, isAtHome ? LETS_PLAY_TIMEOUT : LETS_PLAY_BEGINNERS_TIMEOUT);
  }

  getByCode(code: number | string): LocalPushType | undefined {
    return types.get(Number(code));
  }

  /** Whether there is any use in finding out when something is due. */
  hasSender(): boolean {
    return this.sender !== undefined;
  }

  /** Plans the reminder after so many milliseconds; without them it is called off. */
  sendPush(type: LocalPushType, delay = 0): void {
    if (!this.sender) return;
    if (!Messages.isInitialized()) {
      this.queue.set(type.code, delay);
      return;
    }
    const due = delay ? host.now() + delay : 0;
    const planned = this.times.get(type.code) ?? 0;
    if (Math.abs(planned - due) < ONE_MINUTE) return;
    if (delay < getThreshold()) {
      if (planned) this.cancelPush(type);
      return;
    }
    this.times.set(type.code, due);
    this.save();
    this.sender.sendPush(type, delay);
  }

  cancelPush({ code }: LocalPushType): void {
    if (!this.sender) return;
    this.queue.delete(code);
    const planned = this.times.get(code);
    if (planned === undefined) return;
    if (planned > host.now()) this.sender.cancelPush(this.getByCode(code)!);
    this.times.delete(code);
    this.save();
  }

  cancelSoonPushes(): void {
    const soon = host.now() + getThreshold();
    for (const [code, when] of [...this.times]) {
      const type = this.getByCode(code);
      if (type && when <= soon) this.cancelPush(type);
    }
  }

  private processQueue(): void {
    const waiting = [...this.queue];
    this.queue.clear();
    for (const [code, delay] of waiting) this.sendPush(this.getByCode(code)!, delay);
  }
}
