import { Table } from '../../features/hud/tables/Table.ts';
import { mirvane } from '../../mirvane.ts';
import { Cup } from './Cup.ts';

/** All cups, in the order in which they ask the server. */
export function createCups(): void {
  stopCups();
  Object.assign(mirvane, { cupsLeadersTable: new Table(), cupsTopTable: new Table() });
  const clanCupInner = new Cup('claninner');
  const cups = {
    dailyCup: new Cup('daily'),
    weeklyCup: new Cup('weekly'),
    ...{ clanCupInner, clanCup: new Cup('clan', clanCupInner) },
  };
  Object.assign(mirvane, cups);
  for (const cup of Object.values(cups)) cup.run();
}

/** Nobody asks for them any more. */
export function stopCups(): void {
  const { dailyCup, weeklyCup, clanCupInner, clanCup } = mirvane;
  for (const cup of [dailyCup, weeklyCup, clanCupInner, clanCup]) cup?.stop();
  Object.assign(mirvane, { dailyCup: undefined, weeklyCup: undefined });
  Object.assign(mirvane, { clanCupInner: undefined, clanCup: undefined });
}
