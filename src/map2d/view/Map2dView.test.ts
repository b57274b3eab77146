/*
 * Runs the board's view on a made stage with a made clock and sends it fingers, scrolls and hooks,
 * then compares cells, units, scroll and pictures with what should follow. A test begins with
 * `showBoard`, which puts the units on the map before the view is built and hands back `at`, the
 * way from a cell to a point on screen. Touches enter through the stage, so they pass through the
 * same scroll view and controls as a player's, while tests of finding alone call the view
 * directly. Time stands still until `clock.advance` or `stage.frame` moves it. Bakes and spies
 * outlive a board, so the tests that change them put them back.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { makeBoard } from '../../../test/board.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { paintUnit } from '../../../test/pictures.ts';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { touches } from '../../../test/touches.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import type { PackedManifest } from '../../boot/resources/formats.ts';
import type { Point } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { host } from '../../engine/host.ts';
import { onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import type { Mirvane } from '../../mirvane.ts';
import { LAYER_BORDERS, LAYER_FOG, LAYER_GROUND, LAYER_UNITS, LAYER_WATER } from '../layers.ts';
import { Unit } from '../Unit.ts';
import { boardViews, type SpotlightWindow } from './boardViews.ts';
import { TERRAIN_FRAMES } from './frameNames.ts';
import { calcDensity, Map2dStaticLayersView } from './Map2dStaticLayersView.ts';
import { Map2dView } from './Map2dView.ts';

let clock: TestClock;
let stage: Stage;

// The clock comes first, since the stage and the board made after it may read the time.
beforeEach(() => {
  clock = useTestClock();
  // These bundles have no urls and put their frames into `game`, so the tests have frame names
  // without loading anything.
  const inGame = (frameIds: string[]) => ({ urls: {}, virtual: true, injectTo: ['game'], frameIds });
  // The test for a missing picture relies on `stone` being absent here. Adding it would leave that
  // test nothing to report.
  const manifest: PackedManifest = {
    game: { urls: {} },
    merge: inGame(['unit_unknown']),
    unit_wood: inGame(['unit_wood1', 'unit_wood2']),
    unit_woodsource: inGame(['unit_woodsource1']),
    tiles_green: inGame(TERRAIN_FRAMES.map((name) => `${name}_green`)),
  };
  useManifest(manifest, { resolutions: {} } as never);
  stage = makeStage({ width: 1000, height: 1334 });
});

/**
 * A step in x moves a place by 87 points to the right and 50 up, a step in y by 87 to the right
 * and 50 down. So (10, 10) and (11, 9) stand above each other, 100 points apart, and (9, 9) and
 * (10, 10) side by side, 174 apart. The distances in the tests below rest on this.
 */
const SIDE = 20;

/** An island of 20 × 20 cells in a view of 1740 × 1000, with units around its middle. */
function showBoard(units: Record<string, Point> = {}) {
  // Does nothing until the board registers its own switch; then it holds that one, so a test can
  // turn the controls off as the game would.
  const control = { toggle: (_on: boolean) => {} };
  const services = {
    bundleLoader: { isLoaded: () => true } as unknown as Mirvane['bundleLoader'],
    audio: { playSound: vi.fn() } as unknown as Mirvane['audio'],
    meta: {
      registerControl: (_name: string, toggle: (on: boolean) => void) => {
        control.toggle = toggle;
      },
    } as unknown as Mirvane['meta'],
  };
  const { game, map } = makeBoard(Array(SIDE).fill('1'.repeat(SIDE)), {
    visibleBox: { width: 0.5, height: 0.5 },
    services,
  });
  // A key such as `wood_1` gives code `wood` and stage 1. Keys must differ, so one call can't
  // place two units of the same code and stage.
  const made = Object.entries(units).map(([key, { x, y }]) => {
    // This `stage` is the unit's and hides the made stage inside the callback.
    const [code, stage] = key.split('_');
    return game.put({ code: code!, stage: Number(stage) }, x, y);
  });
  // The units are on the map by now, so the view draws them while it is built. Later ones would
  // have to come through `map.onAdd`.
  const view = Map2dView.create(map);
  const scroll = ScrollView.create(view, { scrollBarEnabled: false, zoom: true });
  view.setScroll(scroll);
  scroll.setContentSize(1000, 800);
  // Half of the 1000 × 1334 stage. A cell that has been scrolled to is therefore expected at (500,
  // 667).
  scroll.setPosition(500, 667);
  stage.scene.addChild(scroll);
  scroll.scrollTo(view.getCellAny(10, 10));
  // Cells are shown and hidden once a frame, so this frame brings them in line with the scroll
  // before a test looks.
  stage.frame();
  // Worked out at each call, so the answer follows the board when it scrolls or zooms. A point
  // kept from earlier does not.
  const at = (x: number, y: number) => view.convertToWorldSpace(view.alignInIsometricGrid(x, y));
  return { game, map, view, scroll, control, units: made as (Unit & Point)[], at };
}

