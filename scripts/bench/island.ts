/*
 * Times the map view of a full board while it is panned, zoomed and shown, and also the unit panel
 * and the search for a merge. prepareServices fills mirvane, the manifest and the loader; makeGame
 * or makeBusyGame then puts units on a compiled board; show wraps it in a scroll view inside a
 * running scene. That order matters, since boards need the families and views need the pictures
 * and styles. Other benches start from prepareServices too and then replace the fields of mirvane
 * they need differently.
 */
import { boards } from '../../content/boards/main.ts';
import { boards as seaBoards } from '../../content/boards/undersea2.ts';
import { GameModes } from '../../src/boot/platform/GameModes.ts';
import { useManifest } from '../../src/boot/resources/bundles.ts';
import { connectResources } from '../../src/boot/resources/connectResources.ts';
import type { PackedManifest } from '../../src/boot/resources/formats.ts';
import { director } from '../../src/engine/Director.ts';
import { EventEmitter } from '../../src/engine/EventEmitter.ts';
import type { Point } from '../../src/engine/geometry.ts';
import { loader } from '../../src/engine/Loader.ts';
import { Scene } from '../../src/engine/Scene.ts';
import type { SkeletonFile } from '../../src/engine/skeleton/format.ts';
import { typefaces } from '../../src/engine/text/typefaces.ts';
import { SkinManager } from '../../src/expeditions/SkinManager.ts';
import { ScrollView } from '../../src/framework/ui/scroll/ScrollView.ts';
import { CountDown } from '../../src/framework/ui/time/CountDown.ts';
import { Spine } from '../../src/framework/ui/views/Spine.ts';
import { installLateStyles } from '../../src/installLateStyles.ts';
import { installStyles } from '../../src/installStyles.ts';
import { Map2d } from '../../src/map2d/Map2d.ts';
import { TERRAINS } from '../../src/map2d/terrains.ts';
import type { Unit } from '../../src/map2d/Unit.ts';
import { LAND_FRAMES } from '../../src/map2d/view/frameNames.ts';
import { Map2dStaticLayersView } from '../../src/map2d/view/Map2dStaticLayersView.ts';
import { Map2dView } from '../../src/map2d/view/Map2dView.ts';
import { MergeAdviceMergeLogic } from '../../src/merge/advice/logics/MergeAdviceMergeLogic.ts';
import { ComponentsFactory } from '../../src/merge/components/ComponentsFactory.ts';
import type { Merge } from '../../src/merge/game/Merge.ts';
import { InfoView } from '../../src/merge/ui/info/InfoView.ts';
import { installInfoPanel } from '../../src/merge/ui/info/installInfoPanel.ts';
import { installBoardViews } from '../../src/merge/ui/installBoardViews.ts';
import { ComponentTimer } from '../../src/merge/ui/timers/ComponentTimer.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import { Families } from '../../src/units/families/Families.ts';
import { makeTestGame, type TestGame } from '../../test/TestGame.ts';
import { compileBoard } from '../content/boards.ts';
import type { BenchEntry, BenchFrames } from './entries.ts';
import { makeAtlas } from './pictures.ts';
import { makeFile } from './skeletons.ts';

const UNITS = 1400;
/** One in so many units is a skeleton. */
const SKELETONS = 14;
const FRAME = 1 / 60;
/** A phone held across. */
const WINDOW = { width: 2890, height: 1334 };
/**
 * Has to agree with the size written into the text of game.atlas below.
 */
const ATLAS_SIDE = 1024;
/** A fast finger, in points a frame. */
const SPEED = 40;
/**
 * Pictures count from 1 and stages from 0, so stage 0 shows unit_wood1 and stage 5 shows
 * unit_wood6.
 */
const UNIT_STAGES = 6;

