/*
 * Measures what the sync of units costs, on 1400 made-up units. prepareUnits starts a UnitSyncer
 * on a bare saver; one entry then runs the extractors for units, the other reports single changes
 * through the saver. Both prepare their own units, so neither needs the other to have run.
 */
import { CustomSyncers } from '../../src/features/sync/CustomSyncers.ts';
import { UnitSyncer } from '../../src/features/sync/UnitSyncer.ts';
import type { UnitRecord } from '../../src/map2d/UnitRecord.ts';
import type { UnitSaver } from '../../src/merge/save/UnitSaver.ts';
import { mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';

const WIDTH = 60;
const UNITS = 1400;
const SAVED = 100;
const CODES = ['wood', 'stone', 'wheat', 'coins', 'apple', 'strawberry', 'mushrooms', 'worker'];

/** As many units as the opened island has, each with something to remember. */
function prepareUnits(): UnitSaver {
  prepareServices();
  const units = Array.from({ length: UNITS }, (_, index) => ({
    ...{ x: index % WIDTH, y: Math.floor(index / WIDTH) },
    data: makeRecord(index),
  }));
  // There is no onUpdate here although the saving entry calls it, so start() has to put it on this
  // very object.
  const saver = { slot: '', families: new Set(mirvane.families.codes), loadMap: () => units };
  new UnitSyncer(saver as unknown as UnitSaver).start();
  return saver as unknown as UnitSaver;
}

/**
 * Different divisors mix the fields: index 9 gives stone, stage 0 and 4 prizes.
 */
const makeRecord = (index: number): UnitRecord => ({
  ...{ code: CODES[index % CODES.length]!, stage: index % 3, prizesCount: index % 5 },
  ...{ sinceLastHarvest: 1.77e12 + 60_000 * index, harvested: index },
});

export const syncEntries: BenchEntry[] = [
  {
    name: `texts of ${UNITS} units for the server`,
    budget: { milliseconds: 20 },
    prepare() {
      prepareUnits();
      const extractors = Object.entries(CustomSyncers.extractors);
      // Extractors with other keys are left out of the measured time.
      const units = extractors.filter(([key]) => key.startsWith('units_'));
      return {
        frame() {
          for (const [, extract] of units) extract();
        },
      };
    },
  },
  {
    name: `saving ${SAVED} units for the server`,
    budget: { milliseconds: 5 },
    prepare() {
      const saver = prepareUnits();
      return {
        frame() {
          // x starts again after 60, so the last 40 saves meet cells that were already saved in
          // this frame, with another record: 75 falls on the cell of 15.
          for (let i = 0; i < SAVED; i++) saver.onUpdate({ x: i % WIDTH, y: 0 }, makeRecord(i));
        },
      };
    },
  },
];
