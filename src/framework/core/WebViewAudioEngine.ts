/*
 * Gathers sound commands and passes them to the app's AudioPlugin in one batch. Playing, stopping
 * and setting the volume each put an action into a map, and the first one in an empty map starts a
 * timer of zero whose send() empties it. Nothing is read back from the app: the volume comes from
 * a copy kept here, and whether an effect plays is judged by time.
 */
import { system } from '../../boot/native/system.ts';
import { page } from '../../boot/platform/kits.ts';
import { host } from '../../engine/host.ts';
import type { AudioEngine, PlayingEffect } from '../../engine/Sound.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';

/** The app does not tell when a sound ends. */
const FAKE_DURATION = parseInterval('1 second');

export type AudioAction =
  | { action: 'setMusicVolume'; volume: number }
  | { action: 'playMusic'; url: string; loop: boolean }
  | { action: 'stopMusic' }
  | { action: 'playEffect'; url: string; loop: boolean }
  | { action: 'stopEffect'; url: string };

/** An effect that the app plays. */
export class WebViewAudio implements PlayingEffect {
  startPlaying = host.now();

  constructor(
    readonly url: string,
    readonly loop: boolean,
  ) {}

  /**
   * Goes by the clock alone, so stopEffect() does not change the answer.
   */
  isPlaying(): boolean {
    return host.now() - this.startPlaying < FAKE_DURATION;
  }
}

/** Hands all sound to the app around the game, one message for each pass of the main loop. */
export class WebViewAudioEngine implements AudioEngine {
  private musicVolume = 1;
  /** A later action takes the place of an earlier one of the same kind. */
  private batch = new Map<string, AudioAction>();

  static IsApplicable(): boolean {
    return (
      page.AudioPlugin?.sendBatch !== undefined &&
      system.isNative &&
      !system.isNativeFlight &&
      mirvane.platform.traits.soundFromApp
    );
  }

  playMusic(url: string, loop: boolean): void {
    if (url) this.add('musicAction', { action: 'playMusic', url, loop });
  }

  stopMusic(): void {
    // Shares its key with playMusic(), so only the later of a start and a stop in one batch is
    // sent.
    this.add('musicAction', { action: 'stopMusic' });
  }

  setMusicVolume(volume: number): void {
    const number = Number(volume);
    // 1.5 becomes 1 and -0.2 becomes 0; what is not a number counts as full volume.
    this.musicVolume = Number.isNaN(number) ? 1 : Math.min(Math.max(number, 0), 1);
    this.add('setMusicVolume', { action: 'setMusicVolume', volume: this.musicVolume });
  }

  getMusicVolume(): number {
    return this.musicVolume;
  }

  canChangeMusicVolume(): boolean {
    return true;
  }

  playEffect(url: string, loop: boolean): PlayingEffect | undefined {
    if (!url) return undefined;
    // The key holds the url, so the same effect asked for twice in one batch is sent once.
    this.add(`effect_${url}`, { action: 'playEffect', url, loop });
    return new WebViewAudio(url, loop);
  }

  stopEffect({ url }: PlayingEffect): void {
    if (url) this.add(`effect_${url}`, { action: 'stopEffect', url });
  }

  stopAllEffects(): void {}

  private add(key: string, action: AudioAction): void {
    // Has to look at the size before the action goes in, as only the first of a batch starts the
    // timer.
    if (this.batch.size === 0) host.setTimeout(() => this.send(), 0);
    this.batch.set(key, action);
  }

  private send(): void {
    const actions = [...this.batch.values()];
    // The actions are copied and the map emptied before the handover, so one added during
    // sendBatch() starts a new batch with its own timer.
    this.batch.clear();
    page.AudioPlugin?.sendBatch(system.os === 'Android' ? JSON.stringify(actions) : actions);
  }
}
