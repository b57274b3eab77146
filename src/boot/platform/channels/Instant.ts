/*
 * Connects the game to the Facebook Instant Games kit. Start-up loads the kit if the page lacks
 * it, initialises it, waits for the loader scene, starts the game and then waits a limited time
 * for a player id; a failure on the way is printed and the game goes on. Shortcut and page-follow
 * offers run later through the same kit, and marks in the data loader keep them from being
 * repeated once accepted.
 */
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { loadSdk } from '../../../engine/util/page.ts';
import { mirvane } from '../../../mirvane.ts';
import { logEvent } from '../../logEvent.ts';
import { type InstantKit, KIT_URLS, page } from '../kits.ts';
import { Platform } from '../Platform.ts';
import { countPendingRequests } from '../pendingRequests.ts';
import type { Traits } from '../Traits.ts';

/**
 * Milliseconds between two looks at the player's id; at ten looks a second, the limit below allows
 * about 300.
 */
const PLAYER_POLL = 100;
const PLAYER_LIMIT = parseInterval('30 seconds');
/**
 * Order matters, since the first field with a value wins. Entry data with a campaign id and an ad
 * id but no 'channel' gives the campaign id.
 */
const CHANNEL_FIELDS = [
  'channel',
  'fb_instant_game_campaign_id',
  'fb_instant_game_adset_id',
  'fb_instant_game_ad_id',
];

/** Facebook Instant Games. */
export class Instant extends Platform {
  static override readonly source = 'instant';

