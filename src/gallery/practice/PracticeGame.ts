/*
 * A level game driven from outside: buttons call its methods, and it answers with short texts
 * through onTell. Moves and completion advance together with each step, while a level with words
 * may also get a competition, which ends in a win once the last word is found or in a loss when
 * its listener fires. The parts are made in the constructor, since begin already reads the words
 * from them.
 */
import { LevelGame, type LevelGameOptions, type MovesOptions } from '../../levelgames/game/LevelGame.ts';
import type { LevelGameParts } from '../../levelgames/game/LevelGameParts.ts';
import { processDiscoverWord } from '../../levelgames/tasks/countLevelPlay.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { createPracticeParts } from './practiceParts.ts';
import { practiceRivals } from './practiceRivals.ts';

const MOVES = 20;

/** Has no rules: it does what it is told, and tells what it was asked for. */
export class PracticeGame extends LevelGame {
  override levelWithCoins = mirvane.user.checkAvailable(LevelGame.LEVEL_WITH_COINS_AVAILABLE);
  readonly parts: LevelGameParts;
  /** What the game would show now. */
  onTell: (what: string) => void = () => {};
  /**
   * From 0 to 1. Ten steps fill it, and the cap keeps it from passing 1 after that.
   */
  private completion = 0;

  constructor(level: Level, options: LevelGameOptions) {
    super(level, options);
    this.moves = MOVES;
    this.beginMoves = MOVES;
    this.parts = createPracticeParts(this);
  }

  override begin(): this {
    super.begin();
    const level = mirvane.user.getVirtualLevel();
    const { words } = this.parts;
    // Without words there is nobody to race against, and the game goes on without a competition.
    if (!words) return this;
    const goal = { items: words.words.length, keys: words.base!.length };
    this.competition = practiceRivals.meet({ level, isEmpty: true, kind: 'words', ...goal });
    if (!this.competition) return this;
    // Set before the start, so that no loss can be missed.
    this.competition.onLoseListener = () => this.lose();
    this.competition.start();
    return this;
  }

  /** The next rivals are as fast as the player was. */
  findWord(): void {
    const { competition } = this;
    if (!competition || this.outcome) return;
    // The amount found so far is also the index of the next word. With 10 words and 9 found,
    // words[9] is counted, the result becomes 10 and the game is won.
    const { id, amount } = competition.player;
    const { words } = this.parts.words!;
    processDiscoverWord(words[amount]!);
    competition.updatePlayerResult(id, amount + 1);
    if (amount + 1 >= words.length) this.win();
  }

  tell(what: string): void {
    this.onTell(what);
  }

  override setMoves(moves: number, options?: MovesOptions): void {
    super.setMoves(moves, options);
    const { bonus } = options ?? {};
    // Reads "Moves: 19", or "Moves: 19, and presents: 3" with a bonus of 3; a bonus of 0 is left
    // out.
    this.tell(`Moves: ${moves}${bonus ? `, and presents: ${bonus}` : ''}`);
  }

  override getPercentOfCompletion(): number {
    return this.completion;
  }

  /** One lies in the level, and belongs to whoever wins it. */
  findBooster(): void {
    const booster = mirvane.boosters!.listAll()[0]!;
    const { boosters = {} } = this.rewards;
    // A missing entry counts as 0, so the first find gives 1 and the next one 2, and other
    // boosters keep their amounts.
    this.rewards.boosters = { ...boosters, [booster.id]: (boosters[booster.id] ?? 0) + 1 };
    this.tell('A booster was found');
  }

  /** A step towards the goal. */
  move(): void {
    this.reportUniqueStart();
    this.userStatus.reportUserAction();
    this.completion = Math.min(this.completion + 0.1, 1);
    // Stops at 0, so further steps with no moves left still tell "Moves: 0".
    this.setMoves(Math.max(0, this.moves - 1));
    this.storeSave();
  }
}
