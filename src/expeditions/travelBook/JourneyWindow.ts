/*
 * Shows the goal of a journey, its prizes and the time that is left. The prizes are worked out
 * from the game when the window loads, and the layout follows the screen: plates stand one above
 * the other when it is upright and side by side otherwise.
 */
import { styles } from '../../boot/base/styles.ts';
import type { Node } from '../../engine/Node.ts';
import { findExplored, findGreatestPrize, getPrizeOf } from '../../features/missions/logics/journeyPrizes.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { RewardsListComponent } from '../../framework/rewards/RewardsListComponent.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { onPlate } from '../../framework/ui/kit/plates.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Timer } from '../../framework/ui/views/Timer.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import type { Merge } from '../../merge/game/Merge.ts';
import { mirvane } from '../../mirvane.ts';

/** What a journey is for: how the player earns its prize, what he would bring home now, and how long it lasts. */
export class JourneyWindow extends Window {
  /**
   * Takes just the page and the fogs, so a caller need not have a whole Merge at hand.
   */
  constructor(private readonly game: Pick<Merge, 'page' | 'fogs'>) {
    super();
  }

  protected override onWindowLoaded(): void {
    // Must come first: the page's title is empty until its state has been worked out, and the
    // window reads it below.
    this.game.page.updateState();
    super.onWindowLoaded({
      name: 'JourneyWindow',
      title: this.game.page.title,
      content: this.createContent(),
    });
  }

  private createContent(): Node {
    const { game } = this;
    const { margin, text } = mirvane.wideMode.read(styles.JourneyWindow);
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    const goal = generateOnlyText('JourneyWindow.text', styles.FONTS.WINDOW_TEXT);
    goal.setHorizontalAlignment('center');
    goal.setWrapWidth(text.width);
    // Evens out the lines made by the wrap width, so it has to follow it.
    goal.evenLines();
    // The two prizes are compared by reference: if both are the same map, just the plate for the
    // most is made. A missing prize gets no plate.
    const now = getPrizeOf(findExplored(game));
    const most = findGreatestPrize(game);
    const prizes = Layout.create(
      [
        now && now !== most && this.createPrize('JourneyWindow.now', now),
        most && this.createPrize('JourneyWindow.most', most),
      ],
      isUpright ? { direction: VERTICAL, margin, x: 0 } : { direction: HORIZONTAL, margin, y: 0 },
    );
    const timer = Timer.create(game.page.getTimeLeft());
    return Layout.create([goal, prizes, timer], { direction: VERTICAL, margin, x: 0 });
  }

  private createPrize(title: string, prize: RewardMap): Node {
    const { air, prizes } = styles.JourneyWindow;
    const label = generateOnlyText(title, styles.FONTS.GUIDEWINDOW_DESCRIPTION_TEXT);
    // The title shrinks to the width of the prizes, so a long translation does not widen the
    // plate.
    label.fitTo(prizes.width);
    const list = RewardsListComponent.create(prize, {
      font: styles.FONTS.GUIDEWINDOW_DESCRIPTION_TEXT,
      iconDimensions: prizes.icon,
      textDirection: HORIZONTAL,
      margin: { x: prizes.margin },
      noShowControls: true,
    });
    return onPlate(Layout.create([label, list], { direction: VERTICAL, margin: prizes.margin, x: 0 }), air);
  }
}
