/*
 * Runs the game inside the OK network: it starts the portal's kit, fits the frame to the page and
 * handles joining the group. If the kit can't be loaded or started, FakeFAPI fills a missing one,
 * so the start goes on either way. Answers to dialogues come back through one page-wide callback,
 * which hands each to the listener stored under its method name. A listener therefore has to be in
 * the shared map before its dialogue is opened. Client calls take their own callbacks instead.
 */
import { host } from '../../../engine/host.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { loadSdk } from '../../../engine/util/page.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { mirvane } from '../../../mirvane.ts';
import { logEvent } from '../../logEvent.ts';
import { FakeFAPI } from '../FakeFAPI.ts';
import { KIT_URLS, type OkCallback, page } from '../kits.ts';
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/**
 * Compared strictly with the error code of an answer, so only the number matches and not the text
 * "102".
 */
const SESSION_EXPIRED = 102;
const PAGE_WIDTH = 760;
/**
 * Taken off the reported height before the window is sized: 900 becomes 825.
 */
const PAGE_MARGIN = 75;
const MIN_PAGE_HEIGHT = 600;
/**
 * Each delay counts from the same moment, not from the request before it, so the last request goes
 * out after 60 seconds and not after 95.
 */
const PAGE_INFO_DELAYS = ['0 seconds', '5 seconds', '10 seconds', '20 seconds', '60 seconds'];
const EVENT_LENGTH = 40;

interface OkGroups {
  groups?: { groupId: string }[];
}

/**
 * Reads a property from an answer of unknown shape; null, undefined and plain values give
 * undefined instead of throwing.
 */
function field(value: unknown, name: string): unknown {
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>)[name] : undefined;
}

/** The height of the portal's page, from the kit's answer or else from the game's own page. */
function innerHeight(data: unknown): number {
  try {
    const height = Number(field(JSON.parse(String(data)), 'innerHeight'));
    // A missing field turns into NaN, which fails this test just as zero and negative heights do,
    // and the page is measured instead.
    if (height > 0) return height;
  } catch {
    // The answer is no JSON: the page itself knows.
  }
  // A height of zero counts as unknown and falls through to the next source, with 800 as the last
  // resort.
  return window.innerHeight || document.body.clientHeight || 800;
}

/** OK in a browser. */
export class OKPlatform extends Platform {
  static override readonly source: 'web_ok' | 'mobile_ok' = 'web_ok';

