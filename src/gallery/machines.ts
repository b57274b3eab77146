/*
 * Opens boards of the dragonia journey in which machines stand in different states of work, and
 * one on which the tree of the pass grows by itself. Both sections go abroad before they open a
 * board from a map, regions and units. The states of the machines come from start times counted
 * back from now, while the tree follows a made-up pass that a scheduled step raises.
 */
import { host } from '../engine/host.ts';
import { ONE_MINUTE } from '../engine/util/intervals.ts';
import type { Mission } from '../features/missions/Mission.ts';
import { getChildType, missionTypes } from '../framework/core/missionTypes.ts';
import type { UnitRecord } from '../map2d/UnitRecord.ts';
import { mirvane } from '../mirvane.ts';
import { farmSections } from './farm.ts';
import { farmWindowSections } from './farmWindows.ts';
import type { GallerySection } from './GallerySection.ts';
import { goAbroad, openBoard } from './island.ts';

/**
 * Land of the given size inside a border of one empty cell, so land begins at x 1 and y 1. The
 * remainder is zero just for the first and the last row: ground(2, 1) gives 0000, 0110, 0000.
 */
const ground = (width: number, height: number) =>
  Array.from({ length: height + 2 }, (_, y) =>
    y % (height + 1) ? `0${'1'.repeat(width)}0` : '0'.repeat(width + 2),
  );
/**
 * Both ends belong to the row: row(9, 2, 5) gives four cells, x 2 to 5 at y 9.
 */
const row = (y: number, from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ x: from + index, y }));

const listMachines = (): (UnitRecord & { x: number; y: number })[] => {
  // One moment serves all the machines. Adding 8000 to a start moves it eight seconds later, so
  // that a full minute, or fifteen, is reached eight seconds after the board is prepared and the
  // change can be watched.
  const now = host.now();
  return [
    { code: 'drrudolf', stage: 0, x: 1, y: 2, progress: 2, value: 6 },
    { code: 'drrudolf', stage: 0, x: 4, y: 2, progress: 3, value: 22, time: now - ONE_MINUTE },
    { code: 'drrudolf', stage: 0, x: 7, y: 2, progress: 3, value: 80, time: now - 15 * ONE_MINUTE + 8000 },
    { code: 'drgiftgenerator', stage: 0, x: 1, y: 5 },
    { code: 'drgiftgenerator', stage: 0, x: 4, y: 5, pc: 'drgiftaxe', ps: 2, time: now - ONE_MINUTE },
    { code: 'drportal', stage: 0, x: 7, y: 5 },
    { code: 'drportal', stage: 0, x: 10, y: 5, time: now - ONE_MINUTE },
    { code: 'drfactory', stage: 0, x: 1, y: 8, time: now - ONE_MINUTE + 8000 },
    { code: 'drfactory', stage: 0, x: 7, y: 8, time: now - 9 * ONE_MINUTE },
    ...['drgiftaxe', 'drgifthelm', 'drgiftshield'].map((code, x) => ({ code, stage: x, x: 9 + x, y: 2 })),
    { code: 'crystal', stage: 2, x: 10, y: 3 },
  ];
};

/** Everything that takes gifts, makes them and sends things home: idle, at work, and with something to give. */
const machines: GallerySection = {
  name: 'machines',
  async build(stage) {
    await goAbroad(stage, 'dragonia');
    await openBoard(stage, {
      map: ground(12, 10),
      visibleBox: { width: 1, height: 1 },
      regions: {
        toyfactory1: { positions: row(9, 2, 5) },
        toyfactory2: { positions: row(9, 8, 11) },
      },
      field: listMachines(),
    });
  },
};

/** The tree of the pass grows from its first level to its last, and drops its gifts. */
const tree: GallerySection = {
  name: 'pass-tree',
  async build(stage) {
    const { missionManager } = mirvane;
    // The pass holds this one object both as progress and as shownProgress, so raising level
    // changes the two together.
    const progress = { level: 0, progress: 40 };
    const localPass = {
      levels: Array.from({ length: 25 }, () => ({ goal: 100 })),
      progress,
      shownProgress: progress,
      countAvailableRewards: () => 0,
    };
    const pass = { logic: { localPass }, isRunning: () => true, record: {} } as unknown as Mission;
    // An own property hides the method of the manager, and every type but the expedition pass is
    // now answered with undefined. Deleting the property in the cleaner lets the lookup reach the
    // prototype again.
    missionManager.findByType = (type) =>
      getChildType(type) === missionTypes.TYPE_EXPEDITION_PASS ? pass : undefined;
    stage.addCleaner(() => Reflect.deleteProperty(missionManager, 'findByType'));
    await goAbroad(stage, 'dragonia');
    const game = await openBoard(stage, {
      map: ground(9, 9),
      visibleBox: { width: 1, height: 1 },
      field: [{ code: 'drbattlepass', stage: 0, x: 5, y: 5 }],
    });
    // Each step raises the level by one and clears the gifts of the step before, sparing the tree
    // and the cells of its body, so that the new gifts find room. After level 25 the step still
    // runs but returns at once.
    stage.schedule(() => {
      if (progress.level === 25) return;
      progress.level++;
      for (const gift of game.map.listAvailableUnits(
        ({ code }) => code !== 'drbattlepass' && code !== 'multiCellBody',
      ))
        gift.remove();
      game.missionTrees?.grow();
    }, 5);
  },
};

export const machineSections = [machines, ...farmSections, ...farmWindowSections, tree];
