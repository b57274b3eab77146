import { LevelGame, type LevelGameOptions, type MovesOptions } from '../../levelgames/game/LevelGame.ts';
import type { LevelGameParts } from '../../levelgames/game/LevelGameParts.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { createPracticeParts } from './practiceParts.ts';

const MOVES = 20;

/** Has no rules: it does what it is told, and tells what it was asked for. */
export class PracticeGame extends LevelGame {
  readonly parts: LevelGameParts;
  /** What the game would show now. */
  onTell: (what: string) => void = () => {};
  private completion = 0;

  constructor(level: Level, options: LevelGameOptions) {
    super(level, options);
    this.moves = MOVES;
    this.beginMoves = MOVES;
    this.parts = createPracticeParts(this);
  }

  tell(what: string): void {
    this.onTell(what);
  }

  override setMoves(moves: number, options?: MovesOptions): void {
    super.setMoves(moves, options);
    this.tell(`Moves: ${moves}`);
  }

  override getPercentOfCompletion(): number {
    return this.completion;
  }

  /** One lies in the level, and belongs to whoever wins it. */
  findBooster(): void {
    const booster = mirvane.boosters!.listAll()[0]!;
    const { boosters = {} } = this.rewards;
    this.rewards.boosters = { ...boosters, [booster.id]: (boosters[booster.id] ?? 0) + 1 };
    this.tell('A booster was found');
  }

  /** A step towards the goal. */
  move(): void {
    this.reportUniqueStart();
    this.userStatus.reportUserAction();
    this.completion = Math.min(this.completion + 0.1, 1);
    this.setMoves(Math.max(0, this.moves - 1));
    this.storeSave();
  }
}
