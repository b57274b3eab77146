import { Environment } from '../../src/boot/Environment.ts';
import { GameModes } from '../../src/boot/platform/GameModes.ts';
import { useManifest } from '../../src/boot/resources/bundles.ts';
import type { PackedManifest } from '../../src/boot/resources/formats.ts';
import { LateBundles } from '../../src/boot/resources/LateBundles.ts';
import { json } from '../../src/boot/resources/links.ts';
import { director } from '../../src/engine/Director.ts';
import { EventEmitter } from '../../src/engine/EventEmitter.ts';
import { loader } from '../../src/engine/Loader.ts';
import { Node } from '../../src/engine/Node.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { main } from '../../src/expeditions/boards/main.ts';
import { Aims } from '../../src/features/hud/Aims.ts';
import { SceneControlButtonsView } from '../../src/features/hud/controlButtons/SceneControlButtonsView.ts';
import { MenuBar } from '../../src/features/hud/menuBar/MenuBar.ts';
import { MenuBarView } from '../../src/features/hud/menuBar/MenuBarView.ts';
import { SideBar } from '../../src/features/hud/sideBar/SideBar.ts';
import { SideBarIcon } from '../../src/features/hud/sideBar/SideBarIcon.ts';
import { SideBarView } from '../../src/features/hud/sideBar/SideBarView.ts';
import { Toolbar } from '../../src/features/hud/toolbar/Toolbar.ts';
import { ToolbarView } from '../../src/features/hud/toolbar/ToolbarView.ts';
import { Metha } from '../../src/framework/core/Metha.ts';
import { Spine } from '../../src/framework/ui/views/Spine.ts';
import { WideMode } from '../../src/framework/ui/WideMode.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';
import { makeAtlas } from './pictures.ts';
import { makeFile } from './skeletons.ts';

const FRAME = 1 / 60;
const WINDOW = { width: 2890, height: 1334 };
const ICONS = 10;
const ATLAS_SIDE = 1024;

type Size = readonly [width: number, height: number];
const counter: Size = [78, 78];
const button: Size = [116, 120];
const feature: Size = [140, 140];

/**
 * Bundle, then picture, then its size. The inner spreads only group the entries; the result is
 * flat.
 */
const PICTURES: Record<string, Record<string, Size>> = {
  menubar: {
    ...{
      menubar_bg_png: [96, 84],
      bar_timer_png: [71, 59],
      timer_png: [44, 50],
      menubar_round_bg_png: [104, 104],
    },
    ...{ coin_png: counter, merge_coin_png: counter, life_png: counter },
    ...{ merge_wand_png: counter, merge_worker_png: counter },
  },
  controlbuttons: {
    ...{ control_button_png: button, menu_icon_png: [72, 72], fullscreen_icon_png: [72, 72] },
  },
  toolbar: {
    ...{
      toolbar_bg_png: [180, 165],
      toolbar_orders_icon_png: feature,
      toolbar_units_library_icon_png: feature,
    },
    ...{ toolbar_unit_shop_icon_png: feature, toolbar_travel_book_icon_png: feature },
    toolbar_customers_icon_png: feature,
  },
  sidebar: { icon_bg: [178, 178], icon_text_bg: [70, 66] },
  progress_bar: { bar_green_large: [67, 56], bg_green_large: [84, 56] },
  attention: { attention_png: [48, 48] },
};
/**
 * Each key must also be a bundle in the pictures above, because the skeleton is added to that
 * bundle's entry.
 */
const SKELETONS = { menubar: 'crown_json', sidebar: 'dailytasks_json' };

/** Pictures of the usual sizes. */
function listBundles(): PackedManifest {
  // One add function serves all bundles, so their frames share a single atlas.
  const add = makeAtlas('bars', ATLAS_SIDE);
  const manifest: PackedManifest = {};
  for (const [bundle, pictures] of Object.entries(PICTURES)) {
    // Each call gives an object of frames by name; they are merged into one for the bundle below.
    const frames = Object.entries(pictures).map(([name, [width, height]]) => add([name], { width, height }));
    manifest[bundle] = { urls: {}, frames: Object.assign({}, ...frames) };
  }
  const file = makeFile();
  const { idle } = file.animations;
  for (const [bundle, name] of Object.entries(SKELETONS)) {
    Object.assign(manifest[bundle]!, { jsons: { atlas: `${bundle}.atlas`, [name]: `${name}.json` } });
    // The atlas text is borrowed from game.atlas, which has to be in the loader by now.
    loader.put(`${bundle}.atlas`, loader.get<string>('game.atlas')!);
    // The same movement goes under two names, idle and animation, so a view may ask for either.
    loader.put(`${name}.json`, { ...file, animations: { idle, animation: idle } });
  }
  return manifest;
}