  static readonly traits: Traits = {
    storagePrefix: '',
    languages: ['en'],
    playerPrefix: 'in_',
    pushes: 'server',
    minFrameSize: 150,
    server: 'deployment',
    files: 'package',
    canReload: true,
    pageHeight: 'window',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: true,
    canShare: true,
    isForPassersBy: false,
    helpDesk: 'early',
    hasCommunity: false,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'none',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 1,
    canLeaveStore: true,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'small',
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'own',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    advertKits: [],
    tellsAdvertEnd: true,
    rewardsLeftAdverts: true,
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  /** Names that the kit gives its own platforms. */
  static readonly PLATFORM_WEB = 'WEB';
  static readonly PLATFORM_MOBILE_WEB = 'MOBILE_WEB';
  static readonly PLATFORMS_IOS = ['IOS', 'IOS_IAB'];
  static readonly PLATFORM_ANDROID = 'ANDROID';

  /**
   * Calls done after a failure too, so a missing or broken kit does not block the game.
   */
  protected override init(done: () => void): void {
    const failed = (error: unknown) => {
      console.log('Instant Games kit failed', error);
      done();
    };
    // The kit is looked for again here, because a script that loaded well may still have left no
    // FBInstant on the page.
    const start = () => {
      if (page.FBInstant) this.startGame(page.FBInstant, done).catch(failed);
      else failed('no kit');
    };
    if (page.FBInstant) start();
    else loadSdk(KIT_URLS.instant, { onSuccess: start, onFailure: () => failed('not loaded') });
  }

  /**
   * The order is fixed: the kit must be initialised before its game can start, and startGameAsync
   * takes away the kit's own loading view, so the loader scene has to be ready by then.
   */
  private async startGame(kit: InstantKit, done: () => void): Promise<void> {
    await kit.initializeAsync();
    await new Promise<void>((loaded) => mirvane.loaderScene.whenLoaded(loaded));
    await kit.startGameAsync();
    const start = host.now();
    // The id may still be empty after the start. The loop ends as soon as there is one, or when
    // the limit has passed, and then the game goes on without it.
    while (!kit.player.getID() && host.now() - start < PLAYER_LIMIT)
      await new Promise<void>((next) => host.setTimeout(next, PLAYER_POLL));
    this.reportStart(kit);
    done();
  }

  /**
   * Runs before done, so the platform is in the config by the time the game continues;
   * canAskFriends reads it from there.
   */
  private reportStart(kit: InstantKit): void {
    const platform = kit.getPlatform();
    mirvane.config.platform = platform ?? undefined;
    console.log('Request entrypoint');
    // Not awaited: the entry point is only logged, so a slow or failed answer does not delay the
    // start.
    kit.getEntryPointAsync().then(
      (entryPoint) => {
        logEvent(`instant_epoint-${entryPoint || 'empty'}`);
        if (mirvane.config.debugMode)
          host.setTimeout(() => mirvane.notification.create(`Instant entrypoint: ${entryPoint}`), 2000);
      },
      (error) => console.log('No entry point', error),
    );
    logEvent(`instant_locale-${kit.getLocale() || 'empty'}`);
    logEvent(`instant_platform-${platform || 'empty'}`);
  }

  /**
   * Only the kit's desktop web platform is refused; an unset platform counts as able to ask.
   */
  override canAskFriends(): boolean {
    return mirvane.config.platform !== Instant.PLATFORM_WEB;
  }

  /**
   * The other game receives this game's name as 'channel', the first field that calcChannel looks
   * for in entry data.
   */
  override async switchGame(link: string): Promise<void> {
    await page.FBInstant?.switchGameAsync(link, { channel: mirvane.config.name });
  }

  override showLoading(percent: number): void {
    page.FBInstant?.setLoadingProgress?.(percent);
  }

  /**
   * Tells only whether a shortcut was already made. Whether the kit allows one is asked later, in
   * offerShortcut.
   */
  override canCreateShortcut(): boolean {
    const { dataLoader } = mirvane;
    return !dataLoader.load(dataLoader.types.SHORTCUT_CREATED);
  }

  /**
   * A refusal by the player rejects the promise. It is swallowed here, and since no mark was saved
   * the shortcut can be offered again.
   */
  override createShortcut(): void {
    this.offerShortcut().catch(() => {});
  }

  /**
   * Two kit calls in a row: may a shortcut be made, and then make it. The first log counts offers
   * and the second counts successes; the mark is saved only after the second.
   */
  private async offerShortcut(): Promise<void> {
    const kit = page.FBInstant;
    if (!kit || !(await countPendingRequests(kit.canCreateShortcutAsync()))) return;
    logEvent('instant_shortcut_show');
    await countPendingRequests(kit.createShortcutAsync());
    logEvent('instant_shortcut');
    mirvane.dataLoader.save(mirvane.dataLoader.types.SHORTCUT_CREATED, 1);
  }

  /**
   * Does nothing without the kit or once the page has been followed. The mark is saved on success
   * alone, so a player who declines may be asked again.
   */
  override joinGroup(): void {
    const { dataLoader } = mirvane;
    if (!page.FBInstant || dataLoader.load(dataLoader.types.FOLLOW_PAGE_SHOWED)) return;
    const { community } = page.FBInstant;
    // Takes the request's name and returns the handler for its error, so both catches below share
    // the code but print different names.
    const failed = (request: string) => (error: { code?: string; message?: string }) => {
      logEvent('instant_page_error');
      console.log(request, error.code, error.message);
    };
    countPendingRequests(community.canFollowOfficialPageAsync())
      .then((canFollow) => {
        if (!canFollow) return undefined;
        logEvent('instant_page_show');
        // This inner chain catches its own error, so the outer catch does not report a failed
        // follow a second time under the wrong name.
        return countPendingRequests(community.followOfficialPageAsync())
          .then(() => {
            logEvent('instant_page');
            dataLoader.save(dataLoader.types.FOLLOW_PAGE_SHOWED, 1);
          })
          .catch(failed('followOfficialPageAsync'));
      })
      .catch(failed('canFollowOfficialPageAsync'));
  }

  /** The kit knows it only after its start. */
  override calcChannel(): string {
    // The empty string is returned at once, and the real channel reaches the user later through
    // setChannel. Empty fields are skipped, and if none has a value the user's channel is left
    // alone.
    this.whenInitialized('calcChannel', () => {
      const data = page.FBInstant?.getEntryPointData() ?? {};
      const channel = CHANNEL_FIELDS.map((name) => data[name]).find(Boolean);
      if (channel) mirvane.user.setChannel(channel);
    });
    return '';
  }

  override isFullscreenAvailable(): boolean {
    return false;
  }
}
