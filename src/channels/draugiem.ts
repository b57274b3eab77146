import type { Channel } from './Channel.ts';
import { DraugiemSocial } from './portals/DraugiemSocial.ts';

export const channel: Channel = { social: () => new DraugiemSocial() };
