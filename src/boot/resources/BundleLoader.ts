import { spriteFrames } from '../../engine/frames.ts';
import { host } from '../../engine/host.ts';
import { loader } from '../../engine/Loader.ts';
import { OverridesContainer } from '../../engine/OverridesContainer.ts';
import type { LoadError } from '../../engine/request.ts';
import { textures } from '../../engine/textures.ts';
import { once, wait } from '../../engine/util/callbacks.ts';
import { checkStatus, toArray } from '../../engine/util/collections.ts';
import { mirvane } from '../../mirvane.ts';
import { EVENTS } from '../base/events.ts';
import { logEvent } from '../logEvent.ts';
import { Bundle } from './Bundle.ts';
import { type BundleEntry, bundles } from './bundles.ts';
import { loadingHooks } from './loadingHooks.ts';

export interface BundleRequest<Result = BundleEntry> {
  onSuccess?(result: Result): void;
  onFailure?(errors: LoadError[]): void;
  /** Holds the game behind the wait window until the bundle is there. */
  blocked?: boolean;
  /** The bundle counts as loaded before its sounds are there. */
  waitNoSounds?: boolean;
  /** Fetched ahead: nobody waits for it. */
  late?: boolean;
}

/** What knows best how to load itself: a level loads its episode. */
export interface SelfLoading {
  loadBundle(request: BundleRequest): void;
}

/** A bundle that somebody wants. */
export interface Handle {
  loaded: boolean;
  /** How many requests hold the bundle. */
  counter: number;
  requests: BundleRequest[];
  blocked: boolean;
  overrides?: OverridesContainer;
}

/** Milliseconds before each further attempt: a phone may be without a network for a moment. */
const RETRY_PAUSES = [1000, 3000];
/** Milliseconds until missing sounds are asked for again; each time twice as long. */
const SOUNDS_PAUSE = 1000;
const LONGEST_SOUNDS_PAUSE = 60_000;
const neverReleased = ['main', 'episodes_resources'];

/** The one place where resource files are fetched and freed. */
export class BundleLoader {
  /** The last bundle that was asked for got no answer: there is no network. */
  isCutOff = false;
  private handles = new Map<string, Handle>();
  private blockedCounter = 0;
  private unusedResources = new Set<string>();
  private unusedBundles = new Set<string>();
  private waitWindow?: { close(): void };
  private onceFinishLoadCallback?: () => void;

  /** A virtual or already loaded bundle answers within the call. */
  loadBundle(bundle: string | SelfLoading, request: BundleRequest = {}): void {
    if (typeof bundle !== 'string') {
      bundle.loadBundle(request);
      return;
    }
    const handle = this.handles.get(bundle);
    if (!handle) this.startLoading(bundle, request);
    else {
      handle.counter++;
      if (handle.loaded) request.onSuccess?.(bundles[bundle]!);
      else this.join(bundle, handle, request);
    }
  }

  loadBundles(names: readonly (string | SelfLoading)[], request: BundleRequest<void> = {}): void {
    const onSuccess = wait(names.length, () => request.onSuccess?.());
    const onFailure = request.onFailure && once(request.onFailure);
    for (const name of names) this.loadBundle(name, { ...request, onSuccess, onFailure });
  }

  deleteBundle(name: string, quiet = false): void {
    const handle = this.handles.get(name);
    if (!handle || neverReleased.includes(name)) return;
    handle.counter--;
    if (handle.counter > 0 || bundles[name]!.storage) return;
    if (!handle.loaded && handle.blocked && !quiet)
      console.log('Remove blocked loading bundle (maybe error!)', name);
    this.dropHandle(name, handle);
    if (!handle.loaded && handle.blocked) this.removeBlockWindow();
  }

  deleteBundles(names: readonly string[] = []): void {
    for (const name of names) this.deleteBundle(name);
  }

  /** Fetches bundles ahead; their files stay until the next clearing. */
  cacheBundles(names: string | readonly string[], options: { waitNoSounds?: boolean } = {}): void {
    const list = toArray(names) as string[];
    this.loadBundles(list, { ...options, onSuccess: () => this.deleteBundles(list) });
  }

