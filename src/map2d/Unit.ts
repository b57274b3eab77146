import { EVENTS } from '../boot/base/events.ts';
import type { Point } from '../engine/geometry.ts';
import { host, type TimerId } from '../engine/host.ts';
import { throwAsync } from '../engine/util/throwAsync.ts';
import { Random } from '../framework/core/Random.ts';
import type { Component, Greeting } from '../merge/components/Component.ts';
import type { ComponentKind, ComponentsByKind } from '../merge/components/ComponentsFactory.ts';
import type { UnitInfo } from '../merge/components/UnitInfo.ts';
import { mirvane } from '../mirvane.ts';
import type { Family } from '../units/families/Family.ts';
import type { Shape, StageRecord, StageReward, UnitReference } from '../units/families/StageRecord.ts';
import type { BoardGame } from './BoardGame.ts';
import type { Highlight } from './Highlight.ts';
import { GetShape } from './shapes.ts';
import { UnitHooks } from './UnitHooks.ts';
import type { Prizes, UnitRecord } from './UnitRecord.ts';
import { completeBuilding, showFresh, suspendBuilding } from './unit/building.ts';
import { getInfo, handleClick, handleTouchBegin, playZoomSound } from './unit/clicks.ts';
import { afterDragEnd, cancelDrag, dragEnd, dragMove, dragStart } from './unit/drag.ts';
import { isMovable } from './unit/isMovable.ts';
import {
  type HighlightOptions,
  highlight,
  highlightMerge,
  type MergeLights,
  unhighlight,
  unhighlightMerge,
} from './unit/lights.ts';
import {
  didMerged,
  getMergeUnit,
  isMergeable,
  listMergeAtPoint,
  listSameItemsGroup,
} from './unit/merging.ts';
import { canMoveTo, isBlockedCell, lift, move, remove, setPosition } from './unit/placement.ts';
import { claimPoints, setPoints } from './unit/points.ts';
import { setPrizes, takePrizes } from './unit/prizes.ts';
import { isSellable } from './unit/sale.ts';
import { Equals, GetKey } from './unitKeys.ts';

const SQUEEZE_DURATION = 200;

/** Units that the level or a planner puts on the board anew each time. */
export const DISABLED_CODES: ReadonlySet<string> = new Set([
  'multiCellBody',
  'placeholder',
  'specialoffer',
  'decorator',
  'barrel',
  'caravanship',
]);

let lastInstanceId = 0;

/**
 * One piece on the merge board. What it does beyond standing there comes from its components. It belongs to one game for
 * life: what it gives or records late still reaches the board that it stood on.
 */
export class Unit extends UnitHooks implements UnitReference {
  readonly instanceId = ++lastInstanceId;
  readonly code: string;
  readonly stage: number;
  readonly components: Component[] = [];
  /** The cell of its origin; a unit without one is lifted. */
  x: number | undefined;
  y: number | undefined;
  /** The unit whose further cell this one fills. */
  head: Unit | undefined;
  /** A component can forbid moving. */
  movable: boolean | undefined;
  /** It was changed or moved while the game was loading. */
  wantsSave = false;

  prizes: Prizes | undefined;
  prizesCount: number | undefined;
  /** Given with the last of the prizes. */
  prizesExp: number | undefined;
  points: number | undefined;
  _data: unknown;

  light: Highlight | undefined;
  /** The groups that are lit because the unit would merge with them. */
  clusters: readonly (readonly Point[])[] | undefined;
  /** Where the unit would drop; only a dragged unit has it. It stays in its own cell until then. */
  dragX: number | undefined;
  dragY: number | undefined;

  customerMark = false;
  additionalViewsHidden = false;
  readonly showAdditionalViewsListeners: Record<string, () => void> = {};
  readonly hideAdditionalViewsListeners: Record<string, () => void> = {};
  private squeezeTimeout: TimerId | undefined;
  private readonly data: Readonly<StageRecord>;

  constructor(
    record: Readonly<UnitRecord>,
    readonly game: BoardGame,
  ) {
    super();
    this.code = record.code;
    this.stage = record.stage;
    const data = mirvane.families.getStage(this.code, this.stage);
    if (!data) throw new Error(`creating unknown unit ${this.code} ${this.stage}`);
    this.data = data;
    if (this.code === 'unknown') mirvane.playSession.set(EVENTS.DEBUG.MERGE.UNKNOWN_UNIT_DAU, true);
    const episode = game.level?.episode;
    if (episode?.isStorage && episode.families && !episode.families.has(this.code))
      throwAsync(`Unit from other world - ${this.getKey()}`);
    this.load(record);
    mirvane.componentsFactory(this.components, this, record);
  }

  getData(): Readonly<StageRecord> {
    return this.data;
  }

