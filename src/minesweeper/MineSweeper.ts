import type { Point } from '../engine/geometry.ts';
import { host } from '../engine/host.ts';
import { Random } from '../framework/core/Random.ts';
import { BaseMiniGame } from '../levelgames/minigames/BaseMiniGame.ts';
import type { GameDataSaver } from '../levels/game/GameDataSaver.ts';
import { mirvane } from '../mirvane.ts';

export const PRIZE_KINDS = ['gold', 'coins', 'energy'] as const;
export type MinePrize = (typeof PRIZE_KINDS)[number];
export type MineReward = Partial<Record<MinePrize, number>>;

/** Cells that are closed, and what lies below. */
const ELEMENT_BOMB = 'b';
const ELEMENT_EMPTY = 'e';
/** Cells that are open. */
const ELEMENT_OPENED = 0;
const ELEMENT_OPENED_BOMB = 'bo';
const ELEMENT_EXPLODED_BOMB = 'be';
type Element =
  | typeof ELEMENT_BOMB
  | typeof ELEMENT_EMPTY
  | typeof ELEMENT_OPENED
  | typeof ELEMENT_OPENED_BOMB
  | typeof ELEMENT_EXPLODED_BOMB
  | MinePrize;

const OPEN: readonly Element[] = [ELEMENT_OPENED, ELEMENT_OPENED_BOMB, ELEMENT_EXPLODED_BOMB];
const BOMBS: readonly Element[] = [ELEMENT_BOMB, ELEMENT_OPENED_BOMB, ELEMENT_EXPLODED_BOMB];
const isPrize = (element: Element): element is MinePrize =>
  (PRIZE_KINDS as readonly Element[]).includes(element);

/** From, to. */
const AMOUNTS: Readonly<Record<MinePrize, readonly [number, number]>> = {
  energy: [3, 5],
  coins: [2, 3],
  gold: [1, 2],
};
/** What whoever gives up may keep, at least, and how much more with luck. */
const KEPT = { least: 0.3, luck: 0.2 };
/** Milliseconds in which the player sees what has happened. */
const ASK_DELAY = 500;
const VICTORY_DELAY = 1000;

export interface Cell {
  row: number;
  col: number;
}

/** The eight cells around one, in the order in which they open. */
const AROUND: readonly Point[] = [-1, 0, 1].flatMap((y) =>
  [-1, 0, 1].flatMap((x) => (x || y ? [{ x, y }] : [])),
);

interface MineEvents {
  /** Of the safe ones. */
  cellsToOpen: [left: number];
  open: [cell: Cell & { bombs?: number; bomb?: boolean }];
  prize: [cell: Cell & { prize: { type: MinePrize; amount: number } }];
  addFlag: [cell: Cell];
  removeFlag: [cell: Cell & { silent?: boolean }];
  /** After a bomb, whether the player wants to go on. */
  askContinue: [cell: Cell];
  /** Goes on when it has gone off. */
  bomb: [cell: Cell & { callback(): void }];
  explodePrize: [prize: { type: MinePrize; amount: number }];
  openField: [];
  showPrize: [cell: Cell & { prize: { type: MinePrize } }];
  showBomb: [cell: Cell];
  lose: [];
  win: [];
  /** The player has seen that he has won. */
  victory: [];
}

/**
 * A field with bombs and prizes below it. An open cell tells how many bombs lie around it. Columns come first, and row
 * 0 is at the bottom.
 */
export class MineSweeper extends BaseMiniGame<MineEvents> {
  static readonly WIDTH = 8;
  static readonly HEIGHT = 7;
  /** How many cells of each kind there are. */
  static readonly CONFIG = { [ELEMENT_BOMB]: 11, energy: 14, coins: 16, gold: 2 } as const;
  /** In gold, for going on after a bomb. */
  static readonly REPLAY_PRICE = 20;

  readonly width = MineSweeper.WIDTH;
  readonly height = MineSweeper.HEIGHT;
  /** Safe ones that are still closed. */
  cellsToOpen = this.width * this.height - MineSweeper.CONFIG.b;
  reward: MineReward | undefined;
  private board: Element[][] | undefined;
  private bombs: Cell[] = [];
  private prizes: Cell[] = [];
  private readonly flags = new Set<number>();
  /** Cells open one another: only the outermost turn may win. */
  private depth = 0;
  private readonly saver: GameDataSaver;

  constructor({ saver }: { saver: GameDataSaver }) {
    super();
    this.saver = saver;
  }

  // ---- the field

  private isInside(col: number, row: number): boolean {
    return col >= 0 && col < this.width && row >= 0 && row < this.height;
  }

  /** Whether there is still something to open. */
  hasElement(col: number, row: number): boolean {
    return this.isInside(col, row) && (!this.board || !OPEN.includes(this.board[row]![col]!));
  }

