/*
 * Checks how units look and move on a real board view, from the choice of a picture to jumps,
 * drags, merges and removal. Before each test the setup makes a fresh clock, stage and set of
 * resources; `showBoard` then puts a board on that stage and returns `put`, which adds a unit
 * together with its view. Tests call the hooks of the unit directly and let frames pass on the
 * stage before they look at the view. Style tables are shared between tests, so those that change
 * them empty them again.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { makeBoard } from '../../../test/board.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { styles } from '../../boot/base/styles.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import type { PackedManifest } from '../../boot/resources/formats.ts';
import type { Point } from '../../engine/geometry.ts';
import { loader } from '../../engine/Loader.ts';
import { Node } from '../../engine/Node.ts';
import type { SkeletonFile } from '../../engine/skeleton/format.ts';
import type { LateImage } from '../../framework/ui/views/LateImage.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { installBoardViews } from '../../merge/ui/installBoardViews.ts';
import type { Mirvane } from '../../mirvane.ts';
import { mirvane } from '../../mirvane.ts';
import { LAYER_UNITS } from '../layers.ts';
import { Unit } from '../Unit.ts';
import { Map2dView } from './Map2dView.ts';
import { UnitView } from './UnitView.ts';
import { getUnitImage, UnitIconFrame } from './unitPictures.ts';

let clock: TestClock;
let stage: Stage;

/**
 * The least that serves as a skeleton here: one bone and no slots, with both 'idle' and
 * 'animation' present, each lasting a second.
 */
const skeleton: SkeletonFile = {
  skeleton: { width: 60, height: 60 },
  bones: [{ name: 'body' }],
  slots: [],
  skins: { default: {} },
  animations: { idle: { duration: 1 }, animation: { duration: 1 } },
};
const EFFECTS = ['merge_json', 'destruction_json', 'hint_json'];

// The bundles differ on purpose. Those of wood and stone are virtual and injected into 'game',
// while that of lava stands alone, so it can be missing while 'game' is loaded. Wood has a still
// picture for its first stage and both kinds for its second; stone has only a skeleton.
beforeEach(() => {
  clock = useTestClock();
  stage = makeStage();
  // Each name serves as id, as path in the manifest and as key in the loader, so the three must
  // agree.
  const jsons = [...EFFECTS, 'unit_wood2', 'unit_stone1'];
  loader.put('lava_atlas', '');
  loader.put('unit_lava1', skeleton);
  const manifest: PackedManifest = {
    game: { urls: {}, jsons: Object.fromEntries(['atlas', ...jsons].map((id) => [id, id])) },
    merge: { urls: {}, virtual: true, injectTo: ['game'], frameIds: ['unit_unknown'], jsonIds: EFFECTS },
    unit_wood: {
      urls: {},
      virtual: true,
      injectTo: ['game'],
      frameIds: ['unit_wood1', 'unit_wood2_frame'],
      jsonIds: ['unit_wood2'],
    },
    unit_lava: { urls: {}, jsons: { atlas: 'lava_atlas', unit_lava1: 'unit_lava1' } },
    unit_stone: { urls: {}, virtual: true, injectTo: ['game'], jsonIds: ['unit_stone1'] },
  };
  useManifest(manifest, { resolutions: {} } as never);
  loader.put('atlas', '');
  for (const id of jsons) loader.put(id, skeleton);
  Spine.prepare();
  installBoardViews();
});

function showBoard() {
  // Only 'game' counts as loaded. Tests that need a bundle to arrive later replace `isLoaded` with
  // a look into a set that they can add to.
  const services = {
    bundleLoader: { isLoaded: (name: string) => name === 'game' } as unknown as Mirvane['bundleLoader'],
    audio: { playSound: vi.fn() } as unknown as Mirvane['audio'],
  };
  const { game, map } = makeBoard(Array(9).fill('1'.repeat(9)), { services });
  const view = Map2dView.create(map);
  stage.scene.addChild(view);
  // Stages count from 0 in the key but from 1 in the pictures: 'wood_0' is shown by `unit_wood1`.
  // `onAdd` is called by hand, and only then is the view asked for.
  const put = (key: string, x: number, y: number) => {
    const [code, number] = key.split('_');
    const unit = game.put({ code: code!, stage: Number(number) }, x, y);
    map.onAdd(LAYER_UNITS, x, y, unit);
    return { unit, unitView: unit.onGetView()! };
  };
  return { game, map, view, put };
}

