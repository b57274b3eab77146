/*
 * Turns a json id into a playable skeleton node and keeps the map that tells which bundle owns
 * which json. The map has to be filled by prepare before anything is constructed, since an unknown
 * json makes the constructor throw. From there an id is resolved to its path, the path to its
 * bundle, and the parsed skeleton is taken from a cache by path and scale or built from the file
 * and its atlas. Instances then pass playback, skins and listeners on to the inner skeleton.
 * Problems that need not stop the game, such as an unknown animation or a bundle that is not
 * loaded, are thrown asynchronously while the call goes on.
 */
import { resolutionScale } from '../../../boot/base/resolution.ts';
import { styles } from '../../../boot/base/styles.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { loadingHooks } from '../../../boot/resources/loadingHooks.ts';
import { processVirtualJson } from '../../../boot/resources/resolve.ts';
import { removeSelf } from '../../../engine/actions/index.ts';
import { host } from '../../../engine/host.ts';
import { loader } from '../../../engine/Loader.ts';
import { Node } from '../../../engine/Node.ts';
import type { SkeletonFile } from '../../../engine/skeleton/format.ts';
import { parseRegions, type Regions } from '../../../engine/skeleton/regions.ts';
import { Skeleton } from '../../../engine/skeleton/Skeleton.ts';
import { type Animation, SkeletonData } from '../../../engine/skeleton/SkeletonData.ts';
import type { TrackEntry } from '../../../engine/skeleton/Track.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';

export interface SkinChoice {
  json: string;
  skin: string;
}

type CompleteListener = (entry: TrackEntry) => void;

/**
 * A skeletal animation out of the game's bundles, as large as its file declares. It is hidden until its first
 * animation is set.
 */
export class Spine extends Node {
  /** By json path: the name of the bundle that loads it. */
  static jsonToBundle: Record<string, string> = {};
  /** What was made of the jsons, by path and scale. */
  static readonly cache = new Map<string, Map<number, { data: SkeletonData; atlas: true }>>();
  /**
   * Read in the constructor, so a change affects skeletons made afterwards.
   */
  static debugSlots = false;
  static debugBones = false;

  readonly spine: Skeleton;
  /**
   * The file as the loader holds it, while spine.data is what was built from it for one scale.
   */
  readonly data: SkeletonFile;
  idle?: string;
  startVisibleListener: () => void = () => {};

  constructor(json: string, scale = 1) {
    super();
    const path = findJson(json);
    const data = readSkeleton(path, scale);
    this.data = loader.get<SkeletonFile>(path)!;
    this.spine = new Skeleton(data);
    this.spine.jsonName = path;
    // Entries are compared by resolved path, and the first match wins. Later changes to the styles
    // do not reach this instance.
    const choice = Object.values(styles.SpineSkins).find((entry) => entry.json === path);
    if (choice) this.spine.skin = choice.skin;

    const { width, height } = this.data.skeleton;
    // Even sides make the halves below whole numbers, so the skeleton stands on whole coordinates.
    this.initContentSize(even(width * resolutionScale), even(height * resolutionScale));
    this.setAnchorPoint(0.5, 0.5);
    this.spine.setPosition(this.width / 2, this.height / 2);
    this.addChild(this.spine);
    this.cascadeOpacity = true;
    this.cascadeColor = true;
    // Comes after everything is built; setAnimation makes the node visible. An animation that is
    // merely queued with addAnimation does not.
    this.visible = false;
    if (Spine.debugSlots) this.setDebugSlots(true);
    if (Spine.debugBones) this.setDebugBones(true);
  }

  // ---- playing

  /** Whoever waits for the end of an animation that the json lacks is told so with the next frame. */
  setAnimation(track: number, name: string, loop = false): void {
    // Reports the name but does not return: the skeleton still gets the call, and that is what
    // lets waiting listeners be told.
    this.reportMissing(name);
    this.spine.setAnimation(track, name, loop);
    if (this.visible) return;
    this.visible = true;
    this.startVisibleListener();
  }

