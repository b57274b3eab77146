import { getDistanceChebyshev, type Point, rectContains, rectGetCenter } from '../../engine/geometry.ts';
import type { Map2d } from '../../map2d/Map2d.ts';
import type { Unit } from '../../map2d/Unit.ts';

const SEE_THROUGH = 90;
/** So many cells off no picture reaches. */
const FARTHEST = 6;

/** What stands or hangs before units that are pointed at. It makes way for them. */
export class Covers {
  private pale: readonly Unit[] = [];
  /** Without their bubbles. */
  private silent: readonly Unit[] = [];

  constructor(private readonly map: Map2d) {}

  /** Also a button at one of them may be meant. */
  uncover(group: readonly Unit[], button: Point | undefined): void {
    this.fade([]);
    const others = this.map.listAvailableUnits((other) => !group.includes(other));
    this.fade(others.filter((other) => group.some((unit) => isCovering(other, unit))));
    const aims = group.flatMap((unit) => {
      const view = unit.onGetView();
      return view ? rectGetCenter(view.sprite.getRestingBox()) : [];
    });
    if (button) aims.push(button);
    const isSpeaking = (other: Unit) => !other.additionalViewsHidden && isSpeakingBefore(other, aims);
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
  if (getDistanceChebyshev(front as Point, back as Point) > FARTHEST) return false;
  return (
    cover.hides(rectGetCenter(hidden.sprite.getRestingBox())) ||
    cover.hides(hidden.getCell()!.convertToWorldSpace())
  );
}

/** Whether a bubble of the unit hangs where something is taken or pressed. */
function isSpeakingBefore(speaker: Unit, aims: readonly Point[]): boolean {
  const bubbles =
    speaker
      .onGetView()
      ?.listAdditionalViews()
      .flatMap(({ children }) => children) ?? [];
  return bubbles.some((bubble) => aims.some((aim) => rectContains(bubble.getRestingBox(), aim)));
}

/** Its picture may be pale for reasons of its own. */
function setOpacity(unit: Unit, opacity: number): void {
  const view = unit.onGetView();
  if (!view) return;
  view.cascadeOpacity = true;
  view.opacity = opacity;
}
