import { expect, it } from 'vitest';
import { Newcomer } from '../../../test/Newcomer.ts';
import { pressFirstButton } from '../../../test/pressFirstButton.ts';
import type { Point } from '../../engine/geometry.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Customer } from '../components/Customer.ts';
import { SPAWN } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { leadToGoal } from '../quests/leadToGoal.ts';
import { Quest } from '../quests/Quest.ts';
import { RepeatedQuests } from '../quests/RepeatedQuests.ts';
import type { AdviceMove } from './AdviceMove.ts';
import { Gathering } from './logics/Gathering.ts';
import { UnitLocator } from './UnitLocator.ts';

/**
 * `BOARD=xmas DAYS=8 npx vitest run leading` plays that board for so many days. At the beginning and at the end of each
 * visit the player follows each "Show me", each search for what a guest wants, and the hint after a pause, and it is told
 * where they have led him. STEPS=40 lets him follow each one until it counts. SEED is his own.
 */
const { BOARD, DAYS = '1', SEED = '1', STEPS = '1' } = process.env;
const VISITS = 4;
const VISIT = 10 * ONE_MINUTE;
/** Until everything has landed that a touch brings. */
const LANDING = 4000;
/** Work is done, and there is energy again. */
const PAUSE = 30 * ONE_MINUTE;
const ENERGY = 60;

/** All that a player can change. */
function takeStock({ fogs, harvested, map, wands, workers }: Merge): string {
  const units = map.listAvailableUnits(({ head }) => !head);
  const count = (isCounted: (unit: Unit) => unknown) => units.filter(isCounted).length;
  return JSON.stringify([
    units.map((unit) => unit.getKey()).sort(),
    [mirvane.lives.amount, wands, fogs.blocks.size, workers.listBusy().length, harvested.listIngredients()],
    count((unit) => Array.isArray(unit.prizes)),
    count((unit) => unit.findComponent('MakesOrder')?.isCooking()),
    count((unit) => unit.findComponent('LockedComponent')?.isUnlockInProcess()),
    units.map((unit) => unit.findComponent('Upgradable')?.progress ?? 0),
  ]);
}

/** What the player finds at a unit that has nothing for him now. */
function findReason(unit: Unit): string {
  const { workers } = unit.game as Merge;
  const mineable = unit.findComponent('Mineable');
  if (workers.findAssigned(unit)) return 'being worked on';
  if (unit.isLockedUnit()) return 'being unlocked';
  if (unit.findComponent('Fruit')?.isGrowing()) return 'growing';
  if (unit.findComponent('UnitsShopComponent')) return 'nothing free';
  if (unit.findComponent('Customer')) return 'has a wish';
  if (unit.findComponent('MakesOrder')) return 'has an order';
  if (mineable && !mirvane.lives.canTake(mineable.getTask()?.energy ?? 0)) return 'no energy';
  return (mineable || !unit.isBuilt()) && !workers.findFree() ? 'no worker' : 'nothing';
}

function drag(unit: Unit, { x, y }: Point): void {
  unit.handleDragStart();
  unit.handleDragMove(x, y);
  unit.handleDragEnd();
}

let guest: Customer | undefined;

/** Does what is shown, and answers what it was and whether anything came of it. */
function follow(player: Newcomer, ask: (game: Merge) => void): string {
  const { game } = player;
  const { advice, map } = game;
  let cell: Point | undefined;
  let move: AdviceMove | undefined;
  map.setScreenRect({ x: -map.width, y: map.width, width: 2 * map.width, height: 2 * map.width });
  map.onAddTarget = (x, y) => {
    cell = { x, y };
  };
  mirvane.openConfirmSpeedUpWindow = () => {};
  game.windows.openCustomers = (guest) => guest?.exchange();
  const subscription = advice.on('showHint', (shown) => {
    move = shown;
  });
  ask(game);
  subscription.clear();
  advice.stopHint();
  cell ??= move?.cells?.[0];
  if (!cell) return 'told that there is nothing';
  const before = takeStock(game);
  const { x, y } = cell;
  const fog = [...game.fogs.blocks.values()].find((block) => block.findTile(x, y));
  if (fog) {
    if (!fog.isAvailable()) return 'NOWHERE: fog behind fog';
    return fog.open() ? 'opens fog' : 'next fog';
  }
  const unit = map.getUnitWithHead(x, y)!;
  guest = unit.findComponent('Customer');
  const kind = unit.getType();
  const lit = (move?.mergeCluster ?? move?.highlight ?? []).map((each) => map.getUnit(each.x, each.y)!);
  if (lit.length === 2) drag(lit[0]!, lit[1] as Unit & Point);
  else if (lit.length > 2) {
    // Where there is little room the first drags only bring them together.
    const areApart = () => lit.every((each) => each.isOnBoard());
    for (let tries = 0; tries < 3 && areApart(); tries++) player.gather(lit);
    // Where there is none, others have to make way.
    for (let tries = 0; tries < 6 && areApart(); tries++) {
      const [from, to] = new Gathering(map, { units: lit, size: 2 }).findDrag()!;
      drag(map.getUnit(from.x, from.y)!, to);
    }
  } else {
    const reason = findReason(unit);
    if (!unit.onTouchBeginEvent() && !unit.handleClick()) pressFirstButton(unit);
    player.rest(LANDING);
    return takeStock(game) === before ? `waits: ${kind}, ${reason}` : `uses ${kind}`;
  }
  player.rest(LANDING);
  return takeStock(game) === before ? `NOWHERE: merge ${kind}` : `merges ${kind}`;
}

