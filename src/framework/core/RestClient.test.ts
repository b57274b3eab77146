/*
 * Sends the client's requests to a real HTTP server on the local machine, which notes each one in
 * `asked` and answers by the last part of its path. Before each test the notes are emptied and a
 * new client is pointed at the server's port. Two tests do without that server: the one on
 * `keepalive` replaces `fetch`, and the one on the server's name only reads `getBase`.
 */
import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { settled } from '../../../test/settled.ts';
import { PlatformManager } from '../../boot/platform/PlatformManager.ts';
import { mirvane } from '../../mirvane.ts';
import { RestClient } from './RestClient.ts';

const PAGE = '<html>Sign in to use this network</html>';

/** What the server does, by the ends of the paths. */
const answers: Record<string, RequestListener> = {
  json: (_, response) => response.end('{"gold":5}'),
  empty: (_, response) => response.writeHead(204).end(),
  page: (_, response) => response.end(PAGE),
  refusal: (_, response) => response.writeHead(403).end(' Sign in \nsecond line'),
  // Promises 100 bytes, sends 8 and drops the connection. The status 200 has arrived by then, but
  // reading the body fails, so the client reports status 0.
  half(_, response) {
    response.writeHead(200, { 'Content-Length': 100 });
    response.write('{"gold":');
    setTimeout(() => response.destroy(), 20);
  },
  silence() {},
};

let server: Server;
let asked: string[];

beforeAll(async () => {
  server = createServer((request, response) => {
    asked.push(`${request.method} ${request.url} ${request.headers.authorization ?? ''}`.trim());
    answers[request.url!.split('/').pop()!]!(request, response);
  });
  // Port 0 lets the system pick a free one, which `beforeEach` reads back.
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

beforeEach(() => {
  asked = [];
  useServices('android', { restClient: new RestClient() });
  mirvane.config.deployment = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

it.each([
  ['json', { gold: 5 }],
  ['empty', ''],
  ['page', { status: 200, statusText: 'OK', responseText: PAGE, errorMessage: PAGE }],
  ['refusal', { status: 403, errorMessage: 'Sign in' }],
  ['half', { status: 0 }],
  ['silence', { status: 0, statusText: 'timeout' }],
])('calls back once when %s comes', async (path, expected) => {
  const clock = useTestClock();
  const calls: unknown[] = [];
  await new Promise<void>((done) => {
    const tell = (answer: unknown) => {
      calls.push(answer);
      done();
    };
    // One function serves both outcomes, so a second call of either kind would show up in `calls`.
    mirvane.restClient.post(`/users/secret/${path}`, {}, tell, tell);
    // `post` has set its timer before it returns, so the time can run out at once.
    if (path === 'silence') clock.advance(10_000);
  });
  await new Promise((done) => setTimeout(done, 30));
  expect(calls).toEqual([typeof expected === 'object' ? expect.objectContaining(expected) : expected]);
  // The parse error is thrown later, through the clock. The space in the pattern proves that the
  // name ends after `/users`, without `secret`.
  if (path === 'page') expect(() => clock.advance(0)).toThrow(/No JSON from \/users"? /);
});

it('says who asks, and asks nobody where there is no server', async () => {
  const ask = (authorization?: string) =>
    new Promise((done) => mirvane.restClient.get('/x/json', {}, done, done, { authorization }));
  await ask('token');
  await new Promise((done) => mirvane.restClient.post(`${mirvane.config.deployment}/json`, {}, done));
  mirvane.flags.norest = true;
  // Not awaited: with `norest` set neither callback comes, and the promise stays open.
  void ask();
  // Whoever hosts the page has no use for reports.
  const { deployment } = mirvane.config;
  mirvane.config.deployment = '';
  mirvane.restClient.sendRaw('POST', '/log/', 'Lamp');
  mirvane.config.deployment = deployment;
  await new Promise((done) => setTimeout(done, 30));
  expect(asked).toEqual(['GET /zelvora-rest/x/json token', 'POST /json']);
});

it('lets requests outlive the page as long as browsers allow it, all together', async () => {
  const sent = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'));
  // The letter takes two bytes in UTF-8, and the JSON around the text adds 11. So 40,011 bytes fit
  // into 65,536, another 40,011 do not, and 20,011 still do, which makes 60,022.
  const isPromised = (length: number) => {
    mirvane.restClient.post('/sync/me', { text: 'ю'.repeat(length / 2) }, undefined, undefined, {
      outlivesPage: true,
    });
    return sent.mock.lastCall![1]!.keepalive === true;
  };
  expect([40_000, 40_000, 20_000].map(isPromised)).toEqual([true, false, true]);
  // Bytes are given back only when their request ends. Then 65,536 + 11 is too much even alone,
  // while 65,011 fits.
  await settled();
  expect([65_536, 65_000].map(isPromised)).toEqual([false, true]);
  await settled();
  sent.mockRestore();
});

it.each([
  ['an app for Android', 'android', 'named'],
  ['one of another store', 'amazon', 'named'],
  ['one for its computers', 'gpg', 'named'],
  ['the app for Windows', 'microsoft', 'named'],
  ['an app for iPhones', 'ios', 'named'],
  ['the one for Macs', 'ios', 'named', 'macos'],
  ['the one of the Chinese store', 'ios', 'named', 'ios_ch'],
  ['its page without the app', 'ios_ch', 'its own'],
  ['a page within a network', 'web_ok', 'its own'],
])('%s (%s) asks the server that is %s', (_, page, expected, edition = page) => {
  useServices(page);
  // All of Apple's apps open the same page, and say later which they are.
  mirvane.config.source = edition;
  mirvane.platform = PlatformManager.create();
  mirvane.config.deployment = 'named';
  // An empty base leaves the address relative to the page, which the table calls its own.
  expect(new RestClient().getBase() || 'its own').toBe(expected);
});
