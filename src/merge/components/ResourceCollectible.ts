import { url } from '../../boot/resources/links.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** The piece needs this long to jump into the building. */
const JUMP = 500;

/** The finished piece of a material: a tap brings it to the building that is made of it. */
export class ResourceCollectible implements Component {
  readonly kind = 'ResourceCollectible';

  constructor(private readonly unit: Unit) {}

  /** Takes the picture into the building. */
  onCollection(_building: Unit): void {
    this.unit.onRemove();
  }

  getResourceTarget(): Unit | undefined {
    return gameOf(this.unit).getTargetUnit(this.unit);
  }

  handleClick(): boolean {
    const target = this.unit.isBuilt() ? this.getResourceTarget() : undefined;
    if (target) this.collect(target);
    return target !== undefined;
  }

  handleTouchBegin(): boolean {
    return this.handleClick();
  }

  collect(target: Unit): void {
    const { unit } = this;
    unit.findComponent('Pulsing')?.beforeCollect();
    this.onCollection(target);
    mirvane.audio.playSound(url('main', 'click_effect'));
    gameOf(unit).advice.boo();
    target.findComponent('Upgradable')?.incProgress(JUMP);
    unit.remove(true);
  }
}
