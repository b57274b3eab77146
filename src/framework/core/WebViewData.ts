import { webkitMessage } from '../../boot/native/webkitMessage.ts';
import { decodeWebViewData } from '../../engine/util/page.ts';

/** What the iOS and macOS apps hand over before the game starts. */
export class WebViewData {
  /** The app's copy of the stored records. */
  localStorageData: Record<string, string> = {};
  sourceApplicationUrl: string | undefined;
  deviceVersion: string | undefined;
  deviceName: string | undefined;
  advertisingId: string | undefined;
  langCode: string | undefined;
  source: string | undefined;
  /** The app offers to sign in with Apple. */
  appleSocialAvailable = false;
  private onStart: (() => void) | undefined;

  init(callback: () => void): void {
    this.onStart = callback;
    webkitMessage('localStorage', { action: 'init' });
  }

  /** The app's answer. */
  onInit(storage: string, device: string): void {
    this.localStorageData = readStorage(storage);
    const { appleSocial, ...info } = JSON.parse(decodeWebViewData(device));
    const { sourceApplicationUrl, deviceVersion, deviceName, advertisingId, langCode, source } = info;
    console.log({ sourceApplicationUrl, deviceVersion, deviceName, langCode, source });
    Object.assign(this, { sourceApplicationUrl, deviceVersion, deviceName, advertisingId, langCode, source });
    this.appleSocialAvailable = Boolean(appleSocial);
    const start = this.onStart;
    this.onStart = undefined;
    start?.();
  }
}

function readStorage(text: string): Record<string, string> {
  const records: Record<string, string> = JSON.parse(text);
  for (const [key, value] of Object.entries(records)) {
    try {
      records[key] = decodeURIComponent(value);
    } catch {
      console.log(`LocalStorage key - ${key} decode error.`);
    }
  }
  return records;
}
