import { overrideStyles } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { mirvane } from '../../mirvane.ts';
import { installThemeTexts } from './fonts.ts';
import { installOrnaments } from './ornaments.ts';
import { mergeTables, tables } from './tables.ts';

/** A table that no feature has brought yet has nothing to change. */
export function overrideTables(changes: Record<string, object>): void {
  const all = styles as unknown as Record<string, object | undefined>;
  for (const [name, change] of Object.entries(changes)) if (all[name]) overrideStyles(all[name], change);
}

/** The look of this game: its colours, fonts and ornaments, and its numbers for the framework's views. */
export function installTheme(): void {
  installOrnaments();
  installThemeTexts();
  overrideTables(tables());
  if ((mirvane.config?.type ?? 'merge') === 'merge') overrideTables(mergeTables());
}
