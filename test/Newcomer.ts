import { vi } from 'vitest';
import type { BoardSource } from '../content/boards/BoardSource.ts';
import * as quests from '../content/data/quests.ts';
import * as stories from '../content/data/unitStories.ts';
import { compileBoard, type Level } from '../scripts/content/boards.ts';
import { importAll } from '../scripts/content/files.ts';
import { fetchLateScripts } from '../src/boot/resources/lateScripts.ts';
import type { Point } from '../src/engine/geometry.ts';
import { ONE_HOUR, ONE_MINUTE } from '../src/engine/util/intervals.ts';
import type { DailyTaskName } from '../src/features/missions/dailyTasks/DailyTasksConfig.ts';
import { TABS, type Tab } from '../src/features/shop/shopTabs.ts';
import { Random } from '../src/framework/core/Random.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import { BaseWindow } from '../src/framework/ui/windows/BaseWindow.ts';
import { CLICK_UNIT, gameEvent } from '../src/map2d/gameEvents.ts';
import type { Unit } from '../src/map2d/Unit.ts';
import { GetKey } from '../src/map2d/unitKeys.ts';
import type { AdviceMove } from '../src/merge/advice/AdviceMove.ts';
import type { Customer } from '../src/merge/components/Customer.ts';
import { FOOD } from '../src/merge/components/food.ts';
import type { FogBlock } from '../src/merge/fogs/FogBlock.ts';
import type { Merge } from '../src/merge/game/Merge.ts';
import type { Pixel } from '../src/merge/pixels/Pixel.ts';
import { mirvane } from '../src/mirvane.ts';
import { Families } from '../src/units/families/Families.ts';
import type { PageId } from '../src/units/families/Family.ts';
import type { UnitReference } from '../src/units/families/StageRecord.ts';
import { provideData } from './bundleData.ts';
import { seededChance } from './chance.ts';
import { pressFirstButton } from './pressFirstButton.ts';
import { TestPlayer } from './TestPlayer.ts';

/** Milliseconds from one move to the next, for a window, and for a line of a dialogue. */
const THINKING = 3000;
const WINDOW = 4000;
const LINE = 3000;
/** Of higher stages there are so few that three are enough. */
const PATIENT_UP_TO = 6;
/** Of so many last stages, none waits when the next fog asks for the family. */
const GROWING_UP = 5;
/** With so much left he has run out of sources. */
const ENERGY_TO_SPARE = 20;
const LONG_JOB = 5 * ONE_MINUTE;
/** With so much he works for what nobody has asked for yet. */
const ENERGY_TO_WASTE = 60;
/** For another one of the same, which he need not look for. */
const AGAIN = 1000;
/** Of higher stages than this, a pair is worth a magic crystal. */
const BEST_WITHOUT_MAGIC = 5;
/** From this level on he knows his way. */
const LEVEL_AT_HOME = 5;
export const LEVEL_OF_TRAVELLERS = 7;
/** Cells that he leaves free for what they hold. */
const ROOM_FOR_CHESTS = 30;
/** And for his hands. */
const ROOM_TO_MOVE = 15;
/** Fewer are too few to wait for more of a kind. */
const ROOM_FOR_MERGES = 50;
const BETWEEN_SMALL_QUESTS = ONE_HOUR;
const SIDES = [
  [1, 0],
  [0, 1],
  [-1, 0],
  [0, -1],
] as const;

/** For a task of the day: on what he spends his energy first, and in which shop his coins. */
const PLANS: Partial<Record<DailyTaskName, { work?: string; shop?: Tab }>> = {
  CREATE_SOURCE: { work: 'generator' },
  BUILD: { work: 'source', shop: TABS.UNITS_RESOURCE },
  USE_UP_INSTANT_WORKER: { work: 'source', shop: TABS.UNITS_RESOURCE },
  GROW_PLANT: { shop: TABS.UNITS_FRUIT },
};

