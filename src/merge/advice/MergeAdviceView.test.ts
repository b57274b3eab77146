/*
 * Shows advice on a drawn board and checks what the player would see of it: faded units, hidden
 * bubbles, lit cells and the finger. Some tests hand a move straight to the view, others start it
 * and let the passing time or UnitLocator bring the advice. Each builds its own board and stops
 * its game at the end. The current finger is read from FingerView, where it is held for the whole
 * program and not per board.
 */
import { expect, it } from 'vitest';
import { ShownBoard } from '../../../test/boardView.ts';
import { lessonLegend } from '../../../test/lessons.ts';
import { paintUnit } from '../../../test/pictures.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { rectGetCenter } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { mirvane } from '../../mirvane.ts';
import { installJourneyParts } from '../journeyParts.ts';
import { type AdviceTarget, findAdviceTarget } from './findAdviceTarget.ts';
import { MergeAdviceView } from './MergeAdviceView.ts';
import { UnitLocator } from './UnitLocator.ts';

// The idle hint below needs the late hint chooser; without it startInactiveHint returns before a
// finger appears.
await fetchLateScripts();

// A unit stands before another one when its x - y is smaller. The group has -1, 0 and 1; the units
// at 0,3 and 2,3 have -3 and -1 and hide part of it, while the one at 3,1 has 2 and stands behind.
it('lets a group be seen behind what hides it, for as long as it points there', () => {
  const board = new ShownBoard({ rows: ['.....', '...s.', '.ttt.', 's.ss.'], legend: lessonLegend });
  const { game, view } = board;
  const trees = [board.viewAt(0, 3), board.viewAt(2, 3), board.viewAt(3, 1)];
  for (const { unit } of trees) paintUnit(unit, { width: 120, height: 300 });
  // Stands beside them, and there is air on its side that reaches before the last one.
  const neighbour = board.viewAt(3, 3);
  // One column in eight is clear on either side, 22.5 of the 180 points. By x - y this unit does
  // stand before the last of the group, so it is the picture that decides, not the box around it.
  paintUnit(neighbour.unit, { width: 180, height: 300 }, Array(8).fill('.######.').join(' '));
  trees.push(neighbour);
  const advice = new MergeAdviceView(game.advice, view);
  const cells = [1, 2, 3].map((x) => ({ x, y: 2 }));
  const look = () => trees.map(({ opacity }) => opacity < 255);
  advice.showHint({ cells: cells.slice(0, 2), mergeCluster: cells });
  // The last two keep their full opacity: one is behind the group, the other reaches it with air
  // alone.
  expect(look()).toEqual([true, true, false, false]);
  advice.hideHint(true);
  expect(look()).toEqual([false, false, false, false]);
  game.stop();
});

it('has bubbles make way that hang where something is taken', () => {
  const board = new ShownBoard({ rows: ['t.ttts'], legend: lessonLegend });
  const { game, view } = board;
  const [speaker, taken] = [board.viewAt(5, 0), board.viewAt(2, 0)];
  const bubble = new Node();
  bubble.setContentSize(60, 60);
  // The middle of the taken unit's resting box is the very point that Covers tests, so the bubble
  // is hung there, converted into the speaker's own space.
  bubble.setPosition(speaker.convertToNodeSpace(rectGetCenter(taken.sprite.getRestingBox())));
  bubble.setAnchorPoint(0.5, 0.5);
  const holder = speaker.insertAdditionalView('order', bubble, true)!;
  const advice = new MergeAdviceView(game.advice, view);
  const cells = [2, 3, 4].map((x) => ({ x, y: 0 }));
  const seen = [holder.visible];
  // The second look matters: by then the bubble is already hidden and no longer counts as
  // speaking. It stays away because Covers keeps those it has silenced while they are outside the
  // group.
  for (let look = 0; look < 2; look++) {
    advice.showHint({ cells: cells.slice(0, 2), mergeCluster: cells });
    board.pass(1);
    seen.push(holder.visible);
  }
  advice.hideHint(true);
  board.pass(1);
  expect([...seen, holder.visible]).toEqual([true, false, false, true]);
  game.stop();
});

it('lights the free ground to which it drags something', () => {
  const { game, view } = new ShownBoard({ rows: ['t.t..t'], legend: lessonLegend });
  const advice = new MergeAdviceView(game.advice, view);
  // Cell 1,0 is the free ground between the first two units, where the drag ends. It holds no
  // unit, so whatever hangs there is the light.
  const listLights = () => view.getCell(LAYER_UNITS, 1, 0)!.children;
  game.advice.setLogic('merge');
  advice.showHint(game.advice.findMove()!);
  expect(listLights()).toHaveLength(1);
  advice.hideHint(true);
  expect(listLights()).toHaveLength(0);
  game.stop();
});

