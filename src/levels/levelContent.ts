import { hashCode32 } from '../engine/util/numbers.ts';

/** What a level is made of. The game on the board reads what the board's text and its records mean. */
export interface LevelContent {
  episodeNo?: number | string;
  levelNo?: number;
  version?: number;
  /** What it needs besides the bundle of its episode. */
  bundles?: readonly string[];
  map?: readonly string[];
  terrains?: readonly string[];
  visibleBox?: unknown;
  regions?: Record<string, unknown>;
  decorators?: unknown;
  field?: unknown;
  [member: string]: unknown;
}

/** A level, or its versions. */
export type LevelEntry = LevelContent | LevelContent[];

/** The data "levels" of an episode's bundle. */
export type LevelsData = LevelEntry[] | { levels: LevelEntry[]; debug?: boolean };

/** What says nothing of how the level plays. */
const IGNORED = new Set([
  'episodeNo',
  'levelNo',
  'version',
  'hard',
  'paint',
  'extra',
  'gold',
  'hash',
  'hashes',
  'comments',
  'translate',
  'definitions',
  'bundles',
]);

function essence(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(essence);
  if (typeof value !== 'object' || value === null) return value;
  const members = Object.entries(value).filter(([name]) => !IGNORED.has(name));
  return members.sort(([a], [b]) => (a < b ? -1 : 1)).map(([name, member]) => [name, essence(member)]);
}

/** The same for the same content on every device. */
export function hashContent(content: LevelContent): string {
  return (hashCode32(JSON.stringify(essence(content))) >>> 0).toString(16);
}
