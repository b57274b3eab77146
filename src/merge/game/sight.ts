import type { Point, Size } from '../../engine/geometry.ts';
import { unique } from '../../engine/util/collections.ts';
import type { Level } from '../../levels/Level.ts';
import type { BoardGame } from '../../map2d/BoardGame.ts';
import { FOG_NOTREADY } from '../../map2d/FogTile.ts';
import { CELL_HEIGHT, CELL_WIDTH, IsoToScreen } from '../../map2d/iso.ts';
import type { Map2dOptions } from '../../map2d/Map2d.ts';
import { loadScrollState } from '../../map2d/scrollState.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetKey, GetPositionKey } from '../../map2d/unitKeys.ts';
import { findMissingBundle } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { listClosedBlocks } from '../fogs/Fogs.ts';
import { type LevelUnit, type LevelUnits, listLevelUnits } from '../fogs/levelUnits.ts';
import { isOtherJourney } from './storedBoard.ts';

type PlacedUnit = UnitReference & Point;

/** Units stand up to so high, in cells, and are seen from below the edge of the screen. */
const TALL = 3;
/** Opens by itself as soon as the player sees the board. */
const FIRST_BLOCK = 'fog0';
/**
 * The units as the player left them; a new player finds those of the level that lie open. Either sees the large ones
 * that rise above the fog.
 */
function listUnits({ content, episode }: Level): readonly PlacedUnit[] {
  const { regions = {} } = content as Map2dOptions;
  const page = mirvane.travelBook.getCurrentPage();
  const isNewGame = isOtherJourney(page);
  const closed = listClosedBlocks(page, isNewGame).filter((key) => key !== FIRST_BLOCK);
  const fogged = new Set(closed.flatMap((key) => regions[key]?.positions.map(GetPositionKey) ?? []));
  const stored = episode.isStorage && !isNewGame ? (mirvane.unitSavers[episode.slot]?.loadMap() ?? []) : [];
  const level = ((content!.field ?? []) as readonly LevelUnit[]).filter((unit) => {
    if (!fogged.has(GetPositionKey(unit))) return stored.length === 0;
    return mirvane.families.getStage(unit.code, unit.stage)?.pointOfInterest;
  });
  return [...stored.map(({ x, y, data }) => ({ code: data.code, stage: data.stage, x, y })), ...level];
}

/** The bundles of the units that the player sees when the board opens; nothing before the board's own file is read. */
export function listBundlesInSight(level: Level, screen: Size): string[] {
  if (!level.content) return [];
  const { regions } = level.content as Map2dOptions;
  const isNewGame = isOtherJourney(mirvane.travelBook.getCurrentPage());
  const last = isNewGame ? undefined : loadScrollState(level.episode.slot).scrollCell;
  const center = last ?? regions?.[FIRST_BLOCK]?.head;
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

/**
 * Of the units whose pictures are missing, the bundle of the one nearest to where the player looks. Those under fog
 * count when their block is among the next to open.
 */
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
    ({ x, y }) => (map.getFog(x, y)?.fogBlock?.state ?? 0) >= FOG_NOTREADY,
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
