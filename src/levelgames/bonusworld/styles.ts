import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Place } from '../../engine/position.ts';
import { middle } from '../../framework/ui/kit/places.ts';
import { mirvane } from '../../mirvane.ts';
import type { BonusWorldType } from './BonusWorldConfig.ts';

/** From the middle of the scene, from the bottom up. On the way to the left the marker looks to the left. */
interface LevelPlace extends Point {
  invertIndicator?: boolean;
  /** The stone is turned to this side. */
  scaleX?: number;
}

export interface WorldLevelLook {
  width: number;
  height: number;
  levels: readonly LevelPlace[];
  /** Of the number, where it is written on the stone. */
  text: Place;
  /** The stones' skins have the numbers. */
  skinNumbers?: true;
  /** So many skins take turns. */
  skins?: number;
  /** A marker jumps from level to level, and in the end to the last chest. */
  indicator?: { jumpHeight: number; delay: number; finalPrizePos: Point };
}
const at = (x: number, y: number): LevelPlace => ({ x, y });
const turned = (x: number, y: number): LevelPlace => ({ x, y, invertIndicator: true });

/** All themes have the same way for now. */
const way: readonly LevelPlace[] = [
  ...[at(-220, -530), at(-110, -500), at(10, -475), at(30, -345), turned(-90, -310), turned(-205, -245)],
  ...[at(-180, -125), at(-65, -90), at(55, -50), turned(20, 75), turned(-100, 105), turned(-210, 170)],
  ...[at(-150, 285), at(60, 260), at(185, 300)],
];
const look = { width: 75, height: 105, levels: way, text: middle(0, -8) };
const chests = {
  prize: { width: 150, height: 150 },
  prizes: [
    { x: 144, y: -422 },
    { x: 203, y: 33 },
    { x: 22, y: 422 },
  ],
};

const tables = () => ({
  /** By theme, as all tables here. */
  BonusWorldLevelView: {
    valentines: {
      ...{ ...look, width: 130, height: 100 },
      levels: way.map((place) => ({ ...place, scaleX: place.invertIndicator ? -1 : 1 })),
    },
    easter: { ...look, width: 130, height: 160, skins: 3 },
    summer: {
      ...look,
      skinNumbers: true,
      indicator: { jumpHeight: 60, delay: 0.99, finalPrizePos: { x: -10, y: 50 } },
    },
  } as Record<BonusWorldType, WorldLevelLook>,
  BonusWorldRewardsView: { valentines: chests, easter: chests, summer: chests },
});
type Tables = ReturnType<typeof tables>;

const chestsOf = (size: number) => ({ ...chests, prize: { width: size, height: size } });
/** Some games have a summer of their own. */
const SUMMERS: Partial<Record<string, { level: WorldLevelLook; chests: typeof chests }>> = {
  brastow: {
    level: {
      ...{ ...look, width: 85, height: 85, skinNumbers: true },
      indicator: { jumpHeight: 50, delay: 0.4, finalPrizePos: { x: 0, y: 0 } },
    },
    chests: chestsOf(90),
  },
  kepsile: { level: { ...look, width: 80, height: 70, skins: 2 }, chests: chestsOf(110) },
};
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}
declare module '../../boot/base/fonts.ts' {
  interface Fonts {
    BONUS_WORLD_LEVEL_TEXT: FontStyle;
  }
}

export function installBonusWorldStyles(): void {
  Object.assign(styles, tables());
  const own = SUMMERS[mirvane.config.name];
  if (own) {
    styles.BonusWorldLevelView.summer = own.level;
    styles.BonusWorldRewardsView.summer = own.chests;
  }
  FONTS.BONUS_WORLD_LEVEL_TEXT = { ...FONTS.WHITE_TEXT, size: 40 };
}
