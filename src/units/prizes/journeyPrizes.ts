/*
 * Adds the chests and mines of the event and journey boards to the two shared registries. Until
 * installJourneyPrizes has run, Mines has no entry for these family types, and listYield and
 * mayYield treat their units as having no mine.
 */
import { ChestListPrize } from './chests/ChestListPrize.ts';
import { eventChests } from './chests/eventChests.ts';
import { DragonFruitMine, DragonSourceMine } from './mines/dragonMines.ts';
import { FarmSourceMine } from './mines/FarmSourceMine.ts';
import { HauntedGeneratorMine, HauntedSourceMine } from './mines/HauntedSourceMine.ts';
import type { Mine } from './mines/Mine.ts';
import { Mines } from './mines/Mines.ts';
import { UnderseaFruitMine, UnderseaGeneratorMine, UnderseaSourceMine } from './mines/seaMines.ts';
import { TowerSourceMine } from './mines/towerMines.ts';
import { WandsGrowing } from './mines/wildPlants.ts';
import { XmasSourceMine } from './mines/XmasSourceMine.ts';

/**
 * Keyed by family type, because the lookup goes through the type of a unit's family and not its
 * code. Several boards can share one function, as the growing types do with WandsGrowing.
 */
const mines: Record<string, Mine> = {
  hlsource: HauntedSourceMine,
  hlgenerator: HauntedGeneratorMine,
  hlgrowing: WandsGrowing,
  xmsource: XmasSourceMine,
  xmgrowing: WandsGrowing,
  drsource: DragonSourceMine,
  drgrowing: WandsGrowing,
  drfruit: DragonFruitMine,
  seasource: UnderseaSourceMine,
  seagenerator: UnderseaGeneratorMine,
  seagrowing: WandsGrowing,
  seafruit: UnderseaFruitMine,
  fmsource: FarmSourceMine,
  rpsource: TowerSourceMine,
};

/** What the chests and sources of other boards hold. */
export function installJourneyPrizes(): void {
  // The keys are full chest codes such as hlshopchest.
  for (const [code, chest] of Object.entries(eventChests)) ChestListPrize.set(code, chest);
  // Setting a type again replaces its mine, but listYield keeps shares it has already worked out.
  for (const [type, mine] of Object.entries(mines)) Mines.set(type, mine);
}
