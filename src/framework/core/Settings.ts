/*
 * Holds the player's choices, keeps them in storage and picks the set of pictures to load. load()
 * fills the fields from the stored record, or works out a language and saves when there is none.
 * The toggles and setLanguage() change their field, save, and only then tell the listener. The
 * resolution is worked out on first demand and kept in the instance, while one set by hand takes
 * effect through a reload.
 */
import { styles } from '../../boot/base/styles.ts';
import { system } from '../../boot/native/system.ts';
import { resolutions } from '../../boot/resources/bundles.ts';
import type { ImageResolution } from '../../boot/resources/formats.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { mirvane } from '../../mirvane.ts';
import { DataLoader } from './storage/DataLoader.ts';
import { DataLoaderTypes } from './storage/DataLoaderTypes.ts';
import type { RecordFields } from './storage/RecordFields.ts';

/** Sharper screens than this get no larger pictures. */
const MAX_PIXEL_RATIO = 2;
const DEFAULT_LANGUAGE = 'en';

export interface SettingsRecord {
  sound: boolean;
  music: boolean;
  vibro: boolean;
  language: string;
}

/**
 * The listeners' first value, so that the toggles can call them without a check.
 */
function nothing(): void {}

/** The player's choices of sound, music, vibration and language, and the pictures' resolution. */
export class Settings extends EventEmitter<{ updateLanguage: [] }> {
  sound = true;
  music = true;
  vibro = true;
  language = DEFAULT_LANGUAGE;
  /** Fixed by hand, for trying out. */
  manualResolution: string | undefined;
  /**
   * A key of resolutions; undefined until calcResolution() fills it, unless load() found a manual
   * one.
   */
  resolution: string | undefined;
  onChangeSoundListener: () => void = nothing;
  onChangeMusicListener: () => void = nothing;
  onChangeVibroListener: () => void = nothing;

  static getAvailableLanguages(): string[] {
    return mirvane.config.languages;
  }

  /** Some systems have their own code for Dutch. */
  static castLanguage(code: string): string {
    return code === 'du' ? 'nl' : code;
  }

  /**
   * Asks the network first, then the device, then the platform, and takes the first language that
   * the game has. English on the device is passed over at first, so that the platform's
   * suggestions get their turn; it returns as the fallback.
   */
  static getDefaultLanguage(): string {
    const available = Settings.getAvailableLanguages();
    if (available.length === 1) return available[0]!;
    const suggested = mirvane.social.getSuggestedLanguage();
    const own = Settings.castLanguage(system.language);
    const candidates = [
      suggested && Settings.castLanguage(suggested),
      own !== DEFAULT_LANGUAGE && own,
      ...mirvane.platform.getSuggestedLanguage(),
    ];
    return candidates.find((code): code is string => !!code && available.includes(code)) ?? DEFAULT_LANGUAGE;
  }

  /** Of the screen, in its own units. */
  static calcHeight(): number {
    // The platform may give a number, which is taken as it is, or 'window' for the inner height
    // alone. Otherwise the larger of window and screen counts.
    const { pageHeight } = mirvane.platform.traits;
    if (typeof pageHeight === 'number') return pageHeight;
    const { innerHeight, screen } = window;
    return pageHeight === 'window' ? innerHeight : Math.max(innerHeight, screen.height);
  }

  /** The pictures that fit the screen best; too small ones blur, so they cost most. */
  static calcResolution(): string | undefined {
    // The height in physical pixels: 667 at a ratio of 3 gives 1334, since the ratio stops at 2. A
    // missing or zero ratio counts as 1.
    const target = Settings.calcHeight() * Math.min(window.devicePixelRatio || 1, MAX_PIXEL_RATIO);
    const cost = ({ scale }: ImageResolution) => {
      const height = scale * styles.SCENE_HEIGHT;
      // With a target of 1500, pictures for 1400 cost 10000 and those for 2800 only 1300, so the
      // larger ones win.
      return height >= target ? height - target : 100 * (target - height);
    };
    const webp = Boolean(mirvane.config.webpSupport);
    const all = Object.entries(resolutions);
    const fitting = all.filter(([, resolution]) => Boolean(resolution.webp) === webp);
    // If no set matches the webp support, all of them compete. They go from small to large and
    // only a lower cost replaces the best, so a tie goes to the smaller set.
    const candidates = (fitting.length > 0 ? fitting : all).sort(([, a], [, b]) => a.scale - b.scale);
    let best = candidates[0];
    for (const candidate of candidates) if (cost(candidate[1]) < cost(best![1])) best = candidate;
    return best?.[0];
  }

  load(): this {
    const stored = DataLoader.loadFields(DataLoaderTypes.SETTINGS);
    if (stored) this.loadData(stored);
    else {
      this.language = Settings.getDefaultLanguage();
      this.save();
    }
    return this;
  }

  /**
   * A missing flag counts as on, and a language that the game lacks gives way to the default one.
   * Values mended here are not written back; that waits for the next save().
   */
  private loadData(record: RecordFields): void {
    this.sound = record.flag('sound') ?? true;
    this.music = record.flag('music') ?? true;
    this.vibro = record.flag('vibro') ?? true;
    const language = record.text('language') ?? '';
    this.language = Settings.getAvailableLanguages().includes(language)
      ? language
      : Settings.getDefaultLanguage();
    this.manualResolution = record.text('manualResolution');
    this.resolution = this.manualResolution;
  }

  getSaveInfo(): SettingsRecord {
    const { sound, music, vibro, language } = this;
    return { sound, music, vibro, language };
  }

  save(): void {
    DataLoader.save(DataLoaderTypes.SETTINGS, this.getSaveInfo());
    mirvane.synchronizer?.addUpdateTask('settings');
  }

  toggleSound(): void {
    this.sound = !this.sound;
    mirvane.audio?.updateLoops();
    this.save();
    this.onChangeSoundListener();
  }

  toggleMusic(): void {
    this.music = !this.music;
    mirvane.audio?.onChangeMusic();
    this.save();
    this.onChangeMusicListener();
  }

  toggleVibro(): void {
    this.vibro = !this.vibro;
    this.save();
    this.onChangeVibroListener();
  }

  setLanguage(code: string): void {
    this.language = code;
    this.save();
    this.trigger('updateLanguage');
  }

  /**
   * Keeps a resolution that exists, and otherwise replaces it by the best fit. Only own keys
   * count, as a stored name could match something that every object inherits. The answer stays, so
   * a later change of the window does not alter it.
   */
  calcResolution(): string | undefined {
    if (!this.resolution || !Object.hasOwn(resolutions, this.resolution))
      this.resolution = Settings.calcResolution();
    return this.resolution;
  }

  setManualResolution(name: string): void {
    this.manualResolution = name;
    DataLoader.save(DataLoaderTypes.SETTINGS, { ...this.getSaveInfo(), manualResolution: name });
    // The reload ends this page, so the save queue is worked off first.
    DataLoader.processSaveQueue();
    location.reload();
  }
}
