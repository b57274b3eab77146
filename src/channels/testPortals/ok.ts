import { FakeFAPI } from '../../boot/platform/FakeFAPI.ts';
import { page } from '../../boot/platform/kits.ts';
import { Product } from '../../features/shop/Product.ts';
import { findPeople, listIds, namesOf, type TestPerson, type TestPortal } from './TestPortal.ts';

const describe = ({ id: uid, firstName: first_name, lastName: last_name, picture }: TestPerson) => ({
  uid,
  first_name,
  last_name,
  pic128x128: picture,
});

export const ok: TestPortal = {
  install(script) {
    const { player, token, friends, invitable } = script;
    const ask = (method: string, title: string, text: string, result = '', picture?: string) =>
      script.ask({ title, text, picture }, (isAccepted) =>
        page.API_callback?.(method, isAccepted ? 'ok' : 'cancel', isAccepted ? result : ''),
      );
    const buy = (method: string, product: string) =>
      script.buy(product, (payment) => page.API_callback?.(method, payment ? 'ok' : 'cancel', ''));
    const parameters = script.isKnown
      ? { logged_user_id: player.id, session_key: token, auth_sig: 'signature' }
      : {};
    page.FAPI = {
      ...FakeFAPI,
      init: (_server, _connection, onSuccess) => script.tell(onSuccess),
      invokeUIMethod: (method, product) => buy(method, Product.SearchProductId(String(product))),
      Util: { getRequestParameters: () => parameters },
      UI: {
        ...FakeFAPI.UI,
        showPayment: (_text, _title, product) => buy('showPayment', String(product)),
        showInvite: (text) => ask('showInvite', 'Invite friends', text),
        showNotification: (text, _parameters, to = '') => {
          const ids = to.replaceAll(';', ',');
          ask('showNotification', `Ask ${namesOf(script, ids)}`, text, ids);
        },
        postMediatopic(attachment) {
          const [{ text, images }] = (attachment as { media: [{ text: string; images: [{ url: string }] }] })
            .media;
          ask('postMediatopic', 'Post', text, '', images[0].url);
        },
      },
      Client: {
        call({ method, uids }, callback) {
          if (method === 'friends.getAppUsers') callback('ok', { uids: listIds(friends) });
          else if (method === 'friends.get') callback('ok', listIds([...friends, ...invitable]));
          else if (method === 'users.getInfo') callback('ok', findPeople(script, uids).map(describe));
          else callback('ok', {});
        },
      },
    };
  },
};
