import { styles } from '../../boot/base/styles.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { json } from '../../boot/resources/links.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import { Metha } from '../../framework/core/Metha.ts';
import type { MethaConfig } from '../../framework/core/mainObject.ts';
import { Dialogue } from '../../framework/ui/dialogues/Dialogue.ts';
import { DialogueView } from '../../framework/ui/dialogues/DialogueView.ts';
import type { PersonEntry } from '../../framework/ui/persons/PersonsLibrary.ts';
import { mirvane } from '../../mirvane.ts';
import { AllDoneWindow } from './AllDoneWindow.ts';

const LAST = 'Final';

/** What the places around levels have in common. */
export const MethaHelper = {
  /** Before anybody plays: what is wrong with the place shows at once. */
  prepare(): void {
    const config = MethaHelper.readConfig();
    if (!config || mirvane.meta.getType() !== Metha.FARM) return;
    Object.assign(styles.PersonsLibrary, MethaHelper.listPersons());
    MethaHelper.validateQuestItems(config);
    if (mirvane.config.debugMode) MethaHelper.validateDialogues(config);
  },

  readConfig: (): MethaConfig | undefined => mirvane.meta.getMainObject().readConfig?.(),

  /** Those who live on a farm, each with a bundle of his own. */
  listPersons(): Record<string, PersonEntry> {
    const persons: Record<string, PersonEntry> = {};
    for (let name = 'person0'; bundles[name]; name = `person${Object.keys(persons).length}`)
      persons[name] = { name, json: json(name, name) };
    return persons;
  },

  /** Throws when an item of a quest has no picture. */
  validateQuestItems({ questItems = [] }: MethaConfig): void {
    for (const [index, item] of questItems.entries())
      if (!hasFrame('farm_windows', `item${index}`)) throw new Error(`No questItem resource - ${item}`);
  },

  /** Throws when somebody speaks who is not among the persons of the project. */
  validateDialogues({ dialogues = {} }: MethaConfig): void {
    for (const phrase of Object.values(dialogues).flatMap((phrases) => phrases ?? [])) {
      const [role = ''] = typeof phrase.person === 'string' ? phrase.person.split('_') : [];
      if (role && !(role in mirvane.config.persons)) throw new Error(`No person: ${role}`);
    }
  },

  createDialogue({ dialogues = {} }: MethaConfig, name: string): Dialogue | undefined {
    const phrases = dialogues[name];
    return phrases && new Dialogue(phrases, { autoClose: true, showUp: true });
  },

  /** Nothing is left to do around the levels. */
  allIsComplete(done: () => void, config: MethaConfig): void {
    const { meta } = mirvane;
    const dialogue = MethaHelper.createDialogue(config, LAST);
    meta.compound(done, [
      (goOn) => {
        if (!dialogue) return goOn();
        dialogue.on('afterClose', goOn);
        new DialogueView(dialogue).open();
        dialogue.run();
      },
      (goOn) => meta.openWindow(goOn, () => new AllDoneWindow().open()),
    ]);
  },
};
