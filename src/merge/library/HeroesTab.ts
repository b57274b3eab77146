/*
 * Shows a horizontal strip of hero places together with the details of the selected one. The strip
 * is built once from the list of places, where a hero the player does not know has no code.
 * Opening the tab picks an icon, scrolls to it and selects it; a tap and the choice setter reach
 * the same selection step, which moves the highlight and replaces the details together. The node
 * has to be built before the tab is opened, since the icons and the scroll view are made there.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import type { Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { DIR_HORIZONTAL, ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import type { TabPage } from '../../framework/ui/Tabs.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { HeroDetailsLayout } from './HeroDetailsLayout.ts';
import { HeroIcon } from './HeroIcon.ts';

/** Places after the last hero: there is always somebody to look forward to. */
const UNKNOWN_HEROES = 3;
const TYPE = 'hero';
/** Of the strip, on both sides together. */
const EDGE = 20;
const BOX = { left: 0.96, right: 0.96 };

/** All heroes in a row, and the things of the selected one. */
export class HeroesTab extends Node implements TabPage {
  readonly keeps = 'page';
  private icons: readonly HeroIcon[] = [];
  private scroll!: ScrollView;
  private selected: HeroIcon | undefined;
  private details: HeroDetailsLayout | undefined;

  constructor(private readonly size: Size) {
    super();
  }

  override build(): void {
    this.setContentSize(this.size.width, this.size.height);
    this.setAnchorPoint(0.5, 0.5);
    this.icons = listHeroPlaces().map((code) => {
      // The callback names the constant that is still being set, which works because it runs on a
      // tap, after create has returned. The written type is needed for the same reason: it cannot
      // be inferred from an expression that refers to itself.
      const icon: HeroIcon = HeroIcon.create(code, () => {
        mirvane.audio.playSound(url('main', 'click_effect'));
        this.selectHero(icon);
      });
      return icon;
    });
    const { strip, margin } = styles.HeroesTab;
    const row = Layout.create(this.icons, { direction: HORIZONTAL, margin, y: 0 });
    this.scroll = ScrollView.create(row, { direction: DIR_HORIZONTAL, scrollBarEnabled: false });
    this.scroll.setContentSize(this.width - EDGE, strip.height);
    this.scroll.scrollToDefault();
    this.addChild(this.scroll).setPositionRound(strip);
  }

  private selectHero(icon: HeroIcon, searchUnit?: UnitReference): void {
    // Choosing the same icon again keeps the details that are shown instead of building them anew.
    if (icon === this.selected) return;
    this.selected?.select(false);
    this.selected = icon;
    icon.select(true);
    this.details?.removeFromParent();
    this.details = HeroDetailsLayout.create(icon.code, this.width, searchUnit);
    this.addChild(this.details).setPositionRound(styles.HeroesTab.details);
  }

  /** The place of the hero in the row. */
  get choice(): number {
    // Gives -1 while nothing is selected.
    return this.icons.indexOf(this.selected!);
  }

  /**
   * The index has to lie within the row; the assertion does not check it.
   */
  set choice(index: number) {
    this.selectHero(this.icons[index]!);
  }

  onSelectTab(searchUnit?: UnitReference): void {
    const icon = this.findIcon(searchUnit);
    // The strip returns to its default position first, so that the distance to the icon is
    // measured from a known place and not from where the player left it.
    this.scroll.scrollToDefault();
    this.scroll.scrollBy(this.scroll.calcNodeDelta(icon, { visibleBox: BOX }));
    this.selectHero(icon, searchUnit);
  }

  /**
   * The order is the rule here: the unit that was asked for, then the first hero with something to
   * collect, then the one to collect next, then the first place. That last one exists even without
   * any hero families, because unknown places are added to the row. The checks against undefined
   * keep an unknown place from matching a search without a code.
   */
  private findIcon(searchUnit: UnitReference | undefined): HeroIcon {
    const { icons } = this;
    const { unitsLibrary } = mirvane;
    const current = unitsLibrary.getCurrentHero(TYPE);
    return (
      icons.find(({ code }) => code !== undefined && code === searchUnit?.code) ??
      unitsLibrary.findFreshUnit(icons) ??
      icons.find(({ code }) => code !== undefined && code === current) ??
      icons[0]!
    );
  }

  onUnSelectTab(): void {
    this.scroll.stopAutoScroll();
  }
}

/** The heroes whom the player knows, from themselves or from their things, between places of others. */
export function listHeroPlaces(): (string | undefined)[] {
  const { unitsLibrary } = mirvane;
  const current = unitsLibrary.getCurrentHero(TYPE);
  const isKnown = (code: string) =>
    code === current || unitsLibrary.isHeroAvailable(code) || unitsLibrary.hasOpened(code);
  // An unknown hero leaves undefined in his place instead of dropping out, so the order of the row
  // stays that of the families. Five families with two known ones give 5 + 3 = 8 places, two of
  // them with a code.
  const heroes = unitsLibrary.listCodesByType(TYPE).map((code) => (isKnown(code) ? code : undefined));
  return [...heroes, ...Array.from({ length: UNKNOWN_HEROES }, () => undefined)];
}
