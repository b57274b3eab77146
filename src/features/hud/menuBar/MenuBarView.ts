import { styles } from '../../../boot/base/styles.ts';
import { Node } from '../../../engine/Node.ts';
import { ALIGN_START, HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { WINDOWS_ZORDER } from '../../../framework/ui/windows/zOrders.ts';
import { mirvane } from '../../../mirvane.ts';
import { risenWithWindow } from '../risenWithWindow.ts';
import { GameLevelMenuBarItem } from './GameLevelMenuBarItem.ts';
import { LimitedMenuBarItem } from './LimitedMenuBarItem.ts';
import type { MenuBarControl } from './MenuBarControl.ts';
import { MenuBarGameLevelView } from './MenuBarGameLevelView.ts';
import type { MenuBarItem } from './MenuBarItem.ts';
import { MenuBarItemView } from './MenuBarItemView.ts';
import { MenuBarWithTimeoutView } from './MenuBarWithTimeoutView.ts';

/** So many counters fit into one line of any window. */
const ONE_LINE = 3;

function createView(item: MenuBarItem): MenuBarControl {
  if (item instanceof GameLevelMenuBarItem) return MenuBarGameLevelView.create(item);
  if (item instanceof LimitedMenuBarItem) return MenuBarWithTimeoutView.create(item);
  return MenuBarItemView.create(item);
}

/** Plates that are too wide together give up some of their width. */
function createLine(views: readonly MenuBarControl[], room: number): Layout {
  const { margin, smallMargin, padding } = styles.MenuBar;
  const line = Layout.create(views, { direction: HORIZONTAL, margin, padding, y: 0 });
  if (line.width <= room) return line;
  const gained = (views.length - 1) * (margin - smallMargin);
  for (const view of views) view.updateToSmallSize((line.width - room - gained) / views.length);
  line.options.margin = smallMargin;
  return line.reshape();
}

/** The counters of a scene in a row that fits its room. */
export class MenuBarView extends Node {
  static readonly ZORDER = WINDOWS_ZORDER - 1;

  private views: readonly MenuBarControl[] = [];

  constructor(
    private readonly items: readonly MenuBarItem[],
    private readonly room: number,
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.renderGroup = true;
  }

  override build(): void {
    const { room } = this;
    const { lineMargin } = styles.MenuBar;
    this.views = this.items.map(createView);
    const lines = this.listLines().map((views) => createLine(views, room));
    // What an upper line has just gained floats over the lower one.
    const content = Layout.create(lines.reverse(), {
      direction: VERTICAL,
      reversed: true,
      margin: lineMargin,
      align: ALIGN_START,
      x: 0,
    });
    const scale = Math.min(1, room / content.width);
    content.setScale(scale);
    this.setContentSize(content.width * scale, content.height * scale);
    content.setPosition(this.width / 2, this.height / 2);
    this.addChild(content);
  }

  /** On a phone held upright one line would be too small to read. Clocks hang below the lower one. */
  private listLines(): (readonly MenuBarControl[])[] {
    const { views } = this;
    if (mirvane.wideMode.mode !== WideMode.VERTICAL || views.length <= ONE_LINE) return [views];
    const lower = views.filter(({ item }) => item.config.lowerLine);
    return [views.filter((view) => !lower.includes(view)), lower];
  }

  /** Takes its place in a scene. */
  show(scene: Node): this {
    scene.addChild(this, MenuBarView.ZORDER).setPositionRound(risenWithWindow(styles.MenuBar.position));
    for (const view of this.views) view.register();
    return this;
  }
}
