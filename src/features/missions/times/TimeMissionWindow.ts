/*
 * Lays out and runs a window that explains a timed mission and sells one pack for gold. A subclass
 * supplies the pack, the look and the parts of the picture; createBox joins them with a clock and
 * the description and sizes the whole for a narrow or a wide screen. The button made here checks
 * that the mission still sells, and a paid click opens the prizes and closes the window.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { PaddingSpec, Size } from '../../../engine/geometry.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { UseGoldButton, type UseGoldSettings } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import type { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { Timer } from '../../../framework/ui/views/Timer.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Mission } from '../Mission.ts';

export interface TimePack {
  /** In gold. */
  price: number;
  prizes: RewardMap;
}

/** Explains days on which something is better than usual and how long they last, and sells what suits them. */
export abstract class TimeMissionWindow extends Window {
  /**
   * Subclasses set the pack and the look as fields, which happens after this constructor returns,
   * so neither may be read in it.
   */
  protected abstract readonly pack: TimePack;
  protected abstract readonly look: Size & { description: Place & { height: number }; clock: Place };
  private content!: Node;
  private text!: LabelTTF;
  private plate!: NineSlice;
  private clock!: Timer;

  constructor(protected readonly mission: Mission) {
    super();
  }

  /** The parts at their places; the text below the picture is as wide as the content. */
  protected createBox(parts: readonly (readonly [part: Node, place: Place])[], text: LabelTTF): Node {
    const content = new Node();
    content.setAnchorPoint(0.5, 0.5);
    text.setHorizontalAlignment('center');
    // The plate is added ahead of the other children, since it is the ground on which the text
    // stands. Its size is not known until the text has been wrapped.
    this.plate = content.addChild(createScale9Sprite(frame('windows', 'plate'), Scale9Rect.TwoPixelXY));
    // The countdown starts from the time the mission has left at this moment.
    this.clock = Timer.create(this.mission.getTimeLeft());
    const all = [...parts, [this.clock, this.look.clock], [text, this.look.description]] as const;
    for (const [part, place] of all) {
      part.setPositionRound(place);
      content.addChild(part);
    }
    this.text = text;
    this.content = content;
    // Comes last, because it needs the content, the text, the clock and the plate to be in their
    // fields and the children to be added.
    this.arrange();
    return content;
  }

  /** Where the screen is narrow, the pack stands below the text. */
  private arrange(): void {
    const { content, text, look } = this;
    const isNarrow = mirvane.wideMode.mode === WideMode.VERTICAL;
    const { width, height } = isNarrow ? styles.TimeMissionWindow.narrow : look;
    this.clock.setScale(isNarrow ? styles.TimeMissionWindow.narrow.clock.scale : 1);
    content.setContentSize(width, height);
    // Wrapping goes before fitting: the text is first broken at the width of the content and then
    // made to fit the height the look allows.
    text.setWrapWidth(width);
    text.fitTo(width, look.description.height);
    // Places can depend on the size of the parent, so the children are aligned again once the
    // content has its final size.
    content.alignChildren();
    const { air } = styles.TimeMissionWindow;
    // Measured after the text has been fitted and aligned, or the plate would follow an outdated
    // box. A text of 400 by 60 with air of 20 by 10 gets a plate of 440 by 80 around the same
    // centre.
    const box = text.getBoundingBox();
    this.plate.setContentSize(box.width + 2 * air.width, box.height + 2 * air.height);
    this.plate.setPosition(box.x + box.width / 2, box.y + box.height / 2);
  }

  protected getInset(): PaddingSpec | undefined {
    return mirvane.wideMode.mode === WideMode.VERTICAL ? undefined : styles.TimeMissionWindow.inset;
  }

  /**
   * The width is split off from the place: it limits the text, while the rest says where on the
   * ribbon the text stands.
   */
  protected createRibbon(
    ribbon: string,
    key: string,
    font: FontStyle,
    { width, ...place }: Place & { width: number },
  ): Node {
    const sprite = new Sprite(ribbon);
    const text = generateOnlyText(key, font);
    text.fitTo(width);
    sprite.addChild(text).setPositionRound(place);
    return sprite;
  }

  protected createBuyButton({ filter, ...size }: Pick<UseGoldSettings, 'width' | 'height' | 'filter'>): Node {
    return UseGoldButton.create({
      ...size,
      // A filter that is left out yields undefined, which lets the purchase through; just a plain
      // false blocks it. When the mission no longer sells, the second filter is not called at all.
      filter: () => this.mission.keepsSelling() && filter?.() !== false,
      price: this.pack.price,
      eventName: `offer_${this.mission.name}`,
      onClicked: () => this.buyPackProduct(),
    });
  }

  /** It has been paid for. */
  private buyPackProduct(): void {
    openRewards(this.pack.prizes);
    this.close();
  }
}
