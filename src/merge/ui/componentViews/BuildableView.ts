import { styles } from '../../../boot/base/styles.ts';
import { json, url } from '../../../boot/resources/links.ts';
import { delay, fadeTo, scaleTo, sequence, tintTo } from '../../../engine/actions/index.ts';
import { Color } from '../../../engine/Color.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine, playEffect } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { UnitIconJson } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Buildable } from '../../components/Buildable.ts';
import type { Creatable } from '../../components/Creatable.ts';
import { unhighlight } from './DraggableView.ts';
import { popIn, popOut } from './popping.ts';

type Site = Buildable | Creatable;

export const WAITING = new Color(160, 160, 160);
/** Pictures that would move are tinted as well. */
const OPACITY = { moving: 200, still: 180 };

/** The marks over sites at which nobody works. */
const marks = new WeakMap<UnitView, Spine>();

const bind = bindHooks<Site, UnitView>({
  onCompletion: burstIntoColour,
  onShowDetails: (view) => showMark(view),
  onHideDetails: hideMark,
});

/** A site waits, pale and still, until it is finished. */
export function BuildableView(component: Site, view: UnitView): void {
  if (component.isCompleted()) return;
  const { sprite, unit } = view;
  bind(component, view);
  const isMoving = UnitIconJson(unit) !== undefined;
  view.setPictureSpeed(0);
  sprite.opacity = isMoving ? OPACITY.moving : OPACITY.still;
  sprite.normalColor = WAITING;
  sprite.color = WAITING;
  showMark(view);
}

function showMark(view: UnitView): void {
  const { unit } = view;
  if (unit.isBuilt() || marks.has(view) || unit.game.workers.findAssigned(unit)) return;
  const mark = makeSpine(json('buildable', 'buildable_icon_json'));
  if (!mark) return;
  const { mark: place, largeMark } = styles.BuildableView;
  const { x, y } = unit.isMultiCell() ? largeMark : place;
  mark.setPosition(view.width / 2 + x, view.height * view.anchorY + y);
  mark.setAnimationAndIdleAfter('animation', 'idle');
  applyHover(mark);
  onClick(mark, () => view.handleClick());
  marks.set(view, view.addChild(mark, 1));
  popIn(mark);
}

function hideMark(view: UnitView): void {
  popOut(marks.get(view));
  marks.delete(view);
}

function burstIntoColour(view: UnitView): void {
  const { sprite, parent, unit } = view;
  const { WHITE } = styles.COLORS;
  hideMark(view);
  unhighlight(unit);
  sprite.normalColor = undefined;
  view.setPictureSpeed(1);
  sprite.runAction(fadeTo(0.2, 255));
  sprite.runAction(tintTo(0.5, WHITE.r, WHITE.g, WHITE.b));
  if (parent && !unit.isMultiCell()) {
    const place = view.getPosition();
    playEffect(json('buildable', 'buildable_below_json'), parent, place, { zOrder: -1 });
    playEffect(json('buildable', 'buildable_above_json'), parent, place, { zOrder: 1 });
  }
  view.runAction(sequence(delay(0.13), scaleTo(0.5, 1.3), scaleTo(0.4, 1)));
  mirvane.audio.playSound(url('buildable', 'build_finish_effect'));
}
