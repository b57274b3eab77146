/*
 * Keeps two sets of stages for each family, those ever opened and those with coins still to
 * collect, and answers questions about them. Families are first sorted by type, then the record is
 * loaded, and that order matters because loading ends by looking families up by type. Opening a
 * stage or collecting its coins changes the sets first, then announces the change, then saves.
 * Much of the rest works out what the player is busy with, from the order of the families and from
 * the heroes now on the board.
 */
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import { fromBit, SYNCED_BITS, toBit } from '../../engine/util/bits.ts';
import { findLast } from '../../engine/util/collections.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { ExpeditionPage } from '../../expeditions/travelBook/ExpeditionPage.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { Game } from '../../levels/Game.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { FamiliesMigrator } from '../../units/families/FamiliesMigrator.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { takeOldField } from '../save/takeOldField.ts';
import {
  ADVERT_TAB,
  ADVERT_TYPES,
  HIDDEN_CODES,
  HIDDEN_FRESH_CODES,
  HIDDEN_FRESH_TYPES,
  HIDDEN_TYPES,
  type LibraryUnit,
} from './libraryTabs.ts';

/** After this time the families of a passed expedition are forgotten. */
const OLD_EXPEDITION_INTERVAL = '2 weeks';
/** The coins for a new stage: 3, and 30 % more with each further one. */
const REWARD = { coins: 3, growth: 1.3 };
/**
 * Both lists steer getCurrentOfType: a type named here is answered as a resource, one from the
 * next list as a hero.
 */
const RESOURCES = ['resource', 'xmresource', 'drresource', 'searesource', 'fmresource', 'rpresource'];
const HEROES = ['hero', 'xmhero', 'drhero', 'seahero', 'fmhero', 'rphero'];

/** Stages by the code of their family. */
type Stages = Map<string, Set<number>>;
/** A set of stages as one number, or in records of old as an object with the stages for keys. */
type StoredStages = Record<string, unknown>;

/**
 * The form in which the collection is stored and sent. A family without stages is left out when it
 * is written, and a missing entry reads as no stages.
 */
export interface LibraryInfo {
  opened: StoredStages;
  fresh: StoredStages;
}

/** The player's collection: which stages of which families were ever on a board, and which still owe their coins. */
export class UnitsLibrary {
  /**
   * After a load each family has a set here and in fresh, even an empty one. openUnit relies on
   * that when it adds a stage.
   */
  private opened: Stages = new Map();
  /**
   * A family with no opened stage has no fresh one either: load skips them, and openUnit fills the
   * opened set first.
   */
  private fresh: Stages = new Map();
  /** The finished heroes that stand on the board now, in the order of their arrival. */
  private heroes: Unit[] = [];
  /**
   * Within a type the codes keep the order of the families. Lookups for the last opened family or
   * the next hero depend on it.
   */
  private codesByType = new Map<string, string[]>();
  /** Those behind each tab of the collection. */
  private codesByPage = new Map<string, string[][]>();
  /** While stages are opened together, the record is written once at the end. */
  private isCollecting = false;

  static create(): UnitsLibrary {
    const library = new UnitsLibrary();
    library.init();
    library.load();
    return library;
  }

  /** Every stage that can be collected, in order. */
  static ListByCode(code: string): LibraryUnit[] {
    // A family that does not exist gives an empty list. The stage is its index among all stages,
    // so with stage 1 deleted the list holds 0, 2, 3 and so on, without renumbering.
    const units = mirvane.families.get(code)?.units ?? [];
    return units.flatMap(({ temporary, deleted }, stage) => (temporary || deleted ? [] : [{ code, stage }]));
  }

  /** The same, with what lies more than one step ahead of the player marked as unknown. */
  static ListOpenedPlusOneWithUnknown(code: string): LibraryUnit[] {
    const { unitsLibrary } = mirvane;
    const units = UnitsLibrary.ListByCode(code);
    // Gives -1 when nothing is opened, and then only the first stage stays known. The highest
    // opened stage counts, not the number of them: with 0 and 2 opened, 1 and 3 are known too, and
    // 4 is the first unknown.
    const last = units.map((unit) => unitsLibrary.isOpened(unit)).lastIndexOf(true);
    return units.map((unit, index) => (index > last + 1 ? { ...unit, unknown: true } : unit));
  }