// He has no frames to wait in for scripts that come late.
await fetchLateScripts();
provideData(quests, stories);

const drawn = (await importAll('boards')).flatMap(({ exports }) => (exports.boards ?? []) as BoardSource[]);
const levels = new Map<PageId, Level>();

export function readBoard(page: PageId): Level {
  const known = levels.get(page);
  if (known) return known;
  const source = drawn.find((board) => (board.page ?? 'main') === page)!;
  const families = new Families();
  families.initialize();
  // He sees no pictures.
  const level = { ...compileBoard(source, families, []), decorators: [] };
  levels.set(page, level);
  return level;
}

/** There is only one hero, however many pieces he is made of. */
function isLastHeroItem(unit: Unit): boolean {
  return !!unit.getData().heroitem && unit.getMergeUnit()!.stage === unit.getFamily().units.length - 1;
}

/** How many of the unit these guests ask for. */
const countWanted = (guests: readonly Customer[], unit: UnitReference) =>
  guests
    .flatMap(({ recipe }) => recipe!.ingredients)
    .reduce((sum, wish) => sum + (GetKey(wish.unit) === GetKey(unit) ? wish.amount : 0), 0);

/** Whether it will soon be the one whom the next fog asks for. */
const isAlmostGrown = ({ code, stage }: Unit, guards: readonly string[]) =>
  guards.includes(code) && stage > mirvane.families.get(code)!.units.length - GROWING_UP;

const isFood = ({ code }: Unit) => FOOD.some((food) => food.code === code);

const isChest = ({ code, stage }: UnitReference) => !!mirvane.families.getStage(code, stage)?.chest;

/**
 * Somebody who opens the game for the first time: he does what lessons and quests ask for, and otherwise whatever he
 * can, in an order of his own. He spends no gold.
 */
export class Newcomer {
  /** How long he has had nothing to do at worst, in milliseconds. */
  longestWait = 0;
  /** The quests that he has reached, in their order. */
  readonly reached: string[] = [];
  /** What he has set himself for today. */
  task: DailyTaskName | undefined;
  private readonly player: TestPlayer;
  private readonly chance: () => number;
  private start: number;
  /** How long he has had nothing to do by now. */
  wait = 0;
  /** What he still has to read, in milliseconds. */
  private reading = 0;
  private reachedBeforeFog = 0;
  private flying: Pixel[] = [];
  /** Those whose windows are open. */
  private guests: Customer[] = [];
  private lastSmallQuests = 0;
  /** What he has still to look at, the last one first. */
  private round: Unit[] = [];
  private beginsLongJobs = false;

  constructor(
    seed: number,
    /** He lifts the next fog only after he has reached a quest without it. The page is the board that he plays. */
    private readonly options: { isPatient?: boolean; page?: PageId; onOpen?: () => void } = {},
  ) {
    const { page = 'main' } = options;
    const level = readBoard(page);
    this.chance = seededChance(seed);
    this.player = new TestPlayer({ rows: level.map, content: { ...level }, page });
    this.player.clock.random = seededChance(seed);
    Random.seed(seed);
    // Whoever travels has seen something of the world.
    if (page !== 'main') mirvane.user.level = LEVEL_OF_TRAVELLERS;
    // Nobody trades before he has looked round.
    this.player.onReopen = ({ windows }) => {
      windows.openCustomers = () => {};
      options.onOpen?.();
    };
    this.start = this.player.clock.now();
    this.watch();
  }

  get game(): Merge {
    return this.player.game;
  }

  get minutes(): number {
    return (this.player.clock.now() - this.start) / ONE_MINUTE;
  }

