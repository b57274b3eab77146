import type { Point } from '../../engine/geometry.ts';
import { fromBit, toBit } from '../../engine/util/bits.ts';
import type { ExpeditionPage } from '../../expeditions/travelBook/ExpeditionPage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { resetSlots } from '../../levels/resetSlots.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import type { FogTile } from '../../map2d/FogTile.ts';
import { IsApplicable, type UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import { isBoardEdited } from '../game/isBoardEdited.ts';
import type { Merge } from '../game/Merge.ts';
import { takeOldField } from '../save/takeOldField.ts';
import { CANTOPEN, FogBlock, UNAVAILABLE } from './FogBlock.ts';
import { FOG_IDS, type FogRecord, type FogTable } from './FogTable.ts';
import { type LevelUnit, type LevelUnits, listLevelUnits, ReadDefaults } from './levelUnits.ts';
import { sortTiles, sortTilesForWind } from './tileOrder.ts';

/** Where levels are played for films, they have fog of their own. */
export const advertLevels: { findFogs?(episodeNo: number | string, levelNo: number): FogTable | undefined } =
  {};

/** The fog of a board: its closed blocks, and what lies under them. */
export class Fogs {
  /** The units of the level, by x and by y. */
  readonly fakeUnits: LevelUnits;
  /** The closed blocks that the board has. */
  readonly blocks = new Map<string, FogBlock>();
  /** The states are worked out anew as soon as nothing else happens. */
  wantsCalcFogStates = false;
  private readonly config: FogTable;

  private constructor(private readonly game: Merge) {
    const { episodeNo, levelNo } = game.level;
    this.config = advertLevels.findFogs?.(episodeNo, levelNo) ?? game.page.board.fog;
    this.fakeUnits = ReadDefaults((game.level.content?.field ?? []) as readonly LevelUnit[]);
  }

  /** Where units of the player stand there was no fog, whatever has become of the record. */
  static create(game: Merge, isNewGame: boolean, units: readonly Point[]): Fogs {
    const fogs = new Fogs(game);
    const { config } = fogs;
    const stored = isNewGame || !game.level.episode.isStorage ? undefined : readOpened(fogs.slot, config);
    const opened = new Set([...(stored ?? []), ...fogs.findInhabited(units)]);
    const closed = findClosed(config, opened);
    for (const key of closed) fogs.addBlock(key);
    if (stored?.size !== opened.size || closed.some((key) => opened.has(key))) fogs.save();
    return fogs;
  }

  /** The blocks on whose cells units stand, and those that had to be open before them. */
  private findInhabited(units: readonly Point[]): Set<string> {
    const { regions } = this.game.map;
    const cells = new Set(units.map(({ x, y }) => `${x}_${y}`));
    const inhabited = new Set<string>();
    for (const name of Object.keys(this.config)) {
      if (!regions[name]?.positions.some(({ x, y }) => cells.has(`${x}_${y}`))) continue;
      for (let key: string | undefined = name; key; key = this.config[key]?.parentFogId) inhabited.add(key);
    }
    return inhabited;
  }

  /** All that has been opened is closed again, on the boards of all slots. */
  static reset(): void {
    resetSlots(DataLoaderTypes.FOGS, 'fogs', undefined, []);
  }

  private get slot(): string {
    return this.game.level.episode.slot;
  }

  private addBlock(key: string): void {
    const region = this.game.map.regions[key];
    if (!region) return;
    const block = new FogBlock(this.game, key, this.config[key]!);
    this.blocks.set(key, block);
    const { head } = region;
    for (const { x, y } of [...region.positions].sort((a, b) => a.y - b.y || a.x - b.x))
      block.add(x, y, x === head?.x && y === head.y);
    block.tiles = (this.game.page.board.isWindy ? sortTilesForWind : sortTiles)(block.tiles);
  }

  /** What the board does not have counts as open. */
  isOpened(key: string): boolean {
    return !this.blocks.has(key);
  }

  /** Open ground of this very board. */
  isExplored(key: string): boolean {
    return this.isOpened(key) && this.game.map.regions[key] !== undefined;
  }

  getBlockById(key: string): FogBlock | undefined {
    return this.blocks.get(key);
  }

  /** The block is gone for good; its cells go to the ground that is still fenced in, or lie open. */
  open(block: FogBlock, tiles: readonly FogTile[]): void {
    this.blocks.delete(block.id);
    this.save();
    this.game.blockedGrounds.takeOver(tiles);
    this.wantsCalcFogStates = true;
    mirvane.offerManager.refreshByFog(block.id);
    this.game.counter.setTimeout(() => {}, 0);
  }

  // ---- the record: names on the main board, bits elsewhere

  getInfo(): readonly string[] | number | number[] {
    const opened = Object.keys(this.config).filter((key) => this.isExplored(key));
    if (this.slot === '') return opened;
    return toBit(
      opened.map((key) => this.config[key]!.id),
      FOG_IDS,
    );
  }

  save(): void {
    if (isBoardEdited()) return;
    DataLoader.save(DataLoaderTypes.FOGS + this.slot, this.getInfo());
    mirvane.synchronizer?.addUpdateTask(`fogs${this.slot}`);
  }

  // ---- the states of the blocks

  calcFogStates(): void {
    for (const block of [...this.blocks.values()]) block.calcState();
  }

  /** The player is looking at something else: the news waits until he is done. */
  postpone(): void {
    this.wantsCalcFogStates = true;
    mirvane.meta.whenFreeFocus(() => this.game.counter.trigger());
  }

  calcFogStatesStage(): void {
    if (!this.wantsCalcFogStates || mirvane.meta.isFocused()) return;
    this.wantsCalcFogStates = false;
    this.calcFogStates();
  }

  onChangeWandsAmount(): void {
    for (const block of [...this.blocks.values()]) block.onChangeWandsAmount();
  }

  showBalloons(): void {
    for (const block of this.blocks.values()) block.showBalloons();
  }

  /** The one that is nearest to opening. */
  findAvailableFogBlock(): FogBlock | undefined {
    let best: FogBlock | undefined;
    for (const block of this.blocks.values())
      if (block.state !== UNAVAILABLE && (!best || block.state > best.state)) best = block;
    return best;
  }

  /** The cheapest one that the player collects wands for. */
  findBlockWithProgress(): FogBlock | undefined {
    let best: FogBlock | undefined;
    for (const block of this.blocks.values()) {
      if (block.state !== CANTOPEN || block.canOpen() || block.isMoney() || block.isSpecial()) continue;
      if (!best || block.getOpenPrice() < best.getOpenPrice()) best = block;
    }
    return best;
  }

  /** The player has all that it takes. Of several, the one that he has before him. */
  findFogReadyToOpen(): FogBlock | undefined {
    const ready = [...this.blocks.values()].filter(
      (block) => block.isAvailable() && !block.isMoney() && block.canOpen() && block.isReady(),
    );
    // The button stands a row above.
    const measure = ({ head }: FogBlock) =>
      head ? this.game.map.getCenterDistance(head.x + 1, head.y - 1) : Infinity;
    return ready.sort((a, b) => measure(a) - measure(b))[0];
  }

  // ---- what lies under it

  listFakeUnits(pattern: UnitPattern): LevelUnit[] {
    return listLevelUnits(this.fakeUnits).filter((unit) => IsApplicable(pattern, unit));
  }

  findFakeUnit(pattern: UnitPattern): LevelUnit | undefined {
    return this.listFakeUnits(pattern)[0];
  }
}

/** The blocks that will lie under fog when the board of the page opens. */
export function listClosedBlocks({ board, slot }: ExpeditionPage, isNewGame: boolean): string[] {
  const config = board.fog;
  return findClosed(config, isNewGame ? undefined : readOpened(slot, config));
}

function findClosed(config: FogTable, stored?: ReadonlySet<string>): string[] {
  const opened = Object.keys(config).filter((key) => config[key]!.opened || stored?.has(key));
  return closeOrphans(config, opened);
}

/** The blocks that the player has opened on the boards of a slot; nothing where none were stored. */
function readOpened(slot: string, config: FogTable): ReadonlySet<string> | undefined {
  if (slot === SLOT_MAIN) takeOldField('fogs', DataLoaderTypes.FOGS, 'fogs');
  const stored = DataLoader.load(DataLoaderTypes.FOGS + slot);
  const isPacked = typeof stored === 'number' || (Array.isArray(stored) && typeof stored[0] === 'number');
  if (isPacked) {
    const ids = new Set(fromBit(stored as number | number[]));
    return new Set(Object.keys(config).filter((key) => ids.has(config[key]!.id)));
  }
  return Array.isArray(stored) ? new Set(stored.filter((key) => typeof key === 'string')) : undefined;
}

/** Takes blocks whose parent is closed out of the opened ones; answers all that are closed. */
function closeOrphans(config: FogTable, opened: string[]): string[] {
  const closed = Object.keys(config).filter((key) => !opened.includes(key));
  for (;;) {
    const index = opened.findIndex((key) => !canBeOpen(config[key]!, closed));
    if (index < 0) return closed;
    closed.push(...opened.splice(index, 1));
  }
}

function canBeOpen({ available, debugMode, parentFogId }: FogRecord, closed: readonly string[]): boolean {
  if (available === false || (debugMode && !mirvane.config.debugMode)) return false;
  return parentFogId === undefined || !closed.includes(parentFogId);
}
