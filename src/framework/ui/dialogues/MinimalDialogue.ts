/*
 * Builds a speech bubble, with or without a person, and looks for a spot where it hides none of
 * the given rectangles. Displaying it tries up to three layouts; each one rebuilds the content,
 * moves the node to every candidate spot and measures the overlap there. Spots and rectangles are
 * in world coordinates, while sizes and style values are in the node's own points and are
 * multiplied by the screen scale when the two meet. The node needs a parent before it is
 * displayed, since both the scale and the final position come from it. Showing and hiding share
 * one flag and one set of actions, so each cuts off the other.
 */
import { resolutionScale } from '../../../boot/base/resolution.ts';
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { call, delay, fadeIn, fadeOut, sequence } from '../../../engine/actions/index.ts';
import { director } from '../../../engine/Director.ts';
import {
  getDistance,
  type Point,
  type Rect,
  rectAddPadding,
  rectGetCenter,
  rectIntersection,
  rectUnion,
  type Size,
} from '../../../engine/geometry.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import type { SkinSlots } from '../../../expeditions/SkinSlots.ts';
import { mirvane } from '../../../mirvane.ts';
import { fitToBox } from '../kit/arrange.ts';
import { VERTICAL } from '../kit/constants.ts';
import { getSafeArea, getSceneScale } from '../kit/scene.ts';
import { createScale9Sprite, Scale9Rect } from '../kit/sprites.ts';
import { generateOnlyText } from '../kit/texts.ts';
import { Layout } from '../Layout.ts';
import { PersonsLibrary } from '../persons/PersonsLibrary.ts';
import { LabelTTF } from '../text/LabelTTF.ts';
import type { Spine } from '../views/Spine.ts';
import { WideMode } from '../WideMode.ts';
import { Dialogue } from './Dialogue.ts';

export type BubblePosition = (typeof Dialogue.POSITIONS)[keyof typeof Dialogue.POSITIONS];

export interface MinimalDialogueOptions {
  text?: string;
  /** In place of the text: texts and nodes, one below the other. */
  items?: readonly (string | Node)[];
  /** Who says it; the hero when not given. */
  person?: string;
  /** Whoever says it can be seen already, in the first of the rects. */
  noPerson?: boolean | undefined;
  /** What the bubble leaves free, in the world. */
  rects?: readonly Rect[];
  /**
   * When set, the rects have no say in the placing and the first layout is taken.
   */
  forcePosition?: BubblePosition;
  /** Seconds until it appears. */
  delay?: number;
  /** It waits for `showUp`. */
  hided?: boolean;
}

export interface Candidate {
  /** Where the middle of the bubble lies, in the world. */
  center: Point;
  /** How much of something it would cover, in square points. */
  covered: number;
}

/** Told where a bubble could stand, and which place it takes. */
export const dialogueDebug: {
  /**
   * Runs before the final move, so the dialogue still stands at the last candidate measured, not
   * at the pick. The targets include their air.
   */
  onPlaced?(
    dialogue: MinimalDialogue,
    targets: readonly Rect[],
    candidates: readonly Candidate[],
    pick: Candidate,
  ): void;
} = {};

const ZORDER = 20;
/**
 * Also used when the delay in the settings is 0.
 */
const DELAY = 0.5;
const FADES = { bubble: 0.3, text: 0.6 };
/** What overlaps by no more covers nothing. */
const TOUCHING = 2;
/** Less than that holds no words. */
const NARROWEST = 300;
/** On smaller screens than these width and height together nothing has room. */
const TINY_SCREEN = 800;

/**
 * A small person and a bubble beside something. It stands where it covers nothing of what it speaks about; where there
 * is no room for both, the person stays away.
 */
export class MinimalDialogue extends Node {
  /**
   * Replaced by each new layout, so no reference to it should be kept across display.
   */
  private bubble: NineSlice | undefined;
  private content: Layout | undefined;
  /**
   * The animation is missing when no figure could be made; the node then just keeps the space.
   */
  private person: { node: Node; animation?: Spine } | undefined;
  /**
   * True from the call of showUp, thus already during the delay, until hide is called.
   */
  private shown = false;

