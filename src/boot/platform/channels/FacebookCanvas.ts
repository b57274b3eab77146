import { Platform } from '../Platform.ts';

/** The game's page on Facebook, and any page whose channel is unknown. */
export class FacebookCanvas extends Platform {
  static override readonly source = 'facebook';
  static override readonly playerPrefix = 'fb_';
  static override readonly pushes = 'server';
}
