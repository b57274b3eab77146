import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { InfoData } from '../../units/families/StageRecord.ts';
import type { Component } from './Component.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** What the panel says when no other component knows better. */
export class InfoComponent implements Component {
  readonly kind = 'InfoComponent';

  constructor(private readonly unit: Unit) {}

  getInfo(): UnitInfo {
    const { unit } = this;
    const data = unit.getData().info!;
    const { guide, guideOptions, description, season }: InfoData = data === true ? {} : data;
    return {
      title: mirvane.unitsLibrary.getUnitName(unit),
      ...(guide && { windowParameters: { unit, guideOptions } }),
      ...(description && { description }),
      ...(season !== undefined && this.getSeasonInfo(season)),
    };
  }

  /** Its own month leads to the collection; in any other it can only be sold. */
  private getSeasonInfo(month: number): UnitInfo {
    const { season } = this.unit.game;
    return season?.getCurrentSeason() === month
      ? { windowParameters: { season } }
      : { buttons: { sell: { unit: this.unit } } };
  }
}
