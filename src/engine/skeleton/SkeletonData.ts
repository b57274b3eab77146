import type { SpriteFrame } from '../frames.ts';
import { CURVES } from './curves.ts';
import {
  type AnimationRecord,
  BONE_CHANNELS,
  type BoneRecord,
  type Keys,
  type PictureRecord,
  type SkeletonFile,
  SLOT_CHANNELS,
} from './format.ts';
import type { Regions } from './regions.ts';

/** A pose is one list of numbers: five for each bone, then four for each slot, in the order of the channels. */
export const BONE_SIZE = BONE_CHANNELS.length;
export const SLOT_SIZE = SLOT_CHANNELS.length;

/** One number of the pose over time. */
export interface Timeline {
  /** Its place in the pose. */
  index: number;
  /** Scales, colours and opacities multiply the rest, all others are added to it. */
  multiplies: boolean;
  keys: Float32Array;
}

/** Which picture a slot shows from when on. */
interface PictureTimeline {
  slot: number;
  keys: readonly [time: number, picture: string | null][];
}

export interface Animation {
  name: string;
  duration: number;
  mix: number;
  timelines: readonly Timeline[];
  pictures: readonly PictureTimeline[];
}

/** A picture with the way from its frame's own space into the bone's. */
export interface SlotPicture {
  frame: SpriteFrame;
  matrix: readonly [a: number, b: number, c: number, d: number, x: number, y: number];
}

export interface Slot {
  name: string;
  bone: number;
  picture: string | null;
  additive: boolean;
}

type Skin = ReadonlyMap<string, ReadonlyMap<string, SlotPicture>>;

const RADIANS = Math.PI / 180;
const KEY_SIZE = 3;

/** The value of a timeline's keys at a moment. */
export function valueAt(keys: Float32Array, time: number): number {
  const last = keys.length - KEY_SIZE;
  let at = 0;
  while (at < last && keys[at + KEY_SIZE]! <= time) at += KEY_SIZE;
  const value = keys[at + 1]!;
  const start = keys[at]!;
  if (at === last || time <= start) return value;
  const part = (time - start) / (keys[at + KEY_SIZE]! - start);
  return value + (keys[at + KEY_SIZE + 1]! - value) * CURVES[keys[at + 2]!]![1](part);
}

/** A skeleton ready to play, shared by all nodes that show it. */
export class SkeletonData {
  /** For each bone the one that carries it, -1 for none. */
  readonly parents: Int16Array;
  readonly slots: readonly Slot[];
  readonly rest: Float32Array;
  readonly animations: ReadonlyMap<string, Animation>;
  readonly skins: ReadonlyMap<string, Skin>;

  /** `scale` enlarges the whole, pictures included; `density` is the size of the pictures to the file's points. */
  constructor(file: SkeletonFile, regions: Regions, scale = 1, density = 1) {
    const lengths = scale * density;
    const bones = new Map(file.bones.map(({ name }, index) => [name, index]));
    const boneOf = (name: string) => {
      const index = bones.get(name);
      if (index === undefined) throw new Error(`There is no bone ${name}`);
      return index;
    };
    this.parents = Int16Array.from(file.bones, ({ name, parent }, index) => {
      if (parent === undefined) return -1;
      if (boneOf(parent) >= index) throw new Error(`The bone ${name} stands before ${parent}`);
      return boneOf(parent);
    });
    this.slots = file.slots.map(({ name, bone, picture = null, additive = false }) => ({
      name,
      bone: boneOf(bone),
      picture,
      additive,
    }));
    this.rest = Float32Array.from([
      ...file.bones.flatMap((bone) => restOf(bone, lengths)),
      ...file.slots.flatMap(({ alpha = 1 }) => [1, 1, 1, alpha]),
    ]);
    const slots = new Map(file.slots.map(({ name }, index) => [name, index]));
    const slotsStart = file.bones.length * BONE_SIZE;
    this.animations = new Map(
      Object.entries(file.animations).map(([name, record]) => [
        name,
        readAnimation(name, record, lengths, boneOf, slots, slotsStart),
      ]),
    );
    this.skins = new Map(
      Object.entries(file.skins).map(([name, skin]) => [
        name,
        new Map(
          Object.entries(skin).map(([slot, pictures]) => [
            slot,
            readPictures(pictures, regions, scale, lengths),
          ]),
        ),
      ]),
    );
  }

  findPicture(skin: string, slot: string, picture: string): SlotPicture | undefined {
    return (
      this.skins.get(skin)?.get(slot)?.get(picture) ?? this.skins.get('default')?.get(slot)?.get(picture)
    );
  }
}

function restOf({ x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 }: BoneRecord, lengths: number) {
  return [x * lengths, y * lengths, rotation, scaleX, scaleY];
}

function readAnimation(
  name: string,
  { duration, mix = 0, bones = {}, slots = {} }: AnimationRecord,
  lengths: number,
  boneOf: (name: string) => number,
  slotIndices: ReadonlyMap<string, number>,
  slotsStart: number,
): Animation {
  const timelines: Timeline[] = [];
  const pictures: PictureTimeline[] = [];
  const add = (index: number, multiplies: boolean, keys: Keys | undefined, factor = 1) => {
    if (!keys) return;
    const own = Float32Array.from(keys, (value, at) => (at % KEY_SIZE === 1 ? value * factor : value));
    timelines.push({ index, multiplies, keys: own });
  };
  for (const [bone, channels] of Object.entries(bones)) {
    const start = boneOf(bone) * BONE_SIZE;
    BONE_CHANNELS.forEach((channel, at) => {
      const isLength = channel === 'x' || channel === 'y';
      add(start + at, channel.startsWith('scale'), channels[channel], isLength ? lengths : 1);
    });
  }
  for (const [slot, channels] of Object.entries(slots)) {
    const index = slotIndices.get(slot);
    if (index === undefined) throw new Error(`There is no slot ${slot}`);
    SLOT_CHANNELS.forEach((channel, at) => {
      add(slotsStart + index * SLOT_SIZE + at, true, channels[channel]);
    });
    if (channels.pictures) pictures.push({ slot: index, keys: channels.pictures });
  }
  return { name, duration, mix, timelines, pictures };
}

/** Pictures whose region is not there are left out. */
function readPictures(
  records: Record<string, PictureRecord>,
  regions: Regions,
  scale: number,
  lengths: number,
): ReadonlyMap<string, SlotPicture> {
  const pictures = new Map<string, SlotPicture>();
  for (const [name, { region, x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 }] of Object.entries(
    records,
  )) {
    const frame = regions.get(region);
    if (!frame) continue;
    const cos = Math.cos(-rotation * RADIANS);
    const sin = Math.sin(-rotation * RADIANS);
    const [a, b, c, d] = [
      cos * scaleX * scale,
      sin * scaleX * scale,
      -sin * scaleY * scale,
      cos * scaleY * scale,
    ];
    const { width, height } = frame.originalSize;
    const left = x * lengths - (a * width + c * height) / 2;
    const low = y * lengths - (b * width + d * height) / 2;
    pictures.set(name, { frame, matrix: [a, b, c, d, left, low] });
  }
  return pictures;
}
