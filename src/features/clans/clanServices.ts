/*
 * Supplies the factories by which a channel gets its clans: the user's clan and the messages are
 * handed out through their own start(), while the clans are merely constructed.
 */
import type { Cup } from '../../levelgames/cups/Cup.ts';
import { ClanMessages } from './ClanMessages.ts';
import { Clans } from './Clans.ts';
import { UserClan } from './UserClan.ts';

export interface ClanServices {
  createUserClan(): UserClan;
  createClans(): Clans;
  createMessages(): ClanMessages;
  /** Where clans compete. */
  createCup?(): Cup | undefined;
}

/** What channels with clans bring. */
export const clanServices: ClanServices = {
  createUserClan: () => new UserClan().start(),
  createClans: () => new Clans(),
  createMessages: () => new ClanMessages().start(),
};
