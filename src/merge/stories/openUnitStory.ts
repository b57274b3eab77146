/*
 * Opens a dialogue and lifts the units it is about into its view once it shows up, then removes
 * their lights just before it closes. Units without a view on the board are left out.
 */
import { Dialogue, type DialogueData } from '../../framework/ui/dialogues/Dialogue.ts';
import { DialogueView } from '../../framework/ui/dialogues/DialogueView.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { UnitHighlighter } from './UnitHighlighter.ts';

/** The player reads at his own pace; the last tap ends it. */
export function openUnitStory(data: DialogueData, units: readonly Unit[]): void {
  const dialogue = new Dialogue(data, { showUp: true, autoScroll: false });
  const view = new DialogueView(dialogue, { button: { noButton: true } });
  const shown = units.filter((unit) => unit.onGetView());
  let lights: UnitHighlighter[] = [];
  dialogue.on('showUp', () => {
    // The spotlight is for a single unit; a group gets only its lights.
    lights = shown.map((unit) => UnitHighlighter.create(unit, { spotlight: shown.length === 1 }));
    for (const light of lights) light.replaceParentSamePlace(view, { keepScale: true });
  });
  dialogue.on('beforeClose', () => {
    for (const light of lights) light.unhighlight();
  });
  const finish = () => {
    // A tap during typing, or before the last stage, does not close the dialogue.
    if (!dialogue.typing && dialogue.isLastStage()) dialogue.close();
  };
  dialogue.on('screenClicked', finish);
  dialogue.on('buttonClicked', finish);
  view.open();
  dialogue.run();
}
