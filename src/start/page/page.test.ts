/*
 * Checks what a page tells the server and its neighbours, without a browser. openPage stubs
 * location, window and navigator and puts the config on hostPage, which is the global object,
 * while beforeEach swaps in a request class that notes in sent what would go out. The code under
 * test reads these globals when it is called, so a page has to be opened first.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { pageSigns } from '../../boot/platform/pageSigns.ts';
import { findPlatform } from '../../boot/platform/platforms.ts';
import { finishReturn } from './finishReturn.ts';
import { hostPage, mirvaneCalcSource } from './hostPage.ts';
import { LogTimeStart } from './LogTimeStart.ts';
import { reportErrors } from './reportErrors.ts';

let sent: string[];

function openPage(address: string, source = '', others: object = {}): void {
  const url = new URL(address);
  const { href, host, hostname, search, origin } = url;
  vi.stubGlobal('location', { href, host, hostname, search, origin });
  vi.stubGlobal('window', { ...others });
  vi.stubGlobal('navigator', { userAgent: 'test' });
  hostPage.ccConfig = { projectName: 'zelvora', source, deployment: 'https://server.test' };
}

beforeEach(() => {
  sent = [];
  vi.useFakeTimers();
  vi.stubGlobal(
    'XMLHttpRequest',
    class {
      address = '';
      open(_method: string, address: string) {
        this.address = address;
      }
      send(body: string) {
        sent.push(`${this.address} ${body}`);
      }
    },
  );
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  // The config was assigned, not stubbed, so unstubAllGlobals would leave it to the next test.
  delete hostPage.ccConfig;
});

// The columns are the address, the configured source, the expected portal and what stands before
// the path; undefined means that nothing may be sent. The second row has the source vk and still
// gives mobile_ok, because only a source with a page of its own outranks the address.
it.each([
  ['https://game.test/?logged_user_id=7&mob=true', 'ravave', 'ravave', undefined],
  ['https://game.test/#logged_user_id=7&mob=true', 'vk', 'mobile_ok', '/zelvora-rest'],
  ['https://game.test/?logged_user_id=7', '', 'web_ok', '/zelvora-rest'],
  ['https://game.test/?api_url=https://api.vk.com', '', 'web_vk', '/zelvora-rest'],
  ['https://game.mbga-platform.jp/', '', 'mbga', 'https://server.test/zelvora-rest'],
  ['https://game.test/?dr_auth_code=1', '', 'draugiem', '/zelvora-rest'],
  ['https://game.test/', 'microsoft', 'microsoft', 'https://server.test/zelvora-rest'],
  ['https://game.test/', '', 'facebook', '/zelvora-rest'],
  ['http://localhost:8080/', 'microsoft', 'microsoft', ''],
])(
  '%s with the source "%s" is a page of %s, and reports to its server',
  (address, source, expected, server) => {
    openPage(address, source);
    expect(mirvaneCalcSource()).toBe(expected);
    new LogTimeStart('5').save(3);
    expect(sent).toEqual(server === undefined ? [] : [`${server}/timestart/5/3/${expected} 1`]);
  },
);

it('a page reports to the server that its platform names', () => {
  const ofPage = { page: undefined, deployment: 'deployment', reports: 'none', none: 'none' };
  const known = Object.entries(pageSigns).filter(([, { address, hasOwnPage }]) => address || hasOwnPage);
  const expected = known.map(([source]) => [source, ofPage[findPlatform(source).traits.server]]);
  expect(known.map(([source, { server }]) => [source, server])).toEqual(expected);
});

it('one error in six minutes is reported, in one line', () => {
  openPage('https://game.test/');
  reportErrors();
  const fail = (name: string) => window.onerror!(name, 'game.js', 1, 2, undefined);
  expect(fail('first')).toBe(false);
  // The second comes 300,000 ms after the first and is dropped without starting the pause anew.
  // With 60,000 more the full 360,000 are reached, which is no longer below the limit, so the
  // third goes out.
  vi.advanceTimersByTime(300_000);
  fail('second');
  vi.advanceTimersByTime(60_000);
  window.onerror!('third', 'game.js', 1, 2, Object.assign(new Error(), { stack: 'at a\r\nat b' }));
  // The dot matches no line break, so the third text is found up to its last "- at" only if the
  // break in the stack has been replaced.
  expect(sent.map((text) => /(first|second|third).*- at|(first|second|third)/.exec(text)?.[0])).toEqual([
    'first',
    'third - Line: 1 - Column: 2 - at a - at',
  ]);
});

it('a page that only finishes a payment or a dialogue says so and closes', () => {
  const log: string[] = [];
  const game = (host: string) => ({
    location: { host },
    postMessage: (text: string, origin: string) => log.push(`${text} for ${origin}`),
    document: { getElementById: () => null },
  });
  const closed = { close: () => log.push('closed') };
  vi.stubGlobal('document', { getElementById: () => null });
  const visit = (query: string, opener: object | null, parent: object = game('portal.test')) => {
    log.length = 0;
    openPage(`https://game.test/?${query}`, '', { opener, parent, ...closed });
    // finishReturn runs before log is spread, so its answer comes first and then what it did, in
    // order.
    return [finishReturn(), ...log];
  };
  const own = game('game.test');
  const phone = 'logged_user_id=7&mob=true';
  expect(visit('logged_user_id=7', own)).toEqual([false]);
  expect(visit(phone, own)).toEqual([true, 'closed']);
  expect(visit(phone, game('portal.test'))).toEqual([false]);
  expect(visit(phone, null, own)).toEqual([true]);
  expect(visit('vid=7&view=app_mobile', null, own)).toEqual([false]);
  // The opener is told and the window closed, then the parent is told as well. Here both are the
  // same object, hence two equal messages.
  expect(visit(`${phone}&custom_args=payment%3Dgold%3D5`, own, own)).toEqual([
    true,
    '["payment","gold","5"] for https://game.test',
    'closed',
    '["payment","gold","5"] for https://game.test',
  ]);
});

it('only a number from the network goes into the path as the player', () => {
  openPage('https://game.test/?logged_user_id=77');
  expect(LogTimeStart.generateId()).toBe('77');
  // This is not all digits, so a random number takes its place.
  openPage('https://game.test/?logged_user_id=../../clans');
  expect(LogTimeStart.generateId()).toMatch(/^\d+$/);
});
