import { throwAsync } from '../../engine/util/throwAsync.ts';
import { FamiliesIds } from './FamiliesIds.ts';
import type { Family, FamilyDefinition, FamilyDefinitions, PageId } from './Family.ts';
import type { StageRecord, UnitReference } from './StageRecord.ts';
import { familyTables } from './tables/index.ts';

export interface FamiliesOptions {
  /** Adds the boards that are still being made, and checks the codes. */
  debugMode?: boolean;
  /** Leaves out this family, or only this stage of it, to show how such units load. */
  unknownUnitTest?: Partial<UnitReference>;
}

const idToCode: ReadonlyMap<number, string> = new Map(
  Object.entries(FamiliesIds).map(([code, id]) => [id, code]),
);

/** Every family of units by its code. Codes come from saved games and servers, so unknown ones are normal. */
export class Families {
  private definitions = new Map<string, FamilyDefinition>();
  private families = new Map<string, Family>();
  /** What stood there before, by codes. */
  private readonly overrides: Map<string, FamilyDefinition | undefined>[] = [];

  /** In the order of first definition, which is the order in which lists of families are shown. */
  get codes(): readonly string[] {
    return [...this.families.keys()];
  }

  get(code: string): Family | undefined {
    return this.families.get(code);
  }

  getStage(code: string, stage: number): Readonly<StageRecord> | undefined {
    return this.families.get(code)?.units[stage];
  }

  initialize(options: FamiliesOptions = {}): void {
    this.definitions.clear();
    for (const table of familyTables) {
      if (!table.debugOnly || options.debugMode) table.install(this);
    }
    this.afterInitialize(options);
  }

  define(families: FamilyDefinitions): void {
    for (const [code, family] of Object.entries(families)) {
      if (this.definitions.has(code)) throw new Error(`The family "${code}" is defined twice`);
      this.definitions.set(code, family);
    }
  }

  /** Completes the table; runs again whenever it has changed. */
  afterInitialize({ debugMode, unknownUnitTest }: FamiliesOptions = {}): void {
    if (debugMode && unknownUnitTest) this.forget(unknownUnitTest);
    if (debugMode) checkCodes(this.definitions.keys());
    const allPages = listPages(this.definitions.values());
    this.families = new Map(
      [...this.definitions].map(([code, definition]) => [code, complete(code, definition, allPages)]),
    );
  }

  /** Others take the place of the families with their codes, until they are taken back. */
  overrideFamilies(families: FamilyDefinitions): void {
    const entries = Object.entries(families);
    this.overrides.push(new Map(entries.map(([code]) => [code, this.definitions.get(code)])));
    for (const [code, family] of entries) this.definitions.set(code, family);
    this.afterInitialize();
  }

  unoverrideFamilies(): void {
    if (this.overrides.length === 0) return;
    for (const replaced of this.overrides.splice(0).reverse())
      for (const [code, family] of replaced)
        if (family) this.definitions.set(code, family);
        else this.definitions.delete(code);
    this.afterInitialize();
  }

  listExpeditionCodes(page: string): ReadonlySet<string> {
    const codes = new Set<string>();
    for (const family of this.families.values()) {
      if (family.expeditions.some((id) => id === page)) codes.add(family.code);
    }
    return codes;
  }

  /** Answers for families that are gone, too. */
  getCodeById(id: number): string | undefined {
    return idToCode.get(id);
  }

  getIdByCode(code: string): number | undefined {
    return Object.hasOwn(FamiliesIds, code) ? FamiliesIds[code] : undefined;
  }

  /**
   * Prizes and old records count stages without the deleted ones; answers the stage of today's table.
   */
  RepairDeletedStages(code: string, stage: number): number {
    const units = this.families.get(code)?.units;
    if (!units) {
      throwAsync(`RepairDeletedStages wrong code - ${code}`);
      return stage;
    }
    const skipped = units.filter(({ deleted }, index) => deleted && index < stage).length;
    const repaired = Math.min(stage + skipped, units.length - 1);
    return units[repaired]?.deleted ? this.calcNewStageThenDeleted(code, repaired) : repaired;
  }

  /** What becomes of a unit at a deleted stage: the next one, or near the end of the family the one before. */
  calcNewStageThenDeleted(code: string, stage: number): number {
    const family = this.families.get(code)!;
    const last = family.units.length - (family.type === 'resource' ? 4 : 3);
    return stage <= last ? stage + 1 : stage - 1;
  }

  private forget({ code, stage }: Partial<UnitReference>): void {
    const family = code === undefined ? undefined : this.definitions.get(code);
    if (!family) return;
    if (stage === undefined) {
      this.definitions.delete(code!);
    } else {
      const units = [...family.units];
      if (stage in units) delete units[stage];
      this.definitions.set(code!, { ...family, units });
    }
  }
}

function complete(code: string, definition: FamilyDefinition, allPages: readonly PageId[]): Family {
  const { images, ...rest } = definition;
  if (images === code) console.warn(`remove ${code} images`);
  return {
    ...rest,
    ...(images && images !== code ? { images } : {}),
    code,
    id: FamiliesIds[code],
    expeditions: definition.expeditions === 'all' ? allPages : pagesOf(definition),
  };
}

function pagesOf({ expeditions }: FamilyDefinition): readonly PageId[] {
  if (!expeditions || expeditions === 'all') return ['main'];
  return typeof expeditions === 'string' ? [expeditions] : expeditions;
}

/** The boards in the order in which the table first names them. */
function listPages(definitions: Iterable<FamilyDefinition>): PageId[] {
  const pages = new Set<PageId>();
  for (const definition of definitions) {
    if (definition.expeditions !== 'all') for (const page of pagesOf(definition)) pages.add(page);
  }
  return [...pages];
}

function checkCodes(codes: Iterable<string>): void {
  for (const code of codes) {
    if (!/^[a-zA-Z0-9]+$/.test(code))
      throw new Error(`Invalid family code: ${code}. The family code must match the regex [a-zA-Z0-9]`);
  }
}
