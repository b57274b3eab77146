import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { system } from '../../boot/native/system.ts';
import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import { processVirtualUrl } from '../../boot/resources/resolve.ts';
import { director } from '../../engine/Director.ts';
import { host } from '../../engine/host.ts';
import { loader } from '../../engine/Loader.ts';
import { type AudioEngine, type PlayingEffect, sound } from '../../engine/Sound.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { mirvane } from '../../mirvane.ts';
import type { GameTimer } from '../ui/time/Timeouts.ts';
import { countVariants, variantOf } from './soundVariants.ts';
import { WebViewAudioEngine } from './WebViewAudioEngine.ts';

/** The same effect does not start again sooner, in milliseconds. */
const THROTTLE_AUDIO = 250;
/** So many of the same effect sound at once. */
const MOST_AT_ONCE = 3;
const FADE_STEP = 20;
const FADE_DURATION = 0.4;

export interface SoundOptions {
  throttle?: number;
  loop?: boolean;
}

/** A paused game is silent. */
function reportPaused(url: string): void {
  if (!director.isPaused) return;
  throwAsync(`Play audio error: game is paused - ${url}`);
  logEvent(EVENTS.DEBUG.AUDIO_PLAY_PAUSED_GAME);
}

/** Music and sounds: one track at a time, which each scene inserts like a disk, and any number of short effects. */
export class Audio {
  /** The current track. */
  disk: string | undefined;
  /** While adverts play. */
  muted = false;
  /** The wanted volume of the music, 0 to 1. */
  volume = 1;
  /** The volume that the player hears. */
  private realVolume = 1;
  private currentFade: GameTimer | undefined;
  /** What was started last of each effect, the latest first. */
  private readonly cache = new Map<string, readonly PlayingEffect[]>();
  private variant = 0;
  /** What is to be heard until somebody stops it, each with what sounds of it now. */
  private readonly loops = new Map<PlayingEffect, PlayingEffect | undefined>();

  constructor(private readonly engine: AudioEngine) {}

  /** Apps with a player of their own take over from the page. */
  static create(): Audio {
    system.isWebViewAudio = WebViewAudioEngine.IsApplicable();
    const audio = new Audio(system.isWebViewAudio ? new WebViewAudioEngine() : sound.start());
    return audio.start();
  }

  start(): this {
    const { eventBus } = mirvane;
    eventBus.on('gamePause', () => this.onChangeMusic());
    eventBus.on('gameResume', () => this.onChangeMusic());
    loadingHooks.onSoundsLoaded = (urls) => this.onSoundsLoaded(urls);
    sound.onPlay = reportPaused;
    sound.onWake = () => this.updateLoops();
    return this;
  }

  insertDisk(url: string): void {
    this.eject();
    this.disk = processVirtualUrl(url);
    this.onChangeMusic();
  }

  eject(): void {
    this.setVolume(1);
    this.stopFade();
    if (!this.disk) return;
    this.disk = undefined;
    this.onChangeMusic();
  }

  mute(): void {
    this.setMuted(true);
  }

  unmute(): void {
    this.setMuted(false);
  }

  private setMuted(muted: boolean): void {
    if (muted === this.muted) return;
    this.muted = muted;
    this.onChangeMusic();
  }

  setVolume(volume: number): void {
    this.volume = volume;
    if (!this.engine.canChangeMusicVolume() || !this.mayPlayMusic()) return;
    this.realVolume = volume;
    this.engine.setMusicVolume(volume);
  }

  private mayPlayMusic(): boolean {
    return !this.muted && mirvane.settings.music && !director.isPaused;
  }

  /** Starts or stops the track and all that goes round, as everything now stands. */
  onChangeMusic(): void {
    this.updateLoops();
    if (!this.disk || !this.mayPlayMusic()) {
      this.engine.stopMusic();
      return;
    }
    if (this.volume !== this.realVolume) this.setVolume(this.volume);
    if (this.isLoaded(this.disk)) {
      this.debugLog(this.disk);
      this.engine.playMusic(this.disk, true);
    }
  }

