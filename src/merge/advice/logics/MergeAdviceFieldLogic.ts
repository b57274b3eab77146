/*
 * Chooses a group of fields to drag over in one go. Available fields are gathered into connected
 * groups of equal kind and state, the group with the highest priority wins, and size decides
 * between equal priorities. The winner is then put in walking order, whose first field becomes the
 * cell of the move and whose length sets the hint time.
 */
import type { Unit } from '../../../map2d/Unit.ts';
import { boardViews } from '../../../map2d/view/boardViews.ts';
import { SPAWN } from '../../game/events.ts';
import type { Merge } from '../../game/Merge.ts';
import type { AdviceMove, AdviceOptions } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

const TIMEOUT = { all: 2000, each: 300 };

/** Fields of one kind side by side, over which one drag goes. */
export class MergeAdviceFieldLogic extends MergeAdviceBaseLogic {
  private readonly action: AdviceOptions['action'];

  constructor(game: Merge, options: AdviceOptions = {}) {
    super(game, options);
    this.action = options.action;
  }

  override getShowHintTimeout(move: AdviceMove | undefined): number {
    // Four fields give 2000 + 4 * 300 = 3200 ms; without a move it stays at 2000.
    return TIMEOUT.all + TIMEOUT.each * (move?.resources?.length ?? 0);
  }

  override findMove(): AdviceMove | undefined {
    const { action } = this;
    const fields = this.listAvailableUnits().filter(
      (unit) =>
        unit.findComponent('FieldComponent') &&
        (!action || unit.getInfo()?.actions?.some(({ type }) => type === action.type)),
    );
    let best: Unit[] = [];
    const visited = new Set<Unit>();
    for (const field of fields) {
      if (visited.has(field)) continue;
      const { map } = this.game;
      const cells = map.bfs(field.x!, field.y!, (x, y) => this.compareUnits(field, x, y));
      const group = cells.flatMap(({ x, y }) => map.getUnit(x, y) ?? []);
      for (const unit of group) visited.add(unit);
      // An empty best has priority 0, so a group of growing fields gains 0 and is never taken,
      // however big it is. Of groups equal in both priority and size, the first stays.
      const gain = this.calcPriority(group) - this.calcPriority(best);
      if (gain > 0 || (gain === 0 && best.length > 0 && group.length > best.length)) best = group;
    }
    const resources = chain(best.sort((a, b) => a.x! - b.x! || a.y! - b.y!));
    return resources[0] && { cells: [cellOf(resources[0])], unitView: [SPAWN], resources };
  }

  /** The field that the player looks at, then ripe ones, then empty ones; those that grow are left alone. */
  calcPriority(fields: readonly Unit[]): number {
    if (fields.some((unit) => boardViews.info.isDisplayedFor(unit))) return 3;
    const [field] = fields;
    const component = field?.findComponent('FieldComponent');
    if (component?.isReady()) return 2;
    return component?.isEmpty() ? 1 : 0;
  }

  compareUnits(field: Unit, x: number, y: number): boolean {
    const { map } = this.game;
    const stateOf = (unit: Unit | undefined) => unit?.findComponent('FieldComponent')?.getState();
    return map.compareEqual(field, x, y) && stateOf(map.getUnit(x, y)) === stateOf(field);
  }
}

/** From neighbour to neighbour, for as long as there is one. */
function chain(units: readonly Unit[]): Unit[] {
  // The walk never turns back, so fields on a side branch can be left out. An empty list comes
  // back empty.
  const rest = [...units];
  const way = rest.splice(0, 1);
  for (;;) {
    const last = way.at(-1);
    const next = rest.findIndex((unit) => last && unit.distanceTo(cellOf(last)) === 1);
    if (next < 0) return way;
    way.push(...rest.splice(next, 1));
  }
}
