import { mirvane } from '../../mirvane.ts';
import { openSignIn } from './openSignIn.ts';

/** Types of games that show the offer at rest, and those that show it while something else goes on. */
const AT_REST = ['board', 'solitaire', 'differences'];
const IN_FLOWS = ['merge', 'match3'];
const LONG_BEGINNINGS = ['varnoth', 'lumiset'];

/** Whoever has played on another device may look for his game, as long as he has hardly begun a new one. */
export class RestoreProgress {
  /** Taken over by the button of the scene. */
  onShow: () => void = () => {};
  onHide: () => void = () => {};
  /** Once it is too late, it stays so. */
  private isOver = false;

  isAvailable(): boolean {
    const { config, flags, social, user } = mirvane;
    if (config.adminMode || config.editorMode || config.wysiwygMode) return false;
    const levels = LONG_BEGINNINGS.includes(config.name) ? 3 : 2;
    const isBeginner = user.level < levels && (config.type === 'merge' || user.episode === 0);
    return isBeginner && !flags.nologin && social.isInitialized() && !social.isLoggedIn();
  }

  update(): void {
    // The first flow runs before there is anybody to ask.
    if (this.isOver || !mirvane.allInitialized) return;
    this.isOver = !this.isAvailable();
    if (!this.isOver && this.isVisible()) this.onShow();
    else this.onHide();
  }

  private isVisible(): boolean {
    const { config, environment, meta, scenes, windows } = mirvane;
    if (environment.isComicsScene()) return true;
    if (!environment.isMainScene() && !environment.isGameScene()) return false;
    const window = windows.currentWindow();
    if (!meta.isFocused() && !window) return environment.isGameScene() && AT_REST.includes(config.type);
    if (window && (!window.closed || windows.list.length > 1))
      return window.isForce || window.name === 'DialogueViewWindow';
    return !scenes.transition && meta.focus !== 'ChangeOutcome' && IN_FLOWS.includes(config.type);
  }

  /** The flow that runs waits until the player has signed in, or changed his mind. */
  restore(): void {
    const { meta, windows } = mirvane;
    if (windows.currentWindow()?.name === 'fbconnectwindow' || meta.isLocked()) return;
    const open = (onEnd: () => void) =>
      openSignIn('RestoreProgress', onEnd, onEnd, { restoreProgress: true });
    if (!meta.isFocused()) {
      open(() => {});
      return;
    }
    const { eventNodes } = meta;
    meta.lock();
    open(() => {
      meta.setEventNodes(eventNodes);
      meta.unlock();
    });
  }
}
