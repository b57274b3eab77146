/*
 * Holds the rules of the clans as a table from path to function. A caller picks the rule by path,
 * learns from findSender who asks, and hands over the shared ClansState, which the rules change in
 * place. They take the sender's identity as given, but check membership, ownership and the values
 * in the body before they change anything. Whatever is refused comes back as an object with
 * `error`; nothing is thrown for it. Order in the state carries meaning: the first member owns a
 * clan, and messages lie from oldest to newest.
 */
import { pageConfig } from '../../../src/boot/config/page.ts';
import {
  ClansConfig,
  MESSAGE_TYPE_ENERGY,
  MESSAGE_TYPE_GIFT,
  PHRASE_TYPES,
} from '../../../src/features/clans/ClansConfig.ts';
import { createProducts } from '../../../src/features/shop/catalogue.ts';
import { isRecord } from '../../../src/framework/core/storage/RecordFields.ts';
import { isGuest, textOf } from '../Backend.ts';
import type { ClansState, Member, StoredClan, StoredMessage } from './ClansState.ts';
import { beginPresent, describeClan, describeMessage, getRating, type World } from './describe.ts';

export interface ClanQuestion {
  /** Who he is has been checked. Nobody where it does not matter. */
  sender: string;
  /** What follows the path's name. */
  rest: readonly string[];
  /**
   * Unchecked values from outside, so each rule has to test the type of a field before relying on
   * it.
   */
  body: Readonly<Record<string, unknown>>;
}

type Rule = (state: ClansState, question: ClanQuestion, world: World) => unknown;

/** Clans in a list. */
const MANY = 50;
/** The latest ones that members get. */
const MESSAGES = 300;
const COINS_PER_DOLLAR = 10;

/**
 * The reason is mostly the key of a text for the player, but a taken name gives an object with a
 * `code`.
 */
const refuse = (error: unknown) => ({ error });
/**
 * Both ends count as inside. Fractions and numbers written as text fail, because Number.isInteger
 * converts nothing.
 */
const isBetween = (value: unknown, least: number, most: number): value is number =>
  Number.isInteger(value) && Number(value) >= least && Number(value) <= most;

/**
 * Compared strictly: clan ids are strings, so the number 3 does not find the clan "3".
 */
const findClan = (state: ClansState, id: unknown) => state.clans.find((clan) => clan.id === id);
const clanOf = (state: ClansState, player: string) =>
  state.clans.find(({ members }) => members.some(({ id }) => id === player));

// ---- members

function leaveAll({ clans }: ClansState, player: string): void {
  // A clan left by its last member stays in the list with no members, and whoever enters next owns
  // it.
  for (const clan of clans) clan.members = clan.members.filter(({ id }) => id !== player);
}

/** A player is in one clan at most. */
function enter(state: ClansState, clan: StoredClan, member: Member): void {
  // Leaving comes first, so joining one's own clan again moves the player to the end of its list
  // and can cost him the ownership.
  leaveAll(state, member.id);
  clan.members.push(member);
  // Others know a guest by his index here, so entries are added once, at the end, and must not be
  // removed or reordered.
  if (isGuest(member.id) && !state.guests.includes(member.id)) state.guests.push(member.id);
}

/** Only members see where the clans are, so whoever has signed in begins in one. */
function welcome(state: ClansState, player: string, world: World): void {
  if (isGuest(player) || state.welcomed.includes(player)) return;
  // Noted before a clan is looked for: a player who is already in one, or finds no room, is not
  // placed on a later visit either.
  state.welcomed.push(player);
  const clan = state.clans.find(({ members }) => members.length < ClansConfig.MAX_SIZE);
  if (clan && !clanOf(state, player))
    enter(state, clan, { id: player, level: world.getProfile(player).level ?? 0 });
}

