/*
 * Keeps the chat between players and the person at the terminal in one table, where isResponse
 * tells the desk's rows from the players'. Requests add messages, list them and mark them;
 * answerAsDesk turns a typed line into an answer, a gift or the end of a conversation. The two
 * sides meet in lastPlayer: until somebody has listed his messages after a start, typed lines go
 * nowhere.
 */
import { isRecord } from '../../src/framework/core/storage/RecordFields.ts';
import { type Backend, checkSender, type Paths, textOf } from './Backend.ts';
import type { Database } from './openDatabase.ts';
import { print } from './reports.ts';

interface Message {
  id: number;
  dialogueId: number;
  status: string;
}

/** By it the desk ends a conversation. */
const RESOLVED = 'resolved';

/** Whoever sits at the terminal talks to the player who looked into his conversation last. */
let lastPlayer: string | undefined;

/**
 * The status of the newest row stands for the whole conversation, so this one row tells add
 * whether to begin another.
 */
function findLast(db: Database, player: string): Message | undefined {
  const query = 'SELECT id, dialogueId, status FROM chat WHERE userId = ? ORDER BY id DESC LIMIT 1';
  return db.prepare(query).get(player) as Message | undefined;
}

function add(
  { db, now }: Backend,
  userId: string,
  { message, tag = '', isResponse }: { message: string; tag?: string; isResponse: boolean },
): void {
  const last = findLast(db, userId);
  // The comparison counts as 0 or 1: after an open message of dialogue 3 the next one stays in 3,
  // after a resolved one it begins 4.
  const dialogueId = last ? last.dialogueId + Number(last.status === RESOLVED) : 1;
  db.prepare(
    'INSERT INTO chat (userId, dialogueId, postDate, message, tag, isResponse) VALUES (?, ?, ?, ?, ?, ?)',
  ).run(userId, dialogueId, new Date(now()).toISOString(), message, tag, Number(isResponse));
}

const paths: Paths = {
  '/chat/messages/': ({ rest: [player = ''], authorization }, { db }) => {
    checkSender(player, authorization);
    // Set after the check, so a refused request does not change whom the desk talks to. Sending a
    // message does not set it either.
    lastPlayer = player;
    return db.prepare('SELECT * FROM chat WHERE userId = ? ORDER BY id').all(player);
  },

  '/chat/message': ({ body, authorization }, backend) => {
    const player = textOf(body.userid);
    const message = textOf(body.message);
    checkSender(player, authorization);
    // isResponse is fixed here, whatever the body claims. A player may tag his message as a gift,
    // but acceptGift looks at the desk's rows alone.
    add(backend, player, { message, tag: textOf(body.categoryTag), isResponse: false });
    print('help desk', `${textOf(body.name)} (${player}): ${message}`);
  },

  '/chat/markAsRead': ({ body, authorization }, { db }) => {
    const player = textOf(body.userid);
    checkSender(player, authorization);
    db.prepare('UPDATE chat SET readByUser = 1 WHERE userId = ? AND isResponse = 1').run(player);
  },

  '/chat/acceptGift': ({ body, authorization }, { db }) => {
    const id = Number(body.id);
    const gift = db
      .prepare("SELECT userId FROM chat WHERE id = ? AND tag = 'gift' AND isResponse = 1")
      .get(id);
    // A gift that was taken has another tag and is no longer found, so asking twice ends here
    // without an error.
    if (!gift) return;
    // The owner comes from the stored row, since the body names only the gift.
    checkSender((gift as { userId: string }).userId, authorization);
    db.prepare("UPDATE chat SET tag = 'takengift' WHERE id = ?").run(id);
  },
};

function readGift(line: string): Record<string, unknown> | undefined {
  try {
    const gift: unknown = JSON.parse(line);
    return isRecord(gift) ? gift : undefined;
  } catch {
    // Lines are typed by hand, so broken JSON is to be expected: give prints a hint and stores
    // nothing.
    return undefined;
  }
}

/** A gift may be another player's game. */
function give(line: string, player: string, backend: Backend): void {
  const gift = readGift(line);
  if (!gift) {
    console.log('This gift is no JSON.');
    return;
  }
  const { restoreProgressId: source } = gift;
  if (source)
    backend.db.prepare('REPLACE INTO released (player, source) VALUES (?, ?)').run(player, String(source));
  // The line is stored as it was typed, and the game gets it as the text of the message.
  add(backend, player, { message: line, tag: 'gift', isResponse: true });
}

/** A line from the terminal: an answer, a gift as JSON, or the end of the conversation. */
export function answerAsDesk(line: string, backend: Backend): void {
  const { db } = backend;
  if (!lastPlayer || !line.trim()) return;
  // Whoever answers has read what was written.
  db.prepare('UPDATE chat SET readByUser = 1 WHERE userId = ? AND isResponse = 0').run(lastPlayer);
  // Spaces around this word do not matter, but a gift has to start with its brace: with a space
  // before it, the line goes out as a plain answer.
  if (line.trim() === RESOLVED) {
    const last = findLast(db, lastPlayer);
    if (last) db.prepare('UPDATE chat SET status = ? WHERE id = ?').run(RESOLVED, last.id);
  } else if (line.startsWith('{')) give(line, lastPlayer, backend);
  else add(backend, lastPlayer, { message: line, isResponse: true });
}

const tables = [
  `chat (id INTEGER PRIMARY KEY, userId TEXT NOT NULL, dialogueId INTEGER NOT NULL, postDate TEXT NOT NULL,
    message TEXT NOT NULL, tag TEXT NOT NULL, isResponse INTEGER NOT NULL, readByUser INTEGER NOT NULL DEFAULT 0,
    status TEXT NOT NULL DEFAULT 'open')`,
];

export const helpDesk = { paths, tables };
