import type { Mission } from '../../features/missions/Mission.ts';
import type { MissionEvent, MissionLogic } from '../../features/missions/MissionLogic.ts';

/** Won levels bring what a small game is paid with. Its last piece completes the mission, whatever becomes of its window. */
export abstract class MissionGameLogic implements MissionLogic {
  constructor(protected readonly mission: Mission) {}

  abstract isFinished(): boolean;

  processEvent({ amount }: MissionEvent): void {
    this.mission.updateCurrency(amount);
  }

  /** The page was closed before the player had seen the end. */
  onAdded(): void {
    this.checkIfComplete();
  }

  onUpdateMission(): void {
    this.checkIfComplete();
  }

  private checkIfComplete(): void {
    if (this.isFinished()) this.mission.complete();
  }
}
