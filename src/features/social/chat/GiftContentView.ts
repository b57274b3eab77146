/*
 * Builds the inside of a gift's bubble: a heading, a plate with the content, and the answer
 * buttons. findText decides first: gifts that need an explanation show a text on the plate, and
 * the others show their rewards under a heading. The buttons appear only while the chat still
 * offers the gift, and a click hands the message and the answer to chat.acceptGift.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { humanReadableNumber } from '../../../engine/util/numbers.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { RewardsListComponent } from '../../../framework/rewards/RewardsListComponent.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import type { Chat } from './Chat.ts';
import { type ChatGift, isOfFinishedExpedition } from './ChatGift.ts';
import type { ChatMessage } from './ChatMessage.ts';
import { getChatArea } from './chatArea.ts';

/** Of the window. */
const WIDTH = 0.6;
/** The stage at which ingredients are shown. */
const HARVESTED_STAGE = 4;

/** What the help desk gives, with its answers. */
export class GiftContentView extends Layout {
  constructor(
    private readonly chatMessage: ChatMessage,
    private readonly chat: Chat,
  ) {
    // The list starts empty because the constructor's own fields are assigned only after super
    // returns; build fills it.
    super([], { direction: VERTICAL, margin: styles.GiftContentView.margin, x: 0 });
  }

  override build(): void {
    const { max } = styles.GiftContentView;
    const gift = this.chatMessage.gift!;
    const width = Math.min(getChatArea().width * WIDTH, max);
    const text = findText(gift);
    // Exactly one of text and reward is set, which is why the assertion in the next line holds.
    const reward = text ? undefined : listRewards(gift);
    const content = text ? createText(text.key, width, text.parameters) : createRewards(reward!, width);
    this.setItems([
      reward && createText('herolevels' in reward ? 'AdminGiftsHeroes' : 'AdminGiftsText', width),
      this.createPlate(content, width),
      this.createAnswers(gift),
    ]);
  }

  private createPlate(content: Node, width: number): Node {
    const { minHeight, margin } = styles.GiftContentView;
    const plate = createScale9Sprite(frame('chat', 'gift_bg'), Scale9Rect.TwoPixelXY);
    const mark = this.chatMessage.isGiftTaken() ? new Sprite(frame('chat', 'checkmark_gift')) : undefined;
    // A taken gift gets a strip for the mark below its content. With content 100, margin 10 and
    // mark 20 the plate is 140 high, unless minHeight asks for more: the mark fills 10 to 30 and
    // the content 30 to 130.
    const markHeight = mark?.height ?? 0;
    plate.setContentSize(width + 2 * margin, Math.max(content.height + 2 * margin + markHeight, minHeight));
    plate.addChild(content).setPosition(plate.width / 2, (plate.height + markHeight) / 2);
    if (mark)
      plate.addChild(mark).setPosition(plate.width - mark.width / 2 - margin, markHeight / 2 + margin);
    return plate;
  }

  private createAnswers(gift: ChatGift): Node | undefined {
    // Without an offer there is no row of buttons at all, while the plate stays.
    if (!this.chat.isOffered(this.chatMessage)) return undefined;
    const { margin, width, height } = styles.GiftContentView.buttons;
    const create = (text: string, isAccepted: boolean) =>
      Button.create({
        text,
        type: styles.ChatButtons.answer,
        textVariant: 'strict_black',
        width,
        height,
        onClicked: () => this.chat.acceptGift(this.chatMessage, isAccepted),
      });
    // Only these two kinds can be declined with a button; the others, a restore included, show a
    // single Accept.
    const isMove = gift.kind === 'progress' || gift.kind === 'metha';
    return Layout.create([isMove && create('No', false), create(isMove ? 'Yes' : 'Accept', true)], {
      direction: HORIZONTAL,
      margin,
      y: 0,
    });
  }
}

function createText(key: string, width: number, parameters?: TextParameters): Node {
  const label = generateOnlyText(key, styles.ChatMessageView.fonts.message, parameters);
  label.setHorizontalAlignment('center');
  label.setWrapWidth(width);
  return label;
}

/** Gifts that change something else than what the player owns. */
function findText(gift: ChatGift): { key: string; parameters?: TextParameters } | undefined {
  // Undefined means that the rewards themselves are shown: for ingredients, and for presents whose
  // expedition is not finished.
  if (gift.kind === 'progress') {
    const levelNo = humanReadableNumber(gift.episode, gift.level);
    return { key: 'AdminSetProgress.Text', parameters: { levelNo } };
  }
  // The text comes with the gift itself, as the game's own readGift made it.
  if (gift.kind === 'metha') return gift.text;
  if (gift.kind === 'restore') return { key: 'AdminRestoreProgress.Text', parameters: { userId: gift.id } };
  if (gift.kind === 'unknown') return { key: 'AdminSetMethaProgress.Text.Unavailable' };
  // Presents for a finished expedition show this notice in place of their rewards.
  return isOfFinishedExpedition(gift) ? { key: 'ItemsFromCompletedExpedition' } : undefined;
}

function listRewards(gift: ChatGift): RewardMap {
  if (gift.kind === 'presents') return gift.reward;
  // build asks only for presents and ingredients, as findText covers the other kinds; those would
  // give an empty list.
  const amounts = gift.kind === 'harvested' ? Object.entries(gift.amounts) : [];
  // Amounts of { a: 3 } become one unit with code "a", stage 4 and amount 3.
  return { unit: amounts.map(([code, amount]) => ({ code, stage: HARVESTED_STAGE, amount })) };
}

function createRewards(reward: RewardMap, width: number): Node {
  // Hero levels are set in three columns, other rewards in two.
  const list = RewardsListComponent.create(reward, {
    columns: 'herolevels' in reward ? 3 : 2,
    font: styles.GiftContentView.font,
    textDirection: HORIZONTAL,
    noShowControls: true,
  });
  // Only the width is bounded: on a content width of 500 the list gets 450.
  fitToBox(list, { width: width * 0.9 });
  return list;
}
