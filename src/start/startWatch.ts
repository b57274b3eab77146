/** What the page's first script and the game tell each other; the two are built apart. */
interface WatchedPage {
  /** The game runs and looks after itself. */
  isGameThere?: boolean;
}

export const watchedPage = globalThis as WatchedPage;
