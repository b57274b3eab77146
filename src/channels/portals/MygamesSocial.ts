/*
 * Signs in a player whom the launcher has named in the page's address. init sends the two
 * parameters to the game's server and keeps the person it answers with; whether someone is logged
 * in, his id and his token all follow from that one field. No kit takes part, so sharing goes
 * through the game's server too. init ends in every case, with or without a player.
 */
import { getRequestParameters } from '../../engine/util/page.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type ResultCallback,
  type ShareData,
  Social,
  type SocialUser,
} from '../../features/social/Social.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { getPictureUrl } from './PortalSocial.ts';
import { createPersonReader } from './readPerson.ts';

/**
 * The slug is kept just as the server sent it, unchecked, hence unknown. Whoever reads it has to
 * test its type.
 */
interface MygamesUser extends SocialUser {
  /** His name in addresses of the portal. */
  slug?: unknown;
}

const formatUserData = createPersonReader({ id: 'uid', names: ['nick'], picture: 'avatar' });

const LANGUAGES: Readonly<Record<string, string>> = {
  ...{ 'ru-RU': 'ru', 'en-US': 'en', 'de-DE': 'de', 'es-ES': 'es' },
  ...{ 'fr-FR': 'fr', 'pl-PL': 'pl', 'tr-TR': 'tr', 'ar-AA': 'ar' },
};

/** The Mygames launcher. It names the player in the page's address, and the game's server checks him. */
export class MygamesSocial extends Social {
  private readonly address = getRequestParameters();
  /**
   * Set at most once, while init runs. It stays undefined when parameters are missing or the
   * server refuses.
   */
  private user: MygamesUser | undefined;

  constructor() {
    super();
    console.log('Choosing mygames social');
  }

  protected override init(done: () => void): void {
    const { sz_pers_id: uid, sz_token: otp } = this.address;
    // Both parts are needed for the check. Without one the server is not asked, and the game goes
    // on without a player.
    if (!uid || !otp) {
      done();
      return;
    }
    // A refusal must call done as well, or the start of the game would wait for good.
    const fail = () => {
      console.log('Auth error');
      done();
    };
    const take = (answer: unknown) => {
      const user = formatUserData(answer);
      // An answer counts only if it is a record, carries no error and yields an id. An answer
      // without a uid is therefore refused like an error.
      if (!isRecord(answer) || answer.error || !user.id) {
        fail();
        return;
      }
      this.user = { ...user, slug: answer.slug };
      done();
    };
    // URLSearchParams escapes both values, so signs such as & or + in the token cannot break the
    // query.
    mirvane.restClient.get(`/mygames/auth?${new URLSearchParams({ uid, otp })}`, {}, take, fail);
  }

  override isLoggedIn(): boolean {
    return this.user !== undefined;
  }

  override getUserID(): string | undefined {
    return this.user?.id;
  }

  override getAccessToken(): string | undefined {
    // The same word for all players, given only when one is signed in. It does not identify him.
    return this.user && 'mygames';
  }

  /** Only the launcher signs players in. */
  override login(onSuccess?: () => void, onFailure?: () => void): void {
    if (this.isLoggedIn()) onSuccess?.();
    else onFailure?.();
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    if (this.user) callback(this.user);
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    // No dialogue opens here: the server does the sharing. Any answer without status 'ok' is
    // reported as CODE_FAILED, just like a failed request.
    mirvane.restClient.post(
      '/mygames/share',
      { uid: mirvane.user.id, title: data.name, img: getPictureUrl(data) },
      (answer) => callback?.(isRecord(answer) && answer.status === 'ok' ? CODE_SUCCEED : CODE_FAILED),
      () => callback?.(CODE_FAILED),
    );
  }

  override getSuggestedLanguage(): string | undefined {
    const { ui_locale: locale = '' } = this.address;
    // Looks at the table's own keys only, so that a locale such as 'toString' does not find an
    // inherited member. 'de-DE' gives 'de'; 'pt-BR' is not listed and gives undefined.
    return Object.hasOwn(LANGUAGES, locale) ? LANGUAGES[locale] : undefined;
  }
}
