/*
 * Draws a quest as a background with a picture and a plate that says how far it is, and follows
 * the quest's events to stay up to date. The background is made first, because its size becomes
 * the icon's, and picture and plate are measured by that. Both hang on `front`, which
 * `createLayers` can move from the icon to its row, so that they lie above neighbouring
 * backgrounds. From then on they inherit nothing from the icon, and `update` copies its scale and
 * feedback in each frame.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import type { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import { listClick } from '../../framework/ui/scroll/listClick.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { Quest } from './Quest.ts';

const sheet = {
  background: frame('questswindow', 'quest_icon_bg'),
  backgroundSelected: frame('questswindow', 'quest_icon_bg_selected'),
  title: frame('questswindow', 'icon_title'),
  titleSelected: frame('questswindow', 'icon_title_selected'),
};
const button = { background: frame('sidebar', 'icon_bg'), title: frame('sidebar', 'icon_text_bg') };

/** How an icon looks: in the window of quests, there in the row, and like the button at the side of the screen. */
export const Images = {
  default: { backgroundScale: 1, ...sheet },
  small: { backgroundScale: 0.85, ...sheet },
  sidebar: {
    backgroundScale: 1.3,
    ...button,
    backgroundSelected: button.background,
    titleSelected: button.title,
  },
};

export interface QuestIconOptions {
  images?: keyof typeof Images;
  selected?: boolean;
  /** Whether it says how far the quest is: yes, unless this is false. */
  progress?: boolean;
  /** The player chooses it with a tap. */
  clickable?: boolean;
}

/** Of the icon's sides. */
const PICTURE_PART = 0.7;
/**
 * Of the plate's width, not of the icon's: on a plate of 80 the text has 72.
 */
const TEXT_PART = 0.9;
const SELECTED_SCALE = 1.1;

/** A quest as a picture, with how far it is. */
export class QuestIcon extends Node {
  /** Picture and plate. They may stand on another node, above the backgrounds of neighbours. */
  private readonly front = new Node();
  private background!: NineSlice;
  /**
   * Stays undefined when the options turn progress off, so whatever touches the plate has to ask
   * for it first.
   */
  private plate: NineSlice | undefined;
  private text: ReturnType<typeof generateTTFText> | undefined;

  constructor(
    readonly quest: Quest,
    private readonly options: QuestIconOptions = {},
  ) {
    super();
  }

  static getIconImage(quest: Quest): Node | undefined {
    const icon = quest.getIcon();
    if (!icon) return undefined;
    return typeof icon === 'string'
      ? new Sprite(icon)
      : makeUnitImage(icon, { preferStatic: true, alignAnchorX: true });
  }

  override build(): void {
    const { quest, options, front } = this;
    const { backgroundScale, background } = this.images;
    this.background = createScale9Sprite(background, Scale9Rect.TwoPixelXY);
    this.background.setScale(backgroundScale);
    const { width, height } = this.background;
    // The background's own width does not contain its scale, so it is multiplied here: 100 at 0.85
    // makes an icon of 85.
    this.setContentSize(width * backgroundScale, height * backgroundScale);
    this.setAnchorPoint(0.5, 0.5);
    const middle = { x: this.width / 2, y: this.height / 2 };
    this.addChild(this.background).setPosition(middle);
    // With the icon's size, anchor and middle, `front` has the same coordinates as the icon and
    // grows around the same point. The positions from the styles thus hold in it unchanged.
    front.setContentSize(this.getContentSize());
    front.setAnchorPoint(0.5, 0.5);
    this.addChild(front, 1).setPosition(middle);
    this.addPicture();
    if (options.progress !== false) this.createProgress();
    // Comes after `createProgress`, since the plate also changes its frame with the selection.
    this.showSelection(options.selected ?? false);
    // For a clickable icon the quest's own `selected` replaces the option that was applied a line
    // before.
    if (options.clickable) this.followSelection();
    quest.on('updateProgress', () => this.updateProgress(), this);
  }

  private get images() {
    return Images[this.options.images ?? 'default'];
  }

  private addPicture(): void {
    const { width, height, front } = this;
    const picture = QuestIcon.getIconImage(this.quest);
    // A quest may have no picture; background and plate are shown all the same.
    if (!picture) return;
    const { maxScale } = styles.QuestIcon.icon;
    fitToBox(picture, { width: PICTURE_PART * width, height: PICTURE_PART * height, maxScale });
    front.addChild(picture).setPositionRound(styles.QuestIcon.icon);
  }

  createProgress(): void {
    const { progress } = styles.QuestIcon;
    this.plate = createScale9Sprite(this.images.title, Scale9Rect.TwoPixelXY);
    this.plate.setContentSize(progress.width, progress.height);
    this.front.addChild(this.plate, 1).setPositionRound(progress);
    this.updateProgress();
  }

  updateProgress(): void {
    // The text is made anew for each count, so the old one has to go first, or the numbers would
    // lie on top of each other.
    const { plate, quest } = this;
    if (!plate) return;
    this.text?.removeFromParent();
    this.text = generateTTFText(`${quest.progress}/${quest.goal}`, styles.FONTS.QUEST_PROGRESS_TEXT);
    this.text.fitTo(TEXT_PART * plate.width);
    plate.addChild(this.text).setPositionRound(styles.QuestIcon.progress.text);
  }

  // ---- the player follows one of them

  private followSelection(): void {
    const { quest } = this;
    // The events tell only of later changes; what is already selected has to be shown at once.
    this.updateSelection();
    quest.on('select', () => this.updateSelection(), this);
    quest.on('unselect', () => this.updateSelection(), this);
    applyHover(this);
    const choose = () => {
      mirvane.audio.playSound(url('main', 'click_effect'));
      quest.onClick();
    };
    onClick(this, choose, listClick);
  }

  private updateSelection(): void {
    const { selected } = this.quest;
    // A selected icon rests at 1.1 of its size. Both scales are set together, so that they agree
    // on the size at rest.
    this.baseScale = selected ? SELECTED_SCALE : 1;
    this.setScale(this.baseScale);
    this.showSelection(selected);
  }

  private showSelection(selected: boolean): void {
    const { background, backgroundSelected, title, titleSelected } = this.images;
    // In the `sidebar` images both frames are the same, so selection changes nothing there.
    this.background.setSpriteFrame(selected ? backgroundSelected : background);
    this.plate?.setSpriteFrame(selected ? titleSelected : title);
  }

  /** Picture and plate stand on the row from now on, and follow the icon as it grows. */
  createLayers(row: Node): void {
    // The icon needs its final place before this call: later only scale and feedback are carried
    // over, not the position.
    this.front.replaceParentSamePlace(row);
    this.front.zOrder = 1;
    // Without it `update` would not run in each frame, and `front` would keep the size that it had
    // when it moved.
    this.scheduleUpdate();
  }

  override update(seconds: number): void {
    super.update(seconds);
    this.front.setScale(this.scaleX, this.scaleY);
    this.front.feedback = this.feedback;
  }
}
