/*
 * Plays purchases whose answers are refused, lost or late, and checks that the player ends with
 * exactly what he paid for. A Shopper visits a portal, buys and then pays, declines or crashes,
 * while its world decides what portal and server get to know. The closing check compares what was
 * got with what was paid.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Shopper } from '../../../test/Shopper.ts';
import { mirvane } from '../../mirvane.ts';

// Vitest lifts this call above the imports, so the replacement is in place before any module loads
// the real one.
vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));

afterEach(() => vi.unstubAllGlobals());

const UNHEARD = { isHeard: false };

/**
 * Comparing with what was paid, not with a fixed number, lets one check serve any number of
 * purchases. A pack delivered twice fails it just as a missing one does.
 */
async function expectAll(shopper: Shopper): Promise<void> {
  await shopper.waitForAll();
  expect(shopper.got).toBe(shopper.paid);
  shopper.leave();
}

it('a refused card and the one that was paid with bring one purchase', async () => {
  const shopper = await Shopper.visit('xsolla');
  await shopper.buy('gold500');
  // No second buy comes between the refusal and the payment, so both belong to the same purchase.
  shopper.world.refuseCard(shopper.world.dialogues[0]!);
  await shopper.pay(undefined, { isTold: false });
  await shopper.pass(5);
  expect(shopper.got).toBe(200);
  await expectAll(shopper);
});

it.each(['web_ok', 'facebook'])(
  'a subscription at %s whose answer was lost keeps back no later payment',
  async (source) => {
    const shopper = await Shopper.visit(source);
    // The subscription goes first, so that if it stayed open it would stand in the way of the pack
    // after it.
    for (const goods of ['subsMonth', 'gold500'] as const) {
      await shopper.buy(goods);
      await shopper.pay(undefined, { ...UNHEARD, isTold: false });
      await shopper.crash();
    }
    await expectAll(shopper);
  },
);

it('whoever has declined once at My.Mail.Ru is served at once when he pays', async () => {
  const shopper = await Shopper.visit('web_mm');
  await shopper.buy('gold500');
  await shopper.decline();
  await shopper.pass(15);
  // Only the second purchase writes here, so [true] proves that its callback ran exactly once, and
  // 200 that the declined one brought nothing.
  const results: unknown[] = [];
  await shopper.buy('gold500', (isBought) => results.push(isBought));
  await shopper.pay(undefined, { isTold: false });
  expect([results, shopper.got]).toEqual([[true], 200]);
  await expectAll(shopper);
});

it.each(['web_ok', 'web_mm', 'kongregate'])(
  'what was paid at %s before the network was lost comes once, whatever the clock says by then',
  async (source) => {
    const shopper = await Shopper.visit(source);
    await shopper.buy(12);
    await shopper.pass(3);
    // Set between buying and paying, so only the first pack is paid for. The two later ones, the
    // same pack again and another, are declined and must neither bring goods nor swallow the
    // first.
    shopper.world.isAway = true;
    await shopper.pay(undefined, { isTold: false });
    for (const next of [12, 15] as const) {
      await shopper.buy(next);
      await shopper.pass(3);
      await shopper.decline();
      await shopper.pass(20);
    }
    shopper.setClockAhead(3600_000);
    await expectAll(shopper);
  },
);

it('whoever waits for a pack is free again when it comes, though the portal tells late of an earlier one', async () => {
  const shopper = await Shopper.visit('web_ok');
  const open = async (pack: 12 | 15) => {
    await shopper.buy(pack);
    await shopper.pass(3);
  };
  await open(12);
  await shopper.decline();
  await open(12);
  await shopper.pay(undefined, { isTold: false });
  await open(15);
  await shopper.pay(undefined, UNHEARD);
  await shopper.pass(5);
  // The server is told only after the second payment. An undefined purchaseProduct then shows that
  // no purchase is still held as running.
  shopper.world.tellServer();
  await shopper.pass(20);
  expect([shopper.got, mirvane.payments.purchaseProduct]).toEqual([shopper.paid, undefined]);
  shopper.leave();
});

/** What comes between a pack whose answer was lost and the next one. */
const BETWEEN: Record<string, (shopper: Shopper) => unknown> = {
  'he has given up': (shopper) => shopper.giveUp(),
  'the page has died': (shopper) => shopper.crash(),
};
const SOURCES = ['web_vk', 'mobile_vk', 'facebook', 'yandex', 'instant', 'xsolla', 'kongregate', 'mygames'];

it.each(SOURCES.flatMap((source) => Object.keys(BETWEEN).map((event) => [source, event] as const)))(
  'a pack at %s has what was in it, though %s and looks at another one',
  async (source, event) => {
    const shopper = await Shopper.visit(source);
    shopper.world.listing = 3000;
    // Both orders are played, and only the first pack of each pair is paid for. A mix-up of the
    // two would therefore show whichever was bought first.
    for (const [first, second] of [
      [12, 15],
      [15, 12],
    ] as const) {
      await shopper.buy(first);
      await shopper.pass(3);
      await shopper.pay(undefined, UNHEARD);
      await BETWEEN[event]!(shopper);
      await shopper.buy(second);
      await shopper.pass(20);
      shopper.giveUp();
      await shopper.waitForAll(1);
      expect(shopper.got).toBe(shopper.paid);
    }
    shopper.leave();
  },
);
