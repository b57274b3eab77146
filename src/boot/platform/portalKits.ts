/** What the kits of networks and portals offer, as far as the game calls them. Their answers are data of unknown form. */

type Answer = (answer?: unknown) => void;

/** Of VK, for browsers. */
export interface VkKit {
  /**
   * Success and failure have callbacks of their own, so a caller that must go on in either case
   * has to pass both.
   */
  init(onSuccess: () => void, onFailure: () => void, version: string): void;
  /**
   * Returns nothing. What the player does in a dialogue opened this way is heard through
   * `addCallback`, so listen before calling.
   */
  callMethod(method: string, ...parameters: unknown[]): void;
  addCallback(event: string, callback: (data?: unknown) => void): void;
  api(method: string, parameters: object, callback: Answer): void;
}

/**
 * As each listener hears all answers, it must look at `detail.type` first and pass over what is
 * not its own.
 */
export type BridgeListener = (event: { detail: { type: string; data?: unknown } }) => void;

/** Of VK, for its apps. What it is asked, it answers to all its listeners. */
export interface VkBridge {
  isWebView?: unknown;
  /**
   * The promise can be rejected, so a caller has to handle that as well as the answer.
   */
  send(method: string, parameters: object): Promise<Record<string, unknown>>;
  subscribe(listener: BridgeListener): void;
  /**
   * Needs the very function that was given to `subscribe`; a new closure with the same body
   * removes nothing.
   */
  unsubscribe(listener: BridgeListener): void;
}

/** Of My.Mail.Ru. */
export interface MailRuKit {
  /**
   * Parts of the kit are loaded on demand, so what belongs to a part may be used only from
   * `onLoaded` on.
   */
  loader: { require(part: string, onLoaded: () => void): void };
  /**
   * Takes one of the event values from `app.events` or `common.events`. Those are optional, so
   * check that the value is there before listening.
   */
  events: { listen(event: unknown, callback: Answer): void };
  app: {
    init(privateKey: string): void;
    friends: { invite(data: object): void; request(data: object): void };
    payments?: { showDialog(order: object): void };
    /**
     * `hash.read` returns nothing; the hash arrives through the `readHash` event, so the listener
     * has to be set first.
     */
    utils: { setHeight(height: number): void; hash: { read(): void } };
    events: {
      paymentDialogStatus?: unknown;
      incomingPayment?: unknown;
      friendsInvitation?: unknown;
      friendsRequest?: unknown;
      readHash?: unknown;
    };
  };
  common: {
    stream: { post(data: object): void };
    friends: {
      getAppUsers(callback: Answer, isExtended: boolean): void;
      getExtended(callback: Answer): void;
    };
    users: { getInfo(callback: Answer, ids: string | readonly string[]): void };
    events: { streamPublish?: unknown };
  };
  utils?: { sign(request: object): object; apiOverJSONP(address: string, request: object): void };
  /** What the portal answers with its header and footer. */
  callhf?: Answer;
}

/**
 * Ask `hadError` before `getData`: an answer that failed need not carry usable data.
 */
interface Reply {
  hadError(): boolean;
  getData(): unknown;
}

export interface OpenSocialPerson {
  getId(): string;
  getDisplayName(): string;
  getField(name: string): unknown;
}

/** The names of fields, by what they mean. */
interface Fields {
  /**
   * Keys for the `fields` objects below are looked up here by meaning, for instance `Field[name]`.
   * The type promises a string for any name, so a misspelt one passes the compiler and gives
   * undefined.
   */
  Field: Record<string, string>;
}

/** The container around games of Mobage. */
export interface OpenSocial {
  BillingItem?: Fields;
  Payment?: Fields;
  newBillingItem?(fields: object): unknown;
  newPayment?(fields: object): unknown;
  requestPayment?(payment: unknown, callback: (reply: Reply) => void): void;
  /**
   * Several requests go out together: each is added under a key, `send` fetches them, and `get`
   * with the same key returns its reply. Both the whole response and each reply have their own
   * `hadError`.
   */
  newDataRequest(): {
    add(request: unknown, key: string): void;
    send(callback: (response: { hadError(): boolean; get(key: string): Reply }) => void): void;
    newFetchPersonRequest(id: string): unknown;
    newFetchPeopleRequest(ids: unknown, options: object): unknown;
  };
  newIdSpec(group: { userId: string; groupId: string }): unknown;
  newMessage(body: string, fields: object): unknown;
  newActivity(fields: object): unknown;
  newMediaItem(type: string, url: string, fields: object): unknown;
  requestShareApp(people: string, message: unknown, callback: (reply: Reply) => void): void;
  requestSendMessage(people: string, message: unknown, callback: (reply: Reply) => void): void;
  /**
   * Unlike the two requests above it, this one tells its callback nothing, so success cannot be
   * read from it.
   */
  requestCreateActivity(activity: unknown, priority: string, callback?: () => void): void;
}

