import { throwAsync } from '../../engine/util/throwAsync.ts';
import { mirvane } from '../../mirvane.ts';
import { FormatTimePeriod } from '../core/FormatTimePeriod.ts';
import type { MissionType } from '../core/missionTypes.ts';
import { isRecord } from '../core/storage/RecordFields.ts';
import { toAmount } from '../core/user/readAmount.ts';

/** What a reward is worth, and what else its type needs to know. */
export interface RewardValue {
  amount?: number;
  /** A unit. */
  code?: string;
  stage?: number;
  pointsValue?: number;
  /** A booster. */
  id?: string;
  /** A key. */
  name?: string;
  /** A cup. */
  type?: string;
  missionType?: MissionType;
  /** A period. */
  title?: string;
  /** Milliseconds. */
  time?: number;
  /** The worker who comes with the subscription. */
  subscription?: boolean;
}

// Rewards also come from servers and stored records: what they hold is made sure of here.

/** Reports what is no amount, and counts it as nothing. */
function readNumber(type: string, value: unknown): number {
  const amount = toAmount(value ?? 0);
  if (amount === undefined) throwAsync(`RewardTypes.${type} - ${value}`);
  return amount ?? 0;
}

/** "50" for 50 of it. */
export function readPlain(type: string, value: unknown): RewardValue {
  return { amount: readNumber(type, value) };
}

/** A record with its amount. */
export function readRecord(type: string, value: unknown): RewardValue {
  return isRecord(value) ? { ...value, amount: readNumber(type, value.amount) } : { amount: 0 };
}

/** Anything true stands for one. */
export function readOne(type: string, value: unknown): RewardValue {
  if (!isRecord(value)) return { amount: value ? 1 : 0 };
  return readRecord(type, { ...value, amount: value.amount ?? 1 });
}

export function readUnit(type: string, value: unknown): RewardValue {
  const unit = readOne(type, value);
  if (mirvane.families.getStage(unit.code ?? '', Number(unit.stage))) return unit;
  throwAsync(`RewardTypes.${type} - ${unit.code} ${unit.stage}`);
  return { ...unit, amount: 0 };
}

/** "3 day", its milliseconds, or what was made of them before. */
export function readPeriod(type: string, value: unknown): RewardValue {
  if (isRecord(value) && value.subscription) return value;
  const period = isRecord(value) ? value : FormatTimePeriod(value as string | number);
  return { ...period, time: readNumber(type, period.time) };
}
