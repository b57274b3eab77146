import { late } from '../../boot/resources/lateScripts.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import type { HintItem } from '../../map2d/BoardGame.ts';
import { FogTile } from '../../map2d/FogTile.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import { LAYER_WATER, TILE_WATER } from '../../map2d/layers.ts';
import { findBalloonCell } from '../../map2d/search/findBalloonCell.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { OPENDRAGON, OPENFOG } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import type { FogRecord } from './FogTable.ts';

const heroes = late(() => import('./explainHero.ts'));

/** States of a block: the higher the number, the nearer it is to opening. In this one its parent is closed. */
export const UNAVAILABLE = 0;
/** A condition is not met. */
export const NOTREADY = 1;
/** Wands are missing. */
export const CANTOPEN = 2;
export const CANOPEN = 3;
export type FogState = typeof UNAVAILABLE | typeof NOTREADY | typeof CANTOPEN | typeof CANOPEN;

export type UnfinishedCondition =
  | { level: number; hero?: undefined; familyLastUnit?: undefined }
  | { hero: string; level?: undefined; familyLastUnit?: undefined }
  | { familyLastUnit: UnitReference; level?: undefined; hero?: undefined };

/** The player sees what waits behind a block before it opens. */
const DELAY_BEFORE_OPENING = 1100;
const FLOW = { start: 300, end: 1000, buyWindow: 300 };
const HINT_PAUSE = 500;
const HOOKS = [
  'onOpen',
  'onUpdateState',
  'onUpdateConditions',
  'onWandsChanged',
  'scrollToFogBlock',
  'showBalloons',
  'hideBalloons',
  'onGetView',
] as const satisfies (keyof FogBlock)[];
let lastHint = Number.NEGATIVE_INFINITY;

/** A group of fogged cells that opens as a whole. */
export class FogBlock {
  tiles: FogTile[] = [];
  /** Carries the signs of the block. */
  head: FogTile | undefined;
  state: FogState = UNAVAILABLE;

  constructor(
    readonly game: Merge,
    readonly id: string,
    readonly options: FogRecord,
  ) {}

  // What its view takes over.
  onOpen(): void {}
  onUpdateState(_state: FogState, _silent?: boolean, _delay?: number): void {}
  onUpdateConditions(_state: FogState): void {}
  onWandsChanged(): void {}
  scrollToFogBlock(): void {}
  showBalloons(): void {}
  hideBalloons(): void {}
  onGetView(): Node | undefined {
    return undefined;
  }

  /** Forgets its view. */
  clear(): void {
    for (const hook of HOOKS) Reflect.deleteProperty(this, hook);
  }

  // ---- its cells

  add(x: number, y: number, isHead = false): void {
    if (this.findTile(x, y)) return;
    const tile = new FogTile(x, y, this.game, this, isHead);
    this.tiles.push(tile);
    if (isHead) this.head = tile;
  }

  findTile(x: number, y: number): FogTile | undefined {
    const tile = this.game.map.getFog(x, y);
    return tile?.fogBlock === this ? tile : undefined;
  }

  getDelayBeforeOpening(): number {
    return DELAY_BEFORE_OPENING;
  }

  /** Until the last of its cells lies open. */
  getOpenDelay(): number {
    return Math.max(0, ...this.tiles.map((tile) => tile.getOpenDelay())) + this.getDelayBeforeOpening();
  }

  // ---- what it waits for

  isMoney(): boolean {
    return !!this.options.money;
  }

  isSoftMoney(): boolean {
    return this.isMoney() && !!this.options.soft;
  }

  isSpecial(): boolean {
    return !!this.options.special;
  }

  isFree(): boolean {
    return !this.options.price;
  }

  getOpenPrice(): number {
    return this.options.price;
  }

  isAvailable(): boolean {
    const { available, debugMode, parentFogId } = this.options;
    if (available === false || (debugMode && !mirvane.config.debugMode)) return false;
    return parentFogId === undefined || this.game.fogs.isOpened(parentFogId);
  }

