import type { Config, PageAddress } from '../config/Config.ts';
import { effectiveSource } from '../config/Config.ts';
import { findPageSigns } from '../platform/pageSigns.ts';
import { setUpAndroid } from './android.ts';

export type OperatingSystem = 'Android' | 'iOS' | 'OS X' | 'Windows' | 'Linux' | 'Unknown';

/** What is known of the device and of the app around the game. Settled while the game script loads. */
export interface SystemInfo {
  /** The game runs as an app. */
  isNative: boolean;
  /** A phone or tablet, as the source says. Whether there is a mouse is asked of the page instead. */
  isMobile: boolean;
  /** An app whose page comes from the web: its resources do as well. */
  isNativeFlight: boolean;
  /** That of the app, for apps of one system. */
  os: OperatingSystem;
  /** That of the device, whatever the channel. */
  deviceOs: OperatingSystem;
  /** Two letters. */
  language: string;
  /** The package that installed the app. */
  installer: string;
  /** Bytes, 0 when unknown. */
  totalMemory: number;
  /** The app plays the sounds itself, so none are fetched. */
  isWebViewAudio: boolean;
  /** Only apps that can be closed from within have it. */
  closeApplication?: () => void;
}

export const INSTALLER_GOOGLE_PLAY = 'com.android.vending';

export const system: SystemInfo = {
  isNative: false,
  isMobile: false,
  isNativeFlight: false,
  os: 'Unknown',
  deviceOs: 'Unknown',
  language: 'en',
  installer: 'empty',
  totalMemory: 0,
  isWebViewAudio: false,
};

/** The apps for Apple's systems take messages where others have plugins. */
export const isAppleApp = () => system.isNative && (system.os === 'iOS' || system.os === 'OS X');

function operatingSystem(agent: string, touchPoints = 0): OperatingSystem {
  if (/android/i.test(agent)) return 'Android';
  if (/iphone|ipad|ipod/i.test(agent)) return 'iOS';
  // Tablets call themselves computers, which have no touch screen.
  if (/mac os x/i.test(agent)) return touchPoints > 1 ? 'iOS' : 'OS X';
  if (/windows/i.test(agent)) return 'Windows';
  if (/linux|cros/i.test(agent)) return 'Linux';
  return 'Unknown';
}

export function detectSystem(config: Config, address: PageAddress, browser: Partial<Navigator>): void {
  const { device, isAndroid } = findPageSigns(effectiveSource(config));
  const agent = browser.userAgent ?? '';
  const os = operatingSystem(agent, browser.maxTouchPoints);
  const isNative = device !== undefined;
  Object.assign(system, {
    isNative,
    isMobile: isNative ? device === 'phone' : os === 'Android' || os === 'iOS',
    isNativeFlight: isNative && config.requestParamSource !== undefined,
    os,
    deviceOs: os,
    language: (browser.language ?? 'en').slice(0, 2).toLowerCase(),
    installer: 'empty',
    totalMemory: 0,
    closeApplication: undefined,
  });
  if (isAndroid) setUpAndroid(config, address, system);
}
