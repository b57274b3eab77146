import { styles } from '../../boot/base/styles.ts';
import { composed } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { createSprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { Episode } from '../Episode.ts';

/** Games with levels name their episodes. */
const title = composed([0, 1, 2] as readonly number[], (episodeNo) => `StartEpisodeWindow.Title${episodeNo}`);

/** Names the episode that is played, on a plate. */
export class CurrentEpisodeLabel extends Node {
  bgAnimation: Spine | undefined;

  constructor(private readonly episode: Episode) {
    super();
  }

  override build(): void {
    const { background, islandText } = styles.CurrentEpisodeLabel!;
    const bg = this.createBg();
    this.setContentSize(bg.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(bg);
    const text = this.addChild(generateOnlyText(title(Number(this.episode.episodeNo)), islandText.font));
    text.fitTo(background.width + islandText.padding);
    text.setPositionRound(islandText);
  }

  private createBg(): Node {
    const { background } = styles.CurrentEpisodeLabel!;
    const { width, height } = background;
    const bg =
      'json' in background ? new Node() : createSprite({ ...background, scale9: Scale9Rect.TwoPixelXY });
    if ('json' in background) {
      bg.setContentSize(width, height);
      bg.setAnchorPoint(0.5, 0.5);
      this.bgAnimation = new Spine(background.json);
      this.bgAnimation.setAnimation(0, 'idle');
      bg.addChild(this.bgAnimation).setPosition(width / 2, height / 2);
    }
    bg.setPosition(width / 2, height / 2);
    return bg;
  }

  /** How many of its levels are passed. */
  addLevelsLabel(): void {
    const { levelsText } = styles.CurrentEpisodeLabel!;
    if (!levelsText) return;
    const { levels } = this.episode;
    const passed = levels.filter((level) => level.isPassedLevel()).length;
    const label = __generateNotLocalizedText(`${passed}/${levels.length}`, levelsText.font);
    this.addChild(label).setPositionRound(levelsText);
  }
}
