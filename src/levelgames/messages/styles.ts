/*
 * Holds the default looks of shouts and level messages, and puts them into the shared styles and
 * fonts. The tables are made by a function, so colours aside, places and links are worked out when
 * the install function runs and not on import. The type of the tables is taken from that same
 * function and merged into the shared Styles, so a new entry is known to the compiler without
 * being declared twice. Code that reads these entries needs the install function to have run
 * before.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { Color } from '../../engine/Color.ts';
import { middle } from '../../framework/ui/kit/places.ts';

export interface ExclamationStyles {
  width: number;
  height: number;
  /** By wide mode. */
  scale?: readonly number[];
  sound?: { delay: number };
}

const BASE: ExclamationStyles = { width: 650, height: 200 };
const SOUNDS = ['sc_welldone', 'sc_welldone2', 'sc_welldone3'] as const;

const RED = new Color(255, 35, 60);
const LIGHT_GREEN = new Color(182, 248, 68);
const BLUE = new Color(0, 177, 249);
const ORANGE = new Color(233, 117, 38);
const PURPLE = new Color(194, 11, 227);
const GREEN = new Color(0, 209, 121);
const DARK_RED = new Color(241, 15, 51);

/**
 * The casts widen the types: a theme may set rays to undefined or give a pattern, and the view
 * checks both.
 */
const tables = () => ({
  Exclamations: {
    base: BASE,
    quendal: {
      ...{ ...BASE, width: 760, scale: [0.8, 1, 1], sound: { delay: 0.6 } },
      /** By what is called out. */
      colors: {
        ...{ default: BLUE, warning: DARK_RED, yeah: RED, super: LIGHT_GREEN, yay: BLUE },
        ...{ lets_go: ORANGE, ohyeah: PURPLE, oh: GREEN, wow: DARK_RED },
      } as Partial<Record<string, Color>>,
    },
    actor: {
      ...BASE,
      actorActions: SOUNDS.map((sound, index) => ({
        animation: `attack${index + 1}`,
        sound: url('exclamations', sound),
      })),
    },
  },
  GameMessageView: {
    text: middle(0, 0),
    title: { width: 200, bg: middle(0, 110) },
    hero: { ...middle(0, 190), scale: 1 },
    rays: { scale: 1.4 } as { scale: number } | undefined,
    /** The band is a row of pictures, so far apart. */
    pattern: undefined as { margin: number } | undefined,
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
/**
 * These names have to be declared by hand, unlike the tables, and should match the keys given to
 * overrideFonts below.
 */
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    MESSAGE_TEXT_NORMAL: FontStyle;
    MESSAGE_TEXT_WARNING: FontStyle;
    MESSAGE_TEXT_CONGRATS: FontStyle;
    CONGRATS_MESSAGE_FONT: FontStyle;
    CONGRATE_TEXT: FontStyle;
    GAME_MESSAGE_TEXT: FontStyle;
    GAME_MESSAGE_TITLE_TEXT: FontStyle;
  }
}

export function installLevelMessageStyles(): void {
  // Replaces whole entries and does not merge them: whatever stood under Exclamations or
  // GameMessageView before is gone, so changes to them must come after this call.
  Object.assign(styles, tables());
  const outlined = { stroke: DECORATORS.IMAGE_FONT_STROKE, shadow: DECORATORS.BUTTON_TEXT_SHADOW };
  // The shared base of the shouts. What follows the spread wins: the warning keeps size 90 and
  // changes its colour, the congratulation keeps white and grows to 110.
  const shout = { size: 90, color: COLORS.WHITE, ...outlined };
  overrideFonts(FONTS, {
    MESSAGE_TEXT_NORMAL: shout,
    MESSAGE_TEXT_WARNING: { ...shout, color: new Color(255, 214, 90) },
    MESSAGE_TEXT_CONGRATS: { ...shout, size: 110 },
    CONGRATS_MESSAGE_FONT: { ...shout, size: 110 },
    CONGRATE_TEXT: { ...shout, size: 100 },
    GAME_MESSAGE_TEXT: {
      size: 60,
      color: COLORS.WHITE,
      stroke: { size: 1, color: new Color(145, 56, 188) },
    },
    GAME_MESSAGE_TITLE_TEXT: { size: 30, color: COLORS.WHITE, ...outlined },
  });
}
