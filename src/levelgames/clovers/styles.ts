import { styles } from '../../boot/base/styles.ts';

const tables = () => ({
  MissionAnimationView: {
    bezierLength: 250,
    /** Points a second. */
    flySpeed: 1500,
    upY: 100,
    flyTo: { first: { y: 300 }, second: { y: 300 } },
    scale: 1,
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

export function installCloverStyles(): void {
  Object.assign(styles, tables());
}