/** All that the guest has done now bears the other id. */
function renamePlayer(state: ClansState, old: string, id: string): void {
  // Settled before the loop changes any ids. If the new id already has a clan, the guest's
  // membership is dropped, or the player would be in two; otherwise the id is replaced in place,
  // which keeps rank and ownership.
  const isMember = clanOf(state, id) !== undefined;
  for (const clan of state.clans) {
    if (isMember) clan.members = clan.members.filter((member) => member.id !== old);
    for (const member of clan.members) if (member.id === old) member.id = id;
  }
  for (const message of state.messages) {
    if (message.author === old) message.author = id;
    for (const present of message.presents) {
      if (present.from === old) present.from = id;
      if (present.to === old) present.to = id;
    }
  }
}

// ---- the clan itself

function readForm({ body }: ClanQuestion): Pick<StoredClan, 'name' | 'emblem' | 'requiredLevel'> | undefined {
  // A name that is too long is shortened, not refused; the check for a taken name then sees the
  // shortened one.
  const name = textOf(body.name).slice(0, ClansConfig.NAME_LENGTH);
  const { emblem, requiredLevel } = body;
  const { MIN_REQUIRED_LEVEL, MAX_REQUIRED_LEVEL } = ClansConfig;
  if (!name || !isBetween(emblem, 1, 99)) return undefined;
  return isBetween(requiredLevel, MIN_REQUIRED_LEVEL, MAX_REQUIRED_LEVEL)
    ? { name, emblem, requiredLevel }
    : undefined;
}

/**
 * Case makes no difference. An owner passes his clan as `own`, so that he can keep its name while
 * changing the rest.
 */
const isTaken = ({ clans }: ClansState, name: string, own?: StoredClan) =>
  clans.some((clan) => clan !== own && clan.name.toLowerCase() === name.toLowerCase());

/**
 * Ratings count from 1 and levels from 0: a rating of 10 is stored as level 9. Anything unusable
 * becomes level 0.
 */
const toLevel = (rating: unknown) => (isBetween(rating, 1, 10_000) ? rating - 1 : 0);

/** Why the player can't come in. */
function findObstacle({ members, requiredLevel }: StoredClan, rating: unknown): string | undefined {
  // A full clan is reported as full even to someone whose level is too low as well.
  if (members.length >= ClansConfig.MAX_SIZE) return 'ClanErrors.clanIsFull';
  return toLevel(rating) + 1 < requiredLevel ? 'ClanErrors.lowLevel' : undefined;
}

// ---- presents

const products = createProducts({ ...pageConfig('zelvora', ''), name: 'zelvora' });

/** What everybody in the clan gets for a purchase. */
function findGift(data: unknown): number | undefined {
  const name = isRecord(data) ? textOf(data.purchase) : '';
  // Names come from the request, so only the catalogue's own keys count; "constructor" would
  // otherwise find something inherited.
  const product = Object.hasOwn(products, name) ? products[name] : undefined;
  // The price is rounded before it is multiplied: 4.99 becomes 5 and gives 50 coins. Products
  // without `clanGift` give undefined, those without a price 0, and the gift rule refuses both.
  return product?.clanGift ? Math.round(product.price ?? 0) * COINS_PER_DOLLAR : undefined;
}

/**
 * The last moment is already over: with a lifetime of 1000, a message from 5000 is open at 5999
 * and closed at 6000.
 */
const isOver = ({ type, date }: StoredMessage, now: number) => {
  const { MESSAGE_HELP_LIFETIME, MESSAGE_GIFT_LIFETIME } = ClansConfig;
  return now >= date + (type === MESSAGE_TYPE_ENERGY ? MESSAGE_HELP_LIFETIME : MESSAGE_GIFT_LIFETIME);
};

/**
 * The author must be in a clan, or reading its id throws; callers check the membership first.
 */
function post(state: ClansState, author: string, type: number, { now }: World): StoredMessage {
  const message = {
    ...{ id: ++state.lastNumber, clan: clanOf(state, author)!.id },
    ...{ type, date: now(), author, presents: [] },
  };
  state.messages.push(message);
  return message;
}

