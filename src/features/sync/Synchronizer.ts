import { isLocalhost } from '../../boot/address.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { getAccessToken } from '../../framework/core/RestClient.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import type { UnitSaver } from '../../merge/save/UnitSaver.ts';
import { mirvane } from '../../mirvane.ts';
import { meetOrders } from '../monetisation/ledger/keepOrders.ts';
import { type ServerRecords, SyncIn } from './SyncIn.ts';
import { SyncOut } from './SyncOut.ts';
import { UnitSyncer } from './UnitSyncer.ts';

/** Offered by whoever has no session. */
const NO_SESSION = 'a';
/** Minutes between two looks at the server while all is well. */
const CALM_PERIOD = 15;
const FORBIDDEN = 403;

/**
 * Keeps the player's progress on the server. One device at a time has a session there, and sends what changes. Whoever
 * comes without it gets one of his own, and the server says whose game is kept: it sends its records, or nothing where
 * those of the device are to take their place.
 */
export class Synchronizer {
  session = NO_SESSION;
  /** The session is agreed, and changes may be sent. */
  synced = false;
  /** The server wants to hear of this player less often. */
  zeroSession = false;
  /** The player has to sign in before the server speaks to him. */
  private isRefused = false;
  /** Once after each start is enough: whoever wants something that needs it is asked there. */
  private hasAskedToSignIn = false;
  private inProgress = false;
  private needResync = false;
  /** Answers to earlier exchanges than this one come too late. */
  private exchange = 0;
  private isExpired = false;
  private minutes: number | undefined;
  private isChecksumDifferent =
    DataLoader.checksumMatch === false && !mirvane.config.debugMode && !isLocalhost();
  /** Another version has played here last, which may have sent less than this one. */
  private readonly isUpdated =
    DataLoader.loadFields(DataLoaderTypes.ID)?.text('version') !== mirvane.config.version;
  _onceFirstSyncCompletedListener: (() => void) | undefined;
  _onceNextSyncCompletedListener: (() => void) | undefined;
  private answerListeners: (() => void)[] = [];
  private readonly syncIn = new SyncIn();
  private readonly syncOut: SyncOut;

  constructor() {
    const stored = DataLoader.load(DataLoaderTypes.SESSION_SAVE_KEY, { raw: true });
    if (typeof stored === 'string' && stored) this.session = stored;
    this.syncOut = new SyncOut(this);
    DataLoader.onLeft = () => this.sendLast();
  }

  /** Each slot keeps the texts of its units from now on. */
  watchUnits(savers: Readonly<Record<string, UnitSaver>>): void {
    for (const saver of Object.values(savers)) this.syncIn.take(() => new UnitSyncer(saver).start());
    if (this.isUpdated && !mirvane.flags.norest) this.syncOut.sendAllData();
  }

  addUpdateTask(key: string): void {
    if (!mirvane.flags.norest && !this.syncIn.isImporting) this.syncOut.addUpdateTask(key);
  }

  getPath(name: string): string {
    return `/${name}/${encodeURIComponent(mirvane.user.id)}/${this.session}`;
  }

  /** Forgets the session: the next exchange decides anew. */
  reset(): void {
    this.exchange++;
    this.synced = false;
    this.inProgress = false;
    this.needResync = false;
    this.session = NO_SESSION;
    DataLoader.remove(DataLoaderTypes.SESSION_SAVE_KEY);
    this.syncIn.reset();
    this.syncOut.reset();
  }

  renew(): void {
    this.reset();
    this.syncWhenReady();
  }

  /** The server knows whether the session still holds, also while it has not answered whether it does. */
  private sendLast(): void {
    const isOver = this.session === NO_SESSION || this.isExpired || this.syncIn.isWaiting();
    if (!isOver && !mirvane.flags.norest) this.syncOut.sendLast();
  }

  // ---- the exchange

  syncWhenReady(): void {
    if (this.syncIn.isWaiting() || !DataLoader.checkClientSession() || this.isExpired) return;
    if (this.inProgress) this.needResync = true;
    else this.sync();
  }

  private sync(): void {
    const { config, flags, restClient, timeouts, user } = mirvane;
    if (flags.norest) return;
    if (this.minutes === undefined) {
      this.minutes = 0;
      timeouts.setInterval(() => this.check(), ONE_MINUTE);
    }
    const exchange = ++this.exchange;
    const isNews = this.synced || exchange === 1;
    this.inProgress = true;
    this.synced = false;
    const token = getAccessToken();
    const { episode, level, progress, source, progressCompare, exp, registered, loggedIn } = user;
    const ifLatest = (handle: () => void) => {
      if (exchange !== this.exchange || this.isExpired) return;
      this.inProgress = false;
      handle();
    };
    restClient.post(
      `${this.getPath('newsync')}/${encodeURIComponent(String(token))}`,
      {
        ...{ episode, level, progress, source, progressCompare, exp, registered, loggedIn },
        localStorageEnabled: DataLoader.enabled,
        localStorageCorrupted: DataLoader.corrupted,
        version: config.version,
        clientChecksumDifferent: this.isChecksumDifferent,
      },
      (answer) => ifLatest(() => this.onAnswer(isRecord(answer) ? answer : {})),
      ({ status }) =>
        ifLatest(() => {
          if (config.debugMode && isNews) mirvane.notification.create('Error saving progress');
          this.onFailure(status, token);
        }),
    );
  }

