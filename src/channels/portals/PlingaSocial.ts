/*
 * Connects the game to Plinga. init loads two scripts in turn, the one for messages between pages
 * and then the kit itself, and ends without a kit if the first cannot be had. Once started, the
 * kit returns people directly from its calls, so the lists here are ready without waiting. A login
 * needs both sources: the kit names the player, and the page's address holds his session.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import type { PlingaKit } from '../../boot/platform/portalKits.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ResultCallback,
  type ShareData,
  type SocialUser,
} from '../../features/social/Social.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { kitScripts } from '../loadKit.ts';
import { getPictureUrl, type Identity, PortalSocial, sign } from './PortalSocial.ts';
import { createPersonReader, listOf } from './readPerson.ts';

const formatUserData = createPersonReader({
  id: 'uid',
  names: ['firstname', 'lastname'],
  picture: 'thumbnailurl',
});

/** Plinga. Its kit needs another one, through which pages send one another messages. */
export class PlingaSocial extends PortalSocial<PlingaKit> {
  constructor() {
    super();
    console.log('Choosing plinga');
  }

  protected override init(done: () => void): void {
    const { messages, json, kit } = portals.plinga;
    const failureEvent = EVENTS.DEBUG.PLINGA_INIT_ERROR;
    const start = (onReady: (kit: PlingaKit) => void) => {
      // The page's global serves as the kit, but it is handed on only after its own init has
      // finished. Full screen is allowed at that point, before the game gets the kit.
      const rpc = page.plingaRpc!;
      rpc.init(() => {
        rpc.setAllowFullscreen();
        onReady(rpc);
      });
    };
    const startKit = (url: string) => this.startKit({ url, start, failureEvent }, done);
    // Without the script for messages the kit cannot work, so its address is withheld even if one
    // is configured.
    if (!messages) startKit('');
    else
      kitScripts.load(messages, {
        onSuccess: () => {
          // Makes sure that the page has JSON support before the kit's script loads, since
          // messages between the pages depend on it.
          page.easyXDM?.DomHelper.requiresJSON(json);
          startKit(kit);
        },
        // Goes through startKit all the same, so that this failure ends init on the same path as a
        // kit that fails.
        onFailure: () => startKit(''),
      });
  }

  protected override identify(kit: PlingaKit | undefined): Identity {
    const owner = kit?.getOwner();
    // A guest also has an owner record, but no account to play under. He gets an empty identity
    // and counts as not logged in.
    if (!isRecord(owner) || owner.guest === true) return {};
    const { sessionid, sessionkey } = this.address;
    // If either session part is missing there is no token, and the id alone does not log the
    // player in.
    return { id: new RecordFields(owner).text('uid'), token: sign('PLINGA_', sessionid, sessionkey) };
  }

  /** The portal asks its guests to register, and does not tell what became of it. */
  override login(_onSuccess?: () => void, onFailure?: () => void): void {
    this.kit?.invite();
    // Reported at once, whatever the player does in the portal's dialogue; onSuccess is not called
    // here.
    onFailure?.();
  }

  override getCode(): string {
    return 'plinga';
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    if (this.kit) callback(formatUserData(this.kit.getOwner()));
  }

  protected override loadUsers(ids: readonly string[], callback: (users: SocialUser[]) => void): void {
    // The callback runs before loadUsers returns, so a caller must have its state ready
    // beforehand.
    callback(listOf(this.kit?.getUsers(ids)).map(formatUserData));
  }

  override listFriends(callback: FriendsCallback): void {
    this.ask(callback, (kit, answer) => answer(CODE_SUCCEED, listOf(kit.getFriends()).map(formatUserData)));
  }

  override inviteFriends({ message }: { message: string }, callback?: ResultCallback): void {
    this.open(callback, (kit, answer) => {
      kit.invite(message);
      // The kit reports no end of the invitation. Success here means that the dialogue was
      // requested, not that a friend was invited.
      answer(CODE_SUCCEED);
    });
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    const { name: title, description: body } = data;
    const linktext = Messages.get('PlayNow');
    // The post is aimed at the player's own id.
    const post = { target: this.getUserID(), title, body, linktext, pic: getPictureUrl(data) };
    this.open(callback, (kit, answer) =>
      kit.post(post, (reply) =>
        answer(isRecord(reply) && reply.globalError_ === false ? CODE_SUCCEED : CODE_FAILED),
      ),
    );
  }
}
