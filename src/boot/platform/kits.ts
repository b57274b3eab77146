import type { PortalObjects } from './portalKits.ts';

/**
 * What the page and the app around it offer to the game, as far as the platforms call it. All of it comes from
 * outside and may be missing.
 */

/** Receives a status, the result and further data. */
export type OkCallback = (status: string, result: unknown, data?: unknown) => void;

/** The kit of the OK network. */
export interface OkKit {
  init?(server: string, connection: string, onSuccess: () => void, onFailure: (error: unknown) => void): void;
  UI: {
    getPageInfo(): void;
    showInvite(text: string, parameters?: string): void;
    showNotification(text: string, parameters?: string, to?: string): void;
    postMediatopic(attachment: unknown, isStatus?: boolean): void;
    setWindowSize(width: number, height: number): void;
    showPayment(...details: unknown[]): void;
    joinGroup(group: string, withMessages: boolean): void;
    loadAd?(): void;
    showLoadedAd?(): void;
    showAd?(): void;
    isNativeAdsSupported?(): boolean;
  };
  invokeUIMethod(method: string, ...parameters: unknown[]): void;
  Util: { getRequestParameters(): Record<string, string | undefined> };
  Client: { call(parameters: Record<string, unknown>, callback: OkCallback): void };
}

export interface FacebookSession {
  userID: string;
  accessToken: string;
  /** With commas between them. */
  grantedScopes?: string;
}

/** Facebook's answer; each call has some of the fields, and a player who closes a dialogue sends none. */
export interface FacebookReply extends Record<string, unknown> {
  status?: string;
  authResponse?: FacebookSession;
  post_id?: string;
  success?: boolean;
  error?: { code?: number; message?: string };
  error_code?: number;
  error_message?: string;
  error_msg?: string;
}

type FacebookCallback = (reply?: FacebookReply) => void;

/** Facebook's kit for web pages. */
export interface FacebookKit {
  init(settings: object): void;
  getLoginStatus(callback: FacebookCallback): void;
  login(callback: FacebookCallback, options: object): void;
  logout(callback: FacebookCallback): void;
  ui(question: object, callback: FacebookCallback): void;
  api(path: string, method: string, parameters: object, callback: FacebookCallback): void;
  AppEvents?: {
    logEvent(name: string, value: number | null, parameters: object | null): void;
    activateApp(): void;
    logPurchase(amount: number, currency: string, parameters?: object): void;
  };
  /** Looks for the kit's own elements in the page. */
  XFBML?: { parse(element: HTMLElement): void };
}

export interface InstantAdvert {
  loadAsync(): Promise<void>;
  showAsync(): Promise<void>;
}

export interface InstantPerson {
  getID(): string | null;
  getName(): string | null;
  getPhoto(): string | null;
}

export interface InstantPayment {
  productID: string;
  paymentID: string;
  purchaseToken: string;
  signedRequest: string;
}

export interface InstantStore {
  onReady(callback: () => void): void;
  getCatalogAsync(): Promise<{ productID: string; price: string }[]>;
  getSubscribableCatalogAsync(): Promise<{ productID: string; price: string }[]>;
  purchaseAsync(order: { productID: string }): Promise<InstantPayment>;
  purchaseSubscriptionAsync(productID: string): Promise<InstantPayment>;
  consumePurchaseAsync(token: string): Promise<void>;
  getPurchasesAsync(): Promise<InstantPayment[]>;
  getSubscriptionsAsync(): Promise<unknown[]>;
}

