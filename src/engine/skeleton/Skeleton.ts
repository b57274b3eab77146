/*
 * Plays keyed animations on a tree of bones and turns the result into a matrix, colour and frame
 * for the piece of each slot. `update` moves time on, tells the listeners and brings queued
 * entries in; `visit` computes the pose and places bones and then pieces, but returns early unless
 * `isStale` is set. A pose starts from `base`, takes the tracks' values on top and, while a mix
 * runs, is blended with `before`. Whatever changes the look outside the tracks' own progress must
 * therefore set `isStale`.
 */
import { Piece, PiecesNode } from '../PiecesNode.ts';
import { BONE_SIZE, type SkeletonData, SLOT_SIZE, type SlotPicture, valueAt } from './SkeletonData.ts';
import { type Placement, SkeletonOutlines } from './SkeletonOutlines.ts';
import { TrackEntry } from './Track.ts';

export type TrackListener = (entry: TrackEntry) => void;

const RADIANS = Math.PI / 180;
const MATRIX_SIZE = 6;

/** Plays the animations of a skeleton. Its origin is the skeleton's middle. */
export class Skeleton extends PiecesNode {
  /** The path of its file. */
  jsonName = '';
  timeScale = 1;
  /** An animation begins: told with the next frame. */
  onStart?: TrackListener;
  /** An animation has come to its end; a loop does so once a round. */
  onComplete?: TrackListener;

  private readonly tracks: (TrackEntry | undefined)[] = [];
  private skinName = 'default';
  /** What the running animations move away from. */
  private readonly base: Float32Array;
  /**
   * The outcome of the last `takePose`: five numbers for each bone, then four for each slot. It is
   * a copy, as are `base` and `before`, because `data` is shared between nodes and its `rest` must
   * stay unchanged.
   */
  private readonly pose: Float32Array;
  /** The pose that passes into the new animation, and how far that is. */
  private readonly before: Float32Array;
  private mixTime = 0;
  private mixDuration = 0;
  /**
   * Picture name by slot, null for none. It outlives the frame: a slot that no running animation
   * switches keeps its last picture until `rest` resets it.
   */
  private readonly shown: (string | null)[];
  private readonly matrices: Float32Array;
  private isStale = true;
  private slotOutlines?: SkeletonOutlines;
  private boneOutlines?: SkeletonOutlines;

  constructor(readonly data: SkeletonData) {
    super();
    this.base = data.rest.slice();
    this.pose = data.rest.slice();
    this.before = data.rest.slice();
    this.shown = data.slots.map(({ picture }) => picture);
    this.matrices = new Float32Array(data.parents.length * MATRIX_SIZE);
    for (const { additive } of data.slots) {
      const piece = new Piece();
      piece.additive = additive;
      this.pieces.push(piece);
    }
    this.needsVisit = true;
  }

  /**
   * Plays an animation in place of the track's current one. One that the skeleton lacks changes nothing and
   * completes with the next frame, so that whoever waits for its end goes on.
   */
  setAnimation(track: number, name: string, loop = false): TrackEntry {
    const entry = this.makeEntry(name, loop);
    this.begin(track, entry);
    return entry;
  }

  /** Plays an animation after the last one of the track, so many seconds after its end. */
  addAnimation(track: number, name: string, loop = false, delay = 0): TrackEntry {
    let last = this.tracks[track];
    if (!last) return this.setAnimation(track, name, loop);
    // New entries go behind the last one queued. On an empty track there is no end to count from,
    // so the entry starts at once and `delay` plays no part.
    while (last.next) last = last.next;
    const entry = this.makeEntry(name, loop);
    last.queue(entry, delay);
    return entry;
  }

  /** Ends the track; the skeleton keeps its pose. */
  clearTrack(track: number): void {
    this.takePose();
    this.leavePose(track);
    // Ends a running mix. `base` may now hold values that were already blended, and these would
    // otherwise be blended with `before` a second time.
    this.mixDuration = 0;
  }

  getCurrent(track = 0): TrackEntry | undefined {
    return this.tracks[track];
  }

  get skin(): string {
    return this.skinName;
  }

  set skin(name: string) {
    this.skinName = name;
    this.isStale = true;
  }

  /** Draws the boxes of the pictures, for developers. */
  set debugSlots(on: boolean) {
    this.slotOutlines?.removeFromParent();
    this.slotOutlines = on ? this.addChild(new SkeletonOutlines([60, 120, 255])) : undefined;
    this.isStale = true;
  }

  /** Draws the joints, for developers. */
  set debugBones(on: boolean) {
    this.boneOutlines?.removeFromParent();
    this.boneOutlines = on ? this.addChild(new SkeletonOutlines([255, 60, 60])) : undefined;
    this.isStale = true;
  }