it('chooses the picture of a unit', () => {
  showBoard();
  // A skeleton with a running animation is 'moving', one without is 'standing', and anything that
  // is no skeleton is 'still'.
  const kind = (code: string, number: number, options = {}) => {
    const image = getUnitImage({ code, stage: number }, options);
    return image instanceof Spine ? (image.getCurrentState() ? 'moving' : 'standing') : 'still';
  };
  // Follows the manifest: stage 0 of wood has only a frame, stage 1 has a skeleton and a frame to
  // fall back on, and stage 0 of stone has only a skeleton, which then stands motionless if a
  // still picture is preferred.
  expect(kind('wood', 0)).toBe('still');
  expect([kind('wood', 1), kind('wood', 1, { preferStatic: true })]).toEqual(['moving', 'still']);
  expect([kind('stone', 0), kind('stone', 0, { preferStatic: true })]).toEqual(['moving', 'standing']);
  expect(() => kind('stone', 1)).toThrow('Not found frame unit_stone2');
  expect(() => kind('snow', 0)).toThrow('Not found bundle unit_snow');

  // The entry `stage1` applies to stage 0. It has no `anchorY`, so y stays at 0.5 even when its
  // alignment is asked for, and without options the table has no effect on the anchor.
  styles.UnitAnchors.wood = { stage1: { anchorX: 0.3, library: { anchorX: 0.4 } } };
  const anchor = (options: object) => getUnitImage({ code: 'wood', stage: 0 }, options).getAnchorPoint();
  expect(anchor({})).toEqual({ x: 0.5, y: 0.5 });
  expect(anchor({ alignAnchorX: true, alignAnchorY: true })).toEqual({ x: 0.3, y: 0.5 });
  expect(anchor({ useLibraryAnchors: true })).toEqual({ x: 0.4, y: 0.5 });
  styles.UnitAnchors = {};

  // A skin that only moves leaves no still picture.
  vi.spyOn(mirvane.skins, 'getSlot').mockReturnValue({ json: 'unit_stone1' });
  expect(UnitIconFrame({ code: 'wood', stage: 0 })).toBeUndefined();
});

// Lava is the one kind whose bundle is not loaded here, so size and anchor must come from the
// style table until the picture arrives.
it('stands on the board before its picture has come', () => {
  const loaded = new Set(['game']);
  const { put } = showBoard();
  mirvane.bundleLoader.isLoaded = (name) => loaded.has(String(name));
  const want = vi.spyOn(mirvane.lateBundles, 'want');
  styles.UnitAnchors.lava = { stage1: { anchorX: 0.4, anchorY: 0.2, width: 200, height: 300 } };
  const { unit, unitView } = put('lava_0', 4, 4);
  // The view took its size and anchor when it was made, so the table can be emptied before they
  // are checked.
  styles.UnitAnchors = {};
  expect([unitView.getContentSize(), unitView.anchorY]).toEqual([{ width: 200, height: 300 }, 0.2]);
  expect([unit.onDragStart(), unitView.getAnimation()]).toEqual([true, undefined]);

  // An opacity other than 255 shows that the ground gets back its own value at the end, not merely
  // full opacity.
  const ground = unitView.addChild(new Node());
  ground.opacity = 130;
  (unitView.sprite as LateImage).bring(ground);
  expect(ground.opacity).toBe(0);
  unit.onDragCancel();
  // Being shown again after a drag is not enough for the timer: it stays hidden until the picture
  // has come, whereas the info appears at once.
  const floating = () => ['timer', 'info'].map((type) => unitView.getAdditionalView(type)!.visible);
  for (const type of ['timer', 'info']) unitView.insertAdditionalView(type, new Node(), true);
  unit.hideAdditionalViews();
  unit.showAdditionalViews();
  stage.frame(0.2, 3);
  expect(floating()).toEqual([false, true]);

  // The spy has kept the request, and the test now plays the loader: the bundle must count as
  // loaded before the picture is told that it arrived.
  const [bundle, picture] = want.mock.calls[0]!;
  expect(bundle).toBe('unit_lava');
  loaded.add(bundle);
  picture.onArrived();
  // The picture starts out transparent and fades in; the checks after the next frames expect it in
  // full, with the ground and the timer back.
  expect(unitView.getAnimation()!.opacity).toBe(0);
  stage.frame(0.2, 3);
  expect([unitView.getAnimation()!.opacity, ground.opacity]).toEqual([255, 130]);
  expect(floating()).toEqual([true, true]);
});

