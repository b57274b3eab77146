/*
 * Asks whether the player wants to watch an advert for a telly's prize or skip it. Loading the
 * window builds the content, which creates the watch button, and then sets that button by whether
 * a rewarded advert is available; once open, the window follows the ad loader's changes. Watching
 * gives the prize from the advert's callback, while skipping removes the telly.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { UnitOnCell } from '../../map2d/view/UnitOnCell.ts';
import { mirvane } from '../../mirvane.ts';
import type { Telly } from '../components/Telly.ts';
import { ChestPrizeProbWindow } from './ChestPrizeProbWindow.ts';

/** An advert for a prize, or none. */
export class WatchTellyWindow extends Window {
  /**
   * Set by createButtons while the content is built. Nothing may call updateWatchButton before
   * that.
   */
  private watchButton!: Button;

  constructor(private readonly telly: Telly) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { telly } = this;
    super.onWindowLoaded({
      name: 'WatchTellyWindow',
      title: mirvane.unitsLibrary.getUnitName(telly.unit),
      content: this.createContent(),
      // A function, so the list of chances is taken from the telly when help is asked for, not
      // when this window loads.
      help: () => new ChestPrizeProbWindow(telly.unit, telly.listPrizeProb()).open(),
      closeButtonDelay: true,
      notCloseByTouchInShadow: true,
    });
    // Has to follow the call above, whose createContent argument is what creates the button.
    this.updateWatchButton();
  }

  protected override onOpened(): void {
    // An advert may become available or run out while the window stands open; without this the
    // button would keep the state it had at loading.
    mirvane.rewardedAdsManager.on('changeLoaderState:rewarded', () => this.updateWatchButton(), this);
  }

  private createContent(): Node {
    const { scale, margin, text } = styles.WatchTellyWindow;
    const telly = UnitOnCell.create(this.telly.unit, { shining: true });
    telly.setScale(scale);
    telly.pulsate();
    // With adverts enabled this is false instead of a node, and it goes into the layout's list
    // like that.
    const note =
      !mirvane.rewardedAdsManager.isEnabled() &&
      __generateNotLocalizedText(`*${Messages.get('NoAdsForSource')}`, styles.FONTS.WINDOW_SMALL_TEXT);
    const question = createMessage('WatchTellyWindow.question', text.width);
    return Layout.create([telly, question, this.createButtons(), note], {
      direction: VERTICAL,
      margin,
      x: 0,
    });
  }

  private createButtons(): Node {
    const { buttons } = styles.WatchTellyWindow;
    const { width, height } = buttons;
    // Only the gap between the buttons depends on the screen's mode; their size is the same in
    // both.
    const { margin } = mirvane.wideMode.mode === WideMode.VERTICAL ? buttons.narrow : buttons;
    const { button_blue: watch, button_red: skip } = styles.UI.Button.Images;
    this.watchButton = Button.create({
      ...{ type: watch, width, height },
      text: `##${textKey('Watch')}`,
      onClicked: () => this.watch(),
    });
    const skipButton = Button.create({
      ...{ type: skip, width, height },
      text: 'WatchTellyWindow.skip',
      // The window closes before the telly goes, the same order as after an advert.
      onClicked: () => {
        this.close();
        this.telly.remove();
      },
    });
    return Layout.create([this.watchButton, skipButton], { direction: HORIZONTAL, margin, y: 0 });
  }

  private updateWatchButton(): void {
    if (mirvane.rewardedAdsManager.isAvailable('rewarded')) this.watchButton.enable();
    else this.watchButton.disable();
  }

  private watch(): void {
    const leave = this.createListener(() => this.close());
    // Neither the closing nor the prize happens before this callback runs, so starting an advert
    // alone earns nothing.
    mirvane.rewardedAdsManager.loadAndPlay(EVENTS.ADS.PIXEL, () => {
      leave();
      this.telly.prize();
    });
  }
}
