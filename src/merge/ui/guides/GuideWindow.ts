/*
 * Builds a window that explains something with a description, three captioned pages and two arrows
 * between them. The guide may make the pages itself through stagesContent(), using the window's
 * public helpers; otherwise they are three animations from its bundle. onWindowLoaded() creates
 * the content and keeps the pages, arrows and description in fields, and onShow() then lets them
 * appear one after another, so the content has to exist before the window is shown. The wide mode
 * decides the arrangement, the text sizes and the way the arrows point.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { backOut, call, delay, hide, scaleTo, sequence, show } from '../../../engine/actions/index.ts';
import type { Size } from '../../../engine/geometry.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { ALIGN_END, HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { onPlate } from '../../../framework/ui/kit/plates.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import type { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { GuideOptions } from '../../../units/families/names.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';

/** Where something stands on a page, from its middle. */
export interface GuidePlace extends Partial<Size> {
  x: number;
  y: number;
  /**
   * Together with a width or height this is the largest scale allowed; without them it is the
   * scale itself, 1 if left out.
   */
  scale?: number;
  rotation?: number;
  zOrder?: number;
}

/** A guide, and what its three pages show; without that they are the bundle's own animations. */
export interface Guide extends GuideOptions {
  /** Which it is about, where nobody has asked about one. */
  unit?: UnitReference;
  /**
   * Has to return three pages, since arrange() places exactly three and each has its own caption
   * and delay.
   */
  stagesContent?(window: GuideWindow, unit: UnitReference | undefined): Node[];
  getBundleName?(): string;
}

/** Seconds until each comes. */
const STAGE_DELAYS = [0.3, 0.5, 0.7];
const ARROW_DELAYS = [0, 0.2];
const GROW = 0.5;
const ARROW_ZORDER = 10;

/** Explains something in three pictures. A touch closes it. */
export class GuideWindow extends Window {
  readonly bundleName: string;
  private stages: Node[] = [];
  private arrows: Spine[] = [];
  private description!: LabelTTF;

  constructor(
    private readonly guide: Guide,
    private readonly unit?: UnitReference,
  ) {
    super();
    // A guide named `Portal` without a bundle name of its own uses the bundle `portal`.
    this.bundleName = guide.getBundleName?.() ?? guide.name.toLowerCase();
  }

  override listBundles(): readonly string[] {
    return ['guides', this.bundleName];
  }

  override listLatePictures(): readonly (UnitReference | string)[] {
    // With neither unit given, the inner empty array is flattened away and the list is empty.
    return [this.unit ?? this.guide.unit ?? []].flat();
  }

  protected override onWindowLoaded(): void {
    const { guide, unit } = this;
    super.onWindowLoaded({
      name: guide.name,
      title: unit ? mirvane.unitsLibrary.getUnitName(unit) : (guide.title ?? `${guide.name}.title`),
      content: this.createContent(),
      noBackground: true,
    });
  }

  private get mode(): number {
    return mirvane.wideMode.mode;
  }

  // ---- for the pages

  initStage(fill: (page: Node) => void): Node {
    const { width, height } = styles.GuideWindow.stages;
    const stage = new Node();
    stage.setContentSize(width, height);
    stage.setAnchorPoint(0.5, 0.5);
    const page = stage.addChild(new Node());
    // The page's origin is the middle of the stage, so a GuidePlace of 0, 0 is the centre of the
    // picture.
    page.setPosition(width / 2, height / 2);
    fill(page);
    return stage;
  }

  addUnitIcon(page: Node, unit: UnitReference, place: GuidePlace): Node {
    const picture = makeUnitImage(unit, { preferStatic: true });
    const { width, height, scale } = place;
    if (width || height) fitToBox(picture, { width, height, maxScale: scale });
    else picture.setScale(scale ?? 1);
    return put(page, picture, place);
  }

  /**
   * Takes just the scale from the place; a width or height has no effect here, unlike in
   * addUnitIcon().
   */
  addSprite(page: Node, picture: string, place: GuidePlace): Node {
    const sprite = new Sprite(picture);
    sprite.setScale(place.scale ?? 1);
    return put(page, sprite, place);
  }

  /**
   * The skeleton has to contain the animations stage1, stage2 and stage3. The default is looked up
   * when the method is called without an argument, so a guide can pass another skeleton.
   */
  createSpineStages(stages = json(this.bundleName, 'guide_stages')): Node[] {
    return ['stage1', 'stage2', 'stage3'].map((animation) => {
      const spine = new Spine(stages);
      spine.setAnimation(0, animation, true);
      return spine;
    });
  }

  // ---- the content

  private createContent(): Node {
    const { guide, unit, mode } = this;
    const { margin, description } = styles.GuideWindow;
    const width = mode === WideMode.VERTICAL ? description.verticalWidth : description.width;
    const font = styles.FONTS.GUIDEWINDOW_DESCRIPTION_TEXT;
    const key = `${guide.name}.description`;
    // Merely reports the gap in debug mode; the window is built all the same.
    if (mirvane.config.debugMode && !Messages.has(key)) console.error(`missing localized text: ${key}`);
    this.description = createText(key, font, width);
    this.description.evenLines();
    const pages = guide.stagesContent?.(this, unit) ?? this.createSpineStages();
    const captions = ['firstStage', 'secondStage', 'thirdStage'];
    // The captions go by position: the second page of a guide `Portal` gets the text
    // Portal.secondStage.
    this.stages = pages.map((page, index) => this.createStage(page, `${guide.name}.${captions[index]}`));
    this.arrows = ARROW_DELAYS.map(() => new Spine(json('guides', 'arrows')));
    const intro = onPlate(this.description, description.air);
    const content = Layout.create([intro, this.arrange()], { direction: VERTICAL, margin, x: 0 });
    onClick(content, () => this.close(), { ignoreScale: true });
    return content;
  }

