/*
 * Ties a merge board to the running game: it loads the stored or level-given units, starts the
 * parts around them, answers what units and scene ask of it, and saves and stops it all. Control
 * enters through the static open(), which loads the level, constructs the game, publishes it as
 * the current one and only then calls start(). Parts are added by field initialisers with their
 * stage numbers and saved fields; start() fills the board first and starts the parts afterwards.
 * Larger rules live in sibling modules that take the game as their first argument. The flag
 * initialized separates loading, when save requests are just noted, from play.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { late } from '../../boot/resources/lateScripts.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import type { RewardFlight, RewardSource } from '../../framework/rewards/flights.ts';
import { type RewardMap, RewardsList } from '../../framework/rewards/RewardsList.ts';
import { Game } from '../../levels/Game.ts';
import { GameBase, type GameOptions } from '../../levels/game/GameBase.ts';
import type { SavedGame } from '../../levels/game/GameSaver.ts';
import type { Level } from '../../levels/Level.ts';
import { display } from '../../levels/placements/Placement.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import type { AssignedWorker, BoardGame, LocalPass, MergeBonus } from '../../map2d/BoardGame.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { Map2d, type Map2dOptions } from '../../map2d/Map2d.ts';
import { GetShape } from '../../map2d/shapes.ts';
import { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import type { DecoratorRecord } from '../../map2d/view/Map2dDecorator.ts';
import { Map2dDecorators } from '../../map2d/view/Map2dDecorators.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { MergeAdvice } from '../advice/MergeAdvice.ts';
import { Customers } from '../customers/Customers.ts';
import { Lives } from '../energy/Lives.ts';
import { EnergyLottery } from '../energy/lottery/EnergyLottery.ts';
import { SpecialEnergyOffer } from '../energy/SpecialEnergyOffer.ts';
import type { GroupRequest } from '../fogs/FogBlock.ts';
import { FogBlockedGround } from '../fogs/FogBlockedGround.ts';
import { Fogs } from '../fogs/Fogs.ts';
import { CenterHint } from '../hints/CenterHint.ts';
import { Landmarks } from '../landmarks/Landmarks.ts';
import { MergeTutorial } from '../lessons/MergeTutorial.ts';
import { Orders } from '../orders/Orders.ts';
import { PixelsPlanner } from '../pixels/PixelsPlanner.ts';
import { BarrelPlanner } from '../planners/BarrelPlanner.ts';
import { BattlePassPointsPlanner } from '../planners/BattlePassPointsPlanner.ts';
import { MonstersPlanner } from '../planners/MonstersPlanner.ts';
import { ShipsPlanner } from '../planners/ShipsPlanner.ts';
import { SpecialOfferPlanner } from '../planners/SpecialOfferPlanner.ts';
import type { Pocket } from '../pocket/Pocket.ts';
import { PushingComponent } from '../pushing/PushingComponent.ts';
import { Quests } from '../quests/Quests.ts';
import { Harvested } from '../save/Harvested.ts';
import type { StoredUnit, UnitSaver } from '../save/UnitSaver.ts';
import { Season } from '../season/Season.ts';
import { UnitGreeter } from '../stories/UnitGreeter.ts';
import { UnitStories } from '../stories/UnitStories.ts';
import type { Worker } from '../workers/Worker.ts';
import { Workers } from '../workers/Workers.ts';
import { workersBusyHint } from '../workers/workersBusyHint.ts';
import { onUnitAvailable, processFeedable, updateAvailableUnits } from './availability.ts';
import { confirmMerge } from './confirmMerge.ts';
import { GameLevel } from './GameLevel.ts';
import { GameParts } from './GameParts.ts';
import { findLargestGroup, showLargestGroup } from './largestGroup.ts';
import { MergePushes } from './MergePushes.ts';
import { type MergeWindows, withoutWindows } from './MergeWindows.ts';
import { mergeBonus } from './mergeBonus.ts';
import { merge } from './merging.ts';
import { ofJourneys } from './ofJourneys.ts';
import { educate, showUp } from './opening.ts';
import { PlayCounter } from './PlayCounter.ts';
import { type GameSpawnOptions, needToReplaceWithCoins, spawn } from './spawning.ts';
import { calcSpeedUpPrice } from './speedUpPrice.ts';
import { repairBoard } from './startRepair.ts';
import {
  isWorthKeeping,
  placeLevelUnits,
  placeStoredUnits,
  readStoredUnits,
  removeUnitsInFog,
} from './storedBoard.ts';

/**
 * A unit whose coordinates are certain; put() may cast to it because it has just set the position.
 */