  /** He looks at every window and listens to every line. */
  private watch(): void {
    const { game } = this;
    const { openLevelUp } = game.windows;
    const read = (milliseconds: number) => {
      this.reading += milliseconds;
    };
    vi.spyOn(BaseWindow.prototype, 'open').mockImplementation(function (this: BaseWindow) {
      read(WINDOW);
      return this;
    });
    game.windows.openStartQuest = () => read(WINDOW);
    game.windows.openFinishQuest = ({ id }) => {
      read(WINDOW);
      this.reached.push(id);
    };
    game.windows.openLevelUp = () => {
      read(WINDOW);
      openLevelUp();
    };
    this.flying = [];
    this.guests = [];
    // What a lesson gives him is free.
    game.windows.openRefillTank = (tank) => {
      if (game.tutorial.isActive()) tank.refill();
    };
    game.windows.openCustomers = (guest) => {
      read(WINDOW);
      this.guests.push(guest!);
    };
    game.pixelsPlanner.onCreatePixel = (pixel) => {
      pixel.onAnimateCollect = () => ({ source: game.map.getMapCenterCell(), fromNode: true });
      pixel.setFlying(true);
      this.flying.push(pixel);
    };
    // He takes what is free, and has no eyes for the rest.
    mirvane.unitsShop.openWindow = ({ tab }) => {
      read(WINDOW);
      const shop = mirvane.unitsShop.getTab(tab);
      shop.setFreshShown();
      const product = shop.getFreeProduct();
      if (product) shop.buy(product, 1);
      mirvane.unitsShop.cart.processCartUnits();
    };
    game.unitStories.onTell = (dialogue, _units, done) => {
      read(LINE * [dialogue].flat().length);
      done();
    };
  }

  reopen(pause?: number, records?: Record<string, string>): void {
    if (pause && !records) this.leaveJobs();
    this.player.reopen(pause, records);
    this.round = [];
    this.wait = 0;
    this.watch();
  }

  /** His journey begins at that time, with the records of somebody at home. */
  travel(time: number, records: Record<string, string>): void {
    this.reopen(time - this.player.clock.now(), records);
    this.start = this.player.clock.now();
  }

  /** What takes long is built while he is away: first what somebody waits for, then the best. */
  private leaveJobs(): void {
    const { map, workers } = this.game;
    const missing = this.listMissing();
    const isAwaited = (site: Unit) =>
      Number(missing.some(({ code, stage }) => site.code === code && site.stage <= stage));
    const sites = map.listAvailableUnits((unit) => !unit.head && !unit.isBuilt());
    for (const site of sites.sort((a, b) => isAwaited(b) - isAwaited(a) || b.stage - a.stage))
      if (workers.findFree() && !workers.findAssigned(site)) pressFirstButton(site);
  }

  /** The next one finds nothing of him. */
  leave(): void {
    this.game.stop();
    DataLoader.flushAll();
  }

  /** Makes a move if there is one, and sees what comes of it. */
  play(): void {
    this.act();
    this.rest(THINKING);
    const { reading } = this;
    this.reading = 0;
    this.rest(reading);
  }

  act(): void {
    this.wait = this.move() ? 0 : this.wait + THINKING;
    this.longestWait = Math.max(this.longestWait, this.wait);
  }

  rest(milliseconds: number): void {
    this.player.clock.advance(milliseconds);
  }

  private move(): boolean {
    const { advice, tutorial } = this.game;
    if (this.trade()) return true;
    if (tutorial.isActive()) return this.follow(advice.findMove());
    if (mirvane.meta.isFocused()) return true;
    this.hearOfSmallQuests();
    this.takePoints();
    return this.catchPixel() || this.liftFog() || (this.isAtHome ? this.makeRound() : this.useUnits());
  }

  private get isAtHome(): boolean {
    return mirvane.user.level >= LEVEL_AT_HOME;
  }

  /** As the scheduled features bring them. */
  private hearOfSmallQuests(): void {
    const { quests } = this.game;
    const now = this.player.clock.now();
    if (now < this.lastSmallQuests + BETWEEN_SMALL_QUESTS || !quests.isRepeatedQuestsAvailable()) return;
    this.lastSmallQuests = now;
    quests.runRepeatedQuests();
  }

