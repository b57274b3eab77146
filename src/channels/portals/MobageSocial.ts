/*
 * Plays the part of the social network through the OpenSocial kit of the page. At the start it
 * fetches the viewer once and keeps him in a field, from which identify and aboutMe answer later.
 * Dialogues and lists of friends ask the kit anew each time. Errors can sit on a whole response or
 * on one entry in it, so data requests check both before they read.
 */
import { page } from '../../boot/platform/kits.ts';
import type { OpenSocial, OpenSocialPerson } from '../../boot/platform/portalKits.ts';
import {
  type Activity,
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
import { mirvane } from '../../mirvane.ts';
import { askInTurn, PATIENCE } from './askInTurn.ts';
import { getPictureUrl, type Identity, PortalSocial } from './PortalSocial.ts';
import { pickActivity } from './pickActivity.ts';
import { listOf } from './readPerson.ts';

/**
 * The height that the container is asked to give the game's frame.
 */
const HEIGHT = 860;
/** How the container ends the id of who has not signed in. */
const ANONYMOUS = /:-1$/;

/** The portal shows its pictures in its own pages alone, so the game's server fetches them. */
export function proxyAvatar(address: unknown, mark: string, path: string): string | undefined {
  const [, ...parts] = String(address).split(mark);
  const picture = parts.at(-1);
  return picture && `${mirvane.config.deployment ?? ''}${path}${picture}`;
}

function formatUserData(person: OpenSocialPerson): SocialUser {
  const name = person.getDisplayName();
  const url = proxyAvatar(person.getField('thumbnailUrl'), 'profile', '/proxy');
  return { id: person.getId(), name, first_name: name, picture: { data: { url } } };
}

/** Mobage in a browser. The container around the game has its kit in the page already. */
export class MobageSocial extends PortalSocial<OpenSocial> {
  /**
   * Set in init when the viewer could be read, otherwise undefined for good.
   */
  private user: SocialUser | undefined;

  protected override init(done: () => void): void {
    const start = (onReady: (kit: OpenSocial) => void, onFailure: () => void) => {
      // Outside the container the page has no kit, and the start fails at once instead of waiting.
      const { opensocial, gadgets } = page;
      if (!opensocial) {
        onFailure();
        return;
      }
      gadgets?.window.adjustHeight(HEIGHT);
      const request = opensocial.newDataRequest();
      request.add(request.newFetchPersonRequest('VIEWER'), 'viewer');
      // The user is stored before onReady, because identify reads him. An error leaves him unset,
      // but the kit still counts as ready: friends and dialogues do not depend on him.
      request.send((response) => {
        const viewer = response.hadError() ? undefined : response.get('viewer');
        if (viewer && !viewer.hadError()) this.user = formatUserData(viewer.getData() as OpenSocialPerson);
        onReady(opensocial);
      });
    };
    this.startKit({ start }, done);
  }

  protected override identify(): Identity {
    const { id = '' } = this.user ?? {};
    // An id such as 'site:-1' becomes undefined. When the viewer could not be read, the id is ''.
    return { id: ANONYMOUS.test(id) ? undefined : id, token: 'mbga' };
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    // Without a stored viewer the callback is not called.
    if (this.user) callback(this.user);
  }

  override sendActivity(kind: Activity, parameters: Record<string, string | number>): void {
    const activity = pickActivity(kind, parameters);
    // Some kinds may give no activity, and then nothing is sent. Nobody is told of the result
    // either way.
    if (activity) this.kit?.requestCreateActivity(this.kit.newActivity(activity), 'LOW');
  }

  override inviteFriends(
    { title, message }: { title: string; message: string },
    callback?: ResultCallback,
  ): void {
    this.open(callback, (kit, answer) =>
      kit.requestShareApp('VIEWER_FRIENDS', kit.newMessage(message, { title }), (reply) =>
        answer(reply.hadError() ? CODE_CANCELLED : CODE_SUCCEED),
      ),
    );
  }

  private requestToOne(id: string, { title, message }: SocialRequest, callback: ResultCallback): void {
    this.open(callback, (kit, answer) =>
      kit.requestSendMessage(id, kit.newMessage(message, { title }), (reply) => {
        const data = reply.hadError() ? undefined : reply.getData();
        // A reply without an error does not prove that a message went out: with an empty
        // recipientIds the request counts as cancelled.
        const isSent = isRecord(data) && listOf(data.recipientIds).length > 0;
        answer(isSent ? CODE_SUCCEED : CODE_CANCELLED);
      }),
    );
  }

  override request(data: SocialRequest, callback?: ResultCallback): void {
    // The players are asked one after another, each with a dialogue of his own. One who is reached
    // is enough: with three asked and one reached, the callback hears CODE_SUCCEED and the list of
    // that one.
    askInTurn(
      data.to,
      (id, answer) => this.requestToOne(id, data, answer),
      (reached) => callback?.(reached.length > 0 ? CODE_SUCCEED : CODE_CANCELLED, reached),
      PATIENCE,
    );
  }

  /** An entry in the player's diary. */
  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    this.open(callback, (kit, answer) => {
      const { newCreateDiary, requestCreateDiary } = page.mbga!;
      const picture = kit.newMediaItem('image/jpg', getPictureUrl(data), { type: 'image' });
      requestCreateDiary(newCreateDiary(data.name, data.description, [picture]), (reply) => {
        const entry = reply.hadError() ? undefined : reply.getData();
        // An error is a failure, while an entry without an address means that none was written,
        // which counts as cancelled.
        if (reply.hadError()) answer(CODE_FAILED);
        else answer(isRecord(entry) && entry.url ? CODE_SUCCEED : CODE_CANCELLED);
      });
    });
  }

  override listFriends(callback: FriendsCallback): void {
    this.listFriendsByApp(true, callback);
  }

  override listInvitableFriends(callback: FriendsCallback): void {
    this.listFriendsByApp(false, callback);
  }

  private listFriendsByApp(hasApp: boolean, callback: FriendsCallback): void {
    this.ask(callback, (kit, answer) => {
      const request = kit.newDataRequest();
      const ids = kit.newIdSpec({ userId: 'VIEWER', groupId: 'FRIENDS' });
      // The name 'friends' ties this request to the entry that is read from the response below.
      // The hasApp field must be asked for, since the filter relies on it.
      request.add(request.newFetchPeopleRequest(ids, { max: 1000, profileDetail: ['hasApp'] }), 'friends');
      request.send((response) => {
        const friends = response.hadError() ? undefined : response.get('friends');
        if (!friends || friends.hadError()) {
          answer(CODE_FAILED);
          return;
        }
        const people = listOf(friends.getData()) as OpenSocialPerson[];
        // Both sides are compared as texts, so true and 'true' are the same. A friend without the
        // field gives 'undefined' and lands in neither list.
        const wanted = people.filter((person) => String(person.getField('hasApp')) === String(hasApp));
        answer(CODE_SUCCEED, wanted.map(formatUserData));
      });
    });
  }
}