export interface InstantKit {
  payments?: InstantStore;
  getSupportedAPIs?(): string[];
  getRewardedVideoAsync?(slot: string): Promise<InstantAdvert>;
  getInterstitialAdAsync?(slot: string): Promise<InstantAdvert>;
  initializeAsync(): Promise<void>;
  setLoadingProgress?(percent: number): void;
  startGameAsync(): Promise<void>;
  player: InstantPerson & {
    getConnectedPlayersAsync(): Promise<InstantPerson[]>;
    canSubscribeBotAsync(): Promise<boolean>;
    subscribeBotAsync(): Promise<void>;
  };
  context: { createAsync(id: string): Promise<void> };
  inviteAsync(invitation: object): Promise<void>;
  updateAsync(update: object): Promise<void>;
  shareAsync(post: object): Promise<void>;
  logEvent(name: string, value: number, parameters?: object): void;
  getPlatform(): string | null;
  getLocale(): string | null;
  getEntryPointAsync(): Promise<string | null>;
  getEntryPointData(): Record<string, string | undefined> | null;
  canCreateShortcutAsync(): Promise<boolean>;
  createShortcutAsync(): Promise<void>;
  switchGameAsync(appId: string, data?: Record<string, string>): Promise<void>;
  community: {
    canFollowOfficialPageAsync(): Promise<boolean>;
    followOfficialPageAsync(): Promise<void>;
  };
}

/** Adverts of the app around the game. It answers later, through the page's `advertAnswers`. */
export interface AdvertPlugin {
  code?: string;
  init(slot?: number): void;
  cache(type: string): void;
  show(type: string): void;
}

export interface AdvertAnswers {
  onInit(): void;
  onAdLoaded(type: string): void;
  onAdFailedToLoad(type: string): void;
  onAdOpened(): void;
  /** The player has earned what was promised. */
  onReward(): void;
  onAdClosed(type: string): void;
  onAdLeftApplication(): void;
  /** What the view has brought. */
  onPaidEvent(value: number): void;
}

export type PurchaseKind = 'consumable' | 'subscription';

/**
 * The store of the app around the game. It answers later, through the page's `purchaseAnswers`; texts go both ways as
 * parts of addresses do, and records as JSON in them.
 */
export interface PurchasesPlugin {
  init?(): void;
  refresh?(kind: PurchaseKind): void;
  hasProductByName(name: string): boolean;
  purchase(name: string): void;
  /** One purchase that was paid for and not consumed, at once; Apple's apps answer later. */
  restore?(): string | undefined;
  consumePurchase?(orderId: string): void;
  /** At once. */
  getSubscriptionsTokens?(): string;
}

export interface PurchaseAnswers {
  onInitialized(success: boolean, error?: string): void;
  onProductRequestSuccess(kind: PurchaseKind, products: string): void;
  onProductRequestFailure(kind: PurchaseKind, error: string, message?: string): void;
  /** The code is "success", "pending", "cancel" or "failure". */
  onPurchaseResult(code: string, purchase?: string, error?: string): void;
  /** Of Apple's apps alone. */
  onRestoreSuccess?(purchases: string): void;
  onRestoreFailure?(error: string): void;
}

/** The sign-in of an Android app. It answers later, through the page's `socialAnswers`. */
export interface AndroidSocialPlugin {
  init?(): void;
  /** Looks again whether the player is still signed in. */
  refresh?(): void;
  isLoggedIn?(): boolean;
  getUserID?(): string;
  getAccessToken?(): string;
  login?(): void;
  /** A person as JSON, written as parts of addresses are. */
  aboutMe?(): string;
}

/** Facebook in an app. It answers later, through the page's `socialAnswers`. */
export interface FacebookPlugin {
  init?(): void;
  /** The permissions have commas between them. */
  login?(permissions: string): void;
  logout?(): void;
  /** Takes JSON. */
  dialog?(info: string): void;
  /** The parameters are JSON; the answer comes under the tag. */
  api?(path: string, method: string, parameters: string, tag: string): void;
  /** The ids are JSON. */
  inviteFriendsWithInviteIds?(ids: string | null, title: string, message: string): void;
  logPurchase?(amount: number, currency: string): void;
  enableDebug?(enable: boolean): void;
  /** Takes JSON. */
  logEventsBatch?(events: string): void;
}

/** Texts are written as parts of addresses are, and records are JSON in them. */
export interface SocialAnswers {
  onInit(details?: string): void;
  onLogin(code: number, details?: string): void;
  /** Of Facebook alone. */
  onShared?(code: number): void;
  onApi?(tag: string, response: string): void;
  onRequest?(code: number): void;
}

/** What apps for phones tell and answer besides. */
export interface AppAnswers {
  /** The parameters of the link that led to the store, written as parts of addresses are. */
  onInstallReferrerReceived(referrer: string): void;
  /** What the player of an Apple device has allowed. */
  logAppTrackingStatus(status: number): void;
  onRequestReview(result: unknown): void;
  onInviteFriends(result: unknown): void;
}

