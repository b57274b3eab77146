/*
 * Adds the sizes, places and font of the booster views to the shared style tables, and tells the
 * compiler about them. The values come into being when installBoosterStyles runs, which must
 * happen before a view reads them.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import { middle } from '../../framework/ui/kit/places.ts';

const tables = () => ({
  BaseButtonBooster: {
    width: 180,
    height: 170,
    icon: middle(0, 22),
    price: { ...middle(0, -48), box: { width: 130, height: 40 } },
    arrow: middle(0, 140),
    callColor: new Color(255, 190, 70),
  },
  Rocket: { flyUp: 150 },
  /** The eye begins so far before the first letter, and lights so much of the way. */
  EyeBoosterView: { before: 300, light: 200 },
});
/**
 * Derived from the tables, so a new entry is typed without a second declaration.
 */
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    BUTTON_BOOSTER: FontStyle;
  }
}

export function installBoosterStyles(): void {
  // A table of the same name is replaced as a whole, not merged field by field.
  Object.assign(styles, tables());
  const look = { color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  overrideFonts(FONTS, { BUTTON_BOOSTER: { size: 40, ...look } });
}
