/*
 * Fills shared registries with the classes and functions that journey boards need. Component
 * classes and their views are entered under matching names, so that a component and its view can
 * be paired by key. The remaining parts are written into ofJourneys and boardViews.info, two
 * objects that other modules may have imported long before. Nothing happens on import: the
 * registries change only when installJourneyParts runs, so it has to run before a board asks for
 * one of these parts.
 */
import { boardViews, type InfoPanel } from '../map2d/view/boardViews.ts';
import { journeyLogics } from './advice/journeyLogics.ts';
import { showResourceHint } from './advice/showResourceHint.ts';
import { Campaign } from './components/Campaign.ts';
import { Climbable } from './components/Climbable.ts';
import { enterComponents } from './components/ComponentsFactory.ts';
import { Creatable } from './components/Creatable.ts';
import { Customer } from './components/Customer.ts';
import { Factory } from './components/Factory.ts';
import { Feedable } from './components/Feedable.ts';
import { FieldComponent } from './components/FieldComponent.ts';
import { Growing } from './components/Growing.ts';
import { Improver } from './components/Improver.ts';
import { Match3Factory } from './components/Match3Factory.ts';
import { MissionTree } from './components/MissionTree.ts';
import { Portal } from './components/Portal.ts';
import { Rudolf } from './components/Rudolf.ts';
import { Tank } from './components/Tank.ts';
import { ToyFactory } from './components/ToyFactory.ts';
import type { CustomerIngredient } from './customers/CustomerRecipe.ts';
import { CustomerUnitTile } from './customers/CustomerUnitTile.ts';
import { ResourceView } from './farm/ResourceView.ts';
import { MissionTrees } from './game/MissionTrees.ts';
import { ofJourneys } from './game/ofJourneys.ts';
import { sweepBoard } from './game/sweep.ts';
import { GrowingsPlanner } from './planners/GrowingsPlanner.ts';
import { ClimbableView } from './ui/componentViews/ClimbableView.ts';
import { CustomerView } from './ui/componentViews/CustomerView.ts';
import { FactoryView, FieldComponentView } from './ui/componentViews/farmViews.ts';
import { ImproverView } from './ui/componentViews/ImproverView.ts';
import { MissionTreeView } from './ui/componentViews/MissionTreeView.ts';
import { PortalView } from './ui/componentViews/PortalView.ts';
import { RudolfView } from './ui/componentViews/RudolfView.ts';
import { TankView } from './ui/componentViews/TankView.ts';
import { ToyFactoryView } from './ui/componentViews/ToyFactoryView.ts';
import { enterViews } from './ui/ViewFactory.ts';

/** What no unit of the island has. It comes with the first journey. */
export function installJourneyParts(): void {
  // The shorthand makes the local import name the registry key. Renaming an import here therefore
  // renames the component for whoever looks it up.
  enterComponents({
    Campaign,
    Climbable,
    Creatable,
    Customer,
    Factory,
    Feedable,
    FieldComponent,
    Growing,
    Improver,
    Match3Factory,
    MissionTree,
    Portal,
    Rudolf,
    Tank,
    ToyFactory,
  });
  // The keys must repeat the component names above. Campaign, Creatable, Feedable, Growing and
  // Match3Factory get no view here.
  enterViews({
    Climbable: ClimbableView,
    Customer: CustomerView,
    Factory: FactoryView,
    FieldComponent: FieldComponentView,
    Improver: ImproverView,
    MissionTree: MissionTreeView,
    Portal: PortalView,
    Rudolf: RudolfView,
    Tank: TankView,
    ToyFactory: ToyFactoryView,
  });
  // Object.assign changes the existing object, so earlier importers see the new members too. The
  // satisfies clause lets the compiler reject a missing or misspelt one.
  Object.assign(ofJourneys, {
    GrowingsPlanner,
    logics: journeyLogics,
    MissionTrees,
    showResourceHint,
    sweepBoard,
  } satisfies typeof ofJourneys);
  // Partial, because only two makers are added and the other members of info stay as they were.
  Object.assign(boardViews.info, {
    // The cast is not checked at run time: whoever calls this must pass the ingredient of a
    // customer.
    makeIngredient: (ingredient) => CustomerUnitTile.create(ingredient as CustomerIngredient),
    makeResourcePanel: (actions, unit) => ResourceView.create(actions, unit),
  } satisfies Partial<InfoPanel>);
}
