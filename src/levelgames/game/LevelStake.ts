import { EVENTS } from '../../boot/base/events.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { GameDataSaver } from '../../levels/game/GameDataSaver.ts';
import { mirvane } from '../../mirvane.ts';

/** Until the first move it outlives the page: a level that nobody has played gives everything back. */
const saver = new GameDataSaver('levelStake');

/** What a level has taken from the player, and gives back to whoever leaves it as if he had never come. */
export class LevelStake {
  /** How many lives he had when it took one. */
  private livesBefore: number | undefined;
  private gold = 0;
  private boosters = new Map<number, number>();
  /** Nobody has played the level yet. */
  isUntouched = true;
  /** The life was taken earlier, and the save of the level knows it. */
  private isResumed = false;

  /** The page was closed, or the scene replaced, before the first move of a level. */
  static returnForgotten(): void {
    const record = saver.loadAndClear();
    if (!isRecord(record)) return;
    const fields = new RecordFields(record);
    const stake = new LevelStake();
    stake.findLife(fields.number('lives'));
    stake.gold = fields.number('gold') ?? 0;
    const boosters = isRecord(record.boosters) ? record.boosters : {};
    const amounts = new RecordFields(boosters);
    stake.boosters = new Map(Object.keys(boosters).map((id) => [Number(id), amounts.number(id) ?? 0]));
    stake.returnAll();
  }

  private keep(): void {
    const { gold, boosters, livesBefore } = this;
    const lives = this.isResumed ? undefined : livesBefore;
    if (this.isUntouched) saver.save({ lives, gold, boosters: Object.fromEntries(boosters) });
  }

  /** The level is played. */
  touch(): void {
    if (this.isUntouched) saver.clear();
    this.isUntouched = false;
  }

  /** The board is kept, and whatever boosters have done to it. */
  spendBoosters(): void {
    this.touch();
    this.gold = 0;
    this.boosters.clear();
  }

  // ---- what it takes

  /** The level goes on, and its life was paid for: so many lives the player had then. */
  resume(livesBefore: number): void {
    this.findLife(livesBefore);
    this.isResumed = true;
  }

  /** In records of old the lives do not know that one is in a level. */
  private findLife(livesBefore: number | undefined): void {
    this.livesBefore = livesBefore;
    if (livesBefore === undefined) return;
    const { lives } = mirvane;
    const maximum = lives.getMaxLives();
    lives.lent ??= lives.amount !== maximum || livesBefore > maximum ? 1 : 0;
  }

  /** Answers as long as the level has a life of the player's. */
  getLivesBefore(): number | undefined {
    return this.livesBefore;
  }

  /** The player sees it go only if he loses. */
  takeLife(): void {
    const { config, lives } = mirvane;
    if (lives.amount === 0 || config.editorMode) return;
    this.livesBefore = lives.amount;
    lives.lent = (lives.lent ?? 0) + 1;
    lives.take(true);
    this.keep();
  }

  addGold(amount: number): void {
    this.gold += amount;
    this.keep();
  }

  addBoosters(id: number, amount: number): void {
    this.boosters.set(id, (this.boosters.get(id) ?? 0) + amount);
    this.keep();
  }

  // ---- what it gives back

  /** One that has come back by itself meanwhile is not given twice. */
  returnLife(): void {
    if (this.livesBefore === undefined) return;
    this.livesBefore = undefined;
    const { lives } = mirvane;
    if (!lives.lent) return;
    lives.lent--;
    lives.give();
  }

  returnAll(): void {
    this.touch();
    this.returnLife();
    for (const [id, amount] of this.boosters) if (amount > 0) mirvane.boosters!.add(id, amount);
    if (this.gold > 0) mirvane.user.earnHard(EVENTS.EARN.RETURN, this.gold);
    this.spendBoosters();
  }
}
