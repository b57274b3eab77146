/*
 * Adds the layouts of two energy windows and one font to the shared styles. The type of the new
 * entries is derived from the table, so a window added there is typed without further work.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { middle } from '../../framework/ui/kit/places.ts';

/**
 * A function and not a constant, so each call builds fresh objects.
 */
const tables = () => ({
  ExtendUnlimitedLivesWindow: {
    margin: 75,
    padding: { bottom: 40 },
    text: { width: 700, height: 300 },
    button: { width: 300, height: 100 },
  },
  SpecialEnergyOfferWindow: {
    margin: 30,
    button: { width: 300, height: 120 },
    reward: { ...middle(550, 240), vertical: middle(215, 275), rotation: 9 },
    animation: { width: 1200, height: 850 },
    /** Where the screen is narrow. */
    narrow: { width: 720, height: 660 },
  },
});
type EnergyStyles = ReturnType<typeof tables>;

declare module '../../boot/base/styles.ts' {
  interface Styles extends EnergyStyles {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    ENERGY_OFFER: FontStyle;
  }
}

export function installEnergyStyles(): void {
  // Assigning replaces a whole window entry of the same name; it does not merge its fields.
  Object.assign(styles, tables());
  overrideFonts(styles.FONTS, { ENERGY_OFFER: { size: 60, color: styles.COLORS.WHITE } });
}
