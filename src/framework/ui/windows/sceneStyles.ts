/*
 * Fills the shared styles object with the defaults for a scene, the layer that dims it and the
 * wait window, and sets the one font that goes with them. The types merged into Styles and Fonts
 * follow from the same tables, so a new key needs no second declaration.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import type { Color } from '../../../engine/Color.ts';
import type { PositionSpec } from '../../../engine/position.ts';
import type { AudioStyles, BackgroundStyles } from './FixedWidthScene.ts';

/**
 * A function, so that url() is asked when the styles are installed and not when the module is
 * imported.
 */
const tables = () => ({
  FixedWidthScene: {
    background: undefined as BackgroundStyles | undefined,
    sound: { res: url('main', 'background_music_map'), delay: 0.5 } as AudioStyles,
    clearColor: undefined as Color | undefined,
  },
  ShadowView: { duration: 0.3, opacity: 150 },
  WaitWindow: {
    /** Seconds that a wait may take before it is seen. */
    delay: 0.2,
    text: { x: 0, y: 0 } as PositionSpec | undefined,
  },
});

type Tables = ReturnType<typeof tables>;
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    WAIT_WINDOW_TEXT: FontStyle;
  }
}

/** A scene, and what lies over it while windows open. */
export function installSceneStyles(): void {
  const { FONTS, COLORS, DECORATORS } = styles;
  Object.assign(styles, tables());
  overrideFonts(FONTS, {
    WAIT_WINDOW_TEXT: { size: 50, color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE },
  });
}
