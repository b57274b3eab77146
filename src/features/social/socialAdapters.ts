import type { Social } from './Social.ts';

export interface SocialAdapter {
  create(): Social;
  /** Whether the app around the game offers this sign-in. */
  isAvailable?(): boolean;
}

/**
 * The adapters of the networks by name: a platform's source, or "facebook_app", "androidsocial" and "applesocial" for
 * the sign-ins of the phone apps, and "fake_instant" and "fake_facebook" for development. Each adapter adds itself.
 */
export const socialAdapters = new Map<string, SocialAdapter>();

export function isAdapterAvailable(name: string): boolean {
  const adapter = socialAdapters.get(name);
  return adapter !== undefined && (adapter.isAvailable?.() ?? true);
}
