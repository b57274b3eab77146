/*
 * Turns the game's social calls into events and queries of the FotoStrana kit, and the kit's
 * replies into result codes. Dialogues go through show, which asks the kit for an event and judges
 * the reply with a test given by the caller. People go through query, where a missing response
 * stands for failure, and end in loadUsersData. Inside the game an id carries a prefix, while the
 * portal gets and sends bare ids, so each crossing adds or cuts it.
 */
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import type { FotoStranaKit } from '../../boot/platform/portalKits.ts';
import { substract } from '../../engine/util/collections.ts';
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
import { mirvane } from '../../mirvane.ts';
import { getPictureUrl, type Identity, PortalSocial, sign } from './PortalSocial.ts';
import { createPersonReader } from './readPerson.ts';

const PREFIX = 'FS_';
/**
 * The portal's '42' is 'FS_42' in the game, and toSocialUserId makes it '42' again. The way back
 * cuts three characters without looking at them, so an id that is already bare would come out as
 * '' here.
 */
const fromSocialUserId = (id: string) => PREFIX + id;
const toSocialUserId = (id: string) => id.slice(PREFIX.length);

const formatUserData = createPersonReader(
  { id: 'user_id', names: ['user_name', 'user_lastname'], picture: 'photo_small' },
  PREFIX,
);

/** Anybody can write an address. Scripts come from the portal's own hosts alone. */
function checkScript(address = ''): string {
  // A relative or empty address makes URL throw, which ends in the same '' as a wrong host. The
  // host includes a port that is not the usual one, so 'name:8443' matches only if the list holds
  // it in that form.
  try {
    const { protocol, host } = new URL(address);
    return protocol === 'https:' && portals.fotostrana.kitHosts.includes(host) ? address : '';
  } catch {
    return '';
  }
}

/**
 * The comparison is strict: { send: true } passes, { send: 1 } does not, and neither does a reply
 * that is no record.
 */
const has = (answer: unknown, field: string, value: unknown = true) =>
  isRecord(answer) && answer[field] === value;

/** FotoStrana. Before its players' ids stands a sign, which the portal does not know. */
export class FotoStranaSocial extends PortalSocial<FotoStranaKit> {
  constructor() {
    super();
    console.log('Choosing fotostrana');
  }

  protected override identify(): Identity {
    const { viewerId, authKey } = this.address;
    // Without a viewer the id stays as empty as it was, instead of becoming a bare 'FS_' that
    // would look like a player.
    return { id: viewerId && fromSocialUserId(viewerId), token: sign(PREFIX, authKey) };
  }

  private get appId(): string {
    return mirvane.config.fotostrana?.appId ?? '';
  }

  protected override init(done: () => void): void {
    const { privateKey } = mirvane.config;
    // The kit is ready as soon as init returns. The function handed to init merely writes to the
    // log, so nothing here waits for it.
    const start = (onReady: (kit: FotoStranaKit) => void) => {
      const kit = new page.fsapi!(this.appId, privateKey!);
      page.FSClient = kit;
      kit.init(() => console.log('API Error!'));
      onReady(kit);
    };
    // Without a private key the address is not even looked at, and startKit gets the same empty
    // one as for a refused script.
    this.startKit({ url: privateKey ? checkScript(this.address.fsapi) : '', start }, done);
  }

  private show(
    name: string,
    data: object | undefined,
    callback: ResultCallback | undefined,
    isGood: (answer: unknown) => boolean,
  ): void {
    // A reply that fails the test counts as cancelled, whether the player closed the dialogue or
    // the portal reported an error.
    this.open(callback, (kit, answer) =>
      kit.event(name, (result) => answer(isGood(result) ? CODE_SUCCEED : CODE_CANCELLED), data),
    );
  }

  override inviteFriends(_data: object, callback?: ResultCallback): void {
    this.show('invite', undefined, callback, (answer) => has(answer, 'send'));
  }

  override request({ to, message }: SocialRequest, callback?: ResultCallback): void {
    // The portal wants bare ids in one text: ['FS_1', 'FS_2'] becomes '1,2'.
    const data = { message, customIds: to.map(toSocialUserId).join(',') };
    this.show(
      'sendMessageAndInvite',
      data,
      callback,
      (answer) => has(answer, 'messSent') || has(answer, 'invSent'),
    );
  }

  override shareDialog(share: ShareData, callback?: ResultCallback): void {
    const data = { title: share.name, text: share.description, imgUrl: getPictureUrl(share) };
    this.show('postUserEventOnWall', data, callback, (answer) => has(answer, 'result', 'success'));
  }

  // ---- people

  /** What the portal answers, if it does. */
  private query(method: string, parameters: object, callback: (response?: unknown) => void): void {
    // The code is dropped on purpose: callers tell failure by an undefined response. A reply that
    // is no record is therefore answered as success, yet still arrives as undefined.
    this.ask<unknown>(
      (_code, response) => callback(response),
      (kit, answer) =>
        kit.api(`User.${method}`, parameters, (reply) =>
          answer(CODE_SUCCEED, isRecord(reply) ? reply.response : undefined),
        ),
    );
  }

  private listIds(method: string, parameters: object, callback: (ids?: string[]) => void): void {
    // Ids become texts whether the portal sends numbers or texts, so that the two lists in
    // listInvitableFriends hold values of one kind. An answer that is no list becomes undefined.
    this.query(method, parameters, (ids) => callback(Array.isArray(ids) ? ids.map(String) : undefined));
  }

  private loadUsersData(ids: readonly string[] | undefined, callback: FriendsCallback): void {
    // No list means that an earlier query failed, while an empty list is a good answer with nobody
    // in it. Neither needs a request.
    if (!ids?.length) {
      callback(ids ? CODE_SUCCEED : CODE_FAILED, []);
      return;
    }
    const request = { userIds: ids.join(','), fields: 'user_name, user_lastname, photo_small' };
    this.query('getProfiles', request, (people) => {
      if (Array.isArray(people)) callback(CODE_SUCCEED, people.map(formatUserData));
      else callback(CODE_FAILED, []);
    });
  }

  private listPlayers(callback: (ids?: string[]) => void): void {
    this.listIds('getAppFriends', { appId: this.appId, limit: 500 }, callback);
  }

  override listFriends(callback: FriendsCallback): void {
    this.listPlayers((players) => this.loadUsersData(players, callback));
  }

  override listInvitableFriends(callback: FriendsCallback): void {
    // Friends 1, 2 and 3 with player 2 leave 1 and 3 to invite. If either query fails, the &&
    // hands on undefined and the caller hears CODE_FAILED, not a list that is too long.
    this.listIds('getFriends', { limit: 200 }, (friends) =>
      this.listPlayers((players) =>
        this.loadUsersData(friends && players && substract(friends, players), callback),
      ),
    );
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    const { viewerId } = this.address;
    // The bare viewer id goes to the portal, not the prefixed one of identify. When no profile
    // comes back, the callback is not called at all.
    this.loadUsersData(viewerId ? [viewerId] : undefined, (_code, [user] = []) => {
      if (user) callback(user);
    });
  }
}
