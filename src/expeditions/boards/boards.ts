import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { Board } from './Board.ts';
import { main } from './main.ts';

/** Whoever never leaves the island fetches no other board. */
const files: Record<Exclude<PageId, 'main'>, () => Promise<{ board: Board }>> = {
  halloween: () => import('./halloween.ts'),
  xmas: () => import('./xmas.ts'),
  dragonia: () => import('./dragonia.ts'),
  dragonia2: () => import('./dragonia2.ts'),
  undersea: () => import('./undersea.ts'),
  undersea2: () => import('./undersea2.ts'),
  farm: () => import('./farm.ts'),
  rapunzel: () => import('./rapunzel.ts'),
  rapunzel2: () => import('./rapunzel2.ts'),
};

const boards = new Map<PageId, Board>([['main', main]]);

/** The record of a page to which the player has been in this run. */
export function findBoard(page: PageId): Board | undefined {
  return boards.get(page);
}

export async function fetchBoard(page: PageId): Promise<Board> {
  if (page !== 'main' && !boards.has(page)) {
    const [{ board }, { installJourneys }] = await Promise.all([
      files[page](),
      import('../installJourneys.ts'),
      loadingHooks.prepareLateScripts(),
    ]);
    installJourneys();
    boards.set(page, board);
  }
  return boards.get(page)!;
}

/** For whoever walks from board to board without travelling. */
export function fetchAllBoards(): Promise<Board[]> {
  return Promise.all((['main', ...Object.keys(files)] as PageId[]).map(fetchBoard));
}
