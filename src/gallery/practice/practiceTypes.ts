import type { GameType } from '../../boot/config/projects.ts';
import { mirvane } from '../../mirvane.ts';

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

/** The one that is practised. */
export function findPracticeType(): PracticeType {
  const { name, subtype, type } = mirvane.config;
  return practiceTypes.find(
    (each) => each.type === type && each.subtype === subtype && (!each.name || each.name === name),
  )!;
}

/** The sections of the gallery, by the places of their types. */
export const sectionName = (index: number) => (index ? `levels-practice-${index + 1}` : 'levels-practice');

export const nextPractice = () =>
  sectionName((practiceTypes.indexOf(findPracticeType()) + 1) % practiceTypes.length);
