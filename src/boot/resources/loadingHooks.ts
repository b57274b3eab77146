import { offerReload } from '../pageNotice.ts';
import { openPageSpinner } from '../pageSpinner.ts';

/** What loading asks of later layers, which put their own functions in place of these. */
export const loadingHooks = {
  /** The bundles of the scene that the game will open first. */
  firstSceneBundles: (): string[] => [],
  /** A window that holds the game while it waits for files; none where it must not show. */
  openWaitWindow: (): { close(): void } | undefined => openPageSpinner(),
  /**
   * Something is missing for good, mostly files: only loading the page again helps. Perhaps the player can do without.
   */
  openRestartWindow: (_options?: { canGoOn?: boolean; contentMessage?: string }): void => void offerReload(),
  /** What else the first scene may need, once there are services to ask. */
  prepareFirstScene: async (): Promise<void> => {},
  /** What windows that come late and boards beside the island take for granted. */
  prepareLateScripts: async (): Promise<void> => {},
  /** Asks whether the page has a newer version of the game by now. */
  loadClientVersion: (done: () => void): void => done(),
  isClientVersionActual: (): boolean => true,
  onSoundsLoaded: (_urls: string[]): void => {},
  /** The data under these paths is no longer in use: drop what was made of it. */
  forgetJsons: (_paths: string[]): void => {},
};