  private trade(): boolean {
    const guest = this.guests.shift();
    if (!guest || !this.canTrade(guest)) return false;
    guest.exchange();
    return true;
  }

  /** Those who go on to their next stage when they have got everything. */
  private listMachines(): Customer[] {
    return this.game.customers.listActive().filter(({ unit }) => unit.findComponent('Climbable'));
  }

  /**
   * Machines come first: what they wait for, or may like later, is nothing for those who trade without end, unless these
   * make the parts that are missing.
   */
  private canTrade(guest: Customer): boolean {
    const { map, page } = this.game;
    const { recipe } = guest;
    if (!recipe?.isReady() || guest.calcRequiredSpace() > map.countEmptySlots()) return false;
    const machines = this.listMachines();
    if (machines.includes(guest) || machines.length === 0) return true;
    const missing = machines
      .flatMap((machine) => machine.recipe!.ingredients)
      .filter((wish) => !wish.isReady())
      .map(({ unit }) => GetKey(unit));
    const makesParts = recipe.getOrder().some(({ unit }) => missing.includes(GetKey(unit)));
    return (
      makesParts ||
      recipe.ingredients.every(
        (wish) =>
          mirvane.families.get(wish.unit.code)!.type !== page.board.guests?.order &&
          wish.getCurrentAmount() >= wish.amount + countWanted(machines, wish.unit),
      )
    );
  }

  private catchPixel(): boolean {
    const pixel = this.flying.shift();
    pixel?.collect();
    return pixel !== undefined;
  }

  /** Does what a lesson shows. */
  private follow({ cells = [], mergeCluster, fogView }: AdviceMove = {}): boolean {
    const [units = []] = [mergeCluster ?? cells].map((list) =>
      list.map(({ x, y }) => this.player.unitAt(x, y)),
    );
    if (fogView) return this.liftFog();
    if (mergeCluster) return this.bringTogether(units);
    const [unit] = units;
    const isUsed = !!unit && (this.use(unit) || (!!unit.findComponent('Tank') && unit.handleClick()));
    if (isUsed) gameEvent(CLICK_UNIT, { affected: unit });
    return isUsed;
  }

  /** For the pass. A unit that carries some is touched for them first, and dragged with the next touch. */
  private takePoints(): void {
    for (const unit of this.game.map.listAvailableUnits(({ points }) => !!points)) {
      unit.onTouchBeginEvent();
      this.reading += AGAIN;
    }
  }

  private liftFog(): boolean {
    const { fogs, quests: running } = this.game;
    const isAskedFor = running.quests.some(({ type }) => type === 'openfog');
    const mayOpen = !this.options.isPatient || isAskedFor || this.reached.length > this.reachedBeforeFog;
    const block = this.isAtHome ? this.findNextFog() : fogs.findFogReadyToOpen();
    if (!mayOpen || !block?.open()) return false;
    this.reachedBeforeFog = this.reached.length;
    return true;
  }

  /** He saves his wands for what leads on. */
  private findNextFog(): FogBlock | undefined {
    const { fogs, page } = this.game;
    const parents = Object.values(page.board.fog).map(({ money, parentFogId }) => !money && parentFogId);
    const ready = [...fogs.blocks.values()].filter(
      (block) => block.isAvailable() && !block.isMoney() && block.isReady(),
    );
    return ready.find(({ id }) => parents.includes(id)) ?? ready[0];
  }

  /** What quests ask for comes first. */
  private useUnits(): boolean {
    const { map, quests: running } = this.game;
    const units = map.listAvailableUnits(({ head }) => !head);
    const wanted = new Set(running.quests.map(({ unit }) => unit?.code));
    const order = new Map(units.map((unit) => [unit, this.chance() - (wanted.has(unit.code) ? 1 : 0)]));
    return [...units]
      .sort((a, b) => order.get(a)! - order.get(b)!)
      .some((unit) => this.deliver(unit) || this.merge(unit, units) || this.use(unit));
  }

