/*
 * Shows the displayed pages of the travel book as a row or column of cards inside a common window
 * frame. The cards are built once the window has loaded, and the finished content then goes to the
 * base class. Sizes and gaps come from the `TravelBookWindow` table, which has to be installed
 * before the window opens.
 */
import { styles } from '../../boot/base/styles.ts';
import { Node } from '../../engine/Node.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { ExpeditionPageView } from './ExpeditionPageView.ts';

/** The worlds that the player can travel to, each on a card. */
export class TravelBookWindow extends Window {
  private readonly content = new Node();

  override listBundles(): readonly string[] {
    return ['travel_book'];
  }

  protected override onWindowLoaded(): void {
    this.content.setAnchorPoint(0.5, 0.5);
    // The cards go in first, so that the content already has its size when the base class receives
    // it.
    this.arrange();
    super.onWindowLoaded({
      name: 'TravelBookWindow',
      title: 'TravelBookWindow.Title',
      content: this.content,
      styles: mirvane.wideMode.read(styles.TravelBookWindow).Window,
    });
  }

  /** Side by side; on an upright phone one below the other. */
  private arrange(): void {
    const { content } = this;
    const { margin, padding } = mirvane.wideMode.read(styles.TravelBookWindow);
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    const cards = mirvane.travelBook.listDisplayedPages().map((page) => ExpeditionPageView.create(page));
    const row = Layout.create(cards, {
      direction: isUpright ? VERTICAL : HORIZONTAL,
      ...{ margin, padding, x: 0, y: 0 },
    });
    // Clearing first keeps a repeated call from stacking a second row over the old one.
    content.removeAllChildren();
    content.setContentSize(row.getContentSize());
    // Half the row's size is the middle of the content, as both are equally large: a row of 800 by
    // 600 goes to 400, 300.
    content.addChild(row).setPosition(row.width / 2, row.height / 2);
  }

  override onClose(): void {
    // The choice lasts no longer than the window; the next opening starts without it.
    mirvane.travelBook.chosenForForce = undefined;
  }
}
