import { boards } from '../../content/boards/main.ts';
import { useManifest } from '../../src/boot/resources/bundles.ts';
import { connectResources } from '../../src/boot/resources/connectResources.ts';
import type { PackedManifest } from '../../src/boot/resources/formats.ts';
import { director } from '../../src/engine/Director.ts';
import { SpriteFrame, spriteFrames } from '../../src/engine/frames.ts';
import type { Point } from '../../src/engine/geometry.ts';
import { loader } from '../../src/engine/Loader.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { textures } from '../../src/engine/textures.ts';
import { SkinManager } from '../../src/expeditions/SkinManager.ts';
import { ScrollView } from '../../src/framework/ui/scroll/ScrollView.ts';
import { Spine } from '../../src/framework/ui/views/Spine.ts';
import { installStyles } from '../../src/installStyles.ts';
import { Map2d } from '../../src/map2d/Map2d.ts';
import { TERRAINS } from '../../src/map2d/terrains.ts';
import { TERRAIN_FRAMES } from '../../src/map2d/view/frameNames.ts';
import { Map2dStaticLayersView } from '../../src/map2d/view/Map2dStaticLayersView.ts';
import { Map2dView } from '../../src/map2d/view/Map2dView.ts';
import { MergeAdviceMergeLogic } from '../../src/merge/advice/logics/MergeAdviceMergeLogic.ts';
import { ComponentsFactory } from '../../src/merge/components/ComponentsFactory.ts';
import type { Merge } from '../../src/merge/game/Merge.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import { Families } from '../../src/units/families/Families.ts';
import { makeTestGame, type TestGame } from '../../test/TestGame.ts';
import { compileBoard } from '../content/boards.ts';
import type { BenchEntry, BenchFrames } from './entries.ts';
import { makeFile } from './skeletons.ts';

const UNITS = 1400;
/** One in so many units is a skeleton. */
const SKELETONS = 14;
const FRAME = 1 / 60;
/** A phone held across. */
const WINDOW = { width: 2890, height: 1334 };
const ATLAS_SIDE = 1024;
/** A fast finger, in points a frame. */
const SPEED = 40;
const UNIT_STAGES = 6;

/** Pictures of the usual sizes in as many textures as the game has. What they show costs nothing. */
function addPictures(bundle: string, names: readonly string[], size: { width: number; height: number }) {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = ATLAS_SIDE;
  canvas.getContext('2d')!.fillRect(0, 0, ATLAS_SIDE, ATLAS_SIDE);
  const texture = textures.add(`${bundle}.png`, canvas);
  for (const name of names) spriteFrames.add(new SpriteFrame(name, texture, { x: 0, y: 0, ...size }));
  return Object.fromEntries(names.map((name) => [name, `#${name}`]));
}

export function prepareServices(): void {
  const tiles = Object.values(TERRAINS).map((terrain) => ({
    bundle: `tiles_${terrain}`,
    ids: TERRAIN_FRAMES.map((name) => `${name}_${terrain}`),
  }));
  const woods = Array.from({ length: UNIT_STAGES }, (_, stage) => `unit_wood${stage + 1}`);
  const manifest: PackedManifest = {
    tiles: {
      urls: {},
      frames: addPictures(
        'tiles',
        ['water', 'shoal', 'foam', 'wave1', 'wave2', ...tiles.flatMap(({ ids }) => ids)],
        {
          width: 176,
          height: 102,
        },
      ),
    },
    game: {
      urls: {},
      frames: addPictures('game', ['part', ...woods], { width: 130, height: 120 }),
      jsons: { atlas: 'game.atlas', unit_stone1: 'unit_stone1.json' },
    },
    unit_wood: { urls: {}, virtual: true, injectTo: ['game'], frameIds: woods },
    unit_stone: { urls: {}, virtual: true, injectTo: ['game'], jsonIds: ['unit_stone1'] },
  };
  for (const { bundle, ids } of tiles)
    manifest[bundle] = { urls: {}, virtual: true, injectTo: ['tiles'], frameIds: ids };
  mirvane.config = { name: 'zelvora' } as Mirvane['config'];
  mirvane.bundleLoader = { isLoaded: () => true } as unknown as Mirvane['bundleLoader'];
  mirvane.platform = { oneOf: () => false } as unknown as Mirvane['platform'];
  mirvane.dataLoader = { load: () => undefined, save() {} } as unknown as Mirvane['dataLoader'];
  mirvane.travelBook = { getCurrentExpedition: () => undefined } as unknown as Mirvane['travelBook'];
  mirvane.skins = new SkinManager();
  mirvane.componentsFactory = ComponentsFactory;
  mirvane.families = new Families();
  mirvane.families.initialize();
  useManifest(manifest, { resolutions: {} } as never);
  connectResources();
  installStyles();
  loader.put(
    'game.atlas',
    '\ngame.png\nsize: 1024,1024\npart\n  rotate: false\n  xy: 0, 0\n  size: 30, 30\n  orig: 30, 30\n  offset: 0, 0\n',
  );
  loader.put('unit_stone1.json', makeFile());
  Spine.prepare();
}

