import { overrideStyles } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { installThemeTexts } from './fonts.ts';
import { installSceneDecors } from './sceneDecors.ts';
import { type Changes, tables } from './tables.ts';

export function overrideTables(changes: Changes): void {
  const all = styles as unknown as Record<string, object | undefined>;
  for (const [name, change] of Object.entries(changes as Record<string, object>)) {
    if (!all[name]) throw new Error(`No view has installed the table "${name}" that is to be changed`);
    overrideStyles(all[name], change);
  }
}

/** The look of this game: its colours and fonts, and its numbers for the framework's views. */
export function installTheme(): void {
  installSceneDecors();
  installThemeTexts();
  overrideTables(tables());
}
