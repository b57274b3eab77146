/*
 * Plays the board at random with one to three fingers and checks that no value is lost or counted
 * twice. A Player lays out units, takes stock, touches the board for a round, rests and takes
 * stock again. What came in or went out in right ways has been booked as his income and is
 * subtracted, so both stocks must be equal. The booking rests on game methods that keepAccounts()
 * wraps, so these have to be in place before the first touch. After the random rounds, fixed
 * sequences on small boards check single clashes between a drag and another touch.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { ShownBoard } from '../../../test/boardView.ts';
import { seededChance } from '../../../test/chance.ts';
import { listUnits, type MergeBoard } from '../../../test/mergeGame.ts';
import { readBoard } from '../../../test/Newcomer.ts';
import { middleOf, touches } from '../../../test/touches.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { Button } from '../../framework/ui/Button.ts';
import { BaseWindow } from '../../framework/ui/windows/BaseWindow.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { DISABLED_CODES, Unit } from '../../map2d/Unit.ts';
import { GetKey, GetPositionKey, ParseKey } from '../../map2d/unitKeys.ts';
import { UnitView } from '../../map2d/view/UnitView.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { MergeTutorial } from '../lessons/MergeTutorial.ts';
import { InfoView } from '../ui/info/InfoView.ts';

/** `TOUCHES=20000 SEED=2 npx vitest run fingers` plays as long as that, in another way. */
const TOUCHES = Number(process.env.TOUCHES ?? 300);
/**
 * The draws of the Player all come from this number, so the same seed gives him the same row of
 * draws.
 */
const SEED = Number(process.env.SEED ?? 1);
/** Between two looks at the accounts. */
const ROUND = 20;
/** So many cells to each side of the middle are within reach. */
const REACH = 3;
/** At a time: enough of each to merge. */
const KINDS = 3;
/**
 * Each name is both a resource and the code of a unit, which is why worthOf() can compare either
 * with it.
 */
const TREASURES = ['coins', 'rubies', 'wands'];

