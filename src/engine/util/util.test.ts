/*
 * Pins down the rules of the small engine helpers: intervals, flags, hashes, texts, call limiting,
 * overriding, the page's address and script loading. Tests that depend on time take a test clock
 * and advance it by hand, so timers fire at exact milliseconds and no real time passes. Where the
 * browser or the engine's hooks would be needed, a test puts a plain object or a spy in their
 * place. Most expected values are worked out by hand, so a failing number usually means that a
 * rule has moved.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { Cache } from '../Cache.ts';
import { EventsQueue } from '../EventsQueue.ts';
import { engineHooks } from '../hooks.ts';
import { OverridesContainer } from '../OverridesContainer.ts';
import { fromBit, toBit } from './bits.ts';
import {
  accumulate,
  extendFunc,
  postpone,
  throttle,
  timeredThrottle,
  wait,
  waitNoMore,
} from './callbacks.ts';
import { checkStatus, contains, splitToChunks } from './collections.ts';
import { formatAmount } from './formatAmount.ts';
import { compactTime, expandTime, intervalToString, parseInterval, ZERO_DATE } from './intervals.ts';
import { extractNumber, hashCode, hashCode32 } from './numbers.ts';
import { getRequestParameters, loadSdk, setUrlHash } from './page.ts';
import { splitHalfByWord } from './splitHalfByWord.ts';

afterEach(() => {
  // Takes away the stubbed `location` and `document` and the spies on the console and on
  // `engineHooks`; without it they would leak into the tests that follow.
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it('reads and writes intervals and times', () => {
  const texts = ['90 days', '1 month', '45', '10 milliseconds', ' 1.9 hours'];
  // A number without a unit counts as seconds (45 gives 45 000), a month is 30 days, and a
  // fraction is cut off rather than rounded, so 1.9 hours is one hour.
  expect(texts.map(parseInterval)).toEqual([7_776_000_000, 2_592_000_000, 45_000, 10_000, 3_600_000]);

  vi.spyOn(engineHooks, 'localize').mockImplementation((key, params) => `${key} ${JSON.stringify(params)}`);
  // Part of a second rounds up: 3599.001 seconds read as a full hour. Clock form lasts up to
  // exactly 24 hours, and one second more switches to days.
  expect(intervalToString(3_599_001)).toBe('01:00:00');
  expect(intervalToString(86_400_000)).toBe('24:00:00');
  expect(intervalToString(86_401_000)).toBe('dayTimeString {"day":1,"hr":0}');
  expect(intervalToString(59_000, false)).toBe('00:59');
  expect(intervalToString(3_600_000, false)).toBe('hoursMinutesString {"hr":1,"min":"00"}');

  // Compact times count minutes from `ZERO_DATE`, so 60 000 ms after it is 1.
  expect(compactTime(ZERO_DATE + 60_000)).toBe(1);
  // A device whose clock is behind has times, too.
  for (const time of [ZERO_DATE - 60_000, ZERO_DATE - 365 * 86_400_000])
    expect(expandTime(compactTime(time))).toBe(time);
  // 0 is kept for a time of 0, so `ZERO_DATE` itself becomes 1 and reads back one minute late.
  expect([compactTime(0), compactTime(ZERO_DATE)]).toEqual([0, 1]);
  expect(expandTime(1)).toBe(ZERO_DATE + 60_000);
  expect(expandTime(1, { seconds: true })).toBe(ZERO_DATE + 1000);
  // A number as large as a full time is taken to be expanded already and comes back unchanged.
  expect(expandTime(ZERO_DATE + 1)).toBe(ZERO_DATE + 1);
});

it('packs flags beyond 32 and 52 bits', () => {
  const clock = useTestClock();
  // Each number holds 52 flags. Flag 0 is bit 0 of the first number, giving 1; flag 53 is bit 53 -
  // 52 = 1 of the second, giving 2.
  expect(toBit([0, 53], 104)).toEqual([1, 2]);
  expect(toBit([3, 51])).toBe(8 + 2 ** 51);
  // When only the first number has flags, the result is that plain number and not an array, even
  // with room for 104.
  expect(toBit([3], 104)).toBe(8);
  // 156 flags need three numbers; 120 falls in the third, at bit 120 - 104 = 16. `fromBit` has to
  // accept both the plain number and the array.
  for (const flags of [[0, 53], [3, 31, 32, 51], [], [120]])
    expect(fromBit(toBit(flags, 156))).toEqual(flags);
  // Without a size there is room for 52 flags, so 53 is left out and the rest is still packed. The
  // error comes from a timer, which is why it surfaces only when the clock is advanced.
  expect(toBit([1, 53])).toBe(2);
  expect(() => clock.advance(0)).toThrow('53 is bigger then 52');
});

it('hashes texts whole and in 32 bits', () => {
  // By hand: 97, then 97 * 31 + 98 = 3105, then 3105 * 31 + 99 = 96 354.
  expect(hashCode('abc')).toBe(96_354);
  // The classic hash of the same text, and the value before its reduction, worked out with big integers.
  const text = 'winter garden';
  const wrap = (n: bigint) => BigInt.asIntN(32, n);
  let whole = 0n;
  // Follows `(hash << 5) - hash` exactly: the shift cuts its operand and its result to 32 bits,
  // while the subtraction uses the uncut value. Wrapping the whole sum here would give the other
  // hash.
  for (const char of text) whole = wrap(wrap(whole) * 32n) - whole + BigInt(char.charCodeAt(0));
  expect(hashCode(text)).toBe(Number(whole));
  expect(hashCode32(text)).toBe(Number(wrap(whole)));
  expect(hashCode(text)).not.toBe(hashCode32(text));
  // Missing values and NaN hash to 0, but the number 0 is hashed as the text "0", whose character
  // code is 48.
  expect([hashCode(undefined), hashCode(Number.NaN), hashCode(0)]).toEqual([0, 0, 48]);
});

it('reads and writes numbers and texts', () => {
  // Three digits are enough to stay whole, and only one blank is set, before the last three, even
  // in millions.
  expect([999, 1005, 12_345, 1_234_567].map(formatAmount)).toEqual(['999', '1 005', '12 345', '1234 567']);
  expect(extractNumber('1,99 €')).toBe(1.99);
  // The middle is index 7; the search looks at 7, then at 6 and 8, and finds the blank at 8.
  expect(splitHalfByWord('buy more coins')).toEqual(['buy more', 'coins']);
  expect(splitHalfByWord('coins')).toEqual(['coins']);
  // Looking for `undefined` counts as found, although the list does not hold it.
  expect(contains([1, 2], undefined)).toBe(true);
  expect(contains([{ id: 1 }], { id: 1 }, (item) => item.id)).toBe(true);
  // The second argument is the number of chunks, not their size; the earlier chunk takes the extra
  // item.
  expect(splitToChunks([1, 2, 3, 4, 5], 2)).toEqual([
    [1, 2, 3],
    [4, 5],
  ]);
  expect(checkStatus([1, { errorMessage: { status: 404 } }], [404])).toBe(true);
});

it('limits and joins calls', () => {
  const clock = useTestClock();
  const start = clock.now();
  const runs: string[] = [];
  const note = (name: string) => runs.push(`${name} ${clock.now() - start}`);
  // Returns the notes so far and empties the list, so each expectation sees only the runs since
  // the last one.
  const flush = () => runs.splice(0);

  const throttled = throttle(1000, note);
  const timered = timeredThrottle(1000, note);
  for (const [pause, name] of [
    [0, 'a'],
    [500, 'b'],
    [501, 'c'],
    [499, 'd'],
  ] as const) {
    clock.advance(pause);
    throttled(name);
  }
  // `b` comes 500 ms after `a` and `d` 499 ms after `c`; both are dropped for good, not delayed.
  expect(flush()).toEqual(['a 0', 'c 1001']);
  for (const name of ['a', 'b', 'c', 'd']) {
    timered(name);
    clock.advance(50);
  }
  clock.advance(5000);
  // Here the last call of a busy second is kept: `a` runs at once at 1500, and of `b`, `c` and `d`
  // only `d` runs, 1000 ms later.
  expect(flush()).toEqual(['a 1500', 'd 2500']);

  const late = postpone(100, note);
  const gathered = accumulate(100, note);
  for (const name of ['x', 'y', 'z']) {
    late(`late ${name}`);
    gathered(`gathered ${name}`);
    clock.advance(60);
  }
  clock.advance(1000);
  // The calls come at 6700, 6760 and 6820. `postpone` starts its wait anew with each call and runs
  // once, 100 ms after `z`. `accumulate` keeps the first call's timer, so it runs at 6800 with the
  // latest name, `y`, and again for `z`.
  expect(flush()).toEqual(['gathered y 6800', 'late z 6920', 'gathered z 6920']);

  const joined = wait(2, () => note('joined'));
  for (let i = 0; i < 4; i++) joined();
  wait(0, () => note('at once'));
  expect(flush()).toHaveLength(2);

  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const answered = waitNoMore(100, () => note('answered'));
  answered();
  const silent = waitNoMore(100, () => note('silent'));
  clock.advance(100);
  answered();
  silent();
  expect(flush()).toHaveLength(2);
  // Only the callback nobody called in time is logged. It still runs at its timeout, and the late
  // calls after that add no further run.
  expect(log.mock.calls).toEqual([['waitNoMore timeout: 100']]);
});

it('lets a method call the one whose place it takes, also within another such call', () => {
  // The inner function must not be an arrow function, because `_super` is reached through `this`.
  const add = (text: string) =>
    function (this: { _super: (name: string) => string }, name: string): string {
      return text + this._super(name);
    };
  const greeter = { greet: (name: string) => name };
  greeter.greet = extendFunc(greeter.greet, add('dear '));
  greeter.greet = extendFunc(greeter.greet, add('hello '));
  // The outer call sets `_super` and, while it runs, the inner one sets its own. Each must find
  // the right predecessor, and no trace of `_super` may stay on the object.
  expect(greeter.greet('Ann')).toBe('hello dear Ann');
  expect('_super' in greeter).toBe(false);
});

it('keeps what still counts', () => {
  const clock = useTestClock();
  const queue = new EventsQueue('1 second');
  queue.add(clock.now());
  queue.add(clock.now() - 999);
  // The older event is 999 ms old although it was added last, so 1 ms is left until the queue
  // shrinks.
  expect([queue.size(), queue.getShrinkLeftTime()]).toEqual([2, 1]);
  clock.advance(1);
  expect([queue.size(), queue.first()]).toEqual([1, clock.now() - 1]);

  const cache = new Cache<string, number>(2);
  for (const key of ['a', 'b', 'a', 'c']) cache.set(key, 1);
  // Setting `a` again makes it the newer entry, so `c` pushes out `b`.
  expect(['a', 'b', 'c'].filter((key) => cache.get(key))).toEqual(['a', 'c']);

  const target = { size: 1 };
  const overrides = new OverridesContainer();
  overrides.override(target, 'size', 2);
  overrides.override(target, 'size', 3);
  overrides.unoverride();
  // After two overrides the value from before the first one returns, not the 2 in between.
  expect(target.size).toBe(1);
});

it('changes only the hash parameters it was given', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // The last `a` wins, a name without "=" gives an empty text, and `%E0`, which is not valid
  // UTF-8, stays as it was written.
  expect(getRequestParameters('?a=1+2%21&b&c=%E0&a=3')).toEqual({ a: '3', b: '', c: '%E0' });
  const page = { hash: '#q=a%26b&old=1&same=x+y=z', search: '' };
  vi.stubGlobal('location', page);
  setUrlHash({ old: undefined, added: 'c&d e' });
  // Parts that were not named keep their exact spelling, since they are copied and not decoded and
  // encoded again.
  expect(page.hash).toBe('q=a%26b&same=x+y=z&added=c%26d%20e');
  // The plain object does not add the "#" a browser would, and the reader cuts off the first
  // character, so it is put in front here.
  expect(getRequestParameters(`#${page.hash}`).added).toBe('c&d e');
});

it('gives one answer for a script of a kit, however late it comes', () => {
  const clock = useTestClock();
  const scripts: { onload(): void; onerror(): void }[] = [];
  vi.stubGlobal('document', {
    // `loadSdk` hangs its handlers on this object, and the test calls them in place of the
    // browser.
    createElement: () => ({ setAttribute() {}, remove() {} }),
    body: { appendChild: (script: (typeof scripts)[0]) => scripts.push(script) },
  });
  const answers: string[] = [];
  const options = { onSuccess: () => answers.push('yes'), onFailure: () => answers.push('no') };
  loadSdk('kit.js', options);
  clock.advance(30_000);
  // The first script arrives after its 30 seconds, while the second is loading; it gives the
  // answer, and the second one's arrival is ignored.
  scripts[0]!.onload();
  scripts[1]!.onload();
  clock.advance(100_000);
  expect([answers.splice(0), scripts.splice(0).length]).toEqual([['yes'], 2]);

  loadSdk('kit.js', options);
  // Three attempts of 30 seconds each are used up, so failure is the answer and a later arrival
  // cannot change it.
  clock.advance(90_000);
  scripts[0]!.onload();
  expect([answers, scripts.length]).toEqual([['no'], 3]);
});
