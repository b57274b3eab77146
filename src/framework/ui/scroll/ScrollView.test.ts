/*
 * Drives a scroll view on a test stage with simulated fingers, wheel turns and frames, then checks
 * where the content stands, how far it is zoomed, which nodes are visible and what the bars draw.
 * A fresh clock and stage are made before each test, and the helpers below reach them through
 * module variables. A test builds its view with one helper, moves it by calls or touches, and runs
 * frames explicitly to let glides, bounces and actions go on. Expected places are container
 * positions, which count from the middle of the content, so the upper end of a column has the
 * largest y.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { touches } from '../../../../test/touches.ts';
import '../../../../test/styles.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { Touch } from '../../../engine/input/Touch.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { GridLayout } from '../GridLayout.ts';
import { listClick } from './listClick.ts';
import { ScrollAction } from './ScrollAction.ts';
import { ScrollBarHandler } from './ScrollBarHandler.ts';
import {
  CHILDREN_VISIBILITY_LINEAR,
  DIR_BOTH,
  DIR_NONE,
  DIR_VERTICAL,
  SCROLLS,
  type ScrollOptions,
  ScrollView,
} from './ScrollView.ts';
import { ZOOM_DIRECTION_IN, ZoomAction } from './ZoomAction.ts';

const TILE = 100;

// A view makes its bar handler through this static hook while it is built, so it has to be set
// before the first view; without it the bar container would stay empty.
ScrollView.createBars = (scroll) => new ScrollBarHandler(scroll);

let stage: Stage;
let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  stage = makeStage();
});

function tile(x: number, y: number): Node {
  const node = new Node();
  node.setContentSize(TILE, TILE);
  node.setAnchorPoint(0.5, 0.5);
  node.setPosition(x, y);
  return node;
}

/** A column of tiles from top to bottom, with a gap between them. */
function column(count: number, step = TILE): Node {
  // The first child stands at the top: with ten tiles and a step of 100, tile 0 is centred at y
  // 950 and tile 9 at y 50. Indexes in the expectations therefore count downwards.
  const content = new Node();
  content.setContentSize(TILE, count * step);
  for (let i = 0; i < count; i++) content.addChild(tile(TILE / 2, (count - i - 0.5) * step));
  return content;
}

/** A view in the scene's lower left corner. */
function viewOf(content: Node, width: number, height: number, options: ScrollOptions = {}): ScrollView {
  // The content goes in while the view still has no size, so no borders are known and it stays
  // centred. Only after the size is set can scrollToDefault find the upper left end.
  const view = ScrollView.create(content, options);
  view.setContentSize(width, height);
  view.setPosition(width / 2, height / 2);
  stage.scene.addChild(view);
  view.scrollToDefault();
  return view;
}

/**
 * Content of 2000 in a view of 500 gives borders of 750 either way at zoom 1. The view starts in
 * the middle, and because zoom is on, the wheel zooms instead of scrolling.
 */
function board(options: ScrollOptions = {}): ScrollView {
  const content = new Node();
  content.setContentSize(2000, 2000);
  content.addChild(tile(1000, 1000));
  const view = viewOf(content, 500, 500, { zoom: true, scrollBarEnabled: false, ...options });
  view.scrollTo(SCROLLS.CENTER);
  return view;
}

/**
 * The clock and the frame must advance together. The number of frames is rounded, so 0.05 s makes
 * three.
 */
function pass(seconds: number): void {
  for (let i = 0; i < Math.round(seconds * 60); i++) {
    clock.advance(1000 / 60);
    stage.frame();
  }
}

/** Moves a finger upwards in steps of 16 ms; the last step is the lifting. */
function swipe(steps: readonly number[], { id = 1, x = 50, y = 250, rest = 0 } = {}): void {
  // Without steps this is a plain tap. A rest lengthens the pause between the last move and the
  // lifting, and no frame is run here, so a glide has been started at most, not played.
  const finger = touches(stage);
  finger.down(x, y, id);
  for (const step of steps) {
    clock.advance(16);
    y += step;
    finger.move(x, y, id);
  }
  clock.advance(16 + rest);
  finger.up(x, y, id);
}

