/*
 * Checks how prize specs become units for two sample players, one new and one advanced. Most specs
 * come from the mine tables, where a step and a unit select a spec that Prizes.Generate then
 * resolves. The families, the player's state on mirvane and the random generator are shared, so
 * they are set again before each test and the outcomes are repeatable. Results are compared as
 * short names rather than whole objects.
 */
import { beforeEach, expect, test } from 'vitest';
import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import { Families } from '../families/Families.ts';
import { advancedPlayer, newPlayer } from '../samplePlayers.ts';
import { installJourneyPrizes } from './journeyPrizes.ts';
import { Mines } from './mines/Mines.ts';
import type { PrizeEntry } from './PrizeSpec.ts';
import { type Prize, Prizes } from './Prizes.ts';

// Runs once as the module loads, so the mines that the tests look up are registered before the
// first of them starts.
installJourneyPrizes();

// Order matters here: the families must be initialised before the sample player is built from
// them. Tests that swap the player or the families rely on this to start the next test afresh.
beforeEach(() => {
  mirvane.families = new Families();
  mirvane.families.initialize();
  Object.assign(mirvane, advancedPlayer(mirvane.families));
  Random.seed(1);
});

/**
 * A unit becomes its code followed by its stage, so wood at stage 2 reads 'wood2'. A resource
 * keeps its bare name and its amount is lost, so amounts are not compared.
 */
const names = (prizes: readonly Prize[]) =>
  prizes.map((prize) => ('resource' in prize ? prize.resource : `${prize.code}${prize.stage}`));

test('draws entries by their chances, in the order in which they are written', () => {
  const units = ['coins', 'rubies', 'worker', 'crystal'].map((code) => ({ code, stage: 0 }));
  // Three chances for four units: crystal has none and takes the rest, 1 - 0.02 - 0.25 - 0.5 =
  // 0.23.
  const spec = [{ amount: 2000, probabilities: [0.02, 0.25, 0.5], units }];
  const drawn = names(Prizes.Generate(spec));
  expect(drawn).toHaveLength(2000);
  // A Set keeps the order of first appearance, so this checks order as well as membership: coins
  // must come first despite a chance of 0.02.
  expect([...new Set(drawn)]).toEqual(['coins0', 'rubies0', 'worker0', 'crystal0']);
  expect(drawn.filter((name) => name === 'crystal0').length / 2000).toBeCloseTo(0.23, 1);

  // With a single entry at 0.25 nobody takes the remaining 0.75, so those draws give nothing and
  // about 500 of 2000 are left.
  const rare = Prizes.Generate([{ amount: 2000, probabilities: [0.25], units: units.slice(0, 1) }]);
  expect(rare.length / 2000).toBeCloseTo(0.25, 1);
  // The spec is shared data: drawing must work on a copy of the chances and leave the three
  // written ones alone.
  expect(spec[0]!.probabilities).toHaveLength(3);
  // A listing ignores the amount of 2000 and names each of the four entries once.
  expect(names(Prizes.Generate(spec, { listOnly: true }))).toHaveLength(4);
});

test('the same seed gives the same prizes', () => {
  const mine = Mines.get('source')!;
  const dig = (seed: number) => {
    // Seeded once for all six steps, so each step continues from where the draws of the one before
    // stopped.
    Random.seed(seed);
    const unit = { code: 'lavasource', stage: 5, isGrounded: () => false };
    return [0, 1, 2, 3, 4, 5].map((step) => names(Prizes.Generate(mine(step, unit)!)));
  };
  expect(dig(7)).toEqual(dig(7));
  expect(dig(7)).not.toEqual(dig(8));
  expect(dig(7)[5]).toContain('lavachest2');
});

// Each row gives a title, a player, one entry and the expected names. With neither amount nor
// chances the entry is drawn exactly once. The row for xmhero ends at coins3 because the coins
// that stand in are capped at stage 3, min(7, 3). The code 'constructor' is a name that plain
// objects inherit, so a careless lookup would find something there.
test.each<[string, 'new' | 'advanced', PrizeEntry, string[]]>([
  ['stays within the discovered stages', 'new', { code: 'wood', stage: 5 }, ['wood2']],
  ['counts stages without the deleted ones', 'advanced', { code: 'wood', stage: 5 }, ['wood6']],
  ['never gives a castle', 'advanced', { code: 'wood', stage: 9 }, ['wood7']],
  ['never gives a finished hero', 'advanced', { code: 'troll', stage: 8 }, ['troll7']],
  ['gives no hero items at first', 'new', { currentType: 'hero', stage: 0 }, []],
  ['gives the current hero', 'advanced', { currentType: 'hero', stage: 1 }, ['gnomes1']],
  ['falls back to coins', 'advanced', { currentType: 'xmhero', stage: 7 }, ['coins3']],
  ['drops what it does not know', 'advanced', { code: 'constructor', stage: 0 }, []],
  ['keeps the cinema for later', 'new', { code: 'cinema', stage: 0 }, []],
  ['passes resources on', 'new', { resource: 'wands', amount: 3 }, ['wands']],
  ['takes locked units as written', 'new', { code: 'woodchest', stage: 2, lock: true }, ['woodchest2']],
])('%s', (_name, player, entry, expected) => {
  // The advanced player is already in place from the setup, so only the other rows replace it.
  if (player === 'new') Object.assign(mirvane, newPlayer(mirvane.families));
  expect(names(Prizes.Generate([{ units: [entry] }]))).toEqual(expected);
});

