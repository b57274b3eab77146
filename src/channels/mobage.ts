import type { Channel } from './Channel.ts';
import { MobageSocial } from './portals/MobageSocial.ts';

export const channel: Channel = { social: () => new MobageSocial() };