describe('borders and places', () => {
  // The borders are half of what the view can't show: (500 - 400) / 2 = 50 and (500 - 300) / 2 =
  // 100, and 0 where the view is the larger one. A given direction replaces the one found from the
  // sizes but leaves max.x at 50.
  it.each([
    ['larger both ways', 400, 300, {}, DIR_BOTH, { x: 50, y: 100 }],
    ['narrower', 600, 300, {}, DIR_VERTICAL, { x: 0, y: 100 }],
    ['smaller', 600, 600, {}, DIR_NONE, { x: 0, y: 0 }],
    ['held to one direction', 400, 300, { direction: DIR_VERTICAL }, DIR_VERTICAL, { x: 50, y: 100 }],
  ])('content %s', (_name, width, height, options, dir, max) => {
    const content = new Node();
    content.setContentSize(500, 500);
    // Content without children counts as empty and would get borders of zero.
    content.addChild(tile(0, 0));
    const view = viewOf(content, width, height, options);
    expect({ dir: view.dir, max: view.max }).toEqual({ dir, max });
    // Subtracting from 0 avoids a negative zero, which toEqual tells apart from 0.
    expect(view.getContainerPosition()).toEqual({ x: 0 - max.x, y: max.y });
  });

  it('tells how far it is from the right and from the upper end', () => {
    const content = new Node();
    content.setContentSize(500, 500);
    content.addChild(tile(0, 0));
    const view = viewOf(content, 400, 300);
    expect(view.getCurrentScroll()).toEqual({ x: 1, y: 0 });
    // The target is a point of the content: less half of 500 it becomes (250, -50), and x is held
    // at 50. That is the right end, so 0, while y gives (100 + 50) / 200 = 0.75.
    view.scrollTo({ x: 500, y: 200 });
    expect(view.getCurrentScroll()).toEqual({ x: 0, y: 0.75 });
  });

  it('keeps an empty view still', () => {
    const view = viewOf(new Node(), 100, 100);
    expect([view.min, view.max]).toEqual(Array(2).fill({ x: 0, y: 0 }));
  });

  it('stays centred on content that came before the size, and keeps its place when resized', () => {
    const view = ScrollView.create(column(10));
    view.setContentSize(100, 500);
    expect(view.getContainerPosition()).toEqual({ x: 0, y: 0 });
    // Percentages are held between 0 and 100, so 150 means the upper end at (1000 - 500) / 2 =
    // 250.
    view.scrollToPercent(150);
    expect(view.getContainerPosition().y).toBe(250);
    // A new size moves the borders to 50 but puts the content back where it was, even beyond them.
    // Only updateInnerContent brings it inside.
    view.setContentSize(100, 900);
    expect(view.getContainerPosition().y).toBe(250);
    view.updateInnerContent();
    expect(view.getContainerPosition().y).toBe(50);
  });

  it('scrolls to nodes with a padding or into a box, never past the borders', () => {
    const view = viewOf(column(10), 100, 500);
    const [first, , , , , sixth, , , , last] = view.innerContent!.children as Node[];
    // The sixth tile is centred at 450, which is -50 from the middle of the content, and the
    // padding of 20 is added with its sign turned, giving -70. The last tile would need -450 and
    // stops at the border of -250.
    view.scrollTo(sixth!, undefined, { padding: { x: 0, y: 20 } });
    expect(view.getContainerPosition().y).toBe(-70);
    view.scrollTo(last!);
    expect(view.getContainerPosition().y).toBe(-250);
    expect(view.calcNodeDelta(last!, { visibleBox: {} })).toEqual({ x: 0, y: 0 });
    // At -250 the sixth tile's upper edge lies 250 above the middle of the view, and the box ends
    // at 0.9 * 250 = 225, so 25 are missing. The first tile's edge lies 750 above, 625 past a box
    // of 125, but only 500 remain to the upper border.
    expect(view.calcNodeDelta(sixth!, { visibleBox: { top: 0.9 } }).y).toBe(25);
    expect(view.calcNodeDelta(first!, { visibleBox: { top: 0.5 } }).y).toBe(500);
  });

  it('scrolls on while something is held at its edge', () => {
    const view = board();
    const at = (x: number, y: number) => {
      const location = { x, y };
      return new Touch(1, location);
    };
    // The zone begins 250 * 0.85 = 212.5 from the middle of the view. A finger at x 450 is 200
    // away and moves nothing, while (470, 10) is 220 and -240 away and moves both axes by the
    // step.
    expect(view.borderTouchScrollIteration(at(450, 250), 25, 85)).toBe(false);
    expect(view.borderTouchScrollIteration(at(470, 10), 25, 85)).toBe(true);
    expect(view.getContainerPosition()).toEqual({ x: 25, y: -25 });
    // Only 10 are left to the border of 750, so the step of 25 is cut short; the next call finds
    // no way left and answers false.
    view.scrollToPoint({ x: 740, y: 0 });
    expect(view.borderTouchScrollIteration(at(490, 250), 25, 85)).toBe(true);
    expect(view.getContainerPosition().x).toBe(750);
    expect(view.borderTouchScrollIteration(at(490, 250), 25, 85)).toBe(false);
  });
});

