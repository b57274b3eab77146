import type { UnitAnchor, UnitAnchors } from './formats.ts';

/** Like numbers pack best beside one another. */
export interface BriefAnchors {
  /** How many each unit has, from the first on; or which, where some have no picture of their own. */
  stages: Record<string, number | readonly number[]>;
  /** For all stages of all units; places in thousandths of the picture. */
  columns: Record<keyof UnitAnchor, readonly (number | null)[]>;
}

const THOUSAND = 1000;
const STAGE = 'stage';

export function shortenAnchors(anchors: UnitAnchors): BriefAnchors {
  const all = Object.values(anchors).flatMap((stages) => Object.values(stages));
  const column = (key: keyof UnitAnchor, factor = 1) =>
    all.map((anchor) => (anchor[key] === undefined ? null : Math.round(anchor[key] * factor)));
  return {
    stages: Object.fromEntries(
      Object.entries(anchors).map(([code, stages]) => {
        const listed = Object.keys(stages).map((key) => Number(key.slice(STAGE.length)));
        const hasAll = listed.every((stage, index) => stage === index + 1);
        return [code, hasAll ? listed.length : listed];
      }),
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
  for (const [code, given] of Object.entries(stages)) {
    const own: UnitAnchors[string] = {};
    const listed = typeof given === 'number' ? Array.from({ length: given }, (_, stage) => stage + 1) : given;
    for (const stage of listed) {
      const anchor: UnitAnchor = { width: width[index]!, height: height[index]! };
      if (anchorX[index] !== null) anchor.anchorX = anchorX[index]! / THOUSAND;
      if (anchorY[index] !== null) anchor.anchorY = anchorY[index]! / THOUSAND;
      own[STAGE + stage] = anchor;
      index++;
    }
    anchors[code] = own;
  }
  return anchors;
}
