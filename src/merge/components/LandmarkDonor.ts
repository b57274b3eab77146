import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { UnitsLibrary } from '../library/UnitsLibrary.ts';
import type { Component, Greeting } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** The heroes of a board who bring landmarks. */
export interface Donors {
  /** The player is told of them once this block is open. */
  fog: string;
  /** The stage of the landmark, by the hero's family. */
  landmarks: Readonly<Record<string, number>>;
}

/** A hero who builds a landmark at home as soon as he is finished. */
export class LandmarkDonor implements Component {
  readonly kind = 'LandmarkDonor';
  /** How many new stages of each family the player has not seen in their window yet. */
  static readonly pendingStages = new Map<string, number>();
  /** It was given, and the player has yet to see it. */
  private gift: UnitReference | undefined;

  constructor(
    private readonly unit: Unit,
    { pending }: UnitRecord,
  ) {
    if (!pending) return;
    this.gift = LandmarkDonor.GetDonorLandmark(unit.code);
    const game = gameOf(unit);
    // By then he stands on his cell.
    game.setTimeout(() => game.unitGreeter.addGreeter(unit), 0);
  }

  save(record: UnitRecord): void {
    if (this.gift) record.pending = 1;
  }

  static GetDonorLandmark(code: string): UnitReference | undefined {
    const stage = mirvane.travelBook.getCurrentPage().board.donors?.landmarks[code];
    return stage === undefined ? undefined : { code: 'landmark', stage };
  }

  /** The last stages of the families of this board that can still bring a landmark. */
  static GetCurrentDonorUnits(): UnitReference[] {
    const { travelBook, unitsLibrary } = mirvane;
    const codes = Object.keys(travelBook.getCurrentPage().board.donors?.landmarks ?? {});
    return codes
      .map((code) => UnitsLibrary.ListByCode(code).at(-1)!)
      .filter(
        (last) =>
          ![last, LandmarkDonor.GetDonorLandmark(last.code)!].some((unit) => unitsLibrary.isOpened(unit)),
      );
  }

  /** The landmark is the player's in the turn in which the hero is finished. */
  onAvailable(): void {
    const { unit } = this;
    const landmark = LandmarkDonor.GetDonorLandmark(unit.code);
    if (!landmark || !unit.isLast() || mirvane.unitsLibrary.isOpened(landmark)) return;
    mirvane.unitsLibrary.openUnit(landmark);
    logEvent(`${EVENTS.LANDMARKS.OPEN}${landmark.stage}`);
    this.gift = landmark;
    unit.save();
  }

  getGreeting(): Greeting {
    return (done) => this.greet(done);
  }

  private greet(done: () => void): void {
    const { unit, gift } = this;
    const { code, stage } = unit;
    const { pendingStages } = LandmarkDonor;
    const { meta, sideBar, unitsLibrary } = mirvane;
    const landmark = LandmarkDonor.GetDonorLandmark(code);
    if (gift) {
      pendingStages.delete(code);
      const finish = () => {
        this.gift = undefined;
        unit.save();
        done();
      };
      meta.openWindow(finish, () => openRewards({ units: [gift] }, { toMainWorld: true }));
    } else {
      if (landmark && !unitsLibrary.isOpened(landmark) && unitsLibrary.getLastOpenStage(code) === stage)
        pendingStages.set(code, (pendingStages.get(code) ?? 0) + 1);
      done();
    }
    sideBar.resetByClassName('LandmarkDonorIcon');
  }
}
