/*
 * Builds the collection window out of tabs, each standing for a group of unit families. The
 * constructor gathers the family codes of the current page by tab, and the pictures to load, the
 * tabs, their pages and their attention marks are all derived from that map. Once loaded, the
 * window opens the tab that findTab picks and hands it the wanted stage. From opening on, a change
 * in a unit's status refreshes the marks.
 */
import { frame, url } from '../../boot/resources/links.ts';
import type { Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { type TabPage, Tabs } from '../../framework/ui/Tabs.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { findTab } from './findPlace.ts';
import { HeroesTab, listHeroPlaces } from './HeroesTab.ts';
import { getUnitsLibraryStyles } from './styles.ts';
import { UnitsLibrary } from './UnitsLibrary.ts';
import { UnitsTab } from './UnitsTab.ts';

/** By the tabs' numbers. */
const ICONS = [
  frame('windows', 'tab_icon_heroes'),
  frame('windows', 'tab_icon_resource'),
  frame('windows', 'tab_icon_fruit'),
  frame('windows', 'tab_icon_source'),
  frame('windows', 'tab_icon_chest'),
  frame('windows', 'tab_icon_valuable'),
  frame('windows', 'tab_icon_landmark'),
];
/**
 * Text, not a number, because the map of codes and the tabs are keyed by strings.
 */
const HEROES = '0';

/** At home each hero has a page of his own. */
const isOfHeroes = (id: string) => id === HEROES && mirvane.travelBook.getCurrentPage().isMain();

/** The collection: every family of the island with the stages that the player has seen. */
export class UnitsLibraryWindow extends Window {
  /** The families behind each tab that has some. */
  private readonly codes = new Map<string, readonly string[]>();
  /**
   * Parent of the tabs and of their pages. It has to exist before a tab is activated, since
   * createPage adds to it.
   */
  private content!: Node;

  /**
   * The stage to lead the player to; without it, fresh units decide where the window opens.
   */
  constructor(private readonly searchUnit?: UnitReference) {
    super();
    const page = mirvane.travelBook.getCurrentPage();
    // The index of an icon is the number of its tab. Tabs without families are left out, and the
    // rest keep ascending order, so findTab falls back to the lowest one present.
    ICONS.forEach((_, id) => {
      const codes = mirvane.unitsLibrary.listTabCodes(page, id);
      if (codes.length > 0) this.codes.set(String(id), codes);
    });
  }

  override listBundles(): readonly string[] {
    return ['unitslibrarywindow', 'landmarks'];
  }

  override listLatePictures(): readonly UnitReference[] {
    // The heroes' page shows heroes rather than the tab's codes, so their list is used there. Its
    // gaps become empty arrays, which flatMap drops.
    const codes = [...this.codes].flatMap(([id, codes]) =>
      isOfHeroes(id) ? listHeroPlaces().flatMap((code) => code ?? []) : codes,
    );
    // Stages marked as unknown are not shown as themselves, so their pictures are not asked for.
    return codes
      .flatMap((code) => UnitsLibrary.ListOpenedPlusOneWithUnknown(code))
      .filter(({ unknown }) => !unknown);
  }

  protected override onWindowLoaded(): void {
    // What is collected flies there.
    mirvane.meta.showControlsWhileFocused('MenuBarCoinsItem');
    super.onWindowLoaded({
      name: 'UnitsLibraryWindow',
      content: this.createContent(),
      noPadding: true,
      styles: {
        Background: { image: frame('unitslibrarywindow', 'window_background') },
        // Here the tabs stand in a row on the upper edge.
        ...(mirvane.wideMode.mode === WideMode.VERTICAL && {
          decors: { xmas_window_left_top: false, xmas_window_right_top: false },
        }),
      },
      foreground: frame('windows', 'window_foreground_png'),
      openSound: url('main', 'new_unit_window_effect'),
    });
  }

  private createContent(): Node {
    const { width, height, tabs: place } = getUnitsLibraryStyles();
    this.content = new Node();
    this.content.setContentSize(width, height);
    this.content.setAnchorPoint(0.5, 0.5);
    const tabs = this.createTabs();
    // Set before updateAttention, which reads the field.
    this.tabs = tabs;
    // The order of -1 puts the tabs behind the pages, which are added later with the default
    // order.
    this.content.addChild(tabs, -1).setPositionRound(place);
    const first = findTab(this.codes, this.searchUnit);
    tabs.activateTab(first, this.searchUnit);
    this.updateAttention();
    return this.content;
  }

  /**
   * The marks are already set once in createContent; this keeps them current as rewards are
   * collected.
   */
  protected override onOpened(): void {
    mirvane.eventBus.on('unitStatusChanged', () => this.updateAttention(), this);
  }

  private createTabs(): Tabs {
    // A page is made by its generator, so the families of a tab need not be laid out before the
    // tab calls for them.
    const records = [...this.codes].map(([id, codes]) => [
      id,
      { icon: ICONS[Number(id)], generator: () => this.createPage(id, codes) },
    ]);
    const { width, height } = getUnitsLibraryStyles().tab;
    const direction = mirvane.wideMode.mode === WideMode.VERTICAL ? HORIZONTAL : VERTICAL;
    return Tabs.create(Object.fromEntries(records), { direction, width, height });
  }

  /**
   * With the wide style's own numbers a page gets 2000 - 2 * 60 = 1880 by 1100 - 2 * 25 = 1050,
   * centred in the content.
   */
  private createPage(id: string, codes: readonly string[]): TabPage {
    const { width, height, padding } = getUnitsLibraryStyles();
    const size: Size = { width: width - 2 * padding.x, height: height - 2 * padding.y };
    const page = isOfHeroes(id) ? HeroesTab.create(size) : UnitsTab.create(codes, size);
    this.content.addChild(page).setPosition(width / 2, height / 2);
    return page;
  }

  private updateAttention(): void {
    // Sets true or false for each tab, so a mark also goes out when the last fresh unit is
    // collected.
    for (const [id, codes] of this.codes)
      this.tabs!.setAttention(id, mirvane.unitsLibrary.hasAnyFresh(codes));
  }
}
