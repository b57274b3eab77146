import type { SaleLot } from '../../features/missions/sale/PeriodicSaleLogic.ts';
import type { ShopBuilding } from '../../features/shop/units/UnitsShop.ts';
import type { Donors } from '../../merge/components/LandmarkDonor.ts';
import type { Exchange } from '../../merge/components/Rudolf.ts';
import type { Tiers } from '../../merge/components/Ruins.ts';
import type { CustomerRecipes } from '../../merge/customers/RecipeTemplate.ts';
import type { FogTable } from '../../merge/fogs/FogTable.ts';
import type { MergeLesson } from '../../merge/lessons/MergeTutorials.ts';
import type { CollectionTabs } from '../../merge/library/libraryTabs.ts';
import type { Growings } from '../../merge/planners/GrowingsPlanner.ts';
import type { QuestTable } from '../../merge/quests/QuestEntry.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { PrizeSpec } from '../../units/prizes/PrizeSpec.ts';

/**
 * What is played on a page of the travel book. Every field is there: what a board lacks is `undefined` or an empty
 * list, and what it shares with another one is taken from that one's record.
 */
export interface Board {
  /** The record is unfinished, so there must be no map for it yet. */
  isDraft?: true;
  /** What the scene fetches beside the map. */
  bundles: readonly string[];
  /** The player has wands and workers there, and their counters with them. */
  hasHelpers: boolean;
  /** Units wait there for what they have ordered. */
  hasOrders: boolean;
  /** What was harvested there can be looked at in a warehouse. */
  hasWarehouse: boolean;
  /** The blocks of fog, by the regions of the map that they cover. */
  fog: FogTable;
  /** The wind blows the fog of an open block away. */
  isWindy: boolean;
  /** Swarms of small creatures, and what each of them carries. They come once the block is open. */
  creatures: { fog: string | undefined; prize: PrizeSpec };
  /** What sprouts there by itself. */
  growings: Growings | undefined;
  /** What each stage of a telly gives after its advert. Without any, creatures bring no tellies. */
  telly: readonly PrizeSpec[];
  /** What lies under ruins, for coins and for gold. */
  ruins: Tiers;
  /** The shops between which the player can walk. */
  shops: readonly ShopBuilding[];
  /** What the periodic sale has. */
  sale: readonly SaleLot[];
  collection: CollectionTabs;
  /** The key of the text that explains an empty tank. */
  tanks: string | undefined;
  /** Families that are merged into gifts; hints point at those below their last stages. */
  gifts: { codes: readonly string[]; lastStages: number } | undefined;
  /** What is given for gifts. */
  exchange: Exchange | undefined;
  /** What falls from the tree of the pass with each of its stages. */
  treeGifts: PrizeSpec;
  /** Who races there, and the type of what they turn into when the race is over. */
  race: { snail: string; resource: string } | undefined;
  /** Heroes who build a landmark at home when they are finished, told of once the block is open. */
  donors: Donors | undefined;
  /** Types of units that come with wishes, and of what they hand out for the next ones. */
  guests:
    | {
        type: string;
        order?: string;
        hasButton?: true;
        recipes: CustomerRecipes;
        /** The family of which only one can have reached its last stage. */
        single?: string;
      }
    | undefined;
  /** By the keys of units that climb by themselves: what the player must have seen before. */
  climbers: Readonly<Record<string, readonly UnitReference[]>>;
  /** On arrival, as soon as "fog0" has opened. */
  lesson: MergeLesson | undefined;
  /** Those that quests and stories begin, by their names. */
  lessons: Readonly<Record<string, MergeLesson>>;
  /** An empty table waits for those that guests bring. */
  quests: QuestTable | undefined;
}
