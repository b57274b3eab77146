import { page } from '../../boot/platform/kits.ts';
import { nameOf, namesOf, type TestPerson, type TestPortal } from './TestPortal.ts';

/** Portals whose players the game's server knows. */

const toDraugiem = ({ id: uid, firstName: name, lastName: surname, picture: img }: TestPerson) => ({
  uid: Number(uid),
  name,
  surname,
  img,
});
const byIds = (people: readonly TestPerson[]) =>
  Object.fromEntries(people.map((person) => [person.id, toDraugiem(person)]));

export const draugiem: TestPortal = {
  address: ({ isKnown }): Record<string, string> => (isKnown ? { dr_auth_code: 'code' } : {}),
  install(script) {
    page.draugiemSendInvite = (text, _more, callback) =>
      script.ask({ title: 'Invite friends', text }, callback);
    page.draugiemSendMessage = (id, _title, text, callback) =>
      script.ask({ title: `Ask ${namesOf(script, id)}`, text }, callback);
    page.draugiemSay = (title, _link, _linkText, text, callback) => script.ask({ title, text }, callback);
  },
  serve({ player, token, friends }, _path, { action }) {
    if (action === 'authorize') return { apikey: token, uid: Number(player.id), users: byIds([player]) };
    if (action === 'userdata') return { users: byIds([player]) };
    return action === 'app_friends' ? { total: friends.length, users: byIds(friends) } : { status: 'OK' };
  },
};

export const xsolla: TestPortal = {
  serve({ player }, path) {
    if (!path.endsWith('/social_providers')) return { id: player.id };
    return [{ full_name: nameOf(player), nickname: player.firstName, picture: player.picture }];
  },
};

export const mygames: TestPortal = {
  address: ({ player, token, isKnown }): Record<string, string> =>
    isKnown ? { sz_pers_id: player.id, sz_token: token, ui_locale: 'de-DE' } : {},
  serve({ player }, path) {
    const { id: uid, picture: avatar } = player;
    return path === '/mygames/share'
      ? { status: 'ok' }
      : { uid, nick: nameOf(player), slug: 'player', avatar };
  },
};
