/*
 * Shows the clan's chat in a scroll view, with two buttons below it and a panel of phrases that
 * one of them opens. Build fills the rows before the scroll view takes them, then listens for
 * changes in the messages. Each change goes through updateMessages, which notes what is in sight,
 * lays the rows out again, and scrolls either to the player's new message or back to the noted
 * place.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { onClick } from '../../../engine/listeners.ts';
import type { Node } from '../../../engine/Node.ts';
import { findLast } from '../../../engine/util/collections.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import {
  CHILDREN_VISIBILITY_NONE,
  DIR_VERTICAL,
  ScrollView,
} from '../../../framework/ui/scroll/ScrollView.ts';
import { mirvane } from '../../../mirvane.ts';
import { MESSAGE_TYPE_ENERGY } from '../ClansConfig.ts';
import { ChatRows } from './ChatRows.ts';
import { ClanMessageRow } from './ClanMessageRow.ts';
import { ClanTab } from './ClanTab.ts';
import { PhrasePanel } from './PhrasePanel.ts';
import { RestingButton } from './RestingButton.ts';

const SLIDE = 0.5;

/** What the members say to one another, and the ways to join in. */
export class ClansChatTab extends ClanTab {
  private rows!: ChatRows;
  private scroll!: ScrollView;
  private silence!: Node;
  private energyButton!: RestingButton;
  private phraseButton!: RestingButton;
  private phrases!: PhrasePanel;

  override build(): void {
    super.build();
    const messages = mirvane.clanMessages!;
    const { margin, button } = mirvane.wideMode.read(styles.ClansChatTab);
    // Leaves room below the plate for the buttons and one margin.
    const plate = this.createTableBg(0, button.height + margin);
    this.rows = ChatRows.create(plate.width, margin);
    this.rows.setMessages(messages.listMessages(), plate.height);
    this.scroll = ScrollView.create(null, {
      ...{ direction: DIR_VERTICAL, childrenVisibility: CHILDREN_VISIBILITY_NONE },
    });
    this.scroll.setContentSize(plate.getContentSize());
    plate.addChild(this.scroll, 1).setPosition(plate.width / 2, plate.height / 2);
    this.scroll.setInnerContent(this.rows);
    this.scroll.scrollToPercent(0);
    this.silence = this.createEmptyText(plate, 'ClansChatTab.silence');
    this.silence.visible = messages.listMessages().length === 0;
    this.createButtons();
    messages.onMessagesUpdated = this.createListener(() => this.updateMessages());
    // Touches are not swallowed, so a click that hides the panel still reaches what lies beneath.
    onClick(this, () => this.phrases.hide(), {
      swallowTouches: false,
      hearsAll: true,
      ignoreScale: true,
    });
    // Cleared before the toolbar is reset, so that the reset already finds the new value.
    messages.isGiftSent = false;
    mirvane.toolbar.resetByType('clans');
  }

  // ---- the chat

  /** It keeps its place, unless the player has just written. */
  private updateMessages(): void {
    const { rows, scroll } = this;
    const messages = mirvane.clanMessages!.listMessages();
    // Has to be read before setMessages, which replaces the places these distances are measured
    // from.
    const before = rows.listVisible(scroll.getVisibleRect());
    rows.setMessages(messages, scroll.height);
    // The rows may have a new height, so the borders are worked out again before anything below
    // scrolls by them.
    scroll.calcBorders();
    this.silence.visible = messages.length === 0;
    const written = findLast(messages, (message) => message.isFresh());
    if (written) {
      // Jumps to a point that lies the new row's height above the lower border, so that the slide
      // which follows brings the row in.
      scroll.scrollToPoint({ x: 0, y: scroll.min.y + ClanMessageRow.measure(written) });
      scroll.scrollToPercent(0, SLIDE);
    } else {
      // A message seen 120 below the upper edge that now begins at 420 gives a top of 300. With
      // rows 1000 high and a view of 400, the view's middle goes to 1000 - 300 - 200 = 500, since
      // y counts from the bottom.
      const top = rows.findTop(before);
      if (top === undefined) scroll.scrollToPercent(0);
      else scroll.scrollTo({ x: rows.width / 2, y: rows.height - top - scroll.height / 2 });
    }
    // A posted message can start a pause, so both buttons ask for theirs again.
    this.energyButton.refresh();
    this.phraseButton.refresh();
  }

  // ---- the buttons

  private createButtons(): void {
    const messages = mirvane.clanMessages!;
    const { Images } = styles.UI.Button;
    const { button, margin } = mirvane.wideMode.read(styles.ClansChatTab);
    this.energyButton = RestingButton.create({
      ...{ ...button, type: Images.button_green, text: `%% ${Messages.get('ClansChatTab.requestButton')}` },
      getPause: () => messages.getUserMessageTimeout(MESSAGE_TYPE_ENERGY),
      onClicked: () => messages.postMessage(MESSAGE_TYPE_ENERGY),
    });
    this.phraseButton = RestingButton.create({
      ...{ ...button, type: Images.button_blue, text: `%% ${Messages.get('ClansChatTab.phraseButton')}` },
      icons: { '%%': frame('my_clan_window', 'chat_icon') },
      getPause: () => messages.getUserMessageTimeout(),
      onClicked: () => this.phrases.toggle(),
    });
    const row = Layout.create([this.energyButton, this.phraseButton], {
      ...{ direction: HORIZONTAL, margin: 2 * margin, y: 0 },
    });
    this.addChild(row).setPosition(this.width / 2, button.height / 2);
    // The callback uses the field being assigned here, which is set by the time a phrase can be
    // chosen.
    this.phrases = PhrasePanel.create((type) => {
      this.phrases.hide();
      messages.postMessage(type);
    });
    this.addChild(this.phrases, 2);
    // The row's left edge plus the button's place within the row gives the button's x in the tab:
    // a row 400 wide at 300 with the button at 300 gives 400.
    this.phrases.stand(row.x - row.width / 2 + this.phraseButton.x, button.height + margin, this.width);
  }
}
