/*
 * Opens a real merge game on a board that a test has written as letters. `openMergeGame` builds
 * the services in the order in which they rest on each other, from the stored records to the
 * player, his lives and the savers of units, then wraps the rows into a level and hands it to
 * `Merge`. Calling it again acts as a restart: the services are made anew, while the storage, the
 * families and the sizes of the boards played remain. `listUnits` gives the resulting board back
 * as text.
 */
import { GameModes } from '../src/boot/platform/GameModes.ts';
import type { Point } from '../src/engine/geometry.ts';
import { fetchAllBoards } from '../src/expeditions/boards/boards.ts';
import { ExpeditionPage } from '../src/expeditions/travelBook/ExpeditionPage.ts';
import { PAGES } from '../src/expeditions/travelBook/pages.ts';
import { Aims } from '../src/features/hud/Aims.ts';
import type { Mission } from '../src/features/missions/Mission.ts';
import { Missions } from '../src/features/missions/Missions.ts';
import { UnitsShop } from '../src/features/shop/units/UnitsShop.ts';
import { Metha } from '../src/framework/core/Metha.ts';
import { Settings } from '../src/framework/core/Settings.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import { Timeouts } from '../src/framework/ui/time/Timeouts.ts';
import { Windows } from '../src/framework/ui/windows/Windows.ts';
import type { Level } from '../src/levels/Level.ts';
import type { LevelContent } from '../src/levels/levelContent.ts';
import { listSlots, SLOT_MAIN } from '../src/levels/slots.ts';
import { User } from '../src/levels/User.ts';
import type { UnitRecord } from '../src/map2d/UnitRecord.ts';
import { ParseKey } from '../src/map2d/unitKeys.ts';
import { ComponentsFactory } from '../src/merge/components/ComponentsFactory.ts';
import { Lives } from '../src/merge/energy/Lives.ts';
import { BoardRewards } from '../src/merge/game/BoardRewards.ts';
import { Merge } from '../src/merge/game/Merge.ts';
import { playerProgress } from '../src/merge/game/playerProgress.ts';
import { UnitsLibrary } from '../src/merge/library/UnitsLibrary.ts';
import { Pocket } from '../src/merge/pocket/Pocket.ts';
import { UnitSaver } from '../src/merge/save/UnitSaver.ts';
import { mirvane } from '../src/mirvane.ts';
import { Families } from '../src/units/families/Families.ts';
import type { UnitReference } from '../src/units/families/StageRecord.ts';
import type { Legend } from './board.ts';
import { useServices } from './services.ts';

/**
 * Kept between calls, so that the families are initialized only once for all starts.
 */
let families: Families | undefined;
/** By their slots, those that were last played. */
const boards: Record<string, Parameters<typeof UnitSaver.create>[1]> = {};
// Importing this module waits until the boards are there, so `openMergeGame` itself can stay
// synchronous.
await fetchAllBoards();

/** A board of the merge game written as text, as `makeBoard` reads it, with the records of the last run. */
export interface MergeBoard {
  /**
   * All rows should be as long as the first, which alone gives the board's width.
   */
  rows: readonly string[];
  legend?: Legend;
  content?: Partial<LevelContent>;
  /** The board is one of an expedition. */
  page?: string;
}

/**
 * All services of a merge game on the records that the page's storage holds. Call it again for a new start. Services
 * that stand there before the player can be added.
 */
