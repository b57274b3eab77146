/*
 * Plays the tutorial lessons on a rendered board in several screen sizes and measures where
 * bubble, units and panels end up on screen. `open` builds the board, hangs its view into a scroll
 * and starts one lesson; `swipe` and `pinch` then disturb that scroll, and `look` and `isSeen`
 * read positions back. They share `board`, which `open` assigns, so it has to run first in a test.
 * Time is moved on with `board.pass`, and the expectations come after the view has had some
 * seconds to return.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { ShownBoard } from '../../../test/boardView.ts';
import { follow, lessonBoard, lessonRows } from '../../../test/lessons.ts';
import { touches } from '../../../test/touches.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { director } from '../../engine/Director.ts';
import { type Point, rectContains, rectOverlaps } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { MinimalDialogue } from '../../framework/ui/dialogues/MinimalDialogue.ts';
import { isNodeOnScene } from '../../framework/ui/kit/scene.ts';
import { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { findAdviceTarget } from '../advice/findAdviceTarget.ts';
import { MergeAdviceView } from '../advice/MergeAdviceView.ts';
import { UnitLocator } from '../advice/UnitLocator.ts';
import { OPENFOG } from '../game/events.ts';
import type { MergeScene } from '../game/MergeScene.ts';
import { InfoView } from '../ui/info/InfoView.ts';
import { makeNodeVisible } from '../ui/info/makeNodeVisible.ts';
import { MergeTutorials } from './MergeTutorials.ts';
import { MergeTutorialView } from './MergeTutorialView.ts';

let board: ShownBoard;

afterEach(() => {
  board.game.stop();
  vi.unstubAllGlobals();
});

const phones = {
  'a phone': { width: 660, height: 1430 },
  'a small phone': { width: 750, height: 1334 },
  'a phone held across': { width: 2380, height: 1334 },
};
type Lesson = keyof typeof lessonRows;

function open(lesson: Lesson, size: { width: number; height: number }, rows?: readonly string[]) {
  board = new ShownBoard(lessonBoard(lesson, 8, rows), {}, size);
  const { game, view, stage } = board;
  mirvane.wideMode = new WideMode();
  mirvane.scenes = { getMovingNode: () => stage.scene } as unknown as typeof mirvane.scenes;
  // The view has to leave its old parent first, since the scroll made next takes it in.
  view.removeFromParent(false);
  const scroll = ScrollView.create(view, { scrollBarEnabled: false, zoom: true });
  view.setScroll(scroll);
  scroll.setContentSize(size.width, size.height);
  scroll.setPosition(size.width / 2, size.height / 2);
  stage.scene.addChild(scroll);
  const lessons = MergeTutorialView.create(
    game.tutorial,
    view,
    new MergeAdviceView(game.advice, view).start(),
  );
  lessons.setContentSize(size.width, size.height);
  stage.scene.addChild(lessons).setPosition(size.width / 2, size.height / 2);
  board.pass(3);
  // The level is set before the fog states are calculated, and the seconds after that let the
  // board settle before the lesson starts.
  mirvane.user.level = 1;
  game.fogs.calcFogStates();
  board.pass(6);
  // An object and not a plain boolean: the caller gets it while the lesson still runs and reads
  // the later change through it.
  const state = { isOver: false };
  // Takes the same way as `processFresh`, so the lesson holds the focus until `done` is called.
  mirvane.meta.displayIfFree({
    focus: lesson,
    action: (done) =>
      game.tutorial.showTutorial(MergeTutorials[lesson]!, () => {
        state.isOver = true;
        done();
      }),
  });
  return { lessons, state };
}

/** Far away, where there is only sea. */
function swipe(times: number): void {
  const { width, height } = director.size;
  const finger = touches(board.stage);
  // On a screen of 660 by 1430 each drag goes from (20, 20) to (640, 1410). With zero times
  // nothing is touched.
  for (let i = 0; i < times; i++) finger.drag({ x: 20, y: 20 }, { x: width - 20, y: height - 20 }, 3);
}

