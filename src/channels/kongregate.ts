import type { Channel } from './Channel.ts';
import { KongregateSocial } from './portals/KongregateSocial.ts';

export const channel: Channel = { social: () => new KongregateSocial() };
