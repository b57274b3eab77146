import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { fadeTo } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { showLoading } from '../../framework/ui/windows/loadingIndicator.ts';
import { FADE, ScreenOverlay } from '../../framework/ui/windows/ScreenOverlay.ts';
import { mirvane } from '../../mirvane.ts';

/** Seconds for the store's own dialogue to come, before the game says anything. */
const PATIENCE = 4;
const DIMMED = 80;

/** Covers the game while a purchase is open, and after a while lets the player give it up. */
export class PaymentOverlay extends ScreenOverlay {
  /** Milliseconds until the player may give up, and from there until the purchase is ended. */
  static CLOSE_AVAILABLE = parseInterval('15 seconds');
  static readonly CANCEL_DURATION = parseInterval('10 seconds');

  private text!: LabelTTF;
  private closeText!: LabelTTF;
  private loading: Node | undefined;

  constructor(private readonly onCancel: () => void) {
    super();
  }

  /** Some stores let nobody go before they have answered. */
  static isCancelAvailable(): boolean {
    return mirvane.platform.traits.canLeaveStore;
  }

  override build(): void {
    super.build();
    const { PAYMENT_OVERLAY_TEXT, PAYMENT_OVERLAY_CLOSE_TEXT } = styles.FONTS;
    const { text, closeText } = styles.PaymentOverlay;
    this.opacity = 0;
    this.text = this.addText(textKey('ProcessingInProgress'), PAYMENT_OVERLAY_TEXT, text);
    this.fadeInLater(this.text, PATIENCE);
    this.closeText = this.addText('Window.ClickToClose', PAYMENT_OVERLAY_CLOSE_TEXT, closeText);
    this.closeText.visible = false;
    this.after(PaymentOverlay.CLOSE_AVAILABLE / 1000, () => {
      this.closeText.visible = true;
      this.fadeInLater(this.closeText, 0);
    });
    this.loading = showLoading(this);
    this.after(PATIENCE, () => this.startWaiting());
  }

  private startWaiting(): void {
    this.hideLoading();
    if (!PaymentOverlay.isCancelAvailable()) {
      this.removeFromParent();
      return;
    }
    this.color = styles.COLORS.BLACK;
    this.runAction(fadeTo(FADE, DIMMED));
  }

  private hideLoading(): void {
    this.loading?.removeFromParent();
    this.loading = undefined;
  }

  protected onTap(): void {
    if (this.closeText.visible) this.startCancel();
  }

  startCancel(): void {
    this.text.visible = false;
    this.closeText.visible = false;
    this.loading = showLoading(this);
    this.after(PaymentOverlay.CANCEL_DURATION / 1000, () => {
      this.hideLoading();
      this.onCancel();
    });
  }
}
