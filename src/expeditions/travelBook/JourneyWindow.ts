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
import { Window } from '../../framework/ui/windows/Window.ts';
import type { Merge } from '../../merge/game/Merge.ts';
import { mirvane } from '../../mirvane.ts';

/** What a journey is for: how the player earns its prize, what he would bring home now, and how long it lasts. */
export class JourneyWindow extends Window {
  constructor(private readonly game: Merge) {
    super();
  }

  protected override onWindowLoaded(): void {
    this.game.page.updateState();
    super.onWindowLoaded({
      name: 'JourneyWindow',
      title: this.game.page.title,
      content: this.createContent(),
    });
  }

  private createContent(): Node {
    const { game } = this;
    const { margin, text } = styles.JourneyWindow;
    const goal = generateOnlyText('JourneyWindow.text', styles.FONTS.WINDOW_TEXT);
    goal.setHorizontalAlignment('center');
    goal.setWrapWidth(text.width);
    goal.evenLines();
    const now = getPrizeOf(findExplored(game));
    const most = findGreatestPrize(game);
    const timeLeft = mirvane.missionManager.findLocalExpedition()?.getTimeLeft() ?? 0;
    return Layout.create(
      [
        goal,
        now && now !== most && this.createPrize('JourneyWindow.now', now),
        most && this.createPrize('JourneyWindow.most', most),
        Timer.create(timeLeft),
      ],
      { direction: VERTICAL, margin, x: 0 },
    );
  }

  private createPrize(title: string, prize: RewardMap): Node {
    const { air, text, prizes } = styles.JourneyWindow;
    const label = generateOnlyText(title, styles.FONTS.GUIDEWINDOW_DESCRIPTION_TEXT);
    label.fitTo(text.width);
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
