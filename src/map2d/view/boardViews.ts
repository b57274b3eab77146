import type { Node } from '../../engine/Node.ts';
import type { Opener } from '../../framework/core/Metha.ts';
import type { Component } from '../../merge/components/Component.ts';
import type { UnitAction } from '../../merge/components/UnitInfo.ts';
import type { FogTile } from '../FogTile.ts';
import type { Highlight } from '../Highlight.ts';
import type { Unit } from '../Unit.ts';
import type { Prizes } from '../UnitRecord.ts';
import type { UnitView } from './UnitView.ts';

/** Keeps something that belongs to a unit above the units around it. */
export interface AdditionalView extends Node {
  /** Follows the unit's view. */
  updatePosition(): void;
  show(done?: () => void, instant?: boolean, delay?: number): void;
  hide(done?: () => void, instant?: boolean): void;
  remove(instant: boolean): void;
  onCellSetVisible(visible: boolean): void;
}

export interface PrizeViewOptions {
  /** Some of the prizes found no place. */
  warning?: boolean;
  onClick?(): void;
  unit: Unit;
}

/** Shows a unit once more, above the shade of a window. */
export interface UnitHighlighter extends Node {
  unhighlight(): void;
}

/** A window that speaks of a unit, and lights it for as long as it does. */
export interface SpotlightWindow extends Node {
  readonly closed: boolean;
  highlighter?: UnitHighlighter;
}

/** The panel that tells about a unit. */
export interface InfoPanel {
  /** Set once the scripts of the panel are loaded: until then a stand-in waits for them. */
  isThere?: true;
  squeezeAndDisplay(unit: Unit): void;
  display(unit: Unit): void;
  isDisplayedFor(unit: Unit): boolean;
  close(): void;
  /** What floated above the unit has gone, or with no unit the whole board. */
  clear(unit?: Unit): void;

  // What other rooms add; until they do, the panel goes without.
  /** Stands in place of the panel over units that offer a choice of actions. */
  makeResourcePanel?(actions: readonly UnitAction[], unit: Unit): Node;
  makeIngredient?(ingredient: unknown): Node;
}

const quietInfo: InfoPanel = {
  squeezeAndDisplay: (unit) => unit.squeeze(),
  display() {},
  isDisplayedFor: () => false,
  close() {},
  clear() {},
};

/** Views on the board that the merge game makes. It puts its own functions here before the first board is shown. */
export const boardViews = {
  fog: (_tile: FogTile): Node | undefined => undefined,
  highlight: (_light: Highlight): Node | undefined => undefined,
  highlighter: (_unit: Unit, _options: { spotlight?: boolean }): UnitHighlighter | undefined => undefined,
  /** Adds what a component shows at its unit. */
  addComponentViews(_component: Component, _view: UnitView): void {},
  additional: (_unitView: UnitView, _view: Node, _type: string): AdditionalView | undefined => undefined,
  prize: (_prizes: Prizes, _options: PrizeViewOptions): Node | undefined => undefined,

  info: quietInfo,

  /** Opens the window of the event that chests belong to, while it runs here. */
  findChestTimeWindow: (): Opener | undefined => undefined,
};
