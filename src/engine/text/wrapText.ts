import { Cache } from '../Cache.ts';

/** Chinese and Japanese characters, between whose words there are no blanks. */
const WIDE = '\\u2e80-\\u9fff\\uf900-\\ufaff\\uff01-\\uffef';
const CLOSING = '、。，．：；？！）」』】〉》〕ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ…!?.,:;)\\]”’';
const OPENING = '（「『【〈《〔(\\[“‘';
/** Those at which a line may end: not the ones that hold a French "?" to its word. */
const BLANK = '\\t-\\r \\u2000-\\u2006\\u2008-\\u200a\\u2028\\u2029\\u205f\\u3000';
/** Blanks, one wide character with the signs that cling to it, or a word. */
const pieces = new RegExp(
  `[${BLANK}]+|[${OPENING}]*[${WIDE}][${CLOSING}]*|[${OPENING}]*[^${BLANK}${WIDE}]+[${CLOSING}]*`,
  'gu',
);

/** Says where a long word may be broken; seen only there. */
const SOFT_HYPHEN = '\u00ad';
const joints = new RegExp(`(\\p{L})(-(?=\\p{L})|${SOFT_HYPHEN})`, 'gu');

const REMEMBERED = 500;
const wide = new RegExp(`[${WIDE}]`);
const KANA = /[ぁ-ヿ]/;
/** Endings and little words of Japanese stay with what stands before them. */
const ENDING = /^[ぁ-ゖー]{1,3}$/;
const LONGEST_WORD = 10;
/** After such a little word another one begins, unless it is as little. */
const PARTICLE = /[のがをにはへもで]$/;
const isEnding = (word: string, before: string) =>
  ENDING.test(word) && before.length < LONGEST_WORD && (!PARTICLE.test(before) || /^.$/.test(word));
const STOP = /[、。，．：；？！…\s]$/;
/** A number stays with its counter, whoever wrote it, and with the sign before it. */
const NUMBER = /[\d%一二两三四五六七八九十百千几半第￥〜（「] ?$/;
let segmenter: Intl.Segmenter | undefined;

/** Each word of such a language is one piece, where the browser knows them; else a line may end anywhere. */
function joinWords(line: string, parts: readonly string[]): string[] {
  if (!('Segmenter' in Intl)) return [...parts];
  segmenter ??= new Intl.Segmenter(undefined, { granularity: 'word' });
  const words = new Map([...segmenter.segment(line)].map(({ index, segment }) => [index, segment]));
  const isJapanese = KANA.test(line);
  const joined: string[] = [];
  let index = 0;
  for (const part of parts) {
    const last = joined.at(-1) ?? '';
    const word = words.get(index);
    // A single character is no word of its own in Japanese.
    const isBit = last.length === 1 || (word?.length === 1 && !PARTICLE.test(last));
    const isGoingOn = word === undefined || (isJapanese && isBit) || isEnding(word, last);
    const isWord = isGoingOn && wide.test(last) && wide.test(part) && !STOP.test(last);
    if (isWord || NUMBER.test(last)) joined[joined.length - 1] += part;
    else joined.push(part);
    index += part.length;
  }
  // No character stands alone in the last line.
  const end = joined.at(-1)!;
  if (joined.length > 1 && /^.[。！？…]?$/u.test(end) && !STOP.test(joined.at(-2)!))
    joined.splice(-2, 2, joined.at(-2)! + end);
  return joined;
}

const splitLine = remember((line: string): string[] => {
  const parts = line.match(pieces) ?? [];
  return wide.test(line)
    ? joinWords(line, parts)
    : parts.flatMap((part) => part.replace(joints, '$1$2\n').split('\n'));
});

/** A text is wrapped again and again until it fits. */
function remember(split: (line: string) => string[]): (line: string) => string[] {
  const known = new Cache<string, string[]>(REMEMBERED);
  return (line) => {
    const found = known.get(line) ?? split(line);
    known.set(line, found);
    return found;
  };
}

/** What is left of a piece that is too wide alone: no line begins with a full stop. */
const splitPiece = (piece: string): Iterable<string> => (wide.test(piece) ? piece.match(pieces)! : piece);

/** As it is written where a line ends with it. */
const endLine = (text: string) => (text.endsWith(SOFT_HYPHEN) ? `${text.slice(0, -1)}-` : text);

/** What lines do not break unless it is too wide alone. */
export function splitWords(text: string): string[] {
  return splitLine(text)
    .filter((piece) => piece.trim())
    .map(endLine);
}

/**
 * Breaks a line at its blanks and hyphens into lines no wider than the limit; a word that is too wide alone breaks
 * anywhere.
 */
export function wrapText(line: string, limit: number, measure: (text: string) => number): string[] {
  const text = line.trim();
  if (measure(text) <= limit) return [text];
  const lines: string[] = [];
  let current = '';
  let width = 0;
  let blanks = '';
  const start = (piece: string, pieceWidth: number) => {
    if (current) lines.push(endLine(current));
    current = piece;
    width = pieceWidth;
  };
  for (const piece of splitLine(text)) {
    if (!piece.trim()) {
      blanks = piece;
      continue;
    }
    // Room for its hyphen, in case the line ends there.
    const pieceWidth = measure(endLine(piece));
    const gap = current ? blanks : '';
    blanks = '';
    const wider = width + (gap ? measure(gap) : 0) + pieceWidth;
    if (wider <= limit) {
      current += gap + piece;
      width = piece.endsWith(SOFT_HYPHEN) ? measure(current) : wider;
    } else if (pieceWidth <= limit) start(piece, pieceWidth);
    else {
      start('', 0);
      for (const letter of splitPiece(piece)) {
        const letterWidth = measure(letter);
        if (current && width + letterWidth > limit) start(letter, letterWidth);
        else {
          current += letter;
          width += letterWidth;
        }
      }
    }
  }
  if (current) lines.push(current);
  return lines;
}
