/*
 * Gathers the measures, fonts and pictures of the chat and adds them to the shared `styles`
 * object. `installChatStyles` hands `installLate` a callback, and only when that runs does
 * `tables` build its values and have them copied over. Views therefore have to read `styles` while
 * they build or lay out, not while their module loads. The types are derived from the same
 * function, so an entry added to `tables` is known to every reader of `styles`.
 */
import { COLORS } from '../../../boot/base/colors.ts';
import { FONTS, type FontStyle } from '../../../boot/base/fonts.ts';
import { installLate } from '../../../boot/base/scaling.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { Color } from '../../../engine/Color.ts';
import type { ButtonType } from '../../../framework/ui/Button.ts';

const BLUE_GREY = new Color(83, 97, 106);

/**
 * Nothing in here is evaluated on import: `frame`, `FONTS` and `COLORS` are read at the call, and
 * each call makes new objects.
 */
const tables = () => ({
  ChatScene: {
    header: { height: 130, margin: 25, left: 50, back: 120 },
    /** From the lower edge of the header and the upper one of the input. */
    conversation: { top: 128, bottom: 176, margin: 4 },
    input: {
      height: 172,
      field: { height: 150, besides: 230, insetX: 40, insetY: 12, fontSize: 32 },
      button: { width: 150 },
      counter: { width: 100, right: 180, bottom: 24 },
    },
  },
  ChatMessageView: {
    text: { min: 500, max: 900 },
    padding: 60,
    side: { response: { horizontal: 32, vertical: 4 }, own: 30 },
    time: { right: 26, bottom: 26 },
    mark: 44,
    dimmed: { color: new Color(200, 200, 200), opacity: 150 },
    fonts: {
      message: { ...FONTS.STRICT_TEXT, color: new Color(46, 54, 60) } as FontStyle,
      dimmed: FONTS.STRICT_TEXT,
      time: { ...FONTS.STRICT_TEXT, size: 22 } as FontStyle,
    },
  },
  GiftContentView: {
    max: 840,
    minHeight: 220,
    margin: 10,
    buttons: { margin: 10, width: 200, height: 70 },
    font: { size: 40, color: COLORS.COLOR_BROWN } as FontStyle,
  },
  ServiceMessageView: { padding: 50, font: { ...FONTS.STRICT_TEXT, color: BLUE_GREY } as FontStyle },
  MessageSeparatorView: { height: 50, line: 3, besides: 80 },
  CategoriesView: { top: 20, rows: 70, height: 80, margin: 14, below: 50 },
  ChatButtons: {
    /** Its picture alone, as large as the button. */
    bare: {
      button_png: frame('chat', 'panel_on'),
      SKIP_RESOLUTION: { padding: { left: 0, right: 0, top: 0, bottom: 0 } },
    },
    answer: { button_png: frame('chat', 'button_png'), button_on_png: frame('chat', 'button_on_png') },
    category: {
      button_png: frame('chat', 'category_png'),
      button_on_png: frame('chat', 'category_on_png'),
      button_off_png: frame('chat', 'category_on_png'),
      widthByContent: true,
      SKIP_RESOLUTION: { padding: { left: 0.4, right: 0.4, top: 0.05, bottom: 0.05 } },
    },
  } satisfies Record<string, ButtonType>,
});
type Tables = ReturnType<typeof tables>;
/**
 * Extends the interface for the compiler alone. Before the installation has run, these entries are
 * typed as present but are undefined.
 */
declare module '../../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

/** Only channels with a server have the chat. */
export function installChatStyles(): void {
  // The copy is shallow: an entry of the same name that is already in `styles` is replaced whole,
  // not merged. `void` drops the object that `Object.assign` returns.
  installLate(() => void Object.assign(styles, tables()));
}
