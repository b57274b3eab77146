/*
 * Maps the promises of the Instant Games kit to the result codes and callbacks of the game.
 * Invitations, requests and shares wrap their callback in waitWindowCallback. What carries a
 * picture then goes through showPicture, which loads the picture as text before it asks the kit. A
 * request first switches to the context of the friend and then posts an update there. Many kit
 * promises pass through countPendingRequests on their way.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { type InstantKit, type InstantPerson, page } from '../../boot/platform/kits.ts';
import type { InvitationData } from '../../boot/platform/Platform.ts';
import { countPendingRequests } from '../../boot/platform/pendingRequests.ts';
import { loader } from '../../engine/Loader.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
  type SocialUser,
} from '../../features/social/Social.ts';
import { Share } from '../../features/social/sharing/Share.ts';
import { WaitWindow } from '../../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../../mirvane.ts';
import { type Identity, PortalSocial } from './PortalSocial.ts';

const { INSTANT } = EVENTS.STATS;

/**
 * The shape in which the handlers here read a rejection. Either field may be missing, so they put
 * '' in its place before comparing.
 */
interface KitError {
  code?: string;
  message?: string;
}

/** The player is with this friend already, or the kit finds no way to him: there is nothing to tell him. */
const WITHOUT_UPDATE = ['SAME_CONTEXT', 'INVALID_PARAM'];
/** Why the bot is not offered to everybody. */
const USUAL_BOT_ERRORS = [
  'No page associated to the Instant Game.',
  'User already subscribed to this game bot.',
  'Exceed API policy limit.',
];

/** Facebook Instant Games. The platform starts the kit, which wants pictures as texts. */
export class InstantSocial extends PortalSocial<InstantKit> {
  /** A request reaches one. */
  override readonly maxSelectedFriends = 1;

  constructor() {
    super();
    console.log('Choosing Instant-facebook');
  }

  protected override init(done: () => void): void {
    // The kit is taken from the page when the platform reports that it is initialized, and done
    // follows after that, so whoever waits for done finds this.kit set.
    mirvane.platform.whenInitialized('instantsocial', () => {
      this.kit = page.FBInstant;
      done();
    });
  }

  protected override identify(kit: InstantKit | undefined): Identity {
    return { id: kit?.player.getID() ?? undefined, token: 'instant' };
  }

  override logEvent(name: string, parameters: Record<string, unknown> = {}): void {
    // A value that is missing, zero or no number counts as 1, while '5' counts as 5.
    this.kit?.logEvent(name, Number(parameters.value) || 1, parameters);
  }

  /** Through its messages the game can call the player back. */
  override createBot(): void {
    const { kit } = this;
    if (!kit) return;
    // BOT_SHOW is logged before the player is asked and BOT after he has agreed. A refusal rejects
    // the promise, which skips BOT and ends in the empty catch below.
    const offer = async (canSubscribe: boolean) => {
      if (!canSubscribe) return;
      logEvent(INSTANT.BOT_SHOW);
      await countPendingRequests(kit.player.subscribeBotAsync());
      logEvent(INSTANT.BOT);
    };
    // The second handler hears of a failed canSubscribeBotAsync alone. Failures of the offer have
    // their own catch, so a refusal is not logged as BOT_ERROR.
    countPendingRequests(kit.player.canSubscribeBotAsync()).then(
      (canSubscribe) => offer(canSubscribe).catch(() => {}),
      ({ code, message = '' }: KitError) => {
        // An expected reason leaves no event in the statistics, but it still shows in the console.
        if (!USUAL_BOT_ERRORS.includes(message)) logEvent(INSTANT.BOT_ERROR);
        console.log(code, message);
      },
    );
  }

  // ---- dialogues

  /** The game waits until the kit has answered, and hears of it without the window. */
  private waitWindowCallback(callback?: ResultCallback): ResultCallback {
    const { meta } = mirvane;
    // The kit may answer before the window gets its turn. Then wait opens nothing and frees its
    // place at once; without this flag a window would open that no answer closes.
    let isOver = false;
    // Does nothing until wait has opened a window, so an early answer can call it without a check.
    let end = () => {};
    const wait = (done: () => void) => {
      if (isOver) {
        done();
        return;
      }
      const window = new WaitWindow().open();
      end = () => {
        window.close();
        done();
      };
    };
    // With the focus the window opens immediately. Otherwise it is handed to displayIfFree, and
    // done tells when its place is free again.
    if (meta.isFocused()) wait(() => {});
    else meta.displayIfFree({ focus: 'waitWindowCallback', action: wait });
    return (...answer) => {
      // The window closes before the callback runs, so whatever the callback opens does not meet
      // it.
      isOver = true;
      end();
      callback?.(...answer);
    };
  }

