import { page } from '../../boot/platform/kits.ts';
import { showMessage } from './shell.ts';

/** Milliseconds. */
const THINKING = 200;

/** By handler and method of the game's message. Nobody signs in at a test app, and it sells nothing. */
const ANSWERS: Partial<Record<string, object>> = {
  'social getDeviceId': { handler: 'platform', method: 'onRequestDeviceId', deviceId: 'test_computer' },
  'social getCampaignId': { handler: 'platform', method: 'onReceiveCampaignId', campaignId: '' },
  'social FBLogin': { handler: 'social', method: 'onFbLogin', authUrl: '' },
  'store review': { handler: 'platform', method: 'onReviewFinish' },
};

/** What the Windows app would do with the game's messages. */
export function install(): void {
  const chrome = page.chrome ?? {};
  chrome.webview = {
    postMessage(text) {
      const { handler, method } = JSON.parse(text);
      showMessage(handler, text);
      const answer = ANSWERS[`${handler} ${method}`];
      if (method === 'toggleFullScreen') toggleFullScreen();
      if (!answer) return;
      setTimeout(() => {
        const message = JSON.stringify(answer);
        showMessage('MicrosoftHandler', message, true);
        page.MicrosoftHandler?.(message);
      }, THINKING);
    },
  };
  page.chrome = chrome;
}

function toggleFullScreen(): void {
  const { document } = window.parent;
  if (document.fullscreenElement) void document.exitFullscreen();
  else void window.frameElement?.requestFullscreen();
}
