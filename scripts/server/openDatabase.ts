import { existsSync, mkdirSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import Libsql from 'libsql';
import { hashCode32 } from '../../src/engine/util/numbers.ts';

export type Database = Libsql.Database;

/**
 * The server's one file. It changes with its tables: what was written for others is set aside under the time of its
 * end, since nobody relies on it.
 */
export function openDatabase(folder: string, tables: readonly string[], now: number): Database {
  mkdirSync(folder, { recursive: true });
  const file = join(folder, 'server.sqlite');
  const version = hashCode32(tables.join());
  const isKnown = existsSync(file);
  let db = new Libsql(file);
  if (isKnown && readVersion(db) !== version) {
    db.close();
    renameSync(file, join(folder, `server-${now}.sqlite`));
    db = new Libsql(file);
  }
  if (readVersion(db) !== version) {
    const create = tables.map((table) => `CREATE TABLE ${table};`).join('');
    db.exec(`BEGIN; ${create} PRAGMA user_version = ${version}; COMMIT`);
  }
  return db;
}

/** A damaged file has none. */
function readVersion(db: Database): unknown {
  try {
    return (db.prepare('PRAGMA user_version').get() as { user_version: number }).user_version;
  } catch {
    return undefined;
  }
}
