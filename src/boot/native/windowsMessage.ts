import { page } from '../platform/kits.ts';

/** Sends a message to the Windows app. */
export function windowsMessage(data: Record<string, unknown>): void {
  page.chrome?.webview?.postMessage(JSON.stringify(data));
}
