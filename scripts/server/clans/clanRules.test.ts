/*
 * Plays through the clan rules by calling them directly on a fresh state, with a clock the tests
 * move by hand. The three tests cover membership and ownership, the limits on energy help, and
 * what happens to guests' ids. Refusals are compared by their reason, other answers by their
 * content.
 */
import { beforeEach, expect, it } from 'vitest';
import { texts } from '../../../content/texts/en/clans.ts';
import { ONE_DAY } from '../../../src/engine/util/intervals.ts';
import { MESSAGE_TYPE_ENERGY, PHRASE_TYPES } from '../../../src/features/clans/ClansConfig.ts';
import { beginClans, type ClansState } from './ClansState.ts';
import { clanRules } from './clanRules.ts';

let state: ClansState;
/**
 * `world.now` reads this variable at each call, so raising it in a test ages the messages already
 * posted.
 */
let time: number;
const world = { now: () => time, getProfile: () => ({}) };

/** What the player is told: the reason of a refusal, or the answer. */
function ask(path: string, sender: string, body: Record<string, unknown> = {}, rest: string[] = []): unknown {
  const answer = clanRules[`/clans/${path}`]!(state, { sender, rest, body }, world) as { error?: string };
  // Each textual reason must also exist among the English clan texts; the `{ code }` of a taken
  // name is exempt.
  if (typeof answer.error === 'string') expect(texts).toHaveProperty([answer.error]);
  return answer.error ?? answer;
}
const join = (sender: string, clanId: string, userRating = 10) => ask('join', sender, { clanId, userRating });
const listMembers = (id: string) =>
  (ask('claninfo/', '', {}, [id]) as { players: { id: string }[] }).players.map((player) => player.id);

beforeEach(() => {
  state = beginClans();
  time = 1000;
});

it('takes who fits, and lets the owner alone change a clan', () => {
  // Clan 3 starts with 50 members, clan 4 asks for level 40 against a rating of 10, and there is
  // no clan 99.
  expect([join('ann', '3'), join('ann', '4'), join('ann', '99')]).toEqual([
    ...['ClanErrors.clanIsFull', 'ClanErrors.lowLevel', 'ClanErrors.unusable'],
  ]);
  // Neither has joined anything: asking for their own clan is what puts them into the first one,
  // Ann before Bob, which makes her the owner.
  for (const player of ['ann', 'bob']) ask('userclan/', player, {}, [player]);
  expect(listMembers('1')).toEqual(['ann', 'bob']);
  const form = { name: 'Skip', emblem: 2, requiredLevel: 9 };
  expect(ask('edit', 'bob', form)).toBe('ClanErrors.unusable');
  expect(ask('edit', 'ann', { ...form, name: 'early birds' })).toEqual({ code: 'ER_DUP_ENTRY' });
  expect(ask('edit', 'ann', form)).toMatchObject({ name: 'Skip', membersCount: 2 });
  expect(ask('create', 'cat', { ...form, rating: 12 })).toEqual({ code: 'ER_DUP_ENTRY' });
  // The emblem 0 is what fails here; a long name alone would just be cut.
  expect(ask('create', 'cat', { ...form, name: 'x'.repeat(40), emblem: 0 })).toBe('ClanErrors.unusable');
  // The clan goes on, and whoever has left it is not brought back.
  ask('leave', 'ann', { clanId: '1' });
  expect(ask('userclan/', 'ann', {}, ['ann'])).toEqual({});
  // With Ann gone Bob is first in the list, so the edit refused to him before now succeeds.
  expect(ask('edit', 'bob', { ...form, emblem: 3 })).toMatchObject({ emblem: 3 });
  // Of the clans that a rating of 10 opens, the third is full and the second is the largest left,
  // with 31 members.
  expect(ask('autofit/', '', { userRating: 10 })).toEqual({ clanId: '2' });
});

it('counts six answers to a request and one from each member, for a day, and gives each out once', () => {
  const helpers = ['b', 'c', 'd', 'e', 'f', 'g', 'h'];
  for (const player of ['ann', ...helpers]) join(player, '7');
  const request = () =>
    (ask('message/create', 'ann', { clanId: '7', type: MESSAGE_TYPE_ENERGY }) as { messageId: number })
      .messageId;
  const messageId = request();
  const help = (player: string, id = messageId) => ask('message/sendhelp', player, { messageId: id });
  expect([help('ann'), help('stranger')]).toEqual(['ClanErrors.unusable', 'ClanErrors.unusable']);
  // Eight calls: b's second is refused as a repeat, c to g bring the count to six, and h comes too
  // late for a place.
  const answers = [help('b'), help('b'), ...helpers.slice(1).map((player) => help(player))];
  expect(answers.filter((answer) => typeof answer === 'string')).toEqual([
    ...['ClanErrors.enoughHelp', 'ClanErrors.enoughHelp'],
  ]);
  const [first, second] = state.messages[0]!.presents;
  const collect = (player: string, helpId: number) => ask('message/collecthelp', player, { helpId });
  // Bob gave this present but it is addressed to Ann, so he gets the same refusal as she does on
  // her second try.
  expect([collect('b', first!.id), collect('ann', first!.id), collect('ann', first!.id)]).toEqual([
    ...['ClanErrors.alreadyCollected', {}, 'ClanErrors.alreadyCollected'],
  ]);
  const late = request();
  time += ONE_DAY;
  expect([help('b', late), collect('ann', second!.id)]).toEqual(['ClanErrors.tooLate', 'ClanErrors.tooLate']);
});

it('tells nobody the ids of guests, and lets them keep their place when they sign in', () => {
  join('__secret', '7');
  ask('message/create', '__secret', { clanId: '7', type: PHRASE_TYPES[0] });
  join('ann', '7');
  const seen = ask('message/list/', 'ann', {}, ['7']);
  expect(JSON.stringify([seen, listMembers('7')])).not.toContain('secret');
  ask('changeuserid', 'bob', { oldUserId: 'ann' });
  expect(listMembers('7')).toContain('ann');
  ask('changeuserid', 'bob', { oldUserId: '__secret' });
  // The guest joined before Ann, and Bob takes over that very place instead of going to the end.
  expect(listMembers('7').slice(-2)).toEqual(['bob', 'ann']);
  expect(ask('changeuserid', 'bob', { oldUserId: '__unknown' })).toEqual({});
});
