import { COLORS } from '../../boot/base/colors.ts';
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { overrideFonts } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Color } from '../../engine/Color.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Place } from '../../engine/position.ts';
import { atTop } from '../../framework/ui/kit/places.ts';
import type { SpriteSpec } from '../../framework/ui/kit/sprites.ts';

/** Of one element; what is missing is as for all. */
export interface RewardElementEntry {
  icon?: Point;
  /** Of the amount. */
  color?: Color;
  /** By wide mode. */
  position?: { positions: readonly Place[] };
}

const rewardElement = {
  zIndex: 0,
  image: { scale: 1.4 },
  text: { x: 0, y: 0 },
  icon: { x: 0, y: 0 } as Point,
  width: 100,
  height: 100,
  /** By wide mode, as all lists here: from the left edge, or from the one that is named. */
  scale: [0.6, 1, 0.7],
  margin: [
    { x: 40, y: 40 },
    { x: { align: 'right', dx: -124 }, y: 100 },
    { x: 340, y: 58 },
  ] as readonly Place[],
  targetPosition: { offset: { x: 0 } },
  background: undefined as readonly (SpriteSpec & Place)[] | undefined,
  /** A plate below the amount. */
  amountBg: undefined as SpriteSpec | undefined,
  /** The gold has a place of its own beside a chest, and takes no turns with the others. */
  chest: undefined as object | undefined,
  elements: {
    TulpanTournament: { icon: { x: 0, y: 26 } },
    soft: { icon: { x: -100, y: 0 }, position: { positions: Array(3).fill(atTop(90, -220)) } },
  } as Record<string, RewardElementEntry>,
};

/** The plate behind the name of an episode; games with a map of levels have one. */
export interface EpisodeLabelStyles {
  /** A picture that is not stretched needs no size. */
  background:
    | { json: string; width: number; height: number }
    | { image: string; width?: number; height?: number };
  label: {
    alignment: Place;
    islandText: { alignment: Place; font: FontStyle; padding: number };
    levelsText?: { alignment: Place; font: FontStyle };
  };
}

declare module '../../boot/base/styles.ts' {
  interface UIStyles {
    RewardElementView: typeof rewardElement;
  }
  interface Styles {
    HardLevelWindowIcon: { rotation: number };
    CurrentEpisodeLabel?: EpisodeLabelStyles;
  }
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    REWARD_ELEMENT_TEXT: FontStyle;
  }
}

export function installLevelViewStyles(): void {
  styles.UI.RewardElementView = rewardElement;
  styles.HardLevelWindowIcon = { rotation: -18 };
  overrideFonts(FONTS, { REWARD_ELEMENT_TEXT: { name: 'default', size: 40, color: COLORS.WHITE } });
}
