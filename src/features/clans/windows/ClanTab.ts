import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { SCROLLS } from '../../../framework/ui/scroll/ScrollView.ts';
import type { TabPage } from '../../../framework/ui/Tabs.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Row, RowRecord } from '../../hud/tables/Row.ts';
import { TableView } from '../../hud/tables/TableView.ts';

/** A page of a window about clans: a table or the chat on its plate, and what belongs to it above and below. */
export abstract class ClanTab extends Node implements TabPage {
  constructor(protected readonly size: Size) {
    super();
  }

  override build(): void {
    this.setContentSize(this.size.width, this.size.height);
    this.setAnchorPoint(0.5, 0.5);
  }

  protected getLook() {
    return mirvane.wideMode.read(styles.ClanTab);
  }

  /** The plate takes what the others leave free, and answers itself. */
  protected createTableBg(above: number, below: number): Node {
    const { width, height } = this.size;
    const holder = new Node();
    holder.setContentSize(width, height - above - below);
    this.addChild(holder).setPosition(0, below);
    for (const [picture, zOrder] of [
      [frame('clan', 'table_bg'), 0],
      [frame('clan', 'table_fg'), 2],
    ] as const) {
      const plate = createScale9Sprite(picture, Scale9Rect.TwoPixelXY);
      plate.setContentSize(holder.getContentSize());
      holder.addChild(plate, zOrder).setPosition(holder.width / 2, holder.height / 2);
    }
    return holder;
  }

  /** In place of a list without anything in it. */
  protected createEmptyText(plate: Node, text: string): Node {
    const label = plate.addChild(generateOnlyText(text, styles.FONTS.CLAN_PROPERTY_TEXT), 1);
    label.fitTo(plate.width);
    label.setPosition(plate.width / 2, plate.height / 2);
    return label;
  }

  /** Begins at the top, in whatever order the list has. */
  protected fillTable<Item>(
    plate: Node,
    list: readonly Item[],
    createRow: (item: Item, record: RowRecord, clickableArea: Node) => Row,
  ): TableView {
    const { padding, innerPadding } = styles.TableView;
    const records = list.map((_, index) => ({ id: index, amount: 0, place: index + 1 }));
    const table = TableView.create(records, undefined, {
      height: plate.height - 2 * (padding + innerPadding),
      bg: false,
      scroll: SCROLLS.UPPER_LEFT,
      createRow: (record, view) => createRow(list[record.place - 1]!, record, view),
    });
    table.setAnchorPoint(0.5, 0.5);
    plate.addChild(table, 1).setPosition(plate.width / 2, plate.height / 2);
    return table;
  }
}
