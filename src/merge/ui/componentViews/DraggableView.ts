import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Action } from '../../../engine/actions/Action.ts';
import { delay, easeInOut, moveBy, repeatForever, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Color } from '../../../engine/Color.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { once } from '../../../engine/util/callbacks.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { AdditionalView } from '../../../map2d/view/boardViews.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { applyDefaultAnimation } from '../../../map2d/view/unitPictures.ts';
import type { Draggable } from '../../components/Draggable.ts';

const LIT = new Color(255, 255, 0);
/** Seconds: time for two bobs of the arrow. */
const POINTING = 2;

/** What lit targets looked like before. */
const looks = new WeakMap<UnitView, { opacity: number; color: Color }>();

/** By the view of the unit that belongs there: ends the pointing. */
const pointings = new WeakMap<UnitView, () => void>();

const bind = bindHooks<Draggable, UnitView>({
  onDragStart(view) {
    pointings.get(view)?.();
    const spine = view.getAnimation();
    if (!spine?.hasAnimation('idle_up')) return;
    spine.setCompleteListener();
    spine.setAnimation(0, 'idle_up', true);
  },
  onDragEnd: handleDragEnd,
  onHighlight: (_view, unit) => highlight(unit),
  onUnhighlight: (_view, unit) => unhighlight(unit),
  onPointToTarget: pointTo,
  onCanBeAccepted: showAcceptance,
});

/** Shows which units take in the dragged one, and when it is over one of them. */
export function DraggableView(component: Draggable, view: UnitView): void {
  bind(component, view);
}

function handleDragEnd(view: UnitView, accepted: boolean): void {
  if (accepted) view.move();
  const spine = view.getAnimation();
  if (!spine?.hasAnimation('idle_up')) return;
  spine.setCompleteListener();
  applyDefaultAnimation(spine, view.unit);
}

/** For a moment, or until the dragged unit is picked up or gone. Then the target may be lit for another reason. */
function pointTo(view: UnitView, unit: Unit): void {
  const target = unit.onGetView();
  const arrow = highlight(unit, { keepPrize: true, seconds: POINTING / 4 });
  if (!target || !arrow) return;
  const end = once(() => {
    if (target.getAdditionalView('arrow') === arrow) unhighlight(unit);
  });
  pointings.set(view, end);
  view.addCleaner(end);
  target.scheduleOnce(end, POINTING);
}

function highlight(unit: Unit, { keepPrize = false, seconds = 1 } = {}): AdditionalView | undefined {
  const view = unit.onGetView();
  if (!view) return undefined;
  const { sprite } = view;
  // It may be lit already: its own look is the one from before.
  if (!looks.has(view)) looks.set(view, { opacity: sprite.opacity, color: sprite.color });
  sprite.opacity = 255;
  sprite.color = LIT;
  const arrow = new Arrow(seconds);
  arrow.addChild(new Sprite(frame('merge', 'tutorial_arrow')));
  arrow.setPositionRound(styles.DraggableView.arrow);
  if (!keepPrize) view.getAdditionalView('prize')?.hide();
  return view.insertAdditionalView('arrow', arrow);
}

export function unhighlight(unit: Unit): void {
  const view = unit.onGetView();
  const look = view && looks.get(view);
  if (!look) return;
  looks.delete(view);
  view.sprite.opacity = look.opacity;
  view.sprite.color = look.color;
  view.removeAdditionalView('arrow');
  view.getAdditionalView('prize')?.show();
}

class Arrow extends Node {
  constructor(private readonly seconds: number) {
    super();
  }

  /** Bobs for as long as it is shown, each time from its place. */
  runAnimation(): void {
    const { delta } = styles.DraggableView;
    const [sign] = this.children;
    const step = (way: number) => moveBy(this.seconds, 0, way).easing(easeInOut(1.7));
    sign?.stopAllActions();
    sign?.setPosition(0, 0);
    sign?.runAction(repeatForever(sequence(step(delta), step(-delta))));
  }
}

/** Of units that are held over one that takes them in. */
const swellings = new WeakMap<UnitView, Action>();

function showAcceptance(view: UnitView, accepted: boolean): void {
  if (!accepted) {
    const swelling = swellings.get(view);
    if (!swelling) return;
    swellings.delete(view);
    view.stopAction(swelling);
    view.runAction(scaleTo(0.1, 1));
    return;
  }
  view.stopAllActions();
  const swell = (seconds: number, scale: number) => scaleTo(seconds, scale).easing(easeInOut(2));
  const rhythm = sequence(
    ...[delay(0.1), swell(0.15, 1.15), swell(0.2, 0.97), swell(0.2, 1.15), swell(0.25, 1), delay(0.3)],
  );
  swellings.set(view, view.runAction(repeatForever(rhythm)));
}
