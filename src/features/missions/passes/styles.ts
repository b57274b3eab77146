/*
 * Adds the measures, places and fonts of the pass windows to the tables the whole program shares.
 * One function builds the measures, and its return type extends the shared Styles interface, so
 * values and types have one source. Importing the module changes nothing: installPassStyles has to
 * run before a pass window reads its measures.
 */
import { COLORS } from '../../../boot/base/colors.ts';
import { DECORATORS } from '../../../boot/base/decorators.ts';
import { FONTS, type FontStyle } from '../../../boot/base/fonts.ts';
import { overrideFonts } from '../../../boot/base/overriding.ts';
import { styles } from '../../../boot/base/styles.ts';
import {
  atBottom,
  atTop,
  bottom,
  centerY,
  left,
  middle,
  place,
  right,
  top,
} from '../../../framework/ui/kit/places.ts';

/**
 * A function, so the places are worked out when installPassStyles calls it and the return type can
 * be named below. A spread place and the sizes beside it form one flat object: the header's text
 * has its width of 480 and height of 60 next to whatever middle(0, 12) returns.
 */
const tables = () => ({
  PassWindow: {
    minWidth: 900,
    maxWidth: 1770,
    /** Left free at the sides of the screen. */
    sides: 100,
    /** Covered by the frame. */
    border: { x: 26, top: 14, bottom: 24 },
    header: {
      height: 210,
      text: { width: 480, height: 60, ...middle(0, 12) },
      /** Around the text. */
      plate: { x: 24, y: 6 },
      amount: middle(0, -56),
      journeyScene: middle(0, 0),
      mainScene: place(left(0), centerY(0)),
    },
    /** At the right end of the header. */
    pack: {
      place: place(right(-6), centerY(-6)),
      size: { width: 172, height: 178 },
      picture: { width: 136, height: 118, ...atTop(0, 0) },
      badge: atBottom(0, 0),
      price: { width: 128, height: 56, ...middle(0, 2) },
    },
    tickets: { width: 224 },
    track: { height: 660 },
  },
  PassColumn: {
    width: 220,
    /** From the middle of the column. */
    premium: 180,
    free: -154,
    point: { width: 84, height: 84 },
  },
  PassProgress: { bar: { height: 46, padding: 5 }, strip: { height: 318 } },
  PassRewardIcon: {
    size: 180,
    picture: { width: 150, height: 140, maxScale: 1.2 },
    text: place(right(-6), bottom(8)),
    button: { width: 170, height: 60, x: 90, y: -14 },
    mark: { width: 76, height: 76 },
    hop: 8,
  },
  /** Between what stands at the sides of the header. */
  PassProgressAmount: { width: 490, margin: 12, icon: { width: 56, height: 56 } },
  PassTicket: {
    margin: 10,
    hint: { width: 200, height: 84 },
    picture: { width: 170, height: 150 },
    button: { width: 180, height: 64 },
  },
  PassLastChanceWindow: {
    badge: place(left(-34), top(50)),
    margin: 40,
    /** On the corners of what comes with the ticket. */
    ribbon: {
      ...place(left(-6), top(6)),
      text: { width: 112, x: 46, y: 74 },
    },
    ticket: { width: 104, height: 80, ...place(right(46), bottom(-28)) },
    textWidth: 800,
    box: { width: 240, height: 230, margin: 30 },
    button: { width: 300, height: 110 },
  },
  PassBuyTicketWindow: {
    margin: 26,
    cell: { width: 120, height: 120 },
    picture: { width: 100, height: 100 },
    cellMargin: { x: 10, y: 10 },
    text: { width: 800, height: 100 },
    button: { width: 300, height: 110 },
    badge: place(left(-20), top(20)),
  },
});

/**
 * The shape follows tables(), so a measure added there is typed at once for its readers. This
 * binds the type checker alone: before installation the keys are typed but absent.
 */
declare module '../../../boot/base/styles.ts' {
  interface Styles extends ReturnType<typeof tables> {}
}
/**
 * Unlike the measures, these names are written by hand. A new one needs its values in
 * installPassStyles too, because a declaration creates nothing at run time.
 */
declare module '../../../boot/base/fonts.ts' {
  interface Fonts {
    PASS_TITLE_TEXT: FontStyle;
    PASS_TIMER_TEXT: FontStyle;
    PASS_PROGRESS_IMAGE_TEXT: FontStyle;
    PASS_PROGRESS_POINT: FontStyle;
    PASS_REWARD_TEXT: FontStyle;
    PASS_TICKET_TEXT: FontStyle;
    PASS_TICKET_SMALL_TEXT: FontStyle;
    PASS_RIBBON: FontStyle;
  }
}

export function installPassStyles(): void {
  // The copy is shallow: a key such as PassTicket replaces an entry of the same name as a whole,
  // without merging what lies inside it.
  Object.assign(styles, tables());
  // Shared by the fonts below except PASS_RIBBON, which takes the white colour without the stroke.
  const white = { color: COLORS.WHITE, stroke: DECORATORS.IMAGE_FONT_STROKE };
  overrideFonts(FONTS, {
    PASS_TITLE_TEXT: { size: 54, ...white },
    PASS_TIMER_TEXT: { size: 40, ...white },
    PASS_PROGRESS_IMAGE_TEXT: { size: 46, ...white },
    PASS_PROGRESS_POINT: { size: 40, ...white },
    PASS_REWARD_TEXT: { size: 42, ...white },
    PASS_TICKET_TEXT: { size: 32, ...white },
    PASS_TICKET_SMALL_TEXT: { size: 32, ...white },
    PASS_RIBBON: { size: 26, color: COLORS.WHITE },
  });
}
