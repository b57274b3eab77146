/*
 * Shows players with their counts of first, second and third places. Rows are kept in
 * mirvane.cupsLeadersTable under one key, so a later window can show them without a request until
 * Cup resets that key, which it does when a cup begins or finishes. Loading the window draws the
 * stored rows or a spinner; opening it asks the server if nothing is stored. An answer is turned
 * into rows, stored and drawn, while a failure ends in a notification.
 */
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { createTableView } from '../../features/hud/tables/createTableView.ts';
import { DailyCupLeadersRow, type MedalsRecord } from '../../features/hud/tables/DailyCupLeadersRow.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { asPlayer } from '../../framework/core/RestClient.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { readAvatar } from '../../framework/ui/avatars.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { LeadersLoading } from '../leagues/LeadersLoading.ts';

const CACHE = 'cache';

/** Who was among the first most often. */
export class DailyCupLeadersWindow extends Window {
  private readonly content = new Node();
  private spinner: LeadersLoading | undefined;
  /**
   * Set when a request fails; onWindowLoaded then adds no spinner.
   */
  private hasFailed = false;

  protected override onWindowLoaded(): void {
    const { content } = this;
    const { width, height } = styles.DailyCupLeadersWindow;
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    super.onWindowLoaded({ name: 'dailycupleaderswindow', title: 'DailyCupLeadersWindow.Title', content });
    const known = mirvane.cupsLeadersTable!.getResults(CACHE);
    if (known) this.showTable(known as readonly MedalsRecord[]);
    else if (!this.hasFailed) this.showSpinner();
  }

  protected override onOpened(): void {
    if (!mirvane.cupsLeadersTable!.getResults(CACHE)) this.ask();
  }

  private showSpinner(): void {
    this.spinner = this.content.addChild(LeadersLoading.create());
    this.spinner.setPosition(this.content.width / 2, this.content.height / 2);
  }

  private ask(): void {
    const { restClient, notification, user } = mirvane;
    // The id becomes one segment of the path, so a character such as a slash in it has to be
    // escaped.
    restClient.get(
      `/dailycup/leaders/${encodeURIComponent(user.id)}`,
      undefined,
      this.createListener((reply: unknown) => this.leadersOnLoad(reply)),
      this.createListener(() => {
        this.hasFailed = true;
        this.spinner?.remove();
        notification.create(textKey('LeadersLoadFailed'));
      }),
      asPlayer(),
    );
  }

  leadersOnLoad(reply: unknown): void {
    this.spinner?.remove();
    const rows = readLeaders(reply);
    // What is stored is the finished rows, with places and the player's own row, so onWindowLoaded
    // can hand them to showTable as they are.
    mirvane.cupsLeadersTable!.updateResults(CACHE, rows);
    this.showTable(rows);
  }

  private showTable(rows: readonly MedalsRecord[]): void {
    const { content } = this;
    const { padding, innerPadding } = styles.TableView;
    const table = createTableView(mirvane.cupsLeadersTable!, 'dailyCupLeadersWindow', rows, {
      height: content.height - 2 * (padding + innerPadding),
      createRow: (record, clickableArea) =>
        DailyCupLeadersRow.create(record as MedalsRecord, { clickableArea }),
    });
    table.setAnchorPoint(0.5, 0.5);
    content.addChild(table).setPosition(content.width / 2, content.height / 2);
  }
}

const readMedals = (fields: RecordFields) => ({
  firstPlace: fields.number('firstPlace') ?? 0,
  secondPlace: fields.number('secondPlace') ?? 0,
  thirdPlace: fields.number('thirdPlace') ?? 0,
});

/** Whoever is not among them stands below. */
function readLeaders(reply: unknown): MedalsRecord[] {
  // An answer that is not a record counts as an empty one: the table then holds the player alone,
  // with no medals.
  const answer = isRecord(reply) ? reply : {};
  const own = isRecord(answer.playerResult) ? answer.playerResult : {};
  const { friends, user } = mirvane;
  const rows = (new RecordFields(answer).records('leaders') ?? []).map((record) => {
    const fields = new RecordFields(record);
    const id = fields.text('id') ?? '';
    return {
      ...{ id, text: fields.text('text'), avatar: { id, avatar: readAvatar(record.avatar) } },
      ...{ amount: 0, player: id === user.id ? (true as const) : undefined, ...readMedals(fields) },
    };
  });
  // The player's own row is prepared in any case, with medals from playerResult, each 0 if absent.
  const player = friends?.getPlayer();
  const last = {
    ...{ id: user.id, text: player?.name ?? Messages.get(textKey('Friends.You')) },
    ...{ avatar: { id: user.id, avatar: player?.avatar } },
    ...{ amount: 0, player: true as const, notInTop: true, ...readMedals(new RecordFields(own)) },
  };
  // The order of the server is kept, and places are counted from it. If 25 leaders come without
  // the player, his row is added with place 26, whatever his real rank; notInTop marks it. If he
  // is among them, the prepared row is dropped.
  const all = rows.some(({ player: isOwn }) => isOwn) ? rows : [...rows, last];
  return all.map((row, index) => ({ ...row, place: index + 1 }));
}