interface Task {
  name: string;
  ask(game: Merge): void;
  /** How far it is. */
  count?(game: Merge): number;
}

const typeOf = (code = '') => mirvane.families.get(code)?.type ?? '';

function listTasks({ customers, page, quests }: Merge): Task[] {
  const running = quests.quests.map((quest) => ({ entry: quest.entry, info: quest.save() }));
  const repeated = Object.entries(page.isMain() ? RepeatedQuests : {}).flatMap(([id, entry]) => {
    const drawn = entry.dynamic?.filter?.({}) === false ? undefined : quests.generateConfig(entry);
    return drawn && !quests.isRunning(id) ? { entry, info: { id, goal: 5, unit: drawn.quest.unit } } : [];
  });
  const find = (game: Merge, { entry, info }: (typeof running)[number]) => {
    const known = game.quests.quests.find(({ id }) => id === info.id);
    const quest = known ?? new Quest(game, entry, info);
    if (!known) game.quests.quests = [...game.quests.quests, quest];
    return quest;
  };
  const wishes = customers.listActive().flatMap(({ recipe }) => recipe!.ingredients);
  const search = (unit: UnitReference) => (game: Merge) =>
    void UnitLocator.find(game, SPAWN, unit, { useStageForCustomerSearch: true });
  return [
    { name: 'pause', ask: (game) => game.advice.startInactiveHint({ forceHint: true }) },
    ...[...running, ...repeated].map((each) => ({
      name: each.info.id.startsWith('r_')
        ? each.info.id
        : `${each.entry.quest.type} ${typeOf(each.info.unit?.code ?? each.entry.quest.unit?.code)}`,
      ask: (game: Merge) => leadToGoal(find(game, each), game),
      count: (game: Merge) => find(game, each).progress,
    })),
    ...wishes
      .filter((wish) => !wish.isReady())
      .map(({ unit }) => ({
        name: `wish for ${typeOf(unit.code)}`,
        ask: search(unit),
        count: ({ map }: Merge) => map.listAvailableUnits(unit).filter((each) => each.isBuilt()).length,
      })),
  ];
}

/** Where each task has led, and how often. */
type Results = Map<string, Map<string, number>>;

function playAndAsk(page: PageId, seed: number, days: number, steps: number): Results {
  const player = new Newcomer(seed, { page });
  const results: Results = new Map();
  const now = () => player.minutes * ONE_MINUTE;
  const askAll = () => {
    if (player.game.tutorial.isActive()) return;
    const time = now();
    const tasks = listTasks(player.game);
    player.leave();
    const records = { ...localStorage };
    const goBack = () => player.reopen(time - now(), { ...records });
    for (const { name, ask, count } of tasks) {
      goBack();
      const start = count?.(player.game) ?? 0;
      const isReached = () => (count?.(player.game) ?? 0) > start;
      let result = '';
      for (let step = 0; step < steps && !isReached(); step++) {
        if (step > 0) {
          player.rest(PAUSE);
          mirvane.lives.setAmount(ENERGY);
        }
        result = follow(player, ask);
      }
      if (isReached()) result = 'COUNTS';
      const row = results.get(name) ?? new Map<string, number>();
      results.set(name, row.set(result, (row.get(result) ?? 0) + 1));
    }
    goBack();
  };
  for (let visit = 0; visit < days * VISITS; visit++) {
    const start = (visit * ONE_DAY) / VISITS;
    if (visit > 0) {
      player.reopen(start - now());
      askAll();
    }
    while (now() < start + VISIT) player.play();
    askAll();
  }
  player.leave();
  return results;
}

function print(results: Results): void {
  for (const [name, row] of [...results].sort(([a], [b]) => a.localeCompare(b))) {
    const lines = [...row].sort((a, b) => b[1] - a[1]).map(([result, count]) => `  ${count}\t${result}\n`);
    process.stdout.write(`${name}\n${lines.join('')}`);
  }
}

/** What nobody can help: such a chest comes from a shop that is not there yet. */
const PATIENCE = ['r_open_freechest', 'r_open_herochest'];

it.each(['main', 'rapunzel', 'xmas'] as const)(
  'leads whoever asks on %s to where he gets on',
  { timeout: ONE_MINUTE },
  (page) => {
    const isAimless = (result: string) => /NOWHERE|told|growing/.test(result);
    const results = [...playAndAsk(page, 1, 0.5, 1)];
    const aimless = results.flatMap(([name, row]) =>
      [...row.keys()].filter(isAimless).map((result) => `${name}: ${result}`),
    );
    expect(aimless.filter((line) => !PATIENCE.some((name) => line.startsWith(name)))).toEqual([]);
  },
);

