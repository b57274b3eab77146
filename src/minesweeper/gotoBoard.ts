import { mirvane } from '../mirvane.ts';

/** Back to the board from which the player has come. */
export const gotoBoard = (done: () => void): void => mirvane.travelBook.gotoMainScene(done);
