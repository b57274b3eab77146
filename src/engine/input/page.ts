import type { Point, Rect } from '../geometry.ts';
import { host } from '../host.ts';
import { stage } from '../stage.ts';
import { hasTouchScreen } from './devices.ts';
import { inputDispatcher } from './dispatcher.ts';

/** The canvas that the game is played on, once input is bound to it. */
export let pageCanvas: HTMLCanvasElement | undefined;

function toWorld(clientX: number, clientY: number): Point {
  const box = pageCanvas!.getBoundingClientRect();
  return {
    x: ((clientX - box.left) / box.width) * stage.size.width,
    y: (1 - (clientY - box.top) / box.height) * stage.size.height,
  };
}

/** Where a rectangle of the world lies in the browser's window; its y counts downwards. */
export function toPage(rect: Rect): Rect {
  const box = pageCanvas!.getBoundingClientRect();
  const scale = box.height / stage.size.height;
  return {
    x: box.left + rect.x * scale,
    y: box.top + (stage.size.height - rect.y - rect.height) * scale,
    width: rect.width * scale,
    height: rect.height * scale,
  };
}

/** Page pixels, lines and pages of one wheel notch, as the browsers count them. */
const NOTCH = [100, 3, 1] as const;
const NOTCH_AMOUNT = 120;
/** Milliseconds for which a busy game may leave a touch waiting. */
const LONGEST_DELAY = 5000;
/** As in the buttons of a pointer event. */
const LEFT_BUTTON = 1;

function keyName(event: KeyboardEvent): string {
  return event.key === 'GoBack' || event.key === 'BrowserBack' ? 'Back' : event.key;
}

/** Text fields on the page keep their keys to themselves. */
function isTyping(event: KeyboardEvent): boolean {
  return event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
}

/** What Safari tells of a pinch; other browsers make it a turn of the wheel. */
interface GestureEvent extends MouseEvent {
  /** Since the pinch began. */
  scale: number;
}

/** On a touchpad a pinch zooms the board as the wheel does, and never the page. */
function bindPinches(canvas: HTMLCanvasElement, signal: AbortSignal): void {
  let last = 1;
  const follow = (event: Event) => {
    event.preventDefault();
    const { type, scale, clientX, clientY } = event as GestureEvent;
    const growth = type === 'gesturestart' ? 1 : scale / last;
    last = scale;
    const { x, y } = toWorld(clientX, clientY);
    // The fingers on a touch screen are followed one by one.
    if (growth !== 1 && !hasTouchScreen()) inputDispatcher.wheel(x, y, Math.log(growth) * NOTCH_AMOUNT);
  };
  for (const type of ['gesturestart', 'gesturechange'])
    canvas.addEventListener(type, follow, { signal, passive: false });
}

/** Turns the page's events on the canvas into input of the game. Answers what takes it back. */
export function bindPage(canvas: HTMLCanvasElement): () => void {
  pageCanvas = canvas;
  canvas.style.touchAction = 'none';
  const bound = new AbortController();
  const { signal } = bound;

  canvas.addEventListener(
    'pointerdown',
    (event) => {
      const { x, y } = toWorld(event.clientX, event.clientY);
      if (event.pointerType === 'mouse' && event.button !== 0) {
        inputDispatcher.otherPressed(x, y);
        return;
      }
      // The page's own text field loses the focus as it would on a press beside it.
      if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
      const delay = performance.now() - event.timeStamp;
      // Some browsers count from another moment.
      const time = host.now() - (delay > 0 && delay < LONGEST_DELAY ? delay : 0);
      inputDispatcher.touchBegan(event.pointerId, x, y, time);
    },
    { signal },
  );

  // The window is asked for the rest: a touch that leaves the canvas still moves and ends.
  window.addEventListener(
    'pointermove',
    (event) => {
      const { x, y } = toWorld(event.clientX, event.clientY);
      inputDispatcher.touchMoved(event.pointerId, x, y);
      if (event.pointerType !== 'mouse') return;
      // Only the last of several buttons tells of its release by an event of its own.
      if (!(event.buttons & LEFT_BUTTON)) inputDispatcher.touchEnded(event.pointerId, x, y);
      inputDispatcher.mouseMoved(x, y);
    },
    { signal },
  );
  window.addEventListener(
    'pointerup',
    (event) => {
      const { x, y } = toWorld(event.clientX, event.clientY);
      inputDispatcher.touchEnded(event.pointerId, x, y);
    },
    { signal },
  );
  window.addEventListener('pointercancel', (event) => inputDispatcher.touchCancelled(event.pointerId), {
    signal,
  });
  // A press whose end goes to another window or tab would be held for ever.
  window.addEventListener('blur', () => inputDispatcher.cancelAllTouches(), { signal });

  canvas.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      const { x, y } = toWorld(event.clientX, event.clientY);
      const notches = event.deltaY / (NOTCH[event.deltaMode] ?? NOTCH[0]);
      if (notches !== 0) inputDispatcher.wheel(x, y, -notches * NOTCH_AMOUNT);
    },
    { signal, passive: false },
  );
  bindPinches(canvas, signal);
  canvas.addEventListener('contextmenu', (event) => event.preventDefault(), { signal });

  window.addEventListener(
    'keydown',
    (event) => {
      if (!event.repeat && !isTyping(event)) inputDispatcher.keyPressed(keyName(event));
    },
    { signal },
  );
  window.addEventListener(
    'keyup',
    (event) => {
      if (!isTyping(event)) inputDispatcher.keyReleased(keyName(event));
    },
    { signal },
  );

  return () => bound.abort();
}
