import { CURVES, type Curve } from '../../src/engine/skeleton/curves.ts';
import {
  type AnimationRecord,
  BONE_CHANNELS,
  type BoneChannel,
  type BoneRecord,
  type Keys,
  type PictureRecord,
  type SkeletonFile,
  type SlotChannel,
} from '../../src/engine/skeleton/format.ts';
import { valueAt } from '../../src/engine/skeleton/SkeletonData.ts';
import { boundsOf } from '../drawings/bounds.ts';
import type { Drawing } from '../drawings/Drawing.ts';
import { type Art, art, at, picture } from '../drawings/paint.ts';

/** What moves of a part, in the space of drawings: y downwards, angles clockwise. */
export type Channel = BoneChannel | SlotChannel;

/** A value from this time on, and how it passes to the next. */
export type Key = readonly [time: number, value: number, curve?: Curve];

/** One number of one part over time, or the pictures that the part shows. Moves of one channel add up. */
export type Move =
  | { part: string; channel: Channel; keys: readonly Key[] }
  | { part: string; pictures: readonly (readonly [time: number, picture: string | null])[] };

/** Moves come alone, in lists and in lists of lists; they may depend on how long the whole lasts. */
export type Moves = Move | ((duration: number) => Moves) | Moves[];

export interface Movement {
  duration: number;
  /** Seconds in which the pose before passes into this one. */
  mix?: number;
  moves: Moves[];
}

/** So many seconds of movement. */
export const movement = (duration: number, ...moves: Moves[]): Movement => ({ duration, moves });

/** The same, taking over softly from whatever was played before. */
export const softly = (duration: number, ...moves: Moves[]): Movement => ({ duration, mix: 0.18, moves });

export interface Part {
  /** The part that carries this one along; the whole when not given. */
  on?: string;
  /** Its joint in the whole picture. The art counts from there and turns around it. */
  at?: readonly [x: number, y: number];
  /** One picture or several by name, of which the first is shown at rest. */
  art?: Art | { [picture: string]: Art };
  turn?: number;
  scale?: number | readonly [x: number, y: number];
  opacity?: number;
  /** Shines: brightens what lies behind. */
  light?: boolean;
  /** Nothing is shown before a movement picks a picture. */
  hidden?: boolean;
}

/** A figure of parts, each drawn over those before it, and how it moves. */
export interface Rig {
  size: readonly [width: number, height: number];
  /** Where (0, 0) lies: in the middle, at the middle of the lower edge, or here from the upper left. */
  origin?: 'center' | 'foot' | readonly [x: number, y: number];
  parts: Record<string, Part>;
  /** Other art for some parts, by skin and part. */
  skins?: Record<string, Record<string, Art>>;
  animations: Record<string, Movement>;
}

/** Puts the parts of another rig onto a part of this one, with their origin at the given place. */
export function mounted(
  on: string,
  [x, y]: readonly [number, number],
  parts: Record<string, Part>,
): Record<string, Part> {
  return Object.fromEntries(
    Object.entries(parts).map(([name, part]): [string, Part] => {
      const [ownX, ownY] = part.at ?? [0, 0];
      return [name, { ...part, on: part.on ?? on, at: [x + ownX, y + ownY] }];
    }),
  );
}

export interface SkeletonSet {
  /** A bundle listed in content/bundles.ts, or a new virtual one when `injectTo` is given. */
  bundle: string;
  injectTo?: string[];
  skeletons: Record<string, Rig>;
}

const REST = 'rest';
const isMultiplied = (channel: Channel) =>
  channel.startsWith('scale') || !(BONE_CHANNELS as readonly string[]).includes(channel);

