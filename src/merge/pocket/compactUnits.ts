/*
 * Turns units into a short text and back. A delimiter and one digit name a family, and the
 * characters after them are stages until the next delimiter. Both directions depend on the family
 * ids being unique and small enough, which `checkFamilyIds` enforces by throwing.
 */
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { Base80 } from '../../framework/core/Base80.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

const BASE = 80;
/** None of them is a digit of base 80. */
const DELIMITERS = ':,;.~_{}[]';
const MAX_DATA_LENGTH = 200;

/** Units as a short text: for each family two characters, followed by one for the stage of each of its units. */
export function compactUnits(sorted: readonly UnitReference[]): string {
  let text = '';
  let group: string | undefined;
  const truncated: UnitReference[] = [];
  for (const unit of sorted) {
    const head = unit.code === group ? '' : headOf(unit.code);
    if (text.length + head.length + 1 > MAX_DATA_LENGTH) {
      // `group` stays as it is for a skipped unit, so the next one of that family still counts the
      // two characters of its head.
      truncated.push(unit);
      continue;
    }
    text += head + Base80.compactNumber(unit.stage);
    group = unit.code;
  }
  if (truncated.length > 0)
    throwAsync(`pocket string is too long: truncated units ${truncated.map(GetKey).join(' ')}`);
  return text;
}

function headOf(code: string): string {
  const id = mirvane.families.getIdByCode(code)!;
  return DELIMITERS[Math.floor(id / BASE)] + Base80.compactNumber(id % BASE);
}

export function expandUnits(text: string): UnitReference[] {
  const units: UnitReference[] = [];
  let code: string | undefined;
  let unreadable = '';
  for (let i = 0; i < text.length; i++) {
    const character = text[i]!;
    const delimiter = DELIMITERS.indexOf(character);
    if (delimiter >= 0) {
      // Steps over the digit as well, so it is not read as a stage. A text cut off after a
      // delimiter yields an empty digit here.
      const digit = text[++i] ?? '';
      code = mirvane.families.getCodeById(BASE * delimiter + Base80.expandNumber(digit));
      // With an unknown family `code` is now unset, so its stages are collected as unreadable too,
      // up to the next delimiter. The other units are still returned.
      if (!code) unreadable += character + digit;
    } else if (code) units.push({ code, stage: Base80.expandNumber(character) });
    else unreadable += character;
  }
  if (unreadable) throwAsync(`expand unknown unit in pocket: ${unreadable}`);
  return units;
}

/** What the text relies on. */
export function checkFamilyIds(): void {
  const seen = new Set<number>();
  for (const code of mirvane.families.codes) {
    const id = mirvane.families.getIdByCode(code);
    if (id === undefined) throw new Error(`No id specified for family: ${code}`);
    // Ten delimiters times 80 digits leave room for ids 0 to 799.
    if (id >= BASE * DELIMITERS.length) throw new Error(`Family id ${id} is big`);
    if (seen.has(id)) throw new Error(`Not unique family id ${id}`);
    seen.add(id);
  }
}
