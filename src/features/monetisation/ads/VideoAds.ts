/*
 * Plays a pretended advert: a load succeeds after LOADING, and showing one covers the running
 * scene with a plain layer. Left alone it ends after LENGTH with CODE_REWARD, while the button,
 * which works from SKIP_AFTER on, ends it without a code. It needs a running scene to lie on.
 */
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Color } from '../../../engine/Color.ts';
import { ColorLayer } from '../../../engine/ColorLayer.ts';
import { director } from '../../../engine/Director.ts';
import { host } from '../../../engine/host.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { WINDOWS_ZORDER } from '../../../framework/ui/windows/zOrders.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_REWARD,
  CODE_SUCCEED,
  type LoadCallback,
  type PlayCallback,
} from './AdsPlugin.ts';

const LOADING = 5000;
const LENGTH = 3000;
const SKIP_AFTER = 1000;

/** Adverts for developers: a coloured screen. */
export class VideoAds extends AdsPlugin {
  constructor() {
    super(true);
  }

  protected override _cache(_type: AdvertType, done: LoadCallback): void {
    // The handle is a mere true, since _playAd() does not look at it.
    host.setTimeout(() => done(CODE_SUCCEED, true), LOADING);
  }

  protected override _playAd(_type: AdvertType, _handle: unknown, done: PlayCallback): void {
    const { width, height } = director.size;
    const screen = new ColorLayer(new Color(200, 200, 255), 255, width, height);
    // The timer below is not stopped when the button is pressed, so the advert would end twice;
    // once() lets just the first end through.
    const end = once((code?: number) => {
      screen.removeFromParent();
      done(code);
    });
    const skip = Button.create({ text: textKey('SkipButton'), disabled: true, onClicked: () => end() });
    screen.addChild(Object.assign(skip, { alwaysOn: true }));
    skip.setPositionRound({ x: { align: 'center' }, y: { align: 'bottom', dy: 60 } });
    // Above what the game lays under every advert.
    getRunningScene()!.addChild(screen, WINDOWS_ZORDER + 2);
    host.setTimeout(() => skip.enable(), SKIP_AFTER);
    host.setTimeout(() => end(CODE_REWARD), LENGTH);
  }
}