  private check(): void {
    this.minutes!++;
    if (!this.synced || this.minutes! % CALM_PERIOD === 0) this.syncWhenReady();
  }

  private onAnswer({ key, sync, payments, zeroSession, cheater, deleted }: ServerRecords): void {
    const { flags, user } = mirvane;
    this.isChecksumDifferent = false;
    mirvane.userDelete.updateDeleted(deleted);
    this.zeroSession = Boolean(zeroSession);
    if (cheater) {
      user.cheater = true;
      flags.update();
    }
    const session = key === undefined ? undefined : String(key);
    if (session !== undefined && isRecord(sync)) this.import(sync, session);
    else {
      if (session !== undefined) {
        // Of the game that this one replaces.
        meetOrders(payments);
        this.syncOut.sendAllData();
      }
      this.on(session);
    }
    this.onHandled();
  }

  /** Takes over the game of another player, if the server has released it for this one. */
  getProgress(id: string, onTaken: () => void): void {
    const { config, notification, restClient, user } = mirvane;
    const fail = () => notification.create('Error load progress');
    restClient.post(
      `/getprogress/${encodeURIComponent(user.id)}/${encodeURIComponent(id)}`,
      { version: config.version },
      (answer) => {
        const { key, sync } = isRecord(answer) ? answer : {};
        if (!isRecord(sync) || key === undefined) {
          fail();
          return;
        }
        this.exchange++;
        this.inProgress = false;
        this.synced = false;
        this.import(sync, String(key), () => {
          onTaken();
          this.syncOut.sendAllData();
        });
      },
      fail,
    );
  }

  /** Developers put a game that they have kept in the place of this one, on the server too. */
  overrideProgress(data: unknown): void {
    const replace = () => {
      mirvane.snapshots?.importData(data);
      this.syncOut.sendAllData();
    };
    const ask = () => this.syncIn.displayToReplace(replace);
    if (this.inProgress) this.whenAnswered(ask);
    else ask();
  }

  /** What waited to be sent belongs to the game that is given up. */
  private import(records: ServerRecords, session: string, onDone: () => void = () => {}): void {
    this.syncIn.process(records, () => {
      this.syncOut.reset();
      // The server does not know yet what its game owes to the player.
      this.addUpdateTask('payments');
      onDone();
      this.on(session);
    });
  }

  private onFailure(status: number, token: string | undefined): void {
    if (status === FORBIDDEN) {
      if (token === undefined && getAccessToken() !== undefined) {
        this.syncWhenReady();
        return;
      }
      this.isRefused = !this.hasAskedToSignIn && !mirvane.social.isLoggedIn();
      if (this.isRefused) this.displaySocialConnectWindow();
    }
    this.needResync = false;
    this.tellFirst();
    this.onHandled();
  }

  private onHandled(): void {
    const next = this._onceNextSyncCompletedListener;
    this._onceNextSyncCompletedListener = undefined;
    next?.();
    for (const listener of this.answerListeners.splice(0)) listener();
  }

  private tellFirst(): void {
    const first = this._onceFirstSyncCompletedListener;
    this._onceFirstSyncCompletedListener = undefined;
    first?.();
  }

  /** The session holds. Its key is written together with the game that it belongs to. */
  private on(session?: string): void {
    if (this.isExpired) return;
    if (session !== undefined) {
      this.session = session;
      DataLoader.save(DataLoaderTypes.SESSION_SAVE_KEY, session, { raw: true });
      DataLoader.processSaveQueue();
    }
    this.synced = true;
    this.syncOut.run();
    this.tellFirst();
    if (!this.needResync) return;
    this.needResync = false;
    this.syncWhenReady();
  }

  /** Calls back when the server has answered, or failed to. */
  whenAnswered(callback: () => void): void {
    this.answerListeners.push(callback);
  }

  // ---- what the player is told

  /** The server has another game, which the player has not taken yet. */
  needShowReloadWindow(): boolean {
    return this.syncIn.isWaiting();
  }

  showReloadWindow(): void {
    this.syncIn.showReloadWindow();
  }

  distractToReloadWindow(): void {
    this.syncIn.distractToReloadWindow();
  }

  wantsSocialConnectWindow(): boolean {
    return this.isRefused;
  }

  /** While another flow runs its placement waits. */
  displaySocialConnectWindow(): void {
    mirvane.meta.displayIfFree({
      focus: 'SynchronizerCheckConnection',
      action: (done) => {
        this.isRefused = false;
        this.hasAskedToSignIn = true;
        const finish = () => {
          done();
          this.syncWhenReady();
        };
        mirvane.social.checkConnection(finish, done, {
          withWindow: true,
          errorMessage: 'FbConnectWindow.TryAgain',
        });
      },
    });
  }

  /** Another copy of the game has taken over the records. */
  clientSessionExpired(): void {
    this.isExpired = true;
    this.synced = false;
    this.inProgress = false;
    this.onHandled();
  }
}
