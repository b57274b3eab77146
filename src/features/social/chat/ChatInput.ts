/*
 * Lets the player write a line, keeps it as the chat's draft and posts it. Each change of the
 * text, by typing or by code, has to pass through refresh, which copies it to chat.draft and
 * brings the button and the counter up to date. In the other direction takeDraft fills the field
 * from chat.draft, at the start and whenever the chat emits returnMessageBack. The editingMode
 * flag set here is what the header reads when it picks its delay for leaving.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { TextInput } from '../../../engine/input/TextInput.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../../framework/ui/kit/texts.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Chat } from './Chat.ts';
import { getChatArea } from './chatArea.ts';
import { cleanText } from './cleanText.ts';

const MAX_LENGTH = 500;
/** From these lengths on the player sees how many characters are left, and that there are few. */
const COUNTED = 400;
/**
 * With these limits 399 characters show no counter, 400 show "400/500", and from 450 on the
 * counter is red.
 */
const NEARLY_FULL = 450;

/** The line that the player writes. */
export class ChatInput extends Node {
  private readonly background = createScale9Sprite(frame('chat', 'paneldown'), Scale9Rect.TwoPixelXY);
  private readonly field = createScale9Sprite(frame('chat', 'textbox'), Scale9Rect.TwoPixelXY);
  private readonly counter = __generateNotLocalizedText('', styles.ChatMessageView.fonts.time);
  private button!: Button;
  private input!: TextInput;

  constructor(private readonly chat: Chat) {
    super();
  }

  override build(): void {
    const { button, field } = styles.ChatScene.input;
    this.button = Button.create({
      type: styles.ChatButtons.bare,
      noBg: true,
      content: new Sprite(frame('chat', 'panel_on')),
      contentOff: new Sprite(frame('chat', 'panel_off')),
      width: button.width,
      height: field.height,
      disabled: true,
      onClicked: () => this.send(),
    });
    this.input = this.createInput();
    for (const node of [this.background, this.field, this.counter, this.button]) this.addChild(node);
    this.place();
    // Comes after the button and the input exist, since refresh touches both.
    this.takeDraft();
    const { chat } = this;
    chat.on('returnMessageBack', () => this.takeDraft(), this);
    // An event without a text clears the placeholder.
    chat.on('updatePlaceholder', (text = '') => this.setPlaceholder(text), this);
    mirvane.eventBus.on('changeSceneSize', () => this.place(), this);
  }

  private place(): void {
    const { height, field, button, counter } = styles.ChatScene.input;
    const area = getChatArea();
    this.setContentSize(area.width, height);
    this.setPosition(0, area.y);
    this.background.setContentSize(this.getContentSize());
    this.background.setPosition(this.width / 2, height / 2);
    this.field.setContentSize(area.width - field.besides, field.height);
    this.field.setPosition((area.width - button.width) / 2, height / 2);
    this.button.setPosition(area.width - button.width / 2 - 10, height / 2);
    this.counter.setPosition(area.width - counter.right - counter.width / 2, counter.bottom);
    // It stays the same one: the keyboard changes the page's size, and would go with it.
    this.input.setContentSize(this.field.width - field.insetX, field.height - field.insetY);
  }

  private createInput(): TextInput {
    const { field } = styles.ChatScene.input;
    // The width is provisional: the field gets its real size only in place, which then sizes the
    // input too.
    const input = new TextInput({
      width: this.field.width,
      height: field.height - field.insetY,
      maxLength: MAX_LENGTH,
      fontSize: field.fontSize,
      fontFamily: 'strict, sans-serif',
      color: '#2e363c',
      onBegin: () => {
        this.chat.editingMode = true;
      },
      onEnd: () => {
        this.chat.editingMode = false;
      },
      onChange: () => this.refresh(),
      onReturn: () => this.send(),
    });
    this.field.addChild(input).setPosition(field.insetX / 2, field.insetY / 2);
    return input;
  }

  private refresh(): void {
    const text = this.input.value;
    this.chat.draft = text;
    // The button goes by the cleaned text, so a text of which cleanText leaves nothing cannot be
    // sent; the draft and the counter keep the text as typed.
    if (cleanText(text)) this.button.enable();
    else this.button.disable();
    this.counter.visible = text.length >= COUNTED;
    this.counter.setPlainString(`${text.length}/${MAX_LENGTH}`);
    const { COLOR_RED, COLOR_BROWN } = styles.COLORS;
    this.counter.color = text.length >= NEARLY_FULL ? COLOR_RED : COLOR_BROWN;
  }

  private send(): void {
    const text = cleanText(this.input.value);
    // The return key comes here without passing the button, so its disabled state does not cover
    // this case.
    if (!text) return;
    this.input.value = '';
    // Emptying the field comes before posting, because refresh also empties the draft. Done
    // afterwards, it would wipe a text that the chat hands back during postMessage.
    this.refresh();
    this.chat.postMessage(text);
  }

  /** With what could not be sent. */
  private takeDraft(): void {
    // Replaces whatever stands in the field at that moment; refresh then writes the same text back
    // to the draft.
    this.input.value = this.chat.draft;
    this.refresh();
  }

  private setPlaceholder(text: string): void {
    this.input.setPlaceholder(text);
  }
}
