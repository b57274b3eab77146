/*
 * Holds the sizes and places for the window before a level and adds them to the shared styles,
 * along with one font. The views read them from there by the name of the table.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { bottom, centerX, centerY, left, place, right, top } from '../../framework/ui/kit/places.ts';

/**
 * A function and not a constant, so the places are worked out when the styles are installed and
 * not on import.
 */
const tables = () => ({
  BoosterBeforeView: {
    size: 186,
    icon: place(centerX(), centerY()),
    price: place(centerX(), top(16)),
    /** The amount, the gift or the advert. */
    badge: place(right(14), bottom(-14)),
    /** Its tip points at the picture. */
    adBubble: { ...place(right(42), top(42)), scale: 0.6 },
    unlock: { width: 176, height: 60, textWidth: 145, ...place(centerX(), bottom(-15)) },
  },
  BoostersBeforeComponent: { margin: 25, contentMargin: 50 },
  BoosterBeforeAmountView: { rise: 4, width: 55 },
  LanternView: { offset: { x: 0, y: 150 }, show: { y: 100 }, hide: { y: 1000 } },
  LevelStartWindow: { margin: 20, button: { width: 300, height: 100 }, hardIcon: place(left(20), top(20)) },
});
type Tables = ReturnType<typeof tables>;
/**
 * Lets the shared styles know these tables by type. The type follows from the function above, so a
 * new entry there needs no second declaration.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    BOOSTER_BEFORE_AMOUNT_TEXT: FontStyle;
  }
}

export function installLevelStartStyles(): void {
  Object.assign(styles, tables());
  overrideFonts(FONTS, { BOOSTER_BEFORE_AMOUNT_TEXT: { name: 'default', size: 40, color: COLORS.WHITE } });
}
