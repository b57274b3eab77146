import { type Mirvane, mirvane } from '../../mirvane.ts';
import { type PlacementWindow, placementWindows } from './placementWindows.ts';

interface Rank {
  /** The moments at which it is considered. */
  type: number;
  /** The higher ones come first; 0 when not given. */
  priority?: number;
  /** The least time between two turns. */
  interval?: string;
  /** No other follows in the same round. */
  breaks?: boolean;
}

/** A feature that waits for its turn. */
export interface Placement extends Rank {
  /** Whether this build has all that it needs; until then it has no turn. */
  isReady?(): boolean;
  filter?(): boolean;
  action(): void;
  /** It opens one thing after another: where a window did not come, something else may follow. */
  hasMany?: boolean;
}

/** Windows that open by themselves, one after the other, and the flow that they run in. */
interface Flow<Service> {
  focus: string;
  windows: readonly PlacementWindow[];
  control?: string | readonly string[];
  onOpen?(service: Service): void;
}

interface ServiceRow<Service> extends Rank {
  filter?(service: Service): boolean;
  action?(service: Service): void;
  flow?: Flow<Service>;
}

/** A feature of a service: once that exists, it has its turns. */
export function of<Name extends keyof Mirvane>(
  name: Name,
  { filter, action, flow, ...rank }: ServiceRow<NonNullable<Mirvane[Name]>>,
): Placement {
  const service = () => mirvane[name]!;
  const listWindows = () => (flow?.windows ?? []).map((window) => placementWindows[window]);
  return {
    ...rank,
    isReady: () => service() !== undefined && !listWindows().includes(undefined),
    filter: () =>
      (!filter || filter(service())) && listWindows().every((window) => window!.isWanted?.() ?? true),
    action: () => {
      action?.(service());
      if (!flow) return;
      const { focus, control, onOpen } = flow;
      const openers = listWindows().map((window) => () => window!.open());
      display(focus, openers, control);
      onOpen?.(service());
    },
  };
}

/** Opens each window when no other is left, in a flow of their own. */
export function display(
  focus: string,
  openers: readonly (() => void)[],
  control?: string | readonly string[],
): void {
  const { meta } = mirvane;
  const actions = openers.map((open) => (done: () => void) => meta.openWindow(done, open));
  meta.displayIfFree({ focus, control, actions });
}

/** Keeps the place of a feature of other games: its turn depends on the order of the rows. */
export function toCome(type: number, priority = 0, interval?: string): Placement {
  return { type, priority, interval, isReady: () => false, action() {} };
}
