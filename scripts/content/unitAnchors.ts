import type { UnitAnchors } from '../../src/boot/resources/formats.ts';
import type { Asset } from './Asset.ts';

/** A unit's view on the board is at least this high; a lower picture stands in its middle. */
const LOWEST_VIEW = 80;

const fraction = (value: number) => Math.round(value * 1000) / 1000;

/** The foot points of the units' drawings: "unit_house2" of the bundle "unit_house" is the second stage. */
export function unitAnchors(assets: Asset[]): UnitAnchors {
  const anchors: UnitAnchors = {};
  for (const asset of assets) {
    if (asset.kind !== 'frame' || !asset.drawing.foot || !asset.bundle.startsWith('unit_')) continue;
    const { foot, width, height } = asset.drawing;
    const stage = /^(\d+)(_frame)?$/.exec(asset.id.slice(asset.bundle.length))?.[1];
    if (!asset.id.startsWith(asset.bundle) || !stage) continue;
    const code = asset.bundle.slice('unit_'.length);
    const view = Math.max(height, LOWEST_VIEW);
    anchors[code] ??= {};
    anchors[code][`stage${stage}`] = {
      anchorX: fraction(foot.x / width),
      anchorY: fraction(((view + height) / 2 - foot.y) / view),
    };
  }
  return anchors;
}