  init(): void {
    this.codesByType.clear();
    for (const code of mirvane.families.codes) {
      const type = mirvane.families.get(code)!.type ?? '';
      const codes = this.codesByType.get(type);
      if (codes) codes.push(code);
      else this.codesByType.set(type, [code]);
    }
    // The tabs are derived from the lists by type, so they have to be worked out again after these
    // change.
    this.codesByPage.clear();
  }

  private listTabs(page: ExpeditionPage): string[][] {
    // A page is worked out once and the same arrays are handed out until init runs again. Whether
    // adverts are available is therefore read at the first request for the page.
    const known = this.codesByPage.get(page.id);
    if (known) return known;
    const hiddenTypes = [...HIDDEN_TYPES, ...HIDDEN_FRESH_TYPES];
    const hiddenCodes = [...HIDDEN_CODES, ...HIDDEN_FRESH_CODES];
    const tabs = page.board.collection.map((types, tab) => {
      const adverts = page.isMain() && tab === ADVERT_TAB && hasRewardedAdverts() ? ADVERT_TYPES : [];
      return [...types, ...adverts]
        .filter((type) => !hiddenTypes.includes(type))
        .flatMap((type) => this.listCodesByType(type, page.id))
        .filter((code) => !hiddenCodes.includes(code));
    });
    this.codesByPage.set(page.id, tabs);
    return tabs;
  }

  // ---- the record

  load(record?: Partial<LibraryInfo>): void {
    if (!record) takeOldField('unitsLibrary', DataLoaderTypes.UNITS_LIBRARY, 'unitslibrary');
    const stored = record ?? readInfo(DataLoader.load(DataLoaderTypes.UNITS_LIBRARY));
    // Copies, because the renaming below writes into them and the caller's record has to stay as
    // it was.
    const opened = { ...stored?.opened };
    const fresh = { ...stored?.fresh };
    for (const code of Object.keys(opened)) {
      const current = FamiliesMigrator.migrateCode(code);
      if (current === code) continue;
      // Opened and fresh stages move to the current code together, so a renamed family keeps what
      // it still owes.
      opened[current] = opened[code];
      fresh[current] = fresh[code];
    }
    this.opened = new Map();
    this.fresh = new Map();
    for (const code of mirvane.families.codes) {
      // Hidden families and those of expeditions long over get empty sets. Since empty sets are
      // not written, the next save drops them from the record.
      const isKept = !this.isHidden({ code }) && !this.isOldExpeditionFamily({ code });
      const stages = isKept ? readStages(opened[code]) : [];
      this.opened.set(code, new Set(stages));
      const freshStages = stages.length > 0 ? readStages(fresh[code]) : [];
      // A stage that may not owe coins is taken out here as well, so a record that lists it as
      // fresh does not bring the reward back.
      this.fresh.set(code, new Set(freshStages.filter((stage) => !this.isHiddenFresh({ code, stage }))));
    }
    // Comes last because it asks which families have opened stages, and so needs the new sets.
    this.addAdvertTypes();
  }

  /** Units that only adverts bring get their place as soon as the player has seen one. */
  private addAdvertTypes(): void {
    const tab = this.listTabs(mirvane.travelBook.pages[0]!)[ADVERT_TAB]!;
    for (const type of ADVERT_TYPES)
      if (!tab.includes(type) && this.listCodesByType(type).some((code) => this.hasOpened(code)))
        tab.push(type);
  }

  getInfo(): LibraryInfo {
    return { opened: listToBit(this.opened), fresh: listToBit(this.fresh) };
  }

  save(withoutSync = false): void {
    // Nothing is lost by leaving here: openTogether saves once more after it has put the flag
    // back.
    if (this.isCollecting) return;
    DataLoader.save(DataLoaderTypes.UNITS_LIBRARY, this.getInfo());
    if (!withoutSync) mirvane.synchronizer?.addUpdateTask('unitslibrary');
  }

  /** The collection as the server has it. */
  updateInfo(record: unknown): void {
    // Anything that is not a plain object counts as an empty collection.
    this.load(readInfo(record) ?? {});
    // Written to storage only, without an update task, since this record has just come from the
    // server.
    this.save(true);
    mirvane.offerManager.refreshAll();
  }

