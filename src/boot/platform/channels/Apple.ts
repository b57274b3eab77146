import { director } from '../../../engine/Director.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { webkitMessage } from '../../native/webkitMessage.ts';
import { type InvitationData, Platform, type PushSender } from '../Platform.ts';

/** What the iOS and macOS apps share. */
export abstract class Apple extends Platform {
  static override readonly pushes: PushSender = 'ios';

  private inviteListener: ((result: unknown) => void) | undefined;

  override canInviteFriends(): boolean {
    return true;
  }

  override inviteFriends(data: InvitationData, callback?: (result: unknown) => void): void {
    this.inviteListener = callback;
    const { title, message, element } = data;
    webkitMessage('messages', {
      action: 'sendMessageAllVariants',
      title,
      message,
      link: `${mirvane.config.deployment}/res/applink.html`,
      ...(element?.parent && { element: fractionOfView(element) }),
    });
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
}

/** Where the share sheet points, with y counted from the top. */
function fractionOfView(element: Node): { x: number; y: number } {
  const { x, y } = element.parent!.convertToWorldSpace(element.getPosition());
  return { x: x / director.size.width, y: 1 - y / director.size.height };
}
