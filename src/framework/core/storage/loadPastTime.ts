import { host } from '../../../engine/host.ts';
import { DataLoader } from './DataLoader.ts';

/**
 * When something last happened, 0 if never. A time to come, because the clock was set back, counts as now; it is put
 * on record so, that whoever waits from then on does not wait for ever.
 */
export function loadPastTime(key: string): number {
  const time = Number(DataLoader.load(key)) || 0;
  const now = host.now();
  if (time <= now) return time;
  DataLoader.save(key, now);
  return now;
}
