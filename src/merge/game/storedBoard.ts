import type { ExpeditionPage } from '../../expeditions/travelBook/ExpeditionPage.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { GetShape } from '../../map2d/shapes.ts';
import { GetPositionKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { listLevelUnits } from '../fogs/levelUnits.ts';
import type { StoredUnit } from '../save/UnitSaver.ts';
import type { Merge } from './Merge.ts';

/** A player's first game begins anew at each start until he has come so far, or has a hero who takes orders. */
export function isWorthKeeping(units: readonly UnitReference[]): boolean {
  const isOrderMaker = ({ code, stage }: UnitReference) =>
    !!mirvane.families.getStage(code, stage)?.makesorder;
  return mirvane.user.level >= 2 || units.some(isOrderMaker);
}

/** The next journey in the slot begins anew. Its record has to say so: without a name it counts as damaged. */
export function forgetBoard(slot: string): void {
  GameSaver.saveInfo(GameBase.storeKeyOf(slot, 0), { expedition: '' });
  mirvane.synchronizer?.addUpdateTask(`games${slot}`);
}

export type Journey = Pick<ExpeditionPage, 'id' | 'slot'>;

const loadJourney = (slot: string) => GameSaver.loadProperty(GameBase.storeKeyOf(slot, 0), 'expedition');

/** What the slot holds belongs to another journey. */
export function isOtherJourney({ id, slot }: Journey): boolean {
  if (slot === SLOT_MAIN) return false;
  const expedition = loadJourney(slot);
  return expedition !== undefined && expedition !== id;
}

/** The board of that journey still lies in its slot, with units on it. */
export function isBoardLeft({ id, slot }: Journey): boolean {
  if (loadJourney(slot) !== id) return false;
  const families = mirvane.families.listExpeditionCodes(id);
  return mirvane.unitSavers[slot]!.loadMap().some(({ data }) => families.has(data.code));
}

/** The units that the player left on the board. Those of another expedition, or of a game that hardly began, go. */
export function readStoredUnits({ level, page, savedGame, unitSaver }: Merge): {
  units: StoredUnit[];
  isNewGame: boolean;
} {
  const stored = unitSaver.loadMap();
  const isOwn = ({ data }: StoredUnit) => data.code === 'unknown' || level.episode.families.has(data.code);
  let isNewGame: boolean;
  if (page.isMain()) isNewGame = !isWorthKeeping(stored.map(({ data }) => data));
  // A damaged record names no journey; where units of this page stand, the game goes on.
  else isNewGame = isOtherJourney(page) || (savedGame.expedition === undefined && !stored.some(isOwn));
  const units = isNewGame ? [] : stored.filter(isOwn);
  for (const unit of stored) if (!units.includes(unit)) unitSaver.remove(unit.x, unit.y);
  return { units, isNewGame };
}

export function placeStoredUnits(game: Merge, units: StoredUnit[]): void {
  const settled = settleOverlaps(game, units);
  for (const unit of settled.sort((a, b) => compareForLoading(a.data, b.data))) game.loadUnit(unit);
  game.currentLoadingUnitPosition = undefined;
  placeOrnaments(game);
}

/** Of units that overlap, the largest keeps its place. The others find one when the board is in order. */
function settleOverlaps({ unitSaver }: Merge, units: StoredUnit[]): StoredUnit[] {
  const taken = new Set<string>();
  const sizeOf = ({ data }: StoredUnit) => GetShape(data).length;
  const homeless = [...units]
    .sort((a, b) => sizeOf(b) - sizeOf(a))
    .filter(({ x, y, data }) => {
      const cells = GetShape(data).map((offset) => GetPositionKey({ x: x + offset.x, y: y + offset.y }));
      const isTaken = cells.some((cell) => taken.has(cell));
      if (!isTaken) for (const cell of cells) taken.add(cell);
      return isTaken;
    });
  if (homeless.length === 0) return units;
  unitSaver.saveKickOuts([...unitSaver.loadKickOuts(), ...homeless]);
  for (const { x, y } of homeless) unitSaver.remove(x, y);
  return units.filter((unit) => !homeless.includes(unit));
}

/** Heroes first, then by family and stage, the lowest first. */
export function compareForLoading(a: UnitReference, b: UnitReference): number {
  const heroType = mirvane.unitsLibrary.getHeroType();
  const rank = ({ code }: UnitReference) => (mirvane.families.get(code)?.type === heroType ? 0 : 1);
  return rank(a) - rank(b) || a.code.localeCompare(b.code) || a.stage - b.stage;
}

/** Ornaments are never stored: each start puts them where the level has them. */
function placeOrnaments(game: Merge): void {
  const { map } = game;
  for (const record of listLevelUnits(game.fogs.fakeUnits)) {
    if (record.code !== 'decorator' || map.getFog(record.x, record.y)) continue;
    for (const offset of GetShape(record)) {
      const other = map.getUnitWithHead(record.x + offset.x, record.y + offset.y);
      const slot = other && map.findEmptySlot(record.x, record.y, other);
      if (!slot) continue;
      const before = { x: other.x!, y: other.y! };
      other.move(slot.x, slot.y);
      game.workers.moveJob(before, slot);
    }
    const unit = game.put(record, record);
    map.onAdd(LAYER_UNITS, unit.x, unit.y, unit);
    unit.findComponent('MultiCell')?.restore();
  }
}

/** Boards that keep nothing show the units of their level. */
export function placeLevelUnits(game: Merge): void {
  for (const record of listLevelUnits(game.fogs.fakeUnits))
    if (!game.map.getFog(record.x, record.y)) game.put(record, record);
}

/** Fog has closed again over units of the player. */
export function removeUnitsInFog({ map, pocket }: Merge): void {
  const units = map.listAvailableUnits(({ head, x, y }) => !head && !!map.getFog(x!, y!));
  const kept = units.filter((unit) => unit.isMovable() && !unit.getData().important);
  pocket?.addUnits(kept);
  for (const unit of units) if (unit.code !== 'unknown' && !unit.isGrounded()) unit.remove(true);
}
