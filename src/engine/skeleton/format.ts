/**
 * A skeleton's file: bones that carry each other, pictures that hang on them, and what moves when. Lengths are
 * points, the origin is the middle of the declared size, y points up, angles are degrees and clockwise.
 */
export interface SkeletonFile {
  skeleton: { width: number; height: number };
  /** A bone stands after the one that carries it. */
  bones: BoneRecord[];
  /** Places for pictures, from back to front. */
  slots: SlotRecord[];
  /** By skin, slot and picture name. The skin "default" helps out where another one lacks a picture. */
  skins: Record<string, Record<string, Record<string, PictureRecord>>>;
  animations: Record<string, AnimationRecord>;
}

export interface BoneRecord {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface SlotRecord {
  name: string;
  bone: string;
  /** The picture that it shows at rest; none when not given. */
  picture?: string;
  /** At rest, 0 to 1. */
  alpha?: number;
  /** Brightens what lies behind it. */
  additive?: boolean;
}

/** A region of the bundle's atlas. Its centre lies at the given place on the bone. */
export interface PictureRecord {
  region: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}

/** What moves on a bone: shifts and turns are added to its rest, scales multiply it. */
export const BONE_CHANNELS = ['x', 'y', 'rotation', 'scaleX', 'scaleY'] as const;
/** What changes in a slot; each multiplies its rest. */
export const SLOT_CHANNELS = ['red', 'green', 'blue', 'alpha'] as const;

export type BoneChannel = (typeof BONE_CHANNELS)[number];
export type SlotChannel = (typeof SLOT_CHANNELS)[number];

/** [time, value, curve to the next key] again and again, in ascending order of time; see `CURVES`. */
export type Keys = number[];

export interface AnimationRecord {
  /** Seconds. Keys may lie outside, so that a loop can begin in the middle of a swing. */
  duration: number;
  /** Seconds in which the pose before passes into this animation. */
  mix?: number;
  bones?: Record<string, Partial<Record<BoneChannel, Keys>>>;
  slots?: Record<string, Partial<Record<SlotChannel, Keys>> & { pictures?: [number, string | null][] }>;
}
