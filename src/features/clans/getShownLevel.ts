import { mirvane } from '../../mirvane.ts';

/** The player's level as he reads it. Clans ask for it, and are rated by it. */
export const getShownLevel = (): number => mirvane.user.level + 1;
