/*
 * Holds the sizes, places and timings of the merge windows as plain constants and publishes them
 * through installMergeWindowStyles. The two module declarations tell the type checker about the
 * new entries, but the values exist only after the install function has run. Windows read them
 * from the shared styles, so it must be called before any of these windows is built. The fonts are
 * derived from base fonts that have to be in place by then.
 */
import type { FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Place } from '../../engine/position.ts';
import { atBottom, middle } from '../../framework/ui/kit/places.ts';

/**
 * The info size is the box that texts are wrapped and fitted to; the button size is shared by the
 * buying and the watching button.
 */
const bonusWorkerWindow = {
  padding: { top: 50 },
  margin: 20,
  info: { width: 720, height: 250 },
  actions: { margin: 40 },
  button: { margin: 10, width: 380, height: 130 },
  timer: { width: 360, height: 85, text: { x: 15, y: 2 } },
};

/** Each part comes after its delay; seconds. */
const levelUpWindow = {
  width: 1100,
  height: 1000,
  title: { ...middle(0, -157), width: 500, height: 0, delay: 0, duration: 0.5 },
  value: { ...middle(0, 120), delay: 0.9, duration: 0.5 },
  rewards: { ...middle(0, -372), margin: 0, small: true, delay: 0.4, duration: 0.4 },
};

/**
 * Two buttons of 250 with 80 between them take 580, to which the padding adds 80 on either side if
 * it is counted outwards.
 */
const confirmMergeWindow = {
  /** Between text and buttons. */
  margin: 60,
  padding: { x: 80, top: 30, bottom: 10 },
  buttons: { width: 250, height: 100, margin: 80 },
};

/**
 * The vertical block names only a few values. Margin, place, extra and the button sizes have no
 * upright variant here.
 */
const openChestWindow = {
  minWidth: 900,
  margin: 44,
  /** Of the chest in its place, from the middle. */
  place: { x: 0, y: -18 },
  scale: 1.75,
  question: { width: 800 },
  button: { width: 300, height: 110 },
  /** What an advert brings. */
  extra: { scale: 1.4, margin: 30 },
  watchButton: { width: 480, height: 110 },
  actions: { margin: 130 },
  underline: { height: 3 },
  vertical: { minWidth: 560, scale: 1.9, question: { width: 500 }, actions: { margin: 60 } },
};

/**
 * Three upright tiles of 162 make 486 before gaps, just under the text width of 500. Rows are 170
 * high, so 620 holds three whole rows (510) and, before gaps, part of a fourth.
 */
const chestPrizeProbWindow = {
  width: 1400,
  margin: 30,
  scale: 1.6,
  text: { width: 1400 },
  /** On an upright phone the tiles stand in rows, of which so much is seen. */
  rows: { columns: 3, height: 620 },
  vertical: { text: { width: 500 }, tile: { width: 162, height: 170, picture: { width: 120, height: 110 } } },
  tile: {
    width: 200,
    height: 200,
    margin: 14,
    picture: { ...middle(0, 18), width: 150, height: 130, maxScale: 1.6 },
    text: atBottom(0, 6),
  },
};

const refillTankWindow = {
  margin: 30,
  scale: 1.4,
  text: { width: 600 },
  button: { width: 300, height: 110 },
};

/**
 * Two buttons of 300 take 720 with the usual margin and 620 with the narrow one.
 */
const watchTellyWindow = {
  margin: 40,
  scale: 1.6,
  text: { width: 1040 },
  buttons: { width: 300, height: 110, margin: 120, narrow: { margin: 20 } },
};

/**
 * The assertions to Place keep words such as center as literal types. Without them they would
 * widen to string and no longer fit Place.
 */
const ruinsWindow = {
  noBackground: false,
  margin: 10,
  timer: { width: 275, height: 55 },
  tiers: {
    margin: 20,
    tool: { margin: 20 },
    plate: { width: 380, height: 470 },
    title: { width: 320, x: { align: 'center' }, y: { align: 'top', dy: -25 } } as Place & { width: number },
    rewards: { margin: { x: 15, y: 5 }, x: { align: 'center' }, y: { align: 'top', dy: -140 } } as Place & {
      margin: { x: number; y: number };
    },
    reward: {
      width: 160,
      height: 85,
      picture: { width: 110, height: 85, maxScale: 1.3, x: -35 },
      /** From the left. */
      amountX: 85,
    },
    button: { width: 250, height: 100, x: { align: 'center' }, y: { align: 'bottom', dy: 40 } } as Place & {
      width: number;
      height: number;
    },
  },
};

/**
 * The strip is 390 wide on an item of 350, so when centred it sticks out by 20 on each side. In
 * the vertical block title and strip give only dy without an align, so they are no complete
 * places. They have to be laid over the item above level by level: the title then stays at the top
 * and its dy goes from -20 to -12.
 */
const barrelAdsWindow = {
  itemsMargin: 65,
  contentMargin: 20,
  item: {
    width: 350,
    height: 540,
    icon: { scale: 1.5, ...middle(0, 20) },
    title: { width: 320, height: 80, x: { align: 'center' }, y: { align: 'top', dy: -20 } } as Place & {
      width: number;
      height: number;
    },
    strip: { width: 390, height: 90, x: { align: 'center' }, y: { align: 'bottom', dy: 24 } } as Place & {
      width: number;
      height: number;
    },
    button: { width: 350, height: 120, margin: 20 },
  },
  /** There the gifts stand one below the other. */
  vertical: {
    itemsMargin: 20,
    item: {
      width: 290,
      height: 300,
      icon: { scale: 1, ...middle(0, 5) },
      title: { width: 270, height: 60, y: { dy: -12 } },
      strip: { width: 150, height: 62, y: { dy: 10 } },
      button: { width: 220 },
    },
  },
};

