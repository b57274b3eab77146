import { getRequestParameters } from '../engine/util/page.ts';
import type { SocialUser } from '../features/social/Social.ts';

const person = (id: string, first_name: string, name: string, face: number): SocialUser => ({
  id,
  first_name,
  name,
  picture: { data: { url: `#avatars/face_${face}.png` } },
});

/** They play the game, and are friends of one another. */
const PLAYERS = [
  person('1', 'FakeFB', 'FakeFB User', 1),
  person('111', 'Friend1', 'Friend 111', 2),
  person('222', 'Friend2', 'Friend 222', 3),
];

/** They do not play yet. */
export const INVITABLE = ['__333', '__444', '__555', '__666', '__777'].map((id, index) =>
  person(id, `Invitable${index + 1}`, `Invitable${index + 1}`, index + 4),
);

/** Who sits at this device: the address may name another one with "player=111". */
export function findPlayer(): SocialUser {
  const { player } = getRequestParameters(location.search);
  return PLAYERS.find(({ id }) => id === player) ?? PLAYERS[0]!;
}

export const listFriendsOf = (player: SocialUser) => PLAYERS.filter(({ id }) => id !== player.id);

/** By it the local server knows the player. */
export const tokenOf = ({ id }: Pick<SocialUser, 'id'>) => `local-${id}`;