  private makeEntry(name: string, loop: boolean): TrackEntry {
    const animation = this.data.animations.get(name);
    const missing = { name, duration: 0, mix: 0, timelines: [], pictures: [] };
    // A missing animation never loops: with a duration of 0 the entry completes on its first
    // advance, and `isCompleted` then keeps it from completing again.
    return new TrackEntry(animation ?? missing, loop && animation !== undefined);
  }

  private begin(track: number, entry: TrackEntry): void {
    // Must come before the track changes, as it reads the old entry to find the pose from which
    // the mix sets out.
    this.takePose();
    this.before.set(this.pose);
    // Whole turns leave no difference to pass through.
    for (let bone = 0; bone < this.data.parents.length; bone++) {
      const turn = bone * BONE_SIZE + 2;
      // Brings the angle within half a turn of the rest. With a rest of 0, 350 becomes -10, so the
      // mix turns the bone by 10 degrees and not by 350.
      this.before[turn]! -= 360 * Math.round((this.before[turn]! - this.data.rest[turn]!) / 360);
    }
    this.mixTime = 0;
    this.mixDuration = entry.animation.mix;
    if (!this.data.animations.has(entry.animation.name)) this.leavePose(track);
    else if (track === 0) this.rest();
    this.tracks[track] = entry;
    this.isStale = true;
    this.scheduleUpdate();
  }

  private rest(): void {
    this.base.set(this.data.rest);
    this.data.slots.forEach(({ picture }, slot) => {
      this.shown[slot] = picture;
    });
  }

  /** Takes the animation off the track; what it alone has moved stays where it is. */
  private leavePose(track: number): void {
    const entry = this.tracks[track];
    // Emptied before the search below, or the entry would find its own timelines and nothing would
    // be kept.
    this.tracks[track] = undefined;
    for (const { index } of entry?.animation.timelines ?? []) {
      const isMoved = this.tracks.some((other) =>
        other?.animation.timelines.some((timeline) => timeline.index === index),
      );
      // A number that another track still moves is left out, since its value would count twice:
      // with a base of 10 and 5 added by the other track, storing 15 would give 20 next time.
      if (!isMoved) this.base[index] = this.pose[index]!;
    }
  }

  override update(seconds: number): void {
    const time = seconds * this.timeScale;
    this.mixTime += time;
    for (let track = 0; track < this.tracks.length; track++) this.advance(track, time);
  }

  private advance(track: number, seconds: number): void {
    const entry = this.tracks[track];
    if (!entry) return;
    if (!entry.isStarted) {
      entry.isStarted = true;
      this.onStart?.(entry);
      if (this.tracks[track] !== entry) return;
    }
    // Asked before advancing, so the frame in which an animation completes is still drawn with its
    // last pose.
    if (!entry.isCompleted) this.isStale = true;
    // A listener may have put another animation in this one's place.
    for (let rounds = entry.advance(seconds); rounds > 0; rounds--) {
      this.onComplete?.(entry);
      if (this.tracks[track] !== entry) return;
    }
    const { next, overtime } = entry;
    if (!next || overtime < 0) return;
    this.begin(track, next);
    // Hands the surplus on to keep the sequence in time: if the next one was due at 1 and the
    // track stands at 1.05, it begins 0.05 seconds in.
    this.advance(track, overtime);
  }

  override visit(): void {
    if (!this.isStale) return;
    // A mix keeps changing the pose even when its animation has already completed, so the skeleton
    // stays stale until the mix is over.
    this.isStale = this.mixTime < this.mixDuration;
    this.takePose();
    this.placeBones();
    this.placePieces();
    this.updatePicture();
    this.slotOutlines?.show(
      this.pieces.flatMap(({ frame, a, b, c, d, x, y }) => {
        if (!frame) return [];
        const corner = frame.trimmedCorner;
        const placement = [
          a,
          b,
          c,
          d,
          x + a * corner.x + c * corner.y,
          y + b * corner.x + d * corner.y,
        ] as const;
        return [{ placement, size: frame.rect }];
      }),
    );
    this.boneOutlines?.show(
      Array.from(this.data.parents, (_, bone) => ({
        placement: [
          ...this.matrices.subarray(bone * MATRIX_SIZE, (bone + 1) * MATRIX_SIZE),
        ] as unknown as Placement,
      })),
    );
  }

