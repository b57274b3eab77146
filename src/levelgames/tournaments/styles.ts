/*
 * Adds the layout of the tournament window and two corner decors to the shared styles when
 * installTournamentStyles() is called.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { centerY, left, place, right, top } from '../../framework/ui/kit/places.ts';

/**
 * With a panel, 450 for the small table, 247 for the panel and a margin of 20 make 717, close to
 * the full table's 725.
 */
const tables = () => ({
  MissionWindow: {
    margin: 20,
    button: { width: 260, height: 100 },
    table: { height: 725, small: 450 },
    panel: {
      height: 247,
      animation: { width: 250, height: 247, ...place(left(), centerY()) },
      text: { width: 330, height: 150, ...place(right(-50), centerY()) },
    },
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
export function installTournamentStyles(): void {
  Object.assign(styles, tables());
  // Merged one level deeper, so that the decors already there stay; SceneDecors has to exist by
  // now.
  Object.assign(styles.SceneDecors, {
    missionWindowEaster: { image: frame('easter', 'corner'), ...place(right(-30), top(-56)) },
    missionWindowMemorial: { image: frame('memorial', 'corner'), ...place(right(-30), top(-56)) },
  });
}