  getFamily(): Family {
    return mirvane.families.get(this.code)!;
  }

  getType(): string | undefined {
    return this.getFamily().type;
  }

  getResource(): string | undefined {
    return this.getFamily().resource;
  }

  getKey(): string {
    return GetKey(this);
  }

  getExtendedType(): string {
    if (this.head) return this.head.getExtendedType();
    return this.isLast() ? `${this.code}_castle` : this.getKey();
  }

  isLast(): boolean {
    return this.stage === this.getFamily().units.length - 1;
  }

  isBuilt(): boolean {
    return (
      (this.findComponent('Buildable')?.isCompleted() ?? true) &&
      (this.findComponent('Creatable')?.isCompleted() ?? true)
    );
  }

  isLockedUnit(): boolean {
    return this.findComponent('LockedComponent')?.isLockActive() ?? false;
  }

  isGrounded(): boolean {
    return this.findComponent('Grounded') !== undefined;
  }

  isMultiCell(): boolean {
    return this.findComponent('MultiCell') !== undefined;
  }

  isUpgradable(): boolean {
    return this.findComponent('Upgradable') !== undefined;
  }

  isFeedable(): boolean {
    return this.findComponent('Feedable') !== undefined;
  }

  isMultiCellBody(): boolean {
    return this.code === 'multiCellBody';
  }

  isPlaceholder(): boolean {
    return this.code === 'placeholder';
  }

  /** The unit that merges with any others. */
  isMagicCrystal(): boolean {
    return this.code === 'crystal' && this.isLast();
  }

  isLifted(): boolean {
    return this.x === undefined || this.y === undefined;
  }

  /** False from the moment in which it was removed, though it keeps its cell. */
  isOnBoard(): boolean {
    return !this.isLifted() && this.game.map.getUnit(this.x!, this.y!) === this;
  }

  isDragged(): boolean {
    return this.dragX !== undefined || this.dragY !== undefined;
  }

  isMovable(): boolean {
    return isMovable(this);
  }

  isSellable(): boolean {
    return isSellable(this);
  }

  isMergeable(other: Unit, magic?: boolean): boolean {
    return isMergeable(this, other, magic);
  }

  findComponent<K extends ComponentKind>(kind: K): ComponentsByKind[K] | undefined {
    for (const component of this.components)
      if (component.kind === kind) return component as ComponentsByKind[K];
    return undefined;
  }

  getShape(): Shape {
    return GetShape(this);
  }

  distanceTo({ x, y }: Point): number {
    return Math.abs(x - this.x!) + Math.abs(y - this.y!);
  }

  equals(other: UnitReference | undefined): boolean {
    return Equals(this, other);
  }

  /** What a merge of such units gives; nothing after the last stage. */
  getMergeUnit(): UnitReference | undefined {
    return getMergeUnit(this);
  }

  getCreatePrize(): StageReward {
    const { coins, exp } = this.data.createPrize ?? {};
    return { ...(coins && { coins }), ...(exp && { exp }) };
  }

  getInfo(): UnitInfo | undefined {
    return getInfo(this);
  }

  /** Their animations do not start together. */
  animateOutOfSync(): boolean {
    const type = this.getType();
    if (type === 'drhero') return this.stage === 0;
    return type === 'resource' && this.data.buildable !== undefined && mirvane.config.name === 'zelvora';
  }

  wantsToGreet(): boolean {
    return this.findGreeters().length > 0;
  }

  findGreeters(): Greeting[] {
    return this.components.flatMap((component) => component.getGreeting?.() ?? []);
  }

  /** One greeting after another. */
  makeGreetings(done: () => void): void {
    const greeters = this.findGreeters();
    if (greeters.length > 0) mirvane.meta.compound(done, greeters);
    else done();
  }

  load({ prizesCount, points, _data }: Readonly<UnitRecord>): void {
    this.prizesCount = prizesCount;
    if (points !== undefined && this.game.findLocalPass()) this.points = points;
    this._data = _data;
  }

  /**
   * Records the unit under its cell. While a game loads, its units are on record already; one that was removed must
   * not come back.
   */
  save(): void {
    const { game, code } = this;
    if (!game.initialized || !this.isOnBoard() || DISABLED_CODES.has(code)) return;
    if (code !== 'unknown' || this._data) game.unitSaver.update(this.x!, this.y!, this.toRecord());
  }

  /** All that has to be kept of it, wherever it stands. */
  toRecord(): UnitRecord {
    const { code, stage, prizesCount } = this;
    const record: UnitRecord = { stage, code };
    if (prizesCount !== undefined) record.prizesCount = prizesCount;
    if (code === 'unknown') record._data = this._data;
    if (this.points && this.game.findLocalPass()) record.points = this.points;
    for (const component of this.components) component.save?.(record);
    return record;
  }