type PlacedUnit = Unit & Point;

const producers = late(() => import('../hints/pointToProducer.ts'));
/**
 * Expands to names such as MenuBarGoldItem and MenuBarLivesItem; useEnergy() hands them to the
 * shop display.
 */
const ENERGY_CONTROLS = ['Gold', 'GameLevel', 'Lives', 'Coins'].map((name) => `MenuBar${name}Item`);

/** The game on a merge board. It keeps to the page and the slot that it was opened with. */
export class Merge extends GameBase implements BoardGame {
  /**
   * Read once at construction, so a later change of the current page does not move this game. It
   * stands above the parts because the initialisers of energyLottery and season already ask it for
   * isMain().
   */
  readonly page = mirvane.travelBook.getCurrentPage();
  readonly unitSaver: UnitSaver;
  /** Boards that keep nothing have none. */
  readonly pocket: Pocket | undefined;
  /** What opens the fog of this board. */
  wands = 0;
  /** From then on changes are saved. */
  initialized = false;
  /** Something wanted to be saved before. */
  private needSave = false;
  /** The opening is over: where the player looks is remembered from now on. */
  showUpFinished = false;
  /**
   * Set by loadUnit() before the unit is constructed, so code that runs inside the constructor can
   * learn the cell while the unit has no position yet.
   */
  currentLoadingUnitPosition: Point | undefined;
  /** The board is in order: from now on news are shown. */
  initStageRunned = false;
  /** Where the player is asked and told something. */
  windows: MergeWindows;

  // ---- its parts, in the order in which they start, and with the turns that they take when the board is at rest

