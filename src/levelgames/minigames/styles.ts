/*
 * Adds the sizes for the small games to the shared styles object and to its type. The type knows
 * them at once, but the values exist only after installMiniGameStyles has run, so that must come
 * before their windows are built.
 */
import { styles } from '../../boot/base/styles.ts';

const tables = () => ({
  TreasureSearchWindow: { margin: 24, text: { width: 600 } },
  TreasureSearchView: { cell: { width: 116, height: 96 }, top: { height: 170, margin: 14 } },
  StickersCollectionWindow: {
    margin: 20,
    book: { width: 600, height: 400 },
    progressBar: { width: 405, giftX: 30, tooltip: { width: 260, height: 100 } },
    barTitle: { width: 600 },
  },
  TellWindow: { text: { width: 650, height: 400 } },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

/** Only games with levels need them. */
export function installMiniGameStyles(): void {
  Object.assign(styles, tables());
}
