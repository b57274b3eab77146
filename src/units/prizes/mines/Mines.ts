import { DragonFruitMine, DragonSourceMine } from './dragonMines.ts';
import { FarmSourceMine } from './FarmSourceMine.ts';
import { GeneratorSourceMine } from './GeneratorSourceMine.ts';
import { HauntedSourceMine } from './HauntedSourceMine.ts';
import type { Mine } from './Mine.ts';
import { MonsterMine } from './MonsterMine.ts';
import { FruitMine, MagicplantMine, ValuableMine, WandsGrowing } from './plantMines.ts';
import { SourceMine } from './SourceMine.ts';
import { UnderseaFruitMine, UnderseaGeneratorMine, UnderseaSourceMine } from './seaMines.ts';
import { TowerSourceMine } from './towerMines.ts';
import { XmasSourceMine } from './XmasSourceMine.ts';

/** By type of family. The event boards add the mines of their own types. */
export const Mines = new Map<string, Mine>([
  ['fruit', FruitMine],
  ['source', SourceMine],
  ['generator', GeneratorSourceMine],
  ['monster', MonsterMine],
  ['hlsource', HauntedSourceMine],
  ['hlgrowing', WandsGrowing],
  ['xmsource', XmasSourceMine],
  ['xmgrowing', WandsGrowing],
  ['drsource', DragonSourceMine],
  ['drgrowing', WandsGrowing],
  ['drfruit', DragonFruitMine],
  ['seasource', UnderseaSourceMine],
  ['seagenerator', UnderseaGeneratorMine],
  ['seagrowing', WandsGrowing],
  ['seafruit', UnderseaFruitMine],
  ['fmsource', FarmSourceMine],
  ['rpsource', TowerSourceMine],
  ['coinstree', ValuableMine],
  ['energytree', ValuableMine],
  ['magicplant', MagicplantMine],
]);