describe('touch', () => {
  it('follows the finger, glides on with its speed and ends where the glide does', () => {
    const view = viewOf(column(100), 100, 500);
    view.scrollToPercent(50);
    // Five samples, the lifting among them: 128 units in 0.08 s.
    swipe([32, 32, 32, 32, 32]);
    expect(view.getContainerPosition().y).toBeCloseTo(-160);
    // The speed is 128 / 0.08 = 1600 units a second, which makes a glide of about 4.2 s. The five
    // seconds run below outlast it, and the glide covers 0.7 of the speed, 1120 units.
    expect(view.getScrollTotalTime()).toBeCloseTo(1000 * (1600 / 5) ** 0.25);
    pass(5);
    expect(view.getScrollTotalTime()).toBe(0);
    expect(view.getContainerPosition().y).toBeCloseTo(-160 - 1600 * 0.7);
  });

  it('does not glide after the finger has rested', () => {
    const view = viewOf(column(100), 100, 500);
    swipe([32, 32, 32], { rest: 500 });
    expect(view.scrollHandler.isProcessing()).toBe(false);
  });

  it('follows at half speed beyond a border and bounces back in a second', () => {
    const view = viewOf(column(10), 100, 500);
    // The view starts at its upper border, 250, and the finger pulls 80 farther down. Half of that
    // is 40, hence 290.
    swipe([-40, -40]);
    expect(view.getContainerPosition().y).toBe(290);
    expect(view.getScrollTotalTime()).toBe(1000);
    pass(1);
    expect(view.getContainerPosition().y).toBeCloseTo(250);
    expect(view.scrollHandler.isProcessing()).toBe(false);
  });

  it('never passes a border where that is switched off', () => {
    const view = viewOf(column(10), 100, 500, { outOfBoundaryScale: 0 });
    swipe([-40, -40]);
    expect(view.getContainerPosition().y).toBe(250);
  });

  it('brakes a glide that crosses a border, then brings it back', () => {
    const view = viewOf(column(10), 100, 500);
    // This is -250 + 500 * 0.9 = 200, so the border at 250 is 50 away. The loop looks at each
    // frame because the final place alone would not show how far the glide overshot.
    view.scrollToPercent(90);
    swipe([-20, -20, -20]);
    let farthest = 0;
    for (let i = 0; i < 300; i++) {
      pass(1 / 60);
      farthest = Math.max(farthest, view.getContainerPosition().y);
    }
    expect(farthest).toBeGreaterThan(250);
    expect(farthest).toBeLessThan(330);
    expect(view.getContainerPosition().y).toBeCloseTo(250);
  });

  it('stays with the finger that is left', () => {
    const view = viewOf(column(10), 100, 500);
    const finger = touches(stage);
    finger.down(50, 100, 1);
    // Forty units beyond the border count half, so the view stands at 270. It must not bounce
    // while the second finger is still down, and does so within a second of its lifting.
    finger.move(50, 60, 1);
    finger.down(50, 200, 2);
    finger.up(50, 60, 1);
    pass(0.5);
    expect(view.getContainerPosition().y).toBe(270);
    finger.up(50, 200, 2);
    pass(1);
    expect(view.getContainerPosition().y).toBeCloseTo(250);
  });

  it('takes the touch of a tile, whose click ends with the move', () => {
    const view = viewOf(column(10), 100, 500);
    const click = vi.fn();
    for (const child of view.innerContent!.children) onClick(child, click, listClick);
    // The tap clicks the one tile under the finger. The later swipe moves the view by 40 to 210
    // and must leave the count at one.
    swipe([]);
    expect(click).toHaveBeenCalledTimes(1);
    swipe([20, 20]);
    expect(click).toHaveBeenCalledTimes(1);
    expect(view.getContainerPosition().y).toBe(210);
  });

  it('turns with the wheel, faster with each step', () => {
    const view = viewOf(column(100), 100, 500);
    const { wheel } = touches(stage);
    // The view already stands at the upper end, so a turn that way starts no glide.
    wheel(50, 50, 120);
    expect(view.getScrollTotalTime()).toBe(0);
    const seconds: number[] = [];
    // Once the clock is set back.
    for (const wait of [0, 50, 100, -3_600_000, 100, 600]) {
      clock.advance(wait);
      wheel(50, 50, -120);
      seconds.push(view.getScrollTotalTime() / 1000);
    }
    // Glide time is the fourth root of speed / 5, so this turns the times back into speeds. A turn
    // 100 ms after the last one raises 500 to 700; a pause of 600 ms or a clock that has gone back
    // starts again at 500.
    expect(seconds.map((time) => Math.round(time ** 4 * 5))).toEqual([500, 500, 700, 500, 700, 500]);
  });
});

