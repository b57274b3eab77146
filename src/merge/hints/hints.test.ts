/*
 * Checks the hints from the player's side, on tiny boards whose rows and legend are written into
 * each test. The first two tests drag a unit and catch the words by replacing onShowHint, so they
 * need no view. The third counts the nodes of a real view, and the last follows the way from a
 * hint to the forge. Time moves only when a test advances it, which matters because hints, their
 * leaving and the pointing all wait for timers.
 */
import { expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { showWindows } from '../../../test/windows.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { CenterHintView } from './CenterHintView.ts';

await fetchLateScripts();

// Two units are fewer than the three that merge, so at level 3 the first message carries " x3".
// From level 7 on askForMore says nothing, hence the silence at 9. With x at 2 the unit lands on a
// free cell.
it.each([
  { what: 'a newcomer who puts one upon another', level: 3, x: 1, says: ' x3' },
  { what: 'nobody who moves one aside', level: 3, x: 2, says: undefined },
  { what: 'nobody who has merged for days', level: 9, x: 1, says: undefined },
])('tells $what how many it takes', ({ level, x, says }) => {
  const player = new TestPlayer({ rows: ['tt..'], legend: { t: 'wood_0' } });
  mirvane.user.level = level;
  // Beside a lesson nobody else speaks.
  vi.spyOn(player.game.tutorial, 'isActive').mockReturnValue(undefined);
  // Stays undefined when no hint is shown, which is what the silent cases expect.
  let said: unknown;
  player.game.centerHint.onShowHint = ([first]) => {
    said = first && 'parameters' in first && first.parameters?.amount;
  };
  player.drag(player.unitAt(0, 0), x, 0);
  expect(said).toBe(says);
});

// The cases follow the branches of findObstacle. The lock is on the dragged unit and the building
// site under it, as both sides of the group are looked at. The wood of stage 7 is unbuilt too, but
// being unmergeable it skips that question.
it.each([
  {
    what: 'building sites',
    legend: { t: 'wood_2', s: { code: 'wood', stage: 2, unbuilt: true } },
    says: 'buildFirst',
  },
  {
    what: 'unlocked chests',
    legend: { t: { code: 'woodchest', stage: 1, lock: true }, s: 'woodchest_1' },
    says: 'unlockFirst',
  },
  {
    what: 'pieces that the castle collects',
    legend: { t: { code: 'wood', stage: 7, unbuilt: true }, s: 'wood_7' },
    says: 'unmergeableUnit',
  },
  { what: 'withered trees', legend: { t: 'apple_5', s: 'apple_5' }, says: 'withered' },
])('tells who holds a unit over $what what to do with them', ({ legend, says }) => {
  const player = new TestPlayer({ rows: ['t.ss'], legend });
  vi.spyOn(player.game.tutorial, 'isActive').mockReturnValue(undefined);
  const said: unknown[] = [];
  player.game.centerHint.onShowHint = ([first]) => said.push(first && 'text' in first && first.text);
  const unit = player.unitAt(0, 0);
  unit.handleDragStart();
  unit.handleDragMove(2, 0);
  // The unit is still held. A refusal is explained only after 600 ms over the group, so without
  // this wait nothing would have been said.
  player.pass(2);
  expect(said).toEqual([`CenterHint.merge.${says}`]);
});

it('goes when a window opens, and stays above one that is open', () => {
  const { game } = new TestPlayer({ rows: ['t'], legend: { t: 'wood_0' } });
  const stage = showWindows({ centerhint: [] });
  const view = stage.scene.addChild(CenterHintView.create(game.centerHint));
  const countHints = () => {
    // A hidden hint keeps its node for another 0.6 seconds, so frames have to run before the
    // children are counted.
    stage.frame(1, 2);
    return view.children.length;
  };
  game.centerHint.create({ text: 'Workers.busy' });
  const before = countHints();
  mirvane.windows.trigger('openWindow');
  const opened = countHints();
  // The view reacts to the moment of opening and not to a window being open, so this later hint is
  // shown.
  game.centerHint.create({ text: 'Spawn.nospace', left: 1 });
  expect([before, opened, countHints()]).toEqual([1, 0, 1]);
});

it('points to the forge once the player has let go, and as long as there is a gift for it', () => {
  const legend = { f: 'drgiftgenerator_0', g: 'drgiftaxe_0' };
  const { game, ...player } = new TestPlayer({ page: 'dragonia', rows: ['f..g', '...g', '....'], legend });
  const [sold, held] = game.map.listAvailableUnits({ code: 'drgiftaxe' }) as [Unit, Unit];
  // He knows the board.
  mirvane.meta.focus = false;
  const pointed = vi.fn();
  // The first gift vanishes while it is held, so nothing is pointed out and the cooldown of 30
  // seconds does not start. Otherwise the second gift would get no pointing either.
  for (const gift of [sold, held]) {
    gift.findComponent('Draggable')!.onPointToTarget = () => pointed(gift);
    gift.handleDragStart();
    game.centerHint.onProducerHint(gift);
    player.clock.advance(2000);
    expect([mirvane.meta.focus, gift.isDragged()]).toEqual([false, true]);
    if (gift === sold) gift.remove(true);
    else gift.handleDragEnd();
    // After the drag ends the pointing still waits for a timer of 0 ms, which runs only when the
    // clock moves.
    player.clock.advance(100);
  }
  expect(pointed.mock.calls).toEqual([[held]]);
});
