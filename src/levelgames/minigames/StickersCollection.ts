import { MissionGame } from './MissionGame.ts';
import { MissionGameLogic } from './MissionGameLogic.ts';

/** An album. Whoever opens it glues in all that he has. */
export class StickersCollection extends MissionGame {
  /** Stickers of a full album. */
  static readonly GEMS = 25;

  open(): void {
    const inHand = this.getCurrency();
    if (inHand > 0) {
      this.mission.updateCurrency(-inHand);
      this.mission.update(inHand);
    }
    if (this.isFinished()) this.finish();
  }

  isFinished(): boolean {
    return this.getResult() >= StickersCollection.GEMS;
  }
}

/** Won levels bring stickers. */
export class StickersCollectionLogic extends MissionGameLogic {
  isFinished(): boolean {
    return this.mission.result >= StickersCollection.GEMS;
  }

  isMinigameReadyToFinish(): boolean {
    return this.mission.result + (this.mission.currency ?? 0) >= StickersCollection.GEMS;
  }
}
