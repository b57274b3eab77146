export interface PageNotice {
  text: string;
  button: string;
  onClick(): void;
  /** The player may do without the button. */
  canBeClosed?: boolean;
}

const STYLE = `
.page-notice { position: fixed; inset: 0; z-index: 1000; display: flex; align-items: center;
  justify-content: center; background: rgb(20 45 66 / 55%); font: 600 20px/1.4 system-ui, sans-serif; }
.page-notice > div { position: relative; box-sizing: border-box; width: min(420px, 88vw); padding: 28px 24px; border-radius: 22px;
  background: #fff6e3; color: #5b3a22; text-align: center; box-shadow: 0 8px 0 #d9b98a, 0 18px 40px rgb(0 0 0 / 35%); }
.page-notice p { margin: 0 0 22px; white-space: pre-line; }
.page-notice button { min-width: 160px; padding: 12px 28px; border: 0; border-radius: 16px; background: #62b83a;
  color: #fff; font: inherit; box-shadow: 0 5px 0 #3f8a22; cursor: pointer; }
.page-notice .close { position: absolute; top: -14px; right: -14px; min-width: 0; width: 44px; padding: 8px 0; }
.page-notice button:active { transform: translateY(3px); box-shadow: 0 2px 0 #3f8a22; }
.page-notice button:focus-visible { outline: 3px solid #ffc93c; outline-offset: 4px; }
`;

let shown: HTMLElement | undefined;

/** A message above the canvas, for when the game's own windows cannot be shown. A new one replaces the last. */
export function showPageNotice({ text, button, onClick, canBeClosed }: PageNotice): void {
  if (typeof document === 'undefined') return;
  shown?.remove();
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
    onClick();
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
  shown = notice;
}
