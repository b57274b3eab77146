/*
 * Connects the game to the Yandex kit: start, player, sign-in and reviews. init starts the kit and
 * then initPlayer, which stores the signature and, unless the player is a guest, his profile.
 * login runs initPlayer again after the portal's dialogue, so both ways fill the same fields, from
 * which identify, aboutMe and canReviewGame answer.
 */
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import type { YandexKit, YandexPlayer } from '../../boot/platform/portalKits.ts';
import { once } from '../../engine/util/callbacks.ts';
import type { SocialUser } from '../../features/social/Social.ts';
import { SocialManager } from '../../features/social/SocialManager.ts';
import { type Identity, PortalSocial } from './PortalSocial.ts';

/** Milliseconds that the game waits to hear who plays. */
const PLAYER_LIMIT = 10_000;
/** Who has not signed in. */
const GUEST = 'lite';

function formatUserData(player: YandexPlayer): SocialUser {
  const name = player.getName();
  const picture = { data: { url: player.getPhoto('small') } };
  return { id: player.getUniqueID(), name, first_name: name, picture };
}

/** Yandex Games. */
export class YandexSocial extends PortalSocial<YandexKit> {
  private user: SocialUser | undefined;
  private accessToken: string | undefined;
  private isReviewOpen = false;

  constructor() {
    super();
    console.log('Choosing html5-yandex');
  }

  protected override init(done: () => void): void {
    const start = (onReady: (kit: YandexKit) => void, onFailure: () => void) =>
      void page.YaGames!.init().then(onReady, onFailure);
    this.startKit({ url: portals.yandex.kit, start }, () => {
      page.ysdk = this.kit;
      // Both outcomes of initPlayer call goOn, so a failed request does not make the game wait for
      // the whole of PLAYER_LIMIT.
      const goOn = this.waitForPlayer(PLAYER_LIMIT, done);
      this.initPlayer().then(
        () => goOn(),
        () => {
          console.log('No user init');
          goOn();
        },
      );
    });
  }

  /** Asks who plays now. */
  private async initPlayer(): Promise<void> {
    const { kit } = this;
    if (!kit) return;
    const player = await kit.getPlayer({ signed: true });
    this.accessToken = player.signature;
    // A guest keeps his signature as the token but gets no profile, so identify returns no id for
    // him.
    this.user = player.getMode() === GUEST ? undefined : formatUserData(player);
    if (!this.user) return;
    // Not awaited, so the start does not depend on it. If the question fails, isReviewOpen keeps
    // its value.
    kit.feedback.canReview().then(
      ({ value }) => {
        this.isReviewOpen = value;
      },
      () => {},
    );
    kit.notifications?.allow?.();
  }

  override getSuggestedLanguage(): string | undefined {
    return this.kit?.environment.i18n?.lang;
  }

  protected override identify(): Identity {
    return { id: this.user?.id, token: this.getAccessToken() };
  }

  /** The portal signs guests, too. */
  override getAccessToken(): string {
    return `YA_${this.accessToken || 0}`;
  }

  /** The portal's own dialogue has told the player what went wrong. */
  override login(onSuccess?: () => void, onFailure?: () => void): void {
    const end = once((isSignedIn: boolean) => {
      if (isSignedIn && SocialManager.onLogin()) onSuccess?.();
      else onFailure?.();
    });
    if (!this.kit) {
      end(false);
      return;
    }
    // A closed dialogue does not prove a sign-in. The player is read anew, and isLoggedIn decides;
    // a rejection in either step ends as a failure.
    this.kit.auth
      .openAuthDialog()
      .then(() => this.initPlayer())
      .then(
        () => end(this.isLoggedIn()),
        () => end(false),
      );
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    if (this.user) callback(this.user);
  }

  override canReviewGame(): boolean {
    return this.isReviewOpen;
  }
}
