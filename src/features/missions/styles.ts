/*
 * Supplies the measures, places and fonts for the windows of feasts, offers, timed missions, the
 * caravan and the periodic sale. One function builds the measures and lends its return type to the
 * shared Styles interface; the offers bring their own tables through packPlaces and offerLayouts.
 * Fonts are declared by name and filled in on installation. Until installMissionStyles has run,
 * these measures are typed but missing, so it has to come before the first window that reads them.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import { Color } from '../../engine/Color.ts';
import {
  atBottom,
  atTop,
  bottom,
  centerY,
  left,
  middle,
  place,
  right,
  top,
} from '../../framework/ui/kit/places.ts';
import { offerLayouts } from './offers/offerLayouts.ts';
import { packPlaces } from './offers/packPlaces.ts';

/**
 * Some sizes depend on one another. The lots of the sale stand 65 apart, but each background is 40
 * higher than its lot and reaches 20 past it above and below, so 65 - 40 = 25 stay free between
 * two of them. At the sides it reaches out 90 / 2 = 45, which the padding of 50 covers. A larger
 * lotBg therefore needs a larger margin and padding. Entries called vertical are a second set of
 * values for the same parts; the one in CaravanTileView is partial and leaves out, for instance,
 * the rewards' width of 447.
 */
const tables = () => ({
  PackOfferComponent: packPlaces(),
  MissionOfferWindow: { titleHop: 23, layouts: offerLayouts() },
  FeastMissionWindow: {
    /** For what stands at its foot, and its crest. */
    padding: { top: 40, bottom: 120 },
    margin: 20,
    board: { width: 940, height: 980 },
    table: { height: 656, ...middle(-2, -102) },
    title: { width: 700, height: 90, ...middle(0, 376) },
    help: middle(-385, 373),
    timer: middle(0, 280),
    finished: { width: 415, height: 80 },
    button: { width: 400, height: 95 },
    batteries: { left: middle(-440, -505), right: middle(455, -505) },
    coins: { left: middle(-420, -510), right: middle(425, -510) },
  },
  ExpeditionFeastWindow: { decor: middle(0, -4), margin: 115, padding: { top: 40, bottom: 25 } },
  SnailFeastWindow: {
    padding: { bottom: 100 },
    size: { width: 1420, height: 1240 },
    title: { width: 580, height: 90, ...middle(20, 546) },
    help: middle(-530, 513),
    timer: middle(20, 450),
    button: atBottom(0, -30),
    /** From the middle of the window. */
    avatar: { x: -510, nameWidth: 140, nameY: 4 },
    cup: { width: 100 },
    lane: { x: 88, y: -62, width: 800, height: 120, margin: 46 },
    /** From the snail. */
    points: { x: -36, y: 6 },
  },
  PeriodicSaleWindow: {
    lotsMargin: 65,
    /** At the sides there is room for the frames of the lots. */
    lotsPadding: { top: 40, bottom: 45, left: 50, right: 50 },
    badge: place(right(18), top(52)),
    footer: {
      margin: 20,
      padding: { top: 20 },
      bar: { width: 500 },
      prize: {
        ...place(right(15), centerY(10)),
        ...{ width: 120, height: 110, maxScale: 1.3 },
      },
      text: { width: 1100 },
    },
  },
  TimeMissionWindow: {
    inset: { left: 200, right: 200 },
    narrow: { width: 950, height: 1560, clock: { scale: 1.6 } },
    /** Between the text and the edge of its plate. */
    air: { width: 44, height: 24 },
  },
  ChestTimeMissionWindow: {
    width: 1200,
    height: 550,
    animation: { ...middle(20, 0), vertical: middle(0, 400) },
    clock: { ...middle(0, 310), vertical: middle(0, 750) },
    description: { ...middle(0, -450), vertical: middle(0, -80), height: 180 },
    pack: { ...middle(580, 0), vertical: middle(0, -460), width: 360, height: 600 },
    ribbon: { ...middle(0, 175), text: { ...middle(0, 17), width: 280 } },
    reward: { ...middle(0, -142), margin: 10 },
    button: { ...middle(0, -250), width: 230, height: 100 },
  },
  BoostTimeMissionWindow: {
    width: 1200,
    height: 1000,
    person: 'worker',
    animation: { ...middle(-20, 0), vertical: middle(0, 400) },
    clock: { ...middle(0, 310), vertical: middle(0, 750) },
    description: { ...middle(0, -400), vertical: middle(0, -80), height: 180 },
    ribbon: {
      ...place(right(260), centerY(220)),
      vertical: middle(0, -250),
      text: { ...middle(0, 23), width: 280 },
    },
    pack: {
      ...place(right(200), centerY(30)),
      vertical: middle(0, -430),
      amount: middle(-10, -124),
      badge: { ...middle(145, -60), scale: 0.7 },
    },
    button: { ...place(right(140), centerY(-200)), vertical: middle(0, -660), width: 230, height: 100 },
  },
  CaravanMissionWindow: { margin: 20 },
  CaravanTileView: {
    width: 540,
    height: 940,
    title: { ...middle(7, -25), width: 560, height: 126, textWidth: 400, scale: 1 },
    titleOfHelp: middle(7, -245),
    grid: {
      ...atTop(0, -55),
      columns: 3,
      margin: { x: 10, y: 6 },
      slot: { width: 145, height: 145 },
      picture: { width: 135, height: 135, maxScale: 1.5 },
      chance: middle(40, -48),
    },
    amount: atBottom(0, 130),
    person: atBottom(0, 475),
    rewards: {
      ...atBottom(0, 130),
      width: 447,
      height: 260,
      icon: middle(-110, 0),
      plus: middle(15, 0),
      list: {
        ...place(right(-10), centerY()),
        icon: { width: 45, height: 65 },
        text: { width: 90, height: 65 },
        scale: 1,
      },
    },
    help: { ...place(left(-10), top(10)), scale: 1 },
    badge: { ...place(right(13), top(30)), scale: 1.35 },
    button: { ...atBottom(0, 30), width: 300, height: 86 },
    /** There two stand side by side. */
    vertical: {
      height: 980,
      title: { ...middle(7, -8), textWidth: 440, scale: 1.4 },
      person: atBottom(0, 512),
      amount: atBottom(0, 165),
      rewards: {
        ...atBottom(0, 168),
        icon: middle(-128, 0),
        plus: middle(-40, 0),
        list: { icon: { height: 54 }, text: { height: 54 }, scale: 1.5 },
      },
      button: { ...atBottom(0, 24), width: 420, height: 138 },
      help: { ...place(left(-24), top(24)), scale: 1.7 },
    },
  },
  PeriodicSaleLot: {
    buttonMargin: 60,
    /** How much the plates are larger than what stands on them. */
    lotBg: { x: 90, y: 40 },
    itemsBg: { x: 40, y: 0 },
    /** The units overlap. */
    item: { width: 150, height: 170, maxScale: 1.4, margin: -60 },
    amount: place(right(10), bottom()),
    button: {
      width: 240,
      height: 100,
      oldPrice: atTop(0, -4),
      line: { extra: 6, height: 4 },
    },
  },
});

