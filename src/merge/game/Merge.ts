import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { ExpeditionPage } from '../../expeditions/travelBook/ExpeditionPage.ts';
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
import { quietAnswers } from '../../map2d/quietAnswers.ts';
import { GetShape } from '../../map2d/shapes.ts';
import { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import type { DecoratorRecord } from '../../map2d/view/Map2dDecorator.ts';
import { Map2dDecorators } from '../../map2d/view/Map2dDecorators.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { MergeAdvice } from '../advice/MergeAdvice.ts';
import { Lives } from '../energy/Lives.ts';
import { EnergyLottery } from '../energy/lottery/EnergyLottery.ts';
import { SpecialEnergyOffer } from '../energy/SpecialEnergyOffer.ts';
import type { GroupRequest } from '../fogs/FogBlock.ts';
import { FogBlockedGround } from '../fogs/FogBlockedGround.ts';
import { Fogs } from '../fogs/Fogs.ts';
import { listLevelUnits } from '../fogs/levelUnits.ts';
import { CenterHint } from '../hints/CenterHint.ts';
import { pointToProducer } from '../hints/pointToProducer.ts';
import { MergeTutorial } from '../lessons/MergeTutorial.ts';
import { type MergeLesson, MergeTutorials } from '../lessons/MergeTutorials.ts';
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
import { onUnitAvailable, processFeedable, updateAvailableUnits } from './availability.ts';
import { GameLevel } from './GameLevel.ts';
import { findLargestGroup, showLargestGroup } from './largestGroup.ts';
import { MergePushes } from './MergePushes.ts';
import { type MergeWindows, withoutWindows } from './MergeWindows.ts';
import { mergeBonus } from './mergeBonus.ts';
import { merge } from './merging.ts';
import { type GameSpawnOptions, needToReplaceWithCoins, spawn } from './spawning.ts';
import { calcSpeedUpPrice } from './speedUpPrice.ts';
import { repairBoard } from './startRepair.ts';

type PlacedUnit = Unit & Point;

const EDUCATION_PAUSE = 500;
const ENERGY_CONTROLS = ['Gold', 'GameLevel', 'Lives', 'Coins'].map((name) => `MenuBar${name}Item`);

/** The player is offered another worker at most so often. */
const WORKERS_WINDOW_INTERVAL = ONE_MINUTE;
/** The player looks at a finished job before he goes on. */
const FINISHED_WORKER_PAUSE = 1500;

/** The game on a merge board. It keeps to the page and the slot that it was opened with. */
export class Merge extends GameBase implements BoardGame {
  readonly page: ExpeditionPage;
  readonly map: Map2d;
  readonly unitSaver: UnitSaver;
  /** Boards that keep nothing have none. */
  readonly pocket: Pocket | undefined;
  /** What opens the fog of this board. */
  wands: number;
  readonly gameLevel = new GameLevel();
  readonly pushingComponent = new PushingComponent();
  readonly orders = new Orders();
  harvested!: Harvested;
  /** From then on changes are saved. */
  initialized = false;
  /** The opening is over: where the player looks is remembered from now on. */
  showUpFinished = false;
  currentLoadingUnitPosition: Point | undefined;
  private isNewGame = false;
  /** When the player was last offered another worker. */
  private workersWindowShown = Number.NEGATIVE_INFINITY;
  /** The board is in order: from now on news are shown. */
  initStageRunned = false;

  readonly customers = quietAnswers().customers;
  /** Only the main board has a collection of the month. */
  readonly season: Season | undefined;
  readonly centerHint = new CenterHint(this);
  readonly advice = new MergeAdvice(this);
  readonly tutorial = new MergeTutorial(this);
  readonly unitStories = new UnitStories(this);
  readonly unitGreeter = new UnitGreeter(this);
  readonly pixelsPlanner = new PixelsPlanner(this);
  readonly quests: Quests;
  readonly monstersPlanner = new MonstersPlanner(this);
  readonly bpPointsPlanner = new BattlePassPointsPlanner(this);
  readonly shipsPlanner = new ShipsPlanner(this);
  readonly barrelPlanner = new BarrelPlanner(this);
  readonly specialOfferPlanner = new SpecialOfferPlanner(this);
  readonly specialEnergyOffer: SpecialEnergyOffer;
  /** Only the main board has it. */
  energyLottery: EnergyLottery | undefined;
  workers!: Workers;
  fogs!: Fogs;
  blockedGrounds!: FogBlockedGround;
  /** Once the board is complete. */
  pushes: MergePushes | undefined;

  /** Where the player is asked and told something. */
  windows: MergeWindows = withoutWindows(this);

  // What the scene shows.
  onShowUp: () => void = () => {};
  /** Milliseconds that the board needs to get to another place. */
  getScrollTotalTime: () => number = () => 0;
  scrollToUnit: (unit: Unit | Point) => void = () => {};
  isScrolling: () => boolean = () => false;
  /** Brings the whole node into sight. */
  makeNodeVisible: (node: Node) => void = () => {};
  onChangeWandsListener: () => void = () => {};
  onSubstractEnergy: (amount: number, source: Unit) => void = () => {};

  private constructor(level: Level, options?: GameOptions) {
    super(level, options);
    const { content = {}, episode } = level;
    this.page = mirvane.travelBook.getCurrentPage();
    const decorators = new Map2dDecorators((content.decorators ?? []) as readonly DecoratorRecord[]);
    this.map = new Map2d(content.map ?? [], { ...(content as Map2dOptions), decorators, slot: episode.slot });
    decorators.start(this.map);
    this.unitSaver = mirvane.unitSavers[episode.slot]!;
    this.pocket = episode.isStorage ? mirvane.pockets[episode.slot] : undefined;
    this.wands = Math.max(0, Number(this.savedGame.wands) || 0);
    this.specialEnergyOffer = new SpecialEnergyOffer(this);
    this.season = this.page.isMain() ? new Season(this) : undefined;
    this.quests = new Quests(this);
  }

  /** Opens a board as the player left it, and makes it the running game. */
  static open(level: Level, options?: GameOptions): Merge {
    level.load();
    const game = new Merge(level, options);
    Game.currentGame = game;
    Map2d.LATEST_MAP = game.map;
    game.start();
    mirvane.offerManager.refreshAll();
    return game;
  }

  private start(): void {
    const { episode } = this.level;
    this.counter.turnOn();
    this.userStatus.start();
    const units = episode.isStorage ? this.discardUnits(this.unitSaver.loadMap()) : [];
    const { isNewGame } = this;
    if (isNewGame) this.pocket?.clear();
    const isSeasonOver = this.season?.load(isNewGame ? undefined : this.savedGame.season) === false;
    this.pocket?.validate(this.page.id);
    Lives.Switch(episode.slot, isNewGame);
    this.gameLevel.onLevelUp = () => this.levelUp();
    this.gameLevel.start();
    this.harvested = Harvested.create(episode.slot, isNewGame);
    this.workers = Workers.create(this, isNewGame);
    this.orders.start(this.harvested);
    this.fogs = Fogs.create(this, isNewGame);
    if (episode.isStorage) {
      for (const unit of units.sort((a, b) => compareForLoading(a.data, b.data))) this.loadUnit(unit);
      this.currentLoadingUnitPosition = undefined;
      this.loadStaticUnits();
    } else this.insertDefaults();
    this.fogs.calcFogStates();
    this.blockedGrounds = new FogBlockedGround(this);
    this.blockedGrounds.updateBlockedGrounds();
    if (episode.isStorage) this.removeUnitsInFog();
    this.placeCamera();
    this.advice.start();
    this.tutorial.start();
    this.unitStories.start();
    this.centerHint.onProducerHint = () => pointToProducer(this);
    this.unitGreeter.start();
    this.pixelsPlanner.start(isNewGame);
    this.quests.start(isNewGame);
    this.monstersPlanner.start();
    this.bpPointsPlanner.removeWrongPoints();
    this.shipsPlanner.start();
    this.barrelPlanner.start();
    this.specialOfferPlanner.start(isNewGame);
    this.registerStages();
    if (this.page.isMain()) this.energyLottery = new EnergyLottery(this, this.savedGame.lottery);
    this.initialized = true;
    this.energyLottery?.update();
    this.pushes = new MergePushes(this).start();
    this.counter.setTimeout(() => updateAvailableUnits(this), 0);
    if (isNewGame || isSeasonOver) this.storeSave();
    if (isNewGame) this.unitSaver.saveKickOuts([]);
  }

  // ---- what was stored

  /** Units of another expedition, or of a game that hardly began, go. */
  private discardUnits(units: StoredUnit[]): StoredUnit[] {
    const { page, savedGame, unitSaver } = this;
    const isOwn = ({ data }: StoredUnit) =>
      data.code === 'unknown' || this.level.episode.families.has(data.code);
    const isOrderMaker = ({ data }: StoredUnit) =>
      !!mirvane.families.getStage(data.code, data.stage)?.makesorder;
    if (page.isMain()) this.isNewGame = mirvane.user.level < 2 && !units.some(isOrderMaker);
    // A damaged record names no expedition; where units of this page stand, the game goes on.
    else if (savedGame.expedition === undefined) this.isNewGame = !units.some(isOwn);
    else this.isNewGame = savedGame.expedition !== page.id;
    const kept = this.isNewGame ? [] : units.filter(isOwn);
    for (const unit of units) if (!kept.includes(unit)) unitSaver.remove(unit.x, unit.y);
    if (this.isNewGame) {
      this.wands = 0;
      if (page.isMain()) mirvane.unitsLibrary.reset();
    }
    return kept;
  }

  /** A unit that cannot be made keeps its record, and costs nobody else his place. */
  loadUnit({ x, y, data }: StoredUnit): void {
    this.currentLoadingUnitPosition = { x, y };
    try {
      this.map.onAdd(LAYER_UNITS, x, y, this.put(data, { x, y }));
    } catch (error) {
      throwAsync(error);
    }
  }

  /** Makes a unit on a cell that is free for it. */
  put(record: UnitRecord, { x, y }: Point): PlacedUnit {
    const unit = new Unit(record, this);
    unit.setPosition(x, y);
    return unit as PlacedUnit;
  }

  /** Ornaments are never stored. */
  private loadStaticUnits(): void {
    const { map } = this;
    for (const record of listLevelUnits(this.fogs.fakeUnits)) {
      if (record.code !== 'decorator' || map.getFog(record.x, record.y)) continue;
      const other = map.getUnitWithHead(record.x, record.y);
      const slot = other && map.findEmptySlot(record.x, record.y, other);
      if (slot) other.move(slot.x, slot.y);
      const unit = this.put(record, record);
      map.onAdd(LAYER_UNITS, unit.x, unit.y, unit);
      unit.findComponent('MultiCell')?.restore();
    }
  }

  /** Boards that keep nothing show the units of their level. */
  private insertDefaults(): void {
    for (const record of listLevelUnits(this.fogs.fakeUnits))
      if (!this.map.getFog(record.x, record.y)) this.put(record, record);
  }

  private placeCamera(): void {
    const { map, isNewGame } = this;
    if (map.scrollCell && !isNewGame) return;
    map.scrollCell = map.regions.fog0?.head;
    map.zoom = undefined;
  }

  // ---- what happens whenever nothing else does

  private registerStages(): void {
    const { counter } = this;
    counter.registerStage(0, () => this.initStage());
    counter.registerStage(5, () => this.education());
    counter.registerStage(6, () => this.userStatus.reportUserAction());
    counter.registerStage(10, () => this.quests.finish());
    counter.registerStage(20, () => this.gameLevel.checkLevelUp());
    counter.registerStage(21, () => this.monstersPlanner.processFresh());
    counter.registerStage(22, () => this.unitStories.processFresh());
    counter.registerStage(30, () => this.tutorial.processFresh());
    counter.registerStage(40, () => this.quests.processFresh());
    counter.registerStage(41, () => this.fogs.calcFogStatesStage());
    counter.registerStage(42, () => this.specialOfferPlanner.spawnPending());
    counter.registerStage(45, () => this.season?.processFresh());
    counter.registerStage(47, () => this.unitGreeter.processFresh());
    counter.registerStage(50, () => this.tutorial.nextStep());
  }

  private initStage(): void {
    if (this.initStageRunned) return;
    this.initStageRunned = true;
    repairBoard(this);
  }

  /** The first blocks open by themselves, with the first lesson between them. */
  private education(): void {
    const { fogs, page, tutorial } = this;
    const open = (key: string) => (next: () => void) => {
      if (fogs.getBlockById(key)?.open()) this.setTimeout(next, EDUCATION_PAUSE);
      else next();
    };
    const teach = (lesson: MergeLesson | undefined) => (next: () => void) => {
      if (lesson) tutorial.showTutorial(lesson, next);
      else next();
    };
    const calcFogs = (next: () => void) => {
      fogs.calcFogStates();
      next();
    };
    const isMain = page.isMain();
    if ((isMain ? ['fog0', 'fog1'] : ['fog0']).every((key) => fogs.isOpened(key))) return;
    const { dwarf } = MergeTutorials;
    const hasDwarf = mirvane.unitsLibrary.isHeroAvailable('dwarf');
    mirvane.meta.display({
      focus: 'Education',
      actions: isMain
        ? [open('fog0'), teach(hasDwarf ? undefined : dwarf), open('fog1')]
        : [open('fog0'), teach(page.board.lesson), calcFogs],
    });
  }

  /** Fog has closed again over units of the player. */
  private removeUnitsInFog(): void {
    const { map } = this;
    const units = map.listAvailableUnits(({ head, x, y }) => !head && !!map.getFog(x!, y!));
    const kept = units.filter((unit) => unit.isMovable() && !unit.getData().important);
    this.pocket?.addUnits(kept.map(({ code, stage }) => ({ code, stage })));
    for (const unit of units) if (unit.code !== 'unknown' && !unit.isGrounded()) unit.remove(true);
  }

  /** Stored jobs go on; the player sees the building that has been finished meanwhile. */
  initWorkers(): void {
    this.workers.run();
    const worker = this.workers.findLeastBusy('Buildable');
    if (worker?.getTimeLeft() === 0) this.scrollToUnit(worker.unit!);
  }

  updateExpedition(): void {
    if (!this.page.isMain()) mirvane.travelBook.onUpdateExpedition(this.getBuildingTime());
  }

  /** Until the next building stands. */
  getBuildingTime(): number | undefined {
    return this.workers.findLeastBusy('Buildable')?.getTimeLeft();
  }

  updateBuilt(): void {
    mirvane.travelBook.updateBuilt(this.getBuildingTime());
    this.pushes?.updateBuilt();
  }

  // ---- play

  merge(cells: readonly Point[], dragged: Unit, target: Unit): void {
    merge(this, cells, dragged, target);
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
    const { meta } = mirvane;
    if (meta.isFocused()) {
      answer(false);
      return;
    }
    let isConfirmed = false;
    const open = () =>
      this.windows.openConfirmMerge(unit, target.getMergeUnit()!, bonus, (isAgreed) => {
        isConfirmed = isAgreed;
      });
    const ask = (done: () => void) => {
      const finish = () => {
        answer(isConfirmed);
        done();
      };
      meta.openWindow(finish, open);
    };
    meta.display({ focus: 'ConfirmMergeWindow', action: ask });
  }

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
    const isLarge = units.some((unit) => GetShape(unit).length > 1);
    this.centerHint.create({ text: 'Spawn.nospace', left: isLarge ? '2x2' : units.length });
  }

  /** The building that takes the unit in now. */
  getTargetUnit({ code, stage }: UnitReference): Unit | undefined {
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
    const advance = (done: () => void) => {
      const finish = () => {
        meta.whenFreeFocus(() => this.fogs.calcFogStates());
        done();
      };
      meta.openWindow(finish, () => this.windows.openLevelUp());
    };
    meta.display({ focus: 'onLevelUp', control: ['MenuBarGameLevelItem'], action: advance });
  }

  // ---- what the player earns and spends

  addReward(
    type: string,
    value: unknown,
    source?: RewardSource,
    options: RewardFlight & { event?: string } = {},
  ): void {
    const list = new RewardsList({ [type]: value }, { event: options.event ?? EVENTS.EARN.OTHER });
    list.receiveRewards();
    list.collectRewardsAnimation(source, options);
  }

  addRewards(rewards: RewardMap, source: Unit, delay: number): void {
    const list = new RewardsList(rewards);
    list.receiveRewards();
    list.collectRewardsAnimation(source, { delay });
  }

  setWands(amount: number): void {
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
    if (!lives.canTake(amount)) {
      const shop = placementWindows.LivesShopWindow;
      if (shop) display('buy_energy', [() => shop.open()], ENERGY_CONTROLS);
      return false;
    }
    logEvent(EVENTS.STATS.USE_ENERGY + this.level.episode.slot, { value: amount });
    const spent = lives.spend(amount);
    if (spent > 0) this.onSubstractEnergy(spent, source);
    return true;
  }

  calcSpeedUpPrice(milliseconds: number): number {
    return calcSpeedUpPrice(milliseconds);
  }

  /** Nobody has time for what the player has asked for. */
  workersBusyHint(): void {
    const { workers } = this;
    const now = host.now();
    if (workers.isBonusWorkerBuyed() || now - this.workersWindowShown < WORKERS_WINDOW_INTERVAL) {
      this.centerHint.create({ text: 'Workers.busy' });
      const busy = workers.findLeastBusy()?.unit;
      if (busy) {
        this.scrollToUnit(busy);
        this.map.onAddTarget(busy.x!, busy.y!);
      }
      return;
    }
    const { meta } = mirvane;
    meta.display({
      focus: 'BonusWorkerWindow',
      control: ['MenuBarGoldItem', 'MenuBarWorkersItem'],
      action: (done) => {
        this.workersWindowShown = now;
        meta.openWindow(done, () => placementWindows.BonusWorkerWindow?.open());
      },
    });
  }

  showSpeedUp(worker: AssignedWorker, focus = 'SpeedUp'): void {
    const { meta } = mirvane;
    const open = () => this.windows.openSpeedUp(worker as Worker);
    meta.display({ focus, action: (done) => meta.openWindow(done, open) });
  }

  findLocalPass(): LocalPass | undefined {
    return mirvane.missionManager.findLocalPass()?.logic?.localPass;
  }

  findClanCup(): undefined {}

  // ---- beginning and end

  showUp(done: () => void, silent?: boolean): void {
    this.onShowUp();
    if (silent) {
      done();
      return;
    }
    this.counter.inc();
    const wait = (next: () => void) => this.counter.setTimeout(next, 1000);
    const finish = () => {
      this.showUpFinished = true;
      this.onUpdateScroll();
      this.counter.dec();
      done();
    };
    mirvane.meta.compound(finish, [wait, (next) => this.showFinishedWorker(next)]);
  }

  /** A job that was done while the page was closed ends before the player's eyes. */
  private showFinishedWorker(next: () => void): void {
    const worker = this.workers.findLeastBusy();
    if (worker?.getTimeLeft() !== 0) {
      next();
      return;
    }
    mirvane.meta.showControlsWhileFocused(['MenuBarGameLevelItem', 'MenuBarCoinsItem']);
    this.scrollToUnit(worker.unit!);
    this.counter.setTimeout(next, FINISHED_WORKER_PAUSE);
  }

  onUpdateScroll(): void {
    if (this.initialized && this.showUpFinished) this.map.onUpdateScroll();
  }

  override getInfo(): SavedGame {
    const season = this.season?.save();
    return {
      ...(season !== undefined && { season }),
      ...(this.energyLottery && { lottery: this.energyLottery.save() }),
      ...(this.wands > 0 && { wands: this.wands }),
      ...(!this.page.isMain() && { expedition: this.page.id }),
    };
  }

  override storeSave(): void {
    if (this.initialized) super.storeSave();
  }

  override stop(): void {
    if (this.stopped) return;
    super.stop();
    this.gameLevel.destructor();
    this.workers.destructor();
    this.tutorial.destructor();
    this.unitStories.destructor();
    this.unitGreeter.destructor();
    this.quests.destructor();
    this.advice.destructor();
    this.pixelsPlanner.destructor();
    this.monstersPlanner.destructor();
    this.barrelPlanner.destructor();
    this.specialOfferPlanner.destructor();
    this.energyLottery?.destructor();
    this.centerHint.destructor();
    this.orders.destructor();
    this.pushingComponent.destructor();
    this.map.stop();
    boardViews.info.clear();
    this.level.unload();
    if (Game.currentGame === this) Game.currentGame = undefined;
  }
}

/** The running game on a merge board, for what outlives a game. */
export function currentMerge(): Merge | undefined {
  return Game.currentGame instanceof Merge ? Game.currentGame : undefined;
}

/** Heroes first, then by family and stage, the lowest first. */
export function compareForLoading(a: UnitReference, b: UnitReference): number {
  const heroType = mirvane.unitsLibrary.getHeroType();
  const rank = ({ code }: UnitReference) => (mirvane.families.get(code)?.type === heroType ? 0 : 1);
  return rank(a) - rank(b) || a.code.localeCompare(b.code) || a.stage - b.stage;
}
