/*
 * Offers a doubling of the reward: a press first takes the button away, then asks for a rewarded
 * video and hands the maker's callback to the ads manager, so nothing is doubled here.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { mirvane } from '../../../mirvane.ts';
import { Button } from '../Button.ts';
import { Buttons } from './Buttons.ts';

/** Doubles what the player has just got, for watching a video. */
export class DoubleRewardButton extends Button {
  constructor(onDouble: () => void) {
    super({
      type: styles.UI.Button.Images.button_blue,
      ...styles.DoubleRewardButton,
      text: '##x2',
      onClicked: () => {
        Buttons.remove(this);
        mirvane.rewardedAdsManager.loadAndPlay(EVENTS.ADS.DAILY, onDouble);
      },
    });
  }
}
