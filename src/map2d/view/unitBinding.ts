/*
 * Connects the hooks of a unit with the view that shows it. The table names an answer for each
 * hook, either an animation or a method of the view, and `bindUnit` applies it to one pair. Each
 * handler takes the view first and then what the unit passes, which is why the animation functions
 * fit in without a wrapper.
 */
import type { Unit } from '../Unit.ts';
import { bindHooks } from './bindHooks.ts';
import type { UnitView } from './UnitView.ts';
import * as animations from './unitAnimations.ts';
import { claimPoints, hidePoints, showPoints } from './unitPoints.ts';

/** What the view does when its unit calls. */
const bind = bindHooks<Unit, UnitView>({
  checkTouchInside: (view, touch) => view.checkTouchInside(touch),
  onClickEvent: (view) => view.handleClick(),
  onDragStart: (view) => view.handleDragStart(),
  // The drag hooks pass an object, of which the view needs only the touch.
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
  // Lets other code get from a unit to its view, as the listeners in `bindUnit` do.
  onGetView: (view) => view,
  onShowPoints: showPoints,
  onHidePoints: hidePoints,
  onClaimPoints: claimPoints,
  onGetDnDAccepted: animations.getDnDAccepted,
  onUpdateCustomerMark: (view) => view.updateCustomerMark(),
  removeAdditionalViews: (view) => view.removeAdditionalViews(),
});

export function bindUnit(unit: Unit, view: UnitView): void {
  bind(unit, view);
  // The view is asked for at each call, not held here, and nothing happens when there is none. The
  // fixed key means that binding again replaces the listener instead of adding a second.
  unit.showAdditionalViewsListeners.unitView = () => unit.onGetView()?.showAdditionalViews();
  unit.hideAdditionalViewsListeners.unitView = () => unit.onGetView()?.hideAdditionalViews();
}
