/*
 * Covers the scene with a dimmed layer and counts down while an advert plays. At first it shows a
 * loading text, and after a few seconds a text that says a tap closes it. Each tick stores the
 * time left, on which both the texts and the taps depend. It does not remove itself: `onClose`
 * tells its owner, who ends the advert and takes the overlay away.
 */
import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { call, fadeIn, fadeOut, removeSelf, sequence } from '../../../engine/actions/index.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import type { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { FADE, ScreenOverlay } from '../../../framework/ui/windows/ScreenOverlay.ts';
import { mirvane } from '../../../mirvane.ts';

const DIMMED = 80;

/** Lies under an advert, and lets the player out when the kit does not say that it is over. */
export class RewardedAdOverlay extends ScreenOverlay {
  /**
   * Together with `CLOSE_AVAILABLE` this sets the first wait: 65 - 60 = 5 seconds pass before a
   * tap can close.
   */
  static readonly TIMEOUT = parseInterval('65 seconds');
  /** With no more than this left the player may close it. */
  static readonly CLOSE_AVAILABLE = parseInterval('60 seconds');

  private timeLeft = RewardedAdOverlay.TIMEOUT;
  /**
   * Undefined once its fade-out has begun, which also marks that the close text has been called
   * for.
   */
  private loadText: LabelTTF | undefined;
  private closeText!: LabelTTF;
  private autoCloseText!: LabelTTF;

  /** Told whether the player gives up the reward. */
  constructor(private readonly onClose: (isCancelled: boolean) => void) {
    super();
  }

  override build(): void {
    super.build();
    const { REWARDED_AD_OVERLAY_TEXT, REWARDED_AD_OVERLAY_AUTO_CLOSE_TEXT } = styles.FONTS;
    const { text, autoCloseText } = styles.RewardedAdOverlay;
    this.color = styles.COLORS.BLACK;
    this.opacity = DIMMED;
    this.loadText = this.addText(textKey('Loading'), REWARDED_AD_OVERLAY_TEXT, text);
    this.fadeInLater(this.loadText, 0);
    this.closeText = this.addText('Window.ClickToClose', REWARDED_AD_OVERLAY_TEXT, text);
    this.autoCloseText = this.addText(
      textKey('RewardAutoClose'),
      REWARDED_AD_OVERLAY_AUTO_CLOSE_TEXT,
      autoCloseText,
    );
    this.autoCloseText.visible = false;
    const countDown = new CountDown(RewardedAdOverlay.TIMEOUT, {
      ignorePaused: true,
      onTick: (left) => this.onTick(left),
      onFinish: () => {
        // Running out counts as not cancelled, so a rewarded advert still pays. Where the platform
        // tells the end itself, nothing happens here and the overlay stays.
        if (this.isAutoCloseAvailable()) this.onClose(false);
      },
    });
    // The count must end with the overlay, or it would go on to call `onClose` for an advert that
    // is over.
    this.addCleaner(() => countDown.remove());
  }

  private isCloseAvailable(): boolean {
    return this.timeLeft <= RewardedAdOverlay.CLOSE_AVAILABLE;
  }

  /** Some kits always say when they are done. */
  private isAutoCloseAvailable(): boolean {
    return this.isCloseAvailable() && !mirvane.platform.traits.tellsAdvertEnd;
  }

  private onTick(left: number): void {
    this.timeLeft = left;
    if (this.isAutoCloseAvailable()) this.showAutoCloseText();
    if (this.isCloseAvailable()) this.showCloseText();
  }

  private showAutoCloseText(): void {
    const { autoCloseText } = this;
    // Rounded up, so 59,400 milliseconds are shown as 60 and the text reads 0 only when no time is
    // left.
    autoCloseText.setString(textKey('RewardAutoClose'), { timeout: Math.ceil(this.timeLeft / 1000) });
    // The number changes with each tick, but the fade must start only once.
    if (autoCloseText.visible) return;
    autoCloseText.visible = true;
    this.fadeInLater(autoCloseText, 1);
  }

  private showCloseText(): void {
    const { loadText } = this;
    if (!loadText) return;
    // Cleared before the actions run, because the next tick calls this method again and would
    // start a second fade.
    this.loadText = undefined;
    const showNext = call(() => void this.closeText.runAction(fadeIn(FADE)));
    loadText.runAction(sequence(fadeOut(FADE), showNext, removeSelf()));
  }

  protected onTap(): void {
    // Taps in the first seconds do nothing. After that the platform decides: where
    // `rewardsLeftAdverts` holds, leaving is no cancel and the reward is kept.
    if (this.isCloseAvailable()) this.onClose(!mirvane.platform.traits.rewardsLeftAdverts);
  }
}
