import { page } from '../../boot/platform/kits.ts';
import type { BridgeListener } from '../../boot/platform/portalKits.ts';
import {
  findPeople,
  listIds,
  namesOf,
  type PortalScript,
  type TestPerson,
  type TestPortal,
} from './TestPortal.ts';

const describe = ({ id, firstName: first_name, lastName: last_name, picture }: TestPerson) => ({
  id: Number(id),
  first_name,
  last_name,
  photo_200: picture,
});

/** The same for both kits. */
function answerMethod(script: PortalScript, method: string): unknown {
  const { player, friends, invitable } = script;
  if (method === 'friends.getAppUsers') return listIds(friends).map(Number);
  if (method === 'friends.get') return { items: [...friends, ...invitable].map(describe) };
  return method === 'users.get' ? [describe(player)] : 1;
}

function address({ player, token, isKnown }: PortalScript): Record<string, string> {
  return { platform: 'html5_android', ...(isKnown && { viewer_id: player.id, auth_key: token }) };
}

/** The second version of a product is the one that is sold. */
const readOrder = (order: unknown) => (order as { item: string }).item.replace('_v2', '');

export const vk: TestPortal = {
  address,
  install(script) {
    const listeners = new Map<string, (data?: unknown) => void>();
    page.VK = {
      init: (onSuccess) => script.tell(onSuccess),
      addCallback: (event, callback) => void listeners.set(event, callback),
      callMethod(method, id, message) {
        if (method === 'showOrderBox')
          script.buy(readOrder(id), (order) =>
            listeners.get(order ? 'onOrderSuccess' : 'onOrderCancel')?.(order?.paymentId),
          );
        else if (method === 'showInviteBox') script.ask({ title: 'Invite friends', text: '' }, () => {});
        else if (method === 'showRequestBox')
          script.ask({ title: `Ask ${namesOf(script, id)}`, text: String(message) }, (isAccepted) =>
            listeners.get(isAccepted ? 'onRequestSuccess' : 'onRequestCancel')?.(),
          );
      },
      api(method, parameters, callback) {
        if (method !== 'wall.post') callback({ response: answerMethod(script, method) });
        else
          script.ask({ title: 'Post', text: (parameters as { message: string }).message }, (isAccepted) =>
            callback(isAccepted ? { response: { post_id: 1 } } : { error: { error_code: 10007 } }),
          );
      },
    };
  },
};

export const mobileVk: TestPortal = {
  address,
  install(script) {
    const listeners = new Set<BridgeListener>();
    const DIALOGUES: Record<string, string> = {
      VKWebAppShowInviteBox: 'Invite friends',
      VKWebAppShowRequestBox: 'Ask a friend',
      VKWebAppShowWallPostBox: 'Post',
    };
    page.vkBridge = {
      isWebView: true,
      subscribe: (listener) => void listeners.add(listener),
      unsubscribe: (listener) => void listeners.delete(listener),
      async send(method, parameters) {
        const { method: name, message = '', request_id, uid } = parameters as Record<string, string>;
        const answer = (end: string, data: object = {}) => {
          const detail = { type: method + end, data: { ...data, request_id } };
          for (const listener of [...listeners]) listener({ detail });
        };
        const succeed = (data?: object) => answer('Result', data);
        const fail = () => answer('Failed');
        const title = uid ? `Ask ${namesOf(script, uid)}` : DIALOGUES[method];
        if (method === 'VKWebAppShowOrderBox')
          script.buy(readOrder(parameters), (order) =>
            order ? succeed({ order_id: order.paymentId }) : fail(),
          );
        else if (title)
          script.ask({ title, text: message }, (isAccepted) => (isAccepted ? succeed() : fail()));
        else if (method === 'VKWebAppInit') script.tell(succeed);
        else if (method === 'VKWebAppGetUserInfo')
          succeed(findPeople(script, script.player.id).map(describe)[0]);
        else if (name) succeed({ response: answerMethod(script, name) });
        else succeed({ access_token: script.token });
        return {};
      },
    };
  },
};