  private readonly parts = new GameParts();
  /**
   * Stage numbers form one sequence with those that start() registers (0, 5, 6, 41, 48). No number
   * is used twice in this class, so look through both places before choosing a new one.
   */
  readonly gameLevel = this.parts.add(new GameLevel(), {
    stages: { 20: (gameLevel) => gameLevel.checkLevelUp() },
  });
  readonly playCounter = this.parts.add(new PlayCounter());
  /**
   * Parts receive the game while it is still being constructed. Their constructors may keep the
   * reference but must not read fields set later: unitSaver, pocket and windows come in the
   * constructor body, harvested, workers and fogs in start().
   */
  readonly orders = this.parts.add(new Orders(this));
  readonly advice = this.parts.add(new MergeAdvice(this));
  readonly tutorial = this.parts.add(new MergeTutorial(this), {
    stages: { 30: (tutorial) => tutorial.processFresh(), 50: (tutorial) => tutorial.nextStep() },
    fields: { lessons: (tutorial) => tutorial.save() },
  });
  readonly customers = this.parts.add(new Customers(this), {
    stages: { 43: (customers) => customers.processReady() },
  });
  readonly unitGreeter = this.parts.add(new UnitGreeter(this), {
    stages: { 47: (greeter) => greeter.processFresh() },
  });
  /** Only the main board has it. */
  readonly energyLottery = this.page.isMain()
    ? this.parts.add(new EnergyLottery(this), {
        // Reads back what the lottery field below writes. Being a callback, it sees savedGame as
        // it is when called, which matters because start() may have replaced it for a new game.
        start: (lottery) => lottery.load(this.savedGame.lottery),
        fields: { lottery: (lottery) => lottery.save() },
      })
    : undefined;
  /** Only the main board has a collection of the month. */
  readonly season = this.page.isMain()
    ? this.parts.add(new Season(this), {
        stages: { 45: (season) => season.processFresh() },
        fields: { season: (season) => season.save() },
      })
    : undefined;
  readonly pushingComponent = this.parts.add(new PushingComponent());
  /**
   * The record key ends with the slot, so two slots have separate records. The barrel and monster
   * planners use a key without it.
   */
  readonly pixelsPlanner = this.parts.add(new PixelsPlanner(this), {
    records: [DataLoaderTypes.PIXELS_PLANNER + this.slot],
  });
  readonly barrelPlanner = this.parts.add(new BarrelPlanner(this), {
    records: [DataLoaderTypes.BARREL_PLANNER],
  });
  readonly monstersPlanner = this.parts.add(new MonstersPlanner(this), {
    stages: { 21: (planner) => planner.processFresh() },
    records: [DataLoaderTypes.MONSTER_PLANNER],
  });
  /**
   * Undefined where ofJourneys offers no such planner, so callers have to allow for its absence;
   * the same goes for missionTrees.
   */
  readonly growingsPlanner =
    ofJourneys.GrowingsPlanner &&
    this.parts.add(new ofJourneys.GrowingsPlanner(this), {
      records: [DataLoaderTypes.GROWINGS_PLANNER + this.slot],
    });
  readonly bpPointsPlanner = this.parts.add(new BattlePassPointsPlanner(this));
  readonly shipsPlanner = this.parts.add(new ShipsPlanner(this));
  readonly specialOfferPlanner = this.parts.add(new SpecialOfferPlanner(this), {
    stages: { 42: (planner) => planner.spawnPending() },
    records: [DataLoaderTypes.SPECIALOFFERS_PLANNER + this.slot],
  });
  readonly unitStories = this.parts.add(new UnitStories(this), {
    stages: { 22: (stories) => stories.processFresh() },
    fields: { stories: (stories) => stories.save() },
  });
  readonly pushes = this.parts.add(new MergePushes(this));
  readonly centerHint = this.parts.add(new CenterHint(this), {
    start: (hint) => {
      // The hint module comes through a dynamic import, so the pointing happens once it has
      // arrived, which need not be in the same turn.
      hint.onProducerHint = (unit) => producers.whenThere(({ pointToProducer }) => pointToProducer(unit));
    },
  });
  /**
   * Quests take two turns: finished ones are settled at 10, fresh ones are handled at 40, and the
   * level and lesson stages are numbered in between.
   */
  readonly quests = this.parts.add(new Quests(this), {
    stages: { 10: (quests) => quests.finish(), 40: (quests) => quests.processFresh() },
    records: [DataLoaderTypes.QUESTS + this.slot, DataLoaderTypes.QUESTS_LOCAL + this.slot],
  });
  /**
   * This and the next two are not added to parts, so starting, saving and ending the parts does
   * not reach them. Landmarks get their turn from start(), at stage 48.
   */
  readonly specialEnergyOffer = new SpecialEnergyOffer(this);
  readonly landmarks = new Landmarks(this);
  readonly missionTrees = ofJourneys.MissionTrees && new ofJourneys.MissionTrees(this);

  // Without these there is no board.
  harvested!: Harvested;
  workers!: Workers;
  fogs!: Fogs;
  blockedGrounds!: FogBlockedGround;

  // What the scene shows.
  onShowUp: () => void = () => {};
  /** Milliseconds that the board needs to get to another place. */
  getScrollTotalTime: () => number = () => 0;
  /**
   * The defaults in this group do nothing, so game code can call them without asking whether a
   * scene has put its own functions here.
   */
  scrollToUnit: (unit: Unit | Point) => void = () => {};
  isScrolling: () => boolean = () => false;
  /** Brings the whole node into sight. */
  makeNodeVisible: (node: Node) => void = () => {};
  onChangeWandsListener: () => void = () => {};
  onSubstractEnergy: (amount: number, source: Unit) => void = () => {};

