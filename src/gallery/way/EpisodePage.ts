/*
 * Builds one page of the level map. The constructor creates the level views and places the page in
 * the row of pages; build then adds them with a title, or with a sign if the episode is still to
 * come. The two animations report their end through the callback they are given.
 */
import { styles } from '../../boot/base/styles.ts';
import { call, moveBy, scaleTo, sequence } from '../../engine/actions/index.ts';
import type { Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import type { EpisodeOnMap } from '../../framework/core/mainObject.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { LevelView } from '../../levelgames/way/LevelView.ts';
import type { Episode } from '../../levels/Episode.ts';
import { CurrentEpisodeLabel } from '../../levels/views/CurrentEpisodeLabel.ts';

const HOP = 40;

/** An episode on the map: its levels, and its name above them. */
export class EpisodePage extends Node implements EpisodeOnMap {
  private readonly levels: LevelView[];

  constructor(
    readonly pageNo: number,
    private readonly episode: Episode,
    size: Size,
  ) {
    super();
    this.setContentSize(size);
    // Pages lie side by side: with a width of 1000, page 2 begins at x = 2000.
    this.setPosition(pageNo * size.width, 0);
    this.levels = episode.levels.map((level) => {
      // Only an episode's last level carries a reward.
      const reward = level.isLastLevelOnEpisode() ? { gold: 5 } : undefined;
      return LevelView.create(level, { episode }, reward);
    });
  }

  override build(): void {
    for (const level of this.levels) this.addChild(level, 1);
    if (this.isComingSoon()) {
      const sign = this.addChild(
        generateOnlyText('LevelStartWindow.ComingSoonTitle', styles.FONTS.WINDOW_TEXT),
      );
      sign.setPosition(this.width / 2, this.height * 0.6);
      return;
    }
    const label = this.addChild(CurrentEpisodeLabel.create(this.episode));
    label.setPosition(this.width / 2, this.height * 0.86);
    label.addLevelsLabel();
  }

  isComingSoon(): boolean {
    return this.episode.isComingSoon();
  }

  /** The stones hop, one after the other. */
  animatePass(done: () => void): void {
    // The first move goes nowhere and serves as a delay. Level 0 has landed after 0.4 seconds,
    // level 14 after 1.1.
    for (const [index, level] of this.levels.entries())
      level.runAction(
        sequence(moveBy(0.1 + index * 0.05, 0, 0), moveBy(0.15, 0, HOP), moveBy(0.15, 0, -HOP)),
      );
    // A timer of its own, not tied to the hops. With more than 17 levels it would fire before the
    // last one has landed.
    this.scheduleOnce(done, 1.2);
  }

  animateOpen(done: () => void): void {
    this.setScale(0.9);
    this.runAction(sequence(scaleTo(0.4, 1), call(done)));
  }
}
