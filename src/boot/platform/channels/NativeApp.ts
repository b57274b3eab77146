import { mirvane } from '../../../mirvane.ts';
import { type InvitationData, Platform } from '../Platform.ts';

/** What the apps for Android and for Apple's systems share. */
export abstract class NativeApp extends Platform {
  private inviteListener: ((result: unknown) => void) | undefined;

  override canInviteFriends(): boolean {
    return true;
  }

  override inviteFriends(data: InvitationData, callback?: (result: unknown) => void): void {
    this.inviteListener = callback;
    this.sendInvitation(data, `${mirvane.config.deployment}/res/applink.html`);
  }

  /** With a link to the game. */
  protected abstract sendInvitation(data: InvitationData, link: string): void;

  /** The app's answer. */
  onInviteFriends(result: unknown): void {
    const listener = this.inviteListener;
    this.inviteListener = undefined;
    listener?.(result);
  }

  override needWindowForLogin(): boolean {
    return true;
  }
}
