/*
 * Puts a worker's figure, his looping work sound and a countdown on the view of the unit he works
 * at, and takes them off again. The worker drives it: build() hooks into his callbacks, and a
 * start of either kind goes through createAnimation, which clears the last figure and sound first,
 * and then through showTimer. Figure and clock are put on the unit's view rather than on this
 * node, so the fields here are what later steps use to stop, remove or speed them up. Which
 * animation and sound belong to a job comes from workerEffects.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { hasSound } from '../../boot/resources/resolve.ts';
import { easeInOut } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import type { PlayingEffect } from '../../engine/Sound.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import { ZoomAction } from '../../framework/ui/scroll/ZoomAction.ts';
import type { Spine } from '../../framework/ui/views/Spine.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import { makeSpine } from '../../map2d/view/effects.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from '../components/gameOf.ts';
import { WorkerComponentTimer } from '../ui/timers/WorkerComponentTimer.ts';
import type { Worker } from './Worker.ts';

const FIGURE_ZORDER = 2;
/** Milliseconds in which the clock runs down what an advert has taken off. */
const BOOST_ANIMATE_DURATION = 1250;
/** Seconds that the board moves, and milliseconds until the clock begins. */
const APPROACH = { scroll: 1.5, zoom: 0.5, wait: 800 };

interface Labour {
  animation: string;
  /**
   * A resolved URL, since it goes straight to playSound.
   */
  sound: string;
}

/** What he does and what is heard of it, by what he gains or by the unit that he builds. A game may put its own here. */
export const workerEffects = {
  // By default the resource makes no difference. effectsByResource has the same shape and can take
  // this place.
  miningEffects: (_resource: string): Labour => ({ animation: 'chop', sound: soundOfMining() }),
  buildingEffects: (_code: string): Labour => ({
    animation: 'building',
    sound: url('buildable', 'build_effect'),
  }),
};

/**
 * Asked anew at each start, so a changed skin slot is heard from the next job on.
 */
const soundOfMining = () => mirvane.skins.getSlot('workerSound') ?? url('mineable', 'mining_start_effect');

/**
 * The material only picks the sound: 'stone' leads to 'mining_stone_start_effect'.
 */
const STONES = { codes: ['drstone', 'stone'], animation: 'chop2', material: 'stone' };
const WAGONS = { codes: ['drcastle', 'drwagon', 'drsled', 'wagon'], animation: 'chop2', material: 'wagon' };
const WOODS = {
  codes: ['bamboo', 'drwood', 'hlgrave', 'hlcaldron', 'hlghost', 'hlbat', 'wood'],
  ...{ animation: 'chop', material: 'wood' },
};

/** A choice for games whose workers strike wood, stone and wagons each in a way of its own. */
export function effectsByResource(code: string): Labour {
  const found = [WOODS, STONES, WAGONS].find(({ codes }) => codes.includes(code));
  // A code in none of the lists chops, and its empty material gives 'mining__start_effect'. If
  // there is no such sound, the general mining sound is used.
  const { animation = 'chop', material = '' } = found ?? {};
  const id = `mining_${material}_start_effect`;
  return { animation, sound: hasSound('mineable', id) ? url('mineable', id) : soundOfMining() };
}

/** Shows a worker beside the unit at which he works. In between he is not seen. */
export class WorkerView extends Node {
  private animation: Spine | undefined;
  private sound: PlayingEffect | undefined;
  /**
   * Stays set after a job has ended, so whoever uses it must check that it still has a parent.
   */
  private timer: WorkerComponentTimer | undefined;

  constructor(private readonly worker: Worker) {
    super();
  }

  override build(): void {
    const { worker } = this;
    worker.onRemove = this.createListener(() => this.removeFromParent());
    worker.onStartBuilding = this.createListener(({ unit }) => this.startBuilding(unit));
    worker.onStartMining = this.createListener(({ unit }) => this.startMining(unit));
    worker.onCompleteBuilding = this.createListener(({ unit }) => this.complete(unit));
    worker.onCompleteMining = this.createListener(({ unit }) => this.complete(unit));
    worker.onShowSpeedUp = (...job) => this.showSpeedUp(...job);
    // The work sound loops and would outlast the view. The field is read at cleaning time, so it
    // is the latest sound that stops.
    this.addCleaner(() => mirvane.audio.stopSound(this.sound));
    // A job may already be running when the view is built, and its start is not announced again.
    // Whatever is not mineable counts as a building site.
    if (worker.unit?.findComponent('Mineable')) this.startMining(worker.unit);
    else if (worker.unit) this.startBuilding(worker.unit);
  }

  private startBuilding(unit: Unit): void {
    mirvane.audio.playSound(url('buildable', 'build_start_effect'));
    unit.findComponent('Buildable')?.onHideDetails();
    // Only the sound is taken from here; the figure plays 'building' in any case.
    const { sound } = workerEffects.buildingEffects(unit.code);
    const figure = this.createAnimation(unit, { animation: 'building', sound });
    figure?.setPositionRound(styles.WorkerView.buildingAnimation);
    this.showTimer(unit);
  }