it('places cells, and finds the cell of a place', () => {
  const { view, at } = showBoard();
  expect(view.getContentSize()).toEqual({ width: 1740, height: 1000 });
  expect(view.getCellByCoordinates(view.alignInIsometricGrid(7, 12))).toEqual({ x: 7, y: 12 });
  expect(view.getCellByTouch({ location: at(9, 11) } as never)).toEqual({ x: 9, y: 11 });
  // The cell is there although no unit stands in it, because a unit may come later. Water and fog
  // get none on this board of plain land.
  expect(view.getCell(LAYER_UNITS, 10, 10)?.cell).toEqual({ x: 10, y: 10 });
  expect(view.getCell(LAYER_WATER, 10, 10)).toBeUndefined();
  expect(view.getCell(LAYER_FOG, 10, 10)).toBeUndefined();
  expect(() => view.addChild(new Map2dStaticLayersView(view))).toThrow('Map2d.addChild is blocked');
});

it.each([
  ['30 points are a tap', 30, { clicks: 1, drags: 0 }],
  ['31 points are a drag', 31, { clicks: 0, drags: 1 }],
])('%s', (_name, way, expected) => {
  const { units, at, scroll } = showBoard({ wood_0: { x: 10, y: 10 } });
  const [unit] = units;
  const counts = { clicks: 0, drags: 0 };
  // The count is raised before it is compared, so the answer is true and the click counts as
  // handled.
  unit!.handleClick = () => ++counts.clicks > 0;
  const start = unit!.handleDragStart.bind(unit);
  // Counts first and then runs the real start, so the drag goes on as usual and its answer reaches
  // the controls.
  unit!.handleDragStart = () => ++counts.drags > 0 && start();
  const { x, y } = at(10, 10);
  const before = scroll.getContainerPosition();
  const finger = touches(stage);
  finger.down(x, y);
  finger.move(x + way, y);
  finger.up(x + way, y);
  expect(counts).toEqual(expected);
  // What the unit takes does not scroll the board.
  expect(scroll.getContainerPosition()).toEqual(before);
});

it('does not take the second of two quick taps for what stands behind a thing that the first one has collected', () => {
  const { map, units, at } = showBoard({ wood_0: { x: 10, y: 10 } });
  const clicks = vi.fn(() => true);
  units[0]!.handleClick = clicks;
  const finger = touches(stage);
  // The clock stands still, so the tap below falls in the very moment of collecting. Set back by
  // 1000 milliseconds, the same entry no longer holds a tap off.
  map.collected.set('10_10', host.now());
  finger.tap(at(10, 10));
  expect(clicks).not.toHaveBeenCalled();
  map.collected.set('10_10', host.now() - 1000);
  finger.tap(at(10, 10));
  expect(clicks).toHaveBeenCalledTimes(1);
});

