import type { MissionOpener, MissionTypeRow } from '../MissionRecord.ts';

/** One window announces the mission, explains it while it runs, and shows its end. */
export function seenIn(window: MissionOpener): Pick<MissionTypeRow, 'startWindow' | 'view' | 'finishWindow'> {
  return { startWindow: window, view: window, finishWindow: window };
}
