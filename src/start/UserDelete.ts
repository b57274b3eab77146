import { offerReload } from '../boot/pageNotice.ts';
import { late } from '../boot/resources/lateScripts.ts';
import { host } from '../engine/host.ts';
import { waitNoMore } from '../engine/util/callbacks.ts';
import { parseInterval } from '../engine/util/intervals.ts';
import { Plot } from '../features/hud/Plot.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../framework/core/storage/RecordFields.ts';
import { WaitWindow } from '../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../mirvane.ts';
import { LoaderScene } from './LoaderScene.ts';

/** Most players never see them. */
const accountWindows = late(
  () => import('../features/hud/account/DeleteAccountWindow.ts'),
  () => false,
);

/** Milliseconds that a cancellation waits for the server. */
const SERVER_LIMIT = 15_000;
/** Makes the player's record win over older copies of it. */
const PROGRESS = 100;

interface DeletionRecord {
  planned?: number;
}

/**
 * A player may have his account deleted. Until the time is up the game opens with the days that are left, and he can
 * think better of it; then his records go.
 */
export class UserDelete {
  /** When the deletion takes effect. */
  private planned: number | undefined;
  /** When the server has deleted an account with the player's id. */
  private deleted: number | undefined;

  load(): this {
    this.planned = DataLoader.loadFields(DataLoaderTypes.USER_DELETE)?.number('planned');
    return this;
  }

  private save(): void {
    DataLoader.save(DataLoaderTypes.USER_DELETE, this.getInfo());
  }

  getInfo(): DeletionRecord {
    const { planned } = this;
    return planned === undefined ? {} : { planned };
  }

  /** From the server. */
  updateInfo(record: Readonly<Record<string, unknown>>): void {
    this.planned = new RecordFields(record).number('planned');
    this.save();
  }

  /** What the server's answer says of it. */
  updateDeleted(answer: unknown): void {
    this.deleted = isRecord(answer) ? new RecordFields(answer).number('deleted') : undefined;
  }

  isAvailable(): boolean {
    const { config, platform, social } = mirvane;
    return platform.traits.store === 'apple' ? social.isLoggedIn() : Boolean(config.debugMode);
  }

  getFullTime(): number {
    return parseInterval(mirvane.config.debugMode ? '5 minutes' : '90 days');
  }

  getTimeLeft(): number {
    return Math.max(0, (this.planned ?? 0) - host.now());
  }

  /** An account that was deleted before the player registered was another one. */
  isDeleted(): boolean {
    const { planned, deleted } = this;
    const isOver = planned !== undefined && planned <= host.now();
    return isOver || (deleted !== undefined && deleted > mirvane.user.registered);
  }

  isPlanned(): boolean {
    return this.planned !== undefined && this.planned > host.now();
  }

  /** Calls back where the game may start. */
  checkDeletion(done: () => void): void {
    if (this.isDeleted()) {
      DataLoader.cleanForGood();
      openWindow('DeleteAccountRestartWindow');
    } else if (this.isPlanned()) openWindow('DeleteAccountInformationWindow');
    else done();
  }

  startDeletion(): void {
    mirvane.meta.distract({
      focus: 'DeleteAccount',
      actions: [
        (done) => {
          mirvane.windows.reset();
          mirvane.scenes.replaceScene(new LoaderScene([], () => {}).start(), done);
        },
        (done) => {
          this.markChanged();
          this.planned = host.now() + this.getFullTime();
          this.save();
          this.checkDeletion(done);
        },
      ],
    });
  }

  cancelDeletion(): void {
    const wait = new WaitWindow();
    mirvane.meta.distract({
      focus: 'CancelDeleteAccount',
      actions: [
        (done) => {
          wait.open();
          const { synchronizer } = mirvane;
          if (!synchronizer || mirvane.flags.norest) {
            done();
            return;
          }
          synchronizer._onceNextSyncCompletedListener = waitNoMore(SERVER_LIMIT, done);
          synchronizer.syncWhenReady();
        },
        (done) => {
          wait.close();
          this.planned = undefined;
          this.save();
          this.markChanged();
          this.checkDeletion(done);
        },
        (done) => Plot.onStartup(done),
      ],
    });
  }

  /** While a deletion is planned nothing else is sent to the server. */
  private markChanged(): void {
    mirvane.user.incProgressCompare(PROGRESS);
    mirvane.synchronizer?.addUpdateTask('userdelete');
  }
}

/** There is no game to go on with: where it cannot come, the player hears so. */
function openWindow(name: 'DeleteAccountInformationWindow' | 'DeleteAccountRestartWindow'): void {
  const giveUp = () => void offerReload();
  const open = () => accountWindows((windows) => new windows[name]().open())?.then((next) => next(), giveUp);
  mirvane.bundleLoader.loadBundle('windows', { onSuccess: open, onFailure: giveUp });
}
