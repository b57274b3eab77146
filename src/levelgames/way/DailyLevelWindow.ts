import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { DailyLevel } from './DailyLevel.ts';

const PROJECTS = ['varnoth', 'dustane', 'sornel', 'ulmarin'];

/** Says that this is the level of the day. */
export class DailyLevelWindow extends Window {
  constructor(private readonly dailyLevel: DailyLevel) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { button, text } = styles.DailyLevelWindow;
    const message = Messages.get('DailyLevelWindow.text', { left: this.dailyLevel.levelsToPass });
    super.onWindowLoaded({
      name: 'dailylevelwindow',
      title: 'DailyLevelWindow.title',
      content: createMessage(message, text.width),
      person: { role: 'hero' },
      button: { ...button, text: textKey('Play'), onPressed: () => this.close() },
    });
  }
}

/** A step before the level of the day. */
export const DailyLevelWindowAction = {
  shown: false,

  run(done: () => void, dailyLevel: DailyLevel, projects: readonly string[] = PROJECTS): void {
    const { config, meta } = mirvane;
    const isDaily = getRunningScene()?.level?.episode.isDailyLevel();
    if (!isDaily || this.shown || config.wysiwygMode || !projects.includes(config.name)) {
      done();
      return;
    }
    this.shown = true;
    meta.openWindow(done, () => new DailyLevelWindow(dailyLevel).open());
  },
};