  /**
   * Private because a constructed game is not yet playable: open() must also publish and start it.
   * Field initialisers run right after super(), thus before the rest of this body.
   */
  private constructor(
    level: Level,
    options: GameOptions | undefined,
    readonly map: Map2d,
  ) {
    super(level, options);
    const { content = {}, episode } = level;
    const decorators = new Map2dDecorators((content.decorators ?? []) as readonly DecoratorRecord[]);
    map.decorators = decorators;
    decorators.start(map);
    this.unitSaver = mirvane.unitSavers[episode.slot]!;
    this.pocket = episode.isStorage ? mirvane.pockets[episode.slot] : undefined;
    this.windows = withoutWindows();
  }

  /** The board of a level, on which nothing stands yet. */
  static makeMap({ content = {}, episode }: Level): Map2d {
    // The slot is spread last, so that of the episode wins over one that the content may carry.
    return new Map2d(content.map ?? [], { ...(content as Map2dOptions), slot: episode.slot });
  }

  /** Opens a board as the player left it, and makes it the running game. */
  static open(level: Level, options?: GameOptions, map?: Map2d): Merge {
    // Comes first because both makeMap() and the constructor read the level's content; stop() has
    // the matching unload().
    level.load();
    const game = new Merge(level, options, map ?? Merge.makeMap(level));
    // Published before start(), so that code which runs while units are being placed already finds
    // this game through currentMerge().
    Game.currentGame = game;
    Map2d.LATEST_MAP = game.map;
    game.start();
    mirvane.offerManager.refreshAll();
    return game;
  }

  /**
   * The order matters: saved data is settled first, then workers and fogs exist before units are
   * placed, fog states are calculated over the placed units, and the parts start on a filled
   * board. Saving is allowed only after that.
   */
  private start(): void {
    const { counter, level, map, page } = this;
    const { isStorage } = level.episode;
    mirvane.abTest.ChangeConfigsForAB(page.id);
    counter.turnOn();
    this.userStatus.start();
    // Boards without storage have no stored units and never count as new here; placeLevelUnits()
    // fills them further down.
    const { units, isNewGame } = isStorage ? readStoredUnits(this) : { units: [], isNewGame: false };
    // Must precede the reading of wands: it replaces savedGame, and otherwise the wands of the
    // forgotten game would come back.
    if (isNewGame) this.forgetOldGame();
    // Missing or unreadable amounts become NaN and then 0, negative ones are raised to 0:
    // undefined gives 0, -3 gives 0, 7 stays 7.
    this.wands = Math.max(0, Number(this.savedGame.wands) || 0);
    this.pocket?.validate(page.id);
    Lives.Switch(this.slot, isNewGame);
    // Connected before the parts start, so a level-up reported from then on is not lost.
    this.gameLevel.onLevelUp = () => this.levelUp();
    this.harvested = Harvested.create(this.slot, isNewGame);
    this.workers = Workers.create(this, isNewGame);
    this.fogs = Fogs.create(this, isNewGame, units);
    if (isStorage) placeStoredUnits(this, units);
    else placeLevelUnits(this);
    // Fog states need the units in place; the blocked grounds are made from the states just
    // calculated, and the units in fog are removed last.
    this.fogs.calcFogStates();
    this.blockedGrounds = new FogBlockedGround(this);
    this.blockedGrounds.updateBlockedGrounds();
    if (isStorage) removeUnitsInFog(this);
    // A new game, or one without a remembered place, looks at the head of region fog0. Without
    // such a region the cell stays undefined.
    if (isNewGame || !map.scrollCell) {
      map.scrollCell = map.regions.fog0?.head;
      map.zoom = undefined;
    }
    this.parts.start(counter, this.savedGame, isNewGame);
    counter.registerStage(0, () => this.initStage());
    counter.registerStage(5, () => educate(this));
    counter.registerStage(6, () => this.userStatus.reportUserAction());
    counter.registerStage(41, () => this.fogs.calcFogStatesStage());
    counter.registerStage(48, () => this.landmarks.processFresh());
    // Whatever was due while the player held something has its turn once that has come to rest.
    map.on('changeDragging', (unit) => unit ?? counter.trigger(1));
    // From here storeSave() really writes. Setting it earlier could store a board that is only
    // half loaded.
    this.initialized = true;
    // Units that asked to be saved during loading are saved now.
    for (const unit of map.listAvailableUnits()) if (unit.wantsSave) unit.save();
    // Put off by a timer so that it runs after open() has returned.
    counter.setTimeout(() => updateAvailableUnits(this), 0);
    // One write stands for all requests put off during loading. A new game is written even if
    // nobody asked, so that the old record is replaced.
    if (isNewGame || this.needSave) this.storeSave();
    // Empties the stored list, which could otherwise still hold entries of the forgotten game.
    if (isNewGame) this.unitSaver.saveKickOuts([]);
  }

