/*
 * Plays the Windows app around the game: install() puts a postMessage() on the page, and what the
 * game posts there is logged and then answered. Fixed replies come from ANSWERS, while a purchase
 * waits for a choice in the test store. Both go back as JSON through answerWith() to the page's
 * MicrosoftHandler, after a short delay.
 */
import { portals } from '../../boot/config/portals.ts';
import { openTestDialog } from '../../boot/native/openTestDialog.ts';
import { page } from '../../boot/platform/kits.ts';
import { showMessage } from './shell.ts';

/** Milliseconds. */
const THINKING = 200;

const DEVICE_KEY = 'test_device_id';

/** By it alone the server knows the player. */
function getDeviceId(): string {
  // The id is written back even when it was found, so a new one lasts for later loads in the same
  // browser.
  const id = localStorage.getItem(DEVICE_KEY) ?? `device_${crypto.randomUUID()}`;
  localStorage.setItem(DEVICE_KEY, id);
  return id;
}

const PRODUCTS = { gold500: '9TESTGOLD500', gold1800: '9TESTGOLD180' };
const store = (method: string, fields: object) => ({ handler: 'payments', method, ...fields });

function sell(productId: string): void {
  const dialog = { title: 'Test store', text: 'No money is taken.', line: [productId] };
  openTestDialog({ ...dialog, choices: { pay: 'Pay', decline: 'Decline' } }, (choice) =>
    answerWith(
      store('onPurchaseResult', {
        productId,
        canceled: choice === 'decline',
        trackingId: `test_${Date.now()}`,
      }),
    ),
  );
}

function answerWith(answer: object): void {
  const message = JSON.stringify(answer);
  showMessage('MicrosoftHandler', message, true);
  page.MicrosoftHandler?.(message);
}

/** By handler and method of the game's message. Nobody signs in at a test app. */
const ANSWERS: Partial<Record<string, object>> = {
  'social getDeviceId': { handler: 'platform', method: 'onRequestDeviceId', deviceId: getDeviceId() },
  'social getCampaignId': { handler: 'platform', method: 'onReceiveCampaignId', campaignId: '' },
  'social FBLogin': { handler: 'social', method: 'onFbLogin', authUrl: '' },
  'store init': store('onInit', {
    products: Object.fromEntries(
      Object.values(PRODUCTS).map((id, index) => [
        id,
        { price: index ? '9,99 €' : '2,99 €', currencyCode: 'EUR' },
      ]),
    ),
  }),
  'store review': { handler: 'platform', method: 'onReviewFinish' },
};

/** What the Windows app would do with the game's messages. */
export function install(): void {
  portals.microsoft.products = PRODUCTS;
  const chrome = page.chrome ?? {};
  chrome.webview = {
    postMessage(text) {
      const { handler, method, productId } = JSON.parse(text);
      showMessage(handler, text);
      // Handler and method are joined by a space: "store" and "init" find 'store init', whose
      // reply goes to the handler "payments".
      const answer = ANSWERS[`${handler} ${method}`];
      if (method === 'toggleFullScreen') toggleFullScreen();
      if (method === 'purchase') setTimeout(() => sell(productId), THINKING);
      if (!answer) return;
      setTimeout(() => answerWith(answer), THINKING);
    },
  };
  page.chrome = chrome;
}

function toggleFullScreen(): void {
  // The game runs in a frame, so the full-screen state is read from the outer document; the frame
  // alone is enlarged, without the log beside it.
  const { document } = window.parent;
  if (document.fullscreenElement) void document.exitFullscreen();
  else void window.frameElement?.requestFullscreen();
}
