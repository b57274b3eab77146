import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { getSceneSize } from '../../framework/ui/kit/scene.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Tabs } from '../../framework/ui/Tabs.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import type { SpotlightWindow, UnitHighlighter } from '../../map2d/view/boardViews.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { UnitLocator } from '../advice/UnitLocator.ts';
import type { Customer } from '../components/Customer.ts';
import { SPAWN } from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { findGuideName, openGuide } from '../ui/guides/openGuide.ts';
import { CustomerPage } from './CustomerPage.ts';

/** Milliseconds until the board has brought the guest beside the window. */
const BOARD_MOVE = 1100;
/** How much of the screen stays free for him. */
const FREE = 0.45;

const listTabs = () =>
  mirvane.travelBook.pages
    .filter(({ board }) => board.guests?.hasButton)
    .flatMap(({ board }) => Object.keys(board.guests!.recipes).map((key) => key.replace(/_\d+$/, '')));
const tabIcon = composed(listTabs, (code) => frame('game_rapunzel', `customer_tab_${code}`));

/** What the guests of an expedition wish for. Who has got everything hands out his goods. */
export class CustomersWindow extends Window implements SpotlightWindow {
  highlighter?: UnitHighlighter;
  private readonly customers: readonly Customer[];
  private readonly pages = new Node();
  private guestTabs: Tabs | undefined;
  private shown: Customer | undefined;
  /** The player has agreed with him. */
  private partner: Customer | undefined;

  constructor(
    private readonly game: Merge,
    private readonly asked?: Customer,
  ) {
    super();
    this.customers = game.customers.listShown(asked);
  }

  /** What they wish for, and what they give for it. */
  override listLatePictures(): readonly UnitReference[] {
    return this.customers.flatMap(({ recipe }) =>
      recipe ? [...recipe.ingredients, ...recipe.getOrder()].map(({ unit }) => unit) : [],
    );
  }

  protected override onWindowLoaded(): void {
    const { width, height } = getSceneSize();
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    super.onWindowLoaded({
      name: 'CustomersWindow',
      title: 'CustomersWindow.Title',
      content: this.createContent(),
      contentPadding: isUpright ? { top: FREE * height } : { right: FREE * width },
      ...(this.game.page.board.guests?.hasButton && { help: () => this.explain() }),
      displayDelay: this.game.tutorial.isActive() ? 0 : BOARD_MOVE,
    });
    for (const customer of this.game.customers.listActive()) customer.hideWishes(true);
    const first = this.customers.find(({ recipe }) => recipe?.isReady()) ?? this.customers[0];
    // Before the window is seen, it stands on the board.
    this.releaseGuest();
    const wanted = this.shown ?? this.asked;
    const shown = wanted && this.customers.includes(wanted) ? wanted : first;
    if (this.guestTabs) this.guestTabs.activateTab(this.customers.indexOf(shown!));
    else if (shown) this.showCustomer(shown);
  }

  private createContent(): Node {
    const { width, height, margin, tabs } = styles.CustomersWindow;
    this.pages.setContentSize(width, height);
    if (this.customers.length < 2) return this.pages;
    const records = this.customers.map((customer, index) => [
      index,
      {
        icon: tabIcon(customer.unit.code),
        attention: customer.recipe?.isReady() ?? false,
        updateTitle: () => this.showCustomer(customer),
      },
    ]);
    const guestTabs = Tabs.create(Object.fromEntries(records), {
      ...tabs,
      direction: HORIZONTAL,
      keepIconColors: true,
    });
    for (const [index, customer] of this.customers.entries())
      customer.onUpdateAttention = guestTabs.createListener(() =>
        guestTabs.setAttention(index, customer.recipe?.isReady() ?? false),
      );
    this.guestTabs = guestTabs;
    return Layout.create([guestTabs, this.pages], { direction: VERTICAL, margin, x: 0 });
  }

  private explain(): void {
    const guide = findGuideName({ name: `${this.shown?.unit.code}_guide_window` });
    if (guide) openGuide(guide);
  }

  private showCustomer(customer: Customer): void {
    this.shown = customer;
    const { pages } = this;
    pages.removeAllChildren();
    pages
      .addChild(
        CustomerPage.create(
          customer,
          () => this.agree(customer),
          (unit) => this.find(unit),
        ),
      )
      .setPosition(pages.width / 2, pages.height / 2);
    customer.unit.game.map.moveUnitToRightAndHighlight(customer.unit, this);
  }

  /** The board goes where such units come from, and stays there. */
  private find(unit: UnitReference): void {
    // The guest and all bubbles come back, and make way for what is shown.
    this.releaseGuest();
    this.showWishes();
    const isFound = UnitLocator.find(this.game, SPAWN, unit, { useStageForCustomerSearch: true });
    if (isFound) this.shown = undefined;
    this.close();
  }

  private agree(customer: Customer): void {
    const { centerHint, map } = this.game;
    const left = customer.calcRequiredSpace() - map.countEmptySlots();
    if (left > 0) {
      centerHint.create({ text: 'Spawn.nospace', left });
      return;
    }
    this.partner = customer;
    this.close();
  }

  override onShow(): void {
    super.onShow();
    this.highlighter?.replaceParentSamePlace(this, { keepScale: true });
  }

  /** The window is over when everything has changed hands. */
  override beforeCloseAnimation(done: () => void): void {
    this.releaseGuest();
    this.game.customers.setSeen(this.customers);
    if (!this.partner) {
      done();
      return;
    }
    this.visible = false;
    // What flies is seen in full light.
    mirvane.windows.onHideShadow();
    this.partner.exchange(done);
  }

  /** He stands on the board again, no longer in the light above it. */
  private releaseGuest(): void {
    this.highlighter?.unhighlight();
    this.highlighter = undefined;
  }

  private showWishes(): void {
    for (const customer of this.game.customers.list) customer.hideWishes(false);
  }

  override onClose(): void {
    this.showWishes();
    // The board stands nearer than before, and the bars may cover his bubble.
    if (this.shown?.recipe) this.shown.isOutOfSight = true;
  }
}
