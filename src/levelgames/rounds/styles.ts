import { styles } from '../../boot/base/styles.ts';

const tables = () => ({
  /** `gap` lies between name, picture and number, `lower` is how far below the middle the winner ends. */
  RoundResultsComponent: { margin: 90, below: 80, gap: 10, lower: 30 },
  RoundCountdownComponent: { below: 30 },
  WordsListComponent: {
    row: { inset: 12, height: 70, margin: 5 },
    /** Above and below the list. */
    padding: 4,
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

export function installRoundStyles(): void {
  Object.assign(styles, tables());
}
