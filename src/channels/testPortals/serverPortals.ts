import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import { payAtServer } from './askServer.ts';
import { nameOf, namesOf, type TestPerson, type TestPortal } from './TestPortal.ts';

/** Milliseconds. */
const CLOSING = 500;

/** Portals whose players the game's server knows. */

const toDraugiem = ({ id: uid, firstName: name, lastName: surname, picture: img }: TestPerson) => ({
  uid: Number(uid),
  name,
  surname,
  img,
});
const byIds = (people: readonly TestPerson[]) =>
  Object.fromEntries(people.map((person) => [person.id, toDraugiem(person)]));

function createTransaction(product: string): object {
  const id = `DRAUGIEM-${Math.random()}`;
  return { transaction: { id, link: `${product}/${id}` } };
}

const findService = (id: number) =>
  Object.entries(portals.draugiem.services).find(([, service]) => service === id)![0];

export const draugiem: TestPortal = {
  address: ({ isKnown }): Record<string, string> => (isKnown ? { dr_auth_code: 'code' } : {}),
  install(script) {
    page.draugiemSendInvite = (text, _more, callback) =>
      script.ask({ title: 'Invite friends', text }, callback);
    page.draugiemSendMessage = (id, _title, text, callback) =>
      script.ask({ title: `Ask ${namesOf(script, id)}`, text }, callback);
    page.draugiemWindowOpen = (link, _width, _height, onClose) => {
      const [product = '', id] = link.split('/');
      script.buy(product, () => onClose(), id);
    };
    page.draugiemSay = (title, _link, _linkText, text, callback) => script.ask({ title, text }, callback);
  },
  serve({ player, token, friends }, _path, { action, service }) {
    if (action === 'transactions/create') return createTransaction(findService(Number(service)));
    if (action === 'transactions/check') return { status: 'WAITING' };
    if (action === 'authorize') return { apikey: token, uid: Number(player.id), users: byIds([player]) };
    if (action === 'userdata') return { users: byIds([player]) };
    return action === 'app_friends' ? { total: friends.length, users: byIds(friends) } : { status: 'OK' };
  },
};

/** In place of the pop-up there is a page without a window: it closes, too, and sends the token as that one does. */
export const xsolla: TestPortal = {
  install(script) {
    const { origin } = location;
    window.addEventListener('message', ({ data }) => {
      const { sku, paymentInfo } = typeof data === 'string' && data[0] === '{' ? JSON.parse(data).data : {};
      if (paymentInfo?.status === 'done') payAtServer(sku, () => {}, paymentInfo.invoice);
    });
    window.open = () => {
      const frame = document.createElement('iframe');
      frame.hidden = true;
      document.body.append(frame);
      script.ask({ title: 'Sign in', text: nameOf(script.player) }, (isAccepted) => {
        const message = [script.token, origin].map((text) => JSON.stringify(text)).join();
        if (isAccepted) frame.srcdoc = `<script>parent.postMessage(${message})</script>`;
        setTimeout(() => frame.remove(), CLOSING);
      });
      return frame.contentWindow;
    };
  },
  serve({ player }, path) {
    if (!path.endsWith('/social_providers')) return { id: player.id };
    return [{ full_name: nameOf(player), nickname: player.firstName, picture: player.picture }];
  },
};

export const mygames: TestPortal = {
  address: ({ player, token, isKnown }): Record<string, string> =>
    isKnown ? { sz_pers_id: player.id, sz_token: token, ui_locale: 'de-DE' } : {},
  install(script) {
    page.electronApi = { showPayment: (product) => script.buy(product, () => {}) };
  },
  serve({ player }, path, { item_id: url }) {
    if (path === '/mygamespayments') return { url };
    const { id: uid, picture: avatar } = player;
    return path === '/mygames/share'
      ? { status: 'ok' }
      : { uid, nick: nameOf(player), slug: 'player', avatar };
  },
};
