/*
 * Checks when the player's phone is to be called, by replacing the push service with a recorder
 * and reading the planned delays in whole hours. Changes are collected and sent in a microtask, so
 * tests act first, await a resolved promise and only then look at the plans.
 */
import { expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import type { LocalPushes } from '../../features/social/pushes/LocalPushes.ts';
import { mirvane } from '../../mirvane.ts';
import type { Worker } from '../workers/Worker.ts';
import { MergePushes } from './MergePushes.ts';

/** A bush that was picked some hours ago, when the game opens; it needs three. */
const bush = (hours: number) => ({
  code: 'wheat',
  stage: 3,
  sinceLastHarvest: Date.UTC(2026, 0, 15, 12) - hours * ONE_HOUR,
});
/**
 * With three hours to ripen, r is ripe already, y has 2 hours left and o has 1.
 */
const legend = { r: bush(10), y: bush(1), o: bush(2) };

type Plans = Record<string, number | undefined>;

/** What is planned from now on, in whole hours, by the names of its kinds. */
function recordPlans(): Plans {
  const sent: Plans = {};
  mirvane.localPushes = {
    hasSender: () => true,
    sendPush: ({ message }, delay) => {
      // An undefined delay is recorded too, so its key exists: called off and never sent can be
      // told apart.
      sent[message.replace('LocalPushes.', '')] = delay && Math.round(delay / ONE_HOUR);
    },
  } as LocalPushes;
  return sent;
}

async function plan(player: TestPlayer, act: (pushes: MergePushes) => void = () => {}): Promise<Plans> {
  // The recorder must be in place before start(), which sends nothing without a sender.
  const sent = recordPlans();
  act(new MergePushes(player.game).start());
  await Promise.resolve();
  return sent;
}

// Ripe bushes do not count: rr. plans nothing, ryr gives 2, and roy gives 1, the lesser of 2 and
// 1.
it.each([
  ['...', undefined],
  ['rr.', undefined],
  ['ryr', 2],
  ['roy', 1],
])('calls the player for the bush that is ready next: %s', async (row, hours) => {
  const player = new TestPlayer({ rows: [row], legend });
  expect(await plan(player)).toMatchObject({ FRUIT_RIPE: hours });
});

it.each([
  ['main', { BUILDING_BUILT: 4, TREE_CHOPPED: 3 }],
  ['xmas', { BUILDING_BUILT: 4, EXPEDITION_TREE_CHOPPED: 3 }],
])('calls him for the worker who is free first: %s', async (page, expected) => {
  const player = new TestPlayer({ rows: ['..'], page });
  vi.spyOn(player.game.workers, 'findLeastBusy').mockImplementation(
    (kind) => ({ getTimeLeft: () => (kind === 'Mineable' ? 3 : 4) * ONE_HOUR }) as Worker,
  );
  const sent = await plan(player, (pushes) => {
    pushes.updateBuilt();
    pushes.updateChopped();
  });
  // toEqual ignores keys whose value is undefined, so the empty fruit plans made by start() do not
  // disturb.
  expect(sent).toEqual(expected);
});

it('forgets the tree that was felled for rubies', async () => {
  const player = new TestPlayer({ rows: ['t.'], legend: { t: 'woodsource_1' } });
  const worker = player.game.workers.findFree()!;
  // No plan() here: the game's own pushes must react to the worker.
  const sent = recordPlans();
  worker.assign(player.unitAt(0, 0), { duration: 2 * ONE_HOUR });
  await Promise.resolve();
  expect(sent.TREE_CHOPPED).toBe(2);
  worker.speedUp();
  await Promise.resolve();
  expect(sent.TREE_CHOPPED).toBeUndefined();
});

it('forgets the lock that was opened for rubies, and knows of the others', async () => {
  const chest = (stage: number, lockTime: number) => ({ code: 'sacks', stage, lockTime });
  // The second lock has been running for an hour, which leaves 23.
  const legend = { h: chest(1, 0), d: chest(2, Date.UTC(2026, 0, 15, 11)) };
  const player = new TestPlayer({ rows: ['h.d'], legend });
  const [hour, day] = [0, 2].map((x) => player.unitAt(x, 0).findComponent('LockedComponent')!);
  expect((await plan(player)).UNITLOCK_OPEN).toBe(23);
  const sent = recordPlans();
  const steps: unknown[] = [];
  // Both running give 1, the least; opening the first leaves 23, opening the second leaves
  // nothing.
  for (const step of [() => hour!.start(), () => hour!.unlock(), () => day!.unlock()]) {
    step();
    await Promise.resolve();
    steps.push(sent.UNITLOCK_OPEN);
  }
  expect(steps).toEqual([1, 23, undefined]);
});

it.each([
  ['main', false],
  ['rapunzel', false],
  ['dragonia', true],
])('knows of heroes with bags where they can stand: %s', async (page, isKnown) => {
  const sent = await plan(new TestPlayer({ rows: ['..'], page }));
  // Asks for the key, not the value, since even an undefined plan would call off one made
  // elsewhere.
  expect('PUMPKIN_RIPE' in sent).toBe(isKnown);
});
