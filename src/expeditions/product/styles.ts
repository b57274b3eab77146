/*
 * Lays this game's own colours, decorators, font changes and one window height over what the theme
 * has set. The tables are functions, so they read the shared COLORS and DECORATORS when they are
 * called and not when the module loads. Installing therefore goes from colours to decorators to
 * fonts, each step using what the one before has written. The declared interfaces take their
 * members from the same functions, which keeps names and types in step.
 */
import { COLORS, type Colors } from '../../boot/base/colors.ts';
import { DECORATORS, type Decorators, type Shadow, type Stroke } from '../../boot/base/decorators.ts';
import type { FontStyle, Fonts } from '../../boot/base/fonts.ts';
import { override, overrideColors } from '../../boot/base/overriding.ts';
import { Color } from '../../engine/Color.ts';
import { changeFonts } from '../theme/fonts.ts';
import { overrideTables } from '../theme/installTheme.ts';
import type { Changes } from '../theme/tables.ts';

const colors = () => ({
  GUIDEWINDOW_TEXT_COLOR: new Color(173, 85, 14),
  TITLE_COLOR_YELLOW: new Color(134, 56, 10),
  TITLE_SHADOW: new Color(255, 251, 126),
});
/**
 * The type comes from the table itself, so a colour added above is known to everyone who uses
 * Colors.
 */
type ProductColors = ReturnType<typeof colors>;
declare module '../../boot/base/colors.ts' {
  interface Colors extends ProductColors {}
}

const stroke = (color: Color, size: number): Stroke => ({ color, size });
/**
 * The offset is only vertical: a height of -3 with a blur of 0 gives the direction { width: 0,
 * height: -3 } and a hard edge.
 */
const shadow = (color: Color, height: number, blur: number): Shadow => ({
  color,
  direction: { width: 0, height },
  blur,
});

/**
 * WHITE_TEXT_STROKE takes its black from COLORS at the call, so the colours have to be in place by
 * then.
 */
const decorators = () => ({
  WHITE_TEXT_STROKE: stroke(COLORS.BLACK, 2),
  STARTQUESTWINDOW_DARK_SHADOW: shadow(new Color(255, 249, 221), -3, 0),
  GUIDEWINDOW_TEXT_SHADOW: shadow(new Color(255, 243, 236), -2, 0),
  FEAST_MISSION_STROKE: stroke(new Color(185, 57, 0), 4),
  FEAST_MISSION_SHADOW: shadow(new Color(0, 0, 0, 128), -4, 5),
  MISSION_OFFER_SOFT_STROKE: stroke(new Color(255, 144, 0), 3),
  CHESTTIMEMISSIONWINDOW_TITLE_TEXT_STROKE: stroke(new Color(4, 72, 246), 2),
  CHESTTIMEMISSIONWINDOW_TITLE_TEXT_SHADOW: shadow(new Color(0, 120, 255, 155), -1, 3),
});
type ProductDecorators = ReturnType<typeof decorators>;
declare module '../../boot/base/decorators.ts' {
  interface Decorators extends ProductDecorators {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    /** The name plates of dialogues. */
    DIALOGUE_PERSON_TITLE_TEXT: FontStyle;
  }
}

