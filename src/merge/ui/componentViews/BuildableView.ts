/*
 * Shows an unfinished site as a pale or frozen picture with a mark over it, and brings it to full
 * colour on completion. A picture with an animation is stopped and greyed; a still one turns pale
 * and gets a plot of ground beneath. The mark comes and goes with the hooks for details, and
 * completion removes it before the colours return. Sites that are already complete are left alone
 * and get no hooks.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import {
  delay,
  fadeOut,
  fadeTo,
  removeSelf,
  scaleTo,
  sequence,
  tintTo,
} from '../../../engine/actions/index.ts';
import { Color } from '../../../engine/Color.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { CELL_WIDTH } from '../../../map2d/iso.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine, playEffect } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { UnitIconJson } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Buildable } from '../../components/Buildable.ts';
import type { Creatable } from '../../components/Creatable.ts';
import { unhighlight } from './DraggableView.ts';

type Site = Buildable | Creatable;

/** The opacity of a still picture. */
export const PALE = 180;
/** One that would move is grey as well. */
const FROZEN = { opacity: 200, color: new Color(160, 160, 160) };

/** The mark over a site at which nobody works. */
const MARK = 'site';
/** Pale ground under the pictures through which one sees. */
const plots = new WeakMap<UnitView, Sprite>();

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
  if (UnitIconJson(unit)) {
    view.setPictureSpeed(0);
    sprite.opacity = FROZEN.opacity;
    // The sprite's normal colour is greyed along with its present one; burstIntoColour clears it
    // again.
    sprite.normalColor = FROZEN.color;
    sprite.color = FROZEN.color;
  } else {
    sprite.opacity = PALE;
    layPlot(view);
  }
  showMark(view);
}

/** As wide as what will stand there, and no wider than its cells. */
function layPlot(view: UnitView): void {
  const plot = new Sprite(frame('buildable', 'buildable_site'));
  const cells = view.unit.isMultiCell() ? 2 : 1;
  // A sprite 100 wide asks for 105; if its cells are wider than that and the plot's picture is 120
  // wide, the scale is 105 / 120 = 0.875. On narrower cells their width is the limit.
  plot.setScale(Math.min(1.05 * view.sprite.width, cells * CELL_WIDTH) / plot.width);
  plot.setPosition(view.width / 2, view.height * view.anchorY);
  // The negative order puts the plot beneath the sprite.
  plots.set(view, view.addChild(plot, -1));
}

function showMark(view: UnitView): void {
  const { unit } = view;
  // No mark for a finished unit, none where one already hangs, and none while a worker is
  // assigned. The second test makes repeated calls harmless.
  if (unit.isBuilt() || view.getAdditionalView(MARK) || unit.game.workers.findAssigned(unit)) return;
  const mark = makeSpine(json('buildable', 'buildable_icon_json'));
  if (!mark) return;
  const { mark: place, largeMark } = styles.BuildableView;
  const { x, y } = unit.isMultiCell() ? largeMark : place;
  mark.setPosition(view.width / 2 + x, view.height * view.anchorY + y);
  mark.setAnimationAndIdleAfter('animation', 'idle');
  applyHover(mark);
  // The mark lies over the unit, so it passes its clicks on to the view.
  onClick(mark, () => view.handleClick());
  view.insertAdditionalView(MARK, mark);
}

function hideMark(view: UnitView): void {
  view.removeAdditionalView(MARK);
}

function burstIntoColour(view: UnitView): void {
  const { sprite, parent, unit } = view;
  const { WHITE } = styles.COLORS;
  hideMark(view);
  unhighlight(unit);
  // Only still pictures have a plot, hence the optional call. It removes itself after fading.
  plots.get(view)?.runAction(sequence(fadeOut(0.2), removeSelf()));
  // Cleared before the tint, so that grey is no longer the colour the sprite counts as normal.
  sprite.normalColor = undefined;
  view.setPictureSpeed(1);
  sprite.runAction(fadeTo(0.2, 255));
  sprite.runAction(tintTo(0.5, WHITE.r, WHITE.g, WHITE.b));
  // The effects are added to the parent, one behind and one in front, so the view's swelling does
  // not scale them. Units on several cells go without.
  if (parent && !unit.isMultiCell()) {
    const place = view.getPosition();
    playEffect(json('buildable', 'buildable_below_json'), parent, place, { zOrder: -1 });
    playEffect(json('buildable', 'buildable_above_json'), parent, place, { zOrder: 1 });
  }
  // Growth starts after 0.13 seconds, reaches 1.3 at 0.63 and is back to 1 at 1.03.
  view.runAction(sequence(delay(0.13), scaleTo(0.5, 1.3), scaleTo(0.4, 1)));
  mirvane.audio.playSound(url('buildable', 'build_finish_effect'));
}
