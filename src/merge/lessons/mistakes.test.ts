/*
 * Plays the merge steps of each listed page's lessons on a simulated board and checks that
 * following the advice brings each step to its end. One Pupil serves a whole page: for each try it
 * clears the loose units, scatters new ones, starts the step as a lesson, makes random drags and
 * then does what the advice finds. A number from learn() means success and a string describes a
 * board where it got stuck. The game and the stream of chance carry over from one try to the next,
 * so a try depends on those before it.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { seededChance } from '../../../test/chance.ts';
import { dragUnit, follow } from '../../../test/lessons.ts';
import { readBoard } from '../../../test/Newcomer.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import type { Point } from '../../engine/geometry.ts';
import { toArray } from '../../engine/util/collections.ts';
import { findBoard } from '../../expeditions/boards/boards.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { GetKey, ParseKey } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { MERGE } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { MergeTutorial } from './MergeTutorial.ts';
import type { TutorialStep } from './MergeTutorials.ts';

/** `LESSONS=300 SEED=2 npx vitest run mistakes` gives each merge of a lesson so many times, in another way. */
const LESSONS = Number(process.env.LESSONS ?? 8);
const SEED = Number(process.env.SEED ?? 1);
const MOST_MISTAKES = 7;

// Also clears the spy of a Pupil whose constructor threw before it could restore it.
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const pages: PageId[] = ['main', 'dragonia', 'undersea', 'undersea2', 'halloween', 'xmas', 'rapunzel2'];

/** The merges that lessons on the board ask for. */
function listMerges(page: PageId): TutorialStep[] {
  const { lesson, lessons } = findBoard(page)!;
  // The single lesson may also stand among the others; the Set drops the same object, so its
  // merges are not played twice.
  const all = [...new Set([...(lesson ? [lesson] : []), ...Object.values(lessons)])];
  return all.flatMap(({ steps }) => steps.filter(({ type }) => type === MERGE));
}

/** Somebody on the first piece of land, who makes mistakes before he looks at the finger. */
class Pupil {
  private readonly player: TestPlayer;
  private readonly chance = seededChance(SEED);
  private readonly land: readonly Point[];
  /**
   * Keys of the loose units at the start, repeats included, so a frequent kind is also picked more
   * often.
   */
  private readonly others: readonly string[];

  constructor(page: PageId) {
    const { map: rows, ...content } = readBoard(page);
    // While the game opens, lessons end at once instead of waiting for a player. The real method
    // must be back before begin(), which depends on it.
    const opening = vi.spyOn(MergeTutorial.prototype, 'showTutorial').mockImplementation((_, end) => end());
    this.player = new TestPlayer({ rows, content, page });
    mirvane.gameModes.skipQuests = true;
    this.player.pass(20);
    opening.mockRestore();
    const { map } = this.game;
    this.land = map.listAvailableGrounds();
    this.others = this.listLoose().map(GetKey);
  }

  get game(): Merge {
    return this.player.game;
  }

  private listLoose(): Unit[] {
    return this.game.map.listAvailableUnits((unit) => !unit.head && unit.isMovable());
  }

  /**
   * The list must not be empty, else the result is undefined in spite of its type. With four
   * entries and a chance of 0.6 the index is 2.
   */
  private pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.chance() * list.length)]!;
  }

  /**
   * On a full board nothing is put and nothing is reported.
   */
  private put(key: string): void {
    const { map } = this.game;
    const free = this.land.filter(({ x, y }) => map.isEmpty(x, y));
    if (free.length > 0) this.game.put({ ...ParseKey(key)! } as UnitRecord, this.pick(free));
  }

  /** What the merge needs lies anywhere, among more or fewer others. */
  private layOut(needed: readonly string[]): void {
    // The needed units come before the others, which may be as many as the cells of the land and
    // would leave them no room.
    for (const unit of this.listLoose()) unit.remove(true);
    for (const key of needed) this.put(key);
    // Further units of a needed kind are left out, so the merge has just the number that learn()
    // asked for.
    const others = this.others.filter((key) => !needed.includes(key));
    for (let count = Math.floor(this.chance() * (this.land.length + 1)); count > 0; count--)
      this.put(this.pick(others));
  }

  private begin(step: TutorialStep): { isOver: boolean } {
    // An object, because the end comes later: learn() keeps hold of it and sees isOver change.
    const state = { isOver: false };
    // The first land stands for any other.
    const steps = [{ ...step, region: step.region && 'fog0' }];
    mirvane.meta.displayWhenFreeFocus({
      focus: 'lesson',
      action: (done) =>
        this.game.tutorial.showTutorial(steps, () => {
          state.isOver = true;
          done();
        }),
    });
    this.player.pass(1);
    return state;
  }

  /** Answers how many drags the finger took him, or how the board looks from which it leads nowhere. */
  learn(step: TutorialStep): number | string {
    const { game, player } = this;
    const [target, pair] = toArray<UnitReference>(step.targets as UnitReference)!.map(GetKey);
    // Two targets, such as crystal 3 and woodchest 1, give one of the first and two of the second.
    // A single target is laid out minUnits times, or three times without that number.
    const needed = pair ? [target!, pair, pair] : Array<string>(step.minUnits ?? 3).fill(target!);
    this.layOut(needed);
    const state = this.begin(step);
    // Gives 0 to 7 mistakes. One of them may happen to finish the merge, which ends the loop
    // early.
    for (let left = Math.floor(this.chance() * (MOST_MISTAKES + 1)); left > 0 && !state.isOver; left--) {
      dragUnit(game, this.pick(this.listLoose()) as Unit & Point, this.pick(this.land));
      player.pass(2);
    }
    // On a full board, what is pushed aside may lie in the way once more.
    for (let drags = 0; drags <= 2 * needed.length; drags++) {
      const move = game.advice.findMove();
      if (move) follow(game, move);
      // The last merge may still be under way.
      player.pass(move ? 2 : 5);
      // Adds the drag of this round, if there was one: an end in the third round gives 3 with a
      // move, and 2 without.
      if (state.isOver) return drags + (move ? 1 : 0);
    }
    // The board is read before the lesson is broken off, and the time that passes afterwards lets
    // it close before the next try.
    const board = this.listLoose().map((unit) => `${unit.x},${unit.y} ${unit.getKey()}`);
    game.tutorial.finishAll();
    player.pass(5);
    return `${needed}: ${board}`;
  }

  leave(): void {
    this.game.stop();
    DataLoader.flushAll();
  }
}

it.each(pages)('comes to the merges of all lessons on %s by the finger, whatever was done before', (page) => {
  const pupil = new Pupil(page);
  const results = listMerges(page).flatMap((step) =>
    Array.from({ length: LESSONS }, () => pupil.learn(step)),
  );
  pupil.leave();
  const counts = Array.from({ length: 8 }, (_, drags) => results.filter((result) => result === drags).length);
  if (process.env.LESSONS) process.stdout.write(`${page}, by the number of drags: ${counts.join(' ')}\n`);
  // Comparing the strings themselves, not their number, makes a failure print the boards that got
  // stuck.
  expect(results.filter((result) => typeof result === 'string')).toEqual([]);
});
