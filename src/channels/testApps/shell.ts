/** Stands in for an app around the game, and says so: it holds the game's page, and shows every message that passes. */

const STYLE = `
body { display: flex; touch-action: auto; background: #1d2b36; color: #d8e4ec; font: 13px/1.4 system-ui, sans-serif; }
iframe { flex: 1; border: 0; }
aside { box-sizing: border-box; width: 340px; height: 100vh; display: flex; flex-direction: column; padding: 10px; gap: 8px; }
aside h1 { margin: 0; font-size: 17px; }
aside p { margin: 0; }
aside ol { flex: 1; margin: 0; padding: 0; overflow: auto; list-style: none; user-select: text; -webkit-user-select: text; }
aside li { padding: 4px 0; border-top: 1px solid #3a4d5b; overflow-wrap: anywhere; }
aside li b { color: #ffc93c; }
aside li.answer b { color: #8fe07a; }
aside ol.quiet li.console { display: none; }
@media (max-width: 700px) {
  body { flex-direction: column; }
  aside { width: 100%; height: 26vh; }
}
`;
const LONGEST = 600;
const MOST = 500;

interface Shell {
  showMessage?(name: string, text: string, isAnswer: boolean): void;
}

/** Shows what the game has told the app, or the app has answered. */
export function showMessage(name: string, text: string, isAnswer = false): void {
  (window.parent as Shell).showMessage?.(name, text, isAnswer);
}

/** The page becomes the app, and opens itself once more as the game in it. */
export function openShell(app: string): void {
  clearTimeout((window as { logTimeStartTimeout?: number }).logTimeStartTimeout);
  document.title = `Test app for ${app}`;
  document.body.innerHTML = `<style>${STYLE}</style><iframe></iframe><aside><h1></h1>
    <p>Stands in for the real app. All messages between it and the game:</p>
    <label><input type="checkbox" checked> without the console</label><ol class="quiet"></ol></aside>`;
  const [frame, title, list, quiet] = ['iframe', 'h1', 'ol', 'input'].map(
    (name) => document.querySelector(name)!,
  ) as [HTMLIFrameElement, HTMLElement, HTMLOListElement, HTMLInputElement];
  title.textContent = document.title;
  quiet.onchange = () => list.classList.toggle('quiet', quiet.checked);
  (window as Shell).showMessage = (name, text, isAnswer) => {
    const row = document.createElement('li');
    row.className = isAnswer ? 'answer' : name;
    const sender = document.createElement('b');
    sender.textContent = isAnswer ? `app: ${name} ` : `${name} `;
    row.append(sender, text.slice(0, LONGEST));
    list.append(row);
    if (list.childElementCount > MOST) list.firstElementChild!.remove();
    row.scrollIntoView({ block: 'nearest' });
  };
  frame.src = location.href;
}
