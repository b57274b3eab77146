import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { BundleLoader } from '../../boot/resources/BundleLoader.ts';
import { director } from '../../engine/Director.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { Windows } from '../../framework/ui/windows/Windows.ts';
import { mirvane } from '../../mirvane.ts';
import type { User } from '../User.ts';
import { FREE_FOCUS, FREE_FOCUS_MAIN, FREE_FOCUS_OTHER, ONSHOW, STARTUP } from './moments.ts';
import type { Placement } from './Placement.ts';
import { Placements } from './Placements.ts';
import { listPlacements } from './table.ts';

let clock: TestClock;
let trace: string[];

/**
 * Empties the trace, so each expectation sees only what came after the one before.
 */
const take = () => trace.splice(0);
/**
 * Takes no focus, so others may follow in the same round.
 */
const note = (name: string) => () => void trace.push(name);

/** Takes the focus until the player has read it. */
const read = (name: string) => () =>
  mirvane.meta.displayIfFree({
    focus: name,
    action: (done) => {
      trace.push(name);
      clock.setTimeout(done, 10);
    },
  });

/**
 * Acts as a start of the page. Flushing before init lets a second call find what the first one
 * stored, and the new Metha carries over no focus.
 */
function begin(data: Record<string, Placement>): void {
  DataLoader.flushAll();
  DataLoader.init();
  mirvane.meta = new Metha();
  mirvane.windows = new Windows();
  new Placements(data).start();
}

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  trace = [];
  const user = { checkAvailable: () => false, getProgress: () => 0 } as Partial<User> as User;
  useServices('ravave', { bundleLoader: new BundleLoader(), user });
  // The scene counts as the main one, which gives FREE_FOCUS_MAIN its turns and FREE_FOCUS_OTHER
  // none.
  mirvane.environment = { isMainScene: () => true, isGameScene: () => false } as typeof mirvane.environment;
});

afterEach(() => vi.unstubAllGlobals());

it('gives features their turns by rank, one flow for each free focus', () => {
  // Fails while it holds the focus. That 'offer' still comes shows that neither the error nor the
  // grabbed focus holds up the rest.
  const fails = () => {
    mirvane.meta.grabFocus('broken');
    throw new Error('broken');
  };
  begin({
    opening: { type: FREE_FOCUS, priority: -1000, action: read('opening') },
    patient: { type: FREE_FOCUS, priority: -1, action: read('patient'), interval: '3 days' },
    elsewhere: { type: FREE_FOCUS_OTHER, action: note('elsewhere') },
    service: { type: FREE_FOCUS_MAIN, interval: '1 minute', action: note('service') },
    unwanted: { type: FREE_FOCUS, filter: () => false, action: note('unwanted') },
    comingSoon: { type: FREE_FOCUS, isReady: () => false, action: note('comingSoon') },
    broken: { type: FREE_FOCUS, priority: 9, action: fails },
    offer: { type: FREE_FOCUS, priority: 9, interval: '1 hour', action: read('offer') },
    start: { type: STARTUP, action: note('start') },
  });
  expect(take()).toEqual(['start']);
  mirvane.meta.freeFocus('initialize');
  // 'broken' and 'offer' share priority 9, and the row written earlier goes first. The error
  // surfaces from the clock, yet 'offer' has had its turn by then and keeps the focus from
  // 'service' and 'opening'.
  expect(() => clock.advance(1)).toThrow('broken');
  expect(take()).toEqual(['offer']);
  // The next free focus: the offer rests for an hour, and the patient one for a minute after any other.
  clock.advance(15);
  expect(take()).toEqual(['service', 'opening']);
});

it('leaves the player alone for a minute when a window did not come', () => {
  const misses = () =>
    mirvane.meta.displayIfFree({
      focus: 'prize',
      action: (done) => {
        trace.push('prize');
        // Both timers end at 500 ms in the order they were set, so the miss is known before the
        // focus is given back.
        clock.setTimeout(() => mirvane.windows.trigger('missWindow'), 500);
        clock.setTimeout(done, 500);
      },
    });
  begin({ prize: { type: FREE_FOCUS, action: misses } });
  mirvane.meta.freeFocus('initialize');
  // Still within the minute after the miss at 0.5 s, so there is no second turn; the next step
  // leads to 70 s, past its end.
  clock.advance(50_000);
  expect(take()).toEqual(['prize']);
  clock.advance(20_000);
  mirvane.meta.trigger();
  clock.advance(0);
  expect(take()).toEqual(['prize']);
});

it('goes on with what comes next when a window did not come, but not with the same one', () => {
  // Each run takes the next name. The fourth is there to show up in the trace if the feature went
  // on for too long.
  const flows = ['story', 'quest', 'quest', 'quest'];
  const action = () => {
    const focus = flows.shift()!;
    trace.push(focus);
    const misses = (done: () => void) => {
      mirvane.windows.trigger('missWindow');
      done();
    };
    mirvane.meta.displayIfFree({ focus, action: (done) => void clock.setTimeout(() => misses(done), 500) });
  };
  begin({ stages: { type: FREE_FOCUS, hasMany: true, action } });
  mirvane.meta.freeFocus('initialize');
  clock.advance(50_000);
  // After 'story' missed, 'quest' is something new, and its miss allows one more run. That run
  // brings 'quest' again, and a repeated miss of the same focus ends the series.
  expect(take()).toEqual(['story', 'quest', 'quest']);
});

it('remembers over restarts who had his turn; a start in the future counts as none', () => {
  const data = { offer: { type: STARTUP, interval: '1 day', action: note('offer') } };
  begin(data);
  // The second start falls within the day and finds the stored turn, so it adds nothing to the
  // trace.
  begin(data);
  expect(take()).toEqual(['offer']);
  // Sets the clock back by a second, so the stored turn now lies in the future. Were it taken as
  // it is, the offer would have to wait for more than a day.
  clock.sleep(-1000);
  begin(data);
  expect(take()).toEqual(['offer']);
});

it('answers the return of the player at most once a second', () => {
  begin({ news: { type: ONSHOW, action: note('news') } });
  director.trigger('show');
  clock.advance(500);
  // Comes half a second after the first return; the two seconds that follow would also bring to
  // light an answer that was merely put off.
  director.trigger('show');
  clock.advance(2000);
  expect(take()).toEqual(['news']);
});

it('passes over the features that this build does not have yet', () => {
  begin(listPlacements());
  mirvane.meta.freeFocus('initialize');
  clock.advance(2000);
  // The real features write nothing into the trace, so the stored starts tell who had a turn.
  const { lastStarts } = DataLoader.load(DataLoader.types.PLACEMENTS) as { lastStarts: object };
  expect(lastStarts).toHaveProperty('travelBook');
  expect(Object.keys(lastStarts)).not.toEqual(expect.arrayContaining(['sync', 'showRestore', 'flyingAd']));
  // No feature may keep the focus, or those after it would wait for good.
  expect(mirvane.meta.isFocused()).toBe(false);
});