  addAnimation(track: number, name: string, loop = false, delay = 0): void {
    this.reportMissing(name);
    this.spine.addAnimation(track, name, loop, delay);
  }

  setAnimationAndIdleAfter(animation: string, idle: string): void {
    this.setAnimation(0, animation);
    // Queued on the same track, so the idle loop follows the first animation.
    this.addAnimation(0, idle, true);
  }

  setIdle(name: string): void {
    this.idle = name;
    this.setAnimation(0, name, true);
  }

  /** Plays one animation after another, each as often as its weight says. */
  setIdleSet(weights: Record<string, number>): void {
    // Unknown names are dropped before the weights are summed, so they do not distort the shares
    // of the others.
    const known = Object.entries(weights).filter(([name]) => this.hasAnimation(name));
    const missing = Object.keys(weights).filter((name) => !this.hasAnimation(name));
    for (const name of missing) this.reportMissing(name);
    // Without this, pick would be called with an empty list and fail on its last line.
    if (known.length === 0) return;
    const playNext = () => this.setAnimation(0, pick(known));
    // The rotation lives in the single complete listener. Setting another one ends it after the
    // animation that is playing.
    this.setCompleteListener(playNext);
    playNext();
  }

  clearTrack(track = 0): void {
    this.spine.clearTrack(track);
  }

  private reportMissing(name: string): void {
    if (!this.hasAnimation(name)) throwAsync(`Not found animation ${name} in json ${this.spine.jsonName}`);
  }

  // ---- listeners: one for the start and one for the end, each replaced by the next

  setStartListener(callback?: CompleteListener): void {
    this.spine.onStart = callback;
  }

  setCompleteListener(callback?: CompleteListener): void {
    this.spine.onComplete = callback;
  }

  setCompleteListenerRemove(callback?: CompleteListener): void {
    this.setCompleteListenerOnce((entry) => {
      callback?.(entry);
      // The callback may have removed the node already, in which case there is nothing left to do.
      if (this.parent) this.runAction(removeSelf());
    });
  }

  setCompleteListenerOnce(callback: CompleteListener): void {
    const listener = (entry: TrackEntry) => {
      callback(entry);
      // The callback may have set a listener of its own; that one must stay, so the slot is
      // emptied just when it still holds this one.
      if (this.spine.onComplete === listener) this.spine.onComplete = undefined;
    };
    this.spine.onComplete = listener;
  }

  setStartVisibleListener(callback: () => void): void {
    this.startVisibleListener = callback;
  }

  // ---- questions

  hasAnimation(name: string): boolean {
    return this.spine.data.animations.has(name);
  }

  hasSkin(name: string): boolean {
    return this.spine.data.skins.has(name);
  }

  listAnimations(): string[] {
    return [...this.spine.data.animations.keys()];
  }

  getAnimationData(name: string): Animation | undefined {
    return this.spine.data.animations.get(name);
  }

  getCurrentState(track = 0): TrackEntry | undefined {
    return this.spine.getCurrent(track);
  }

  getCurrentAnimationName(track = 0): string | undefined {
    return this.getCurrentState(track)?.animation.name;
  }

  /** Seconds until the current animation ends. */
  getTimeLeft(track = 0): number {
    const entry = this.getCurrentState(track);
    if (!entry) return 0;
    // Divides by the speed: 1.5 seconds of animation at a time scale of 2 end in 0.75. A scale of
    // 0 gives Infinity while some time is left.
    return Math.max((entry.animation.duration - entry.animationTime) / this.spine.timeScale, 0);
  }

  // ---- look

  setTimeScale(factor: number): void {
    this.spine.timeScale = factor;
  }

  getTimeScale(): number {
    return this.spine.timeScale;
  }

  setSkin(name: string): void {
    this.spine.skin = name;
  }

  getCurSkin(): string {
    return this.spine.skin;
  }

  /** Shades of grey for all its parts. */
  override setGray(on: boolean): void {
    this.spine.setGray(on);
  }

