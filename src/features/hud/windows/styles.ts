/*
 * Puts the sizes of the session windows into the shared styles, with larger ones when the
 * orientation is horizontal.
 */
import { increaseStylesByKoef } from '../../../boot/base/scaling.ts';
import { styles } from '../../../boot/base/styles.ts';

const tables = () => ({
  /** The box of the message. */
  RestartWindow: { width: 590, height: 460 },
  ReloadWindow: { margin: 20, button: { width: 400 }, text: { width: 600 } },
  LocalStorageDisabledWindow: {
    width: 600,
    margin: 20,
    padding: { x: 0, y: 35 },
    button: { width: 200 },
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

const WIDE = { restartFactor: 1.4, reloadText: 900 };

export function installSessionWindowStyles(orientation?: string): void {
  // Fresh tables replace those of an earlier call, so the factor 1.4 never builds on itself and
  // the wide text width does not linger.
  Object.assign(styles, tables());
  if (orientation !== 'horizontal') return;
  increaseStylesByKoef(styles.RestartWindow, WIDE.restartFactor);
  styles.ReloadWindow.text.width = WIDE.reloadText;
}
