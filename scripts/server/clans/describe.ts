/*
 * Turns stored clans and messages into the records that the game reads. Both descriptions are made
 * for a viewer: guests' ids other than his own are replaced by their numbers in the state, and
 * names and avatars come from the profiles in the world. Nothing is changed on the way; only
 * beginPresent writes to the state, and its caller has to see to the saving.
 */
import {
  ClansConfig,
  MESSAGE_TYPE_ENERGY,
  MESSAGE_TYPE_GIFT,
} from '../../../src/features/clans/ClansConfig.ts';
import { isGuest } from '../Backend.ts';
import type { ClansState, Member, StoredClan, StoredMessage } from './ClansState.ts';

/** What clans ask of the server around them. */
export interface World {
  now(): number;
  /** What a player has told of himself. */
  getProfile(id: string): { name?: string; avatar?: string; level?: number };
}

/**
 * The higher level counts, so a member whose profile tells none keeps the one stored with the
 * clan.
 */
const levelOf = ({ id, level }: Member, { getProfile }: World) => Math.max(level, getProfile(id).level ?? 0);

/**
 * The one added for each member makes even level 0 count: levels 0, 4 and 10 give 17, and a clan
 * without members 0.
 */
export const getRating = ({ members }: StoredClan, world: World): number =>
  members.reduce((sum, member) => sum + levelOf(member, world) + 1, 0);

/** The id by which the viewer knows a player. */
const nameFor = ({ guests }: ClansState, player: string, viewer: string) =>
  player === viewer || !isGuest(player) ? player : `guest${guests.indexOf(player)}`;

function describePlayer({ clans }: ClansState, id: string, { getProfile }: World) {
  const members = clans.flatMap((clan) => clan.members);
  const { name, avatar } = getProfile(id);
  // An unknown player has an empty name in his profile, not a missing one, so ?? would never reach
  // the name stored with a clan. All clans are searched, not just the viewer's.
  return { name: name || members.find((member) => member.id === id)?.name, avatar };
}

/** As the game reads a clan; without one, an empty record. */
export function describeClan(state: ClansState, clan: StoredClan | undefined, viewer: string, world: World) {
  if (!clan) return {};
  // The order of the members carries their roles: whoever stands first is the owner, so sorting
  // this list would change the owner.
  const { id, name, emblem, requiredLevel, members } = clan;
  const { ROLE_OWNER, ROLE_MEMBER } = ClansConfig;
  return {
    ...{ clanId: id, name, emblem, requiredLevel },
    membersCount: members.length,
    rating: getRating(clan, world),
    players: members.map((member, index) => ({
      id: nameFor(state, member.id, viewer),
      level: levelOf(member, world),
      ...describePlayer(state, member.id, world),
      role: index === 0 ? ROLE_OWNER : ROLE_MEMBER,
    })),
  };
}

export function beginPresent(state: ClansState, { presents }: StoredMessage, from: string, to: string): void {
  // The counter is raised before it is used: after lastNumber 7 the present gets the id 8.
  presents.push({ id: ++state.lastNumber, from, to, isCollected: false });
}

/** As the game reads a message. Of the gifts in it everybody sees his own. */
export function describeMessage(state: ClansState, message: StoredMessage, viewer: string, world: World) {
  const { id, clan, type, date, author, presents, coins } = message;
  const of = (player: string) => ({
    id: nameFor(state, player, viewer),
    ...describePlayer(state, player, world),
  });
  const { HELP_READY, HELP_RECEIVED } = ClansConfig;
  const common = { messageId: id, messageType: type };
  const statusOf = (isCollected: boolean) => (isCollected ? HELP_RECEIVED : HELP_READY);
  const { id: playerId, name: playerName, avatar: playerAvatar } = of(author);
  // This is false for other types and undefined when no gift is meant for the viewer. Both spread
  // to nothing below, so the answer then has no gift field at all.
  const own = type === MESSAGE_TYPE_GIFT && presents.find(({ to }) => to === viewer);
  return {
    ...{ messageId: id, clanId: clan, type, date, playerId, playerName, playerAvatar },
    ...(type === MESSAGE_TYPE_ENERGY && {
      helps: presents.map(({ id: helpId, from, isCollected }) => {
        const { id: senderId, name: senderName, avatar: senderAvatar } = of(from);
        return { ...common, helpId, status: statusOf(isCollected), senderId, senderName, senderAvatar };
      }),
    }),
    ...(own && { gift: { ...common, giftId: own.id, data: { coins }, status: statusOf(own.isCollected) } }),
  };
}