it('has a bubble that is never empty: a sign stands for a picture that is still to come', () => {
  const loaded = new Set(['game']);
  const { put } = showBoard();
  mirvane.bundleLoader.isLoaded = (name) => loaded.has(String(name));
  const want = vi.spyOn(mirvane.lateBundles, 'want');
  const { unit, unitView } = put('wood_0', 4, 4);
  // The unit itself is of wood and has its picture; only the prize in the bubble has to wait for
  // its bundle.
  unit.setPrizes([{ code: 'lava', stage: 0 }]);
  const bubble = unitView.getAdditionalView('prize')!.children[0]!;
  // A function, because the children of the bubble are replaced when the picture arrives and must
  // be read anew.
  const signs = () =>
    bubble.children.filter(({ virtualFrameName }: Node & { virtualFrameName?: string }) =>
      virtualFrameName?.includes('prize_exclamation'),
    );
  expect(signs()).toHaveLength(1);
  loaded.add('unit_lava');
  want.mock.calls[0]![1].onArrived();
  stage.frame(0.2, 3);
  expect(signs()).toEqual([]);
});

it('jumps from its source to its cell, one after another', () => {
  const { view, put } = showBoard();
  const { unit: source } = put('wood_0', 2, 2);
  const { unit, unitView } = put('wood_0', 5, 2);
  unit.onSpawned(source, 1);
  // While it waits for its turn, the view already hangs in the layer for animations but is
  // invisible.
  expect([unitView.parent === view.animations, unitView.visible]).toEqual([true, false]);
  stage.frame(0.05, 3);
  expect(unitView.visible).toBe(true);
  // Nobody catches it on its way.
  expect([unit.onDragStart(), unit.isDragged()]).toEqual([false, false]);
  stage.frame(0.1, 8);
  // After landing it belongs to the node of its cell again, where the position counts from the
  // cell, hence zero.
  expect(unitView.parent).toBe(view.getCell(LAYER_UNITS, 5, 2));
  expect([unitView.getPosition(), unitView.scaleX]).toEqual([{ x: 0, y: 0 }, 1]);
});

it('keeps what hangs above a unit out of the way of a drag, and takes it along', () => {
  const { view, put } = showBoard();
  const { unit, unitView } = put('wood_0', 4, 4);
  const mark = unitView.insertAdditionalView('timer', new Node(), true)!;
  stage.frame();
  // The mark hangs in the layer for animations and not under the unit, so it does not follow the
  // unit by itself.
  expect([mark.parent === view.animations, mark.visible]).toEqual([true, true]);
  const before = mark.x;
  unit.onDragStart();
  stage.frame(0.2, 2);
  expect(mark.visible).toBe(false);
  unit.handleDragMove(6, 6);
  unit.onDragEnd();
  stage.frame(0.2, 4);
  expect([unit.x, unit.y, mark.visible]).toEqual([6, 6, true]);
  // From (4, 4) to (6, 6) is two cells along each axis, and both shift the mark the same way,
  // which gives the factor 4.
  expect(mark.x - before).toBe(4 * 87);
});

