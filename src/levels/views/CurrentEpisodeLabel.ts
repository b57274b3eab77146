/*
 * Builds a plate with the title of an episode, its looks and places taken from
 * styles.CurrentEpisodeLabel. build() calls createContent(), which makes the background first,
 * because its size becomes that of the plate and of the whole node and limits the width of the
 * title. addLevelsLabel() is a separate step that adds to the plate, so it needs createContent()
 * to have run.
 */
import { styles } from '../../boot/base/styles.ts';
import { composed } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { middle } from '../../framework/ui/kit/places.ts';
import { createSprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateOnlyText } from '../../framework/ui/kit/texts.ts';
import type { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { Episode } from '../Episode.ts';

/** Games with levels name their episodes. */
const title = composed([0, 1, 2] as readonly number[], (episodeNo) => `StartEpisodeWindow.Title${episodeNo}`);

/** Names the episode that is played, on a plate in the middle of whatever it is added to. */
export class CurrentEpisodeLabel extends Node {
  /**
   * Set by createContent(), as are the next two; until then they are undefined in spite of their
   * types.
   */
  bg!: Node;
  /** The plate with the texts. */
  label!: Node;
  labelText!: LabelTTF;
  /**
   * Stays undefined when the style gives a plain picture.
   */
  bgAnimation: Spine | undefined;

  constructor(readonly episode: Episode) {
    super();
  }

  override build(): void {
    this.createContent();
    this.setAnchorPoint(0.5, 0.5);
    this.setPositionRound(middle(0, 0));
    this.zOrder = 1;
  }

  createContent(): void {
    this.bg = this.createBg();
    const { width, height } = this.bg;
    this.label = new Node();
    this.label.setContentSize(width, height);
    this.label.setAnchorPoint(0.5, 0.5);
    // The middle of the plate: for 300 by 80 that is (150, 40).
    this.label.addChild(this.bg).setPosition(width / 2, height / 2);
    this.addLabelText();
    this.setContentSize(width, height);
    this.addChild(this.label).setPositionRound(styles.CurrentEpisodeLabel!.label.alignment);
  }

  createBg(): Node {
    const { background } = styles.CurrentEpisodeLabel!;
    // The presence of the key decides, not its value. scale9 comes after the spread and so
    // overrides one from the style.
    if (!('json' in background)) return createSprite({ ...background, scale9: Scale9Rect.TwoPixelXY });
    // The wrapper takes its size from the style, so createContent() can measure it like a sprite.
    const bg = new Node();
    bg.setContentSize(background.width, background.height);
    bg.setAnchorPoint(0.5, 0.5);
    this.bgAnimation = new Spine(background.json);
    this.bgAnimation.setAnimation(0, 'idle');
    bg.addChild(this.bgAnimation).setPosition(bg.width / 2, bg.height / 2);
    return bg;
  }

  addLabelText(): void {
    const { font, padding, alignment } = styles.CurrentEpisodeLabel!.label.islandText;
    this.labelText = this.label.addChild(generateOnlyText(title(Number(this.episode.episodeNo)), font));
    // A negative padding leaves a margin: 300 with -20 gives 280.
    this.labelText.fitTo(this.bg.width + padding);
    this.labelText.setPositionRound(alignment);
  }

  /** How many of its levels are passed. */
  addLevelsLabel(): void {
    const { levelsText } = styles.CurrentEpisodeLabel!.label;
    if (!levelsText) return;
    const { levels } = this.episode;
    const passed = levels.filter((level) => level.isPassedLevel()).length;
    // Counted once, for example 3/10; a second call would add another label on top.
    const label = __generateNotLocalizedText(`${passed}/${levels.length}`, levelsText.font);
    this.label.addChild(label).setPositionRound(levelsText.alignment);
  }
}
