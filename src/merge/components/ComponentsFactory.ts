import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { StageRecord } from '../../units/families/StageRecord.ts';
import type { Component } from './Component.ts';
import type { ComponentKind } from './ComponentsByKind.ts';
import { Grounded } from './Grounded.ts';
import { MultiCell } from './MultiCell.ts';

type Condition = (stage: Readonly<StageRecord>, record: Readonly<UnitRecord>, unit: Unit) => unknown;

/** What gives a unit which component. The order decides which of them answers first. */
const conditions: Readonly<Record<ComponentKind, Condition>> = {
  Grounded: (_stage, record) => record.grounded,
  InfoComponent: (stage) => stage.info,
  // Without time left the building stands.
  Buildable: (stage, record) => stage.buildable && (record.unbuilt || record.time),
  Creatable: (stage) => stage.creatable,
  LockedComponent: (stage) => stage.lockable,
  FieldComponent: (stage) => stage.field,
  Chest: (stage) => stage.chest,
  Breakable: (stage) => stage.breakable,
  Pulsing: (stage) => stage.pulsing,
  Bubble: (stage) => stage.bubble,
  Collectible: (stage) => stage.collectible,
  ResourceCollectible: (stage) => stage.resourceCollectible,
  Shine: (stage) => stage.shine,
  Dish: (stage) => stage.dish,
  MakesOrder: (stage) => stage.makesorder,
  Mineable: (stage) => stage.mineable,
  InstantWorker: (stage) => stage.instantWorker,
  Generator: (stage) => stage.generator,
  Climbable: (stage) => stage.climbable,
  Campaign: (stage) => stage.campaign,
  Factory: (stage) => stage.factory,
  Upgradable: (stage) => stage.upgradable,
  Fruit: (stage) => stage.fruit,
  MultiCell: (stage) => stage.multicell,
  HeroItem: (stage) => stage.heroitem,
  SpecialOffer: (stage) => stage.specialoffer,
  MiniGame: (stage) => stage.minigame,
  UnitsShopComponent: (stage) => stage.unitsshop,
  Telly: (stage) => stage.telly,
  Monster: (stage) => stage.monster,
  Growing: (stage) => stage.growing,
  MissionTree: (stage) => stage.mission,
  BattlePassPoints: (stage) => stage.battlepasspoints,
  Tank: (stage) => stage.tank,
  Feedable: (stage) => stage.feedable,
  Barrel: (stage) => stage.barrel,
  Rudolf: (stage) => stage.rudolf,
  ToyFactory: (stage) => stage.toyfactory,
  Improver: (stage) => stage.improver,
  Portal: (stage) => stage.portal,
  Ruins: (_stage, _record, unit) => unit.getType() === 'ruins',
  Match3Factory: (stage) => stage.match3factory,
  Draggable: (stage) => stage.draggable,
  CupComponent: (stage) => stage.cup,
  Ship: (_stage, _record, unit) => unit.getType() === 'ship',
  Bank: (_stage, _record, unit) => unit.code === 'bank',
  Landmark: (_stage, _record, unit) => unit.getType() === 'landmark',
  LandmarkSpot: (_stage, _record, unit) => unit.getType() === 'landmarkspot',
  LandmarkDonor: (stage) => stage.landmarkDonor,
  Customer: (stage) => stage.customer,
};

const steps = Object.entries(conditions) as [ComponentKind, Condition][];

const creators: Partial<Record<ComponentKind, (unit: Unit, record: UnitRecord) => Component>> = {
  Grounded: () => new Grounded(),
  MultiCell: (unit) => new MultiCell(unit),
};

/** Gives a new unit its behaviour. A component finds those before it on the unit, never those after it. */
export function ComponentsFactory(components: Component[], unit: Unit, record: UnitRecord): void {
  const stage = unit.getData();
  for (const [kind, applies] of steps) {
    const create = creators[kind];
    if (create && applies(stage, record, unit)) components.push(create(unit, record));
  }
}
