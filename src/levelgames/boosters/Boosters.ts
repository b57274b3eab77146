/*
 * Holds one booster object per id and a separate map of amounts, which is what gets stored.
 * start() must come first: it creates the boosters from the table and then fills the amounts from
 * the record or with the initial gift. Later changes go through setAmount(), which saves them,
 * queues an upload and has the booster itself trigger changeAmount.
 */
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import type { BaseBooster } from './BaseBooster.ts';
import type { BaseBoosterBefore } from './before/BaseBoosterBefore.ts';
import { createBoosterTable, listBoosterBeforeIds, listBoosterIds } from './boosterTable.ts';

/**
 * Given once for each booster whose id has no amount yet.
 */
const INIT_AMOUNT = 2;

/** The boosters of the game's type, and how many of each the player has. Whoever listens does so on the booster itself. */
export class Boosters {
  private readonly boosters = new Map<number, BaseBooster>();
  private readonly ids = listBoosterIds();
  private readonly beforeIds = listBoosterBeforeIds();
  /**
   * An absent id counts as 0 but differs from a stored 0: only the absent one gets the initial
   * amount.
   */
  private amounts = new Map<number, number>();
  /** Whose amounts have changed since the last notice. */
  private readonly changed = new Set<number>();

  start(isNewUser: boolean): this {
    const table = createBoosterTable();
    for (const id of [...this.ids, ...this.beforeIds]) {
      // The model is split off, so the booster's settings hold just data. Every listed id needs a
      // row in the table, or this line throws.
      const { model: Booster, ...settings } = table[id]!;
      this.boosters.set(id, new Booster(id, settings));
    }
    if (isNewUser) this.addInitAmount();
    else this.read(DataLoader.load(DataLoaderTypes.BOOSTERS));
    return this;
  }

  // ---- the record

  private read(stored: unknown): void {
    // A record that is missing or malformed is read as an empty one.
    const record = isRecord(stored) ? stored : {};
    const fields = new RecordFields(record);
    // Keeps numeric ids with a number as their amount: { '7': 2.9, x: 3 } becomes 7 → 2, and x is
    // dropped.
    const entries = Object.keys(record).flatMap((id) => {
      const amount = fields.number(id);
      return amount !== undefined && /^\d+$/.test(id) ? [[Number(id), toCount(amount)] as const] : [];
    });
    this.amounts = new Map(entries);
  }

  getInfo(): Record<string, number> {
    return Object.fromEntries(this.amounts);
  }

  /** As the server has it; what it does not know begins anew. */
  updateInfo(info: unknown): void {
    this.read(info);
    // What came from the server is stored without being sent back; an upload follows only if
    // initial amounts had to be added.
    this.save(false);
    this.addInitAmount();
  }

  private addInitAmount(): void {
    const fresh = this.listAll().filter(({ id }) => !this.amounts.has(id));
    for (const { id } of fresh) this.amounts.set(id, INIT_AMOUNT);
    if (fresh.length > 0) this.save();
  }

  private save(upload = true): void {
    DataLoader.save(DataLoaderTypes.BOOSTERS, this.getInfo());
    if (upload) mirvane.synchronizer?.addUpdateTask('boosters');
  }

  // ---- amounts

  getAmount(id: number): number {
    return this.amounts.get(id) ?? 0;
  }

  has(id: number): boolean {
    return this.getAmount(id) > 0;
  }

  take(id: number): void {
    if (this.has(id)) this.setAmount(id, this.getAmount(id) - 1);
  }

  add(id: number, amount = 1, silent = false): void {
    this.setAmount(id, this.getAmount(id) + amount, silent);
  }

  /** After silent changes `onChange` tells of all of them at once. */
  setAmount(id: number, amount: number, silent = false): void {
    const count = toCount(amount);
    // Compared after rounding and clamping, so setting -3 where there is 0 neither saves nor
    // notifies.
    if (count === this.getAmount(id)) return;
    this.amounts.set(id, count);
    this.changed.add(id);
    this.save();
    if (!silent) this.onChange();
  }

  onChange(): void {
    // Copied and cleared before the triggers, so a change made by a listener is noted for its own
    // notice and not wiped.
    const ids = [...this.changed];
    this.changed.clear();
    for (const id of ids) this.boosters.get(id)?.trigger('changeAmount');
  }

  // ---- the boosters

  getBoosterById(id: number): BaseBooster | undefined {
    return this.boosters.get(id);
  }

  listBoosters(): BaseBooster[] {
    return this.ids.map((id) => this.boosters.get(id)!);
  }

  /** Their order decides which of them the lantern gives, and whose effect comes first. */
  listBoostersBefore(): BaseBoosterBefore[] {
    return this.beforeIds.map((id) => this.boosters.get(id) as BaseBoosterBefore);
  }

  listAll(): BaseBooster[] {
    return [...this.listBoostersBefore(), ...this.listBoosters()];
  }

  onGameStarted(game: LevelGame): void {
    for (const booster of this.boosters.values()) booster.onGameStarted(game);
  }
}

/**
 * Whole and never below zero: 2.9 gives 2, -1 gives 0.
 */
const toCount = (amount: number) => Math.max(0, Math.floor(amount));
