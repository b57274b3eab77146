/*
 * Makes sure that an icon whose picture and plate were moved to the row by `createLayers` still
 * answers a touch as one thing.
 */
import { expect, it } from 'vitest';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { touches } from '../../../test/touches.ts';
import { showWindows } from '../../../test/windows.ts';
import { Node } from '../../engine/Node.ts';
import { Quest } from './Quest.ts';
import { QuestIcon } from './QuestIcon.ts';

it('moves as a whole when it is touched, also where its picture stands on the row', () => {
  usePageStorage();
  const game = openMergeGame({ rows: ['..'] });
  const stage = showWindows();
  const row = stage.scene.addChild(new Node());
  const quest = new Quest(game, { quest: { type: 'merge' } }, { id: 'merge' });
  const icon = row.addChild(QuestIcon.create(quest, { clickable: true }));
  icon.setContentSize(100, 100);
  icon.createLayers(row);
  touches(stage).down(icon.x, icon.y);
  stage.frame();
  // The row now has two children, the icon and its `front`. The touch reaches the icon, and
  // `update` hands the same value on during the frame.
  expect(row.children.map(({ feedback }) => feedback)).toEqual([0.97, 0.97]);
});
