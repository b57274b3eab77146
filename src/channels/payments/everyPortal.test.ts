/*
 * Plays random shopping trips at each portal and demands that the gold received equals the gold
 * paid for. A trip is 25 steps drawn from a seeded generator: buying, paying, declining, crashes,
 * a server that goes away, answers that get lost. At the end it waits for what is still on its
 * way, and then compares. A trip also fails when the shopper is ignored, which is judged only
 * where the portal's answer leaves no doubt. The log of a failed trip is its result, with the
 * portal and the seed.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { seededChance } from '../../../test/chance.ts';
import { portalSources } from '../../../test/portalWorld.ts';
import { type Goods, Shopper } from '../../../test/Shopper.ts';
import { mirvane } from '../../mirvane.ts';

// Vitest moves this above the imports, so the game already gets the replacement when it loads.
vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));

/** So many at each portal. */
const GAMES = Number(process.env.GAMES ?? 3);
/**
 * A failure names its seed. To play seed 7 alone, set FIRST to 7 and GAMES to 1.
 */
const FIRST = Number(process.env.FIRST ?? 1);
/** The others have no subscription of this game. */
const WITH_SUBSCRIPTION = ['web_ok', 'facebook'];
/** There only the game's server can say that something was paid for. */
const WITHOUT_ANSWERS = ['mobile_mm', 'mygames', 'draugiem'];
/** Without the game's server they cannot ask for money. */
const WITH_SERVER = ['sp_mbga', 'mygames', 'draugiem'];
const HOUR = 3600_000;
/** There the money may come later. */
const WITH_PATIENCE = ['android'];

afterEach(() => vi.unstubAllGlobals());