  /** Frees the files of released bundles that nobody has asked for since. */
  clearUnusedResources(): void {
    if (this.unusedBundles.size === 0) return;
    const used = this.listUsedUrls();
    for (const url of this.unusedResources) {
      if (used.has(url)) continue;
      const texture = textures.get(url);
      if (texture) {
        spriteFrames.removeOfTexture(texture);
        textures.release(url);
      }
      loader.release(url);
    }
    this.unusedResources.clear();
    for (const name of this.unusedBundles)
      if (!this.handles.has(name)) loadingHooks.forgetJsons(new Bundle(name).listJsons());
    this.unusedBundles.clear();
  }

  isLoaded(names: string | readonly string[]): boolean {
    return (toArray(names) as string[]).every((name) => this.countLoaded(name) > 0);
  }

  countLoaded(names: string | readonly string[]): number {
    if (typeof names !== 'string') return names.filter((name) => this.isLoaded(name)).length;
    if (bundles[names]?.injectTo) return this.isVirtualLoaded(names) ? 1 : 0;
    return this.handles.get(names)?.loaded ? 1 : 0;
  }

  /** A virtual bundle is there as soon as one of the bundles that carry it is. */
  isVirtualLoaded(name: string): boolean {
    return bundles[name]!.injectTo!.some((target) => this.isLoaded(target));
  }

  /** Released, but perhaps not cleared yet. */
  isUnused(name: string): boolean {
    return !this.isLoaded(name) && this.unusedBundles.has(name);
  }

  /** Whether showing these bundles would fetch nothing. */
  isAllLoaded(names: readonly string[]): boolean {
    return names.every((name) => {
      const entry = bundles[name];
      if (!entry || this.isLoaded(name)) return true;
      if (entry.episodeNo !== undefined && entry.noCache) return true;
      return new Bundle(name).listUrls().every((url) => loader.has(url));
    });
  }

  /** Whether a window that needs them opens without a network. */
  areAtHand(names: readonly string[]): boolean {
    return names.every((name) => this.isLoaded(name) || this.listFarUrls(name).length === 0);
  }

  /** Fetches what is not at hand of a bundle, and opens nothing. */
  async keepAtHand(name: string): Promise<void> {
    for (const url of this.listFarUrls(name)) await loader.keep(url);
  }

  private listFarUrls(name: string): string[] {
    const bundle = new Bundle(name);
    return [...bundle.listUrls(), ...bundle.listSoundUrls()].filter((url) => !loader.isAtHand(url));
  }

  whenLoadFinish(callback: () => void): void {
    if (this.blockedCounter <= 0) callback();
    else this.onceFinishLoadCallback = callback;
  }

  addBlockWindow(): void {
    if (this.blockedCounter <= 0 && !this.waitWindow) this.waitWindow = loadingHooks.openWaitWindow();
    this.blockedCounter++;
  }

  removeBlockWindow(): void {
    this.blockedCounter--;
    if (this.blockedCounter > 0) return;
    this.closeWaitWindow();
    const callback = this.onceFinishLoadCallback;
    this.onceFinishLoadCallback = undefined;
    callback?.();
  }

  /** What the game waited for will not come: all who wait for the end of blocking loads stay behind the restart window. */
  failBlocked(): void {
    this.blockedCounter--;
    this.closeWaitWindow();
    loadingHooks.openRestartWindow();
  }

  checkUrlUseInLoadedBundles(url: string): boolean {
    return this.listUsedUrls().has(url);
  }

  getHandle(name: string): Handle | undefined {
    return this.handles.get(name);
  }

  /** Changes a value for as long as the bundle is held. */
  override<T extends object, K extends keyof T>(handle: Handle, target: T, key: K, value: T[K]): void {
    handle.overrides ??= new OverridesContainer();
    handle.overrides.override(target, key, value);
  }

  clearOverrides(handle: Handle): void {
    handle.overrides?.unoverride();
    handle.overrides = undefined;
  }

  private join(name: string, handle: Handle, request: BundleRequest): void {
    handle.requests.push(request);
    if (!request.late) loader.hurry(new Bundle(name).listUrls());
    if (!request.blocked || handle.blocked) return;
    handle.blocked = true;
    this.addBlockWindow();
  }

  private startLoading(name: string, request: BundleRequest): void {
    if (!bundles[name]) throw new Error(`No bundle ${name}`);
    const handle: Handle = { loaded: false, counter: 1, requests: [request], blocked: !!request.blocked };
    this.handles.set(name, handle);
    if (handle.blocked) this.addBlockWindow();
    if (bundles[name]!.injectTo) this.complete(name, handle);
    else this.attempt(name, handle, !!request.waitNoSounds);
  }

