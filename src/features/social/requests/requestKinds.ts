import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';

/** What friends ask of one another, and send. The server keeps these numbers. */
export const REQUESTS = {
  TYPE_ASK_LIVE: 0,
  TYPE_SENT_LIVE: 1,
  TYPE_ASK_STAR: 2,
  TYPE_SENT_STAR: 3,
  TYPE_ASK_HELP_LIVE: 4,
  TYPE_SENT_HELP_LIVE: 5,
  TYPE_ASK_HELP_STAR: 6,
  TYPE_SENT_HELP_STAR: 7,
  TYPE_ASK_HELP_COINS: 9,
  TYPE_SENT_HELP_COINS: 10,
  TYPE_ASK_COINS: 12,
  TYPE_SENT_COINS: 13,
  TYPE_STUCK_HELP_COINS: 14,
} as const;

const HELP_COINS_AMOUNT = 10;
const STUCK_COINS_AMOUNT = 50;

export interface RequestKind {
  picture: string;
  text: string;
  /** What the friend is told through the network when the player answers; its texts stand under this key. */
  fbRequest?: string;
  /** What the friend then finds among his own requests. Without it the answer is a thank-you. */
  createNewRequestId?: number;
  gift?: RewardMap;
}

const picture = (id: string) => frame('request_center', id);
const life: RewardMap = { lives: 1 };
const star: RewardMap = { stars: 1 };
const coins: RewardMap = { gold: HELP_COINS_AMOUNT };

/** What friends do for one another in games with a chest of stars. Whoever brings the chest adds them to the others. */
export const STAR_REQUEST_TYPES: typeof REQUEST_TYPES = {
  [REQUESTS.TYPE_ASK_STAR]: {
    picture: picture('send_star_icon'),
    text: textKey('AskStarRequest'),
    fbRequest: 'sendStarRequest',
    createNewRequestId: REQUESTS.TYPE_SENT_STAR,
  },
  [REQUESTS.TYPE_SENT_STAR]: {
    picture: picture('accept_star_icon'),
    text: textKey('SendStarRequest'),
    fbRequest: 'thanksForStarRequest',
    gift: star,
  },
  [REQUESTS.TYPE_ASK_HELP_STAR]: {
    picture: picture('send_star_icon'),
    text: textKey('AskHelpRequest'),
    fbRequest: 'sentHelpRequest',
    createNewRequestId: REQUESTS.TYPE_SENT_HELP_STAR,
  },
  [REQUESTS.TYPE_SENT_HELP_STAR]: {
    picture: picture('accept_star_icon'),
    text: textKey('SentHelpRequest'),
    fbRequest: 'thanksForHelpRequest',
    gift: star,
  },
};

/** By types. Whatever else the server sends belongs to other games. */
export const REQUEST_TYPES: Partial<Record<number, RequestKind>> = {
  [REQUESTS.TYPE_ASK_LIVE]: {
    picture: picture('send_life_icon'),
    text: textKey('AskLiveRequest'),
    fbRequest: 'sendLiveRequest',
    createNewRequestId: REQUESTS.TYPE_SENT_LIVE,
  },
  [REQUESTS.TYPE_SENT_LIVE]: {
    picture: picture('accept_life_icon'),
    text: textKey('SendLiveRequest'),
    fbRequest: 'thanksForLiveRequest',
    gift: life,
  },
  [REQUESTS.TYPE_ASK_HELP_LIVE]: {
    picture: picture('send_life_icon'),
    text: textKey('AskHelpRequest'),
    fbRequest: 'sentHelpRequest',
    createNewRequestId: REQUESTS.TYPE_SENT_HELP_LIVE,
  },
  [REQUESTS.TYPE_SENT_HELP_LIVE]: {
    picture: picture('accept_life_icon'),
    text: textKey('SentHelpRequest'),
    fbRequest: 'thanksForHelpRequest',
    gift: life,
  },
  [REQUESTS.TYPE_ASK_HELP_COINS]: {
    picture: picture('send_coins_icon'),
    text: textKey('AskHelpRequest'),
    fbRequest: 'sentHelpRequest',
    createNewRequestId: REQUESTS.TYPE_SENT_HELP_COINS,
  },
  [REQUESTS.TYPE_SENT_HELP_COINS]: {
    picture: picture('accept_coins_icon'),
    text: textKey('SentHelpRequest'),
    fbRequest: 'thanksForHelpRequest',
    gift: coins,
  },
  [REQUESTS.TYPE_ASK_COINS]: {
    picture: picture('send_coins_icon'),
    text: textKey('AskCoinsRequest'),
    fbRequest: 'sendCoinsRequest',
    createNewRequestId: REQUESTS.TYPE_SENT_COINS,
  },
  [REQUESTS.TYPE_SENT_COINS]: {
    picture: picture('accept_coins_icon'),
    text: textKey('SendCoinsRequest'),
    fbRequest: 'thanksForCoinsRequest',
    gift: coins,
  },
  [REQUESTS.TYPE_STUCK_HELP_COINS]: {
    picture: picture('accept_stuck_coins_icon'),
    text: textKey('SendStuckHelpRequest'),
    gift: { gold: STUCK_COINS_AMOUNT },
  },
};
