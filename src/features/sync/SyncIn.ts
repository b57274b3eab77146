import { late } from '../../boot/resources/lateScripts.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { Flow } from '../../framework/core/Metha.ts';
import { GameDataSaver } from '../../levels/game/GameDataSaver.ts';
import { EXPEDITION_SLOT1, EXPEDITION_SLOT2 } from '../../levels/slots.ts';
import { currentMerge } from '../../merge/game/Merge.ts';
import { mirvane } from '../../mirvane.ts';
import { SocialManager } from '../social/SocialManager.ts';
import { CustomSyncers } from './CustomSyncers.ts';

const question = late(() => import('../hud/windows/ReloadWindow.ts'));

function reload(replace: () => void): void {
  // Whatever still runs would write over what comes.
  currentMerge()?.stop();
  replace();
  mirvane.scenes.sceneRefresh();
  // The network and the server meet the player of this game anew.
  if (mirvane.social.isLoggedIn()) SocialManager.onLogin();
  else mirvane.synchronizer?.syncWhenReady();
}

export type ServerRecords = Readonly<Record<string, unknown>>;

/** Puts the game that the server has in the place of the device's. */
export class SyncIn {
  /** What changes now is known to the server. */
  isImporting = false;
  private waiting: { records: ServerRecords; onDone(): void } | undefined;

  /** At once while the game starts. Later the player is told first. */
  process(records: ServerRecords, onDone: () => void): void {
    if (!mirvane.allInitialized) {
      this.executeSync(records);
      onDone();
      return;
    }
    this.waiting = { records, onDone };
    this.showReloadWindow();
  }

  /** Whether there are records that the player has not taken yet. */
  isWaiting(): boolean {
    return this.waiting !== undefined;
  }

  reset(): void {
    this.waiting = undefined;
  }

  /** If the player is busy, the window comes when he is free. */
  showReloadWindow(): void {
    mirvane.meta.displayIfFree(this.createReloadFlow());
  }

  /** In place of what the player is doing. */
  distractToReloadWindow(): void {
    mirvane.meta.distract(this.createReloadFlow());
  }

  /** The same window leads to another game that is at hand. */
  displayToReplace(replace: () => void): void {
    mirvane.meta.displayNow(this.createReloadFlow(() => reload(replace), 'override'));
  }

  private createReloadFlow(load = () => this.load(), focus = 'ReloadWindow'): Flow {
    const { meta } = mirvane;
    const action = (done: () => void) => {
      let isAccepted = false;
      const accept = () => {
        isAccepted = true;
      };
      const finish = () => {
        if (isAccepted) load();
        done();
      };
      meta.openWindow(finish, () => question(({ ReloadWindow }) => new ReloadWindow(accept).open()));
    };
    return { focus, action };
  }

  private load(): void {
    const { waiting } = this;
    if (!waiting) return;
    this.waiting = undefined;
    reload(() => {
      this.executeSync(waiting.records);
      waiting.onDone();
    });
  }

  private executeSync(records: ServerRecords): void {
    const { importerData } = CustomSyncers;
    for (const key of Object.keys(records))
      if (!Object.hasOwn(importerData, key)) console.log(`No importer for ${key}`);
    // What older versions have sent says nothing of payments: whatever this device knows of is owed.
    const received: ServerRecords = { payments: {}, ...listUnbegunJourneys(records), ...records };
    // Some read what others have taken, as energy does with the player's level. Their own order has these first.
    for (const [key, take] of Object.entries(importerData))
      if (Object.hasOwn(received, key)) this.take(() => take(received[key] as never));
    GameDataSaver.Reset();
  }

  /** One feature that cannot read its record leaves the others alone. */
  take(change: () => void): void {
    this.isImporting = true;
    try {
      change();
    } catch (error) {
      throwAsync(error);
    }
    this.isImporting = false;
  }
}

/** Older versions do not say that a game has no journey in a slot. Then nothing of the replaced game's is left there. */
function listUnbegunJourneys(records: ServerRecords): ServerRecords {
  if (mirvane.config.type !== 'merge' || !records.users) return {};
  const slots = [EXPEDITION_SLOT1, EXPEDITION_SLOT2].filter((slot) => !records[`games${slot}`]);
  const names = ['games', 'fogs', 'workers', 'quests', 'harvested'];
  return Object.fromEntries(slots.flatMap((slot) => names.map((name) => [name + slot, null])));
}
