import { rangeArray } from '../../engine/util/collections.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';

export const MESSAGE_TYPE_ENERGY = 0;
export const MESSAGE_TYPE_GIFT = 1;

/** What members can say to one another, from the first phrase to the last. */
export const PHRASE_TYPES = rangeArray(10, 15);

export const ClansConfig = {
  /** As the player reads them. */
  MIN_REQUIRED_LEVEL: 8,
  MAX_REQUIRED_LEVEL: 50,
  MAX_SIZE: 50,
  /** Characters. */
  NAME_LENGTH: 25,
  CREATION_PRICE: 3490,
  EDITING_PRICE: 2000,
  ROLE_MEMBER: 0,
  /** He alone may change the clan. */
  ROLE_OWNER: 1,
  HELP_READY: 0,
  HELP_RECEIVED: 1,
  GIFT_READY: 0,
  GIFT_RECEIVED: 1,
  /** Before the next phrase, after any message of the player. */
  MESSAGE_FLOOD_TIMEOUT: parseInterval('1 minute'),
  /** Before the next request for energy. */
  get MESSAGE_HELP_TIMEOUT(): number {
    return parseInterval(mirvane.config.debugMode ? '5 minutes' : '24 hours');
  },
  MESSAGE_HELP_LIFETIME: parseInterval('24 hours'),
  MESSAGE_GIFT_LIFETIME: parseInterval('48 hours'),
  /** What members give to whoever asks: so much each, and so many of them. */
  HELP: { energy: 5, times: 6 },
};
