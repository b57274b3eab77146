/*
 * Puts a merge game on a test stage with its real views, but with made-up pictures and skeletons
 * in place of loaded resources. The resources are registered first, then the board views and the
 * info panel are installed, and only then is the game opened and its map and workers given views.
 * After that a test moves time forward with pass, which drives the clock and the stage together,
 * and looks up units or their views by cell. Clock, page storage, bundles and services are shared
 * by the whole process, so a newly built board takes them over from the one before.
 */
import { sets as board } from '../content/skeletons/board.ts';
import { sets as fog } from '../content/skeletons/fog.ts';
import { sets as persons } from '../content/skeletons/smallPersons.ts';
import { sets as signs } from '../content/skeletons/unitSigns.ts';
import { sets as workers } from '../content/skeletons/worker.ts';
import { bundles, useManifest } from '../src/boot/resources/bundles.ts';
import type { PackedManifest } from '../src/boot/resources/formats.ts';
import { frame, json } from '../src/boot/resources/links.ts';
import type { Size } from '../src/engine/geometry.ts';
import { loader } from '../src/engine/Loader.ts';
import type { SkeletonFile } from '../src/engine/skeleton/format.ts';
import { Spine } from '../src/framework/ui/views/Spine.ts';
import type { Unit } from '../src/map2d/Unit.ts';
import { Map2dView } from '../src/map2d/view/Map2dView.ts';
import type { UnitView } from '../src/map2d/view/UnitView.ts';
import { installInfoPanel } from '../src/merge/ui/info/installInfoPanel.ts';
import { installBoardViews } from '../src/merge/ui/installBoardViews.ts';
import { WorkerView } from '../src/merge/workers/WorkerView.ts';
import { mirvane } from '../src/mirvane.ts';
import { FamiliesIds } from '../src/units/families/FamiliesIds.ts';
import { type TestClock, useTestClock } from './clock.ts';
import { type MergeBoard, openMergeGame } from './mergeGame.ts';
import { usePageStorage } from './pageStorage.ts';
import { makeStage } from './stage.ts';

/** Bundles that "game" carries; each has every picture that is asked for. */
const VIRTUAL = [
  'merge',
  'buildable',
  'buttons',
  'chests',
  'fog',
  'fruit',
  'mineable',
  'pixels',
  'progress_bar',
  'timer',
];
/**
 * Treated just like the bundles above: virtual, injected into "game", with a frame and a json for
 * any id.
 */
const VIEWS = [
  'dialogues_minimal',
  'reward_icons',
  'particle',
  'main',
  'digits',
  'grounded',
  'shine',
  'finger',
];
/**
 * In seconds; the clock wants milliseconds, so it is multiplied by 1000 there.
 */
const FRAME = 1 / 30;

/** Skeletons by their ids, each with the names of its animations, one second long. */
export type Skeletons = Readonly<Record<string, readonly string[]>>;

/** Everything that a board may show beside its units, with its real animations. */
const EFFECTS: Skeletons = Object.fromEntries(
  [...board, ...fog, ...persons, ...signs, ...workers].flatMap(({ skeletons }) =>
    Object.entries(skeletons).map(([id, { animations }]) => [id, Object.keys(animations)]),
  ),
);

/**
 * The least that can be played: one bone, no slots and two empty skins. An animation exists only
 * if it is named here.
 */
const skeletonOf = (animations: readonly string[]): SkeletonFile => ({
  skeleton: { width: 60, height: 60 },
  bones: [{ name: 'body' }],
  slots: [],
  skins: { default: {}, regular: {} },
  animations: Object.fromEntries(animations.map((name) => [name, { duration: 1 }])),
});

/** Answers for any id. */
const everything = (make: (id: string) => string) =>
  new Proxy<Record<string, string>>({}, { get: (_target, id) => make(String(id)) });

/**
 * Each code gets a bundle of its own, named "unit_" and the code. Skeleton ids double as their
 * keys in the loader, so the manifest and the loader must be given the same ids.
 */
