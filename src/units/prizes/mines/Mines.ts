import { GeneratorSourceMine } from './GeneratorSourceMine.ts';
import type { Mine } from './Mine.ts';
import { MonsterMine } from './MonsterMine.ts';
import { FruitMine, MagicplantMine, ValuableMine } from './plantMines.ts';
import { SourceMine } from './SourceMine.ts';

/** By type of family. The mines of other boards come with the first journey. */
export const Mines = new Map<string, Mine>([
  ['fruit', FruitMine],
  ['source', SourceMine],
  ['generator', GeneratorSourceMine],
  ['monster', MonsterMine],
  ['coinstree', ValuableMine],
  ['energytree', ValuableMine],
  ['magicplant', MagicplantMine],
]);
