import { once, waitNoMore } from '../../engine/util/callbacks.ts';
import { toArray } from '../../engine/util/collections.ts';
import { getRequestParameters } from '../../engine/util/page.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type ResultCallback,
  type ShareData,
  Social,
  type SocialUser,
} from '../../features/social/Social.ts';
import { SocialManager } from '../../features/social/SocialManager.ts';
import { mirvane } from '../../mirvane.ts';
import { type KitStart, loadKit } from '../loadKit.ts';

/** Who plays, and what proves to the game's server that it is he. */
export interface Identity {
  id?: string;
  token?: string;
}

export type Answer<Result> = (code: number, result?: Result) => void;
export type FailureCallback = (code: number, response: unknown) => void;
export type ApiCallback = Answer<unknown>;

function none(): void {}

/** A token of several parts with the network's sign before it; none when a part is missing. */
export function sign(prefix: string, ...parts: readonly (string | undefined)[]): string | undefined {
  return parts.every(Boolean) ? prefix + parts.join('_') : undefined;
}

/** Where portals find the picture of a post. */
export function getPictureUrl({ picture }: Pick<ShareData, 'picture'>): string {
  return `${mirvane.config.deployment ?? ''}${picture.split('?', 1)[0]}`;
}

/**
 * A network that shows the game in a page of its own, and tells through a kit or the page's address who plays. Without its
 * kit, whatever it is asked is refused.
 */
export abstract class PortalSocial<Kit> extends Social {
  protected kit: Kit | undefined;
  /** What the portal has written into the page's address. */
  protected readonly address: Readonly<Record<string, string | undefined>> = getRequestParameters();

  /** Some need the kit for it; others read the page's address, and know the player without one as well. */
  protected abstract identify(kit: Kit | undefined): Identity;

  protected startKit(kit: Omit<KitStart<Kit | undefined>, 'quiet'>, done: () => void): void {
    loadKit({ ...kit, quiet: undefined }, (started) => {
      this.kit = started;
      done();
    });
  }

  /** Whoever has no id would be taken for another player. */
  private get identity(): Identity | undefined {
    const identity = this.identify(this.kit);
    return identity.id && identity.token ? identity : undefined;
  }

  override isLoggedIn(): boolean {
    return this.identity !== undefined;
  }

  override getUserID(): string | undefined {
    return this.identity?.id;
  }

  override getAccessToken(): string | undefined {
    return this.identity?.token;
  }

  /** The game waits so long to hear who plays. Whoever is named later enters the one that runs by then. */
  protected waitForPlayer(milliseconds: number, done: () => void): () => void {
    let isLate = false;
    const goOn = waitNoMore<unknown, [isNamed: boolean]>(milliseconds, (isNamed = false) => {
      isLate = !isNamed;
      done();
    });
    return () => {
      goOn(true);
      if (isLate) this.enterLate();
    };
  }

  protected enterLate(): void {
    mirvane.whenAllInitialized(() => {
      if (this.isLoggedIn()) SocialManager.onLogin();
    });
  }

  /** Most portals have signed the player in before, or never will. */
  override login(onSuccess = none, onFailure = none): void {
    if (this.isLoggedIn()) onSuccess();
    else onFailure();
  }

  /** Networks that tell of anybody override it. Without people there is an error, and its code. */
  protected loadUsers(
    _ids: readonly string[],
    _callback: (users?: SocialUser[], error?: unknown, code?: number) => void,
  ): void {}

  /** One person for an id, and a list for a list. */
  override aboutUser(id: string, callback: (user: SocialUser) => void, onFailure?: FailureCallback): void;
  override aboutUser(
    ids: readonly string[],
    callback: (users: SocialUser[]) => void,
    onFailure?: FailureCallback,
  ): void;
  override aboutUser(
    ids: string | readonly string[],
    callback: ((user: SocialUser) => void) | ((users: SocialUser[]) => void),
    onFailure?: FailureCallback,
  ): void {
    this.loadUsers(toArray<string>(ids), (users, error, code = CODE_CANCELLED) => {
      const found = typeof ids === 'string' ? users?.[0] : users;
      if (found) (callback as (found: SocialUser | SocialUser[]) => void)(found);
      else onFailure?.(code, error);
    });
  }

  /** Asks the kit for something that it answers once, whatever becomes of it. */
  protected ask<Result>(
    callback: Answer<Result> | undefined,
    question: (kit: Kit, answer: Answer<Result>) => void,
  ): void {
    const answer: Answer<Result> = once(callback ?? none);
    if (!this.kit) {
      answer(CODE_FAILED);
      return;
    }
    try {
      question(this.kit, answer);
    } catch (error) {
      throwAsync(error);
      answer(CODE_FAILED);
    }
  }

  /** A full-screen game would hide the portal's dialogue. */
  protected open(
    callback: ResultCallback | undefined,
    show: (kit: Kit, answer: ResultCallback) => void,
  ): void {
    mirvane.platform.exitFullscreen(() => this.ask(callback, show));
  }
}

/** For dialogues that only say whether the player has agreed. */
export function agreed(answer: ResultCallback, refusal: number): (isAgreed: unknown) => void {
  return (isAgreed) => answer(isAgreed === true ? CODE_SUCCEED : refusal);
}