/** What units show, with as many parts as it has in the game. */
const SIGNS = {
  merge: { flickering_json: makeFile(4, ['yellow']), timer_icon_json: makeFile(3, ['animation']) },
  buildable: { buildable_icon_json: makeFile(2, ['animation', 'idle']) },
  shine: { shine_animation_json: makeFile(3, ['animation']) },
  fruit: { fruit_animation_json: makeFile(7, ['growing', 'blink', 'ready']) },
};
/** Of a building site, and of the panel over it. Pictures that are missing are complained about, which takes long. */
const PANEL: Readonly<Record<string, string[]>> = {
  merge: ['background', 'pointer'],
  buildable: ['buildable_site'],
  buttons: [
    ...['button_png', 'blue_button_png', 'button_disabled_png'],
    ...['worker_icon_png', 'instant_worker_icon_png'],
  ],
};
/** As in the game it is there, or each text would be measured anew whenever it is shown. */
const TYPEFACE = 'round';
const BARS = ['bar_blue', 'bar_orange', 'bar_red', 'bg_dark'];

/**
 * Sets up everything a board needs to be shown, and starts afresh on each call. The manifest comes
 * first, then the resources are connected and the styles installed. Skeleton files must be in the
 * loader before Spine.prepare. Fields of mirvane that it does not name keep what an earlier entry
 * left there.
 */
export function prepareServices(): void {
  // Flattens the signs of all bundles into one table, so a file name may occur only once among
  // them.
  const signs = Object.assign({}, ...Object.values(SIGNS)) as Record<string, SkeletonFile>;
  const tiles = Object.values(TERRAINS).map((terrain) => ({
    bundle: `tiles_${terrain}`,
    ids: ['green_ground_1', 'green_ground_2', ...LAND_FRAMES].map((name) => `${name}_${terrain}`),
  }));
  const woods = Array.from({ length: UNIT_STAGES }, (_, stage) => `unit_wood${stage + 1}`);
  const crops = Array.from({ length: UNIT_STAGES }, (_, stage) => `unit_wheat${stage + 1}`);
  // Only tiles and game carry frames of their own. The virtual bundles have no urls and merely
  // name frames or skeletons that belong to one of those two, so each name they list must also be
  // packed there.
  const manifest: PackedManifest = {
    main: { urls: { basefont_ttf: `${TYPEFACE}.ttf` } },
    tiles: {
      urls: {},
      frames: makeAtlas('tiles', ATLAS_SIDE)(
        [
          'water',
          'shallows',
          'surf',
          'facing',
          'shade',
          'sunlight',
          'foam',
          'wave1',
          'wave2',
          ...tiles.flatMap(({ ids }) => ids),
        ],
        { width: 176, height: 102 },
      ),
    },
    game: {
      urls: {},
      frames: makeAtlas('game', ATLAS_SIDE)(
        ['part', ...woods, ...crops, ...BARS, ...Object.values(PANEL).flat()],
        {
          width: 130,
          height: 120,
        },
      ),
      jsons: {
        atlas: 'game.atlas',
        unit_stone1: 'unit_stone1.json',
        ...Object.fromEntries(Object.keys(signs).map((id) => [id, id])),
      },
    },
    ...Object.fromEntries(
      Object.entries(SIGNS).map(([name, files]) => [
        name,
        {
          urls: {},
          virtual: true,
          injectTo: ['game'],
          jsonIds: Object.keys(files),
          frameIds: PANEL[name] ?? [],
        },
      ]),
    ),
    buttons: { urls: {}, virtual: true, injectTo: ['game'], frameIds: PANEL.buttons! },
    progress_bar: { urls: {}, virtual: true, injectTo: ['game'], frameIds: BARS },
    unit_wheat: { urls: {}, virtual: true, injectTo: ['game'], frameIds: crops },
    unit_wood: { urls: {}, virtual: true, injectTo: ['game'], frameIds: woods },
    unit_stone: { urls: {}, virtual: true, injectTo: ['game'], jsonIds: ['unit_stone1'] },
  };
  // Adds one virtual bundle for each terrain; its frames were packed into tiles above.
  for (const { bundle, ids } of tiles)
    manifest[bundle] = { urls: {}, virtual: true, injectTo: ['tiles'], frameIds: ids };
  mirvane.config = { name: 'zelvora' } as Mirvane['config'];
  mirvane.bundleLoader = { isLoaded: () => true } as unknown as Mirvane['bundleLoader'];
  mirvane.platform = {
    getLocalStoragePreffix: () => '',
    oneOf: () => false,
    traits: { bakesGround: true },
  } as unknown as Mirvane['platform'];
  // Nothing is read and nothing is kept, so no entry finds saved data from another through this
  // loader.
  mirvane.dataLoader = { load: () => undefined, save() {} } as unknown as Mirvane['dataLoader'];
  mirvane.travelBook = { getCurrentExpedition: () => undefined } as unknown as Mirvane['travelBook'];
  mirvane.localPushes = { hasSender: () => false, sendPush() {} } as unknown as Mirvane['localPushes'];
  mirvane.skins = new SkinManager();
  mirvane.componentsFactory = ComponentsFactory;
  mirvane.families = new Families();
  mirvane.families.initialize();
  useManifest(manifest, { resolutions: {} } as never);
  connectResources();
  installStyles();
  installLateStyles();
  // Describes a single region, part, of 30 by 30; the same name also stands among the frames of
  // the game bundle.
  loader.put(
    'game.atlas',
    '\ngame.png\nsize: 1024,1024\npart\n  rotate: false\n  xy: 0, 0\n  size: 30, 30\n  orig: 30, 30\n  offset: 0, 0\n',
  );
  // The manifest maps each sign to its own id, so the file is stored under that id, while
  // unit_stone1 is mapped to a name ending in .json.
  for (const [id, file] of Object.entries(signs)) loader.put(id, file);
  loader.put('unit_stone1.json', makeFile());
  Spine.prepare();
  typefaces.add(TYPEFACE);
}

