/*
 * Connects the game to VK in a browser, on top of what BaseVK provides. Requests to the network's
 * API get their reply in the call's own callback. The request dialogue instead ends in one of
 * three events of the kit; initKit subscribes to them once and turns them into codes for whichever
 * request is waiting. The invitation box reports nothing at all.
 */
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import type { VkKit } from '../../boot/platform/portalKits.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
  type SocialUser,
} from '../../features/social/Social.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { PendingAnswers } from '../PendingAnswers.ts';
import { API_VERSION, BaseVK, formatUserData } from './BaseVK.ts';
import type { ApiCallback } from './PortalSocial.ts';
import { listOf } from './readPerson.ts';

/** How the kit tells the end of a request. */
const REQUEST_EVENTS = {
  onRequestSuccess: CODE_SUCCEED,
  onRequestCancel: CODE_CANCELLED,
  onRequestFail: CODE_FAILED,
};

/** VK in a browser. */
export class VKSocial extends BaseVK<VkKit> {
  protected override readonly friendsQuery = { extended: 1, count: 1000, fields: 'photo_200' };
  /**
   * The three events share this one name, as a request ends in just one of them. Only the code
   * tells them apart.
   */
  private readonly listeners = new PendingAnswers<{ onRequest: [code: number] }>();

  constructor() {
    super();
    console.log('Choosing html5-Vk');
  }

  protected override initKit(done: () => void): void {
    const start = (onReady: (kit: VkKit) => void, onFailure: () => void) => {
      const kit = page.VK!;
      // Either callback settles the start. A kit that refuses to initialise is reported as a
      // failure instead of being handed on.
      kit.init(() => onReady(kit), onFailure, API_VERSION);
    };
    this.startKit({ url: portals.vk.kit, start }, () => {
      // This runs without a kit as well; the optional calls then do nothing, and done still ends
      // the start.
      for (const [event, code] of Object.entries(REQUEST_EVENTS))
        this.kit?.addCallback(event, () => {
          console.log(event);
          this.listeners.answer('onRequest', code);
        });
      // The start does not wait for the reply, as a counter left standing does not hinder the
      // game.
      this.resetCounter();
      done();
    });
  }

  /** The number that the network shows at the game. */
  private resetCounter(): void {
    this.kit?.api('setCounter', { counter: 0, increment: 0 }, (reply) => {
      if (isRecord(reply) && reply.error) console.log('VK.resetCounter error');
    });
  }

  override api(method: string, parameters: object = {}, callback?: ApiCallback): void {
    this.ask(callback, (kit, answer) =>
      kit.api(method, parameters, (reply) => {
        const { error, response } = isRecord(reply) ? reply : {};
        // Only a missing response counts as failure, so { response: 0 } succeeds with 0. VkPromo
        // relies on getting such bare numbers. On failure the network's error takes the place of
        // the result; without a kit, ask answers CODE_FAILED.
        if (error || response === undefined) answer(CODE_CANCELLED, error);
        else answer(CODE_SUCCEED, response);
      }),
    );
  }

  /** The kit does not tell how it ends. */
  override inviteFriends(_data: object, callback?: ResultCallback): void {
    this.open(callback, (kit, answer) => {
      kit.callMethod('showInviteBox');
      answer(CODE_SUCCEED);
    });
  }

  protected override requestToOne(id: string, { message }: SocialRequest, callback: ResultCallback): void {
    this.open(callback, (kit, answer) => {
      // The listener must wait before the box opens. The event carries no id, so it cannot be
      // matched to a person.
      this.listeners.expect('onRequest', answer);
      // Ids are strings in the game, but the box is given a number: '123' becomes 123.
      kit.callMethod('showRequestBox', Number.parseInt(id, 10), message);
    });
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    this.post('wall.post', data, callback);
  }

  override listInvitableFriends(callback: FriendsCallback): void {
    this.listFriendsByApp(false, callback);
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    this.api('users.get', { fields: 'photo_200' }, (code, users) => {
      // Without ids VK answers users.get with the current player, as a list of one. On an error
      // the callback is not called.
      const [user] = listOf(users);
      if (code === CODE_SUCCEED && user) callback(formatUserData(user));
    });
  }
}
