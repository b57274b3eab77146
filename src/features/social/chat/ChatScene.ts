/*
 * Puts the conversation, the header and the input line on one scene around a shared Chat, and
 * starts loading the messages. The three parts do not know one another: they meet through the
 * Chat's fields and events.
 */
import { Environment } from '../../../boot/Environment.ts';
import { frame } from '../../../boot/resources/links.ts';
import { type BackgroundStyles, FixedWidthScene } from '../../../framework/ui/windows/FixedWidthScene.ts';
import { INTERMEDIATE } from '../../../levels/placements/moments.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Chat } from './Chat.ts';
import { ChatHeader } from './ChatHeader.ts';
import { ChatInput } from './ChatInput.ts';
import { ChatView } from './ChatView.ts';

/** Where the player and the help desk write to one another. */
export class ChatScene extends FixedWidthScene {
  /** It is laid out anew for each window. */
  override changeSizeResizeScale = false;

  constructor(private readonly chat: Chat) {
    super();
  }

  override listBundles(): readonly string[] {
    // Only gifts in messages known at the time of the call count; an expedition "x" asks for the
    // bundle "game_x".
    const journeys = this.chat.messages.flatMap(({ gift }) =>
      gift?.kind === 'presents' && gift.expedition ? [`game_${gift.expedition}`] : [],
    );
    return ['chat', 'game', ...journeys];
  }

  override getBackgroundStyles(): BackgroundStyles {
    return { pattern: frame('chat', 'window_bg') };
  }

  override onSceneLoaded(): void {
    super.onSceneLoaded(Environment.SCENE_CHAT);
    const { chat, scene } = this;
    scene.addChild(ChatView.create(chat));
    scene.addChild(ChatHeader.create(chat));
    scene.addChild(ChatInput.create(chat));
    mirvane.placements.run(INTERMEDIATE);
    // Comes after the views are added, so that they already listen when messages arrive.
    chat.load(() => {
      if (chat.hasUnread) chat.markAsRead();
    });
  }
}
