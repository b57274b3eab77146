/** Chinese and Japanese characters: a line may end between any two of them. */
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

const splitLine = (line: string): string[] =>
  (line.match(pieces) ?? []).flatMap((piece) => piece.replace(joints, '$1$2\n').split('\n'));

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
      for (const letter of piece) {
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
