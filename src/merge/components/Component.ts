import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { Goods } from '../../map2d/unit/goods.ts';
import type { ComponentKind } from './ComponentsFactory.ts';
import type { UnitAction, UnitInfo } from './UnitInfo.ts';

/** Calls back once when it is over. */
export type Greeting = (done: () => void) => void;

/**
 * A piece of a unit's behaviour. It is made with its unit and never changes hands; it offers only what it needs. A unit
 * asks its components in the order of the factory; the first that answers yes ends the question.
 */
export interface Component {
  readonly kind: ComponentKind;
  /** Adds its fields to the record from which the unit is made again. */
  save?(record: UnitRecord): void;
  /** Ends every timer and subscription. */
  destructor?(): void;
  /** The unit has left the board for good. */
  handleRemove?(): void;
  handleClick?(): boolean | undefined;
  /** A tap on the unit while it shows prizes. */
  handlePrizes?(): boolean | undefined;
  handleTouchBegin?(): boolean | undefined;
  /** Earned by the player and not taken yet: he gets it too when the unit merges, is sold or has to go. */
  getGoods?(): Goods | undefined;
  /** The last component that has any wins; false keeps the panel closed. */
  getInfo?(): UnitInfo | false | undefined;
  /** Only the first component that offers this is asked. */
  canAcceptDraggable?(unit: Unit): boolean | undefined;
  acceptDraggable?(unit: Unit): void;
  canAcceptAction?(action: UnitAction): boolean | undefined;
  acceptAction?(action: UnitAction): void;
  buildingComplete?(): void;
  /** The padlock of the unit has changed. */
  lockStateUpdate?(): void;
  getGreeting?(): Greeting | undefined;
  /** Whether it takes in a unit of the stage; a tap asks more strictly. */
  canCollect?(stage: number, isTap?: boolean): boolean | undefined;
}
