import { openRewards } from '../../../framework/rewards/openRewards.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';

/** The player has paid for the ticket: it is his, and he sees it. */
export function showTicket(logic: PassMissionLogic): void {
  logic.setPremium();
  openRewards({ battlePass: { missionType: logic.type } });
}
