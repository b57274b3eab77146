import { expect, it, vi } from 'vitest';
import { seededChance } from '../../../test/chance.ts';
import { Newcomer } from '../../../test/Newcomer.ts';
import { PageStorage } from '../../../test/pageStorage.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DISABLED_CODES } from '../../map2d/Unit.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import { updateAvailableUnits } from './availability.ts';

/** `CUTS=10000 SEED=2 npx vitest run cuts` ends the game as often as that, in another order. */
const CUTS = Number(process.env.CUTS ?? 200);
const SEED = Number(process.env.SEED ?? 1);
/** Cuts until he comes back with new energy. */
const VISIT = 10;
/** Milliseconds from a move to the end of the page, at most: later everything is written. */
const LATEST = 1500;
/** Until a touched chest is open, and from one fruit to the next when a touch picks them all. */
const OPENING = 400;
const PICKING = 100;
/** Until all has come to rest that a move has begun. */
const SETTLED = 20_000;
/** The game keeps most times in whole seconds. */
const ROUNDING = 2000;

/** Whatever the player has, and how far he is with what he was asked for. */
function takeStock({ game }: Newcomer): Record<string, number> {
  const { dailyTasks, lives, unitsLibrary, user } = mirvane;
  const { fogs, map, pocket, quests, season, wands } = game;
  // They open by themselves only before a player who has just been led to them.
  for (const block of fogs.blocks.values())
    if (block.isFree() && block.isAvailable() && block.isReady()) block.open();
  // Nobody watches the prizes come out of their windows here.
  updateAvailableUnits(game);
  const units = map.listAvailableUnits(({ head, code }) => !head && !DISABLED_CODES.has(code));
  const stock: Record<string, number> = {
    ...{ gold: user.gold, coins: user.soft, exp: user.exp, level: user.level },
    ...{ energy: lives.amount, wands, month: season!.opened, monthPrizes: season!.fresh },
    ...Object.fromEntries(quests.quests.map(({ id, progress }) => [`quest ${id}`, progress])),
    ...Object.fromEntries(dailyTasks.getTasks().map(({ type, progress }) => [`task ${type}`, progress])),
  };
  for (const name of [...units, ...pocket!.listUnits()].map(GetKey)) stock[name] = (stock[name] ?? 0) + 1;
  for (const code of mirvane.families.codes) {
    const { length } = unitsLibrary.listOpened(code);
    if (length > 0) stock[`known ${code}`] = length;
  }
  return stock;
}

/** Remembers what it holds after each write. */
class WatchedStorage extends PageStorage {
  static states: Record<string, string>[] = [];

  override setItem(key: string, value: string): void {
    super.setItem(key, value);
    this.remember();
  }

  override removeItem(key: string): void {
    super.removeItem(key);
    this.remember();
  }

  private remember(): void {
    WatchedStorage.states.push({ ...this } as unknown as Record<string, string>);
  }
}

/** The page is hidden: what the storage holds after each write that follows. */
function flush(): Record<string, string>[] {
  const before = { ...localStorage };
  vi.stubGlobal('localStorage', Object.assign(new WatchedStorage(), before));
  WatchedStorage.states = [];
  DataLoader.flushAll();
  const { states } = WatchedStorage;
  // Before the first one the player's last second is not stored, and has not begun to be.
  return states.length > 0 ? states : [before];
}

const countRipe = ({ game }: Newcomer): number =>
  game.map.listAvailableUnits((unit) => unit.getType() === 'fruit' && !!unit.getData().collectible).length;

/** Something still happens, a job ends or energy comes back. */
function isSomethingDue({ game }: Newcomer): boolean {
  const jobs = game.workers.regular.filter((worker) => worker.isBusy());
  const times = [...jobs.map((worker) => worker.getTimeLeft()), mirvane.lives.calcTimeLeft()];
  return game.counter.isActive() || times.some((time) => time < 2 * ROUNDING);
}

it(
  'gives back all that the player has been shown, wherever it was ended',
  () => {
    const chance = seededChance(SEED);
    const newcomer = new Newcomer(SEED);
    while (!newcomer.game.fogs.isOpened('fog2')) newcomer.play();
    for (let cut = 1; cut <= CUTS; cut++) {
      if (cut % VISIT === 0) newcomer.reopen(3 * ONE_HOUR);
      mirvane.dailyTasks.processResults();
      for (let moves = Math.floor(chance() * 4); moves > 0; moves--) newcomer.play();
      const ripe = countRipe(newcomer);
      newcomer.act();
      if (countRipe(newcomer) < ripe) newcomer.rest(ripe * PICKING);
      newcomer.rest(chance() * LATEST);
      if (mirvane.meta.focus === 'openChestWindow') newcomer.rest(OPENING);
      const states = flush();
      const died = newcomer.minutes;
      newcomer.rest(SETTLED);
      while (isSomethingDue(newcomer)) newcomer.rest(ROUNDING);
      const shown = takeStock(newcomer);
      const rest = (newcomer.minutes - died) * ONE_MINUTE;
      newcomer.reopen(-rest, states[Math.floor(chance() * states.length)]);
      newcomer.rest(rest + ROUNDING - (newcomer.minutes - died) * ONE_MINUTE);
      expect({ cut, ...takeStock(newcomer) }).toEqual({ cut, ...shown });
    }
    newcomer.leave();
  },
  20 * ONE_MINUTE,
);
