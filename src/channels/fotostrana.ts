import type { Channel } from './Channel.ts';
import { FotoStranaSocial } from './portals/FotoStranaSocial.ts';

export const channel: Channel = { social: () => new FotoStranaSocial() };