/** Turns a rig into the skeleton's file and the pictures that it needs, by region. */
export function makeSkeleton(
  name: string,
  rig: Rig,
): { file: SkeletonFile; pictures: Record<string, Drawing> } {
  const { size, origin = 'center', parts, skins = {}, animations } = rig;
  const pictures: Record<string, Drawing> = {};
  /** The picture is as large as the art, with its joint in the middle. */
  const draw = (region: string, content: Art): PictureRecord => {
    const { left, top, right, bottom } = boundsOf(art(content));
    // Large curves may bulge a little out of the box.
    const [x, y] = [Math.max(-left, right), Math.max(-top, bottom)].map((far) => Math.ceil(far * 1.02) + 2);
    pictures[`${name}/${region}`] = picture(x! * 2, y! * 2, at(x!, y!, content));
    return { region: `${name}/${region}` };
  };
  const partOf = (part: string, user: string): Part => {
    if (!parts[part]) throw new Error(`${name}: ${user} names the part "${part}", which it does not have`);
    return parts[part];
  };

  const bones: BoneRecord[] = [];
  const [width, height] = size;
  const [left, top] =
    origin === 'center' ? [width / 2, height / 2] : origin === 'foot' ? [width / 2, height] : origin;
  const middle = [width / 2 - left, height / 2 - top] as const;
  const addBone = (part: string, carried: string[] = []) => {
    if (bones.some((bone) => bone.name === part)) return;
    if (carried.includes(part)) throw new Error(`${name}: "${part}" carries itself`);
    const { on, at: [x, y] = [0, 0], turn, scale } = partOf(part, 'a part');
    if (on) addBone(on, [...carried, part]);
    const [baseX, baseY] = on ? (partOf(on, `"${part}"`).at ?? [0, 0]) : middle;
    const [scaleX, scaleY] = typeof scale === 'object' ? scale : [scale, scale];
    bones.push({
      name: part,
      parent: on,
      x: x - baseX,
      y: baseY - y,
      rotation: turn,
      scaleX,
      scaleY,
    });
  };
  for (const part of Object.keys(parts)) addBone(part);

  const file: SkeletonFile = {
    skeleton: { width, height },
    bones,
    slots: [],
    skins: { default: {} },
    animations: {},
  };
  for (const [part, { art, opacity, light, hidden }] of Object.entries(parts)) {
    if (!art) continue;
    const byName = typeof art === 'object' && !Array.isArray(art) ? art : { [REST]: art };
    file.slots.push({
      name: part,
      bone: part,
      picture: hidden ? undefined : Object.keys(byName)[0],
      alpha: opacity,
      additive: light || undefined,
    });
    file.skins.default![part] = Object.fromEntries(
      Object.entries(byName).map(([picture, each]) => [
        picture,
        draw(picture === REST ? part : `${part}.${picture}`, each),
      ]),
    );
  }
  for (const [skin, changed] of Object.entries(skins))
    file.skins[skin] = Object.fromEntries(
      Object.entries(changed).map(([part, art]) => {
        const first = Object.keys(file.skins.default![part] ?? {})[0] ?? REST;
        // Skins that show the same share its picture.
        const owner = Object.keys(skins).find((other) => skins[other]![part] === art)!;
        return [part, { [first]: draw(`${owner}.${part}`, art) }];
      }),
    );
  for (const [animation, record] of Object.entries(animations))
    file.animations[animation] = compile(record, (part) => partOf(part, `"${animation}"`));
  return { file, pictures };
}

function flatten(moves: Moves, duration: number): Move[] {
  if (Array.isArray(moves)) return moves.flatMap((each) => flatten(each, duration));
  return typeof moves === 'function' ? flatten(moves(duration), duration) : [moves];
}

/** The names of all parts that take part in these movements. */
export const partsMovedBy = (animations: Record<string, Movement>): Set<string> =>
  new Set(
    Object.values(animations).flatMap(({ moves, duration }) =>
      flatten(moves, duration).map(({ part }) => part),
    ),
  );

const round = (value: number) => Math.round(value * 1000) / 1000;

const toKeys = (keys: readonly Key[], sign = 1): Keys =>
  keys.flatMap(([time, value, curve = 'linear']) => [
    round(time),
    round(value * sign) || 0,
    CURVES.findIndex(([name]) => name === curve),
  ]);

const STEP = 1 / 20;

/** Leaves out the samples that lie on the line between others. */
function straighten(samples: readonly [time: number, value: number][], tolerance: number) {
  const kept = [samples[0]!];
  let from = 0;
  for (let to = 2; to < samples.length; to++) {
    const [[startTime, start], [endTime, end]] = [samples[from]!, samples[to]!];
    const slope = (end - start) / (endTime - startTime);
    const isStraight = samples
      .slice(from + 1, to)
      .every(([time, value]) => Math.abs(start + (time - startTime) * slope - value) <= tolerance);
    if (isStraight) continue;
    from = to - 1;
    kept.push(samples[from]!);
  }
  return samples.length > 1 ? [...kept, samples.at(-1)!] : kept;
}

/** Several moves of one number become one, sampled: shifts add up, scales multiply. */
function join(all: Keys[], channel: Channel, duration: number): Keys {
  if (all.length === 1) return all[0]!;
  const lists = all.map((keys) => Float32Array.from(keys));
  const steps = Math.ceil(duration / STEP);
  const samples = Array.from({ length: steps + 1 }, (_, step): [number, number] => {
    const time = (step / steps) * duration;
    const values = lists.map((keys) => valueAt(keys, time));
    const value = isMultiplied(channel)
      ? values.reduce((product, each) => product * each, 1)
      : values.reduce((sum, each) => sum + each, 0);
    return [round(time), round(value)];
  });
  return straighten(samples, isMultiplied(channel) ? 0.0015 : 0.1).flatMap(([time, value]) => [
    time,
    value,
    0,
  ]);
}

function compile({ duration, mix, moves }: Movement, check: (part: string) => unknown): AnimationRecord {
  const record: AnimationRecord = { duration, mix, bones: {}, slots: {} };
  const channels = new Map<string, { part: string; channel: Channel; all: Keys[] }>();
  for (const move of flatten(moves, duration)) {
    check(move.part);
    if ('pictures' in move) {
      record.slots![move.part] = {
        ...record.slots![move.part],
        pictures: move.pictures.map(([time, picture]) => [round(time), picture]),
      };
      continue;
    }
    const { part, channel, keys } = move;
    const id = `${part} ${channel}`;
    const entry = channels.get(id) ?? { part, channel, all: [] };
    channels.set(id, entry);
    const sorted = [...keys].sort((a, b) => a[0] - b[0]);
    entry.all.push(toKeys(sorted, channel === 'y' ? -1 : 1));
  }
  for (const { part, channel, all } of channels.values()) {
    const target = (BONE_CHANNELS as readonly string[]).includes(channel) ? record.bones! : record.slots!;
    target[part] = { ...target[part], [channel]: join(all, channel, duration) };
  }
  return record;
}
