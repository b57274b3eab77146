import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { installLate } from '../../../boot/base/scaling.ts';
import { styles } from '../../../boot/base/styles.ts';

const tables = () => ({
  SpPlatformButtons: {
    /** Between the groups, between a link and its button, and between the parts of a link. */
    buttonsMargin: 50,
    linkMargin: 10,
    textMargin: 5,
    maxButtonWidth: 600,
    maxTextWidth: 600,
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    BLUE_LINK_TEXT: FontStyle;
    BLACK_LINK_TEXT: FontStyle;
  }
}

let isInstalled = false;

/** They come with the portal's own screen. */
export function installSpMobageStyles(): void {
  if (isInstalled) return;
  isInstalled = true;
  installLate(addTables);
}

function addTables(): void {
  Object.assign(styles, tables());
  const { FONTS, COLORS } = styles;
  overrideFonts(FONTS, {
    BLUE_LINK_TEXT: { size: 40, color: COLORS.COLOR_BLUE },
    BLACK_LINK_TEXT: { size: 40, color: COLORS.BLACK },
  });
}