/**
 * Because the interface is filled from the return type, renaming a key in tables() gives a type
 * error wherever the old name is still read. The keys share one object with the other style
 * tables, so they have to be unique among them.
 */
declare module '../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}
/**
 * Tells the type checker about the names. A font added here also needs an entry in
 * installMissionStyles, where sizes and colours are set.
 */
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    PERIODIC_LOT_AMOUNT: FontStyle;
    /**
     * For the old price inside the button of a lot, with a red line drawn across it.
     */
    PERIODIC_LOT_WAS: FontStyle;
    /**
     * The sale window wraps this text at a width of 1100, so a larger size may bring another line.
     */
    PERIODIC_FOOTER: FontStyle;
    FEAST_MISSION_MAIN_TITLE_TEXT: FontStyle;
    FEAST_MISSION_TIMER_TEXT: FontStyle;
    AVATAR_PLAYER_TEXT: FontStyle;
    AVATAR_TEXT: FontStyle;
    FEAST_MISSION_PACK_BUTTON: FontStyle;
    MISSION_OFFER_REWARD: FontStyle;
    /**
     * Differs from MISSION_OFFER_REWARD in its colour; size and stroke are the same.
     */
    MISSION_OFFER_REWARD2: FontStyle;
    CHESTTIMEMISSIONWINDOW_TITLE_TEXT: FontStyle;
    CHESTTIMEMISSIONWINDOW_DESCRIPTION_TEXT: FontStyle;
    CHESTTIMEMISSIONWINDOW_REWARD_TEXT: FontStyle;
    BOOSTTIMEMISSIONWINDOW_TITLE_TEXT: FontStyle;
    BOOSTTIMEMISSIONWINDOW_DESCRIPTION_TEXT: FontStyle;
    BOOSTTIMEMISSIONWINDOW_REWARD_TEXT: FontStyle;
    BOOSTTIMEMISSIONWINDOW_BADGE_TEXT: FontStyle;
    /**
     * Has the stroke and shadow of the light fonts, but white letters.
     */
    CARAVAN_PROBABILITY: FontStyle;
    CARAVAN_REWARDS_BLOCK_TEXT: FontStyle;
  }
}

