import { getRunningScene } from '../../boot/base/runningScene.ts';
import { easeInOut, sequence } from '../../engine/actions/index.ts';
import {
  type Point,
  padding,
  type Rect,
  rectAddPadding,
  rectContains,
  rectGetCenter,
  rectOverlaps,
  rectSubPadding,
  rectUnion,
} from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { getSafeArea } from '../../framework/ui/kit/scene.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import type { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { ZOOM_DIRECTION_IN, ZoomAction } from '../../framework/ui/scroll/ZoomAction.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { type Framing, findOverview, moveBoard } from './overview.ts';

/** So far marks and clocks reach out of bars and icons, and so far from the edge of the screen all is seen. */
const RIM = 20;
/** On the screen, from one place that is tried to the next. */
const STEP = 40;
const ZOOM_STEP = 0.1;
/** Above this share of the screen hints hang, and hide what lies there. */
const BELOW_HINTS = 0.7;

/** A little nearer, unless the player is there already. */
const GROUP_ZOOM = { zoomKoef: 1.25, maxZoom: 1.35, direction: ZOOM_DIRECTION_IN } as const;

export function lookAt({ scroll }: Map2dView, cell: Point): void {
  scroll?.runAction(
    sequence(new CellScrollAction(cell).easing(easeInOut(2)), new ZoomAction(0.5, GROUP_ZOOM)),
  );
}

/**
 * The units are seen clear of bars and icons, or at least their middles. Of those that lie too far apart even for that,
 * the last ones stay out of sight.
 */
export function overlook(board: Map2dView, cells: readonly Point[]): void {
  const { scroll } = board;
  if (!scroll) return;
  const pictures = cells.map((cell) => findPicture(board, cell));
  const middles = pictures.map((picture) => ({ ...rectGetCenter(picture), width: 1, height: 1 }));
  const bars = listBars();
  let place: Framing | undefined;
  for (let amount = cells.length; amount > 0 && !place; amount--)
    place =
      findClearPlace(scroll, pictures.slice(0, amount), bars) ??
      findClearPlace(scroll, middles.slice(0, amount), bars);
  moveBoard(scroll, place ?? findOverview(board, cells.slice(0, 1)));
}

/** What covers the board as long as no window is open. */
function listBars(): Rect[] {
  const { downToolBar, sideBar, upMenuBar, upMenuButtons } = getRunningScene() ?? {};
  return [downToolBar, upMenuBar, upMenuButtons, ...(sideBar?.children ?? [])].flatMap((bar) => {
    const parts = bar?.children.filter(({ visible }) => visible) ?? [];
    if (parts.length === 0) return [];
    return rectAddPadding(parts.map((part) => part.getRestingBox()).reduce(rectUnion), padding(RIM, RIM));
  });
}

/** The unit's picture with what it wishes for, measured from the middle of the board. */
function findPicture(board: Map2dView, { x, y }: Point): Rect {
  const { animations, map2d, scroll } = board;
  const view = map2d.getUnitWithHead(x, y)?.onGetView();
  const wishes = view?.getAdditionalView('ingredients')?.children ?? [];
  const box = view
    ? [view.sprite, ...wishes].map((part) => part.getRestingBox()).reduce(rectUnion)
    : { ...animations.convertToWorldSpace(board.getUnitCenterPos(x, y)), width: 0, height: 0 };
  const scale = Node.GetHierarchyScale(board).x;
  const corner = scroll!.targetToPoint(board.convertToNodeSpace(box));
  return { ...corner, width: box.width / scale, height: box.height / scale };
}

/** As near as it can be, and as close to the middle of the screen, unless all is seen already. */
function findClearPlace(
  scroll: ScrollView,
  pictures: readonly Rect[],
  bars: readonly Rect[],
): Framing | undefined {
  const area = rectSubPadding(getSafeArea(), padding(RIM, RIM));
  const lower = { ...area, height: BELOW_HINTS * area.height };
  const here = scroll.getContainerPosition();
  const group = pictures.reduce(rectUnion);
  const middle = rectGetCenter(group);
  const screen = scroll.convertToWorldSpace({ x: scroll.width / 2, y: scroll.height / 2 });
  const ways = listWays(area);
  for (const zoom of listZooms(scroll)) {
    const borders = scroll.bordersAt(zoom);
    const scale = zoom * Node.GetHierarchyScale(scroll).x;
    if (group.width * scale > area.width || group.height * scale > area.height) continue;
    const places = ways.map((way) =>
      scroll.normalizePoint({ x: middle.x - way.x / scale, y: middle.y - way.y / scale }, borders),
    );
    // The board stays where it is for what is seen there already.
    for (const place of zoom === scroll.zoom ? [here, ...places] : places) {
      const show = ({ x, y, width, height }: Rect): Rect => ({
        ...{ x: screen.x + (x - place.x) * scale, y: screen.y + (y - place.y) * scale },
        ...{ width: width * scale, height: height * scale },
      });
      const isClear = (picture: Rect) => !bars.some((bar) => rectOverlaps(bar, picture));
      if (
        isInside(show(group), place === here ? lower : area) &&
        pictures.every((picture) => isClear(show(picture)))
      )
        return { ...place, zoom };
    }
  }
  return undefined;
}

const isInside = ({ x, y, width, height }: Rect, area: Rect) =>
  rectContains(area, { x, y }) && rectContains(area, { x: x + width, y: y + height });

/** From the middle of the screen, the shortest first. */
function listWays({ width, height }: Rect): Point[] {
  const listSteps = (length: number) => {
    const most = Math.floor(length / 2 / STEP);
    return Array.from({ length: 2 * most + 1 }, (_, index) => (index - most) * STEP);
  };
  return listSteps(width)
    .flatMap((x) => listSteps(height).map((y) => ({ x, y })))
    .sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y));
}

/** The present one, and farther ones as far as the player can go. */
function listZooms({ zoom, zoomHandler }: ScrollView): number[] {
  const zooms = [zoom];
  for (let next = zoom; next > zoomHandler!.minZoom; ) {
    next = zoomHandler!.normalizeZoom(next - ZOOM_STEP);
    zooms.push(next);
  }
  return zooms;
}
