/*
 * Signs the player in through the portal, keeps his token and lists his friends. After the kit has
 * started, the portal is asked for the player's status: a code leads on to his data, no code to a
 * screen whose buttons call connect. The code is kept in clientData, and checkAccessToken has the
 * game's server turn it into a token, which is renewed once it has run out. A timer repeats the
 * question every ten minutes during play. Most waits at the start have a limit, so a silent portal
 * does not keep the game from opening.
 */
import { portals } from '../../../boot/config/portals.ts';
import { page } from '../../../boot/platform/kits.ts';
import type { MobageKit } from '../../../boot/platform/portalKits.ts';
import { host } from '../../../engine/host.ts';
import { waitNoMore } from '../../../engine/util/callbacks.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type FriendsCallback,
  type ResultCallback,
  type SocialUser,
} from '../../../features/social/Social.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../../mirvane.ts';
import { proxyAvatar } from '../MobageSocial.ts';
import { type Identity, PortalSocial } from '../PortalSocial.ts';
import { createPersonReader, listOf } from '../readPerson.ts';
import { AddSPMobageFooter } from './AddSPMobageFooter.ts';
import { AutoLoginScreen } from './AutoLoginScreen.ts';

const CHECK_STATUS_INTERVAL = parseInterval('10 minutes');
/** Milliseconds. */
const ANSWER_LIMIT = 10_000;
/**
 * Milliseconds between two looks at whether the login screen can be built.
 */
const RESOURCES_POLL = 300;
/**
 * Must hold every name that readPerson looks up below, since the portal is asked for just these.
 */
const FIELDS = ['id', 'displayName', 'thumbnailUrl'];

const readPerson = createPersonReader({ id: 'id', names: ['displayName'], picture: 'thumbnailUrl' });
/**
 * Lets answers of any shape be taken apart: null, a string or an array that is no record becomes
 * {}, whose fields are all undefined.
 */
const recordOf = (value: unknown) => (isRecord(value) ? value : {});

/**
 * The player and his friends both pass through here, so their pictures all get their address from
 * proxyAvatar.
 */
function formatUserData(person: unknown): SocialUser {
  const user = readPerson(person);
  const url = proxyAvatar(user.picture?.data.url, 'img_u', '/proxy/sp');
  return { ...user, picture: { data: { url } } };
}

/** The portal's pages have no safe addresses. */
function findOwnPage(): string {
  // With debugMode on, the path ends in /publish/html5-staging/index.html, otherwise in
  // /publish/html5/index.html.
  const { debugMode, deployment = '' } = mirvane.config;
  return `${deployment.replace('https', 'http')}/publish/html5${debugMode ? '-staging' : ''}/index.html`;
}

interface Token {
  accessToken: string;
  refreshToken: string;
  /** Milliseconds since the epoch. */
  expireTime: number;
}

/** What the game and the portal know of each other. */
export interface ClientData {
  clientId: string;
  redirectUrl: string;
  /** By it the portal's answers are known as such. */
  readonly state: string;
  /** The game's server gets the player's token for it. */
  code: string | undefined;
  /**
   * Decides which buttons the login screen offers.
   */
  platformLogin: boolean;
  connected: boolean;
  /**
   * Absent until the server has given the first one; that absence makes checkAccessToken send the
   * code instead of a refresh token.
   */
  token?: Token;
}

/** Mobage on phones. Players let the game into their account, on a screen before it. */
export class SPMobageSocial extends PortalSocial<MobageKit> {
  /**
   * One object for the whole session: the login screen reads it, while askStatus, connect and
   * checkAccessToken change its fields in place.
   */
  readonly clientData: ClientData = {
    clientId: mirvane.config.sp_mbga?.url ?? '',
    redirectUrl: portals.spMbga.redirectUrl || findOwnPage(),
    state: `mobage-connect_${host.random().toString(36).slice(-16)}`,
    code: undefined,
    platformLogin: false,
    connected: false,
  };
  /**
   * Stays undefined until the portal has told of the player, and so for good if it never does.
   */
  private user: SocialUser | undefined;
  private isChecking = false;

