/*
 * Holds the measures of the victory and lose windows and copies them into the shared styles. The
 * Styles interface takes its type from the same table, but the values exist only after the install
 * function has run.
 */
import { styles } from '../../boot/base/styles.ts';
import { left, place, right, top } from '../../framework/ui/kit/places.ts';

const tables = () => ({
  VictoryWindow: {
    margin: 70,
    prizesMargin: 60,
    icon: { width: 130, height: 130 },
    homeButton: place(right(-30), top(-30)),
  },
  LoseWindow: {
    ...{ margin: 20, heartsMargin: 5, button: { width: 300, height: 100 } },
    /** Beside the title, which is long. */
    hardIcon: place(left(-24), top(46)),
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

export function installLevelResultStyles(): void {
  Object.assign(styles, tables());
}
