/*
 * Draws one choice of the landmark window: a name, a picture and a checkmark on a stretched
 * background. The constructor sets only the background, build creates the children, and
 * setSelected then switches between the two looks. The owner calls setSelected again whenever the
 * choice changes, so it has to set every property that differs, in both directions.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { NineSlice } from '../../engine/NineSlice.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { getScale9Rect, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { fitLines } from '../../framework/ui/text/fitLines.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

const PLAIN = frame('landmarkwindow', 'background');
const SELECTED = frame('landmarkwindow', 'background_selected');

/** A landmark that the player can choose. */
export class LandmarkItem extends NineSlice {
  /**
   * Both nodes are assigned in build. Calling setSelected earlier would fail on undefined.
   */
  private icon!: Node;
  private checkmark!: Node;

  constructor(private readonly landmark: UnitReference) {
    // The slices are measured on PLAIN, and setSelected gives no others when it swaps frames, so
    // both pictures need matching borders.
    super(PLAIN, getScale9Rect(PLAIN, Scale9Rect.TwoPixelXY));
  }

  override build(): void {
    const { width, height, title, picture, checkmark } = styles.LandmarkItem;
    const { landmark } = this;
    this.setContentSize(width, height);
    const name = mirvane.unitsLibrary.getUnitName(landmark);
    const text = __generateNotLocalizedText(name, styles.FONTS.WINDOW_TEXT);
    fitLines(text, title);
    this.addChild(text).setPositionRound(title);
    this.icon = makeUnitImage(landmark, { preferStatic: true });
    fitToBox(this.icon, picture);
    this.addChild(this.icon).setPositionRound(picture);
    this.checkmark = this.addChild(new Sprite(frame('landmarkwindow', 'checkmark')), 1);
    this.checkmark.setPositionRound(checkmark);
    // Has to come last, because it touches the icon and the checkmark.
    this.setSelected(false);
  }

  /** It stands in the place of which the window speaks. */
  setSelected(isSelected: boolean): void {
    const { unselected, selected } = styles.LandmarkItem;
    this.setSpriteFrame(isSelected ? SELECTED : PLAIN);
    // Both scales are set so that they agree. At 1.06 an item 250 wide is drawn 265 wide, while
    // its place in the grid is still computed for 250.
    this.baseScale = isSelected ? selected.scale : 1;
    this.setScale(this.baseScale);
    this.icon.opacity = isSelected ? 255 : unselected.opacity;
    this.checkmark.visible = isSelected;
  }
}