  protected override init(done: () => void): void {
    const { clientId, redirectUrl: redirectUri } = this.clientData;
    // It may come while the script runs, or after it.
    const announced = new Promise<void>((ready) =>
      document.addEventListener('mobageReady', () => ready(), { once: true }),
    );
    const start = (onReady: (kit: MobageKit) => void, onFailure: () => void) => {
      // The promise remembers an event that came before start was called, so begin runs in either
      // order. An exception in init or in onReady ends in onFailure.
      const begin = () => {
        page.mobage!.init({ clientId, redirectUri });
        onReady(page.mobage!);
      };
      announced.then(begin).catch((error) => {
        console.log('Mobage init fail', error);
        onFailure();
      });
    };
    const { kit, sandboxKit } = portals.spMbga;
    this.startKit({ url: mirvane.config.debugMode ? sandboxKit : kit, start }, () => {
      // Without a kit the game still goes on, but with no footer, no login and no timer.
      if (!this.kit) {
        done();
        return;
      }
      AddSPMobageFooter(this.kit);
      this.checkLoginStatus(done);
      this.planCheck();
    });
  }

  /** Who has not let the game in yet is asked to; the game waits for him. */
  private checkLoginStatus(done: () => void): void {
    const enter = () => this.getPlayerInfo(done);
    let isLate = false;
    // Called without an argument when the limit runs out first; the game then opens without the
    // player. Otherwise true fetches his data, and false shows him the login screen.
    const finish = waitNoMore<unknown, [connected: boolean]>(ANSWER_LIMIT, (connected?: boolean) => {
      isLate = connected === undefined;
      if (isLate) done();
      else if (connected) enter();
      else this.processAutoLogin(enter);
    });
    this.askStatus((isConnected) => {
      finish(isConnected);
      // An answer after the limit can still bring the player into the running game. A late "no"
      // opens no screen, because done has already been called.
      if (isLate && isConnected) this.getPlayerInfo(() => this.enterLate());
    });
  }

  private askStatus(onAnswer: (isConnected: boolean) => void): void {
    const { clientData } = this;
    this.ask<unknown>(
      (_code, answer) => {
        const { login, connected, response } = recordOf(answer);
        const code = new RecordFields(recordOf(response)).text('code');
        // A code proves both login and connection; without one the portal's own flags count. For
        // example, { login: true } gives platformLogin true and connected false, and onAnswer
        // hears false.
        clientData.platformLogin = Boolean(code ?? login);
        clientData.connected = Boolean(code ?? connected);
        // An answer without a code leaves the earlier one in place.
        if (code) clientData.code = code;
        onAnswer(code !== undefined);
      },
      (kit, answer) =>
        kit.oauth.getConnectedStatus({ state: clientData.state }, (error, result) =>
          answer(error ? CODE_FAILED : CODE_SUCCEED, error ?? result),
        ),
    );
  }

  private planCheck(): void {
    // The next round is planned without waiting for the answer to this one, which is why
    // periodicCheck needs isChecking.
    host.setTimeout(() => {
      this.periodicCheck();
      this.planCheck();
    }, CHECK_STATUS_INTERVAL);
  }

  private periodicCheck(): void {
    if (this.isChecking) return;
    this.isChecking = true;
    this.askStatus((isConnected) => {
      this.isChecking = false;
      if (isConnected) this.checkAccessToken();
    });
  }

  private getPlayerInfo(done: () => void): void {
    const finish = this.waitForPlayer(ANSWER_LIMIT, done);
    this.ask<unknown>(
      (code, person) => {
        if (code === CODE_SUCCEED) this.user = formatUserData(person);
        else console.log('Failed requesting user info');
        // Runs after a failure too: the game then goes on with the user as he was, perhaps
        // undefined, and identify may give no id.
        finish();
      },
      (kit, answer) =>
        kit.api.people.get({ userId: '@me', groupId: '@self', fields: FIELDS }, (error, person) =>
          answer(error ? CODE_FAILED : CODE_SUCCEED, person),
        ),
    );
  }

  protected override identify(): Identity {
    return { id: this.user?.id, token: 'mbga' };
  }

  // ---- letting the game in

  /** Its texts and buttons come with what everybody loads. */
  private processAutoLogin(done: () => void): void {
    // Looks again every 300 milliseconds until a scene runs and the shared resources are loaded,
    // as the screen takes its size from that scene.
    if (AutoLoginScreen.isReady()) {
      this.holdForPlayer();
      new AutoLoginScreen(this, done).open();
    } else host.setTimeout(() => this.processAutoLogin(done), RESOURCES_POLL);
  }