  reset(): void {
    // The empty object matters: without an argument load would read the stored collection back in.
    this.load({});
    this.save();
  }

  resetFamilies(codes: string | readonly string[]): void {
    // A packed copy, so deleting from it does not touch the sets. Loading it again puts the
    // remaining families through the usual checks.
    const info = this.getInfo();
    for (const code of [codes].flat()) {
      delete info.opened[code];
      delete info.fresh[code];
    }
    this.load(info);
    this.save();
  }

  // ---- opened and fresh stages

  openUnit(unit: UnitReference): void {
    const { code, stage } = unit;
    // A family that does not exist counts as hidden, so past this line both sets are there and the
    // assertions hold. A stage opened before announces nothing a second time.
    if (this.isOpened(unit) || this.isHidden(unit)) return;
    this.opened.get(code)!.add(stage);
    if (!this.isHiddenFresh(unit)) this.fresh.get(code)!.add(stage);
    // The sets are already changed at this point, so a listener that asks the library gets the new
    // answer.
    mirvane.eventBus.trigger('unitAvailable', unit);
    this.onChanged();
    mirvane.offerManager.refreshByHero(unit);
    this.save();
  }

  /** What is opened within the call is written once, at its end. */
  openTogether(open: () => void): void {
    // Remembered for calls within calls: the inner one puts back true, its save does nothing, and
    // only the outermost call writes.
    const before = this.isCollecting;
    this.isCollecting = true;
    try {
      open();
    } finally {
      // Runs even when open throws, so saving does not stay switched off and the stages opened so
      // far are written.
      this.isCollecting = before;
      this.save();
    }
  }

  /** Collects the coins for a new stage; they fly from the source. */
  removeFresh(unit: UnitReference, source: Node): void {
    // Deleting tells whether the stage was fresh, so a second tap on the same reward ends here and
    // pays nothing.
    if (!this.fresh.get(unit.code)?.delete(unit.stage)) return;
    Game.currentGame?.addReward('coins', this.calcRewardCoins(unit), source, {
      beginScale: 1.2,
      withoutDelta: true,
    });
    this.onChanged();
    this.save();
  }

  private onChanged(): void {
    mirvane.eventBus.trigger('unitStatusChanged');
    mirvane.toolbar.resetByType('unitslibrary');
  }

  calcRewardCoins({ stage }: Pick<UnitReference, 'stage'>): number {
    // Stage 1 gives 3 * 1.3 = 3.9, so 4 coins; stage 2 gives 5.07, so 5.
    return Math.round(REWARD.coins * REWARD.growth ** stage);
  }

  isOpened({ code, stage }: UnitReference): boolean {
    return this.opened.get(code)?.has(stage) ?? false;
  }

  isFresh({ code, stage }: UnitReference): boolean {
    return this.fresh.get(code)?.has(stage) ?? false;
  }

  hasOpened(code: string): boolean {
    return !!this.opened.get(code)?.size;
  }

  hasFresh(code: string): boolean {
    return !!this.fresh.get(code)?.size;
  }

  hasAnyFresh(codes: readonly string[]): boolean {
    return codes.some((code) => this.hasFresh(code));
  }

  isHidden({ code }: Pick<UnitReference, 'code'>): boolean {
    const family = mirvane.families.get(code);
    // A missing family is hidden as well, which lets callers treat its record as present once this
    // has answered no.
    return !family || HIDDEN_CODES.includes(code) || HIDDEN_TYPES.includes(family.type ?? '');
  }

  /**
   * Tells whether a stage may be opened without owing coins. That holds for whatever is hidden
   * altogether, for the families and types listed for it, and for temporary or deleted stages.
   */
  isHiddenFresh(unit: UnitReference): boolean {
    const { code, stage } = unit;
    if (this.isHidden(unit) || HIDDEN_FRESH_CODES.includes(code)) return true;
    const { type = '', units } = mirvane.families.get(code)!;
    if (HIDDEN_FRESH_TYPES.includes(type)) return true;
    if (!units[stage]) console.log('UNIT', code, stage);
    return !!units[stage]?.temporary || !!units[stage]?.deleted;
  }

