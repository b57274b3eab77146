/*
 * Puts the kits of four game portals on the page, each in the shape the game calls, and lets one
 * shared script decide what happens. Calls of a kit become script.ask(), script.buy() or
 * script.tell(), and the answers are turned back into that portal's own words. The script also
 * holds who the player is, so a sign-in through one call shows in later calls that read it afresh.
 */
import { page } from '../../boot/platform/kits.ts';
import type { KongregateKit, YandexPayment, YandexStore } from '../../boot/platform/portalKits.ts';
import {
  findPeople,
  listIds,
  nameOf,
  namesOf,
  type PortalScript,
  type TestPerson,
  type TestPortal,
} from './TestPortal.ts';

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
      // Read at each call, so guest follows the script's present state.
      getOwner: () => ({ ...toPlinga(script.player), guest: !script.isKnown }),
      getUsers: (ids) => findPeople(script, ids).map(toPlinga),
      getFriends: () => script.friends.map(toPlinga),
      // The script gives a payment or undefined; the portal's word for the latter is "closed".
      purchasePackage: (product, callback) =>
        script.buy(product, (id) => callback({ paymentStatus: id ? 'paid' : 'closed' })),
      invite: (message = 'Register') => script.ask({ title: 'Invite friends', text: message }, () => {}),
      post(data, callback) {
        const { body, pic } = data as Data;
        // The kit reports failure rather than success, hence the negation.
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
      // The kit gives numbers where the script has strings: "111" becomes 111.
      getUserId: () => Number(script.player.id),
      getGameAuthToken: () => script.token,
      showRegistrationBox: () =>
        script.ask({ title: 'Register', text: '' }, (isAccepted) => {
          // Accepting makes the player known for good; declining later cannot undo it. isGuest()
          // shows the change at its next call.
          script.isKnown ||= isAccepted;
        }),
      showInvitationBox: (data: object) =>
        script.ask({ title: 'Invite friends', text: (data as Data).content! }, () => {}),
      showFeedPostBox(data: object, callback: (answer: unknown) => void) {
        const { content, image_uri } = data as Data;
        script.ask({ title: 'Post', text: content!, picture: image_uri }, (success) => callback({ success }));
      },
    };
    const mtx: KongregateKit['mtx'] = {
      purchaseItemsRemote: (product, callback) =>
        script.buy(product, (id) => callback({ success: Boolean(id) })),
    };
    page.kongregateAPI = { loadAPI: (onLoaded) => script.tell(onLoaded), getAPI: () => ({ services, mtx }) };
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
  // A stranger gets only the address of the kit: spreading false adds no fields.
  address: ({ player, token, isKnown }): Record<string, string> => ({
    fsapi: `https://${KIT_HOST}/fsapi.js`,
    ...(isKnown && { viewerId: player.id, authKey: token }),
  }),
  install(script) {
    // A class rather than an object, because the game creates its kit with "new".
    page.fsapi = class {
      init() {}
      event(name: string, callback: (answer: unknown) => void, data = {}) {
        // The text falls back to the message, and to an empty string when neither is given.
        const { message, text = message ?? '', imgUrl: picture, customIds, forwardData } = data as Data;
        // forwardData marks a purchase and holds the product's key, so the call ends here and no
        // social dialogue opens.
        if (forwardData) {
          script.buy(forwardData, (id) => callback({ result: id ? 'success' : 'closed' }));
          return;
        }
        const title = customIds
          ? `Ask ${namesOf(script, customIds)}`
          : name === 'invite'
            ? 'Invite friends'
            : 'Post';
        // One answer serves every kind of dialogue: accepting gives send and messSent as true and
        // result as "success", declining gives false, false and "closed".
        script.ask({ title, text, picture }, (send) =>
          callback({ send, messSent: send, result: send ? 'success' : 'closed' }),
        );
      }
      api(method: string, parameters: object, callback: (answer: unknown) => void) {
        const { friends, invitable } = script;
        const players = listIds(friends);
        // Neither ending matches the other method's name, so the order of these two tests does not
        // matter. Whatever is left is taken as a request for the people in userIds.
        if (method.endsWith('getAppFriends')) callback({ response: players });
        else if (method.endsWith('getFriends')) callback({ response: [...players, ...listIds(invitable)] });
        else callback({ response: findPeople(script, (parameters as Data).userIds).map(toFotoStrana) });
      }
    };
  },
};

function createYandexStore(script: PortalScript): YandexStore {
  // Holds paid purchases by token until they are consumed, so getPurchases() lists what the game
  // has still to hand out.
  const kept = new Map<string, YandexPayment>();
  return {
    getCatalog: async () => [],
    getPurchases: async () => [...kept.values()],
    consumePurchase: async (token) => void kept.delete(token),
    // The payload must be JSON with an itemId, the key of the product. Parsing happens inside the
    // promise, so malformed text rejects it instead of throwing at the caller.
    purchase: ({ developerPayload }) =>
      new Promise((done, decline) =>
        script.buy(JSON.parse(developerPayload).itemId, (paid) => {
          if (!paid) {
            decline(new Error('closed'));
            return;
          }
          const { paymentId: purchaseToken, signature } = paid;
          const payment = { purchaseToken, developerPayload, signature };
          // Kept before the promise resolves, so the game can consume the purchase as soon as it
          // hears of it.
          kept.set(purchaseToken, payment);
          done(payment);
        }),
      ),
  };
}

export const yandex: TestPortal = {
  install(script) {
    const getPlayer = async () => {
      // Copies the state at the time of the call: a player fetched as "lite" stays so after a
      // sign-in, and the game has to call getPlayer() again.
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
      // Each call creates a store with a list of its own, so a purchase is listed and consumed
      // only through the store that made it.
      getPayments: async () => createYandexStore(script),
    };
    // Resolves only when the script answers, so the start may be late or never come.
    page.YaGames = { init: () => new Promise((done) => script.tell(() => done(kit))) };
  },
};
