/*
 * Times what ten waiting customers add to one merge. The board is filled with dolls, ten guests
 * with drawn recipes are placed on it, and each frame reports three dolls as removed and a better
 * one as available. Only the customers are told: the frame itself does not touch the board.
 */
import { board as gardens } from '../../src/expeditions/boards/rapunzel.ts';
import { Unit } from '../../src/map2d/Unit.ts';
import { Customer } from '../../src/merge/components/Customer.ts';
import { CustomerRecipe } from '../../src/merge/customers/CustomerRecipe.ts';
import { Customers } from '../../src/merge/customers/Customers.ts';
import type { Merge } from '../../src/merge/game/Merge.ts';
import { mirvane } from '../../src/mirvane.ts';
import { fillBoard } from './board.ts';
import type { BenchEntry } from './entries.ts';

const GUESTS = 10;

/** Each of them looks at what a merge takes away and at what comes of it: so much more it costs than without them. */
function mergeBeforeGuests() {
  const board = fillBoard(() => 'rpdoll');
  const game = Object.assign(board, { page: { board: gardens } }) as unknown as Merge;
  // Gives the doll whatever type is asked for, and must be in mirvane before the recipes are
  // drawn.
  const library = { listOpenedOfType: () => ['rpdoll'], listCodesByType: () => ['rpdoll'] };
  mirvane.unitsLibrary = library as unknown as typeof mirvane.unitsLibrary;
  mirvane.toolbar = { resetByType() {} } as unknown as typeof mirvane.toolbar;
  const customers = new Customers(game);
  // Listed before the guests are put down, so the three units taken from its end are dolls and not
  // guests.
  const units = board.map.listAvailableUnits();
  for (let x = 0; x < GUESTS; x++) {
    const guest = new Customer(board.put({ code: 'rpprince', stage: 0 }, x, 0), {} as never);
    guest.recipe = CustomerRecipe.draw(game, guest.unit, { time: x });
    customers.list.add(guest);
  }
  const merged = units.slice(-3);
  const best = new Unit({ code: 'rpdoll', stage: 3 }, board);
  return {
    frame() {
      for (const unit of merged) customers.onUnitRemoved(unit);
      customers.onUnitAvailable(best);
      // For the next time.
      customers.onUnitRemoved(best);
    },
  };
}

export const guestEntries: BenchEntry[] = [
  { name: 'a merge before ten guests', budget: { milliseconds: 1 }, prepare: mergeBeforeGuests },
];
