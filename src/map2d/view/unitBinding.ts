import type { Unit } from '../Unit.ts';
import { UnitHooks } from '../UnitHooks.ts';
import type { UnitView } from './UnitView.ts';
import * as animations from './unitAnimations.ts';
import { claimPoints, hidePoints, showPoints } from './unitPoints.ts';

type Answers = {
  [K in keyof UnitHooks]?: (
    view: UnitView,
    ...parameters: Parameters<UnitHooks[K]>
  ) => ReturnType<UnitHooks[K]>;
};

/** What the view does when its unit calls. */
const answers: Answers = {
  checkTouchInside: (view, touch) => view.checkTouchInside(touch),
  onClickEvent: (view) => view.handleClick(),
  onDragStart: (view) => view.handleDragStart(),
  onDragMove: (view, { touch }) => view.handleDragMove(touch),
  onDragMoveThrottled: (view, { touch }) => view.handleDragMoveThrottled(touch),
  onDragEnd: (view) => view.handleDragEnd(),
  onDragCancel: (view) => view.handleDragCancel(),

  onAdd: animations.playAddAnimation,
  onRemove: (view) => view.onRemove(),
  onDestruction: animations.playDestruction,
  onBurst: animations.playAppearance,
  onMove: (view) => view.move(),

  onMerge: animations.merge,
  onStartAnimateMerge: animations.startAnimateMerge,
  onStopAnimateMerge: animations.stopAnimateMerge,
  onStartDidMerged: animations.startDidMerged,
  onDidMerged: animations.didMerged,

  onShowUp: animations.showUp,
  onSqueeze: animations.squeeze,
  onSpawned: animations.spawn,
  onFogOpen: animations.fogOpen,
  onShowFresh: animations.showFresh,

  onMarkError: (view) => view.markError(),
  onMarkDragging: (view) => view.markDragging(),
  onMarkNormal: (view) => view.markNormal(),

  onPrizeChanged: (view, hasFailed) => view.showPrizeView(hasFailed),
  onGetView: (view) => view,
  onShowPoints: showPoints,
  onHidePoints: hidePoints,
  onClaimPoints: claimPoints,
  onGetDnDAccepted: animations.getDnDAccepted,
  onUpdateCustomerMark: (view) => view.updateCustomerMark(),
  removeAdditionalViews: (view) => view.removeAdditionalViews(),
};

const views = new WeakMap<UnitHooks, UnitView>();

/** The view that shows the unit, unless it is about to go. */
function viewOf(unit: UnitHooks): UnitView | undefined {
  const view = views.get(unit);
  return view && !view.stopListeners ? view : undefined;
}

type Call = (...parameters: unknown[]) => unknown;

/** One set of functions for all units: a board has too many of them for a set each. */
const hooks = Object.fromEntries(
  Object.entries(answers).map(([name, answer]) => {
    const withoutView = UnitHooks.prototype[name as keyof UnitHooks] as Call;
    return [
      name,
      function (this: UnitHooks, ...parameters: unknown[]) {
        const view = viewOf(this);
        return view ? (answer as Call)(view, ...parameters) : withoutView.apply(this, parameters);
      },
    ];
  }),
);

export function bindUnit(unit: Unit, view: UnitView): void {
  views.set(unit, view);
  Object.assign(unit, hooks);
  unit.showAdditionalViewsListeners.unitView = () => viewOf(unit)?.showAdditionalViews();
  unit.hideAdditionalViewsListeners.unitView = () => viewOf(unit)?.hideAdditionalViews();
}
