/*
 * Builds the box that explains one job: its unit's name, the resources it takes, its duration and,
 * if locked with a text, the reason. The panel asks first whether the action has anything to tell
 * and only then creates the box. The column of parts is laid out first, and the box takes its size
 * from it. Hovering over the box goes back to the panel, which alone decides when the box
 * disappears.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { applyHover } from '../../engine/listeners.ts';
import { NineSlice } from '../../engine/NineSlice.ts';
import type { Node } from '../../engine/Node.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { ALIGN_END, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, getScale9Rect, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText, generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { CountDownView, standingAt } from '../../framework/ui/views/CountDownView.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import { gameOf } from '../components/gameOf.ts';
import type { UnitAction } from '../components/UnitInfo.ts';
import type { ResourceView } from './ResourceView.ts';

const BACKGROUND = frame('merge', 'background');

/** What a job takes and how long, or why it cannot be done yet. */
export class ResourceDetails extends NineSlice {
  constructor(
    readonly action: UnitAction,
    private readonly panel: ResourceView,
  ) {
    super(BACKGROUND, getScale9Rect(BACKGROUND));
  }

  /** Whether there is anything to tell. */
  static IsAvailable({ resources, duration, locked }: UnitAction): boolean {
    // The name of a unit alone is not enough for a box. A job locked without a text does not count
    // either, as there is no reason to print.
    return resources !== undefined || duration !== undefined || typeof locked === 'string';
  }

  override build(): void {
    const { margin, padding } = styles.ResourceDetails;
    const { unit, resources, duration, locked } = this.action;
    // Parts that do not apply arrive in the list as undefined or false. The duration is compared
    // with undefined, so that a duration of 0 still gets its timer.
    const column = Layout.create(
      [
        unit && this.createTitle(mirvane.unitsLibrary.getUnitName(unit)),
        resources && this.createResources(resources),
        duration !== undefined && createTimer(duration),
        typeof locked === 'string' && this.createTitle(locked),
      ],
      { direction: VERTICAL, margin, padding, x: 0 },
    );
    // The size must be set before the column is placed, because the middle is worked out from it.
    this.setContentSize(column.width, column.height);
    // Anchored at the middle of its lower edge, the box grows upwards from the point the panel
    // gives it, however many rows it has.
    this.setAnchorPoint(0.5, 0);
    this.addChild(column).setPosition(this.width / 2, this.height / 2);
    // Reaching the box cancels the removal that began when the pointer left the icon; leaving the
    // box starts it again.
    this.onMouseOver = () => this.panel.extendDetails();
    this.onMouseOut = () => this.panel.hideDetails(this);
    applyHover(this, { ignoreScale: true });
  }

  private createTitle(text: string): Node {
    const title = generateOnlyText(text, styles.FONTS.RESOURCEVIEW_TEXT);
    title.fitTo(styles.ResourceDetails.width);
    return title;
  }

  private createResources(resources: Readonly<Record<string, number>>): Node {
    const rows = Object.entries(resources).map(([code, amount]) => this.createRow(code, amount));
    return Layout.create(rows, { direction: VERTICAL, x: 0, align: ALIGN_END });
  }

  private createRow(code: string, needed: number): Node {
    const { width, height, picture, text: place } = styles.ResourceDetails.row;
    // The stock is read once, when the row is built, so an open box does not follow later changes.
    const stored = gameOf(this.panel.unit).harvested.get(code);
    const row = createScale9Sprite(frame('progress_bar', 'bg_green'), Scale9Rect.TwoPixelX);
    row.setContentSize(width, height);
    const text = generateTTFText(`${stored}/${needed}`, styles.FONTS.RESOURCEVIEW_ITEM_TEXT);
    // Red marks a shortage only: 3/5 is red, while 5/5 keeps the colour of the font.
    if (stored < needed) text.color = styles.COLORS.COLOR_RED;
    text.fitTo(place.width);
    row.addChild(text).setPositionRound(place);
    const image = makeUnitImage({ code, stage: 0 }, { preferStatic: true });
    fitToBox(image, picture);
    row.addChild(image).setPositionRound(picture);
    return row;
  }
}

/**
 * Tells how long the job would take. Nothing is running yet, so the time stands still and its icon
 * is stopped.
 */
function createTimer(duration: number): Node {
  return CountDownView.create(standingAt(duration), {
    font: styles.FONTS.RESOURCEVIEW_TIMER_TEXT,
    icon: { json: json('timer', 'timer_json'), stopped: true },
  });
}
