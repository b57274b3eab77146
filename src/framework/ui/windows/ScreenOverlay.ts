import type { FontStyle } from '../../../boot/base/fonts.ts';
import { frame } from '../../../boot/resources/links.ts';
import { call, delay, fadeIn, sequence } from '../../../engine/actions/index.ts';
import { director } from '../../../engine/Director.ts';
import { listenTouch } from '../../../engine/input/dispatcher.ts';
import { hover } from '../../../engine/listeners.ts';
import { NineSlice } from '../../../engine/NineSlice.ts';
import type { Node } from '../../../engine/Node.ts';
import type { PositionSpec } from '../../../engine/position.ts';
import { mirvane } from '../../../mirvane.ts';
import { getSafeArea } from '../kit/scene.ts';
import { generateOnlyText } from '../kit/texts.ts';
import type { LabelTTF } from '../text/LabelTTF.ts';
import { WINDOWS_ZORDER } from './zOrders.ts';

/** Seconds. */
export const FADE = 0.3;
/** Of the scene's width. */
const WIDEST_TEXT = 0.9;

/**
 * Lies over the whole game, windows included, while something outside of it has the player's attention. It stands on
 * the running scene itself and takes every touch, whoever holds the focus.
 */
export abstract class ScreenOverlay extends NineSlice {
  /** Meanwhile the way back does not lead out of the window below. */
  static isShown = false;
  readonly alwaysOn = true;
  private readonly texts = new Map<Node, () => void>();

  constructor() {
    super(frame('pixel', 'pixel_png'));
  }

  protected abstract onTap(): void;

  override build(): void {
    this.zOrder = WINDOWS_ZORDER + 1;
    this.fillWindow();
    mirvane.eventBus.on('changeSceneSize', () => this.followScreen(), this);
    listenTouch(this, {
      swallow: true,
      covers: () => true,
      onBegan: () => true,
      onEnded: () => this.onTap(),
    });
    setShown(true);
    this.addCleaner(() => setShown(false));
  }

  protected fillWindow(): void {
    const { width, height } = director.size;
    this.setContentSize(width, height);
    this.setPosition(width / 2, height / 2);
  }

  /** What is no text stands in the middle. */
  private followScreen(): void {
    this.fillWindow();
    const { width, height, texts } = this;
    for (const child of this.children) {
      const place = texts.get(child) ?? (() => child.setPosition(width / 2, height / 2));
      place();
    }
  }

  /** Not seen until it is shown. */
  protected addText(key: string, font: FontStyle, place: PositionSpec): LabelTTF {
    const text = generateOnlyText(key, font);
    text.setHorizontalAlignment('center');
    text.opacity = 0;
    this.addChild(text);
    const arrange = () => {
      const width = WIDEST_TEXT * getSafeArea().width;
      text.setFont(font);
      text.setWrapWidth(width);
      text.fitTo(width);
      text.setPositionRound(place);
    };
    arrange();
    this.texts.set(text, arrange);
    return text;
  }

  protected fadeInLater(text: LabelTTF, seconds: number): void {
    text.runAction(sequence(delay(seconds), fadeIn(FADE)));
  }

  protected after(seconds: number, action: () => void): void {
    this.runAction(sequence(delay(seconds), call(action)));
  }
}

function setShown(isShown: boolean): void {
  ScreenOverlay.isShown = isShown;
  hover.disabled = isShown;
}