it('gives a touch to the unit in that cell, or to the one that a lesson asks for and whose picture is there', () => {
  const { game, view, units, at } = showBoard({ wood_0: { x: 10, y: 10 }, wood_1: { x: 9, y: 10 } });
  const [behind, before] = units;
  // Wide enough to reach from (9, 10) over the neighbouring cell (10, 10), yet not to (12, 10),
  // which lies 261 points farther right.
  before!.onGetView()!.setContentSize(240, 200);
  const find = (x: number, y: number) => view.findTouchUnit({ location: at(x, y) } as never);
  expect(find(10, 10)).toBe(behind);
  // With a lesson running, the picture decides and not the cell: the touch on (10, 10) now goes to
  // the unit that the lesson wants. At (12, 10) neither picture nor cell gives one.
  game.tutorial.checkTargets = (unit) => unit === before;
  expect(find(10, 10)).toBe(before);
  expect(find(12, 10)).toBeUndefined();
});

it('gives a touch to whoever is seen there', () => {
  const { view, units, at } = showBoard({
    wood_1: { x: 10, y: 10 },
    wood_0: { x: 11, y: 9 },
    woodsource_0: { x: 9, y: 11 },
    decorator_0: { x: 12, y: 8 },
  });
  // All four stand in one column, 100 points apart: the small one lowest, then the house, the
  // hidden one and the ornament. The house, 320 high, reaches over both cells behind it.
  const [house, hidden, small, ornament] = units;
  // A gable: there is air to the left of its roof.
  paintUnit(
    house!,
    { width: 200, height: 320 },
    '######## ######## ######## ######## ######## .....### ......## .......#',
  );
  paintUnit(hidden!, { width: 100, height: 80 });
  paintUnit(small!, { width: 100, height: 60 });
  // The offsets count from the unit's cell. 30 above the hidden one is thus 130 above the house,
  // inside its wall.
  const find = (unit: Unit | undefined, x: number, y: number) => {
    const { x: left, y: bottom } = at(unit!.x!, unit!.y!);
    return view.findTouchUnit({ location: { x: left + x, y: bottom + y } } as never);
  };
  // Its wall stands before the hidden one, its roof before an ornament, and the small one before its wall.
  expect([find(hidden, 0, 30), find(house, 80, 210), find(small, 0, 30)]).toEqual([house, house, small]);
  // 215 above the house is 15 above the ornament's cell. The house has only air there, so the
  // touch falls through to the ornament.
  expect(find(house, -40, 215)).toBe(ornament);
  // A house this faint no longer hides what is behind it.
  house!.onGetView()!.opacity = 90;
  expect(find(hidden, 0, 30)).toBe(hidden);
  house!.onGetView()!.opacity = 255;
  // A house that can't be moved away would block the hidden unit for good. As the middle of that
  // unit is covered too, the touch goes to the owner of the cell. On its own cell the house is
  // still found.
  house!.movable = false;
  expect([find(hidden, 0, 30), find(house, 0, 30)]).toEqual([hidden, house]);
});

it('gives a touch beside a small bubble to the unit that is seen there', () => {
  const { view, units, at } = showBoard({ wood_0: { x: 10, y: 10 } });
  paintUnit(units[0]!, { width: 100, height: 80 });
  const { x, y } = at(10, 10);
  const bubble = view.animations.addChild(new Node());
  bubble.setContentSize(40, 40);
  bubble.setPosition(view.animations.convertToNodeSpace({ x: x + 20, y: y + 20 }));
  const clicks = vi.fn();
  onClick(bubble, clicks);
  stage.frame();
  // Widens the fingertip far beyond the bubble of 40 points, so that the two taps beside it are
  // near enough to count for it.
  const fingertip = vi.spyOn(engineHooks, 'fingertip').mockReturnValue(84);
  const finger = touches(stage);
  // Answers the clicks so far, not those of this tap. In 1, 1, 2 the second tap therefore went to
  // the unit, though it was only 10 points from the bubble, and the third, with nothing else
  // there, to the bubble.
  const tap = (dx: number, dy: number) => {
    finger.tap({ x: x + dx, y: y + dy });
    return clicks.mock.calls.length;
  };
  // On it, on the unit, and in the air on its other side.
  expect([tap(40, 40), tap(10, 30), tap(70, 70)]).toEqual([1, 1, 2]);
  // The hook is shared by the whole file; left in place, it would widen the fingers of the tests
  // that follow.
  fingertip.mockRestore();
});

