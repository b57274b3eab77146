import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import type { Harvested } from '../save/Harvested.ts';

const COLUMNS = 6;
const WALL_LINES = 13;
const AWNINGS = 4;

type Goods = ReturnType<Harvested['listIngredients']>[number];

/** Everything that was harvested on this board, on shelves. */
export class WarehouseWindow extends Window {
  constructor(private readonly harvested: Pick<Harvested, 'listIngredients'>) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['warehousewindow'];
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
    const { width, height, inset, shelves, goods } = styles.WarehouseWindow;
    const content = new Node();
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    this.addWall(content);
    for (const y of shelves.heights) {
      const shelf = createScale9Sprite(frame('warehousewindow', 'shelf'), Scale9Rect.TwoPixelX);
      shelf.setContentSize(width - 2 * inset, shelf.height);
      content.addChild(shelf).setPosition(width / 2, height / 2 + y);
    }
    const cells = this.harvested.listIngredients().map((each) => this.createCell(each));
    const grid = GridLayout.create(cells, { columns: COLUMNS, margin: goods.margin });
    grid.setAnchorPoint(0.5, 1);
    content.addChild(grid, 1).setPositionRound(goods);
    return content;
  }

  private addWall(content: Node): void {
    const { width, height, inset, roof } = styles.WarehouseWindow;
    for (let line = 1; line <= WALL_LINES; line++) {
      const board = createScale9Sprite(frame('warehousewindow', 'line'), Scale9Rect.TwoPixelX);
      board.setContentSize(width - 2 * inset, board.height);
      content.addChild(board).setPosition(width / 2, (height / (WALL_LINES + 1)) * line);
    }
    const top = createScale9Sprite(frame('warehousewindow', 'roof'), Scale9Rect.TwoPixelX);
    top.setContentSize(roof.width, top.height);
    content.addChild(top, 2).setPositionRound(roof);
    for (let piece = 0; piece < AWNINGS; piece++) {
      const awning = new Sprite(frame('warehousewindow', 'awning'));
      awning.setAnchorPoint(0, 1);
      top.addChild(awning).setPosition(roof.awning.x + piece * awning.width, roof.awning.y);
    }
  }

  private createCell({ code, stage, amount }: Goods): Node {
    const { side, picture, text: place } = styles.WarehouseWindow.goods;
    const cell = new Node();
    cell.setContentSize(side, side);
    const image = makeUnitImage({ code, stage }, { preferStatic: true });
    fitToBox(image, picture);
    cell.addChild(image).setPositionRound(picture);
    cell.addChild(generateTTFText(`x${amount}`, styles.FONTS.ORDER_AMOUNT_TEXT), 1).setPositionRound(place);
    return cell;
  }
}
