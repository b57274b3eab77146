import { Messages } from '../../framework/core/Messages.ts';
import { SPAWN } from '../../merge/game/events.ts';
import type { QuestTable } from '../../merge/quests/QuestEntry.ts';
import { mirvane } from '../../mirvane.ts';

const gnome = { code: 'xmgnome', stage: 0 };

/** Planes and the bridge bring theirs. */
export const snowQuests: QuestTable = {
  xmgnome_0: {
    trigger: { fog: 'fog2' },
    dynamic: {
      getTitle: () => Messages.get('Quest.find.title', { name: mirvane.unitsLibrary.getUnitName(gnome) }),
      getIcon: () => gnome,
      // He waits behind the next fog, and nobody makes him.
      finished: () => mirvane.unitsLibrary.isOpened(gnome),
    },
    quest: { type: SPAWN, unit: gnome },
  },
};