  listNotFinishedConditions(): UnfinishedCondition[] {
    const { unitsLibrary, families } = mirvane;
    return Object.entries(this.options.conditions ?? {}).flatMap(([name, value]): UnfinishedCondition[] => {
      if (name === 'level')
        return this.game.gameLevel.getLevel() < Number(value) ? [{ level: Number(value) }] : [];
      const code = String(value);
      if (name === 'hero') return unitsLibrary.isHeroAvailable(code) ? [] : [{ hero: code }];
      const familyLastUnit = { code, stage: families.get(code)!.units.length - 1 };
      return unitsLibrary.isOpened(familyLastUnit) ? [] : [{ familyLastUnit }];
    });
  }

  isReady(): boolean {
    return this.listNotFinishedConditions().length === 0;
  }

  canOpen(): boolean {
    return this.isMoney() || this.getOpenPrice() <= this.game.wands;
  }

  calcState(): void {
    if (!this.isAvailable()) this.setState(UNAVAILABLE);
    else if (!this.isReady()) this.setState(NOTREADY);
    else this.setState(this.canOpen() ? CANOPEN : CANTOPEN);
  }

  onChangeWandsAmount(): void {
    if (this.state < CANTOPEN) return;
    this.setState(this.canOpen() ? CANOPEN : CANTOPEN);
    this.onWandsChanged();
  }

  /** That a block can be opened is shown, as soon as nothing else is. */
  private setState(state: FogState): void {
    const { game } = this;
    if (state === this.state) {
      if (state === NOTREADY) this.onUpdateConditions(state);
      return;
    }
    const isNews = this.state < CANTOPEN && state >= CANTOPEN && game.initStageRunned;
    if (!isNews) this.applyState(state, { quiet: true });
    else if (game.tutorial.isActive()) this.applyState(state);
    else if (mirvane.meta.isFocused()) game.fogs.postpone();
    else this.scrollAndUpdateState(state);
  }

  /** A free block needs no button when the player has just been led to it: it opens by itself. */
  private applyState(state: FogState, { quiet = false, opensByItself = false } = {}): void {
    this.state = state;
    const silent = this.isFree() && !opensByItself;
    this.onUpdateState(state, silent, quiet ? undefined : this.getDelayBeforeOpening());
    for (const tile of this.tiles) tile.updateState(state, quiet);
  }

  private scrollAndUpdateState(state: FogState): void {
    const { game } = this;
    const { meta } = mirvane;
    const pause = (milliseconds: number) => (next: () => void) => void game.setTimeout(next, milliseconds);
    const show = (next: () => void) => {
      this.applyState(state, { opensByItself: this.isFree() });
      game.setTimeout(next, this.getOpenDelay() + FLOW.end);
    };
    const scroll = (next: () => void) => {
      this.scrollToFogBlock();
      game.setTimeout(next, game.getScrollTotalTime());
    };
    const offer = (next: () => void) => {
      if (this.isMoney()) {
        game.setTimeout(() => meta.openWindow(next, () => game.windows.openBuyFog(this)), FLOW.buyWindow);
        return;
      }
      if (this.isFree()) this.open();
      next();
    };
    meta.displayIfFree({
      focus: 'scrollToFogAndUpdateState',
      actions: [pause(FLOW.start), scroll, show, offer],
    });
  }

  // ---- a tap explains it

  click(unit?: UnitReference): void {
    const { centerHint, tutorial, userStatus } = this.game;
    userStatus.reportUserAction();
    if (this.state === UNAVAILABLE) {
      if (unit) centerHint.create({ text: 'Fog.pointOfInterest', name: this.nameOf(unit) });
      return;
    }
    const condition = this.listNotFinishedConditions().at(-1);
    if (condition) this.displayCondition(condition);
    else if (!this.isMoney() && this.state === CANTOPEN)
      this.displayItemCondition({ itemCode: 'wands', ...this.explainMissingWands() });
    // A lesson says itself what to do about the fog, and opens the first block for the player.
    else if (!this.isMoney() && !tutorial.isActive()) centerHint.create({ text: 'Fog.clear.clearNow' });
    for (const tile of this.tiles) tile.onClick();
  }

  private nameOf({ code, stage }: UnitReference): string {
    const { families, unitsLibrary } = mirvane;
    return unitsLibrary.getUnitName({
      code,
      stage: families.getStage(code, stage)?.temporary ? stage + 1 : stage,
    });
  }

  displayCondition({ level, hero, familyLastUnit }: UnfinishedCondition): void {
    if (level !== undefined) this.displayLevelCondition(level);
    else if (hero !== undefined) this.displayHeroCondition(hero);
    else if (familyLastUnit) this.displayCastleCondition(familyLastUnit);
  }

