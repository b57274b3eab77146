import type { MouseStep } from './Browser.ts';

/** What the function below sees of the game, by the names that the developers' page gives. */
interface Place {
  x: number;
  y: number;
}
interface SeenNode {
  x: number;
  y: number;
  width: number;
  height: number;
  children: SeenNode[];
  settings?: { onClicked?: unknown; text?: unknown };
  disabled?: boolean;
  adviceTarget?: string;
  element?: SeenNode;
  isForce?: boolean;
  hasAppeared?(): boolean;
  isDisplayed(): boolean;
  listAdditionalViews?(): SeenNode[];
  convertToWorldSpace(place: Place): Place;
}
interface Move {
  cells?: Place[];
  mergeCluster?: Place[];
  unitView?: string[];
  fogView?: string[];
  window?: string;
}
interface SeenGame {
  director: {
    size: { width: number; height: number };
    runningScene: SeenNode & { game?: SeenBoard; map?: SeenMap };
  };
  mirvane: { meta: { focus: string | false }; windows: { currentWindow(): SeenNode | undefined } };
}
interface SeenBoard {
  advice: { findMove(): Move | undefined };
  tutorial: { isActive(): boolean };
}
interface SeenMap {
  map2d: { getFog(x: number, y: number): { fogBlock?: { onGetView(): SeenNode | undefined } } | undefined };
  animations: SeenNode;
  getUnitCenterPos(x: number, y: number): Place;
  getCell(layer: number, x: number, y: number): SeenNode | undefined;
}

/** Where a player who does as he is told puts his finger next, and where he drags it. Runs in the page. */
function findTouch(): Place[] | undefined {
  const { mirvane, director } = window as unknown as Partial<SeenGame>;
  // The names come late, too.
  if (!mirvane || !director) return undefined;
  const { left, top, width, height } = document.querySelector('#gameCanvas')!.getBoundingClientRect();
  const { size, runningScene: scene } = director;
  const onPage = ({ x, y }: Place) => ({
    x: left + (x / size.width) * width,
    y: top + (1 - y / size.height) * height,
  });
  const middleOf = (node: SeenNode) =>
    onPage(node.convertToWorldSpace({ x: node.width / 2, y: node.height / 2 }));
  const find = (root: SeenNode, isMeant: (node: SeenNode) => unknown): SeenNode | undefined => {
    const nodes = [root];
    for (const node of nodes) {
      if (isMeant(node)) return node;
      nodes.push(...node.children, ...(node.listAdditionalViews?.() ?? []));
    }
    return undefined;
  };
  const isTarget =
    (names: readonly string[]) =>
    ({ adviceTarget }: SeenNode) =>
      adviceTarget !== undefined && names.includes(adviceTarget);
  const canPress = (node: SeenNode) => node.settings?.onClicked && !node.disabled && node.isDisplayed();
  const { game, map } = scene;
  const move = game?.tutorial.isActive() ? game.advice.findMove() : undefined;
  const current = mirvane.windows.currentWindow();
  if (current) {
    if (!current.hasAppeared?.()) return undefined;
    const target =
      current.element ??
      (move?.window && find(current, isTarget([move.window]))) ??
      find(current, (node) => canPress(node) && node.settings?.text !== undefined) ??
      find(current, canPress);
    return [target ? middleOf(target) : { x: left + width / 2, y: top + height * 0.9 }];
  }
  const { cells = [], mergeCluster, unitView, fogView } = move ?? {};
  const [cell] = cells;
  const names = unitView ?? fogView;
  const block = fogView && cell && map!.map2d.getFog(cell.x, cell.y)?.fogBlock;
  const place = unitView && cell ? map!.getCell(3, cell.x, cell.y) : block?.onGetView();
  const control = names && place && find(place, isTarget(names));
  if (control) return [middleOf(control)];
  const centers = (cells.length > 0 ? cells : (mergeCluster ?? [])).map(({ x, y }) =>
    onPage(map!.animations.convertToWorldSpace(map!.getUnitCenterPos(x, y))),
  );
  if (centers.length > 0) return centers.slice(0, 2);
  // Somebody speaks.
  return mirvane.meta.focus === false ? undefined : [{ x: left + width / 2, y: top + height * 0.85 }];
}

/** The text of the function for the page; the compiler may have wrapped its parts. */
export const FIND_TOUCH = `const __name = (each) => each; return (${findTouch})();`;

export function toMouse([from, to]: readonly Place[]): MouseStep[] {
  const move = ({ x, y }: Place, duration: number) =>
    ({ type: 'pointerMove', x: Math.round(x), y: Math.round(y), duration }) as const;
  const drag: MouseStep[] = to ? [move(to, 400), { type: 'pause', duration: 500 }] : [];
  return [
    move(from!, 50),
    { type: 'pointerDown', button: 0 },
    { type: 'pause', duration: 80 },
    ...drag,
    { type: 'pointerUp', button: 0 },
  ];
}
