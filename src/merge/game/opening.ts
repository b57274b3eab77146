import { mirvane } from '../../mirvane.ts';
import { type MergeLesson, MergeTutorials } from '../lessons/MergeTutorials.ts';
import type { Merge } from './Merge.ts';

/** Between two blocks of fog. */
const PAUSE = 500;
/** Until the board has come near. */
const APPROACH = 1000;
/** The player looks at a finished job before he goes on. */
const FINISHED_WORKER_PAUSE = 1500;

/** The player comes to the board. */
export function showUp(game: Merge, done: () => void): void {
  const { counter } = game;
  counter.inc();
  const finish = () => {
    game.showUpFinished = true;
    game.onUpdateScroll();
    counter.dec();
    done();
  };
  mirvane.meta.compound(finish, [
    (next) => void counter.setTimeout(next, APPROACH),
    (next) => showFinishedWorker(game, next),
    (next) => showMiniGameRewards(game, next),
  ]);
}

/** A job that was done while the page was closed ends before the player's eyes. */
function showFinishedWorker(game: Merge, next: () => void): void {
  const worker = game.workers.findLeastBusy();
  if (worker?.getTimeLeft() !== 0) {
    next();
    return;
  }
  mirvane.meta.showControlsWhileFocused(['MenuBarGameLevelItem', 'MenuBarCoinsItem']);
  game.scrollToUnit(worker.unit!);
  game.counter.setTimeout(next, FINISHED_WORKER_PAUSE);
}

/** What was won in a unit's small game. */
function showMiniGameRewards(game: Merge, next: () => void): void {
  if (mirvane.miniGames) mirvane.miniGames.giveRewards(game, next);
  else next();
}

/** The first blocks open by themselves, with the first lesson between them. */
export function educate(game: Merge): void {
  const { fogs, page, tutorial } = game;
  const open = (key: string) => (next: () => void) => {
    if (fogs.getBlockById(key)?.open()) game.setTimeout(next, PAUSE);
    else next();
  };
  const teach = (lesson: MergeLesson | undefined) => (next: () => void) => {
    tutorial.showTutorial(lesson, next);
    // The lesson of a journey leads to the next block.
    if (!isMain) fogs.calcFogStates();
  };
  const isMain = page.isMain();
  if ((isMain ? ['fog0', 'fog1'] : ['fog0']).every((key) => fogs.isOpened(key))) return;
  const { dwarf } = MergeTutorials;
  const hasDwarf = mirvane.unitsLibrary.isHeroAvailable('dwarf');
  mirvane.meta.displayIfFree({
    focus: 'Education',
    actions: isMain
      ? [open('fog0'), teach(hasDwarf ? undefined : dwarf), open('fog1')]
      : [open('fog0'), teach(page.board.lesson)],
  });
}
