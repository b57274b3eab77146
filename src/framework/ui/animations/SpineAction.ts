/*
 * Plays a skeleton's animation once on track 0, sped up or slowed down to fill the wanted seconds.
 * The action itself is over at once; the skeleton's complete listener later restores the time
 * scale and calls back.
 */
import { InstantAction } from '../../../engine/actions/InstantAction.ts';

/** What the action asks of a skeleton. */
export interface PlayingSkeleton {
  getAnimationData(name: string): { duration: number } | undefined;
  setAnimation(track: number, name: string, loop?: boolean): void;
  setCompleteListener(listener?: () => void): void;
  getTimeScale(): number;
  setTimeScale(factor: number): void;
}

/** Starts an animation of a skeleton that is to take a given time. */
export class SpineAction extends InstantAction {
  private readonly ownDuration: number;

  constructor(
    private readonly skeleton: PlayingSkeleton,
    private readonly animation: string,
    private readonly seconds?: number,
    private readonly callback: () => void = () => {},
  ) {
    super();
    this.ownDuration = skeleton.getAnimationData(animation)?.duration ?? 0;
  }

  protected run(): void {
    const { skeleton, animation, ownDuration, seconds = ownDuration } = this;
    const timeScale = skeleton.getTimeScale();
    skeleton.setAnimation(0, animation, false);
    // An animation of 2 seconds that is to take 0.5 runs at factor 4. Without wanted seconds the
    // skeleton's present factor stays.
    if (seconds !== ownDuration && seconds > 0) skeleton.setTimeScale(ownDuration / seconds);
    skeleton.setCompleteListener(() => {
      // Cleared before the callback, so that a listener set by the callback survives.
      skeleton.setCompleteListener();
      skeleton.setTimeScale(timeScale);
      this.callback();
    });
  }

  clone(): SpineAction {
    return new SpineAction(this.skeleton, this.animation, this.seconds, this.callback);
  }
}
