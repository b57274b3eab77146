/*
 * Tells the player which league he now plays in, in a window with a single OK button, and lets
 * fireworks off above it. The league's name is looked up from the user's current league, so that
 * must already be the new one when the window loads. The content is fitted first and handed to the
 * parent's loading; the event and the fireworks wait until the window has opened.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Fireworks } from '../../framework/ui/views/Fireworks.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { WINDOWS_ZORDER } from '../../framework/ui/windows/zOrders.ts';
import { mirvane } from '../../mirvane.ts';
import { leagueName } from './leagueName.ts';

/** The player plays among better ones from now on. */
export class NewLeagueWindow extends Window {
  protected override onWindowLoaded(): void {
    const { width, height, button } = styles.NewLeagueWindow;
    const league = Messages.get(leagueName(mirvane.user.league));
    const text = createMessage('NewLeagueWindow.text', width, { league });
    text.fitTo(width, height);
    super.onWindowLoaded({
      name: 'newleaguewindow',
      title: 'NewLeagueWindow.Title',
      content: text,
      closeButton: false,
      person: { role: 'hero', emotion: 'happy' },
      button: { ...button, text: 'OK' },
    });
  }

  protected override onOpened(): void {
    logEvent(EVENTS.NEW_LEAGUE);
    // The fireworks hang on the running scene and not on the window, so the window registers their
    // removal itself. Without a scene nothing is added, and the cleaner does nothing.
    const fireworks = getRunningScene()?.scene?.addChild(Fireworks.create(), WINDOWS_ZORDER + 1);
    this.addCleaner(() => fireworks?.removeFromParent());
  }
}
