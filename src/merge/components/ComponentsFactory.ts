/*
 * Chooses the components of a new unit and builds them in a fixed order. A table pairs the name of
 * a kind with a condition and, where one is loaded, a class; the factory function walks the table
 * and pushes an instance for a row whose condition holds. Rows without a class are passed over
 * until enterComponents writes one into them, so that has to happen before the units that need it
 * are created: units made earlier are not revisited. The exported types are derived from the same
 * table, which keeps names, classes and types from drifting apart.
 */
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { StageRecord } from '../../units/families/StageRecord.ts';
import { Bank } from './Bank.ts';
import { Barrel } from './Barrel.ts';
import { BattlePassPoints } from './BattlePassPoints.ts';
import { Breakable } from './Breakable.ts';
import { Bubble } from './Bubble.ts';
import { Buildable } from './Buildable.ts';
import type { Campaign } from './Campaign.ts';
import { Chest } from './Chest.ts';
import type { Climbable } from './Climbable.ts';
import { Collectible } from './Collectible.ts';
import type { Component } from './Component.ts';
import type { Creatable } from './Creatable.ts';
import { CupComponent } from './CupComponent.ts';
import type { Customer } from './Customer.ts';
import { Dish } from './Dish.ts';
import { Draggable } from './Draggable.ts';
import type { Factory } from './Factory.ts';
import type { Feedable } from './Feedable.ts';
import type { FieldComponent } from './FieldComponent.ts';
import { Fruit } from './Fruit.ts';
import { Generator } from './Generator.ts';
import { Grounded } from './Grounded.ts';
import type { Growing } from './Growing.ts';
import { HeroItem } from './HeroItem.ts';
import type { Improver } from './Improver.ts';
import { InfoComponent } from './InfoComponent.ts';
import { InstantWorker } from './InstantWorker.ts';
import { Landmark } from './Landmark.ts';
import { LandmarkDonor } from './LandmarkDonor.ts';
import { LandmarkSpot } from './LandmarkSpot.ts';
import { LockedComponent } from './LockedComponent.ts';
import { MakesOrder } from './MakesOrder.ts';
import type { Match3Factory } from './Match3Factory.ts';
import { Mineable } from './Mineable.ts';
import type { MiniGame } from './MiniGame.ts';
import type { MissionTree } from './MissionTree.ts';
import { Monster } from './Monster.ts';
import { MultiCell } from './MultiCell.ts';
import type { Portal } from './Portal.ts';
import { Pulsing } from './Pulsing.ts';
import { ResourceCollectible } from './ResourceCollectible.ts';
import type { Rudolf } from './Rudolf.ts';
import { Ruins } from './Ruins.ts';
import { Shine } from './Shine.ts';
import { Ship } from './Ship.ts';
import { SpecialOffer } from './SpecialOffer.ts';
import type { Tank } from './Tank.ts';
import { Telly } from './Telly.ts';
import type { ToyFactory } from './ToyFactory.ts';
import { UnitsShopComponent } from './UnitsShopComponent.ts';
import { Upgradable } from './Upgradable.ts';

/**
 * Only whether the result is truthy counts, so a row can hand back the stage's data object itself.
 * For Buildable, unbuilt false with a time of 0 gives 0, and the unit gets no such component.
 */
type Condition = (stage: Readonly<StageRecord>, record: Readonly<UnitRecord>, unit: Unit) => unknown;
/**
 * Both arguments are passed to every class. A class whose constructor takes the unit alone, or
 * nothing, still fits, as TypeScript lets a function ignore trailing arguments.
 */
type ComponentClass<C> = new (unit: Unit, record: UnitRecord) => C;

/**
 * Here create is required, and that is what tells this row from a ComingRow when the types are
 * worked out below.
 */
interface Row<C> {
  applies: Condition;
  create: ComponentClass<C>;
}

/** A component whose class comes with the first journey, or is still to be written. */
interface ComingRow<C> {
  /**
   * Not called as long as the row has no class, because the class is tested first.
   */
  applies: Condition;
  /**
   * Typed as undefined rather than left out, so both sorts of row can be destructured alike and
   * neither passes for the other in the conditional type below.
   */
  create?: undefined;
  /** Only a type: what the board asks of it. */
  asked?: C;
}

/** What gives a unit the component, and its class. */
function row<C>(applies: Condition, create: ComponentClass<C>): Row<C>;
/**
 * For a class that is imported as a type only: the caller names it, as in row<Creatable>(...),
 * since there is no value to infer it from. Type imports vanish at run time, so such a row does
 * not load the class's module. Without a type argument, C is unknown.
 */
function row<C = unknown>(applies: Condition): ComingRow<C>;
function row<C>(applies: Condition, create?: ComponentClass<C>): Row<C> | ComingRow<C> {
  // The cast bridges the two overloads: inside the function create may be undefined, and the
  // compiler can't tell which of the two rows comes out.
  return { applies, create } as Row<C> | ComingRow<C>;
}

