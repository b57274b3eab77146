/*
 * Shows one kind of collected reward as an icon with an amount, on a plate where the styles have
 * one. build makes the child nodes from the style table and records their base scales, around
 * which the two static animations pulse. addTo places the counter in a scene and registers a
 * target for flying rewards; in some types of game it also makes the counter hideable. joinGroup
 * and showInTurn depend on that, so addTo has to run before them.
 */
import { styles } from '../../boot/base/styles.ts';
import { call, parallel, rotateBy, scaleTo, sequence } from '../../engine/actions/index.ts';
import type { Color } from '../../engine/Color.ts';
import { Node } from '../../engine/Node.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { createSprite } from '../../framework/ui/kit/sprites.ts';
import { generateImageText } from '../../framework/ui/kit/texts.ts';
import type { ImageFont } from '../../framework/ui/text/ImageFont.ts';
import type { GroupToggler } from '../../framework/ui/views/GroupToggler.ts';
import { type Hideable, makeHideable } from '../../framework/ui/views/HideHandler.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';
import type { Level } from '../Level.ts';

/** What is counted beside a level while it is played. */
type Collected = 'gold' | 'coins' | 'clover';

/** A game on a level in which the player collects something. */
export interface CollectingGame {
  /**
   * A key that is missing counts as 0 when build writes the first amount.
   */
  rewards: Readonly<Partial<Record<Collected, number>>>;
  onGoldRewardAdded(): void;
  level?: Pick<Level, 'isHard'>;
}

export interface RewardElementOptions {
  name: string;
  /** What flies to it. */
  targetName: string;
  icon: Node;
  /** The key of the game's rewards that it counts. */
  reward: Collected;
  control: string;
  /** In which it hides. */
  direction?: number;
}

/** Games in which these counters make room for others. */
const HIDING_TYPES = ['board', 'solitaire', 'battlefield', 'difference'];

/** Counts beside a level what the player has collected in it. */
export class RewardElementView extends Node {
  readonly icon: Node;
  text!: ImageFont;
  bg: Node | undefined;
  /**
   * Stays undefined unless addTo runs in a game of HIDING_TYPES; without it joinGroup does nothing
   * and showInTurn goes ahead at once.
   */
  protected hideable: Hideable | undefined;

  constructor(
    readonly game: CollectingGame,
    private readonly elementOptions: RewardElementOptions,
  ) {
    super();
    this.icon = elementOptions.icon;
  }

  override build(): void {
    const { mode } = mirvane.wideMode;
    const { name, reward } = this.elementOptions;
    const table = styles.UI.RewardElementView;
    const background = table.background?.[mode];
    if (background) {
      this.bg = this.addChild(createSprite(background));
      this.bg.setPositionRound(background);
      // On hard levels the plate looks so.
      const { HARD } = styles.COLORS as { HARD?: Color };
      if (HARD && this.game.level?.isHard()) this.bg.color = HARD;
    }
    const own = table.elements[name];
    this.setContentSize(table.width, table.height);
    this.setScale(table.scale[mode]!);
    this.zOrder = table.zIndex;
    // pulse multiplies baseScale, not the current scale, so it is kept apart: from 1.4 a factor of
    // 1.3 grows the icon to 1.82, then back to 1.4.
    this.icon.baseScale = table.image.scale;
    this.icon.setScale(table.image.scale);
    this.addChild(this.icon).setPosition(own?.icon ?? table.icon);
    this.text = generateImageText(
      this.getText(this.game.rewards[reward] ?? 0),
      styles.FONTS.REWARD_ELEMENT_TEXT,
    );
    if (own?.color) this.text.color = own.color;
    if (table.amountBg) this.addChild(createSprite(table.amountBg)).setPosition(table.text);
    this.text.baseScale = this.text.getScale();
    this.addChild(this.text).setPosition(table.text);
  }

  getText(amount: number): string {
    return String(amount);
  }

