import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { compactTime, expandTime, parseInterval } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';

/** The work at the unit on a cell, and when it began. */
export interface Job {
  unit: Point;
  start: number;
  /** Milliseconds; otherwise the unit says how long it takes. */
  duration?: number;
}

export interface WorkersRecord {
  jobs: readonly Job[];
  bonusWorkerEnd: number | undefined;
}

const CELL = /^(\d+)_(\d+)$/;

/** Jobs stand under their cells, as "x_y": seconds since the zero date. Records of old have a list of workers. */
export function readWorkers(stored: unknown): WorkersRecord | undefined {
  if (!isRecord(stored)) return undefined;
  const { bw, bonusWorkerEnd, regular } = stored;
  const jobs = Array.isArray(regular) ? regular.flatMap(readJob) : [];
  for (const [key, value] of Object.entries(stored)) {
    const cell = CELL.exec(key);
    const start = readTime(value);
    if (cell && start) jobs.push({ unit: { x: Number(cell[1]), y: Number(cell[2]) }, start });
  }
  return { jobs, bonusWorkerEnd: readTime(bw) || readTime(bonusWorkerEnd) || undefined };
}

/** 0 where there is none. */
function readTime(value: unknown): number {
  return typeof value === 'number' ? expandTime(value, { seconds: true }) : 0;
}

function readJob(stored: unknown): Job[] {
  if (!isRecord(stored) || !isRecord(stored.unit)) return [];
  const { x, y } = stored.unit;
  const start = readTime(stored.start);
  if (typeof x !== 'number' || typeof y !== 'number' || !start) return [];
  const { duration } = stored;
  const milliseconds = typeof duration === 'string' ? parseInterval(duration) : Number(duration);
  return [{ unit: { x, y }, start, ...(milliseconds >= 0 && { duration: milliseconds }) }];
}

/** The bonus worker of the main board stays longer, though no board is played. */
export function extendStoredBonus(period: number): void {
  const stored = DataLoader.load(DataLoaderTypes.WORKERS);
  const end = Math.max(readWorkers(stored)?.bonusWorkerEnd ?? 0, host.now()) + period;
  const bw = compactTime(end, { seconds: true });
  DataLoader.save(DataLoaderTypes.WORKERS, { ...(isRecord(stored) && stored), bw });
  mirvane.synchronizer?.addUpdateTask('workers');
}