  /** A track that was inserted before its file had come starts now. */
  onSoundsLoaded(urls: readonly string[]): void {
    if (this.disk && urls.includes(this.disk)) this.onChangeMusic();
    else this.updateLoops();
  }

  private isLoaded(url: string): boolean {
    return system.isWebViewAudio || loader.get(url) !== undefined;
  }

  fadeIn(seconds = 0): void {
    this.stopFade();
    this.setVolume(seconds ? 0 : 1);
    if (seconds && this.disk) this.fade(1, seconds);
  }

  /** Ends with the track taken out. */
  fadeOut(seconds = FADE_DURATION): void {
    this.setVolume(1);
    this.stopFade();
    if (this.disk) this.fade(-1, seconds, () => this.eject());
  }

  private fade(direction: 1 | -1, seconds: number, onEnd?: () => void): void {
    const steps = Math.max(1, Math.round((seconds * 1000) / FADE_STEP));
    let left = steps;
    this.currentFade = mirvane.timeouts.setInterval(() => {
      const volume = Math.floor((this.volume + direction / steps) * 1000) / 1000;
      this.setVolume(Math.min(Math.max(volume, 0), 1));
      if (--left > 0) return;
      this.stopFade();
      onEnd?.();
    }, FADE_STEP);
  }

  private stopFade(): void {
    mirvane.timeouts.clearInterval(this.currentFade);
    this.currentFade = undefined;
  }

  private mayPlaySounds(): boolean {
    return !this.muted && mirvane.settings.sound && !director.isPaused;
  }

  /**
   * Nothing when the sound did not start: switched off, not loaded or only just started. One that loops is heard
   * whenever it may be, until it is stopped.
   */
  playSound(link: string, options: SoundOptions = {}): PlayingEffect | undefined {
    if (!options.loop) return this.startSound(link, options);
    const isPlaying = () => this.loops.get(handle) !== undefined;
    const handle: PlayingEffect = { url: link, startPlaying: host.now(), isPlaying };
    this.loops.set(handle, undefined);
    this.updateLoops();
    return handle;
  }

  /** Those that sound alike take turns. */
  updateLoops(): void {
    const mayPlay = this.mayPlaySounds();
    for (const [handle, effect] of this.loops) {
      if (effect && !mayPlay) this.engine.stopEffect(effect);
      this.loops.set(handle, mayPlay ? (effect ?? this.startSound(handle.url, { loop: true })) : undefined);
    }
  }

  private startSound(
    link: string,
    { throttle = THROTTLE_AUDIO, loop = false }: SoundOptions,
  ): PlayingEffect | undefined {
    if (!this.mayPlaySounds()) return undefined;
    const url = processVirtualUrl(this.chooseVariant(link));
    if (!url || !this.isLoaded(url)) return undefined;
    const now = host.now();
    const running = (this.cache.get(link) ?? []).filter((effect) => effect.isPlaying());
    const [last] = running;
    if (last && throttle > 0 && (now - last.startPlaying < throttle || running.length >= MOST_AT_ONCE))
      return undefined;
    this.debugLog(url, { throttle, loop });
    const effect = this.engine.playEffect(url, loop);
    if (!effect) return undefined;
    effect.startPlaying = now;
    this.cache.set(link, [effect, ...running]);
    return effect;
  }

  /** What is heard often does not always sound the same. */
  private chooseVariant(link: string): string {
    const count = countVariants(link);
    return count === 1 ? link : variantOf(link, this.variant++ % count);
  }

  stopSound(effect: PlayingEffect | undefined): void {
    if (!effect) return;
    const playing = this.loops.has(effect) ? this.loops.get(effect) : effect;
    this.loops.delete(effect);
    if (playing) this.engine.stopEffect(playing);
    this.updateLoops();
  }

  /** Developers hold down S to see what plays. */
  private debugLog(url: string, options?: SoundOptions): void {
    if (!mirvane.config.debugMode || !mirvane.keyboardController?.isPressed('S')) return;
    console.log('--------------------- sound logging ----------------------');
    console.log('sound file', url);
    if (options) console.log('sound options', options);
    console.log('-'.repeat(58));
  }
}
