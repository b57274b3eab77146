import type { Point } from '../../engine/geometry.ts';
import { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';
import { reveal } from '../game/spawning.ts';

type Step = (done: () => void) => void;

/** The force by which the player is remembered to have been shown how to swap landmarks. */
const SECOND_LANDMARK = 46;

/** The places on the island that are kept for landmarks, and what stands there. */
export class Landmarks {
  constructor(private readonly game: Merge) {}

  private get places(): readonly Point[] {
    return this.game.map.regions.landmarks?.positions ?? [];
  }

  private isPlace({ x, y }: Partial<Point>): boolean {
    return this.places.some((place) => place.x === x && place.y === y);
  }

  private getTypeAt({ x, y }: Point): string | undefined {
    return this.game.map.getUnitWithHead(x, y)?.getType();
  }

  listDeployed(): Unit[] {
    const { map } = this.game;
    return this.places.flatMap(({ x, y }) => {
      const unit = map.getUnitWithHead(x, y);
      return unit?.getType() === 'landmark' ? [unit] : [];
    });
  }

  /** Earned, and not built yet. */
  listDeployable(): UnitReference[] {
    const deployed = this.listDeployed();
    return mirvane.unitsLibrary
      .listOpened('landmark')
      .filter((landmark) => !deployed.some((unit) => unit.equals(landmark)));
  }

  /** First those that are marked as free, then those that are, at last any without fog. */
  findLocation(): Point | undefined {
    const { map } = this.game;
    const visible = this.places.filter(({ x, y }) => !map.getFog(x, y));
    return (
      visible.find((place) => this.getTypeAt(place) === 'landmarkspot') ??
      visible.find((place) => !map.getUnitWithHead(place.x, place.y)) ??
      visible[0]
    );
  }

  canDeploy(landmark: UnitReference): boolean {
    return (
      this.findLocation() !== undefined &&
      this.listDeployable().some(({ code, stage }) => code === landmark.code && stage === landmark.stage)
    );
  }

  /** Takes the place of a spot or of another landmark; anything else that stands there moves aside. */
  construct({ code, stage }: UnitReference, { x, y }: Point = this.findLocation()!): Unit {
    const { game } = this;
    const before = game.map.getUnitWithHead(x, y);
    const place = before?.findComponent('Landmark') ?? before?.findComponent('LandmarkSpot');
    if (place) {
      before!.remove(true);
      place.onRemove();
    }
    const unit = new Unit({ code, stage }, game);
    unit.move(x, y);
    reveal(game, unit);
    unit.findComponent('Landmark')?.onCreate();
    return unit;
  }

  /** The player chooses which landmark stands there, and sees it change. */
  displayChoice(unit: Unit): void {
    mirvane.meta.displayIfFree({ focus: 'landMarkWindow', actions: this.listSteps(unit) });
  }

  /** On an empty place the first one rises at once. */
  listSteps(unit: Unit): Step[] {
    let landmark = unit;
    return [
      (done) => {
        const [first] = unit.code === 'landmarkspot' ? this.listDeployable() : [];
        if (first) landmark = this.construct(first, unit as Unit & Point);
        done();
      },
      (done) => {
        if (landmark.getType() === 'landmark')
          mirvane.meta.openWindow(done, () => this.game.windows.openLandmark(landmark));
        else done();
      },
    ];
  }

  // ---- what the player is shown once

  processFresh(): void {
    const { game } = this;
    const { environment, meta, unitsLibrary } = mirvane;
    if (this.places.length === 0 || meta.isFocused() || game.map.dragging || !environment.isMainScene())
      return;
    const count = unitsLibrary.listOpened('landmark').length;
    const actions = count === 1 ? this.teachFirst() : count === 2 ? this.teachSwap() : undefined;
    if (actions) meta.displayIfFree({ focus: 'LandmarksEducation', actions });
  }

  /** The first landmark is built before the player's eyes. */
  private teachFirst(): Step[] | undefined {
    const [landmark] = this.listDeployable();
    const location = this.findLocation();
    if (!landmark || this.listDeployed().length > 0 || !location) return undefined;
    const spot = this.game.map.getUnitWithHead(location.x, location.y);
    return spot?.findComponent('LandmarkSpot') && this.listSteps(spot);
  }

  private teachSwap(): Step[] | undefined {
    const { forces } = mirvane;
    if (forces.isShown(SECOND_LANDMARK)) return undefined;
    const [deployed] = this.listDeployed();
    forces.saveForce(SECOND_LANDMARK);
    return deployed ? this.listSteps(deployed) : this.teachFirst();
  }

  // ---- at the start

  /** Landmarks have places of their own, which wait for them as empty spots. */
  restore(): void {
    const { game } = this;
    const { map } = game;
    if (this.places.length === 0 || !mirvane.families.get('landmarkspot')) return;
    for (const unit of map.listAvailableUnits({ type: 'landmark' })) if (!this.isPlace(unit)) unit.remove();
    for (const place of this.places) {
      const type = this.getTypeAt(place);
      if (map.getFog(place.x, place.y) || type === 'landmark' || type === 'landmarkspot') continue;
      const spot = new Unit({ code: 'landmarkspot', stage: 0 }, game);
      spot.move(place.x, place.y);
      reveal(game, spot);
    }
  }
}
