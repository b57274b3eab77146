import { page } from '../../boot/platform/kits.ts';
import { findPeople, listIds, namesOf, type TestPerson, type TestPortal } from './TestPortal.ts';

const describe = ({ id: uid, firstName: first_name, lastName: last_name, picture }: TestPerson) => ({
  uid,
  first_name,
  last_name,
  pic_128: picture,
});

type Data = Record<string, string>;
const bar = (text: string, height: number) =>
  `<div style="height: ${height}px; background: #168de2; color: #fff; font: 14px/${height}px sans-serif; text-align: center">${text}</div>`;

/** For both kinds of pages: the one on phones shows its bars. */
export const mailRu: TestPortal = {
  address: ({ player, token, isKnown }): Record<string, string> =>
    isKnown ? { vid: player.id, sig: token, app_id: '1' } : {},
  install(script) {
    const { friends, invitable } = script;
    const listeners = new Map<unknown, (event: unknown) => void>();
    const ask = (event: string, title: string, { text = '', img_url, image_url }: Data, data: string[]) => {
      listeners.get(event)?.({ status: 'opened' });
      script.ask({ title, text, picture: img_url ?? image_url }, (isAccepted) => {
        const status = event === 'streamPublish' ? 'publishSuccess' : 'closed';
        listeners.get(event)?.(isAccepted ? { status, data } : { status: 'closed', data: [] });
      });
    };
    page.mailru = {
      loader: { require: (_part, onLoaded) => script.tell(onLoaded) },
      events: { listen: (event, callback) => void listeners.set(event, callback) },
      app: {
        init() {},
        friends: {
          invite: (data) => ask('friendsInvitation', 'Invite friends', data as Data, listIds(invitable)),
          request(data) {
            const { friends: to } = data as { friends: string[] };
            ask('friendsRequest', `Ask ${namesOf(script, to)}`, data as Data, to);
          },
        },
        utils: { setHeight() {}, hash: { read() {} } },
        events: {
          friendsInvitation: 'friendsInvitation',
          friendsRequest: 'friendsRequest',
          readHash: 'readHash',
        },
      },
      common: {
        stream: { post: (data) => ask('streamPublish', 'Post', data as Data, []) },
        friends: {
          getAppUsers: (callback) => callback(friends.map(describe)),
          getExtended: (callback) =>
            callback([
              ...friends.map((friend) => ({ ...describe(friend), app_installed: 1 })),
              ...invitable.map(describe),
            ]),
        },
        users: { getInfo: (callback, ids) => callback(findPeople(script, ids).map(describe)) },
        events: { streamPublish: 'streamPublish' },
      },
      utils: {
        sign: (request) => request,
        apiOverJSONP: () =>
          script.tell(() => page.mailru!.callhf!({ header: bar('Portal', 43), footer: bar('Portal', 27) })),
      },
    };
  },
};
