import type { MouseStep } from './Browser.ts';

/** What the function below sees of the game, by the names that the developers' page gives. */
interface Place {
  x: number;
  y: number;
}
interface SeenNode {
  name?: string;
  x: number;
  y: number;
  width: number;
  height: number;
  children: SeenNode[];
  settings?: { onClicked?: unknown; text?: unknown };
  disabled?: boolean;
  adviceTarget?: string;
  element?: SeenNode;
  closeButton?: SeenNode;
  /** Buttons of the bars. */
  item?: { config: { type?: string } };
  model?: { options?: { name: string } };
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
  player?: Player;
}
interface SeenBoard {
  advice: { findMove(): Move | undefined };
  tutorial: { isActive(): unknown };
}
interface SeenMap {
  map2d: { getFog(x: number, y: number): { fogBlock?: { onGetView(): SeenNode | undefined } } | undefined };
  animations: SeenNode;
  getUnitCenterPos(x: number, y: number): Place;
  getCell(layer: number, x: number, y: number): SeenNode | undefined;
}
/** What he remembers. */
interface Player {
  /** The buttons of the bars behind which he has looked. */
  known: string[];
  /** How often he has touched each window. */
  touches: Record<string, number>;
}

/**
 * Where a player puts his finger next, and where he drags it. He does as he is told, and then looks once
 * behind every button of the bars. Runs in the page.
 */
function findTouch(): Place[] | undefined {
  const page = window as unknown as Partial<SeenGame>;
  const { mirvane, director } = page;
  // The names come late, too, and the page may be loaded again.
  if (!mirvane || !director?.runningScene) return undefined;
  page.player ??= { known: [], touches: {} };
  const { player } = page;
  const { left, top, width, height } = document.querySelector('#gameCanvas')!.getBoundingClientRect();
  const { size, runningScene: scene } = director;
  const onPage = ({ x, y }: Place) => ({
    x: left + (x / size.width) * width,
    y: top + (1 - y / size.height) * height,
  });
  const middleOf = (node: SeenNode) =>
    onPage(node.convertToWorldSpace({ x: node.width / 2, y: node.height / 2 }));
  const isSeen = ({ x, y }: Place) =>
    x > left && x < left + width && y > top + 0.1 * height && y < top + 0.95 * height;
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
  const isLesson = game?.tutorial.isActive();
  const isFree = mirvane.meta.focus === false;

  const current = mirvane.windows.currentWindow();
  if (current) {
    if (!current.hasAppeared?.()) return undefined;
    const move = isLesson ? game!.advice.findMove() : undefined;
    const touches = (player.touches[current.name!] ?? 0) + 1;
    player.touches[current.name!] = touches;
    const target =
      current.element ??
      // He has seen enough of it.
      (touches > 3 && (!move?.window || touches % 4 === 0) ? current.closeButton : undefined) ??
      (move?.window && find(current, isTarget([move.window]))) ??
      find(current, (node) => canPress(node) && node.settings?.text !== undefined) ??
      find(current, canPress);
    return [target ? middleOf(target) : { x: left + width / 2, y: top + height * 0.9 }];
  }

  if (isFree && game) {
    const nameOf = ({ item, model }: SeenNode) => item?.config.type ?? model?.options?.name;
    const isNew = (node: SeenNode) => {
      const name = nameOf(node);
      return name && !player.known.includes(name) && node.isDisplayed() && isSeen(middleOf(node));
    };
    const button = find(scene, isNew);
    if (button) {
      player.known.push(nameOf(button)!);
      return [middleOf(button)];
    }
  }
  const move = isLesson ? game!.advice.findMove() : undefined;
  const { cells = [], mergeCluster, unitView, fogView } = move ?? {};
  const [cell] = cells;
  const names = unitView ?? fogView;
  const block = fogView && cell && map!.map2d.getFog(cell.x, cell.y)?.fogBlock;
  const place = unitView && cell ? map!.getCell(3, cell.x, cell.y) : block?.onGetView();
  const control = names && place && find(place, isTarget(names));
  if (control) return [middleOf(control)];
  const centerOf = ({ x, y }: Place) =>
    onPage(map!.animations.convertToWorldSpace(map!.getUnitCenterPos(x, y)));
  const centers = (cells.length > 0 ? cells : (mergeCluster ?? [])).map(centerOf);
  if (centers.length > 0) return centers.slice(0, 2);
  // Somebody speaks.
  return isFree ? undefined : [{ x: left + width / 2, y: top + height * 0.85 }];
}

/**
 * The text of the function for the page; the compiler may have wrapped its parts. What the board is still moving into
 * sight is waited for.
 */
export const FIND_TOUCH = `
  const __name = (each) => each;
  const isOnPage = ({ x, y }) => x >= 0 && y >= 0 && x < innerWidth && y < innerHeight;
  const places = (${findTouch})();
  return places?.every(isOnPage) ? places : undefined;
`;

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
