/*
 * Plays the portal's kit for pages on computers and on phones. The game registers listeners by
 * event name, and dialogues and payments report to them rather than to the caller. On phones a
 * purchase goes through window.open() instead, and the portal's bars arrive through callhf().
 * Products come as the portal's numbers and are turned into catalogue keys before script.buy().
 */
import { page } from '../../boot/platform/kits.ts';
import { mirvane } from '../../mirvane.ts';
import { findPeople, listIds, namesOf, type TestPerson, type TestPortal } from './TestPortal.ts';

const describe = ({ id: uid, firstName: first_name, lastName: last_name, picture }: TestPerson) => ({
  uid,
  first_name,
  last_name,
  pic_128: picture,
});

type Data = Record<string, string>;
/**
 * The line is as high as the bar, which centres the text vertically.
 */
const bar = (text: string, height: number) =>
  `<div style="height: ${height}px; background: #168de2; color: #fff; font: 14px/${height}px sans-serif; text-align: center">${text}</div>`;

/** The portal names products by numbers. */
const findProduct = (id: number) =>
  Object.entries(mirvane.config.products).find(([, product]) => product.id?.mymailru === id)![0];

/** For both kinds of pages: the one on phones shows its bars. */
export const mailRu: TestPortal = {
  address: ({ player, token, isKnown }): Record<string, string> =>
    isKnown ? { vid: player.id, sig: token, app_id: '1' } : {},
  install(script) {
    const { friends, invitable } = script;
    // One listener for each event: listening again replaces the former one.
    const listeners = new Map<unknown, (event: unknown) => void>();
    // Tells the listener "opened" first and the outcome later. Only a post has a success status of
    // its own; for invitations and requests both outcomes are "closed", and the ids in data show
    // that the player accepted, an empty list that he declined.
    const ask = (event: string, title: string, { text = '', img_url, image_url }: Data, data: string[]) => {
      listeners.get(event)?.({ status: 'opened' });
      script.ask({ title, text, picture: img_url ?? image_url }, (isAccepted) => {
        const status = event === 'streamPublish' ? 'publishSuccess' : 'closed';
        listeners.get(event)?.(isAccepted ? { status, data } : { status: 'closed', data: [] });
      });
    };
    // On phones the player pays in a window of its own.
    window.open = (address) => {
      const id = new URLSearchParams(String(address).split('?')[1]).get('service_id');
      // The caller can watch this object in place of a real window: href is "portal" while the
      // purchase is open and empty once it is answered, whether paid or not. The name hides the
      // global window inside this function.
      const window = { location: { href: 'portal' }, close() {} };
      script.buy(findProduct(Number(id)), () => {
        window.location.href = '';
      });
      return window as unknown as Window;
    };
    page.mailru = {
      loader: { require: (_part, onLoaded) => script.tell(onLoaded) },
      events: { listen: (event, callback) => void listeners.set(event, callback) },
      app: {
        init() {},
        payments: {
          showDialog(order) {
            const { service_id } = order as { service_id: number };
            script.buy(findProduct(service_id), (id) => {
              // Success is told before the dialogue closes, and closing is told after a declined
              // purchase too.
              if (id) listeners.get('incomingPayment')?.({ status: 'success' });
              listeners.get('paymentDialogStatus')?.({ status: 'closed' });
            });
          },
        },
        friends: {
          invite: (data) => ask('friendsInvitation', 'Invite friends', data as Data, listIds(invitable)),
          request(data) {
            const { friends: to } = data as { friends: string[] };
            ask('friendsRequest', `Ask ${namesOf(script, to)}`, data as Data, to);
          },
        },
        utils: { setHeight() {}, hash: { read() {} } },
        events: {
          paymentDialogStatus: 'paymentDialogStatus',
          incomingPayment: 'incomingPayment',
          friendsInvitation: 'friendsInvitation',
          friendsRequest: 'friendsRequest',
          readHash: 'readHash',
        },
      },
      common: {
        stream: { post: (data) => ask('streamPublish', 'Post', data as Data, []) },
        friends: {
          getAppUsers: (callback) => callback(friends.map(describe)),
          // Only those who have the game carry app_installed; the others lack the field
          // altogether.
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
        // callhf is not part of the object installed here: the game has to set it before the
        // script answers, or this call throws.
        apiOverJSONP: () =>
          script.tell(() => page.mailru!.callhf!({ header: bar('Portal', 43), footer: bar('Portal', 27) })),
      },
    };
  },
};