function pinch(): void {
  const { width, height } = director.size;
  const finger = touches(board.stage);
  finger.down(width / 2, height / 2, 1);
  finger.down(width / 2 + 10, height / 2, 2);
  // The second finger starts 10 away from the first and ends 11 * 25 = 275 away, in eleven moves
  // of 0.05 seconds each. From the middle of the narrowest screen that is 330 + 275 = 605, still
  // inside its 660.
  for (let i = 1; i < 12; i++) {
    finger.move(width / 2 + i * 25, height / 2, 2);
    board.pass(0.05);
  }
  finger.up(width / 2, height / 2, 1);
  finger.up(width / 2 + 275, height / 2, 2);
}

/** The parts of the bubble, and the units of the move with the signs above them, as they are on screen. */
function look(lessons: MergeTutorialView, cells: readonly Point[]) {
  const bubble = lessons.children.find((child) => child instanceof MinimalDialogue);
  // A cell without a unit, or a unit without a view, adds nothing to the list.
  const views = cells.flatMap(({ x, y }) => board.unitAt(x, y)?.onGetView() ?? []);
  // They bob, and their tops may touch it.
  const signs = views
    .flatMap((view) => view.listAdditionalViews())
    .flatMap((holder) => holder.children)
    .map((sign) => sign.getGlobalBoundingBox())
    .map((box) => ({ ...box, height: 0.8 * box.height }));
  return {
    spoken: bubble?.children.map((part) => part.getGlobalBoundingBox()) ?? [],
    units: [...views.map((view) => view.getGlobalBoundingBox()), ...signs],
  };
}

/**
 * Judges by the centre of the cell alone, so a unit may stick out over the edge. The conversion to
 * world space takes in the present scroll and zoom.
 */
const isSeen = ({ x, y }: Point) =>
  rectContains(
    { x: 0, y: 0, ...director.size },
    board.view.animations.convertToWorldSpace(board.view.getUnitCenterPos(x, y)),
  );

it.each(Object.values(phones))('keeps clear of the button of fog while that still grows', (size) => {
  const { lessons } = open('openfog2', size);
  const { game } = board;
  const findBubble = () => lessons.children.find((child) => child instanceof MinimalDialogue);
  // Does the advised moves until the fog step is reached. While the counter is active no move is
  // asked for, and time just goes on.
  while (game.tutorial.getCurrentStepType() !== OPENFOG) {
    const move = game.counter.isActive() ? undefined : game.advice.findMove();
    if (move) follow(game, move);
    board.pass(0.1);
    // Emptied in every round, so that no wands pile up before the fog step; the 50 come only once
    // it is shown.
    game.setWands(0);
  }
  board.pass(1);
  game.setWands(50);
  board.pass(2.5);
  const block = game.fogs.getBlockById('fog2')!;
  const button = findAdviceTarget(block.onGetView()!, [OPENFOG])!.getGlobalBoundingBox();
  const spoken = findBubble()!.children.map((part) => part.getGlobalBoundingBox());
  expect(spoken.some((part) => rectOverlaps(part, button))).toBe(false);
});

it.each(Object.values(phones))(
  'leaves an open panel alone, and brings back one that was swiped away',
  (size) => {
    open('wood_1', size);
    pinch();
    const { game, view } = board;
    game.makeNodeVisible = (node) => makeNodeVisible(node, { scroll: view.scroll } as MergeScene);
    board.pass(7);
    // The first cell of the move is the one for which `isInfoAvailable` agrees during a lesson.
    const [{ x, y }] = game.advice.findMove()!.cells as [Point];
    InfoView.DisplayInfo(board.unitAt(x, y));
    board.pass(2);
    const [panel] = board.viewAt(x, y).getAdditionalView('info')!.children as [Node];
    const place = panel.getGlobalBoundingBox();
    board.pass(8);
    expect(panel.getGlobalBoundingBox()).toEqual(place);
    // Twice, because a return that works only once would pass a single round.
    for (let time = 0; time < 2; time++) {
      swipe(3);
      // Makes sure that the swipes really took the panel away; otherwise its return would prove
      // nothing.
      expect(isNodeOnScene(panel, 1, 1)).toBe(false);
      board.pass(8);
      expect(isNodeOnScene(panel, 1, 1)).toBe(true);
    }
  },
);

