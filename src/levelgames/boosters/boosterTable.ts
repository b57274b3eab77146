/*
 * Decides which boosters a game has and what each of them costs, needs and is built from. The
 * table describes all kinds regardless of the game, while the two list functions choose ids by the
 * game's name, type and subtype. Boosters takes both lists at construction, looks up a row for
 * each id and passes the row to the booster's constructor as its settings. An id added to a list
 * therefore needs a row here, and a row whose id is in no list has no effect in that game.
 */
import { frame, url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { mirvane } from '../../mirvane.ts';
import { LEVEL_FORCES as forces } from '../levelForces.ts';
import type { BoosterClass, BoosterSettings } from './BaseBooster.ts';
import { ComboBooster } from './before/ComboBooster.ts';
import { DiceBooster } from './before/DiceBooster.ts';
import { EyeBooster } from './before/EyeBooster.ts';
import { HighlightBooster } from './before/HighlightBooster.ts';
import { MagnetBooster } from './before/MagnetBooster.ts';
import { MagnifierBooster } from './before/MagnifierBooster.ts';
import { MovesBooster } from './before/MovesBooster.ts';
import { MultiColorBooster } from './before/MultiColorBooster.ts';
import { TwoJokersBooster } from './before/TwoJokersBooster.ts';
import { boosterTypes as types } from './boosterTypes.ts';
import { BrushBooster } from './buttons/BrushBooster.ts';
import { DiscoverBooster } from './buttons/DiscoverBooster.ts';
import { HintBooster } from './buttons/HintBooster.ts';
import { ReturnBooster } from './buttons/ReturnBooster.ts';
import { ShuffleBooster } from './buttons/ShuffleBooster.ts';
import { TileShuffleBooster } from './buttons/TileShuffleBooster.ts';
import { UndoBooster } from './buttons/UndoBooster.ts';
import { WildcardBooster } from './buttons/WildcardBooster.ts';
import { CellBooster } from './fields/CellBooster.ts';
import { ColorBooster } from './fields/ColorBooster.ts';
import { LineBooster } from './fields/LineBooster.ts';

/** What a booster shows of itself wherever it is seen. */
export const boosterIcon = composed(Object.values<number>(types), (id) => frame('boosters', `booster_${id}`));

/**
 * A row leaves the icon out, because it follows from the id and is added to all rows at the end of
 * createBoosterTable().
 */
type BoosterRow = Omit<BoosterSettings, 'icon'> & { model: BoosterClass };

/** By their ids. The levels are those from which players have them, as the player's progress is counted. */
export function createBoosterTable(): Readonly<Record<number, BoosterRow & BoosterSettings>> {
  // Matters for one price here: a hint costs 150 in a stacks game and 50 elsewhere.
  const isStacks = mirvane.config.subtype === 'stacks';
  // Several rows share a force, such as HINT and DISCOVER or COMBO, MAGNET and HIGHLIGHT. This
  // works because no game lists two of them together: a force is remembered as shown by its own
  // id, so one booster's lesson would otherwise use up the other's. Keep that in mind when lists
  // or forces change.
  const rows: Readonly<Record<number, BoosterRow>> = {
    [types.CELL]: { model: CellBooster, price: 100, available: { level: 0.8 } },
    [types.LINE]: { model: LineBooster, price: 150, available: { level: 1.27 } },
    [types.COLOR]: { model: ColorBooster, price: 200, available: { level: 1.67 } },
    [types.HINT]: {
      ...{ model: HintBooster, price: isStacks ? 150 : 50, force: forces.FREE_HINT },
      available: { level: 0.07, varnoth: { level: 0.13 } },
    },
    [types.WILDCARD]: {
      ...{ model: WildcardBooster, price: 150, force: forces.FREE_WILDCARD },
      available: { level: 0.73 },
    },
    [types.COMBO]: {
      ...{ model: ComboBooster, price: 50, force: forces.FIRST_BOOSTERS_BEFORE },
      available: { level: 0.87 },
    },
    [types.MOVES]: {
      ...{ model: MovesBooster, price: 100, force: forces.SECOND_BOOSTERS_BEFORE },
      available: { level: 1.2 },
    },
    [types.MULTICOLOR]: {
      ...{ model: MultiColorBooster, price: 150, force: forces.THIRD_BOOSTERS_BEFORE },
      available: { level: 1.47 },
    },
    [types.BRUSH]: {
      ...{ model: BrushBooster, price: 200, force: forces.FREE_PAINT },
      available: { level: 0.2 },
    },
    [types.DISCOVER]: {
      ...{ model: DiscoverBooster, price: 50, force: forces.FREE_HINT },
      available: { level: 0.2 },
    },
    [types.MAGNET]: {
      ...{ model: MagnetBooster, price: 50, force: forces.FIRST_BOOSTERS_BEFORE },
      available: { level: 0.93 },
    },
    [types.DICE]: {
      ...{ model: DiceBooster, price: 100, force: forces.SECOND_BOOSTERS_BEFORE },
      available: { level: 1.2 },
    },
    [types.JOKERS]: {
      ...{ model: TwoJokersBooster, price: 150, force: forces.THIRD_BOOSTERS_BEFORE },
      available: { level: 1.47 },
    },
    [types.HIGHLIGHT]: {
      ...{ model: HighlightBooster, price: 50, force: forces.FIRST_BOOSTERS_BEFORE },
      available: { level: 0.67 },
    },
    [types.EYE]: {
      ...{ model: EyeBooster, price: 100, force: forces.SECOND_BOOSTERS_BEFORE },
      available: { level: 1.2 },
    },
    [types.MAGNIFIER]: {
      ...{ model: MagnifierBooster, price: 150, force: forces.THIRD_BOOSTERS_BEFORE },
      available: { level: 1.47 },
    },
    [types.SHUFFLE]: {
      ...{ model: ShuffleBooster, price: 100, force: forces.FREE_SHUFFLE },
      available: { level: 0.13, projectName: 'kepsile' },
    },
    [types.TILE_SHUFFLE]: {
      ...{ model: TileShuffleBooster, price: 10, force: forces.FREE_SHUFFLE },
      available: { level: 0.46, projectName: 'orbelin' },
      executeEffect: url('level_game', 'shuffle_booster_effect'),
    },
    [types.UNDO]: {
      ...{ model: UndoBooster, price: 50, force: forces.FREE_UNDO, disableForceOnInactive: true },
      available: { level: 0.13 },
      executeEffect: url('level_game', 'undo_booster_effect'),
    },
    [types.RETURN]: {
      ...{ model: ReturnBooster, price: 100, force: forces.FREE_RETURN, disableForceOnInactive: true },
      available: { level: 0.59, projectName: 'orbelin' },
      executeEffect: url('level_game', 'return_booster_effect'),
    },
  };
  // Object.entries gives the ids as strings, so they are turned into numbers for the icon's name.
  // Looking a row up by number still works, as property keys are strings anyway. Each row is
  // copied, not changed.
  return Object.fromEntries(
    Object.entries(rows).map(([id, row]) => [id, { ...row, icon: boosterIcon(Number(id)) }]),
  );
}

/** Those that are used while a level is played. */
export function listBoosterIds(): readonly number[] {
  // The game's name goes before its type: the two games named below get their own sets whatever
  // their type is.
  const { name, type } = mirvane.config;
  if (name === 'kepsile') return [types.HINT, types.SHUFFLE];
  if (name === 'lumiset') return [types.BRUSH, types.DISCOVER];
  const byType: Partial<Record<string, readonly number[]>> = {
    match3: [types.CELL, types.LINE, types.COLOR],
    board: [types.HINT],
    solitaire: [types.WILDCARD, types.UNDO],
    tile3: [types.TILE_SHUFFLE, types.UNDO, types.RETURN],
    klondike: [types.UNDO],
  };
  // A type without an entry has no boosters during a level, and callers get an empty list instead
  // of undefined.
  return byType[type] ?? [];
}

/** Those that are chosen before it begins. */
export function listBoosterBeforeIds(): readonly number[] {
  // The order inside these lists has a meaning. BaseBoosterBefore.isUpcoming() takes the first
  // booster that is not available yet, so the ids stand by rising level: for match3 these are
  // 0.87, 1.2 and 1.47. With another order a later booster could be announced before an earlier
  // one.
  const { subtype, type } = mirvane.config;
  if (type === 'match3') return [types.COMBO, types.MOVES, types.MULTICOLOR];
  if (type === 'solitaire') return [types.MAGNET, types.DICE, types.JOKERS];
  // The subtype is looked at last, so a match3 or solitaire game keeps the set of its type. Other
  // games without stacks have nothing to choose before a level.
  return subtype === 'stacks' ? [types.HIGHLIGHT, types.EYE, types.MAGNIFIER] : [];
}
