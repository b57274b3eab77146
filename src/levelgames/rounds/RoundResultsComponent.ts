/*
 * Shows the results of a round side by side, each a column of name, picture and a number that
 * counts up from 0. The constructor sorts the results and creates the sides; build lays them out
 * and starts the counters. Each counter calls end for its own side when it is done: the winner's
 * column moves to the middle and grows, while a loser's picture leaves its column and drops to the
 * bottom of the scene.
 */
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import {
  delay,
  easeIn,
  easeOut,
  moveTo,
  parallel,
  removeSelf,
  repeatForever,
  rotateBy,
  scaleTo,
  sequence,
  tintTo,
} from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import type { Competitor, CompetitorId } from '../../features/missions/competition/Competitor.ts';
import { Avatar } from '../../framework/ui/Avatar.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { mirvane } from '../../mirvane.ts';
import { firstNameOf, pictureOf } from '../rivals/competitorLook.ts';
import { AnimatedCounterComponent } from './AnimatedCounterComponent.ts';

/** Two players, of whom one goes on. */
export interface Round {
  /** From 0. */
  id: number;
  isLast: boolean;
  getResults(): readonly Competitor[];
  isWinner(id: CompetitorId): boolean;
}

interface Side {
  result: Competitor;
  view: Layout;
  name: Node;
  avatar: Avatar;
  words: AnimatedCounterComponent;
}

/**
 * With 20 words against 10 the count takes 20 * 0.05 = 1 second, and the slower side spends
 * min(0.2, 1 / 10) = 0.1 on a word, so both end together. With 20 against 2 the step of 0.5 is cut
 * to 0.2, and the smaller number is ready after about 0.4 seconds.
 */
const PER_WORD = 0.05;
const LONGEST = 0.2;
const GRAY = 120;
const FALL = 1.2;
const FALL_ZORDER = 100;

/** Counts what both have found. Then the winner steps forward, and the loser falls off the screen. */
export class RoundResultsComponent extends Node {
  private readonly sides: Side[];
  /** Seconds for all words of whoever has found more. */
  private readonly countTime: number;

  constructor(
    private readonly round: Round,
    private readonly options: { victory?: boolean } = {},
  ) {
    super();
    // The player's side comes first in the row. The results are copied before sorting, because
    // sort works in place and would reorder the array that the round owns.
    const results = [...round.getResults()].sort((a, b) => Number(b.player ?? 0) - Number(a.player ?? 0));
    this.countTime = PER_WORD * Math.max(...results.slice(0, 2).map(({ amount }) => amount));
    this.sides = results.map((result) => this.createSide(result));
  }

  override build(): void {
    const { margin, below } = styles.RoundResultsComponent;
    const row = Layout.create(
      this.sides.map(({ view }) => view),
      { direction: HORIZONTAL, margin, y: 0, padding: { bottom: below } },
    );
    this.setContentSize(row.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(row).setPosition(this.width / 2, this.height / 2);
    for (const { words, avatar, result } of this.sides) {
      words.runAnimation();
      if (!this.round.isWinner(result.id)) this.fade(avatar);
    }
  }

  private createSide(result: Competitor): Side {
    const { amount, player } = result;
    const font = this.options.victory ? styles.FONTS.WHITE_TEXT : styles.FONTS.WINDOW_TEXT;
    const name = __generateNotLocalizedText(firstNameOf(result), font);
    const avatar = Avatar.create(pictureOf(result), player);
    const words = AnimatedCounterComponent.create({
      ...{ from: 0, to: amount, font },
      time: amount ? Math.min(LONGEST, this.countTime / amount) : 0,
      // Reads side only when the counter ends. Counters are started in build, after this method
      // has returned, so the constant declared below is set by then.
      onFinish: () => this.end(side),
    });
    const { gap } = styles.RoundResultsComponent;
    const view = Layout.create([name, avatar, words], { direction: VERTICAL, margin: gap, x: 0 });
    const side: Side = { result, view, name, avatar, words };
    return side;
  }

  /**
   * Tints each node of the picture for as long as the longer count lasts.
   */
  private fade(avatar: Avatar): void {
    avatar.performRecursive((node) => {
      node.runAction(tintTo(this.countTime, GRAY, GRAY, GRAY));
    });
  }

  /**
   * A counter that goes from 0 to 0 has nothing to count, so a loser without words waits countTime
   * before falling, as long as the other side counts. A loser with words falls as soon as his own
   * count ends.
   */
  private end({ result, view, name, words, avatar }: Side): void {
    if (this.round.isWinner(result.id)) this.stepForward(view);
    else
      this.scheduleOnce(
        () => {
          name.visible = false;
          words.visible = false;
          fall(avatar);
        },
        result.amount ? 0 : this.countTime,
      );
  }

  private stepForward(view: Layout): void {
    // The parent is the row from build, so the goal is in the row's coordinates. The view must
    // have been added to it before this runs.
    const { width, height } = view.parent!;
    const goal = moveTo(0.6, width / 2, height / 2 - styles.RoundResultsComponent.lower);
    // Raised above the other column, which it would otherwise slide under while it grows to 1.3.
    view.zOrder = 1;
    view.runAction(sequence(delay(0.5), parallel(scaleTo(0.4, 1.3).easing(easeOut(2)), goal)));
  }
}

function fall(avatar: Node): void {
  const scene = getRunningScene();
  if (!scene) return;
  // Moves the picture out of its column into the scene without a visible jump. This must come
  // before the actions are made, since avatar.x below has to be a coordinate of the scene. The
  // endless rotation stops when removeSelf takes the node away.
  avatar.replaceParentSamePlace(scene);
  avatar.zOrder = FALL_ZORDER;
  avatar.runAction(repeatForever(rotateBy(1, 180)));
  avatar.runAction(sequence(moveTo(FALL, avatar.x, 0).easing(easeIn(2)), removeSelf()));
  mirvane.audio.playSound(url('tournament', 'tournament_player_lose_effect'));
}
