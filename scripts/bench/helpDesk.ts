/*
 * Times two pieces of bookkeeping that show nothing on screen: the help desk chat going through
 * messages it has already received, and the reminders for plants. Each entry prepares its data
 * once and hands over the same data in every frame.
 */
import { Chat } from '../../src/features/social/chat/Chat.ts';
import type { LocalPushes } from '../../src/features/social/pushes/LocalPushes.ts';
import { localPushTypes } from '../../src/framework/core/localPushTypes.ts';
import type { Merge } from '../../src/merge/game/Merge.ts';
import { MergePushes } from '../../src/merge/game/MergePushes.ts';
import { mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { makeBusyGame, prepareServices } from './island.ts';

const MESSAGES = 300;
const PLANTS = 500;

export const helpDeskEntries: BenchEntry[] = [
  {
    name: `${MESSAGES} known messages of the help desk`,
    budget: { milliseconds: 2 },
    prepare() {
      prepareServices();
      mirvane.settings = { language: 'en' } as typeof mirvane.settings;
      // Messages lie 7,000 seconds apart, so 300 of them span about 24 days. Nine share a
      // dialogue: index 17 falls into dialogue 1, and questions and answers alternate.
      const records = Array.from({ length: MESSAGES }, (_, index) => ({
        ...{ id: String(index), userId: '7', message: 'Where does the dwarf live? '.repeat(4), tag: '' },
        ...{ postDate: new Date(1.77e12 + index * 7e6).toISOString(), isResponse: index % 2, readByUser: 1 },
        ...{ status: 'open', dialogueId: String(Math.floor(index / 9)) },
      }));
      const chat = new Chat();
      return { frame: () => chat.processMessages(records) };
    },
  },
  {
    name: `reminders when ${PLANTS} plants ripen at once`,
    budget: { milliseconds: 1 },
    prepare() {
      prepareServices();
      const { game } = makeBusyGame();
      // Set after prepareServices, whose own stub says that there is no sender.
      mirvane.localPushes = { hasSender: () => true, sendPush() {} } as unknown as LocalPushes;
      const page = { id: 'main' };
      const pushes = new MergePushes(Object.assign(game, { page }) as unknown as Merge).start();
      return {
        frame() {
          // All updates come first and a single sending follows, as when a whole field ripens
          // together.
          for (let i = 0; i < PLANTS; i++) pushes.updateFruits(localPushTypes.FRUIT_RIPE);
          pushes.sendChanged();
        },
      };
    },
  },
];