it.runIf(BOARD)(
  'tells where hints lead',
  () => print(playAndAsk(BOARD as PageId, Number(SEED), Number(DAYS), Number(STEPS))),
  60 * ONE_MINUTE,
);

/** Does nothing but what "Show me" shows at his quests, one after another, and tells how far he comes. */
function playByHints(page: PageId, seed: number, days: number, log = (_line: string) => {}) {
  const player = new Newcomer(seed, { page });
  const { fogs } = player.game;
  const first = fogs.blocks.size;
  let visitEnd = VISIT;
  let turn = 0;
  let idle = 0;
  let steps = 0;
  const stalls = new Map<string, number>();
  const now = () => player.minutes * ONE_MINUTE;
  const isIdle = () => idle > 2 * player.game.quests.quests.length + 2;
  while (now() < days * ONE_DAY) {
    if (now() > visitEnd || isIdle()) {
      idle = 0;
      const next = Math.ceil((now() + 1) / (ONE_DAY / VISITS)) * (ONE_DAY / VISITS);
      if (next >= days * ONE_DAY) break;
      player.reopen(next - now());
      visitEnd = next + VISIT;
      log(
        `--- day ${(now() / ONE_DAY).toFixed(2)} level ${mirvane.user.level} energy ${mirvane.lives.amount} wands ${player.game.wands} blocks ${first - player.game.fogs.blocks.size}`,
      );
    }
    const { game } = player;
    if (game.tutorial.isActive() || mirvane.meta.isFocused()) {
      player.play();
      continue;
    }
    const { quests } = game.quests;
    if (quests.length === 0) break;
    const quest = quests[turn % quests.length]!;
    const level = mirvane.user.level;
    const said: string[] = [];
    const create = game.centerHint.create.bind(game.centerHint);
    game.centerHint.create = (hint) => {
      const { text, wands, castle } = hint as unknown as Record<string, string>;
      said.push([text, wands, castle].join(' '));
      return create(hint);
    };
    const before = takeStock(game);
    let result = follow(player, (each) => leadToGoal(quest, each));
    // In the window of the guest he presses the button at what is missing.
    const asked: unknown[] = [];
    while (/has a wish$/.test(result) && guest && !asked.includes(guest)) {
      asked.push(guest);
      const locate = guest.unit.getInfo()?.buttons?.locate;
      if (!guest.recipe && locate)
        result = `${guest.unit.getKey()} locates: ${follow(player, () => locate.action())}`;
      if (!guest.recipe) continue;
      const { recipe, unit: from } = guest;
      const missing = recipe.ingredients.filter((wish) => !wish.isReady());
      for (const { unit } of missing) {
        result = `${result.replace('waits: rpcustomer, has a wish', '')}${from.getKey()} wants ${GetKey(unit)}: ${follow(player, (each) => void UnitLocator.find(each, SPAWN, unit, { useStageForCustomerSearch: true }))}`;
        if (takeStock(player.game) !== before) break;
      }
    }
    game.centerHint.create = create;
    steps++;
    log(`${player.minutes.toFixed(1)} L${level} ${quest.id} ${quest.progress}: ${result} ${said.join(' ')}`);
    if (takeStock(player.game) === before) {
      idle++;
      turn++;
      stalls.set(`${quest.id}: ${result}`, (stalls.get(`${quest.id}: ${result}`) ?? 0) + 1);
    } else idle = 0;
  }
  const kinds = new Map<string, number>();
  for (const unit of player.game.map.listAvailableUnits((each) => !each.head))
    kinds.set(unit.getKey(), (kinds.get(unit.getKey()) ?? 0) + 1);
  log(`free ${player.game.map.countEmptySlots()} ${JSON.stringify(Object.fromEntries(kinds))}`);
  const answer = {
    minutes: player.minutes,
    steps,
    level: mirvane.user.level,
    blocks: first - player.game.fogs.blocks.size,
    reached: player.reached.length,
    stalls,
  };
  player.leave();
  return answer;
}

it.runIf(process.env.HINTS)(
  'plays by hints',
  () => {
    const lines: string[] = [];
    for (const seed of SEED.split(',').map(Number)) {
      const answer = playByHints(process.env.HINTS as PageId, seed, Number(DAYS), (line) => lines.push(line));
      if (process.env.LOG) process.stdout.write(`${lines.join('\n')}\n`);
      process.stdout.write(`${JSON.stringify({ ...answer, stalls: undefined })}\n`);
      for (const [stall, count] of [...answer.stalls].sort((a, b) => b[1] - a[1]).slice(0, 15))
        process.stdout.write(`   ${count}\t${stall}\n`);
    }
  },
  60 * ONE_MINUTE,
);
