import { PAGES } from '../../../expeditions/travelBook/pages.ts';
import { ExpeditionMissionLogic } from '../logics/ExpeditionMissionLogic.ts';
import type { MissionTypeRow } from '../MissionRecord.ts';

/** Journeys to other boards. Each is a page of the travel book, which says what it has of its own. */
export const expeditions: readonly MissionTypeRow[] = PAGES.flatMap(({ missionType, ...page }) =>
  missionType === undefined
    ? []
    : {
        kind: 'expedition',
        logic: ExpeditionMissionLogic,
        available: { level: 7 },
        duration: '1 day',
        sideBarJson: false,
        rewardShareId: 'bonus_world',
        rewardTitle: 'ExpeditionRewardWindow.title',
        rewardText: 'ExpeditionRewardWindow.description',
        name: page.id,
        ...page,
        type: missionType,
      },
);
