/*
 * Starts an HTTP server over a database in the given folder and answers the game from a table of
 * paths that the rooms bring along. A request must pass the check for local pages, is read to its
 * end and is then matched to a path, whose handler gets the rest of the address, the JSON body and
 * the shared backend. What it returns goes out as JSON, a Refusal with its own status and message,
 * and any other error is logged and answered with 500. The database is opened before the server
 * listens and closed after it has stopped.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { pageConfig, VERSION } from '../../src/boot/config/page.ts';
import { isRecord } from '../../src/framework/core/storage/RecordFields.ts';
import { type Backend, type Path, type Paths, Refusal } from './Backend.ts';
import { clans } from './clans/clans.ts';
import { cups } from './clans/cups.ts';
import { friends } from './friends.ts';
import { answerAsDesk, helpDesk } from './helpDesk.ts';
import { openDatabase } from './openDatabase.ts';
import { payments } from './payments.ts';
import { players } from './players.ts';
import { portalPayments } from './portalPayments.ts';
import { print, reports } from './reports.ts';
import { sync } from './sync.ts';
import { testStore } from './testStore.ts';

/** Each brings its paths and its tables. */
const rooms: readonly { paths: Paths; tables: readonly string[] }[] = [
  clans,
  cups,
  friends,
  helpDesk,
  payments,
  portalPayments,
  players,
  reports,
  sync,
  testStore,
];
/**
 * The order counts, as answer takes the first path that begins the address. Of two equal paths the
 * later room's handler stays.
 */
const paths = new Map<string, Path>(rooms.flatMap((room) => Object.entries(room.paths)));

const PREFIX = pageConfig('zelvora', '').restApiURL!;
/** Characters; the whole progress of a player is far shorter. */
const LONGEST_QUESTION = 2_000_000;
/** Errors are told outside of the other paths, as the page itself tells them, too. */
const LOG_ERROR_URL = '/log/';
/** So are the seconds that a player has waited, after his id and before his channel. */
const START_TIME_URL = '/timestart/';
const LOCAL = /^(localhost|127\.0\.0\.1|\[::1\]|192\.168\.\d+\.\d+)(:\d+)?$/;

export interface ServerOptions {
  /** 0 for any that is free. */
  port: number;
  /** Where it keeps its file. */
  folder: string;
  now?(): number;
  /** The version that it asks of the game. */
  version?: string;
}

export interface LocalServer {
  port: number;
  /** The help desk says something. */
  answerAsDesk(line: string): void;
  close(): Promise<void>;
}

/** Answers the game, and only pages of this machine and of those beside it. */
export async function startServer({
  port,
  folder,
  now = Date.now,
  version = VERSION,
}: ServerOptions): Promise<LocalServer> {
  const tables = rooms.flatMap((room) => room.tables);
  const backend: Backend = { db: openDatabase(folder, tables, now()), now, version };
  const server = createServer((request, response) => {
    answer(request, backend).then(
      (value) => {
        response.writeHead(200, { 'Content-Type': 'application/json' });
        // A handler that returns nothing, such as the one that consumes an order, is answered with
        // {}, so that the reply is still JSON.
        response.end(JSON.stringify(value ?? {}));
      },
      (error) => {
        const isRefused = error instanceof Refusal;
        if (!isRefused) console.error(error);
        // A refusal may come before the whole body was read, so the connection is not kept for
        // another request.
        response.writeHead(isRefused ? error.status : 500, {
          'Content-Type': 'text/plain',
          Connection: 'close',
        });
        response.end(
          isRefused ? error.message : 'The local server has failed, and says why in its terminal.',
        );
      },
    );
  });
  await listen(server, port);
  return {
    port: (server.address() as AddressInfo).port,
    answerAsDesk: (line) => answerAsDesk(line, backend),
    async close() {
      // Connections that are still open would hold up the callback of close.
      server.closeAllConnections();
      await new Promise((done) => server.close(done));
      backend.db.close();
    },
  };
}

function listen(server: Server, port: number): Promise<void> {
  return new Promise((done, fail) => {
    server.once('error', fail);
    server.listen(port, '127.0.0.1', done);
  });
}

async function answer(request: IncomingMessage, backend: Backend): Promise<unknown> {
  const { headers, url = '' } = request;
  if (!isLocal(headers)) throw new Refusal(403, 'Only for pages of this machine');
  const [address = ''] = url.split('?');
  const text = await readText(request);
  if (address === LOG_ERROR_URL) {
    print('report', text);
    return {};
  }
  if (address.startsWith(START_TIME_URL)) {
    print('start', address.slice(START_TIME_URL.length));
    return {};
  }
  // An address without the prefix becomes '', which ends in the 404. An exact path goes first;
  // otherwise '/sync/p1/s1' finds '/sync/' and leaves rest as ['p1', 's1']. '/' is passed over
  // there, as it would begin every path.
  const path = address.startsWith(PREFIX) ? address.slice(PREFIX.length) : '';
  const name = paths.has(path)
    ? path
    : [...paths.keys()].find((start) => start !== '/' && path.startsWith(start));
  if (!name) throw new Refusal(404, 'No such path');
  // Split before decoding, so that an encoded slash stays within its part.
  const rest = path.slice(name.length).split('/').map(decode);
  const body = readBody(text);
  return paths.get(name)!({ rest, body, authorization: headers.authorization }, backend);
}

/** Other pages may send questions, too, and names of other machines may lead here. */
function isLocal({ host = '', origin, ...others }: IncomingMessage['headers']): boolean {
  // Without an origin sec-fetch-site decides, and a request that has neither header passes, as
  // from a command line. The origin 'null' fails.
  const isFromPage = origin === undefined ? others['sec-fetch-site'] !== 'cross-site' : isLocalOrigin(origin);
  return LOCAL.test(host) && isFromPage;
}

function isLocalOrigin(origin: string): boolean {
  return LOCAL.test(origin.replace(/^https?:\/\//, ''));
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new Refusal(400, 'Not a path');
  }
}

async function readText(request: IncomingMessage): Promise<string> {
  let text = '';
  // Keeps a character whole when its bytes arrive in two parts.
  request.setEncoding('utf8');
  for await (const part of request) {
    text += part;
    if (text.length > LONGEST_QUESTION) throw new Refusal(413, 'Too long');
  }
  return text;
}

/**
 * No text counts as {}. Broken JSON and values that are no record end in the same refusal.
 */
function readBody(text: string): Record<string, unknown> {
  try {
    const body: unknown = JSON.parse(text || '{}');
    if (isRecord(body)) return body;
  } catch {}
  throw new Refusal(400, 'Not a record');
}