it('moves a unit with the finger and puts it down, and a second finger drops it at once', () => {
  const { view, units, at } = showBoard({ wood_0: { x: 10, y: 10 }, wood_1: { x: 8, y: 8 } });
  const [unit] = units;
  const finger = touches(stage);
  // Leaves the finger down, so the caller can look at the drag and choose how it ends. It starts
  // from where the unit stands now, which lets the second drag begin at (11, 9).
  const drag = (to: Point) => {
    const from = at(unit!.x, unit!.y);
    const end = at(to.x, to.y);
    finger.down(from.x, from.y);
    clock.advance(100);
    finger.move(end.x, end.y);
    return end;
  };
  const end = drag({ x: 11, y: 9 });
  // While it is dragged the picture hangs in the layer above all cells; put down, it belongs to
  // the cell of its new place.
  expect(unit!.onGetView()?.parent).toBe(view.animations);
  finger.up(end.x, end.y);
  expect([unit!.x, unit!.y]).toEqual([11, 9]);
  expect(unit!.onGetView()?.parent).toBe(view.getCell(LAYER_UNITS, 11, 9));

  drag({ x: 12, y: 10 });
  const other = at(8, 8);
  // The last argument tells the fingers apart. This one lands on the other unit while the first
  // still holds its own.
  finger.down(other.x, other.y, 2);
  expect([unit!.x, unit!.y, unit!.isDragged()]).toEqual([12, 10, false]);
  // The first finger holds nothing any more.
  const late = at(9, 9);
  finger.move(late.x, late.y);
  finger.up(late.x, late.y);
  expect([unit!.x, unit!.y]).toEqual([12, 10]);
  // The second one has taken hold of the other unit.
  finger.move(late.x, late.y, 2);
  expect(units[1]!.isDragged()).toBe(true);
  finger.cancel(2);
});

it('keeps to the first finger while others touch the board', () => {
  const { units, at } = showBoard({ wood_0: { x: 10, y: 10 }, woodsource_0: { x: 8, y: 8 } });
  const [unit, source] = units;
  const clicks = vi.fn(() => true);
  source!.handleClick = clicks;
  // Unmovable, so a finger that slides on it can't turn into a drag, and a click would be the only
  // thing left to go wrong.
  source!.movable = false;
  const finger = touches(stage);
  const from = at(10, 10);
  const empty = at(11, 8);
  finger.down(from.x, from.y);
  clock.advance(200);
  finger.down(empty.x, empty.y, 2);
  // 60 points are well over the 30 that still pass as a tap, so the unit is dragged although a
  // second finger is down.
  finger.move(from.x + 60, from.y);
  expect(unit!.isDragged()).toBe(true);
  finger.up(from.x, from.y);
  finger.up(empty.x, empty.y, 2);

  // Two fingers zoom; the one that rests on a unit does not tap it.
  const other = at(8, 8);
  finger.down(other.x, other.y);
  finger.down(other.x + 10, other.y, 2);
  finger.move(other.x + 90, other.y);
  finger.up(other.x + 10, other.y, 2);
  finger.up(other.x + 90, other.y);
  expect(clicks).not.toHaveBeenCalled();
  // A plain tap still works afterwards, so the zoom has left no finger behind.
  finger.tap(other);
  expect(clicks).toHaveBeenCalledTimes(1);
});

