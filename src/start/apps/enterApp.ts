import { effectiveSource } from '../../boot/config/Config.ts';
import { getRequestParameters } from '../../engine/util/page.ts';
import { mirvane } from '../../mirvane.ts';

const apple = () => import('./appleApp.ts');
const windows = () => import('./windowsApp.ts');

const APPS: Partial<Record<string, () => Promise<{ enter(): void | Promise<void> }>>> = {
  ...{ ios: apple, macos: apple, ios_ch: apple },
  microsoft: windows,
};

/** Some apps speak with the game, and have to be heard before anything else happens in it. */
export async function enterApp(): Promise<void> {
  const isWindows = getRequestParameters().microsoft === 'true';
  const app = isWindows ? windows : APPS[effectiveSource(mirvane.config)];
  if (app) await (await app()).enter();
}