/** Mobage on phones. */
export interface MobageKit {
  bank?: { clearPaymentBacklog(transactionId: string): void };
  init(client: { clientId: string; redirectUri: string }): void;
  /**
   * Both calls share one form: a request object and a callback that gets the error first.
   */
  oauth: Record<'connect' | 'getConnectedStatus', (request: object, callback: MobageAnswer) => void>;
  api: { people: { get(request: object, callback: MobageAnswer): void } };
  ui: {
    open(dialogue: string, options: object, callback: MobageAnswer): void;
    show(page: string, options?: object): void;
  };
}
/**
 * The error comes first, and `result` may be missing, so test the error before reading the result.
 */
export type MobageAnswer = (error: unknown, result?: unknown) => void;

export interface PlingaKit {
  init(onReady: () => void): void;
  setAllowFullscreen(): void;
  getOwner(): unknown;
  getUsers(ids: readonly string[]): unknown;
  getFriends(): unknown;
  invite(message?: string): void;
  post(data: object, callback: Answer): void;
  /**
   * Optional, unlike the rest of the kit: check for it before offering a purchase.
   */
  purchasePackage?(product: string, callback: Answer): void;
}

export interface KongregateKit {
  mtx?: { purchaseItemsRemote(product: string, callback: Answer): void };
  services: {
    isGuest(): boolean;
    /**
     * May be a number or a string, so turn it into a string before comparing it with other ids.
     */
    getUserId(): number | string;
    getGameAuthToken(): string;
    showRegistrationBox(): void;
    showInvitationBox(data: object): void;
    showFeedPostBox(data: object, callback: Answer): void;
  };
}

export interface FotoStranaKit {
  /**
   * Reports only failure. There is no callback for success, so nobody can wait for one here.
   */
  init(onError: () => void): void;
  event(name: string, callback: Answer, data?: object): void;
  api(method: string, parameters: object, callback: Answer): void;
}

export interface YandexPlayer {
  getMode(): string;
  getUniqueID(): string;
  getName(): string;
  getPhoto(size: string): string;
  /**
   * Optional in the type, so code that sends it to a server has to cope with undefined.
   */
  signature?: string;
}

export interface YandexPayment {
  purchaseToken: string;
  signature: string;
  developerPayload?: string;
}

/**
 * `purchase` gives a token that `consumePurchase` takes back. A purchase not yet consumed is still
 * listed by `getPurchases`, so one that was interrupted can be completed at a later start.
 */
export interface YandexStore {
  getCatalog(): Promise<{ id: string; priceValue: string }[]>;
  purchase(order: { id: string; developerPayload: string }): Promise<YandexPayment>;
  getPurchases(): Promise<YandexPayment[]>;
  consumePurchase(token: string): Promise<void>;
}

export interface YandexKit {
  getPayments?(options: { signed: boolean }): Promise<YandexStore>;
  environment: { i18n?: { lang: string } };
  getPlayer(options: { signed: boolean }): Promise<YandexPlayer>;
  auth: { openAuthDialog(): Promise<unknown> };
  notifications?: { allow?(): void };
  feedback: {
    /**
     * To be asked before `requestReview`, whose answer tells by `feedbackSent` whether the player
     * really sent something.
     */
    canReview(): Promise<{ value: boolean }>;
    requestReview(): Promise<{ feedbackSent: boolean }>;
  };
  /**
   * Both calls return nothing; the end of an advert or its failure is known only through
   * `callbacks`.
   */
  adv: Record<'showRewardedVideo' | 'showFullscreenAdv', (options: { callbacks: object }) => void>;
}

type IsDone = (isDone: boolean) => void;

/**
 * The global names that the scripts of the portals set, so they must keep this exact spelling.
 * Each is optional, since a page carries at most those of its own portal and a script may fail to
 * load.
 */
export interface PortalObjects {
  VK?: VkKit;
  vkBridge?: VkBridge;
  mailru?: MailRuKit;
  opensocial?: OpenSocial;
  gadgets?: { window: { adjustHeight(height: number): void } };
  mbga?: {
    BillingItem?: Fields;
    newCreateDiary(title: string, text: string, items: readonly unknown[]): unknown;
    requestCreateDiary(diary: unknown, callback: (reply: Reply) => void): void;
  };
  mobage?: MobageKit;
  easyXDM?: { DomHelper: { requiresJSON(address: string): void } };
  plingaRpc?: PlingaKit;
  /**
   * `getAPI` is of use only after `loadAPI` has called back.
   */
  kongregateAPI?: { loadAPI(onLoaded: () => void): void; getAPI(): KongregateKit };
  kongregate?: KongregateKit;
  /**
   * This is the class, to be built with `new`; `FSClient` holds a ready kit of the same form.
   */
  fsapi?: new (appId: string, privateKey: string) => FotoStranaKit;
  FSClient?: FotoStranaKit;
  YaGames?: { init(): Promise<YandexKit> };
  ysdk?: YandexKit;
  draugiemWindowOpen?: (link: string, width: number, height: number, onClose: () => void) => void;
  draugiemSendInvite?: (message: string, text: string, callback: IsDone) => void;
  draugiemSendMessage?: (id: string, title: string, text: string, callback: IsDone) => void;
  draugiemSay?: (title: string, link: string, linkText: string, text: string, callback: IsDone) => void;
  draugiem_callback_url?: string;
  draugiem_domain?: string;
}
