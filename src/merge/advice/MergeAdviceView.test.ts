import { expect, it } from 'vitest';
import { ShownBoard } from '../../../test/boardView.ts';
import { lessonLegend } from '../../../test/lessons.ts';
import { MergeAdviceView } from './MergeAdviceView.ts';

it('lets a group be seen behind what hides it, for as long as it points there', () => {
  const board = new ShownBoard({ rows: ['.....', '...s.', '.ttt.', 's.s..'], legend: lessonLegend });
  const { game, view } = board;
  const trees = [board.viewAt(0, 3), board.viewAt(2, 3), board.viewAt(3, 1)].map(({ sprite }) => sprite);
  for (const tree of trees) tree.setContentSize(120, 300);
  const advice = new MergeAdviceView(game.advice, view);
  const cells = [1, 2, 3].map((x) => ({ x, y: 2 }));
  const look = () => trees.map(({ opacity }) => opacity < 255);
  advice.showHint({ cells: cells.slice(0, 2), mergeCluster: cells });
  expect(look()).toEqual([true, true, false]);
  advice.hideHint(true);
  expect(look()).toEqual([false, false, false]);
  game.stop();
});