it.each([
  ['on two units', { x: 10, y: 10 }, { x: 12, y: 8 }],
  ['on a unit and beside it', { x: 10, y: 10 }, { x: 8, y: 10 }],
  ['beside a unit and on it', { x: 8, y: 10 }, { x: 10, y: 10 }],
])('zooms with fingers that come down together %s', (_name, ...cells) => {
  const { units, at, scroll } = showBoard({ wood_0: { x: 10, y: 10 }, wood_1: { x: 12, y: 8 } });
  const finger = touches(stage);
  const [first, second] = cells.map(({ x, y }) => at(x, y)) as [Point, Point];
  // Leads the first finger away from the second. From (10, 10) to (8, 10) x falls by 174, so `way`
  // is -35 and the first finger goes right. For (10, 10) and (12, 8) x is equal, and the 200
  // points in y give +35.
  const way = Math.sign(second.x - first.x || second.y - first.y) * 35;
  finger.down(first.x, first.y);
  clock.advance(100);
  // 35 points are already a drag, so the first finger may have taken hold of a unit before the
  // second comes down. The zoom has to win all the same and leave the units where they were.
  finger.move(first.x - way, first.y);
  finger.down(second.x, second.y, 2);
  for (let step = 1; step < 5; step++) {
    clock.advance(60);
    finger.move(first.x - step * way, first.y);
    finger.move(second.x + step * way, second.y, 2);
  }
  finger.up(first.x - 4 * way, first.y);
  finger.up(second.x + 4 * way, second.y, 2);
  expect(scroll.zoom).toBeGreaterThan(1);
  expect(units.map(({ x, y }) => [x, y])).toEqual([
    [10, 10],
    [12, 8],
  ]);
});

it.each([
  ['a sign and the ground', { x: 9, y: 9 }, { x: 8, y: 12 }],
  ['the ground and a sign', { x: 8, y: 12 }, { x: 9, y: 9 }],
  ['a sign and a unit', { x: 9, y: 9 }, { x: 10, y: 10 }],
  ['a unit and a sign', { x: 10, y: 10 }, { x: 9, y: 9 }],
  ['two signs', { x: 9, y: 9 }, { x: 11, y: 11 }],
  ['the same sign', { x: 9, y: 9 }, { x: 9.1, y: 9 }],
])('zooms with a finger each on %s, and clicks a sign under fingers that rest', (_name, ...cells) => {
  const { units, at, view, scroll } = showBoard({ wood_0: { x: 10, y: 10 } });
  const clicks = vi.fn();
  for (const { x, y } of [at(9, 9), at(11, 11)]) {
    const sign = view.animations.addChild(new Node());
    sign.setContentSize(40, 40);
    // Shifted by half its size, so that the middle of the sign lies on the middle of the cell.
    sign.setPosition(view.animations.convertToNodeSpace({ x: x - 20, y: y - 20 }));
    onClick(sign, clicks);
  }
  stage.frame();
  const finger = touches(stage);
  const [first, second] = cells.map(({ x, y }) => at(x, y)) as [Point, Point];
  // With 0 steps the fingers only rest and lift, which is a click; with 5 each goes 175 points
  // outwards, which is a zoom.
  const touchBoth = (steps: number) => {
    const way = 35 * Math.sign(second.x - first.x || 1);
    finger.down(first.x, first.y);
    finger.down(second.x, second.y, 2);
    for (let step = 1; step <= steps; step++) {
      finger.move(first.x - step * way, first.y);
      finger.move(second.x + step * way, second.y, 2);
    }
    finger.up(first.x - steps * way, first.y);
    finger.up(second.x + steps * way, second.y, 2);
  };
  touchBoth(5);
  expect([scroll.zoom > 1, clicks.mock.calls.length]).toEqual([true, 0]);
  expect([units[0]!.x, units[0]!.y]).toEqual([10, 10]);
  // `first` and `second` were worked out before the zoom, so without this the resting fingers
  // could miss the signs.
  scroll.zoomHandler!.setZoom(1);
  touchBoth(0);
  // No number is asked for, since some rows have one finger on a sign and others two.
  expect(clicks).toHaveBeenCalled();
});

