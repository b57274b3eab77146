/*
 * Offers the player a choice of landmarks to put on this spot, or a guide window while there is
 * none to deploy.
 */
import type { Unit } from '../../map2d/Unit.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** Keeps a place free for a landmark. */
export class LandmarkSpot implements Component {
  readonly kind = 'LandmarkSpot';

  constructor(private readonly unit: Unit) {}

  /** A landmark is built here. */
  onRemove(): void {
    this.unit.onRemove();
  }

  getInfo(): UnitInfo {
    const { unit } = this;
    const { landmarks } = gameOf(unit);
    // The list is read anew at each call, so the build button appears as soon as a landmark can be
    // deployed.
    if (landmarks.listDeployable().length === 0)
      return { title: unit, windowParameters: { guideOptions: { name: 'LandmarkGuideWindow' } } };
    const action = () => landmarks.displayChoice(unit);
    return { title: unit, buttons: { build: { text: 'Landmark.Replace', action } } };
  }
}
