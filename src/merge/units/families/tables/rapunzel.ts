/*
 * Defines an empty table of families on the given registry.
 */
import type { FamiliesRegistry } from '../Families.ts';

export function installRapunzelFamilies(families: FamiliesRegistry): void {
  families.define({});
}
