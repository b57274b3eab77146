import type { Point, Size } from '../../engine/geometry.ts';
import { unique } from '../../engine/util/collections.ts';
import type { Level } from '../../levels/Level.ts';
import type { BoardGame } from '../../map2d/BoardGame.ts';
import { CELL_HEIGHT, CELL_WIDTH, IsoToScreen } from '../../map2d/iso.ts';
import type { Map2dOptions } from '../../map2d/Map2d.ts';
import { loadScrollState } from '../../map2d/scrollState.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { findMissingBundle } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { type LevelUnit, type LevelUnits, listLevelUnits } from '../fogs/levelUnits.ts';

type PlacedUnit = UnitReference & Point;

/** Units stand up to so high, in cells, and are seen from below the edge of the screen. */
const TALL = 3;
/** So far from the middle of the screen, in points, the player may soon lift the fog. */
const NEXT_BLOCKS = 2500;

/** The units as the player left them; a new player finds those of the level. */
function listUnits({ content, episode }: Level): readonly PlacedUnit[] {
  const stored = episode.isStorage ? (mirvane.unitSavers[episode.slot]?.loadMap() ?? []) : [];
  if (stored.length > 0)
    return stored.map(({ x, y, data }) => ({ code: data.code, stage: data.stage, x, y }));
  return (content?.field ?? []) as readonly LevelUnit[];
}

/** The bundles of the units that the player sees when the board opens; nothing before the board's own file is read. */
export function listBundlesInSight(level: Level, screen: Size): string[] {
  if (!level.content) return [];
  const { regions } = level.content as Map2dOptions;
  const center = loadScrollState(level.episode.slot).scrollCell ?? regions?.fog0?.head;
  if (!center) return [];
  const isInSight = ({ x, y }: Point) => {
    const place = IsoToScreen(x - center.x, y - center.y);
    const below = place.y < 0 ? TALL * CELL_HEIGHT : CELL_HEIGHT;
    return Math.abs(place.x) < screen.width / 2 + CELL_WIDTH && Math.abs(place.y) < screen.height / 2 + below;
  };
  return unique(
    listUnits(level)
      .filter(isInSight)
      .flatMap((unit) => findMissingBundle(unit) ?? []),
  );
}

/** Of the units whose pictures are missing, the bundle of the one nearest to where the player looks. */
export function findNearestBundle(
  { map, fogs }: BoardGame,
  isMissing: (bundle: string) => boolean,
): string | undefined {
  const center = map.getScreenCenterCell() ?? { x: 0, y: 0 };
  const distanceTo = ({ x, y }: Point) => {
    const way = IsoToScreen(x - center.x, y - center.y);
    return Math.hypot(way.x, way.y);
  };
  const hidden = listLevelUnits(fogs.fakeUnits as LevelUnits).filter(
    (unit) => map.getFog(unit.x, unit.y) && distanceTo(unit) < NEXT_BLOCKS,
  );
  const nearest = new Map<string, { unit: PlacedUnit; distance: number }>();
  for (const unit of [...(map.listAvailableUnits() as (Unit & Point)[]), ...hidden]) {
    const key = GetKey(unit);
    const distance = distanceTo(unit);
    if (distance < (nearest.get(key)?.distance ?? Number.POSITIVE_INFINITY))
      nearest.set(key, { unit, distance });
  }
  for (const { unit } of [...nearest.values()].sort((a, b) => a.distance - b.distance)) {
    const bundle = findMissingBundle(unit);
    if (bundle && isMissing(bundle)) return bundle;
  }
  return undefined;
}
