/*
 * Shows quest windows over a real board. Each section opens the board, opens some units in the
 * library, replaces the running quests by the given ids and then lets windowSection show the
 * window. The ids must exist in the quest config of that board.
 */
import type { Merge } from '../merge/game/Merge.ts';
import { FinishQuestWindow } from '../merge/quests/FinishQuestWindow.ts';
import type { Quest } from '../merge/quests/Quest.ts';
import { QuestsWindow } from '../merge/quests/QuestsWindow.ts';
import { StartQuestWindow } from '../merge/quests/StartQuestWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { content, openBoard } from './island.ts';
import { windowSection } from './windows.ts';

/** A window over a board on which these quests run. */
const withQuests = (
  name: string,
  ids: readonly string[],
  open: (game: Merge, quests: readonly Quest[]) => void,
): GallerySection => ({
  name,
  async build(stage) {
    const game = await openBoard(stage, content);
    const { quests } = game;
    // Opens 16 units in one go, stages 0 to 3 of four codes.
    mirvane.unitsLibrary.openTogether(() => {
      for (const code of ['wood', 'stone', 'bear', 'wheat'])
        for (const last of [0, 1, 2, 3]) mirvane.unitsLibrary.openUnit({ code, stage: last });
    });
    // The board's own quests are dropped first, so that they don't mix with the ones asked for.
    quests.quests = [];
    quests.startQuests(ids.map((id) => quests.config![id]!));
    for (const quest of quests.quests) quest.setFresh(false);
    // This needs the quests to be started already, as it takes the first of them.
    quests.chooseSelected(quests.quests[0]);
    // The caller's function is wrapped in an object with an open method, which is all
    // windowSection gets here. The quests are read when it opens, so it sees the list as it is
    // then.
    await windowSection(name, () => ({ open: () => open(game, quests.quests) })).build(stage);
  },
});

/**
 * The section 'quests' takes the first five, up to 'r_builditems'; 'quests-many' takes all eight.
 * A change of order changes the shorter one.
 */
const many = [
  'wood_4',
  'openfog_3',
  'bear_6',
  'crystal_use',
  'r_builditems',
  'king_3',
  'candies_4',
  'wood_9',
];

export const questSections: GallerySection[] = [
  withQuests('quests', many.slice(0, 5), (game) => new QuestsWindow(game).open()),
  withQuests('quests-many', many, (game) => new QuestsWindow(game).open()),
  withQuests('quest-new', ['wood_4'], (game, quests) => new StartQuestWindow(game, quests).open()),
  withQuests('quests-new', ['openfog_3', 'bear_6'], (game, quests) =>
    new StartQuestWindow(game, quests).open(),
  ),
  withQuests('quest-done', ['wood_9'], (_game, [quest]) => new FinishQuestWindow(quest!).open()),
];