/** A change without stroke or shadow takes them away; what else it leaves out stays. Each is of a font that is in use. */
function fonts(
  { LIGHT_TEXT_COLOR, DARK_TEXT_COLOR, TITLE_COLOR_YELLOW, WHITE, COLOR_WINDOW_TEXT }: Colors,
  all: Decorators,
): Partial<Record<keyof Fonts, Partial<FontStyle>>> {
  // Spread into a change, this sets stroke and shadow together. A change that names neither, such
  // as dark(54), ends up without both.
  const outline = { stroke: all.LIGHT_TEXT_STROKE, shadow: all.LIGHT_TEXT_SHADOW };
  // Without an argument the size key is left out altogether. MISSION_OFFER_REWARD is made that
  // way, so changeFonts passes over it until a font of that name exists, while light(42) would
  // also add a missing one.
  const light = (size?: number) => ({ ...(size ? { size } : {}), color: LIGHT_TEXT_COLOR, ...outline });
  const dark = (size: number) => ({ name: 'nostroke', size, color: DARK_TEXT_COLOR });
  return {
    PACKWINDOW_LABEL_TEXT: light(42),
    QUEST_PROGRESS_TEXT: dark(54),
    WAND_PROGRESS_TEXT: { size: 26 },
    LEVELUPWINDOW_TITLE_TEXT: { size: 96, color: new Color(241, 233, 19), ...outline },
    LEVELUPWINDOW_VALUE_TEXT: {
      size: 200,
      color: new Color(193, 143, 55),
      shadow: shadow(new Color(255, 243, 236), -2, 0),
    },
    LEVELUPWINDOW_REWARD_TEXT: light(80),
    DIALOGUE_PERSON_TITLE_TEXT: { size: 34, color: DARK_TEXT_COLOR },
    STARTQUESTWINDOW_TITLE_TEXT: light(90),
    STARTQUESTWINDOW_TILE_TASK_TEXT: {
      size: 48,
      color: new Color(146, 91, 44),
      shadow: all.STARTQUESTWINDOW_DARK_SHADOW,
    },
    INFO_TIMER_TEXT: dark(26),
    FEAST_MISSION_MAIN_TITLE_TEXT: {
      size: 90,
      color: new Color(255, 255, 0),
      stroke: all.FEAST_MISSION_STROKE,
      shadow: all.FEAST_MISSION_SHADOW,
    },
    FEAST_MISSION_TIMER_TEXT: light(60),
    FEAST_MISSION_PACK_BUTTON: light(72),
    PASS_TITLE_TEXT: { size: 42, color: DARK_TEXT_COLOR },
    PASS_TIMER_TEXT: dark(45),
    PASS_PROGRESS_IMAGE_TEXT: { size: 40, color: WHITE, ...outline },
    PASS_PROGRESS_POINT: { name: 'nostroke', size: 40, color: COLOR_WINDOW_TEXT },
    PASS_TICKET_TEXT: { size: 35, color: new Color(247, 231, 25), ...outline },
    PASS_TICKET_SMALL_TEXT: light(30),
    SPECIAL_OFFER_WINDOW_TITLE_TEXT: {
      size: 55,
      color: TITLE_COLOR_YELLOW,
      shadow: all.STARTQUESTWINDOW_DARK_SHADOW,
    },
    PASS_REWARD_TEXT: light(56),
    MISSION_OFFER_REWARD: light(),
    RUINS_TIMER: dark(35),
    SEASONAL_TIMER_TEXT: dark(45),
    CHESTTIMEMISSIONWINDOW_TITLE_TEXT: {
      size: 100,
      color: LIGHT_TEXT_COLOR,
      stroke: all.CHESTTIMEMISSIONWINDOW_TITLE_TEXT_STROKE,
      shadow: all.CHESTTIMEMISSIONWINDOW_TITLE_TEXT_SHADOW,
    },
    BOOSTTIMEMISSIONWINDOW_REWARD_TEXT: { size: 50 },
    COMPONENT_TIMER_TEXT: { size: 22, color: WHITE },
    FOG_BLOCKER_TEXT: light(36),
    CARAVAN_REWARDS_BLOCK_TEXT: dark(32),
    ENERGY_OFFER: { size: 85, color: WHITE, stroke: all.IMAGE_FONT_STROKE },
  };
}

/** Where this game's own texts and pictures want other numbers than the framework's. */
const tables = (): Changes => ({
  // Its messages have a few lines, not a page.
  RestartWindow: { height: 300 },
});

/**
 * Builds the changes anew at each call, so a further call also reaches fonts that have been added
 * to FONTS since the last one.
 */
export const changeProductFonts = () => changeFonts(fonts(COLORS, DECORATORS));

/** This game's own texts and windows, over those of the theme. */
export function installProductStyles(): void {
  // The order matters: the fonts read TITLE_COLOR_YELLOW from COLORS and strokes such as
  // FEAST_MISSION_STROKE from DECORATORS, and would get whatever stood there before if they came
  // first.
  overrideColors(COLORS, colors());
  override(DECORATORS, decorators());
  changeProductFonts();
  // Throws if no view has installed a RestartWindow table yet; by then the colours, decorators and
  // fonts have already been changed.
  overrideTables(tables());
}