it('tells when the player moves it, and not when it moves by itself', () => {
  const view = board();
  view.onHandled = vi.fn();
  const countCalls = (move: () => void) => {
    const before = vi.mocked(view.onHandled).mock.calls.length;
    move();
    return vi.mocked(view.onHandled).mock.calls.length - before;
  };
  // A swipe counts twice, for taking hold and for letting go, and a wheel turn once. The mock is
  // never cleared, so calls are counted as differences.
  expect([
    countCalls(() => swipe([16, 16])),
    countCalls(() => touches(stage).wheel(0, 0, 120)),
    countCalls(() => {
      view.scrollTo(SCROLLS.LOWER_RIGHT, 1);
      pass(2);
    }),
  ]).toEqual([2, 1, 0]);
});

it('shows the same item of a grid when the device was turned', () => {
  const show = (columns: number) => {
    // A view reads the wide mode once, when it is constructed, so the hook must be set before
    // viewOf. As the two views differ in it, the choice is carried over by item number and not by
    // share.
    engineHooks.wideMode = () => columns;
    const tiles = Array.from({ length: 40 }, () => tile(0, 0));
    return { tiles, view: viewOf(GridLayout.create(tiles, { columns }), 8 * TILE, 3 * TILE) };
  };
  const upright = show(2);
  upright.view.scrollTo(upright.tiles[10]);
  const lying = show(4);
  lying.view.choice = upright.view.choice!;
  expect(lying.view.isVisiblePoint(lying.tiles[10]!.getPosition())).toBe(true);
  expect(lying.view.isVisiblePoint(lying.tiles[30]!.getPosition())).toBe(false);
  engineHooks.wideMode = () => 0;
});

describe('zoom', () => {
  it('changes with the wheel within its range and puts the content back at the border', () => {
    const view = board();
    const turn = (amount: number, times: number) => {
      for (let i = 0; i < times; i++) {
        touches(stage).wheel(0, 0, amount);
        clock.advance(20);
      }
    };
    turn(120, 15);
    // At zoom 2 the view shows 250 units, so the border is (2000 - 250) / 2 = 875; at 0.8 it shows
    // 625, which gives 687.5. Zooming out at the lower right thus leaves the content beyond the
    // new border, and the frame below brings it back.
    expect([view.zoom, view.max.x]).toEqual([2, 875]);
    view.scrollTo(SCROLLS.LOWER_RIGHT);
    turn(-120, 15);
    expect([view.zoom, view.max.x]).toEqual([0.8, 687.5]);
    stage.frame(0);
    expect(view.getContainerPosition()).toEqual({ x: 687.5, y: -687.5 });
    // The small amounts of a touchpad add up.
    clock.advance(200);
    turn(12, 11);
    expect(view.zoom).toBe(1.1);
  });

  it('follows two fingers, and only those that may touch the view', () => {
    const view = board();
    const finger = touches(stage);
    finger.down(200, 250, 1);
    finger.down(300, 250, 2);
    // Three units more between the fingers are too few to start a zoom.
    finger.move(303, 250, 2);
    expect(view.zoom).toBe(1);
    finger.move(400, 250, 2);
    expect(view.zoom).toBeCloseTo(1.09);
    expect(view.getContainerPosition()).toEqual({ x: 0, y: 0 });
    // Lifting the first finger leaves the second and this third one, whose move must not change
    // the zoom.
    finger.down(0, 0, 3);
    finger.up(200, 250, 1);
    finger.move(1, 0, 3);
    expect(view.zoom).toBeCloseTo(1.09);
    finger.up(400, 250, 2);
    finger.up(0, 0, 3);

    const asked = vi.spyOn(engineHooks, 'mayTakeInput').mockReturnValue(false);
    finger.down(200, 250, 1);
    finger.down(300, 250, 2);
    finger.move(500, 250, 2);
    expect(view.zoom).toBeCloseTo(1.09);
    // The hook object is shared with the other tests, so its refusal has to be taken back.
    asked.mockRestore();
  });

  it('runs to any zoom, and to its focus meanwhile', () => {
    const view = board();
    // At zoom 0.5 the view shows 1000 units, so the focus on the content's right edge can be
    // approached only as far as x 500.
    view.runAction(new ZoomAction(0.5, { zoom: 0.5, zoomFocus: { x: 2000, y: 1000 } }));
    pass(0.6);
    expect([view.zoom, view.getContainerPosition()]).toEqual([0.5, { x: 500, y: 0 }]);
    // A hundredfold zoom is held at the upper limit of 2. From there a zoom of 1 would lead
    // outwards, which an action bound to go inwards does not do.
    view.runAction(new ZoomAction(0, { zoomKoef: 100, direction: ZOOM_DIRECTION_IN }));
    pass(0.1);
    expect(view.zoom).toBe(2);
    view.runAction(new ZoomAction(0, { zoom: 1, direction: ZOOM_DIRECTION_IN }));
    pass(0.1);
    expect(view.zoom).toBe(2);
  });
});

