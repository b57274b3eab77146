/*
 * Runs the rules of clanRules against one JSON document that holds the state of all clans. A
 * request finds its sender and checks him, loads the state, hands it to the rule and saves it
 * again before the answer goes out. Rules change the state they are given in place, and learn the
 * time and the players' profiles through observe alone.
 */
import { isRecord, RecordFields } from '../../../src/framework/core/storage/RecordFields.ts';
import { type Backend, checkSender, type Path, type Paths } from '../Backend.ts';
import { readPlayerInfo } from '../players.ts';
import { beginClans, type ClansState } from './ClansState.ts';
import { clanRules, findSender } from './clanRules.ts';
import type { World } from './describe.ts';

export function load(db: Backend['db']): ClansState {
  const row = db.prepare('SELECT state FROM clans').get() as { state: string } | undefined;
  return row ? JSON.parse(row.state) : beginClans();
}

function save(db: Backend['db'], state: ClansState): void {
  // The id is 0 at every write, so the table never holds more than one row.
  db.prepare('REPLACE INTO clans (id, state) VALUES (0, ?)').run(JSON.stringify(state));
}

function observe({ db, now }: Backend): World {
  const query = db.prepare('SELECT progress FROM progress WHERE player = ?');
  return {
    now,
    getProfile(id) {
      const row = query.get(id) as { progress: string } | undefined;
      const user = row && JSON.parse(row.progress).records.users;
      // Without stored progress or a users record the level stays undefined, which levelOf counts
      // as 0.
      const level = isRecord(user) ? new RecordFields(user).number('level') : undefined;
      return { ...readPlayerInfo(db, id), level };
    },
  };
}

const paths: Paths = Object.fromEntries(
  Object.entries(clanRules).map(([path, rule]): [string, Path] => [
    path,
    ({ rest, body, authorization }, backend) => {
      const sender = findSender(path, { rest, body });
      if (sender !== undefined) checkSender(sender, authorization);
      const state = load(backend.db);
      const answer = rule(state, { sender: sender ?? '', rest, body }, observe(backend));
      // A rule that throws never gets here, so the changes it had begun are dropped with its copy
      // of the state.
      save(backend.db, state);
      return answer;
    },
  ]),
);

export const clans = { paths, tables: ['clans (id INTEGER PRIMARY KEY, state TEXT NOT NULL)'] };
