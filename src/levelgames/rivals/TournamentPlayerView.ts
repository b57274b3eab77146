/*
 * Draws the card of one racer, with avatar, name and score, and animates it when results change.
 * Three nodes share the work: the card itself moves and tilts, colorNode inside it takes the alarm
 * tint, and score swings, so stopping the actions of one leaves the others running. The card
 * listens to the competition for its own score, and the player's card also for his place. Moves in
 * the column come from outside, through animateReorder.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import {
  call,
  delay,
  easeIn,
  easeInOut,
  easeOut,
  moveTo,
  parallel,
  rotateBy,
  rotateTo,
  scaleTo,
  sequence,
  tintTo,
} from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Competition } from '../../features/missions/competition/Competition.ts';
import type { Competitor, CompetitorId } from '../../features/missions/competition/Competitor.ts';
import { Avatar } from '../../framework/ui/Avatar.ts';
import { animateDelta } from '../../framework/ui/animations/AnimateDelta.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import type { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';
import { runningLevel } from '../game/runningLevel.ts';
import { firstNameOf, pictureOf } from './competitorLook.ts';

/** So many places are safe: behind them the player's card blinks. */
const SAFE_PLACES = 3;
const NARROW = 0.8;
/**
 * In scene units: a card closer than this to its target height counts as being there.
 */
const NEAR = 1;
/** Seconds of half an alarm. */
const BLINK = 0.5;

/** One of those who race each other in a level. */
export class TournamentPlayerView extends Node {
  override readonly baseScale: number;
  private readonly colorNode = new Node();
  private readonly score = new Node();
  private avatar!: Avatar;
  private amountText!: LabelTTF;
  /** When the column was last put in order. */
  private prevAmount: number;
  private reorderAnimationRunning = false;
  /**
   * True while one blink runs. It keeps a second blink from starting on top, since entering the
   * scene, new results and the blink's own end all ask for one.
   */
  private placeAnimationProcessing = false;
  private framePulsation: Sprite | undefined;

  constructor(
    readonly player: Competitor,
    private readonly competition: Competition,
  ) {
    super();
    this.prevAmount = player.amount;
    this.baseScale = mirvane.wideMode.mode === WideMode.VERTICAL ? NARROW : 1;
  }

  override build(): void {
    const { colorNode, competition, player, baseScale } = this;
    const { width, height, avatar } = styles.TournamentPlayerView;
    // Both nodes have the same size and a centred anchor, so the card grows and tilts around its
    // middle while colorNode covers it exactly.
    for (const node of [this, colorNode]) {
      node.setContentSize(width, height);
      node.setAnchorPoint(0.5, 0.5);
    }
    this.setScale(baseScale);
    // The tint has to reach the avatar, the name and the score, which are children of colorNode.
    colorNode.cascadeColor = true;
    this.addChild(colorNode).setPosition(width / 2, height / 2);
    const { id } = player;
    this.avatar = Avatar.create(pictureOf(player), player.player);
    this.avatar.setScale(avatar.scale);
    colorNode.addChild(this.avatar, -1).setPositionRound(avatar);
    this.createName();
    this.addAmount();
    if (mirvane.config.debugMode) onClick(this, () => runningLevel.game?.revealPlayer(player));
    const listeners = competition.onChangeResultsListeners;
    const listen = (name: string, listener: (changed: CompetitorId) => void) => {
      listeners.set(name, this.createListener(listener));
      this.addCleaner(() => listeners.delete(name));
    };
    // The id in the key keeps the cards from replacing one another's listeners.
    listen(`player_${id}`, (changed) => this.onChangeResults(changed));
    // The player's place can change through anybody's result, so this listener ignores which id
    // has changed. Just one card uses it, so a fixed key is enough.
    if (player.player) listen('processPlaceAnimation', () => this.processPlaceAnimation());
  }

  override onEnter(): void {
    super.onEnter();
    this.processPlaceAnimation();
  }

  createName(): void {
    const { width, height, padding, dy, ...position } = styles.TournamentPlayerView.name;
    const plate = this.colorNode.addChild(new Sprite(frame('tournament', 'tournament_name_bg_png')));
    plate.setPositionRound(position);
    const text = __generateNotLocalizedText(firstNameOf(this.player), styles.FONTS.TOURNAMENT_PLAYER_TEXT);
    // The padding is taken off on both sides: a width of 100 with padding 17 leaves 66 for the
    // name, and a longer one is fitted in.
    text.fitTo(width - 2 * padding, height);
    plate.addChild(text).setPosition(plate.width / 2, plate.height / 2 + dy);
  }

  addAmount(): void {
    const { player, score } = this;
    const mark = new Sprite(
      player.player
        ? frame('tournament', 'tournament_mark_1_png')
        : frame('tournament', 'tournament_mark_0_png'),
    );
    score.setContentSize(mark.getContentSize());
    score.setAnchorPoint(0.5, 0.5);
    const middle = { x: score.width / 2, y: score.height / 2 };
    score.addChild(mark).setPosition(middle);
    this.amountText = __generateNotLocalizedText(String(player.amount), styles.FONTS.TOURNAMENT_PLAYER_TEXT);
    score.addChild(this.amountText, 1).setPosition(middle);
    this.colorNode.addChild(score, 1).setPositionRound(styles.TournamentPlayerView.amount);
  }

