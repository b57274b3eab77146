/*
 * Fills mirvane with what a player needs: platform, flags, session, settings, the user and the
 * test groups. The order matters, because the storage prefix has to be replaced before
 * DataLoader.init and before the objects that load their records.
 */
import { Flags } from '../boot/platform/Flags.ts';
import { PlatformManager } from '../boot/platform/PlatformManager.ts';
import { callFunc } from '../engine/util/callbacks.ts';
import { TravelBook } from '../expeditions/travelBook/TravelBook.ts';
import { ABTest } from '../framework/core/analytics/ABTest.ts';
import { Information } from '../framework/core/analytics/Information.ts';
import { PlaySession } from '../framework/core/analytics/PlaySession.ts';
import { Settings } from '../framework/core/Settings.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { NoSocial } from '../framework/social/NoSocial.ts';
import { User } from '../levels/User.ts';
import { mirvane } from '../mirvane.ts';

/** The gallery has a player of its own: his records lie apart from the game's. */
export function providePlayer(): void {
  DataLoader.getLocalStoragePrefix = () => 'gallery';
  mirvane.platform = PlatformManager.create();
  mirvane.flags = new Flags().start();
  mirvane.social = new NoSocial();
  mirvane.whenAllInitialized = callFunc;
  DataLoader.init();
  mirvane.playSession = new PlaySession().load();
  mirvane.info = new Information().load();
  mirvane.settings = new Settings();
  mirvane.travelBook = new TravelBook();
  // The argument is true when no saved data was found, so the question has to come after
  // DataLoader.init. On a first visit the user is therefore started as a new one.
  mirvane.user = new User(!DataLoader.haveSavedData()).start();
  mirvane.abTest = new ABTest().updateGroups();
}
