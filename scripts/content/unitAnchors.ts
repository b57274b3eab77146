import type { UnitAnchor, UnitAnchors } from '../../src/boot/resources/formats.ts';
import type { SkeletonFile } from '../../src/engine/skeleton/format.ts';
import type { Asset } from './Asset.ts';

/** A unit's view on the board is at least this high; a lower picture stands in its middle. */
const LOWEST_VIEW = 80;

const fraction = (value: number) => Math.round(value * 1000) / 1000;
const even = (side: number) => 2 * Math.round(side / 2);

function describe(asset: Asset): Partial<UnitAnchor> | undefined {
  // Where there is a skeleton, it is what stands on the board.
  if (asset.kind === 'json') {
    const { width, height } = (asset.data as SkeletonFile).skeleton;
    return { width: even(width), height: even(height) };
  }
  if (asset.kind !== 'frame' || asset.part) return undefined;
  const { foot, width, height } = asset.drawing;
  const size = { width: Math.round(width), height: Math.round(height) };
  if (!foot) return size;
  const view = Math.max(height, LOWEST_VIEW);
  return {
    anchorX: fraction(foot.x / width),
    anchorY: fraction(((view + height) / 2 - foot.y) / view),
    ...size,
  };
}

/** Foot points and sizes of the units' pictures: "unit_house2" of the bundle "unit_house" is the second stage. */
export function unitAnchors(assets: Asset[]): UnitAnchors {
  const anchors: Record<string, Record<string, Partial<UnitAnchor>>> = {};
  const skeletonsLast = [...assets].sort((a, b) => Number(a.kind === 'json') - Number(b.kind === 'json'));
  for (const asset of skeletonsLast) {
    const { bundle, id } = asset;
    const stage = /^(\d+)(_frame)?$/.exec(id.slice(bundle.length))?.[1];
    if (!bundle.startsWith('unit_') || !id.startsWith(bundle) || !stage) continue;
    const code = bundle.slice('unit_'.length);
    const key = `stage${stage}`;
    anchors[code] = { ...anchors[code], [key]: { ...anchors[code]?.[key], ...describe(asset) } };
  }
  return anchors as UnitAnchors;
}