test('a mined-out source leaves the next one, unless it has always stood there', () => {
  const last = (stage: number, grounded: boolean) => {
    // A stage has as many steps as its mineable list has entries; they count from 0, so the last
    // is steps - 1.
    const steps = mirvane.families.getStage('woodsource', stage)!.mineable!.length;
    const spec = Mines.get('source')!(steps - 1, {
      code: 'woodsource',
      stage,
      isGrounded: () => grounded,
    })!;
    // Cinema parts are left out, so the expected lists hold just the chest and the source that
    // follows.
    return names(Prizes.Generate(spec)).filter((name) => !name.startsWith('cinema'));
  };
  expect(last(1, false)).toEqual(['woodchest0', 'woodsource2']);
  expect(last(1, true)).toEqual(['woodchest0']);
  expect(last(5, false)).toEqual(['woodchest2']);
});

test('every unit that can be worked yields something', () => {
  for (const code of mirvane.families.listExpeditionCodes('main')) {
    const { type = '', units } = mirvane.families.get(code)!;
    units.forEach(({ mineable = [] }, stage) => {
      mineable.forEach((_, step) => {
        const spec = Mines.get(type)!(step, { code, stage, isGrounded: () => false });
        expect(spec, `${code} ${stage} ${step}`).toBeDefined();
        // Listing instead of drawing covers each possible outcome, so the check does not depend on
        // the seed.
        for (const prize of Prizes.Generate(spec!, { listOnly: true })) {
          if ('code' in prize) expect(mirvane.families.getStage(prize.code, prize.stage)).toBeDefined();
        }
      });
    });
  }
});

test('sources before the tower give four or five pieces at once', () => {
  const dig = (stage: number) => {
    const unit = { code: 'rpdollsource', stage, isGrounded: () => false };
    // Coins are taken out before counting, which leaves the pieces themselves.
    return names(Prizes.Generate(Mines.get('rpsource')!(0, unit)!)).filter((name) => name !== 'coins1');
  };
  expect(dig(1)).toEqual(Array(5).fill('rpdoll1'));
  expect(dig(0)).toHaveLength(4);
});

test('sources under the sea give more with each step and end with a chest; snails come while they race', () => {
  const steps = (stage: number) =>
    mirvane.families.getStage('seacrabsource', stage)!.mineable!.map((_, step) => {
      const unit = { code: 'seacrabsource', stage, isGrounded: () => false };
      const found = names(Prizes.Generate(Mines.get('seasource')!(step, unit)!));
      const count = (name: string) => found.filter((other) => other === name).length;
      return { crabs: count('seacrab0'), snails: count('seasnail0'), chests: count('seacrabchest0') };
    });
  const race = (isOn: boolean) => {
    // Answers alike for each mission type. The copy leaves the sample player's own progress object
    // untouched.
    mirvane.progress = { ...mirvane.progress, isMissionRunning: () => isOn };
  };
  race(false);
  const [first, ...later] = steps(2);
  expect(first).toEqual({ crabs: 2, snails: 0, chests: 0 });
  // Takes the last step off the list, so the loop below sees only the steps between the first and
  // the chest.
  expect(later.pop()).toEqual({ crabs: 0, snails: 0, chests: 1 });
  // Index 0 is the second step and may give 2 or 3 crabs, index 1 gives 3 or 4, and so on.
  for (const [index, { crabs }] of later.entries()) expect([index + 2, index + 3]).toContain(crabs);
  expect(steps(0).pop()).toEqual({ crabs: 0, snails: 0, chests: 1 });

  race(true);
  const racing = steps(2);
  expect(racing.pop()).toEqual({ crabs: 0, snails: 0, chests: 1 });
  for (const { snails } of racing) expect([1, 2, 3]).toContain(snails);
});

test('whatever is dug on the farm gives wood, and coins for as long as the king is still to come', () => {
  // The player has to be built again after this, since the one from the setup belongs to the
  // former families.
  mirvane.families = new Families();
  mirvane.families.initialize({ debugMode: true });
  Object.assign(mirvane, newPlayer(mirvane.families));
  const unit = { code: 'fmironsource', stage: 2, isGrounded: () => false };
  const dig = (step: number) => names(Prizes.Generate(Mines.get('fmsource')!(step, unit)!)).sort();
  // Fifty digs in a row from one seed, reduced to the distinct outcomes. Sorted names make two
  // digs with the same content equal; the three expected outcomes are no coins, one or two.
  const found = new Set([...Array(50)].map(() => dig(4).join(' ')));
  const wood = 'fmwood0 fmwood0 fmwood0';
  expect([...found].sort()).toEqual([wood, `coins0 ${wood}`, `coins0 coins0 ${wood}`].sort());
  expect(dig(0)).toEqual(['fmwood0']);
});
