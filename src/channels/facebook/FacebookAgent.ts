import type { FacebookKit, FacebookReply, FacebookSession } from '../../boot/platform/kits.ts';
import { CODE_FAILED, CODE_SUCCEED } from '../../features/social/Social.ts';
import { mirvane } from '../../mirvane.ts';

export type GraphMethod = 'get' | 'post' | 'delete';
/** Called once, with 0 or the code of the error. */
export type AgentCallback = (code: number, answer: Readonly<Record<string, unknown>>) => void;

/** What a dialogue shows; some of it has several names. */
export interface DialogInfo {
  dialog: string;
  [name: string]: unknown;
}

/** What the shop buys with Facebook's own payments. */
export interface PayInfo {
  product: string;
  type?: 'subscription';
  action?: string;
  subscription_id?: string;
}

const DIALOG_METHODS: Partial<Record<string, string>> = {
  shareLink: 'share',
  feedDialog: 'share',
  messageLink: 'send',
  shareOpenGraph: 'share_open_graph',
};
const SUBSCRIPTION_ACTIONS = ['cancel_subscription', 'reactivate_subscription', 'change_subscription'];

function none(): void {}

function refuse(callback: AgentCallback, reply: FacebookReply | undefined, message?: string): void {
  const { error, error_code, error_message, error_msg } = reply ?? {};
  const text = message ?? error?.message ?? error_message ?? error_msg ?? 'Unknown error';
  callback(error?.code ?? error_code ?? CODE_FAILED, { error_message: text });
}

/** Asks Facebook's kit for web pages, and says everything in one way. */
export class FacebookAgent {
  private session: FacebookSession | undefined;
  readonly canvas = { pay: (info: PayInfo, callback?: AgentCallback) => this.pay(info, callback) };

  constructor(private readonly kit: FacebookKit) {}

  /** Calls back when the kit knows whether the player has signed in. */
  start(settings: object, onKnown: () => void): void {
    this.kit.init(settings);
    this.kit.getLoginStatus((reply) => {
      this.session = reply?.status === 'connected' ? reply.authResponse : undefined;
      onKnown();
    });
  }

  // ---- the player

  isLoggedIn(): boolean {
    return this.session !== undefined;
  }

  getUserID(): string | undefined {
    return this.session?.userID;
  }

  getAccessToken(): string | undefined {
    return this.session?.accessToken;
  }

  /** The scope names permissions, with commas between them. */
  login(scope: string, callback: AgentCallback = none): void {
    const display = mirvane.social.loginPopup ? { display: 'popup' } : {};
    this.kit.login(
      (reply) => {
        if (!reply?.authResponse) {
          refuse(callback, reply);
          return;
        }
        this.session = reply.authResponse;
        const { accessToken, grantedScopes = '' } = this.session;
        callback(CODE_SUCCEED, { accessToken, permissions: grantedScopes.split(',') });
      },
      { scope, return_scopes: true, ...display },
    );
  }

  logout(callback: AgentCallback = none): void {
    this.kit.logout((reply) => {
      if (!reply?.authResponse) {
        refuse(callback, reply);
        return;
      }
      this.session = undefined;
      callback(CODE_SUCCEED, { isLoggedIn: false });
    });
  }

  /** The player is asked for more than he has shared so far. */
  requestPermissions(permissions: readonly string[], callback?: AgentCallback): void {
    this.login(permissions.join(','), callback);
  }

  /** What he has agreed to. */
  getPermissionList(callback: AgentCallback): void {
    this.api('/me/permissions', 'get', {}, (code, answer) => {
      const { data } = answer;
      if (!Array.isArray(data)) {
        callback(code || CODE_FAILED, answer);
        return;
      }
      const granted = data.filter(({ status }) => status === 'granted');
      callback(CODE_SUCCEED, { permissions: granted.map(({ permission }) => permission) });
    });
  }

  // ---- what Facebook counts

  /** The value can be left out. */
  logEvent(name: string, value?: number | object, parameters?: object): void {
    if (!name) return;
    const isValue = typeof value === 'number';
    this.kit.AppEvents?.logEvent(
      name,
      isValue ? value : null,
      parameters ?? (isValue ? null : (value ?? null)),
    );
  }