it.each([
  ['the board is switched off', (board: ReturnType<typeof showBoard>) => board.control.toggle(false)],
  ['the system takes the touch away', () => touches(stage).cancel()],
])('leaves everything as it was when %s during a drag', (_name, interrupt) => {
  const board = showBoard({ wood_0: { x: 10, y: 10 }, wood_1: { x: 8, y: 8 } });
  const { map, units, at } = board;
  const [unit, other] = units;
  const finger = touches(stage);
  const from = at(10, 10);
  // The drag hangs over an occupied cell when it is broken off, so a unit put down by mistake
  // would show on the other one too.
  const end = at(8, 8);
  finger.down(from.x, from.y);
  clock.advance(100);
  finger.move(end.x, end.y);
  interrupt(board);
  // Gives the picture time to get back. Its place is then (0, 0) in its own cell.
  stage.frame(0.2);
  expect([unit!.x, unit!.y, unit!.isDragged()]).toEqual([10, 10, false]);
  expect(map.getUnit(8, 8)).toBe(other);
  expect(unit!.onGetView()?.getPosition()).toEqual({ x: 0, y: 0 });
});

it('shows the cells around what the player sees, once a frame', () => {
  const { view, scroll } = showBoard();
  const layer = view.dynamicLayersViews;
  // Set after the board is made, so that the first culling is not counted.
  const cull = vi.spyOn(layer, 'setVisibleIsoRect');
  const shown = () => layer.children.filter(({ visible }) => visible).length;
  const before = shown();
  expect(before).toBeLessThan(layer.children.length);
  const { x, y } = scroll.getContainerPosition();
  // Ten steps of 17.4 points make 174, a whole cell width, so the cells to show do change, but
  // once for all ten.
  for (let i = 1; i <= 10; i++) scroll.scrollToPoint({ x: x + 17.4 * i, y });
  stage.frame();
  expect(cull).toHaveBeenCalledTimes(1);
  // There and back within one frame ends where the last frame stood, so nothing is culled anew.
  scroll.scrollToPoint({ x, y });
  scroll.scrollToPoint({ x: x + 174, y });
  stage.frame();
  expect(cull).toHaveBeenCalledTimes(1);
  scroll.scrollToPoint({ x, y });
  stage.frame();
  expect(shown()).toBe(before);
});

it('reports a unit that has no cell to stand in, or no picture, and goes on', () => {
  const { game, map, view } = showBoard();
  // The view throws such errors later, so the action itself returns and the error comes out when
  // the clock moves.
  const report = (action: () => void) => {
    action();
    expect(() => clock.advance(1)).toThrow();
  };
  // x = 30 lies beyond the 20 cells of the board, so the view finds no cell to put the picture in.
  const ship = Object.assign(new Unit({ code: 'wood', stage: 0 }, game), { x: 30, y: 2 });
  report(() => map.onAdd(LAYER_UNITS, 30, 2, ship));
  const stone = new Unit({ code: 'stone', stage: 0 }, game);
  stone.setPosition(10, 10);
  report(() => map.onAdd(LAYER_UNITS, 10, 10, stone));
  // The cell was empty before, so this one child is what the unit without a picture got.
  expect(view.getCell(LAYER_UNITS, 10, 10)!.children).toHaveLength(1);
});

it('finds the place of ground that is drawn in advance', () => {
  const { view, scroll } = showBoard();
  const placeOf = (cell?: Node) => cell!.convertToWorldSpace();
  // `getCellAny` asks the ground before the units and so finds a baked cell, which has left the
  // tree. It still knows its place because its layer borrows the matrix of the board.
  expect(placeOf(view.getCellAny(11, 10))).toEqual(placeOf(view.getCell(LAYER_UNITS, 11, 10)));
  scroll.runAction(new CellScrollAction({ x: 11, y: 10 }, { duration: 0.1 }));
  stage.frame(0.1, 3);
  expect(placeOf(view.getCellAny(11, 10))).toEqual({ x: 500, y: 667 });
});

it('brings a large unit into the middle as a whole', () => {
  const { scroll, units } = showBoard({ wood_0: { x: 10, y: 10 } });
  const picture = units[0]!.onGetView()!;
  units[0]!.isMultiCell = () => true;
  // Half a cell width to the side, so that centring the cell instead of the picture would miss by
  // 87 points.
  picture.setPosition(87, 0);
  scroll.runAction(new CellScrollAction(units[0]!, { duration: 0.1 }));
  stage.frame(0.1, 3);
  expect(picture.parent!.convertToWorldSpace(picture.getPosition())).toEqual({ x: 500, y: 667 });
});