  /** A unit draws the same prizes whenever it is made on the same cell. */
  seedRandom(extra = 0): void {
    const cell = this.isLifted() ? this.game.currentLoadingUnitPosition : (this as Unit & Point);
    const place = cell ? 1000 * cell.x + cell.y : 0;
    Random.seed(`${mirvane.user.id}${extra + place}`);
  }

  destructor(): void {
    this.clearSqueeze();
    for (const component of this.components) component.destructor?.();
    this.light?.destructor();
  }

  squeeze(callback?: () => void): void {
    this.onSqueeze();
    if (!callback) return;
    this.clearSqueeze();
    this.squeezeTimeout = host.setTimeout(callback, SQUEEZE_DURATION);
  }

  clearSqueeze(): void {
    if (this.squeezeTimeout !== undefined) host.clearTimeout(this.squeezeTimeout);
    this.squeezeTimeout = undefined;
  }

  /** Answers whether the unit wears out by it. */
  prizeHarvested(): boolean {
    const breakable = this.findComponent('Breakable');
    breakable?.incValue();
    return breakable !== undefined;
  }

  setCustomerMark(mark: boolean): void {
    if (mark === this.customerMark) return;
    this.customerMark = mark;
    this.onUpdateCustomerMark();
  }

  showUp(done: () => void): void {
    this.onShowUp(done);
  }

  showAdditionalViews(): void {
    if (!this.additionalViewsHidden) return;
    this.additionalViewsHidden = false;
    for (const listener of Object.values(this.showAdditionalViewsListeners)) listener();
  }

  hideAdditionalViews(): void {
    if (this.additionalViewsHidden) return;
    this.additionalViewsHidden = true;
    for (const listener of Object.values(this.hideAdditionalViewsListeners)) listener();
  }

  /** Another unit takes this one in. */
  getDnDAccepted(acceptor: Unit): void {
    this.remove(true);
    this.onGetDnDAccepted(acceptor);
  }

  setPosition(x: number, y: number): void {
    setPosition(this, x, y);
  }

  liftUnitFromMap(): void {
    lift(this);
  }

  /** Silent: whoever calls it animates the removal. */
  remove(silent?: boolean): void {
    remove(this, silent);
  }

  move(x: number, y: number): void {
    move(this, x, y);
  }

  isBlockedCell(x: number, y: number): boolean {
    return isBlockedCell(this, x, y);
  }

  canMoveTo(x: number, y: number): boolean {
    return canMoveTo(this, x, y);
  }

  listMergeAtPoint(x: number, y: number): Point[] | undefined {
    return listMergeAtPoint(this, x, y);
  }

  listSameItemsGroup(x: number, y: number): Point[] | undefined {
    return listSameItemsGroup(this, x, y);
  }

  didMerged(first: Unit, index: number): void {
    didMerged(this, first, index);
  }

  highlight(options?: HighlightOptions): void {
    highlight(this, options);
  }

  unhighlight(): void {
    unhighlight(this);
  }

  highlightMerge(clusters: readonly (readonly Point[])[], options: MergeLights): void {
    highlightMerge(this, clusters, options);
  }

  unhighlightMerge(): void {
    unhighlightMerge(this);
  }

  /** Whatever touches a unit comes this way. One that has left the board answers nothing, though it may still be seen. */
  private answer(touched: (unit: Unit) => boolean): boolean {
    return this.isOnBoard() && touched(this);
  }

  handleDragStart(): boolean {
    return this.answer(dragStart);
  }

  /** The cell under the finger, in fractions. */
  handleDragMove(fx: number, fy: number): void {
    dragMove(this, fx, fy);
  }

  handleDragEnd(): void {
    dragEnd(this);
  }

  /** Ends the drag as if it had never begun. */
  handleDragCancel(): void {
    cancelDrag(this);
  }

  afterDragEnd(): void {
    afterDragEnd(this);
  }

  setPrizes(prizes?: Prizes, exp?: number): void {
    setPrizes(this, prizes, exp);
  }

  takePrizes(): boolean {
    return takePrizes(this);
  }

  handleClick(): boolean {
    return this.answer(handleClick);
  }

  onTouchBeginEvent(): boolean {
    return this.answer(handleTouchBegin);
  }

  playZoomSound(key?: string): void {
    playZoomSound(this, key);
  }

  setPoints(points: number | undefined): void {
    setPoints(this, points);
  }

  claimPoints(): void {
    claimPoints(this);
  }

  suspendBuilding(spent: number): void {
    suspendBuilding(this, spent);
  }

  completeBuilding(): void {
    completeBuilding(this);
  }

  showFresh(): void {
    showFresh(this);
  }
}