  // ---- once he knows his way

  private get plan() {
    return (this.task && PLANS[this.task]) ?? {};
  }

  /** He takes all that there is before he merges it: more at once give more. */
  private makeRound(): boolean {
    const isFull = this.game.map.countEmptySlots() < ROOM_TO_MOVE;
    return (
      (isFull && this.tidyUp()) ||
      this.goOn() ||
      this.tidyUp() ||
      this.turnWheel() ||
      this.goShopping() ||
      this.beginRound(false) ||
      this.beginRound(true) ||
      this.pleaseGuests()
    );
  }

  /** Long jobs come last: he needs his workers as long as there is something else to do. */
  private beginRound(beginsLongJobs: boolean): boolean {
    this.beginsLongJobs = beginsLongJobs;
    const { work } = this.plan;
    const units = this.game.map.listAvailableUnits(({ head }) => !head);
    const guards = this.listGuards();
    const rank = (unit: Unit) => {
      if (!unit.isBuilt() && isAlmostGrown(unit, guards)) return unit.stage + 1;
      return unit.getType() === work || isFood(unit) ? 1 : 0;
    };
    const order = new Map(units.map((unit) => [unit, this.chance() - rank(unit)]));
    this.round = units.sort((a, b) => order.get(b)! - order.get(a)!);
    return this.goOn();
  }

  /** To the next unit that has something to give. */
  private goOn(): boolean {
    for (let unit = this.round.pop(); unit; unit = this.round.pop())
      if (unit.isOnBoard() && (this.deliver(unit) || this.use(unit))) return true;
    return false;
  }

  /** The one that gives energy for nothing. */
  private turnWheel(): boolean {
    const { energyLottery: wheel } = this.game;
    if (!wheel?.isReady()) return false;
    wheel.start();
    wheel.play();
    wheel.onAnimationFinished();
    this.reading += WINDOW;
    return true;
  }

  /** Before somebody waits in vain, less is enough, and coins buy what cannot be found. */
  private pleaseGuests(): boolean {
    const missing = this.listMissing();
    if (missing.length === 0) return false;
    const isMissing = (unit: UnitReference) =>
      missing.some(({ code, stage }) => GetKey(unit) === GetKey({ code, stage }));
    return this.tidyUp(true) || this.goShopping(isMissing);
  }

  /** What all guests together ask for beyond what there is. */
  private listMissing(): UnitReference[] {
    const { customers } = this.game;
    const wishes = customers.listActive().flatMap(({ recipe }) => recipe!.ingredients);
    return wishes
      .filter((wish) => countWanted(customers.listActive(), wish.unit) > wish.getCurrentAmount())
      .map(({ unit }) => unit);
  }

  /** Whatever is free, and chests for his coins. */
  private goShopping(isWanted = isChest): boolean {
    const { unitsShop, user } = mirvane;
    if (this.game.map.countEmptySlots() < ROOM_FOR_CHESTS) return false;
    const isFirst = ({ tab }: { tab: Tab }) => Number(tab === this.plan.shop);
    for (const { tab } of unitsShop.getAvailableShops().sort((a, b) => isFirst(b) - isFirst(a))) {
      const shop = unitsShop.getTab(tab);
      const product =
        shop.getFreeProduct() ??
        shop
          .generateProducts()
          .find(
            ({ currency, price = 0, left, unit }) =>
              left > 0 && currency === 'coins' && isWanted(unit) && user.canTakeSoft(price),
          );
      if (!product || (product.price && !user.spendSoft('test', product.price))) continue;
      shop.buy(product, 1);
      unitsShop.cart.processCartUnits();
      return true;
    }
    return false;
  }

