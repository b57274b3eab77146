/*
 * Plays a small merge board with the bars around it and puts buttons in its middle that change
 * what those bars show. The section installs the bars, then has mirvane.meta replace the running
 * scene with FramedScene. That scene registers plain windows for the bar buttons, lets the base
 * scene load, fills in a sample quest and offer, and adds its buttons. The buttons act on state
 * shared through mirvane and the game, and a cleaner registered with them takes back the travel
 * book page, the windows and the game.
 */
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { host } from '../engine/host.ts';
import type { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { ExpeditionPage } from '../expeditions/travelBook/ExpeditionPage.ts';
import { PAGES } from '../expeditions/travelBook/pages.ts';
import { FORCES } from '../features/hud/forces/forcesTable.ts';
import { installSceneBars } from '../features/hud/installSceneBars.ts';
import { Subscription } from '../features/shop/subscription/Subscription.ts';
import { animateCollect } from '../framework/ui/animations/animateCollect.ts';
import { Button } from '../framework/ui/Button.ts';
import { GridLayout } from '../framework/ui/GridLayout.ts';
import { generateOnlyText } from '../framework/ui/kit/texts.ts';
import { Window } from '../framework/ui/windows/Window.ts';
import { type PlacementWindow, placementWindows } from '../levels/placements/placementWindows.ts';
import { MergeScene } from '../merge/game/MergeScene.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { content, demonstrate } from './island.ts';

/** What the buttons lead to as long as their features are not played here. */
class SampleWindow extends Window {
  constructor(private readonly title: string) {
    super();
  }

  /**
   * Takes no options itself: the content is built from the title given to the constructor, and the
   * base method gets the complete set.
   */
  protected override onWindowLoaded(): void {
    const text = generateOnlyText(this.title, styles.FONTS.WINDOW_TEXT);
    super.onWindowLoaded({ name: 'samplewindow', title: 'Sample', content: text });
  }
}

const WINDOWS: readonly PlacementWindow[] = [
  ...(['HardCurrencyShopWindow', 'LivesShopWindow', 'SoftCurrencyShopWindow', 'BonusWorkerWindow'] as const),
  ...(['WandsGuideWindow', 'OrdersWindow', 'UnitsLibraryWindow', 'UnitsShopWindow'] as const),
  ...(['TravelBookWindow', 'CustomersWindow', 'QuestsWindow', 'DailyTasksWindow'] as const),
  ...(['WarehouseWindow', 'LandMarkDonorWindow', 'SpecialEnergyOfferWindow'] as const),
];

/**
 * The type goes to animateCollect, and give runs once the star has had its time to fly. The last
 * two entries give nothing, so for them only the flight is seen.
 */
const rewards = [
  { type: 'hard', give: () => mirvane.user.earnHard('chest', 5) },
  { type: 'soft', give: () => mirvane.user.setSoft(mirvane.user.soft + 250) },
  { type: 'lives', give: () => mirvane.lives.give(10) },
  { type: 'exp', give: () => mirvane.user.setExp(mirvane.user.exp + 5) },
  { type: 'quests', give: () => {} },
  { type: 'fruit', give: () => {} },
];

class FramedScene extends MergeScene {
  private hasNews = false;
  private quest = {
    progress: 3,
    goal: 8,
    getIcon: () => frame('menubar', 'merge_wand_png'),
  };

  override onSceneLoaded(): void {
    // Filled in before the base method runs, so the windows are already registered for whatever it
    // sets up. The cleaner in addSwitches deletes the same names, so both loops must go on using
    // one list.
    for (const name of WINDOWS)
      placementWindows[name] = {
        open: () => void new SampleWindow(name).open(),
        // Reads the field at call time, so the News button only has to flip it and refresh; the
        // windows need not be registered again.
        hasNews: () => this.hasNews,
      };
    super.onSceneLoaded();
    Object.assign(this.game.quests, { getSelectedQuest: () => this.quest });
    Object.assign(this.game, { specialEnergyOffer: { getIconLeftTime: () => 754_000 } });
    this.addSwitches();
    this.refresh();
  }

  private addSwitches(): void {
    const { user, travelBook, meta, scenes } = mirvane;
    const { button_green: earn, button_blue: choose } = styles.UI.Button.Images;
    const create = (text: string, onClicked: () => void, type = choose) =>
      Button.create({ text, type, width: 230, height: 84, onClicked });
    // Wraps an action so that the toolbar and the side bar are refreshed right after it. Buttons
    // whose effect comes later or elsewhere, such as Flow and Rewards, are created without it.
    const change = (change: () => void) => () => {
      change();
      this.refresh();
    };
    // The Rewards button refers to this constant inside its own initialiser. That works because
    // the callback runs on a click, when the grid has long been assigned.
    const buttons = GridLayout.create(
      [
        create(
          'Level up',
          change(() => {
            user.incLevel();
            this.game.gameLevel.onChangeValue();
          }),
        ),
        create(
          'News',
          change(() => (this.hasNews = !this.hasNews)),
        ),
        create(
          'World',
          change(() => this.goElsewhere()),
        ),
        create('Flow', () => {
          meta.displayIfFree({ focus: 'Flow', action: (done) => mirvane.timeouts.setTimeout(done, 2500) });
        }),
        create('Rewards', () => this.fly(buttons), earn),
        create('Energy -9', () => void this.game.useEnergy(9, this.game.map.getUnit(8, 7)!)),
        create('Endless energy', () => this.game.addReward('unlimitedLives', '1 minute'), earn),
        create('Forces', () => this.pointOut()),
        create('Comfort', () => this.subscribe(), earn),
      ],
      { columns: 2, margin: { x: 16, y: 14 } },
    );
    this.scene.addChild(buttons).setPosition(this.scene.width / 2, this.scene.height / 2);
    // Everything here is shared beyond the scene: the travel book would stay on an expedition and
    // the window table would keep closures over this scene if they were not reset.
    this.addCleaner(() => {
      travelBook.setCurrentPage(travelBook.pages[0]!);
      mirvane.gameModes.skipQuests = false;
      for (const name of WINDOWS) delete placementWindows[name];
      scenes.stopGame();
    });
  }

  /** From the main board to expeditions, and back. */
  private goElsewhere(): void {
    const { travelBook } = mirvane;
    // On a page that is not in PAGES, such as the main board, findIndex gives -1, so the index
    // becomes 0 and the first expedition follows. On the last of three expeditions it becomes 3,
    // which is not in PAGES, and the travel book returns to its own first page.
    const index = PAGES.findIndex(({ id }) => id === travelBook.getCurrentPage().id) + 1;
    travelBook.setCurrentPage(index in PAGES ? new ExpeditionPage(PAGES[index]!) : travelBook.pages[0]!);
    this.addMenuBar();
  }

  /** Brings one more worker, or ends. */
  private subscribe(): void {
    const { subscription } = mirvane;
    // Turns the present state round: an inactive subscription becomes active, an active one ends.
    // The workers are adjusted last, when the new state is already stored.
    const active = !subscription.isActive();
    subscription.updateInfo({ [Subscription.calcSource()]: { active, rewardTime: host.now() } });
    this.game.workers.adjustRegularIfNeeded();
  }

  /** A button of each bar. */
  private pointOut(): void {
    const { meta, menuBar, toolbar, sideBar } = mirvane;
    const { UNITS_SHOP_ICON, QUEST_ICON } = FORCES;
    // Not every item has a force, so this can be undefined; the loop below then skips the missing
    // id and clears the other two.
    const counter = menuBar.items.find(({ config }) => config.force);
    for (const id of [counter?.config.force?.id, UNITS_SHOP_ICON.id, QUEST_ICON.id])
      if (id !== undefined) mirvane.forces.clearForce(id);
    // Each step hands next on to onShowForce instead of calling it, so the force that is being
    // shown decides when the following bar has its turn.
    meta.displayIfFree({
      focus: 'Forces',
      control: [...meta.onControlsListeners.keys()],
      actions: [
        (next) => counter?.onShowForce(next),
        (next) => toolbar.visible[0]?.onShowForce(UNITS_SHOP_ICON, next),
        (next) => sideBar.icons[0]?.onShowForce(QUEST_ICON, next),
      ],
    });
  }

  private refresh(): void {
    mirvane.toolbar.resetItemsState();
    mirvane.toolbar.updateItems();
    mirvane.sideBar.refreshAllIcons();
  }

  private fly(from: Node): void {
    for (const [index, { type, give }] of rewards.entries()) {
      const star = this.scene.addChild(new Sprite(frame('menubar', 'coin_png')), 5);
      // Centres six stars on the buttons, 60 apart: index 0 lands at -150, index 5 at +150. With
      // another number of rewards, 2.5 has to become half of the last index.
      star.setPosition(from.x + (index - 2.5) * 60, from.y);
      star.runAction(animateCollect(star, type, { scale: 0.6 }));
      // The amount changes and the star goes in the same callback, 1.4 seconds after the start, so
      // the bars do not count a reward whose star has only just set off.
      this.scheduleOnce(() => {
        give();
        star.removeFromParent();
      }, 1.4);
    }
  }
}

/** A small board with all buttons that there are; those in the middle change what the player has reached. */
export const section: GallerySection = {
  name: 'around-the-board',
  build() {
    installSceneBars();
    const { gameModes, meta, scenes, flags } = mirvane;
    flags.noTransitionAnimation = true;
    // The islanders would talk about the board first.
    gameModes.skipQuests = true;
    const level = demonstrate(content);
    meta.displayIfFree({
      focus: 'gallery',
      // Passes done on to replaceScene rather than calling it here, which leaves the end of this
      // action to the scene change.
      action: (done) => scenes.replaceScene(new FramedScene({ level }), done),
    });
  },
};