// The spies sit on shared prototypes; one left in place would go on booking into the account of
// the former player.
afterEach(() => {
  InfoView.Clear();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

type Prize = UnitReference | { resource: string; amount: number };

/**
 * Adds up what the prizes hold of one treasure: a resource counts by its amount, a unit by the
 * value of its stage, or 0 if the stage has none. Three rubies as a resource and a rubies unit of
 * value 5 make 8 for rubies and 0 for coins.
 */
const worthOf = (treasure: string, prizes: readonly Prize[]) =>
  prizes.reduce((sum, prize) => {
    if ('resource' in prize) return prize.resource === treasure ? sum + prize.amount : sum;
    if (prize.code !== treasure) return sum;
    return sum + (mirvane.families.getStage(prize.code, prize.stage)!.value ?? 0);
  }, 0);

/** The bank's coin belongs to whoever takes it there, and to nobody before. */
const goodsOf = (unit: Unit): Prize[] =>
  unit.code === 'bank' && Array.isArray(unit.prizes)
    ? [...unit.prizes]
    : unit.components.flatMap((component) => [...(component.getGoods?.()?.prizes ?? [])]);

/** Those of the panel that is open. */
function listButtons({ stage }: ShownBoard): Node[] {
  const buttons: Node[] = [];
  stage.scene.performRecursive((panel) => {
    if (panel instanceof InfoView)
      panel.performRecursive((node) => void (node instanceof Button && buttons.push(node)));
  });
  return buttons;
}

/** Somebody with up to three fingers on a board that has no fog any more. */
class Player {
  readonly board: ShownBoard;
  private readonly hands;
  private readonly chance = seededChance(SEED);
  /**
   * Where each finger is that is down, by its id; a finger without an entry is up.
   */
  private readonly fingers = new Map<number, Point>();
  /**
   * What lay under each finger when it came down, undefined for a button or a bare cell. The entry
   * stays after lifting, so the next touch of that finger still leans towards equal units.
   */
  private readonly held = new Map<number, Unit | undefined>();
  private middle: Point = { x: 0, y: 0 };
  /** What has come and gone in ways that are right. */
  private readonly income = new Map<string, number>();
  /**
   * Kept over all rounds, since a unit may leave only once in its life.
   */
  private readonly gone = new Set<Unit>();
  readonly faults: string[] = [];
  /** What he has done since the board was laid out. */
  log: string[] = [];

  /**
   * Takes the fogs and the dragon island out of the regions and puts a single fog0 over all cells
   * instead. Lessons count as done at once and windows do not open, so neither waits for an answer
   * that random touches would hardly give.
   */
  constructor(page: PageId) {
    const { map, regions = {}, ...level } = readBoard(page);
    const positions = map.flatMap((row, y) => [...row].map((_, x) => ({ x, y })));
    const open = Object.entries(regions).filter(([name]) => !/fog|dragonIsland/i.test(name));
    const content = {
      ...level,
      map,
      regions: { ...Object.fromEntries(open), fog0: { positions, head: positions[0]! } },
    };
    vi.spyOn(MergeTutorial.prototype, 'showTutorial').mockImplementation((_lesson, done) => done());
    // open() still returns the window, so calls chained to it go on working.
    vi.spyOn(BaseWindow.prototype, 'open').mockReturnThis();
    this.board = new ShownBoard(
      { rows: map, page, content: content as never },
      { fog_balloon_json: ['a'], recipe_bubble_json: ['a'] },
    );
    this.hands = touches(this.board.stage);
    mirvane.gameModes.skipSpecialOffer = true;
    mirvane.lives.setAmount(0);
    mirvane.openConfirmSpeedUpWindow = () => {};
    // Comes after the board is made, because it wraps methods of that board's game.
    this.keepAccounts();
  }

  /** Somewhere with ground all around. */
  private findMiddle(): Point {
    // Rates each cell by how much usable ground lies within reach of it. Decorators do not count,
    // since furnish() leaves them standing.
    const { map } = this.board.game;
    const free = ({ x, y }: Point) => map.isGround(x, y) && map.getUnit(x, y)?.code !== 'decorator';
    const size = (middle: Point) => this.listCells(middle).filter(free).length;
    const cells = Array.from({ length: map.width * map.height }, (_, i) => ({
      x: i % map.width,
      y: Math.floor(i / map.width),
    }));
    const sizes = cells.map(size);
    const most = Math.max(...sizes);
    // A place nearly as good as the best will do, so the rounds can wander over the board. If the
    // best has 49 free cells, those with 40 or more qualify, as 0.8 * 49 is 39.2.
    return this.pick(cells.filter((_, index) => sizes[index]! > 0.8 * most));
  }

  /**
   * With a reach of 3 this is a square of 7 by 7, so 49 cells, row by row. Near the border some of
   * them lie off the board.
   */
  private listCells({ x, y } = this.middle): Point[] {
    const side = Array.from({ length: 2 * REACH + 1 }, (_, i) => i - REACH);
    return side.flatMap((dy) => side.map((dx) => ({ x: x + dx, y: y + dy })));
  }

  /** Clears the middle and lays the treasures there. */
  furnish(all: readonly string[]): void {
    const { families } = this.board.game.level.episode;
    const known = all.filter((name) => families.has(ParseKey(name)!.code));
    // The same name can be drawn more than once, so a round may have fewer than three kinds and
    // more to merge.
    const treasures = Array.from({ length: KINDS }, () => this.pick(known));
    this.log = [];
    const { map } = this.board.game;
    this.middle = this.findMiddle();
    // In about half of the rounds the units that lie there stay, so that old ones mix with new
    // ones.
    const isCleared = this.chance() < 0.5;
    for (const cell of this.listCells()) {
      const unit = map.getUnitWithHead(cell.x, cell.y);
      if (isCleared && unit && unit.code !== 'decorator') unit.remove();
    }
    for (const cell of this.listCells()) {
      // About one free cell in five stays bare, which leaves room to drop units.
      if (!map.isEmpty(cell.x, cell.y) || this.chance() < 0.2) continue;
      const record = { ...(ParseKey(this.pick(treasures)) as UnitReference), state: 1, prizesCount: 1 };
      const unit = this.board.game.put(record, cell);
      // put() is followed by onAdd() here, just as in merge().
      map.onAdd(LAYER_UNITS, cell.x, cell.y, unit);
      unit.findComponent('Chest')?.setExtraPrizes({ code: 'rubies', stage: 1 });
    }
    this.board.pass(1);
    // What was noted while clearing and laying out does not belong to the round that follows.
    this.faults.length = 0;
  }

  /**
   * An empty list gives undefined, in spite of the return type; touch() relies on this to go for a
   * cell when no panel shows a button.
   */
  private pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.chance() * list.length)]!;
  }

  /**
   * Books prizes as rightly gained, or with a sign of -1 as rightly given up.
   */
  private earn(prizes: readonly Prize[], sign = 1): void {
    for (const treasure of TREASURES)
      this.income.set(treasure, (this.income.get(treasure) ?? 0) + sign * worthOf(treasure, prizes));
  }

  /**
   * The originals are taken first and called with their own object as this. addReward() passes
   * through unbooked, so what it brings must be matched by a unit that leaves the board or by
   * another booking.
   */
  private keepAccounts(): void {
    const { game } = this.board;
    const { merge, addReward, addRewards } = game;
    const { onUnitRemoved } = game.customers;
    const account = this;
    game.customers.onUnitRemoved = (unit: Unit) => {
      if (this.gone.has(unit)) this.faults.push(`${unit.getKey()} left twice`);
      this.gone.add(unit);
      onUnitRemoved.call(game.customers, unit);
    };
    game.merge = (cells, dragged, target) => {
      // Read before the real merge runs, since that removes these units from the map. The dragged
      // unit is counted in, as it is in merge().
      const group = [dragged, ...cells.map(({ x, y }) => game.map.getUnit(x, y)!)];
      const { bonus, keepLast } = game.mergeBonus(target, group.length);
      this.log.push(`merge ${group.map((u) => u.getKey())}`);
      // The group is written off, and what it should become is booked instead. Four units with a
      // bonus of 1 and a rest of 1 cost four times the old value and bring one unit of the next
      // stage and one of the old.
      this.earn(group, -1);
      const better = target.getMergeUnit()!;
      this.earn([...Array(bonus).fill(better), ...Array(keepLast).fill(target)]);
      merge.call(game, cells, dragged, target);
    };
    // Each level would bring him something.
    game.addReward = (type, ...rest) => void (type !== 'exp' && addReward.call(game, type, ...rest));
    game.addRewards = (rewards, source, delay) => {
      // Booked before exp is set to 0, which makes no difference, as exp is not among the
      // treasures.
      this.earn(Object.entries(rewards).map(([resource, amount]) => ({ resource, amount: Number(amount) })));
      addRewards.call(game, { ...rewards, exp: 0 }, source, delay);
    };
    game.windows.openChest = (chest) => {
      // Listed before open(), which may change the list; a chest that does not open brings
      // nothing.
      const prizes = chest.listPrize();
      if (chest.open()) this.earn(prizes);
    };
    game.windows.openCustomers = (guest) => {
      const { recipe } = guest!;
      // Both lists are read before exchange() can change them. Only a ready recipe is booked, but
      // the exchange is tried in either case.
      if (recipe?.isReady()) {
        this.earn(recipe.listGoods());
        this.earn(recipe.listTaken(), -1);
      }
      guest!.exchange();
    };
    const { setPrizes } = Unit.prototype;
    // A plain function, as this has to be the unit, while account holds the player. Only the
    // difference is booked: goods of 10 coins replaced by 25 raise the income by 15. takeStock()
    // also counts what is inside units, so unbooked contents would look like a gain from nowhere.
    vi.spyOn(Unit.prototype, 'setPrizes').mockImplementation(function (this: Unit, prizes, exp) {
      account.earn(goodsOf(this), -1);
      setPrizes.call(this, prizes, exp);
      account.earn(goodsOf(this));
    });
  }

  /** Whatever the player has by now, without what he has got in ways that are right. */
  takeStock(): Record<string, number> {
    const { game } = this.board;
    const units = game.map.listAvailableUnits(({ head }) => !head);
    // Value can lie in a unit itself, inside it or in the pocket; moving between these leaves the
    // sum as it is.
    const prizes = [...units, ...units.flatMap(goodsOf), ...(game.pocket?.listUnits() ?? [])];
    const purse: Record<string, number> = {
      coins: mirvane.user.soft,
      rubies: mirvane.user.gold,
      wands: game.wands,
    };
    // A reward of 20 coins raises purse and income alike, so the result stays the same. Something
    // paid out twice shows as a surplus, something lost as a deficit.
    return Object.fromEntries(
      TREASURES.map((name) => [name, purse[name]! + worthOf(name, prizes) - (this.income.get(name) ?? 0)]),
    );
  }

  private placeOf({ x, y }: Point): Point {
    const { view } = this.board;
    return view.convertToWorldSpace(view.alignInIsometricGrid(x, y));
  }

  /** One finger does something. */
  touch(count: number): void {
    // Ids run from 1 to count. A finger that is up can only go down; one that is down moves or
    // lifts with equal chance.
    const id = 1 + Math.floor(this.chance() * count);
    const button = this.chance() < 0.5 ? this.pick(listButtons(this.board)) : undefined;
    const { map } = this.board.game;
    const cells = this.listCells();
    const held = this.held.get(id);
    const equal = cells.filter(({ x, y }) => held?.equals(map.getUnit(x, y)) && map.getUnit(x, y) !== held);
    // Units equal to the held one are preferred seven times in ten, as blind touches would seldom
    // bring a merge about. Without a held unit the list of equal ones is empty.
    const cell = this.pick(equal.length > 0 && this.chance() < 0.7 ? equal : cells);
    const place = button ? middleOf(button) : this.placeOf(cell);
    // A finger that is down is lifted where it last was, not at the new target, although the log
    // names the new target.
    const { x, y } = this.fingers.get(id) ?? place;
    const kind = this.chance();
    this.log.push(
      `${id} ${this.fingers.has(id) ? (kind < 0.5 ? 'move' : 'up') : 'down'} ${button ? 'button' : `${cell.x},${cell.y} ${this.board.game.map.getUnit(cell.x, cell.y)?.getKey()}`}`,
    );
    if (!this.fingers.has(id)) {
      this.fingers.set(id, place);
      this.held.set(id, button ? undefined : map.getUnit(cell.x, cell.y));
      this.hands.down(x, y, id);
    } else if (kind < 0.5) {
      this.fingers.set(id, place);
      this.hands.move(place.x, place.y, id);
    } else {
      this.fingers.delete(id);
      this.hands.up(x, y, id);
    }
    // Sometimes no time passes, so that the next touch meets the board before it has reacted.
    this.board.pass(this.pick([0, 0.04, 0.1, 0.4]));
  }

  /**
   * Lifts each finger where it was last and lets time run until the counter is idle, so that the
   * stock is not taken halfway through something.
   */
  rest(): void {
    for (const [id, { x, y }] of this.fingers) this.hands.up(x, y, id);
    this.fingers.clear();
    this.board.pass(3);
    // A guest may just have got what he wished for.
    while (this.board.game.counter.isActive()) this.board.pass(3);
  }

  /** Whoever stands on the board is seen there, and stored, and nobody else is. */
  listGhosts(): string[] {
    // Compares what is drawn, what the map holds and what is stored. Stray views are looked for on
    // the whole board, while the other two checks cover just the cells within reach.
    const { game } = this.board;
    const seen = new Set<Unit>();
    const ghosts: string[] = [];
    this.board.view.performRecursive((node) => {
      if (!(node instanceof UnitView) || node.unit.isLifted()) return;
      if (node.unit.isOnBoard()) seen.add(node.unit);
      else ghosts.push(`${node.unit.getKey()} is still seen`);
    });
    for (const cell of this.listCells()) {
      const unit = game.map.getUnitWithHead(cell.x, cell.y);
      if (unit && !seen.has(unit)) ghosts.push(`${unit.getKey()} is not seen`);
    }
    const stored = new Map(
      game.unitSaver.loadMap().map(({ x, y, data }) => [GetPositionKey({ x, y }), GetKey(data)]),
    );
    for (const cell of this.listCells()) {
      const unit = game.map.getUnit(cell.x, cell.y);
      // Units with a head and disabled codes must not be in the store; for them, as for bare
      // cells, the expected name is undefined. A finding that begins with undefined means that the
      // store lacks a unit.
      const isKept = unit && !unit.head && !DISABLED_CODES.has(unit.code);
      const name = stored.get(GetPositionKey(cell));
      if (name !== (isKept ? unit.getKey() : undefined))
        ghosts.push(`${name} is stored at ${unit?.getKey()}`);
    }
    return ghosts;
  }
}

