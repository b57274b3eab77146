/*
 * Draws one chat message as a bubble with a title above its content, which is a phrase, a gift or
 * a request for help. The height comes from measure, which works from the message alone, so a list
 * can place messages before they have a row. Once built, the row listens to its message: changes
 * in help or gift update the bar and buttons in place. What would change its height or version is
 * not mended here; isCurrent then turns false and the owner has to drop the row.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import { backOut, fadeTo, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Avatar } from '../../../framework/ui/Avatar.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { cutPlayerName } from '../../../framework/ui/kit/scene.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { type Items, Layout } from '../../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ClanHelp } from '../ClanHelp.ts';
import type { ClanMessage } from '../ClanMessage.ts';
import { ClansConfig, PHRASE_TYPES } from '../ClansConfig.ts';

/**
 * The number in the key is nine less than the type: type 10 reads ClanMessage.phrase_1.
 */
export const phraseText = composed(PHRASE_TYPES, (type) => `ClanMessage.phrase_${type - 9}`);

const NAME_LENGTH = 12;
const WAITING = 160;
const PULSE = 0.2;

/**
 * A function, so that the look is read when a row is measured or made and not once when the module
 * loads.
 */
export const getRowLook = () => mirvane.wideMode.read(styles.ClanMessageRow);
const row = (items: Items, margin: number) => Layout.create(items, { direction: HORIZONTAL, margin, y: 0 });

/** What somebody has said in the clan's chat, with what can be done about it. */
export class ClanMessageRow extends Node {
  private readonly look = getRowLook();
  private readonly bubble = new Node();
  /**
   * The message's version when the row was made; isCurrent compares it with the one the message
   * has later.
   */
  private readonly version: number;
  private bar: ScaledProgressBar | undefined;
  /**
   * Filled for the player's own requests, one button for each answer that is ready. Build also
   * takes from its size whether the content needs a foot.
   */
  private readonly helpButtons = new Map<ClanHelp, Button>();
  private sendHelpButton: Button | undefined;
  private collectGiftButton: Button | undefined;

  /** Known without making it: those out of sight are never made. */
  static measure(message: ClanMessage, { title, content } = getRowLook()): number {
    // Gift, help, phrase: createContent must tell the kinds apart in the same way, or a row gets a
    // height that belongs to other content.
    if (message.isGiftMessage()) return title.height + content.gift;
    if (!message.isHelpMessage()) return title.height + content.phrase;
    const lines = message.isUserMessage() ? message.listReadyHelp().length : 0;
    return title.height + content.help + (lines && lines * content.line + content.foot);
  }

  constructor(
    private readonly message: ClanMessage,
    private readonly chatWidth: number,
  ) {
    super();
    this.version = message.version;
  }

  /** Whether it still shows all that there is to show. */
  isCurrent(): boolean {
    // The height is compared as well, because an answer that becomes ready adds a line to the
    // player's own request. It is measured with the look the row was built with, so a difference
    // comes from the message.
    return (
      this.version === this.message.version && this.height === ClanMessageRow.measure(this.message, this.look)
    );
  }

