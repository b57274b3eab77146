/*
 * Asks `Prolongation` for the offers, shows them under a question and waits for the player to take
 * one or give up. A click runs inside the offer; success comes back through
 * `prolongation.onAddMoves`, which marks the window as going on and closes it. Any other way out
 * passes through `close`, which may first warn of the losses. Both endings meet in `end`, where
 * `goesOn` decides whether `onGiveUp` is told.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { url } from '../../boot/resources/links.ts';
import { removeSelf, sequence } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { once } from '../../engine/util/callbacks.ts';
import { animateCollect } from '../../framework/ui/animations/animateCollect.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { MinimalDialogue } from '../../framework/ui/dialogues/MinimalDialogue.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateImageText, generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame, MovesOptions } from '../game/LevelGame.ts';
import { createBreakViews } from './BreakViews.ts';
import type { Prolongation, ProlongationType } from './Prolongation.ts';
import { ProlongationOfferView } from './ProlongationOfferView.ts';

/**
 * Without `type` the window sells moves, and without `title` it bears its usual one. `onSuccess`
 * is called before the window closes, `onGiveUp` at its end.
 */
export interface ProlongationOptions {
  type?: ProlongationType;
  title?: string;
  /** What the level still asks for. */
  goals?: Node;
  /** What a bomb gives the player. */
  bombMoves?: number;
  onSuccess?(): void;
  onGiveUp?(): void;
}

/** Seconds until the first offer comes, and from one to the next. */
const SHOW = { start: 0.4, step: 0.2 };

/** A level is nearly lost: here the player buys what lets him go on. */
export class ProlongationWindow extends Window {
  private readonly prolongation: Prolongation;
  private offers: readonly ProlongationOfferView[] = [];
  private finger: FingerView | undefined;
  private alert: MinimalDialogue | undefined;
  /** The player was told what he would lose, or has paid to go on: the window may close. */
  private mayClose = false;
  /**
   * Set only by a successful offer. `mayClose` cannot serve for this, since it is also true after
   * a warning or when the level has ended.
   */
  private goesOn = false;

  constructor(
    private readonly game: LevelGame,
    private readonly prolonging: ProlongationOptions = {},
  ) {
    super();
    this.prolongation = game.prolongation;
  }

  override listBundles(): readonly string[] {
    return ['prolongation_window', 'dialogues_minimal'];
  }

  override isUnderWay(): boolean {
    return true;
  }

  protected override onWindowLoaded(): void {
    const { prolongation, prolonging } = this;
    const { type = 'moves', title = 'ProlongationWindow.title' } = prolonging;
    const { abTest, meta, windows } = mirvane;
    const offers = prolongation.getOffers(type);
    this.offers = offers.map((offer) => ProlongationOfferView.create(offer));
    // `onAddMoves` is a single slot and not a list of listeners: whichever window loads last
    // replaces the one before.
    prolongation.onAddMoves = this.createListener((moves, options) => this.onAddMoves(moves, options));
    meta.showControlsWhileFocused('MenuBarGoldItem');
    logEvent(EVENTS.MOVES_SHOW);
    abTest.logEvent('singleoffer', EVENTS.MOVES_SHOW);
    // `getOffers` returns at least one offer, and a free one comes alone, so looking at the first
    // is enough. A free offer takes away the close button and the finger, as it brings its own
    // hint.
    const isFree = offers[0]!.free === true;
    super.onWindowLoaded({
      name: 'prolongationwindow',
      title,
      content: this.createContent(type),
      closeButton: !isFree,
      notCloseByTouchInShadow: true,
      person: { role: 'hero', emotion: 'sad' },
      showSound: url('prolongation_window', 'continue_effect'),
    });
    for (const window of windows.list) if (window.name === 'confirmexitwindow') window.close();
    // The level may have ended while the window was loading, and then its offers are of no use.
    if (prolongation.isOver()) this.initializedSuccess = false;
    if (mirvane.config.type === 'match3' && !isFree) this.addFinger();
  }

  /** A rival may be faster: there is nothing to go on with any more. */
  protected override onOpened(): void {
    this.game.on(
      'outcome',
      () => {
        // Must come before `close`, which would otherwise stop at the warning. `goesOn` stays
        // false, so this ending counts as giving up.
        this.mayClose = true;
        this.close();
      },
      this,
    );
  }

