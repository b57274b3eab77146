import { styles } from '../../boot/base/styles.ts';
import type { Point } from '../../engine/geometry.ts';

/** From the middle of the scene, from the bottom up. On the way to the left the marker looks to the left. */
interface LevelPlace extends Point {
  invertIndicator?: boolean;
}
const at = (x: number, y: number): LevelPlace => ({ x, y });
const turned = (x: number, y: number): LevelPlace => ({ x, y, invertIndicator: true });

const tables = () => ({
  BonusWorldLevelView: {
    ...{ width: 75, height: 105, jumpHeight: 60, delay: 0.99 },
    finalPrizePos: { x: -10, y: 50 },
    levels: [
      ...[at(-220, -530), at(-110, -500), at(10, -475), at(30, -345), turned(-90, -310), turned(-205, -245)],
      ...[at(-180, -125), at(-65, -90), at(55, -50), turned(20, 75), turned(-100, 105), turned(-210, 170)],
      ...[at(-150, 285), at(60, 260), at(185, 300)],
    ],
  },
  BonusWorldRewardsView: {
    prize: { width: 150, height: 150 },
    prizes: [
      { x: 144, y: -422 },
      { x: 203, y: 33 },
      { x: 22, y: 422 },
    ],
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

export function installBonusWorldStyles(): void {
  Object.assign(styles, tables());
}