// With rounds of 2 seconds an idle hint ends after 4, which falls within the 2.4 seconds after the
// third. From 9.5 the same stretch reaches 11.9 and passes the short idle pause.
it.each([
  ['is about to end', 3],
  ['would come soon', 9.5],
])('leaves the finger where the player is led, though a hint %s', (_, seconds) => {
  const legend = { ...lessonLegend, c: 'woodchest_0' };
  const board = new ShownBoard({ rows: ['c.....'], legend });
  const { game, view } = board;
  // This is within the levels that the short pause helps, so a hint would really come.
  mirvane.user.level = 3;
  new MergeAdviceView(game.advice, view).start();
  game.userStatus.reportUserAction();
  if (seconds < 5) game.advice.startInactiveHint({});
  board.pass(seconds);
  UnitLocator.find(game, 'mine', { code: 'woodchest' });
  const finger = FingerView.currentFinger;
  board.pass(2.4);
  expect(finger?.isRunning).toBe(true);
  // The same object must still be there; a new finger at the same place would mean that the old
  // one was taken away.
  expect(FingerView.currentFinger).toBe(finger);
  game.stop();
});

it('lights what has to be merged, clear of what hides it, until the player acts or has had time enough', () => {
  const board = new ShownBoard({ rows: ['....t', '.....', '.t.t.', 's....'], legend: lessonLegend });
  const { game, view } = board;
  const tree = board.viewAt(0, 3);
  paintUnit(tree.unit, { width: 120, height: 300 });
  new MergeAdviceView(game.advice, view).start();
  const lead = () => UnitLocator.find(game, 'merge', { code: 'wood', stage: 0 });
  // The looks add up: they fall 2.6, 5.1, 14.1 and 16.1 seconds after the lead. The light
  // therefore ends between the last two.
  const look = (seconds: number) => {
    board.pass(seconds);
    return [board.unitAt(1, 2).light !== undefined, tree.opacity < 255];
  };
  lead();
  expect([look(2.6), look(2.5), look(9), look(2)]).toEqual([
    [true, true],
    [true, true],
    [true, true],
    [false, false],
  ]);
  lead();
  // Six seconds are well short of the time after which the light goes by itself, so it is the
  // action that ends it.
  board.pass(6);
  game.userStatus.reportUserAction();
  expect(look(0.1)).toEqual([false, false]);
  game.stop();
});

it('takes something from a button and drags it over all units, one after another', () => {
  const board = new ShownBoard({ rows: ['t..t..t'], legend: lessonLegend });
  const { game, view } = board;
  installJourneyParts();
  const advice = new MergeAdviceView(game.advice, view);
  const units = [0, 3, 6].map((x) => board.unitAt(x, 0));
  const icon = new Node();
  // The view of the first unit serves as the button, with an icon that the test keeps hold of to
  // follow its way.
  advice.showResourceHint(Object.assign(board.viewAt(0, 0), { createAdviceIcon: () => icon }), units);
  const { animations } = view;
  const places: number[] = [];
  // At most 15 seconds are sampled in steps of 0.05. The limit keeps a finger that never leaves
  // from looping forever, and the last check then fails.
  for (let step = 0; step < 300 && FingerView.currentFinger; step++) {
    board.pass(0.05);
    if (icon.isRunning)
      places.push(animations.convertToNodeSpace(icon.convertToWorldSpace({ x: 0, y: 0 })).x);
  }
  // For each unit this is the number of the sample at which the icon came closest to it. Rising
  // numbers mean that the units were passed from left to right.
  const nearest = [0, 3, 6].map((x) => {
    const distances = places.map((place) => Math.abs(place - view.getUnitCenterPos(x, 0).x));
    return distances.indexOf(Math.min(...distances));
  });
  expect(nearest[0]).toBeLessThan(nearest[1]!);
  expect(nearest[1]).toBeLessThan(nearest[2]!);
  expect(FingerView.currentFinger).toBeUndefined();
  game.stop();
});

it('points at the nearer button when two blocks of fog can be paid at once', () => {
  const block = (x: number) => ({ positions: [{ x, y: 0 }], head: { x, y: 0 } });
  const regions = { fog0: block(0), fog4_0: block(2), fog4_1: block(11) };
  const board = new ShownBoard({ rows: ['............'], legend: lessonLegend, content: { regions } });
  const { game } = board;
  mirvane.user.level = 3;
  game.fogs.calcFogStates();
  // Columns 9 to 11 are in sight, so the fog at 11 is near and the one at 2 far off.
  game.map.setScreenRect({ x: 9, y: 0, width: 3, height: 1 });
  game.setWands(100);
  // No hint is asked for; the finger has to come within three seconds of the wands.
  board.pass(3);
  const button = FingerView.currentFinger?.parent as AdviceTarget | undefined;
  const views = ['fog4_0', 'fog4_1'].map((id) => game.fogs.getBlockById(id)!.onGetView()!);
  // The finger hangs in the button at which it points, so its parent tells which of the two blocks
  // was chosen.
  expect(views.map((each) => findAdviceTarget(each, ['openfog']) === button)).toEqual([false, true]);
  game.stop();
});