  /** A page of a picture book; on an upright screen its text stands beside the picture. */
  private createStage(page: Node, key: string): Node {
    const { margin, description, air, narrow } = styles.GuideWindow.stages;
    const isNarrow = this.mode === WideMode.VERTICAL;
    // On an upright screen the box for the text, the font size and the line height come from
    // `narrow`, and the picture is scaled down to leave room beside it.
    const { width, height } = isNarrow ? narrow : description;
    const { fontSize: size, lineHeight } = narrow;
    const font = styles.FONTS.GUIDE_WINDOW_STAGE_TEXT;
    const caption = createText(key, isNarrow ? { ...font, size, lineHeight } : font, width);
    // A long translation is fitted to the box, so it can't push the plate larger than its
    // neighbours.
    caption.fitTo(width, height);
    caption.evenLines();
    // All pages are as large as each other.
    const text = new Node();
    text.setContentSize(width, height);
    text.setAnchorPoint(0.5, 0.5);
    text.addChild(caption).setPosition(width / 2, height / 2);
    if (isNarrow) page.setScale(narrow.scale);
    const places = isNarrow ? { direction: HORIZONTAL, y: 0 } : { direction: VERTICAL, x: 0 };
    return onPlate(Layout.create([page, text], { ...places, margin }), air);
  }

  /** In a row, in a column, or two above the third. */
  private arrange(): Node {
    const { margin, narrow } = styles.GuideWindow.stages;
    const [first, second, third] = this.stages as [Node, Node, Node];
    const [to, on] = this.arrows.map(inCell) as [Node, Node];
    const row = { direction: HORIZONTAL, margin, y: 0 };
    if (this.mode === WideMode.HORIZONTAL) return Layout.create([first, to, second, on, third], row);
    const column = { direction: VERTICAL, margin: narrow.margin, x: 0 };
    if (this.mode === WideMode.VERTICAL) return Layout.create([first, to, second, on, third], column);
    // An empty node as wide as the arrow on the other side. Without it the third page would sit
    // left of the middle, under the two above.
    const room = new Node();
    room.setContentSize(on.getContentSize());
    const below = Layout.create([room, third, on], { direction: HORIZONTAL, align: ALIGN_END });
    return Layout.create([Layout.create([first, to, second], row), below], { direction: VERTICAL, x: 0 });
  }

  override onShow(): void {
    super.onShow();
    // The last page starts after 0.7 seconds and needs 0.5 to grow, so the window is complete
    // after about 1.2.
    for (const [index, stage] of this.stages.entries()) growIn(stage, STAGE_DELAYS[index]!);
    growIn(this.description, 0);
    const isColumn = this.mode === WideMode.VERTICAL;
    const isSquare = this.mode === WideMode.SQUARE;
    for (const [index, arrow] of this.arrows.entries()) {
      // The second arrow in the square arrangement stands in the lower row, beside the third page,
      // and so points diagonally.
      const way = isColumn ? 'vertical' : isSquare && index === 1 ? 'diagonal' : 'horizontal';
      arrow.stopAllActions();
      // The arrow is hidden while it waits, and its animation is set before it is shown, so it
      // doesn't appear in a wrong direction first.
      arrow.runAction(
        sequence(
          hide(),
          delay(ARROW_DELAYS[index]!),
          call(() => arrow.setAnimation(0, way)),
          show(),
        ),
      );
    }
  }
}

function put(page: Node, picture: Node, { x, y, rotation = 0, zOrder }: GuidePlace): Node {
  picture.rotation = rotation;
  picture.setPosition(x, y);
  return page.addChild(picture, zOrder);
}

function createText(key: string, font: (typeof styles.FONTS)['WINDOW_TEXT'], width: number): LabelTTF {
  const text = generateOnlyText(key, font);
  text.setHorizontalAlignment('center');
  text.setWrapWidth(width);
  return text;
}

function inCell(arrow: Spine): Node {
  const cell = new Node();
  // The cell has the arrow's size and is what the layout measures, so the arrow can be shifted
  // inside it without moving the pages.
  cell.setContentSize(arrow.getContentSize());
  cell.setAnchorPoint(0.5, 0.5);
  cell
    .addChild(arrow, ARROW_ZORDER)
    .setPosition(cell.width / 2, cell.height / 2 + styles.GuideWindow.arrow.y);
  return cell;
}

function growIn(node: Node, seconds: number): void {
  // The final scale has to be read before the node is set to 0. The base scale goes first, then
  // the present one; `||` also passes over zeros, so a node found at 0 in both grows to 1 instead
  // of staying invisible.
  const { x, y } = { x: node.baseScaleX || node.scaleX || 1, y: node.baseScaleY || node.scaleY || 1 };
  node.stopAllActions();
  node.setScale(0);
  node.runAction(sequence(delay(seconds), scaleTo(GROW, x, y).easing(backOut)));
}
