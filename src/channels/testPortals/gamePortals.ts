import { page } from '../../boot/platform/kits.ts';
import { findPeople, listIds, nameOf, namesOf, type TestPerson, type TestPortal } from './TestPortal.ts';

type Data = Record<string, string>;

const toPlinga = ({ id: uid, firstName: firstname, lastName: lastname, picture }: TestPerson) => ({
  uid,
  firstname,
  lastname,
  thumbnailurl: picture,
});

export const plinga: TestPortal = {
  address: ({ token }) => ({ sessionid: token, sessionkey: 'key' }),
  install(script) {
    page.easyXDM = { DomHelper: { requiresJSON() {} } };
    page.plingaRpc = {
      init: (onReady) => script.tell(onReady),
      setAllowFullscreen() {},
      getOwner: () => ({ ...toPlinga(script.player), guest: !script.isKnown }),
      getUsers: (ids) => findPeople(script, ids).map(toPlinga),
      getFriends: () => script.friends.map(toPlinga),
      invite: (message = 'Register') => script.ask({ title: 'Invite friends', text: message }, () => {}),
      post(data, callback) {
        const { body, pic } = data as Data;
        script.ask({ title: 'Post', text: body!, picture: pic }, (isAccepted) =>
          callback({ globalError_: !isAccepted }),
        );
      },
    };
  },
};

export const kongregate: TestPortal = {
  install(script) {
    const services = {
      isGuest: () => !script.isKnown,
      getUserId: () => Number(script.player.id),
      getGameAuthToken: () => script.token,
      showRegistrationBox: () =>
        script.ask({ title: 'Register', text: '' }, (isAccepted) => {
          script.isKnown ||= isAccepted;
        }),
      showInvitationBox: (data: object) =>
        script.ask({ title: 'Invite friends', text: (data as Data).content! }, () => {}),
      showFeedPostBox(data: object, callback: (answer: unknown) => void) {
        const { content, image_uri } = data as Data;
        script.ask({ title: 'Post', text: content!, picture: image_uri }, (success) => callback({ success }));
      },
    };
    page.kongregateAPI = { loadAPI: (onLoaded) => script.tell(onLoaded), getAPI: () => ({ services }) };
  },
};

const toFotoStrana = ({ id: user_id, firstName, lastName, picture }: TestPerson) => ({
  user_id,
  user_name: firstName,
  user_lastname: lastName,
  photo_small: picture,
});

export const KIT_HOST = 'kit.test';
export const fotoStrana: TestPortal = {
  address: ({ player, token, isKnown }): Record<string, string> => ({
    fsapi: `https://${KIT_HOST}/fsapi.js`,
    ...(isKnown && { viewerId: player.id, authKey: token }),
  }),
  install(script) {
    page.fsapi = class {
      init() {}
      event(name: string, callback: (answer: unknown) => void, data = {}) {
        const { message, text = message ?? '', imgUrl: picture, customIds } = data as Data;
        const title = customIds
          ? `Ask ${namesOf(script, customIds)}`
          : name === 'invite'
            ? 'Invite friends'
            : 'Post';
        script.ask({ title, text, picture }, (send) =>
          callback({ send, messSent: send, result: send ? 'success' : 'closed' }),
        );
      }
      api(method: string, parameters: object, callback: (answer: unknown) => void) {
        const { friends, invitable } = script;
        const players = listIds(friends);
        if (method.endsWith('getAppFriends')) callback({ response: players });
        else if (method.endsWith('getFriends')) callback({ response: [...players, ...listIds(invitable)] });
        else callback({ response: findPeople(script, (parameters as Data).userIds).map(toFotoStrana) });
      }
    };
  },
};

export const yandex: TestPortal = {
  install(script) {
    const getPlayer = async () => {
      const { player, token, isKnown } = script;
      return {
        getMode: () => (isKnown ? '' : 'lite'),
        getUniqueID: () => player.id,
        getName: () => nameOf(player),
        getPhoto: () => player.picture,
        signature: isKnown ? token : undefined,
      };
    };
    const openAuthDialog = () =>
      new Promise<void>((done, decline) =>
        script.ask({ title: 'Sign in', text: nameOf(script.player) }, (isAccepted) => {
          script.isKnown ||= isAccepted;
          if (isAccepted) done();
          else decline(new Error('closed'));
        }),
      );
    const kit = {
      environment: { i18n: { lang: 'ru' } },
      getPlayer,
      auth: { openAuthDialog },
      feedback: {
        canReview: async () => ({ value: true }),
        requestReview: async () => ({ feedbackSent: true }),
      },
      adv: { showRewardedVideo() {}, showFullscreenAdv() {} },
    };
    page.YaGames = { init: () => new Promise((done) => script.tell(() => done(kit))) };
  },
};
