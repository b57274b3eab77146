/*
 * Connects the game to Kongregate: the script is loaded, the kit is fetched from it, and dialogues
 * go through the kit's services. Questions to the portal's web interface take another way, through
 * the game's REST client, and do not need the kit. Both ways end in the same result codes.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import type { KongregateKit } from '../../boot/platform/portalKits.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type ResultCallback,
  type ShareData,
} from '../../features/social/Social.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { type ApiCallback, getPictureUrl, type Identity, PortalSocial, sign } from './PortalSocial.ts';

export class KongregateSocial extends PortalSocial<KongregateKit> {
  constructor() {
    super();
    console.log('Choosing kongregate');
  }

  protected override init(done: () => void): void {
    const failureEvent = EVENTS.DEBUG.KONGREGATE_INIT_ERROR;
    const start = (onReady: (kit: KongregateKit) => void) => {
      const api = page.kongregateAPI!;
      // The kit can be had once loadAPI has called back, so getAPI and onReady both stand inside
      // its callback. The kit is also left on the page.
      api.loadAPI(() => {
        page.kongregate = api.getAPI();
        onReady(page.kongregate);
      });
    };
    this.startKit({ url: portals.kongregate.kit, start, failureEvent }, done);
  }

  protected override identify(kit: KongregateKit | undefined): Identity {
    // A guest gets an identity without id or token, the same as when the kit did not start.
    if (!kit || kit.services.isGuest()) return {};
    const { services } = kit;
    return { id: String(services.getUserId()), token: sign('KONGREGATE_', services.getGameAuthToken()) };
  }

  /** The portal does not tell what became of it. */
  override login(_onSuccess?: () => void, onFailure?: () => void): void {
    // Since no result comes, the caller is told of failure as soon as the box is requested, even
    // if the player goes on to register. The success callback is not used.
    this.kit?.services.showRegistrationBox();
    onFailure?.();
  }

  override getCode(): string {
    return 'kongregate';
  }

  override inviteFriends({ message }: { message: string }, callback?: ResultCallback): void {
    this.open(callback, ({ services }, answer) => {
      // The box reports nothing back here, so success means that it was requested, not that
      // somebody was invited.
      services.showInvitationBox({ content: message, filter: 'not_played' });
      answer(CODE_SUCCEED);
    });
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    const post = { content: data.description, image_uri: getPictureUrl(data) };
    // Success must be exactly true in the reply. Anything else counts as CODE_FAILED, so a post
    // that the player gave up is not told apart from an error.
    this.open(callback, ({ services }, answer) =>
      services.showFeedPostBox(post, (reply) =>
        answer(isRecord(reply) && reply.success === true ? CODE_SUCCEED : CODE_FAILED),
      ),
    );
  }

  override api(path: string, parameters: Record<string, string>, callback?: ApiCallback): void {
    const query = new URLSearchParams(parameters);
    // An answer that arrives may still carry an error field: it then counts as CODE_FAILED, but
    // the callback gets the answer too and can read the reason. When the request itself fails, the
    // callback gets the code alone.
    mirvane.restClient.get(
      `${portals.kongregate.api}/api/${path}?${query}`,
      {},
      (answer) => callback?.(isRecord(answer) && answer.error ? CODE_FAILED : CODE_SUCCEED, answer),
      () => callback?.(CODE_FAILED),
      { fullPath: true },
    );
  }
}