  /** Beside each picture lies a text with the same bytes. */
  private getBase64Image(path: string, callback: (text?: string) => void): void {
    // '/img/a.png' becomes 'img/a.txt'. The ending is not tied to the end of the path, so
    // 'a.png?v=2' becomes 'a.txt?v=2'.
    const address = path.replace(/\.(jpg|png)/, '.txt').replace(/^\//, '');
    loader.load([address], {
      onDone: (errors) => callback(errors ? undefined : loader.get<string>(address)),
    });
  }

  /** Opens a dialogue with a picture: the given one, or that of all posts. */
  private showPicture(
    path: string | undefined,
    callback: ResultCallback,
    show: (kit: InstantKit, image: string) => Promise<void>,
  ): void {
    // The text is loaded first and the kit asked afterwards. Without a text, show is not called
    // and the answer is CODE_FAILED.
    const open = ({ picture }: Pick<ShareData, 'picture'>) =>
      this.getBase64Image(picture, (image) =>
        this.ask(callback, (kit, answer) => {
          if (image)
            show(kit, image).then(
              () => answer(CODE_SUCCEED),
              () => answer(CODE_FAILED),
            );
          else answer(CODE_FAILED);
        }),
      );
    // Without a path the default share supplies the picture. If that cannot be loaded, the
    // callback hears CODE_FAILED directly, without the kit being asked.
    if (path) open({ picture: path });
    else Share.load('default', open, () => callback(CODE_FAILED));
  }

  override inviteFriends({ title: text, image: own }: InvitationData, callback?: ResultCallback): void {
    this.showPicture(own, this.waitWindowCallback(callback), (kit, image) =>
      countPendingRequests(kit.inviteAsync({ image, text, data: {} })),
    );
  }

  override request({ to: [id = ''], message, image }: SocialRequest, callback?: ResultCallback): void {
    const finish = this.waitWindowCallback(callback);
    // An update goes to the context the player is in, so createAsync must succeed before _update
    // runs. Just the first id of the list is used. With the code 'SAME_CONTEXT' the caller hears
    // CODE_SUCCEED although no update was sent.
    this.ask(finish, (kit, answer) =>
      kit.context.createAsync(id).then(
        () => this._update({ message, image, template: 'request' }, answer),
        ({ code = '' }: KitError) => {
          console.log(`send request to ${id} failed`);
          answer(WITHOUT_UPDATE.includes(code) ? CODE_SUCCEED : CODE_FAILED);
        },
      ),
    );
  }

  /** Friends read it later: nobody waits for it. */
  private _update(
    { message, template, image: own }: { message: string; template: string; image?: string },
    callback: ResultCallback,
  ): void {
    const text = { default: message };
    const how = { action: 'CUSTOM', strategy: 'IMMEDIATE', notification: 'PUSH' };
    // The function does not await the update, so its promise resolves once the update is under way
    // and the caller hears CODE_SUCCEED. A later rejection goes to the log and does not change
    // that answer.
    this.showPicture(own, callback, async (kit, image) => {
      logEvent(INSTANT.REQUEST);
      kit.updateAsync({ ...how, image, text, template }).catch((error) => console.log('No update', error));
    });
  }

  override shareDialog({ picture, description: text }: ShareData, callback?: ResultCallback): void {
    this.showPicture(picture, this.waitWindowCallback(callback), (kit, image) =>
      countPendingRequests(kit.shareAsync({ intent: 'SHARE', image, text })),
    );
  }

  // ---- people

  override listFriends(callback: FriendsCallback): void {
    this.ask(callback, (kit, answer) =>
      kit.player.getConnectedPlayersAsync().then(
        (people) => answer(CODE_SUCCEED, people.map(formatUserData)),
        () => answer(CODE_FAILED),
      ),
    );
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    // Without a kit the callback is not called.
    if (!this.kit) return;
    const user = formatUserData(this.kit.player);
    callback({ ...user, name: user.first_name, currency: { user_currency: 'USD' } });
  }
}

function formatUserData(person: InstantPerson): SocialUser {
  // The kit may give null for photo, name or id. The first two become undefined, the id becomes
  // ''.
  const picture = { data: { url: person.getPhoto() ?? undefined } };
  return { id: person.getID() ?? '', first_name: person.getName() ?? undefined, picture };
}