  /** Five of a kind give two of the next; when there is no room left, or a guest waits, he is content with one for three. */
  private tidyUp(isAwaited = false): boolean {
    const { map } = this.game;
    const kinds = new Map<string, Unit[]>();
    // Buildings stay where they are.
    for (const unit of map.listAvailableUnits((unit) => !unit.head && !unit.isMultiCell())) {
      if (!unit.isMovable() || unit.isMagicCrystal() || !unit.isMergeable(unit)) continue;
      const kind = kinds.get(unit.getKey());
      if (kind) kind.push(unit);
      else kinds.set(unit.getKey(), [unit]);
    }
    // What machines wait for stays as it is.
    const machines = this.listMachines();
    for (const kind of kinds.values()) kind.splice(0, countWanted(machines, kind[0]!));
    const isFull = map.countEmptySlots() < ROOM_FOR_MERGES;
    const guards = this.listGuards();
    const needsSources = mirvane.lives.amount >= ENERGY_TO_SPARE;
    const isWanted = (unit: Unit) =>
      unit.stage > PATIENT_UP_TO ||
      isAlmostGrown(unit, guards) ||
      isLastHeroItem(unit) ||
      (needsSources && unit.getType() === 'source');
    const isEnough = ({ length, 0: unit }: Unit[]) =>
      length >= 5 || (length >= 3 && (isFull || isAwaited || isWanted(unit!)));
    return (
      [...kinds.values()].some((kind) => isEnough(kind) && this.gather(kind)) ||
      this.useMagic([...kinds.values()])
    );
  }

  /** A magic crystal stands for the third one of the best pair. */
  private useMagic(kinds: readonly Unit[][]): boolean {
    const [crystal] = this.game.map.listAvailableUnits((unit) => unit.isMagicCrystal());
    if (!crystal) return false;
    const best = kinds.reduce<Unit[]>(
      (last, kind) =>
        kind.length > 1 && kind[0]!.stage > (last[0]?.stage ?? BEST_WITHOUT_MAGIC) ? kind : last,
      [],
    );
    return best.length > 1 && this.bringTogether([...best.slice(0, 2), crystal]);
  }

  /** Puts all of a kind side by side, and drops the last one onto the others. */
  gather(group: readonly Unit[]): boolean {
    const { map } = this.game;
    const [unit] = group as [Unit];
    const piles = group.map(({ x, y }) => map.bfs(x!, y!, (cx, cy) => map.compareMergeable(unit, cx, cy)));
    const pile = [...piles.reduce((best, other) => (other.length > best.length ? other : best))];
    const loose = group.filter((other) => !pile.some(({ x, y }) => x === other.x && y === other.y));
    const last = loose.pop() ?? map.getUnit(pile.at(-1)!.x, pile.pop()!.y)!;
    for (const next of loose) {
      const beside = pile.flatMap(({ x, y }) => SIDES.map(([dx, dy]) => ({ x: x + dx, y: y + dy })));
      const free = beside.find(({ x, y }) => map.isEmpty(x, y));
      if (!free) break;
      this.player.drag(next, free.x, free.y);
      pile.push(free);
      this.reading += AGAIN;
    }
    if (pile.length < 2) return this.bringTogether(group);
    this.player.drag(last, pile[0]!.x, pile[0]!.y);
    return true;
  }

  // ---- what he does with a unit

  /** Castles take in the last pieces of their material, which fly there at a touch. */
  private deliver(unit: Unit): boolean {
    if (!unit.getData().resourceCollectible || !unit.isMovable() || !unit.isBuilt()) return false;
    const [site] = this.game.map.listAvailableUnits(
      (other) => other.code === unit.code && other.isUpgradable(),
    );
    const isWanted = site?.findComponent('Upgradable')?.canCollect(unit.stage);
    return !!isWanted && (unit.onTouchBeginEvent() || unit.handleClick());
  }

  private merge(unit: Unit, units: readonly Unit[]): boolean {
    if (!unit.isMovable() || unit.isMagicCrystal()) return false;
    const group = units.filter((other) => other !== unit && other.isMovable() && unit.isMergeable(other));
    return group.length > 1 && this.bringTogether([unit, ...group]);
  }

