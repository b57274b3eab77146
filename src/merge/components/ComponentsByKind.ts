import type { Component } from './Component.ts';
import type { Grounded } from './Grounded.ts';
import type { MultiCell } from './MultiCell.ts';

/** Every kind of component. A kind without a class of its own yet says what the board asks of it. */
export interface ComponentsByKind {
  Grounded: Grounded;
  InfoComponent: Component;
  Buildable: Component & { isCompleted(): boolean; buildingSuspend(spent: number): void };
  Creatable: Component & { isCompleted(): boolean };
  LockedComponent: Component & { isLockActive(): boolean };
  FieldComponent: Component;
  Chest: Component;
  Breakable: Component & { incValue(): void };
  Pulsing: Component;
  Bubble: Component;
  Collectible: Component;
  ResourceCollectible: Component;
  Shine: Component;
  Dish: Component;
  MakesOrder: Component;
  Mineable: Component;
  InstantWorker: Component & { isWorking(): boolean };
  Generator: Component;
  Climbable: Component;
  Campaign: Component;
  Factory: Component;
  Upgradable: Component;
  Fruit: Component;
  MultiCell: MultiCell;
  HeroItem: Component;
  SpecialOffer: Component;
  MiniGame: Component;
  UnitsShopComponent: Component;
  Telly: Component;
  Monster: Component;
  Growing: Component;
  MissionTree: Component;
  BattlePassPoints: Component;
  Tank: Component;
  Feedable: Component;
  Barrel: Component;
  Rudolf: Component;
  ToyFactory: Component;
  Improver: Component;
  Portal: Component;
  Ruins: Component;
  Match3Factory: Component;
  Draggable: Component & {
    handleDragStart(): void;
    /** Whether the unit at the cell would take the dragged one in. */
    handleDragMove(x: number, y: number): boolean | undefined;
    /** Whether it has taken it in. */
    handleDragEnd(x: number, y: number): boolean | undefined;
    /** Lets go of the units that would take it in. */
    handleDragCancel(): void;
  };
  CupComponent: Component & { isFull(): boolean };
  Ship: Component;
  Bank: Component;
  Landmark: Component;
  LandmarkSpot: Component;
  LandmarkDonor: Component;
  Customer: Component;
}

export type ComponentKind = keyof ComponentsByKind;