/** A player who has reached everything. */
function prepareBars(): void {
  // Goes first, because the assignment below adds to these services and replaces some of them.
  prepareServices();
  useManifest(listBundles(), { resolutions: {} } as never);
  Spine.prepare();
  const always = () => true;
  // The whole literal is built before mirvane receives any of it, so the constructors called
  // inside cannot count on the other entries here.
  Object.assign(mirvane, {
    user: Object.assign(new EventEmitter(), {
      level: 9,
      exp: 70,
      gold: 250,
      soft: 4800,
      checkAvailable: always,
    }),
    lives: {
      amount: 20,
      onChangeAmountListeners: new Map(),
      getMaxLives: () => 90,
      // Agrees with 20 lives out of 90; the two are not derived from each other, so change them
      // together.
      isFull: () => false,
      calcTimeLeft: () => 170_000,
    },
    travelBook: {
      getCurrentPage: () => ({ id: 'main', withLives: always, board: main }),
      getCurrentExpedition() {},
      isExpedition: () => false,
    },
    flags: {},
    adsLimits: Object.assign(new EventEmitter(), { state: () => 'limited' }),
    subscription: Object.assign(new EventEmitter(), { isRewardReady: () => false }),
    unlimitedLives: { getLeftTime: () => 0, checkBuyed: () => false },
    eventManager: { isActive: () => false },
    meta: new Metha(),
    aims: new Aims(),
    gameModes: new GameModes(),
    environment: new Environment(),
    wideMode: new WideMode(),
    lateBundles: new LateBundles(),
  } as unknown as Partial<Mirvane>);
  mirvane.platform.isFullscreenAvailable = always;
  // Needs the environment that was assigned just above.
  mirvane.environment.setScene(Environment.SCENE_MAIN);
}

/** As they lie around a board. */
function show(): void {
  const scene = new Scene();
  const inner = scene.addChild(new Node());
  inner.setContentSize(WINDOW);
  // The scene runs before the bars are added, so they are shown in a node that is already on the
  // stage.
  director.runSceneNow(scene);
  // The toolbar and side bar views are created below without being handed a model, so both models
  // are put on mirvane beforehand.
  mirvane.toolbar = new Toolbar();
  // Replaced on each item, so that no condition of the game hides one and the amount of work stays
  // the same.
  for (const item of mirvane.toolbar.items) item.isVisible = () => true;
  mirvane.sideBar = new SideBar();
  // Ten icons with the titles 0/10 to 9/10; those at 0, 3, 6 and 9 also carry the attention mark.
  mirvane.sideBar.availableIcons = Array.from({ length: ICONS }, (_, index) => {
    const icon = new SideBarIcon({ name: `${index}`, animation: json('sidebar', 'dailytasks_json') });
    icon.available = true;
    icon.setTitle(`${index}/10`);
    icon.setAttention(index % 3 === 0);
    return icon;
  });
  mirvane.meta.focus = false;
  // Shown before the menu bar, which needs to know where the control buttons lie: with x 2800 and
  // width 120 it is given 2800 - 60 = 2740.
  const { x, width } = SceneControlButtonsView.create().show(inner);
  MenuBarView.create(new MenuBar().getSceneItems(), x - width / 2).show(inner);
  SideBarView.create().show(inner);
  ToolbarView.create().show(inner);
}

export const barEntries: BenchEntry[] = [
  {
    name: 'bars around a board',
    budget: { milliseconds: 0.5 },
    prepare() {
      prepareBars();
      show();
      // Setting up stays outside the returned function, so a frame contains one step of a sixtieth
      // of a second and nothing else.
      return { frame: () => director.step(FRAME) };
    },
  },
];
