/*
 * Checks the arranging helpers, `Layout` and the two grids by comparing exact positions and sizes.
 * Items come from `box`, which anchors a node at its middle, so an expected place is the centre of
 * an item and not its corner. Several tests call `reshape` again after the first arrangement,
 * because a layout has to give the same result from a second pass as from the first. Where the
 * scene matters, `makeStage` is called before nodes are placed.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { makeStage } from '../../../test/stage.ts';
import { Node } from '../../engine/Node.ts';
import { GridLayout } from './GridLayout.ts';
import { arrangeWithMargins, fitToBox, setDimensions, wrap, wrapWithPadding } from './kit/arrange.ts';
import { ALIGN_START, HORIZONTAL, VERTICAL } from './kit/constants.ts';
import { cutPlayerName, isNodeOnScene } from './kit/scene.ts';
import { Layout } from './Layout.ts';
import { WrapGridLayout } from './WrapGridLayout.ts';

function box(width: number, height = width): Node {
  const node = new Node();
  node.setContentSize(width, height);
  node.setAnchorPoint(0.5, 0.5);
  return node;
}

const places = (nodes: readonly Node[]) => nodes.map(({ x, y }) => [x, y]);
const sizeOf = ({ width, height }: Node) => [width, height];

// `void` drops the result of `useServices`, because Vitest would take a function returned from
// this hook as a clean-up.
beforeEach(() => void useServices());

describe('helpers', () => {
  it('arranges a column from its last node upwards, and a row on its lower line', () => {
    const column = [box(10), box(10), box(10)];
    // Three heights of 10 and two margins of 5 make 40. The last node is centred at 5, and each
    // one before it is 10 + 5 higher.
    expect(arrangeWithMargins(column, { direction: VERTICAL, margin: 5 })).toBe(40);
    expect(column.map((node) => node.y)).toEqual([35, 20, 5]);
    const row = [box(20), box(40)];
    // With `ALIGN_START` the lower edges share y = 0, so each centre lies at half its own height:
    // 10 and 20.
    arrangeWithMargins(row, { direction: HORIZONTAL, y: 0, align: ALIGN_START });
    expect(places(row)).toEqual([
      [10, 10],
      [40, 20],
    ]);
  });

  it('wraps, pads and fits', () => {
    const parent = new Node();
    const child = parent.addChild(box(10));
    expect(sizeOf(wrap(parent))).toEqual([10, 10]);
    expect(child.getPosition()).toEqual({ x: 5, y: 5 });

    const padded = box(100, 50);
    // The padding counts on both sides: 100 + 2 * 20 and 50 + 2 * 10. The centre moves to 50 + 20
    // and 25 + 10.
    expect(sizeOf(wrapWithPadding(padded, { x: 20, y: 10 }))).toEqual([140, 70]);
    expect(padded.getPosition()).toEqual({ x: 70, y: 35 });

    // Each case gets a new node of 200 by 100, so that one scale cannot affect the next.
    const scaleIn = (fit: Parameters<typeof fitToBox>[1]) => {
      const node = box(200, 100);
      fitToBox(node, fit);
      return node.getScale();
    };
    // 400 by 400 would allow a scale of 2 (400 / 200, the smaller ratio), but without `maxScale` a
    // node is not enlarged beyond 1.
    expect(
      [{ width: 100 }, { width: 400, height: 400 }, { width: 400, height: 400, maxScale: 2 }].map(scaleIn),
    ).toEqual([0.5, 1, 2]);

    const exact = box(50);
    // The scale is the smaller of 100 / 50 and 40 / 50. The content size then becomes 100 / 0.8 by
    // 40 / 0.8, so that the size on screen is exactly 100 by 40.
    setDimensions(exact, { width: 100, height: 40 });
    expect([exact.getScale(), ...sizeOf(exact)]).toEqual([0.8, 125, 50]);
  });

  it('tells what is on the scene', () => {
    makeStage();
    const node = box(100);
    // Centred on x = 0, the node has half its width outside: enough by default, too little when
    // 0.6 is asked for.
    node.setPosition(0, 500);
    expect([isNodeOnScene(node), isNodeOnScene(node, 0.6)]).toEqual([true, false]);
  });

  it('cuts names between words', () => {
    // Twelve letters would end inside "the", so the cut goes back to the space before it. A single
    // long word has no such space and is cut at the limit.
    expect([
      cutPlayerName('Alexander the Great', 12),
      cutPlayerName('Bartholomew', 5),
      cutPlayerName('Ann', 5),
    ]).toEqual(['Alexander', 'Barth', 'Ann']);
  });
});

describe('Layout', () => {
  it('is as large as its items and skips missing ones', () => {
    const items = [box(100), box(50)];
    // The missing item takes neither room nor a margin: 100 + 10 + 50 = 160, and the second centre
    // is at 110 + 25.
    const row = Layout.create([items[0], null, items[1]], { direction: HORIZONTAL, margin: 10 });
    expect(items.map((item) => item.x)).toEqual([50, 135]);
    expect(sizeOf(row)).toEqual([160, 100]);
  });

  it('gives the same arrangement however often it is asked', () => {
    const items = [box(40), box(80)];
    const row = Layout.create(items, { direction: HORIZONTAL, align: ALIGN_START, padding: { x: 7, y: 3 } });
    const first = places(items);
    row.reshape().reshape();
    expect(places(items)).toEqual(first);
    // Each centre less half its height is the lower edge, which must be the same for both items.
    expect(items[0]!.y - 20).toBe(items[1]!.y - 40);
  });

  it.each([
    [600, 0.5, 100],
    [200, 1, 100],
  ])('takes an exact width with items %i wide', (width, scale, height) => {
    // An item 600 wide needs the scale 300 / 600. One that is 200 wide keeps scale 1, and the
    // layout is widened around it. The height that is not given stays 100 on screen.
    const layout = Layout.create([box(width, 100)], { dimensions: { width: 300 } });
    layout.reshape();
    expect([layout.getScale(), layout.width * scale, layout.height * scale]).toEqual([scale, 300, height]);
  });
});

describe('GridLayout', () => {
  it('has its first row at the top, and centres the last item in its column', () => {
    const items = [1, 2, 3, 4, 5].map(() => box(20, 10));
    const grid = GridLayout.create(items, { columns: 2, margin: { x: 4, y: 2 } });
    // Columns are 20 wide with 4 between them, rows 10 high with 2 between them. Three rows make
    // 34, so the top centre is at 34 - 5 = 29.
    expect(places(items)).toEqual([
      [10, 29],
      [34, 29],
      [10, 17],
      [34, 17],
      [10, 5],
    ]);
    expect(sizeOf(grid)).toEqual([44, 34]);
  });

  it('keeps the listeners of items when others come and go', () => {
    const stage = makeStage();
    const [first, second] = [box(10), box(10)];
    const grid = GridLayout.create([first, second]);
    stage.scene.addChild(grid);
    const heard = vi.fn();
    const listener = first.createListener(heard);
    grid.addItems(box(10));
    grid.removeItems(second);
    grid.reshape();
    listener();
    expect(heard).toHaveBeenCalledOnce();
    // The first item and the added one are left, one to a row when no column count is given.
    expect(grid.rows).toHaveLength(2);
  });

  it('centres short rows under long ones when they wrap', () => {
    const items = [1, 2, 3].map(() => box(20));
    const grid = WrapGridLayout.create(items, { columns: 2 });
    // The second round measures again after `reshape` and must find the same places.
    for (let i = 0; i < 2; i++) {
      const middles = items.map((item) => {
        // World coordinates less the grid's origin give the place in the grid, whichever node the
        // item hangs on.
        const middle = item.convertToWorldSpace({ x: 10, y: 10 });
        return [middle.x - grid.convertToWorldSpace().x, middle.y - grid.convertToWorldSpace().y];
      });
      expect(middles).toEqual([
        [10, 30],
        [30, 30],
        [20, 10],
      ]);
      grid.reshape();
    }
  });
});
