/*
 * Draws sprites, nine-slices, tiles, clipping and baked nodes side by side, so that a mistake in
 * drawing shows at a glance. The pictures are painted on a canvas at run time and registered as an
 * atlas, with the same flag stored in different ways. A small helper then lays the nodes out in
 * cells, each over an outline of its size. Since the helper reads the size when called, a node
 * gets its final size before it is put.
 */
import { BakedNode } from '../engine/BakedNode.ts';
import { CanvasNode } from '../engine/CanvasNode.ts';
import { ClippingNode } from '../engine/ClippingNode.ts';
import { Color } from '../engine/Color.ts';
import { ColorLayer } from '../engine/ColorLayer.ts';
import { SpriteFrame } from '../engine/frames.ts';
import { NineSlice } from '../engine/NineSlice.ts';
import { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { TiledSprite } from '../engine/TiledSprite.ts';
import { textures } from '../engine/textures.ts';

const SIDE = 80;

/** A flag whose sides cannot be mistaken for one another: pole on the left, red above blue. */
function paintFlag(context: CanvasRenderingContext2D): void {
  context.fillStyle = '#e34';
  context.fillRect(10, 5, 60, 30);
  context.fillStyle = '#36c';
  context.fillRect(10, 35, 40, 15);
  context.fillStyle = '#a75';
  context.fillRect(5, 5, 5, 70);
}

/** One atlas with the flag upright, trimmed, and turned by 90 degrees clockwise. */
function makeFrames(): { plain: SpriteFrame; trimmed: SpriteFrame; turned: SpriteFrame; panel: SpriteFrame } {
  const canvas = document.createElement('canvas');
  canvas.width = 256;
  canvas.height = 256;
  const context = canvas.getContext('2d')!;
  paintFlag(context);
  // Turned: what was its upper left corner is the upper right one now.
  context.setTransform(0, 1, -1, 0, 100 + SIDE, 0);
  // The transform takes x, y to 180 - y, x. The top of the pole at 5, 5 lands on 175, 5 and its
  // foot at 5, 75 on 105, 5, so this flag covers x 105 to 175 and y 5 to 70.
  paintFlag(context);
  // Without the reset the panel would be drawn turned as well.
  context.resetTransform();
  context.fillStyle = '#fc6';
  context.strokeStyle = '#a50';
  context.lineWidth = 6;
  context.beginPath();
  // The line is 6 wide and reaches 3 to either side of this path, so the panel fills exactly 0 to
  // 60 by 100 to 160, the rectangle of its frame.
  context.roundRect(3, 103, 54, 54, 20);
  context.fill();
  context.stroke();
  const atlas = textures.add('gallery/flags', canvas);
  const originalSize = { width: SIDE, height: SIDE };
  const whole = { x: 0, y: 0, width: SIDE, height: SIDE };
  // The flag itself covers 5 to 70 and 5 to 75 from the upper left.
  const inner = { x: 5, y: 5, width: 65, height: 70 };
  // The centre of the trimmed part is at 5 + 32.5 = 37.5 across and 5 + 35 = 40 down, against 40
  // and 40 for the whole picture; hence -2.5 and 0.
  const offset = { x: -2.5, y: 0 };
  // The turned frame starts at 100 + 80 - 75 = 105. Its width and height are those of the upright
  // flag, 65 by 70, although it takes up 70 by 65 in the atlas.
  return {
    plain: new SpriteFrame('flag', atlas, whole),
    trimmed: new SpriteFrame('flag trimmed', atlas, inner, { originalSize, offset }),
    turned: new SpriteFrame(
      'flag turned',
      atlas,
      { x: 100 + SIDE - 75, y: 5, width: 65, height: 70 },
      { originalSize, offset, rotated: true },
    ),
    panel: new SpriteFrame('panel', atlas, { x: 0, y: 100, width: 60, height: 60 }),
  };
}

export const section = {
  name: 'pictures',
  build(stage: Node): void {
    const frames = makeFrames();
    let column = 0;
    let row = 0;
    const put = (node: Node, width = 1) => {
      node.setPosition(30 + column * 100, stage.height - 180 - row * 110);
      node.setAnchorPoint(0, 0);
      // A node wider than one cell claims several columns. The check for a full row comes after
      // placing, so the next node is the one that wraps.
      column += width;
      if (column >= 10) {
        column = 0;
        row++;
      }
      // The outline is added before the node and therefore lies behind it.
      const outline = stage.addChild(new ColorLayer(new Color(70, 80, 90), 255, node.width, node.height));
      outline.setPosition(node.x, node.y);
      stage.addChild(node);
      return node;
    };

    // Upright, trimmed and turned ones look alike; then mirrored in x, in y, turned by 30 degrees, grey, tinted.
    put(new Sprite(frames.plain));
    put(new Sprite(frames.trimmed));
    put(new Sprite(frames.turned));
    for (const frame of [frames.trimmed, frames.turned]) {
      const sprite = new Sprite(frame);
      sprite.flippedX = true;
      put(sprite);
    }
    const flippedY = new Sprite(frames.turned);
    flippedY.flippedY = true;
    put(flippedY);
    const tilted = put(new Sprite(frames.plain));
    // put() leaves the anchor in the corner. Moving it to the centre and shifting the position by
    // 40 each way keeps the flag in its cell while it turns about its middle.
    tilted.setAnchorPoint(0.5, 0.5);
    tilted.setPosition(tilted.x + SIDE / 2, tilted.y + SIDE / 2);
    tilted.rotation = 30;
    put(new Sprite(frames.plain)).setGray(true);
    const panel = put(new NineSlice(frames.panel));
    panel.setGray(true);
    put(new Sprite(frames.plain)).color = new Color(120, 255, 120);

    // A child in front, one behind its parent's picture, half transparent parents without and with cascading.
    for (const cascades of [false, true]) {
      const parent = put(new Sprite(frames.plain));
      parent.opacity = 90;
      parent.cascadeOpacity = cascades;
      parent.addChild(new ColorLayer(new Color(250, 220, 60), 255, 30, 30)).setPosition(45, 0);
      parent.addChild(new ColorLayer(new Color(80, 200, 120), 255, 50, 30), -1).setPosition(20, 30);
    }

    // Nine-slices: wide, as large as the frame, smaller than their borders.
    const wide = new NineSlice(frames.panel, { x: 29, y: 29, width: 2, height: 2 });
    wide.setContentSize(180, 80);
    put(wide, 2);
    put(new NineSlice(frames.panel));
    const small = new NineSlice(frames.panel, { x: 29, y: 29, width: 2, height: 2 });
    // Two borders need 58 in height and only 24 are given, while the width of 80 is enough.
    small.setContentSize(80, 24);
    put(small);
    const tiles = new TiledSprite(frames.turned);
    // Neither side is a multiple of 80, so the tiles at the edge are cut: 2.5 fit across and 1.25
    // in height.
    tiles.setContentSize(200, 100);
    put(tiles, 3);

    const clipping = new ClippingNode();
    // The flag is 80 high and the window 50, so part of it must lie outside; the next node shows
    // the same with clipping switched off.
    clipping.setContentSize(80, 50);
    clipping.addChild(new Sprite(frames.plain)).setPosition(40, 20);
    put(clipping);
    const open = new ClippingNode();
    open.setContentSize(80, 50);
    open.clippingEnabled = false;
    open.addChild(new Sprite(frames.plain)).setPosition(40, 20);
    put(open);

    const drawn = new CanvasNode(80, 80);
    drawn.draw(paintFlag);
    put(drawn);

    const content = new Node();
    content.setContentSize(180, 80);
    content.addChild(new Sprite(frames.trimmed)).setPosition(40, 40);
    content.addChild(new Sprite(frames.plain)).setPosition(140, 40);
    // The content is never added to the stage itself; it is handed only to the baked node.
    put(new BakedNode(content), 2);
  },
};
