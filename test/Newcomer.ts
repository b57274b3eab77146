import { boards } from '../content/boards/main.ts';
import * as quests from '../content/data/quests.ts';
import * as stories from '../content/data/unitStories.ts';
import { compileBoard, type Level } from '../scripts/content/boards.ts';
import type { Point } from '../src/engine/geometry.ts';
import { ONE_MINUTE } from '../src/engine/util/intervals.ts';
import { Random } from '../src/framework/core/Random.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import type { Unit } from '../src/map2d/Unit.ts';
import type { AdviceMove } from '../src/merge/advice/AdviceMove.ts';
import type { Merge } from '../src/merge/game/Merge.ts';

import { mirvane } from '../src/mirvane.ts';
import { Families } from '../src/units/families/Families.ts';
import { provideData } from './bundleData.ts';
import { seededChance } from './chance.ts';
import { pressFirstButton } from './pressFirstButton.ts';
import { TestPlayer } from './TestPlayer.ts';

/** Milliseconds from one move to the next, for a window, and for a line of a dialogue. */
const THINKING = 3000;
const WINDOW = 4000;
const LINE = 3000;
const SIDES = [
  [1, 0],
  [0, 1],
  [-1, 0],
  [0, -1],
] as const;

let island: Level | undefined;

function readIsland(): Level {
  const families = new Families();
  families.initialize();
  return compileBoard(boards[0]!, families, []);
}

/**
 * Somebody who opens the game for the first time: he does what lessons and quests ask for, and otherwise whatever he
 * can, in an order of his own. He spends no gold.
 */
export class Newcomer {
  /** How long he has had nothing to do at worst, in milliseconds. */
  longestWait = 0;
  /** The quests that he has reached, in their order. */
  readonly reached: string[] = [];
  private readonly player: TestPlayer;
  private readonly chance: () => number;
  private readonly start: number;
  private wait = 0;
  /** What he still has to read, in milliseconds. */
  private reading = 0;
  private reachedBeforeFog = 0;

  constructor(
    seed: number,
    /** He lifts the next fog only after he has reached a quest without it. */
    private readonly options: { isPatient?: boolean } = {},
  ) {
    provideData(quests, stories);
    island ??= readIsland();
    this.chance = seededChance(seed);
    this.player = new TestPlayer({ rows: island.map, content: { ...island } });
    this.player.clock.random = seededChance(seed);
    Random.seed(seed);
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
    const { openLevelUpWindow } = game;
    const read = (milliseconds: number) => {
      this.reading += milliseconds;
    };
    game.openStartQuestWindow = () => read(WINDOW);
    game.openFinishQuestWindow = ({ id }) => {
      read(WINDOW);
      this.reached.push(id);
    };
    game.openLevelUpWindow = () => {
      read(WINDOW);
      openLevelUpWindow();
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

  reopen(pause?: number): void {
    this.player.reopen(pause);
    this.watch();
  }

  /** The next one finds nothing of him. */
  leave(): void {
    this.game.stop();
    DataLoader.flushAll();
  }

  /** Makes a move if there is one, and sees what comes of it. */
  play(): void {
    const { clock } = this.player;
    this.wait = this.move() ? 0 : this.wait + THINKING;
    this.longestWait = Math.max(this.longestWait, this.wait);
    clock.advance(THINKING);
    const { reading } = this;
    this.reading = 0;
    clock.advance(reading);
  }

  private move(): boolean {
    const { advice, tutorial } = this.game;
    if (tutorial.isActive()) return this.follow(advice.findMove());
    return mirvane.meta.isFocused() || this.liftFog() || this.useUnits();
  }

  /** Does what a lesson shows. */
  private follow({ cells = [], mergeCluster, fogView }: AdviceMove = {}): boolean {
    const [units = []] = [mergeCluster ?? cells].map((list) =>
      list.map(({ x, y }) => this.player.unitAt(x, y)),
    );
    if (fogView) return this.liftFog();
    if (mergeCluster) return this.bringTogether(units);
    return !!units[0] && this.use(units[0]);
  }

  private liftFog(): boolean {
    const { fogs, quests: running } = this.game;
    const isAskedFor = running.quests.some(({ type }) => type === 'openfog');
    const mayOpen = !this.options.isPatient || isAskedFor || this.reached.length > this.reachedBeforeFog;
    if (!mayOpen || !fogs.findFogReadyToOpen()?.open()) return false;
    this.reachedBeforeFog = this.reached.length;
    return true;
  }

  /** What quests ask for comes first. */
  private useUnits(): boolean {
    const { map, quests: running } = this.game;
    const units = map.listAvailableUnits(({ head }) => !head);
    const wanted = new Set(running.quests.map(({ unit }) => unit?.code));
    const order = new Map(units.map((unit) => [unit, this.chance() - (wanted.has(unit.code) ? 1 : 0)]));
    return [...units]
      .sort((a, b) => order.get(a)! - order.get(b)!)
      .some((unit) => this.deliver(unit, units) || this.merge(unit, units) || this.use(unit));
  }

  /** Castles take in the last pieces of their material, which fly there at a touch. */
  private deliver(unit: Unit, units: readonly Unit[]): boolean {
    const site = units.find((other) => other !== unit && other.code === unit.code && other.isUpgradable());
    const isWanted =
      site?.findComponent('Upgradable')?.canCollect(unit.stage) && unit.isMovable() && unit.isBuilt();
    return !!isWanted && (unit.onTouchBeginEvent() || unit.handleClick());
  }

  private merge(unit: Unit, units: readonly Unit[]): boolean {
    if (!unit.isMovable() || unit.isMagicCrystal()) return false;
    const group = units.filter((other) => other !== unit && other.isMovable() && unit.isMergeable(other));
    return group.length > 1 && this.bringTogether([unit, ...group]);
  }

  /** One drag towards a merge: the third one to two neighbours, or a second one beside the first. */
  private bringTogether(units: readonly Unit[]): boolean {
    const { map } = this.game;
    for (const first of units) {
      const { x, y } = first as Unit & Point;
      const [second, third] = units.filter((unit) => unit !== first);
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

  /** Takes what a unit gives, or sets a worker to it. */
  private use(unit: Unit): boolean {
    const { map, workers } = this.game;
    const { collectible, chest } = unit.getData();
    const maker = unit.findComponent('MakesOrder');
    // He goes shopping when a quest sends him.
    const isAskedFor = this.game.quests.quests.some((quest) => quest.unit?.code === unit.code);
    if (unit.findComponent('UnitsShopComponent') && !isAskedFor) return false;
    const isGiving = Array.isArray(unit.prizes) || (chest && !unit.isLockedUnit());
    if (isGiving) return !!map.findEmptySlot(unit.x!, unit.y!) && unit.handleClick();
    if (maker) return maker.canCook() && unit.handleClick();
    if (collectible && (unit.onTouchBeginEvent() || unit.handleClick())) return true;
    const { build, energy, unlock, valuable } = unit.getInfo()?.buttons ?? {};
    const isFree = workers.findFree() && !workers.findAssigned(unit);
    const canWork = isFree && (build || (energy && mirvane.lives.amount >= energy.energy));
    if (!unlock && !valuable && !canWork) return false;
    pressFirstButton(unit);
    return true;
  }
}
