/*
 * Offers a free tile that asks friends for lives. A purchase passes through a check of the
 * connection, the choice of friends and the network request, each step starting from the callback
 * of the one before.
 */
import { textKey } from '../../../boot/resources/names.ts';
import { mirvane } from '../../../mirvane.ts';
import { ProductTileModel, type TileDescription } from './ProductTileModel.ts';

/** Friends can send lives. */
export class AskLivesTileModel extends ProductTileModel {
  override isEnabled(): boolean {
    return !mirvane.flags.noviral && mirvane.selectFriends !== undefined;
  }

  override getCurrentPrice(): string {
    return textKey('FREE');
  }

  override getProductDescription(): TileDescription {
    return { text: 'AskLivesProduct.description' };
  }

  /**
   * onDone comes last, after the request has called back and the choice is closed. If the player
   * never sends anything, it is not called.
   */
  override buy(onDone: () => void): void {
    const { social } = mirvane;
    social.checkConnection(() =>
      mirvane.selectFriends?.('askLives', (ids, close) =>
        social.sendRequest(ids, 'askLiveRequest', () => {
          askPlayers(ids);
          close();
          onDone();
        }),
      ),
    );
  }
}

/** Friends who play find the request in their game as well, not only on the network. */
function askPlayers(ids: readonly string[]): void {
  // Without a list of friends nobody is asked inside the game, and the network request stands
  // alone.
  const players = mirvane.friends?.listIds() ?? [];
  for (const id of ids) if (players.includes(id)) mirvane.friendRequests?.askForLife(id);
}
