/*
 * Puts lights on units and previews merges. A unit has at most one light, since a new one first
 * removes the old. The groups shown are remembered in unit.clusters, from which unhighlightMerge
 * finds their cells again, so it has to run before another preview is stored.
 */
import type { Point } from '../../engine/geometry.ts';
import { Highlight } from '../Highlight.ts';
import { LAYER_UNITS } from '../layers.ts';
import type { Unit } from '../Unit.ts';

export interface HighlightOptions {
  isErrorLight?: boolean;
  /** The light goes along with the drag. */
  drag?: boolean;
  /** Milliseconds until it goes out. */
  duration?: number;
}

export interface MergeLights {
  /** The units are equal but cannot merge. */
  wrongMerged?: boolean;
  noMessage?: boolean;
}

export function highlight(unit: Unit, { isErrorLight, drag, duration }: HighlightOptions = {}): void {
  const { map } = unit.game;
  unit.unhighlight();
  const x = unit.x!;
  const y = unit.y!;
  const light = new Highlight(x, y, { isErrorLight, unit });
  unit.light = light;
  // A dragged light joins the animations instead of the cell's layer, because it has to leave the
  // cell with the unit.
  if (drag) {
    map.onAnimationsAdd(light);
    light.move(x, y, true);
  } else {
    map.onAdd(LAYER_UNITS, x, y, light);
  }
  // Without a duration, or with zero, the light stays until unhighlight is called.
  if (duration) light.schedule(() => unit.unhighlight(), duration);
}

export function unhighlight(unit: Unit): void {
  unit.light?.remove();
  unit.light = undefined;
}

/** Lights and moves the groups with which the unit would merge. */
export function highlightMerge(
  unit: Unit,
  clusters: readonly (readonly Point[])[],
  { wrongMerged, noMessage }: MergeLights = {},
): void {
  const { map, centerHint } = unit.game;
  unit.clusters = clusters;
  if (clusters.length === 0) return;
  if (!wrongMerged) unit.onStartAnimateMerge(unit as Unit & Point);
  // The sum starts at 1 for the unit itself: groups of two and three cells give 6.
  const amount = clusters.reduce((sum, cells) => sum + cells.length, 1);
  if (!noMessage) centerHint.create({ amount, unit, wrongMerged });
  for (const cells of clusters)
    for (const { x, y } of cells) {
      // Each cell listed must hold a unit; an empty one would fail here.
      const other = map.getUnit(x, y)!;
      other.highlight({ isErrorLight: wrongMerged });
      if (!wrongMerged) other.onStartAnimateMerge(cells[0]!);
    }
}

export function unhighlightMerge(unit: Unit): void {
  const { clusters } = unit;
  if (!clusters) return;
  const { map, centerHint } = unit.game;
  unit.onStopAnimateMerge(unit);
  centerHint.finishCenterHint();
  for (const { x, y } of clusters.flat()) {
    // The cell may have been emptied since it was lit, unlike when the preview began.
    const other = map.getUnit(x, y);
    other?.unhighlight();
    other?.onStopAnimateMerge(unit);
  }
  unit.clusters = undefined;
}
