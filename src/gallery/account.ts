/*
 * Makes gallery pages for windows that tell of an account being deleted or of a game that is too
 * old. Each window gets a factory, handed to windowSection; two of these factories first write the
 * planned date or the server version to mirvane and only then create their window.
 */
import { host } from '../engine/host.ts';
import {
  DeleteAccountConfirmationWindow,
  DeleteAccountInformationWindow,
  DeleteAccountRestartWindow,
  DeleteAccountWindow,
} from '../features/hud/account/DeleteAccountWindow.ts';
import { NewVersionWindow } from '../features/hud/account/NewVersionWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

const WEEK = 7 * 24 * 3600 * 1000;

/** What a player sees whose account goes, or whose game is too old. */
export const accountSections: GallerySection[] = [
  windowSection('delete-account', () => new DeleteAccountWindow()),
  windowSection('delete-account-again', () => new DeleteAccountConfirmationWindow()),
  windowSection('account-planned', () => {
    // Counted from the host's clock, so the planned deletion lies a full week ahead whenever the
    // factory runs.
    mirvane.userDelete.updateInfo({ planned: host.now() + WEEK });
    return new DeleteAccountInformationWindow();
  }),
  windowSection('account-deleted', () => new DeleteAccountRestartWindow()),
  windowSection('new-version', () => {
    mirvane.versionChecker.serverVersion = '2.0.1';
    return new NewVersionWindow();
  }),
];
