import { ClanMessages } from './ClanMessages.ts';
import { Clans } from './Clans.ts';
import { UserClan } from './UserClan.ts';

/** What channels with clans bring. */
export const clanServices = {
  createUserClan: () => new UserClan().start(),
  createClans: () => new Clans(),
  createMessages: () => new ClanMessages().start(),
};
export type ClanServices = typeof clanServices;
