import type { Unit } from '../Unit.ts';
import type { UnitHooks } from '../UnitHooks.ts';
import type { UnitView } from './UnitView.ts';
import type { SpawnViewOptions } from './unitAnimations.ts';

const views = new WeakMap<UnitHooks, UnitView>();

/** The view that shows the unit, unless it is about to go. */
function viewOf(unit: UnitHooks): UnitView | undefined {
  const view = views.get(unit);
  return view && !view.stopListeners ? view : undefined;
}

/** One set of functions for all units: a board has too many of them for a set each. */
const hooks: Partial<UnitHooks> & ThisType<Unit> = {
  checkTouchInside(touch) {
    return viewOf(this)?.checkTouchInside(touch) ?? false;
  },
  onClickEvent() {
    viewOf(this)?.handleClick();
  },
  onDragStart() {
    return viewOf(this)?.handleDragStart() ?? false;
  },
  onDragMove({ touch }) {
    viewOf(this)?.handleDragMove(touch);
  },
  onDragMoveThrottled({ touch }) {
    viewOf(this)?.handleDragMoveThrottled(touch);
  },
  onDragEnd() {
    viewOf(this)?.handleDragEnd();
  },
  onDragCancel() {
    viewOf(this)?.handleDragCancel();
  },
  onShowUp(done) {
    const view = viewOf(this);
    if (view) view.showUp(done);
    else done?.();
  },
  onAdd() {
    viewOf(this)?.playAddAnimation();
  },
  onDestruction(keep, origin) {
    viewOf(this)?.playDestruction(keep, origin);
  },
  onRemove() {
    viewOf(this)?.onRemove();
  },
  onMove() {
    viewOf(this)?.move();
  },
  onStartDidMerged() {
    viewOf(this)?.startDidMerged();
  },
  onDidMerged(first, index) {
    viewOf(this)?.didMerged(first, index);
  },
  onMerge(target) {
    viewOf(this)?.merge(target);
  },
  onStartAnimateMerge(target) {
    viewOf(this)?.startAnimateMerge(target);
  },
  onStopAnimateMerge(dragged) {
    viewOf(this)?.stopAnimateMerge(dragged);
  },
  onSqueeze() {
    viewOf(this)?.squeeze();
  },
  onSpawned(source, index, options) {
    viewOf(this)?.spawn(source, index, options as SpawnViewOptions);
  },
  onFogOpen() {
    viewOf(this)?.fogOpen();
  },
  onPrizeChanged(hasFailed) {
    viewOf(this)?.showPrizeView(hasFailed);
  },
  onUpdateCustomerMark() {
    viewOf(this)?.updateCustomerMark();
  },
  onMarkError() {
    viewOf(this)?.markError();
  },
  onMarkNormal() {
    viewOf(this)?.markNormal();
  },
  onMarkDragging() {
    viewOf(this)?.markDragging();
  },
  onGetView() {
    return viewOf(this);
  },
  onShowPoints() {
    viewOf(this)?.showPoints();
  },
  onHidePoints() {
    viewOf(this)?.hidePoints();
  },
  onClaimPoints(amount, done) {
    const view = viewOf(this);
    if (view) view.claimPoints(amount, done);
    else done?.();
  },
  onGetDnDAccepted(acceptor) {
    viewOf(this)?.getDnDAccepted(acceptor);
  },
  removeAdditionalViews() {
    viewOf(this)?.removeAdditionalViews();
  },
  onShowFresh() {
    viewOf(this)?.showFreshAnimation();
  },
};

export function bindUnit(unit: Unit, view: UnitView): void {
  views.set(unit, view);
  Object.assign(unit, hooks);
  unit.showAdditionalViewsListeners.unitView = () => viewOf(unit)?.showAdditionalViews();
  unit.hideAdditionalViewsListeners.unitView = () => viewOf(unit)?.hideAdditionalViews();
}
