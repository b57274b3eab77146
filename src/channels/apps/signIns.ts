import type { Social } from '../../features/social/Social.ts';

/** A sign-in of the app around the game, which answers through these. */
export interface AppSocial extends Social {
  onInit?(...answer: unknown[]): void;
  onLogin?(code: number, ...answer: unknown[]): void;
}

interface SignIn {
  create(): AppSocial;
  /** Whether the app offers it to new players. */
  isAvailable(): boolean;
}

/** By the codes of their networks. */
export const signIns: Partial<Record<'facebook' | 'androidsocial' | 'applesocial', SignIn>> = {};
