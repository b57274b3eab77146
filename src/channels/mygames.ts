import type { Channel } from './Channel.ts';
import { MygamesSocial } from './portals/MygamesSocial.ts';

export const channel: Channel = { social: () => new MygamesSocial() };
