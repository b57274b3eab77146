/*
 * Builds the measures of the account windows and merges them into the shared styles. The
 * declaration only widens the type: the values can be read once installAccountStyles has run, not
 * before.
 */
import { styles } from '../../../boot/base/styles.ts';

const tables = () => ({
  /** Shared by all windows of an account that goes. */
  DeleteAccountWindow: {
    Window: { padding: { left: 80, right: 80, top: 80, bottom: 70 } },
    info: { padding: { x: 40, y: 30 }, margin: 24, width: 760, narrowWidth: 520 },
    margin: 30,
    button: { width: 300, height: 100 },
  },
  NewVersionWindow: { width: 600, margin: 20, button: { width: 200, height: 90 } },
});
type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

export function installAccountStyles(): void {
  Object.assign(styles, tables());
}
