import { type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';

const STOPPED = [missionTypes.TYPE_DRAGONIA2_EXPEDITION];

/** Missions of the family that this game does not have. Stored ones are kept as they are. */
export function StopZelvoraMissions(missions: { remove(type: MissionType): void }): void {
  for (const type of STOPPED) missions.remove(type);
}