  override get gray(): boolean {
    return this.spine.gray;
  }

  setDebugSlots(on: boolean): void {
    this.spine.debugSlots = on;
  }

  setDebugBones(on: boolean): void {
    this.spine.debugBones = on;
  }

  // ---- jsons

  /** Finds out which bundle loads which json; called once, before the first scene. */
  static prepare(): void {
    // Collected apart and assigned at the end, so an error on a duplicate leaves the former map in
    // place.
    const owners: Record<string, string> = {};
    for (const [name, { injectTo, jsons }] of Object.entries(bundles)) {
      const isEpisode = name.startsWith('episode_');
      const ids = Object.keys(jsons);
      // Bundles that are injected into others do not count as owners, and an episode with nothing
      // but levels has no skeletons to look up.
      if (injectTo || (isEpisode && ids.length === 1 && ids[0] === 'levels')) continue;
      for (const [id, path] of Object.entries(jsons)) {
        // One path may have one owner. With two, the last bundle read would win and the wrong one
        // might be waited for.
        const other = owners[path];
        if (other) throw new Error(`Already exist json: ${path} oldBundle - ${other} bundle - ${name}`);
        // In episode_2, island_a is assigned to episodes_resources, while tree stays with
        // episode_2.
        owners[path] = isEpisode && id.startsWith('island_') ? 'episodes_resources' : name;
      }
    }
    Spine.jsonToBundle = owners;
    // The list may hold skeleton and atlas paths alike, and each map ignores those it does not
    // have. Nodes that already exist keep their data.
    loadingHooks.forgetJsons = (paths) => {
      for (const path of paths) {
        Spine.cache.delete(path);
        atlases.delete(path);
      }
    };
  }

  /** The bundles to load before skeletons of these jsons are made. */
  static listBundles(jsons: string | readonly string[]): string[] {
    const list = typeof jsons === 'string' ? [jsons] : jsons;
    // Jsons without a known owner are left out here, whereas the constructor throws for them.
    const owners = list.flatMap((json) => Spine.jsonToBundle[resolveJson(json) ?? ''] ?? []);
    return [...new Set(owners)];
  }

  static isAnimationLoaded(json: string): boolean {
    const bundle = Spine.jsonToBundle[resolveJson(json) ?? ''];
    // An unknown json counts as not loaded, so callers can ask before they construct.
    return bundle !== undefined && mirvane.bundleLoader.isLoaded(bundle);
  }

  static getSkeletonData(json: string): SkeletonFile | undefined {
    return loader.get<SkeletonFile>(resolveJson(json) ?? '');
  }

  static hasAnimation(name: string, json: string): boolean {
    // Looks in the loaded file, so no instance is needed; without a file the answer is false. Own
    // keys are checked so that a name such as toString does not match.
    return Object.hasOwn(Spine.getSkeletonData(json)?.animations ?? {}, name);
  }

  static hasSkin(name: string, json: string): boolean {
    return Object.hasOwn(Spine.getSkeletonData(json)?.skins ?? {}, name);
  }

  static getSkins(json: string): string[] {
    return Object.keys(Spine.getSkeletonData(json)?.skins ?? {}).filter((name) => name !== 'default');
  }

  static updateSkin(key: string, json: string, skin: string): void {
    // Stores the path because the constructor compares paths. Calling again with the same key
    // replaces the earlier choice.
    styles.SpineSkins[key] = { json: processVirtualJson(json) ?? json, skin };
  }

  /** Takes a slot out of all skeletons that are read from the json from now on. */
  static removeSlot(json: string, slot: string): void {
    const data = Spine.getSkeletonData(json);
    if (!data) return;
    // Edits the loaded file itself, in all three places that name the slot: the list, the skins
    // and the animations. A scale that is already cached keeps the slot until its json is
    // forgotten.
    data.slots = data.slots.filter(({ name }) => name !== slot);
    for (const skin of Object.values(data.skins)) delete skin[slot];
    for (const { slots } of Object.values(data.animations)) delete slots?.[slot];
  }
}

