/*
 * Tests the side bar together with its views on a test stage and a test clock. Each test adds
 * temporary icons to the model in mirvane.sideBar, shows a bar built from it, and then compares
 * the names or view objects found in the slots. Changes are made on the model while the bar is
 * already on the stage, so the tests also cover how the view follows. The order in beforeEach
 * matters to them: clock and storage first, then the game, the bar and the stage.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { openMergeGame } from '../../../../test/mergeGame.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { touches } from '../../../../test/touches.ts';
import { Node } from '../../../engine/Node.ts';
import { Attention } from '../../../framework/ui/Attention.ts';
import { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { placementWindows } from '../../../levels/placements/placementWindows.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import { SideBar } from './SideBar.ts';
import { PRIORITY_REDUNDANT, SideBarIcon } from './SideBarIcon.ts';
import { SideBarIconView } from './SideBarIconView.ts';
import { SideBarView } from './SideBarView.ts';

let clock: TestClock;
let stage: Stage;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  openMergeGame({ rows: ['..'] });
  mirvane.sideBar = new SideBar().start();
  mirvane.wideMode = new WideMode();
  stage = makeStage({ width: 1400 });
});

// placementWindows is shared by the whole module, so the window that the locking test puts there
// must go before the next test.
afterEach(() => {
  delete placementWindows.DailyTasksWindow;
  vi.unstubAllGlobals();
});

/**
 * The icon is made available before it joins the bar, so it can claim a slot at once.
 */
function addIcon(name: string, priority?: number): SideBarIcon {
  const icon = new SideBarIcon({ name, priority });
  icon.available = true;
  mirvane.sideBar.addTemporaryIcon(icon);
  return icon;
}

function showBar(): Node {
  const scene = new Node();
  scene.setContentSize(1400, 1334);
  stage.scene.addChild(scene);
  return SideBarView.create().show(scene);
}

/** What stands in the slots, in their order. */
const listViews = (bar: Node) =>
  bar.children.map((slot) => slot.children.find((child) => child instanceof SideBarIconView));
/**
 * An empty slot reads as '-', which lets a test check both the order and the number of free
 * places.
 */
const listNames = (bar: Node) => listViews(bar).map((view) => view?.model.options.name ?? '-');

it('gives places to the ten most important icons, and lets views follow theirs', () => {
  const icons = Array.from({ length: 10 }, (_, index) => addIcon(`${index}`));
  const bar = showBar();
  expect(listNames(bar)).toEqual([...'0123456789']);
  const before = listViews(bar);

  addIcon('late', PRIORITY_REDUNDANT);
  // Twelve icons now want ten slots: 'urgent' goes to the front, '0' to '8' move back by one, and
  // '9' and 'late' drop out.
  const urgent = addIcon('urgent', 2);
  expect(listNames(bar)).toEqual(['urgent', ...'012345678']);
  expect(listViews(bar).slice(1)).toEqual(before.slice(0, 9));

  mirvane.sideBar.removeTemporaryIcon(icons[4]!);
  mirvane.sideBar.removeTemporaryIcon(urgent);
  // Two icons have gone, so '9' gets a slot again and 'late', with the lowest claim, takes the
  // last one.
  expect(listNames(bar)).toEqual([...'01235678', '9', 'late']);
  for (const icon of icons.slice(0, 4)) icon.available = false;
  // Four icons were switched off directly, yet only '9' is reset: this one call must make the
  // whole bar close up.
  mirvane.sideBar.resetByClassName('9');
  expect(listNames(bar)).toEqual([...'56789', 'late', '-', '-', '-', '-']);
  // Identity, not equality: the view of '5' has moved from slot 5 to slot 0 and was not built
  // anew.
  expect(listViews(bar)[0]).toBe(before[5]);
});

it('takes an icon away whose time is over', () => {
  const offer = addIcon('offer');
  const bar = showBar();
  const end = clock.now() + 5000;
  // Stands in for an icon that works out its own state: available while time is left, and off once
  // it reaches 0.
  offer.resetState = () => {
    const left = end - clock.now();
    offer.available = left > 0;
    offer.setLeftTime(left);
  };
  mirvane.sideBar.reset(offer);
  expect(listNames(bar)).toContain('offer');
  // Seven seconds for an offer of five. The clock moves before the frame, so the frame already
  // sees the new time.
  for (let second = 0; second < 7; second++) {
    clock.advance(1000);
    stage.frame(1);
  }
  expect(listNames(bar)).not.toContain('offer');
});

it('shows the right time on an icon that has waited for its place', () => {
  const others = Array.from({ length: 10 }, (_, index) => addIcon(`${index}`));
  const late = addIcon('late');
  // The time is set while ten others hold the slots, so no view of this icon exists yet. After 50
  // of the 60 seconds a slot comes free, and the new view must show 00:10 and not 01:00.
  late.setLeftTime(60_000);
  const bar = showBar();
  clock.advance(50_000);
  mirvane.sideBar.removeTemporaryIcon(others[0]!);
  const texts: string[] = [];
  listViews(bar)[9]!.performRecursive((node) => {
    if (node instanceof LabelTTF) texts.push(node.getString());
  });
  expect(texts).toEqual(['00:10']);
});

it('stands still while one of its icons is pointed out, which leads nowhere when its time is over', () => {
  const [first, second] = [addIcon('first'), addIcon('second')];
  const bar = showBar();
  const press = vi.spyOn(first, 'onPressed');
  mirvane.sideBar.freezeUpdates();
  // The removed icon must keep its slot while the bar is frozen, or the second would slip under
  // the pointer.
  mirvane.sideBar.removeTemporaryIcon(first);
  expect(listNames(bar).slice(0, 2)).toEqual(['first', 'second']);
  // The tap is expected to close the running force; the mock turns that into the unfreezing, after
  // which the bar catches up. The press of the removed icon must not go through.
  vi.spyOn(mirvane.forces, 'closeRunningForce').mockImplementation(() => mirvane.sideBar.unfreezeUpdates());
  touches(stage).tap(listViews(bar)[0]!);
  expect(listNames(bar).slice(0, 2)).toEqual([second.options.name, '-']);
  expect(press).not.toHaveBeenCalled();
});

// News is there on all three levels and so is the icon. Levels 0 and 5 show the lock and hold back
// the attention; level 6 lifts the lock and lets it through.
it.each([
  { level: 0, locked: true, attention: false },
  { level: 5, locked: true, attention: false },
  { level: 6, locked: false, attention: true },
])('locks on level $level what opens later', ({ level, ...looks }) => {
  placementWindows.DailyTasksWindow = { open: () => {}, hasNews: () => true };
  mirvane.user.level = level;
  mirvane.sideBar.refreshAllIcons();
  const icon = mirvane.sideBar.findIcon('DailyTasksIcon')!;
  expect(icon.available).toBe(true);
  expect(icon.looks).toMatchObject(looks);
});

it('points at news of a flow when the flow is over', () => {
  const icon = addIcon('news');
  // Its own flows would be in the way.
  currentMerge()!.stop();
  const jump = vi.spyOn(Attention.prototype, 'jump');
  showBar();
  clock.advance(200);
  // While 'flow' holds the focus, the jump must wait even though 200 ms pass before the attention
  // is set. Freeing the focus releases exactly one jump.
  mirvane.meta.grabFocus('flow');
  clock.advance(200);
  icon.setAttention(true);
  expect(jump).not.toHaveBeenCalled();
  mirvane.meta.freeFocus('flow');
  clock.advance(200);
  expect(jump).toHaveBeenCalledOnce();
});
