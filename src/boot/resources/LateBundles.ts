import { director } from '../../engine/Director.ts';
import { host } from '../../engine/host.ts';
import { inputDispatcher } from '../../engine/input/dispatcher.ts';
import { stage } from '../../engine/stage.ts';
import { textures } from '../../engine/textures.ts';
import { findLast } from '../../engine/util/collections.ts';
import { mirvane } from '../../mirvane.ts';
import { getRunningScene } from '../base/runningScene.ts';
import { Bundle } from './Bundle.ts';

/** Seconds without a finger on the screen, after which a board has mostly come to rest. */
const QUIET = 0.3;
/** Whoever never rests gets new pictures between two touches. */
const LONGEST_WAIT = 2;
/** Seconds: something new may be missing by then. */
const LOOK_AROUND = 0.25;
/** Milliseconds until bundles that did not come are asked for again; twice as long each time that nothing comes. */
const RETRY_PAUSE = 10_000;
const LONGEST_PAUSE = 60_000;
/** Milliseconds from one look for what else the player could open to the next. */
const NEXT_LOOK = 10_000;

/** Something that waits for its picture. */
export interface LatePicture {
  /** Whether the player sees that it is missing. */
  isDisplayed(): boolean;
  onArrived(): void;
}

/**
 * What the player can do without for the moment. It comes while he plays, one bundle after another: first those whose
 * pictures are missing on screen, then what the scene will need next. The scene holds them all. What he may open some time
 * comes last, and nobody holds it: its files are only kept at hand.
 */
export class LateBundles {
  private isOpen = false;
  private waiting: (() => void)[] = [];
  /** By bundle. */
  private readonly wanted = new Map<string, LatePicture[]>();
  /** The player has asked for something that needs them. */
  private readonly asked = new Set<string>();
  private current: string | undefined;
  private readonly failed = new Set<string>();
  /** Asked for by this scene and there, or on their way. */
  private held = new Set<string>();
  /** They have come, and wait for a quiet moment to be brought to the graphics card. */
  private arrived: string[] = [];
  private quiet = 0;
  private waited = 0;
  private idle = 0;
  private pause = RETRY_PAUSE;
  /** The bundles of one thing after another that the player could open now. */
  listAhead: () => Iterable<readonly string[]> = () => [];
  private ahead: Iterator<readonly string[]> | undefined;
  private isLookingAhead = false;
  private nextLook = 0;

  start(): this {
    director.on('afterUpdate', (seconds) => this.update(seconds));
    return this;
  }

  /** Once the scene stands. */
  open(): void {
    this.isOpen = true;
    for (const load of this.waiting.splice(0)) load();
    this.loadNext();
  }

  /** Another scene comes, whose own bundles go first. Answers what the old one held. */
  close(): string[] {
    const held = [...this.held];
    this.isOpen = false;
    this.held = new Set();
    this.current = undefined;
    this.arrived = [];
    this.wanted.clear();
    this.asked.clear();
    this.failed.clear();
    this.ahead = undefined;
    this.nextLook = 0;
    return held;
  }

  /** Calls back at once, or when the scene stands. */
  whenOpen(load: () => void): void {
    if (this.isOpen) load();
    else this.waiting.push(load);
  }

  want(name: string, picture: LatePicture): void {
    const pictures = this.wanted.get(name) ?? [];
    pictures.push(picture);
    // The latest stand at the end.
    this.wanted.delete(name);
    this.wanted.set(name, pictures);
  }

  /** Fetches bundles beside all others; those that do not come are the next to be tried again. */
  hold(names: readonly string[]): void {
    for (const name of names) {
      this.asked.add(name);
      if (this.isOpen && !this.held.has(name)) this.fetch(name, () => this.loadNext());
    }
  }

  private readonly isMissing = (name: string): boolean => !this.held.has(name) && !this.failed.has(name);

  private loadNext(): void {
    if (!this.isOpen || this.current) return;
    // What has just opened lies over the rest.
    const seen = findLast(
      [...this.wanted],
      ([each, pictures]) => this.isMissing(each) && pictures.some((picture) => picture.isDisplayed()),
    );
    const asked = [...this.asked].find(this.isMissing);
    const name = asked ?? seen?.[0] ?? getRunningScene()?.findLateBundle?.(this.isMissing);
    if (!name) {
      void this.lookAhead();
      return;
    }
    this.current = name;
    this.fetch(name, () => {
      this.current = undefined;
      this.loadNext();
    });
  }

  private async lookAhead(): Promise<void> {
    if (this.isLookingAhead || this.failed.size > 0 || host.now() < this.nextLook) return;
    this.ahead ??= this.listAhead()[Symbol.iterator]();
    const { value, done } = this.ahead.next();
    if (done) {
      this.ahead = undefined;
      this.nextLook = host.now() + NEXT_LOOK;
      return;
    }
    this.isLookingAhead = true;
    try {
      for (const name of value) await mirvane.bundleLoader.keepAtHand(name);
    } catch {
      // The next look asks again.
    }
    this.isLookingAhead = false;
  }

  private fetch(name: string, onDone: () => void): void {
    this.held.add(name);
    const { held } = this;
    const proceed = (step: () => void) => () => {
      // The scene that asked may have gone.
      if (held !== this.held) return;
      step();
      onDone();
    };
    mirvane.bundleLoader.loadBundle(name, {
      waitNoSounds: true,
      late: true,
      onSuccess: proceed(() => {
        this.pause = RETRY_PAUSE;
        this.arrived.push(name);
      }),
      onFailure: proceed(() => this.postpone(name)),
    });
  }

  private postpone(name: string): void {
    this.held.delete(name);
    this.failed.add(name);
    if (this.failed.size > 1) return;
    host.setTimeout(() => {
      this.failed.clear();
      this.loadNext();
    }, this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  }

  /** A large picture on its way to the graphics card can be felt, so there is one at a time. */
  private update(seconds: number): void {
    if (this.arrived.length === 0) {
      this.waited = 0;
      this.idle += seconds;
      if (this.idle < LOOK_AROUND) return;
      this.idle = 0;
      this.loadNext();
      return;
    }
    this.waited += seconds;
    this.quiet = inputDispatcher.isTouched ? 0 : this.quiet + seconds;
    if (this.quiet === 0 || (this.quiet < QUIET && this.waited < LONGEST_WAIT)) return;
    const name = this.arrived.shift()!;
    for (const url of new Bundle(name).listUrls()) {
      const texture = textures.get(url);
      if (texture) stage.painter?.uploadTexture(texture);
    }
    const pictures = this.wanted.get(name) ?? [];
    this.wanted.delete(name);
    for (const picture of pictures) picture.onArrived();
  }
}