export function openMergeGame(
  { rows, legend = {}, content, page: id = 'main' }: MergeBoard,
  addServices = () => {},
): Merge {
  if (!families) {
    families = new Families();
    families.initialize({ debugMode: true });
  }
  useServices('ravave', { families, componentsFactory: ComponentsFactory });
  // The id must be one of `PAGES`; the main board is a page as well.
  const page = new ExpeditionPage(PAGES.find((row) => row.id === id)!);
  // Only an expedition needs a running mission behind it. This comes after `useServices`, whose
  // mission manager it builds upon.
  if (!page.isMain()) beginExpedition(page);
  mirvane.audio = { playSound: () => undefined, stopSound() {} } as unknown as typeof mirvane.audio;
  mirvane.environment = {
    isSceneWithPreview: () => false,
    isMainScene: () => true,
    isEditorScene: () => false,
  } as typeof mirvane.environment;
  mirvane.gameModes = new GameModes();
  mirvane.settings = new Settings();
  mirvane.notification = { create() {}, tellCutOff() {} } as unknown as typeof mirvane.notification;
  mirvane.meta = new Metha();
  mirvane.windows = new Windows();
  // A new `Metha` has just been put in, so this must be said again at each start.
  mirvane.meta.focus = false;
  mirvane.bundleLoader = {
    clearUnusedResources() {},
    isLoaded: () => true,
  } as unknown as typeof mirvane.bundleLoader;
  mirvane.aims = new Aims();
  // The records must be open before anything reads them. The services added next can therefore use
  // them, yet find no player of this start.
  DataLoader.init();
  addServices();
  mirvane.timeouts = new Timeouts().start();
  // Without saved data the player is new, and `isNewUser` then tells lives and daily tasks to
  // begin afresh as well.
  mirvane.user = new User(!DataLoader.haveSavedData()).start();
  mirvane.unlimitedLives.load();
  mirvane.livesBySlots = Object.fromEntries(
    listSlots().map((slot) => [slot, Lives.create(mirvane.user.isNewUser, slot)]),
  );
  // The same object as in `livesBySlots`, not a second one: energy spent through either is gone
  // from both.
  mirvane.lives = mirvane.livesBySlots[SLOT_MAIN]!;
  mirvane.pockets = Object.fromEntries(listSlots().map((slot) => [slot, new Pocket(slot).load()]));
  mirvane.boardRewards = new BoardRewards();
  mirvane.dailyTasks.start(mirvane.user.isNewUser);
  const { slot } = page;
  mirvane.travelBook.setCurrentPage(page);
  const board = { width: rows[0]!.length, height: rows.length, page: id };
  // Remembered for later starts. After a main board of 9 by 2 and then an expedition, the saver of
  // the main slot is still made for 9 by 2 and not for the size of the expedition. A slot that was
  // not played yet gets the size of the present board.
  boards[slot] = board;
  mirvane.unitSavers = Object.fromEntries(
    listSlots().map((each) => [each, UnitSaver.create(each, boards[each] ?? board)]),
  );
  mirvane.unitsLibrary = UnitsLibrary.create();
  mirvane.unitsShop = new UnitsShop().load();
  mirvane.progress = playerProgress;
  // A letter without an entry in the legend adds no unit; a known one becomes a unit at its column
  // and row.
  const field = rows.flatMap((row, y) => [...row].flatMap((letter, x) => readUnit(legend[letter], { x, y })));
  // One block covers everything; it opens with the first idle moment.
  const positions = rows.flatMap((row, y) => [...row].map((_, x) => ({ x, y })));
  // Only as much of a level as the test needs. In `map` every character but a digit becomes '1',
  // so 'a.2' reads '112'. `content` is spread last and replaces whole entries: `regions` given by
  // a test drop the fog that covers everything, and a `field` drops the units of the rows.
  const level = {
    episode: {
      episodeNo: 0,
      slot,
      isStorage: true,
      families: families.listExpeditionCodes(id),
      isDailyCup: () => false,
    },
    episodeNo: 0,
    levelNo: 0,
    content: {
      map: rows.map((row) => row.replace(/\D/g, '1')),
      visibleBox: { width: 1, height: 1 },
      field,
      regions: { fog0: { positions, head: positions[0] } },
      ...content,
    },
    // The content is already in the object, so there is nothing to fetch or to free.
    load() {},
    unload() {},
  } as unknown as Level;
  // Comes last, when all services above are in place.
  return Merge.open(level);
}

/** It runs as long as the board is open, and nothing else does. */
function beginExpedition({ missionType }: ExpeditionPage): void {
  const yes = () => true;
  // As far as anybody asks, it goes on without end and sells without end.
  const expedition = { isCompleted: () => false, isRunning: yes, keepsSelling: yes } as Mission;
  const { missionManager } = mirvane;
  mirvane.missions = new Missions();
  mirvane.missionManager = {
    ...missionManager,
    // Finds the expedition under the type of its own page and nothing under others. Spreading
    // copies only the manager's own properties, so methods of a class would not come along.
    findByType: (type: unknown) => (type === missionType ? expedition : undefined),
  } as typeof missionManager;
}

function readUnit(named: string | UnitRecord | undefined, cell: Point) {
  // A list of none or one, which `flatMap` above joins into the field.
  if (!named) return [];
  // Makes a new object each time, so the legend stays unchanged and one letter can stand on many
  // cells. The cell comes last and overrides a position in the record.
  return [{ ...(typeof named === 'string' ? (ParseKey(named) as UnitReference) : named), ...cell }];
}

/** Where units stand, as "x_y: code_stage"; bodies of large units are left out. */
export function listUnits({ map }: Merge): string[] {
  // Sorted as text and not by number: '10_0' stands before '2_0'. Expected lists have to follow
  // that order.
  return map
    .listAvailableUnits(({ head }) => !head)
    .map((unit) => `${unit.x}_${unit.y}: ${unit.getKey()}`)
    .sort();
}
