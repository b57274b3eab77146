import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import type { LevelGame } from '../../../levelgames/game/LevelGame.ts';
import { mirvane } from '../../../mirvane.ts';

/** Seconds for a word, by the number of keys, and for a difference. */
const DEFAULTS: Readonly<Record<string, number>> = {
  brd_l4: 8,
  brd_l5: 15,
  brd_l6: 20,
  brd_l7: 30,
  brd_l8: 40,
  brd_l9: 50,
  diff_time: 30,
};
const KEYS = { least: 4, most: 9 };
/** How many times slower or faster than others somebody may be. */
const BAND = 5;
/** Of the new sample. */
const WEIGHT = 0.1;

const isAcceptable = (key: string, value: number) =>
  value > DEFAULTS[key]! / BAND && value < DEFAULTS[key]! * BAND;

/** How fast the player solves levels, so that his rivals there are as fast as he is. */
export class CompetitionStatistics {
  private data: Record<string, number> = { ...DEFAULTS };

  load(): this {
    this.updateInfo(DataLoader.load(DataLoaderTypes.COMPETITION_STATISTICS));
    return this;
  }

  updateInfo(record: unknown, fromServer = false): void {
    const fields = new RecordFields(isRecord(record) ? record : {});
    this.data = Object.fromEntries(
      Object.entries(DEFAULTS).map(([key, usual]) => {
        const value = fields.number(key);
        return [key, value !== undefined && isAcceptable(key, value) ? value : usual];
      }),
    );
    if (fromServer) this.save(true);
  }

  /** Only what was learnt. */
  getInfo(): Record<string, number> {
    return Object.fromEntries(Object.entries(this.data).filter(([key, value]) => value !== DEFAULTS[key]));
  }

  save(withoutUpload = false): void {
    DataLoader.save(DataLoaderTypes.COMPETITION_STATISTICS, this.getInfo());
    if (!withoutUpload) mirvane.synchronizer?.addUpdateTask('competitionstatistics');
  }

  private learn(key: string, sample: number): void {
    const value = this.data[key];
    if (!value || !isAcceptable(key, sample)) return;
    this.data[key] = Math.round((1 - WEIGHT) * value + WEIGHT * sample);
    this.save();
  }

  saveBoardGameWordOpenByKeypadLengthTime(keys: number, seconds: number): void {
    this.learn(`brd_l${keys}`, seconds);
  }

  getBoardGameWordOpenByKeypadLengthTime(keys: number): number {
    return this.data[`brd_l${Math.min(Math.max(keys, KEYS.least), KEYS.most)}`]!;
  }

  saveOneDifferenceFindTime(seconds: number): void {
    this.learn('diff_time', seconds);
  }

  /** Of a level whose end is known: so long for a word. */
  onGameStop({ outcome, parts: { words }, timer }: LevelGame): void {
    if (outcome && words?.base)
      this.learn(`brd_l${words.base.length}`, Math.floor(timer.getTime() / words.words.length / 1000));
  }

  getOneDifferenceFindTime(): number {
    return this.data.diff_time!;
  }
}