  /**
   * One drag towards a merge: the third one to two neighbours, or a second one beside the first. A magic crystal comes
   * last.
   */
  private bringTogether(group: readonly Unit[]): boolean {
    const { map } = this.game;
    const units = group.filter((unit) => !unit.isMagicCrystal());
    const crystal = group.find((unit) => !units.includes(unit));
    for (const first of units) {
      const { x, y } = first as Unit & Point;
      const [second, third = crystal] = units.filter((unit) => unit !== first);
      const next = units.find((unit) => unit !== first && first.distanceTo(unit as Unit & Point) === 1);
      const free = SIDES.map(([dx, dy]) => ({ x: x + dx, y: y + dy })).find(
        (cell) => map.isGround(cell.x, cell.y) && !map.getFog(cell.x, cell.y) && !map.getUnit(cell.x, cell.y),
      );
      if (next) this.player.drag(next === second ? third! : second!, x, y);
      else if (free) this.player.drag(second!, free.x, free.y);
      else continue;
      return true;
    }
    return false;
  }

  /** Where guests have wishes, a source gives but once: he keeps his energy for what is missing. */
  private canAfford(unit: Unit, energy: number): boolean {
    const { amount } = mirvane.lives;
    const { resource } = unit.getFamily();
    const missing = this.listMissing().map(({ code }) => code);
    if (amount < energy || missing.length === 0 || !resource || amount >= ENERGY_TO_WASTE)
      return amount >= energy;
    return [...missing, ...this.listGuards()].includes(resource);
  }

  /** Families that must grow up before the next blocks open. */
  private listGuards(): string[] {
    return [...this.game.fogs.blocks.values()].flatMap((block) => {
      const { family } = block.options.conditions ?? {};
      return family && block.isAvailable() && !block.isReady() ? [family] : [];
    });
  }

  private leavesSitesToMagic(): boolean {
    const { map } = this.game;
    const isThere = () => map.listAvailableUnits((unit) => !!unit.findComponent('InstantWorker')).length > 0;
    return this.task === 'USE_UP_INSTANT_WORKER' && isThere();
  }

  /** Takes what a unit gives, or sets a worker to it. */
  private use(unit: Unit): boolean {
    const { map, workers } = this.game;
    const { collectible, battlepasspoints, chest } = unit.getData();
    const maker = unit.findComponent('MakesOrder');
    const guest = unit.findComponent('Customer');
    // He goes shopping when a quest sends him.
    const isAskedFor = this.game.quests.quests.some((quest) => quest.unit?.code === unit.code);
    if (unit.findComponent('UnitsShopComponent') && !isAskedFor) return false;
    if (unit.prizes && 'resource' in unit.prizes) return unit.handleClick();
    const isGiving = Array.isArray(unit.prizes) || (chest && !unit.isLockedUnit());
    if (isGiving) return !!map.findEmptySlot(unit.x!, unit.y!) && unit.handleClick();
    if (maker) return maker.canCook() && unit.handleClick();
    if (guest) return this.canTrade(guest) && unit.handleClick();
    if ((collectible || battlepasspoints) && (unit.onTouchBeginEvent() || unit.handleClick())) return true;
    const { buttons, duration = 0 } = unit.getInfo() ?? {};
    const { build, create, instant, energy = create, unlock, valuable } = buttons ?? {};
    if (build && this.leavesSitesToMagic()) {
      instant?.();
      return instant !== undefined;
    }
    const isFree = workers.findFree() && !workers.findAssigned(unit);
    if (build && instant && !isFree) {
      instant();
      return true;
    }
    const mayWait = duration > LONG_JOB && this.isAtHome && !isAlmostGrown(unit, this.listGuards());
    if (build && mayWait && !this.beginsLongJobs) return false;
    const canWork = isFree && (build || (energy && this.canAfford(unit, energy.energy)));
    if (!unlock && !valuable && !canWork) return false;
    pressFirstButton(unit);
    return true;
  }
}
