import { mirvane } from '../mirvane.ts';

export interface NoticeTexts {
  failed: string;
  tooOld: string;
  noPictures: string;
  reload: string;
}

/** The page's first script knows the words of all languages, so that the game need not bring them along. */
export const speakingPage = globalThis as { noticeTexts?(language: string): NoticeTexts | undefined };

const ENGLISH: NoticeTexts = {
  failed: 'An error occurred',
  tooOld: 'This browser is too old for the game. Please update it.',
  noPictures: 'This device cannot show the pictures of the game.',
  reload: 'Reload',
};

export interface PageNotice {
  text: string;
  button: string;
  onClick?(): void;
  /** The player may do without the button. */
  canBeClosed?: boolean;
}

/** For browsers of any age: the page itself shows a notice too, before there is a game. */
const STYLE = `
.page-notice { position: fixed; top: 0; right: 0; bottom: 0; left: 0; z-index: 1000; display: flex; align-items: center;
  justify-content: center; background: rgba(20, 45, 66, .55); font: 600 20px/1.4 system-ui, sans-serif; }
.page-notice > div { position: relative; box-sizing: border-box; width: 88vw; max-width: 420px; padding: 28px 24px; border-radius: 22px;
  background: #fff6e3; color: #5b3a22; text-align: center; box-shadow: 0 8px 0 #d9b98a, 0 18px 40px rgba(0, 0, 0, .35); }
.page-notice p { margin: 0 0 22px; white-space: pre-line; }
.page-notice button { min-width: 160px; padding: 12px 28px; border: 0; border-radius: 16px; background: #62b83a;
  color: #fff; font: inherit; box-shadow: 0 5px 0 #3f8a22; cursor: pointer; }
.page-notice .close { position: absolute; top: -14px; right: -14px; min-width: 0; width: 44px; padding: 8px 0; }
.page-notice button:active { transform: translateY(3px); box-shadow: 0 2px 0 #3f8a22; }
.page-notice button:focus-visible { outline: 3px solid #ffc93c; outline-offset: 4px; }
`;

/** A message above the canvas, for when the game's own windows cannot be shown. A new one replaces the last. */
export function showPageNotice({ text, button, onClick, canBeClosed }: PageNotice): HTMLElement | undefined {
  if (typeof document === 'undefined') return undefined;
  document.querySelector('.page-notice')?.remove();
  const notice = document.createElement('div');
  notice.className = 'page-notice';
  notice.setAttribute('role', 'alertdialog');
  const style = document.createElement('style');
  style.textContent = STYLE;
  const box = document.createElement('div');
  const message = document.createElement('p');
  message.textContent = text;
  const action = document.createElement('button');
  action.textContent = button;
  action.onclick = () => {
    notice.remove();
    onClick?.();
  };
  box.append(message, action);
  if (canBeClosed) {
    const cross = document.createElement('button');
    cross.className = 'close';
    cross.textContent = '×';
    cross.onclick = () => notice.remove();
    box.append(cross);
  }
  notice.append(style, box);
  document.body.append(notice);
  action.focus();
  return notice;
}

/** The player's language, or that of the browser when the game does not know him yet. */
export function pageTexts(): NoticeTexts {
  const language = mirvane.settings?.language ?? globalThis.navigator?.language ?? '';
  return speakingPage.noticeTexts?.(language.slice(0, 2)) ?? ENGLISH;
}

/** What came with the youngest of the things that the game needs and cannot do by itself. */
function isBrowserTooOld(): boolean {
  return !('hasOwn' in Object && 'at' in Array.prototype);
}

/** What still hangs would hold up the new page, too: browsers ask a server for only a few files at once. */
export function reloadPage(): void {
  window.stop?.();
  location.reload();
}

/** The game cannot go on. */
export function offerReload(reason: 'failed' | 'noPictures' = 'failed'): HTMLElement | undefined {
  const texts = pageTexts();
  const text = texts[isBrowserTooOld() ? 'tooOld' : reason];
  return showPageNotice({ text, button: texts.reload, onClick: reloadPage });
}
