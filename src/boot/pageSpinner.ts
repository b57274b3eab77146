/**
 * Covers the page with a turning ring until the caller calls `close`. The layer catches touches at
 * once, even while its opacity is 0; it starts to fade in after 0.2 seconds. Its z-index of 950
 * keeps it below a page notice at 1000, whose button stays within reach.
 */
const STYLE = `
.page-spinner { position: fixed; inset: 0; z-index: 950; opacity: 0; animation: page-spinner-in .3s .2s forwards; }
.page-spinner::after { content: ''; position: absolute; left: 50%; top: 50%; width: 56px; height: 56px; margin: -34px;
  border: 6px solid rgb(255 246 227 / 45%); border-top-color: #fff6e3; border-radius: 50%;
  animation: page-spinner-turn 1s linear infinite; }
@keyframes page-spinner-in { to { opacity: 1; } }
@keyframes page-spinner-turn { to { transform: rotate(1turn); } }
`;

/** Tells that the game waits, and keeps touches from it. Seen only when that takes a moment. */
export function openPageSpinner(): { close(): void } | undefined {
  if (typeof document === 'undefined') return undefined;
  const spinner = document.createElement('div');
  spinner.className = 'page-spinner';
  const style = document.createElement('style');
  style.textContent = STYLE;
  spinner.append(style);
  document.body.append(spinner);
  // Removes this call's own layer only, so overlapping waits each need their own `close`; a second
  // call does nothing.
  return { close: () => spinner.remove() };
}