export function installMissionStyles(): void {
  // Copies the top-level keys; an entry already there under the same name is replaced whole. Code
  // that took hold of the earlier entry would go on using that one.
  Object.assign(styles, tables());
  const white = { color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  // Brings a shadow besides colour and stroke, which white does not.
  const light = {
    color: COLORS.LIGHT_TEXT_COLOR,
    stroke: DECORATORS.LIGHT_TEXT_STROKE,
    shadow: DECORATORS.LIGHT_TEXT_SHADOW,
  };
  // The order inside an entry decides: what stands after a spread replaces the value from it.
  // FEAST_MISSION_MAIN_TITLE_TEXT spreads white and then sets the colour (255, 201, 39), so it
  // keeps the stroke and loses the white; with the spread at the end its letters would be white.
  // CARAVAN_PROBABILITY and MISSION_OFFER_REWARD2 rely on the same order. A size may stand before
  // the spread, because neither white nor light has one.
  overrideFonts(FONTS, {
    CHESTTIMEMISSIONWINDOW_TITLE_TEXT: { size: 60, ...light },
    CHESTTIMEMISSIONWINDOW_DESCRIPTION_TEXT: { size: 42, ...light },
    CHESTTIMEMISSIONWINDOW_REWARD_TEXT: { size: 50, name: 'default' },
    BOOSTTIMEMISSIONWINDOW_TITLE_TEXT: { size: 60, ...light },
    BOOSTTIMEMISSIONWINDOW_DESCRIPTION_TEXT: { size: 42, ...light },
    BOOSTTIMEMISSIONWINDOW_REWARD_TEXT: { size: 40, name: 'default' },
    BOOSTTIMEMISSIONWINDOW_BADGE_TEXT: { size: 44, ...light },
    CARAVAN_PROBABILITY: { size: 36, ...light, color: COLORS.WHITE },
    CARAVAN_REWARDS_BLOCK_TEXT: { size: 37, color: COLORS.LIGHT_TEXT_COLOR },
    PERIODIC_LOT_AMOUNT: { size: 65, ...white },
    PERIODIC_LOT_WAS: { size: 35, name: 'nostroke', color: COLORS.DARK_TEXT_COLOR },
    PERIODIC_FOOTER: { size: 37, ...white },
    FEAST_MISSION_MAIN_TITLE_TEXT: { ...white, size: 78, color: new Color(255, 201, 39) },
    FEAST_MISSION_TIMER_TEXT: { ...white, size: 52, color: new Color(255, 220, 132) },
    AVATAR_PLAYER_TEXT: { size: 48, color: COLORS.WHITE, stroke: DECORATORS.BLUE_STROKE },
    AVATAR_TEXT: { size: 48, color: COLORS.WHITE, stroke: DECORATORS.RED_STROKE },
    FEAST_MISSION_PACK_BUTTON: {
      size: 70,
      color: new Color(182, 99, 52),
      shadow: { color: new Color(126, 70, 37), direction: { width: 0, height: 2 }, blur: 1 },
    },
    MISSION_OFFER_REWARD: { size: 80, ...white },
    MISSION_OFFER_REWARD2: { size: 80, ...white, color: COLORS.LIGHT_TEXT_COLOR },
  });
}