  /**
   * Title and content are made first, since the bubble takes its width from them. Making the
   * content also sets the bar and the buttons, which the foot and the first updates further down
   * depend on.
   */
  override build(): void {
    const { message, look, bubble, chatWidth } = this;
    const isOwn = message.isUserMessage();
    const height = ClanMessageRow.measure(message, look);
    const title = this.createTitle();
    const content = this.createContent();
    const { padding } = look.content;
    const needed = Math.max(content.width, title.width) + 2 * padding;
    // Help requests have a fixed width. Others are as wide as the wider part needs: content 200,
    // title 150 and padding 20 give 240. If widest is 220, the bubble gets 220 and the content is
    // fitted into 180.
    const width = message.isHelpMessage() ? look.width : Math.min(needed, look.widest);
    fitToBox(content, { width: width - 2 * padding });
    // Made before the title is fitted, because the title may use just the width the timer leaves.
    const timer = this.createTimer();
    fitToBox(title, {
      width: width - 2 * look.title.padding - (timer ? timer.width + look.title.margin : 0),
    });
    this.setContentSize(chatWidth, height);
    this.setAnchorPoint(0.5, 0.5);
    bubble.setContentSize(width, height);
    bubble.setAnchorPoint(0.5, 0.5);
    // The row spans the whole chat and the bubble stands at one side of it. With chat 600, inset
    // 20 and width 300 the middle is at 170, or at 430 for the player's own message.
    const x = look.inset + width / 2;
    this.addChild(bubble).setPosition(isOwn ? chatWidth - x : x, height / 2);
    const bodyHeight = height - look.title.height;
    // The body reaches up to half the title's height, and the title plate is added after it and
    // covers the overlap, so no gap shows between them. With body 100 and title 40 they span 0 to
    // 120 and 100 to 140.
    this.addPlate(
      isOwn
        ? frame('my_clan_window', 'massage_content_orange_bg')
        : frame('my_clan_window', 'massage_content_bg'),
      0,
      bodyHeight + look.title.height / 2,
    );
    this.addPlate(
      PHRASE_TYPES.includes(message.type)
        ? frame('my_clan_window', 'massage_blue_title_bg')
        : frame('my_clan_window', 'massage_green_title_bg'),
      bodyHeight,
      look.title.height,
    );
    this.addArrow(isOwn);
    bubble.addChild(title, 1);
    // Fitting may have scaled the title, so half of its scaled width is what puts its left edge at
    // the padding.
    title.setPosition(look.title.padding + (title.width * title.scaleX) / 2, height - look.title.height / 2);
    if (timer) {
      const edge = width - look.title.padding;
      bubble.addChild(timer, 1).setPosition(edge - timer.width / 2, height - look.title.height / 2);
    }
    const foot = this.helpButtons.size > 0 ? look.content.foot : 0;
    // Raising the middle by half the foot leaves the foot free below the last answer: with body
    // 170 and foot 10 the content, 160 high, is centred at 90 and spans 10 to 170.
    bubble.addChild(content, 1).setPosition(width / 2, (bodyHeight + foot) / 2);
    this.listen();
    // The first update is instant: it sets the bar without animation and leaves the toolbar alone.
    this.updateHelp(true);
    this.updateGift();
    if (message.isFresh()) this.appear();
  }

  /**
   * Here y is the plate's lower edge, measured from the bottom of the bubble.
   */
  private addPlate(picture: string, y: number, height: number): void {
    const plate = createScale9Sprite(picture, Scale9Rect.TwoPixelXY);
    plate.setContentSize(this.bubble.width, height);
    this.bubble.addChild(plate).setPosition(this.bubble.width / 2, y + height / 2);
  }

  private addArrow(isOwn: boolean): void {
    const { arrow: place } = this.look;
    const { width, height } = this.bubble;
    const arrow = new Sprite(
      isOwn ? frame('my_clan_window', 'massage_orange_arrow') : frame('my_clan_window', 'massage_arrow'),
    );
    // The arrow overlaps the bubble by place.x. At 20 wide with place.x 4, its middle lies 6
    // outside the edge, on the right for the player's own message and on the left for others.
    const x = arrow.width / 2 - place.x;
    this.bubble
      .addChild(arrow)
      .setPosition(isOwn ? width + x : -x, height - this.look.title.height + place.y);
  }

  // ---- the title

  private createTitle(): Node {
    const { message } = this;
    const { margin, avatar: height } = this.look.title;
    const isOwn = message.isUserMessage();
    const avatar = Avatar.create({ id: message.playerId, avatar: message.getPlayerAvatar() }, isOwn);
    fitToBox(avatar, { height });
    const name = isOwn
      ? Messages.get('ClanMessage.you')
      : `${cutPlayerName(message.getPlayerName(), NAME_LENGTH)}:`;
    // One text, so that it is read in the right direction.
    const text = message.isHelpMessage() ? `${name} ${Messages.get('ClanMessage.sendEnergy')}` : name;
    return row([avatar, __generateNotLocalizedText(text, styles.FONTS.CLAN_CHAT_USERNAME_TEXT)], margin);
  }

