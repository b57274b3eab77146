/*
 * Shows a three-second film over the page and reports its course through page.advertAnswers. The
 * film opens, then ends either by its timer, which earns the reward, or by the skip button, which
 * does not. Both ways go through one function, so the closing is reported once in either case. The
 * texts come from the game's localization, so that must be ready before the film is shown.
 */
import { engineHooks } from '../../engine/hooks.ts';
import { page } from '../platform/kits.ts';
import { textKey } from '../resources/names.ts';

/** Milliseconds. */
const LENGTH = 3000;
/**
 * Must stay shorter than LENGTH, or the button would never become usable.
 */
const SKIP_AFTER = 1000;

/**
 * The animations take LENGTH as well, so the pictures stop moving just when the timer ends the
 * film.
 */
const STYLE = `
.test-advert { position: fixed; inset: 0; z-index: 950; overflow: hidden; display: flex; flex-direction: column;
  align-items: center; justify-content: center; gap: 18px; color: #fff; text-align: center;
  background: linear-gradient(#6cc8ee 0 58%, #2c86b4 58%); font: 600 20px/1.4 system-ui, sans-serif; }
.test-advert .sun { position: absolute; top: 12%; left: -20%; width: 18vmin; height: 18vmin; border-radius: 50%; background: #ffd35a;
  box-shadow: 0 0 0 3vmin #ffd35a55; animation: test-advert-sun ${LENGTH}ms linear forwards; }
.test-advert .boat { position: absolute; bottom: 34%; right: -34vmin; width: 34vmin;
  animation: test-advert-boat ${LENGTH}ms ease-in-out forwards; }
.test-advert p { position: absolute; bottom: 8%; margin: 0 24px; padding: 12px 24px; border-radius: 18px; background: #14334ccc; }
.test-advert strong { display: block; font-size: 30px; }
.test-advert button { position: absolute; right: calc(20px + var(--safe-right, 0px)); top: calc(20px + var(--safe-top, 0px));
  min-width: 96px; padding: 12px 20px; border: 0; border-radius: 14px; background: #14334c; color: #fff; font: inherit; cursor: pointer; }
.test-advert button:disabled { opacity: .45; cursor: default; }
.test-advert button:focus-visible { outline: 3px solid #ffc93c; outline-offset: 3px; }
@keyframes test-advert-sun { to { transform: translateX(125vw); } }
@keyframes test-advert-boat { 50% { transform: translateX(-55vw) rotate(-6deg); } to { transform: translateX(-125vw) rotate(4deg); } }
`;

const BOAT = `<svg class="boat" viewBox="0 0 120 110"><path fill="#fff" d="M56 4v74H8z"/><path fill="#ffe3a8" d="M64 18l42 60H64z"/>
  <path fill="#8a4f2a" d="M4 84h112L98 106H22z"/><path fill="#c0392b" d="M4 84h112l-4 5H8z"/></svg>`;

export function showTestFilm(type: string): void {
  const film = document.createElement('div');
  film.className = 'test-advert';
  film.setAttribute('role', 'dialog');
  const title = engineHooks.localize(textKey('TestAdvert.title'));
  film.setAttribute('aria-label', title);
  // The style lies inside the film's element and disappears with it.
  film.innerHTML = `<style>${STYLE}</style><div class="sun"></div>${BOAT}
    <p><strong></strong><span></span></p><button disabled></button>`;
  // Localized texts are set as text, so signs such as < in them are shown and not read as markup.
  film.querySelector('strong')!.textContent = title;
  film.querySelector('span')!.textContent = engineHooks.localize(textKey('TestAdvert.text'));
  const skip = film.querySelector('button')!;
  skip.textContent = engineHooks.localize(textKey('SkipButton'));
  const end = (isSeen: boolean) => {
    // Without this, a film skipped after 1500 ms would end a second time at 3000 ms and give the
    // reward after all.
    clearTimeout(timeout);
    film.remove();
    // The reward is told before the closing, so a listener that finishes on closing already knows
    // of it.
    if (isSeen) page.advertAnswers?.onReward();
    page.advertAnswers?.onAdClosed(type);
  };
  // The function above names this constant before it is set, which works because it runs only
  // later, from the timer or a click.
  const timeout = setTimeout(() => end(true), LENGTH);
  skip.onclick = () => end(false);
  setTimeout(() => {
    skip.disabled = false;
  }, SKIP_AFTER);
  document.body.append(film);
  page.advertAnswers?.onAdOpened();
}
