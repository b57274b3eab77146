/*
 * Chooses the name and the picture that stand for a racer: for the player they come from his
 * friends profile, for the others from the competitor's own data.
 */
import { textKey } from '../../boot/resources/names.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { Competitor } from '../../features/missions/competition/Competitor.ts';
import { Messages } from '../../framework/core/Messages.ts';
import type { AvatarSource } from '../../framework/ui/Avatar.ts';
import { mirvane } from '../../mirvane.ts';

/** The first name. Who has none is known by the end of his id. */
export function firstNameOf(competitor: Competitor): string {
  const { id, player } = competitor;
  const own = player && (mirvane.friends?.getPlayer().name ?? Messages.get(textKey('Friends.You')));
  const name = own ?? competitor.name;
  // A missing name is reported through throwAsync, but the caller still gets a text to show.
  if (!name) {
    throwAsync(`No player name ${JSON.stringify(competitor)}`);
    return `Player_${String(id).slice(-3)}`;
  }
  // A blank at the very start does not count, as cutting there would leave an empty name: 'Ann
  // Lee' becomes 'Ann', and ' x' stays whole.
  const blank = name.indexOf(' ');
  return blank > 0 ? name.slice(0, blank) : name;
}

export function pictureOf({ id, avatar: stored, player }: Competitor): AvatarSource {
  const avatar = player ? mirvane.friends?.getPlayer().avatar : stored;
  return { id, avatar };
}