  /** When it has run out, the message leaves the chat. */
  private createTimer(): Node | undefined {
    // Without a time limit there is no timer, and the title gets the full width.
    const left = this.message.getTimeLeft();
    if (left === undefined) return undefined;
    // Put off until the countdown's own callback is over, because the refresh can remove this very
    // row, and the countdown with it.
    const onFinish = () => this.scheduleOnce(() => mirvane.clanMessages!.onMessagesUpdated(), 0);
    const font = styles.FONTS.CLANS_CHAT_TIMER_TEXT;
    return CountDownView.create(new CountDown(left, { onFinish }), { font });
  }

  // ---- what it says

  private createContent(): Node {
    const { message } = this;
    const isOwn = message.isUserMessage();
    if (message.isGiftMessage()) return isOwn ? this.createSentGift() : this.createGift();
    if (message.isHelpMessage()) return isOwn ? this.createOwnRequest() : this.createRequest();
    const { CLAN_CHAT_PHRASE, CLAN_CHAT_TEAMMATE_PHRASE } = styles.FONTS;
    return generateOnlyText(phraseText(message.type), isOwn ? CLAN_CHAT_PHRASE : CLAN_CHAT_TEAMMATE_PHRASE);
  }

  private createButton(text: string, onClicked: () => void): Button {
    return Button.create({ ...this.look.button, text, onClicked });
  }

  private createBar(): Node {
    const { width, iconHeight } = this.look.bar;
    const bar = ScaledProgressBar.create({
      progress: frame('my_clan_window', 'bar_clanwindow'),
      background: frame('my_clan_window', 'bg_clanwindow'),
      barText: { text: '0/0', font: styles.FONTS.CLAN_LIGHT_TEXT },
    });
    bar.setLength(width);
    const icon = new Sprite(frame('reward_icons', 'reward_energy_png'));
    fitToBox(icon, { height: iconHeight });
    bar.addChild(icon, 2).setPosition(0, bar.height / 2);
    this.bar = bar;
    if (mirvane.config.debugMode) onClick(bar, () => this.helpAsOther());
    return bar;
  }

  /** Developers have no second player at hand. */
  private helpAsOther(): void {
    const { message } = this;
    // Leaves out the sender and those who have helped already, so each press finds another member.
    // When none is left, nothing is sent.
    const known = [message.playerId, ...message.listHelp().map(({ senderId }) => senderId)];
    const other = mirvane.userClan!.players.find(({ id }) => !known.includes(id));
    if (other) mirvane.clanMessages!.sendHelp(message, other.id);
  }

  private createRequest(): Node {
    const { message } = this;
    const text = Messages.get('ClanMessage.helpButton');
    // The button is not disabled by the click itself; updateHelp does that once the message says
    // the player can't help.
    this.sendHelpButton = this.createButton(`${text} %% x${ClansConfig.HELP.energy}`, () =>
      mirvane.clanMessages!.sendHelp(message),
    );
    return row([this.createBar(), this.sendHelpButton], this.look.content.margin);
  }

  private createOwnRequest(): Node {
    const { help, line } = this.look.content;
    const lines = this.message.listReadyHelp().map((answer) => this.createAnswer(answer));
    // The bar sits in a node of exactly the height that measure counts for it. Together with the
    // fixed height of each line and the margin of 0, this makes the content as high as measured,
    // apart from the foot.
    const bar = new Node();
    bar.setContentSize(this.look.bar.width, help);
    bar.setAnchorPoint(0.5, 0.5);
    bar.addChild(this.createBar()).setPosition(bar.width / 2, bar.height / 2);
    for (const each of lines) each.setContentSize(each.width, line);
    return Layout.create([bar, ...lines], { direction: VERTICAL, margin: 0, x: 0 });
  }

  /** A member has given something. */
  private createAnswer(help: ClanHelp): Node {
    const { message } = this;
    const { answer: places, content } = this.look;
    const avatar = Avatar.create({ id: help.senderId, avatar: help.senderAvatar });
    fitToBox(avatar, { height: places.avatar });
    const font = styles.FONTS.CLAN_PROPERTY_TEXT;
    const text = Layout.create(
      [
        __generateNotLocalizedText(cutPlayerName(help.senderName, NAME_LENGTH), font),
        generateOnlyText('ClanMessage.helpYou', font),
      ],
      places.lines,
    );
    fitToBox(text, places.text);
    const claim = Messages.get(textKey('Claim'));
    // The callback names the button that is still being created. That works because it runs on a
    // click, when the constant has its value.
    const button = this.createButton(`${claim} %% x${ClansConfig.HELP.energy}`, () =>
      mirvane.clanMessages!.collectHelp(message, help, button),
    );
    this.helpButtons.set(help, button);
    return row([avatar, text, button], content.margin);
  }

