import Libsql from 'libsql';
import type { Backend } from '../scripts/server/Backend.ts';
import { sync } from '../scripts/server/sync.ts';
import { host } from '../src/engine/host.ts';
import { Synchronizer } from '../src/features/sync/Synchronizer.ts';
import type { RestReply } from '../src/framework/core/RestClient.ts';
import { mirvane } from '../src/mirvane.ts';
import type { TestPlayer } from './TestPlayer.ts';

/** Milliseconds from a question to its answer, and to the end of waiting for one. */
const ANSWER = 100;
const SILENCE = 10_000;
/** To a server that is slow to hear. */
const DELAY = 5000;

/** What a device has stored. */
export type Records = Record<string, string>;
/**
 * What becomes of a question: the server hears it, soon or late, and its answer may be lost; or it never hears it, or
 * refuses it.
 */
export type Fate = 'answered' | 'late' | 'lost' | 'unheard' | 403;

/** The server that keeps the player's progress, on a bad line. */
export class TestServer {
  /** Of the next questions; all others are answered. */
  fates: Fate[] = [];
  asked: string[] = [];
  private readonly backend: Backend = { db: new Libsql(':memory:'), now: () => host.now(), version: '1' };

  constructor() {
    for (const table of sync.tables) this.backend.db.exec(`CREATE TABLE ${table}`);
  }

  post(
    path: string,
    body: object = {},
    onSuccess: (answer: unknown) => void = () => {},
    onFailure: (reply: RestReply) => void = () => {},
  ): void {
    const [, name = '', ...rest] = path.split('/');
    const answerTo = sync.paths[`/${name}/`];
    if (!answerTo) return;
    const fate = this.fates.shift() ?? 'answered';
    this.asked.push(name);
    const fail = (status: number) => onFailure({ status, statusText: '', responseText: '' });
    const question = { rest, body: JSON.parse(JSON.stringify(body)) };
    const hear = () => {
      const answer = answerTo(question, this.backend);
      if (fate !== 'lost') host.setTimeout(() => onSuccess(answer), ANSWER);
    };
    if (fate === 'late') host.setTimeout(hear, DELAY);
    else if (fate === 'answered' || fate === 'lost') hear();
    if (fate === 403) host.setTimeout(() => fail(403), ANSWER);
    else if (fate === 'lost' || fate === 'unheard') host.setTimeout(() => fail(0), SILENCE);
  }

  close(): void {
    this.backend.db.close();
  }
}

const nothing = { getInfo() {}, updateInfo() {}, isPayer: () => false };

/** The page of a device opens; its game asks the server as soon as it runs. */
export function openDevice(player: TestPlayer, server: TestServer, records?: Records): void {
  player.addServices = () => {
    mirvane.synchronizer = new Synchronizer();
  };
  player.reopen(0, records);
  player.addServices = undefined;
  Object.assign(mirvane, {
    ...{ allInitialized: true, scenes: { sceneRefresh() {} } },
    ...{ serverFlags: nothing, competitionStatistics: nothing },
    missionManager: { ...nothing, findByType() {} },
  });
  mirvane.flags.norest = false;
  mirvane.restClient.post = (path, body, onSuccess, onFailure) =>
    server.post(path, body, onSuccess, onFailure);
  mirvane.social.getAccessToken = () => 'local-me';
  mirvane.user.id = 'me';
  mirvane.user.save();
  const synchronizer = mirvane.synchronizer!;
  synchronizer.watchUnits(mirvane.unitSavers);
  synchronizer.syncWhenReady();
}

/** What a page that dies now leaves on the device. */
export const leaveDevice = (): Records => ({ ...localStorage }) as unknown as Records;
