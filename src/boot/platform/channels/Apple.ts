import { director } from '../../../engine/Director.ts';
import type { Node } from '../../../engine/Node.ts';
import { webkitMessage } from '../../native/webkitMessage.ts';
import type { InvitationData, PushSender } from '../Platform.ts';
import { NativeApp } from './NativeApp.ts';

/** What the iOS and macOS apps share. */
export abstract class Apple extends NativeApp {
  static override readonly pushes: PushSender = 'ios';

  protected override sendInvitation({ title, message, element }: InvitationData, link: string): void {
    webkitMessage('messages', {
      action: 'sendMessageAllVariants',
      title,
      message,
      link,
      ...(element?.parent && { element: fractionOfView(element) }),
    });
  }
}

/** Where the share sheet points, with y counted from the top. */
function fractionOfView(element: Node): { x: number; y: number } {
  const { x, y } = element.parent!.convertToWorldSpace(element.getPosition());
  return { x: x / director.size.width, y: 1 - y / director.size.height };
}
