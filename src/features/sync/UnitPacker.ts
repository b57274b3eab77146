import { compactTime, expandTime } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { Base80 } from '../../framework/core/Base80.ts';
import type { PrizeUnit, UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { RecipesIndex } from '../../units/prizes/Recipes.ts';
import { PropertiesPacker } from './PropertiesPacker.ts';

/** A unit's record with its cell. */
export interface PlacedRecord extends UnitRecord {
  x: number;
  y: number;
  /** The family has no such stage in this version. */
  _unknown?: boolean;
  /** The unit as a text. */
  _compact?: string;
}

/** What is needed to write a unit whose text is known. */
export type PackedUnit = Pick<PlacedRecord, 'x' | 'y' | 'stage' | '_compact'>;

/** The letters of common fields; all others are written out. */
const ENCODE_KEYS: Readonly<Record<string, string>> = {
  ...{ amount: 'a', appearTime: 'A', changedLevels: 'c', code: 'C', extraMined: 'e', episode: 'E' },
  ...{ harvested: 'h', grounded: 'g', sinceLastHarvest: 'H', lastHarvested: 'i', level: 'l', limit: 'L' },
  ...{ mined: 'm', minTime: 'M', progress: 'p', prizesCount: 'P', points: 'q', pointsValue: 'Q' },
  ...{ recipe: 'r', seed: 'R', stage: 's', state: 'S', time: 't', timeToReady: 'T', unbuilt: 'u' },
  ...{ lockTime: 'k', value: 'v', pending: 'n' },
};
const DECODE_KEYS: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(ENCODE_KEYS).map(([field, letter]) => [letter, field]),
);

/** Written in whole minutes. */
const TIME_KEYS = new Set(['sinceLastHarvest', 'lastHarvested', 'timeToReady', 'lockTime', 'appearTime']);
/** Written in whole seconds. */
const SECONDS_KEYS = new Set(['time', 'limit']);
/** Whole numbers in short. */
const NUMBER_KEYS = new Set([
  ...[...TIME_KEYS, ...SECONDS_KEYS],
  ...['harvested', 'points', 'pointsValue', 'pending'],
]);
/** Lists of units. */
const LIST_KEYS = new Set(['prizes', 'extraPrizes']);
/** Behind a unit of a list that arrives locked. */
const LOCKED = '!';
const DISABLED_PROPERTIES = new Set(['x', 'y', 'stage', 'code', '_compact', '_unknown']);

/** The signs of the text itself. */
const SIGNS = /[,:{}[\]]/;
const HEAD = 3;
/** One unit, where it begins. */
const UNIT = /[^,:{}[\]]{3}(\{[^{}]*\})?(?![,:{}\]])/y;
/** No family has it, so the unit keeps its text. */
const UNREADABLE_STAGE = -1;

/** The units of a family as a text, which the server keeps. */
export const UnitPacker = {
  /** The highest stages first, then row by row. */
  compactUnits(units: readonly PackedUnit[], code: string): string {
    const sorted = [...units].sort((a, b) => b.stage - a.stage || a.y - b.y || a.x - b.x);
    const list = sorted.map((unit) => unit._compact ?? UnitPacker.compactUnit(unit as PlacedRecord, code));
    return PropertiesPacker.compactProperties(list.join(''), UnitPacker.splitUnits);
  },

  expandUnits(text: string, code: string): PlacedRecord[] {
    const list = PropertiesPacker.expandProperties(text, UnitPacker.splitUnits);
    return UnitPacker.splitUnits(list).map((unit) => ({
      ...UnitPacker.expandUnit(unit, code),
      _compact: unit,
    }));
  },

  compactUnit(record: PlacedRecord, code = record.code): string {
    const { x, y, stage } = record;
    if (![x, y, stage].every(Number.isInteger) || !code) throw new Error('Incorrect data');
    const properties = Object.entries(record).flatMap(([field, value]) => {
      const text = DISABLED_PROPERTIES.has(field) ? '' : writeValue(record, code, field, value);
      if (!text) return [];
      const key = compactKey(field, record, code);
      return [key.length > 1 ? `${key}:${text}` : key + text];
    });
    const head = [x, y, stage].map((number) => Base80.compactNumber(number)).join('');
    return properties.length > 0 ? `${head}{${properties.join(',')}}` : head;
  },

  expandUnit(text: string, code: string): PlacedRecord {
    const [x = 0, y = 0, digit = 0] = [...text.slice(0, HEAD)].map((digit) => Base80.expandNumber(digit));
    const stage = Number.isNaN(digit) ? UNREADABLE_STAGE : digit;
    const data = mirvane.families.getStage(code, stage);
    if (!data) return { x, y, stage, code, _unknown: true };
    const record: PlacedRecord = { x, y, stage, code };
    const properties = text.length > HEAD ? text.slice(HEAD + 1, -1).split(',') : [];
    for (const property of properties) {
      const [key = '', value] = property.includes(':')
        ? property.split(':')
        : [property.slice(0, 1), property.slice(1)];
      const field = DECODE_KEYS[key] ?? key;
      if (!value || DISABLED_PROPERTIES.has(field)) continue;
      const read = readValue(code, field, value);
      if (!Number.isNaN(read)) record[field] = read;
    }
    if (data.mineable) {
      record.state ??= 0;
      record.mined ??= 0;
    }
    if (data.buildable && record.time) record.unbuilt = true;
    return record;
  },

  /** Behind a damaged place the units go on with the next one that has properties. */
  splitUnits(list: string): string[] {
    const units: string[] = [];
    for (let start = 0; start + HEAD <= list.length; ) {
      UNIT.lastIndex = start;
      const unit = UNIT.exec(list)?.[0];
      const next = list.indexOf('{', start + HEAD + 1);
      const end = unit ? start + unit.length : next < 0 ? list.length : next - HEAD;
      const found = unit ?? mend(list.slice(start, end));
      if (found) units.push(found);
      start = end;
    }
    return units;
  },
};

