/*
 * Adds the sizes and fonts of the git buttons and their window to the shared style table. The
 * types are merged in at compile time, but the values exist only after the install, which must
 * therefore come before those views are built.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';

const GIT_TEXT_COLOR = new Color(89, 144, 221);

const tables = () => ({
  GitButtonsView: { size: 60, margin: 10 },
  GitInfoWindow: {
    button: { width: 190, height: 70 },
    list: { width: 450, height: 500 },
    panel: { width: 600, above: 150 },
    fileButton: { width: 100, height: 44 },
    titleY: 60,
    fonts: {
      text: { size: 25, color: GIT_TEXT_COLOR } as FontStyle,
      title: { size: 35, color: GIT_TEXT_COLOR } as FontStyle,
    },
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

/** Only the content's editor needs them. */
export function installGitStyles(): void {
  Object.assign(styles, tables());
}
