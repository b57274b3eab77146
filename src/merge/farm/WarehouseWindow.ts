/*
 * Draws the harvested goods as a grid before a wall with shelves, and sets decorations on the
 * shelves that the goods leave free. The content is built from the list that the store gives at
 * loading, and no later change is listened to. The methods share the measures of
 * getWarehouseStyles, which keeps wall, shelves and goods in line on either kind of screen. The
 * number of grid rows tells addLumber where the free room begins.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Harvested } from '../save/Harvested.ts';
import { getWarehouseStyles } from './styles.ts';

/**
 * Takes the numbers 1 to 4, which is the range that the remainder in addLumber yields after adding
 * 1.
 */
const lumber = composed([1, 2, 3, 4] as readonly number[], (number) =>
  frame('warehousewindow', `lumber${number}`),
);
/**
 * Has to equal the length of the list above, or a picture is left out or asked for without a name.
 */
const LUMBERS = 4;
/** How thick a shelf is. */
const SHELF = 34;
/** Points between the boards of the wall. */
const BOARD = 69;

/**
 * Derived from the listing, so a cell follows its shape without a second declaration.
 */
type Goods = ReturnType<Harvested['listIngredients']>[number];

/** Everything that was harvested on this board, on shelves. */
export class WarehouseWindow extends Window {
  /**
   * Needs the listing and nothing else, so any object with that one method will do.
   */
  constructor(private readonly harvested: Pick<Harvested, 'listIngredients'>) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['warehousewindow'];
  }

  /**
   * Which goods are in store is known at run time, so their pictures are named from the same list
   * that the cells come from.
   */
  override listLatePictures(): readonly UnitReference[] {
    return this.harvested.listIngredients();
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'WarehouseWindow',
      title: 'WarehouseWindow.title',
      content: this.createContent(),
      noPadding: true,
      styles: { Background: { image: frame('warehousewindow', 'window_background') } },
    });
  }

  private createContent(): Node {
    const { width, height, inset, shelves, goods, columns } = getWarehouseStyles();
    const content = new Node();
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    this.addWall(content);
    // Heights count from the middle of the content: at a height of 960, 110 means 590 from the
    // bottom.
    for (const y of shelves.heights) {
      const shelf = createScale9Sprite(frame('warehousewindow', 'shelf'), Scale9Rect.TwoPixelX);
      shelf.setContentSize(width - 2 * inset, shelf.height);
      content.addChild(shelf).setPosition(width / 2, height / 2 + y);
    }
    const cells = this.harvested.listIngredients().map((each) => this.createCell(each));
    const grid = GridLayout.create(cells, { columns, margin: goods.margin });
    // Held by its top edge, the grid grows downwards and its first row keeps its place.
    grid.setAnchorPoint(0.5, 1);
    content.addChild(grid, 1).setPositionRound(goods);
    // With 8 goods in 6 columns two rows are taken, so filling begins at row 2. An empty store
    // gives 0 and fills from the top.
    this.addLumber(content, Math.ceil(cells.length / columns));
    return content;
  }

  /** Below the harvest no shelf is bare. */
  private addLumber(content: Node, from: number): void {
    const { width, height, inset, shelves, lumber: place } = getWarehouseStyles();
    // Standing heights from top to bottom, like the rows of the grid: the upper edge of each
    // shelf, here 480 + 110 + 17 = 607 for the first, and finally the inset as ground.
    const floors = [...shelves.heights.map((y) => height / 2 + y + SHELF / 2), inset];
    for (const [row, floor] of floors.entries())
      for (let index = 0; row >= from && index < place.amount; index++) {
        // The last place of the first free row goes to the cat; when the goods take all rows,
        // neither cat nor lumber appears.
        const isLast = row === from && index === place.amount - 1;
        // Row 2, place 1 gives 1 + (7 % 4) = 4. The factor 3 lets neighbouring rows begin with
        // different pictures.
        const things = new Sprite(
          isLast ? frame('warehousewindow', 'cat') : lumber(1 + ((row * 3 + index) % LUMBERS)),
        );
        things.setAnchorPoint(0.5, 0);
        const step = (width - 2 * inset) / place.amount;
        content.addChild(things).setPosition(inset + (index + 0.5) * step, floor - place.foot);
      }
  }

  private addWall(content: Node): void {
    const { width, height, inset, roof } = getWarehouseStyles();
    for (let y = BOARD; y < height; y += BOARD) {
      const board = createScale9Sprite(frame('warehousewindow', 'line'), Scale9Rect.TwoPixelX);
      board.setContentSize(width - 2 * inset, board.height);
      content.addChild(board).setPosition(width / 2, y);
    }
    const top = createScale9Sprite(frame('warehousewindow', 'roof'), Scale9Rect.TwoPixelX);
    top.setContentSize(roof.width, top.height);
    content.addChild(top, 2).setPositionRound(roof);
    const room = roof.width - 2 * roof.awning.x;
    // Rounds to whole pieces and then stretches each to close the gap: a room of 1578 and a frame
    // 200 wide would give 8 pieces of 197.25.
    const pieces = Math.round(room / new Sprite(frame('warehousewindow', 'awning')).width);
    for (let piece = 0; piece < pieces; piece++) {
      const awning = new Sprite(frame('warehousewindow', 'awning'));
      awning.setAnchorPoint(0, 1);
      awning.setScale(room / pieces / awning.width, 1);
      top.addChild(awning).setPosition(roof.awning.x + (piece * room) / pieces, roof.awning.y);
    }
  }

  private createCell({ code, stage, amount }: Goods): Node {
    const { side, picture, text: place } = getWarehouseStyles().goods;
    const cell = new Node();
    cell.setContentSize(side, side);
    const image = makeUnitImage({ code, stage }, { preferStatic: true });
    fitToBox(image, picture);
    cell.addChild(image).setPositionRound(picture);
    cell.addChild(generateTTFText(`x${amount}`, styles.FONTS.ORDER_AMOUNT_TEXT), 1).setPositionRound(place);
    return cell;
  }
}
