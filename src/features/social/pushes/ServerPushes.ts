import { accumulate } from '../../../engine/util/callbacks.ts';
import type { LocalPushType } from '../../../framework/core/localPushTypes.ts';
import { asPlayer } from '../../../framework/core/RestClient.ts';
import { mirvane } from '../../../mirvane.ts';
import type { LocalPushSender } from './senders.ts';

const GATHERING = 10_000;

/** On networks and portals the game's server reminds the player. It is told of all changes of some seconds at once. */
export class ServerPushes implements LocalPushSender {
  /** Seconds by code; 0 calls a reminder off. */
  private batch: Record<number, number> = {};

  sendPush({ code }: LocalPushType, delay: number): void {
    if (mirvane.user.haveTmpId()) return;
    this.batch[code] = Math.floor(delay / 1000);
    this.sendBatch();
  }

  cancelPush(type: LocalPushType): void {
    this.sendPush(type, 0);
  }

  private readonly sendBatch = accumulate(GATHERING, () => {
    const { config, platform, restClient, settings, user } = mirvane;
    const { batch } = this;
    this.batch = {};
    const path = `${restClient.getBase()}/${config.name}-push/sendBatch`;
    restClient.post(
      path,
      { userId: platform.traits.playerPrefix + user.id, language: settings.language, batch },
      () => console.log('Success push', batch),
      () => console.log('Failure push', batch),
      { fullPath: true, ...asPlayer() },
    );
  });
}