  /** The player has tapped a button of that screen. */
  connect(options: object, onConnected: () => void): void {
    const { clientData } = this;
    this.ask<unknown>(
      (code, result) => {
        const accessCode = new RecordFields(recordOf(recordOf(result).response)).text('code');
        // After a refusal onConnected is not called, so the login screen stays and the player can
        // tap again.
        if (code !== CODE_SUCCEED || !accessCode) {
          console.log('Authorization failed');
          return;
        }
        // Must come before checkAccessToken, which reads the new code from clientData. The player
        // need not wait for the token: onConnected follows at once.
        Object.assign(clientData, { platformLogin: true, connected: true, code: accessCode });
        this.checkAccessToken();
        onConnected();
      },
      (kit, answer) =>
        kit.oauth.connect({ state: clientData.state, ...options }, (error, result) =>
          answer(error ? CODE_FAILED : CODE_SUCCEED, result),
        ),
    );
  }

  showAgreement(options: object): void {
    this.kit?.ui.show('client_agreement_menu', options);
  }

  // ---- the token, for payments

  needTokenRefresh(): boolean {
    // With no token, Number(undefined) is NaN, and no comparison with NaN is true, so a refresh is
    // needed. A token whose expireTime equals the present moment counts as run out too.
    return !(Number(this.clientData.token?.expireTime) > host.now());
  }

  /** Makes sure that there is one that holds. */
  checkAccessToken(onValid = () => {}, onFailure = () => {}): void {
    const { clientData } = this;
    if (!this.needTokenRefresh()) {
      onValid();
      return;
    }
    const { redirectUrl: redirect_uri, code = '', token } = clientData;
    // The first token is bought with the code, later ones with the refresh token. The path goes
    // out twice, as the address and as a parameter of the query.
    const path = token ? '/spmbgatoken/refresh' : '/spmbgatoken/get';
    const query = new URLSearchParams({ redirect_uri, path });
    if (token) query.set('refresh_token', token.refreshToken);
    else query.set('code', code);
    const take = (answer: unknown) => {
      const fields = new RecordFields(recordOf(answer));
      const [accessToken, refreshToken] = [fields.text('accessToken'), fields.text('refreshToken')];
      const expiresIn = fields.number('expiresIn');
      // An answer that lacks a part, or has an expiresIn of 0, counts as a failure and leaves the
      // old token untouched.
      if (!accessToken || !refreshToken || !expiresIn) {
        onFailure();
        return;
      }
      // expiresIn is in seconds: 3600 puts the end 3,600,000 milliseconds from now. The refresh
      // token is replaced along with the access token.
      clientData.token = { accessToken, refreshToken, expireTime: host.now() + 1000 * expiresIn };
      onValid();
    };
    mirvane.restClient.get(`${path}?${query}`, {}, take, onFailure);
  }

  // ---- friends

  override aboutMe(callback: (user: SocialUser) => void): void {
    // Without a user the callback is not called at all.
    if (this.user) callback(this.user);
  }

  override listFriends(callback: FriendsCallback): void {
    this.listFriendsByApp(true, callback);
  }

  override listInvitableFriends(callback: FriendsCallback): void {
    this.listFriendsByApp(false, callback);
  }

  private listFriendsByApp(hasApp: boolean, callback: FriendsCallback): void {
    const request = { userId: '@me', groupId: '@friends', fields: [...FIELDS, 'hasApp'] };
    this.ask(callback, (kit, answer) =>
      kit.api.people.get(request, (error, friends) => {
        if (error) {
          console.log('Failed fetching friends');
          answer(CODE_FAILED);
          return;
        }
        // The comparison is strict, so a friend for whom the portal gives no hasApp appears in
        // neither list.
        const people = listOf(recordOf(friends).entry).filter((person) => recordOf(person).hasApp === hasApp);
        answer(CODE_SUCCEED, people.map(formatUserData));
      }),
    );
  }

  override inviteFriends(_data: object, callback?: ResultCallback): void {
    this.open(callback, (kit, answer) =>
      kit.ui.open('invitation', {}, (error, reply) => {
        // A reply that lacks any of these levels yields an undefined channel, and so counts as
        // cancelled, just as an error does.
        const { channel } = recordOf(recordOf(recordOf(reply).response).result);
        answer(!error && channel === 'mobage' ? CODE_SUCCEED : CODE_CANCELLED);
      }),
    );
  }

  /** The portal has no dialogue for it: the game's own server brings requests to friends. */
  override request(_data: object, callback?: ResultCallback): void {
    callback?.(CODE_SUCCEED);
  }

  /**
   * Opens nothing and reports success at once.
   */
  override shareDialog(_data: object, callback?: ResultCallback): void {
    callback?.(CODE_SUCCEED);
  }
}