  static readonly traits: Traits = {
    storagePrefix: '_OK',
    languages: ['en'],
    playerPrefix: 'ok_',
    pushes: 'server',
    minFrameSize: 150,
    server: 'page',
    files: 'server',
    canReload: true,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: true,
    canShare: true,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: true,
    hasAbout: false,
    likeButtons: 'ok',
    storeLinks: 'none',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 20 / 75,
    canLeaveStore: true,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'account',
    subscriptionOffers: '1 day',
    spellsOutPrices: false,
    lottery: 'ok',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    advertKits: [],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  /** One-shot answers of the kit's dialogues by method; payments, adverts and invitations add their own. */
  readonly listeners = new Map<string, (result: unknown, data: unknown) => void>();

  /**
   * Looked up at each use, because the real kit may appear on the page only after this object was
   * made.
   */
  protected get kit(): typeof FakeFAPI {
    return page.FAPI ?? FakeFAPI;
  }

  protected override init(done: () => void): void {
    const start = () => this.initFAPI(true, done);
    // A kit that is already on the page is used as it is; otherwise its script is loaded first,
    // and a failed load still leads to done.
    if (page.FAPI) start();
    else loadSdk(KIT_URLS.ok, { onSuccess: start, onFailure: () => this.initFAPI(false, done) });
  }

  initFAPI(loaded: boolean, done: () => void): void {
    // Both the success and the failure path receive this function, so the guard keeps done from
    // running twice if the kit reports both. The answer callback is installed before the size is
    // requested, or an early answer would find no receiver.
    const complete = once(() => {
      this.initApiCallback();
      this.updateSize();
      done();
    });
    if (loaded) this.onInitSuccess(complete);
    else this.onInitFailure(complete);
  }

  initApiCallback(): void {
    page.API_callback = (method, result, data) => {
      console.log(`Received ${method}`);
      const listener = this.listeners.get(method);
      // Removed before it is called, so a listener may register itself again under the same method
      // without being deleted afterwards. Answers without a listener are dropped.
      this.listeners.delete(method);
      listener?.(result, data);
    };
  }

  onInitSuccess(complete: () => void): void {
    const { api_server, apiconnection } = this.kit.Util.getRequestParameters();
    // A kit object without an init function is treated as a failed start.
    if (!page.FAPI?.init) this.onInitFailure(complete);
    else
      page.FAPI.init(api_server ?? '', apiconnection ?? '', complete, (error) =>
        this.onInitFailure(complete, error),
      );
  }

  onInitFailure(complete: () => void, reason?: unknown): void {
    // Fills the gap only when there is no kit at all; one that loaded but failed to start stays in
    // place. The game goes on before the event is logged.
    page.FAPI ??= FakeFAPI;
    complete();
    logEvent(reason === 'timeout' ? 'fakefb_by_timeout' : 'fakefb_by_script_error');
  }

  /** Asks the portal for room as high as its page allows; the first answer counts. */
  updateSize(): void {
    // All the requests below share this one listener. The first answer removes it, so later
    // answers change nothing.
    this.listeners.set('getPageInfo', (_result, data) => {
      // A page 650 high would leave 575 after the margin, so 600 is used.
      const height = Math.max(MIN_PAGE_HEIGHT, innerHeight(data) - PAGE_MARGIN);
      this.kit.UI.setWindowSize(PAGE_WIDTH, height);
    });
    for (const delay of PAGE_INFO_DELAYS)
      host.setTimeout(() => this.kit.UI.getPageInfo(), parseInterval(delay));
  }

  /** Wraps the callback of a kit call: an expired sign-in starts the kit anew. */
  createFAPICallback(callback: OkCallback): OkCallback {
    // The caller still gets the expired answer after the restart has begun. The failed call is not
    // repeated here, so the caller has to cope with the error.
    return (status, result, data) => {
      // The kit's parameters hold the session key, so the report names only the event.
      if (field(data, 'error_code') === SESSION_EXPIRED)
        this.initFAPI(true, () => throwAsync('OK init after session expired'));
      callback(status, result, data);
    };
  }

  isInGroup(callback: (isMember: boolean) => void): void {
    this.kit.Client.call({ method: 'group.getUserGroupsV2' }, (status, result) => {
      // A null result or one without groups becomes an empty list, so a failed call answers "not a
      // member".
      const groups = (result as OkGroups | null)?.groups ?? [];
      callback(status === 'ok' && groups.some(({ groupId }) => groupId === mirvane.config.groupId));
    });
  }

  isMessagesAllowed(callback: (isAllowed: boolean) => void): void {
    this.kit.Client.call(
      { method: 'group.isMessagesAllowed', gid: mirvane.config.groupId },
      (status, result) => callback(status === 'ok' && Boolean(field(result, 'allowed'))),
    );
  }

  /**
   * Joining is offered to players outside the group and to members who haven't allowed messages.
   * Only a member with messages allowed gets false.
   */
  canJoinGroup(callback: (canJoin: boolean) => void): void {
    this.isInGroup((isMember) => {
      if (isMember) this.isMessagesAllowed((isAllowed) => callback(!isAllowed));
      else callback(true);
    });
  }

  override joinGroup(): void {
    this.canJoinGroup((canJoin) => {
      if (!canJoin) return;
      // The prefix takes 14 of the 40 characters, which leaves 26 for the portal's answer; the
      // rest is cut off.
      this.listeners.set('joinGroup', (_result, data) =>
        logEvent(`ok_join_group_${data}`.slice(0, EVENT_LENGTH)),
      );
      this.kit.UI.joinGroup(mirvane.config.groupId ?? '', true);
    });
  }
}
