import type { DialogueStage } from '../../src/framework/ui/dialogues/Dialogue.ts';

/** Two who talk, line after line: the first one begins, and the other stands on the right. */
export const talk = (first: string, second: string, lines = 3): readonly string[] =>
  Array.from({ length: lines }, (_, index) => (index % 2 === 0 ? first : second));

/** Who speaks, line by line. The lines are texts, numbered from 1: "Story.king_3.1". */
export const makeDialogue = (name: string, roles: readonly string[]): DialogueStage[] =>
  roles.map((_, index) => stage(name, roles, index));

/** Whoever is there stays there, on his side. */
function stage(name: string, roles: readonly string[], index: number): DialogueStage {
  const [left, right] = [roles[0]!, roles[1]!];
  const person = (role: string, orientation: 'left' | 'right') => ({ role, orientation });
  const text = `${name}.${index + 1}`;
  return roles[index] === left
    ? { person: person(left, 'left'), ...(index > 0 && { person2: person(right, 'right') }), text }
    : { person: person(right, 'right'), person2: person(left, 'left'), text };
}
