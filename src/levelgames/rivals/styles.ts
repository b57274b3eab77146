/*
 * Gives the cards of the racers and their column their measures, the alarm colour and a font. The
 * two interface declarations make the new entries known to the compiler, while the values are
 * added by the install function, which has to run before a card is built.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import { atBottom, bottom, left, middle, place, right, top } from '../../framework/ui/kit/places.ts';

const tables = () => ({
  TournamentPlayerView: {
    ...{ width: 130, height: 110 },
    avatar: { ...middle(0, 10), scale: 0.7 },
    amount: place(right(12), bottom(34)),
    name: { ...atBottom(0, 0), width: 100, height: 40, padding: 17, dy: 3 },
    delta: { x: 55, y: 0 },
    /** Of a player who is not among the first. */
    alarm: new Color(255, 120, 110),
  },
  TournamentPlayersView: { ...place(left(-8), top(-165)), padding: { x: 15, y: 20 }, margin: 10 },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    TOURNAMENT_PLAYER_TEXT: FontStyle;
  }
}

export function installRivalStyles(): void {
  Object.assign(styles, tables());
  // Runs after the tables are copied and reads styles.COLORS, so the colours must be in place by
  // then.
  overrideFonts(styles.FONTS, {
    TOURNAMENT_PLAYER_TEXT: { size: 30, color: styles.COLORS.COLOR_BROWN, name: 'nostroke' },
  });
}
