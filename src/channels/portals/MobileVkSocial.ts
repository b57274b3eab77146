import { page } from '../../boot/platform/kits.ts';
import type { BridgeListener, VkBridge } from '../../boot/platform/portalKits.ts';
import { shortcutHooks } from '../../boot/shortcuts.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
  type SocialUser,
} from '../../features/social/Social.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { CallQueue } from '../CallQueue.ts';
import { API_VERSION, BaseVK, formatUserData } from './BaseVK.ts';
import { FakeVkBridge } from './FakeVkBridge.ts';
import type { ApiCallback } from './PortalSocial.ts';
import { vkBridgeScript } from './vkBridgeScript.ts';

const API_CALL = 'VKWebAppCallAPIMethod';

let calls = 0;

/**
 * Asks the bridge, and calls back with its answer. Bridges name the call that they answer; where one does not, it is the
 * next answer to the method. Gives back what ends the waiting.
 */
function ask(bridge: VkBridge, method: string, parameters: object, callback: ApiCallback): () => void {
  calls++;
  const id = `game${calls}`;
  const codes: Record<string, number> = {
    [`${method}Result`]: CODE_SUCCEED,
    [`${method}Failed`]: CODE_FAILED,
  };
  const listener: BridgeListener = ({ detail: { type, data } }) => {
    const code = codes[type];
    const answered = isRecord(data) ? data.request_id : undefined;
    if (code === undefined || (answered !== undefined && answered !== id)) return;
    stop();
    callback(code, data);
  };
  const stop = () => bridge.unsubscribe(listener);
  bridge.subscribe(listener);
  // Its listeners hear of what went wrong, too.
  bridge.send(method, { ...parameters, request_id: id }).catch((error) => console.log(method, error));
  return stop;
}

/** VK on phones and in its own apps. */
export class MobileVkSocial extends BaseVK<VkBridge> {
  private accessToken: string | undefined;
  /** By methods: some bridges do not tell to which of two calls an answer belongs. */
  private readonly queues = new Map<string, CallQueue>();

  constructor() {
    super();
    console.log('Choosing html5-vkBridge');
    shortcutHooks.openPage = openLink;
  }

  protected override initKit(done: () => void): void {
    const start = (onReady: (kit: VkBridge) => void, onFailure: () => void) => {
      const bridge = page.vkBridge!;
      if (!bridge.isWebView) {
        onReady(bridge);
        return;
      }
      ask(bridge, 'VKWebAppInit', {}, (code) => (code === CODE_SUCCEED ? onReady(bridge) : onFailure()));
    };
    this.startKit({ ...vkBridgeScript, start }, () => {
      if (this.kit) this.requestToken();
      else page.vkBridge ??= FakeVkBridge;
      done();
    });
  }

  /** Until the player has agreed, calls go without it. */
  private requestToken(): void {
    const request = { app_id: Number.parseInt(mirvane.config.vk!.appId, 10), scope: 'friends' };
    this.api('VKWebAppGetAuthToken', request, (code, data) => {
      if (code === CODE_SUCCEED && isRecord(data))
        this.accessToken = new RecordFields(data).text('access_token');
    });
  }

  /** What is no method of the bridge is one of the network. */
  override api(method: string, parameters: object = {}, callback?: ApiCallback): void {
    if (method.startsWith('VKWebApp')) {
      this.call(method, parameters, callback);
      return;
    }
    const params = { v: API_VERSION, access_token: this.accessToken, ...parameters };
    this.call(API_CALL, { method, params }, (code, data) =>
      callback?.(code, code === CODE_SUCCEED && isRecord(data) ? data.response : data),
    );
  }

  /** Nobody waits for a dialogue until an older one has its answer, which may never come. */
  private call(method: string, parameters: object, callback?: ApiCallback): void {
    if (method.startsWith('VKWebAppShow')) {
      this.ask(callback, (bridge, onAnswer) => ask(bridge, method, parameters, onAnswer));
      return;
    }
    const queue = this.queues.get(method) ?? new CallQueue();
    this.queues.set(method, queue);
    this.ask(callback, (bridge, onAnswer) => {
      let stop = () => {};
      queue.add(
        (answer) => {
          stop = ask(bridge, method, parameters, answer);
        },
        (code, data) => {
          stop();
          onAnswer(code, data);
        },
      );
    });
  }

  override aboutMe(callback: (user: SocialUser) => void): void {
    this.api('VKWebAppGetUserInfo', {}, (code, data) => {
      if (code === CODE_SUCCEED) callback(formatUserData(data));
    });
  }

  override inviteFriends(_data: object, callback?: ResultCallback): void {
    this.api('VKWebAppShowInviteBox', {}, (code) => callback?.(code));
  }

  protected override requestToOne(id: string, { message }: SocialRequest, callback: ResultCallback): void {
    const request = { uid: Number.parseInt(id, 10), message, requestKey: 'key' };
    this.api('VKWebAppShowRequestBox', request, (code) => callback(code));
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    this.post('VKWebAppShowWallPostBox', data, callback);
  }

  override showLeaderBoardBox({ userResult }: { userResult: number }, callback?: ApiCallback): void {
    this.api('VKWebAppShowLeaderBoardBox', { user_result: userResult }, callback);
  }

  showOrderBox({ type, item }: { type: string; item: string }, callback: ApiCallback): void {
    this.api('VKWebAppShowOrderBox', { type, item }, callback);
  }

  override getPlatform(): string | undefined {
    return this.address.platform;
  }
}

/** The network's apps open no other windows. */
function openLink(address: string): void {
  Object.assign(document.createElement('a'), { href: address, target: '_blank', rel: 'noopener' }).click();
}
