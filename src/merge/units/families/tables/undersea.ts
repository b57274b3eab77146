/*
 * Hands the given registry a table with no families in it.
 */
import type { FamiliesRegistry } from '../Families.ts';

export function installUnderseaFamilies(families: FamiliesRegistry): void {
  families.define({});
}
