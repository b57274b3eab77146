/*
 * Finds, by a component's kind, the function that puts its visuals on a unit's view. ViewFactory
 * looks the kind up in one table and hands the maker both component and view; a kind without an
 * entry is passed over in silence. That table is shared module state: enterViews merges more
 * makers into it, so they must be entered before the views that need them are made. Two of the
 * makers depend on scripts imported on demand and add their part from a callback.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import type { UnitView } from '../../map2d/view/UnitView.ts';
import type { Component } from '../components/Component.ts';
import type { ComponentKind, ComponentsByKind } from '../components/ComponentsFactory.ts';
import { BankView } from './componentViews/BankView.ts';
import { BarrelView } from './componentViews/BarrelView.ts';
import { BubbleView } from './componentViews/BubbleView.ts';
import { BuildableView } from './componentViews/BuildableView.ts';
import { ChestView } from './componentViews/ChestView.ts';
import { CupComponentView } from './componentViews/CupComponentView.ts';
import { CollectibleView, ResourceCollectibleView } from './componentViews/collecting.ts';
import { DraggableView } from './componentViews/DraggableView.ts';
import { FruitView } from './componentViews/FruitView.ts';
import { GeneratorView } from './componentViews/GeneratorView.ts';
import { GroundedView } from './componentViews/GroundedView.ts';
import { InstantWorkerView } from './componentViews/InstantWorkerView.ts';
import { LandmarkSpotView, LandmarkView } from './componentViews/LandmarkView.ts';
import { LockedComponentView } from './componentViews/LockedComponentView.ts';
import { whenPlaced } from './componentViews/later.ts';
import { MineableView } from './componentViews/MineableView.ts';
import { MonsterView } from './componentViews/MonsterView.ts';
import { PulsingView } from './componentViews/PulsingView.ts';
import { RuinsView } from './componentViews/RuinsView.ts';
import { ShineView } from './componentViews/ShineView.ts';
import { ShipView } from './componentViews/ShipView.ts';
import { UpgradableView } from './componentViews/UpgradableView.ts';

/**
 * Ties each kind to its own component class, so a maker entered under the wrong key fails to
 * compile. The keys are optional because a kind may show nothing.
 */
type Makers = { [K in ComponentKind]?: (component: ComponentsByKind[K], view: UnitView) => void };

const crystals = late(() => import('./componentViews/UnitsShopComponentView.ts'));
/** No offer comes before them. */
export const offers = late(() => import('./componentViews/SpecialOfferView.ts'));

/** What components show at their units. Those without a row show nothing. */
const makers: Makers = {
  Fruit: FruitView,
  // ShineView needs only the view, so this row drops the component.
  Shine: (_component, view) => ShineView(view),
  Mineable: MineableView,
  Buildable: BuildableView,
  Creatable: BuildableView,
  Collectible: CollectibleView,
  ResourceCollectible: ResourceCollectibleView,
  Pulsing: PulsingView,
  Bubble: BubbleView,
  Chest: ChestView,
  Generator: GeneratorView,
  // Above its neighbours: what stands before a castle is as tall as its counter.
  Upgradable: (component, view) =>
    whenPlaced(view, () => {
      // The name decides the drawing order: 'upgradable' is one of the STANDING types in
      // UnitAdditionalView, whose zOrder is y minus twice the map's height. With a height of 1000,
      // one at y 300 gets -1700 and one at y 500 gets -1500, so the higher one covers the lower.
      view.insertAdditionalView('upgradable', UpgradableView.create(component, view), true);
    }),
  Grounded: GroundedView,
  InstantWorker: InstantWorkerView,
  LockedComponent: LockedComponentView,
  Draggable: DraggableView,
  Monster: MonsterView,
  Ship: ShipView,
  CupComponent: CupComponentView,
  Ruins: RuinsView,
  // The work is done in a callback, so code that runs right after ViewFactory must not count on
  // this part being on the view.
  UnitsShopComponent: (component, view) =>
    crystals.whenThere(
      view.createListener(({ UnitsShopComponentView }) => UnitsShopComponentView(component, view)),
    ),
  Barrel: BarrelView,
  Bank: BankView,
  Landmark: LandmarkView,
  LandmarkSpot: LandmarkSpotView,
  SpecialOffer: (component, view) =>
    offers.whenThere(
      view.createListener(
        ({ SpecialOfferView }) => void view.addChild(SpecialOfferView.create(component, view)),
      ),
    ),
};

/** Adds views of components that came later. */
export function enterViews(views: Makers): void {
  // An entry for a kind already in the table replaces the old maker. Views made earlier are not
  // revisited.
  Object.assign(makers, views);
}

/** Adds what the component shows; its unit's view is just being made. */
export function ViewFactory(component: Component, view: UnitView): void {
  // The compiler cannot link the looked-up maker to this very component's class, hence the cast.
  // It holds as long as a component's kind names its own class.
  const make = makers[component.kind] as ((component: Component, view: UnitView) => void) | undefined;
  make?.(component, view);
}