  private startMining(unit: Unit): void {
    unit.findComponent('Mineable')?.onHideDetails();
    const figure = this.createAnimation(unit, workerEffects.miningEffects(unit.getResource() ?? unit.code));
    // Comes before the check for a figure, so the clock is shown even where no figure could be
    // made.
    this.showTimer(unit);
    if (!figure) return;
    const place = mirvane.skins.getSlot('workerMiningAnimationStyles') ?? styles.WorkerView.miningAnimation;
    // He looks for a free place to stand.
    const { map } = unit.game;
    const { x, y } = unit as Unit & { x: number; y: number };
    // For a source at (3, 1) this looks at (3, 2): fog or a decorator there sends him to the left
    // place.
    const isBlocked = map.getFog(x, y + 1) !== undefined || map.getUnit(x, y + 1)?.code === 'decorator';
    figure.setPositionRound(isBlocked ? place.left : place.right);
    // Turning the sign keeps the size of the scale. The figure is new at each start, so it is not
    // turned twice.
    if (isBlocked) figure.scaleX = -figure.scaleX;
  }

  private createAnimation(unit: Unit, { animation, sound }: Labour): Spine | undefined {
    boardViews.info.close();
    // Must come before the new sound is stored, because it stops and forgets whatever the field
    // holds.
    this.removeAnimation();
    this.sound = mirvane.audio.playSound(sound, { loop: true });
    const figure = makeSpine(mirvane.skins.getSlot('workerJson') ?? json('mineable', 'worker_json'));
    const view = unit.onGetView();
    // The sound is already playing by now and stays in its field, so the next removeAnimation
    // still stops it.
    if (!figure || !view) return undefined;
    figure.setSkin(mirvane.skins.getSlot('workerSkin') ?? 'regular');
    // With a 'jump' in the skeleton he leaps in first and then goes over to his work; otherwise
    // the work loops from the start.
    if (figure.hasAnimation('jump')) figure.setAnimationAndIdleAfter('jump', animation);
    else figure.setAnimation(0, animation, true);
    this.animation = figure;
    return view.addChild(figure, FIGURE_ZORDER);
  }

  private complete(unit: Unit): void {
    unit.onGetView()?.removeAdditionalView('timer');
    this.removeAnimation();
  }

  private showTimer(unit: Unit, instant = false): void {
    const view = unit.onGetView();
    // A job with no time left gets no clock.
    if (!view || this.worker.getTimeLeft() === 0) return;
    const timer = WorkerComponentTimer.create(this.worker);
    timer.setPositionRound(styles.WorkerView.timer);
    view.insertAdditionalView('timer', timer, instant);
    this.timer = timer;
  }

  /** The board comes nearer, and the clock runs fast. The job itself is that much shorter already. */
  private showSpeedUp(unit: Unit, amount: number, done: () => void): void {
    const { counter, map } = gameOf(unit);
    // The clock is taken now, since the field may hold another one by the time the callbacks run.
    const { timer, worker } = this;
    // What the clock showed before the cut: with 45 minutes left after 15 were taken off, it runs
    // from 60 down to 45.
    const left = worker.getTimeLeft() + amount;
    const scroll = map.getView()?.scroll;
    const isSeen = scroll !== undefined && !mirvane.meta.isFocused();
    if (isSeen)
      mirvane.meta.displayIfFree({
        focus: 'AdsTimeSpeedUp',
        action: (next) => {
          const way = new CellScrollAction(unit as Unit & Point, { duration: APPROACH.scroll });
          scroll.runAction(way.easing(easeInOut(2)));
          scroll.runAction(new ZoomAction(APPROACH.zoom, { zoomKoef: 1.25, maxZoom: 1.35 }));
          // The meta focus is held until the clock has run down, 800 + 1250 = 2050 milliseconds.
          counter.setTimeout(next, APPROACH.wait + BOOST_ANIMATE_DURATION);
        },
      });
    // If the board does not move, the clock starts at once and done() follows after 1250
    // milliseconds instead of 2050.
    const wait = isSeen ? APPROACH.wait : 0;
    counter.setTimeout(() => {
      if (timer?.parent) timer.showBoost(left, amount, BOOST_ANIMATE_DURATION);
    }, wait);
    counter.setTimeout(() => {
      done();
      // He may have finished or gone elsewhere in the meantime, and then this unit must not get a
      // clock again.
      if (worker.unit === unit) this.showTimer(unit, true);
    }, wait + BOOST_ANIMATE_DURATION);
  }

  private removeAnimation(): void {
    const { animation } = this;
    mirvane.audio.stopSound(this.sound);
    // Forgotten at once, so that a new figure can come while the old one is still jumping back.
    this.animation = undefined;
    this.sound = undefined;
    // Also true when there is no figure at all, and then the optional call does nothing.
    if (!animation?.hasAnimation('jump_back')) animation?.removeFromParent();
    else {
      animation.setCompleteListenerRemove();
      animation.setAnimation(0, 'jump_back');
    }
  }
}
