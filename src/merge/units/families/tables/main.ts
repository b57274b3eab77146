/*
 * Five install functions, each passing an empty table to the registry it is given. Being separate,
 * they let the caller choose when each table is defined.
 */
import type { FamiliesRegistry } from '../Families.ts';

export function installMainFamilies(families: FamiliesRegistry): void {
  families.define({});
}

export function installSeasonFamilies(families: FamiliesRegistry): void {
  families.define({});
}

export function installLateMainFamilies(families: FamiliesRegistry): void {
  families.define({});
}

export function installPlaceholderFamily(families: FamiliesRegistry): void {
  families.define({});
}

export function installBankFamily(families: FamiliesRegistry): void {
  families.define({});
}
