import { late } from '../../../boot/resources/lateScripts.ts';
import { mirvane } from '../../../mirvane.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';

const scripts = late(() => import('./PassBuyTicketWindow.ts'));

/** Sells the ticket for the upper row of rewards, while it is for sale. */
export function offerTicket(logic: PassMissionLogic): void {
  if (!logic.canBuyPremium()) return;
  mirvane.meta.openAnytime('PassBuyTicketWindow', () => openTicket(logic));
}

export function openTicket(logic: PassMissionLogic): unknown {
  return scripts(({ PassBuyTicketWindow }) => new PassBuyTicketWindow(logic).open());
}
