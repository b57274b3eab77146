/*
 * Lets the player finish an unbuilt unit by paying energy. The record settles at the start whether
 * it is still unbuilt, the info offers the button, and create pays, changes the state and then
 * tells the view and the unit.
 */
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import type { UnitInfo } from './UnitInfo.ts';

const STATE_UNBUILT = 0;
const STATE_BUILT = 1;

/** The unit is finished at once, for energy. */
export class Creatable implements Component {
  readonly kind = 'Creatable';
  state: number;
  onCompletion: () => void = () => {};
  onHideDetails: () => void = () => {};
  onShowDetails: () => void = () => {};

  constructor(
    private readonly unit: Unit,
    { state, unbuilt }: UnitRecord,
  ) {
    // A saved state outranks unbuilt: state 1 with unbuilt true counts as built.
    const isUnbuilt = state === undefined ? unbuilt : state === STATE_UNBUILT;
    this.state = isUnbuilt ? STATE_UNBUILT : STATE_BUILT;
    unit.onInfoOpened = () => this.onHideDetails();
    unit.onInfoClosed = (hasAction) => {
      if (!hasAction) this.onShowDetails();
    };
  }

  save(record: UnitRecord): void {
    if (!this.isCompleted()) record.state = this.state;
  }

  isCompleted(): boolean {
    return this.state === STATE_BUILT;
  }

  private getEnergy(): number {
    return this.unit.getData().creatable!.energy;
  }

  create(): void {
    const { unit } = this;
    if (this.isCompleted()) return;
    // Nothing has changed up to here, so a refusal leaves the unit unbuilt and just brings its
    // details back.
    if (!gameOf(unit).useEnergy(this.getEnergy(), unit)) {
      this.onShowDetails();
      return;
    }
    // Set before the callbacks and the save, so they find the unit completed and a second call of
    // create returns at the top.
    this.state = STATE_BUILT;
    this.onHideDetails();
    this.onCompletion();
    unit.completeBuilding();
    unit.save();
  }

  getInfo(): UnitInfo | undefined {
    if (this.isCompleted()) return undefined;
    return {
      title: 'Creatable.info.title',
      buttons: { create: { action: () => this.create(), energy: this.getEnergy() } },
    };
  }
}