it('places what components attach before the unit stands in its cell', () => {
  const { game, view } = showBoard();
  // Created directly, without `onAdd`, so the view has no parent yet when the timer is attached;
  // its place must follow from the unit's cell alone.
  const unitView = UnitView.create(game.put({ code: 'wood', stage: 0 }, 6, 3));
  const timer = unitView.insertAdditionalView('timer', new Node(), true)!;
  const before = timer.getPosition();
  view.getCell(LAYER_UNITS, 6, 3)!.addChild(unitView);
  timer.updatePosition();
  expect(timer.getPosition()).toEqual(before);
});

it('shows its prize also when another unit takes its cell before it has landed', () => {
  const { put, view } = showBoard();
  const { unit: source } = put('wood_0', 2, 2);
  const { unit, unitView } = put('wood_0', 5, 2);
  unit.onSpawned(source, 0);
  unit.setPrizes([{ code: 'wood', stage: 0 }]);
  expect(unitView.getAdditionalView('prize')).toBeUndefined();
  // The source takes the cell for which the unit is still bound. The check below therefore asks
  // the unit where it is now instead of expecting (5, 2).
  source.move(5, 2);
  stage.frame(0.05, 3);
  expect(unitView.parent).toBe(view.getCell(LAYER_UNITS, unit.x!, unit.y!));
  expect(unitView.getAdditionalView('prize')).toBeDefined();
});

it('shows the prize of a unit that is moved while it comes out of a merge', () => {
  const { put } = showBoard();
  const { unit, unitView } = put('wood_0', 5, 2);
  unit.setPrizes([{ code: 'wood', stage: 0 }]);
  // Taken away by hand, so that finding a prize at the end proves that it was put back after the
  // merge was interrupted.
  unitView.removeAdditionalView('prize', true);
  unit.didMerged(unit, 0);
  stage.frame(0.05, 4);
  unit.move(6, 2);
  stage.frame(0.05, 4);
  expect([unitView.visible, unitView.getAdditionalView('prize') !== undefined]).toEqual([true, true]);
});

it('lands in its cell although others would merge with it on its way', () => {
  const { put } = showBoard();
  const { unit: first } = put('wood_1', 2, 2);
  const { unit, unitView } = put('wood_1', 6, 2);
  unit.didMerged(first, 0);
  stage.frame(0.05, 12);
  // Started and stopped while the view is still on its way; neither may leave it away from the
  // middle of its cell.
  unit.onStartAnimateMerge(first as Unit & Point);
  stage.frame(0.05);
  unit.onStopAnimateMerge(first);
  stage.frame(0.1, 10);
  expect(unitView.getPosition()).toEqual({ x: 0, y: 0 });
});

it('leaves nothing behind of units that merge or burst', () => {
  const { view, put, map, game } = showBoard();
  const units = [put('wood_0', 2, 2), put('wood_0', 3, 2)].map(({ unit }) => unit);
  for (const unit of units) {
    // The unit leaves the board first, and its view then plays the merge or the destruction
    // without it.
    unit.remove(true);
    unit.onMerge({ x: 3, y: 2 });
  }
  const { unit } = put('wood_0', 6, 6);
  unit.remove(true);
  unit.onDestruction();
  // The result of the merge is made and placed by hand, in the cell where both units came
  // together.
  const result = new Unit({ code: 'wood', stage: 1 }, game);
  result.setPosition(3, 2);
  map.onAdd(LAYER_UNITS, 3, 2, result);
  result.didMerged(result, 0);
  result.onStartDidMerged();
  stage.frame(0.1, 30);
  // The clock is moved on as well as the frames, so that whatever waits for it is over before the
  // leftovers are counted.
  clock.advance(100);
  expect(view.animations.children).toHaveLength(0);
  expect(view.getCell(LAYER_UNITS, 6, 6)!.children).toHaveLength(0);
  // The view of the result must be the only one left in the cell that a merged unit had occupied.
  expect(view.getCell(LAYER_UNITS, 3, 2)!.children).toEqual([result.onGetView()]);
});
