/*
 * Plays a sound as one step of a sequence, passing its options on unchanged; the sequence does not
 * wait for the sound to end.
 */
import { InstantAction } from '../../../engine/actions/InstantAction.ts';
import { mirvane } from '../../../mirvane.ts';
import type { SoundOptions } from '../../core/Audio.ts';

export class PlaySound extends InstantAction {
  constructor(
    private readonly sound: string,
    private readonly options?: SoundOptions,
  ) {
    super();
  }

  protected run(): void {
    mirvane.audio.playSound(this.sound, this.options);
  }

  clone(): PlaySound {
    return new PlaySound(this.sound, this.options);
  }
}
