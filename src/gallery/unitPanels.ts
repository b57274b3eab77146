import { ONE_MINUTE } from '../engine/util/intervals.ts';
import type { Unit } from '../map2d/Unit.ts';
import type { InfoButtons, UnitInfo } from '../merge/components/UnitInfo.ts';
import type { Merge } from '../merge/game/Merge.ts';
import { InfoView } from '../merge/ui/info/InfoView.ts';
import { SellUnitWindow } from '../merge/ui/info/SellUnitWindow.ts';
import { ConfirmSpeedUpWindow } from '../merge/ui/speedUp/ConfirmSpeedUpWindow.ts';
import { type BusyWorker, SpeedUpWindow } from '../merge/ui/speedUp/SpeedUpWindow.ts';
import { mirvane } from '../mirvane.ts';
import { countFrom } from './clock.ts';
import type { GallerySection } from './GallerySection.ts';
import { openBoard } from './island.ts';
import { boardWindowSection, windowSection } from './windows.ts';

const action = () => {};

/** One panel with each part and each button. */
function listInfos(unit: Unit): UnitInfo[] {
  // Adds the buttons to a copy of the info. Without a second argument buttons is undefined, as for
  // the worker panel.
  const panel = (info: UnitInfo, buttons?: InfoButtons) => ({ ...info, buttons });
  return [
    panel({ title: 'Buildable.info.title', duration: 5 * ONE_MINUTE }, { build: action, instant: action }),
    panel(
      {
        title: unit,
        duration: 20_000,
        progress: { value: 1, total: 4 },
        generator: { progress: 2, total: 5 },
      },
      { energy: { action, energy: 2 }, sell: { unit } },
    ),
    panel(
      { title: { code: 'wheat', stage: 4, icon: true }, countdown: 20 * ONE_MINUTE },
      { speedup: { unit, action, duration: 20 * ONE_MINUTE }, energy: { action, energy: 900 } },
    ),
    panel({
      title: { code: 'worker', stage: 4, icon: true },
      duration: 40 * ONE_MINUTE,
      remains: { value: 2, total: 3 },
    }),
    panel(
      { title: 'The old windmill', description: 'Fog.clear.clearNow' },
      { energy: { action, energy: 0 }, locate: { action }, create: { action, energy: 3 } },
    ),
    panel(
      { title: 'Locked', duration: 10 * ONE_MINUTE },
      { unlock: { action }, feed: action, valuable: { action, unit } },
    ),
  ];
}

/**
 * The coins at 1, 1 are the unit that the panels section fetches; move them and getUnit has to
 * follow.
 */
const board = {
  map: ['111', '111', '111'],
  terrains: ['...', '...', '...'],
  field: [{ code: 'coins', stage: 3, x: 1, y: 1 }],
};

const panels: GallerySection = {
  name: 'unit-panels',
  async build(stage) {
    const game = await openBoard(stage, board);
    const unit = game.map.getUnit(1, 1)!;
    const infos = listInfos(unit);
    // The six panels fill one row on a wide stage and two rows of three on a tall one.
    const columns = stage.width > stage.height ? 6 : 3;
    for (const [index, info] of infos.entries()) {
      const panel = InfoView.create(info, unit);
      panel.setAnchorPoint(0.5, 0);
      const row = Math.floor(index / columns);
      // Each panel stands in the middle of its column, with its lower edge at y. On a tall stage
      // index 4 is in row 1 and column 1, so x is 1.5 / 3, half the width, and y is 0.55 - 0.45, a
      // tenth of the height.
      panel.setPosition(
        (stage.width * ((index % columns) + 0.5)) / columns,
        stage.height * (0.55 - 0.45 * row),
      );
      stage.addChild(panel);
    }
  },
};

/** A site at which somebody works for so long. */
function workFor(milliseconds: number, withBonus = false): BusyWorker {
  return {
    unit: { findComponent: () => ({}) } as unknown as Unit,
    getTimeLeft: countFrom(milliseconds),
    // Twice the time that is left at the start, so the job begins half done: 10 minutes left of
    // 20.
    getFullJobTime: () => 2 * milliseconds,
    isSpeedUpBonusActive: () => withBonus,
    speedUp: action,
    speedUpForVideo: action,
    completeAssignment: action,
  };
}

/**
 * The cast promises a whole unit with its game, but just these three members exist. If
 * SellUnitWindow comes to read another one, it has to be added here.
 */
const sellable = { code: 'worker', stage: 2, isLifted: () => true } as unknown as Unit & { game: Merge };

export const unitPanelSections: GallerySection[] = [
  panels,
  windowSection('speed-up', () => new SpeedUpWindow(workFor(10 * ONE_MINUTE))),
  windowSection('speed-up-advert', () => new SpeedUpWindow(workFor(40 * ONE_MINUTE, true))),
  windowSection('speed-up-coins', () => {
    // The shared manager is changed before the window is made, so that the constructor already
    // finds the boost.
    mirvane.missionManager.hasBoostTime = () => true;
    const window = new SpeedUpWindow(workFor(60 * ONE_MINUTE));
    // Tied to the window and not to the stage: the override goes when the window is cleaned, and
    // the method of the class answers again.
    window.addCleaner(() => Reflect.deleteProperty(mirvane.missionManager, 'hasBoostTime'));
    return window;
  }),
  windowSection(
    'confirm-speed-up',
    () =>
      new ConfirmSpeedUpWindow({
        timeLeft: 20 * ONE_MINUTE,
        totalDuration: 60 * ONE_MINUTE,
        callback: action,
      }),
  ),
  boardWindowSection('sell-unit', () => new SellUnitWindow(sellable)),
];
