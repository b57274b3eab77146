import { mirvane } from '../../../mirvane.ts';
import { logEvent } from '../../logEvent.ts';
import { page } from '../kits.ts';
import { type ChannelOptions, type InvitationData, Platform, type PushSender } from '../Platform.ts';

/** What all Android apps share. */
export abstract class AndroidBase extends Platform {
  static override readonly pushes: PushSender | undefined = 'android';

  private reviewListener: ((result: unknown) => void) | undefined;
  private inviteListener: ((result: unknown) => void) | undefined;

  override canReview(): boolean {
    return page.ReviewPlugin !== undefined;
  }

  override requestReview(): void {
    this.reviewListener = (result) => logEvent(`native_review_${result}`);
    console.log('Android Review - start');
    page.ReviewPlugin?.requestReview();
  }

  /** The app's answer. */
  onRequestReview(result: unknown): void {
    console.log(`Android Review - finish, result - ${result}`);
    const listener = this.reviewListener;
    this.reviewListener = undefined;
    listener?.(result);
  }

  override canInviteFriends(): boolean {
    return true;
  }

  override inviteFriends(data: InvitationData, callback?: (result: unknown) => void): void {
    this.inviteListener = callback;
    const { title, message } = data;
    const link = `${mirvane.config.deployment}/res/applink.html`;
    page.MessagesPlugin?.sendMessageAllVariants(JSON.stringify({ title, message, link }));
  }

  /** The app's answer. */
  onInviteFriends(result: unknown): void {
    const listener = this.inviteListener;
    this.inviteListener = undefined;
    listener?.(result);
  }

  override needWindowForLogin(): boolean {
    return true;
  }

  /** The app answers later, with the referrer of the installation. */
  override calcChannel(options: ChannelOptions = {}): string {
    if (options.isNewUser) page.AdverstingPlugin?.getInstallReferrer?.();
    return '';
  }
}
