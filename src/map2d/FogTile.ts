import type { Touch } from '../engine/input/Touch.ts';
import type { Node } from '../engine/Node.ts';
import { mirvane } from '../mirvane.ts';
import type { Shape } from '../units/families/StageRecord.ts';
import type { BoardGame, HiddenUnit } from './BoardGame.ts';
import type { Direction } from './iso.ts';
import { LAYER_FOG, LAYER_UNITS } from './layers.ts';
import { Unit } from './Unit.ts';
import type { UnitRecord } from './UnitRecord.ts';

const OPEN_DELAY = 180;
const BORDERLESS_PROJECTS = ['zelvora', 'fennick'];

/** What a tile asks of the block it belongs to. */
export interface FogBlockOfTile {
  state: number;
  click(unit?: UnitRecord): void;
}

/** The state of a block that opens after another one. */
export const FOG_NOTREADY = 1;

const HOOKS = [
  'onOpen',
  'onUpdateState',
  'onClick',
  'checkTouchInside',
  'pointOfInterestsSqueeze',
  'onGetView',
  'onDestructFog',
] as const satisfies (keyof FogTile)[];

/** One fogged cell. Opening it puts on the board what the level has hidden there. */
export class FogTile {
  /** In which wave it opens within its block. */
  openOrder = 0;

  constructor(
    readonly x: number,
    readonly y: number,
    readonly game: BoardGame,
    public fogBlock: FogBlockOfTile | undefined,
    /** It carries the signs of its block. */
    readonly isHead = false,
  ) {
    const { map } = game;
    map.add(LAYER_FOG, x, y, this);
    map.onAdd(LAYER_FOG, x, y, this);
  }

  // What its view takes over.
  onOpen(): void {}
  onUpdateState(_state: number, _flag?: boolean): void {}
  onClick(): void {}
  checkTouchInside(_touch: Touch, _multicell?: Shape): boolean {
    return false;
  }
  pointOfInterestsSqueeze(): void {}
  onGetView(): Node | undefined {
    return undefined;
  }
  onDestructFog(): void {}

  /** Forgets its view. */
  clear(): void {
    for (const hook of HOOKS) Reflect.deleteProperty(this, hook);
  }

  onClickEvent(touch: Touch): void {
    if (!this.fogBlock) return;
    const hit = this.checkPointOfInterestTouchInside(touch);
    if (!hit) {
      this.fogBlock.click();
      return;
    }
    const hidden = this.getFakeUnit();
    hit.pointOfInterestsSqueeze();
    this.fogBlock.click(hidden?.head ?? hidden);
  }

  getOpenDelay(): number {
    return OPEN_DELAY * this.openOrder;
  }

  isBorderFog({ x, y }: Direction): boolean {
    const neighbor = this.game.map.getFog(this.x + x, this.y + y);
    if (neighbor && neighbor.fogBlock === this.fogBlock) return false;
    return (
      this.fogBlock?.state === FOG_NOTREADY ||
      mirvane.skins.getSlot('fogBorders') ||
      !BORDERLESS_PROJECTS.includes(mirvane.config.name)
    );
  }

  /** The tile whose picture of a hidden sight the touch hits. */
  checkPointOfInterestTouchInside(touch: Touch): FogTile | undefined {
    if (!this.isPointOfInterest()) return undefined;
    const hidden = this.getFakeUnit()!;
    const unit = hidden.head ?? hidden;
    const tile = hidden.head ? this.game.map.getFog(unit.x, unit.y) : this;
    return tile?.checkTouchInside(touch, unit.multicell as Shape | undefined) ? tile : undefined;
  }

  getFakeUnit(): HiddenUnit | undefined {
    return this.game.fogs.fakeUnits[this.x]?.[this.y];
  }

  updateState(state: number, flag: boolean): void {
    this.onUpdateState(state, flag);
  }

  open(): void {
    const { x, y, game } = this;
    game.map.remove(LAYER_FOG, x, y);
    const hidden = this.getFakeUnit();
    // The head's own tile makes a large unit as a whole.
    if (hidden && !hidden.head) {
      const unit = new Unit(hidden, game);
      unit.setPosition(x, y);
      game.map.onAdd(LAYER_UNITS, x, y, unit);
      game.onUnitAvailable(unit);
      unit.onFogOpen();
    }
    this.onOpen();
    this.fogBlock = undefined;
  }

  isPointOfInterest(): boolean {
    const hidden = this.getFakeUnit();
    const unit = hidden?.head ?? hidden;
    return unit !== undefined && (Boolean(unit.pointOfInterest) || unit.code === 'ruins');
  }
}