  private createContent(type: ProlongationType): Layout {
    const { margin, offersMargin, text } = styles.ProlongationWindow;
    const { bombMoves, goals } = this.prolonging;
    const question = generateOnlyText(this.prolongation.getText(type, bombMoves), FONTS.WINDOW_TEXT);
    question.setHorizontalAlignment('center');
    // The wrap width comes before the fitting, so that the text is broken into lines first and
    // then fitted into the box.
    question.setWrapWidth(text.width);
    question.fitTo(text.width, text.height);
    // Offers stand from left to right in the order of `getOffers`, the main one first.
    const row = Layout.create(this.offers, { direction: HORIZONTAL, margin: offersMargin, y: 0 });
    return Layout.create([question, goals, row], { direction: VERTICAL, margin, x: 0 });
  }

  private addFinger(): void {
    const [first] = this.offers;
    const finger = first!.addChild(FingerView.create(), 5);
    // Half the button's height, not the view's: the view also holds the room for the label, and
    // its middle would lie above the button.
    finger.setPosition(first!.width / 2, styles.ProlongationOfferView.button.height / 2);
    finger.standardLoop({ loops: 1 });
    this.finger = finger;
  }

  protected override onPopUpAnimationFinished(): void {
    // An offer at scale 0 has already been told to show up and is still waiting; starting it again
    // would run two entrances at once.
    if (this.offers.some((offer) => offer.scaleX === 0)) return;
    // With a start of 0.4 and a step of 0.2, three offers would come at 0.4, 0.6 and 0.8 seconds.
    for (const [index, offer] of this.offers.entries()) offer.showUp(SHOW.start + SHOW.step * index);
  }

  // ---- the player goes on

  private onAddMoves(moves: number, options: MovesOptions): void {
    // Both flags are set before `close`: `mayClose` lets it through without a warning, and
    // `goesOn` keeps `end` from reporting that the player gave up.
    this.goesOn = true;
    this.mayClose = true;
    // Bombs and flags arrive here with 0 moves, so nothing flies for them.
    if (mirvane.config.type === 'match3' && moves) this.showMoves(moves, options);
    this.alert?.remove();
    this.prolonging.onSuccess?.();
    this.close();
  }

  private showMoves(moves: number, { delay = 0 }: MovesOptions): void {
    // The number is put on a layer outside this window, as the window closes right after and must
    // not take it along.
    const layer = mirvane.scenes.getMovingNode();
    if (!layer) return;
    const text = layer.addChild(generateImageText(`+${moves}`, FONTS.PROLONGATION_MOVES_TEXT));
    // The window's centre goes through world coordinates, because the layer has a coordinate space
    // of its own.
    text.setPosition(
      layer.convertToNodeSpace(this.convertToWorldSpace({ x: this.width / 2, y: this.height / 2 })),
    );
    mirvane.audio.playSound(url('main', 'shop_buy_effect'));
    // `delay` is in milliseconds and the action wants seconds: 700 becomes a flight of 0.7, which
    // ends about when the new moves are to be seen.
    text.runAction(sequence(animateCollect(text, 'moves', { duration: delay / 1000 }), removeSelf()));
  }

  // ---- the player gives up

  override close(): void {
    if (this.closed) return;
    // The first attempt with something to lose ends in the warning, which sets `mayClose`; the
    // next one closes. Where there is no message the first attempt closes at once.
    const message = this.mayClose ? undefined : this.prolongation.getAlertMessage();
    if (message) this.warn(message);
    else super.close();
  }

  private warn(message: string): void {
    this.mayClose = true;
    // Undefined when the level is merely nearly done, and the message then stands alone.
    const losses = createBreakViews(this.game, { small: true, font: FONTS.FORCE_MESSAGE_TEXT });
    const rects = [this.window, this.windowTitle].flatMap((part) => part?.getGlobalBoundingBox() ?? []);
    this.alert = this.addChild(
      MinimalDialogue.create({ items: losses ? [message, losses] : [message], rects }),
      5,
    );
    this.alert.display();
    mirvane.audio.playSound(url('prolongation_window', 'giveup_alert_effect'));
  }

  override onClose(): void {
    super.onClose();
    this.finger?.removeFromParent();
    this.end();
  }

  /** Nobody waits for an answer to a window that did not come. */
  override deleteSelf(): void {
    super.deleteSelf();
    this.end();
  }

  /**
   * Reached from both `onClose` and `deleteSelf`, hence `once`: the caller must not hear of the
   * same defeat twice. `goesOn` is read when it runs, not when the window is created.
   */
  private readonly end = once(() => {
    if (!this.goesOn) this.prolonging.onGiveUp?.();
  });
}