  /** The attempts belong to the handle: one released meanwhile, even if wanted anew, ends them. */
  private attempt(
    name: string,
    handle: Handle,
    waitNoSounds: boolean,
    [pause, ...pauses] = RETRY_PAUSES,
  ): void {
    const bundle = new Bundle(name);
    const urls = bundle.listUrls();
    const sounds = bundle.listSoundUrls();
    const { noCache } = loader;
    loader.noCache ||= !!bundle.data.noCache;
    loader.load(waitNoSounds ? urls : [...urls, ...sounds], {
      late: handle.requests.every((request) => request.late),
      onDone: (errors) => {
        this.isCutOff = checkStatus(errors, 0);
        if (this.handles.get(name) !== handle) return this.leaveForClearing(name);
        if (errors) {
          console.log('load failed', errors, JSON.stringify(urls));
          if (pause && !checkStatus(errors, 404))
            host.setTimeout(() => {
              if (this.handles.get(name) === handle) this.attempt(name, handle, waitNoSounds, pauses);
            }, pause);
          else loadingHooks.loadClientVersion(() => this.fail(name, handle, errors));
          return;
        }
        this.complete(name, handle);
        if (waitNoSounds && sounds.length > 0) this.loadSounds(name, handle, sounds);
      },
    });
    loader.noCache = noCache;
  }

  /** They never hold up a scene. Those that a missing network keeps back are asked for until they come. */
  private loadSounds(name: string, handle: Handle, sounds: readonly string[], pause = SOUNDS_PAUSE): void {
    const load = () => {
      if (this.handles.get(name) !== handle) return;
      loader.load(sounds, {
        late: true,
        onDone: (errors = []) => {
          if (this.handles.get(name) !== handle) this.leaveForClearing(name);
          loadingHooks.onSoundsLoaded([...sounds]);
          const missing = errors.filter((error) => !checkStatus(error, 404)).map(({ url }) => url);
          const longer = Math.min(2 * pause, LONGEST_SOUNDS_PAUSE);
          if (missing.length > 0)
            host.setTimeout(() => this.loadSounds(name, handle, missing, longer), pause);
        },
      });
    };
    if (mirvane.lateBundles) mirvane.lateBundles.whenOpen(load);
    else load();
  }

  private complete(name: string, handle: Handle): void {
    handle.loaded = true;
    if (!bundles[name]!.injectTo) new Bundle(name).onLoad();
    if (handle.blocked) this.removeBlockWindow();
    handle.blocked = false;
    const { requests } = handle;
    handle.requests = [];
    for (const request of requests) request.onSuccess?.(bundles[name]!);
  }

  /** Drops the bundle for all who asked for it, so that a later request starts afresh. */
  private fail(name: string, handle: Handle, errors: LoadError[]): void {
    if (this.handles.get(name) !== handle) return;
    logEvent(EVENTS.DEBUG.FAIL_BUNDLE + name);
    const { requests } = handle;
    this.dropHandle(name, handle);
    if (handle.blocked) this.failBlocked();
    if (loadingHooks.isClientVersionActual() && !mirvane.config.debugMode && checkStatus(errors, 404))
      host.setTimeout(() => {
        throw new Error(`load actual bundle ${name} 404 error`);
      }, 0);
    for (const request of requests) request.onFailure?.(errors);
  }

  private dropHandle(name: string, handle: Handle): void {
    this.handles.delete(name);
    this.clearOverrides(handle);
    if (!bundles[name]!.injectTo) this.leaveForClearing(name);
  }

  private leaveForClearing(name: string): void {
    const bundle = new Bundle(name);
    for (const url of [...bundle.listUrls(), ...bundle.listSoundUrls()]) this.unusedResources.add(url);
    this.unusedBundles.add(name);
  }

  private listUsedUrls(): Set<string> {
    const used = new Set<string>();
    for (const name of this.handles.keys()) {
      const bundle = new Bundle(name);
      for (const url of [...bundle.listUrls(), ...bundle.listSoundUrls()]) used.add(url);
    }
    return used;
  }

  private closeWaitWindow(): void {
    this.waitWindow?.close();
    this.waitWindow = undefined;
  }
}
