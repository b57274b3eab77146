/*
 * Builds one long list of tiles, puts it into a running scene and hands it to a swipe along y,
 * which supplies the frames to measure. The list is made once, in prepare, so building it is no
 * part of a frame.
 */
import { director } from '../../src/engine/Director.ts';
import { SpriteFrame } from '../../src/engine/frames.ts';
import { Node } from '../../src/engine/Node.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { Sprite } from '../../src/engine/Sprite.ts';
import { textures } from '../../src/engine/textures.ts';
import { ScrollView } from '../../src/framework/ui/scroll/ScrollView.ts';
import type { BenchEntry } from './entries.ts';
import { swipe } from './swipe.ts';

const TILES = 600;
const COLUMNS = 4;
const NODES = 10;
const SIDE = 200;

function makeTile(frame: SpriteFrame): Node {
  const tile = new Node();
  tile.setAnchorPoint(0.5, 0.5);
  tile.setContentSize(SIDE, SIDE);
  // Starts at 1 because the tile itself is the tenth node. The nine sprites sit on a diagonal from
  // 20 to 180, within the side of 200.
  for (let i = 1; i < NODES; i++) tile.addChild(new Sprite(frame)).setPosition(i * 20, i * 20);
  return tile;
}

function makeList(): ScrollView {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 32;
  canvas.getContext('2d')!.fillRect(0, 0, 32, 32);
  const frame = new SpriteFrame('tile', textures.add('tile', canvas), { x: 0, y: 0, width: 32, height: 32 });

  const content = new Node();
  // Four columns and 150 rows make 800 by 30,000, of which the view's height of 1000 spans five
  // rows.
  content.setContentSize(COLUMNS * SIDE, (TILES / COLUMNS) * SIDE);
  // The half puts the tile's middle, its anchor, into the middle of its cell: tile 5 is in column
  // 1 and row 1, at (300, 300).
  for (let i = 0; i < TILES; i++)
    content
      .addChild(makeTile(frame))
      .setPosition(((i % COLUMNS) + 0.5) * SIDE, (Math.floor(i / COLUMNS) + 0.5) * SIDE);
  const list = ScrollView.create(content, { scrollBarEnabled: false });
  list.setContentSize(COLUMNS * SIDE, 1000);
  list.scrollToDefault();
  return list;
}

export const listEntries: BenchEntry[] = [
  {
    name: 'scrolling a list of 600 tiles',
    budget: { milliseconds: 1 },
    prepare() {
      const scene = new Scene();
      const list = scene.addChild(makeList());
      director.runSceneNow(scene);
      return swipe(list, 'y');
    },
  },
];
