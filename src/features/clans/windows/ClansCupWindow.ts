/*
 * Shows two cups as tabs, one from mirvane.clanCup and one from mirvane.clanCupInner, above a
 * footer that tells how the first of them stands. The content opens the first tab at once, and a
 * tab's table is built when its generator runs. After the window has opened it listens to the
 * first cup and asks both to reload, and each change that the cup reports draws the footer again.
 * The footer goes by the first cup alone, whichever tab is open.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import { Node } from '../../../engine/Node.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { type TabRecord, Tabs } from '../../../framework/ui/Tabs.ts';
import { Timer } from '../../../framework/ui/views/Timer.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import type { Cup } from '../../../levelgames/cups/Cup.ts';
import { GuideWindow } from '../../../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../../../mirvane.ts';
import { CupTableView } from '../../hud/tables/CupTableView.ts';
import { createTableView } from '../../hud/tables/createTableView.ts';
import { Clan } from '../Clan.ts';
import { ClansRow } from '../rows/ClansRow.ts';
import { ClanInformationWindow } from './ClanInformationWindow.ts';
import { ClanTab } from './ClanTab.ts';

const GUIDE = 'ClanCupGuideWindow';
// The window of guides puts these together.
composed(['title', 'description', 'firstStage', 'secondStage', 'thirdStage'], (part) => `${GUIDE}.${part}`);
// Lower-casing makes the bundle name 'clancupguidewindow', whose guide_stages file goes with the
// guide opened under GUIDE.
composed([GUIDE.toLowerCase()], (bundle) => json(bundle, 'guide_stages'));

/** Those who take part in a cup. */
class CupTab extends ClanTab {
  constructor(
    size: { width: number; height: number },
    private readonly cup: Cup,
  ) {
    super(size);
  }

  override build(): void {
    super.build();
    const plate = this.createTableBg(0, 0);
    const { padding, innerPadding } = styles.TableView;
    const { cup } = this;
    const rewards = cup.listRewards();
    // A cup without rewards gives undefined and not an empty list, so the rows can tell that there
    // are no prizes to show. Number turns the coins into plain numbers for them.
    const prizes = rewards.length > 0 ? rewards.map(({ coins }) => ({ coins: Number(coins) })) : undefined;
    // Passed on as a function, so the participants are read from the cup when the table is made
    // and not when the tab is built.
    const createTable = () =>
      createTableView(mirvane.cupsTopTable!, cup.type, cup.listParticipants(), {
        height: plate.height - 2 * (padding + innerPadding),
        bg: false,
        createRow: (record, clickableArea) => {
          // The emblem is looked up by id among the participants and put over whatever the record
          // holds. Without one the row gets no onClick, since only an entry with an emblem is
          // taken for a clan that can be opened.
          const emblem = cup.listParticipants().find(({ id }) => id === record.id)?.emblem;
          const open = () => new ClanInformationWindow(new Clan().update({ id: record.id })).open();
          const onClick = emblem === undefined ? undefined : open;
          return ClansRow.create({ ...record, emblem }, { badges: true, prizes, clickableArea, onClick });
        },
      });
    const view = CupTableView.create(cup, createTable);
    plate.addChild(view, 1).setPosition(plate.width / 2, plate.height / 2);
    // Set once for each tab that is built, under the type of its own cup.
    mirvane.playSession.set(`cup_dau_${cup.type}`, true);
  }
}

/** How the clans stand, and the members of the player's own. */
export class ClansCupWindow extends Window {
  /**
   * Both cups must exist before the window is constructed. They are read once, so the window keeps
   * to these two even if mirvane is given others meanwhile.
   */
  private readonly cup = mirvane.clanCup!;
  private readonly inner = mirvane.clanCupInner!;
  private readonly footer = new Node();

  override listBundles(): readonly string[] {
    return ['clan'];
  }

  private getLook() {
    return mirvane.wideMode.read(styles.ClansCupWindow);
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      ...{ name: 'ClansCupWindow', title: 'Cups.clan.title', content: this.createContent() },
      help: () => new GuideWindow({ name: GUIDE }).open(),
    });
  }

  protected override onOpened(): void {
    const { cup, inner } = this;
    // The listener is set before the reload, so a change reported during the call itself reaches
    // the footer too. The property holds one listener, and this one takes the place of an earlier
    // one.
    cup.onChangedView = this.createListener(() => this.updateState());
    cup.reload();
    inner.reload(true);
  }

  private createContent(): Node {
    const { width, height, margin, tab, footer } = this.getLook();
    const pages = new Node();
    pages.setContentSize(width, height);
    pages.setAnchorPoint(0.5, 0.5);
    const page = (text: string, cup: Cup): TabRecord => ({
      text,
      // The page is hung into the shared node here and also returned, so that the tabs can handle
      // it. The node is as large as a page, and half of each side puts the page in its middle.
      generator() {
        const view = pages.addChild(CupTab.create({ width, height }, cup));
        view.setPosition(width / 2, height / 2);
        return view;
      },
    });
    const records = {
      0: page('ClansCupWindow.top', this.cup),
      1: page('ClansCupWindow.myclan', this.inner),
    };
    const tabs = Tabs.create(records, { direction: HORIZONTAL, type: Tabs.Types.tabs_custom, ...tab });
    tabs.activateTab(0);
    // The size has to be set before updateState, which places its view by the footer's width and
    // height.
    this.footer.setContentSize(footer.width, footer.height);
    this.footer.setAnchorPoint(0.5, 0.5);
    this.updateState();
    return Layout.create([tabs, pages, this.footer], { direction: VERTICAL, margin, x: 0 });
  }

  /** The time left, or what there is to wait for. */
  private updateState(): void {
    const { cup, footer } = this;
    // Zero stands both for a cup that is not running and for one whose time is up. With 5000 left
    // a timer is shown; with 0 the text is 'Finished' for a finished cup and the one for summing
    // up otherwise. At its end the timer puts the next update off through scheduleOnce, because
    // that update removes the timer, which is still in its own callback.
    const left = cup.isRunning() ? cup.getTimeLeft() : 0;
    footer.removeAllChildren();
    const view =
      left > 0
        ? Timer.create(left, () => this.scheduleOnce(() => this.updateState(), 0))
        : generateOnlyText(
            cup.isFinished() ? textKey('Finished') : 'ClansCupWindow.summingUp',
            styles.FONTS.CLAN_SETTING_TEXT,
          );
    footer.addChild(view).setPosition(footer.width / 2, footer.height / 2);
  }

  override onClose(): void {
    this.cup.afterWindowShown();
  }
}