/** Every kind of component. The order decides which of a unit's components answers first. */
const rows = {
  Grounded: row((_stage, record) => record.grounded, Grounded),
  InfoComponent: row((stage) => stage.info, InfoComponent),
  // Without time left the building stands.
  Buildable: row((stage, record) => stage.buildable && (record.unbuilt || record.time), Buildable),
  Creatable: row<Creatable>((stage) => stage.creatable),
  LockedComponent: row((stage) => stage.lockable, LockedComponent),
  FieldComponent: row<FieldComponent>((stage) => stage.field),
  Chest: row((stage) => stage.chest, Chest),
  Breakable: row((stage) => stage.breakable, Breakable),
  Pulsing: row((stage) => stage.pulsing, Pulsing),
  Bubble: row((stage) => stage.bubble, Bubble),
  Collectible: row((stage) => stage.collectible, Collectible),
  ResourceCollectible: row((stage) => stage.resourceCollectible, ResourceCollectible),
  Shine: row((stage) => stage.shine, Shine),
  Dish: row((stage) => stage.dish, Dish),
  MakesOrder: row((stage) => stage.makesorder, MakesOrder),
  Mineable: row((stage) => stage.mineable, Mineable),
  InstantWorker: row((stage) => stage.instantWorker, InstantWorker),
  Generator: row((stage) => stage.generator, Generator),
  Climbable: row<Climbable>((stage) => stage.climbable),
  Campaign: row<Campaign>((stage) => stage.campaign),
  Factory: row<Factory>((stage) => stage.factory),
  Upgradable: row((stage) => stage.upgradable, Upgradable),
  Fruit: row((stage) => stage.fruit, Fruit),
  MultiCell: row((stage) => stage.multicell, MultiCell),
  HeroItem: row((stage) => stage.heroitem, HeroItem),
  SpecialOffer: row((stage) => stage.specialoffer, SpecialOffer),
  MiniGame: row<MiniGame>((stage) => stage.minigame),
  UnitsShopComponent: row((stage) => stage.unitsshop, UnitsShopComponent),
  Telly: row((stage) => stage.telly, Telly),
  Monster: row((stage) => stage.monster, Monster),
  Growing: row<Growing>((stage) => stage.growing),
  MissionTree: row<MissionTree>((stage) => stage.mission),
  BattlePassPoints: row((stage) => stage.battlepasspoints, BattlePassPoints),
  Tank: row<Tank>((stage) => stage.tank),
  Feedable: row<Feedable>((stage) => stage.feedable),
  Barrel: row((stage) => stage.barrel, Barrel),
  Rudolf: row<Rudolf>((stage) => stage.rudolf),
  ToyFactory: row<ToyFactory>((stage) => stage.toyfactory),
  Improver: row<Improver>((stage) => stage.improver),
  Portal: row<Portal>((stage) => stage.portal),
  Ruins: row((_stage, _record, unit) => unit.getType() === 'ruins', Ruins),
  Match3Factory: row<Match3Factory>((stage) => stage.match3factory),
  Draggable: row((stage) => stage.draggable, Draggable),
  CupComponent: row((stage) => stage.cup, CupComponent),
  Ship: row((_stage, _record, unit) => unit.getType() === 'ship', Ship),
  Bank: row((_stage, _record, unit) => unit.code === 'bank', Bank),
  Landmark: row((_stage, _record, unit) => unit.getType() === 'landmark', Landmark),
  LandmarkSpot: row((_stage, _record, unit) => unit.getType() === 'landmarkspot', LandmarkSpot),
  LandmarkDonor: row((stage) => stage.landmarkDonor, LandmarkDonor),
  Customer: row<Customer>((stage) => stage.customer),
};

/**
 * Taken from the keys of the table, so a new row extends the union without a second list to
 * maintain.
 */
export type ComponentKind = keyof typeof rows;

/**
 * Looks up the component type of a kind. Chest has a row with a class, so C is inferred from its
 * constructor. Creatable has none and fails the first test for want of create, so the second one
 * reads C from the type argument. If that C is not a full component, Component and the literal
 * kind are added to it.
 */
export type ComponentsByKind = {
  [K in ComponentKind]: (typeof rows)[K] extends Row<infer C>
    ? C
    : (typeof rows)[K] extends ComingRow<infer C>
      ? C extends Component
        ? C
        : Component & C & { readonly kind: K }
      : never;
};

/** The `kind` of a class is the name of its row. */
const steps = Object.values(
  rows satisfies { [K in ComponentKind]: { create?: ComponentClass<Component & { readonly kind: K }> } },
);

/** Adds classes that came later. */
export function enterComponents(
  classes: {
    /**
     * K ties the class to its key, so a class whose kind literal differs from the name it is
     * entered under does not compile.
     */
    [K in ComponentKind]?: ComponentClass<ComponentsByKind[K]>;
  },
): void {
  // The row object is changed in place. The list of steps holds the same objects, so the class
  // takes effect at the row's old position: Creatable still comes right after Buildable, whenever
  // it is entered. Putting a new object into the table instead would leave the list with the old
  // one. Object.entries widens the keys to string, hence the cast.
  for (const [kind, create] of Object.entries(classes))
    Object.assign(rows[kind as ComponentKind], { create });
}

/** Gives a new unit its behaviour. A component finds those before it on the unit, never those after it. */
export function ComponentsFactory(components: Component[], unit: Unit, record: UnitRecord): void {
  // Read once, before the first component exists, so all conditions judge the same stage data.
  const stage = unit.getData();
  // Testing and building alternate: a later condition runs after the earlier constructors have.
  // The push follows the constructor, so a component can't find itself among the unit's components
  // while it is being built.
  for (const { applies, create: Class } of steps)
    if (Class && applies(stage, record, unit)) components.push(new Class(unit, record));
}
