/*
 * Shows the sticker album of a mission and glues in what the player holds while the window is
 * being built. The window makes its own game around the mission; the mission keeps the counts.
 * Building the book opens the game, which turns the currency into result, and the book and the
 * progress bar then both read that result. So the book has to be built before the bar.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { applyHover } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../framework/ui/ScaledProgressBar.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../../mirvane.ts';
import { closeWithMission } from './missionWindowTime.ts';
import { StickersCollection } from './StickersCollection.ts';

/** In the picture of the album. */
const PLACES = 8;

/** An album, into which the player has just glued what he had in his hands. */
export class StickersCollectionWindow extends Window {
  private readonly game: StickersCollection;

  constructor(private readonly mission: Mission) {
    super();
    this.game = new StickersCollection(mission);
  }

  override listBundles(): readonly string[] {
    return ['stickers_collection'];
  }

  /**
   * The entries of the content list are evaluated from first to last. Moving createProgress before
   * createBook would make the bar show the count from before the gluing.
   */
  protected override onWindowLoaded(): void {
    const { margin, book } = styles.StickersCollectionWindow;
    super.onWindowLoaded({
      name: 'stickerscollectionwindow',
      title: 'StickersCollectionWindow.Title',
      content: Layout.create(
        [
          this.createBook(),
          createMessage('StickersCollectionWindow.text', book.width),
          this.createProgress(),
        ],
        { direction: VERTICAL, margin, x: 0 },
      ),
      showSound: url('stickers_collection', 'stickers_collection_effect'),
      help: () => void new GuideWindow({ name: 'StickersCollectionGuideWindow' }).open(),
    });
  }

  protected override onOpened(): void {
    closeWithMission(this, this.mission);
  }

  private createBook(): Node {
    const { book } = styles.StickersCollectionWindow;
    const node = new Node();
    node.setContentSize(book.width, book.height);
    // The order counts twice: the light is added first and the book after it, and the
    // destructuring below takes the second one as the album.
    const [, album] = ['light', 'book'].map((id) => {
      const spine = node.addChild(new Spine(json('stickers_collection', id)));
      spine.setPosition(book.width / 2, book.height / 2);
      spine.setAnimationAndIdleAfter('animation', 'idle');
      return spine;
    });
    // Spends the stickers in hand and may finish the game. It must run before countGems is asked,
    // or the album would lack the new ones.
    this.game.open();
    // Spreads 25 stickers over 8 places and rounds up, so that even the first sticker shows: 0
    // gives stickers_0, 1 gives stickers_1, 10 gives 3.2 and so stickers_4, 25 gives stickers_8.
    album!.setAnimation(
      1,
      `stickers_${Math.ceil(this.countGems() * (PLACES / StickersCollection.GEMS))}`,
      true,
    );
    return node;
  }

  /**
   * The result can pass 25, as open glues in all that is in hand. With 20 glued and 8 more it is
   * 28, and 25 is shown.
   */
  private countGems(): number {
    return Math.min(this.game.getResult(), StickersCollection.GEMS);
  }

  private createProgress(): Node {
    const { progressBar, barTitle } = styles.StickersCollectionWindow;
    const { GEMS } = StickersCollection;
    const count = this.countGems();
    const bar = ScaledProgressBar.create({
      progress: frame('progress_bar', 'bar_dailytask'),
      background: frame('progress_bar', 'bg_dailytask'),
    });
    // Comes before the text and the gift, since both are placed by the bar's width.
    bar.setLength(progressBar.width);
    // Goes from 0 to 100: with 10 of 25 stickers it is 40.
    bar.setPercentage((count / GEMS) * 100);
    const text = generateTTFText(`${count}/${GEMS}`, styles.FONTS.SMALL_WHITE_TEXT);
    bar.addChild(text, 2).setPosition(bar.width / 2, bar.height / 2);
    const gift = bar.addChild(new Sprite(frame('stickers_collection', 'gift')), 3);
    // Counted from the right end of the bar, so the gift moves along when the length changes.
    gift.setPosition(bar.width + progressBar.giftX, bar.height / 2);
    mirvane.tooltipManager.create(gift, {
      text: 'StickersCollectionWindow.prizeTooltip',
      rewards: this.game.getReward(),
      position: styles.UI.Tooltip.LOCATION.above,
      size: progressBar.tooltip,
    });
    applyHover(gift);
    const title = createMessage('MissionRulesWindow.StickersCollection.leftToPrize', barTitle.width);
    return Layout.create([title, bar], {
      direction: VERTICAL,
      margin: styles.StickersCollectionWindow.margin,
      x: 0,
    });
  }
}
