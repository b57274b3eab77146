/*
 * Passes the registry a families table that has no entries.
 */
import type { FamiliesRegistry } from '../Families.ts';

export function installXmasFamilies(families: FamiliesRegistry): void {
  families.define({});
}