/** Answers what happened when the player did not get what he has paid for. */
async function play(source: string, seed: number): Promise<string | undefined> {
  const chance = seededChance(seed);
  // A whole number from 0 to count - 1. All chance in play comes from here, so one more draw
  // anywhere changes the rest of the trip for the same seed.
  const draw = (count: number) => Math.floor(chance() * count);
  const shopper = await Shopper.visit(source);
  const { world } = shopper;
  const all: Goods[] = ['gold500', 'gold1800', 12, 15];
  if (WITH_SUBSCRIPTION.includes(source)) all.push('subsMonth');
  // He wants the same ones again and again.
  const first = draw(all.length);
  // Two neighbours in the list, which are never the same. With five goods and first = 4 they are
  // the last and, by the remainder, the first.
  const goods = [all[first]!, all[(first + 1) % all.length]!];
  const log: string[] = [];
  /** A dialogue of this page was left without an answer. */
  let isUnclear = false;
  // Never taken back: being ignored once fails the whole trip, even if all the gold arrives.
  let isIgnored = false;
  world.losesAnswer = () => draw(6) === 0;

  const pay = async (isHeard: boolean) => {
    // Nobody is quicker.
    await shopper.pass(3);
    const dialogue = world.dialogues[draw(world.dialogues.length)];
    if (!dialogue) return;
    const { content = '', item } = dialogue;
    log.push(`pays ${item}${content}${isHeard ? '' : ', unheard'}`);
    // With several dialogues open, or no purchase under way, the game cannot be blamed for not
    // knowing which payment an answer means. This has to be read before paying, which changes
    // both.
    isUnclear ||= world.dialogues.length > 1 || !mirvane.payments.purchaseProduct;
    const isClear = isHeard && !isUnclear;
    // An unheard payment throws doubt on the later ones as well, until a crash brings a new page.
    isUnclear ||= !isHeard;
    await shopper.pay(dialogue, { isHeard, isTold: draw(3) > 0 });
    if (!isClear || WITHOUT_ANSWERS.includes(source)) return;
    // A clear answer has to end the purchase within a second. Portals that give no answers have
    // been left out above.
    await shopper.pass(1);
    if (!mirvane.payments.purchaseProduct) return;
    isIgnored = true;
    log.push('is kept waiting');
  };
  // An entry that is repeated is drawn more often. There are 20 in all, so buying has 3 chances in
  // 20; where money may come later there are 30, and 10 of them concern such payments.
  const steps: (() => unknown)[] = [
    ...Array(3).fill(async () => {
      const wanted = goods[draw(goods.length)]!;
      // Taken before buying, to tell afterwards whether a dialogue has been added.
      const { shown } = world;
      const isFree = !mirvane.payments.purchaseProduct;
      log.push(`buys ${wanted}`);
      isUnclear ||= isFree && world.dialogues.length > 0;
      await shopper.buy(wanted, (isBought, result) => log.push(`= ${wanted} ${isBought || result}`));
      // No dialogue is to be expected while another purchase runs, nor can it be demanded where
      // the portal needs the game's server first, which may be away.
      if (!isFree || world.shown > shown || WITH_SERVER.includes(source)) return;
      isIgnored = true;
      log.push('sees no dialogue');
    }),
    ...Array(3).fill(() => pay(true)),
    () => pay(false),
    () => {
      const dialogue = world.dialogues[0];
      if (!dialogue) return;
      log.push(`declines ${dialogue.item}`);
      isUnclear ||= !mirvane.payments.purchaseProduct;
      return shopper.decline(dialogue);
    },
    async () => {
      if (mirvane.payments.purchaseProduct) return;
      const wanted = goods[draw(goods.length)]!;
      log.push(`looks at ${wanted}`);
      isUnclear ||= world.dialogues.length > 0;
      await shopper.buy(wanted);
      await shopper.pass(3);
      await shopper.decline();
    },
    () => {
      const dialogue = world.dialogues.at(-1);
      if (!dialogue || !mirvane.payments.purchaseProduct) return;
      log.push('card refused');
      world.refuseCard(dialogue);
    },
    () => {
      log.push('gives up');
      isUnclear ||= world.dialogues.length > 0;
      shopper.giveUp();
    },
    () => {
      world.isAway = !world.isAway;
      log.push(world.isAway ? 'server away' : 'server back');
    },
    () => {
      log.push('portal tells server');
      world.tellServer();
    },
    () => {
      log.push('crash');
      // The doubt belonged to dialogues of the page that has just died.
      isUnclear = false;
      return shopper.crash();
    },
    () => {
      // Of a payment that is on its way nobody could tell any more in which pack it was made.
      if (shopper.got !== shopper.paid) return;
      log.push('sets the clock ahead');
      shopper.setClockAhead(HOUR);
    },
    () => shopper.pass(1),
    () => shopper.pass(5),
    () => shopper.pass(30),
    () => shopper.pass(60),
    () => (draw(4) === 0 ? shopper.pass(1200) : undefined),
  ];
  if (WITH_PATIENCE.includes(source))
    steps.push(
      ...Array(5).fill(() => {
        const dialogue = world.dialogues.at(-1);
        if (!dialogue) return;
        log.push(`pays ${dialogue.item}${dialogue.content ?? ''} later`);
        shopper.payLater(dialogue);
      }),
      ...Array(5).fill(() => {
        // Money can only come for something that was paid later and has not been brought yet.
        if (shopper.heldBack.length === 0) return;
        const index = draw(shopper.heldBack.length);
        log.push(`money of ${shopper.heldBack[index]!.gold} comes`);
        shopper.bringMoney(index);
      }),
    );
  let { got } = shopper;
  const count = () => {
    if (shopper.got !== got) log.push(`gold ${shopper.got} of ${shopper.paid}`);
    got = shopper.got;
  };
  for (let step = 0; step < 25; step++) {
    await steps[draw(steps.length)]!();
    // Gives what the step has set going a moment to happen before the gold is counted.
    await shopper.pass(0.1);
    count();
  }
  log.push('end');
  // Gold that is still on its way is no loss, so the verdict has to wait for it.
  await shopper.waitForAll();
  count();
  shopper.leave();
  return got === shopper.paid && !isIgnored ? undefined : `${source} ${seed}: ${log.join('; ')}`;
}

it.each(portalSources)(
  'all that is paid at %s comes once, whatever gets lost on the way',
  async (source) => {
    // Collected rather than checked one by one, so that a failing seed does not hide those after
    // it, and the comparison with an empty list prints their logs.
    const wrong: string[] = [];
    for (let seed = FIRST; seed < FIRST + GAMES; seed++) {
      const result = await play(source, seed);
      if (result) wrong.push(result);
    }
    expect(wrong).toEqual([]);
  },
  60_000 * GAMES,
);
