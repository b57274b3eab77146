import { host } from '../../engine/host.ts';
import { mirvane } from '../../mirvane.ts';
import { page } from '../platform/kits.ts';

const ATTEMPTS = 10;

/** Where failures are told: the console itself may go to the app. */
export const pageConsole = { log: (text: string) => console.log(text) };

/** Sends a message to the iOS or macOS app. During start-up its handlers may come later than the game. */
export function webkitMessage(name: string, data: Record<string, unknown>, attempt = 0): void {
  const handler = page.webkit?.messageHandlers?.[name];
  if (!handler) {
    if (!mirvane.allInitialized && attempt < ATTEMPTS)
      host.setTimeout(() => webkitMessage(name, data, attempt + 1), 1000);
    return;
  }
  let text: string;
  try {
    text = JSON.stringify(data);
  } catch (error) {
    pageConsole.log(`Stringify data error handler - ${name} method - ${data.method} ${error}`);
    return;
  }
  try {
    handler.postMessage(text);
  } catch (error) {
    pageConsole.log(`Post message to IOS failed. ${error}`);
  }
}
