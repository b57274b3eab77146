import type { PageId } from '../../../src/units/families/Family.ts';
import { dragonia } from './dragonia.ts';
import { halloween } from './halloween.ts';
import { island } from './island.ts';
import { rapunzel, rapunzel2 } from './rapunzel.ts';
import { type Terrain, terrainSets } from './tiles.ts';
import { undersea, undersea2 } from './undersea.ts';
import { xmas } from './xmas.ts';

/** The sea and the grounds of each board, by its page of the travel book. */
export const terrains: { main: typeof island } & Partial<Record<PageId, Terrain>> = {
  main: island,
  dragonia,
  rapunzel,
  rapunzel2,
  halloween,
  xmas,
  undersea,
  undersea2,
};

export const sets = Object.entries(terrains).flatMap(([page, terrain]) => terrainSets(terrain, page));