/**
 * Joins a place with further values; on an equal key the further value wins. As the first argument
 * is typed as Place, the align words are checked here and need no assertion.
 */
const placed = <T>(place: Place, more: T): Place & T => ({ ...place, ...more });
/**
 * The info block takes the full width and 340 of the 670 height. That leaves 330 for a title of
 * 120 and buttons of 110. Two buttons of 360 with 52 between them take 772 of the 830.
 */
const specialOfferWindow = {
  width: 830,
  height: 670,
  infoBlock: placed(
    { x: { align: 'center' }, y: { align: 'top', dy: 0 } },
    {
      ...{ width: 830, height: 340 },
      prize: placed({ x: { align: 'right', dx: -100 }, y: { align: 'center', dy: 5 } }, { scale: 1.2 }),
      timer: placed(
        { x: { align: 'left', dx: 110 }, y: { align: 'center', dy: 10 } },
        { margin: 20, bar: { width: 280, height: 54 } },
      ),
    },
  ),
  title: placed({ x: { align: 'center' }, y: { align: 'bottom', dy: 185 } }, { width: 600, height: 120 }),
  buttons: placed(
    { x: { align: 'center' }, y: { align: 'bottom', dy: 15 } },
    { width: 360, height: 110, margin: 52 },
  ),
};

/**
 * Merges into the existing interface. With typeof, a value changed above changes its type here
 * too, but a new window needs a constant, a line here and an assignment in the install function.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles {
    BonusWorkerWindow: typeof bonusWorkerWindow;
    LevelUpWindow: typeof levelUpWindow;
    ConfirmMergeWindow: typeof confirmMergeWindow;
    OpenChestWindow: typeof openChestWindow;
    RefillTankWindow: typeof refillTankWindow;
    WatchTellyWindow: typeof watchTellyWindow;
    RuinsWindow: typeof ruinsWindow;
    BarrelAdsWindow: typeof barrelAdsWindow;
    SpecialOfferWindow: typeof specialOfferWindow;
    ChestPrizeProbWindow: typeof chestPrizeProbWindow;
  }
}
/**
 * Each name needs a matching entry in the overrideFonts call below; declaring it alone gives no
 * font.
 */
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    BONUS_WORKER_WINDOW_BUTTON_TITLE_TEXT: FontStyle;
    BONUS_WORKER_WINDOW_TIMER_TEXT: FontStyle;
    BONUS_WORKER_WINDOW_INFO_TEXT: FontStyle;
    LEVELUPWINDOW_TITLE_TEXT: FontStyle;
    LEVELUPWINDOW_VALUE_TEXT: FontStyle;
    LEVELUPWINDOW_REWARD_TEXT: FontStyle;
    CHEST_ODDS_TEXT: FontStyle;
    BARREL_ADS_TITLE: FontStyle;
    BARREL_ADS_AMOUNT: FontStyle;
    RUINS_TIMER: FontStyle;
    SPECIAL_OFFER_WINDOW_TEXT: FontStyle;
    SPECIAL_OFFER_WINDOW_TITLE_TEXT: FontStyle;
    SPECIAL_OFFER_WINDOW_TIMER_TEXT: FontStyle;
  }
}

/**
 * Call it once the base fonts are set, since the new ones are spread from them.
 */
export function installMergeWindowStyles(): void {
  styles.BonusWorkerWindow = bonusWorkerWindow;
  styles.LevelUpWindow = levelUpWindow;
  styles.ConfirmMergeWindow = confirmMergeWindow;
  styles.OpenChestWindow = openChestWindow;
  styles.RefillTankWindow = refillTankWindow;
  styles.WatchTellyWindow = watchTellyWindow;
  styles.RuinsWindow = ruinsWindow;
  styles.BarrelAdsWindow = barrelAdsWindow;
  styles.SpecialOfferWindow = specialOfferWindow;
  styles.ChestPrizeProbWindow = chestPrizeProbWindow;
  // Read at install time, not at import, when the fonts might not be there yet.
  const { LIGHT_TEXT } = styles.FONTS;
  // Each entry is a copy with its own size, so the base font stays as it is and replacing it later
  // does not reach these.
  overrideFonts(styles.FONTS, {
    BONUS_WORKER_WINDOW_BUTTON_TITLE_TEXT: { ...LIGHT_TEXT, size: 38 },
    BONUS_WORKER_WINDOW_TIMER_TEXT: { ...LIGHT_TEXT, size: 45 },
    BONUS_WORKER_WINDOW_INFO_TEXT: { ...LIGHT_TEXT, size: 45 },
    LEVELUPWINDOW_TITLE_TEXT: { ...LIGHT_TEXT, size: 60 },
    LEVELUPWINDOW_VALUE_TEXT: { ...LIGHT_TEXT, size: 220 },
    LEVELUPWINDOW_REWARD_TEXT: { ...LIGHT_TEXT, size: 90 },
    BARREL_ADS_TITLE: { ...styles.FONTS.WINDOW_TEXT, size: 35 },
    BARREL_ADS_AMOUNT: { ...styles.FONTS.WHITE_TEXT, size: 60 },
    RUINS_TIMER: { ...LIGHT_TEXT, size: 35 },
    SPECIAL_OFFER_WINDOW_TEXT: { ...styles.FONTS.WINDOW_TEXT, size: 40 },
    SPECIAL_OFFER_WINDOW_TITLE_TEXT: { ...LIGHT_TEXT, size: 55 },
    SPECIAL_OFFER_WINDOW_TIMER_TEXT: { ...styles.FONTS.WHITE_TEXT, size: 38 },
    CHEST_ODDS_TEXT: { ...styles.FONTS.WINDOW_TEXT, size: 38 },
  });
}
