import { json } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { PassWindow } from '../../features/missions/passes/PassWindow.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';

const GUIDE = 'LevelPassRulesWindow';
// The windows of passes and of guides put these together.
composed(['LevelPass'], (name) => `${name}Window.title`);
composed(['title', 'description', 'firstStage', 'secondStage', 'thirdStage'], (part) => `${GUIDE}.${part}`);
composed([GUIDE.toLowerCase()], (bundle) => json(bundle, 'guide_stages'));

/** The ladder of games with levels. */
export class LevelPassWindow extends PassWindow {
  constructor(mission: Mission) {
    super(mission);
    this.bundle = 'pass';
  }

  /** There is no island to be seen. */
  protected override addScene(): void {}

  protected override findHelp(): () => void {
    return () => void new GuideWindow({ name: GUIDE }).open();
  }
}