it('shows windows the units of which they speak, one after another', () => {
  const { map, view, scroll, units } = showBoard({ wood_0: { x: 10, y: 10 }, wood_1: { x: 12, y: 10 } });
  // `lamp` is declared below, which works because the function runs only when a unit is lit.
  const highlighter = vi
    .spyOn(boardViews, 'highlighter')
    .mockImplementation(() => view.animations.addChild(lamp));
  const lamp = Object.assign(new Node(), { unhighlight: vi.fn(() => lamp.removeFromParent()) });
  const window: SpotlightWindow = Object.assign(stage.scene.addChild(new Node()), { closed: false });
  const [first, second] = units;
  // Asked for in one go: the second unit is overtaken by the third call before its turn and is
  // never lit.
  for (const unit of [first!, second!, first!]) map.moveUnitToRightAndHighlight(unit, window);
  stage.frame(0.1, 14);
  expect(highlighter.mock.calls.map(([unit]) => unit.instanceId)).toEqual([
    first!.instanceId,
    first!.instanceId,
  ]);
  expect([lamp.parent === window, lamp.unhighlight.mock.calls.length, scroll.zoom]).toEqual([true, 1, 1.4]);
  const moves = vi.spyOn(scroll, 'runAction');
  map.moveUnitToRightAndHighlight(second!, window);
  map.moveUnitToRightAndHighlight(first!, window);
  // The move to the second unit has begun by now. With the window closed it lights nothing, and
  // the waiting first unit causes no move.
  Object.assign(window, { closed: true });
  stage.frame(0.1, 20);
  expect([highlighter.mock.calls.length, moves.mock.calls.length]).toEqual([2, 1]);
});

it('draws the ground in advance, and itself again after an error of the graphics card', () => {
  // 4096 / 5000 is 0.8192, cut to 0.81 so that the picture stays within the limit: 5000 × 0.81 =
  // 4050. The shorter side would allow 1.36 and does not count.
  expect(calcDensity(5000, 3000)).toBe(0.81);
  const { view } = showBoard();
  const { staticLayersView: ground } = view;
  const layer = ground.layersViews[LAYER_GROUND]!;
  const cell = ground.getCell(LAYER_GROUND, 10, 10)!;
  expect(ground.layersViews[LAYER_BORDERS]!.children).toHaveLength(0);
  expect([cell.isBaked, cell.parent === layer]).toEqual([true, false]);
  // What remains in the layer are the cells at the edges of the view, which go on drawing
  // themselves.
  const left = layer.children.length;
  expect(ground.onWebGLError('out of memory')).toBe(true);
  expect([cell.isBaked, cell.parent === layer]).toEqual([false, true]);
  const places = layer.children.map(({ y }) => y);
  // From the highest to the lowest, so nearer cells are drawn over farther ones. Cells that come
  // back must be sorted in, not added at the end.
  expect(places).toEqual([...places].sort((a, b) => b - a));
  expect(places.length).toBeGreaterThan(left);
  // One failure rules out baking for this device, so the request leaves no picture.
  ground.cacheAsBitmap(true);
  expect(ground.cacheNode).toBeUndefined();
  // The flag belongs to the class and not to the board; left on, it would keep later boards in
  // this file from baking.
  Map2dStaticLayersView.isBakingBroken = false;
});

it.each([
  [375, 667],
  [390, 844],
  [1334, 750],
])('finds the cell in the middle of a screen of %i × %i again', (width, height) => {
  const { map, view } = showBoard();
  for (const cell of [
    { x: 9, y: 9 },
    { x: 10, y: 9 },
    { x: 7, y: 12 },
  ]) {
    const { x, y } = view.alignInIsometricGrid(cell.x, cell.y);
    // The rectangle is laid evenly around the cell. Its size in whole cells is too coarse to find
    // the middle again, so the view has to pass the middle on separately.
    view.setVisibleRect({ x: x - width / 2, y: y - height / 2, width, height });
    expect(map.getScreenCenterCell()).toEqual(cell);
  }
});
