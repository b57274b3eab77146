import { GetKey } from '../../../map2d/unitKeys.ts';
import type { Merge } from '../../game/Merge.ts';
import type { Place } from '../mergeable.ts';
import { calcBuilding } from './costs.ts';
import { listKinds, listWays } from './listWays.ts';
import type { Way } from './Way.ts';

/** What costs so much more may lie nearer. */
const NEARLY = 1.2;
/** The player seldom needs more of a kind. */
const USUAL = 6;
/** More than is needed of anything that comes one by one. */
const ENOUGH = 1_000_000;
/** What each costs that nothing brings any more. */
const SCARCE = 10_000;

/** What the player does first. */
export interface Beginning {
  way: Way;
  /** The fog on his way that waits for it. */
  fog: string | undefined;
}

/** Where something comes from, and what each one costs. */
interface Supply {
  way: Way;
  price: number;
}

/** A way that still waits for something that it needs. */
interface User {
  way: Way;
  missing: number;
}

/**
 * What everything costs the player on the board as it is, and how he gets it. What is cheapest is settled first, and
 * everything else builds on what is settled, so no way comes back to itself.
 */
export class Ways {
  private readonly ways = new Map<string, Way[]>();
  /** The cheapest first; the last one may be without end. */
  private readonly supplies = new Map<string, Supply[]>();
  /** What it takes to build a unit once the player has got it. */
  private readonly building: ReadonlyMap<string, number>;

  constructor(readonly game: Merge) {
    this.building = new Map(listKinds(game).map((kind) => [GetKey(kind), calcBuilding(game, kind)]));
    const open = new Map<Way, number>();
    const users = new Map<string, User[]>();
    const queue: Supply[] = [];
    const put = (way: Way) => {
      const price = this.calcPrice(way) + (this.building.get(way.brings) ?? 0);
      const supply = { way, price };
      queue.splice(findPlace(queue, calcFirst(supply)), 0, supply);
    };
    for (const way of listWays(game)) {
      add(this.ways, way.brings, way);
      for (const { amount, key } of way.needs) add(users, key, { way, missing: amount });
      open.set(way, way.needs.length);
      if (way.needs.length === 0) put(way);
    }
    const stock = new Map<string, number>();
    // Where there is some, but not enough, the player begins with what there is.
    const putScarce = () => {
      for (const [way, left] of open)
        if (left > 0 && way.needs.every(({ key }) => stock.has(key))) {
          open.set(way, 0);
          put(way);
        }
      return queue.pop();
    };
    for (let next = queue.pop(); next; next = queue.pop() ?? putScarce()) {
      const { brings, limit = ENOUGH } = next.way;
      const before = stock.get(brings) ?? 0;
      if (before >= ENOUGH) continue;
      stock.set(brings, before + limit);
      add(this.supplies, brings, next);
      for (const { missing, way } of users.get(brings) ?? []) {
        if (missing <= before || missing > before + limit) continue;
        open.set(way, open.get(way)! - 1);
        if (open.get(way) === 0) put(way);
      }
    }
  }

  /** Of so many, the cheapest first. */
  getPrice(key: string, amount = 1): number {
    let left = amount;
    let sum = 0;
    for (const { price, way } of this.supplies.get(key) ?? []) {
      const taken = Math.min(left, way.limit ?? left);
      sum += taken * price + (way.wait ?? 0);
      left -= taken;
      if (left <= 0) return sum;
    }
    return this.supplies.has(key) ? sum + left * SCARCE : Number.POSITIVE_INFINITY;
  }

  /** What each of those costs that the way brings, once it can be gone. Whoever wants few has no use for more. */
  calcPrice({ amount, minutes, needs }: Way, wanted = USUAL): number {
    const once = needs.reduce((sum, each) => sum + this.getPrice(each.key, each.amount), minutes);
    return once * Math.max(1 / amount, 1 / wanted);
  }

  isOpen(way: Way): boolean {
    return this.calcPrice(way) < Number.POSITIVE_INFINITY;
  }

  private findFirst(key: string): Way {
    return this.supplies.get(key)![0]!.way;
  }

  listTo(key: string): readonly Way[] {
    return this.ways.get(key) ?? [];
  }

  /** Goes the cheapest of the ways back to where the player can begin. Of several places he sees the first one. */
  begin(ways: readonly Way[], compare: (a: Place, b: Place) => number): Beginning | undefined {
    const [cheapest] = ways
      .filter((way) => this.isOpen(way) && !way.needs.some(({ key }) => this.leadsBack(key, way.brings)))
      .map((way) => ({ way, price: this.calcPrice(way, 1) }))
      .sort((a, b) => calcFirst(a) - calcFirst(b));
    if (!cheapest) return undefined;
    let way = this.choose(cheapest.way, ways, compare);
    let { fog } = way;
    while (!isBeginning(way)) {
      const { key } = way.needs[0]!;
      way = this.choose(this.findFirst(key), this.listTo(key), compare);
      fog = way.fog ?? fog;
    }
    const [supply] = [...(way.supplies ?? [])].sort(compare);
    return { way: supply ? { ...way, place: supply } : way, fog };
  }

  /** Whether it takes one of those to get it. */
  private leadsBack(key: string, goal: string, seen = new Set<string>()): boolean {
    if (key === goal || seen.has(key)) return key === goal;
    seen.add(key);
    return this.findFirst(key).needs.some((need) => this.leadsBack(need.key, goal, seen));
  }

  private choose(best: Way, ways: readonly Way[], compare: (a: Place, b: Place) => number): Way {
    if (!best.place || !isBeginning(best)) return best;
    const calc = (way: Way) => calcFirst({ way, price: this.calcPrice(way) });
    const limit = NEARLY * calc(best);
    const [first] = ways
      .filter((way) => way.place && isBeginning(way) && calc(way) <= limit)
      .sort((a, b) => compare(a.place!, b.place!));
    return first!;
  }
}

/** What the player gives for one. */
const calcFirst = ({ price, way }: Supply) => price + (way.wait ?? 0);

const isBeginning = ({ needs, supplies }: Way) => needs.length === 0 || (supplies?.length ?? 0) > 0;

function add<Key, Value>(lists: Map<Key, Value[]>, key: Key, value: Value): void {
  const list = lists.get(key);
  if (list) list.push(value);
  else lists.set(key, [value]);
}

/** The cheapest stands last. */
function findPlace(queue: readonly Supply[], price: number): number {
  let [low, high] = [0, queue.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if (calcFirst(queue[middle]!) > price) low = middle + 1;
    else high = middle;
  }
  return low;
}
