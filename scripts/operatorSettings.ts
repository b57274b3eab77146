import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { completeSettings } from '../src/boot/config/operator.ts';
import { portals } from '../src/boot/config/portals.ts';

type Settings = Record<string, unknown>;

const file = fileURLToPath(new URL('../operator.json', import.meta.url));
const isTable = (value: unknown): value is Settings =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What nobody reads stays out of the pages: it may be a secret. An empty table takes names of the operator's own. */
export function takeKnown(own: Settings, known: Settings): Settings {
  const isOpen = Object.keys(known).length === 0;
  return Object.fromEntries(
    Object.entries(own)
      .filter(([name]) => isOpen || Object.hasOwn(known, name))
      .map(([name, value]) => {
        const table = known[name];
        return [name, isTable(table) ? takeKnown(isTable(value) ? value : {}, table) : value];
      }),
  );
}

/** What the build puts in the place of two names of the game's scripts. */
export function defineSettings(own: Settings): Record<'OPERATOR_SETTINGS' | 'PORTAL_SETTINGS', string> {
  const section = isTable(own.portals) ? own.portals : {};
  return {
    OPERATOR_SETTINGS: JSON.stringify(takeKnown(own, completeSettings({}))),
    PORTAL_SETTINGS: JSON.stringify(takeKnown(section, portals)),
  };
}

/** Addresses and accounts of whoever operates the game; see src/boot/config/operator.ts. */
export const ownSettings: Settings = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
