import { loader } from './Loader.ts';

/** An effect that was started. */
export interface PlayingEffect {
  readonly url: string;
  /** When it started, in milliseconds since the epoch. */
  startPlaying: number;
  isPlaying(): boolean;
}

/** Plays one music track and any number of effects. */
export interface AudioEngine {
  playMusic(url: string, loop: boolean): void;
  stopMusic(): void;
  setMusicVolume(volume: number): void;
  getMusicVolume(): number;
  canChangeMusicVolume(): boolean;
  playEffect(url: string, loop: boolean): PlayingEffect | undefined;
  stopEffect(effect: PlayingEffect): void;
  stopAllEffects(): void;
}

class Effect implements PlayingEffect {
  startPlaying = 0;
  private playing = true;

  constructor(
    readonly url: string,
    readonly source: AudioBufferSourceNode,
  ) {
    source.onended = () => {
      this.playing = false;
    };
  }

  isPlaying(): boolean {
    return this.playing;
  }

  stop(): void {
    this.playing = false;
    this.source.stop();
  }
}

interface Music {
  url: string;
  loop: boolean;
  /** Missing until the track may play. */
  element?: HTMLAudioElement;
}

interface SoundFile {
  file: Blob;
  /** Ready to start at once; only effects have it. */
  buffer?: AudioBuffer;
}

/** Larger files, in bytes, are music: unpacked they would take twenty times the room. */
const LARGEST_EFFECT = 200_000;

/** A phone allows sound when the finger lifts, a browser with a mouse when its button goes down. */
const PRESSES = ['mousedown', 'pointerup', 'touchend', 'keydown'];

/** Effects are unpacked while they load. One that cannot be read stays silent and stops nobody. */
async function unpack(url: string, bytes: ArrayBuffer): Promise<SoundFile> {
  const file = new Blob([bytes], { type: 'audio/mpeg' });
  if (bytes.byteLength > LARGEST_EFFECT) return { file };
  try {
    return { file, buffer: await new OfflineAudioContext(1, 1, 44100).decodeAudioData(bytes) };
  } catch (error) {
    console.warn(`No sound in ${url}`, error);
    return { file };
  }
}

function dropTrack(element: HTMLAudioElement): void {
  const { src } = element;
  element.pause();
  // It may still be reading the file.
  element.removeAttribute('src');
  element.load();
  URL.revokeObjectURL(src);
}

/** Not every browser lets a page say what its sounds are to the device. */
interface AudioSession {
  audioSession?: { type: string };
}

/**
 * Sound through the page. Nothing is heard before the player has pressed something: the track that waits by then
 * starts with the first press. A hidden page is silent.
 */
export class Sound implements AudioEngine {
  /** Hears of every start. */
  onPlay: (url: string) => void = () => {};
  /** From now on sounds can be heard. */
  onWake: () => void = () => {};
  private context: AudioContext | undefined;
  private musicGain: GainNode | undefined;
  private musicVolume = 1;
  private music: Music | undefined;
  private readonly effects = new Set<Effect>();

  /** Sounds loaded before this cannot be played. */
  start(): this {
    if (typeof AudioContext === 'undefined') return this;
    const { audioSession } = navigator as AudioSession;
    // A game keeps quiet when the phone is muted, and lets the player's own music go on.
    if (audioSession) audioSession.type = 'ambient';
    const read = loader.readers.mp3!;
    loader.readers.mp3 = async (url, ...how) => unpack(url, (await read(url, ...how)) as ArrayBuffer);
    for (const press of PRESSES) window.addEventListener(press, () => this.allow(), { capture: true });
    window.addEventListener('focus', () => this.wake());
    document.addEventListener('visibilitychange', () => {
      if (document.visibilityState !== 'hidden') {
        this.wake();
        return;
      }
      this.music?.element?.pause();
      this.context?.suspend();
    });
    return this;
  }

  playMusic(url: string, loop: boolean): void {
    if (this.music?.url === url) return;
    this.stopMusic();
    this.music = { url, loop };
    this.startMusic();
  }

  stopMusic(): void {
    const element = this.music?.element;
    this.music = undefined;
    if (element) dropTrack(element);
  }

  setMusicVolume(volume: number): void {
    this.musicVolume = volume;
    if (this.musicGain) this.musicGain.gain.value = volume;
  }

  getMusicVolume(): number {
    return this.musicVolume;
  }

  canChangeMusicVolume(): boolean {
    return true;
  }

  playEffect(url: string, loop: boolean): PlayingEffect | undefined {
    const source = this.createSource(url, loop);
    if (!source) return undefined;
    source.connect(this.context!.destination);
    const effect = new Effect(url, source);
    this.effects.add(effect);
    source.addEventListener('ended', () => this.effects.delete(effect));
    source.start();
    this.onPlay(url);
    return effect;
  }

  stopEffect(effect: PlayingEffect): void {
    if (effect instanceof Effect) effect.stop();
  }

  stopAllEffects(): void {
    for (const effect of this.effects) effect.stop();
  }

  private allow(): void {
    if (!this.context) {
      this.context = new AudioContext();
      this.musicGain = this.context.createGain();
      this.musicGain.gain.value = this.musicVolume;
      this.musicGain.connect(this.context.destination);
    }
    this.wake();
  }

  /** Phones put the sound to sleep by themselves, during a call for example. */
  private wake(): void {
    this.context?.resume().then(
      () => {
        this.startMusic();
        this.onWake();
      },
      () => {},
    );
  }

  private startMusic(): void {
    const { music, context } = this;
    if (!music || context?.state !== 'running' || document.visibilityState === 'hidden') return;
    music.element ??= this.createTrack(music);
    const { element } = music;
    // An element that has failed once may stay silent for ever: the next press tries again with a new one.
    if (!element?.paused) return;
    element.play().catch(() => {
      if (music.element === element) music.element = undefined;
      dropTrack(element);
    });
    this.onPlay(music.url);
  }

  /** Its volume goes through the context: phones ignore that of the element. */
  private createTrack({ url, loop }: Music): HTMLAudioElement | undefined {
    const sound = loader.get<SoundFile>(url);
    if (!sound) return undefined;
    const element = document.createElement('audio');
    element.src = URL.createObjectURL(sound.file);
    element.loop = loop;
    this.context!.createMediaElementSource(element).connect(this.musicGain!);
    return element;
  }

  private createSource(url: string, loop: boolean): AudioBufferSourceNode | undefined {
    const buffer = loader.get<SoundFile>(url)?.buffer;
    if (!buffer || this.context?.state !== 'running') return undefined;
    const source = this.context.createBufferSource();
    source.buffer = buffer;
    source.loop = loop;
    return source;
  }
}

export const sound = new Sound();