interface PageObjects extends PortalObjects {
  FB?: FacebookKit;
  /** Called by Facebook's kit once it is there. */
  fbAsyncInit?: () => void;
  FAPI?: OkKit;
  /** Answers of the OK kit to calls of its user interface. */
  API_callback?: (method: string, result: unknown, data: unknown) => void;
  FBInstant?: InstantKit;
  GD_OPTIONS?: { gameId: string; onEvent(event: { name: string; message?: string }): void };
  gdsdk?: { preloadAd(type: string): Promise<unknown>; showAd(type: string): Promise<unknown> };
  /** The Mygames desktop client, and the page around the game in it. */
  electronApi?: { showPayment(url: string): void };
  mygamesClient?: { showReview(gameId: string | undefined): void };
  /** The adverts of the Plinga portal. */
  plingaAds?: Record<'showRewarded' | 'show', (onSuccess: () => void, onFailure: () => void) => void>;
  adsbygoogle?: object[];
  /** Called by the Plinga portal. */
  plingaPause?: () => void;
  plingaResume?: () => void;
  ReviewPlugin?: { requestReview(): void };
  appAnswers?: AppAnswers;
  MessagesPlugin?: { sendMessageAllVariants(message: string): void };
  /** The Android apps take the list as JSON text. */
  AudioPlugin?: { sendBatch(batch: unknown): void };
  WebViewAdsPlugin?: AdvertPlugin;
  MyTargetPlugin?: AdvertPlugin;
  AdMobPlugin?: AdvertPlugin;
  advertAnswers?: AdvertAnswers;
  PurchasesPlugin?: PurchasesPlugin;
  purchaseAnswers?: PurchaseAnswers;
  /** Both answer with what went wrong. */
  LocalPushesPlugin?: {
    scheduleNotification?(title: string, text: string, delay: number, code: number): string | undefined;
    cancelNotification?(code: number): string | undefined;
  };
  FacebookPlugin?: FacebookPlugin;
  AndroidSocialPlugin?: AndroidSocialPlugin;
  socialAnswers?: SocialAnswers;
  /** The apps for Apple's systems begin the game through it. */
  webViewData?: { onInit(storage: string, device: string): void };
  /** The Windows app speaks through it. */
  MicrosoftHandler?: (message: string) => void;
  AdverstingPlugin?: { getInstallReferrer?(): void; getIdfa?(): string };
  /** Measures advertising. */
  AdjustPlugin?: {
    init(token: string, environment: string, logLevel: string): void;
    logEvent(token: string, amount?: number, currency?: string): void;
    logPurchase(token: string, orderId: string, amount: number, currency: string): void;
  };
  /** Takes JSON. */
  FirebasePlugin?: { sendBatch?(calls: string): void };
  firebase?: {
    initializeApp(settings: object): void;
    analytics?(): { logEvent(name: string, parameters: object): void };
  };
  /** The widgets of the OK network. */
  OK?: {
    CONNECT?: Record<
      'insertGroupWidget' | 'insertShareWidget',
      (place: string, subject: string, look: string) => void
    >;
  };
  webkit?: { messageHandlers?: Record<string, { postMessage(text: string): void } | undefined> };
  chrome?: { webview?: { postMessage(text: string): void } };
}

export const page = globalThis as unknown as PageObjects;

export const KIT_URLS = {
  ok: 'https://api.ok.ru/js/fapi5.js',
  okConnect: 'https://connect.ok.ru/connect.js',
  facebook: 'https://connect.facebook.net/en_US/sdk.js',
  gamingGraph: 'https://graph.fb.gg/',
  instant: 'https://connect.facebook.net/en_US/fbinstant.7.1.js',
  vkBridge: 'https://unpkg.com/@vkontakte/vk-bridge@2.15.2/dist/browser.min.js',
  adBreaks: 'https://pagead2.googlesyndication.com/pagead/js/adsbygoogle.js',
  gameDistribution: 'https://html5.api.gamedistribution.com/main.min.js',
};
