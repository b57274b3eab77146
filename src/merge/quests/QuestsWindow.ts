/*
 * Shows the running quests as a row of icons, with the details of the selected quest beside them.
 * The content is built when the window has loaded, and from its opening on each 'select' event of
 * the game's quests replaces the details. The window keeps no selection of its own but asks the
 * quests for it, so both always speak of the same one. The row is built once and stays as it is
 * while the details change.
 */
import { frame } from '../../boot/resources/links.ts';
import { backInOut } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { DIR_HORIZONTAL, ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';
import { leadToGoal } from './leadToGoal.ts';
import { listQuestUnits, QuestDetails } from './QuestDetails.ts';
import { QuestIcon } from './QuestIcon.ts';
import { getQuestsWindowStyles } from './windowStyles.ts';

/** Seconds. */
const SCROLL = 0.8;

/** All quests that run, and the one that the player follows. */
export class QuestsWindow extends Window {
  private readonly content = new Node();
  /**
   * The panel shown now. It is kept so that createDetails can remove it before adding the next.
   */
  private details: Node | undefined;

  constructor(private readonly game: Merge) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['questswindow'];
  }

  /**
   * Names the units of all running quests, not only of the selected one, because the player can
   * switch between them while the window is open.
   */
  override listLatePictures(): readonly UnitReference[] {
    return this.game.quests.quests.flatMap(listQuestUnits);
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'QuestsWindow',
      title: 'QuestsWindow.title',
      content: this.createContent(),
      foreground: frame('windows', 'window_foreground_png'),
    });
  }

  protected override onOpened(): void {
    this.game.quests.on('select', () => this.createDetails(), this);
    // It lies over all windows, and a lesson or a new quest may have brought it into sight.
    mirvane.meta.hideControlsWhileFocused('QuestsSideBarIcon');
  }

  private createContent(): Node {
    const { content } = this;
    const { width, height, select } = getQuestsWindowStyles();
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    this.createDetails();
    content.addChild(this.createSelect()).setPositionRound(select);
    return content;
  }

  /**
   * Runs once while the content is built and again after each selection. The button's callback
   * holds the quest of its own panel; without a quest it merely closes the window.
   */
  private createDetails(): void {
    const quest = this.game.quests.getSelectedQuest();
    this.details?.removeFromParent();
    this.details = QuestDetails.create(quest, () => {
      if (quest) leadToGoal(quest, this.game);
      this.close();
    });
    this.content.addChild(this.details).setPositionRound(getQuestsWindowStyles().details);
  }

  private createSelect(): Node {
    const { margin, padding, maxWidth, scale } = getQuestsWindowStyles().select;
    const { quests } = this.game;
    const icons = quests.quests.map((quest) => QuestIcon.create(quest, { images: 'small', clickable: true }));
    const row = Layout.create(icons, { direction: HORIZONTAL, margin, padding, y: 0 });
    for (const icon of icons) icon.createLayers(row);
    // The row is measured before scaling, so the limit is converted to the same measure. With a
    // maxWidth of 600 and a scale of 0.75, a row of up to 800 fits without scrolling.
    const width = Math.round(maxWidth / scale);
    if (row.width <= width) {
      row.setScale(scale);
      return row;
    }
    const scroll = ScrollView.create(row, { direction: DIR_HORIZONTAL, scrollBarEnabled: false });
    scroll.setScale(scale);
    scroll.setContentSize(width, row.height);
    scroll.scrollToDefault();
    // The view starts at its default place and then glides to the icon of the selected quest,
    // which might otherwise lie outside the visible part.
    const selected = icons.find(({ quest }) => quest === quests.getSelectedQuest());
    scroll.scrollTo(selected, SCROLL, { easing: backInOut });
    return scroll;
  }
}