  /**
   * A getter rather than a field, so the part initialisers above can build their record keys with
   * it as soon as super() has run.
   */
  private get slot(): string {
    return this.level.episode.slot;
  }

  /**
   * Replaces the saved info and empties the pocket. The units library hangs on mirvane and not on
   * this game, so a new expedition leaves it alone; only a new main board resets it.
   */
  private forgetOldGame(): void {
    this.savedGame = this.getInitialInfo();
    this.pocket?.clear();
    if (this.page.isMain()) mirvane.unitsLibrary.reset();
  }

  /**
   * Expeditions are kept whatever stands on them; the main board only if its units are worth it.
   */
  isKept(): boolean {
    return !this.page.isMain() || isWorthKeeping(this.map.listAvailableUnits());
  }

  /** A unit that cannot be made keeps its record, and costs nobody else his place. */
  loadUnit({ x, y, data }: StoredUnit): void {
    this.currentLoadingUnitPosition = { x, y };
    try {
      // The unit is made before onAdd() is called, so a record that throws in the constructor
      // leaves nothing on the map. The catch lets the caller go on with the next unit.
      this.map.onAdd(LAYER_UNITS, x, y, this.put(data, { x, y }));
    } catch (error) {
      throwAsync(error);
    }
  }

  /** Makes a unit on a cell that is free for it. */
  put(record: UnitRecord, { x, y }: Point): PlacedUnit {
    // Only makes and positions the unit. Adding it to the map is left to the caller, as loadUnit()
    // does.
    const unit = new Unit(record, this);
    unit.setPosition(x, y);
    return unit as PlacedUnit;
  }

  // ---- what happens whenever nothing else does

  private initStage(): void {
    // The stage can come round again whenever the board rests, but the repair must happen once.
    if (this.initStageRunned) return;
    this.initStageRunned = true;
    repairBoard(this);
  }

  /** Stored jobs go on; the player sees the building that has been finished meanwhile. */
  initWorkers(): void {
    // Jobs are resumed before the time is read. Exactly 0 left means that the building is
    // finished; without a builder the comparison fails and nothing scrolls.
    this.workers.run();
    const worker = this.workers.findLeastBusy('Buildable');
    if (worker?.getTimeLeft() === 0) this.scrollToUnit(worker.unit!);
  }

  updateExpedition(): void {
    if (!this.page.isMain()) mirvane.travelBook.onUpdateExpedition(this.getBuildingTime());
  }

  /** Until the next building stands. */
  getBuildingTime(): number | undefined {
    // Undefined when no builder is found. The travel book and the pushes both take their time from
    // here, so they agree.
    return this.workers.findLeastBusy('Buildable')?.getTimeLeft();
  }

  /**
   * The travel book gets the time at once, whereas the push asks getBuildingTime() again at the
   * end of the turn.
   */
  updateBuilt(): void {
    mirvane.travelBook.updateBuilt(this.getBuildingTime());
    this.pushes.updateBuilt();
  }

  // ---- play

  /** Developers merge cells alone: what was dragged stays where it is. */
  merge(cells: readonly Point[], dragged: Unit, target: Unit, isDebug = false): void {
    // The debug flag counts only when the configuration is in debug mode as well; otherwise the
    // merge is an ordinary one.
    merge(this, cells, dragged, target, isDebug && Boolean(mirvane.config.debugMode));
  }

