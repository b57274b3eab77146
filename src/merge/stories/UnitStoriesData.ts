import { bundles } from '../../boot/resources/bundles.ts';
import { json } from '../../boot/resources/links.ts';
import { processVirtualJson } from '../../boot/resources/resolve.ts';
import { loader } from '../../engine/Loader.ts';
import type { DialogueData } from '../../framework/ui/dialogues/Dialogue.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

export interface UnitStory {
  /** The lines are keys of texts. */
  dialogue: DialogueData;
  /** The lesson "story_" with this name follows. */
  id?: string;
  /** Of a block of fog: the units that are shown when it has opened. */
  target?: UnitReference;
}

/** By pages of the travel book; "default" serves all others. */
type StoryByPage = Partial<Record<string, UnitStory>>;
interface StoriesFile {
  unitStories: Record<string, StoryByPage>;
}

const BUNDLE = 'unit_stories_data';
const MAIN_FILE = 'unitStories_json';
/** What the first large gift of the fog is about. */
const FIRST_PILE = { fog: 'fog_fog4_0', target: { code: 'wood', stage: 0 } };

const readStories = (name: string) => loader.get<StoriesFile>(processVirtualJson(json(BUNDLE, name)) ?? '');

/** The stories by the key of a unit, or by "fog_" and a block. The files of boards add theirs to those of the island. */
export function readUnitStories(): Record<string, StoryByPage> {
  const jsons = bundles[BUNDLE]?.jsons ?? {};
  const names = Object.keys(jsons).sort((a, b) => Number(b === MAIN_FILE) - Number(a === MAIN_FILE));
  const stories: Record<string, StoryByPage> = {};
  for (const name of names)
    for (const [key, byPage] of Object.entries(readStories(name)?.unitStories ?? {}))
      stories[key] = { ...stories[key], ...byPage };
  const pile = stories[FIRST_PILE.fog]?.default;
  if (pile)
    stories[FIRST_PILE.fog] = { ...stories[FIRST_PILE.fog], default: { ...pile, target: FIRST_PILE.target } };
  return stories;
}
