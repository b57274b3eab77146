/*
 * Connects the game to the My.Mail.Ru portal. Who plays is read from the page's address, so the
 * player stays known without a kit, while friends, invitations, requests and posts go through the
 * kit that init starts. A dialogue's end does not come back to the call that opened it but as an
 * event of the kit. So prepare subscribes to these events at the start, and each opening method
 * leaves a listener under the event's name before it opens anything.
 */
import { operator } from '../../boot/config/operator.ts';
import { page } from '../../boot/platform/kits.ts';
import type { MailRuKit } from '../../boot/platform/portalKits.ts';
import { host } from '../../engine/host.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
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
import { Share } from '../../features/social/sharing/Share.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { PendingAnswers } from '../PendingAnswers.ts';
import { getPictureUrl, type Identity, PortalSocial } from './PortalSocial.ts';
import { createPersonReader, listOf } from './readPerson.ts';

const formatUserData = createPersonReader({
  id: 'uid',
  names: ['first_name', 'last_name'],
  picture: 'pic_128',
});

/** What the portal's page has above and below the game. Pixels. */
const PORTAL_HEIGHT = 250;
/** Milliseconds. */
const FINISH_DELAY = 300;

type Event = Record<string, unknown>;
/**
 * These names tie three places together: the events gathered in prepare, the name given to answer,
 * and the name given to expect. An event renamed in one of them would find nobody waiting.
 */
type Listeners = Record<'friendsInvitation' | 'friendsRequest' | 'streamPublish', [event: Event]>;

/** Whom a dialogue has reached. */
function readPeople({ data }: Event): Parameters<ResultCallback> {
  // Ids may come as numbers or strings, and the callbacks want strings. With data [12, 34] the
  // result is CODE_SUCCEED and ['12', '34']; an empty list counts as a cancelled dialogue.
  const people = listOf(data).map(String);
  return people.length > 0 ? [CODE_SUCCEED, people] : [CODE_CANCELLED];
}

/** My.Mail.Ru in a browser. */
export class MyMailRuSocial extends PortalSocial<MailRuKit> {
  /**
   * Holds what the opened dialogues wait for. The methods that open them fill it, and the
   * subscriptions in prepare answer it.
   */
  private readonly listeners = new PendingAnswers<Listeners>();

  /** The portal has signed all that it wrote into the address. */
  protected override identify(): Identity {
    // The signature is taken out, since it stands apart in the token, before the pairs that it
    // covers.
    const { sig, ...others } = this.address;
    // Sorting by name makes the text independent of the order in the address. With vid=5, app_id=7
    // and sig=ab the token becomes MM_ab_app_id=7vid=5, with nothing between the pairs.
    const signed = Object.keys(others)
      .sort()
      .map((name) => `${name}=${others[name]}`);
    // Without sig there is no token, and the inherited identity then counts the player as not
    // logged in, even if vid is there.
    return { id: this.address.vid, token: sig && `MM_${sig}_${signed.join('')}` };
  }

  protected override init(done: () => void): void {
    const { privateKey } = mirvane.config;
    // The page's global is read when start runs and not when init does, as the kit's script has to
    // put it there first.
    const start = (onReady: (kit: MailRuKit) => void) => {
      const kit = page.mailru!;
      // The loader fetches the api part separately. The kit may be initialised and handed on only
      // from this callback.
      kit.loader.require('api', () => {
        kit.app.init(privateKey!);
        onReady(kit);
      });
    };
    // The loader's address is passed on only with a private key, which start needs for
    // kit.app.init.
    this.startKit({ url: privateKey ? operator.mm.loader : '', start }, () => {
      // startKit has set this.kit by now. Without one there is nothing to subscribe to, and init
      // ends at once instead of after the delay in prepare.
      if (this.kit) this.prepare(this.kit, done);
      else done();
    });
  }

