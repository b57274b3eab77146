/*
 * Connects friends, requests, sharing and sign-in to the rest of the game. `createFriendship`
 * installs the styles, fills in two hooks, one for the scene's bars and one for the windows among
 * the levels, and returns factories whose results the caller keeps in `mirvane`. The hooks look
 * into `mirvane` only when they are called, so they may be installed before anything has been
 * created. The larger windows are imported through `late` when they are wanted.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import { sceneBars } from '../../framework/ui/windows/sceneBars.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import { mirvane } from '../../mirvane.ts';
import { FBLoginOrInvite } from './FBLoginOrInvite.ts';
import { FriendSorter } from './FriendSorter.ts';
import { FriendsCache } from './FriendsCache.ts';
import { openSignIn } from './openSignIn.ts';
import { RestoreProgress } from './RestoreProgress.ts';
import { RestoreProgressButton } from './RestoreProgressButton.ts';
import { FriendRequests } from './requests/FriendRequests.ts';
import type { LoginOptions } from './Social.ts';
import type { AskKind, OnChosen } from './selection/SelectFriendWindow.ts';
import { Share } from './sharing/Share.ts';
import { ShareCheckBox } from './sharing/ShareCheckBox.ts';
import { installFriendshipStyles } from './styles.ts';

/** Friends are chosen, and their requests are read, only in games with levels. */
const isAroundLevels = () => mirvane.config.type !== 'merge';
/**
 * The condition is passed uncalled, which leaves it to `late` when the type of game is read from
 * the config.
 */
const selection = late(() => import('./selection/SelectFriendWindow.ts'), isAroundLevels);
const requests = late(() => import('./requests/FriendRequestsWindow.ts'), isAroundLevels);

/** What players have and see where a network knows them: friends, requests, and what they share. */
export function createFriendship() {
  installFriendshipStyles();
  // Gives undefined where there is no offer, or where `restoreProgress` has not been created yet.
  sceneBars.addRestoreProgress = (scene) => {
    const { restoreProgress } = mirvane;
    return restoreProgress?.isAvailable()
      ? RestoreProgressButton.create(restoreProgress).placeIn(scene)
      : undefined;
  };
  placementWindows.FriendRequestsWindow = {
    open() {
      // Marked before the window's script is asked for, so the news counts as seen even while that
      // is still loading.
      mirvane.friendRequests?.markViewed();
      return requests(({ FriendRequestsWindow }) => new FriendRequestsWindow().open());
    },
    // Without `friendRequests` the answer is false, not undefined: no window is wanted and there
    // is no news.
    isWanted: () => mirvane.friendRequests?.existNotProcessed() ?? false,
    hasNews: () => mirvane.friendRequests?.hasNews() ?? false,
  };
  return {
    createRestoreProgress: () => new RestoreProgress(),
    createFriends: (isInvitable: boolean) => new FriendsCache(isInvitable).load(),
    createFriendSorter: () => new FriendSorter().load(),
    // `load` before `start`: what was stored has to be there when the requests begin their work.
    // The chain also relies on both methods returning the object.
    createFriendRequests: () => new FriendRequests().load().start(),
    share: {
      isAvailable: Share.isAvailable,
      createCheckBox: (id: string, window: Window) => ShareCheckBox.create(id, window),
    },
    createLoginOrInvite: () => FBLoginOrInvite.createIfWanted(),
    openSignInWindow: (onSuccess: () => void, onFailure: () => void, options: LoginOptions) =>
      openSignIn('FbConnectWindow', onSuccess, onFailure, options),
    // The script is fetched inside the action given to `openAnytime`, so the import begins only
    // when the window's turn has come.
    selectFriends: (kind: AskKind, onChosen: OnChosen) =>
      mirvane.meta.openAnytime('SelectFriendWindow', () =>
        selection(({ SelectFriendWindow }) => new SelectFriendWindow(kind, onChosen).open()),
      ),
  };
}
export type Friendship = ReturnType<typeof createFriendship>;
