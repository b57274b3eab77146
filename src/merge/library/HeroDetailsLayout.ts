/*
 * Shows a hero's icons in a panel of given size, and in the same place a text about him that a
 * help button swaps with them. Icons that don't fit go into a scroll view, which travels to the
 * unit of interest soon after it is built. Without a hero's code there are no icons and no button,
 * just a fixed text. The button and the choice setter both go through toggleStory(), so isTold and
 * what is visible change together.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import type { Action } from '../../engine/actions/Action.ts';
import { backInOut, delay, fadeIn, fadeOut, hide, sequence, show } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { HelpButton } from '../../framework/ui/buttons/HelpButton.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { ScrollAction } from '../../framework/ui/scroll/ScrollAction.ts';
import { DIR_HORIZONTAL, DIR_VERTICAL, SCROLLS, ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { FamilyLayout } from './FamilyLayout.ts';
import { findPlace } from './findPlace.ts';
import { getUnitsLibraryStyles } from './styles.ts';
import { UnitsLibrary } from './UnitsLibrary.ts';

const listHeroes = () => mirvane.families.codes.filter((code) => mirvane.families.get(code)!.type === 'hero');
const description = composed(listHeroes, (code) => `Units.${code}.describe`);

/** Of the panel. */
const STORY = { width: 0.85, height: 0.7 };
const FADE = 0.15;
const SCROLL = { wait: 0.5, duration: 1.6 };
const BOX = { left: 0.96, right: 0.96, top: 0.96, bottom: 0.96 };
/** Of the row, on both sides together. */
const EDGE = 12;

/** A hero's things in one row, and what there is to tell about him. */
export class HeroDetailsLayout extends FamilyLayout {
  readonly keeps = 'entry';
  /**
   * Made when the story is first told and kept from then on. The text for an unknown hero is not
   * stored here.
   */
  private story: Node | undefined;
  private isTold = false;
  /** How the row and the story come and go. */
  private readonly turns = new Map<Node, Action>();

  constructor(
    private readonly code: string | undefined,
    width: number,
    private readonly searchUnit?: UnitReference,
  ) {
    // Width and height are both given, so the panel does not grow with its grid; createGrid()
    // relies on the width being there.
    super(code ? UnitsLibrary.ListOpenedPlusOneWithUnknown(code) : [], {
      width,
      height: getUnitsLibraryStyles().details,
      title: code ? mirvane.unitsLibrary.getFamilyName(code) : 'Units.unknownHero.title',
    });
  }

  override build(): void {
    // Comes first, since the edge and the story take their measures from the size that it sets.
    super.build();
    const { code } = this;
    const { help } = styles.HeroDetailsLayout;
    if (mirvane.wideMode.mode !== WideMode.VERTICAL) this.addEdge();
    if (code)
      this.addChild(
        HelpButton.create(() => this.toggleStory(code)),
        2,
      ).setPositionRound(help);
    else this.addStory('Units.unknownHero.details');
  }

  /** The row comes out from under it on both sides. */
  private addEdge(): void {
    const { width, height } = this;
    const { top, bottom } = styles.HeroDetailsLayout.frame;
    const image = frame('unitslibrarywindow', 'horizontal_scroll_foreground');
    const edge = createScale9Sprite(image, Scale9Rect.TwoPixelXY);
    edge.setContentSize(width, height - top - bottom);
    this.addChild(edge).setPosition(width / 2, (height - top + bottom) / 2);
  }

  /** In one row where the window is wide, else in as many as it takes. */
  protected override createGrid(): Node {
    const { columns, details } = getUnitsLibraryStyles();
    const { top, bottom } = styles.HeroDetailsLayout.frame;
    const isWide = mirvane.wideMode.mode !== WideMode.VERTICAL;
    // An unknown hero has no icons, and the grid still gets one column.
    const grid = this.arrange(isWide ? Math.max(1, this.icons.length) : columns);
    // Leaves out the same top and bottom as addEdge(). A panel 600 wide has 588 for the row.
    const room = { width: this.options.width! - EDGE, height: details - top - bottom };
    if (isWide ? grid.width <= room.width : grid.height <= room.height) return grid;
    const direction = isWide ? DIR_HORIZONTAL : DIR_VERTICAL;
    const scroll = ScrollView.create(grid, { direction, scrollBarEnabled: false });
    // Only the direction of scrolling is cut to the room; across it the view keeps the size of the
    // grid.
    scroll.setContentSize(isWide ? room.width : grid.width, isWide ? grid.height : room.height);
    // Starts at the far end, rests there for half a second and then takes 1.6 seconds to the
    // target.
    scroll.scrollTo(SCROLLS.LOWER_RIGHT);
    const target = this.findTarget();
    const move = new ScrollAction(target, { duration: SCROLL.duration, visibleBox: BOX }).easing(backInOut);
    scroll.runAction(sequence(delay(SCROLL.wait), move));
    return scroll;
  }

  private findTarget(): Node {
    const { icons, searchUnit } = this;
    const last = mirvane.unitsLibrary.findLastOpenedUnit(icons.map(({ unit }) => unit));
    // The unit searched for comes first, then the last one opened, then the last icon. That one
    // exists, because this is asked only when the icons overflow their room.
    return findPlace(icons, searchUnit) ?? icons.find(({ unit }) => unit === last) ?? icons.at(-1)!;
  }

  private addStory(key: string): Node {
    const text = generateOnlyText(key, styles.FONTS.WINDOW_TEXT);
    text.setHorizontalAlignment('center');
    // The wrap width is set before fitting, so that the height to be fitted is that of the wrapped
    // lines. A panel of 600 by 400 leaves 510 by 280.
    text.setWrapWidth(STORY.width * this.width);
    text.fitTo(STORY.width * this.width, STORY.height * this.height);
    this.addChild(text, 1).setPosition(this.width / 2, this.height / 2);
    return text;
  }

  /** Whether his story is told. */
  get choice(): boolean {
    return this.isTold;
  }

  set choice(isTold: boolean) {
    // toggleStory() flips whatever is there, so an equal value must not reach it. It fades the
    // grid, so build() has to come before a change.
    if (this.code && isTold !== this.isTold) this.toggleStory(this.code);
  }

  /** His things give way to the text, and come back. */
  private toggleStory(code: string): void {
    this.isTold = !this.isTold;
    if (!this.story) {
      this.story = this.addStory(description(code));
      // Transparent from the start, or it would stand over the row while that is still fading.
      this.story.opacity = 0;
      // Lets the icons fade along with the node that holds them, also inside a scroll view.
      this.grid.setCascadeOpacityEnabledRecursively(true);
    }
    const [leaving, coming] = this.isTold ? [this.grid, this.story] : [this.story, this.grid];
    this.turn(leaving, sequence(fadeOut(FADE), hide()));
    // Waits as long as the other takes to fade, so the two don't overlap: 0.15 seconds out, then
    // 0.15 in.
    this.turn(coming, sequence(delay(FADE), show(), fadeIn(FADE)));
  }

  /** The row may still be on its way to its place. */
  private turn(node: Node, action: Action): void {
    const before = this.turns.get(node);
    // After a quick second tap the old fade would go on beside the new one, and its hide() could
    // remove what was just shown. Only that action is stopped, so a scroll view goes on with its
    // opening move.
    if (before) node.stopAction(before);
    this.turns.set(node, node.runAction(action));
  }
}
