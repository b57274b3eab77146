import { repairs } from '../data/quests.ts';

/** The lines of stories, by the keys under which the game looks them up. */
export const storyTexts = (stories: Readonly<Record<string, readonly string[]>>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(stories).flatMap(([key, lines]) =>
      lines.map((line, index) => [`Story.${key}.${index + 1}`, line]),
    ),
  );

/** The names of those who speak. */
export const personTexts = (persons: Readonly<Record<string, string>>): Record<string, string> =>
  Object.fromEntries(Object.entries(persons).map(([role, name]) => [`Dialogue.person.${role}`, name]));

/** What is said as a quest begins. */
export const questLines = (lines: Readonly<Record<string, string>>): Record<string, string> =>
  Object.fromEntries(Object.entries(lines).map(([id, line]) => [`Quest.${id}.1`, line]));

/** Each step in which something on a journey becomes whole again is a quest. */
export const repairTitles = (titles: {
  open: string;
  build: string;
  repair: string;
}): Record<string, string> =>
  Object.fromEntries(
    repairs.map((id) => {
      if (id.startsWith('rpdoorway')) return [`Quest.${id}.title`, titles.open];
      return [`Quest.${id}.title`, id.startsWith('xmbridge') ? titles.build : titles.repair];
    }),
  );