  /**
   * Returns the parts without a layout, so that createGift can put its button into the same row.
   */
  private createGiftText(text: string, width: number): Items {
    const { icon: size, text: room } = this.look.gift;
    const label = generateOnlyText(text, styles.FONTS.CLAN_PROPERTY_TEXT);
    fitLines(label, { width, height: room.height });
    const icon = new Sprite(frame('my_clan_window', 'clan_gift'));
    fitToBox(icon, { height: size });
    return [icon, label];
  }

  /** Where others have a button, there is room for words. */
  private createSentGift(): Node {
    const { gift, button, content } = this.look;
    return row(
      this.createGiftText('ClanMessage.youEarnGift', gift.text.width + button.width),
      content.margin,
    );
  }

  private createGift(): Node {
    const { message } = this;
    const { gift } = message;
    const items = this.createGiftText('ClanMessage.earnedGift', this.look.gift.text.width);
    // Without a gift there is no button, and updateGift then has nothing to do. A gift already
    // received still gets one, with other words, which the first updateGift disables.
    if (gift)
      this.collectGiftButton = this.createButton(
        gift.isReceived()
          ? 'ClanMessage.giftClaimed'
          : `${Messages.get('ClanMessage.claimGiftButton')} @@ x${gift.getAmount()}`,
        () => mirvane.clanMessages!.collectGift(message, gift),
      );
    return row([...items, this.collectGiftButton], this.look.content.margin);
  }

  // ---- changes

  private listen(): void {
    const { message } = this;
    // Brings the bubble from the opacity that appear gave it to full.
    message.onMessagePosted = this.createListener(() => void this.bubble.runAction(fadeTo(0.15, 255)));
    message.onHelpUpdated = this.createListener(() => this.updateHelp());
    message.onGiftUpdated = this.createListener(() => this.updateGift());
  }

  /** The server has not taken it yet. */
  private appear(): void {
    const { bubble } = this;
    // Opacity reaches the children just where cascading is on, so the bubble must be complete by
    // now; this is why build calls appear last.
    bubble.setCascadeOpacityEnabledRecursively(true);
    bubble.opacity = WAITING;
    bubble.setScale(0);
    bubble.runAction(scaleTo(0.3, 1).easing(backOut));
  }

  /**
   * Serves both kinds of help request: others have the button to send help, the player's own has
   * those to collect it. For phrases and gifts there is no bar, and it returns at once.
   */
  private updateHelp(instant = false): void {
    const { message, bar, sendHelpButton, helpButtons } = this;
    if (!bar) return;
    const [current, total] = [message.getCurrentHelp(), message.getTotalHelp()];
    // Two of five gives 40, next to the text 2/5.
    const percentage = (100 * current) / total;
    bar.updateBarText(`${current}/${total}`);
    if (instant) bar.setPercentage(percentage);
    else {
      bar.animatedChange(percentage);
      bar.barTextBlock!.runAction(sequence(scaleTo(PULSE, 1.1), scaleTo(PULSE, 1)));
    }
    // Buttons are disabled here and not enabled again, so going through all of them at each update
    // does no harm.
    for (const [help, button] of helpButtons) if (help.isReceived()) button.disable();
    if (sendHelpButton && !message.canHelp()) sendHelpButton.disable();
    if (!instant) mirvane.toolbar.resetByType('clans');
  }

  private updateGift(): void {
    const { collectGiftButton: button, message } = this;
    // The check for a disabled button lets the rest run once: later updates of a received gift
    // don't reset the toolbar again.
    if (!button || !message.gift?.isReceived() || button.disabled) return;
    button.disable();
    mirvane.toolbar.resetByType('clans');
  }
}