/** The main island or another board, full of units. */
function makeGame(units = UNITS, board = boards[0]!): TestGame {
  const { map: rows, visibleBox, terrains } = compileBoard(board, mirvane.families, []);
  const map = new Map2d(rows, { visibleBox, terrains });
  const game = makeTestGame(map);
  const cells: Point[] = [];
  // Keeps only ground cells, in the order in which the map gives them, as units are spread by
  // their position in this list.
  map.iterateLayerCells(2, (x, y) => {
    if (map.isGround(x, y)) cells.push({ x, y });
  });
  // A small board gets no more units than it has ground cells, and zero units leave it empty,
  // which makeBusyGame relies on.
  const count = Math.min(units, cells.length);
  for (let i = 0; i < count; i++) {
    // Spreads the units evenly over the list: with 2,000 cells and 1,400 units, units 0, 1, 2 and
    // 3 take cells 0, 1, 2 and 4. As there are never more units than cells, no cell is taken
    // twice.
    const { x, y } = cells[Math.floor((i * cells.length) / count)]!;
    // Units 0, 14, 28 and so on are skeletons, 100 of 1,400; the others go through the six stages
    // of wood.
    const isSkeleton = i % SKELETONS === 0;
    game.put(isSkeleton ? { code: 'stone', stage: 0 } : { code: 'wood', stage: i % UNIT_STAGES }, x, y);
  }
  return game;
}

/** Two by two of each ten: growing crops, units that shine or wait for a tap, sites, and a clock. */
const BUSY = ['crop', 'crop', 'light', 'site', 'crop', 'crop', 'light', 'site', 'light', 'clock'] as const;
/**
 * By the pattern above this gives 200 crops, 150 lights, 100 sites and 50 clocks.
 */
const BUSY_UNITS = 500;
const HOUR = 3_600_000;