  /** The level alone opens nothing. */
  private displayLevelCondition(level: number): void {
    this.game.centerHint.create(
      this.isMoney()
        ? { text: 'Fog.clear.saleCondition', level }
        : { text: 'Fog.clear.levelCondition', level, wands: this.getOpenPrice() },
    );
  }

  displayHeroCondition(hero: string): void {
    heroes.whenThere(({ explainHero }) =>
      explainHero(this.game, hero, (request) => this.displayItemCondition(request)),
    );
  }

  private displayCastleCondition({ code, stage }: UnitReference): void {
    const castle = this.nameOf({ code, stage });
    this.displayItemCondition({
      itemCode: code,
      itemStage: stage - 1,
      text: 'Fog.clear.buildCastle',
      castle,
    });
  }

  explainMissingWands(): { text: string; wands: number } {
    return explainWands(this.game, this.countMissingWands(), 'Fog.clear.notEnoughWands');
  }

  countMissingWands(): number {
    return this.isMoney() ? 0 : this.getOpenPrice() - this.game.wands;
  }

  /** Leads to the units that are missing, for all blocks together not more than twice a second. */
  private displayItemCondition(request: GroupRequest): void {
    const now = host.now();
    if (Math.abs(now - lastHint) <= HINT_PAUSE) return;
    lastHint = now;
    this.game.showLargestGroup(request);
  }

  // ---- it opens

  /** Answers whether it did: the wands may have been spent meanwhile. */
  open(): boolean {
    const { game, id, options } = this;
    if (!game.fogs.blocks.has(id) || !this.canOpen()) return false;
    const { exp, bubbles } = options;
    const source = this.head ?? this.tiles[0];
    const price = this.isMoney() ? 0 : this.getOpenPrice();
    if (exp && source) game.addReward('exp', exp, source);
    this.onOpen();
    const { tiles } = this;
    this.tiles = [];
    this.head = undefined;
    if (bubbles) mirvane.pockets['']!.addUnits(bubbles);
    game.fogs.open(this, tiles);
    game.unitStories.onFogOpened(this);
    if (price > 0) game.takeWands(price);
    gameEvent(OPENFOG, { fog: id });
    if (id === 'dragonIsland') gameEvent(OPENDRAGON, undefined);
    return true;
  }

  /** Answers whether the player could pay. */
  buy(): boolean {
    if (!this.isMoney() || !this.game.fogs.blocks.has(this.id)) return false;
    const { user } = mirvane;
    const source = this.onGetView();
    const isPaid = this.isSoftMoney()
      ? user.spendSoft?.('island', this.getOpenPrice(), { source })
      : user.spendHard?.('island', this.getOpenPrice());
    return isPaid === true && this.open();
  }

  /** Its signs stay for a moment after it has been sold. */
  showBuyWindow(): void {
    if (!this.isMoney() || !this.game.fogs.blocks.has(this.id)) return;
    const action = (done: () => void) =>
      mirvane.meta.openWindow(done, () => this.game.windows.openBuyFog(this));
    mirvane.meta.displayIfFree({ focus: 'BuyFogWindow', action });
  }

  /** The cell of its balloons, which float on the water beside it. */
  getBalloonsCell(): Point | undefined {
    const { map } = this.game;
    const region = map.regions[this.id];
    if (!region || !this.isMoney()) return undefined;
    const isWater = (x: number, y: number) => map.layers[LAYER_WATER][y]?.[x] === TILE_WATER;
    region.balloons ??= findBalloonCell(region, map.width, isWater) ?? region.positions[0];
    return region.balloons;
  }
}

/** Who brings so many wands is said by the given text. Where enough lie on the board, they only have to be collected. */
export function explainWands({ map }: Merge, wands: number, text: string): { text: string; wands: number } {
  const lying = map.listAvailableUnits({ code: 'wands' });
  const isEnough = wands <= lying.reduce((sum, unit) => sum + (unit.getData().value ?? 0), 0);
  return { text: isEnough ? 'Fog.clear.wandsLieAround' : text, wands };
}

/** Units that the player should find, and what he is told of them. */
export interface GroupRequest {
  itemCode: string;
  itemStage?: number;
  text: string;
  items?: readonly HintItem[];
  [parameter: string]: string | number | readonly HintItem[] | undefined;
}
