/*
 * Opens a window with one sign-in button for each network code, and tells the caller how it ended.
 * After a sign-in the window hides behind a spinner while progress may arrive from the server,
 * then closes, calls `onSuccess` and reports on the progress. Closed without a sign-in, it calls
 * `onFailure` from `cleanup`. `isWaiting` ties these steps together: while it is set, `close` does
 * nothing.
 */
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import { once, wait, waitNoMore } from '../../engine/util/callbacks.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { createMessage, limitWidth } from '../../framework/ui/windows/message.ts';
import { WaitWindow } from '../../framework/ui/windows/WaitWindow.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { FbButton } from './FbButton.ts';
import type { LoginOptions } from './Social.ts';

/** Milliseconds in which the player's progress comes from the server. */
const LEAST_WAIT = 3000;
const LONGEST_WAIT = 15_000;

export interface SignInOptions extends LoginOptions {
  /** The player looks for the game that he has played before. */
  restoreProgress?: boolean;
}

/** Offers to sign in, with each network that there is. */
export class FbConnectWindow extends Window {
  override name = 'fbconnectwindow';
  private readonly onSuccess: () => void;
  /**
   * Not readonly, because a successful sign-in replaces it.
   */
  private onFailure: () => void;
  private isWaiting = false;

  constructor(
    onSuccess: () => void,
    onFailure: () => void,
    private readonly signIn: SignInOptions = {},
  ) {
    super();
    this.onSuccess = once(onSuccess);
    this.onFailure = once(onFailure);
  }

  override listBundles(): readonly string[] {
    return ['social_buttons'];
  }

  override isUnderWay(): boolean {
    return this.isWaiting;
  }

  protected override onWindowLoaded(): void {
    const { margin, text, button } = styles.FbConnectWindow;
    const { restoreProgress, errorMessage } = this.signIn;
    const codes = mirvane.social.getCodes();
    const onSuccess = this.createListener(() => this.waitForProgress());
    // `login: true` keeps the buttons from turning into invitations on a platform that can invite
    // friends.
    const buttons = codes.map((source) =>
      FbButton.create({ ...button, source, login: true, multiSocials: codes.length > 1, onSuccess }),
    );
    super.onWindowLoaded({
      name: this.name,
      title: restoreProgress ? textKey('RestoreProgress') : textKey('SignIn'),
      content: Layout.create(
        [
          createMessage(this.chooseText(), text.width),
          errorMessage ? createError(errorMessage) : undefined,
          ...buttons,
        ],
        { direction: VERTICAL, margin, x: 0 },
      ),
      alwaysOnTop: restoreProgress,
    });
  }

  private chooseText(): string {
    if (this.signIn.restoreProgress) return 'RestoreProgress.text';
    return mirvane.platform.traits.accounts === 'site' ? 'XsollaLogin.text' : 'FbConnectWindow.text';
  }

  /** The player has signed in. What he has played elsewhere may be on its way. */
  private waitForProgress(): void {
    // A second success, from another button for instance, must not start a second wait.
    if (this.closed || this.isWaiting) return;
    const { synchronizer } = mirvane;
    // `cleanup` also runs after a success, and would otherwise report a failure to the same
    // caller.
    this.onFailure = () => {};
    this.isWaiting = true;
    this.window!.visible = false;
    const spinner = new WaitWindow().open();
    // Two calls are needed: one from the timer, one from the synchronizer or its time limit. An
    // answer after 1 second lets the player go on after 3, one after 8 seconds after 8, and no
    // answer after 15.
    const goOn = wait(2, () => {
      spinner.close();
      // This must come before `close`, which refuses as long as the flag is set.
      this.isWaiting = false;
      if (this.isRunning && !this.closed) this.close();
      this.onSuccess();
      this.showProgress();
    });
    host.setTimeout(goOn, LEAST_WAIT);
    // Without a synchronizer the second call is made at once, so only the least wait remains.
    if (synchronizer) synchronizer.whenAnswered(waitNoMore(LONGEST_WAIT, goOn));
    else goOn();
  }

  private showProgress(): void {
    const { meta, notification, synchronizer } = mirvane;
    // Runs after `onSuccess`, so it sees the focus as the caller has left it. The notice that
    // nothing was found is only for a player who came to restore his game.
    if (synchronizer?.needShowReloadWindow()) {
      if (meta.isFocused() && meta.focus !== 'ReloadWindow') synchronizer.distractToReloadWindow();
    } else if (this.signIn.restoreProgress) notification.create('RestoreProgress.progressNotFound');
  }

  override close(): void {
    if (!this.isWaiting) super.close();
  }

  /** However it goes, whoever waits for an answer goes on. */
  override cleanup(): void {
    super.cleanup();
    this.onFailure();
  }
}

function createError(key: string) {
  const label = generateOnlyText(key, styles.FONTS.SMALL_TEXT_ERROR);
  label.setHorizontalAlignment('center');
  label.setWrapWidth(limitWidth(styles.FbConnectWindow.text.width));
  return label;
}