/** Units that all have something to show. */
export function makeBusyGame(): { game: TestGame; clocks: Unit[] } {
  // Adds what busy units and their panel ask for. prepareServices must have run before, as the
  // families and the components factory come from there.
  Object.assign(mirvane, {
    user: { id: 'player' },
    gameModes: new GameModes(),
    audio: { playSound() {} },
    missionManager: { hasBoostTime: () => false },
    progress: { isMissionRunning: () => false, gameLevel: () => 10 },
    eventBus: new EventEmitter(),
    windows: new EventEmitter(),
    unitsLibrary: { getUnitName: () => 'A little house' },
  });
  installBoardViews();
  installInfoPanel();
  const game = makeGame(0);
  // What the panel asks of the merge game.
  Object.assign(game, {
    // Drops the callback, so nothing that is scheduled through the game runs in the middle of a
    // later frame.
    setTimeout() {},
    makeNodeVisible() {},
    advice: { stopArrowHint() {} },
    tutorial: { ...game.tutorial, isInfoAvailable: () => true },
    workers: { ...game.workers, findInstantAssigned: () => undefined, hasInstant: () => true },
  });
  const cells: Point[] = [];
  game.map.iterateLayerCells(2, (x, y) => {
    if (game.map.isGround(x, y)) cells.push({ x, y });
  });
  const clocks: Unit[] = [];
  for (let i = 0; i < BUSY_UNITS; i++) {
    // Spreads as makeGame does, but without its limit: the board needs at least 500 ground cells,
    // or two units would share one.
    const { x, y } = cells[Math.floor((i * cells.length) / BUSY_UNITS)]!;
    const kind = BUSY[i % BUSY.length]!;
    // The crop's harvest time is the present moment, so it has only begun to grow; stage 4 of the
    // same plant stands for the units that shine or wait.
    if (kind === 'crop') game.put({ code: 'wheat', stage: 3, sinceLastHarvest: Date.now() }, x, y);
    else if (kind === 'light') game.put({ code: 'wheat', stage: 4 }, x, y);
    else {
      const unit = game.put({ code: 'wood', stage: 3, unbuilt: true }, x, y);
      // Clocks are put down as sites like the others; they are collected so that the caller can
      // add timers or open the panel over them.
      if (kind === 'clock') clocks.push(unit);
    }
  }
  return { game, clocks };
}

function showBusy(): ScrollView {
  const { game, clocks } = makeBusyGame();
  // Has to come before the loop, because a timer is added to the view of a unit, and views exist
  // only once the board is shown.
  const scroll = show(game);
  for (const unit of clocks) {
    // An hour is far longer than the run, so no timer ends while frames are measured.
    const timer = ComponentTimer.create(new CountDown(HOUR));
    unit.onGetView()!.insertAdditionalView('timer', timer, true);
  }
  return scroll;
}

/** As the scene shows it. */
function show(game: TestGame): ScrollView {
  const scene = new Scene();
  const view = Map2dView.create(game.map);
  const scroll = ScrollView.create(view, { scrollBarEnabled: false, zoom: true });
  view.setScroll(scroll);
  scroll.setContentSize(WINDOW);
  scene.addChild(scroll);
  director.runSceneNow(scene);
  // One step here draws the board for the first time, so entries that move it later do not pay for
  // that in their first frame. Where showing itself is timed, the step is part of the cost.
  director.step(FRAME);
  return scroll;
}

/** There and back again, from 0 to 1. */
const swing = (step: number, steps: number) => Math.abs(((step / steps) % 2) - 1);

/**
 * Builds an entry that moves a shown board. The open function is called inside prepare, after the
 * services are ready, and must return the scroll view; frames receives that view once and returns
 * the function that moves it by step number. The suffix in the name tells apart two entries that
 * differ only in baking.
 */
function entry(
  name: string,
  isBaked: boolean,
  frames: (scroll: ScrollView) => (step: number) => void,
  open = () => show(makeGame()),
): BenchEntry {
  return {
    name: `${name}${isBaked ? '' : ', not baked'}`,
    budget: { milliseconds: 3, late: 6 },
    prepare(): BenchFrames {
      prepareServices();
      // The flag is static and outlives an entry, so each one sets it, and does so before the
      // views are built.
      Map2dStaticLayersView.isBakingBroken = !isBaked;
      const scroll = open();
      const move = frames(scroll);
      let step = 0;
      return {
        frame() {
          // Moves first and then steps the director, so the cost of drawing the new position falls
          // into the same frame.
          move(step++);
          director.step(FRAME);
        },
      };
    },
  };
}

