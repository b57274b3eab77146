import type { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from '../components/gameOf.ts';
import type { MakesOrder } from '../components/MakesOrder.ts';

/** Seconds until the next flow may begin. */
const LOOK = 1;

/** While its window closes unseen, the board moves to the hero, who hands out what he owes. */
export function showPay(window: Window, { unit }: MakesOrder, done: () => void): void {
  const game = gameOf(unit);
  window.visible = false;
  mirvane.windows.onHideShadow();
  game.scrollToUnit(unit);
  window.scheduleOnce(() => {
    unit.handleClick();
    window.scheduleOnce(done, LOOK);
  }, game.getScrollTotalTime() / 1000);
}