  mergeBonus(target: UnitReference, count: number): MergeBonus {
    return mergeBonus(target, count);
  }

  confirmMerge(
    unit: Unit,
    target: Unit,
    { bonus }: MergeBonus,
    answer: (isConfirmed: boolean) => void,
  ): void {
    // Callers must offer a target that can still be merged: the result is taken from
    // getMergeUnit() without a check.
    confirmMerge(this, unit, { result: target.getMergeUnit()!, amount: bonus }, answer);
  }

  /**
   * Like its neighbours, it forwards to a module of this folder and adds the game, so units need
   * to know no more than the BoardGame interface.
   */
  spawn<T extends UnitReference>(
    units: readonly T[],
    source: Unit | Point | Node,
    options?: GameSpawnOptions,
  ): readonly T[] {
    return spawn(this, units, source, options);
  }

  onUnitAvailable(unit: Unit): void {
    onUnitAvailable(this, unit);
  }

  processFeedable(): void {
    processFeedable(this);
  }

  needToReplaceWithCoins(unit: UnitReference): boolean {
    return needToReplaceWithCoins(this, unit);
  }

  showNoSpaceHint(units: readonly UnitReference[]): void {
    // One unit that covers several cells is enough to ask for a 2x2 place, whatever the count.
    // Three single-cell units show 3 instead.
    const isLarge = units.some((unit) => GetShape(unit).length > 1);
    this.centerHint.create({ text: 'Spawn.nospace', left: isLarge ? '2x2' : units.length });
  }

  /** The building that takes the unit in now. */
  getTargetUnit({ code, stage }: UnitReference): Unit | undefined {
    // Only buildings of the same code that can still be upgraded are candidates, and
    // isUpgradable() is relied on to imply the Upgradable component. The first one that can
    // collect this stage is returned.
    const buildings = this.map.listAvailableUnits((unit) => unit.code === code && unit.isUpgradable());
    return buildings.find((unit) => unit.findComponent('Upgradable')!.canCollect(stage));
  }

  showLargestGroup(request: GroupRequest): void {
    showLargestGroup(this, request);
  }

  findLargestGroup(units: readonly Unit[]): Unit[] {
    return findLargestGroup(this.map, units);
  }

  /** The player has earned the next level, and is paid for it. */
  private levelUp(): void {
    const { meta } = mirvane;
    // Remembered before the window opens, so that finish can tell whether the level has moved
    // meanwhile.
    const level = this.gameLevel.getLevel();
    const advance = (done: () => void) => {
      const finish = () => {
        // Advances only if nobody has done so. If level 7 was earned and it is still 7 at the end,
        // it is advanced here; if it is 8 already, a second step would skip a level.
        if (this.gameLevel.getLevel() === level) this.gameLevel.advanceUnseen(this.level.hash);
        // The fogs are looked at again only when the focus is free, so that this does not happen
        // behind a window.
        meta.whenFreeFocus(() => this.fogs.calcFogStates());
        // Gives the focus back; without it, whatever waits for the focus would be held up.
        done();
      };
      meta.openWindow(finish, () => this.windows.openLevelUp());
    };
    meta.displayIfFree({ focus: 'onLevelUp', control: ['MenuBarGameLevelItem'], action: advance });
  }

  // ---- what the player earns and spends

  addReward(
    type: string,
    value: unknown,
    source?: RewardSource,
    options: RewardFlight & { event?: string } = {},
  ): void {
    const list = new RewardsList({ [type]: value }, { event: options.event ?? EVENTS.EARN.OTHER });
    // The reward is credited before its flight is shown, so the balance does not depend on the
    // animation.
    list.receiveRewards();
    list.collectRewardsAnimation(source, options);
  }

  addRewards(rewards: RewardMap, source: Unit, delay: number): void {
    const list = new RewardsList(rewards);
    list.receiveRewards();
    // The delay concerns the flight only; the rewards have been received by then.
    list.collectRewardsAnimation(source, { delay });
  }