/**
 * Swings the view between the ends of its range. At step 0 swing gives 1, so the movement starts
 * at the maximum, reaches the minimum after steps frames and returns. With a range 4,000 wide, x
 * takes 4,000 / 40 = 100 frames one way. The height takes 170, so the path is not one diagonal
 * repeated but crosses different parts of the board.
 */
const pan = (scroll: ScrollView) => {
  // Zooms out before the limits are read, since the range of scrolling depends on the zoom.
  scroll.zoomHandler!.setZoom(scroll.zoomHandler!.minZoom);
  const { min, max } = scroll;
  const steps = (max.x - min.x) / SPEED;
  return (step: number) =>
    scroll.scrollToPoint({
      x: min.x + (max.x - min.x) * swing(step, steps),
      y: min.y + (max.y - min.y) * swing(step, 1.7 * steps),
    });
};

/**
 * Goes from the greatest zoom to the least in 60 frames and back in another 60: step 0 gives
 * maxZoom, step 30 the middle and step 60 minZoom. The scroll position is set only once, before
 * the first change.
 */
const zoom = (scroll: ScrollView) => {
  scroll.scrollToPoint({ x: 0, y: 0 });
  const { minZoom, maxZoom } = scroll.zoomHandler!;
  return (step: number) => scroll.zoomHandler!.setZoom(minZoom + (maxZoom - minZoom) * swing(step, 60));
};

export const islandEntries: BenchEntry[] = [
  entry('panning over the island', true, pan),
  entry('zooming the island', true, zoom),
  entry('panning over the sea', true, pan, () => show(makeGame(UNITS, seaBoards[0]))),
  entry('panning over the island', false, pan),
  entry('zooming the island', false, zoom),
  entry('panning over busy units', true, pan, showBusy),
  entry('zooming busy units', true, zoom, showBusy),
  {
    name: 'showing busy units',
    budget: { milliseconds: 200 },
    prepare() {
      prepareServices();
      // The game is made once; each frame builds a new scene with new views over the same units.
      const { game } = makeBusyGame();
      return { frame: () => void show(game) };
    },
  },
  {
    name: 'opening the panel over a unit',
    budget: { milliseconds: 5 },
    prepare() {
      prepareServices();
      const { game, clocks } = makeBusyGame();
      show(game);
      let step = 0;
      return {
        frame() {
          // Goes through the 50 clocks in turn, so each frame opens the panel over another unit
          // than the frame before.
          InfoView.DisplayInfo(clocks[step++ % clocks.length]!);
          if (!InfoView.IsOpened()) throw new Error('The panel stays closed');
          director.step(FRAME);
        },
      };
    },
  },
  {
    name: 'showing the island',
    budget: { milliseconds: 400 },
    prepare() {
      prepareServices();
      // Turns baking on again, because the entries without it leave the flag set.
      Map2dStaticLayersView.isBakingBroken = false;
      const game = makeGame();
      return { frame: () => void show(game) };
    },
  },
  {
    name: 'looking for a merge on the full island',
    budget: { milliseconds: 2 },
    prepare() {
      prepareServices();
      const game = makeGame();
      // No view is shown here to report what is on screen, so a part of 8 by 12 cells is set by
      // hand.
      game.map.setScreenRect({ x: 20, y: 40, width: 8, height: 12 });
      const logic = new MergeAdviceMergeLogic(game as unknown as Merge);
      // Checked once before measuring, so that the frames time a search that does find a move.
      if (!logic.findMove()) throw new Error('There is nothing to merge');
      return { frame: () => void logic.findMove() };
    },
  },
];