/** The main island, full of units. */
function makeGame(): TestGame {
  const { map: rows, visibleBox, terrains } = compileBoard(boards[0]!, mirvane.families, []);
  const map = new Map2d(rows, { visibleBox, terrains });
  const game = makeTestGame(map);
  const cells: Point[] = [];
  map.iterateLayerCells(2, (x, y) => {
    if (map.isGround(x, y)) cells.push({ x, y });
  });
  const count = Math.min(UNITS, cells.length);
  for (let i = 0; i < count; i++) {
    const { x, y } = cells[Math.floor((i * cells.length) / count)]!;
    const isSkeleton = i % SKELETONS === 0;
    game.put(isSkeleton ? { code: 'stone', stage: 0 } : { code: 'wood', stage: i % UNIT_STAGES }, x, y);
  }
  return game;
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
  director.step(FRAME);
  return scroll;
}

/** There and back again, from 0 to 1. */
const swing = (step: number, steps: number) => Math.abs(((step / steps) % 2) - 1);

function entry(
  name: string,
  isBaked: boolean,
  frames: (scroll: ScrollView) => (step: number) => void,
): BenchEntry {
  return {
    name: `${name}${isBaked ? '' : ', not baked'}`,
    budget: { milliseconds: 3, late: 8 },
    prepare(): BenchFrames {
      prepareServices();
      Map2dStaticLayersView.isBakingBroken = !isBaked;
      const scroll = show(makeGame());
      const move = frames(scroll);
      let step = 0;
      return {
        frame() {
          move(step++);
          director.step(FRAME);
        },
      };
    },
  };
}

const pan = (scroll: ScrollView) => {
  scroll.zoomHandler!.setZoom(scroll.zoomHandler!.minZoom);
  const { min, max } = scroll;
  const steps = (max.x - min.x) / SPEED;
  return (step: number) =>
    scroll.scrollToPoint({
      x: min.x + (max.x - min.x) * swing(step, steps),
      y: min.y + (max.y - min.y) * swing(step, 1.7 * steps),
    });
};

const zoom = (scroll: ScrollView) => {
  scroll.scrollToPoint({ x: 0, y: 0 });
  const { minZoom, maxZoom } = scroll.zoomHandler!;
  return (step: number) => scroll.zoomHandler!.setZoom(minZoom + (maxZoom - minZoom) * swing(step, 60));
};

export const islandEntries: BenchEntry[] = [
  entry('panning over the island', true, pan),
  entry('zooming the island', true, zoom),
  entry('panning over the island', false, pan),
  entry('zooming the island', false, zoom),
  {
    name: 'showing the island',
    budget: { milliseconds: 400 },
    prepare() {
      prepareServices();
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
      game.map.setScreenRect({ x: 20, y: 40, width: 8, height: 12 });
      const logic = new MergeAdviceMergeLogic(game as unknown as Merge);
      if (!logic.findMove()) throw new Error('There is nothing to merge');
      return { frame: () => void logic.findMove() };
    },
  },
];