/**
 * 101 becomes 102 and 100 stays 100.
 */
function even(side: number): number {
  return 2 * Math.round(side / 2);
}

function pick(weights: readonly [name: string, weight: number][]): string {
  // With weights 3 and 1, a random 0.5 gives 2, and 2 - 3 is below zero, so the first is taken. A
  // random 0.9 gives 3.6, which leaves 0.6 after the first and ends at the second.
  let number = host.random() * weights.reduce((sum, [, weight]) => sum + weight, 0);
  for (const [name, weight] of weights) {
    number -= weight;
    if (number <= 0) return name;
  }
  // Reached when rounding leaves a tiny rest above zero after the last weight.
  return weights.at(-1)![0];
}

/** The path of the json that stands for this one now. */
function resolveJson(json: string): string | undefined {
  // A skin's replacement is looked up first, and its result may itself be a virtual id that still
  // has to be turned into a path.
  return processVirtualJson(mirvane.skins?.getSlot('spine', { json }) ?? json);
}

function findJson(json: string): string {
  const path = resolveJson(json);
  const bundle = Spine.jsonToBundle[path ?? ''];
  // Without an owner there is no atlas to look for, so this stops at once, unlike the check for
  // loading below.
  if (!path || !bundle) {
    console.log('json bundles cache', Spine.jsonToBundle);
    throw new Error(`Can't find bundle for json - ${path ?? json} in bundles cache `);
  }
  if (bundle !== 'loading_scene' && !mirvane.bundleLoader.isLoaded(bundle))
    throwAsync(`Json ${path} bundle ${bundle} not loaded`);
  return path;
}

/** The regions of the atlas texts, by path. */
const atlases = new Map<string, Regions>();

function readRegions(path: string): Regions {
  let regions = atlases.get(path);
  if (!regions) {
    // Passes the atlas's folder with its closing slash: main/main.atlas gives "main/". A path
    // without a slash gives an empty prefix, since -1 + 1 is 0.
    regions = parseRegions(loader.get<string>(path)!, path.slice(0, path.lastIndexOf('/') + 1));
    atlases.set(path, regions);
  }
  return regions;
}

function readSkeleton(path: string, scale: number): SkeletonData {
  const bundle = Spine.jsonToBundle[path]!;
  const atlas = bundles[bundle]?.jsons.atlas;
  const hasAtlas = atlas !== undefined && loader.has(atlas);
  // Checked before the cache, so a lost atlas is reported even when the skeleton can still be
  // served from there.
  if (!hasAtlas) throwAsync(`Atlas ${path} bundle ${bundle} not loaded`);

  const cached = Spine.cache.get(path)?.get(scale);
  if (cached) return cached.data;
  try {
    // Without an atlas the skeleton is built with no regions, so the caller still gets a node that
    // can play and end.
    const regions: Regions = hasAtlas ? readRegions(atlas) : new Map();
    const data = new SkeletonData(loader.get<SkeletonFile>(path)!, regions, scale, resolutionScale);
    // A skeleton without regions is not cached; otherwise it would still be handed out after the
    // atlas has arrived.
    if (hasAtlas) {
      const scales = Spine.cache.get(path) ?? new Map();
      Spine.cache.set(path, scales.set(scale, { data, atlas: true }));
    }
    return data;
  } catch (cause) {
    // Puts the path in front, as the inner message need not name the file, and keeps the original
    // error as the cause.
    throw new Error(`${path}\n${cause instanceof Error ? cause.message : cause}`, { cause });
  }
}

/** Opens, and then rests. */
export function createAnimation({
  spine,
}: {
  spine: { json: string; openAnimation: string; idleAnimation: string };
}): Spine {
  const animation = new Spine(spine.json);
  // Playing starts here, which also makes the node visible; adding it to a parent is left to the
  // caller.
  animation.setAnimationAndIdleAfter(spine.openAnimation, spine.idleAnimation);
  return animation;
}
