/*
 * Adds the settings of the mission animation to the shared styles and gives four tournaments their
 * positions in the reward view. Importing it changes no style: that waits for installCloverStyles,
 * which needs styles.UI.RewardElementView to exist by then.
 */
import { styles } from '../../boot/base/styles.ts';
import { bottom, left, place, right } from '../../framework/ui/kit/places.ts';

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

const TOURNAMENTS = ['MagicTournament', 'RoseTournament', 'TulpanTournament', 'LetterTournament'];
/** Above the gold of the level, or beside it. */
const positions = [
  place(left(40), bottom(120)),
  place(right(-124), bottom(210)),
  place(left(450), bottom(58)),
];

export function installCloverStyles(): void {
  Object.assign(styles, tables());
  const { elements } = styles.UI.RewardElementView;
  // The spread keeps the other fields an element already has; a position set earlier is replaced
  // whole.
  for (const name of TOURNAMENTS) elements[name] = { ...elements[name], position: { positions } };
}
