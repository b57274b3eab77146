import { rectContains, rectGetCenter } from '../../engine/geometry.ts';
import type { Map2d } from '../../map2d/Map2d.ts';
import type { Unit } from '../../map2d/Unit.ts';

const SEE_THROUGH = 90;

/** What stands or hangs before units that are pointed at. It makes way for them. */
export class Covers {
  private pale: readonly Unit[] = [];
  /** Without their bubbles. */
  private silent: readonly Unit[] = [];

  constructor(private readonly map: Map2d) {}

  uncover(group: readonly Unit[]): void {
    this.fade([]);
    const others = this.map.listAvailableUnits((other) => !group.includes(other));
    this.fade(others.filter((other) => group.some((unit) => isCovering(other, unit))));
    const isSpeaking = (other: Unit) =>
      !other.additionalViewsHidden && group.some((unit) => isSpeakingBefore(other, unit));
    this.silence(others.filter((other) => this.silent.includes(other) || isSpeaking(other)));
  }

  restore(): void {
    this.fade([]);
    this.silence([]);
  }

  private fade(units: readonly Unit[]): void {
    for (const unit of this.pale) setOpacity(unit, 255);
    for (const unit of units) setOpacity(unit, SEE_THROUGH);
    this.pale = units;
  }

  private silence(units: readonly Unit[]): void {
    for (const unit of this.silent) if (!units.includes(unit)) unit.showAdditionalViews();
    for (const unit of units) unit.hideAdditionalViews();
    this.silent = units;
  }
}

/** Whether a unit stands before another one and hides its middle, or where the finger taps it. */
function isCovering(front: Unit, back: Unit): boolean {
  const [cover, hidden] = [front.onGetView(), back.onGetView()];
  if (!cover || !hidden || front.x! - front.y! >= back.x! - back.y!) return false;
  return (
    cover.hides(rectGetCenter(hidden.sprite.getRestingBox())) ||
    cover.hides(hidden.getCell()!.convertToWorldSpace())
  );
}

/** Whether a bubble of one unit hangs where another one is taken. */
function isSpeakingBefore(speaker: Unit, hidden: Unit): boolean {
  const view = hidden.onGetView();
  const bubbles =
    speaker
      .onGetView()
      ?.listAdditionalViews()
      .flatMap(({ children }) => children) ?? [];
  return (
    view !== undefined &&
    bubbles.some((bubble) => rectContains(bubble.getRestingBox(), rectGetCenter(view.sprite.getRestingBox())))
  );
}

/** Its picture may be pale for reasons of its own. */
function setOpacity(unit: Unit, opacity: number): void {
  const view = unit.onGetView();
  if (!view) return;
  view.cascadeOpacity = true;
  view.opacity = opacity;
}
