/*
 * Stores the name and avatar by which others see a player. Anybody may ask for a name, but a
 * change needs the authorization of the player himself.
 */
import { checkSender, type Paths, textOf } from './Backend.ts';
import type { Database } from './openDatabase.ts';

/** How others see a player. */
export interface PlayerInfo {
  name: string;
  avatar: string;
}

/** Empty texts for what nobody has told. */
export function readPlayerInfo(db: Database, player: string): PlayerInfo {
  const row = db.prepare('SELECT name, avatar FROM players WHERE id = ?').get(player);
  return (row as PlayerInfo | undefined) ?? { name: '', avatar: '' };
}

const paths: Paths = {
  '/info/name/': ({ rest: [player = ''] }, { db }) => ({ name: readPlayerInfo(db, player).name }),

  /** A game tells what has changed. */
  '/info/': ({ rest: [player = ''], body, authorization }, { db }) => {
    checkSender(player, authorization);
    // REPLACE writes the whole row, so the stored values are laid under the new ones: a body with
    // only an avatar keeps the name.
    const { name, avatar } = { ...readPlayerInfo(db, player), ...body };
    db.prepare('REPLACE INTO players (id, name, avatar) VALUES (?, ?, ?)').run(
      player,
      textOf(name),
      textOf(avatar),
    );
  },
};

const tables = ['players (id TEXT PRIMARY KEY, name TEXT NOT NULL, avatar TEXT NOT NULL)'];

export const players = { paths, tables };
