/*
 * Draws the upper part of a stage in the collection: its picture and name on a stretched
 * background, and a prize in place of the picture while a reward waits. Picture and title are made
 * once in build, which has to run before updateStatus because that method writes to both. Later
 * changes touch only their opacity and visibility and whether the prize exists.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { NineSlice } from '../../engine/NineSlice.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { splitHalfByWord } from '../../engine/util/splitHalfByWord.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { getScale9Rect, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { fitLines } from '../../framework/ui/text/fitLines.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { LibraryUnit } from './libraryTabs.ts';
import { getIconStyles } from './styles.ts';

const background = (isLandmark: boolean) =>
  isLandmark ? frame('landmarks', 'icon_background_light') : frame('merge', 'icon_background_light');

/** A stage's picture and its name. */
export class UnitLibraryIconBg extends NineSlice {
  private icon!: Node;
  private title!: Node;
  /** Covers the picture for as long as the player can collect it. */
  private prize: Node | undefined;

  constructor(private readonly unit: LibraryUnit) {
    // Worked out ahead of super, which needs the frame twice: as the picture and for the rectangle
    // that stretches. It reads the parameter because this cannot be used yet.
    const picture = background(mirvane.families.get(unit.code)?.type === 'landmark');
    super(picture, getScale9Rect(picture, Scale9Rect.TwoPixelXY));
  }

  override build(): void {
    const { width, height } = getIconStyles();
    this.setContentSize(width, height);
    this.icon = this.createIcon();
    this.title = this.createTitle();
  }

  private createIcon(): Node {
    const { picture, unknown } = getIconStyles();
    const { unit } = this;
    const icon = makeUnitImage(unit, { preferStatic: true, useLibraryAnchors: true });
    fitToBox(icon, picture);
    // An unknown stage takes its position from a style of its own, though its size was fitted to
    // the same box as the others.
    this.addChild(icon).setPositionRound(unit.unknown ? unknown : picture);
    return icon;
  }

  private createTitle(): Node {
    const { title } = getIconStyles();
    const name = splitHalfByWord(mirvane.unitsLibrary.getUnitName(this.unit)).join('\n');
    const text = __generateNotLocalizedText(name, styles.FONTS.LIBRARY_UNIT_TEXT);
    fitLines(text, title);
    this.addChild(text).setPositionRound(title);
    return text;
  }

  updateStatus(isOpened: boolean, isFresh: boolean): void {
    const opacity = isOpened ? 255 : getIconStyles().closed.opacity;
    // Closed stages are dimmed, picture and title alike. For an unknown one only the title is
    // dimmed and the picture stays at 255.
    this.icon.opacity = this.unit.unknown ? 255 : opacity;
    this.title.opacity = opacity;
    // The picture is hidden and not removed, so it is there again as soon as the reward is
    // collected.
    this.icon.visible = !isFresh;
    // An existing prize is kept, so a second call with the same status does not stack another on
    // top.
    if (isFresh) this.prize ??= this.createPrize();
    else {
      this.prize?.removeFromParent();
      this.prize = undefined;
    }
  }

  private createPrize(): Node {
    const { picture, prize } = getIconStyles();
    const sprite = this.addChild(new Sprite(frame('prize', 'prize_png')));
    sprite.setScale(prize.scale);
    sprite.setPositionRound(picture);
    return sprite;
  }
}
