import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Component } from './Component.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** From this level of the game on the panel leads to the collection. */
const LIBRARY_LEVEL = 3;

/** A piece of a hero; at the last stage the hero himself, whom the collection knows as long as he is on the board. */
export class HeroItem implements Component {
  readonly kind = 'HeroItem';

  constructor(private readonly unit: Unit) {
    if (this.isHero()) mirvane.unitsLibrary.addHero(unit);
  }

  static IsHero(unit: Unit): boolean {
    return unit.findComponent('HeroItem')?.isHero() ?? false;
  }

  isHero(): boolean {
    return this.unit.isLast();
  }

  getInfo(): UnitInfo | undefined {
    const { unit } = this;
    const { meta, user, unitsLibrary } = mirvane;
    if (this.isHero() || meta.isFocused() || user.level + 1 < LIBRARY_LEVEL) return undefined;
    return { title: unitsLibrary.getUnitName(unit), windowParameters: { unitsLibrary: true, unit } };
  }

  destructor(): void {
    if (this.isHero()) mirvane.unitsLibrary.removeHero(this.unit);
  }
}
