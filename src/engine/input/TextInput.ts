import { Node } from '../Node.ts';
import { pageCanvas, toPage } from './page.ts';

export interface TextInputOptions {
  width: number;
  height: number;
  /** The greatest number of characters. */
  maxLength?: number;
  placeholder?: string;
  fontFamily?: string;
  fontSize?: number;
  /** Colours as the page writes them. */
  color?: string;
  align?: 'left' | 'center' | 'right';
  /** What the keyboard is for: plain text, or whole numbers. */
  kind?: 'text' | 'numeric';
  onBegin?(): void;
  onChange?(text: string): void;
  /** The player finished the line with the return key. */
  onReturn?(text: string): void;
  onEnd?(text: string): void;
}

/**
 * A line of text that the player types. On the page it is a field laid over the canvas, above everything drawn:
 * `covered` hides it while something of the game lies over it.
 */
export class TextInput extends Node {
  readonly keeps = 'entry';
  covered = false;
  private text = '';
  private element: HTMLInputElement | null = null;
  private place = '';

  constructor(private readonly options: TextInputOptions) {
    super();
    this.setContentSize(options.width, options.height);
  }

  get value(): string {
    return this.text;
  }

  set value(text: string) {
    this.text = this.cut(text);
    if (this.element && this.element.value !== this.text) this.element.value = this.text;
  }

  setPlaceholder(text: string): void {
    this.options.placeholder = text;
    if (this.element) this.element.placeholder = text;
  }

  focus(): void {
    this.element?.focus();
  }

  blur(): void {
    this.element?.blur();
  }

  isFocused(): boolean {
    return this.element !== null && document.activeElement === this.element;
  }

  /** What the player's typing does. */
  type(text: string): void {
    this.value = text;
    this.options.onChange?.(this.text);
  }

  get choice(): string | undefined {
    return this.text || undefined;
  }

  set choice(text: string) {
    this.type(text);
  }

  override onEnter(): void {
    super.onEnter();
    if (pageCanvas) this.element = this.makeElement(pageCanvas);
    this.scheduleUpdate();
  }

  override onExit(): void {
    this.unscheduleUpdate();
    const { element } = this;
    this.element = null;
    element?.remove();
    super.onExit();
  }

  override update(): void {
    const { element, options } = this;
    if (!element) return;
    const shown = !this.covered && this.isDisplayed();
    const { x, y, width, height } = toPage(this.getGlobalBoundingBox());
    const fontSize = ((options.fontSize ?? 30) * height) / this.height;
    const place = shown
      ? `left:${x}px;top:${y}px;width:${width}px;height:${height}px;font-size:${fontSize}px`
      : 'display:none';
    if (place === this.place) return;
    this.place = place;
    element.style.cssText = `${this.look()};${place}`;
  }

  private cut(text: string): string {
    const line = text.replace(/[\r\n]+/g, ' ');
    return this.options.maxLength === undefined ? line : line.slice(0, this.options.maxLength);
  }

  private look(): string {
    const { fontFamily = 'inherit', color = '#000', align = 'left' } = this.options;
    return (
      'position:fixed;margin:0;padding:0;border:0;outline:0;background:none;box-sizing:border-box;' +
      `font-family:${fontFamily};color:${color};text-align:${align}`
    );
  }

  private makeElement(canvas: HTMLCanvasElement): HTMLInputElement {
    const { options } = this;
    const element = document.createElement('input');
    element.type = 'text';
    element.inputMode = options.kind ?? 'text';
    element.autocomplete = 'off';
    element.spellcheck = false;
    element.enterKeyHint = 'done';
    if (options.maxLength !== undefined) element.maxLength = options.maxLength;
    if (options.placeholder) element.placeholder = options.placeholder;
    element.value = this.text;
    element.style.display = 'none';
    this.place = '';
    element.addEventListener('focus', () => options.onBegin?.());
    element.addEventListener('input', () => this.type(element.value));
    element.addEventListener('blur', () => options.onEnd?.(this.text));
    element.addEventListener('keydown', (event) => {
      // The return key that confirms a composed word does not end the line.
      if (event.key !== 'Enter' || event.isComposing) return;
      options.onReturn?.(this.text);
      element.blur();
    });
    (canvas.parentElement ?? document.body).appendChild(element);
    return element;
  }
}
