/*
 * Describes the sizes, places and fonts of the windows for listing, starting and finishing quests.
 * The list has a wide and an upright layout of the same shape, and getQuestsWindowStyles picks one
 * by the current screen mode at each call. The layouts reach the shared styles only through
 * installQuestWindowStyles, so that has to run before a window reads them.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { Color } from '../../engine/Color.ts';
import type { Place } from '../../engine/position.ts';
import { middle } from '../../framework/ui/kit/places.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';

/** What is not asked for. */
const grey = new Color(200, 200, 200);

/**
 * The row of quests hangs below the details, so its offset goes with their height: 500 and -500
 * here, 950 and -980 in the upright layout. Change the two together.
 */
const questsWindow = {
  width: 1840,
  height: 910,
  details: {
    ...({ x: { align: 'center' }, y: { align: 'top' } } as Place),
    width: 1850,
    height: 500,
    image: frame('questswindow', 'details_wide'),
    icon: { x: { align: 'left', dx: 70 }, y: { align: 'center', dy: 10 } } as Place,
    title: { ...middle(0, 170), width: 840, height: 110, noItemsDelta: 100 },
    button: {
      ...({ x: { align: 'right', dx: -80 }, y: { align: 'center', dy: 80 } } as Place),
      width: 300,
      height: 110,
      noItemsDelta: 70,
    },
    rewards: { ...middle(0, 60), width: 840, margin: 20, iconHeight: 100, noItemsDelta: 100 },
    items: {
      ...middle(195, -100),
      scale: 1,
      picture: { width: 120, height: 120, maxScale: 1.3, unknownIconDy: 4, opacity: 120, color: grey },
      background: { width: 160, height: 160 },
      padding: { x: 20, y: 20 },
      margin: { x: 30, y: 20 },
    },
  },
  select: {
    ...({ x: { align: 'left', dx: -70 }, y: { align: 'top', dy: -500 } } as Place),
    // Six of them, and enough of a seventh to see that there are more.
    maxWidth: 1980,
    scale: 0.92,
    margin: 60,
    padding: { x: 80, y: 70 },
  },
};

/**
 * The upright layout spreads these parts and then overrides single values, so whatever it does not
 * name follows the wide one: its rewards keep the margin of 20 and the icon height of 100. Nested
 * objects such as items.picture are shared by both layouts, and changing one at run time changes
 * both.
 */
const { details, select } = questsWindow;
/** On a phone held upright one thing stands below the other. */
const uprightQuestsWindow: typeof questsWindow = {
  width: 1040,
  height: 1360,
  details: {
    ...details,
    width: 1050,
    height: 950,
    image: frame('questswindow', 'details_upright'),
    icon: { x: { align: 'left', dx: 50 }, y: { align: 'center', dy: 250 } },
    title: { ...middle(170, 340), width: 620, height: 150, noItemsDelta: 0 },
    rewards: { ...details.rewards, ...middle(170, 190), width: 620, noItemsDelta: 0 },
    items: { ...details.items, ...middle(0, -60), scale: 0.74 },
    button: { ...middle(0, -300), width: 420, height: 150, noItemsDelta: 0 },
  },
  select: {
    ...select,
    ...{ x: { align: 'left', dx: -20 }, y: { align: 'top', dy: -980 } },
    // Four of them, and enough of a fifth to see that there are more.
    ...{ maxWidth: 1080, scale: 0.75, padding: { x: 60, y: 70 } },
  },
};

/** How the window of quests looks on this screen. */
export const getQuestsWindowStyles = (): typeof questsWindow =>
  mirvane.wideMode.mode === WideMode.VERTICAL ? styles.UprightQuestsWindow : styles.QuestsWindow;

/**
 * The scale applies only when there are several tiles. A height of 900 becomes 810, and the margin
 * of -330 then sets stacked tiles 480 apart, so that their boxes overlap on an upright screen.
 */
const startQuestWindow = {
  width: 1800,
  height: 1000,
  margin: 0,
  title: { width: 1200 },
  tiles: { margin: 40, uprightMargin: -330, scale: 0.9 },
  tile: {
    width: 1300,
    height: 900,
    animation: middle(0, 0),
    icon: middle(-260, -10),
    task: { ...middle(160, -10), width: 480, height: 300, uprightFontSize: 68 },
  },
};

/**
 * Places are offsets from the middle: the title at 350, the icon near the centre and the rewards
 * at -330.
 */
const finishQuestWindow = {
  width: 1000,
  height: 1000,
  title: { ...middle(0, 350), width: 1200 },
  icon: { ...middle(0, 35), scale: 1.2 },
  checkmark: middle(125, 160),
  rewards: { ...middle(0, -330), margin: 30, iconHeight: 100 },
};

/**
 * These declarations only tell the compiler of the new keys; the values come from the install
 * function below. Both quest layouts have one type, so code that reads them need not know which it
 * was given.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles {
    QuestsWindow: typeof questsWindow;
    UprightQuestsWindow: typeof questsWindow;
    StartQuestWindow: typeof startQuestWindow;
    FinishQuestWindow: typeof finishQuestWindow;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    QUEST_DETAILS_TEXT: FontStyle;
    STARTQUESTWINDOW_TITLE_TEXT: FontStyle;
    STARTQUESTWINDOW_TILE_TASK_TEXT: FontStyle;
    FINISHQUESTWINDOW_TITLE_TEXT: FontStyle;
    FINISHQUESTWINDOW_PRIZE_TEXT: FontStyle;
    FINISHQUESTWINDOW_REWARDS_TEXT: FontStyle;
  }
}

export function installQuestWindowStyles(): void {
  // The objects are put in by reference, not copied, so a later change through the shared styles
  // also alters the constants above.
  Object.assign(styles, {
    QuestsWindow: questsWindow,
    UprightQuestsWindow: uprightQuestsWindow,
    StartQuestWindow: startQuestWindow,
    FinishQuestWindow: finishQuestWindow,
  });
  // Has to be defined by now. Each font below starts as a copy of it, so replacing LIGHT_TEXT
  // later does not reach them.
  const { LIGHT_TEXT } = styles.FONTS;
  overrideFonts(styles.FONTS, {
    QUEST_DETAILS_TEXT: { ...LIGHT_TEXT, size: 60 },
    STARTQUESTWINDOW_TITLE_TEXT: { ...LIGHT_TEXT, size: 120 },
    STARTQUESTWINDOW_TILE_TASK_TEXT: { ...LIGHT_TEXT, size: 90 },
    FINISHQUESTWINDOW_TITLE_TEXT: { ...LIGHT_TEXT, size: 110, color: new Color(255, 222, 0) },
    FINISHQUESTWINDOW_PRIZE_TEXT: { ...LIGHT_TEXT, size: 60 },
    FINISHQUESTWINDOW_REWARDS_TEXT: { ...LIGHT_TEXT, size: 70 },
  });
}