function usePictures(codes: readonly string[], skeletons: Skeletons): void {
  const virtual = [...VIRTUAL, ...VIEWS, ...codes.map((code) => `unit_${code}`)];
  const manifest: PackedManifest = {
    game: { urls: {}, jsons: Object.fromEntries(['atlas', ...Object.keys(skeletons)].map((id) => [id, id])) },
    ...Object.fromEntries(virtual.map((name) => [name, { urls: {}, virtual: true, injectTo: ['game'] }])),
  };
  // The bundles looked up below are expected to exist by name after this call, so their contents
  // are replaced only afterwards.
  useManifest(manifest, { resolutions: {} } as never);
  loader.put('atlas', '');
  for (const [id, animations] of Object.entries(skeletons)) loader.put(id, skeletonOf(animations));
  Spine.prepare();
  // Such a record answers every read, but it has no keys of its own: listing it gives nothing.
  bundles.game!.frames = everything((id) => `#${id}`);
  for (const name of virtual) {
    bundles[name]!.frames = everything((id) => frame(name, id));
    // Unit bundles are left out here, since one that answered for any id would claim a skeleton
    // for units that have none. They list just the given skeletons whose ids begin with the
    // bundle's name, as "unit_wood_2" does for "unit_wood".
    if (!name.startsWith('unit_')) bundles[name]!.jsons = everything((id) => json(name, id));
    else
      for (const id of Object.keys(skeletons))
        if (id.startsWith(name)) bundles[name]!.jsons[id] = json(name, id);
  }
}

/** A merge game with its board and its workers on the stage. Units without a skeleton have a still picture. */
export class ShownBoard {
  /**
   * Field initialisers run before the constructor's body, so the test clock is in place before the
   * stage and the game are made.
   */
  readonly clock: TestClock = useTestClock();
  readonly stage;
  readonly game;
  readonly view: Map2dView;

  constructor(board: MergeBoard, skeletons: Skeletons = {}, size?: Partial<Size>) {
    this.stage = makeStage(size);
    usePageStorage();
    // Skeletons from the caller come last and win over an effect of the same id.
    usePictures(Object.keys(FamiliesIds), { ...EFFECTS, ...skeletons });
    installBoardViews();
    installInfoPanel();
    this.game = openMergeGame(board);
    // They would begin lessons of their own.
    mirvane.gameModes.skipQuests = true;
    // Everything virtual is injected into "game", so that is the one bundle reported as loaded.
    mirvane.bundleLoader.isLoaded = (name) => name === 'game';
    mirvane.scenes = { getMovingNode: () => this.stage.scene } as unknown as typeof mirvane.scenes;
    this.view = Map2dView.create(this.game.map);
    this.stage.scene.addChild(this.view);
    for (const worker of this.game.workers.regular) this.stage.scene.addChild(WorkerView.create(worker));
    // Three seconds of frames have already run when the constructor returns, so a test does not
    // see the very first moments.
    this.pass(3);
  }

  /** Time for the clock and for what moves on the screen. */
  pass(seconds: number): void {
    // Whole frames only, rounded up: 0.05 seconds takes two frames, about 0.067 in all. Zero or
    // less does nothing. The clock moves first, so that each frame is drawn at its new time.
    for (let left = seconds; left > 0; left -= FRAME) {
      this.clock.advance(1000 * FRAME);
      this.stage.frame(FRAME);
    }
  }

  /**
   * Meant for a cell that holds a unit; the "!" checks nothing when the code runs.
   */
  unitAt(x: number, y: number): Unit {
    return this.game.map.getUnit(x, y)!;
  }

  /**
   * The unit must also have its view by now, which is asked of the unit itself and not searched
   * for on the stage.
   */
  viewAt(x: number, y: number): UnitView {
    return this.unitAt(x, y).onGetView()!;
  }
}
