/*
 * Turns the server's reply about the leagues into lists of leaders, and one such list into
 * numbered table rows. The reply is read leniently: whatever has the wrong shape is left out and
 * does not throw. The player's own entry is made from local data, and its `you` mark keeps his row
 * in the table when the list is cut.
 */
import { textKey } from '../../boot/resources/names.ts';
import type { RowRecord } from '../../features/hud/tables/Row.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { readAvatar } from '../../framework/ui/avatars.ts';
import { mirvane } from '../../mirvane.ts';

/** One of the best of his league. */
export interface Leader {
  id: string;
  name?: string;
  avatar?: string;
  rating: number;
  you?: true;
  league: number;
}

const parse = (text: unknown): unknown => {
  try {
    // The data may come as JSON text or already parsed. Broken text ends as undefined, which
    // becomes an empty league.
    return typeof text === 'string' ? JSON.parse(text) : text;
  } catch {
    return undefined;
  }
};

/** By leagues. One that the server does not name is empty. */
export function readLeagues(reply: unknown, amount: number): Leader[][] {
  const entries = Array.isArray(reply) ? reply.filter(isRecord) : [];
  return Array.from({ length: amount }, (_, league) => {
    // An id may be a number or its text, as "2" also finds league 2. Of two entries for one league
    // the first counts.
    const list = parse(entries.find(({ leagueId }) => Number(leagueId) === league)?.data);
    return (Array.isArray(list) ? list : []).filter(isRecord).flatMap((record) => {
      const fields = new RecordFields(record);
      const id = fields.text('id');
      const [name, avatar, rating] = [
        fields.text('name'),
        readAvatar(record.avatar),
        fields.number('rating'),
      ];
      // A record without an id is dropped, while one without a rating stays with 0.
      return id === undefined ? [] : { id, name, avatar, rating: rating ?? 0, league };
    });
  });
}

export function describePlayer(): Leader {
  const { friends, user } = mirvane;
  const { name, avatar } = friends?.getPlayer() ?? {};
  return { id: user.id, name, avatar, rating: user.getVirtualLevel(), you: true, league: user.league };
}

/** With the player at his place, who comes before his equals. Whoever is not among the first is seen all the same. */
export function listLeaders(
  league: readonly Leader[],
  player: Leader | undefined,
  limit: number,
): RowRecord[] {
  const others = league.filter(({ id }) => id !== mirvane.user.id);
  // The sort is stable, so standing first puts the player before his equals: with 12 against 15,
  // 12 and 9 he gets place 2. Without a player the order of the reply stays.
  const all = player ? [player, ...others].sort((a, b) => b.rating - a.rating) : others;
  // Cutting stops at the player: with a limit of 3 and him fifth of eight, five rows remain.
  while (all.length > limit && !all.at(-1)!.you) all.pop();
  return all.map(({ id, name, avatar, rating, you }, index) => ({
    ...{ id, place: index + 1, amount: rating, player: you },
    text: name ?? (you && Messages.get(textKey('Friends.You'))),
    avatar: { id, avatar },
  }));
}