  /** Belongs to expeditions alone that ended long ago. */
  isOldExpeditionFamily({ code }: Pick<UnitReference, 'code'>): boolean {
    const { travelBook, missionManager } = mirvane;
    const interval = parseInterval(OLD_EXPEDITION_INTERVAL);
    // One expedition that is unknown, still open or the main one is enough to keep the family. A
    // family that names no expeditions counts as living on the main page and is kept too.
    return (mirvane.families.get(code)?.expeditions ?? ['main']).every((id) => {
      const page = travelBook.getPageById(id);
      if (!page || page.isMain() || !page.isPassed()) return false;
      const removed = missionManager.getRemovalTime(page.missionType!);
      // The two weeks run from the removal time of the expedition's mission. Without such a time
      // the family is kept.
      return removed !== undefined && removed + interval < host.now();
    });
  }

  // ---- lists

  listOpened(code: string): LibraryUnit[] {
    return UnitsLibrary.ListByCode(code).filter((unit) => this.isOpened(unit));
  }

  /** The families of the types that live on the page, or else on the board that is played. */
  listCodesByType(types: string | readonly string[], page?: string): string[] {
    const here = page
      ? mirvane.families.listExpeditionCodes(page)
      : Game.currentGame?.level?.episode.families;
    // The order is that of the types asked for, and within each that of the families. With neither
    // a page nor a running level the list is not narrowed.
    const codes = [types].flat().flatMap((type) => this.codesByType.get(type) ?? []);
    return here ? codes.filter((code) => here.has(code)) : codes;
  }

  listOpenedOfType(type: string): string[] {
    return this.listCodesByType(type).filter((code) => this.hasOpened(code));
  }

  /** The families of the type that the player knows, or else the one that he is busy with. */
  listAvailableByType(type: string): string[] {
    const opened = this.listOpenedOfType(type);
    // The current family is looked up only when none is opened. If there is none either, the
    // result is the empty list.
    const current = opened.length > 0 ? undefined : this.getCurrentOfType(type);
    return current ? [current] : opened;
  }

  findFreshUnit<T extends Partial<UnitReference>>(units: readonly T[]): T | undefined {
    // An entry without a stage matches when its family has anything fresh; one with a stage
    // matches only if that very stage is. Entries without a code are passed over.
    return units.find(
      ({ code, stage }) =>
        code !== undefined && (stage === undefined ? this.hasFresh(code) : this.isFresh({ code, stage })),
    );
  }

  findLastOpenedUnit<T extends Partial<UnitReference>>(units: readonly T[]): T | undefined {
    return findLast(
      units,
      ({ code, stage }) => code !== undefined && stage !== undefined && this.isOpened({ code, stage }),
    );
  }

  /** The families of one tab, or of all of them. */
  listTabCodes(page: ExpeditionPage, tab?: number): readonly string[] {
    const tabs = this.listTabs(page);
    // No tab, or a number that the page does not have, gives the codes of all tabs in one list.
    return (tab === undefined ? undefined : tabs[tab]) ?? tabs.flat();
  }

  // ---- what the player is busy with

  getCurrentOfType(type: string): string | undefined {
    if (RESOURCES.includes(type)) return this.getCurrentResource(type);
    if (HEROES.includes(type)) return this.getCurrentHero(type);
    if (type === 'fruit') return this.getCurrentFruit();
    // These codes are put together from the current resource and the type: with stone as the
    // resource, chest gives stonechest.
    if (type === 'source' || type === 'chest') return `${this.getCurrentResource()}${type}`;
    const season = type === 'seasonitem' ? Game.currentGame?.season : undefined;
    return season?.isRunning() ? season.getCurrentItemCode() : undefined;
  }

  getLastOpenStage(code: string): number | undefined {
    const stages = this.opened.get(code);
    // The highest stage, whatever gaps lie below it. The check on size is needed because the
    // maximum of no numbers is -Infinity.
    return stages?.size ? Math.max(...stages) : undefined;
  }

  getLastOpenCode(type: string): string | undefined {
    const codes = this.listCodesByType(type);
    // Last means last in the order of the families, not the one opened most recently. Before any
    // is opened the first family stands in, so undefined is left for a type without families here.
    return findLast(codes, (code) => this.hasOpened(code)) ?? codes[0];
  }

  getCurrentResource(type = 'resource'): string | undefined {
    return this.getLastOpenCode(type);
  }

