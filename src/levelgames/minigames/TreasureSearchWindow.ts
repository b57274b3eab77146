/*
 * Ties one treasure search mission to a window. The game is made once from the mission, and the
 * view, the event listeners and the finished check all work on that same object. Once open, the
 * window can close in four ways from here: after the last treasure, when the mission's time is up,
 * shortly after opening on a finished game, or when the player chooses to go and play for more
 * currency.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../../mirvane.ts';
import { closeWithMission } from './missionWindowTime.ts';
import { TellWindow } from './TellWindow.ts';
import { TreasureSearch } from './TreasureSearch.ts';
import { TreasureSearchView } from './TreasureSearchView.ts';

/** Milliseconds in which the player sees the last treasure, and that there is nothing more to do. */
const LAST_LOOK = { garden: 4500, treasure: 2500 };
/**
 * Also in milliseconds, for a game that is already finished when the window opens.
 */
const GLANCE = 100;

/** A garden, and what is buried there. */
export class TreasureSearchWindow extends Window {
  private readonly game: TreasureSearch;

  constructor(private readonly mission: Mission) {
    super();
    this.game = new TreasureSearch(mission);
  }

  override listBundles(): readonly string[] {
    return ['treasuresearch'];
  }

  protected override onWindowLoaded(): void {
    const { game } = this;
    const { margin, text } = styles.TreasureSearchWindow;
    const content = Layout.create(
      [TreasureSearchView.create(game), createMessage('TreasureSearchWindow.text', text.width)],
      { direction: VERTICAL, margin, x: 0 },
    );
    super.onWindowLoaded({
      name: 'treasuresearchwindow',
      title: 'TreasureSearchWindow.Title',
      content,
      showSound: url('treasuresearch', 'treasure_search_effect'),
      help: () => void new GuideWindow({ name: 'TreasureSearchGuideWindow' }).open(),
    });
  }

  protected override onOpened(): void {
    const { game, mission } = this;
    const isGarden = game.type === TreasureSearch.TYPE_GARDEN;
    game.on('noCurrency', () => this.onNoCurrency(), this);
    game.on('finish', () => this.closeAfter(isGarden ? LAST_LOOK.garden : LAST_LOOK.treasure), this);
    closeWithMission(this, mission);
    // Asked once after the listeners are set, for a mission that was finished before this opening.
    if (game.isFinished()) this.closeAfter(GLANCE);
  }

  private closeAfter(milliseconds: number): void {
    this.scheduleOnce(() => {
      // The player or the mission's countdown may have closed the window during the wait. The
      // delay is divided because scheduleOnce takes seconds: 4500 becomes 4.5.
      if (!this.closed) this.close();
    }, milliseconds / 1000);
  }

  private onNoCurrency(): void {
    const { meta } = mirvane;
    const { mission } = this;
    new TellWindow({
      title: 'TreasureSearchWindow.Currency.Title',
      text: 'TreasureSearchWindow.Currency.Text',
      buttonText: textKey('Play'),
      onPressed: () => {
        // This window goes first, so that it does not stay open behind what wantsToPlay starts. It
        // is checked because the mission may have run out while the message was shown.
        if (!this.closed) this.close();
        meta.distract({
          focus: 'TreasurePlayButtonPressed',
          action: (done) => meta.wantsToPlay(done, { mission }),
        });
      },
    }).open();
  }
}
