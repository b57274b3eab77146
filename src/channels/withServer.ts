import { Chat } from '../features/social/chat/Chat.ts';
import { ChatScene } from '../features/social/chat/ChatScene.ts';
import { installChatStyles } from '../features/social/chat/styles.ts';
import { Synchronizer } from '../features/sync/Synchronizer.ts';
import { mirvane } from '../mirvane.ts';

/** What every channel has that has a server of the game's. */
export const createSynchronizer = () => new Synchronizer();

export function createChat(): Chat {
  installChatStyles();
  const chat = new Chat().start();
  chat.openScene = (done) => mirvane.scenes.replaceScene(new ChatScene(chat), done);
  return chat;
}
