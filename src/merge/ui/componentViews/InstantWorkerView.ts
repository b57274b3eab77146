/*
 * Plays an instant worker's trip to a building site and back. On start his own picture is hidden
 * and a copy jumps to the site, where it works above a glow while a fast clock runs; on finish the
 * copy jumps home and the real picture returns. One record per view holds the bar, the copy and
 * the glow, and a present copy means that he is away.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json, url } from '../../../boot/resources/links.ts';
import { call, jumpTo, sequence } from '../../../engine/actions/index.ts';
import { getDistance } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { standingAt } from '../../../framework/ui/views/CountDownView.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { boardViews } from '../../../map2d/view/boardViews.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { getUnitStyles, makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Buildable } from '../../components/Buildable.ts';
import { BUILDING_ANIMATION_TIME, type InstantWorker } from '../../components/InstantWorker.ts';
import { ComponentTimer } from '../timers/ComponentTimer.ts';
import { UnitBar } from './UnitBar.ts';

const JUMP = 0.45;
/** Of the way. */
const JUMP_HEIGHT = 0.3;

interface Magic {
  bar: UnitBar;
  /** While he works elsewhere, a picture of him is there. */
  figure?: Node;
  /**
   * Lies beneath the copy at the site, and exists only after the jump there has ended.
   */
  glow?: Spine;
}
const magics = new WeakMap<UnitView, Magic>();

const bind = bindHooks<InstantWorker, UnitView>({
  onStartMagic: startMagic,
  onFinishMagic: finishMagic,
  onUpdateProgress: updateProgress,
});

/** Jumps to a site and back, and shows how much work is left in him. */
export function InstantWorkerView(component: InstantWorker, view: UnitView): void {
  bind(component, view);
  const { progress } = styles.InstantWorkerView;
  magics.set(view, { bar: new UnitBar(view, progress, ScaledProgressBar.Types.red_small) });
  updateProgress(view);
}

function updateProgress(view: UnitView): void {
  const { bar, figure } = magics.get(view)!;
  const worker = view.unit.findComponent('InstantWorker')!;
  // The bar gives way in three cases: nothing is used up yet, he is away, or the info display is
  // open for him.
  if (worker.isFresh() || figure || boardViews.info.isDisplayedFor(view.unit)) bar.hide();
  else bar.show(worker.getPercentage());
}

function startMagic(view: UnitView, site: Buildable): void {
  const target = site.unit.onGetView();
  const magic = magics.get(view)!;
  site.onHideDetails();
  // Without a view of the site, or with a trip still going on, no second copy is made.
  if (!target || magic.figure) return;
  const worker = view.unit.findComponent('InstantWorker')!;
  const timer = ComponentTimer.create(standingAt(site.time), { fullValue: site.getFullTime() });
  // The amount is capped by what the site still needs: with 100 left and a limit of 40 it is 40,
  // with 30 left it is 30.
  timer.runFast(site.time, Math.min(site.time, worker.limit), BUILDING_ANIMATION_TIME);
  timer.setPositionRound(styles.WorkerView.timer);
  target.insertAdditionalView('timer', timer);

  const figure = makeUnitImage(view.unit);
  const { anchorX, anchorY } = getUnitStyles(view.unit);
  figure.setAnchorPoint(anchorX, anchorY);
  // Puts the copy at the anchor point of the view, so that it takes over from the picture where he
  // stands.
  figure.setPosition(view.width * view.anchorX, view.height * view.anchorY);
  view.addChild(figure);
  // Has to be recorded before the bar is updated, as this is what hides it.
  magic.figure = figure;
  showPicture(view, false);
  updateProgress(view);
  jump(figure, target, 'jump', () => {
    play(figure, 'building');
    const glow = makeSpine(json('merge', 'worker_below_json'));
    if (glow) {
      glow.setPosition(figure.getPosition());
      glow.setAnimation(0, 'building', true);
      magic.glow = target.addChild(glow, -1);
    }
    mirvane.audio.playSound(url('merge', 'instantworker_build_effect'));
  });
}

function finishMagic(view: UnitView, site: Buildable): void {
  const magic = magics.get(view)!;
  const { figure, glow } = magic;
  site.unit.onGetView()?.removeAdditionalView('timer');
  glow?.removeFromParent();
  magic.glow = undefined;
  // Nobody set out, so there is nobody to bring home; the site's timer is cleared all the same.
  if (!figure) return;
  const land = () => {
    figure.removeFromParent();
    // Cleared before the bar is updated, or the bar would stay hidden; it also allows the next
    // trip.
    magic.figure = undefined;
    showPicture(view, true);
    updateProgress(view);
    site.onShowDetails();
  };
  // The site may be gone, and his picture with it.
  if (figure.parent) jump(figure, view, 'jump_back', land);
  else land();
}

/** An animation shows itself whenever it begins anew; what is in it stays hidden. */
function showPicture({ sprite }: UnitView, isShown: boolean): void {
  // For a spine the inner node is switched, since the outer one would show itself again with the
  // next animation.
  const picture = sprite instanceof Spine ? sprite.spine : sprite;
  picture.visible = isShown;
}

function play(figure: Node, animation: string): void {
  if (figure instanceof Spine) figure.setAnimation(0, animation, true);
}

/** To where the other unit touches the ground. */
function jump(figure: Node, target: UnitView, animation: string, done: () => void): void {
  // The parent changes first, so that the distance and the goal below are both measured in the
  // target's own space.
  figure.replaceParentSamePlace(target, { keepScale: true });
  // A jump that is still under way is dropped together with its ending: if he is called back
  // early, the glow is never made.
  figure.stopAllActions();
  play(figure, animation);
  const to = { x: target.width * target.anchorX, y: target.height * target.anchorY };
  // A way of 200 gives an arc 60 high.
  const height = JUMP_HEIGHT * getDistance(figure.getPosition(), to);
  figure.runAction(sequence(jumpTo(JUMP, to.x, to.y, height, 1), call(done)));
}
