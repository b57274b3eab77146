import { randomUUID } from 'node:crypto';
import { isRecord } from '../../src/framework/core/storage/RecordFields.ts';
import { checkSender, type Paths, Refusal } from './Backend.ts';
import type { Database } from './openDatabase.ts';

type Records = Readonly<Record<string, unknown>>;

interface Progress {
  session: string;
  records: Records;
  /** A new session begins with all that there is of its game; until then the old one is kept. */
  isReplaced: boolean;
  /** The session in which the game was last played, as far as the server has heard. */
  player?: string;
}

/** The device that sent it is no longer the one that plays. */
const SESSION_EXPIRED = 99;

function load(db: Database, player: string): Progress | undefined {
  const row = db.prepare('SELECT progress FROM progress WHERE player = ?').get(player);
  return row && JSON.parse((row as { progress: string }).progress);
}

/** Whole or not at all. */
function save(db: Database, player: string, progress: Progress): void {
  db.prepare('REPLACE INTO progress (player, progress) VALUES (?, ?)').run(player, JSON.stringify(progress));
}

function begin(db: Database, player: string, isReplaced: boolean): string {
  const session = randomUUID();
  save(db, player, { records: {}, ...load(db, player), session, isReplaced });
  return session;
}

const compareOf = (user: unknown) => (isRecord(user) && Number(user.progressCompare)) || 0;

/**
 * Not all that is earned counts as getting further. Where both got equally far another device may have played since, and
 * the server's game stays, unless it comes from the very device that asks: then that one has the same game, or more.
 */
function isKept({ records, player }: Progress, session: string | undefined, device: object): boolean {
  const lead = compareOf(records.users) - compareOf(device);
  return lead > 0 || (lead === 0 && records.users !== undefined && player !== session);
}

/** Each family of units is sent by itself, and comes back with the others of its board. */
function gatherUnits(records: Records): Records {
  const gathered: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(records)) {
    const [, family, slot = ''] = /^units_(.+?)(?:_([12]))?$/.exec(key) ?? [];
    if (family === undefined) gathered[key] = value;
    else gathered[`units${slot}`] = { ...(gathered[`units${slot}`] as Records), [family]: value };
  }
  return gathered;
}

const paths: Paths = {
  /** One device has the session. Any other gets a new one, and the game that got further is kept. */
  '/newsync/': ({ rest: [player = '', session, token], body }, { db }) => {
    checkSender(player, token);
    const progress = load(db, player);
    if (progress && progress.session === session) return {};
    const kept = progress && isKept(progress, session, body) ? progress.records : undefined;
    const key = begin(db, player, !kept);
    // The other game goes, and what was paid for in it is still the player's.
    return kept ? { key, sync: gatherUnits(kept) } : { key, payments: progress?.records.payments };
  },

  '/sync/': ({ rest: [player = '', session], body: { version: _, ...changed } }, { db }) => {
    const progress = load(db, player);
    if (!progress || progress.session !== session) return { error: SESSION_EXPIRED };
    const records = progress.isReplaced ? changed : { ...progress.records, ...changed };
    save(db, player, { session, records, isReplaced: false, player: session });
    return {};
  },

  /** Another player's game, if it was released for this one. */
  '/getprogress/': ({ rest: [player = '', source = ''] }, { db }) => {
    const query = db.prepare('SELECT 1 FROM released WHERE player = ? AND source = ?');
    const progress = query.get(player, source) ? load(db, source) : undefined;
    if (!progress) throw new Refusal(403, 'Not released');
    return { key: begin(db, player, true), sync: gatherUnits(progress.records) };
  },

  /** A player who has signed in goes on under another id. */
  '/users/off/': () => ({}),
};

const tables = [
  'progress (player TEXT PRIMARY KEY, progress TEXT NOT NULL)',
  'released (player TEXT NOT NULL, source TEXT NOT NULL, PRIMARY KEY (player, source))',
];

export const sync = { paths, tables };
