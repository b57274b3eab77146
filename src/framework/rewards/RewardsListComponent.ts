/*
 * Shows a list of rewards as pictures with texts in a grid, brings them in one by one and lets
 * them fly to their counters. The build step turns each reward with an amount into an entry of
 * `targets`, and both animations walk through these entries, so they have nothing to move before
 * it. Giving and showing are separate: `receiveRewards` hands the rewards to the player through
 * the list, while `receiveRewardsAnimation` only starts the flights, which tell each reward when
 * they end.
 */
import { FONTS, type FontStyle } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import {
  call,
  delay,
  easeInOut,
  fadeOut,
  hide,
  scaleTo,
  sequence,
  show,
} from '../../engine/actions/index.ts';
import type { Point, Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { mirvane } from '../../mirvane.ts';
import { PlaySound } from '../ui/animations/PlaySound.ts';
import { type FitBox, fitToBox } from '../ui/kit/arrange.ts';
import { VERTICAL } from '../ui/kit/constants.ts';
import { generateTTFText } from '../ui/kit/texts.ts';
import { Layout } from '../ui/Layout.ts';
import { Spine } from '../ui/views/Spine.ts';
import { WideMode } from '../ui/WideMode.ts';
import { WrapGridLayout } from '../ui/WrapGridLayout.ts';
import type { Reward } from './Reward.ts';
import { type RewardMap, RewardsList } from './RewardsList.ts';

export interface RewardsListLook {
  columns?: number;
  /**
   * Laid over the margin of the styles side by side: with only `x` given, `y` stays as styled.
   */
  margin?: Partial<Point>;
  /** Pictures in place of the rewards' own, by their types. */
  icons?: Readonly<Record<string, string>>;
  /**
   * Has no effect on a type that has its picture in `icons`.
   */
  small?: boolean;
  /**
   * Without it pictures keep their own size, even in an `iconWrap`.
   */
  iconDimensions?: FitBox;
  /** Each picture stands in the middle of this room. Units may be as high as it is. */
  iconWrap?: Partial<Size>;
  textWrap?: Partial<Size>;
  /** Of picture and text; one below the other when not given. */
  textDirection?: number;
  textMargin?: number;
  font?: FontStyle;
  /** "50" instead of "x50". */
  noPrefix?: boolean;
  /** A light behind each. */
  shine?: boolean;
  /** The counters of the rewards need not be seen. */
  noShowControls?: boolean;
  /**
   * Texts and shines then stay in place while the pictures fly.
   */
  noFadeOut?: boolean;
}

interface Item {
  reward: Reward;
  node: Node;
  icon: Node;
  text: Node;
  shine: Spine | undefined;
}

/** Milliseconds from one reward to the next. */
const STEP = 300;
const FLIGHT_DELAY = 200;
/** The longest flight, and what each of its pictures adds. */
const FLIGHT = 1300;
/**
 * A reward of 5 pictures is reckoned at 1300 + 5 * 150 = 2050 ms from its start.
 */
const PER_ICON = 150;
const SHINE = json('main', 'reward_shine_json');
const SHOW_SOUND = url('main', 'reward_icon_show_effect');

/** Rewards with their amounts, in rows. */
export class RewardsListComponent extends Node {
  /**
   * A list that was passed in is shared with its owner, so it may have been received already; a
   * map becomes a new list without options.
   */
  readonly reward: RewardsList;
  /**
   * Filled by `build` without rewards of nothing, so an index here may differ from the one in
   * `listRewards()`.
   */
  readonly targets: Item[] = [];
  private content!: Node;

  constructor(
    rewards: RewardsList | RewardMap,
    private readonly options: RewardsListLook = {},
  ) {
    super();
    this.reward = rewards instanceof RewardsList ? rewards : new RewardsList(rewards);
  }

  override build(): void {
    // A reward of 0 gets no cell; `fly` would do nothing for it either.
    const rewards = this.reward.listRewards().filter((reward) => reward.getAmount());
    this.targets.push(...rewards.map((reward) => this.createOneReward(reward)));
    // The default counts only the rewards that are shown: two with amounts and one of 0 make two
    // columns.
    const { columns = this.calcColumnsCount(rewards.length), margin, noShowControls } = this.options;
    this.content = WrapGridLayout.create(
      this.targets.map(({ node }) => node),
      { columns, margin: { ...styles.RewardsListComponent.margin, ...margin } },
    );
    this.setContentSize(this.content.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(this.content).setPosition(this.width / 2, this.height / 2);
    // Asks the whole list, so the counters of rewards left out above are included.
    if (!noShowControls) mirvane.meta.showControlsWhileFocused(this.reward.listControls());
  }

  /**
   * Up to three stand in one row. Four make 2 + 2 and five 3 + 2, but in horizontal mode four stay
   * in one row and five make 4 + 1.
   */
  calcColumnsCount(count: number): number {
    if (count <= 3) return count;
    if (mirvane.wideMode.mode === WideMode.HORIZONTAL) return 4;
    return count === 4 ? 2 : 3;
  }

  private createOneReward(reward: Reward): Item {
    const { options } = this;
    const { textDirection = VERTICAL, textMargin = styles.RewardsListComponent.textMargin } = options;
    const icon = this.createIcon(reward);
    // A reward with a checkmark shows that in place of its amount.
    const text =
      reward.getCheckmark() ??
      generateTTFText(reward.getText(options.noPrefix ? '' : 'x'), options.font ?? FONTS.REWARDS_LIST_TEXT);
    const node = Layout.create([wrapIn(icon, options.iconWrap), wrapIn(text, options.textWrap)], {
      direction: textDirection,
      margin: textMargin,
      ...(textDirection === VERTICAL ? { x: 0 } : { y: 0 }),
    });
    return { reward, node, icon, text, shine: options.shine ? addShine(node) : undefined };
  }

  private createIcon(reward: Reward): Node {
    const { icons, small, iconDimensions, iconWrap } = this.options;
    // Keys are the types of finished rewards: what a map calls `unit` is looked up as `units`.
    const own = icons?.[reward.type];
    const icon = own ? new Sprite(own) : small ? reward.getSmallIcon() : reward.getIcon();
    // Takes effect only together with `iconDimensions`: with a height of 80 there and 120 in
    // `iconWrap`, units are fitted to 120 and other rewards to 80.
    const height = reward.type === 'units' ? iconWrap?.height : undefined;
    if (iconDimensions) fitToBox(icon, { ...iconDimensions, ...(height && { height }) });
    return icon;
  }

  getRewardsAmount(): number {
    return this.targets.length;
  }

  receiveRewards(): void {
    this.reward.receiveRewards();
  }

  /** One after another, from so many milliseconds on; answers when the last one is about to settle. */
  showUp(start = STEP): number {
    for (const [index, { node, shine }] of this.targets.entries()) {
      // The following sizes are shares of this one: at 0.5 the node appears at 0.6, shrinks to
      // 0.45 and settles at 0.5. A second call during the movement would take a passing size for
      // the resting one.
      const resting = node.getScale();
      // Hidden separately, since showing the node would otherwise reveal its shine before the
      // first shrinking is over.
      if (shine) shine.visible = false;
      node.visible = false;
      node.runAction(
        sequence(
          delay((start + index * STEP) / 1000),
          scaleTo(0, 1.2 * resting),
          show(),
          scaleTo(0.18, 0.9 * resting).easing(easeInOut(1.2)),
          new PlaySound(SHOW_SOUND, { throttle: 0 }),
          call(() => {
            if (!shine) return;
            shine.visible = true;
            // Starts the opening again, because `addShine` has already played it from the moment
            // of building.
            shine.setAnimationAndIdleAfter('open', 'idle');
          }),
          scaleTo(0.12, resting).easing(easeInOut(1.2)),
        ),
      );
    }
    // Three rewards from 300 ms on answer 1200: the last appears at 900 and needs 180 + 120 ms to
    // settle.
    return start + this.targets.length * STEP;
  }

  /** Lets the rewards fly to their counters, and calls back when they are there. */
  receiveRewardsAnimation(done?: () => void): void {
    const { targets } = this;
    const aims = targets.map(({ reward }) => mirvane.aims.getTarget(reward.getFlyingTarget())?.aim);
    let end = 0;
    for (const [index, item] of targets.entries()) {
      const start = index * STEP;
      if (!this.options.noFadeOut) fadeAway(item, start / 1000);
      // Earlier rewards lie above later ones: three get 3, 2 and 1.
      item.icon.zOrder = targets.length - index;
      // The picture is the source: it flies itself or small copies jump out of it, as the kind of
      // animation decides. A scale of 1 replaces the smaller default for such copies.
      item.reward.collectRewardsAnimation(item.icon, { delay: start + FLIGHT_DELAY, beginScale: 1 });
      // The last to start need not be the last to land: 8 pictures from 0 end at 2500 ms, a single
      // one from 300 at 1750.
      end = Math.max(end, start + FLIGHT + PER_ICON * item.reward.getFlyingAmount());
    }
    // Without a callback the window is not hidden here either, as that belongs to the sequence
    // below.
    if (!done) return;
    const allStarted = targets.length * STEP;
    // Counts from the moment all have started. Two rewards of 5 pictures end at 2350, so 1750
    // remain after the first 600. One aim with `doNotWait` drops the rest for the whole list.
    const rest = aims.some((aim) => aim?.doNotWait) ? 0 : Math.max(0, end - allStarted);
    this.runAction(
      sequence(
        delay(allStarted / 1000),
        call(() => {
          if (aims.some((aim) => aim?.flyingUnderShadow)) mirvane.windows.currentWindow()?.hideSelf();
        }),
        delay(rest / 1000),
      ),
    ).whenOver(done);
  }
}

/** The room is as large as the node where it leaves a side open. */
function wrapIn(node: Node, size: Partial<Size> | undefined): Node {
  if (!size) return node;
  const room = new Node();
  // Width and height are unscaled, hence the factors: a node 60 high at scale 0.5 leaves 30 for an
  // open height.
  room.setContentSize(size.width ?? node.width * node.scaleX, size.height ?? node.height * node.scaleY);
  room.setAnchorPoint(0.5, 0.5);
  room.addChild(node).setPosition(room.width / 2, room.height / 2);
  return room;
}

function addShine(node: Node): Spine {
  const { dy, scale } = styles.RewardsListComponent.shine;
  const shine = new Spine(SHINE, scale);
  shine.setAnimationAndIdleAfter('open', 'idle');
  node.addChild(shine, -1);
  shine.setPositionRound({ x: { align: 'center' }, y: { align: 'center', dy } });
  return shine;
}

/**
 * Opacity must cascade, or picture and text would not fade with their node. The time is in
 * seconds, unlike the delay of a flight.
 */
function fadeAway({ node, shine }: Item, seconds: number): void {
  node.setCascadeOpacityEnabledRecursively(true);
  node.runAction(sequence(delay(seconds), fadeOut(0.3), hide()));
  shine?.runAction(
    sequence(
      delay(seconds),
      call(() => shine.setAnimation(1, 'close')),
    ),
  );
}
