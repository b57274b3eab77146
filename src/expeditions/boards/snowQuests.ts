import { Messages } from '../../framework/core/Messages.ts';
import { SPAWN } from '../../merge/game/events.ts';
import type { QuestTable } from '../../merge/quests/QuestEntry.ts';
import { mirvane } from '../../mirvane.ts';

const gnome = { code: 'xmgnome', stage: 0 };

/** Besides these, `addCampaignQuest` makes those of planes and of the bridge. */
export const snowQuests: QuestTable = {
  xmgnome_0: {
    trigger: { fog: 'fog2' },
    dynamic: {
      getTitle: () => Messages.get('Quest.find.title', { name: mirvane.unitsLibrary.getUnitName(gnome) }),
      getIcon: () => gnome,
      // The gnome is found behind the next fog, not made: the quest is reached as soon as he was seen.
      finished: () => mirvane.unitsLibrary.isOpened(gnome),
    },
    quest: { type: SPAWN, unit: gnome },
  },
};
