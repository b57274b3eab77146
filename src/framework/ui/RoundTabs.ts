/*
 * Shows a button for each tab id and switches between the pages that the tabs generate. A click
 * goes through `setTab`, which changes the look of two buttons and the visible page, and then to
 * the owner's callback. Pages are made on first use and kept by id; placing them in the scene is
 * left to other code. `setTab` has no effect before `build`, which fills the map of tabs it looks
 * in.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { delay, scaleTo, sequence } from '../../engine/actions/index.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import type { TouchListener } from '../../engine/input/TouchListener.ts';
import { applyHover, onClick, removeHover } from '../../engine/listeners.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { HORIZONTAL } from './kit/constants.ts';
import { Layout } from './Layout.ts';

export interface RoundTab {
  id: string;
  icon: Picture;
  /** Makes the page when the tab is first selected. */
  generator(): Node;
}

interface Entry extends RoundTab {
  button: Sprite;
  picture: Sprite;
  /**
   * Replaced whenever the tab loses its selection, since selecting it removes the old one.
   */
  listener?: TouchListener;
}

/** The page that is open has the largest picture. */
const SELECTED = 1.25;

/** A short row of round tabs at the lower edge of a window. */
export class RoundTabs extends Layout {
  private readonly tabs = new Map<string, Entry>();
  private readonly contentByTab = new Map<string, Node>();
  /**
   * Stays undefined until the first `setTab`; `build` selects nothing.
   */
  private currentTab: string | undefined;

  constructor(
    private readonly list: readonly RoundTab[],
    private readonly onTabClick: (id: string) => void,
  ) {
    // Starts without items, as the buttons are made in `build`, which hands them to `setItems`.
    super([], { direction: HORIZONTAL, margin: styles.RoundTabs.margin });
  }

  override build(): void {
    // A repeated id keeps its first place but takes the last tab's data. Ids that are whole
    // numbers come first in rising order: "b", "10", "2" become "2", "10", "b".
    const inOrder = Object.values(Object.fromEntries(this.list.map((tab) => [tab.id, tab])));
    for (const tab of inOrder) {
      const button = new Sprite(frame('tabs', 'round_tab_bg'));
      const picture = button.addChild(new Sprite(tab.icon));
      picture.setPosition(button.width / 2, button.height / 2);
      const entry: Entry = { ...tab, button, picture };
      this.tabs.set(tab.id, entry);
      this.listen(entry);
    }
    this.setItems([...this.tabs.values()].map(({ button }) => button));
    this.setPositionRound(styles.RoundTabs.position);
  }

  private listen(entry: Entry): void {
    applyHover(entry.button);
    entry.listener = onClick(entry.button, () => {
      // The switch comes first, so the callback already finds the new tab in `getCurrentTab`.
      this.setTab(entry.id);
      this.onTabClick(entry.id);
    });
  }

  getCurrentTab(): string | undefined {
    return this.currentTab;
  }

  /** The selected tab cannot be clicked. */
  setTab(id: string): void {
    const old = this.tabs.get(this.currentTab ?? '');
    const tab = this.tabs.get(id);
    // An unknown id leaves the present tab selected, and choosing the open tab again does not make
    // or show anything anew.
    if (!tab || tab === old) return;
    if (old) {
      old.button.setSpriteFrame(frame('tabs', 'round_tab_bg'));
      old.picture.setScale(1);
      // Gives back the hover and the click that were taken away when this tab was selected.
      this.listen(old);
      const page = this.contentByTab.get(old.id);
      if (page) page.visible = false;
    }
    this.currentTab = id;
    tab.button.setSpriteFrame(frame('tabs', 'round_tab_bg_selected'));
    tab.picture.setScale(SELECTED);
    tab.listener?.remove();
    removeHover(tab.button);
    // The generator runs just once for an id as long as it returns a page; later selections show
    // the same node.
    const page = this.contentByTab.get(id) ?? tab.generator();
    this.contentByTab.set(id, page);
    page.visible = true;
  }

  show(): void {
    for (const { button } of this.tabs.values()) {
      // Stops a `hide` that may still be running, which would otherwise shrink the buttons again.
      button.stopAllActions();
      button.setScale(0);
      button.runAction(sequence(delay(0.1), scaleTo(0.3, 1)));
    }
  }

  /**
   * Shrinks the buttons from whatever scale they have reached. The open page and the current tab
   * stay as they are.
   */
  hide(): void {
    for (const { button } of this.tabs.values()) {
      button.stopAllActions();
      button.runAction(sequence(delay(0.1), scaleTo(0.2, 0)));
    }
  }
}
