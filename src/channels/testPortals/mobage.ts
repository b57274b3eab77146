/*
 * Plays two kits of one portal: mobage for computers, in the manner of OpenSocial, and spMobage
 * for phones. Both turn their dialogues and purchases into calls of the shared script and wrap the
 * results as their kit does. The phone kit also answers for a server: serve() gives out a token,
 * then exchanges the token and a product number for an order, which the page pays through
 * ui.open().
 */
import { page } from '../../boot/platform/kits.ts';
import type { OpenSocialPerson } from '../../boot/platform/portalKits.ts';
import { mirvane } from '../../mirvane.ts';
import { nameOf, namesOf, type PortalScript, type TestPerson, type TestPortal } from './TestPortal.ts';

/** The game's server would fetch this picture. */
const thumbnailOf = ({ id }: TestPerson) => `https://portal.test/profile/img_u/${id}.png`;
/**
 * The kit's envelope: the receiver asks hadError() first and then takes the data.
 */
const reply = (data: unknown, isWrong = false) => ({ hadError: () => isWrong, getData: () => data });

function describe(person: TestPerson, hasApp: boolean): OpenSocialPerson {
  // hasApp is the text "true" or "false", so it has to be compared as text; as a condition,
  // "false" would count as true.
  const fields: Record<string, unknown> = { thumbnailUrl: thumbnailOf(person), hasApp: String(hasApp) };
  return { getId: () => person.id, getDisplayName: () => nameOf(person), getField: (name) => fields[name] };
}

/** The portal names products by numbers. */
const findProduct = (id: number) =>
  Object.entries(mirvane.config.products).find(([, product]) => product.id?.mbga === id)![0];

export const mobage: TestPortal = {
  install(script) {
    const { player, friends, invitable, isKnown } = script;
    // A stranger keeps the name and picture but gets an id that marks him as nobody. This is
    // settled at install, so a later change of isKnown does not reach it.
    const viewer = isKnown ? player : { ...player, id: 'portal.test:-1' };
    const answers: Record<string, unknown> = {
      viewer: describe(viewer, true),
      friends: [
        ...friends.map((friend) => describe(friend, true)),
        ...invitable.map((friend) => describe(friend, false)),
      ],
    };
    const ask = (title: string, text: unknown, onAnswer: (isAccepted: boolean) => void) =>
      script.ask({ title, text: String(text) }, onAnswer);
    page.gadgets = { window: { adjustHeight() {} } };
    page.opensocial = {
      newDataRequest: () => ({
        // Requests are not recorded: send() offers the same two entries each time, so the game
        // must ask for them as "viewer" and "friends". Any other key gives undefined data.
        add() {},
        send: (callback) =>
          script.tell(() => callback({ hadError: () => false, get: (key) => reply(answers[key]) })),
        newFetchPersonRequest: () => undefined,
        newFetchPeopleRequest: () => undefined,
      }),
      newIdSpec: () => undefined,
      // These makers return what they are given, so the text or order comes unchanged to the
      // request that uses it.
      newMessage: (body) => body,
      newActivity: (fields) => fields,
      newMediaItem: (_type, url) => url,
      // Here a refusal is reported as an error.
      requestShareApp: (_people, message, callback) =>
        ask('Invite friends', message, (isAccepted) => callback(reply({}, !isAccepted))),
      // Here a refusal is no error: the list of recipients is empty instead.
      requestSendMessage: (id, message, callback) =>
        ask(`Ask ${namesOf(script, id)}`, message, (isAccepted) =>
          callback(reply({ recipientIds: isAccepted ? [id] : [] })),
        ),
      requestCreateActivity() {},
      BillingItem: { Field: { SKU_ID: 'sku', PRICE: 'price', COUNT: 'count' } },
      Payment: { Field: { ITEMS: 'items', AMOUNT: 'amount' } },
      newBillingItem: (item) => item,
      newPayment: (payment) => payment,
      requestPayment(payment, callback) {
        // Only the first item is bought, and its count is not looked at. The sku must be a
        // product's number in the config, since findProduct() throws when nothing matches.
        const [{ sku }] = (payment as { items: [{ sku: number }] }).items;
        script.buy(findProduct(sku), (id) => callback(reply({}, !id)));
      },
    };
    page.mbga = {
      BillingItem: { Field: { NAME: 'name', IMAGE_URL: 'image' } },
      newCreateDiary: (_title, text) => text,
      // A refusal shows only in the missing url, not in hadError().
      requestCreateDiary: (diary, callback) =>
        ask('Write into the diary', diary, (isAccepted) =>
          callback(reply(isAccepted ? { url: 'https://portal.test/diary' } : {})),
        ),
    };
  },
};

/** Of the kit for phones. */
const tellOf = (person: TestPerson, hasApp: boolean) => ({
  id: person.id,
  displayName: nameOf(person),
  thumbnailUrl: thumbnailOf(person),
  hasApp,
});
const ACCESS_TOKEN = 'access';
const access = () => ({ response: { code: 'code' } });

function answerPeople({ player, friends, invitable }: PortalScript, groupId: string): unknown {
  if (groupId === '@self') return tellOf(player, true);
  return {
    entry: [
      ...friends.map((friend) => tellOf(friend, true)),
      ...invitable.map((friend) => tellOf(friend, false)),
    ],
  };
}

export const spMobage: TestPortal = {
  install(script) {
    page.mobage = {
      init() {},
      oauth: {
        // The state is read when the script answers, not when the game asks. For a stranger the
        // first argument is set, which is where this kit puts its errors.
        getConnectedStatus: (_request, callback) =>
          script.tell(() =>
            script.isKnown ? callback(undefined, access()) : callback({ login: false, connected: false }),
          ),
        connect: (_request, callback) =>
          script.ask(
            { title: 'Let the game in', text: 'It asks for your account at the portal.' },
            (isAccepted) => (isAccepted ? callback(undefined, access()) : callback('declined')),
          ),
      },
      api: {
        people: {
          get: (request, callback) =>
            callback(undefined, answerPeople(script, (request as { groupId: string }).groupId)),
        },
      },
      ui: {
        show: (name) => script.ask({ title: 'Page of the portal', text: name }, () => {}),
        open: (name, options, callback) => {
          if (name === 'payment') {
            // The order's id is the product's key, as serve() gave it out, so it can go to
            // script.buy() without a lookup.
            const { orderId } = options as { orderId: string };
            script.buy(orderId, (id) => callback(id ? undefined : 'closed'));
            return;
          }
          // A dialogue does not fail when declined: the channel is "none" instead of "mobage".
          script.ask({ title: 'Dialogue of the portal', text: name }, (isAccepted) =>
            callback(undefined, { response: { result: { channel: isAccepted ? 'mobage' : 'none' } } }),
          );
        },
      },
    };
    // Sent once, after page.mobage is complete, so the game has to be listening before install()
    // runs.
    document.dispatchEvent(new Event('mobageReady'));
  },
  serve(_script, path) {
    // Any path but that of payments is taken as a request for tokens.
    if (!path.startsWith('/spmbgapayments?'))
      return { accessToken: ACCESS_TOKEN, refreshToken: 'refresh', expiresIn: 3600 };
    const query = new URLSearchParams(path.split('?')[1]);
    // The portal sells nothing to strangers.
    if (query.get('accessToken') !== ACCESS_TOKEN) return { error: 'Not signed in' };
    // With id=3 in the query, the product whose mbga number is 3 is found, and its key becomes the
    // order's id.
    return { orderId: findProduct(Number(query.get('id'))), transactionId: 'test' };
  },
};