/**
 * Makes the rule for one type of message; `field` names the place in the body where the present's
 * number stands.
 */
const collect =
  (type: number, field: string): Rule =>
  ({ messages }, { sender, body }, { now }) => {
    const isOwn = ({ id, to }: StoredMessage['presents'][number]) => id === body[field] && to === sender;
    const message = messages.find((each) => each.type === type && each.presents.some(isOwn));
    const present = message?.presents.find(isOwn);
    // An unknown number, a present for somebody else and one collected before all get the same
    // answer.
    if (!message || !present || present.isCollected) return refuse('ClanErrors.alreadyCollected');
    // The time runs from the date of the message, not from when the present was added to it.
    if (isOver(message, now())) return refuse('ClanErrors.tooLate');
    present.isCollected = true;
    return {};
  };

/** By these everybody may ask. */
const OPEN = ['/clans/claninfo/', '/clans/listtop', '/clans/list', '/clans/autofit/'];

/** Who says that he asks; nothing where it does not matter. */
export function findSender(
  path: string,
  { rest, body }: Pick<ClanQuestion, 'rest' | 'body'>,
): string | undefined {
  if (OPEN.includes(path)) return undefined;
  // `newUserId` goes first because in a change of id the sender is the one who takes over, not the
  // guest he was.
  return textOf(path === '/clans/userclan/' ? rest[0] : (body.newUserId ?? body.userId));
}

