/*
 * Forms the common frame of windows about clans: it loads what they need, then builds a content
 * node with optional tabs and hangs a banner on the window. Subclasses list their loads, call
 * openPages() once the window is ready, and supply pages through createTabs() or addPage(). The
 * loads run in sequence, and the first failure closes the window and leads to the one about a
 * missing connection. Page sizes depend on whether tabs exist, so the tabs are stored before the
 * first page is made.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { type Padding, padding, type Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../../framework/ui/kit/texts.ts';
import { type TabPage, type TabRecord, Tabs } from '../../../framework/ui/Tabs.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { NoConnectionWindow } from '../../../framework/ui/windows/NoConnectionWindow.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import type { TitleText } from '../../../framework/ui/windows/WindowTitle.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Clan } from '../Clan.ts';
import { getEmblemFrame } from '../emblems.ts';

interface ClanWindowOptions {
  name: string;
  title: string | TitleText;
  /** Whose emblem hangs at its corner. */
  clan?: Clan;
  /** The banner bears its name, too. */
  isNamed?: boolean;
}

/** What has to be known before the window is shown. */
type Load = (onSuccess: () => void, onFailure: () => void) => void;

/** Pages about clans, below the banner of one. */
export abstract class BaseClanWindow extends Window {
  /** One after the other. */
  protected abstract readonly loads: readonly Load[];
  /**
   * Set by createContent(); addPage() puts its pages here and can't be called earlier.
   */
  private content!: Node;

  override listBundles(): readonly string[] {
    return ['clan'];
  }

  protected getLook() {
    return mirvane.wideMode.read(styles.BaseClanWindow);
  }

  // ---- loading

  override load(onSuccess: () => void, onFailure: (errors?: unknown) => void): void {
    // The loads wait until the base class has finished its own. onFailure covers the base class
    // alone; a failed load ends in giveUp() instead.
    super.load(() => this.loadNext(onSuccess), onFailure);
  }

  /**
   * Calls itself with the next index from the success callback. With two loads it runs index 0,
   * then 1, then finds nothing at 2 and reports success; an empty list succeeds at once. A load
   * that calls neither callback leaves the window waiting.
   */
  private loadNext(onSuccess: () => void, index = 0): void {
    const next = this.loads[index];
    if (next)
      next(
        () => this.loadNext(onSuccess, index + 1),
        () => this.giveUp(),
      );
    else onSuccess();
  }

  private giveUp(): void {
    // It may have left by itself, or with its scene.
    if (!this.parent) return;
    // The window is removed first, and then onMissed() asks for the connection window.
    this.deleteSelf();
    this.onMissed();
  }

  protected override onMissed(): void {
    super.onMissed();
    mirvane.meta.openAnytime('NoConnectionWindow', () => new NoConnectionWindow().open());
  }

  // ---- building

  protected openPages({ name, title, clan, isNamed }: ClanWindowOptions): void {
    super.onWindowLoaded({
      ...{ name, title, content: this.createContent(), noPadding: true },
      foreground: frame('windows', 'window_foreground_png'),
      contentPadding: this.getLook().outer,
    });
    // Follows super.onWindowLoaded(), because the banner is added to this.window, which has to
    // exist by then.
    this.createBanner(clan, isNamed);
  }

  /** None for windows of a single page. */
  protected createTabs(): Record<string, TabRecord> {
    return {};
  }

  protected createContent(): Node {
    const { width, height, tab, tabs: place } = this.getLook();
    this.content = new Node();
    this.content.setContentSize(width, height);
    this.content.setAnchorPoint(0.5, 0.5);
    const records = this.createTabs();
    // Without tabs the content stays empty here, and the subclass adds its single page by
    // addPage().
    if (Object.keys(records).length === 0) return this.content;
    // In the vertical mode the tabs lie side by side, otherwise one below the other.
    const direction = mirvane.wideMode.mode === WideMode.VERTICAL ? HORIZONTAL : VERTICAL;
    this.tabs = Tabs.create(records, { direction, ...tab });
    this.content.addChild(this.tabs, -1).setPositionRound(place);
    // Must come after this.tabs is assigned: opening the first tab can make its page, and
    // getPageSize() looks at this.tabs to choose the padding.
    this.tabs.activateTab(0);
    return this.content;
  }

  private getPageSize(): Size & { inner: Padding } {
    const { width, height, padding: spec, lonePage } = this.getLook();
    // A window without tabs passes lonePage along as well, so its page can have other margins.
    const inner = padding(spec, this.tabs ? undefined : lonePage);
    // In a content of 800 by 500, with 20 left and right, 10 above and 30 below, a page gets 760
    // by 460.
    return { width: width - inner.left - inner.right, height: height - inner.top - inner.bottom, inner };
  }

  protected addPage<Page extends TabPage>(create: (size: Size) => Page): Page {
    const { inner, ...size } = this.getPageSize();
    const page = create(size);
    this.content.addChild(page);
    // The middle of the padded area, not of the content. With the same numbers that is 20 + 380 =
    // 400 across and 30 + 230 = 260 up; uneven margins shift it.
    page.setPosition(inner.left + size.width / 2, inner.bottom + size.height / 2);
    return page;
  }

  /** A page that its tab makes, and the title that goes with it. */
  protected page(icon: string, title: string, create: (size: Size) => TabPage): TabRecord {
    return {
      icon,
      // The page is made when the generator is called, so its size is worked out then and not
      // while the records are listed.
      generator: () => this.addPage(create),
      updateTitle: () => this.setTitle(title),
    };
  }

  // ---- the banner

  private createBanner(clan?: Clan, isNamed?: boolean): void {
    const { banner: places } = this.getLook();
    const banner = new Sprite(frame('clan_banner', 'banner'));
    // Without a clan the banner still hangs there, with a picture that stands for no emblem.
    const emblem = new Sprite(clan ? getEmblemFrame(clan.emblem) : frame('clan_banner', 'no_emblem'));
    banner.addChild(emblem).setPositionRound(places.emblem);
    // Asking for a name isn't enough, as there has to be a clan to take it from. The plate is a
    // child of the banner, so it is scaled along with it below.
    if (clan && isNamed) banner.addChild(this.createNamePlate(clan.name), 1).setPositionRound(places.name);
    banner.setScale(places.scale);
    this.window!.addChild(banner, 3).setPositionRound(places);
  }

  private createNamePlate(text: string): Node {
    const { name: size } = this.getLook().banner;
    const plate = createScale9Sprite(frame('clan_banner', 'title'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(size.width, size.height);
    const label = __generateNotLocalizedText(text, styles.FONTS.CLAN_LIGHT_TEXT);
    // The padding is kept free on both sides: a plate 200 wide with a padding of 10 leaves 180 for
    // the name.
    fitToBox(label, { width: size.width - 2 * size.padding, height: size.height });
    plate.addChild(label).setPosition(plate.width / 2, plate.height / 2);
    return plate;
  }
}