  getGroupName(): string {
    return 'rewardElements';
  }

  /** Puts it into its place in a scene, where rewards find it from then on. */
  addTo(parent: Node): this {
    const { name, targetName, control, direction = HORIZONTAL } = this.elementOptions;
    const { mode } = mirvane.wideMode;
    const { margin, elements, targetPosition } = styles.UI.RewardElementView;
    parent.addChild(this);
    // A place of its own wins over the margin of the mode: soft brings places for all three modes,
    // while gold has no entry and in mode 0 takes 40, 40.
    this.setPositionRound(elements[name]?.position?.positions[mode] ?? margin[mode]!);
    // A sibling of the counter, not a child, so the counter's scale does not touch it. It is
    // placed from this.x and this.y, which have to be set before.
    const target = parent.addChild(new Node());
    target.setPosition(this.x + targetPosition.offset.x, this.y);
    mirvane.aims.registerTarget(targetName, target, { controls: control, flyingUnderShadow: true });
    if (HIDING_TYPES.includes(mirvane.config.type)) this.registerControl(control, direction);
    return this;
  }

  private registerControl(control: string, direction: number): void {
    const { meta, wideMode } = mirvane;
    const element = makeHideable<Node>(this, direction);
    this.hideable = element;
    const isNarrow = wideMode.mode === WideMode.VERTICAL;
    // On narrow screens several counters share one place.
    if (isNarrow) element.toggle(false, true);
    meta.registerControl(
      control,
      this.createListener((isShown: boolean, atOnce?: boolean) => {
        // On a narrow screen a request to show is dropped and a request to hide passes; showing is
        // left to showInTurn there.
        if (!isShown || !isNarrow) element.toggle(isShown, atOnce);
      }),
    );
    this.addCleaner(() => meta.removeControl(control));
  }

  /** Where there is little room, one of the group is seen at a time. */
  joinGroup(toggler: GroupToggler): void {
    if (this.hideable) toggler.addToGroup(this.hideable, this.getGroupName());
  }

  protected showInTurn(toggler: GroupToggler, onShown: () => void): void {
    const isNarrow = mirvane.wideMode.mode === WideMode.VERTICAL;
    if (this.hideable && isNarrow) toggler.show(this.hideable, this.getGroupName(), onShown);
    else onShown();
  }

  static rotateAnimation({ icon, text }: RewardElementView, amount: number): void {
    text.setString(String(amount));
    if (icon.rotation === 0) {
      const turn = parallel(sequence(...pulse(icon, 1.2, 0.2)), rotateBy(0.4, 360));
      icon.runAction(
        sequence(
          turn,
          call(() => {
            // rotateBy leaves the icon at 360, and without this reset the check for 0 above would
            // block later turns.
            icon.rotation = 0;
          }),
        ),
      );
    }
    text.stopAllActions();
    text.runAction(sequence(...pulse(text, 1.5, 0.2)));
  }

  /**
   * Restarts both nodes from their base scale, so quick calls do not pile up. The text swaps its
   * amount at its largest, after 0.15 seconds; a call that comes sooner stops that swap and brings
   * its own amount.
   */
  static growAnimation({ icon, text }: RewardElementView, amount: number): void {
    for (const node of [icon, text]) {
      node.stopAllActions();
      node.setScale(node.baseScale!);
    }
    icon.runAction(sequence(...pulse(icon, 1.3, 0.15)));
    const [grow, shrink] = pulse(text, 1.8, 0.15);
    text.runAction(
      sequence(
        grow,
        call(() => text.setString(String(amount))),
        shrink,
      ),
    );
  }
}

/**
 * Both targets are absolute, so the second step ends at the base scale wherever the first began.
 * baseScale has to be set before, which build does for icon and text.
 */
const pulse = (node: Node, factor: number, seconds: number) =>
  [scaleTo(seconds, factor * node.baseScale!), scaleTo(seconds, node.baseScale!)] as const;