const reportedKeys = new Set<string>();

/** Developers hear of a field that deserves a letter. */
function compactKey(field: string, record: PlacedRecord, code: string): string {
  const key = ENCODE_KEYS[field] ?? field;
  if (mirvane.config.debugMode && key.length > 2 && !reportedKeys.has(field)) {
    reportedKeys.add(field);
    throwAsync(`UnitPacker.compactKey is long - ${field}, unit - ${JSON.stringify(record)}, code - ${code}`);
  }
  return key;
}

/** The properties have no end: the last one may be anything. */
function mend(text: string): string {
  const head = text.slice(0, HEAD);
  if (SIGNS.test(head) || text[HEAD] !== '{') return '';
  const end = text.lastIndexOf(',');
  return end < 0 ? head : `${text.slice(0, end)}}`;
}

const isHero = (code: string) => mirvane.families.get(code)?.type === 'hero';

/** An empty text for what is not written. */
function writeValue(record: PlacedRecord, code: string, field: string, value: unknown): string {
  if (value === undefined || value === null || value === false) return '';
  if (field === 'unbuilt') return record.time ? '' : '1';
  const isUsual = value === 0 && (field === 'mined' || field === 'state');
  if (isUsual && mirvane.families.getStage(code, record.stage)?.mineable) return '';
  if (field === 'recipe' && isHero(code))
    return Base80.compactNumber(RecipesIndex.hero.get(String(value)) ?? 0);
  if (NUMBER_KEYS.has(field)) return Base80.compactNumber(toWhole(field, Number(value)));
  const text =
    LIST_KEYS.has(field) && Array.isArray(value)
      ? value.map(({ code, stage, lock }: PrizeUnit) => `${code}_${stage}${lock ? LOCKED : ''}`).join(';')
      : String(value);
  if (typeof value !== 'object' || LIST_KEYS.has(field)) if (!SIGNS.test(text)) return text;
  throwAsync(`No text for ${field} of ${code}`);
  return '';
}

function toWhole(field: string, value: number): number {
  // No text has numbers below 0: a time before the first one is that.
  if (TIME_KEYS.has(field)) return value && Math.max(1, compactTime(value));
  return SECONDS_KEYS.has(field) ? Math.ceil(value / 1000) : Math.round(value);
}

function readValue(code: string, field: string, text: string): unknown {
  if (field === 'recipe') {
    if (isHero(code)) return [...RecipesIndex.hero.keys()][Base80.expandNumber(text) || 0];
    // Some recipes have numbers for names.
    if (mirvane.families.get(code)?.type === 'fmhero') return text;
  }
  if (LIST_KEYS.has(field))
    return text.split(';').map((unit) => {
      const isLocked = unit.endsWith(LOCKED);
      const end = unit.lastIndexOf('_');
      const stage = Number(unit.slice(end + 1, isLocked ? -1 : undefined));
      return { code: unit.slice(0, end), stage, ...(isLocked && { lock: true }) };
    });
  if (!NUMBER_KEYS.has(field)) return /^\d+$/.test(text) ? Number(text) : text;
  const value = Base80.expandNumber(text);
  if (TIME_KEYS.has(field)) return expandTime(value);
  return SECONDS_KEYS.has(field) ? value * 1000 : value;
}
