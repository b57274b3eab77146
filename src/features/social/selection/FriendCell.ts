/*
 * Draws one friend as a card with a check box, an avatar and a name, and reports presses to its
 * owner. The cell does not remember whether it is chosen: the owner tells it through showState().
 * What it does hold is the wait, which decides through isActive whether it can be pressed, how it
 * looks, and whether a clock takes the place of the name. When the clock runs out the cell becomes
 * an ordinary one by itself.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Color } from '../../../engine/Color.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Avatar } from '../../../framework/ui/Avatar.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../../framework/ui/kit/texts.ts';
import { listClick } from '../../../framework/ui/scroll/listClick.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import type { Friend } from '../FriendsCache.ts';

const PLAIN = new Color(255, 255, 255);
const HOVERED = new Color(255, 240, 190);
/** How much is seen of somebody who cannot be asked yet. */
const WAITING = { mark: 150, avatar: 120 };
const OPAQUE = 255;

/** A friend whom the player can choose, unless he was asked a short while ago. */
export class FriendCell extends Node {
  private readonly mark = new Sprite(frame('checkbox', 'check_mark_png'));
  private readonly avatar: Node;
  private readonly label: Node;
  /**
   * Exists just for a friend who had to wait when the cell was built.
   */
  private clock: Node | undefined;

  constructor(
    readonly friend: Friend,
    /** Milliseconds until he may be asked again. */
    private wait: number,
    private readonly onPressed: (cell: FriendCell) => void,
  ) {
    super();
    const { id, avatar, name = '' } = friend;
    this.avatar = Avatar.create({ id, avatar });
    this.label = __generateNotLocalizedText(name, styles.FONTS.WINDOW_SMALL_TEXT);
  }

  get isActive(): boolean {
    // The wait is not counted down here; it stays as given until the clock ends and sets it to 0.
    // It must not be negative, for then the cell would be inactive without a clock to end that.
    return this.wait === 0;
  }

  override build(): void {
    const { width, height, checkBox, avatar: place, name } = styles.SelectFriendWindow.cell;
    const { avatar, mark } = this;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    const card = createScale9Sprite(frame('select_friend_window', 'friend_bg_png'), Scale9Rect.TwoPixelXY);
    card.setContentSize(width, height);
    this.addChild(card).setPosition(width / 2, height / 2);
    const box = new Sprite(frame('checkbox', 'background_png'));
    this.addChild(box).setPositionRound(checkBox);
    box.addChild(mark).setPosition(box.width / 2, box.height / 2);
    fitToBox(avatar, place);
    // Lets the opacity that showState() sets on the avatar reach all its parts.
    avatar.setCascadeOpacityEnabledRecursively(true);
    this.addChild(avatar).setPositionRound(place);
    fitToBox(this.label, name);
    this.addChild(this.label).setPositionRound(name);
    if (this.wait > 0) this.showClock();
    this.showState(false);
    // Waiting cells get the listener too. Whether the cell is active is asked at the moment of the
    // press, so nothing has to be attached when the wait ends.
    onClick(this, () => this.isActive && this.onPressed(this), {
      ...listClick,
      ignoreScale: true,
    });
    this.onMouseOver = () => {
      card.color = this.isActive ? HOVERED : PLAIN;
    };
    this.onMouseOut = () => {
      card.color = PLAIN;
    };
    applyHover(this);
  }

  private showClock(): void {
    const { name } = styles.SelectFriendWindow.cell;
    const onFinish = this.createListener(() => {
      // Comes before showState(), which reads isActive and would otherwise draw the cell as
      // waiting still.
      this.wait = 0;
      this.clock?.removeFromParent();
      this.showState(false);
    });
    const style = { font: styles.FONTS.WINDOW_SMALL_TEXT, showHours: true };
    this.clock = CountDownView.create(new CountDown(this.wait, { onFinish }), style);
    // The clock can use the place of the name, since the label is hidden while the cell is
    // inactive.
    this.addChild(this.clock).setPositionRound(name);
  }

  /** Whoever waits bears a pale mark. */
  showState(isChosen: boolean): void {
    const { mark, avatar, isActive } = this;
    this.label.visible = isActive;
    // For a waiting friend isChosen makes no difference: his mark is seen, grey and at 150 of 255,
    // with the avatar at 120 and no name. For an active one the mark follows isChosen, and both
    // are opaque.
    mark.visible = isChosen || !isActive;
    mark.setGray(!isActive);
    mark.opacity = isActive ? OPAQUE : WAITING.mark;
    avatar.opacity = isActive ? OPAQUE : WAITING.avatar;
  }
}