it('shows both ends of a long way, whatever lies between them', () => {
  // The pieces marked `a` stand at columns 0, 8 and 9, so the way spans nearly the whole row.
  open('wheat_3', phones['a phone'], ['a0000000aa', '..........']);
  for (const swipes of [0, 3]) {
    swipe(swipes);
    board.pass(7);
    const { cells } = board.game.advice.findMove()!;
    // The number of swipes is compared along, so that a failure tells which of the two rounds it
    // was.
    expect([swipes, cells!.map(isSeen)]).toEqual([swipes, [true, true]]);
  }
});

it('leads to all units that a merge needs, and lets no bar cover them', async () => {
  await fetchLateScripts();
  const { width, height } = phones['a phone'];
  open('wheat_3', { width, height }, ['a..a.a....', '..........']);
  const { game, stage } = board;
  const addBar = (x: number, y: number, barWidth: number, barHeight: number) => {
    // The outer node carries the place and its child the size, which is why the bars are measured
    // by their first child below.
    const bar = stage.scene.addChild(new Node());
    bar.setPosition(x, y);
    bar.addChild(new Node()).setContentSize(barWidth, barHeight);
    return bar;
  };
  // The upper bar begins at 1430 - 150 = 1280.
  const [upMenuBar, downToolBar] = [addBar(0, height - 150, width, 150), addBar(0, 0, width, 190)];
  const sideBar = addBar(0, 0, 0, 0);
  const icon = addBar(0, height - 900, 180, 600);
  icon.replaceParentSamePlace(sideBar);
  Object.assign(stage.scene, { downToolBar, sideBar, upMenuBar });
  // Clears the tutorial's pending timeout, so that the lesson cannot be given up while the locator
  // is asked directly.
  game.tutorial.destructor();
  swipe(3);
  UnitLocator.find(game, 'spawn', { code: 'wheat', stage: 1 });
  board.pass(3);
  const units = game.map.listAvailableUnits({ code: 'wheat', stage: 0 }) as (Unit & Point)[];
  // Also fixes the count: the row holds three such units, at columns 0, 3 and 5.
  expect(units.map(isSeen)).toEqual([true, true, true]);
  const pictures = units.map((unit) => unit.onGetView()!.sprite.getGlobalBoundingBox());
  const bars = [upMenuBar, downToolBar, icon].map((bar) => bar.children[0]!.getGlobalBoundingBox());
  expect(pictures.some((picture) => bars.some((bar) => rectOverlaps(picture, bar)))).toBe(false);
});

it.each(
  Object.entries(phones).flatMap(([phone, size]) =>
    (Object.keys(lessonRows) as Lesson[]).map((lesson) => [lesson, phone, size] as const),
  ),
)('brings "%s" back to whoever swipes it away on %s, and covers nothing of it', (lesson, _phone, size) => {
  const { lessons, state } = open(lesson, size);
  const { game } = board;
  for (let round = 0; round < 40 && !state.isOver; round++) {
    // Waits 0, 0.4, 0.8 and 1.2 seconds in turn, so that the swipes hit the lesson at different
    // moments.
    board.pass(0.4 * (round % 4));
    swipe(2);
    if (round % 2) pinch();
    board.pass(7);
    // Without a move there is nothing to measure or follow, and the next round swipes again.
    const move = game.tutorial.isActive() && !game.counter.isActive() ? game.advice.findMove() : undefined;
    if (!move?.cells) continue;
    const { spoken, units } = look(lessons, move.cells);
    // Only the first two cells must be in sight, while the bubble has to keep clear of the units
    // on all of them.
    expect(move.cells.slice(0, 2).every(isSeen)).toBe(true);
    expect(spoken.some((part) => units.some((unit) => rectOverlaps(part, unit)))).toBe(false);
    // Followed last, since the move changes the board that was just measured.
    follow(game, move);
  }
  expect(state.isOver).toBe(true);
});
