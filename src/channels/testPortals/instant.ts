/*
 * Plays the kit of Instant Games as page.FBInstant, with the shared script deciding each outcome.
 * The player's data stays null until startGameAsync() has been answered and the script knows him.
 * Invitations, posts and contexts go through one promise around script.ask(), purchases through
 * script.buy(). Paid purchases are kept until the game consumes them.
 */
import {
  type InstantPayment,
  type InstantPerson,
  type InstantStore,
  page,
} from '../../boot/platform/kits.ts';
import { Product } from '../../features/shop/Product.ts';
import { nameOf, namesOf, type TestPerson, type TestPortal } from './TestPortal.ts';

const describe = (person: TestPerson): InstantPerson => ({
  getID: () => person.id,
  getName: () => nameOf(person),
  getPhoto: () => person.picture,
});

export const instant: TestPortal = {
  install(script) {
    /** The kit tells nothing of the player before. */
    let hasStarted = false;
    const { player, friends } = script;
    // Both conditions are checked at each call, so the same getter gives null before the start and
    // the value after it.
    const afterStart = <T>(value: T) => (hasStarted && script.isKnown ? value : null);
    // Declining rejects with a plain object that carries a code, as the kit does, and not with an
    // Error. The picture arrives as bare base64 and becomes a data address; without one it stays
    // undefined.
    const ask = (title: string, { text, image }: { text?: string; image?: string }) =>
      new Promise<void>((accept, decline) =>
        script.ask(
          { title, text: text ?? '', picture: image && `data:image/png;base64,${image}` },
          (isAccepted) => (isAccepted ? accept() : decline({ code: 'USER_INPUT' })),
        ),
      );
    const nothing = async () => {};
    const never = async () => false;
    const kept = new Map<string, InstantPayment>();
    const payments: InstantStore = {
      onReady: (callback) => script.tell(callback),
      getCatalogAsync: async () => [],
      getSubscribableCatalogAsync: async () => [],
      getSubscriptionsAsync: async () => [],
      getPurchasesAsync: async () => [...kept.values()],
      consumePurchaseAsync: async (token) => void kept.delete(token),
      // Subscriptions take the same way as purchases and land in the same map.
      purchaseSubscriptionAsync: (productID) => payments.purchaseAsync({ productID }),
      purchaseAsync: ({ productID }) =>
        new Promise((done, decline) =>
          script.buy(Product.SearchProductId(productID), (paid) => {
            if (!paid) {
              decline({ code: 'USER_INPUT' });
              return;
            }
            const { paymentId: paymentID, signature: signedRequest } = paid;
            // The payment's id serves as its token too, so consumePurchaseAsync() finds the entry
            // under the key used here.
            const payment = { productID, paymentID, purchaseToken: paymentID, signedRequest };
            kept.set(paymentID, payment);
            done(payment);
          }),
        ),
    };
    page.FBInstant = {
      payments,
      initializeAsync: nothing,
      setLoadingProgress() {},
      startGameAsync: () =>
        new Promise((done) =>
          script.tell(() => {
            hasStarted = true;
            done();
          }),
        ),
      // Built at the time of the call, when page.FBInstant is complete. The names are those of the
      // kit itself, such as "shareAsync", and those of the store with a prefix, such as
      // "payments.purchaseAsync"; what lies in player or context is not listed one by one.
      getSupportedAPIs: () => [
        ...Object.keys(page.FBInstant!),
        ...Object.keys(payments).map((name) => `payments.${name}`),
      ],
      player: {
        getID: () => afterStart(player.id),
        getName: () => afterStart(nameOf(player)),
        getPhoto: () => afterStart(player.picture),
        getConnectedPlayersAsync: async () => friends.map(describe),
        canSubscribeBotAsync: never,
        subscribeBotAsync: nothing,
      },
      context: { createAsync: (id) => ask(`Play with ${namesOf(script, id)}`, {}) },
      inviteAsync: (invitation) => ask('Invite friends', invitation),
      shareAsync: (post) => ask('Post', post),
      updateAsync: nothing,
      logEvent() {},
      getPlatform: () => 'WEB',
      getLocale: () => 'en_US',
      getEntryPointAsync: async () => null,
      getEntryPointData: () => null,
      canCreateShortcutAsync: never,
      createShortcutAsync: nothing,
      switchGameAsync: nothing,
      community: { canFollowOfficialPageAsync: never, followOfficialPageAsync: nothing },
    };
  },
};
