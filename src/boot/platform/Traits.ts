import type { PushSender } from './Platform.ts';

/** Who else hears what players do. */
export type Listener =
  /** The game's own analytics. */
  | 'game'
  | 'firebase'
  /** Its script for pages, which has to be told of purchases. */
  | 'webFirebase'
  | 'facebook'
  | 'facebookPurchases'
  | 'facebookPixel'
  /** The network whose adverts lead to the store. */
  | 'unity';

/**
 * What differs between channels. Each platform says all of it, and everybody reads it here: whoever asks for something
 * that no trait tells yet adds one, named after what it means.
 */
export interface Traits {
  // ---- names and habits

  /** Stands between the project's name and the rest of every storage key: stored games depend on it. */
  storagePrefix: string;
  /** In order of preference. */
  languages: readonly string[];
  /** By it the server tells the networks' players apart when it sends reminders. */
  playerPrefix: string;
  /** Who sends the player's notifications. */
  pushes: PushSender | undefined;

  // ---- the page

  /** Pages narrower or lower than this, in pixels, are not laid out. */
  minFrameSize: number;

  /**
   * Which server the game asks: the one that its page comes from, or the one that the configuration names. With
   * "reports" there is no server for players, but reports go to the one that is named.
   */
  server: 'page' | 'deployment' | 'reports' | 'none';
  /**
   * Where the page's files lie: on the game's server, in the app, with a host who gets each version from us, or in a
   * package that must be small and fetches nothing from elsewhere.
   */
  files: 'server' | 'app' | 'host' | 'package';
  /** Whether the game may load its own page anew when another player signs in. */
  canReload: boolean;
  /** The height for which pictures are chosen: of the window, of the screen, or what the portal fixes, in pixels. */
  pageHeight: 'window' | 'screen' | number;
  /** Whether the game may stop until the phone is turned, also where it does not look like a phone. */
  asksToTurn: boolean;
  /** Whether a scene may be built anew although the phone was not turned. */
  rebuildsUnturned: boolean;
  /** Whether the ground of a board may be drawn into one picture. */
  bakesGround: boolean;
  /** Whether the app around the game can play its sounds. */
  soundFromApp: boolean;

  // ---- players and their friends

  /** Where players have their accounts: in a social network, on the game's own site, or nowhere. */
  accounts: 'network' | 'site' | 'none';
  /** The player signs in with a button, or the portal has done it and greets him, or there is no such thing. */
  signIn: 'button' | 'portal' | 'none';
  /** Invitations, and requests to friends. */
  canAskFriends: boolean;
  canShare: boolean;
  /** Most come once: their progress is sent less often, and adverts between scenes come more often. */
  isForPassersBy: boolean;

  // ---- help, and ways out of the game

  /** Whether players can write to us: some may do so early, some may only answer, and some have nobody. */
  helpDesk: 'open' | 'early' | 'answers' | 'none';
  /** Whether the settings lead to the game's community. */
  hasCommunity: boolean;
  /** Whether the settings tell who has made the game. */
  hasAbout: boolean;
  /** The network whose like buttons stand beside the game. */
  likeButtons: 'facebook' | 'ok' | 'none';
  /** Where the game may name the stores of its apps: beside the board, after the last level, or nowhere. */
  storeLinks: 'beside' | 'atEnd' | 'none';
  /** Whether a player may get something for looking at another game. */
  rewardsVisits: boolean;

  // ---- what costs money

  /** What money buys. */
  sells: 'goods' | 'goodsAndCoins' | 'nothing';
  /** Whether gold may buy another draw, or other goods in a shop: in some countries that is a game of chance. */
  sellsChances: boolean;
  /** What of a price is left, for reports. */
  priceShare: number;
  /** Whether the player may go on when the store does not answer. */
  canLeaveStore: boolean;
  /** The maker of the app's store. His players sign in with him, and the server confirms their purchases. */
  store: 'google' | 'apple' | 'appleInChina' | 'other';
  /** The language of those to whom the store sells nothing. */
  storeClosedFor: 'ru' | undefined;
  /**
   * Who knows of a subscription: the store, which gives proofs of it, the network's account, or the server alone.
   * Others have a smaller gift, products for trying it, or nothing but the trying.
   */
  subscription: 'store' | 'account' | 'server' | 'small' | 'testProducts' | 'trial';
  /** How often it is offered. */
  subscriptionOffers: '1 day' | '3 day';
  /** Whether its buttons have to tell all that will be paid. */
  spellsOutPrices: boolean;
  /** Whose tickets stand beside the prices while there is a lottery. */
  lottery: 'own' | 'ok' | 'vk';

  // ---- adverts

  /** Adverts bring more than purchases. */
  livesOnAdverts: boolean;
  /** Whether the portal shows its own adverts only, whatever the app around the game has. */
  hasOnlyOwnAdverts: boolean;
  /** What the app may have to show them. Where there are both, the second is for those to whom the store is closed. */
  advertKits: readonly ('adMob' | 'myTarget')[];
  /** Whether the end of an advert is always told, so that nobody has to guess it. */
  tellsAdvertEnd: boolean;
  /** Whether the player has earned his reward when he leaves an advert that does not end. */
  rewardsLeftAdverts: boolean;

  // ---- who else hears of players

  listeners: readonly Listener[];
  /** The account with the service that counts installations: that of all apps, one of the channel's own, or none. */
  adjust: 'shared' | 'own' | 'none';
}

/** Whether there is a server that knows the player. */
export const hasServer = ({ server }: Traits): boolean => server === 'page' || server === 'deployment';
