import type { ClanServices } from '../features/clans/clanServices.ts';
import type { StandingIconEntry } from '../features/hud/sideBar/StandingIcon.ts';
import type { AdsPlugin } from '../features/monetisation/ads/AdsPlugin.ts';
import type { Payments } from '../features/monetisation/payments/Payments.ts';
import type { Chat } from '../features/social/chat/Chat.ts';
import type { Friendship } from '../features/social/friendship.ts';
import type { Social } from '../features/social/Social.ts';
import type { Synchronizer } from '../features/sync/Synchronizer.ts';

/**
 * What a network, a portal or the phone apps bring besides their platform, as far as they have it. Each operation is
 * asked once, when its service is made, and may answer nothing where the page around the game lacks what it takes.
 */
export interface Channel {
  social?(): Social | undefined;
  /** Where players have accounts. */
  friendship?: Friendship;
  payments?(): Payments | undefined;
  adverts?(): AdsPlugin | undefined;
  synchronizer?(): Synchronizer;
  clans?: ClanServices;
  chat?(): Chat;
  /** At the sides of the board, before those that everybody has. */
  icons?(): StandingIconEntry[];
  /** What stands beside the game on a wide page. */
  sides?: { createLinks(): void; createLikeButtons(): void };
}
