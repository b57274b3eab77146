import { browserStore } from '../../boot/native/KeyValueStore.ts';
import { keepAside, readRecords } from '../../boot/native/NativeStore.ts';
import { webkitMessage } from '../../boot/native/webkitMessage.ts';
import { readAppRecord } from './readAppRecord.ts';
import { RecordFields } from './storage/RecordFields.ts';

/** What the iOS and macOS apps hand over before the game starts. */
export class WebViewData {
  /** The app's copy of the stored records; none where they are damaged and cannot be kept. */
  localStorageData: Record<string, string> | undefined;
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
    const start = this.onStart;
    if (!start) return;
    this.onStart = undefined;
    this.localStorageData = readStorage(storage);
    const info = new RecordFields(readAppRecord(device) ?? {});
    this.sourceApplicationUrl = info.text('sourceApplicationUrl');
    this.deviceVersion = info.text('deviceVersion');
    this.deviceName = info.text('deviceName');
    this.advertisingId = info.text('advertisingId');
    this.langCode = info.text('langCode');
    this.source = info.text('source');
    this.appleSocialAvailable = info.flag('appleSocial') ?? false;
    start();
  }
}

/** Only the values are encoded. */
function readStorage(text: string): Record<string, string> | undefined {
  const records = readRecords(text) ?? keepAside(text, browserStore);
  for (const [key, value] of Object.entries(records ?? {}))
    try {
      records![key] = decodeURIComponent(value);
    } catch {
      console.log(`LocalStorage key - ${key} decode error.`);
    }
  return records;
}
