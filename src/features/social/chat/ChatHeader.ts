/*
 * Draws the bar at the top of the chat with the back button and the title, and closes the scene
 * from it. build makes the row once, and place fits it to the chat area, then again on each
 * changeSceneSize. Leaving goes through the shared Chat: its closing flag is raised at once, while
 * the scene itself closes after a delay.
 */
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { styles } from '../../../boot/base/styles.ts';
import { system } from '../../../boot/native/system.ts';
import { frame } from '../../../boot/resources/links.ts';
import { host } from '../../../engine/host.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Chat } from './Chat.ts';
import { getChatArea } from './chatArea.ts';

/** Of the window. */
const WIDEST = 0.8;
/** Milliseconds; a phone's keyboard needs longer to go. */
const LEAVING = { usual: 100, typing: 500 };

/** The way back, and what this is. */
export class ChatHeader extends Node {
  private readonly background = createScale9Sprite(frame('chat', 'panelup'), Scale9Rect.TwoPixelXY);
  private row!: Layout;

  constructor(private readonly chat: Chat) {
    super();
  }

  override build(): void {
    // The Chat comes from outside, so a flag raised by an earlier leave would otherwise still
    // stand.
    this.chat.closing = false;
    const { margin, back } = styles.ChatScene.header;
    const button = Button.create({
      type: styles.ChatButtons.bare,
      noBg: true,
      content: new Sprite(frame('chat', 'icon_back')),
      width: back,
      height: back,
      onClicked: () => this.leave(),
    });
    const title = generateOnlyText('ChatTitle', styles.FONTS.TEXT);
    this.row = Layout.create([button, title], { direction: HORIZONTAL, margin, y: 0 });
    this.addChild(this.background);
    this.addChild(this.row);
    this.place();
    mirvane.eventBus.on('changeSceneSize', () => this.place(), this);
  }

  private place(): void {
    const { height, left } = styles.ChatScene.header;
    const area = getChatArea();
    this.setContentSize(area.width, height);
    // Positions count from the lower edge, so this puts the bar against the top of the area.
    this.setPosition(0, area.y + area.height - height);
    this.background.setContentSize(this.getContentSize());
    this.background.setPosition(this.width / 2, height / 2);
    // Shrinks but never enlarges: a row 500 wide in an area of 400 gets at most 320 / 500 = 0.64,
    // or less if its height demands it.
    this.row.setScale(Math.min(1, (area.width * WIDEST) / this.row.width, height / this.row.height));
    this.row.setPosition(this.width / 2 - left, height / 2);
  }

  private leave(): void {
    const { chat } = this;
    chat.closing = true;
    const delay = system.isMobile && chat.editingMode ? LEAVING.typing : LEAVING.usual;
    // The running scene is looked up when the time is over, not at the click; if it has no
    // closeAction, nothing happens.
    host.setTimeout(() => getRunningScene()?.closeAction?.(), delay);
  }
}
