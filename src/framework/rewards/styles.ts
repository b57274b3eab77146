/*
 * Holds the measures and fonts for showing rewards and puts them into the shared tables. Each
 * table is made by a function, and the shared interfaces extend its return type, so a key added
 * here is known to the type checker without a second declaration. Nothing changes until
 * `installRewardStyles` runs, so it has to be called before any view reads these entries.
 */
import { COLORS } from '../../boot/base/colors.ts';
import { DECORATORS } from '../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';

/**
 * These go into `styles.Reward`, beside what that entry already holds, and not to the top level.
 */
const rewardTable = () => ({
  /** The height of small pictures. */
  smallIcon: 70,
  /** An amount stands so high above its source. */
  sourceDelta: { y: 80 },
});

const tables = () => ({
  /** From one amount at the source to the next. */
  RewardsList: { deltaOffset: -28 },
  RewardsListComponent: {
    margin: { x: 30, y: 30 },
    /** Its light; `dy` above the middle. */
    shine: { dy: 40, scale: 0.85 },
    textMargin: 10,
  },
  CoinsRewardView: { scale: 1, coins: [{ radiusX: 80, radiusY: 80, count: 6, scale: 1 }] },
  RewardWindow: {
    text: { width: 800, margin: 40 },
    iconDimensions: { width: 130, height: 130, maxScale: 1.5 },
    /** Units are larger. */
    unitHeight: 160,
    margin: { x: 100, y: 60 },
    textMargin: 0,
  },
});

declare module '../ui/animations/styles.ts' {
  interface RewardStyles extends ReturnType<typeof rewardTable> {}
}
declare module '../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    /** Amounts in lists of rewards. */
    REWARDS_LIST_TEXT: FontStyle;
    REWARD_WINDOW_AMOUNT_TEXT: FontStyle;
    COINS_REWARD_TEXT: FontStyle;
    REWARD_WINDOW_TEXT: FontStyle;
  }
}

/**
 * `styles.Reward` must exist by now, because `Object.assign` throws on an undefined target. The
 * merge is shallow: an earlier `RewardWindow` would be replaced whole, not key by key.
 */
export function installRewardStyles(): void {
  Object.assign(styles, tables());
  Object.assign(styles.Reward, rewardTable());
  const light = {
    color: COLORS.LIGHT_TEXT_COLOR,
    stroke: DECORATORS.LIGHT_TEXT_STROKE,
    shadow: DECORATORS.LIGHT_TEXT_SHADOW,
  };
  overrideFonts(FONTS, {
    REWARDS_LIST_TEXT: { size: 30, color: COLORS.LIGHT_TEXT_COLOR },
    COINS_REWARD_TEXT: {
      size: 120,
      color: COLORS.COINS_REWARD_YELLOW,
      stroke: { size: 3, color: COLORS.COINS_REWARD_STROKE_COLOR },
    },
    REWARD_WINDOW_AMOUNT_TEXT: { size: 56, ...light },
    REWARD_WINDOW_TEXT: { size: 50, ...light },
  });
}
