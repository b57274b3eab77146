import { system } from '../../../boot/native/system.ts';
import { host, type TimerId } from '../../../engine/host.ts';
import { screen } from '../../../engine/render/screen.ts';
import { decodeWebViewData } from '../../../engine/util/page.ts';
import { mirvane } from '../../../mirvane.ts';
import { getBrowserName } from '../../ui/kit/scene.ts';
import { asPlayer } from '../RestClient.ts';
import { DataLoader } from '../storage/DataLoader.ts';
import { DataLoaderTypes } from '../storage/DataLoaderTypes.ts';
import { isRecord } from '../storage/RecordFields.ts';

/** Changes of this many milliseconds go out together. */
const POST_DELAY = 5000;

/** The Android app tells what it runs on. */
interface DeviceInfoPlugin {
  getDeviceName?(): string;
  getAndroidVersion?(): string;
}

/** What the server knows of the player's device, and how others see him. */
export class Information {
  private data: Record<string, unknown> = {};
  /** What the server has not been told yet. */
  private diff: Record<string, unknown> = {};
  private timer: TimerId | undefined;

  load(): this {
    const stored = DataLoader.load(DataLoaderTypes.INFORMATION);
    if (isRecord(stored)) this.data = { ...stored };
    return this;
  }

  getValue(key: string): unknown {
    return this.data[key];
  }

  setKeyValue(key: string, value: unknown): void {
    const known = this.data[key];
    // The first screen is the device's own; later sizes are those of its window.
    if (key === 'resolution' && known) return;
    if (JSON.stringify(value) === JSON.stringify(known)) return;
    this.data[key] = value;
    this.diff[key] = value;
    this.update();
  }

  /** The server knows nothing of the new one. */
  onChangeUserId(): void {
    this.diff = { ...this.data };
    this.update();
  }

  private update(): void {
    DataLoader.save(DataLoaderTypes.INFORMATION, this.data);
    this.timer ??= host.setTimeout(() => this.post(), POST_DELAY);
  }

  private post(): void {
    const { diff } = this;
    this.timer = undefined;
    this.diff = {};
    console.log(`Sending information: ${JSON.stringify(diff)}`);
    const keep = () => {
      this.diff = { ...diff, ...this.diff };
    };
    const path = `/info/${encodeURIComponent(mirvane.user.id)}`;
    mirvane.restClient.post(path, diff, undefined, keep, asPlayer());
  }

  /** Tells all that the game can find out by itself. */
  reportDevice(): void {
    const { config, platform } = mirvane;
    this.reportPhone();
    this.reportUserAgent();
    this.setKeyValue('appversion', { version: config.version, source: platform.source });
    this.setKeyValue('syslanguage', system.language);
    if (system.os === 'Android' && system.isNative) this.setKeyValue('installer', system.installer);
    // The graphics start later than the services.
    mirvane.whenAllInitialized(() => {
      if (screen.maxTextureSize) this.setKeyValue('maxTextureSize', screen.maxTextureSize);
    });
  }

  /** Players of the apps have a name and a picture before they sign in anywhere. */
  private reportPhone(): void {
    const { platform, social, user } = mirvane;
    const isSignedIn = social.isLoggedIn() && social.getCode() !== 'applesocial';
    if (system.isNative && (system.os === 'Android' || system.os === 'iOS')) {
      if (!this.data.avatar && !isSignedIn)
        this.setKeyValue('avatar', `#avatars/${system.os.toLowerCase()}_avatar.png`);
      if (!this.data.name && !social.isLoggedIn())
        this.setKeyValue('name', `${system.os}_${user.id.slice(-3)}`);
    }
    if (platform.avatar) this.setKeyValue('avatar', platform.avatar);
  }

  private reportUserAgent(): void {
    const { DeviceInfoPlugin: device } = globalThis as { DeviceInfoPlugin?: DeviceInfoPlugin };
    if (device?.getDeviceName && device.getAndroidVersion) {
      const browser = decodeWebViewData(device.getDeviceName());
      this.setKeyValue('useragent', { browser, version: decodeWebViewData(device.getAndroidVersion()) });
    } else this.setKeyValue('useragent', nameAppleDevice() ?? nameBrowser());
  }
}

/** Apple's apps name it when they start the game. */
function nameAppleDevice(): { browser: string; version: string } | undefined {
  const { deviceName, deviceVersion = '' } = mirvane.webViewData ?? {};
  return deviceName ? { browser: deviceName, version: deviceVersion } : undefined;
}

function nameBrowser(): { browser: string; version: string } {
  const browser = getBrowserName();
  const mark = browser === 'Safari' ? 'Version' : browser;
  return { browser, version: new RegExp(`${mark}/(\\d+)`).exec(navigator.userAgent)?.[1] ?? '' };
}
