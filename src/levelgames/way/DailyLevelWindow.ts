/*
 * Tells the player about the level of the day before it starts. explainDailyLevel is a step in a
 * chain: it either calls done at once or hands done to openWindow together with the window to
 * show.
 */
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { DailyLevel } from './DailyLevel.ts';
import { levelPlot } from './levelPlot.ts';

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

/**
 * Kept in memory and not saved, so the explanation can appear again after the page is reloaded.
 */
let wasShown = false;

/** A step before the level of the day: once, the player is told what it is. */
export function explainDailyLevel(done: () => void): void {
  const { config, meta } = mirvane;
  const { dailyLevel } = levelPlot;
  const isDaily = getRunningScene()?.level?.episode.isDailyLevel();
  // Whatever speaks against the window, done must still be called, or the level after this step
  // would not begin.
  if (!dailyLevel || !isDaily || wasShown || config.wysiwygMode || !PROJECTS.includes(config.name)) {
    done();
    return;
  }
  // Set before the window opens, so a second call passes straight through even while the first
  // window is up.
  wasShown = true;
  meta.openWindow(done, () => new DailyLevelWindow(dailyLevel).open());
}
