/*
 * Asks the player to rate the game, with a text, pictures and one button. The button prefers the
 * platform's own review and falls back on a store page. Closing the window saves that the question
 * has been put, whether or not the player went to rate.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { openPage } from '../../../boot/shortcuts.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { limitWidth } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { findRatePage } from './canRate.ts';

/**
 * Lifts the stars above those children of the window that have a lower order.
 */
const STARS_ZORDER = 20;

/** Asks the player once for a rating in the store. */
export class RateWindow extends Window {
  override listBundles(): readonly string[] {
    return ['rate_window'];
  }

  protected override onWindowLoaded(): void {
    const { button, contentPadding, stars } = styles.RateWindow;
    super.onWindowLoaded({
      title: 'RateWindow.title',
      name: 'ratewindow',
      content: this.createContent(),
      contentPadding,
      person: 'hero',
      button: { ...button, text: textKey('RateUs'), onPressed: () => this.rate() },
    });
    const picture = new Sprite(frame('rate_window', 'stars_png'));
    picture.setPositionRound(stars);
    // `this.window` is filled by the base class, so the stars can be added only after its
    // `onWindowLoaded`.
    this.window!.addChild(picture, STARS_ZORDER);
  }

  protected override onOpened(): void {
    logEvent(EVENTS.STATS.RATE_WINDOW);
  }

  private createContent(): Node {
    const { width, height, margin, text } = styles.RateWindow;
    const room = limitWidth(width);
    const friends = new Sprite(frame('rate_window', 'friends_png'));
    // Scales the picture to exactly the room there is, so it shrinks along with a narrower window.
    friends.setScale(room / friends.width);
    const box = new Node();
    box.setContentSize(room, height);
    box.setAnchorPoint(0.5, 0.5);
    const label = generateOnlyText('RateWindow.text', styles.FONTS.RATE_WINDOW_TEXT, {
      gameTitle: mirvane.config.title,
    });
    label.setHorizontalAlignment('center');
    // The text loses as many units as the window does: with a width of 500, a text width of 460
    // and room for 440, it wraps at 440 - 500 + 460 = 400, and the 40 units beside it remain.
    label.setWrapWidth(room - width + text.width);
    // Wrapping bounds the width only; this also keeps a long translation within the height of the
    // box.
    label.fitTo(room - width + text.width, text.height);
    box.addChild(label).setPositionRound(text);
    return Layout.create([friends, box], { direction: VERTICAL, margin, x: 0 });
  }

  /**
   * The press is logged even where the platform offers no review and there is no page; the window
   * then simply closes.
   */
  private rate(): void {
    const { platform } = mirvane;
    const page = findRatePage();
    logEvent(EVENTS.STATS.RATE_SEND);
    if (platform.canReview()) platform.requestReview();
    else if (page) openPage(page);
    this.close();
  }

  override onClose(): void {
    // Saved on closing and not in `rate`, so that a player who turns the question down has
    // answered it too.
    DataLoader.save(DataLoaderTypes.RATED, true, { raw: true });
  }
}
