import { styles } from '../../boot/base/styles.ts';

const tables = () => ({
  NewLeagueWindow: { width: 550, height: 500, button: { width: 280, height: 110 } },
  LeadersWindow: {
    width: 830,
    height: 700,
    margin: 10,
    /** The captions over the columns. */
    head: { height: 50, captions: [-330, -60, 320] },
    /** From the edges of the table to the middle of the arrows. */
    arrow: 46,
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

export function installLeagueStyles(): void {
  Object.assign(styles, tables());
}
