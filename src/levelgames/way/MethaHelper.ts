import { hasFrame } from '../../boot/resources/resolve.ts';
import { Dialogue, type DialogueStage } from '../../framework/ui/dialogues/Dialogue.ts';
import { DialogueView } from '../../framework/ui/dialogues/DialogueView.ts';
import { mirvane } from '../../mirvane.ts';
import { AllDoneWindow } from './AllDoneWindow.ts';

/** What a place around the levels is made of. */
export interface MethaConfig {
  questItems?: readonly string[];
  dialogues?: Partial<Record<string, readonly DialogueStage[]>>;
}

const LAST = 'Final';

/** What the places around levels have in common. */
export const MethaHelper = {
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