/** By their paths. Each answers a question, and changes what is known of the clans. */
export const clanRules: Readonly<Record<string, Rule>> = {
  '/clans/userclan/': (state, question, world) => {
    const { sender } = question;
    // Has to come before the clan is looked up, so that a newcomer's first answer already shows
    // the clan he was put into.
    welcome(state, sender, world);
    return describeClan(state, clanOf(state, sender), sender, world);
  },

  '/clans/claninfo/': (state, { rest: [id], sender }, world) =>
    describeClan(state, findClan(state, id), sender, world),

  '/clans/listtop': (state, { sender }, world) =>
    [...state.clans]
      .sort((a, b) => getRating(b, world) - getRating(a, world))
      .slice(0, MANY)
      .map((clan) => ({ ...describeClan(state, clan, sender, world), players: undefined })),

  '/clans/list': (state, { sender, body }, world) => {
    // Without a name this is empty, which every clan's name includes, so the list then simply
    // starts from the beginning.
    const name = textOf(body.name).toLowerCase();
    return state.clans
      .filter((clan) => clan.name.toLowerCase().includes(name))
      .slice(0, MANY)
      .map((clan) => ({ ...describeClan(state, clan, sender, world), players: undefined }));
  },

  '/clans/create': (state, question, world) => {
    const { sender, body } = question;
    const form = readForm(question);
    if (!form) return refuse('ClanErrors.unusable');
    if (isTaken(state, form.name)) return refuse({ code: 'ER_DUP_ENTRY' });
    const clan: StoredClan = { id: String(++state.lastNumber), ...form, members: [] };
    state.clans.push(clan);
    // Entering also takes the founder out of his former clan. As the only member he is first, and
    // so the owner.
    enter(state, clan, { id: sender, level: toLevel(body.rating) });
    return describeClan(state, clan, sender, world);
  },

  '/clans/edit': (state, question, world) => {
    const { sender } = question;
    const clan = clanOf(state, sender);
    const form = readForm(question);
    // The clan was found through the sender, so it has at least one member and `members[0]`
    // exists.
    if (!clan || !form || clan.members[0]!.id !== sender) return refuse('ClanErrors.unusable');
    if (isTaken(state, form.name, clan)) return refuse({ code: 'ER_DUP_ENTRY' });
    return describeClan(state, Object.assign(clan, form), sender, world);
  },

  '/clans/join': (state, { sender, body }, world) => {
    const clan = findClan(state, body.clanId);
    const obstacle = clan ? findObstacle(clan, body.userRating) : 'ClanErrors.unusable';
    if (!clan || obstacle) return refuse(obstacle);
    enter(state, clan, { id: sender, level: toLevel(body.userRating) });
    return describeClan(state, clan, sender, world);
  },

  '/clans/leave': (state, { sender, body }) => {
    if (clanOf(state, sender)?.id !== body.clanId) return refuse('ClanErrors.unusable');
    leaveAll(state, sender);
    return {};
  },

  /** The liveliest one that takes him. */
  '/clans/autofit/': ({ clans }, { body }) => {
    // `filter` makes a new array, so the sorting below leaves the order of the state's clans
    // alone. Between clans of equal size the earlier one wins.
    const fitting = clans.filter((clan) => !findObstacle(clan, body.userRating));
    const [best] = fitting.sort((a, b) => b.members.length - a.members.length);
    return best ? { clanId: best.id } : refuse('ClanErrors.noneFits');
  },

  '/clans/gift': (state, { sender, body }, world) => {
    const coins = findGift(body.data);
    const clan = clanOf(state, sender);
    if (!clan || clan.id !== body.clanId || !coins) return refuse('ClanErrors.unusable');
    const message = post(state, sender, MESSAGE_TYPE_GIFT, world);
    message.coins = coins;
    // The buyer gets no present himself, and whoever joins later gets none from this purchase.
    for (const { id } of clan.members) if (id !== sender) beginPresent(state, message, sender, id);
    return {};
  },

  /** Where there is none to move, that is no error: the game would ask for ever. */
  '/clans/changeuserid': (state, { sender, body }) => {
    const old = textOf(body.oldUserId);
    // Only a guest's id can be given up. With any other old id nothing changes, and the answer is
    // the same.
    if (isGuest(old)) renamePlayer(state, old, sender);
    return {};
  },

  '/clans/message/list/': (state, { sender, rest: [id] }, world) => {
    // Outsiders get an empty list instead of a refusal.
    if (clanOf(state, sender)?.id !== id) return { messages: [] };
    const messages = state.messages.filter(({ clan }) => clan === id).slice(-MESSAGES);
    return { messages: messages.map((message) => describeMessage(state, message, sender, world)) };
  },

  '/clans/message/create': (state, { sender, body }, world) => {
    const { type } = body;
    const isKnown = type === MESSAGE_TYPE_ENERGY || PHRASE_TYPES.includes(type as number);
    if (!isKnown || clanOf(state, sender)?.id !== body.clanId) return refuse('ClanErrors.unusable');
    return { messageId: post(state, sender, type as number, world).id };
  },

  '/clans/message/sendhelp': (state, { sender, body }, world) => {
    const message = state.messages.find(({ id }) => id === body.messageId);
    const isMember = message && clanOf(state, sender)?.id === message.clan;
    if (!isMember || message.type !== MESSAGE_TYPE_ENERGY || message.author === sender)
      return refuse('ClanErrors.unusable');
    const { presents, author } = message;
    // Full or already answered by this sender: six presents from others, or one from him, are
    // enough to end it for him.
    const isDone = presents.length >= ClansConfig.HELP.times || presents.some(({ from }) => from === sender);
    const isHelped = !isDone && !isOver(message, world.now());
    if (isHelped) beginPresent(state, message, sender, author);
    // The message goes back even with a refusal, so the answer can hold `messages` and `error`
    // together. Being done outranks being late when both are true.
    return {
      messages: [describeMessage(state, message, sender, world)],
      ...(!isHelped && refuse(isDone ? 'ClanErrors.enoughHelp' : 'ClanErrors.tooLate')),
    };
  },

  '/clans/message/collecthelp': collect(MESSAGE_TYPE_ENERGY, 'helpId'),
  '/clans/message/collectgift': collect(MESSAGE_TYPE_GIFT, 'giftId'),
};
