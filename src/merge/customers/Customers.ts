import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Customer } from '../components/Customer.ts';
import { type LevelUnit, listLevelUnits } from '../fogs/levelUnits.ts';
import type { Merge } from '../game/Merge.ts';

/** The guests on the board, in the order in which they have come. */
export class Customers {
  readonly list = new Set<Customer>();
  private isSourceGone = false;

  constructor(private readonly game: Merge) {}

  destructor(): void {
    this.list.clear();
  }

  add(customer: Customer): void {
    if (customer.unit.isOnBoard()) this.list.add(customer);
  }

  remove(customer: Customer): void {
    if (!this.list.delete(customer)) return;
    this.updateMarks();
  }

  /** Those who have a wish. */
  listActive(): Customer[] {
    return [...this.list].filter(({ recipe }) => recipe);
  }

  listReady(): Customer[] {
    return this.listActive().filter(({ recipe }) => recipe!.isReady());
  }

  /** Lights what somebody asks for. */
  updateMarks(): void {
    const active = this.listActive();
    for (const unit of this.game.map.listAvailableUnits()) updateMark(unit, active);
    mirvane.toolbar.resetByType('customers');
  }

  onUnitAvailable(unit: Unit): void {
    const active = this.listActive();
    for (const customer of active) customer.onUnitAvailable(unit);
    if (active.length > 0) updateMark(unit, active);
  }

  onUnitRemoved(unit: Unit): void {
    if (unit.getData().source) this.isSourceGone = true;
    for (const customer of this.listActive()) customer.onUnitRemoved(unit);
  }

  /**
   * When the player is free, a wish that he may have missed comes into sight, and the window of a guest opens who has
   * just got all that he asks for.
   */
  processReady(): void {
    const { game } = this;
    const { meta } = mirvane;
    if (meta.isFocused() || game.map.dragging) return;
    if (this.isSourceGone) for (const each of this.listActive()) each.reconsider();
    this.isSourceGone = false;
    const missed = this.listActive().find(({ isOutOfSight }) => isOutOfSight);
    if (missed) {
      missed.isOutOfSight = false;
      missed.onPresent();
    }
    // His goods may be gone again.
    const customer = this.listReady().find(({ wantsWindow, unit }) => wantsWindow && unit.isOnBoard());
    if (!customer) return;
    const action = (done: () => void) => meta.openWindow(done, () => this.openWindow(customer));
    meta.displayIfFree({ focus: 'ShowCustomersWindow', action });
  }

  openWindow(customer?: Customer): unknown {
    this.setSeen(this.listShown(customer));
    return this.game.windows.openCustomers(customer);
  }

  /** Whom the window shows that is opened for somebody: on some boards all who have a wish. */
  listShown(customer?: Customer): readonly Customer[] {
    return this.game.page.board.guests?.hasButton || !customer ? this.listActive() : [customer];
  }

  /** Whom a window has shown need not open it once more. */
  setSeen(customers: readonly Customer[]): void {
    for (const each of customers) each.wantsWindow = false;
  }

  /** Who hands out such units, with whichever of his stages; he may still be hidden in the fog. */
  findCustomerForHint({ type, stage }: { type?: string; stage?: number }): Unit | LevelUnit | undefined {
    const { guests } = this.game.page.board;
    if (!guests || type === undefined) return undefined;
    const gives = (code: string) =>
      mirvane.families
        .get(code)!
        .units.flatMap((_, index) => guests.recipes[`${code}_${index}`] ?? [])
        .flatMap(({ order }) => order)
        .some((wish) => wish.type === type && (stage === undefined || wish.stage === stage));
    const present = [...this.list].find(({ unit }) => gives(unit.code));
    if (present) return present.unit;
    const isGuest = ({ code }: { code: string }) => mirvane.families.get(code)?.type === guests.type;
    return listLevelUnits(this.game.fogs.fakeUnits).find((unit) => isGuest(unit) && gives(unit.code));
  }
}

function updateMark(unit: Unit, active: readonly Customer[]): void {
  unit.setCustomerMark(active.some(({ recipe }) => recipe?.needs(unit)));
}
