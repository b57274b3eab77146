/*
 * Keeps requests between players until their receiver deletes them, and lists made-up players for
 * competitions. A request handler takes the acting player from the path and checks him before it
 * touches the table, so the stored sender is the one who was checked.
 */
import { RIVAL_NAMES } from '../../src/features/missions/competition/rivalNames.ts';
import { checkSender, isGuest, type Paths, Refusal, textOf } from './Backend.ts';

/**
 * The faces repeat after this many names: index 11 gets face_12, index 12 gets face_1 again.
 */
const FACES = 12;

/** Nobody has played on this server yet, so feasts are held with made-up people. */
const madeUpPlayers = RIVAL_NAMES.map((name, index) => ({
  id: `made_up_${index}`,
  name,
  avatar: `#avatars/face_${(index % FACES) + 1}.png`,
}));

const paths: Paths = {
  '/competitionplayers/': () => madeUpPlayers,

  /** What others have sent to the player. */
  '/friendrequests/getmy/': ({ rest: [player = ''], authorization }, { db }) => {
    checkSender(player, authorization);
    return db
      .prepare('SELECT id, sender AS fromUserId, type FROM requests WHERE receiver = ? ORDER BY id')
      .all(player)
      .map((request) => ({ ...(request as object), id: String((request as { id: number }).id) }));
  },

  '/friendrequests/create/': ({ rest: [player = ''], body, authorization }, { db }) => {
    checkSender(player, authorization);
    const receiver = textOf(body.toUserId);
    const type = Number(body.type);
    // The friend would learn the player's id.
    if (isGuest(player)) throw new Refusal(403, 'Not signed in');
    // A missing type has become NaN and is refused here, while 0 passes as a type.
    if (!receiver || !Number.isInteger(type)) throw new Refusal(400, 'No request');
    db.prepare('INSERT INTO requests (receiver, sender, type) VALUES (?, ?, ?)').run(receiver, player, type);
  },

  '/friendrequests/delete/': ({ rest: [player = ''], body, authorization }, { db }) => {
    checkSender(player, authorization);
    // With the receiver in the condition, the id of somebody else's request matches no row and
    // nothing happens. The id comes as text, which SQLite compares as a number with this column.
    db.prepare('DELETE FROM requests WHERE id = ? AND receiver = ?').run(textOf(body.id), player);
  },
};

const tables = [
  `requests (
    id INTEGER PRIMARY KEY AUTOINCREMENT, receiver TEXT NOT NULL, sender TEXT NOT NULL, type INTEGER NOT NULL
  )`,
];

export const friends = { paths, tables };
