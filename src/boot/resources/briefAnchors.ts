import type { UnitAnchor, UnitAnchors } from './formats.ts';

/** Like numbers pack best beside one another. */
export interface BriefAnchors {
  /** How many each unit has. */
  stages: Record<string, number>;
  /** For all stages of all units; places in thousandths of the picture. */
  columns: Record<keyof UnitAnchor, readonly (number | null)[]>;
}

const THOUSAND = 1000;

export function shortenAnchors(anchors: UnitAnchors): BriefAnchors {
  const all = Object.values(anchors).flatMap((stages) => Object.values(stages));
  const column = (key: keyof UnitAnchor, factor = 1) =>
    all.map((anchor) => (anchor[key] === undefined ? null : Math.round(anchor[key] * factor)));
  return {
    stages: Object.fromEntries(
      Object.entries(anchors).map(([code, stages]) => [code, Object.keys(stages).length]),
    ),
    columns: {
      width: column('width'),
      height: column('height'),
      anchorX: column('anchorX', THOUSAND),
      anchorY: column('anchorY', THOUSAND),
    },
  };
}

export function readAnchors({ stages, columns }: BriefAnchors): UnitAnchors {
  const { width, height, anchorX, anchorY } = columns;
  const anchors: UnitAnchors = {};
  let index = 0;
  for (const [code, amount] of Object.entries(stages)) {
    const own: UnitAnchors[string] = {};
    for (let stage = 1; stage <= amount; stage++, index++) {
      own[`stage${stage}`] = { width: width[index]!, height: height[index]! };
      if (anchorX[index] !== null) own[`stage${stage}`]!.anchorX = anchorX[index]! / THOUSAND;
      if (anchorY[index] !== null) own[`stage${stage}`]!.anchorY = anchorY[index]! / THOUSAND;
    }
    anchors[code] = own;
  }
  return anchors;
}