  /** The first cell and those around it are empty. */
  private generateField(firstCol: number, firstRow: number): void {
    const { width, height } = this;
    const isSafe = (col: number, row: number) =>
      Math.abs(col - firstCol) <= 1 && Math.abs(row - firstRow) <= 1;
    const cells = Array.from({ length: width * height }, (_, index) => ({
      col: index % width,
      row: Math.floor(index / width),
    }));
    const safe = cells.filter(({ col, row }) => isSafe(col, row)).length;
    const contents = Object.entries(MineSweeper.CONFIG).flatMap(([kind, count]) =>
      Array<Element>(count).fill(kind as Element),
    );
    while (contents.length < cells.length - safe) contents.push(ELEMENT_EMPTY);
    Random.randomSeed();
    const shuffled = Random.shuffle(contents);
    this.reward = {};
    this.board = Array.from({ length: height }, () => []);
    for (const cell of cells) {
      const element = isSafe(cell.col, cell.row) ? ELEMENT_EMPTY : shuffled.pop()!;
      this.board[cell.row]!.push(element);
      if (element === ELEMENT_BOMB) this.bombs.push(cell);
      else if (isPrize(element)) this.prizes.push(cell);
    }
    this.setCellsToOpen(cells.length - this.bombs.length);
  }

  private setCellsToOpen(count: number): void {
    this.cellsToOpen = count;
    this.trigger('cellsToOpen', count);
  }

  private countBombsNearby(col: number, row: number): number {
    return AROUND.filter(({ x, y }) => BOMBS.includes(this.board![row + y]?.[col + x] ?? ELEMENT_EMPTY))
      .length;
  }

  // ---- what the player does

  open(col: number, row: number): void {
    if (!this.isInside(col, row)) return;
    if (!this.board) {
      this.generateField(col, row);
      // Until now he could leave and come back for free.
      this.saver.add({ reward: undefined });
      mirvane.dailyTasks.addProgress('PLAY_MINESWEEPER');
    }
    this.depth++;
    this.openCell(col, row);
    this.depth--;
    if (this.depth === 0 && this.cellsToOpen === 0 && this.running) this.win();
  }

  private openCell(col: number, row: number): void {
    if (!this.hasElement(col, row) || this.hasFlag(col, row)) return;
    const line = this.board![row]!;
    const element = line[col]!;
    if (element === ELEMENT_BOMB) {
      line[col] = ELEMENT_OPENED_BOMB;
      this.pause();
      this.trigger('open', { row, col, bomb: true });
      host.setTimeout(() => this.trigger('askContinue', { row, col }), ASK_DELAY);
      return;
    }
    line[col] = ELEMENT_OPENED;
    const bombs = this.countBombsNearby(col, row);
    this.setCellsToOpen(this.cellsToOpen - 1);
    this.trigger('open', { row, col, bombs });
    if (bombs === 0) for (const { x, y } of AROUND) this.openCell(col + x, row + y);
    if (isPrize(element)) this.keepPrize(col, row, element);
  }

  private keepPrize(col: number, row: number, type: MinePrize): void {
    const amount = Random.random(...AMOUNTS[type]);
    this.trigger('prize', { col, row, prize: { type, amount } });
    this.reward![type] = (this.reward![type] ?? 0) + amount;
  }

  // ---- flags

  private keyOf(col: number, row: number): number {
    return row * this.width + col;
  }

  hasFlag(col: number, row: number): boolean {
    return this.flags.has(this.keyOf(col, row));
  }

  /** A cell with a flag can't be opened by mistake. */
  switchFlag(col: number, row: number): void {
    if (!this.hasElement(col, row)) return;
    const key = this.keyOf(col, row);
    if (this.flags.delete(key)) this.trigger('removeFlag', { row, col });
    else {
      this.flags.add(key);
      this.trigger('addFlag', { row, col });
    }
  }

  // ---- the end

  /** The player does not want to go on: the bomb takes most of what he has. */
  explode({ row, col }: Cell): void {
    mirvane.audio.fadeOut();
    this.board![row]![col] = ELEMENT_EXPLODED_BOMB;
    this.trigger('bomb', { row, col, callback: () => this.lose() });
  }

  private lose(): void {
    const reward = this.reward!;
    for (const type of PRIZE_KINDS) {
      const amount = reward[type];
      if (amount === undefined) continue;
      const kept = Math.floor(amount * (KEPT.least + KEPT.luck * host.random()));
      this.trigger('explodePrize', { type, amount: kept - amount });
      reward[type] = kept;
    }
    this.saver.add({ reward });
    this.openField();
    this.trigger('lose');
  }

  private win(): void {
    this.openField();
    this.saver.add({ reward: this.reward });
    this.trigger('win');
    this.finish();
    host.setTimeout(() => this.trigger('victory'), VICTORY_DELAY);
  }

  /** Shows what lay where. */
  private openField(): void {
    this.trigger('openField');
    for (const key of [...this.flags].sort((a, b) => a - b)) {
      this.flags.delete(key);
      this.trigger('removeFlag', { row: Math.floor(key / this.width), col: key % this.width, silent: true });
    }
    for (const { col, row } of this.prizes) {
      const type = this.board![row]![col]!;
      if (isPrize(type)) this.trigger('showPrize', { col, row, prize: { type } });
    }
    for (const { col, row } of this.bombs)
      if (this.board![row]![col] !== ELEMENT_OPENED_BOMB) this.trigger('showBomb', { col, row });
  }
}
