/*
 * Shows a ranking table for one league at a time, with arrows to step through the leagues. Opening
 * the window sends one request that brings the leaders of all leagues; until it is answered the
 * table is built from an empty list under a spinner. Both the reply and a change of league go
 * through updateTable(), which drops the old table at once and builds the new one a moment later
 * from the current league and the stored leaders.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { frame } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { createTableView } from '../../features/hud/tables/createTableView.ts';
import { LeadersRow } from '../../features/hud/tables/LeadersRow.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { LeadersLoading } from './LeadersLoading.ts';
import { describePlayer, type Leader, listLeaders, readLeagues } from './leaders.ts';
import { countLeagues, leagueName } from './leagueName.ts';

const TABLE = 'leadersWindow';
/** Milliseconds: an answer that comes at once would make the table flicker. */
const SHORTEST = 300;
/** Seconds: of several quick taps only the last one builds a table. */
const REBUILD = 0.01;

/** The best of each league. */
export class LeadersWindow extends Window {
  static readonly TOP_LIMIT = 100;

  private league = mirvane.user.league;
  /**
   * Indexed by league. It stays empty until the reply, and also after a failed request, which is
   * why buildTable() falls back to an empty list.
   */
  private leagues: readonly Leader[][] = [];
  private readonly holder = new Node();
  private table: Node | undefined;
  private left: Sprite | undefined;
  private right: Sprite | undefined;
  /** The server has not answered. */
  private isWaiting = true;
  private spinner: LeadersLoading | undefined;

  override listBundles(): readonly string[] {
    return ['daily_cup'];
  }

  protected override onWindowLoaded(): void {
    const { holder } = this;
    const { width, height, margin } = styles.LeadersWindow;
    holder.setContentSize(width, height);
    holder.setAnchorPoint(0.5, 0.5);
    if (countLeagues() > 1) this.addArrows();
    super.onWindowLoaded({
      name: 'leaderswindow',
      title: leagueName(this.league),
      content: Layout.create([this.createHead(), holder], { direction: VERTICAL, margin, x: 0 }),
    });
    this.buildTable();
    this.updateArrows();
    // The flag is checked because nothing would remove a spinner that is added after the request
    // has ended.
    if (this.isWaiting) this.showWaiting();
  }

  protected override onOpened(): void {
    logEvent(EVENTS.LEADERS_WINDOW_OPEN);
    this.ask();
  }

  private createHead(): Node {
    const { width, head } = styles.LeadersWindow;
    const row = new Node();
    row.setContentSize(width, head.height);
    row.setAnchorPoint(0.5, 0.5);
    for (const [index, text] of [
      'LeadersWindow.rank',
      'LeadersWindow.player',
      'LeadersWindow.rating',
    ].entries()) {
      const caption = row.addChild(generateOnlyText(text, styles.FONTS.WINDOW_TEXT));
      caption.setPosition(width / 2 + head.captions[index]!, head.height / 2);
    }
    return row;
  }

  // ---- from league to league

  private addArrows(): void {
    const { width, height } = this.holder;
    const { arrow } = styles.LeadersWindow;
    const create = (x: number, scale: number, turn: () => void) => {
      const sprite = this.holder.addChild(new Sprite(frame('daily_cup', 'league_arrow_png')), 2);
      sprite.setPosition(x, height / 2);
      sprite.setScale(scale, 1);
      onClick(sprite, turn, { ignoreScale: true });
      applyHover(sprite, { ignoreScale: true });
      return sprite;
    };
    this.left = create(-arrow, -1, () => this.decLeague());
    this.right = create(width + arrow, 1, () => this.incLeague());
  }

  private updateArrows(): void {
    if (this.left) this.left.visible = this.league > 0;
    // Leagues count from 0: with three of them the left arrow hides at 0 and the right one at 2.
    if (this.right) this.right.visible = this.league < countLeagues() - 1;
  }

  decLeague(): void {
    if (this.league > 0) this.show(this.league - 1);
  }

  incLeague(): void {
    if (this.league < countLeagues() - 1) this.show(this.league + 1);
  }

  private show(league: number): void {
    this.league = league;
    this.updateArrows();
    this.setTitle(leagueName(league));
    this.updateTable();
  }

  // ---- the table

  private updateTable(): void {
    const { league } = this;
    this.table?.removeFromParent();
    this.table = undefined;
    // The league is captured for each call. Going from 1 to 2 to 3 quickly leaves two callbacks,
    // and the one for 2 finds league 3 and does nothing. Going 2, 3, 2 leaves two that match, and
    // the check of the table keeps the second from adding another view.
    this.scheduleOnce(() => {
      if (league === this.league && !this.table) this.buildTable();
    }, REBUILD);
  }

  private buildTable(): void {
    const { holder, league, leagues } = this;
    const { padding, innerPadding } = styles.TableView;
    const table = mirvane.leagueLeadersTable!;
    // The player is merged only into the list of his own league; in the others the leaders stand
    // alone.
    const player = league === mirvane.user.league ? describePlayer() : undefined;
    const rows = listLeaders(leagues[league] ?? [], player, LeadersWindow.TOP_LIMIT);
    // Comes before the return for an empty list, so that the reset happens for a league without
    // rows too. The Table is shared through mirvane and outlives this window.
    table.resetResults(TABLE);
    if (rows.length === 0) return;
    const view = createTableView(table, TABLE, rows, {
      height: holder.height - 2 * (padding + innerPadding),
      createRow: (record, clickableArea) => LeadersRow.create(record, { clickableArea }),
    });
    view.setAnchorPoint(0.5, 0.5);
    holder.addChild(view).setPosition(holder.width / 2, holder.height / 2);
    this.table = view;
  }

  private showWaiting(): void {
    const { holder } = this;
    // Order 1 lies between the table, which is added without an order, and the arrows at 2.
    this.spinner = holder.addChild(LeadersLoading.create(), 1);
    this.spinner.setPosition(holder.width / 2, holder.height / 2);
  }

  private stopWaiting(): void {
    // Cleared even when no spinner exists yet, so that onWindowLoaded() will not show one
    // afterwards.
    this.isWaiting = false;
    this.spinner?.remove();
  }

  private ask(): void {
    const { config, notification, restClient, settings } = mirvane;
    const sent = host.now();
    const take = this.createListener((reply: unknown) => {
      this.stopWaiting();
      this.leagues = readLeagues(reply, countLeagues());
      this.updateArrows();
      this.updateTable();
    });
    const server = config.debugMode ? (config.developmentServer ?? '') : '';
    // A reply after 120 ms is held back for 180 more, and one after 450 ms gets a delay of 0.
    // Failures are not delayed.
    restClient.get(
      `${server}/leaders/${settings.language}/`,
      undefined,
      (reply) => host.setTimeout(() => take(reply), Math.max(0, sent + SHORTEST - host.now())),
      this.createListener(() => {
        // Only the spinner goes: the table built at loading stays, and the arrows still work with
        // empty leagues. The window does not ask again by itself.
        this.stopWaiting();
        notification.create(textKey('LeadersLoadFailed'));
      }),
    );
  }
}