  /** The last known material whose castle does not stand yet. */
  getCurrentCastleResource(type = 'resource'): string | undefined {
    // A family qualifies once it is begun but lacks its final stage. If wood is complete and stone
    // is opened only up to stage 2, the answer is stone.
    const unfinished = findLast(this.listCodesByType(type), (code) => {
      const last = mirvane.families.get(code)!.units.length - 1;
      return this.hasOpened(code) && !this.isOpened({ code, stage: last });
    });
    return unfinished ?? this.getCurrentResource(type);
  }

  getCurrentFruit(): string | undefined {
    return this.getLastOpenCode('fruit');
  }

  // ---- heroes

  addHero(unit: Unit): void {
    // A unit reported twice is listed once; the comparison is by the unit itself, so two heroes of
    // the same code may both stand here.
    if (!this.heroes.includes(unit)) this.heroes.push(unit);
  }

  removeHero(unit: Unit): void {
    // Makes a new array, so a list that listAvailableHeroes gave out earlier does not lose entries
    // while someone walks through it.
    this.heroes = this.heroes.filter((hero) => hero !== unit);
    mirvane.toolbar.resetByType('orders');
  }

  isHeroAvailable(code: string): boolean {
    return this.heroes.some((hero) => hero.code === code);
  }

  listAvailableHeroes(): readonly Unit[] {
    return this.heroes;
  }

  getHeroType(): string {
    return mirvane.travelBook.getCurrentPage().board.collection[0][0]!;
  }

  /** The next hero to collect, and those that may come beside him. */
  listUnopenedHeroes(type = 'hero'): string[] {
    const missing = this.listCodesByType(type).filter((code) => !this.isHeroAvailable(code));
    // The first missing hero is listed in any case, later ones only if they may drop in parallel.
    // With B, C and D missing and only D marked so, the result is B and D.
    return missing.filter((code, index) => index === 0 || mirvane.families.get(code)!.parallelDrop);
  }

  getCurrentHero(type = 'hero'): string | undefined {
    return this.listUnopenedHeroes(type)[0];
  }

  getActiveHero(type = 'hero'): string | undefined {
    // The last in the order of the families, not the last to arrive on the board.
    return findLast(this.listCodesByType(type), (code) => this.isHeroAvailable(code));
  }

  // ---- names

  getFamilyName(code: string): string {
    const key = `Units.${code}.name`;
    return Messages.has(key) ? Messages.get(key) : `${code} family`;
  }

  getUnitName({ code, stage }: UnitReference, withoutSkins = false): string {
    // A name from the skin in use wins over the text of the stage, unless the caller asks to do
    // without skins.
    const skin = withoutSkins ? undefined : mirvane.skins.getSlot('unit', { code, stage });
    if (skin?.name) return skin.name;
    // Keys count stages from 1, so stage 0 of wood is looked up as Units.wood.stage1.name. Without
    // a text the code and that same number serve as the name.
    const key = `Units.${code}.stage${stage + 1}.name`;
    return Messages.has(key) ? Messages.get(key) : `${code} stage ${stage + 1}`;
  }
}

function hasRewardedAdverts(): boolean {
  return mirvane.rewardedAdsManager.isEnabled();
}

function isRecord(value: unknown): value is Record<string, unknown> {
  // Null and arrays are objects to typeof as well, and have to be ruled out by hand.
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function readInfo(value: unknown): LibraryInfo | undefined {
  if (!isRecord(value)) return undefined;
  const { opened, fresh } = value;
  // Each half is judged alone: if one is not an object it becomes empty, and the other is still
  // read.
  return { opened: isRecord(opened) ? opened : {}, fresh: isRecord(fresh) ? fresh : {} };
}

function readStages(value: unknown): number[] {
  if (typeof value === 'number') return fromBit(value);
  // In the object form only the keys count, not their values: keys 0 and 3 give stages 0 and 3.
  // Keys that are not whole numbers are dropped, and a value of another kind gives no stages.
  return isRecord(value) ? Object.keys(value).map(Number).filter(Number.isInteger) : [];
}

function listToBit(stages: Stages): StoredStages {
  const packed: StoredStages = {};
  // Each stage sets the bit of its number, so stages 1 and 2 become 2 + 4 = 6. Empty sets are left
  // out, which keeps untouched families from filling the record.
  for (const [code, set] of stages) if (set.size > 0) packed[code] = toBit([...set], SYNCED_BITS);
  return packed;
}
