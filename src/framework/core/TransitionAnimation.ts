/*
 * Draws curtains over one scene and opens them on the next, with a loading sign in between.
 * Closing and opening play an animation of the same name on the curtains and the person, and call
 * back when the curtains finish or a fixed delay has passed. The sign appears shortly after
 * closing and shrinks away while the curtains open.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { call, delay, removeSelf, scaleTo, sequence, show } from '../../engine/actions/index.ts';
import { director } from '../../engine/Director.ts';
import { Node } from '../../engine/Node.ts';
import { once } from '../../engine/util/callbacks.ts';
import { mirvane } from '../../mirvane.ts';
import { generateTTFText } from '../ui/kit/texts.ts';
import { Spine } from '../ui/views/Spine.ts';
import { ActionPlayer } from './ActionPlayer.ts';

const CURTAINS = json('transition', 'transition_curtains_json');
const PERSON = json('transition', 'transition_person_json');
const WAITING = json('main', 'wait_transition_json');
const OPENING = url('main', 'transition_open_effect');

const SHOW_DELAY = 0.2;
const GROW_DURATION = 0.3;

/** The curtains between two scenes, and somebody who draws them. */
export class TransitionAnimation extends Node {
  readonly curtains = new Spine(CURTAINS);
  readonly persion = new Spine(PERSON);
  loading: Node | undefined;

  override build(): void {
    this.setAnchorPoint(0.5, 0.5);
    this.zOrder = 1000;
    const skins = Spine.getSkins(CURTAINS);
    // The level picks the skin in turn: with 3 skins, level 7 gets the one at index 1. Without
    // skins the index is NaN and nothing is set.
    const skin = skins[mirvane.user.getVirtualLevel() % skins.length];
    if (skin) this.curtains.setSkin(skin);
    this.addChild(this.curtains);
    this.addChild(this.persion);
    this.coverWindow();
    director.on('sizeChanged', () => this.coverWindow(), this);
  }

  /** Covers the window, which may change while no scene follows it. */
  coverWindow(): void {
    const { width, height } = director.size;
    this.setPosition(width / 2, height / 2);
    // Drawn for the usual width; wider windows stretch the cloth.
    const { curtains } = this;
    // The scale stays at 1 or above: curtains 1000 wide are left alone in a window of 800 and
    // stretched by 1.5 in one of 1500.
    curtains.setScale(Math.max(1, width / curtains.width), Math.max(1, height / curtains.height));
  }

  closeCurtains(done: () => void): void {
    new ActionPlayer([
      (next) => this.play('close', next),
      (next) => {
        this.runAction(
          sequence(
            delay(SHOW_DELAY),
            call(() => this.showLoadingAnimation()),
          ),
        );
        // Goes on at once, so the caller does not wait for the loading sign.
        next();
      },
    ]).play(done);
  }

  openCurtains(done: () => void): void {
    this.play('open', done);
    mirvane.audio.playSound(OPENING);
    this.hideLoading();
  }

  private play(animation: string, onDone: () => void): void {
    // Both the end of the animation and the timer below call this, and only the first call counts.
    // The timer keeps the change of scenes going if the end is not reported.
    const goOn = once(onDone);
    this.curtains.setCompleteListener(goOn);
    this.curtains.setAnimation(0, animation);
    this.runAction(sequence(delay(styles.TransitionAnimation.open.delay), call(goOn)));
    this.persion.setAnimation(0, animation);
  }

  showLoadingAnimation(): void {
    // The sign is left out if its animation has not been loaded; nothing waits for it.
    if (!Spine.isAnimationLoaded(WAITING)) return;
    const { loading: style } = styles.TransitionAnimation;
    const spine = new Spine(WAITING);
    spine.setAnimation(0, 'idle', true);
    const text = generateTTFText('Loading', styles.FONTS.TRANSITION_LOADING_TEXT);
    const loading = new Node();
    loading.setContentSize(Math.max(spine.width, text.width), spine.height);
    loading.setAnchorPoint(0.5, 0.5);
    loading.addChild(spine);
    spine.setPosition(loading.width / 2, loading.height / 2);
    loading.addChild(text);
    text.setPositionRound(style.textPos);
    this.addChild(loading);
    loading.setPositionRound(style);
    loading.visible = false;
    loading.setScale(0);
    loading.runAction(sequence(show(), scaleTo(GROW_DURATION, 1)));
    this.loading = loading;
  }

  /** It is seen whole for a moment, even when all is ready at once. */
  hideLoading(): void {
    const { loading } = this;
    if (!loading) return;
    // Forgotten before it shrinks, so a second call finds nothing to hide.
    this.loading = undefined;
    // The time it still needs to reach full size: at a scale of 0.4 that is 0.3 * 0.6 = 0.18
    // seconds. This counts towards hideDelay, and only the remainder is spent waiting.
    const growing = GROW_DURATION * (1 - loading.getScale());
    const rest = Math.max(styles.TransitionAnimation.loading.SKIP_RESOLUTION.hideDelay - growing, 0);
    loading.stopAllActions();
    // Stopping the actions may have cut off show(), which would leave the sign invisible.
    loading.visible = true;
    loading.runAction(sequence(scaleTo(growing, 1), delay(rest), scaleTo(GROW_DURATION, 0.1), removeSelf()));
  }
}
