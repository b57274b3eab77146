/*
 * Checks a swarm on a shown board, from its arrival to its departure, and how creatures answer to
 * touches. Both tests start from sendSwarm, which creates three creatures directly instead of
 * waiting for the planner's pause, and then move time on by hand with pass.
 */
import { expect, it } from 'vitest';
import { ShownBoard } from '../../../test/boardView.ts';
import { middleOf, touches } from '../../../test/touches.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { PixelsPlannerView } from './PixelsPlannerView.ts';
import { PixelsSwarm } from './PixelsSwarm.ts';
import type { PixelView } from './PixelView.ts';

// PixelView is loaded late. Before it is there, the planner's default onCreatePixel lets every
// creature die at once.
await fetchLateScripts();

const rows = Array(12).fill('w'.repeat(12));

/** Somewhere under the creatures there is always a unit. */
function sendSwarm() {
  const board = new ShownBoard(
    { rows, legend: { w: 'wood_1', f: 'wheat_0' } },
    { pixels_json: ['animation', 'animation2'] },
  );
  const { game, view } = board;
  const layer = view.animations.addChild(PixelsPlannerView.create(game, view));
  // Frees a cell, since a caught creature flies on if its prize finds no room.
  game.map.getUnit(5, 5)!.remove();
  // Ends the planner's own timer and keeps it from planning another swarm when this one is gone.
  game.pixelsPlanner.destructor();
  const swarm = new PixelsSwarm(game.pixelsPlanner, 3).createPixels();
  // A copy, so that creatures can still be examined after they have left the layer.
  const creatures = [...layer.children] as PixelView[];
  return { ...board, pass: (seconds: number) => board.pass(seconds), game, view, layer, swarm, creatures };
}

it('flies in from outside and is gone once it has crossed the screen', () => {
  const { creatures, swarm, pass } = sendSwarm();
  pass(0.1);
  expect(creatures.map(({ visible }) => visible)).toEqual([false, false, false]);
  const from = creatures[0]!.getPosition();
  pass(20);
  // 700 in 20 seconds is a speed of 35 a second; the precision of -1 allows a difference of less
  // than 5.
  expect(creatures[0]!.x).toBeCloseTo(from.x + 700, -1);
  expect(creatures[0]!.visible).toBe(true);
  // Brings the flight to about 100 seconds, past the first look at 90 and the next ones every 3
  // seconds.
  pass(80);
  expect(swarm.leftPixels).toBe(0);
  expect(creatures.some(({ parent }) => parent)).toBe(false);
});

it('is caught by a tap and put aside by a drag, and what lies below notices neither', () => {
  const { creatures, swarm, pass, stage, game, layer } = sendSwarm();
  const clicked: string[] = [];
  for (const unit of game.map.listAvailableUnits()) {
    unit.onClickEvent = () => clicked.push('click');
    // push returns the new length, so the handler notes the drag and returns true.
    unit.onDragStart = () => clicked.push('drag') > 0;
  }
  // So that they are over the island soon.
  layer.setPosition(800, 100);
  pass(10);
  const finger = touches(stage);
  const [first, second] = creatures;
  const { x, y } = middleOf(first!);
  finger.drag(first!, { x: x + 200, y: y - 200 });
  expect(middleOf(first!).x).toBeCloseTo(x + 200, -1);
  expect(swarm.leftPixels).toBe(3);
  finger.tap(second!);
  pass(2);
  expect([swarm.leftPixels, second!.parent, clicked]).toEqual([2, null, []]);
});