  // ---- what happens to him

  onChangeResults(id: CompetitorId): void {
    const { player, score } = this;
    // Each card hears of all changes and picks out its own.
    if (id !== player.id) return;
    this.amountText.setPlainString(String(player.amount));
    // A new result may come in the middle of the last swing. Without the stop two swings would
    // pull at the same node; the scale needs no reset, as the new sequence ends at 1.
    score.stopAllActions();
    score.rotation = 0;
    // The swing takes 0.15 + 0.15 + 0.1 = 0.4 seconds, as long as the growing beside it, so the
    // score is upright again before it shrinks.
    const swing = sequence(rotateTo(0.15, 15), rotateTo(0.15, -15), rotateTo(0.1, 0));
    score.runAction(sequence(parallel(scaleTo(0.4, 1.4).easing(easeOut(3)), swing), scaleTo(0.15, 1)));
  }

  /** Blinks for as long as the player is behind, and somebody still plays. */
  processPlaceAnimation(): void {
    const { avatar, colorNode, competition, player } = this;
    // Places below 3 stay quiet, and from 3 on the card blinks.
    if (!player.player || this.placeAnimationProcessing || competition.calcPlace() < SAFE_PLACES) return;
    // The results include the player, so with 4 of them 3 finished opponents mean that nobody else
    // still plays and the place is settled.
    if (competition.getFinishedOpponents().length === competition.results.length - 1) return;
    this.placeAnimationProcessing = true;
    const { r, g, b } = styles.TournamentPlayerView.alarm;
    // One blink lasts a second, then the place is checked afresh, so the alarm ends by itself once
    // the player has caught up. The flag must be lowered before the call, or that call would
    // return at once.
    const end = call(() => {
      this.placeAnimationProcessing = false;
      this.framePulsation!.visible = false;
      this.processPlaceAnimation();
    });
    colorNode.runAction(sequence(tintTo(BLINK, r, g, b), tintTo(BLINK, 255, 255, 255), end));
    // The red frame is created with the first alarm and then reused, hidden between blinks.
    if (!this.framePulsation) {
      this.framePulsation = avatar.addChild(new Sprite(frame('tournament', 'avatar_frame_red_png')), -1);
      this.framePulsation.setPosition(avatar.width / 2, avatar.height / 2);
    }
    this.framePulsation.visible = true;
    this.framePulsation.runAction(sequence(scaleTo(BLINK, 1.2), scaleTo(BLINK, 1)));
  }

  /** Whoever overtakes grows, and tilts on his way. */
  animateReorder({ x, y }: Point): void {
    const { amount } = this.player;
    const { baseScale } = this;
    // A card that has arrived and has the same amount needs no animation. If one is still running,
    // it is started anew all the same, because it may be heading for an older target.
    const isThere = Math.abs(y - this.y) < NEAR && amount === this.prevAmount;
    if (isThere && !this.reorderAnimationRunning) return;
    const isHigher = y > this.y;
    // Has to be read before prevAmount is overwritten. A card that is merely pushed down has the
    // same amount and a lower target, so it shrinks to 0.9 instead of growing to 1.2.
    const isUp = isHigher || amount > this.prevAmount;
    this.prevAmount = amount;
    this.stopAllActions();
    this.reorderAnimationRunning = true;
    // Stopping may have cut a tilt halfway, and rotateBy adds to whatever angle is left.
    this.rotation = 0;
    // The angles 20, -30 and 10 add up to 0, so the card ends upright. With the delay the times
    // make 0.08 + 0.108 + 0.135 + 0.027 = 0.35 seconds, just as long as the move.
    const tilt = isHigher
      ? sequence(
          delay(0.08),
          ...(
            [
              [0.108, 20],
              [0.135, -30],
              [0.027, 10],
            ] as const
          ).map(([seconds, angle]) => rotateBy(seconds, angle).easing(easeInOut(0.5))),
        )
      : delay(0);
    // The scale is a multiple of baseScale, so a narrow card of 0.8 grows to 0.96 and comes back
    // to 0.8. This part lasts 0.5 seconds, longer than the move, and the flag falls after it.
    this.runAction(
      sequence(
        parallel(
          sequence(scaleTo(0.2, baseScale * (isUp ? 1.2 : 0.9)), delay(0.1), scaleTo(0.2, baseScale)),
          moveTo(0.35, x, y).easing(easeIn(1)),
          tilt,
        ),
        call(() => {
          this.reorderAnimationRunning = false;
        }),
      ),
    );
  }

  /** What he has won flies up beside him. */
  animateResult(amount: number): void {
    const { delta } = styles.TournamentPlayerView;
    const font = styles.FONTS.TOURNAMENT_PLAYER_TEXT;
    // The start is counted from the middle of the card and shifted by the styled delta.
    const place = { x: this.width / 2 + delta.x, y: this.height / 2 + delta.y };
    animateDelta(amount, { parent: this, font, zOrder: 2, ...place });
  }
}
