import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from './gameOf.ts';

interface UnitWindow {
  focus: string;
  /** What stays visible with it. */
  controls?: readonly string[];
  /** Milliseconds after the tap. */
  delay?: number;
  /** Steps of a lesson that may ask for it; any when not given. */
  lessonSteps?: readonly string[];
  /** No window is left. */
  onClosed?(): void;
}

/** A tapped unit opens a window: in a flow of its own, or in that of the lesson that has asked for the tap. */
export function openAtUnit(
  unit: Unit,
  { focus, controls: control, delay = 0, lessonSteps, onClosed }: UnitWindow,
  open: () => void,
): void {
  const { counter, tutorial } = gameOf(unit);
  const { meta } = mirvane;
  const wait = (done: () => void) => {
    if (delay > 0) counter.setTimeout(done, delay);
    else done();
  };
  const actions = [
    wait,
    // Another finger may have merged it meanwhile.
    (done: () => void) => (unit.isOnBoard() ? meta.openWindow(done, open) : done()),
    (done: () => void) => {
      onClosed?.();
      done();
    },
  ];
  const isAskedFor = tutorial.checkTargets(unit) && (!lessonSteps || tutorial.checkTypes(lessonSteps));
  if (isAskedFor) meta.compound(() => {}, actions);
  else meta.displayIfFree({ focus, control, actions });
}