const COMMON = ['coins_0', 'coins_2', 'rubies_0', 'rubies_2', 'wands_0', 'wands_2', 'crystal_0'];
const HOME = [
  ...COMMON,
  'sacks_0',
  'rubiesplant_0',
  'coinsplant_0',
  'telly_0',
  'wheat_3',
  'wheat_4',
  'wood_0',
];

// Each row holds the number of fingers, the page and the keys to draw from. With the default of
// 300 touches a row runs 15 rounds and may take 90 seconds.
it.each([
  [1, 'main', HOME],
  [2, 'main', HOME],
  [3, 'main', HOME],
  [2, 'xmas', [...COMMON, 'xmgrowing_1', 'xmgiftball_0']],
  [3, 'undersea', [...COMMON, 'seagrowing_2', 'seafruit_3']],
  [2, 'rapunzel', [...COMMON, 'rpdoll_0']],
] as const)(
  'counts everything once with %i fingers on %s',
  { timeout: 60_000 + 100 * TOUCHES },
  (count, page, treasures) => {
    const player = new Player(page);
    for (let touch = 0; touch < TOUCHES; touch += ROUND) {
      player.furnish(treasures);
      const before = player.takeStock();
      for (let i = 0; i < ROUND; i++) player.touch(count);
      player.rest();
      const now = { touch, ...player.takeStock(), faults: player.faults, ghosts: player.listGhosts() };
      // The log of the round is the message, so a failure shows the touches that led to it.
      expect(now, player.log.join('\n')).toEqual({ touch, ...before, faults: [], ghosts: [] });
    }
  },
);

