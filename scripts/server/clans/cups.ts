/*
 * Answers a request about a cup: it chooses the rivals, gives each a pace and leaves the standings
 * to answerCups. The stars of a participant live as JSON in a row of their own, read before the
 * answer and written back after it. The clans themselves are only read here.
 */
import { ONE_MINUTE } from '../../../src/engine/util/intervals.ts';
import { RecordFields } from '../../../src/framework/core/storage/RecordFields.ts';
import { checkSender, type Paths, textOf } from '../Backend.ts';
import { answerCups, type ScriptedRival } from './answerCups.ts';
import { load } from './clans.ts';

/** One cup follows the other, since nobody wants to wait for it. */
const TIME = { begin: 0, duration: 20 * ONE_MINUTE, pause: ONE_MINUTE };
/** Stars a minute, of the one that is listed first. */
const PACE = 12;

const paths: Paths = {
  /** The clans compete, and the members of each among themselves. */
  '/dailycup/sync/': ({ body, authorization }, { db, now }) => {
    const userId = textOf(body.userId);
    checkSender(userId, authorization);
    const { clans } = load(db);
    const own = clans.find(({ members }) => members.some(({ id }) => id === userId));
    if (!own) return {};
    const type = textOf(body.type);
    const isClan = type === 'clan';
    const playerId = isClan ? own.id : userId;
    const all: Omit<ScriptedRival, 'pace'>[] = isClan
      ? clans.map(({ id, name, emblem }) => ({ id, name, avatar: String(emblem) }))
      : own.members.map(({ id, name = '' }) => ({ id, name }));
    // The participant is left out before the numbering, so the paces have no gap: the rivals get
    // 12, 6, 4 and then 3 stars a minute.
    const rivals = all
      .filter(({ id }) => id !== playerId)
      .map((rival, index) => ({ ...rival, pace: PACE / (index + 1) }));
    // In a clan's cup playerId is the clan's id, so its members share one row; otherwise each
    // player has his own.
    const key = `${type}_${playerId}`;
    const row = db.prepare('SELECT stars FROM cups WHERE participant = ?').get(key) as
      | { stars: string }
      | undefined;
    const stars: Record<number, number> = row ? JSON.parse(row.stars) : {};
    const fields = new RecordFields(body);
    const question = { start: fields.number('start'), delta: Math.max(0, fields.number('delta') ?? 0) };
    const answer = answerCups({ ...TIME, rivals, playerId, stars }, question, now());
    // answerCups was given this very object, so what it has changed in it is kept for the next
    // request.
    db.prepare('REPLACE INTO cups (participant, stars) VALUES (?, ?)').run(key, JSON.stringify(stars));
    return answer;
  },
};

export const cups = { paths, tables: ['cups (participant TEXT PRIMARY KEY, stars TEXT NOT NULL)'] };
