/*
 * Offers extra moves for hard currency during a running level. A caller asks canShow(), which
 * weighs the game type, the player's means, the time since the last offer and a random draw;
 * show() then stores the time and opens the window. A press on the button charges the price, adds
 * the moves to the running game and closes the window, with the flying number as mere decoration.
 */
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { json, url } from '../../boot/resources/links.ts';
import { removeSelf, sequence } from '../../engine/actions/index.ts';
import { host } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { animateCollect } from '../../framework/ui/animations/animateCollect.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateImageText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import { runningLevel } from '../game/runningLevel.ts';

/**
 * Drawn anew at each canShow() call that passes the other conditions: about 12 in 100 succeed.
 */
const PROBABILITY = 0.12;
/**
 * The one amount behind the check in canShow(), the label of the button, the charge and the entry
 * in the game's stake, so they cannot differ.
 */
const PRICE = 50;
const AVAILABLE: Availability = { level: 0.6 };

/** Now and then a few moves are for sale while a level goes on. */
export class TacticalExtendWindow extends Window {
  static get AMOUNT(): number {
    // Only a missing value falls back to 3; a platform that sets 0 gets 0.
    return mirvane.platform.tacticalMoves ?? 3;
  }

  static canShow(): boolean {
    const { config, user } = mirvane;
    if (config.type === 'merge' || !user.checkAvailable(AVAILABLE) || !user.canTakeHard(PRICE)) return false;
    const interval = parseInterval(config.debugMode ? '1 minute' : '1 hour');
    // With nothing stored, or something that is no number, this is 0, so the interval counts as
    // long over.
    const last = Number(DataLoader.load(DataLoaderTypes.BUY_MOVES_WINDOW)) || 0;
    return host.now() - last > interval && host.random() < PROBABILITY;
  }

  static show(): TacticalExtendWindow {
    // Stored at the showing and not at the purchase, so an offer that is declined starts the
    // interval as well.
    DataLoader.save(DataLoaderTypes.BUY_MOVES_WINDOW, host.now());
    logEvent('tactical_extend_show');
    return new TacticalExtendWindow().open();
  }

  override listBundles(): readonly string[] {
    return ['tactical_extend_window', ...(mirvane.config.rpg ? ['dialogues'] : [])];
  }

  protected override onWindowLoaded(): void {
    const { button } = styles.TacticalExtendWindow;
    super.onWindowLoaded({
      name: 'tacticalextendwindow',
      title: 'TacticalExtendWindow.title',
      content: Layout.create([this.createText(), this.createAnimation()], { direction: VERTICAL, x: 0 }),
      person: { role: 'hero' },
      button: { ...button, text: `$$ ${PRICE}`, onPressed: () => this.onPressed() },
    });
  }

  private createText(): Node {
    const text = Messages.get('TacticalExtendWindow.text', { amount: TacticalExtendWindow.AMOUNT });
    return createMessage(text, styles.TacticalExtendWindow.text.width);
  }

  private createAnimation(): Node {
    const { width, height } = styles.TacticalExtendWindow.animation;
    const box = new Node();
    box.setContentSize(width, height);
    const spine = box.addChild(new Spine(json('tactical_extend_window', 'tactical_extend')));
    const skin = mirvane.config.name;
    // A game without a skin of its own name keeps the one that the animation starts with.
    if (spine.hasSkin(skin)) spine.setSkin(skin);
    spine.setAnimation(0, 'addmoves', true);
    spine.setPosition(width / 2, height / 2);
    return box;
  }

  private onPressed(): void {
    const { game } = runningLevel;
    // The level may have ended while the window was open. Then nothing is charged and the window
    // just closes.
    if (game && !game.outcome) {
      // If the payment does not go through, no moves are given and the window stays open.
      if (!mirvane.user.spendHard('tactical_extend', PRICE)) return;
      game.stake.addGold(PRICE);
      this.giveMoves(game);
    }
    this.close();
  }

  /** They count at once: whoever plays on meanwhile must not lose the level that he has paid for. */
  private giveMoves(game: LevelGame): void {
    const { AMOUNT } = TacticalExtendWindow;
    game.addMoves(AMOUNT);
    mirvane.audio.playSound(url('main', 'shop_buy_effect'));
    const layer = mirvane.scenes.getMovingNode();
    const { button } = this;
    // The moves are already added by now, so a missing layer or button costs only the animation.
    if (!layer || !button) return;
    const text = layer.addChild(generateImageText(`+${AMOUNT}`, styles.FONTS.PROLONGATION_MOVES_TEXT));
    // The button and the layer have different spaces, so the starting point goes through world
    // coordinates.
    text.setPosition(layer.convertToNodeSpace(button.convertToWorldSpace({ x: button.width / 2, y: 0 })));
    const flight = animateCollect(text, 'moves', { duration: 0.7, scale: 1.5, collectEffect: true });
    text.runAction(sequence(flight, removeSelf()));
  }
}
