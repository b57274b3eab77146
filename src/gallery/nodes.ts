/*
 * Shows what nodes can do: being dragged, clicked, hovered over, animated, removed and moved from
 * one parent to another. Labelled square tiles are laid out on a loose grid, and each gets its own
 * listener or action. Below them lie two trays between which a further tile can be carried.
 * Everything is built at once, and the listeners and endless actions do the rest.
 */
import {
  delay,
  easeInOut,
  fadeTo,
  jumpBy,
  moveBy,
  parallel,
  repeatForever,
  rotateBy,
  scaleTo,
  sequence,
} from '../engine/actions/index.ts';
import { CanvasNode } from '../engine/CanvasNode.ts';
import { Color } from '../engine/Color.ts';
import { ColorLayer } from '../engine/ColorLayer.ts';
import { applyHover, onClick, onDrag } from '../engine/listeners.ts';
import { Node } from '../engine/Node.ts';
import type { GallerySection } from './GallerySection.ts';

const BLUE = new Color(86, 150, 196);
const GREEN = new Color(120, 176, 84);
const RED = new Color(208, 98, 78);
const GOLD = new Color(232, 180, 74);
const PAPER = new Color(250, 238, 210);

const SIZE = 150;

function tile(color: Color, text: string): Node {
  const node = new Node();
  node.setContentSize(SIZE, SIZE);
  // With the anchor in the middle, a tile turns and grows about its centre, and place() positions
  // that centre.
  node.setAnchorPoint(0.5, 0.5);
  node.addChild(new ColorLayer(color, 255, SIZE, SIZE));
  const caption = new CanvasNode(SIZE, SIZE);
  caption.draw((context) => {
    context.fillStyle = '#40281a';
    context.font = '26px sans-serif';
    context.textAlign = 'center';
    context.textBaseline = 'middle';
    context.fillText(text, SIZE / 2, SIZE / 2);
  });
  caption.setAnchorPoint(0, 0);
  node.addChild(caption);
  return node;
}

function place(stage: Node, node: Node, column: number, row: number): Node {
  stage.addChild(node);
  // Column 2 of row 0 gives x 660 and y 260 below the top; each further row lies 260 lower.
  node.setPosition(200 + column * 230, stage.height - 260 - row * 260);
  return node;
}

/** A node that can be dropped into either of two trays, which scale and turn what lies in them. */
function addTrays(stage: Node): void {
  const trays = [0.6, 1.2].map((scale, index) => {
    const tray = new Node();
    tray.setContentSize(380, 380);
    tray.setScale(scale);
    tray.rotation = index * 10;
    tray.setPosition(90 + index * 270, 120);
    // The order of -1 keeps the paper beneath whatever is dropped into the tray.
    tray.addChild(new ColorLayer(PAPER, 200, 380, 380), -1);
    stage.addChild(tray);
    return tray;
  });
  const traveller = tile(GOLD, 'move me');
  trays[0]!.addChild(traveller);
  traveller.setPosition(190, 190);
  onDrag(traveller, {
    swallowTouches: true,
    onDragStart: () => {
      traveller.replaceParentSamePlace(stage, { keepScale: true, keepRotation: true });
      return true;
    },
    followPointer: true,
    onDragEnd: ({ touch }) => {
      const under = trays.find((tray) => {
        // The touch is turned into the tray's own space, so one test fits both trays whatever
        // their scale and angle. On the tray scaled by 0.6, 114 units from the left edge on the
        // stage become 190 inside.
        const point = tray.convertToNodeSpace(touch.location);
        return point.x >= 0 && point.y >= 0 && point.x <= tray.width && point.y <= tray.height;
      });
      // Dropped outside both trays, the tile stays a child of the stage.
      if (under) traveller.replaceParentSamePlace(under, { keepScale: true, keepRotation: true });
    },
  });
}

export const section: GallerySection = {
  name: 'nodes',
  build(stage) {
    stage.addChild(new ColorLayer(BLUE, 255, stage.width, stage.height));

    const dragged = place(stage, tile(GREEN, 'drag'), 0, 0);
    onDrag(dragged, { followPointer: true, swallowTouches: true });

    const clicked = place(stage, tile(RED, 'click'), 1, 0);
    onClick(clicked, () => clicked.runAction(jumpBy(0.4, 0, 0, 60, 1)));
    applyHover(clicked);

    const pulsing = place(stage, tile(GOLD, 'actions'), 0, 1);
    // The tile's picture consists of children, so the fades below reach it only by cascading.
    pulsing.cascadeOpacity = true;
    // One round takes 2.2 seconds and ends with a full turn, scale 1 and opacity 255, so the next
    // starts without a jump.
    pulsing.runAction(
      repeatForever(
        sequence(
          parallel(rotateBy(1.2, 360), scaleTo(1.2, 1.3)).easing(easeInOut(2)),
          fadeTo(0.4, 90),
          delay(0.2),
          parallel(fadeTo(0.4, 255), scaleTo(0.4, 1)),
        ),
      ),
    );

    const removed = place(stage, tile(PAPER, 'remove'), 1, 1);
    onClick(removed, () => removed.removeFromParent());

    const wanderer = place(stage, tile(GREEN, 'behind'), 2, 0);
    // The two moves cancel out, so the tile does not drift however long it runs.
    wanderer.runAction(repeatForever(sequence(moveBy(1.5, 0, -260), moveBy(1.5, 0, 260))));
    addTrays(stage);
  },
};