  setWands(amount: number): void {
    // Never falls below zero: taking 5 from 3 leaves 0. The fogs hear of the new amount before the
    // scene does, and the save comes last.
    this.wands = Math.max(0, amount);
    this.fogs.onChangeWandsAmount();
    this.onChangeWandsListener();
    this.storeSave();
  }

  takeWands(amount: number): void {
    logEvent(EVENTS.SPEND_WANDS, { value: amount });
    this.setWands(this.wands - amount);
  }

  /** Answers whether there was enough; else the player is led to the shop. */
  useEnergy(amount: number, source: Unit): boolean {
    const { lives } = mirvane;
    // All or nothing: with too little energy nothing is spent. The shop is shown only if its
    // window is registered, but the answer is false either way.
    if (!lives.canTake(amount)) {
      const shop = placementWindows.LivesShopWindow;
      if (shop) display('buy_energy', [() => shop.open()], ENERGY_CONTROLS);
      return false;
    }
    logEvent(EVENTS.STATS.USE_ENERGY + this.level.episode.slot, { value: amount });
    const spent = lives.spend(amount);
    // The amount really taken may be 0, and then the scene shows no loss although the action is
    // allowed.
    if (spent > 0) this.onSubstractEnergy(spent, source);
    return true;
  }

  calcSpeedUpPrice(milliseconds: number): number {
    return calcSpeedUpPrice(milliseconds);
  }

  /** Nobody has time for what the player has asked for. */
  workersBusyHint(): void {
    workersBusyHint(this);
  }

  showSpeedUp(worker: AssignedWorker, focus = 'SpeedUp'): void {
    const { meta } = mirvane;
    // The interface knows just an AssignedWorker, while the window wants the full Worker, hence
    // the cast.
    const open = () => this.windows.openSpeedUp(worker as Worker);
    meta.displayIfFree({ focus, action: (done) => meta.openWindow(done, open) });
  }

  findLocalPass(): LocalPass | undefined {
    return mirvane.missionManager.findLocalPass()?.logic?.localPass;
  }

  /** Counts stars as long as its icon is there. */
  findClanCup(): string | undefined {
    const { clanCup } = mirvane;
    // The ternary turns a failed condition into undefined, so callers do not get false. Away from
    // the main board there is no cup type.
    return this.page.isMain() && clanCup?.isRunning() && clanCup.hasConnection() ? clanCup.type : undefined;
  }

  // ---- beginning and end

  showUp(done: () => void, silent?: boolean): void {
    this.onShowUp();
    // Silent openings skip the show and report back at once, in the same turn.
    if (silent) done();
    else showUp(this, done);
  }

  onUpdateScroll(): void {
    // Scrolling during loading and the opening is not the player's doing and must not replace the
    // remembered place.
    if (this.initialized && this.showUpFinished) this.map.onUpdateScroll();
  }

  override getInfo(): SavedGame {
    // Wands and expedition are left out when there is nothing to tell, as spreading false adds no
    // keys. start() reads missing wands as 0, so nothing is lost.
    return {
      ...this.parts.save(),
      ...(this.wands > 0 && { wands: this.wands }),
      ...(!this.page.isMain() && { expedition: this.page.id }),
    };
  }

  override storeSave(): void {
    // A request during loading is not dropped: needSave makes start() write once the board is
    // complete.
    if (this.initialized) super.storeSave();
    else this.needSave = true;
  }

  override stop(): void {
    // A second call does nothing, so parts, workers and map are not taken down twice.
    if (this.stopped) return;
    super.stop();
    this.parts.end();
    this.workers.destructor();
    this.map.stop();
    boardViews.info.clear();
    this.level.unload();
    // Another game may have been opened before this one stops; then the reference is no longer its
    // own and must stay.
    if (Game.currentGame === this) Game.currentGame = undefined;
  }
}

/** The running game on a merge board, for what outlives a game. */
export function currentMerge(): Merge | undefined {
  // Undefined also when a game of another kind is running.
  return Game.currentGame instanceof Merge ? Game.currentGame : undefined;
}