/** Fingers on a small board. */
function hold(rows: string[], legend: MergeBoard['legend']) {
  vi.spyOn(MergeTutorial.prototype, 'showTutorial').mockImplementation((_lesson, done) => done());
  const board = new ShownBoard({ rows, legend });
  const hands = touches(board.stage);
  const { view } = board;
  const at = (x: number, y: number) => view.convertToWorldSpace(view.alignInIsometricGrid(x, y));
  // Time passes after each touch unless wait is 0, which lets two fingers act in the same moment.
  const go = (kind: 'down' | 'move' | 'up', { x, y }: Point, id: number, wait = 0.2) => {
    hands[kind](x, y, id);
    board.pass(wait);
  };
  return { board, at, go };
}

// One finger holds the wands at 0,0 while the other presses the button of their panel; with a wait
// of 0 the drag goes on before any time passes. A drag still alive could merge all three, but 45
// wands must arrive and the two others stay as they were.
it('lets nobody drag the wands that another finger has just collected', () => {
  const { board, at, go } = hold(['w....ww', '.......'], { w: 'wands_2' });
  const { game } = board;
  const before = game.wands;
  board.viewAt(0, 0).handleClick();
  board.pass(1);
  const [button] = listButtons(board);
  go('down', at(0, 0), 1);
  go('down', middleOf(button!), 2);
  go('up', middleOf(button!), 2, 0);
  go('move', at(5, 0), 1);
  go('up', at(5, 0), 1);
  board.pass(3);
  expect([game.wands - before, listUnits(game)]).toEqual([45, ['5_0: wands_2', '6_0: wands_2']]);
});

