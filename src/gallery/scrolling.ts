/*
 * Two sections that put ScrollView to work: a wide field of diamond cells, and a long list above a
 * row of tiles. Both wait for the unit pictures to load before they build any content, then hand
 * one large node to a ScrollView whose own size is what the player sees. The lists share one set
 * of pictures, which repeats by index.
 */
import { FONTS } from '../boot/base/fonts.ts';
import { frame } from '../boot/resources/links.ts';
import { Color } from '../engine/Color.ts';
import { SpriteFrame } from '../engine/frames.ts';
import { onClick } from '../engine/listeners.ts';
import { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { textures } from '../engine/textures.ts';
import { fitToBox } from '../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../framework/ui/kit/constants.ts';
import { createSprite, Scale9Rect } from '../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../framework/ui/kit/texts.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { listClick } from '../framework/ui/scroll/listClick.ts';
import { ScrollView } from '../framework/ui/scroll/ScrollView.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

const SIDE = 26;
const CELL = { width: 174, height: 100 };
const STAGES = 6;

const loadGame = () => loadBundles(['unit_wood']);

/**
 * Pictures are numbered from 1 to STAGES, so callers add 1 to an index that starts at 0.
 */
const unitPicture = (stage: number) => frame('unit_wood', `unit_wood${stage}`);

/** A cell of grass, in two shades. */
function makeGrass(): SpriteFrame[] {
  // One canvas of 348 by 100 holds both shades side by side, and each is later cut out as a frame
  // of its own.
  const canvas = document.createElement('canvas');
  canvas.width = 2 * CELL.width;
  canvas.height = CELL.height;
  const context = canvas.getContext('2d')!;
  ['#8fbf5a', '#86b552'].forEach((color, index) => {
    const left = index * CELL.width;
    context.fillStyle = color;
    context.beginPath();
    // The path runs through the middles of the four sides, which makes a diamond; fill closes it
    // by itself.
    context.moveTo(left, CELL.height / 2);
    context.lineTo(left + CELL.width / 2, 0);
    context.lineTo(left + CELL.width, CELL.height / 2);
    context.lineTo(left + CELL.width / 2, CELL.height);
    context.fill();
  });
  const atlas = textures.add('gallery/grass', canvas);
  // Frame 0 starts at x = 0 and frame 1 at x = 174, in the order in which the colours were drawn.
  return [0, 1].map(
    (index) => new SpriteFrame(`grass${index}`, atlas, { x: index * CELL.width, y: 0, ...CELL }),
  );
}

/** A board-like field: it pans, bounces softly and zooms by the wheel and with two fingers. */
const field: GallerySection = {
  name: 'field',
  async build(stage) {
    await loadGame();
    const grass = makeGrass();
    const content = new Node();
    content.setContentSize(SIDE * CELL.width, SIDE * CELL.height);
    for (let row = 0; row < SIDE; row++)
      for (let column = 0; column < SIDE; column++) {
        const cell = content.addChild(new Sprite(grass[(row + column) % 2]));
        // A step in column moves a cell 87 right and 50 down, a step in row 87 left and 50 down,
        // so the diamonds meet edge to edge. Cell (0, 0) has its centre at y = 2600 - 50 = 2550
        // and cell (25, 25) at 2600 - 2550 = 50, so the field exactly fills the content.
        cell.setPosition(
          content.width / 2 + ((column - row) * CELL.width) / 2,
          content.height - ((column + row + 1) * CELL.height) / 2,
        );
        // Scatters units without chance, so the field looks the same each time. Remainders 0 to 5
        // out of 23 give a unit: row 0, column 1 gives 3 and so picture 4, while row 1, column 1
        // gives 9 and stays bare.
        const place = (row * row * 5 + column * column * 3 + row * column) % 23;
        if (place >= STAGES) continue;
        const unit = cell.addChild(new Sprite(unitPicture(place + 1)));
        unit.setAnchorPoint(0.5, 0.2);
        unit.setPosition(CELL.width / 2, CELL.height / 2);
      }
    const view = ScrollView.create(content, {
      zoom: true,
      scrollBarEnabled: false,
      childrenVisibilityPadding: CELL.width,
      outOfBoundaryScale: 0.2,
      inertialScrollFactor: 0.2,
    });
    view.setContentSize(stage.width, stage.height);
    view.setPosition(stage.width / 2, stage.height / 2);
    stage.addChild(view);
  },
};

function makeRow(width: number, index: number): Node {
  const row = createSprite({
    image: frame('windows', 'windows_group_bg_png'),
    scale9: Scale9Rect.TwoPixelXY,
    width,
    height: 130,
  });
  // The index wraps after six pictures: row 6 shows the first one again.
  const picture = row.addChild(new Sprite(unitPicture((index % STAGES) + 1)));
  fitToBox(picture, { width: 110, height: 100 });
  picture.setPosition(90, row.height / 2);
  const text = row.addChild(generateOnlyText(`Line ${index + 1}`, FONTS.WINDOW_TEXT));
  // The text is anchored at its left end, so the longer sentence after a click grows to the right
  // and keeps its start.
  text.setAnchorPoint(0, 0.5);
  text.setPosition(170, row.height / 2);
  onClick(row, () => text.setString(`Line ${index + 1} was chosen`), listClick);
  return row;
}

function makeTile(index: number): Node {
  const tile = createSprite({
    image: frame('windows', 'windows_group_bg_png'),
    scale9: Scale9Rect.TwoPixelXY,
    width: 190,
    height: 190,
  });
  const picture = tile.addChild(new Sprite(unitPicture((index % STAGES) + 1)));
  fitToBox(picture, { width: 150, height: 150 });
  picture.setPosition(tile.width / 2, tile.height / 2);
  onClick(
    tile,
    () => {
      // Each click switches between the two colours. They are compared as objects, not by their
      // numbers, so this relies on tile.color giving back the very object that was set. A new tile
      // is not yet chosen, so its first click picks that colour.
      tile.color = tile.color === chosen ? white : chosen;
    },
    listClick,
  );
  return tile;
}

/**
 * Declared below makeTile, which is fine because they are read only in a click, long after the
 * module has run.
 */
const chosen = new Color(255, 214, 120);
const white = new Color(255, 255, 255);

/** A long list with its bar above a row of tiles. Both hide what is out of sight. */
const lists: GallerySection = {
  name: 'lists',
  async build(stage) {
    await loadGame();
    // At most 900, and otherwise 30 free on each side: a stage of 800 gives 740.
    const width = Math.min(stage.width - 60, 900);
    // y is the lower edge of the view. The paper reaches 15 beyond the view on each side and is
    // added first, so it lies beneath. With the calls below, the tiles take 90 to 380 and the list
    // 440 to 1240, which leaves 30 between their papers.
    const put = (content: Node, height: number, y: number) => {
      const paper = createSprite({
        image: frame('windows', 'windows_details_bg_png'),
        scale9: Scale9Rect.TwoPixelXY,
        width: width + 30,
        height: height + 30,
      });
      paper.setPosition(stage.width / 2, y + height / 2);
      stage.addChild(paper);
      const view = ScrollView.create(content);
      view.setContentSize(width, height);
      view.setPosition(stage.width / 2, y + height / 2);
      // Comes after the view has got its size, since where the content starts depends on it.
      view.scrollToDefault();
      stage.addChild(view);
    };
    // Forty rows of 130 with gaps of 12 make 5668, about seven times the height of 800, so there
    // is plenty to scroll.
    const column = Array.from({ length: 40 }, (_, index) => makeRow(width - 90, index));
    put(Layout.create(column, { direction: VERTICAL, margin: 12, padding: { y: 10 } }), 800, 440);
    // Thirty tiles of 190 with gaps of 12 make 6048, far wider than the view can be.
    const row = Array.from({ length: 30 }, (_, index) => makeTile(index));
    put(Layout.create(row, { direction: HORIZONTAL, margin: 12, padding: { x: 10 } }), 290, 90);
  },
};

export const scrollSections = [field, lists];
