import type { GameType } from '../../boot/config/projects.ts';

export interface PracticeType {
  title: string;
  type: GameType;
  /** Of a project that has boosters of its own. */
  name?: string;
  subtype?: string;
}

/** The kinds of games whose levels can be practised. */
export const practiceTypes: readonly PracticeType[] = [
  { title: 'Three of a kind', type: 'match3' },
  { title: 'Cards', type: 'solitaire' },
  { title: 'Stacks of words', type: 'board', subtype: 'stacks' },
  { title: 'Letters', type: 'board', name: 'kepsile' },
  { title: 'Tiles', type: 'tile3', name: 'orbelin' },
  { title: 'Differences', type: 'differences', name: 'lumiset' },
];
