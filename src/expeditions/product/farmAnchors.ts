import { styles } from '../../boot/base/styles.ts';

type Anchors = (typeof styles.UnitAnchors)[string];

const each = (anchorX: number, anchorY: number, stages: number): Anchors =>
  Object.fromEntries(
    Array.from({ length: stages }, (_, index) => [`stage${index + 1}`, { anchorX, anchorY }]),
  );
const rising = (...heights: readonly number[]): Anchors =>
  Object.fromEntries(heights.map((anchorY, index) => [`stage${index + 1}`, { anchorY }]));

/** Where those of the farm's units stand that have no drawings yet, which would say so. */
const farmAnchors: typeof styles.UnitAnchors = {
  fmwoodsource: rising(0.08, 0.08, 0.08),
  fmcoalsource: rising(0.38, 0.28, 0.28),
  fmking: each(0.56, 0.14, 1),
};

export function installFarmAnchors(): void {
  Object.assign(styles.UnitAnchors, farmAnchors);
}
