/*
 * Gives the iOS and macOS channels their common traits and sends invitations to the native app as
 * a WebKit message. Subclasses spread the shared traits and add the few that each sets for itself.
 * When an invitation names an element on screen, its position goes along as fractions of the view.
 */
import { director } from '../../../engine/Director.ts';
import type { Node } from '../../../engine/Node.ts';
import { webkitMessage } from '../../native/webkitMessage.ts';
import type { InvitationData } from '../Platform.ts';
import type { Traits } from '../Traits.ts';
import { NativeApp } from './NativeApp.ts';

/** What the iOS and macOS apps share. */
export abstract class Apple extends NativeApp {
  /** What each of them says the same. */
  static readonly shared = {
    storagePrefix: '',
    languages: ['en'],
    playerPrefix: '',
    pushes: 'ios',
    minFrameSize: 150,
    server: 'deployment',
    files: 'app',
    canReload: false,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    accounts: 'network',
    signIn: 'button',
    canShare: false,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: true,
    hasAbout: false,
    likeButtons: 'none',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 1,
    canLeaveStore: false,
    store: 'apple',
    storeClosedFor: undefined,
    subscription: 'store',
    subscriptionOffers: '3 day',
    lottery: 'own',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
  } satisfies Partial<Traits>;

  protected override sendInvitation({ title, message, element }: InvitationData, link: string): void {
    // The element is added only when it has a parent, because fractionOfView converts through the
    // parent. Otherwise the spread adds no key at all.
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
  // The node's position is relative to its parent, so the parent converts it. World y counts from
  // the bottom, hence the subtraction: in a view of 800 by 600, a node at world (200, 450) gives x
  // 0.25 and y 0.25.
  const { x, y } = element.parent!.convertToWorldSpace(element.getPosition());
  return { x: x / director.size.width, y: 1 - y / director.size.height };
}
