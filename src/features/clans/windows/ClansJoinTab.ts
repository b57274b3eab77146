/*
 * Shows the clans held by mirvane.clans in a table, with a search line above and two buttons
 * below. A search does not fill the table itself: it passes the text on, and the table is made
 * anew when onClansListRefreshed is called. The search line, the buttons and the plate stay as
 * they are, and only what lies on the plate is replaced.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { mirvane } from '../../../mirvane.ts';
import { ClansJoinRow } from '../rows/ClansJoinRow.ts';
import { AddClanWindow } from './AddClanWindow.ts';
import { ClanInformationWindow } from './ClanInformationWindow.ts';
import { ClanTab } from './ClanTab.ts';
import { ClanTextField } from './ClanTextField.ts';
import { removeUnwritable } from './names.ts';

/** The player looks for a clan by its name, lets one be chosen, or founds his own. */
export class ClansJoinTab extends ClanTab {
  private plate!: Node;
  /**
   * Either the table or the text that stands in for an empty one; undefined until the first
   * createTable.
   */
  private table: Node | undefined;
  private field!: ClanTextField;
  /** The last text that was looked for. */
  private searched: string | undefined;

  override build(): void {
    super.build();
    const { width, height } = this;
    const { margin, search, button } = this.getLook();
    const line = this.createSearch();
    // Lines are placed by their centres: in a tab 800 high, a search line of 60 goes to 770 and
    // touches the top edge.
    this.addChild(line).setPosition(width / 2, height - search.height / 2);
    const footer = Layout.create([this.createNewClanButton(), this.createAutofitButton()], {
      ...{ direction: HORIZONTAL, margin: this.getLook().buttonsMargin, y: 0 },
    });
    this.addChild(footer).setPosition(width / 2, button.height / 2);
    // The first number is the room kept at the top and the second the room at the bottom. The
    // plate must exist before createTable, which puts its result there.
    this.plate = this.createTableBg(search.height + margin, button.height + margin);
    this.createTable();
    // Set after the first table, when the plate and the list are ready to be replaced. There is
    // one such property, so the tab built last is the one that hears of new lists.
    mirvane.clans!.onClansListRefreshed = this.createListener(() => this.createTable());
  }

  private createTable(): void {
    const clans = mirvane.clans!;
    // Takes the former table or text away first, or the new one would lie over it. On the first
    // call there is nothing to remove.
    this.table?.removeFromParent();
    if (clans.list.length === 0) {
      this.table = this.createEmptyText(this.plate, 'ClansJoinTab.nothingFound');
      return;
    }
    this.table = this.fillTable(this.plate, clans.list, (clan, record, clickableArea) =>
      ClansJoinRow.create({ ...record, emblem: clan.emblem, text: clan.name }, clan, {
        clickableArea,
        onClick: () => new ClanInformationWindow(clan).open(),
        // The callback for a refusal comes from the row and is passed on unchanged, so the row can
        // respond when it is not let in.
        join: (onRefused) => clans.join(clan.id!, onRefused),
      }),
    );
  }

  private createSearch(): Node {
    const { margin, search } = this.getLook();
    const start = () => this.startSearch();
    // The field gets what the button and the gap leave: of a width of 600, a button of 80 and a
    // margin of 10 leave 510. The return key and the button share one start, so both search alike.
    this.field = ClanTextField.create({
      ...{ width: this.width - search.button.width - margin, height: search.height },
      ...{ placeholder: 'ClansJoinTab.search_placeholder', onReturn: start },
    });
    const button = Button.create({
      ...{ width: search.button.width, height: search.height, onClicked: start },
      type: styles.UI.Button.Images.button_blue,
      content: new Sprite(frame('clan', 'search_icon')),
    });
    return Layout.create([this.field, button], { direction: HORIZONTAL, margin, y: 0 });
  }

  private startSearch(): void {
    const text = removeUnwritable(this.field.value);
    // Compared after the cleaning, so texts that differ only in removed characters count as the
    // same and are not sent twice. At first searched is undefined, so the first start goes through
    // whatever the field holds. The text is remembered when it is sent, without waiting for an
    // answer.
    if (text === this.searched) return;
    this.searched = text;
    mirvane.clans!.search(text);
  }

  private createNewClanButton(): Button {
    // The message is fetched here because it is joined to the '%%' mark, which icons replaces with
    // a picture; the joined text is no longer a key that could be looked up.
    return Button.create({
      ...this.getLook().button,
      type: styles.UI.Button.Images.button_blue,
      text: `%% ${Messages.get(textKey('Create'))}`,
      icons: { '%%': frame('clan', 'plus_icon') },
      onClicked: () => new AddClanWindow().open(),
    });
  }

  private createAutofitButton(): Button {
    return Button.create({
      ...this.getLook().button,
      text: `%% ${Messages.get('ClansJoinTab.autoFitButton')}`,
      icons: { '%%': frame('clan', 'team_icon') },
      onClicked: () => mirvane.clans!.autofit(),
    });
  }
}