  private takePose(): void {
    const { pose } = this;
    pose.set(this.base);
    for (const entry of this.tracks) {
      if (!entry) continue;
      const time = entry.animationTime;
      for (const { index, multiplies, keys } of entry.animation.timelines) {
        const value = valueAt(keys, time);
        // Counts from `base`, not from `pose`, so the higher track replaces the lower one where
        // both move the same number. With a base of 10, additions of 20 on track 0 and 5 on track
        // 1 give 15, not 35.
        pose[index] = multiplies ? this.base[index]! * value : this.base[index]! + value;
      }
      for (const { slot, keys } of entry.animation.pictures) {
        let at = 0;
        // Finds the last key whose time has come; before the first key's time, the first picture
        // is shown. Pictures switch at once and take no part in the mix.
        while (at + 1 < keys.length && keys[at + 1]![0] <= time) at++;
        this.shown[slot] = keys[at]![1];
      }
    }
    // Also keeps a mix of 0 seconds from dividing by zero below.
    if (this.mixTime >= this.mixDuration) return;
    const part = this.mixTime / this.mixDuration;
    for (let i = 0; i < pose.length; i++) pose[i] = this.before[i]! + (pose[i]! - this.before[i]!) * part;
  }

  private placeBones(): void {
    const { pose, matrices } = this;
    const { parents } = this.data;
    // One pass is enough because `SkeletonData` refuses a bone that stands before its parent, so
    // the parent's matrix is already there.
    for (let bone = 0; bone < parents.length; bone++) {
      const from = bone * BONE_SIZE;
      const to = bone * MATRIX_SIZE;
      const x = pose[from]!;
      const y = pose[from + 1]!;
      // Angles in the pose are clockwise with y pointing up, hence the minus: at 90 the bone's x
      // axis points down, with a = 0 and b = -1 at scale 1.
      const angle = -pose[from + 2]! * RADIANS;
      const cos = angle === 0 ? 1 : Math.cos(angle);
      const sin = angle === 0 ? 0 : Math.sin(angle);
      const a = cos * pose[from + 3]!;
      const b = sin * pose[from + 3]!;
      const c = -sin * pose[from + 4]!;
      const d = cos * pose[from + 4]!;
      const parent = parents[bone]! * MATRIX_SIZE;
      if (parent < 0) {
        matrices[to] = a;
        matrices[to + 1] = b;
        matrices[to + 2] = c;
        matrices[to + 3] = d;
        matrices[to + 4] = x;
        matrices[to + 5] = y;
        continue;
      }
      const pa = matrices[parent]!;
      const pb = matrices[parent + 1]!;
      const pc = matrices[parent + 2]!;
      const pd = matrices[parent + 3]!;
      matrices[to] = pa * a + pc * b;
      matrices[to + 1] = pb * a + pd * b;
      matrices[to + 2] = pa * c + pc * d;
      matrices[to + 3] = pb * c + pd * d;
      // The parent's scale and turn apply to the child's shift too: under an unturned parent at x
      // 10 with scale 2, a child at x 5 lands at 20.
      matrices[to + 4] = pa * x + pc * y + matrices[parent + 4]!;
      matrices[to + 5] = pb * x + pd * y + matrices[parent + 5]!;
    }
  }

  private placePieces(): void {
    const { pieces, matrices, pose, shown } = this;
    const { slots, parents } = this.data;
    let from = parents.length * BONE_SIZE;
    // `from` moves on in the loop's head so that a slot without a picture is still counted. With 3
    // bones, the colours of slot 0 start at 15 and those of slot 1 at 19.
    for (let slot = 0; slot < slots.length; slot++, from += SLOT_SIZE) {
      const piece = pieces[slot]!;
      const picture = this.findPicture(slot, shown[slot]!);
      if (!picture) {
        piece.frame = null;
        continue;
      }
      const bone = slots[slot]!.bone * MATRIX_SIZE;
      const a = matrices[bone]!;
      const b = matrices[bone + 1]!;
      const c = matrices[bone + 2]!;
      const d = matrices[bone + 3]!;
      const [pa, pb, pc, pd, px, py] = picture.matrix;
      piece.frame = picture.frame;
      piece.a = a * pa + c * pb;
      piece.b = b * pa + d * pb;
      piece.c = a * pc + c * pd;
      piece.d = b * pc + d * pd;
      piece.x = a * px + c * py + matrices[bone + 4]!;
      piece.y = b * px + d * py + matrices[bone + 5]!;
      piece.red = pose[from]!;
      piece.green = pose[from + 1]!;
      piece.blue = pose[from + 2]!;
      piece.alpha = pose[from + 3]!;
    }
  }

  /**
   * The last lookup for each slot. A picture that was not found is remembered as well, and the
   * stored skin makes an entry outdated without any clearing.
   */
  private found: { skin: string; name: string; picture: SlotPicture | undefined }[] = [];

  /** Looks a slot's picture up only when it or the skin has changed. */
  private findPicture(slot: number, name: string | null): SlotPicture | undefined {
    if (name === null) return undefined;
    let found = this.found[slot];
    if (found?.name !== name || found.skin !== this.skinName) {
      const picture = this.data.findPicture(this.skinName, this.data.slots[slot]!.name, name);
      found = { skin: this.skinName, name, picture };
      this.found[slot] = found;
    }
    return found.picture;
  }
}