  constructor(private readonly settings: MinimalDialogueOptions) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.zOrder = ZORDER;
    this.visible = false;
  }

  private get items(): readonly (string | Node)[] {
    const { items, text } = this.settings;
    return items ?? (text === undefined ? [] : [text]);
  }

  /** Finds its place and appears there. */
  display(): void {
    const { text, maxWidth } = styles.MinimalDialogue;
    // Ordered from the roomiest layout to the tightest. They are functions because each one throws
    // away the content of the one before. The last is reached only when there are rects, which
    // measureBeside relies on.
    const tries = [
      () => this.createContent({ width: maxWidth, height: text.maxHeight }, !this.settings.noPerson),
      () => this.createContent({ width: maxWidth, height: text.maxHeightSmall }, false),
      () => this.createContent(this.measureBeside(), false),
    ];
    // Stops at the first layout that covers nothing; if none does, the third one stays, at its
    // least bad place.
    const isClear = tries.some((create) => {
      create();
      return this.findPlace();
    });
    if (!isClear) this.reportCovering();
    if (!this.settings.hided) this.showUp();
  }

  // ---- its content

  private createContent(most: Size, withPerson: boolean): void {
    // Must come first: the owner's nodes have to leave the old bubble before it is removed and
    // before they enter a new layout.
    this.removeContent();
    const { person: figure, padding, text } = styles.MinimalDialogue;
    const reserved = withPerson ? { width: figure.width + figure.margin, height: figure.height } : undefined;
    const area = getSafeArea();
    // The safe area is in world units; dividing by this scale turns it into the bubble's own
    // points, so 660 at a scale of 0.5 gives room for 1320.
    const scale = this.getScreenScale();
    const { top, bottom, left, right } = text.padding;
    // Room for the words alone. If the screen allows 620 and the limit is 600, a person with
    // margin of 200 and text padding of 30 on each side leave 600 - 200 - 60 = 340.
    const width =
      Math.min(area.width / scale - 2 * padding.x, most.width) - (reserved?.width ?? 0) - left - right;
    const height = Math.min(area.height / scale - 2 * padding.y, most.height) - top - bottom;

    this.content = Layout.create(this.makeItems({ width, height }), {
      direction: VERTICAL,
      x: 0,
      padding: text.padding,
    });
    this.bubble = createScale9Sprite(frame('dialogues_minimal', 'bg_minimal_png'), Scale9Rect.TwoPixelXY);
    this.bubble.setContentSize(this.content.getContentSize());
    this.bubble.addChild(this.content).setPosition(this.bubble.width / 2, this.bubble.height / 2);
    // Lets the fades of the bubble and of the content reach what is inside them.
    for (const node of [this.bubble, this.content]) node.cascadeOpacity = true;

    // Person and bubble stand side by side, so widths add up while the taller one sets the height.
    // The bubble is set against the right edge and the person against the left, which leaves the
    // figure's margin between them.
    this.setContentSize2(
      this.bubble.width + (reserved?.width ?? 0),
      Math.max(this.bubble.height, reserved?.height ?? 0),
    );
    this.addChild(this.bubble).setPosition(this.width - this.bubble.width / 2, this.height / 2);
    if (withPerson) {
      this.person = this.createPerson();
      this.addChild(this.person.node).setPosition(figure.width / 2, this.height / 2);
    }
    this.turnInvisible();
  }

  /**
   * Lays everything out at full width first and shrinks only if the heights together exceed the
   * limit.
   */
  private makeItems({ width, height }: Size): Node[] {
    const font = mirvane.wideMode.resizeFont(styles.FONTS.FORCE_MESSAGE_TEXT);
    const nodes = this.items.map((item) => {
      if (item instanceof Node) {
        fitToBox(item, { width });
        return item;
      }
      const label = generateOnlyText(item, font);
      label.setHorizontalAlignment('center');
      label.setWrapWidth(width);
      return label;
    });
    const heights = nodes.map((node) => node.height * node.scaleY);
    const whole = heights.reduce((sum, each) => sum + each, 0);
    if (whole <= height) {
      for (const node of nodes) if (node instanceof LabelTTF) node.evenLines();
      return nodes;
    }
    for (const [index, node] of nodes.entries()) {
      // Each item gives way in proportion to its height: 100 and 300 in a height of 200 become 50
      // and 150.
      const share = (heights[index]! * height) / whole;
      // The present scale is the upper limit, so a node is not enlarged again here.
      if (node instanceof LabelTTF) node.fitTo(width, share);
      else fitToBox(node, { width, height: share, maxScale: node.scaleY });
    }
    return nodes;
  }

  private createPerson(): { node: Node; animation?: Spine } {
    const { width, height } = styles.MinimalDialogue.person;
    const node = new Node();
    node.setContentSize(width, height);
    node.setAnchorPoint(0.5, 0.5);
    const { person = 'hero' } = this.settings;
    const { skins } = mirvane;
    const wanted = skins.getSlot(person as keyof SkinSlots) as string | undefined;
    let animation: Spine | undefined;
    // Tries the skin in the person's slot, then the name itself, then the hero; once one yields an
    // animation, the rest are not created.
    for (const role of [wanted, person, 'hero']) if (role) animation ??= PersonsLibrary.createMinimal(role);
    if (!animation) return { node };
    fitToBox(animation, { width, height, maxScale: 2 });
    node.addChild(animation).setPosition(width / 2, height / 2);
    return { node, animation };
  }

  /** Nodes that its owner gave may be shown once more. */
  private removeContent(): void {
    // Takes the owner's nodes out before their bubble goes, without cleaning them up, and resets
    // the position the last layout gave them.
    for (const item of this.items) {
      if (!(item instanceof Node)) continue;
      item.removeFromParent(false);
      item.setPosition(0, 0);
    }
    this.bubble?.removeFromParent();
    this.person?.node.removeFromParent();
    // The next layout may have no person, and listParts would otherwise still measure the old one.
    this.person = undefined;
  }

  // ---- its place

  /** How large a point of the bubble is on screen. */
  private getScreenScale(): number {
    // A scale of 0 counts as 1, because other methods divide by it.
    return Node.GetHierarchyScale(this.parent).y || 1;
  }

  /** Answers whether it covers nothing there. */
  private findPlace(): boolean {
    const { forcePosition, rects = [] } = this.settings;
    if (forcePosition || rects.length === 0) {
      this.moveTo(this.getFixedPlace(forcePosition));
      return true;
    }
    const targets = this.listTargets();
    // The button that looks for an older game may be on the screen, too: the bubble keeps clear of it.
    const { restoreProgress } = getRunningScene() ?? {};
    // An obstacle but not a target: the bubble avoids it, yet no place beside it is proposed.
    const offer = restoreProgress?.isDisplayed() ? [restoreProgress.getBoundingBoxToWorld()] : [];
    const { covered, center } = this.chooseCandidate(targets, [...targets, ...offer]);
    this.moveTo(center);
    return covered === 0;
  }

  private moveTo(center: Point): void {
    // Takes a point in the world, whereas a position is relative to the parent.
    this.setPosition(this.parent!.convertToNodeSpace(center));
  }

  private getFixedPlace(position: BubblePosition = Dialogue.POSITIONS.BOTTOM): Point {
    const { top, topLower, bottom } = styles.MinimalDialogue.positions;
    const middle = rectGetCenter(getSafeArea());
    const scale = this.getScreenScale();
    const reach = (styles.SCENE_HEIGHT * getSceneScale()) / 2;
    // Distance from the middle of the screen to the middle of the dialogue when its edge keeps the
    // given distance from the scene's edge. With a reach of 667, a height of 200, a distance of 20
    // and a scale of 1 it is 667 - 120 = 547.
    const inside = (distance: number) => reach - (this.height / 2 + distance) * scale;
    const rise = {
      top: inside(top.y),
      top_lower: inside(topLower.y),
      bottom: -inside(bottom.y),
      center: 0,
    };
    return { x: middle.x, y: middle.y + rise[position] };
  }

  /** What fills a wide screen from top to bottom leaves a column at its side. */
  private measureBeside(): Size {
    const { maxWidth, padding, text } = styles.MinimalDialogue;
    const { x, width, height } = getSafeArea();
    // Joins all targets into one rectangle, so gaps between them do not count as room. Needs at
    // least one target, as the reduce has no starting value.
    const { x: start, width: taken } = this.listTargets().reduce(rectUnion);
    // Takes the wider of the two side columns. For an area from 0 to 2564 and targets from 550 to
    // 2015 these are 550 and 549; at a scale of 1 and a padding of 10 the result is 540.
    const beside = Math.max(start - x, x + width - start - taken) / this.getScreenScale() - padding.x;
    // A column that is too narrow falls back to the size of the second try.
    return beside < NARROWEST ? { width: maxWidth, height: text.maxHeightSmall } : { width: beside, height };
  }

  /** What it keeps clear of, with some air around. */
  private listTargets(): Rect[] {
    const { targetOffset, targetOffsetMobile } = styles.MinimalDialogue;
    const isNarrow = mirvane.wideMode.mode === WideMode.VERTICAL;
    // The style gives the air in the bubble's points; the rects are in the world.
    const air = (isNarrow ? targetOffsetMobile : targetOffset) * this.getScreenScale();
    const around = { top: air, bottom: air, left: air, right: air };
    return (this.settings.rects ?? []).map((rect) => rectAddPadding(rect, around));
  }

  /** Beside one of the targets, as near to the middle or to whoever says it as it gets; else where it covers least. */
  private chooseCandidate(targets: readonly Rect[], obstacles: readonly Rect[]): Candidate {
    // With a person the bubble is drawn to the middle of the scene, without one to the first rect,
    // where the speaker is.
    const aim = rectGetCenter(this.settings.noPerson ? targets[0]! : getRunningScene()!.getBoundingBox());
    const candidates = targets
      .flatMap((target) => this.listSlots(target))
      .map((slot): Candidate => {
        // Pushing a slot back onto the screen can shove it over its own target, so the overlap is
        // measured only afterwards.
        const center = this.fitIntoScreen(slot);
        // Really moves the node, since the measuring reads the world boxes of the person and the
        // bubble. Empty space around the smaller of the two thus counts as free.
        this.moveTo(center);
        return { center, covered: this.measureCovered(obstacles) };
      });
    // Distance for clear places, covered area for the others. The two are not mixed, because the
    // list below holds either clear places only or none at all.
    const rank = ({ center, covered }: Candidate) => covered || getDistance(center, aim);
    const clear = candidates.filter(({ covered }) => covered === 0);
    // On a tie the earlier candidate wins, which is where the order of the slots matters.
    const pick = (clear.length > 0 ? clear : candidates).reduce((best, each) =>
      rank(each) < rank(best) ? each : best,
    );
    dialogueDebug.onPlaced?.(this, targets, candidates, pick);
    return pick;
  }

  /**
   * Four centres at which the dialogue's edge just touches the target: left, right, above and
   * below. The target's own air already provides the gap.
   */
  private listSlots(target: Rect): Point[] {
    const area = getSafeArea();
    const { x, y } = rectGetCenter(target);
    const scale = this.getScreenScale();
    const [width, height] = [(this.width * scale) / 2, (this.height * scale) / 2];
    const beside = [
      { x: target.x - width, y },
      { x: target.x + target.width + width, y },
    ];
    const across = [
      { x, y: target.y + target.height + height },
      { x, y: target.y - height },
    ];
    // Where the target's middle lies as a share of the safe area. In an area of 600 by 1200
    // starting at 0, a middle at 300, 100 gives 0.5 and 0.083: central and near the lower edge, so
    // above and below come first.
    const part = { x: (x - area.x) / area.width, y: (y - area.y) / area.height };
    const isCentral = part.x >= 1 / 6 && part.x <= 5 / 6;
    const isAtEdge = part.y < 1 / 6 || part.y > 5 / 6;
    return isCentral && isAtEdge ? [...across, ...beside] : [...beside, ...across];
  }

  private fitIntoScreen({ x, y }: Point): Point {
    const area = getSafeArea();
    const scale = this.getScreenScale();
    const { padding } = styles.MinimalDialogue;
    // Keeps a middle at least half its own size from both ends: with a length of 660 and an own
    // size of 400, 600 becomes 460. If the size exceeds the length, the start wins and the far end
    // sticks out.
    const clamp = (value: number, start: number, length: number, own: number) =>
      Math.max(start + own / 2, Math.min(start + length - own / 2, value));
    return {
      x: clamp(x, area.x, area.width, (this.width + 2 * padding.x) * scale),
      y: clamp(y, area.y, area.height, (this.height + 2 * padding.y) * scale),
    };
  }

  /** Where the person and the bubble are, in the world. */
  listParts(): Rect[] {
    return [this.person?.node, this.bubble].flatMap((part) => part?.getGlobalBoundingBox() ?? []);
  }

  /** Things may have moved since it took its place. */
  isCovering(rects: readonly Rect[]): boolean {
    // Takes the rects as they are, without the air that is added when a place is chosen.
    return this.measureCovered(rects) > 0;
  }

  /** The largest piece of a target under the person or the bubble. */
  private measureCovered(targets: readonly Rect[]): number {
    const areas = this.listParts().flatMap((part) =>
      targets.map((target) => {
        const { width, height } = rectIntersection(part, target);
        // Both sides must exceed the tolerance: an overlap of 2 by 500 counts as 0, one of 3 by
        // 500 as 1500.
        return width > TOUCHING && height > TOUCHING ? width * height : 0;
      }),
    );
    // The 0 keeps the result finite when there is nothing to compare.
    return Math.max(0, ...areas);
  }

  private reportCovering(): void {
    const { width, height } = director.size;
    if (width + height <= TINY_SCREEN) return;
    const items = this.content!.children.map((item) => {
      const box = { width: Math.round(item.width), height: Math.round(item.height) };
      return JSON.stringify(
        item instanceof LabelTTF
          ? { text: item.getString(), fontSize: item.getFontSize(), font: item.format.family, ...box }
          : box,
      );
    });
    const parts = [
      `rects: ${JSON.stringify(this.listTargets())}`,
      `dialogRects: ${JSON.stringify(this.listParts())}`,
      `items: ${items.join(' + ')}`,
      `frame size:${globalThis.innerWidth} by ${globalThis.innerHeight}`,
      `scene size:${width} by ${height}`,
      `resolutionScale:${resolutionScale}`,
      `dpr:${globalThis.devicePixelRatio}`,
    ];
    // Thrown apart from the current call, so display goes on and the bubble still appears.
    throwAsync(`Could not position minimal dialog. ${parts.join(', ')}`);
  }

  // ---- coming and going

  private turnInvisible(): void {
    // Fades still running would raise the opacity again after it is set to 0. Stopping the node's
    // own actions also drops a waiting appearance or the end of a hide.
    for (const node of [this, this.bubble, this.content]) node?.stopAllActions();
    for (const node of [this.bubble, this.content]) if (node) node.opacity = 0;
  }

  showUp(): void {
    if (this.shown) return;
    this.shown = true;
    this.turnInvisible();
    const appear = () => {
      this.visible = true;
      mirvane.audio.playSound(url('game', 'dialogue_effect'));
      const { person } = this;
      // An earlier hide may have left the person invisible.
      if (person) person.node.visible = true;
      person?.animation?.setCompleteListener();
      person?.animation?.setAnimationAndIdleAfter('minimal_showup', 'talk_minimal');
      // The words begin only once the bubble is there, so the whole takes 0.3 + 0.6 = 0.9 seconds.
      this.bubble?.runAction(
        sequence(
          fadeIn(FADES.bubble),
          call(() => this.content?.runAction(fadeIn(FADES.text))),
        ),
      );
    };
    // Runs on the dialogue itself, so that hide can cancel it during the delay.
    this.runAction(sequence(delay(this.settings.delay || DELAY), call(appear)));
  }

  hide(done: () => void = () => {}, instant = false): void {
    // Covers both a dialogue that was not shown and one already on its way out; the second caller
    // does not wait for the fade.
    if (!this.shown) {
      done();
      return;
    }
    this.shown = false;
    for (const node of [this, this.bubble, this.content]) node?.stopAllActions();
    const { person } = this;
    if (instant) {
      this.turnInvisible();
      if (person) person.node.visible = false;
      done();
      return;
    }
    // The person leaves when its own animation ends, independently of the bubble's fade.
    person?.animation?.setCompleteListenerOnce(() => {
      person.node.visible = false;
    });
    person?.animation?.setAnimation(0, 'minimal_hide');
    this.bubble?.runAction(fadeOut(FADES.bubble));
    const finish = () => {
      if (this.content) this.content.opacity = 0;
      done();
    };
    // Waits 0.6 seconds although the bubble fades in 0.3. A showUp before then stops this
    // sequence, so done is called only for a hide that runs to its end.
    this.runAction(sequence(delay(FADES.text), call(finish)));
  }

  remove(done: () => void = () => {}, instant = false): void {
    // Passed to hide as its callback, so the node leaves its parent after the fade, or at once
    // when it is not shown. The caller's done runs when it is already detached.
    const leave = () => {
      this.removeFromParent();
      done();
    };
    this.hide(leave, instant);
  }
}
