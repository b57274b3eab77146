/*
 * Checks that a touch on a button of the bars reaches that button and no neighbour. For each page
 * and screen size it builds a scene with its bars, gathers the touchable nodes of all bars into
 * one list, and sends touches at many points of each through the real dispatcher. Mismatches are
 * collected as text and compared once at the end, so a failure shows all of them together. The
 * bars are built anew for each screen, while the clock, stage and pictures are shared within one
 * test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { sets as buttonPictures } from '../../../content/drawings/bars/buttons.ts';
import { sets as counterPictures } from '../../../content/drawings/bars/menuBar.ts';
import { sets as widgetPictures } from '../../../content/drawings/widgets.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { providePictures } from '../../../test/pictures.ts';
import type { Stage } from '../../../test/stage.ts';
import { passTime, showWindows } from '../../../test/windows.ts';
import { calculateSceneSize } from '../../boot/base/resolution.ts';
import { styles } from '../../boot/base/styles.ts';
import { director } from '../../engine/Director.ts';
import { FramedNode } from '../../engine/FramedNode.ts';
import type { Point, Size } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { inputDispatcher } from '../../engine/input/dispatcher.ts';
import type { Node } from '../../engine/Node.ts';
import { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import { type PlacementWindow, placementWindows } from '../../levels/placements/placementWindows.ts';
import { mirvane } from '../../mirvane.ts';
import { installSceneBars } from './installSceneBars.ts';
import { MenuBar } from './menuBar/MenuBar.ts';
import { SideBar } from './sideBar/SideBar.ts';
import { Toolbar } from './toolbar/Toolbar.ts';

/**
 * Openers with nothing behind them are registered under these names before each test and deleted
 * after it, as the table is shared by the whole module.
 */
const WINDOWS: readonly PlacementWindow[] = [
  ...(['HardCurrencyShopWindow', 'LivesShopWindow', 'SoftCurrencyShopWindow', 'BonusWorkerWindow'] as const),
  ...(['WandsGuideWindow', 'OrdersWindow', 'UnitsLibraryWindow', 'UnitsShopWindow'] as const),
  ...(['TravelBookWindow', 'QuestsWindow', 'DailyTasksWindow', 'WarehouseWindow'] as const),
];
const SKELETONS = {
  menubar: ['crown_json', 'sparks_json'],
  treasurebag: ['treasurebag_json'],
  warehousewindow: ['warehouse_icon_json'],
  sidebar: [
    ...['exit_expedition_json', 'dailytasks_json', 'expedition_shop_json'],
    ...['landmarkdonor_icon_json', 'special_energy_offer_json'],
  ],
};
/**
 * Six screens: four narrow phones of one height, an upright tablet and a phone on its side. With
 * three pages this makes 18 layouts.
 */
const SCREENS = [
  ...[360, 375, 390, 430].map((width) => ({ width, height: 844 })),
  { width: 820, height: 1180 },
  { width: 1334, height: 750 },
];
/** The middle of a button, and of each of its quarters, in parts of its sides. */
const PLACES = [[0.5, 0.5], ...[0.25, 0.75].flatMap((x) => [0.25, 0.75].map((y) => [x, y]))] as [
  number,
  number,
][];
/** Of a picture, with nothing in it. */
const RIM = 4;

let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  installSceneBars();
  for (const name of WINDOWS) placementWindows[name] = { open: () => {} };
});

afterEach(() => {
  for (const name of WINDOWS) delete placementWindows[name];
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/**
 * Leaves out the bar itself, which may be touchable too, and whatever is not displayed at the
 * moment.
 */
function listButtons(bar: Node): Node[] {
  const buttons: Node[] = [];
  bar.performRecursive((node) => {
    if (node !== bar && inputDispatcher.isTouchable(node) && node.isDisplayed()) buttons.push(node);
  });
  return buttons;
}

/** Builds a scene with its bars for this screen, and waits until they stand still. */
function showBars(screen: Size, stage: Stage): Node[] {
  const { width, height } = calculateSceneSize(screen);
  // The design size is set before bars and scene are made, so that they are built for this screen
  // and not for the one before.
  director.setDesignSize(width, height);
  mirvane.menuBar = new MenuBar();
  mirvane.sideBar = new SideBar().start();
  mirvane.toolbar = new Toolbar().start();
  mirvane.toolbar.updateItems();
  const scene = new FixedWidthScene();
  director.runSceneNow(scene);
  scene.onSceneLoaded();
  passTime(clock, stage, 3);
  const { upMenuBar, upMenuButtons, sideBar, downToolBar } = scene;
  // A scene need not have all four, so the absent ones are dropped.
  return [upMenuBar, upMenuButtons, sideBar, downToolBar].filter((bar) => bar !== undefined);
}

/** The middle of a button and of each of its quarters, and both ends of every picture in it. */
function listPlaces(button: Node): Point[] {
  // Fractions become points of the button's own box, then of the world: for a button of 200 by 80,
  // the pair 0.25, 0.75 gives 50, 60.
  const places = PLACES.map(([x, y]) =>
    button.convertToWorldSpace({ x: x * button.width, y: y * button.height }),
  );
  // Pictures may reach beyond the box of their button, and a player touches what he sees. One that
  // is 100 wide is tried at x 4 and 96, at half its height.
  button.performRecursive((node) => {
    if (!(node instanceof FramedNode) || !node.isDisplayed()) return;
    for (const x of [RIM, node.width - RIM]) places.push(node.convertToWorldSpace({ x, y: node.height / 2 }));
  });
  return places;
}

/**
 * The flag is read between the two calls, while the touch is still held. Cancelling then frees the
 * touch id for the next point, and presses nothing.
 */
function findPressed(buttons: readonly Node[], { x, y }: Point): Node | undefined {
  inputDispatcher.touchBegan(1, x, y);
  const pressed = buttons.find(({ isTouchBegan }) => isTouchBegan);
  inputDispatcher.touchCancelled(1);
  return pressed;
}

it.each(['main', 'rapunzel', 'farm'])('each button answers for itself, on every screen: %s', (page) => {
  openMergeGame({ rows: ['..'], page });
  Object.assign(mirvane.audio, { insertDisk() {}, fadeIn() {} });
  mirvane.user.level = 20;
  // The clock of the energy runs.
  mirvane.lives.setAmount(1);
  const stage = showWindows(SKELETONS);
  providePictures([...counterPictures, ...buttonPictures, ...widgetPictures]);
  // Read from the styles after installSceneBars has run in beforeEach; restoreAllMocks takes it
  // back.
  vi.spyOn(engineHooks, 'fingertip').mockReturnValue(styles.UI.onClick.fingertip);
  const wrong: string[] = [];
  for (const screen of SCREENS) {
    // Buttons of all bars go into one list, so that one bar lying over another is noticed as well.
    const buttons = showBars(screen, stage).flatMap(listButtons);
    // Without this an empty scene would pass, since no buttons means no mismatches.
    expect(buttons.length).toBeGreaterThan(10);
    for (const button of buttons)
      for (const place of listPlaces(button)) {
        const pressed = findPressed(buttons, place);
        // What stands on a button belongs to it.
        if (pressed !== button && pressed?.parent !== button)
          wrong.push(`${screen.width}: ${pressed?.constructor.name} for ${button.constructor.name}`);
      }
  }
  expect(wrong).toEqual([]);
});