describe('scroll actions', () => {
  it('lets only the latest one move, whatever view it runs on', () => {
    const [first, second] = [viewOf(column(10), 100, 500), viewOf(column(10), 100, 500)];
    first.runAction(new ScrollAction(SCROLLS.LOWER_RIGHT));
    pass(0.5);
    const held = first.getContainerPosition();
    // A precision of -2 accepts differences below 50, enough to tell the middle of the way from
    // its ends at 250 and -250.
    expect(held.y).toBeCloseTo(0, -2);
    const done = vi.fn();
    second.scrollTo(SCROLLS.LOWER_RIGHT, 0.5, { callback: done });
    pass(1);
    expect(first.getContainerPosition().y).toBeCloseTo(held.y, -2);
    expect(second.getContainerPosition().y).toBe(-250);
    expect(done).toHaveBeenCalledTimes(1);
    expect(first.scrollActionRunning || second.scrollActionRunning).toBe(false);
  });

  it('jumps when silent, and stays for a node that is not on stage', () => {
    const view = viewOf(column(10), 100, 500);
    view.runAction(new ScrollAction(SCROLLS.LOWER_RIGHT, { silent: true }));
    pass(0.05);
    expect(view.getContainerPosition().y).toBe(-250);
    for (const target of [tile(0, 0), undefined]) view.runAction(new ScrollAction(target, { silent: true }));
    pass(0.05);
    expect(view.getContainerPosition().y).toBe(-250);
  });

  it('gives way to a jump elsewhere', () => {
    const view = viewOf(column(10), 100, 500);
    view.scrollTo(SCROLLS.LOWER_RIGHT, 1);
    pass(0.5);
    // The jump freezes the running action; otherwise the rest of its second would pull the view
    // down again.
    view.scrollToDefault();
    pass(1);
    expect(view.getContainerPosition().y).toBe(250);
  });

  it('ends within the borders of a view that has grown meanwhile', () => {
    const view = viewOf(column(10), TILE, 300);
    view.scrollTo(SCROLLS.LOWER_RIGHT, 1);
    pass(0.5);
    // The action set out for -350, the lower border at a height of 300. At 600 that border is
    // -200, where it has to end.
    view.setContentSize(TILE, 600);
    pass(2);
    expect(view.getContainerPosition().y).toBeCloseTo(view.min.y);
  });

  it('gives way to a finger and leaves nothing beyond a border', () => {
    const view = viewOf(column(10), 100, 500);
    // With targetPoint the point is a container position, and 400 lies beyond the border of 250.
    // The tap stops the action there, and the bounce must still bring the view back.
    view.runAction(new ScrollAction({ x: 0, y: 400 }, { targetPoint: true, duration: 1 }));
    pass(0.5);
    expect(view.getContainerPosition().y).toBeGreaterThan(300);
    swipe([]);
    pass(1.1);
    expect(view.getContainerPosition().y).toBeCloseTo(250);
  });
});

