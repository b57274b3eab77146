import { logEvent } from '../../boot/logEvent.ts';
import { late } from '../../boot/resources/lateScripts.ts';
import type { Point } from '../../engine/geometry.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { type LevelUnit, listLevelUnits } from '../fogs/levelUnits.ts';
import type { PocketBubble } from '../pocket/PocketBubble.ts';
import type { StoredUnit } from '../save/UnitSaver.ts';
import { UNKNOWN } from '../save/unitCodes.ts';
import type { Merge } from './Merge.ts';
import { getUnitReplacer, replaceUnit } from './spawning.ts';

const reports = late(() => import('./startReports.ts'));

const stageOf = ({ code, stage }: UnitReference) => mirvane.families.getStage(code, stage);
const isImportant = (unit: UnitReference) => !!stageOf(unit)?.important;

/** Brings a board that was stored by an older version, or lost something, in line with the game of today, and reports on it. */
export function repairBoard(game: Merge): void {
  reports.whenThere(({ reportProgress }) => reportProgress(game));
  repairDeletedStages(game);
  game.monstersPlanner.removeWrongMonsters();
  restoreKickOuts(game);
  game.initWorkers();
  restoreImportantUnits(game);
  restoreMultiCells(game);
  reports.whenThere(({ reportLosses }) => reportLosses(game));
  game.updateExpedition();
  game.landmarks.restore();
  removeSpareGuests(game);
}

/** Moves a unit that is not on the board yet, or stands elsewhere, to its place. */
function settle(game: Merge, unit: Unit, { x, y }: Point): void {
  unit.move(x, y);
  game.map.onAdd(LAYER_UNITS, x, y, unit);
}

function repairDeletedStages(game: Merge): void {
  for (const unit of game.map.listAvailableUnits()) {
    if (!unit.getData().deleted) continue;
    const cell = { x: unit.x!, y: unit.y! };
    const stage = mirvane.families.calcNewStageThenDeleted(unit.code, unit.stage);
    unit.remove();
    game.map.onAdd(LAYER_UNITS, cell.x, cell.y, game.put({ code: unit.code, stage }, cell));
  }
}

/** The level says where each important unit stands, and that no others are there. */
function restoreImportantUnits(game: Merge): void {
  const { map, pocket } = game;
  const units = map.listAvailableUnits((unit) => isImportant(unit));
  const bubbles = pocket?.bubbles.filter(isImportant) ?? [];
  for (const place of listLevelUnits(game.fogs.fakeUnits)) {
    if (!place.important || map.getFog(place.x, place.y)) continue;
    const unit = takeBest(units, place);
    if (unit) {
      if (!unit.isMovable() && (unit.x !== place.x || unit.y !== place.y)) unit.move(place.x, place.y);
    } else settle(game, new Unit(recordFor(place, takeBest(bubbles, place)), game), place);
  }
  for (const bubble of bubbles) bubble.remove();
  for (const unit of units) unit.remove();
}

/** The highest stage of the family, of equal ones the nearest. */
function takeBest<T extends UnitReference & Partial<Point>>(units: T[], place: LevelUnit): T | undefined {
  const distance = ({ x = 0, y = 0 }: Partial<Point>) => (x - place.x) ** 2 + (y - place.y) ** 2;
  const [best] = units
    .filter(({ code }) => code === place.code)
    .sort((a, b) => b.stage - a.stage || (a instanceof Unit ? distance(a) - distance(b) : 0));
  if (best) units.splice(units.indexOf(best), 1);
  return best;
}

function recordFor(place: LevelUnit, bubble: PocketBubble | undefined): UnitRecord {
  bubble?.remove();
  const { code, stage } = bubble ?? place;
  const climbed = stageOf({ code, stage })?.climbable
    ? mirvane.unitsLibrary.getLastOpenStage(code)
    : undefined;
  return { ...(bubble?.getUnit() ?? place), code, stage: climbed ?? stage };
}

function restoreMultiCells(game: Merge): void {
  for (const unit of game.map.listAvailableUnits()) unit.findComponent('MultiCell')?.restore();
}

/** Units that lost their cell when the server's board was taken over, or to a larger one. */
function restoreKickOuts(game: Merge): void {
  const { map, pocket, unitSaver } = game;
  const kickOuts = unitSaver.loadKickOuts();
  if (kickOuts.length === 0) return;
  const homeless: UnitRecord[] = [];
  const unknown: StoredUnit[] = [];
  for (const kickOut of kickOuts) {
    const { x, y, data } = kickOut;
    if (!game.level.episode.families.has(data.code) && data.code !== UNKNOWN) continue;
    const slot = map.findEmptySlot(x, y, data, { skipCheckResource: true });
    const stage = stageOf(data);
    const name = stage?.makesorder || stage?.important ? `${data.code}_${data.stage}` : data.code;
    logEvent(`restore_kickout_${slot ? name : 'fail'}`);
    if (slot) {
      game.loadUnit({ ...slot, data });
      // The server's own jobs belong to those who have kept their cells.
      if (!kickOut.kickout) game.workers.moveJob(kickOut, slot);
    } else if (data.code === UNKNOWN) unknown.push(kickOut);
    else homeless.push(data);
  }
  pocket?.addRecords(homeless);
  unitSaver.saveKickOuts(unknown);
}

/** Of some guests only one can be finished. */
function removeSpareGuests(game: Merge): void {
  const code = game.page.board.guests?.single;
  if (code === undefined) return;
  const [first, ...others] = game.map.listAvailableUnits({ code }).sort((a, b) => b.stage - a.stage);
  if (!first?.isLast()) return;
  for (const unit of others) replaceUnit(game, unit, () => getUnitReplacer(unit));
}