  activateApp(): void {
    this.kit.AppEvents?.activateApp();
  }

  logPurchase(amount: number, currency: string, parameters?: object): void {
    this.kit.AppEvents?.logPurchase(amount, currency, parameters);
  }

  // ---- dialogues

  dialog(info: DialogInfo, callback: AgentCallback = none): void {
    const { dialog } = info;
    const method = DIALOG_METHODS[dialog];
    if (!method) {
      refuse(callback, undefined, `The requested dialog: ${dialog} can not be presented on Web`);
      return;
    }
    this.kit.ui({ method, ...describe(info, method) }, (reply) => {
      const { post_id = '', success, error_code } = reply ?? {};
      if (post_id || success) callback(CODE_SUCCEED, { didComplete: true, post_id });
      else if (!reply || error_code) refuse(callback, reply);
      else callback(CODE_SUCCEED, reply);
    });
  }

  /** A link with a line of text, without what dialogues say besides. */
  share({ caption, link: href }: { caption: string; link: string }, callback: AgentCallback = none): void {
    this.kit.ui({ method: 'share', caption, href }, (reply) => {
      if (reply?.post_id) callback(CODE_SUCCEED, { didComplete: true, post_id: reply.post_id });
      else refuse(callback, reply);
    });
  }

  appRequest(info: object, callback: AgentCallback = none): void {
    this.ask({ ...info, method: 'apprequests' }, callback);
  }

  private pay({ product, type, action, subscription_id }: PayInfo, callback: AgentCallback = none): void {
    const isChange = SUBSCRIPTION_ACTIONS.includes(action ?? '');
    const purchase = type === 'subscription' ? 'create_subscription' : 'purchaseitem';
    const question = { method: 'pay', product, action: isChange ? action : purchase };
    this.ask(isChange ? { ...question, subscription_id } : question, callback);
  }

  private ask(question: object, callback: AgentCallback): void {
    this.kit.ui(question, (reply) =>
      !reply || reply.error_code ? refuse(callback, reply) : callback(CODE_SUCCEED, reply),
    );
  }

  // ---- the Graph

  api(path: string, method: GraphMethod, parameters: object, callback: AgentCallback = none): void {
    this.kit.api(path, method, parameters, (reply) =>
      !reply || reply.error ? refuse(callback, reply) : callback(CODE_SUCCEED, reply),
    );
  }
}

/** The fields of a dialogue, by the names that the kit has for them. */
function describe(info: DialogInfo, method: string): Record<string, unknown> {
  const { dialog: _, site, siteUrl, link, image, photo, imageUrl, imagePath, title, text, ...own } = info;
  const fields: Record<string, unknown> = {
    ...own,
    name: own.name ?? site,
    href: own.href ?? link ?? siteUrl,
    picture: own.picture ?? image ?? photo ?? imageUrl ?? imagePath,
    caption: title ?? own.caption,
    description: text ?? own.description,
  };
  for (const [name, value] of Object.entries(fields)) if (value === undefined) delete fields[name];
  if (method === 'send') return { ...fields, link: fields.href };
  return method === 'share_open_graph' && fields.url ? describeObject(fields) : fields;
}

/** What an open graph story is about travels as one text. */
function describeObject(fields: Record<string, unknown>): Record<string, unknown> {
  const { action_type, action_properties: _, ...object } = fields;
  const name = String(object.preview_property_name ?? 'object');
  return { action_type, action_properties: JSON.stringify({ [name]: object.url, ...object }) };
}

/** What the game asks of Facebook on a web page. */
export type FacebookDoor = Pick<
  FacebookAgent,
  'isLoggedIn' | 'getUserID' | 'getAccessToken' | 'login' | 'dialog' | 'appRequest' | 'api'
>;

/** Stands in for the agent where there is no kit: nobody is signed in, and everything fails. */
export const FakeFacebookAgent: FacebookDoor = {
  isLoggedIn: () => false,
  getUserID: () => undefined,
  getAccessToken: () => undefined,
  login: (_scope, callback = none) => refuse(callback, undefined),
  dialog: (_info, callback = none) => refuse(callback, undefined),
  appRequest: (_info, callback = none) => refuse(callback, undefined),
  api: (_path, _method, _parameters, callback = none) => refuse(callback, undefined),
};
