/*
 * Times opening the window in which the player picks friends, with 2,000 of them to sort and show.
 * The preparation sets up pictures and styles, then puts a friends cache, a sorter and the social
 * service into mirvane, which stay the same for all frames. Each frame clears the scene, opens a
 * new window and steps the director once.
 */
import { useManifest } from '../../src/boot/resources/bundles.ts';
import { director } from '../../src/engine/Director.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { FriendSorter } from '../../src/features/social/FriendSorter.ts';
import { FriendsCache } from '../../src/features/social/FriendsCache.ts';
import { Social } from '../../src/features/social/Social.ts';
import { SelectFriendWindow } from '../../src/features/social/selection/SelectFriendWindow.ts';
import { installFriendshipStyles } from '../../src/features/social/styles.ts';
import { Windows } from '../../src/framework/ui/windows/Windows.ts';
import { mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { makeBundles } from './pictures.ts';
import { prepareWindows } from './windows.ts';

const FRIENDS = 2000;
const PICTURES: Record<string, readonly string[]> = {
  avatar: ['user_avatar', 'default_avatar', 'avatar_frame', 'avatar_frame2'],
  buttons: ['button_png', 'button_on_png', 'button_disabled_png'],
  checkbox: ['background_png', 'check_mark_png'],
  scrollbar: ['scrollbar_png'],
  select_friend_window: ['friend_bg_png'],
};

export const friendEntries: BenchEntry[] = [
  {
    name: 'choosing among 2,000 friends',
    budget: { milliseconds: 50 },
    async prepare() {
      await prepareWindows();
      useManifest(makeBundles('friends', PICTURES), { resolutions: {} } as never);
      installFriendshipStyles();
      mirvane.friends = new FriendsCache(false);
      mirvane.friendSorter = new FriendSorter();
      const people = Array.from({ length: FRIENDS }, (_, index) => ({
        id: `friend${index}`,
        name: `Friend ${index}`,
      }));
      // Replaces the method on this one cache, so the list is ready at once and is the same array
      // on every call.
      mirvane.friends.listFriends = () => people;
      // Marks friend0 to friend999 as used, so the sorter has two halves of equal size to tell
      // apart.
      mirvane.friendSorter.markUsed(people.slice(0, FRIENDS / 2).map(({ id }) => id));
      mirvane.social = new Social();
      const scene = new Scene();
      director.runSceneNow(scene);
      return {
        frame() {
          scene.removeAllChildren();
          mirvane.windows = new Windows();
          const window = new SelectFriendWindow('askLives', () => {}).open();
          director.step(1 / 60);
          // Fails the run when the window did not open, as the time would then say nothing about
          // it.
          if (!window.window) throw new Error('The window has not opened');
        },
        finish: () => scene.removeAllChildren(),
      };
    },
  },
];
