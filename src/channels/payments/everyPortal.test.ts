import { afterEach, expect, it, vi } from 'vitest';
import { seededChance } from '../../../test/chance.ts';
import { PortalWorld, portalSources } from '../../../test/portalWorld.ts';
import { settled } from '../../../test/settled.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { OVERLAY_CANCEL } from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';

vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));

/** So many at each portal. */
const GAMES = Number(process.env.GAMES ?? 3);
const GOLD: Record<string, number> = { gold500: 200, gold1800: 900 };

afterEach(() => vi.unstubAllGlobals());

/** Answers what happened when the player did not get what he has paid for. */
async function play(source: string, seed: number): Promise<string | undefined> {
  const chance = seededChance(seed);
  const draw = (count: number) => Math.floor(chance() * count);
  const player = new TestPlayer({ rows: ['....', '....'] });
  mirvane.user.level = 2;
  mirvane.user.save();
  DataLoader.flushAll();
  const world = new PortalWorld(source);
  /** Its kit answers with promises. */
  const isPromising = source === 'instant' || source === 'yandex';
  const log: string[] = [];
  await world.open();
  const { gold } = mirvane.user;
  let paid = 0;
  world.losesAnswer = () => draw(6) === 0;

  const pass = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      player.pass(1);
      if (isPromising) await settled();
    }
    await settled();
    mirvane.payments.showRestore();
  };
  const pay = async (isHeard: boolean) => {
    // Nobody is quicker.
    await pass(3);
    const dialogue = world.dialogues.splice(draw(world.dialogues.length), 1)[0];
    if (!dialogue) return;
    paid += GOLD[dialogue.item]!;
    const payment = world.charge(dialogue, draw(3) > 0);
    log.push(`pays ${dialogue.item}${isHeard ? '' : ', unheard'} ${paid}`);
    if (isHeard) dialogue.onAnswer(payment);
  };
  const steps: (() => void | Promise<void>)[] = [
    ...Array(3).fill(() => {
      const item = Object.keys(GOLD)[draw(2)]!;
      log.push(`buys ${item}`);
      Product.Create(item)!.buy((isBought, result) => log.push(`= ${item} ${isBought || result}`));
    }),
    ...Array(3).fill(() => pay(true)),
    () => pay(false),
    () => {
      const dialogue = world.dialogues.shift();
      if (dialogue) log.push(`declines ${dialogue.item}`);
      dialogue?.onAnswer(undefined);
    },
    () => {
      log.push('gives up');
      if (mirvane.payments.purchaseProduct) mirvane.payments.onPurchaseResult(OVERLAY_CANCEL);
    },
    () => {
      world.isAway = !world.isAway;
      log.push(world.isAway ? 'server away' : 'server back');
    },
    () => {
      log.push('portal tells server');
      world.tellServer();
    },
    async () => {
      log.push('crash');
      world.leave();
      player.crash();
      await world.open();
    },
    () => pass(1),
    () => pass(5),
    () => pass(30),
    () => pass(60),
    () => (draw(4) === 0 ? pass(1200) : undefined),
  ];
  for (let step = 0; step < 25; step++) {
    await steps[draw(steps.length)]!();
    player.pass(0.1);
    await settled();
    const { gold: now } = mirvane.user;
    if (now - gold !== Number(log.at(-1)?.match(/gold (-?\d+)/)?.[1] ?? 0)) log.push(`gold ${now - gold}`);
  }
  // In the end everybody can be reached.
  world.isAway = false;
  world.losesAnswer = () => false;
  world.tellServer();
  log.push('end');
  for (let visit = 0; visit < 3; visit++) {
    player.reopen();
    await world.open();
    for (let times = 0; times < 12; times++) await pass(30);
    log.push(`gold ${mirvane.user.gold - gold}`);
  }
  const got = mirvane.user.gold - gold;
  world.close();
  player.game.stop();
  DataLoader.flushAll();
  return got === paid ? undefined : `${source} ${seed}: paid ${paid}, got ${got}\n  ${log.join('; ')}`;
}

it.each(portalSources)(
  'all that is paid at %s comes once, whatever gets lost on the way',
  async (source) => {
    const wrong: string[] = [];
    for (let seed = 1; seed <= GAMES; seed++) {
      const result = await play(source, seed);
      if (result) wrong.push(result);
    }
    expect(wrong).toEqual([]);
  },
  60_000 * GAMES,
);