describe('what can be seen', () => {
  const shown = (view: ScrollView) =>
    view.innerContent!.children.flatMap((child, index) => (child.visible ? [index] : []));

  it.each([
    ['every node', {}],
    ['the ends', { childrenVisibility: CHILDREN_VISIBILITY_LINEAR }],
  ])('hides tiles out of sight by testing %s', (_name, options) => {
    const view = viewOf(column(20, 120), 100, 300, options);
    expect(shown(view)).toEqual([0, 1, 2]);
    // Content from 1705 to 2005 is then in sight. Tile 3 reaches down to 1930 and is seen; tile 2
    // ends at 2050 and is not. Fifty units farther down, tile 6 with its upper edge at 1670 joins
    // them.
    view.scrollBy({ x: 0, y: -395 });
    expect(shown(view)).toEqual([3, 4, 5]);
    view.scrollBy({ x: 0, y: -50 });
    expect(shown(view)).toEqual([3, 4, 5, 6]);
    expect(view.innerContent!.children[0]!.beyondScroll).toBe(true);
    view.scrollTo(SCROLLS.LOWER_RIGHT);
    expect(shown(view)).toEqual([17, 18, 19]);
  });

  it('takes tiles of several heights for the row that they stand in', () => {
    const row = new Node();
    row.setContentSize(1000, 200);
    for (let i = 0; i < 10; i++)
      row.addChild(tile((i + 0.5) * TILE, 100)).setContentSize(TILE, TILE + 10 * i);
    const view = viewOf(row, 300, 200, { childrenVisibility: CHILDREN_VISIBILITY_LINEAR });
    // The view then shows x from 350 to 650, so tiles 3 and 6 are cut by its edges and still count
    // as visible.
    view.scrollBy({ x: 350, y: 0 });
    expect(shown(view)).toEqual([3, 4, 5, 6]);
  });

  it('leaves alone what has left the list, and keeps a margin', () => {
    const view = viewOf(column(20), 100, 300, { childrenVisibilityPadding: 150 });
    expect(shown(view)).toEqual([0, 1, 2, 3, 4]);
    const [first] = view.innerContent!.children as [Node];
    // The node is no child any more, so the view must not hide it. The other indexes move down by
    // one: 14 to 18 are the last five tiles, of which two are shown only through the margin of
    // 150.
    first.replaceParent(stage.scene);
    view.scrollTo(SCROLLS.LOWER_RIGHT);
    expect(first.visible).toBe(true);
    expect(shown(view)).toEqual([14, 15, 16, 17, 18]);
  });

  it('tells the content which part of it is seen', () => {
    const content = Object.assign(column(10), { setVisibleRect: vi.fn() });
    const view = viewOf(content, 100, 500, { zoom: true });
    view.zoomHandler!.setZoom(2);
    // Zoom 2 halves what is seen to 50 by 250. The middle stays at (50, 750) of the content, so
    // the lower left corner is (25, 625).
    expect(content.setVisibleRect).toHaveBeenLastCalledWith({ x: 25, y: 625, width: 50, height: 250 });
  });
});

describe('bars', () => {
  it('show how much is seen and where, and scroll the view when dragged', () => {
    const view = viewOf(column(10), 100, 500);
    const [bar] = view.barContainer!.children as [Node];
    expect(view.barContainer!.children).toHaveLength(1);
    const drawn = bar.children[0]!;
    // The bar has 500 less 20 at both ends, and half of the content is seen, so it is 460 / 2 =
    // 230 long and begins at 250 when the view is at the top.
    expect([bar.x, bar.y, drawn.height]).toEqual([80, 250, 230]);
    view.scrollToPoint({ x: 0, y: 260 });
    // Ten units beyond the border shorten the bar, while its upper end stays at 480.
    expect(drawn.height).toBeCloseTo(191.7, 1);
    expect(bar.y + drawn.height).toBeCloseTo(480);
    view.scrollToPercent(0);
    expect(bar.y).toBe(20);

    const finger = touches(stage);
    finger.down(80, 100);
    // The bar can travel 460 - 230 = 230, so dragging it by 115 is half of the way and leads from
    // -250 to 0. Dragging on past the end stops at the border.
    finger.move(80, 215);
    expect(view.getContainerPosition().y).toBeCloseTo(0);
    finger.move(80, 900);
    expect(view.getContainerPosition().y).toBe(250);
    finger.up(80, 900);
    view.setBarPadding({ cornerPadding: 40 });
    expect([bar.x, bar.y + drawn.height]).toEqual([80, 460]);
  });
});
