/*
 * Shows a caption with wrapped rows of category buttons below it. The view keeps no selection of
 * its own: a press goes to chat.selectCategory, which changes chat.categoryTag and announces it.
 * Each layout discards the old buttons and builds new ones, so the mark on the chosen category is
 * right only after updateContent or layOut has run again.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import type { Chat } from './Chat.ts';
import type { ChatMessage } from './ChatMessage.ts';
import { CATEGORIES, type Category } from './categories.ts';
import { getChatArea } from './chatArea.ts';

/** Of the window. */
const WIDEST_ROW = 0.8;

/** What the player may write about. */
export class CategoriesView extends Node {
  private readonly caption = generateOnlyText('ChatCategory.Select', styles.ServiceMessageView.font);
  private readonly rows = new Node();

  constructor(
    readonly chatMessage: ChatMessage,
    private readonly chat: Chat,
  ) {
    super();
  }

  override build(): void {
    this.caption.setHorizontalAlignment('center');
    this.addChild(this.caption);
    this.addChild(this.rows);
    this.layOut();
  }

  updateContent(): void {
    this.layOut();
  }

  layOut(): void {
    const { top, rows: firstRow, height, margin, below } = styles.CategoriesView;
    const { width } = getChatArea();
    // The wrap width comes first, because the caption's height, read below, depends on how its
    // text breaks.
    this.caption.setWrapWidth(width - styles.ServiceMessageView.padding);
    this.rows.removeAllChildren();
    const rows = inRows(
      CATEGORIES.map((category) => this.createButton(category)),
      width * WIDEST_ROW,
    );
    // Must precede the positions, which are counted down from this.height. Three rows of height 40
    // with margin 10 add 150 to the caption and the space below.
    this.setContentSize(width, this.caption.height + rows.length * (height + margin) + below);
    this.caption.setPosition(width / 2, this.height - top - this.caption.height / 2);
    for (const [index, buttons] of rows.entries()) {
      const row = Layout.create(buttons, { direction: HORIZONTAL, margin, y: 0 });
      this.rows.addChild(row);
      row.setPosition(width / 2, this.height - firstRow - index * (height + margin) - height / 2);
    }
  }

  private createButton({ label, tag, placeholder }: Category): Button {
    const { chat } = this;
    const choose = () => chat.selectCategory(tag, Messages.get(placeholder));
    const button = Button.create({
      text: label,
      type: styles.ChatButtons.category,
      textVariant: 'strict_black',
      height: styles.CategoriesView.height,
      onClicked: choose,
    });
    button.resize(button.width, styles.CategoriesView.height);
    // The chosen button is dimmed and carries a close sign, since pressing it again makes
    // selectCategory clear the tag.
    if (chat.categoryTag === tag) {
      button.setBright(false);
      const close = button.addChild(new Sprite(frame('chat', 'active_category_close')));
      close.setPosition(button.width - 4, button.height - 4);
    }
    return button;
  }
}

/** A row ends before the button that would make it too wide. */
function inRows(buttons: readonly Button[], most: number): Button[][] {
  const rows: Button[][] = [];
  let width = 0;
  for (const button of buttons) {
    const row = rows.at(-1);
    // With most at 300, widths 120 and 100 share a row; 90 more would make 310, so it starts the
    // next one and the sum restarts at 90. A button wider than most still gets a row to itself.
    if (row && width + button.width <= most) row.push(button);
    else {
      rows.push([button]);
      width = 0;
    }
    width += button.width;
  }
  return rows;
}