// One sack is carried onto the second while another finger taps the third; then the drop merges
// them. openChest unpacks at once, so a sack opened by that tap would leave more in the list than
// the merged one.
it('opens no sack that has merged in the hand', () => {
  const { board, at, go } = hold(['s....ss', '.......'], { s: 'sacks_0' });
  const { game } = board;
  game.windows.openChest = (chest) => chest.unpack();
  go('down', at(0, 0), 1);
  go('move', at(5, 0), 1);
  go('down', at(6, 0), 2);
  go('up', at(6, 0), 2);
  go('up', at(5, 0), 1);
  board.pass(3);
  // The prefix '5_0: ' has five characters; cutting it off leaves 'sacks_1', whichever of these
  // cells the unit stands on.
  expect(listUnits(game).map((unit) => unit.slice(5))).toEqual(['sacks_1']);
});

it('opens no sack that has merged before its window came', () => {
  const { board, at, go } = hold(['s....ss', '.......'], { s: 'sacks_0' });
  const { game } = board;
  game.windows.openChest = (chest) => chest.unpack();
  const tapped = board.unitAt(6, 0);
  go('down', at(0, 0), 1);
  go('move', at(5, 0), 1);
  // No time passes between this tap and the drop, so the sack is already merged when anything
  // delayed by the tap comes due.
  tapped.handleClick();
  go('up', at(5, 0), 1);
  board.pass(3);
  expect(listUnits(game).map((unit) => unit.slice(5))).toEqual(['sacks_1']);
});