  protected prepare(kit: MailRuKit, done: () => void): void {
    const { outerHeight } = window;
    // The frame gets what the window leaves beside the portal's own parts: a window 1000 high
    // gives 750. Where the browser tells no outer height, the frame keeps its size.
    if (outerHeight) kit.app.utils.setHeight(outerHeight - PORTAL_HEIGHT);
    const { friendsInvitation, friendsRequest, readHash } = kit.app.events;
    const events = { friendsInvitation, friendsRequest, streamPublish: kit.common.events.streamPublish };
    // Subscribed once for the whole session and not per dialogue, so the methods below only have
    // to name what they wait for.
    for (const [name, event] of Object.entries(events))
      kit.events.listen(event, (answer) => {
        // An opened dialogue says so, too.
        if (isRecord(answer) && answer.status !== 'opened')
          this.listeners.answer(name as keyof Listeners, answer);
      });
    // The listener has to stand before hash.read below, whose result arrives as this event.
    kit.events.listen(readHash, (hash) => {
      if (isRecord(hash) && hash.channel) mirvane.user.setChannel(String(hash.channel));
    });
    kit.app.utils.hash.read();
    // Leaves the hash some time to arrive, so that the channel is usually set when init ends.
    // Nothing waits for the event itself: a later one still sets the channel.
    host.setTimeout(done, FINISH_DELAY);
  }

  override inviteFriends({ message }: { message: string }, callback?: ResultCallback): void {
    this.open(callback, (kit, answer) => {
      // An invitation reports just the code; the ids that readPeople finds are dropped here.
      this.listeners.expect('friendsInvitation', (event) => answer(readPeople(event)[0]));
      kit.app.friends.invite({ text: message });
    });
  }

  /** The portal shows a picture with it. */
  override request({ to, message }: SocialRequest, callback?: ResultCallback): void {
    // The dialogue opens only after the default share has loaded, since its picture goes into the
    // request. If loading fails, the caller gets CODE_FAILED and no dialogue appears.
    const ask = (data: ShareData) =>
      this.open(callback, (kit, answer) => {
        this.listeners.expect('friendsRequest', (event) => answer(...readPeople(event)));
        kit.app.friends.request({ text: message, image_url: getPictureUrl(data), friends: to });
      });
    Share.load('default', ask, () => callback?.(CODE_FAILED));
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    const { name: title, description: text } = data;
    this.open(callback, (kit, answer) => {
      this.listeners.expect('streamPublish', ({ status }) => {
        // Whatever status is not publishSuccess is logged and reported as cancelled, real errors
        // included.
        if (status !== 'publishSuccess') console.log('streamPublish', status);
        answer(status === 'publishSuccess' ? CODE_SUCCEED : CODE_CANCELLED);
      });
      kit.common.stream.post({ title, text, img_url: getPictureUrl(data) });
    });
  }

  override listFriends(callback: FriendsCallback): void {
    this.ask(callback, ({ common }, answer) =>
      common.friends.getAppUsers((users) => answer(CODE_SUCCEED, listOf(users).map(formatUserData)), true),
    );
  }

  override listInvitableFriends(callback: FriendsCallback): void {
    // Keeps those who have not installed the game. Entries that are not records are dropped as
    // well.
    const isInvitable = (user: unknown) => isRecord(user) && !user.app_installed;
    this.ask(callback, ({ common }, answer) =>
      common.friends.getExtended((users) =>
        answer(CODE_SUCCEED, listOf(users).filter(isInvitable).map(formatUserData)),
      ),
    );
  }

  protected override loadUsers(
    ids: readonly string[],
    callback: (users?: SocialUser[], error?: unknown, code?: number) => void,
  ): void {
    this.kit?.common.users.getInfo((users) => {
      // The error is looked for before the shape, because an error reply is a record and not a
      // list. It goes on with CODE_FAILED, where aboutUser would otherwise assume CODE_CANCELLED.
      if (isRecord(users) && users.error) callback(undefined, users.error, CODE_FAILED);
      else if (!Array.isArray(users)) throwAsync(`MailRU aboutUser response - ${JSON.stringify(users)}`);
      else callback(users.map(formatUserData));
    }, ids);
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    this.aboutUser(this.getUserID() ?? '', callback);
  }
}
